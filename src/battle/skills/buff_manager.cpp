/*
 * Applies a boss stage's buffs and debuffs and drives the timed buffs from frame to frame. When an
 * enemy spawns, SetupStageBuffs looks up the rows of its stage, putStageEffect works out their
 * strength and stores each in the registry under a name made of prefix and stat, and the enemy's
 * status is set up anew. A change of mode withdraws them by the same names, so putting and
 * withdrawing must both go through sourceOf.
 */
#include "battle/skills/buff_manager.h"

#include "battle/battle_mode.h"
#include "battle/in_game_manager.h"
#include "battle/units/enemy.h"
#include "battle/units/enemy_manager.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/base/names.h"
#include "engine/scene/kinds.h"
#include "save/saved_bonuses.h"
#include "save/user_manager.h"

using enum eStageMonsterType;

COMPONENT(BuffManager);

static constexpr const char *ofTheBoss = "stage_monster_buff_", *ofTheParty = "stage_player_debuff_";

static NumericalControlManager& registry() { return *game().NumericalControlManager(); }
static std::string sourceOf(const char* prefix, ESTATUS_TYPE stat) {
    return prefix + std::string(engine::enumName(stat));
}
static void withdrawAll(const char* prefix) {
    // Goes through the whole list of stats, whether or not a source was put for each, so nobody
    // has to remember which ones a boss used.
    for (int i = 0; i < int(ESTATUS_TYPE::ST_NONE); i++) registry().withdraw(sourceOf(prefix, ESTATUS_TYPE(i)));
}

// Needs a running battle, as the pointer is not checked.
BuffManager& buffs() { return *game().InGameManager()->BuffManager; }

void BuffManager::onFrame() {
    BuffStoreProductUpdate();
    FlyBoxItemUpdate();
}

void BuffManager::onCreated() {
    SavedBonuses::refreshAll();
    auto& battle = *game().InGameManager();
    // Raised for ordinary enemies as well; putStageEffect sorts them out by rank.
    battle.EnemyManager->OnSpawnEnemy.add(this, [this](Enemy& boss) { SetupStageBuffs(boss); });
    battle.fightBegins.add(this, [this](Enemy&) { SetupBuffStoreInGameBoss(); });
    // Withdrawn here so that one mode's stage effects don't reach into the next.
    battle.modeChanged.add(this, [this] {
        ReleaseAllMonsterBuff();
        ReleaseAllPlayerDebuff();
    });
}

// --- a boss stage ---

double BuffManager::CalculateMonsterBuffValue(const MonsterBuffData& buff, eStageMonsterType rank) const {
    const auto* row = game().DataManager()->GetMonsterBuffReferenceData(buff.buff_type);
    if (!row) return 0;
    // A rank that matches none of the three cases keeps both at zero and so yields no strength.
    double least = 0, most = 0;
    if (rank == SMT_NORMAL_BOSS)
        least = row->normal_boss_monster_effect_min_value, most = row->normal_boss_monster_effect_max_value;
    if (rank == SMT_MIDDLE_BOSS)
        least = row->middle_boss_monster_effect_min_value, most = row->middle_boss_monster_effect_max_value;
    if (rank == SMT_CONTINENTAL_BOSS)
        least = row->continental_boss_effect_min_value, most = row->continental_boss_effect_max_value;
    constexpr int harderFrom = 100;
    const UserManager& saved = *game().UserManager();
    // Early stages use the smallest value whatever has been freed; from stage 100 on the strength
    // starts at the largest and has to be worked down.
    if (saved.m_UserMapData.stage < harderFrom) return least;
    const double towns = double(game().DataManager()->serializableOccupationStageMapData.datas.size());
    const double freed = double(saved.m_UserOccupationData.occupationList.size());
    // With least 10, most 50 and 5 of 20 towns freed: 50 - 40 * 0.25 = 40; with all 20 freed it is
    // 10. An empty town table would mean dividing by zero, so the bare count is used then, and the
    // lower bound stops the result from turning negative.
    return std::max(0.0, most - (most - least) * (towns > 0 ? freed / towns : freed));
}

void BuffManager::putStageEffect(const char* prefix, NumericalCalculator& onStat, const NumericalCalculator& reduction,
                                 const MonsterBuffData& buff, eStageMonsterType rank) {
    // Must return before the put: an escort spawning beside the boss would otherwise replace the
    // boss's effect with zero under the same name.
    if (rank == SMT_NORMAL || rank == SMT_BODYGUARD) return;
    // The reduction is a share: 0.25 leaves 0.75, so a strength of 40 becomes 30. From 1 upwards
    // nothing is left.
    const double left = std::max(0.0, 1 - reduction.GetCaculateMuliplyPercent());
    registry().put(sourceOf(prefix, buff.target_status_type), {{onStat, CalculateMonsterBuffValue(buff, rank) * left}});
}

void BuffManager::SetupStageMonsterBuff(const MonsterBuffData& buff, eStageMonsterType rank) {
    auto& all = registry();
    putStageEffect(ofTheBoss, all.m_StageMonsterbuff[buff.target_status_type], all.m_StageMonsterBuffReduce, buff,
                   rank);
}

void BuffManager::SetupStagePlayerDeBuff(const MonsterBuffData& debuff, eStageMonsterType rank) {
    auto& all = registry();
    putStageEffect(ofTheParty, all.m_StagePlayerDebuff[debuff.target_status_type], all.m_StagePlayerDebuffReduce,
                   debuff, rank);
}

void BuffManager::ReleaseAllMonsterBuff() { withdrawAll(ofTheBoss); }
void BuffManager::ReleaseAllPlayerDebuff() { withdrawAll(ofTheParty); }

void BuffManager::SetupStageBuffs(Enemy& boss) {
    const auto* stage = boss.stageRow();
    if (!battleMode().hasStageEffects || !stage) return;
    const DataManager& data = *game().DataManager();
    const eStageMonsterType rank = boss.row()->stage_monster_type;
    for (auto* buff : data.GetStageMonsterBuff(stage->boss_buff_idx, EBUFF_TYPE::BT_BUFF))
        SetupStageMonsterBuff(*buff, rank);
    for (auto* debuff : data.GetStageMonsterBuff(stage->boss_debuff_idx, EBUFF_TYPE::BT_DEBUFF))
        SetupStagePlayerDeBuff(*debuff, rank);
    // Comes after the puts, so that the new status takes the stage's effects into account.
    boss.SetupStatus(true);
}
