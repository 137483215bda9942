#pragma once
#include "data/enums.h"
#include "save/save_table.h"

struct UserDetailSkillData {
    int id = 0, level = 0;
    int count = 0;  ///< charges left
    FIELDS(id, level, count)
    virtual ~UserDetailSkillData() = default;
};
struct UserDetailPlayerSkillData : UserDetailSkillData {
    EPLAYER_SKILL_AFFILIATION_TYPE playerSkillAffiliationType{};
    EPLAYER_SKILL_TYPE playerSkillType{};
    ECAMP_TYPE campType{};
    EBATTLE_STYLE_TYPE battletStyleType{};
    int step = 0;
    bool bIsEquip = false;
    int64_t rechargeTimeStamp = 0;  ///< when the next charge returns
    FIELDS_AFTER(UserDetailSkillData, playerSkillAffiliationType, playerSkillType, campType, battletStyleType, step,
                 bIsEquip, rechargeTimeStamp)
};
struct UserDetailActiveSkillData : UserDetailSkillData {
    int slotIdx = 0;
    FIELDS_AFTER(UserDetailSkillData, slotIdx)
};

/// What the hero and the fairy have learned.
class UserSkillData : public SaveTable<UserSkillData> {
  public:
    Records<UserDetailPlayerSkillData> playerSkillData;
    Records<UserDetailActiveSkillData> activeSkillSlot;
    Records<UserDetailSkillData> fairySkillData;
    int playerSkillPoint = 0;
    FIELDS(playerSkillData, activeSkillSlot, fairySkillData, playerSkillPoint)

    UserDetailSkillData* GetSkillData(int id) const;
    /// The skill's bonus at the player's level.
    float GetSkillValue(int id) const;
    /// A hero skill's level-up succeeds only by chance.
    void LevelUpSkill(int id, int amount);
    /// Unspent points are capped at 100.
    void AddPlayerSkillPoint(int count) {
        playerSkillPoint = std::clamp(playerSkillPoint + count, 0, 100);
        send({"playerSkillPoint"});
    }
};
