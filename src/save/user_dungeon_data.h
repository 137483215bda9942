/*
 * Holds dungeon progress as plain counters and timestamps plus two record lists searched by id,
 * with FIELDS naming the saved columns. Setup hands the two ticket timestamps to the daily refill.
 * The stage counters, map levels and scroll counts change in memory without a send, so their
 * callers decide when to send them.
 */
#pragma once
#include "data/dungeons.h"
#include "save/owned_items.h"
#include "save/save_table.h"

// ClearMonsterAppearsMapDataLevel fills this by position, so the order id, level, world_level must
// stay.
struct UserDetailMonsterAppearsMapData {
    int id = 0;
    int level = 0;  ///< how often it was cleared, up to 3
    int world_level = 0;
    FIELDS(id, level, world_level)
};

/// How far the player is in the dungeons and raids, and when each opens again.
class UserDungeonData : public SaveTable<UserDungeonData> {
  public:
    int monsterAppearsDungeonWorldLevel = 1;
    int towerDungeonStage = 1;  ///< the floor to challenge next
    int64_t towerDungeonSweepTimestamp = 0;
    int magicStoneUnderGroundStage = 1;
    int64_t magicStoneUnderGroundSweepTimestamp = 0;
    // Setup passes these to the refill together with their column names, so a rename has to be
    // made there too.
    int64_t resetMagicStoneDungeonCountTimestamp = 0, resetBossSubjugationDungeonCountTimestamp = 0;
    int64_t resetBossRaidTimeStamp = 0;  ///< not used
    int64_t resetNightRaidTimestamp = 0;
    double bossRaideBestDamage = 0;
    int64_t rapidbattlefreeUseResetTimeStamp = 0;
    // A fresh save starts with the free use already marked as used.
    bool rapidbattlefreeUsed = true;
    Records<UserDetailMonsterAppearsMapData> MonsterAppearsMapDataList;
    Records<UserDetailItemData> UsedRapidbattleScrollList;
    FIELDS(monsterAppearsDungeonWorldLevel, towerDungeonStage, towerDungeonSweepTimestamp, magicStoneUnderGroundStage,
           magicStoneUnderGroundSweepTimestamp, resetMagicStoneDungeonCountTimestamp,
           resetBossSubjugationDungeonCountTimestamp, resetBossRaidTimeStamp, resetNightRaidTimestamp,
           bossRaideBestDamage, rapidbattlefreeUseResetTimeStamp, rapidbattlefreeUsed, MonsterAppearsMapDataList,
           UsedRapidbattleScrollList)

    /// Registers the daily ticket refills.
    void Setup();
    void AddTowerDungeonStage() { towerDungeonStage++; }
    void AddMagicStoneUnderGroundDungeonStage() { magicStoneUnderGroundStage++; }
    void SetBossRaidBestDamage(double damage);

    // Null until the map has been cleared once; the record it points to can be changed.
    UserDetailMonsterAppearsMapData* GetMonsterAppearsMapDataData(int id) const;
    UserDetailMonsterAppearsMapData& ClearMonsterAppearsMapDataLevel(const MonsterAppearsMapData& map);
    int GetClearMonsterAppearsDungeonAmount() const;

    UserDetailItemData* GetRapidBattleUseUserDetailItemData(int id) const;
    void UseRapidBattleScroll(int id, int amount);
};
