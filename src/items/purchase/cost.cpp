/*
 * Builds costs out of table items, compares them with the player's save and takes them away. Both
 * goods() and item() go through of(), and operator+ joins the results. pay() relies on
 * isAffordable(), which relies on missing(), so nothing is taken until the parts and records have
 * passed.
 */
#include "items/purchase/cost.h"

#include "core/game_manager.h"
#include "data/data_manager.h"
#include "items/item_manager.h"
#include "save/user_manager.h"

Cost Cost::goods(EGOODS_TYPE type, double amount) {
    return of({game().DataManager()->GetGoodsItemDataToGoodsType(type), amount});
}

Cost Cost::item(int id, double amount) { return of({game().DataManager()->GetItemData(id), amount}); }

Cost Cost::of(const DropItemData& part) {
    Cost cost;
    // An unknown item with a count other than 0 makes the whole cost unpayable; with a count of 0
    // it gives an empty cost.
    if (part.itemDataBase) cost.parts.push_back(part);
    else cost.namesUnknownItem_ = part.count != 0;
    return cost;
}

Cost Cost::operator+(const Cost& other) const {
    Cost sum = *this;
    for (const DropItemData& part : other.parts) {
        const auto same = std::ranges::find(sum.parts, part.itemDataBase, &DropItemData::itemDataBase);
        // 500 gold plus 200 gold becomes one part of 700, so missing() compares the sum with what
        // is owned, not each amount alone.
        if (same == sum.parts.end()) sum.parts.push_back(part);
        else same->count += part.count;
    }
    sum.records.insert(sum.records.end(), other.records.begin(), other.records.end());
    sum.namesUnknownItem_ |= other.namesUnknownItem_;
    return sum;
}

double Cost::owned(const ItemDataBase& item) {
    UserManager& saved = *game().UserManager();
    if (auto* goods = dynamic_cast<const GoodsItemData*>(&item))
        return saved.m_UserGoodsData.GetGoods(goods->goods_type);
    const UserDetailItemData* record = saved.m_UserItemData.GetUserDetailItemData(&item);
    return record ? record->count : 0;
}

const ItemDataBase* Cost::missing() const {
    // The test is a negation so that a NaN amount, which fails both comparisons, counts as
    // missing, just as a negative one does.
    for (const DropItemData& part : parts)
        if (!(part.count >= 0 && part.count <= owned(*part.itemDataBase))) return part.itemDataBase;
    for (auto [record, count] : records)
        if (count > record->count) return game().DataManager()->GetItemData(record->id);
    return nullptr;
}

bool Cost::isAffordable() const { return !namesUnknownItem_ && !missing(); }

bool Cost::pay() const {
    if (!isAffordable()) return false;
    ItemManager& items = *game().ItemManager();
    for (auto [record, count] : records) items.UseItem(record, count);
    for (const DropItemData& part : parts) {
        if (part.count == 0) continue;
        // Counted items go in whole pieces: a count of 2.5 takes 3.
        if (auto* goods = dynamic_cast<const GoodsItemData*>(part.itemDataBase))
            items.AddGoods(goods->goods_type, -part.count);
        else items.UseItem(items.GetUserDetailItemData(part.itemDataBase->id), int(std::ceil(part.count)));
    }
    // Gold alone is never sent; paying must store it together with whatever else this frame changed.
    game().UserManager()->sendAtFrameEnd();
    return true;
}
