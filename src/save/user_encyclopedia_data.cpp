/*
 * Records the best item per slot on four pages, one for each kind of gear. Both public methods go
 * through onPageOf, which picks the list, column and slot member by the item's type and hands them
 * to a visitor. An item that belongs to no page, or a null one, is never visited, so adding gives
 * false and looking up gives null.
 */
#include "save/user_encyclopedia_data.h"

template <class Visit> void UserEncyclopediaData::onPageOf(const ItemDataBase* item, Visit visit) {
    using Page = EENCYCLOPEDIA_TYPE;
    if (auto* row = dynamic_cast<const EquipItemData*>(item)) {
        // Accessories and equipment share one row class, so item_type has to tell them apart.
        if (row->item_type == EITEM_TYPE::IT_ACC)
            visit(accessoriesList, "accessoriesList", Page::ET_ACC, &UserDetailEncyclopediaAccData::accItemType,
                  row->acc_item_type);
        else
            visit(equipmentList, "equipmentList", Page::ET_EQUIPMENT,
                  &UserDetailEncyclopediaEquipmentData::equipItemType, row->equip_item_type);
    } else if (auto* row = dynamic_cast<const FairyEquipItemData*>(item)) {
        visit(fairyEquipList, "fairyEquipList", Page::ET_FAIRY,
              &UserDetailEncyclopediaFairyEquipData::fairyEquipItemType, row->fairy_equip_item_type);
    } else if (auto* row = dynamic_cast<const CaravanEquipItemDataBase*>(item)) {
        visit(caravanEquipList, "caravanEquipList", Page::ET_CARAVAN,
              &UserDetailEncyclopediaCaravanEquipData::caravanEquipItemType, row->caravan_equip_item_type);
    }
}

bool UserEncyclopediaData::AddEncyclopediaData(const ItemDataBase* item) {
    bool better = false;
    onPageOf(item, [&](auto& list, const char* column, EENCYCLOPEDIA_TYPE page, auto slotMember, auto slot) {
        // The cast relies on every row class that onPageOf visits being a TierItemDataBase.
        const int tier = static_cast<const TierItemDataBase*>(item)->level;
        auto* mine = list.find(slotMember, slot);
        // With a best of 3, another 3 is refused and a 4 replaces it. Tiers below 1 are not
        // recorded.
        better = tier >= 1 && (!mine || mine->itemLevel < tier);
        if (!better) return;
        auto& best = list.findOrMake(slotMember, slot);
        best.encyclopediaType = page;
        best.itemId = item->id;
        best.itemLevel = tier;
        send({column});
    });
    return better;
}

UserDetailEncyclopediaData* UserEncyclopediaData::GetUserDetailEncyclopediaData(const ItemDataBase* item) const {
    UserDetailEncyclopediaData* found = nullptr;
    // Searches by item id and not by slot, so an item that a better one has replaced is not found.
    const_cast<UserEncyclopediaData*>(this)->onPageOf(
        item, [&](auto& list, auto...) { found = list.find(&UserDetailEncyclopediaData::itemId, item->id); });
    return found;
}
