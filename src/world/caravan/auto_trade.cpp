// While the pass runs, the caravan buys what its town sells, takes it to where it pays best, and begins again.
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "save/user_manager.h"
#include "ui/stack/sub_popup_panel.h"
#include "world/caravan/caravan_manager.h"
#include "world/occupation/ui_occupation_map_popup.h"
#include "world/town_manager.h"
#include "world/trade/trade_manager.h"

// Switching on clears everything first and raises the flag last, because SetCantAutoMove lowers
// it. Switching off leaves both totals standing, so they can still be read afterwards.
void CaravanManager::SetAutoCaravanMove(bool bActive) {
    if (bActive) SetCantAutoMove();
    m_bAutoTradeMove = bActive;
}

void CaravanManager::SetCantAutoMove() {
    m_bAutoTradeMove = false;
    m_fTotalMoveTimeAtTradeManage = retryIn_ = 0;
    m_TotalTradeCountAtTradeManage = 0;
}

void CaravanManager::tradeAutomatically() {
    retryIn_ -= engine::frameTime().step();
    if (retryIn_ > 0) return;
    // After a successful step the next call may act at once. After a failed one, calls do nothing
    // until a second of frame time has passed.
    retryIn_ = takeTradeStep() ? 0 : 1;
    auto& map = game().SubPopupPanel()->m_UIOccupationMapPopUp;
    if (IngCaravanMove() && map->isOpen()) map->Refrash();
}

/// One sale, departure or purchase. False when none could be made.
bool CaravanManager::takeTradeStep() {
    TradeManager& trade = *game().TownManager()->TradeManager();
    const OccupationChapterMapData* here = StartChapterMapData();
    if (!here) return SetCantAutoMove(), false;

    // Cargo comes before buying: the first slot with a known good and a positive count decides the
    // whole step, and a purchase is reached only when no slot has one.
    for (const UserCaravanSlotData& slot : game().UserManager()->m_UserCaravanData.m_TradeInventoryList) {
        const TradeItemData* good = game().DataManager()->serializableTradeItemData.find(slot.target_item_id);
        if (!good || slot.target_item_count <= 0) continue;
        const OccupationChapterMapData* best = trade.FindBestSalePriceChapterToItemID(good->id);
        if (!best) return SetAutoCaravanMove(false), false;
        if (best != here) return SetCaravanMoveChapter(best->id);
        const bool sold = trade.SaleTradeItem(*good, slot.target_item_count, here->id);
        m_TotalTradeCountAtTradeManage += sold;
        return sold;
    }

    const TradeItemData* good = trade.FindBestPurchasePriceChapterToItemID(here->id);
    // With nothing worth buying here the totals are zeroed too, unlike the case above where a
    // loaded good has no buyer.
    if (!good) return SetCantAutoMove(), false;
    return trade.PurchaseTradeItem(*good, trade.mostToBuy(*good));
}
