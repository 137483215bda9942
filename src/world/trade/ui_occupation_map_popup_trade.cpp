/*
 * Shows one town's market beside the caravan's cargo and lets the player buy from the first or
 * sell from the second. `ShowPopup` stores the town and `Setup` fills the screen; from then on
 * everything hangs on the selection, which `select` turns into a price, a largest amount and the
 * buttons that may be used. `setAmount` then derives the total from those. A deal goes through the
 * trade manager, and its `marketsChanged` event leads back to `Setup`, which also clears the
 * selection. The town must be set before anything here draws.
 */
#include "world/trade/ui_occupation_map_popup_trade.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "core/time_manager.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "engine/base/log.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "items/purchase/purchase.h"
#include "save/user_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/shared/ui_calculator_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/captioned_gauge.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_stats_info.h"
#include "world/caravan/caravan_manager.h"
#include "world/occupation/ui_occupation_chapter_card.h"
#include "world/occupation/ui_occupation_map_popup.h"
#include "world/town_manager.h"
#include "world/trade/trade_cards.h"
#include "world/trade/trade_manager.h"

using namespace engine;
using std::to_string;

COMPONENT(UIOccupationMapPopup_Trade);

static CaravanManager& caravan() { return *game().TownManager()->CaravanManager(); }
static TradeManager& trade() { return *game().TownManager()->TradeManager(); }
static UserManager& saved() { return *game().UserManager(); }

void UIOccupationMapPopup_Trade::parts(Binder& b) {
    b("TouchPanel", touchPanel_);
    b("InnerPanel/CloseButton", close_);
    b("InnerPanel/GoodsPanel/TownName", townName_);
    b("InnerPanel/GoodsPanel/RemainResetTimeText", resetTime_);
    b.each("InnerPanel/GoodsPanel/ChapterItemList", m_UITradeItemCards);
    b("InnerPanel/GoodsPanel/WagonName", wagonName_);
    b("InnerPanel/GoodsPanel/WagonStats", wagonStats_);
    b("InnerPanel/GoodsPanel/Weight", weight_);
    b("InnerPanel/GoodsPanel/Weight/Bar/Fill", weightFill_);
    b.each("InnerPanel/GoodsPanel/CaravanInvenntoryItemList", m_UICaravanInventorySlots);
    b("InnerPanel/CenterPanel/NoticePanel", notice_);
    b("InnerPanel/CenterPanel/Deal", deal_);
    b("InnerPanel/CenterPanel/Deal/Card", displayCard_);
    b("InnerPanel/CenterPanel/Deal/NameText", goodName_);
    b("InnerPanel/CenterPanel/Deal/TradeItemInfo", facts_);
    b.each("InnerPanel/CenterPanel/Deal/NumberCtrl/Btns", amountButtons_);
    b("InnerPanel/CenterPanel/Deal/NumberCtrl/InputBtn", inputButton_);
    b("InnerPanel/CenterPanel/Deal/NumberCtrl/InputBtn/Text", amount_);
    b("InnerPanel/CenterPanel/Deal/Total/Value", total_);
    b("InnerPanel/CenterPanel/Deal/SaleButton", saleButton_);
    b("InnerPanel/CenterPanel/Deal/PurchaseButton", purchaseButton_);
    b("InnerPanel/PricePanel/Prices/Content", prices_);
    b("InnerPanel/PricePanel/Hint", priceHint_);
}

void UIOccupationMapPopup_Trade::onCreated() {
    touchPanel_->clicked.add(this, [this] { ClosePopup(); });
    close_->clicked.add(this, [this] { ClosePopup(); });
    inputButton_->clicked.add(this, [this] { OnClickInputAmount(); });
    saleButton_->clicked.add(this, [this] { OnClickTradeBtn(sale); });
    purchaseButton_->clicked.add(this, [this] { OnClickTradeBtn(purchase); });
    for (int i = 0; auto& card : m_UITradeItemCards)
        card->button().clicked.add(this, [this, idx = i++] { OnClickTradeItemCard(idx); });
    for (int i = 0; auto& slot : m_UICaravanInventorySlots)
        slot->button().clicked.add(this, [this, idx = i++] { OnClickInvetoryTradeItemSlot(idx); });
    for (int i = 0; auto& button : amountButtons_) {
        const auto step = [this, idx = i++] { OnClickAmountCtrl(idx); };
        button->clicked.add(this, step);
        button->repeated.add(this, step);
    }
    // Both handlers skip a closed screen: before the first `ShowPopup` there is no town to read,
    // and opening runs `Setup` anyway.
    trade().OnTradeLevelChange.add(this, [this] {
        if (isActive()) OnTradeLevelChange();
    });
    trade().marketsChanged.add(this, [this] {
        if (isActive()) Setup();
    });
}

