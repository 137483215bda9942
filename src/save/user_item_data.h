/*
 * Holds the lists of everything the player owns, and the calls by which the rest of the game
 * changes and searches them. The fields method gives each list its column name, and the changing
 * methods pass the same names to send. Look-ups return pointers to the owned records themselves,
 * so writing through one changes the save data, but sends nothing until a column is sent. The
 * typed best-item helpers all go through one search by type and slot.
 */
#pragma once
#include "save/item_kinds.h"
#include "save/save_table.h"

/// The player's items. The `canSave` parameters are ignored: a change is always sent when the game is online.
class UserItemData : public SaveTable<UserItemData> {
  public:
    // Creates the box and inventory records, so they exist before a save is loaded.
    UserItemData();

    int item_decomposition_point = 0;
    // This and the lists below are reached through ItemKind::list when only the item type is
    // known.
    ItemList<UserDetailEquipItemData> equippedItemList;  ///< worn or not
    ItemList<UserDetailAccItemData> accItemList;
    ItemList<UserDetailFairyEquipItemData> fairyEquipItemList;
    ItemList<UserDetailCostumeData> costumeItemList;
    ItemList<UserDetailETCData> etcItemList;
    ItemList<UserDetailMagicStoneData> magicstoneItemList;
    ItemList<UserDetailFairyResearchData> fairyResearchList;
    ItemList<UserDetailDemonSoldierCardData> demonSoldierCardItemList;
    ItemList<UserDetailItemData> scriptItemList;
    ItemList<UserDetailCaravanEquipItemData> caravanEquipItemList;
    ItemList<UserDetailCaravanItemData> caravanItemList;
    // This list and the next are keyed by box id and by inventory type, with one record for each
    // key made by the constructor.
    Records<UserDetailBoxItemData> boxItemList;
    Records<UserDetailInventoryData> InventoryList;

    // These names are the column names that send is given, here and through ItemKind::column. A
    // name changed in one place must be changed in the other.
    template <class V> void fields(V& v) {
        v("equippedItemList", equippedItemList);
        v("accItemList", accItemList);
        v("fairyEquipItemList", fairyEquipItemList);
        v("costumeItemList", costumeItemList);
        v("etcItemList", etcItemList);
        v("magicstoneItemList", magicstoneItemList);
        v("demonSoldierCardItemList", demonSoldierCardItemList);
        // Merged by id, the same key by which the constructor makes the boxes.
        v("boxItemList", boxItemList, Merge::Replace, &UserDetailBoxItemData::id);
        // Merged by type, again the constructor's key.
        v("InventoryList", InventoryList, Merge::Replace, &UserDetailInventoryData::Inventory_Type);
        v("item_decomposition_point", item_decomposition_point, Range{0});
        v("fairyResearchList", fairyResearchList);
        v("scriptItemList", scriptItemList);
        v("caravanEquipItemList", caravanEquipItemList);
        v("caravanItemList", caravanItemList);
    }

    // --- changes ---
    void AddItem(const ItemDataBase* item, int count, bool canSave = true);  ///< a negative count takes away
    // The record only tells which item is meant; the owned one that matches it loses the count,
    // and stops at zero. Kinds with operations of their own are ignored.
    void UseItem(const UserDetailItemData* record, int count, bool canSave = true);
    /// A whole stack, or the first copy. Only gear, costumes, etc items and essences are removed this way.
    void RemoveItem(EITEM_TYPE type, int id, bool canSave = true);
    /// Call it after the record was changed to its next tier.
    void EvolutionItem(UserDetailReinforceableItem& record);
    // Gives the record a number that no other record of the same id has. Call it once the record
    // is in its list and its id is final.
    void MakeReinforceableItemSubId(UserDetailItemData& record);
    void ChangeCostumeValue(int id, ESTATUS_TYPE statusType, int value);
    // Changes no level itself: raise it on the record first, then call this to send the list.
    void LevelUpFairyResearch() { send({"fairyResearchList"}); }

