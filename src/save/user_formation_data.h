/*
 * Stores the owned formations, each with its own level and exp, and separately the type that is
 * set. The current record is looked up by that type on each call, so the two can change
 * independently.
 */
#pragma once
#include "data/growth.h"
#include "save/save_table.h"

// PurchaseFormation sets only the first member, so formation_type must stay first.
struct UserDetailFormationData {
    EFORMATION_TYPE formation_type{};
    int level = 1;
    double exp = 0;
    FIELDS(formation_type, level, exp)
};

/// The formations that the player owns, and the one she fights in.
class UserFormationData : public SaveTable<UserFormationData> {
  public:
    UserFormationData();

    Records<UserDetailFormationData> m_UserDetailFormationDatas;
    EFORMATION_TYPE m_CurSetFormation = EFORMATION_TYPE::FT_BOND_OF_MIND;

    template <class V> void fields(V& v) {
        v("m_UserDetailFormationDatas", m_UserDetailFormationDatas, Merge::HigherLevel,
          &UserDetailFormationData::formation_type);
        v("m_CurSetFormation", m_CurSetFormation);
    }

    UserDetailFormationData* GetFormationData(EFORMATION_TYPE type) const;
    // Null when no record has the set type; ChangeFormation does not check ownership.
    UserDetailFormationData* GetCurrentFormationData() const { return GetFormationData(m_CurSetFormation); }
    void PurchaseFormation(EFORMATION_TYPE type);
    void ChangeFormation(const FormationData* formation) {
        if (!formation) return;
        m_CurSetFormation = formation->formation_type;
        send({"m_CurSetFormation"});
    }
};
