#pragma once
#include "save/owned_items.h"

class UserItemData;

/// How the player owns one kind of item. A new kind is a row in `item_kinds.cpp`.
struct ItemKind {
    enum Identity {
        Copy,        ///< one record per copy, known by id and sub id
        Stack,       ///< one record per item
        RatedStack,  ///< one record per item and rating
        Unique,      ///< one record per copy, known by its sub id alone
    };
    EITEM_TYPE type;
    const char* column;
    OwnedItems& (*list)(UserItemData&);
    Identity identity;
    bool keptAtZero = false;                             ///< an empty stack keeps its level
    int (*sortBy)(const UserDetailItemData&) = nullptr;  ///< highest first

    bool same(const UserDetailItemData& a, const UserDetailItemData& b) const;
    /// None for goods, which are amounts.
    static const ItemKind* of(EITEM_TYPE type);
};
