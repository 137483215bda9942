/*
 * Switches the battle screen between road and fight and shows what frames a fight: the warning,
 * the dungeon banner, the skill cut-ins and the result. clearScreen prepares for a mode that is
 * still to come, while showMode answers modeChanged and sets the HUDs for the mode now in force.
 * The cut-ins hang on battle events and are subscribed once in onCreated.
 */
#include "battle/hud/in_game_ui_manager.h"

#include "battle/battle_mode.h"
#include "battle/hud/boss/dungeon_enter_panel.h"
#include "battle/hud/boss/in_game_boss_popup.h"
#include "battle/hud/boss/ui_boss_result_popup.h"
#include "battle/hud/boss/ui_boss_waring_popup.h"
#include "battle/hud/in_game_panel.h"
#include "battle/hud/main/main_ui_manager.h"
#include "battle/in_game_manager.h"
#include "battle/units/party.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/texts.h"
#include "data/skills.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "story/skill_cut/ui_skill_cut_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/stack/ui_manager.h"

using namespace engine;

COMPONENT(InGameUIManager);
MANAGER(InGameUIManager, "InGameUIManager");

void InGameUIManager::parts(Binder& b) {
    b("InGame Canvas/InGamePanel", m_InGamePanel);
    // InGamePanel binds the same popup by a path from its own node, so moving it in the scene
    // means changing both.
    b("InGame Canvas/InGamePanel/MainPopup/InGameBossPopup", m_inGameBossPopup);
    b("Curtain/BossWarringPopup", m_UIBossWaringPopup);
    b("Banner Canvas/DungeonEnterPanel", m_DungeonEnterPanel);
}

void InGameUIManager::onCreated() {
    showSkillCuts();
    game().InGameManager()->modeChanged.add(this, [this] { showMode(); });
}

void InGameUIManager::showWarning(EGAME_TYPE to, std::function<void()> atBlack, std::function<void()> atEnd) {
    m_UIBossWaringPopup->ShowBossWarning(to, std::move(atBlack), std::move(atEnd));
}

void InGameUIManager::ShowDungeonEnterPanel(const FightRequest& fight, std::function<void()> shown,
                                            std::function<void()> closed) {
    const BattleMode& mode = battleModeOf(fight.type);
    // Both callbacks are added before ShowPanel, so they are in place however soon the panel
    // completes.
    m_DungeonEnterPanel->m_OnShowComplete.add(std::move(shown));
    m_DungeonEnterPanel->m_OnCloseComplete.add(std::move(closed));
    m_DungeonEnterPanel->ShowPanel(ownText(mode.place), floorLabel(fight), ownText(mode.mission));
}

void InGameUIManager::showResult(bool won) {
    InGameManager& battle = *game().InGameManager();
    UIBossResultPopup& popup = *game().SubPopupPanel()->m_UIBossResultPopup.get();
    m_inGameBossPopup->node().hide();
    // A mode with a stage result passes the enemy's data to the popup. Otherwise the fight's own
    // result function, if it has one, supplies the content. A fight with neither goes straight
    // back to the road with no popup.
    if (battleMode().showsStageResult) popup.ShowInGameResult(won, m_inGameBossPopup->m_EnemyData);
    else if (battle.CurrentFight().result) popup.ShowDungeonResult(battle.CurrentFight().result(won));
    else battle.backToRoad(won);
}

/// The skill cut-ins: for every skill of the hero, for fever and special attacks only in fights.
void InGameUIManager::showSkillCuts() {
    InGameManager& battle = *game().InGameManager();
    battle.skillCalled.add(this, [](Character& who, const PlayerSkillData& skill) {
        UISkillCutPopup& cuts = *game().SubPopupPanel()->m_UISkillCutPopup.get();
        if (skill.step == 5) cuts.ShowFullSkillCut(who.characterData, nameOf(skill.textcode_name));
        else cuts.ShowSideSkillCut(who.characterData, nameOf(skill.textcode_name));
    });
    // ShowFadeInOut sets GT_LOADING, so a fever that begins during a fade gets no cut-in. Special
    // attacks below check only the mode.
    battle.feverBegan.add(this, [](Character& who) {
        if (!battleMode().isField && game().m_GameType != EGAME_TYPE::GT_LOADING)
            game().SubPopupPanel()->m_UISkillCutPopup->ShowSideSkillCut(who.characterData, "FEVER");
    });
    battle.specialAttack.add(this, [](Party& who, const std::string& name) {
        if (!battleMode().isField)
            game().SubPopupPanel()->m_UISkillCutPopup->ShowSideSkillCut(who.characterData, nameOf(name));
    });
}

// Asks for the mode of the type passed in, since the current one may still be the old. The main
// HUD's popups are only hidden here, on the way to a fight; showMode brings them back. The boss
// HUD goes in both directions.
void InGameUIManager::clearScreen(EGAME_TYPE to) {
    const bool toTheRoad = battleModeOf(to).isField;
    if (auto* hud = game().MainUIManager(); hud && !toTheRoad) hud->m_MainUIPopupTR->hide();
    m_InGamePanel->get<InGamePanel>()->InGamePopup().node().show(toTheRoad);
    m_inGameBossPopup->node().hide();
}

void InGameUIManager::showMode() {
    const bool onTheRoad = battleMode().isField;
    // Open popups are closed only for a fight; a change to the road leaves them alone.
    if (!onTheRoad) game().UIManager()->CloseAllPopup();
    if (auto* hud = game().MainUIManager()) hud->m_MainUIPopupTR->show(onTheRoad);
    // The road's HUD and the boss HUD get opposite values, so one of them is shown and the other
    // hidden.
    m_InGamePanel->get<InGamePanel>()->InGamePopup().node().show(onTheRoad);
    m_inGameBossPopup->node().show(!onTheRoad);
}
