#pragma once
// The packages of the main store. They are free, but can be taken only once, or once a day.
#include "data/items.h"
#include "data/stores.h"

namespace package {

const std::vector<StoreData>& all();

bool isCostumeSet(const StoreData& row);
/// Whether the player has taken it and cannot again; for a monthly package only until it expires.
bool isHad(const StoreData& row);
/// A keyword that names no quest never unlocks.
bool isUnlocked(const StoreData& row);
bool canClaim(const StoreData& row);

/// What a monthly package pays each hour.
std::vector<DropItemData> giftsOf(const StoreData& row);
/// All items that come with it at once: the costumes of its set, or its items, one round of gifts and its gold.
std::vector<DropItemData> goodsOf(const StoreData& row);

struct Buff {
    const BuffStoreProductData* product;
    float seconds;
};
std::vector<Buff> buffsOf(const StoreData& row);

/// Grants it, whether it is locked or not. False if it was taken already.
bool acquire(const StoreData& row);

}  // namespace package
