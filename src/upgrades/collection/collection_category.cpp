/*
 * Maps each collected kind of gear to its saved records, its item tables and its columns in the
 * encyclopedia rows, so that callers handle all categories with the same code. `bestTiers()` reads
 * the saved records, `countAt()` counts on top of it, and `itemsOfTier()` reads the static item
 * data instead. Nothing is cached, so each call reflects the current save.
 */
#include "upgrades/collection/collection_category.h"

#include "core/game_manager.h"
#include "data/data_manager.h"
#include "save/user_manager.h"

using Row = EncyclopediaBaseData;
using enum EENCYCLOPEDIA_TYPE;
using enum EITEM_TYPE;

// The order is a contract: the library popup indexes this array with `EENCYCLOPEDIA_TYPE` values
// and with its card numbers. The static storage matters too, as other code keeps pointers to
// entries and compares them by address.
const std::array<CollectionCategory, 4>& CollectionCategory::all() {
    static const std::array<CollectionCategory, 4> categories{{
        {ET_EQUIPMENT, IT_EQUIPMENT, "name_equipment", "icon_default_weapon",
         &Row::required_activate_equipment_item_count, &Row::equipment_item_strength, &Row::equipment_item_stamina},
        {ET_ACC, IT_ACC, "name_acc", "icon_default_rings", &Row::required_activate_acc_item_count,
         &Row::acc_item_strength, &Row::acc_item_stamina},
        {ET_FAIRY, IT_FAIRY_EQUIPMENT, "name_fairy", "icon_default_fairy_wing",
         &Row::required_activate_fairy_item_count, &Row::fairy_item_strength, &Row::fairy_item_stamina},
        {ET_CARAVAN, IT_CARAVAN_EQUIPMENT, "name_caravan", "icon_default_caravan_handle",
         &Row::required_activate_caravan_item_count, &Row::caravan_item_strength, &Row::caravan_item_stamina},
    }};
    return categories;
}

const CollectionCategory* CollectionCategory::of(EITEM_TYPE kind) {
    const auto found = std::ranges::find(all(), kind, &CollectionCategory::kind);
    return found == all().end() ? nullptr : &*found;
}

std::map<int, int> CollectionCategory::bestTiers() const {
    const UserEncyclopediaData& saved = game().UserManager()->m_UserEncyclopediaData;
    std::map<int, int> tiers;
    // `slot` is a pointer to the member that holds the slot kind, which differs between the four
    // record types. If two records share a slot, the later one wins; a slot without a record is
    // missing from the map.
    auto read = [&](const auto& list, auto slot) {
        for (const auto& record : list) tiers[int(record.*slot)] = record.itemLevel;
    };
    if (type == ET_EQUIPMENT) read(saved.equipmentList, &UserDetailEncyclopediaEquipmentData::equipItemType);
    if (type == ET_ACC) read(saved.accessoriesList, &UserDetailEncyclopediaAccData::accItemType);
    if (type == ET_FAIRY) read(saved.fairyEquipList, &UserDetailEncyclopediaFairyEquipData::fairyEquipItemType);
    if (type == ET_CARAVAN) read(saved.caravanEquipList, &UserDetailEncyclopediaCaravanEquipData::caravanEquipItemType);
    return tiers;
}

// Higher tiers count for the lower ones as well. With best tiers 5, 3 and 1 in three slots,
// `countAt(3)` is 2 and `countAt(1)` is 3.
int CollectionCategory::countAt(int tier) const {
    return int(std::ranges::count_if(bestTiers(), [tier](auto& slot) { return slot.second >= tier; }));
}

std::vector<const TierItemDataBase*> CollectionCategory::itemsOfTier(int tier) const {
    const DataManager& data = *game().DataManager();
    std::vector<const TierItemDataBase*> items;
    auto gather = [&](const auto& table) {
        // All three tables are scanned for every category, so the test on `item_type` is what
        // keeps other kinds out. The pointers refer to the data manager's own entries and stay
        // valid only while those tables are left unchanged.
        for (const TierItemDataBase& item : table.datas)
            if (item.level == tier && item.item_type == kind) items.push_back(&item);
    };
    gather(data.serializableEquipItemData);
    gather(data.serializableFairyEquipItemData);
    gather(data.serializableCaravanEquipItemData);
    return items;
}
