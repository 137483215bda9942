/*
 * Sells the player's potions for town coins and opens the way to the brewing game. Nearly
 * everything passes through Setup(): it renews the store if due, refreshes the cards, and then
 * resets the sale to the selected card. Selecting a card, finishing a sale and running out of time
 * all call it. The amount buttons change only `m_iSaleCount` and redraw the sale. The making panel
 * is a layer of the same popup with its own list and ticket count.
 */
#include "stores/potions/ui_potion_store_popup.h"

#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "core/time_manager.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "data/item_ids.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "stores/offers.h"
#include "stores/potions/ui_store_potion_item_card.h"
#include "stores/store_keeper.h"
#include "ui/navigation.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/countdown.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"
#include "ui/widgets/ui_popup_top_ui.h"

using namespace engine;
using enum EGOODS_TYPE;

COMPONENT(UIPotionStorePopup);

// This is just the number after the slash in the ticket text; nothing here holds the count down to
// it.
constexpr int m_iTicketMaxCount = 5;

static UserMiniGameData& saved() { return game().UserManager()->m_UserMiniGameData; }
static int ticketCount() {
    // A player without a ticket record counts as having none.
    const UserDetailItemData* tickets = game().ItemManager()->GetUserDetailItemData(itemId::brewingTicket);
    return tickets ? tickets->count : 0;
}

std::vector<const PotionItemData*> potionsOnOffer() {
    std::vector<const PotionItemData*> potions;
    // Saved ids that do not lead to a potion are skipped, so the result can be shorter than the
    // saved list. The cast also turns a null item into null.
    for (const UserDetailETCData& record : saved().exposePostionItemList)
        if (auto* potion = dynamic_cast<const PotionItemData*>(game().DataManager()->GetItemData(record.id)))
            potions.push_back(potion);
    return potions;
}

void UIPotionStorePopup::parts(Binder& b) {
    b("TopUI", m_TopUI);
    b("Keeper", keeper_);
    b("Potions/ResetTime/Text", countdown_);
    b("Potions/Cards", cards_);
    b("RightPanel/Selected", preview_);
    b("RightPanel/NameText", nameText_);
    b("RightPanel/Count/Text", countText_);
    b("RightPanel/Count/MinusButton", minusButton_);
    b("RightPanel/Count/PlusButton", plusButton_);
    b("RightPanel/SalePrice/Value", salePriceText_);
    b("RightPanel/SaleButton", saleButton_);
    b("ShowMakingPotionPanelButton", showMakingButton_);
    b("MakingPanel", makingPanel_);
    b("MakingPanel/TouchPanel", makingBackdrop_);
    b("MakingPanel/Content/CloseButton", makingCloseButton_);
    b("MakingPanel/Content/Potions", offered_);
    b("MakingPanel/Content/Tickets/Value", ticketText_);
    b("MakingPanel/Content/MakingButton", makingButton_);
}

void UIPotionStorePopup::Init() {
    m_TopUI->ShowGoods(GT_COIN_TOWN)->showGoldAndRubies()->backCloses(*this, playSelectSound);
    auto& potions = game().DataManager()->serializablePotionItemData.datas;
    // One card is made per potion in the table, and its sibling index is what
    // OnClickPotionCardButton() later uses to find it again.
    fill<UIStorePotionItemCard>(*cards_, potions, [this](UIStorePotionItemCard& card, const PotionItemData& potion) {
        card.SetupData(potion);
        card.GetCardButton().clicked.add(this, [this, i = card.node().siblingIndex()] { OnClickPotionCardButton(i); });
    });
    preview_->GetCardButton().node().hide();  // so that a touch reaches its item card
    // Each button reacts to a single touch and to the repeats of a held one, moving the count by
    // one each time.
    for (auto [button, step] : {std::pair{minusButton_.get(), -1}, {plusButton_.get(), 1}})
        for (Event<>* touch : {&button->clicked, &button->repeated})
            touch->add(this, [this, step = step] { OnClickAmountCtrlButton(step); });
    saleButton_->clicked.add(this, [this] { OnClickSalePotionButton(); });
    showMakingButton_->clicked.add(this, [this] { OnClickShowMakingPotionPanelButton(); });
    makingButton_->clicked.add(this, [this] { OnClickMakingPotionButton(); });
    for (Button* closes : {makingCloseButton_.get(), makingBackdrop_.get()})
        closes->clicked.add(this, [this] { ClosePostionMakingNoticePanel(); });
}

// Each opening starts afresh, with the making panel closed and the first potion selected. That
// selection also runs Setup() and plays the select sound.
void UIPotionStorePopup::ShowPopup() {
    open();
    ClosePostionMakingNoticePanel();
    OnClickPotionCardButton(0);
}

void UIPotionStorePopup::StoreReset() { game().ItemManager()->ResetPotionStore(); }

