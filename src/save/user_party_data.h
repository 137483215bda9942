#pragma once
#include "save/worn.h"

struct UserDetailCharacterData {
    int id = 0, level = 0;
    FIELDS(id, level)
};
struct UserDetailPartyTranscendanceData {
    int target_id = 0;
    EPARTY_TRANSCENDANCE_TYPE favorability_vow_type{};
    int level = 0;
    float exp = 0;
    FIELDS(target_id, favorability_vow_type, level, exp)
};
struct UserDetailPartyData : UserDetailCharacterData {
    int skillLevel = 1;
    int receiveSkillLevelStep = 1;  ///< the skill level whose reward was taken
    // Stored, but always empty: the table holds the costumes and vows of all members.
    ItemList<UserDetailCostumeData> costumeItemList;
    Records<UserDetailPartyTranscendanceData> userDetailPartyTranscendanceDatas;
    FIELDS_AFTER(UserDetailCharacterData, skillLevel, receiveSkillLevelStep, costumeItemList,
                 userDetailPartyTranscendanceDatas)
};

/// Who has joined the hero, what they wear and what they have vowed.
class UserPartyData : public SaveTable<UserPartyData> {
  public:
    Records<UserDetailPartyData> partyList;
    ItemList<UserDetailCostumeData> costumeItemList;  ///< of all members; `targetId` is the wearer
    Records<UserDetailPartyTranscendanceData> userDetailPartyTranscendanceDatas;
    FIELDS(partyList, costumeItemList, userDetailPartyTranscendanceDatas)

    UserDetailPartyData* GetUserDetailPartyData(int id) const;
    void AddPartyMember(const CharacterData* character);
    void RemovePartyMember(const CharacterData* character);

    // --- costumes ---
    Worn worn{*this, {{EITEM_TYPE::IT_COSTUME, costumeItemList, "costumeItemList", 7}}};
    /// Puts on the player's own costume of that id, with the bonus it has now.
    void EquipItem(int wearer, const ItemDataBase* item, const UserDetailItemData* owned);
    void UnEquipItem(const ItemDataBase* item) {
        if (item) worn.takeOff(item->item_type, item->id);
    }
    UserDetailCostumeData* GetCostumeData(int wearer, ECOSTUME_ITEM_TYPE slot);
    void ChangeCostumeValue(int id, ESTATUS_TYPE statusType, int value) {
        changeCostumeValue(*this, costumeItemList, id, statusType, value);
    }

    // --- vows ---
    UserDetailPartyTranscendanceData* GetUserDetailPartyTranscendanceData(const CharacterData* character,
                                                                          const PartyTranscendanceData* vow);
    void SetPartyTranscendanceData(const CharacterData* character, const PartyTranscendanceData* vow, int level,
                                   float exp);

  protected:
    void onLoaded() override;
};