    /// Returns the new stone's sub id.
    int AddMagicStoneItem(int id, ERATING_TYPE rating, float value, EMAGICSTONE_ADDTIVE_DAMAGE_PROPERTY_TYPE property,
                          float propertyValue, bool canSave = true);
    // Expects the number that AddMagicStoneItem returned.
    void RemoveMagicStoneItem(int subid, bool canSave = true);
    void AddDemonSoldierCardItem(int id, ERATING_TYPE rating, int amount, bool canSave = true);
    // Removes the whole stack of that id and rating, not a single card.
    void RemoveDemonSoldierCardItem(int id, ERATING_TYPE rating, bool canSave = true);

    // Highest tier or rating first. Adding and evolving keep the lists so.
    void SortingEquipmentItem() { sort(EITEM_TYPE::IT_EQUIPMENT); }
    void SortingAccItem() { sort(EITEM_TYPE::IT_ACC); }
    void SortingFairyEquipItem() { sort(EITEM_TYPE::IT_FAIRY_EQUIPMENT); }
    void SortingCaravanEquipentItem() { sort(EITEM_TYPE::IT_CARAVAN_EQUIPMENT); }
    void SortingDemonSoliderCardItem() { sort(EITEM_TYPE::IT_DEMONSOLDIER_CARD); }

    // --- look-ups ---
    UserDetailItemData* GetUserDetailItemData(const ItemDataBase* item);
    // The sub id counts only for kinds that tell their records apart by it; costumes and rated
    // stacks are found by id alone.
    UserDetailItemData* GetUserDetailItemData(const ItemDataBase* item, int subid);
    // All copies of one item, in list order; empty if none is owned or the item is null.
    std::vector<UserDetailItemData*> GetUserDetailItemDatas(const ItemDataBase* item);
    UserDetailBoxItemData* GetUserDetailBoxItemData(int id);
    UserDetailInventoryData* GetUserDetailInventoryData(EITEM_TYPE type);
    // The first owned costume of that type in list order, or null.
    UserDetailCostumeData* GetUserDetailCostumeDataToType(ECOSTUME_ITEM_TYPE type);

    /// The owned copy of the highest tier and enhancement for a slot.
    UserDetailReinforceableItem* best(EITEM_TYPE type, int slot);
    // The best owned copy for the slot that this item would go in. It may be lower than the item
    // passed.
    UserDetailReinforceableItem* GetBestUserDetailReinforceableItem(const TierItemDataBase* item);
    // The slot is passed as a plain number because one search serves every gear type. The cast
    // holds as the list for this type has only equipment records; a null result stays null.
    auto* GetBestUserDetailEquipmentItem(EEQUIP_ITEM_TYPE slot) {
        return static_cast<UserDetailEquipItemData*>(best(EITEM_TYPE::IT_EQUIPMENT, int(slot)));
    }
    auto* GetBestUserDetailAccItem(EACC_ITEM_TYPE slot) {
        return static_cast<UserDetailAccItemData*>(best(EITEM_TYPE::IT_ACC, int(slot)));
    }
    auto* GetBestUserDetailFairyEquipmentItem(EFAIRY_EQUIP_ITEM_TYPE slot) {
        return static_cast<UserDetailFairyEquipItemData*>(best(EITEM_TYPE::IT_FAIRY_EQUIPMENT, int(slot)));
    }
    auto* GetBestUserDetailCaravanEquipmentItem(ECARAVAN_EQUIP_ITEM_TYPE slot) {
        return static_cast<UserDetailCaravanEquipItemData*>(best(EITEM_TYPE::IT_CARAVAN_EQUIPMENT, int(slot)));
    }

  protected:
    // Replaces missing ratings of cards and stones after loading.
    void onLoaded() override;

  private:
    // Does nothing for kinds without a sort key.
    void sort(EITEM_TYPE type);
    // Limits the count to the int range from zero up. It may remove the record, so the reference
    // must not be used after the call.
    void setCount(const ItemKind& kind, UserDetailItemData& record, int64_t count);
};
