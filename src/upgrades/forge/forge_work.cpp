/*
 * Supplies what the kinds of forge work share: sums over a Bench, the default item list, the price
 * of the materials and the before and after rows. The functions keep no state of their own; they
 * read the bench they are given or ask the managers anew.
 */
#include "upgrades/forge/forge_work.h"

#include <numeric>

#include "core/game_manager.h"
#include "data/data_manager.h"
#include "items/bag/item_properties.h"
#include "items/item_manager.h"
#include "save/user_manager.h"

int Bench::amount() const {
    return std::accumulate(materials.begin(), materials.end(), 0, [](int sum, auto& put) { return sum + put.count; });
}

double Bench::CalcuSelecteItemExpectedExp() const {
    double sum = 0;
    for (auto& put : materials)
        sum += game().DataManager()->GetEvolutionItemExpTargetItem(put.item->id, put.item->level);
    return sum;
}

// Work with a target also lists worn items, so that they can be upgraded. Work without one leaves
// them out, since what it lists is there to be used up.
std::vector<UserDetailItemData*> ForgeWork::list(EITEM_TYPE kind) const {
    const ItemManager& items = *game().ItemManager();
    return hasTarget ? items.GetUserDetailItemInInventory(kind)
                     : items.GetUserDetailItemInInventoryExceptEquippedItem(kind);
}

Cost forge::materialsOf(const Bench& bench) {
    Cost cost;
    for (auto& put : bench.materials) cost.records.emplace_back(put.item, put.count);
    return cost;
}

std::vector<UserDetailItemData*> forge::spareThings(EITEM_TYPE kind) {
    auto spare = game().ItemManager()->GetUserDetailItemInInventoryExceptEquippedItem(kind);
    // Only levels are compared. With level 5 worn, a level 6 item is dropped from the result while
    // level 5 and below stay; if nothing is worn in that place, the item is not spare.
    std::erase_if(spare, [](auto* item) {
        const auto* worn = game().UserManager()->worn(ItemManager::placeOf(*item));
        return !worn || worn->level < item->level;
    });
    return spare;
}

std::vector<StatComparison> forge::compare(const TierItemDataBase& item, double bonus, const TierItemDataBase* next,
                                           double nextBonus) {
    // Rows are paired by index, so statsOf must give both items the same stats in the same order.
    // Without a next item the second column stays empty.
    const auto now = statsOf(item, bonus), then = next ? statsOf(*next, nextBonus) : now;
    std::vector<StatComparison> rows;
    for (size_t i = 0; i < now.size(); i++) rows.push_back({now[i].name, now[i].value, next ? then[i].value : ""});
    return rows;
}
