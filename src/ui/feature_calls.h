#pragma once
// The interfaces through which shared widgets and popups call the features, which are in a higher layer. Features call
// each other directly.
#include <string>

#include "engine/base/event.h"
#include "engine/base/upcall.h"

struct UserDetailItemData;

/// The main quests by keyword, for content locks. Implemented by `QuestManager`.
class QuestLocks : public engine::Upcall<QuestLocks> {
  public:
    virtual bool CheckClearedMainQuest(const std::string& keyword) const = 0;
    /// Shows which quest that is, and at which stage it comes.
    virtual void explainQuest(const std::string& keyword) = 0;
    /// A quest unlocks its content when its scene says so, at the latest when it is cleared.
    engine::Event<const std::string&> questStarted, questUnlocks;

  protected:
    ~QuestLocks() = default;
};

/// Ways out of the current view of the battle scene. Implemented by `MainUIManager`.
class BattleExits : public engine::Upcall<BattleExits> {
  public:
    /// Gives up the running fight and returns to the road.
    virtual void leaveFight() = 0;
    /// False while the fight is starting or ending.
    virtual bool canLeaveFight() const = 0;
    /// Switches to the town, or back to the battlefield. Only entering the town can be refused.
    virtual void MoveInGameToTown(bool bMoveTown) = 0;

  protected:
    ~BattleExits() = default;
};

/// Who wears what, for the mark on an item card. Implemented by `ItemManager`.
class WornItems : public engine::Upcall<WornItems> {
  public:
    /// The worn copy of this very item; none if it is only in the bag.
    virtual UserDetailItemData* GetUserDetailItemEquippedItem(const UserDetailItemData& owned) const = 0;

  protected:
    ~WornItems() = default;
};