void UIOccupationMapPopup_Trade::ShowPopup(const OccupationChapterMapData* town) {
    if (!town) return;
    m_CurOccupationChapterMapData = town;
    node().show();
    Setup();
}

void UIOccupationMapPopup_Trade::ClosePopup() {
    node().hide();
    game().SubPopupPanel()->m_UIOccupationMapPopUp->Refrash();
}

void UIOccupationMapPopup_Trade::onFrame() {
    const int64_t left = game().TimeManager()->GetRemainTime(saved().m_UserTradeData.tradeTownResetTimeStamp);
    // Once the reset time has passed, a negative remainder is shown as 0.
    resetTime_->setText(ownText("상품 갱신 시간 : ") + UtilsClass::ConvertFloatToTime(std::max(0.f, float(left)), 3));
}

// --- display ---

void UIOccupationMapPopup_Trade::Setup() {
    // Everything below reads the wagon's data, so the screen closes without it. The log tells the
    // two causes apart: an equipped id without matching data, or no equipped id at all.
    if (!caravan().EquippedCaravanItemData()) {
        log(saved().m_UserCaravanData.m_EquippedCarvanItem.id ? "Non Exist Equip Caravan Data"
                                                              : "Non Exist Equip Caravan User Data");
        return ClosePopup();
    }
    townName_->setText(townName(m_CurOccupationChapterMapData));
    showGoods();
    SetupCaravanInvetory();
    // The selection is dropped because its price, stock and largest amount were worked out for the
    // market before this call.
    select(nullptr, nullptr);
    log(caravan().EquippedCaravanItemData()->textcode_name);
}

// Unlike `Setup`, this keeps the selection. Selecting the same card or slot again recalculates the
// sale price, which depends on the trade level, and puts the amount back to 1. The cards are set
// up first, since `select` asks the card whether it is locked.
void UIOccupationMapPopup_Trade::OnTradeLevelChange() {
    showGoods();
    select(m_SelectedCard, m_SelectedCaravanInventorySlot);
}

void UIOccupationMapPopup_Trade::showGoods() {
    const auto goods = TradeManager::goodsOf(m_CurOccupationChapterMapData->id);
    // Cards beyond the town's goods are emptied: with 5 goods and 8 cards these are cards 5 to 7.
    // Goods beyond the cards are not shown.
    for (size_t i = 0; i < m_UITradeItemCards.size(); i++) {
        if (i < goods.size()) m_UITradeItemCards[i]->SetUp(*goods[i], trade().stockOf(*goods[i]));
        else m_UITradeItemCards[i]->SetEmptyCard();
    }
}

void UIOccupationMapPopup_Trade::SetupCaravanInvetory() {
    const auto& cargo = saved().m_UserCaravanData.m_TradeInventoryList;
    // Cargo entry and slot share an index. The wagon's slot count decides which slots are active,
    // and the cargo list decides which are filled.
    for (size_t i = 0; i < m_UICaravanInventorySlots.size(); i++) {
        UICaravanInventorySlot& slot = *m_UICaravanInventorySlots[i];
        slot.SetActiveSlot(int(i) < caravan().SlotCount());
        i < cargo.size() ? slot.Setup(cargo[i]) : slot.SetupEmpty();
    }
    const CaravanItemData& wagon = *caravan().EquippedCaravanItemData();
    wagonName_->setText(nameOf(wagon.textcode_name) + " (" + DataManager::GetRatingTypeName(wagon.rating_type) + ")");
    wagonStats_->setText(ownText("총중량 : ") + to_string(wagon.gross_weight) + "    " + ownText("슬롯 수 : ") +
                         to_string(wagon.slot_amount) + "    " + ownText("이동속도(초) : ") +
                         plainNumber(caravan().MoveSpeed()));
    const int load = caravan().CurrentWeight(), capacity = caravan().GrossWeight();
    // An empty wagon gets 0 without a division, so a capacity of 0 does no harm there. A load of
    // 95 out of 100 gives 0.95 and a red bar, while 90 out of 100 is not above the limit and stays
    // green.
    const double share = load > 0 ? double(load) / capacity : 0;
    weight_->show(to_string(load) + "/" + to_string(capacity), share);
    weightFill_->colour = Colour::hex(share > 0.9 ? "F0413E" : "63C48C");
}

