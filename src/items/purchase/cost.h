#pragma once
#include "data/items.h"

struct UserDetailItemData;

/// What something costs: goods, counted items, and particular records out of the bag.
///
///     const Cost cost = Cost::goods(GT_GOLD, 500) + Cost::item(340001, 3);
struct Cost {
    std::vector<DropItemData> parts;  ///< each item once
    /// Materials that the player picked. Valid until they are removed, so make such a cost right before paying it.
    std::vector<std::pair<const UserDetailItemData*, int>> records;

    static Cost goods(EGOODS_TYPE type, double amount);
    static Cost item(int id, double amount);
    static Cost of(const DropItemData& part);
    /// Amounts of the same item add up.
    Cost operator+(const Cost& other) const;

    /// How much of an item or of a goods item the player has.
    static double owned(const ItemDataBase& item);
    /// The first part that the player has too little of, or none.
    const ItemDataBase* missing() const;
    bool isAffordable() const;
    /// Takes all of it, or nothing and returns false.
    bool pay() const;

  private:
    bool namesUnknownItem_ = false;  ///< a mistake in a table must not make something free
};
