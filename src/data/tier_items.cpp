// Equipment, accessories, fairy equipment and caravan parts are one idea: a kind, a slot of that kind, a tier.
#include "core/utils.h"
#include "data/data_manager.h"

using enum EITEM_TYPE;

// The result points into a table and not into the list, so it outlives a temporary list.
static const TierItemDataBase* firstOf(const std::vector<const TierItemDataBase*>& items) {
    return items.empty() ? nullptr : items.front();
}

// The search that the others build on. IT_NONE, a negative slot and a negative tier each switch
// their filter off. Results follow the order of the tables below and then of their rows, which
// decides what `firstOf` picks.
std::vector<const TierItemDataBase*> DataManager::tierItems(EITEM_TYPE kind, int slot, int tier) const {
    std::vector<const TierItemDataBase*> found;
    auto look = [&](auto& rows) {
        for (const TierItemDataBase& row : rows)
            if ((kind == IT_NONE || row.item_type == kind) && (slot < 0 || row.slot() == slot) &&
                (tier < 0 || row.level == tier))
                found.push_back(&row);
    };
    look(serializableEquipItemData.datas);
    look(serializableFairyEquipItemData.datas);
    look(serializableCaravanEquipItemData.datas);
    return found;
}

// Null at the top, where no row of this kind and slot has the next level.
const TierItemDataBase* DataManager::GetNextTierItemToTargetItem(const TierItemDataBase& item) const {
    return firstOf(tierItems(item.item_type, item.slot(), item.level + 1));
}

const TierItemDataBase* DataManager::GetMaxTierItemToTargetItem(const TierItemDataBase& item) const {
    return firstOf(tierItems(item.item_type, item.slot(), item.max_level));
}

// Looks through all tiers of the slot. The upper bound is excluded, so with ranges 0 to 100 and
// 100 to 200, exp 100 belongs to the second alone. Null when no range holds exp.
const TierItemDataBase* DataManager::GetTierItemToTargetItemToEXP(const TierItemDataBase& item, double exp) const {
    for (auto* tier : tierItems(item.item_type, item.slot()))
        if (tier->target_eveloution_exp_min <= exp && exp < tier->target_eveloution_exp_max) return tier;
    return nullptr;
}

static std::vector<const TierItemDataBase*> without(std::vector<const TierItemDataBase*> items,
                                                    const std::vector<int>& ids) {
    std::erase_if(items, [&](auto* item) { return std::find(ids.begin(), ids.end(), item->id) != ids.end(); });
    return items;
}
std::vector<const TierItemDataBase*> DataManager::GetEquipItemListToTier(int tier,
                                                                         const std::vector<int>& except) const {
    return without(tierItems(IT_EQUIPMENT, -1, tier), except);
}
std::vector<const TierItemDataBase*> DataManager::GetAccItemListToTier(int tier, const std::vector<int>& except) const {
    return without(tierItems(IT_ACC, -1, tier), except);
}
std::vector<const TierItemDataBase*> DataManager::GetALLTierItemData(int tier) const {
    return tierItems(IT_NONE, -1, tier);
}

// Results are grouped in the order of `kinds`; a kind named twice yields its pieces twice.
std::vector<const TierItemPieceData*> DataManager::GetTierItemPieceDatas(const std::vector<EITEM_TYPE>& kinds) const {
    std::vector<const TierItemPieceData*> found;
    for (EITEM_TYPE kind : kinds)
        for (auto* piece : all(serializableTierItemPieceData.datas, &TierItemPieceData::tier_item_type, kind))
            found.push_back(piece);
    return found;
}

// The level is matched against target_tier_level. Callers pass either a reinforcement level or a
// tier, so both read the same rows.
const ReinforceableItemLevelPerData* DataManager::GetReinforceableItemLevelPerData(const TierItemDataBase& item,
                                                                                   int level) const {
    using Row = ReinforceableItemLevelPerData;
    return first(serializableReinforceableItemLevelPerData.datas, &Row::target_tier_level, level, &Row::taget_item_type,
                 item.item_type, &Row::slot, item.slot());
}

double DataManager::GetReinforceableItemLevelAddtiveValue(const TierItemDataBase& item, int reinforcementlevel) const {
    auto* row = GetReinforceableItemLevelPerData(item, reinforcementlevel);
    return row ? row->reinfoce_per_multiply : 0;
}

// The exp that the item yields, capped by its row: an amount of 50 times 3 is 150, but a maximum
// of 120 makes it 120. An id that is no tier item, or has no row, yields 0.
double DataManager::GetEvolutionItemExpTargetItem(int id, int tier) const {
    auto* item = dynamic_cast<const TierItemDataBase*>(GetItemData(id));
    auto* row = item ? GetReinforceableItemLevelPerData(*item, tier) : nullptr;
    return row ? std::min(row->reinfoce_per_multiply_max, row->receive_exp_amount * row->reinfoce_per_multiply) : 0;
}

std::vector<int> DataManager::GetStageDropTierItemTierRangeList(int stage) const {
    auto& rows = serializableStageDropTierItemReferenceData.datas;
    auto* row = firstIf(rows, [&](auto& r) { return r.min_stage <= stage && stage <= r.max_stage; });
    // A stage outside all ranges, such as one past the end, falls back on the last row.
    if (!row && !rows.empty()) row = &rows.back();
    std::vector<int> tiers;
    // Both ends count: tiers 2 to 4 give {2, 3, 4}. The test of `row` ends the loop at once when
    // the table is empty.
    for (int tier = row ? row->min_tier : 1; row && tier <= row->max_tier; tier++) tiers.push_back(tier);
    return tiers;
}

// Draws the slot first and then takes the first item of that slot and tier. Null if the drawn slot
// has none; there is no second draw, so callers must check, as the back street does by skipping
// the row.
const TierItemDataBase* DataManager::randomTierItem(EITEM_TYPE kind, int tier) const {
    // The value of the NONE enumerator serves as the number of slots, so a new slot has to be
    // added before it.
    const int slots = kind == IT_EQUIPMENT ? int(EEQUIP_ITEM_TYPE::ET_NONE) : int(EACC_ITEM_TYPE::AT_NONE);
    return firstOf(tierItems(kind, UtilsClass::GetRandomIndex(slots), tier));
}
