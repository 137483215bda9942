/*
 * Updates the best raid damage, the clear level of each map, the scrolls used and the daily
 * tickets. Map and scroll records are made on first use and change without a send, while a best
 * damage is sent at once.
 */
#include "save/user_dungeon_data.h"

#include "data/item_ids.h"
#include "save/daily_refill.h"

void UserDungeonData::Setup() {
    refillDaily(*this, {{"resetMagicStoneDungeonCountTimestamp", resetMagicStoneDungeonCountTimestamp,
                         itemId::labyrinthTicket, 5, DailyRefill::Add},
                        {"resetBossSubjugationDungeonCountTimestamp", resetBossSubjugationDungeonCountTimestamp,
                         itemId::raidTicket, 5, DailyRefill::Add}});
}

void UserDungeonData::SetBossRaidBestDamage(double damage) {
    // Written as a negation so that NaN is dropped too; a tie passes and is sent again.
    if (!(damage >= bossRaideBestDamage)) return;
    bossRaideBestDamage = damage;
    send({"bossRaideBestDamage"});
}

UserDetailMonsterAppearsMapData& UserDungeonData::ClearMonsterAppearsMapDataLevel(const MonsterAppearsMapData& map) {
    using Map = UserDetailMonsterAppearsMapData;
    Map* mine = GetMonsterAppearsMapDataData(map.id);
    if (!mine) mine = &MonsterAppearsMapDataList.add({map.id, 0, map.target_world_level});
    // A new record starts at 0, so repeated clears give 1, 2, 3 and then stay at 3.
    mine->level = std::min(mine->level + 1, 3);
    return *mine;
}

// Maps at levels 3 and 1 give 4; clearing a full map again adds nothing.
int UserDungeonData::GetClearMonsterAppearsDungeonAmount() const {
    int sum = 0;
    for (auto& map : MonsterAppearsMapDataList) sum += map.level;
    return sum;
}

UserDetailMonsterAppearsMapData* UserDungeonData::GetMonsterAppearsMapDataData(int id) const {
    return MonsterAppearsMapDataList.find(&UserDetailMonsterAppearsMapData::id, id);
}

UserDetailItemData* UserDungeonData::GetRapidBattleUseUserDetailItemData(int id) const {
    return UsedRapidbattleScrollList.find(&UserDetailItemData::id, id);
}

void UserDungeonData::UseRapidBattleScroll(int id, int amount) {
    UsedRapidbattleScrollList.findOrMake(&UserDetailItemData::id, id).count += amount;
}
