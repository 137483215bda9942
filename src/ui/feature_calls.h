#pragma once
// What the shared widgets and popups ask of the features, which lie above them. Features call each other directly.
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
    /// Not while the fight is still coming up or already going.
    virtual bool canLeaveFight() const = 0;
    /// The town in place of the battlefield, or back. Only the way there can be refused.
    virtual void MoveInGameToTown(bool bMoveTown) = 0;

  protected:
    ~BattleExits() = default;
};

/// Who wears what, for the mark on an item card. Implemented by `ItemManager`.
class WornItems : public engine::Upcall<WornItems> {
  public:
    /// The copy that somebody wears of this very item; none when it lies in the bag.
    virtual UserDetailItemData* GetUserDetailItemEquippedItem(const UserDetailItemData& owned) const = 0;

  protected:
    ~WornItems() = default;
};
