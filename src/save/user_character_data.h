#pragma once
#include "save/worn.h"

struct UserDetailTranscendanceData {
    ETRANSCENDANCE_TYPE transcendanceType{};
    int level = 0;
    FIELDS(transcendanceType, level)
};

struct UserDetailAuthoritySlotData {
    int slotIndex = 0;
    UserDetailDemonSoldierCardData monsterCard;  ///< a copy; without an id there is none
    FIELDS(slotIndex, monsterCard)
};

/// The demon soldier cards in the slots of one camp or battle style.
struct UserDetailTranscendenceJobData {
    bool bEarnFirstTimeReward = false;
    Records<UserDetailAuthoritySlotData> authoritySlots;
    FIELDS(bEarnFirstTimeReward, authoritySlots)
};
struct UserDetailTranscendenceBattleStyleData : UserDetailTranscendenceJobData {
    EBATTLE_STYLE_TYPE battleStyle{};
    FIELDS_AFTER(UserDetailTranscendenceJobData, battleStyle)
};
struct UserDetailTranscendenceCampData : UserDetailTranscendenceJobData {
    ECAMP_TYPE campType{};
    FIELDS_AFTER(UserDetailTranscendenceJobData, campType)
};

/// The heroine: level, camp and battle style, what she wears and how far her slots have transcended.
class UserCharacterData : public SaveTable<UserCharacterData> {
  public:
    UserCharacterData();

    double maxPower = 0;  ///< the current combat power
    int level = 1;
    ECAMP_TYPE campType{};
    EBATTLE_STYLE_TYPE battleStyleType{};
    int64_t campResetTimeStamp = 0, battleResetTimeStamp = 0;  ///< not saved: after a start the next change is free
    Records<UserDetailTranscendanceData> transcendanceDataList;
    ItemList<UserDetailEquipItemData> equippedItemList;
    ItemList<UserDetailAccItemData> accItemList;
    ItemList<UserDetailCostumeData> costumeItemList;
    ItemList<UserDetailMagicStoneData> magicstoneItemList;
    Records<UserDetailTranscendenceBattleStyleData> battleStyleData;
    Records<UserDetailTranscendenceCampData> campData;

    template <class V> void fields(V& v) {
        v("maxPower", maxPower);
        v("level", level, levelRange());
        v("campType", campType);
        v("battleStyleType", battleStyleType);
        v("campResetTimeStamp", campResetTimeStamp, Kept::Noted);
        v("battleResetTimeStamp", battleResetTimeStamp, Kept::Noted);
        v("equippedItemList", equippedItemList);
        v("costumeItemList", costumeItemList);
        v("accItemList", accItemList);
        v("magicstoneItemList", magicstoneItemList);
        v("battleStyleData", battleStyleData);
        v("campData", campData);
        v("transcendanceDataList", transcendanceDataList, Merge::HigherLevel,
          &UserDetailTranscendanceData::transcendanceType);
    }

    void SetupPower(double power) { maxPower = power; }

    // --- worn items ---
    Worn worn{*this,
              {{EITEM_TYPE::IT_EQUIPMENT, equippedItemList, "equippedItemList", 6},
               {EITEM_TYPE::IT_ACC, accItemList, "accItemList", 4},
               {EITEM_TYPE::IT_COSTUME, costumeItemList, "costumeItemList", 7},
               {EITEM_TYPE::IT_MAGIC_STONE, magicstoneItemList, "magicstoneItemList", 10}}};
    void EquipItem(const ItemDataBase* item, const UserDetailItemData* owned, bool = true) {
        if (item && owned) worn.wear(*owned);
    }
    void UnEquipItem(const ItemDataBase* item, bool = true) {
        if (item) worn.takeOff(item->item_type, item->id);
    }
    UserDetailEquipItemData* GetEquipItemData(EEQUIP_ITEM_TYPE slot);
    UserDetailAccItemData* GetAccItemData(EACC_ITEM_TYPE slot);
    UserDetailCostumeData* GetCostumeItemData(ECOSTUME_ITEM_TYPE slot);
    void EquipMagicStone(int slotId, int subId, bool = true) { worn.setStone(slotId, subId); }
    void UnEquipMagicStone(int subId) { worn.takeOutStone(subId); }
    UserDetailMagicStoneData* GetMagicStoneDataToSlotIdx(int slot) { return worn.stoneIn(slot); }
    UserDetailMagicStoneData* GetMagicStoneDataToSubId(int subId) { return worn.stone(subId); }
    void ChangeCostumeValue(int id, ESTATUS_TYPE statusType, int value);

    // --- transcendence ---
    UserDetailTranscendanceData* GetTranscendanceData(ETRANSCENDANCE_TYPE type);
    UserDetailTranscendanceData* GetTranscendanceData(const EquipItemData* item);
    /// Rolls for the next level; the materials are paid already.
    bool EnhanceTranscendance(ETRANSCENDANCE_TYPE type, int add);

    // --- camp and battle style ---
    void ChangeCampType(ECAMP_TYPE camp);
    void ChangeBattleStyle(EBATTLE_STYLE_TYPE style);
    /// The record of the camp, or without a camp that of the style. A missing one is made.
    UserDetailTranscendenceJobData& GetUserDetailTranscendenceJobData(ECAMP_TYPE campType, EBATTLE_STYLE_TYPE style);
    UserDetailAuthoritySlotData* GetCampDataSlotData(ECAMP_TYPE camp, int slot);
    UserDetailAuthoritySlotData* GetBattleStyleDataSlotData(EBATTLE_STYLE_TYPE style, int slot);
    /// The slot keeps a copy of the card.
    void AuthorizeCamp(int slot, const UserDetailDemonSoldierCardData& card);
    void AuthorizeBattleStyle(int slot, const UserDetailDemonSoldierCardData& card);
    void DecompositionCamp(int slot);
    void DecompositionBattleStyle(int slot);

  protected:
    void onLoaded() override;

  private:
    static Range levelRange();
    UserDetailTranscendenceCampData& camp(ECAMP_TYPE type);
    UserDetailTranscendenceBattleStyleData& battleStyle(EBATTLE_STYLE_TYPE type);
};
