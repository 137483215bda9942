/*
 * Describes for each item type which list of the save holds it, when two records count as the same
 * item, and what the list is sorted by. ItemKind::of finds the row for a type, and the row's
 * identity then decides how same compares two records. Code that has a row can work on its list
 * without knowing the record's class.
 */
#include "save/item_kinds.h"

#include "save/user_item_data.h"

static int tier(const UserDetailItemData& item) { return item.level; }
// The cast is unchecked, so this may only be given card records. The card row is the one that uses
// it, both for sorting and through RatedStack.
static int rating(const UserDetailItemData& item) {
    return int(static_cast<const UserDetailDemonSoldierCardData&>(item).ratingType);
}

// The name serves as both column string and member, so the two cannot drift apart. The lambda
// captures nothing, which lets it convert to the row's function pointer.
#define LIST(name) #name, [](UserItemData & table) -> OwnedItems& { return table.name; }

// clang-format off
static const ItemKind kinds[] = {
    {EITEM_TYPE::IT_EQUIPMENT,         LIST(equippedItemList),         ItemKind::Copy, false, tier},
    {EITEM_TYPE::IT_ACC,               LIST(accItemList),              ItemKind::Copy, false, tier},
    {EITEM_TYPE::IT_FAIRY_EQUIPMENT,   LIST(fairyEquipItemList),       ItemKind::Copy, false, tier},
    {EITEM_TYPE::IT_COSTUME,           LIST(costumeItemList),          ItemKind::Stack},
    {EITEM_TYPE::IT_ETC,               LIST(etcItemList),              ItemKind::Stack},
    {EITEM_TYPE::IT_FAIRY_RESEARCH,    LIST(fairyResearchList),        ItemKind::Stack, true},
    {EITEM_TYPE::IT_MAGIC_STONE,       LIST(magicstoneItemList),       ItemKind::Unique},
    {EITEM_TYPE::IT_CARAVAN,           LIST(caravanItemList),          ItemKind::Stack, true},
    {EITEM_TYPE::IT_CARAVAN_EQUIPMENT, LIST(caravanEquipItemList),     ItemKind::Copy, false, tier},
    {EITEM_TYPE::IT_DEMONSOLDIER_CARD, LIST(demonSoldierCardItemList), ItemKind::RatedStack, false, rating},
    {EITEM_TYPE::IT_SCRIPT,            LIST(scriptItemList),           ItemKind::Stack, true},
};
// clang-format on

const ItemKind* ItemKind::of(EITEM_TYPE type) {
    for (const ItemKind& kind : kinds)
        if (kind.type == type) return &kind;
    return nullptr;
}

bool ItemKind::same(const UserDetailItemData& a, const UserDetailItemData& b) const {
    switch (identity) {
        case Copy: return a.id == b.id && a.subid == b.subid;
        case Stack: return a.id == b.id;
        // Two cards with id 7 but different ratings belong to separate stacks.
        case RatedStack: return a.id == b.id && rating(a) == rating(b);
        // The id is ignored, so a sub id must be unique in the whole list, not just among copies
        // of one item.
        case Unique: return a.subid == b.subid;
    }
    return false;
}
