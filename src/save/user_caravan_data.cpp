/*
 * Sets the vehicle and finds parts in use, either by slot or by id and subid together; a lookup
 * without a match gives null.
 */
#include "save/user_caravan_data.h"

void UserCaravanData::EquipCaravanData(const UserDetailItemData* vehicle) {
    if (!vehicle) return;
    // The record is changed in place: fields not named here keep their values, and count and level
    // are 1 whatever the item had.
    m_EquippedCarvanItem.id = vehicle->id;
    m_EquippedCarvanItem.count = m_EquippedCarvanItem.level = 1;
    m_EquippedCarvanItem.itemType = EITEM_TYPE::IT_CARAVAN;
    send({"EquippedCarvanItem"});
}

UserDetailCaravanEquipItemData* UserCaravanData::GetEquipedUserDetailCaravanEquipItemData(
    ECARAVAN_EQUIP_ITEM_TYPE slot) const {
    return m_EquippedCaravanEquipmentItemList.find(&UserDetailCaravanEquipItemData::caravan_equip_type, slot);
}

UserDetailCaravanEquipItemData* UserCaravanData::GetEquipedUserDetailCaravanEquipItemData(int id, int subid) const {
    return m_EquippedCaravanEquipmentItemList.find(&UserDetailItemData::id, id, &UserDetailItemData::subid, subid);
}
