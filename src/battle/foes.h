#pragma once
#include "data/data_manager.h"

struct FightRequest;
struct NightRaidMonsterSpawnData;

/// What a spawn needs to know: which monster, as strong as which stage, its skins, its size and how many.
struct MonsterClass {
    const MonsterData* monster = nullptr;
    const KingdomCompositionStageMapData* stage = nullptr;
    int level = 1;
    MonsterSkins skins;
    float scale = 1;
    int count = 1;
    const char* key = "";  ///< the pool key; the row's own when empty
};

// One function for each kind of fight; the table of battle modes names it.
namespace foes {

MonsterClass ofTheRoad(const FightRequest& fight, bool golden);
MonsterClass bossOfTheStage(const FightRequest& fight, bool golden);
MonsterClass holderOfATown(const FightRequest& fight, bool golden);
MonsterClass ofATower(const FightRequest& fight, bool golden);
MonsterClass ofTheUnderground(const FightRequest& fight, bool golden);
MonsterClass wantedBoss(const FightRequest& fight, bool golden);
MonsterClass king(const FightRequest& fight, bool golden);

/// A monster of a night raid's wave.
MonsterClass ofAWave(const NightRaidMonsterSpawnData& wave);

}  // namespace foes
