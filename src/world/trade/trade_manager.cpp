/*
 * Carries out purchases and sales and keeps the trade level. Both check the amount, move the goods
 * between market and caravan and end in `account`, which books the coins, turns them into
 * experience and announces the change. The level is saved separately from the experience, and
 * `AddTradeExp` brings it into line with the table.
 */
#include "world/trade/trade_manager.h"

#include "core/game_manager.h"
#include "core/progress.h"
#include "data/data_manager.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "world/caravan/caravan_manager.h"
#include "world/occupation/occupation_manager.h"
#include "world/town_manager.h"

COMPONENT(TradeManager);
TOWN_MANAGER(TradeManager);

static UserTradeData& saved() { return game().UserManager()->m_UserTradeData; }
static CaravanManager& caravan() { return *game().TownManager()->CaravanManager(); }

void TradeManager::settings(engine::Settings& s) { s("stop-after", m_fStopTimeLengh); }

// --- buying and selling ---

int TradeManager::mostToBuy(const TradeItemData& good) const {
    const int fitting = caravan().CheckCanPurchaseCount(good, stockOf(good));
    const double coins = game().UserManager()->m_UserGoodsData.OccupationCoin;
    // With room for 40, 250 coins and a price of 7.5, the result is 33. A free good is limited by
    // `fitting` alone, which also avoids a division by zero.
    return good.price > 0 ? int(std::min<double>(fitting, coins / good.price)) : fitting;
}

bool TradeManager::PurchaseTradeItem(const TradeItemData& good, int amount) {
    if (amount < 1 || amount > mostToBuy(good)) return false;
    // Relies on the check above: without a stock entry `stockOf` gives 0, and
    // `CheckCanPurchaseCount` must then allow nothing, or this pointer would be null.
    saved().GetUserDetailETCDataInTradeTown(good.attached_chapter_target_id, good.id)->count -= amount;
    saved().send({"tradeTownList"});
    caravan().PurchasedTradeItem(good, amount);
    account(-double(amount) * good.price);
    return true;
}

bool TradeManager::SaleTradeItem(const TradeItemData& good, int amount, int town_id) {
    if (amount < 1 || amount > caravan().CheckCanSaleCount(good.id)) return false;
    // A good cannot be sold in the town it comes from, nor in one without a market.
    if (town_id == good.attached_chapter_target_id || !saved().GetUserDetailTradeTownData(town_id)) return false;
    caravan().RemoveTradeItem(good, amount);
    account(amount * salePrice(good, town_id));
    return true;
}

/// Every coin that changes hands is a point of experience. In a town that is not liberated it costs two.
void TradeManager::account(double coins) {
    game().ItemManager()->AddGoods(EGOODS_TYPE::GT_COIN_OCCUPATION, coins);
    // Purchases come in negative, so the total is income less spending.
    if (saved().purchasedTradeManage) m_fTotalTradeRevenueAtTradeManage += coins;
    const auto* town = caravan().StartChapterMapData();
    // A purchase for 30 coins gives 30 points, or takes 60 if the caravan's start town is not
    // liberated.
    AddTradeExp(std::abs(coins) * (town && !OccupationManager::isLiberated(town->id) ? -2 : 1));
    marketsChanged();
}

// --- the trade level ---

/// The last row that contains the experience. Outside of all rows the level stays.
const TradeLevelPerData& TradeManager::levelRow() const {
    // Static, because a reference to it is returned. Its level 0 tells `AddTradeExp` that no row
    // matched.
    static constexpr TradeLevelPerData outside{0, 0, 1e9, 0};
    const TradeLevelPerData* found = &outside;
    for (const auto& row : game().DataManager()->serializableTradeLevelPerData.datas)
        if (row.min_exp <= CurExperience() && CurExperience() <= row.max_exp) found = &row;
    return *found;
}

int TradeManager::level() const { return saved().trade_level; }
double TradeManager::CurExperience() const { return saved().trade_exp; }
double TradeManager::MaxExperience() const { return levelRow().max_exp; }

float TradeManager::AddExchangeAmount() const {
    const auto* row =
        first(game().DataManager()->serializableTradeLevelPerData.datas, &TradeLevelPerData::level, level());
    return row ? row->add_increase_exchange_amount : 0;
}

float TradeManager::GetExperiencePercent() const {
    const TradeLevelPerData& row = levelRow();
    const double span = row.max_exp - row.min_exp;
    // 150 points in a row from 100 to 300 give 0.25.
    return span > 0 ? engine::clamp01(float((CurExperience() - row.min_exp) / span)) : 0;
}

void TradeManager::AddTradeExp(double exp) {
    // The caravan's bonus enlarges gains only; losses count as they are and stop at 0 below.
    if (exp > 0) exp *= 1 + caravan().IncreaseTradeLevelExp();
    saved().SetTradeExp(std::max(0., CurExperience() + exp));
    const int reached = levelRow().level;
    // The level can also fall, and a jump over several levels is reported once.
    if (reached == 0 || reached == level()) return;
    saved().SetTradeLevel(reached);
    reportProgress("trade level " + std::to_string(reached));
    // Raised after saving, so subscribers already read the new level.
    OnTradeLevelChange();
}
