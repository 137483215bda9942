// The caravan: sell what was brought, buy the town's goods, and take them to the liberated town that pays best.
#include "bot/town.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "save/user_manager.h"
#include "world/caravan/caravan_manager.h"
#include "world/occupation/occupation_manager.h"
#include "world/town_manager.h"
#include "world/trade/trade_manager.h"

namespace bot {
namespace {

CaravanManager& caravan() { return *game().TownManager()->CaravanManager(); }
TradeManager& trade() { return *game().TownManager()->TradeManager(); }

/// Null when no liberated town that the food lasts to pays more than the good costs.
const OccupationChapterMapData* bestBuyer(const TradeItemData& good) {
    const OccupationChapterMapData* best = nullptr;
    // Starting from the good's own price means that a town must pay strictly more to count. For a
    // good of 100 and towns that pay 90, 120 and 120, the first is passed over and the second
    // wins, as an equal price does not replace it.
    double price = good.price;
    for (const auto& town : game().DataManager()->serializableOccupationChapterMapData.datas) {
        if (town.id == good.attached_chapter_target_id || !OccupationManager::isLiberated(town.id)) continue;
        const bool here = town.id == caravan().CaravanMoveStartChapterID();
        // Food is compared one to one with the duration of the trip; the town where the caravan
        // stands needs none.
        if (!here && caravan().CalculateDuration(town.id) > game().UserManager()->m_UserGoodsData.CaravanFood) continue;
        if (trade().salePrice(good, town.id) <= price) continue;
        price = trade().salePrice(good, town.id);
        best = &town;
    }
    return best;
}

Errand onTradePanel(const Errand& steps) {
    Errand errand = enterHouse(realmMap);
    errand.push_back(touch(realmMap, "Menu/Trade"));
    errand.insert(errand.end(), steps.begin(), steps.end());
    return errand;
}

Errand deal(const char* list, int card, int amount, const char* button) {
    Errand steps{touch(realmMap, "TradeButton"), touch(realmMap, list, card), touch(realmMap, "InputBtn")};
    // Each digit becomes an index among the keys: 1 gives 0, 9 gives 8 and 0 gives 9, so an amount
    // of 120 touches the children 0, 1 and 9. The amount must not be negative, as a minus sign has
    // no key.
    for (char digit : std::to_string(amount))
        steps.push_back(touch("UICalculatorPopup", "NumBtns", (digit - '0' + 9) % 10));  // the keys are 1 to 9, then 0
    steps.push_back(touch("UICalculatorPopup", "ActionBtns", 1));
    steps.push_back(touch(realmMap, button));
    return onTradePanel(steps);
}

Errand deliver(const TradeItemData& good) {
    const OccupationChapterMapData* buyer = bestBuyer(good);
    if (!buyer) return {};  // tomorrow's prices may be better
    // The buyer is the town where the caravan stands, so the goods are sold on the spot. Card 0
    // fits because the trading rule passes the first item of the cargo.
    if (buyer->id == caravan().CaravanMoveStartChapterID())
        return deal("CaravanInvenntoryItemList", 0, caravan().CheckCanSaleCount(good.id), "SaleButton");
    // This only sends the caravan off. The sale is left to a later errand, which chooses the buyer
    // again by the prices and the food of that time.
    return onTradePanel({touch(realmMap, std::to_string(buyer->id) + "/ChapterBtn"), touch(realmMap, "MoveButton")});
}

Errand load() {
    const auto goods = TradeManager::goodsOf(caravan().CaravanMoveStartChapterID());
    for (int card = 0; card < int(goods.size()); card++) {
        const TradeItemData& good = *goods[size_t(card)];
        // The plain checks come first because bestBuyer goes through the whole table of towns. A
        // good is loaded only if some town in reach would pay more for it now.
        if (good.require_trade_level <= trade().level() && trade().mostToBuy(good) > 0 && bestBuyer(good))
            return deal("ChapterItemList", card, trade().mostToBuy(good), "Deal/PurchaseButton");
    }
    return {};
}

const Rule trading{"trade",
                   []() -> Errand {
                       if (!cleared("town occupation") || caravan().IngCaravanMove() || caravan().AutoTradeMove())
                           return {};
                       const auto& cargo = game().UserManager()->m_UserCaravanData.m_TradeInventoryList;
                       // What to do follows from the saved cargo alone: an empty caravan loads,
                       // any other delivers. So the trade picks up where it stands, even after an
                       // errand that was given up.
                       if (cargo.empty()) return load();
                       const auto* good = game().DataManager()->serializableTradeItemData.find(cargo[0].target_item_id);
                       return good ? deliver(*good) : Errand{};
                   },
                   30};

const Rule wagons{
    "buy a better wagon",
    []() -> Errand {
        const CaravanItemData* now = caravan().EquippedCaravanItemData();
        if (!cleared("town occupation") || !now) return {};
        // Wagons are bought one id at a time; when there is no next id, the rule has nothing to
        // do.
        const auto* next = game().DataManager()->serializableCaravanItemData.find(now->id + 1);
        // A wagon with a price of 500 is bought from 1000 coins on.
        const double coins = game().UserManager()->m_UserGoodsData.OccupationCoin;
        // As much again is kept for goods.
        if (!next || next->need_trade_level > trade().level() || coins < 2 * next->price) return {};
        // The purchase is optional, so a wagon that shows no purchase button can still be
        // equipped.
        return onTradePanel({touch(realmMap, "CaravanEquipmentButton"), touch(realmMap, std::to_string(next->id)),
                             touch(realmMap, "GaragePanel/PurchaseButton").ifItComes(),
                             touch(realmMap, "GaragePanel/EquipmentButton")});
    },
    300};

/// Only once most towns are liberated: the pass also sells where that costs trade experience.
Errand useThePass() {
    const UserManager& saved = *game().UserManager();
    const bool resumes = saved.m_UserTradeData.isStopTradeManage;
    // Buying needs 100 rubies and 48 occupied stages. Resuming a stopped pass has neither
    // condition and goes first if both are possible.
    const bool buys = !saved.m_UserTradeData.purchasedTradeManage && saved.m_UserGoodsData.Ruby >= 100 &&
                      game().TownManager()->OccupationManager()->GetTotalOccupiedStageCount() >= 48;
    if (!resumes && !buys) return {};
    return onTradePanel({touch(realmMap, "TradeManageButton"),
                         touch("UITradeManagePopup", resumes ? "RunButton" : "Pass0/PricePanel")});
}
const Rule pass{"use the trade pass", useThePass, 600};

const Reflex arrival{realmMap, "CaravanArrivePanel/Contents/ConfirmButton"};

}  // namespace
}  // namespace bot
