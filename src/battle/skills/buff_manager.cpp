#include "battle/skills/buff_manager.h"

#include "battle/battle_mode.h"
#include "battle/hud/flying_box/flying_box.h"
#include "battle/in_game_manager.h"
#include "battle/units/enemy.h"
#include "battle/units/enemy_manager.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/scene/kinds.h"
#include "save/saved_bonuses.h"
#include "save/user_manager.h"

using enum eStageMonsterType;

COMPONENT(BuffManager);

static constexpr const char *ofTheBoss = "stage_monster_buff", *ofTheParty = "stage_player_debuff";

BuffManager& buffs() { return *game().InGameManager()->BuffManager; }

void BuffManager::onFrame() {
    BuffStoreProductUpdate();
    breezes::step();
}

void BuffManager::onCreated() {
    SavedBonuses::refreshAll();
    auto& battle = *game().InGameManager();
    battle.EnemyManager->OnSpawnEnemy.add(this, [this](Enemy& boss) { SetupStageBuffs(boss); });
    battle.fightBegins.add(this, [this](Enemy&) { SetupBuffStoreInGameBoss(); });
    battle.modeChanged.add(this, [] {
        for (auto source : {ofTheBoss, ofTheParty}) game().NumericalControlManager()->withdraw(source);
    });
}

double BuffManager::CalculateMonsterBuffValue(const MonsterBuffData& buff, eStageMonsterType rank) const {
    const auto* row = game().DataManager()->GetMonsterBuffReferenceData(buff.buff_type);
    if (!row) return 0;
    double least = 0, most = 0;
    if (rank == SMT_NORMAL_BOSS)
        least = row->normal_boss_monster_effect_min_value, most = row->normal_boss_monster_effect_max_value;
    if (rank == SMT_MIDDLE_BOSS)
        least = row->middle_boss_monster_effect_min_value, most = row->middle_boss_monster_effect_max_value;
    if (rank == SMT_CONTINENTAL_BOSS)
        least = row->continental_boss_effect_min_value, most = row->continental_boss_effect_max_value;
    constexpr int harderFrom = 100;
    const UserManager& saved = *game().UserManager();
    if (saved.m_UserMapData.stage < harderFrom) return least;
    const double towns = double(game().DataManager()->serializableOccupationStageMapData.datas.size());
    const double freed = double(saved.m_UserOccupationData.occupationList.size());
    return std::max(0.0, most - (most - least) * (towns > 0 ? freed / towns : freed));
}

void BuffManager::SetupStageBuffs(Enemy& boss) {
    const auto* stage = boss.stageRow();
    const eStageMonsterType rank = boss.row()->stage_monster_type;
    if (!battleMode().hasStageEffects || !stage || rank == SMT_NORMAL || rank == SMT_BODYGUARD) return;
    auto& all = *game().NumericalControlManager();
    auto put = [&](const char* source, const std::vector<int>& indexes, EBUFF_TYPE type, auto& calculators,
                   auto& less) {
        std::vector<Bonus> bonuses;
        for (const MonsterBuffData* buff : game().DataManager()->GetStageMonsterBuff(indexes, type)) {
            const double left = std::max(0.0, 1 - less.GetCaculateMuliplyPercent());
            bonuses.push_back({calculators[buff->target_status_type], CalculateMonsterBuffValue(*buff, rank) * left});
        }
        all.put(source, bonuses);
    };
    put(ofTheParty, stage->boss_debuff_idx, EBUFF_TYPE::BT_DEBUFF, all.m_StagePlayerDebuff,
        all.m_StagePlayerDebuffReduce);
    put(ofTheBoss, stage->boss_buff_idx, EBUFF_TYPE::BT_BUFF, all.m_StageMonsterbuff, all.m_StageMonsterBuffReduce);
    boss.SetupStatus(true);
}
