#pragma once
#include "save/worn.h"

struct UserDetailFairyTranscendanceData {
    EFAIRY_TRANSCENDANCE_TYPE fairyTranscendanceType{};
    int level = 0;
    FIELDS(fairyTranscendanceType, level)
};

/// The fairy: level, what she wears, her essence and her transcendence.
class UserFairyData : public SaveTable<UserFairyData> {
  public:
    UserFairyData();

    int level = 1;
    int equippedResearchId = 0;  ///< the essence she carries, or 0
    ItemList<UserDetailFairyEquipItemData> fairyEquipItemList;
    ItemList<UserDetailMagicStoneData> magicstoneItemList;
    Records<UserDetailFairyTranscendanceData> fairyTranscendanceDataList;

    template <class V> void fields(V& v) {
        v("level", level);
        v("equippedResearchId", equippedResearchId);
        v("fairyEquipItemList", fairyEquipItemList);
        v("fairyTranscendanceDataList", fairyTranscendanceDataList, Merge::HigherLevel,
          &UserDetailFairyTranscendanceData::fairyTranscendanceType);
        v("magicstoneItemList", magicstoneItemList);
    }

    // --- worn items ---
    Worn worn{*this,
              {{EITEM_TYPE::IT_FAIRY_EQUIPMENT, fairyEquipItemList, "fairyEquipItemList", 4},
               {EITEM_TYPE::IT_MAGIC_STONE, magicstoneItemList, "magicstoneItemList", 4}}};
    void EquipItem(const ItemDataBase* item, const UserDetailItemData* owned);
    void UnEquipItem(const ItemDataBase* item) {
        if (item) worn.takeOff(item->item_type, item->id);
    }
    UserDetailFairyEquipItemData* GetFairyEquipItemData(EFAIRY_EQUIP_ITEM_TYPE slot);
    void EquipMagicStone(int slotId, int subId) { worn.setStone(slotId, subId); }
    void UnEquipMagicStone(int subId) { worn.takeOutStone(subId); }
    UserDetailMagicStoneData* GetMagicStoneDataToSlotIdx(int slot) { return worn.stoneIn(slot); }
    UserDetailMagicStoneData* GetMagicStoneDataToSubId(int subId) { return worn.stone(subId); }

    // --- transcendence ---
    UserDetailFairyTranscendanceData& GetFairyTransendanceData(EFAIRY_TRANSCENDANCE_TYPE type);
    /// Rolls for the next level; the materials are paid already. The bonus is in percent.
    bool UpgradeTranscendanceData(EFAIRY_TRANSCENDANCE_TYPE type, const FairyUpgradeData* row, float bonus);
    int GetCurTranscendanceCount() const;
    double GetFairyTranscendanceValue(EFAIRY_TRANSCENDANCE_TYPE type, int level = -1);

    // --- essences; a level below 0 means the saved level ---
    UserDetailFairyResearchData* GetFairyResearchData(int id);
    void AddResearchData(int id, int count);
    /// Takes the materials, then rolls for success.
    bool UpgradeFairyResearch(int id, int levels);
    float GetFairyResearchValue(int id, int level = -1);
    float GetCurEquippedFairyResearchValue() { return GetFairyResearchValue(equippedResearchId); }
    UserDetailFairyResearchData* GetCurEquippedResearchData() { return GetFairyResearchData(equippedResearchId); }
    int GetCurResearchPoint() const;
    int GetRemainSkillPoint() const;  ///< below 0 when more was spent than there is now

  protected:
    void onLoaded() override { worn.dropUnsound(); }
};
