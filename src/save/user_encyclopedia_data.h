#pragma once
#include "data/items.h"
#include "save/save_table.h"

/// The best item ever seen for one slot.
struct UserDetailEncyclopediaData {
    EENCYCLOPEDIA_TYPE encyclopediaType{};
    int itemId = 0, itemLevel = 0;
    FIELDS(encyclopediaType, itemId, itemLevel)
};
struct UserDetailEncyclopediaEquipmentData : UserDetailEncyclopediaData {
    EEQUIP_ITEM_TYPE equipItemType{};
    FIELDS_AFTER(UserDetailEncyclopediaData, equipItemType)
};
struct UserDetailEncyclopediaAccData : UserDetailEncyclopediaData {
    EACC_ITEM_TYPE accItemType{};
    FIELDS_AFTER(UserDetailEncyclopediaData, accItemType)
};
struct UserDetailEncyclopediaFairyEquipData : UserDetailEncyclopediaData {
    EFAIRY_EQUIP_ITEM_TYPE fairyEquipItemType{};
    FIELDS_AFTER(UserDetailEncyclopediaData, fairyEquipItemType)
};
struct UserDetailEncyclopediaCaravanEquipData : UserDetailEncyclopediaData {
    ECARAVAN_EQUIP_ITEM_TYPE caravanEquipItemType{};
    FIELDS_AFTER(UserDetailEncyclopediaData, caravanEquipItemType)
};

/// The collection: the highest tier that the player has ever had, slot by slot.
class UserEncyclopediaData : public SaveTable<UserEncyclopediaData> {
  public:
    Records<UserDetailEncyclopediaEquipmentData> equipmentList;
    Records<UserDetailEncyclopediaAccData> accessoriesList;
    Records<UserDetailEncyclopediaFairyEquipData> fairyEquipList;
    Records<UserDetailEncyclopediaCaravanEquipData> caravanEquipList;
    FIELDS(equipmentList, accessoriesList, fairyEquipList, caravanEquipList)

    /// True when it is better than what was there.
    bool AddEncyclopediaData(const ItemDataBase* item);
    UserDetailEncyclopediaData* GetUserDetailEncyclopediaData(const ItemDataBase* item) const;

    auto& GetUserDetailEncyclopediaEquipmentList() { return equipmentList; }
    auto& GetUserDetailEncyclopediaAccList() { return accessoriesList; }
    auto& GetUserDetailEncyclopediaFairyEquipList() { return fairyEquipList; }
    auto& GetUserDetailEncyclopediaCaravanList() { return caravanEquipList; }

  private:
    /// Calls `visit(list, column, page, slot member, slot)` for the page that an item belongs to.
    template <class Visit> void onPageOf(const ItemDataBase* item, Visit visit);
};
