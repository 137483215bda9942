/*
 * Holds the caravan's journey, vehicle, parts and cargo as one saved table. Loading and writing
 * both walk fields(), and onLoaded() then has the parts checked. Parts are put on and taken off
 * through worn, while the vehicle is written directly by EquipCaravanData.
 */
#pragma once
#include "save/worn.h"

struct UserCaravanSlotData {
    int slotIdx = 0, target_item_id = 0, target_item_count = 0;
    FIELDS(slotIdx, target_item_id, target_item_count)
};

/// The caravan: its vehicle and parts, its cargo, and where it is.
class UserCaravanData : public SaveTable<UserCaravanData> {
  public:
    bool ing_move_chapter = false;  ///< on the road
    // Both start at the same chapter and ing_move_chapter is false, so a new caravan stands still.
    int cur_caravan_chapter_id = 720000, target_caravan_chapter_id = 720000;
    int64_t arrive_timestamp = 0, start_move_timestamp = 0;
    UserDetailCaravanItemData m_EquippedCarvanItem;                               ///< without an id there is none
    ItemList<UserDetailCaravanEquipItemData> m_EquippedCaravanEquipmentItemList;  ///< the parts in use, one per slot
    Records<UserCaravanSlotData> m_TradeInventoryList;

    // The strings are the stored names and differ from the members, which carry an m_. When
    // writing, save_table_io.cpp passes a visitor that picks out the parts list by its type and
    // stores it as four slots, with null for an empty one; a second list of that type would be
    // replaced in the same way.
    template <class V> void fields(V& v) {
        v("ing_move_chapter", ing_move_chapter);
        v("cur_caravan_chapter_id", cur_caravan_chapter_id);
        v("target_caravan_chapter_id", target_caravan_chapter_id);
        v("arrive_timestamp", arrive_timestamp);
        v("start_move_timestamp", start_move_timestamp);
        v("EquippedCarvanItem", m_EquippedCarvanItem);
        v("EquippedCaravanEquipmentItemList", m_EquippedCaravanEquipmentItemList);
        v("TradeInventoryList", m_TradeInventoryList);
    }

    const auto& EquippedCarvanItem() const { return m_EquippedCarvanItem; }
    const auto& EquippedCaravanEquipmentItemList() const { return m_EquippedCaravanEquipmentItemList; }
    const auto& TradeInventoryList() const { return m_TradeInventoryList; }

    // The string must be the list's name in fields(), and 4 agrees with the four slots that are
    // written.
    Worn worn{*this,
              {{EITEM_TYPE::IT_CARAVAN_EQUIPMENT, m_EquippedCaravanEquipmentItemList,
                "EquippedCaravanEquipmentItemList", 4}}};
    void EquipCaravanData(const UserDetailItemData* vehicle);
    /// Does nothing: a wagon is only ever replaced, so that the cargo always has one.
    void UnEquipCaravanData(int /*id*/) {}
    void EquipCaravanEquipData(const UserDetailCaravanEquipItemData* part) {
        if (part) worn.wear(*part);
    }
    void UnEquipCaravanEquipData(int id) { worn.takeOff(EITEM_TYPE::IT_CARAVAN_EQUIPMENT, id); }
    void RemoveCaravanEquipData(int id) { UnEquipCaravanEquipData(id); }
    UserDetailCaravanEquipItemData* GetEquipedUserDetailCaravanEquipItemData(ECARAVAN_EQUIP_ITEM_TYPE slot) const;
    UserDetailCaravanEquipItemData* GetEquipedUserDetailCaravanEquipItemData(int id, int subid) const;

  protected:
    // Runs after all columns are read, so the check sees the complete list.
    void onLoaded() override { worn.dropUnsound(); }
};