/// The pass may have sent the caravan on while the screen is open.
bool UIOccupationMapPopup_Trade::standsHere() const {
    // The player may look at the market of a town where the caravan is not. `select` then hides
    // both deal buttons, and `OnClickTradeBtn` asks again at the click.
    return !caravan().IngCaravanMove() && caravan().CaravanMoveStartChapterID() == m_CurOccupationChapterMapData->id;
}

const TradeItemData* UIOccupationMapPopup_Trade::selectedGood() const {
    // A card goes before a slot. The result is null when nothing is selected, and `select` relies
    // on that to switch between the hint and the deal.
    if (m_SelectedCard) return m_SelectedCard->good();
    return m_SelectedCaravanInventorySlot ? m_SelectedCaravanInventorySlot->GetTradeItemData() : nullptr;
}

// The one place that changes the selection. Callers pass a card, a slot or neither, but not both;
// the argument left null clears the other side. The price and the largest amount must be set
// before `setAmount`, which calculates with both.
void UIOccupationMapPopup_Trade::select(UITradeItemCard* card, UICaravanInventorySlot* slot) {
    m_SelectedCard = card;
    m_SelectedCaravanInventorySlot = slot;
    for (auto& one : m_UITradeItemCards) one->SetActiveSelected(one == card);
    for (auto& one : m_UICaravanInventorySlots) one->SetActiveSelected(one == slot);

    const TradeItemData* good = selectedGood();
    notice_->show(!good);
    priceHint_->show(!good);
    deal_->show(good);
    prices_->show(good);
    // With nothing selected the largest amount stays 0, so the `setAmount(1)` at the end gives an
    // amount of 0 and neither deal is possible.
    m_iItemMaxAmount = 0;
    if (good) {
        // A card means buying at the base price; a slot means selling at what this town pays
        // today.
        m_fCurItemPrice = card ? good->price : trade().salePrice(*good, m_CurOccupationChapterMapData->id);
        m_iItemMaxAmount = card ? caravan().CheckCanPurchaseCount(*good, trade().stockOf(*good))
                                : caravan().CheckCanSaleCount(good->id);
        showSelection(*good);
    }
    for (auto& button : amountButtons_) button->setUsable(standsHere() && m_iItemMaxAmount > 0);
    // A locked card can still be selected and read, but it offers no purchase. `buy` checks the
    // lock once more.
    purchaseButton_->node().show(standsHere() && card && !card->IsLock());
    saleButton_->node().show(standsHere() && slot);
    setAmount(1);
}

void UIOccupationMapPopup_Trade::showSelection(const TradeItemData& good) {
    // For a card this is the whole stock, not what the player can take: with 20 in stock and room
    // for 5, the panel shows 20 while the amount ends at 5.
    const int units = m_SelectedCard ? trade().stockOf(good) : caravan().CheckCanSaleCount(good.id);
    displayCard_->SetUp(good);
    displayCard_->SetupCount(units);
    goodName_->setText(nameOf(good.textcode_name));
    const std::pair<const char*, std::string> facts[] = {
        {m_SelectedCard ? "name_trade_stock" : "name_trade_loaded", to_string(units)},
        {"name_trade_level_needed", "Lv." + to_string(good.require_trade_level)},
        {"name_trade_base_price", coinText(good.price)},
        {"name_trade_weight", to_string(good.weight)},
    };
    fill<UIStatsInfo>(*facts_, facts, [](UIStatsInfo& row, auto& fact) { row.Setup(nameOf(fact.first), fact.second); });

    // The price list leaves out the good's home town, which does not buy it back, and towns for
    // which the save holds no trade data.
    std::vector<const OccupationChapterMapData*> buyers;
    for (const auto& town : game().DataManager()->serializableOccupationChapterMapData.datas)
        if (town.id != good.attached_chapter_target_id && saved().m_UserTradeData.GetUserDetailTradeTownData(town.id))
            buyers.push_back(&town);
    fill<UITownTradePriceCard>(*prices_, buyers,
                               [&](UITownTradePriceCard& card, auto* town) { card.Setup(*town, good); });
}

