#include "save/user_caravan_data.h"

void UserCaravanData::EquipCaravanData(const UserDetailItemData* vehicle) {
    if (!vehicle) return;
    m_EquippedCarvanItem.id = vehicle->id;
    m_EquippedCarvanItem.count = m_EquippedCarvanItem.level = 1;
    m_EquippedCarvanItem.itemType = EITEM_TYPE::IT_CARAVAN;
    send({"EquippedCarvanItem"});
}
