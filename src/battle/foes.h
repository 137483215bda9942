#pragma once
#include "data/data_manager.h"

struct FightRequest;
struct NightRaidMonsterSpawnData;

/// The monsters of each kind of fight: a row of the tables, as strong as a stage, dressed and as large as the occasion
/// asks.
struct Foes {
    const MonsterData* monster = nullptr;
    const KingdomCompositionStageMapData* stage = nullptr;
    int level = 1;
    MonsterSkins skins;
    float scale = 1;
    int count = 1;
    const char* key = "";  ///< in the pool; the row's own when empty
};

// One for each kind of fight; the table of battle modes says which.
namespace foes {

Foes ofTheRoad(const FightRequest& fight, bool golden);
Foes bossOfTheStage(const FightRequest& fight, bool golden);
Foes holderOfATown(const FightRequest& fight, bool golden);
Foes ofATower(const FightRequest& fight, bool golden);
Foes ofTheUnderground(const FightRequest& fight, bool golden);
Foes wantedBoss(const FightRequest& fight, bool golden);
Foes king(const FightRequest& fight, bool golden);

/// One of those who come at night.
Foes ofAWave(const NightRaidMonsterSpawnData& wave);

}  // namespace foes
