#pragma once
#include "battle/fight_result.h"
#include "data/item_ids.h"
#include "data/quests.h"
#include "items/purchase/purchase.h"
#include "save/user_dungeon_data.h"

class DataManager;

/// A dungeon of floors that are won one after the other, for a ticket each: the tower or the underground.
struct Ladder {
    static constexpr int ticketId = itemId::labyrinthTicket;

    const char *screen, *title, *floorLabel;
    const DungeonStageMapData* (DataManager::*lookUp)(int floor) const;
    int UserDungeonData::*floorField;
    void (UserDungeonData::*climb)();
    const char* floorColumn;
    int64_t UserDungeonData::*sweepField;
    const char* sweepColumn;
    EQUEST_CONDITIONS_TYPE deed;

    /// The floor to clear next.
    int floor() const;
    const DungeonStageMapData* row(int floor) const;
    /// The table's top floor can be seen but not entered, so the current floor always has a row.
    bool canEnter(int floor) const { return row(floor) && row(floor + 1); }
    double requiredPower(int floor) const;
    std::vector<DropItemData> clearReward(int floor) const;
    /// The gold of the highest cleared floor.
    std::vector<DropItemData> sweepReward() const;
    bool canSweepToday() const;

    /// The purchase that spends a ticket and starts the fight on the current floor.
    Purchase entry() const;
    /// The purchase that spends a ticket for the sweep reward, once a day.
    Purchase sweep() const;

  private:
    FightResult settle(int fought, bool won) const;
};

extern const Ladder tower, underground;
