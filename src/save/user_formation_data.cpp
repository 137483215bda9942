/*
 * Finds formations by type and adds bought ones to a list that starts with one default record.
 */
#include "save/user_formation_data.h"

UserFormationData::UserFormationData() { m_UserDetailFormationDatas.add(); }

UserDetailFormationData* UserFormationData::GetFormationData(EFORMATION_TYPE type) const {
    return m_UserDetailFormationDatas.find(&UserDetailFormationData::formation_type, type);
}

void UserFormationData::PurchaseFormation(EFORMATION_TYPE type) {
    // Keeps one record per type, with its level and exp.
    if (GetFormationData(type)) return;
    m_UserDetailFormationDatas.add({type});
    send({"m_UserDetailFormationDatas"});
}
