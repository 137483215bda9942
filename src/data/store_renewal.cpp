// Two stores have something else on their shelves each day.
#include "core/utils.h"
#include "data/data_manager.h"

namespace {

/// A coin of the back street: which rows are sold for it, and for how much.
struct Coin {
    EGOODS_TYPE type;
    bool BackStreetStoreData::*sells;
    double BackStreetStoreData::*price;
};
using Row = BackStreetStoreData;
// The only link between a coin and its columns. A coin that is not listed here finds no rows and
// is never restocked.
constexpr Coin coins[] = {
    {EGOODS_TYPE::GT_COIN_TOWN, &Row::sellable_town_coin, &Row::price_town_coin},
    {EGOODS_TYPE::GT_COIN_ARENA, &Row::sellable_arena_coin, &Row::price_arena_coin},
    {EGOODS_TYPE::GT_COIN_OCCUPATION, &Row::sellable_occupation_coin, &Row::price_occupation_coin},
    {EGOODS_TYPE::GT_COIN_DEMONSOLIDER, &Row::sellable_demonsoldier_coin, &Row::price_demonsoldier_coin},
};

const Coin* find(EGOODS_TYPE type) {
    for (auto& coin : coins)
        if (coin.type == type) return &coin;
    return nullptr;
}

constexpr size_t shownPotions = 5;

}  // namespace

std::vector<const BackStreetStoreData*> DataManager::GetBackStreetStoreDataToTargetGoods(EGOODS_TYPE coin) const {
    auto* tab = find(coin);
    return tab ? all(serializableBackStreetStoreData.datas, tab->sells, true) : std::vector<const Row*>();
}

// Builds two lists in step: entry i of `shown` and entry i of `stock` are the same product. The
// stock goes to the player, the other list to the caller.
std::vector<DropItemData> DataManager::ResetBackStreetStoreItems(EGOODS_TYPE coin) const {
    using enum EITEM_TYPE;
    auto rows = GetBackStreetStoreDataToTargetGoods(coin);
    // Leaving here keeps the stock that the player already has for this coin. Past this point the
    // coin is known, so `find(coin)` below cannot be null.
    if (rows.empty()) return {};
    UtilsClass::ShuffleList(rows);

    std::vector<DropItemData> shown;
    std::vector<BackStreetProduct> stock;
    for (auto* row : rows) {
        const ItemDataBase* item = nullptr;
        switch (row->target_iitem_type) {
            case IT_EQUIPMENT:
            case IT_ACC:
            case IT_FAIRY_EQUIPMENT: item = randomTierItem(row->target_iitem_type, player_->adventurerLevel()); break;
            case IT_ETC: item = dynamic_cast<const ETCItemDataBase*>(GetItemData(row->target_item_id)); break;
            case IT_FAIRY_RESEARCH: item = GetRandomFairyReserch(); break;
            case IT_DEMONSOLDIER_CARD: item = GetRandomDemonSoliderCardBase(); break;
            default: break;
        }
        // A row without a fitting item is dropped and not replaced, so the shelf can be shorter
        // than the list of rows.
        if (!item) continue;
        auto* tierItem = dynamic_cast<const TierItemDataBase*>(item);
        stock.push_back({item->id, row->target_item_amount, tierItem ? tierItem->level : 0, item->item_type,
                         row->target_item_rating, row->*find(coin)->price});
        shown.push_back({item, 1});
    }
    player_->restock(coin, stock);
    return shown;
}

void DataManager::ResetPotionStoreExchange() const {
    auto& reference = serializablePotionStoreReferenceData;
    auto& potions = serializablePotionItemData.datas;
    // Prices stay, fall or rise; a potion without a row always keeps its own.
    auto change = [&](int potion) -> float {
        const int move = UtilsClass::GetRandomIndex(
            {reference.main_maintain_percent, reference.main_decline_percent, reference.main_increase_percent});
        auto* row = first(reference.datas, &StoreExchangeReferenceData::target_id, potion);
        if (move == 0 || !row) return 0;
        auto& amounts = move == 1 ? row->decline_price_amount : row->increase_price_amount;
        // The weights are shared by all potions, but a row may list fewer amounts. With four
        // weights and three amounts, index 3 means no change. The cast also turns a negative index
        // into one that is out of range.
        const size_t index = size_t(
            UtilsClass::GetRandomIndex(move == 1 ? reference.sub_decline_percent : reference.sub_increase_percent));
        return index < amounts.size() ? amounts[index] : 0;
    };
    // Every potion gets a new price change, also those that are not on the shelf today.
    std::vector<PotionPrice> prices;
    for (auto& potion : potions) prices.push_back({potion.id, change(potion.id)});

    std::vector<const PotionItemData*> shown;
    // Adds potions in table order until the shelf is full. `wanted` is tested last, so no chance
    // is rolled for a potion that is already shown or has no room.
    auto show = [&](auto wanted) {
        for (auto& potion : potions)
            if (shown.size() < shownPotions && std::find(shown.begin(), shown.end(), &potion) == shown.end() &&
                wanted(potion))
                shown.push_back(&potion);
    };
    // First come the potions that win their own roll, then the gaps are filled from the top of the
    // table. If two win, the second pass adds the first three others; with fewer than five potions
    // in all, each is shown.
    show([](auto& potion) { return UtilsClass::GetRandomResult(potion.expose_probabilty_amount); });
    show([](auto&) { return true; });
    std::stable_sort(shown.begin(), shown.end(), [](auto* a, auto* b) { return a->level < b->level; });
    player_->renewPotions(prices, shown);
}
