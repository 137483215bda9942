/*
 * Shows one event offer and sells it. Setup fills in what depends on the row alone, and draw fills
 * in what changes: the count, the reset time and which button is offered. Frames call draw again
 * when the time stamp moves on, and a completed purchase, claim or outside grant calls it at once.
 * Until Setup has been given a row, clicks and frames do nothing.
 */
#include "stores/events/ui_event_store_card.h"

#include "core/game_manager.h"
#include "core/texts.h"
#include "core/time_manager.h"
#include "core/utils.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "items/purchase/cost_view.h"
#include "save/user_store_data.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;

COMPONENT(UIEventStoreCard);

void UIEventStoreCard::parts(Binder& b) {
    b("TitleText", m_TitleText);
    b("SubText", m_SubText);
    b("InformationText", m_InformationText);
    b("Items", items_);
    b("RandomText", randomNote_);
    b("PurchaseCountText", m_PurchaseCountText);
    b("PurchaseButton", m_PurchaseButton);
    b("PurchaseButton/Face/Cost", price_);
    b("PurchaseButton/Face/FreeText", freeText_);
    b("FreePurchaseButton", m_FreePurchaseButton);
    b("SoldOutText", soldOut_);
}

void UIEventStoreCard::onCreated() {
    m_PurchaseButton->clicked.add(this, [this] { OnClickPurchaseButton(); });
    m_FreePurchaseButton->clicked.add(this, [this] { OnClickFreePurchaseButton(); });
}

void UIEventStoreCard::Setup(const EventStoreData* row) {
    if (!row) return;
    offer_ = {row};
    m_TitleText->setText(ownText(row->textcode_name));
    m_InformationText->setText(ownText(row->textcode_explain));
    fill<UIItemCard>(*items_, offer_.items(), [](UIItemCard& card, const DropItemData& item) { card.Setup(item); });
    // The card has room for three items, and grows by one item's width for each more.
    constexpr float width = 448, perItem = 142;
    // Five items give 448 + 142 * 2 = 732. With two items the difference is -1, which max raises
    // to 0, so the card keeps its 448.
    node().setSize({width + perItem * std::max(0.f, float(offer_.items().size()) - 3), node().size().y});
    randomNote_->show(row->is_random_item);
    freeText_->show(row->is_free);
    price_->Show(offer_.cost());
    draw();
}

void UIEventStoreCard::draw() {
    // Kept for onFrame to compare with, and used below as the start of the remaining wait.
    drawnAt_ = game().TimeManager()->GetTimeStamp();
    // Asking for the record renews a period that has ended, which is how a sold-out card on screen
    // opens again.
    const UserDetailEventStoreData& record = offer_.record();
    const bool soldOut = offer_.isSoldOut(), freeClaim = offer_.hasFreeClaim();
    const float wait = float(record.ResetTimeStamp - drawnAt_);
    m_SubText->setText(soldOut ? ownText("RESET : {0}", {UtilsClass::ConvertFloatToTime(wait, 1, true)})
                               : ownText("이벤트"));
    m_PurchaseCountText->setText(ownText(
        "구매횟수 ({0}/{1})", {std::to_string(record.purchas_count), std::to_string(offer_.row->purchas_max_count)}));
    // Exactly one of these three is shown. A free claim comes first, even when the paid purchases
    // are used up; otherwise the count decides between the purchase button and the sold-out text.
    m_PurchaseButton->node().show(!soldOut && !freeClaim);
    m_FreePurchaseButton->node().show(freeClaim);
    soldOut_->show(soldOut && !freeClaim);
}

void UIEventStoreCard::onFrame() {
    // The wait is a difference of whole time stamps, so nothing timed can change on the card
    // between two stamps.
    if (offer_.row && drawnAt_ != game().TimeManager()->GetTimeStamp()) draw();
}

void UIEventStoreCard::OnClickPurchaseButton() {
    if (offer_.row && offer_.purchase().complete()) draw();
}

// Neither the limit nor the cost is asked about here: the caller's flag decides, and only a
// package without items is still left ungranted.
void UIEventStoreCard::OnCallBackPurchase(bool granted) {
    if (!granted || !offer_.row) return;
    offer_.grant();
    draw();
}

void UIEventStoreCard::OnClickFreePurchaseButton() {
    if (offer_.row && offer_.freeClaim().complete()) draw();
}