void UIOccupationMapPopup_Trade::setAmount(int amount) {
    // Only the upper end is limited here; the step buttons keep to at least 1 themselves. If the
    // largest amount is 0, the result is 0 whatever was asked for.
    m_iItemAmount = std::min(amount, m_iItemMaxAmount);
    const double total = m_fCurItemPrice * m_iItemAmount;
    // Coins matter only when buying. At a price of 15 and with 40 coins, 2 units cost 30 and pass,
    // while 3 cost 45, which colours the total and marks the purchase as not possible.
    const bool tooDear = m_SelectedCard && total > saved().m_UserGoodsData.OccupationCoin;
    amount_->setText(to_string(m_iItemAmount));
    total_->setText(coinText(total));
    total_->colour = tooDear ? game().ResourcesManager()->SystemColor : Colour();
    showState(purchaseButton_->node(), possibleIf(m_iItemAmount > 0 && !tooDear));
    showState(saleButton_->node(), possibleIf(m_iItemAmount > 0));
}

// --- buttons ---

void UIOccupationMapPopup_Trade::OnClickTradeItemCard(int idx) {
    UITradeItemCard* card = m_UITradeItemCards[size_t(idx)];
    // A second click on the selected card clears it. An empty card clears a selected cargo slot
    // but leaves a selected card alone.
    if (!card->IsEmpty()) select(card == m_SelectedCard ? nullptr : card, nullptr);
    else if (m_SelectedCaravanInventorySlot) select(nullptr, nullptr);
}

void UIOccupationMapPopup_Trade::OnClickInvetoryTradeItemSlot(int idx) {
    UICaravanInventorySlot* slot = m_UICaravanInventorySlots[size_t(idx)];
    // An empty slot is ignored, so it does not clear the selection as an empty card can. A second
    // click on the selected slot does clear it.
    if (slot->GetTradeItemData()) select(nullptr, slot == m_SelectedCaravanInventorySlot ? nullptr : slot);
}

// Stepping down from 1 stays at 1, and `setAmount` stops the way up. With a largest amount of 0
// the 1 from here becomes 0 again.
void UIOccupationMapPopup_Trade::OnClickAmountCtrl(int idx) { setAmount(std::max(1, m_iItemAmount + (idx ? 1 : -1))); }

void UIOccupationMapPopup_Trade::OnClickInputAmount() {
    // The calculator is told the limit of this moment, but its answer passes through `setAmount`,
    // which applies the limit valid when the answer comes.
    game().SubPopupPanel()->m_UICalculatorPopup->ShowPopup(m_iItemMaxAmount, [this](int amount) { setAmount(amount); });
}

void UIOccupationMapPopup_Trade::OnClickTradeBtn(int idx) {
    // The caravan can leave between the drawing of the buttons and the click. `Setup` then redraws
    // the screen, which takes the deal buttons away.
    if (!standsHere() || (idx != sale && idx != purchase)) return Setup();
    idx == purchase ? buy() : sell();
}

void UIOccupationMapPopup_Trade::buy() {
    const TradeItemData* good = m_SelectedCard && !m_SelectedCard->IsLock() ? m_SelectedCard->good() : nullptr;
    if (!good || m_iItemAmount < 1) return refuse("구매할 상품이 없습니다.");
    // The amount was fitted to the price of the selection, so the cost uses that same stored price
    // and agrees with the total on the screen.
    const Cost cost = Cost::goods(EGOODS_TYPE::GT_COIN_OCCUPATION, m_fCurItemPrice * m_iItemAmount);
    // `check` is used here and not `complete`, because `PurchaseTradeItem` takes the coins
    // together with the change of cargo and stock. Its `marketsChanged` event can clear the
    // selection, so the lines after it must not read the selected card or the amount.
    if (!Purchase{.cost = cost}.check() || !trade().PurchaseTradeItem(*good, m_iItemAmount)) return;
    tell("상품을 구매하였습니다.");
    game().SoundManager()->PlayEffectSound("UI_Inven_Button_Buy", false);
}

void UIOccupationMapPopup_Trade::sell() {
    const TradeItemData* good = m_SelectedCaravanInventorySlot ? selectedGood() : nullptr;
    const int town = m_CurOccupationChapterMapData->id;
    if (!good || m_iItemAmount < 1) return refuse("판매할 상품이 없습니다.");
    // `SaleTradeItem` would turn this down too, but only with false; asking first lets the player
    // read the reason.
    if (good->attached_chapter_target_id == town) return refuse("해당 상품을 판매하는 도시에서는 판매할 수 없습니다.");
    if (trade().SaleTradeItem(*good, m_iItemAmount, town)) tell("상품을 판매하였습니다.");
}
