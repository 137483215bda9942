#include "battle/hud/in_game_ui_manager.h"

#include "battle/battle_mode.h"
#include "battle/in_game_manager.h"
#include "battle/in_game_time_manager.h"
#include "battle/units/party.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "data/skills.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "battle/hud/boss/in_game_boss_popup.h"
#include "battle/hud/boss/ui_boss_result_popup.h"
#include "battle/hud/boss/ui_boss_waring_popup.h"
#include "story/skill_cut/ui_skill_cut_popup.h"
#include "battle/hud/main/main_ui_manager.h"
#include "ui/neighbours.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/stack/ui_manager.h"

using namespace engine;

COMPONENT(InGameUIManager);

void InGameUIManager::parts(Binder& b) {
    b("InGame Canvas/InGamePanel/MainPopup/InGameBossPopup", m_inGameBossPopup);
    b("Curtain/BossWarringPopup", m_UIBossWaringPopup);
}

/// The player gives up: the road goes on, and the next try has to wait.
static void leaveFight() {
    InGameManager& battle = *game().InGameManager();
    frameTime().scale = 1;
    if (game().m_GameType == EGAME_TYPE::GT_INGAME_BOSS) battle.InGameTimeManager->m_RetreatTime = 10;
    game().m_bIsAutoBossChallenge = false;
    battle.SetActiveAutoBossChallange(false, false);
    battle.backToRoad(false);
}

void InGameUIManager::onCreated() {
    showSkillCuts();
    InGameManager& battle = *game().InGameManager();
    battle.modeChanged.add(this, [this] { showMode(); });
    battle.showWarning = [this](EGAME_TYPE to, std::function<void()> atBlack, std::function<void()> atEnd) {
        m_UIBossWaringPopup->ShowBossWarning(to, std::move(atBlack), std::move(atEnd));
    };
    neighbours().challengesByItself = [] {
        return game().InGameManager() && game().InGameManager()->IsOnAutoBossChallange();
    };
    neighbours().leaveFight = leaveFight;
    battle.showResult = [this, &battle](bool won) {
        if (!battleMode().showsStageResult) return battle.backToRoad(won);
        m_inGameBossPopup->node().hide();
        game().SubPopupPanel()->m_UIBossResultPopup->ShowInGameResult(won, m_inGameBossPopup->m_EnemyData);
    };
}

/// Great skills show whose they are; a companion's only where it counts.
void InGameUIManager::showSkillCuts() {
    InGameManager& battle = *game().InGameManager();
    battle.skillCalled.add(this, [](Character& who, const PlayerSkillData& skill) {
        UISkillCutPopup& cuts = *game().SubPopupPanel()->m_UISkillCutPopup.get();
        if (skill.step == 5) cuts.ShowFullSkillCut(who.characterData, nameOf(skill.textcode_name));
        else cuts.ShowSideSkillCut(who.characterData, nameOf(skill.textcode_name));
    });
    battle.specialAttack.add(this, [](Party& who, const std::string& name) {
        if (!battleMode().isField)
            game().SubPopupPanel()->m_UISkillCutPopup->ShowSideSkillCut(who.characterData, nameOf(name));
    });
}

void InGameUIManager::showMode() {
    const bool onTheRoad = battleMode().isField;
    if (!onTheRoad) game().UIManager()->CloseAllPopup();
    if (auto* hud = game().MainUIManager()) hud->m_MainUIPopupTR->show(onTheRoad);
    m_inGameBossPopup->node().show(!onTheRoad);
}
