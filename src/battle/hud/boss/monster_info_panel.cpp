#include "battle/hud/boss/monster_info_panel.h"

#include "battle/hud/boss/ui_boss_challenge_popup.h"
#include "battle/hud/ui_hp_bar_status_effect.h"
#include "battle/in_game_manager.h"
#include "core/autoplay.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"
#include "ui/navigation.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/shared/ui_info_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_stats_info.h"

using namespace engine;

COMPONENT(MonsterInfoPanel);

void MonsterInfoPanel::parts(Binder& b) {
    b("InfoPanel/StageInfo/Text", m_StageText);
    b("InfoPanel/MonsterInfo/InfoButton", m_InfoButton);
    b("InfoPanel/MonsterInfo/Desc/Name/Text", m_NameText);
    b("InfoPanel/MonsterInfo/Desc/Level/Text", m_LevelText);
    b("InfoPanel/MonsterInfo/Desc/UIMonsterCard/IconImage", m_IconImage);
    b("InfoPanel/MonsterInfo/Desc/RequiredPower/ValueText", m_RequiredCombatPowerText);
    b("InfoPanel/MonsterInfo/Desc/MonsterProperty/Tribe", m_TribeIcon);
    b("InfoPanel/MonsterInfo/Desc/MonsterProperty/Signs", signs_);
    b("InfoPanel/MyInfo", m_MyInfoTR);
    b("InfoPanel/MyInfo/MyPower/ValueText", m_MyCombatPowerText);
    b("InfoPanel/StatusInfo", m_StatusInfoTR);
    b("Bottoms/BattleButton", m_BattleButton);
    b("ContinuousChallenge/ContinuousBattleToggle", m_ContinuousBattleToggle);
}

void MonsterInfoPanel::onCreated() {
    m_InfoButton->clicked.add(this, [this] { setDetailed(!m_bDetailedInfo); });
    m_BattleButton->clicked.add(this, [this] { OnClickBattleButton(); });
    m_TribeIcon->node().need<Button>().clicked.add(this, [this] {
        if (m_MonsterData) game().SubPopupPanel()->m_UIInfoPopup->ShowPopup(m_MonsterData->monster_tribe_type);
    });
    for (UIHPBarStatusEffect* sign : signs_->all<UIHPBarStatusEffect>())
        sign->Button().clicked.add(this, [sign] {
            if (sign->MonsterBuff()) game().SubPopupPanel()->m_UIInfoPopup->ShowPopup(sign->MonsterBuff());
        });
}

void MonsterInfoPanel::ShowPanel(int iTargetStageLevel) {
    node().show();
    m_iTargetLevel = iTargetStageLevel;
    const DataManager& data = *game().DataManager();
    const auto* stage = data.GetKingdomCompositionStageMapData(m_iTargetLevel);
    m_MonsterData = stage ? data.GetBossMonsterData(*stage) : nullptr;
    if (m_MonsterData) {
        m_NameText->setText(data.GetStageMonsterName(m_iTargetLevel, true));
        m_RequiredCombatPowerText->setText(
            UtilsClass::DoubleToString(data.GetMonsterPower(m_MonsterData, m_iTargetLevel)));
        const auto& pictures = *game().ResourcesManager();
        const std::string tribe = DataManager::GetMonsterTribeIconName(m_MonsterData->monster_tribe_type);
        m_TribeIcon->setSprite(pictures.GetSprite(E_RESOURCE_TYPE::E_Icon, tribe));
        m_IconImage->setSprite(pictures.GetSprite(E_RESOURCE_TYPE::E_Icon, m_MonsterData->icon_name));
        showSigns(*stage);
        showStats();
    }
    m_LevelText->setText("Lv." + std::to_string(m_iTargetLevel * 10));
    m_StageText->setText(nameOf("name_stage") + " " + std::to_string(m_iTargetLevel));
    m_MyCombatPowerText->setText(UtilsClass::DoubleToString(data.GetTotalPower()));
    const bool isShort = data.GetTotalPower() < data.GetMonsterPower(m_MonsterData, m_iTargetLevel);
    m_MyCombatPowerText->colour =
        isShort ? game().ResourcesManager()->SystemColor : game().ResourcesManager()->RiseColor;
    // Only a boss who has been beaten can be fought again and again.
    m_ContinuousBattleToggle->show(m_iTargetLevel < game().UserManager()->m_UserMapData.maxStage);
    setDetailed(false);
}

void MonsterInfoPanel::showSigns(const KingdomCompositionStageMapData& stage) {
    const DataManager& data = *game().DataManager();
    const auto slots = signs_->all<UIHPBarStatusEffect>();
    size_t used = 0;
    auto put = [&](const auto& effects) {
        for (const auto* effect : effects)
            if (used < slots.size()) slots[used++]->Setup(*effect);
    };
    put(data.GetStageMonsterBuff(stage.boss_buff_idx, EBUFF_TYPE::BT_BUFF));
    put(data.GetStageMonsterBuff(stage.boss_debuff_idx, EBUFF_TYPE::BT_DEBUFF));
    put(data.GetMonsterStatusEffectData(stage.boss_status_ailment));
    while (used < slots.size()) slots[used++]->Release();
}

void MonsterInfoPanel::showStats() {
    using enum ESTATUS_TYPE;
    Status status;
    game().DataManager()->calcData.GetMonsterStagePerStatus(status, m_MonsterData, m_iTargetLevel);
    std::vector<ESTATUS_TYPE> stats{ST_DAMAGE, ST_HEALTH_POINT, ST_ATTACK_SPEED};
    for (int i = int(ST_CRITICAL_CHANCE); i <= int(ST_MOVE_SPEED); i++) stats.push_back(ESTATUS_TYPE(i));
    fill<UIStatsInfo>(*m_StatusInfoTR, stats, [&](UIStatsInfo& row, ESTATUS_TYPE stat) {
        row.Setup(stat, status.GetStatusValueByStatusType(stat), 0);
    });
}

void MonsterInfoPanel::setDetailed(bool on) {
    m_bDetailedInfo = on;
    m_InfoButton->node().find("On")->show(on);
    m_StatusInfoTR->show(on);
    m_MyInfoTR->show(!on);
}

void MonsterInfoPanel::OnClickBattleButton() {
    InGameManager& battle = *game().InGameManager();
    if (!battle.ReachBossChallange()) {
        game().SoundManager()->PlayEffectSound("Bexa_dialog_Type_A", false);
        return refuse("조건을 달성해야 합니다.");
    }
    if (!game().QuestManager()->CheckCanBossChallenge()) {
        game().SoundManager()->PlayEffectSound("Bexa_dialog_Type_A", false);
        return refuse("보스 도전을 하려면 퀘스트 조건을 달성해야 합니다.");
    }
    if (battle.MoveInGameBossBattle({.level = m_iTargetLevel})) m_OnClose();
}

static const Wish fight{"fight the boss",
                        [] {
                            auto* panel = game().SubPopupPanel();
                            return panel && panel->m_UIBossChallengePopup && panel->m_UIBossChallengePopup->isOpen() &&
                                   game().InGameManager()->ReachBossChallange();
                        },
                        [] { pressControl("UIBossChallengePopup", "BattleButton"); }};
