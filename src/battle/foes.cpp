/*
 * Decides what a fight spawns. Most functions start from at(), which looks up the stage row that
 * sets the strength for a level, and then add the monster, its skins and its size; the raid king
 * needs no stage. The battle mode table points to these functions, except ofAWave, which takes a
 * night raid's wave. The results point into the data tables and own nothing.
 */
#include "battle/foes.h"

#include "battle/in_game_manager.h"
#include "battle/units/damage.h"
#include "battle/units/enemy_manager.h"
#include "core/game_manager.h"
#include "data/rows.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"

static const DataManager& data() { return *game().DataManager(); }

/// The strength of that level. The monster and its skins are still to be chosen.
static MonsterClass at(int level) { return {.stage = data().GetKingdomCompositionStageMapData(level), .level = level}; }

// A positive level in the request wins over the row's. Level 0 with a row for stage 30 gives 30;
// without a row, the request's level is returned as it is, even 0.
static int levelOf(const FightRequest& fight) {
    return fight.level > 0 || !fight.row ? fight.level : fight.row->target_boss_stage_level;
}

static MonsterClass bossAt(int level, bool dressedAsBoss) {
    MonsterClass foes = at(level);
    // Without a stage row the monster stays null, so callers have to check it.
    if (!foes.stage) return foes;
    foes.monster = data().GetBossMonsterData(*foes.stage);
    foes.skins = data().GetMonsterSkinNamesAtStage(dressedAsBoss, level);
    foes.scale = foes.stage->boss_monster_scale;
    return foes;
}

MonsterClass foes::ofTheRoad(const FightRequest&, bool golden) {
    MonsterClass foes = at(game().UserManager()->m_UserMapData.stage);
    if (!foes.stage) return foes;
    foes.monster = data().GetNormalMonsterData(*foes.stage);
    foes.skins = data().GetMonsterSkinNamesAtStage(false, foes.level);
    foes.scale = foes.stage->normal_monster_scale;
    const QuestManager& quests = *game().QuestManager();
    // While a quest counts golden kills, each spawn is golden, with no roll.
    if (quests.IsCounting(EQUEST_CONDITIONS_TYPE::QCT_GOLDEN_PIG_KILL)) golden = true;
    // The roll waits until this main quest is cleared. The chance is the modifier plus a base of
    // 5, so a modifier of 3 rolls with 8.
    if (!golden && quests.CheckClearedMainQuest("golden pig gift"))
        golden = rolls(game().NumericalControlManager()->m_GoldenMonsterChance.m_fMultiplyNumerical + 5);
    // Only the monster is swapped: stage, skins and scale remain those of the normal one. If the
    // table has no golden row, the normal monster is kept.
    for (auto& row : data().serializableMonsterData.datas)
        if (golden && row.monster_type == eMonsterType::MT_STAGE_MONSTER &&
            row.stage_monster_type == eStageMonsterType::SMT_GOLDEN_MONSTER)
            return foes.monster = &row, foes;
    return foes;
}

MonsterClass foes::bossOfTheStage(const FightRequest&, bool) {
    return bossAt(game().UserManager()->m_UserMapData.stage, true);
}
MonsterClass foes::holderOfATown(const FightRequest& fight, bool) { return bossAt(levelOf(fight), false); }
MonsterClass foes::wantedBoss(const FightRequest& fight, bool) { return bossAt(levelOf(fight), true); }

// Takes the first row for the dungeon type in GameManager, which has to be set by then. It does
// not stop at a missing stage, so the monster can be set while the stage is null.
static MonsterClass ofADungeon(const FightRequest& fight) {
    MonsterClass foes = at(levelOf(fight));
    for (auto& row : data().serializableMonsterData.datas)
        if (!foes.monster && row.monster_type == eMonsterType::MT_DUNGEON_MONSTER &&
            row.target_dungeon_type == game().m_DungeonType)
            foes.monster = &row;
    return foes;
}

MonsterClass foes::ofATower(const FightRequest& fight, bool) {
    MonsterClass foes = ofADungeon(fight);
    foes.scale = 0.75f;  // up to nine have to find room
    // Limits the table's count: 0 becomes 1, and 12 becomes 9. A fight whose row is of another
    // kind keeps the default of one monster.
    if (auto* floor = dynamic_cast<const DungeonStageMapData*>(fight.row))
        foes.count = std::clamp(floor->moster_count, 1, 9);
    return foes;
}

MonsterClass foes::ofTheUnderground(const FightRequest& fight, bool) {
    MonsterClass foes = ofADungeon(fight);
    foes.scale = 2;
    return foes;
}

// Leaves the stage null and the level at 1. The fixed key replaces the row's own, so all kings use
// one pool key.
MonsterClass foes::king(const FightRequest& fight, bool) {
    return {.monster = EnemyManager::GetRaidEnemyData(fight.king), .scale = 1.3f, .key = "RaidMonster"};
}

MonsterClass foes::ofAWave(const NightRaidMonsterSpawnData& wave) {
    MonsterClass foes = at(wave.target_level);
    // The id is looked up among characters in general; one that is not a monster becomes null
    // here.
    foes.monster = dynamic_cast<const MonsterData*>(data().GetCharacterData(wave.target_monster_id));
    foes.skins = {.color = wave.skin_name_color, .weapon = wave.skin_name_weapon};
    foes.scale = float(wave.target_monster_size);
    return foes;
}
