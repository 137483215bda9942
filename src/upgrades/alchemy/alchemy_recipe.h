#pragma once
#include "data/quests.h"
#include "items/item_manager.h"
#include "items/purchase/purchase.h"
#include "save/user_store_data.h"

/// One of the two alchemy recipes: which pieces become what, and where the day's progress is saved.
struct AlchemyRecipe {
    int piece;
    const char *lines, *question;  ///< `lines` is followed by the mood's number
    int firstReward;               ///< the other two step rewards are the same for both
    std::vector<const ItemDataBase*> (ItemManager::*make)(int, float);
    EQUEST_CONDITIONS_TYPE deed;
    const char* stampColumn;
    int64_t UserStoreData::*stamp;
    int UserStoreData::*mood, UserStoreData::*points, UserStoreData::*step;

    static const std::array<AlchemyRecipe, 2>& all();
    static constexpr int amounts_ctrl_per_point[] = {10, 50, 100}, synthesis_units[] = {1, 6, 11},
                         reward_per_point[] = {10, 50, 100};

    /// The purchase of amount button i. It reveals what was made, then calls `done`.
    Purchase batch(int i, std::function<void()> done) const;
    /// Resets the day's points and rolls the alchemist's mood, which only changes his lines.
    void beginDay() const;

    DropItemData reward(int i) const;
    bool isReached(int i) const;
    /// Claiming a step also marks the lower ones.
    bool isClaimed(int i) const;
    bool canClaim(int i) const { return isReached(i) && !isClaimed(i) && reward(i).itemDataBase; }
    bool claim(int i) const;
};