void UIPotionStorePopup::Setup() {
    prepare();
    // The renewal comes before everything that reads saved data. Otherwise the countdown and the
    // cards would show the state before it.
    StoreReset();
    resettimestamp = saved().resetPotionStoreTimestamp;
    countdown_->until(resettimestamp);
    // Each card reads its amount and price again. This must precede the sale part below, which
    // takes its maximum from the selected card's `CurAmount`.
    for (auto* card : cards_->all<UIStorePotionItemCard>()) {
        card->Setup();
        card->SetActiveSeleted(card == m_SelectedPotionCard.get());
    }
    // An open making panel is filled again, because a renewal can change both the offered potions
    // and the tickets.
    if (makingPanel_->isShown()) ShowPostionMakingNoticePanel();
    if (!m_SelectedPotionCard || !m_SelectedPotionCard->m_PotionItemData) return;
    preview_->SetupData(*m_SelectedPotionCard->m_PotionItemData);
    nameText_->setKey(m_SelectedPotionCard->m_PotionItemData->textcode_name);
    // Every pass through Setup() drops the chosen amount to 0, also when the renewal time arrives
    // while the player is choosing.
    m_iSaleCount = 0;
    m_iSaleMaxCount = m_SelectedPotionCard->CurAmount;
    drawSale();
}

/// Only while the workshop is shown: its tickets have no cap, so they must not pile up in the background.
void UIPotionStorePopup::onFrame() {
    // Setup() stores the next renewal time in `resettimestamp`, which ends this condition until
    // that time has passed too.
    if (game().TimeManager()->GetRemainTime(resettimestamp) < 0) Setup();
}

// --- selling ---

void UIPotionStorePopup::OnClickPotionCardButton(int index) {
    // An index without a card is ignored, which also covers an empty potion table when ShowPopup()
    // asks for card 0.
    if (index < 0 || index >= std::ssize(cards_->children())) return;
    m_SelectedPotionCard = cards_->children()[size_t(index)]->get<UIStorePotionItemCard>();
    playSelectSound();
    Setup();
}

void UIPotionStorePopup::drawSale() {
    countText_->setText(std::to_string(m_iSaleCount));
    salePriceText_->setText(UtilsClass::DoubleToString(m_SelectedPotionCard->GetSalePrice(m_iSaleCount)));
    showState(saleButton_->node(), possibleIf(m_iSaleCount > 0));
}

// Owning none gives a message instead of a step. Otherwise the count stays between 0 and the owned
// amount: with 3 owned, a plus at 3 remains 3 and a minus at 0 remains 0.
void UIPotionStorePopup::OnClickAmountCtrlButton(int addAmount) {
    if (m_iSaleMaxCount == 0) return refuse("소지 중인 포션이 없습니다.");
    m_iSaleCount = std::clamp(m_iSaleCount + addAmount, 0, m_iSaleMaxCount);
    playSelectSound();
    drawSale();
}

void UIPotionStorePopup::OnClickSalePotionButton() {
    if (!m_SelectedPotionCard || !m_SelectedPotionCard->m_PotionItemData) return;
    // A sale is a purchase turned round: the potions are the cost and the town coins are the
    // goods. The coin amount is computed once here, so what is granted and what is revealed are
    // the same.
    const std::vector<DropItemData> coins{{game().DataManager()->GetGoodsItemDataToGoodsType(GT_COIN_TOWN),
                                           m_SelectedPotionCard->GetSalePrice(m_iSaleCount)}};
    // With a count of 0 the reason depends on the stock: either the player has yet to choose an
    // amount, or there is no potion to sell.
    const char* whyNone = m_iSaleMaxCount > 0 ? "판매할 수량을 정해주세요." : "포션이 없습니다. 포션을 제작해주세요.";
    const Purchase sale{.limit = [&] { return m_iSaleCount > 0 ? "" : whyNone; },
                        .cost = Cost::of({m_SelectedPotionCard->m_PotionItemData, double(m_iSaleCount)}),
                        .goods = coins};
    if (!sale.complete()) return;
    revealGoods("아이템 판매", coins);
    keeper_->cheer();
    // The stock has shrunk, so the cards, the maximum and the count are read again.
    Setup();
}

// --- brewing ---

void UIPotionStorePopup::OnClickShowMakingPotionPanelButton() {
    playSelectSound();
    ShowPostionMakingNoticePanel();
}

void UIPotionStorePopup::ShowPostionMakingNoticePanel() {
    // Without an item entry for the brewing ticket the panel does not open at all.
    if (!game().ItemManager()->GetItemData(itemId::brewingTicket)) return;
    makingPanel_->show();
    fill<UIItemCard>(*offered_, potionsOnOffer(), [](UIItemCard& card, const auto* potion) { card.Setup(potion); });
    // Seven tickets are shown as "7/5".
    ticketText_->setText(std::to_string(ticketCount()) + "/" + std::to_string(m_iTicketMaxCount));
    showState(makingButton_->node(), possibleIf(ticketCount() > 0));
}

void UIPotionStorePopup::OnClickMakingPotionButton() {
    // No ticket is taken here, and without one the touch does nothing.
    if (ticketCount() > 0) goTo("UIMiniGamePotionPopUp");
}
