/*
 * Reveals received items one card at a time on a panel that covers the screen. Setup and
 * SetupDropItem both lead to begin, which clears the previous run, fills the cards, sizes the
 * panel and starts the StartDisplay routine. The routine unfolds the list, uncovers the cards, and
 * only then makes the touch panel usable and fires m_OnComplete. Because begin clears
 * m_OnComplete, a listener has to be added after the setup call; it won't come too late, as the
 * routine waits at least one frame first.
 */
#include "ui/shared/ui_display_received_item_popup.h"

#include "core/game_manager.h"
#include "core/texts.h"
#include "data/items.h"
#include "engine/base/curve.h"
#include "engine/base/log.h"
#include "engine/input/input.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/scroll.h"
#include "engine/widgets/text.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;

COMPONENT(UIDisplayReceivedItemPopup);

void UIDisplayReceivedItemPopup::parts(Binder& b) {
    b("TouchPanel", m_TouchPanel);
    b("InnerPanel/Title/Text", m_TitleText);
    b("InnerPanel/TouchText", m_TouchTextRect);
    b("BackPanel/RotationImage", m_RotationImage);
    b("InnerPanel/DisplayItemsListPanel", m_DisplayItemsListPanelRect);
    b("InnerPanel/DisplayItemsListPanel/Content", cards_);
    b("InnerPanel", m_InnerPanelRect);
    b("InnerPanel/TouchText/Text", m_TouchText);
}

void UIDisplayReceivedItemPopup::Init() {
    m_bCantClosePopup = true;
    m_TouchPanel->clicked.add(this, [this] { OnClickOk(); });
    // The list would swallow a touch between its cards.
    cards_->need<Button>().clicked.add(this, [this] { m_TouchPanel->press(); });
}

void UIDisplayReceivedItemPopup::OnClickOk() {
    ClosePopup();
    // SetupDropItem doesn't write this flag and relies on finding it reset.
    m_bHideTouchText = false;
}

/// It covers the screen, so every finger is on it, whichever of its controls took the press.
void UIDisplayReceivedItemPopup::onFrame() {
    // The two sides are equal only when the flag disagrees with the fingers, so a handler runs
    // once per change: flag false with a finger down calls OnPointerDown, flag true with none
    // calls OnPointerUp.
    if (m_bPointerEnter == input().fingers().empty()) m_bPointerEnter ? OnPointerUp() : OnPointerDown();
}

void UIDisplayReceivedItemPopup::OnPointerDown() {
    m_bPointerEnter = true;
    log(node().name + " Event System OnPointer Down");
}

void UIDisplayReceivedItemPopup::OnPointerUp() {
    m_bPointerEnter = false;
    log(node().name + " Event System OnPointer Up");
}

void UIDisplayReceivedItemPopup::Release() {
    // Stopped first, or the routine would go on revealing cards that are hidden below.
    display_.stop();
    m_bPointerEnter = false;
    for (Node* card : cards_->children()) card->hide();
    m_TouchTextRect->hide();
    m_RotationImage->hide();
    m_TouchPanel->setUsable(false);
    m_OnComplete.clear();
}

void UIDisplayReceivedItemPopup::Setup(const std::string& title, const std::vector<const ItemDataBase*>& itemList,
                                       bool bHideTouchText) {
    std::vector<DropItemData> items;
    for (auto* item : itemList) items.push_back({item, 0});
    m_bHideTouchText = bHideTouchText;
    begin(title, items, false);
    SetActiveTouchText(!bHideTouchText);
}

void UIDisplayReceivedItemPopup::SetupDropItem(const std::string& title, const std::vector<DropItemData>& _items) {
    begin(title, _items, true);
    SetActiveTouchText(true);
}

void UIDisplayReceivedItemPopup::begin(const std::string& title, const std::vector<DropItemData>& items, bool counted) {
    prepare();
    Release();
    open();
    setShade(0.8f);
    m_TitleText->setText(title.empty() ? ownText("보상획득") : title);
    // Of 70 items, only the first 50 get a card.
    const std::vector shown(items.begin(), items.begin() + std::min<ptrdiff_t>(std::ssize(items), m_iDisplayMaxCount));
    fill<UIItemCard>(*cards_, shown, [counted](UIItemCard& card, const DropItemData& item) {
        card.SetActiveItemCardButton(false);  // until it is revealed
        counted ? card.Setup(item) : card.Setup(item.itemDataBase);
        const bool isGoods = item.itemDataBase && item.itemDataBase->item_type == EITEM_TYPE::IT_GOODS;
        // A count of 3 is written on the card, a count of 1 is not; for goods nothing is added to
        // what card.Setup did.
        if (counted && !isGoods && item.count > 1) card.SetItemAmount(item.count);  // also for equal pieces of gear
    });
    // Has to follow fill, because the height depends on the size of the filled list.
    m_InnerPanelRect->setSize({m_InnerPanelRect->size().x, GetInnerPanelHeight()});
    rerun(display_, StartDisplay(int(shown.size())));
}

float UIDisplayReceivedItemPopup::GetInnerPanelHeight() const {
    // The frame is what the inner panel has beyond the list. With heights of 300 and 200 it is
    // 100; cards 350 high then give 450, and cards 600 high give 700, cut to 545.
    const float frame = m_InnerPanelRect->size().y - m_DisplayItemsListPanelRect->size().y;
    return std::min(frame + cards_->size().y, highestPanel);
}

Routine UIDisplayReceivedItemPopup::StartDisplay(int cards) {
    for (int i = 0; i < cards; i++) cards_->children()[size_t(i)]->opacity = 0;
    m_DisplayItemsListPanelRect->get<Scroll>()->toStart();
    for (float t = 0; t < m_fShowTimeLength; t += frameTime().step()) {
        m_DisplayItemsListPanelRect->setScale({1, soft(t / m_fShowTimeLength)});
        co_await nextFrame();
    }
    // The loop ends before the scale reaches 1: with steps of 0.15 s the last t is 0.3, only 0.75
    // of the way.
    m_DisplayItemsListPanelRect->setScale(1);
    m_RotationImage->show();

    for (int i = 0; i < cards; i++) {
        Node& card = *cards_->children()[size_t(i)];
        card.opacity = 1;
        auto* item = card.get<UIItemCard>();
        item->SetActiveItemCardButton(true);
        if (item->m_itemData) item->ShowEffect(item->m_itemData->rating_type);
        m_DisplayItemsListPanelRect->get<Scroll>()->uncover(card, 40);
        // The finger is checked anew for each card: the wait is 0.25 s, or 0.125 s while one is
        // held, so pressing midway speeds up the cards that follow.
        co_await seconds(m_fPerDisplayTimeDelay * (m_bPointerEnter ? m_fDisplayTimeDelayMultiply : 1));
    }
    m_TouchPanel->setUsable(true);
    m_TouchTextRect->show(!m_bHideTouchText);
    m_OnComplete();
}

void UIDisplayReceivedItemPopup::setShade(float opacity) { m_TouchPanel->node().get<Image>()->colour.a = opacity; }

// Switches the text itself, while the routine shows its parent m_TouchTextRect at the end; the
// hint needs both.
void UIDisplayReceivedItemPopup::SetActiveTouchText(bool bActive) { m_TouchText->show(bActive); }
