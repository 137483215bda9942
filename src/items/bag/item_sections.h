#pragma once
#include <string>
#include <vector>

#include "data/characters.h"
#include "save/owned_items.h"

/// A page of the bag: one item kind, divided into parts (its tabs).
struct ItemSection {
    EITEM_TYPE kind;
    int parts;  ///< the number of parts
    std::string (*partName)(int part);
    bool hasTabs, hasLimit;

    /// None for kinds that have no page.
    static const ItemSection* of(EITEM_TYPE kind);
    /// All pages, in menu order.
    static const std::vector<ItemSection>& all();
};

/// What the player owns of a kind: what is worn, then the highest tier first; caravan parts keep their saved order. A
/// part of -1 stands for all. With a wearer, only costumes that suit her and that nobody else wears are listed.
std::vector<UserDetailItemData*> listOwned(EITEM_TYPE kind, int part = -1, const CharacterData* wearer = nullptr);
