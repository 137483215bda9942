/*
 * Fills the boss panel for one stage and decides whether its fight may start. ShowPanel stores the
 * stage level, which the name lookup and the battle button read later, so it has to run before
 * either. Each frame rewrites the retreat line, and a fight that starts closes the panel through
 * ClosePanel.
 */
#include "battle/hud/boss/monster_info_panel.h"

#include "battle/hud/boss/foe_panel.h"
#include "battle/in_game_manager.h"
#include "battle/in_game_time_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/widgets/control_look.h"

using namespace engine;

COMPONENT(MonsterInfoPanel);

// Used both by the line on the panel and by the refusal, so the two give the same reason.
constexpr const char* questComesFirst = "보스 도전을 하려면 퀘스트 조건을 달성해야 합니다.";

void MonsterInfoPanel::parts(Binder& b) {
    b("InfoPanel", foe_);
    b("Bottoms/BattleButton", m_BattleButton);
    b("RetreatText", retreat_);
    b("ContinuousChallenge/ContinuousBattleToggle", m_ContinuousBattleToggle);
}

void MonsterInfoPanel::onCreated() {
    m_BattleButton->clicked.add(this, [this] { OnClickBattleButton(); });
    watchState(m_BattleButton->node(), [] { return possibleIf(game().QuestManager()->CheckCanBossChallenge()); });
}

void MonsterInfoPanel::ShowPanel(int iTargetStageLevel) {
    node().show();
    Setup(iTargetStageLevel);
}

void MonsterInfoPanel::Setup(int iTargetStageLevel) {
    // Stored first, because GetMonsterName below reads it. With maxStage at 12, the repeat switch
    // shows for stage 11 but not for stage 12.
    m_iTargetLevel = iTargetStageLevel;
    const DataManager& data = *game().DataManager();
    const auto* stage = data.GetKingdomCompositionStageMapData(m_iTargetLevel);
    foe_->Show({.monster = stage ? data.GetBossMonsterData(*stage) : nullptr,
                .stage = m_iTargetLevel,
                .name = GetMonsterName(),
                .caption = nameOf("name_stage") + " " + std::to_string(m_iTargetLevel),
                .effects = stage});
    // Only a boss who has been beaten can be fought again and again.
    m_ContinuousBattleToggle->show(m_iTargetLevel < game().UserManager()->m_UserMapData.maxStage);
}

void MonsterInfoPanel::ClosePanel() {
    // The owner's callback runs before the node hides; UIBossChallengePopup uses it to close
    // itself.
    m_OnClose();
    node().hide();
}

std::string MonsterInfoPanel::GetMonsterName() const {
    using enum eStageMonsterType;
    const DataManager& data = *game().DataManager();
    const MonsterData* boss = data.GetMonsterDataToStage(m_iTargetLevel);
    if (!boss) return "";
    // The flag is true for any type other than normal and bodyguard.
    return data.GetStageMonsterName(
        m_iTargetLevel, boss->stage_monster_type != SMT_NORMAL && boss->stage_monster_type != SMT_BODYGUARD);
}

void MonsterInfoPanel::onFrame() {
    // Rounded up, so 9.2 seconds left reads as 10 and the count never shows 0: at zero the quest
    // hint or an empty line takes over.
    const int left = int(std::ceil(game().InGameManager()->InGameTimeManager->m_RetreatTime));
    if (left > 0) retreat_->setText(ownText("재정비 {0}초", {std::to_string(left)}));
    else retreat_->setText(game().QuestManager()->CheckCanBossChallenge() ? "" : ownText(questComesFirst));
}

void MonsterInfoPanel::SetupSkillInfo() { foe_->SetupSkillInfo(); }

void MonsterInfoPanel::OnClickBattleButton() {
    InGameManager& battle = *game().InGameManager();
    if (!battle.ReachBossChallange()) {
        playCancelSound();
        return refuse("조건을 달성해야 합니다.");
    }
    if (!game().QuestManager()->CheckCanBossChallenge()) {
        playCancelSound();
        return refuse(questComesFirst);
    }
    // The panel stays open when the move into battle is turned down.
    if (battle.MoveInGameBossBattle({.level = m_iTargetLevel})) ClosePanel();
}
