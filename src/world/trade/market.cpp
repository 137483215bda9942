// Today's stock and prices in every town.
#include "core/game_manager.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "save/clock_resets.h"
#include "save/user_manager.h"
#include "world/caravan/caravan_manager.h"
#include "world/town_manager.h"
#include "world/trade/trade_manager.h"

// Units of a good that its own town has after a reset; purchases count down from here.
constexpr int dailyStock = 100;

static const DataManager& tables() { return *game().DataManager(); }
static UserTradeData& saved() { return game().UserManager()->m_UserTradeData; }

/// The price stays, falls or rises; then by how much, from the town's own steps.
static float drawChange(int townId) {
    const auto& odds = tables().serializableTradeStoreReferenceData;
    const auto* steps = first(odds.datas, &StoreExchangeReferenceData::target_id, townId);
    // The order of the three odds gives the index its meaning: 0 stays, 1 falls, 2 rises.
    const int trend =
        UtilsClass::GetRandomIndex({odds.main_maintain_percent, odds.main_decline_percent, odds.main_increase_percent});
    if (!steps || trend == 0) return 0;
    // The amount is returned as it stands in the table, so a fall has to be negative there.
    const auto& amounts = trend == 1 ? steps->decline_price_amount : steps->increase_price_amount;
    // As a `size_t` a negative index becomes huge, so the one test below catches it as well as a
    // step beyond the list; both leave the price unchanged.
    const size_t step =
        size_t(UtilsClass::GetRandomIndex(trend == 1 ? odds.sub_decline_percent : odds.sub_increase_percent));
    return step < amounts.size() ? amounts[step] : 0;
}

// Only registers the reset, together with its saved time stamp; when it runs is up to
// `clockResets()`.
void TradeManager::CheckTradeTown() {
    clockResets().add(
        this, {saved(), "tradeTownResetTimeStamp", saved().tradeTownResetTimeStamp, [this] { ResetTownTradeData(); }});
}

// Builds all markets anew. With three towns that have one good each, every market gets one stock
// entry and two offers, one for each good from elsewhere.
void TradeManager::ResetTownTradeData() {
    saved().tradeTownList.clear();
    for (const OccupationChapterMapData& town : tables().serializableOccupationChapterMapData.datas) {
        // A town without goods gets no market, and `SaleTradeItem` therefore refuses to sell
        // there.
        if (goodsOf(town.id).empty()) continue;
        UserDetailTradeTownData& market = saved().tradeTownList.add();
        market.id = town.id;
        // This change holds for the town's own goods, which get no offer of their own.
        market.price_exchange_amount = drawChange(town.id);
        for (const TradeItemData& good : tables().serializableTradeItemData.datas) {
            if (good.attached_chapter_target_id == town.id) {
                UserDetailETCData& stock = market.SaleItemList.add();
                stock.describe(good);
                stock.count = dailyStock;
            } else {
                market.OtherTownItemExchageList.add({good.id, drawChange(town.id)});
            }
        }
    }
    saved().send();
    marketsChanged();
}

std::vector<const TradeItemData*> TradeManager::goodsOf(int townId) {
    return all(tables().serializableTradeItemData.datas, &TradeItemData::attached_chapter_target_id, townId);
}

int TradeManager::stockOf(const TradeItemData& good) const {
    const auto* stock = saved().GetUserDetailETCDataInTradeTown(good.attached_chapter_target_id, good.id);
    return stock ? int(stock->count) : 0;
}

// Null if the town has no market or if the good is its own.
static const UserDetailExchageBaseData* offerFor(int good, int townId) {
    const auto* market = saved().GetUserDetailTradeTownData(townId);
    return market ? market->OtherTownItemExchageList.find(&UserDetailExchageBaseData::id, good) : nullptr;
}

double TradeManager::priceChange(const TradeItemData& good, int townId) const {
    const auto* today = offerFor(good.id, townId);
    // Without an offer, the change of the town itself applies; without a market there is none, and
    // the result is 0.
    if (!today) today = saved().GetUserDetailTradeTownData(townId);
    const double bonus = game().TownManager()->CaravanManager()->AddExchangeAmount() + AddExchangeAmount();
    // The bonus scales the change, not the price: a rise of 0.2 with bonuses of 0.1 and 0.05
    // becomes 0.23.
    return today ? today->price_exchange_amount * (1 + bonus) : 0;
}

/// In hundredths of a coin, so that what is shown is what is paid.
double TradeManager::salePrice(const TradeItemData& good, int townId) const {
    // A price of 3.33 with a change of 0.25 is 4.1625, which is rounded to 4.16.
    return std::round(good.price * (1 + priceChange(good, townId)) * 100) / 100;
}

const OccupationChapterMapData* TradeManager::FindBestSalePriceChapterToItemID(int item_id) const {
    const OccupationChapterMapData* best = nullptr;
    // The starting value is also a limit: a town at -0.15 is never chosen, and if there is no
    // better one the result is null. Between equal offers the first town stays.
    float bestChange = -0.1f;
    for (const OccupationChapterMapData& town : tables().serializableOccupationChapterMapData.datas) {
        const auto* offer = offerFor(item_id, town.id);
        if (!offer || offer->price_exchange_amount <= bestChange) continue;
        best = &town;
        bestChange = offer->price_exchange_amount;
    }
    return best;
}

const TradeItemData* TradeManager::FindBestPurchasePriceChapterToItemID(int townId) const {
    // Takes the first good in table order that is still in stock; prices are not compared. Null
    // when all is sold out.
    for (const TradeItemData* good : goodsOf(townId))
        if (stockOf(*good) > 0) return good;
    return nullptr;
}
