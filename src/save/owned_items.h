/*
 * Defines the saved records as a class tree, so that code can handle different kinds of item
 * through one base. A new record is filled by describe: an override casts the definition to the
 * row type it needs, copies the fields of its kind and leaves id and type to the base version. The
 * slot method gives the place a worn item takes, with -1 for kinds that have none. Each field list
 * extends that of the parent, which keeps inherited values in the save.
 */
#pragma once
// The saved records of owned items: one per copy or stack, with a subclass for each kind. Worn items are copies of
// these records; the originals in the item table are authoritative.
#include "data/tables.h"
#include "save/records.h"

// Lists own and delete their records through a pointer to this type, so its destructor must stay
// virtual.
struct UserDetailItemData {
    int targetId = 0;  ///< who wears it; costumes only
    int id = 0;
    int subid = 0;  ///< tells copies of the same item apart
    int count = 0, level = 0;
    double exp = 0;
    EITEM_TYPE itemType{};
    FIELDS(targetId, id, subid, count, level, exp, itemType)

    virtual ~UserDetailItemData() = default;
    /// Which of its kind's slots it is worn in.
    virtual int slot() const { return -1; }
    /// Initializes a new record from its definition. False if the definition is of another kind.
    virtual bool describe(const ItemDataBase& item) {
        // Only id and type are set here. The count stays as it was, which is 0 in a new record.
        id = item.id;
        itemType = item.item_type;
        return true;
    }
};
using OwnedItems = RecordsOf<UserDetailItemData>;
// Gives access to records as T, while lists of different kinds can still be passed around as
// OwnedItems.
template <class T> using ItemList = Records<T, UserDetailItemData>;

// --- items owned as single copies, which are enhanced and evolve ---

struct UserDetailReinforceableItem : UserDetailItemData {
    int reinforcementlevel = 0;
    FIELDS_AFTER(UserDetailItemData, reinforcementlevel)

    bool describe(const ItemDataBase& item) override {
        auto* row = dynamic_cast<const TierItemDataBase*>(&item);
        // Nothing has been written yet, so a definition of another kind leaves the record
        // unchanged.
        if (!row) return false;
        level = row->level;
        // Experience starts at the minimum given by the row, which need not be 0.
        exp = row->target_eveloution_exp_min;
        return UserDetailItemData::describe(item);
    }

  protected:
    /// The same for a kind with slots: `column` is the definition's slot field.
    template <class Row, class Slot> bool describe(const ItemDataBase& item, Slot& mine, Slot Row::*column) {
        auto* row = dynamic_cast<const Row*>(&item);
        if (row) mine = row->*column;
        // The qualified name matters. A plain describe(item) would be a virtual call to the
        // subclass's override, which calls this helper again without end.
        return row && UserDetailReinforceableItem::describe(item);
    }
};

struct UserDetailEquipItemData : UserDetailReinforceableItem {
    EEQUIP_ITEM_TYPE equipItemType{};
    FIELDS_AFTER(UserDetailReinforceableItem, equipItemType)

    int slot() const override { return int(equipItemType); }
    bool describe(const ItemDataBase& item) override {
        // Names the parent because this class's own describe hides the helper with three
        // arguments.
        return UserDetailReinforceableItem::describe(item, equipItemType, &EquipItemData::equip_item_type);
    }
};

struct UserDetailAccItemData : UserDetailReinforceableItem {
    EACC_ITEM_TYPE accItemType{};
    FIELDS_AFTER(UserDetailReinforceableItem, accItemType)

    int slot() const override { return int(accItemType); }
    bool describe(const ItemDataBase& item) override {
        // Accessories share the row type EquipItemData with equipment and differ in the field that
        // is read, so the cast alone cannot tell the two apart.
        return UserDetailReinforceableItem::describe(item, accItemType, &EquipItemData::acc_item_type);
    }
};

struct UserDetailFairyEquipItemData : UserDetailReinforceableItem {
    EFAIRY_EQUIP_ITEM_TYPE fairyEquipItemType{};
    FIELDS_AFTER(UserDetailReinforceableItem, fairyEquipItemType)

    int slot() const override { return int(fairyEquipItemType); }
    bool describe(const ItemDataBase& item) override {
        // The last argument is a pointer to a member, from which the compiler works out both the
        // row type to cast to and the slot type.
        return UserDetailReinforceableItem::describe(item, fairyEquipItemType,
                                                     &FairyEquipItemData::fairy_equip_item_type);
    }
};

struct UserDetailCaravanEquipItemData : UserDetailReinforceableItem {
    ECARAVAN_EQUIP_ITEM_TYPE caravan_equip_type{};
    ECARAVAN_EQUIPMENT_SET_EFFECT_ABILITY_TYPE caravan_equipment_set_effect_abliity_type{};
    FIELDS_AFTER(UserDetailReinforceableItem, caravan_equip_type, caravan_equipment_set_effect_abliity_type)

