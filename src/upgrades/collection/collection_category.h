#pragma once
#include "data/growth.h"
#include "data/items.h"

/// One page of the collection: a kind of gear and its columns of the encyclopedia table.
struct CollectionCategory {
    EENCYCLOPEDIA_TYPE type;
    EITEM_TYPE kind;
    const char *title, *icon;
    int EncyclopediaBaseData::*required;
    double EncyclopediaBaseData::*strength, EncyclopediaBaseData::*stamina;

    static const std::array<CollectionCategory, 4>& all();
    /// None for an item kind that is not collected.
    static const CollectionCategory* of(EITEM_TYPE kind);

    /// The highest tier ever owned, by slot kind.
    std::map<int, int> bestTiers() const;
    /// How many slot kinds have reached that tier.
    int countAt(int tier) const;
    std::vector<const TierItemDataBase*> itemsOfTier(int tier) const;
};
