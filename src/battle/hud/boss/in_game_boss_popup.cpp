#include "battle/hud/boss/in_game_boss_popup.h"

#include "battle/battle_mode.h"
#include "battle/hud/boss/ui_monster_profile.h"
#include "battle/hud/in_game_effect_canvas.h"
#include "battle/hud/main/main_ui_manager.h"
#include "battle/hud/ui_hp_bar.h"
#include "battle/in_game_manager.h"
#include "battle/in_game_time_manager.h"
#include "battle/units/enemy.h"
#include "battle/units/enemy_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/in_game_object_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/popups.h"
#include "core/texts.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "data/dungeons.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/motion.h"
#include "engine/widgets/text.h"
#include "save/user_manager.h"

using namespace engine;

COMPONENT(InGameBossPopup);

static InGameManager& battle() { return *game().InGameManager(); }

void InGameBossPopup::parts(Binder& b) {
    b("Title/Text", m_bossBattleTypeNameText);
    b("ChallengeTime", clock_);
    b("ChallengeTime/Text", m_ChallengeTimeText);
    b("ChallengeTime", m_ChallengeTimeScaleCtrl);
    b("UIHPBar", UIEnemyHPBar);
    b("UIMonsterProfile", m_MonsterProfile);
    b("BestDamageText", m_BestDamageText);
    b("GameSpeedText", m_GameSpeedText);
    b("ReturnButton", m_returnButton);
}

void InGameBossPopup::onCreated() {
    battle().EnemyManager->OnSpawnEnemy.add(this, [this](Enemy& boss) { SetupBoss(boss); });
    battle().fightBegins.add(this, [this](Enemy& boss) { Setup(boss); });
    battle().struck.add(this, [this](Character& whom, const Blow& blow, Character&) {
        if (whom.characterType != eCharacterType::CT_ENEMY || blow.amount <= m_BestDamage) return;
        m_BestDamage = blow.amount;
        m_BestDamageText->setText(ownText("최고 데미지") + " " + UtilsClass::DoubleToString(m_BestDamage));
    });
    m_returnButton->clicked.add(this, [] { popups().askToLeaveBoss(); });
}

// --- while he comes ---

void InGameBossPopup::onEnabled() {
    clock_->hide();
    m_returnButton->node().hide();
    m_MonsterProfile->node().hide();
    m_bossBattleTypeNameText->setText(nameOf(battleMode().name));
    m_BestDamage = 0;
    m_BestDamageText->setText("");
}

void InGameBossPopup::SetupBoss(Enemy& boss) {
    m_EnemyData = boss.row();
    const BattleMode& mode = battleMode();
    const DungeonStageMapDataBase* floor = battle().CurrentFight().row;
    const int stage = game().UserManager()->m_UserMapData.stage;
    std::string place = nameOf("name_stage") + " " + std::to_string(stage);
    std::string name = game().DataManager()->GetStageMonsterName(boss.m_iTargetLevel, true);
    if (game().m_GameType == EGAME_TYPE::GT_INGAME_OCCUPIED) place = ownText("해방지");
    if (boss.row()->monster_type == eMonsterType::MT_RAID_MONSTER) {
        place = nameOf(mode.name);
        name = nameOf(boss.row()->textcode_name);
    }
    if (floor) {
        place = DataManager::GetDungeonName(floor->target_dungeon_type);
        name = ownText(mode.floor, {std::to_string(floor->target_level)});
    }
    m_MonsterProfile->node().show();
    m_MonsterProfile->Setup(place, name, *mode.icon ? mode.icon : boss.row()->icon_name);
}

// --- the fight ---

void InGameBossPopup::Setup(Enemy& boss) {
    clock_->show(battleMode().seconds > 0);
    m_returnButton->node().show();
    const double faster = game().NumericalControlManager()->m_IncreaseGameSpeed.m_fMultiplyNumerical;
    m_GameSpeedText->setText(ownText("x{0}배", {std::to_string(gameSpeedLevel(faster))}));

    // What the stage gives the boss stands at his bar, what it takes from the hero at the hero's.
    const auto* stage = boss.stageRow();
    auto buffs = [&](EBUFF_TYPE type) -> std::vector<const MonsterBuffData*> {
        if (!battleMode().hasStageEffects || !stage) return {};
        const bool helps = type == EBUFF_TYPE::BT_BUFF;
        return game().DataManager()->GetStageMonsterBuff(helps ? stage->boss_buff_idx : stage->boss_debuff_idx, type);
    };
    showLife();
    const bool isGuarded = battle().InGameObjectManager->guarded();
    UIEnemyHPBar->SetupTribe(isGuarded ? EMONSTER_TRIBE_TYPE::MTT_NONE : boss.row()->monster_tribe_type);
    UIEnemyHPBar->SetupBuffs(buffs(EBUFF_TYPE::BT_BUFF));
    if (UIHPBar* bar = InGameEffectCanvas::Instance()->barOf(*battle().CharacterManager->hero()))
        bar->SetupBuffs(buffs(EBUFF_TYPE::BT_DEBUFF));
}

void InGameBossPopup::onFrame() {
    showLife();
    showClock();
}

/// Of everybody who still stands on the other side, or of what the party guards.
void InGameBossPopup::showLife() {
    if (const Character* guarded = battle().InGameObjectManager->guarded())
        return UIEnemyHPBar->SetupHPBar(guarded->m_curHP, guarded->status.healthPoint);
    if (battleMode().life != BattleMode::Life::Hud && battleMode().life != BattleMode::Life::HudSummed) return;
    double left = 0, full = 0;
    int more = 0;
    for (const Enemy* enemy : battle().EnemyManager->live()) {
        left += enemy->m_curHP;
        full += enemy->status.healthPoint;
        more = enemy->moreBars();
    }
    if (more > 0) UIEnemyHPBar->SetupHPBar(left, full, more);
    else UIEnemyHPBar->SetupHPBar(left, full);
}

void InGameBossPopup::showClock() {
    const float left = battle().InGameTimeManager->m_BossChallengeTime;
    if (int(left) == shownTime_) return;
    shownTime_ = int(left);
    m_ChallengeTimeText->setText(std::to_string(shownTime_));
    const bool hurry = left < 6;
    m_ChallengeTimeText->colour = Colour::hex(hurry ? "F0413E" : "FFF3DA");
    if (hurry && clock_->isShown()) m_ChallengeTimeScaleCtrl->play();
}