    int slot() const override { return int(caravan_equip_type); }
    bool describe(const ItemDataBase& item) override {
        // The set effect is read from CaravanEquipItemData, but the slot from
        // CaravanEquipItemDataBase. A definition that is not the former gets CESEAT_NONE, and the
        // call below decides alone whether the record is accepted.
        auto* rolled = dynamic_cast<const CaravanEquipItemData*>(&item);
        caravan_equipment_set_effect_abliity_type = rolled ? rolled->caravan_equipment_set_effect_ability_type
                                                           : ECARAVAN_EQUIPMENT_SET_EFFECT_ABILITY_TYPE::CESEAT_NONE;
        return UserDetailReinforceableItem::describe(item, caravan_equip_type,
                                                     &CaravanEquipItemDataBase::caravan_equip_item_type);
    }
};

// --- items that stack ---

struct UserDetailFairyResearchData : UserDetailReinforceableItem {
    bool isUnlock = false;
    FIELDS_AFTER(UserDetailReinforceableItem, isUnlock)

    bool describe(const ItemDataBase& item) override {
        auto* row = dynamic_cast<const FairyResearchData*>(&item);
        if (row) level = row->start_level;
        // Skips the parent's version on purpose of the level: that one would replace start_level
        // with the level of a tier row and set the experience as well.
        return row && UserDetailItemData::describe(item);
    }
};

struct UserDetailCostumeData : UserDetailItemData {
    ECOSTUME_ITEM_TYPE costumeItemType{};
    ESTATUS_TYPE statusType = ESTATUS_TYPE::ST_NONE;  ///< the rolled bonus
    int value = 0;
    FIELDS_AFTER(UserDetailItemData, costumeItemType, statusType, value)

    int slot() const override { return int(costumeItemType); }
    bool describe(const ItemDataBase& item) override {
        auto* row = dynamic_cast<const CostumeData*>(&item);
        if (!row) return false;
        // The bonus is not set here: statusType and value keep their defaults of ST_NONE and 0 in
        // a new record.
        level = row->level;
        costumeItemType = row->costume_item_type;
        return UserDetailItemData::describe(item);
    }
};

struct UserDetailETCData : UserDetailItemData {
    EETC_ITEM_TYPE etcItemType{};
    FIELDS_AFTER(UserDetailItemData, etcItemType)

    bool describe(const ItemDataBase& item) override {
        auto* row = dynamic_cast<const ETCItemDataBase*>(&item);
        // ET_NONE is turned away like a wrong row type, before a field is written.
        if (!row || row->etc_item_type == EETC_ITEM_TYPE::ET_NONE) return false;
        etcItemType = row->etc_item_type;
        // The comparison is stored as a number: a box starts at level 1, the other types at 0.
        level = etcItemType == EETC_ITEM_TYPE::ET_BOX;
        return UserDetailItemData::describe(item);
    }
};

struct UserDetailCaravanItemData : UserDetailItemData {
    bool describe(const ItemDataBase& item) override {
        level = 1;
        // The cast serves only as a type test. If it fails, the base version is not called, and id
        // and type stay unset although the level is already 1.
        return dynamic_cast<const CaravanItemData*>(&item) && UserDetailItemData::describe(item);
    }
};

struct UserDetailDemonSoldierCardData : UserDetailItemData {
    ERATING_TYPE ratingType{};
    FIELDS_AFTER(UserDetailItemData, ratingType)

    bool describe(const ItemDataBase& item) override {
        level = 1;
        // The rating is a field of the common definition, so it can be read before the cast below
        // has shown that this is a card.
        ratingType = item.rating_type;
        return dynamic_cast<const DemonSoldierCardItemData*>(&item) && UserDetailItemData::describe(item);
    }
};

// --- the rest ---

struct UserDetailMagicStoneData : UserDetailItemData {
    // Returned by slot as it is, so -1 means the same as in the base class: not worn in a slot.
    int slotidx = 0;  ///< -1 in the item table
    // This and the values below are not filled by describe. The type inherits the base version,
    // which accepts a definition of any kind and sets just id and type.
    ERATING_TYPE ratingType{};
    float reinforce_value = 0;
    EMAGICSTONE_ADDTIVE_DAMAGE_PROPERTY_TYPE addtive_damage_property_type{};
    float addtive_damage_property_value = 0;
    FIELDS_AFTER(UserDetailItemData, slotidx, ratingType, reinforce_value, addtive_damage_property_type,
                 addtive_damage_property_value)

    int slot() const override { return slotidx; }
};

/// The level of one kind of draw box: `exp` counts the boxes opened.
struct UserDetailBoxItemData : UserDetailETCData {
    // The inherited describe gives a record made from a box definition level 1.
    int receive_step = 1;
    FIELDS_AFTER(UserDetailETCData, receive_step)
};

/// One shelf of the back street.
struct UserDetailStoreItemData : UserDetailItemData {
    bool purchased = false;
    // Price, rating and currency have to be set separately, as the inherited describe does not
    // copy them from the definition.
    double price = 0;
    ERATING_TYPE rating_type{};
    EGOODS_TYPE target_goods_type{};
    FIELDS_AFTER(UserDetailItemData, purchased, price, rating_type, target_goods_type)
};

struct UserDetailInventoryData {
    EITEM_TYPE Inventory_Type{};
    int AddCount = 0;
    FIELDS(Inventory_Type, AddCount)
};

/// An owned record with its definition.
struct IncludeUserDataItem {
    // Neither pointer is owned. A record is deleted when its list removes it, so this pair must
    // not be kept beyond that.
    UserDetailItemData* m_UserDetailItemData = nullptr;
    const ItemDataBase* m_ItemDataBase = nullptr;
};
