/*
 * Shows owned items as cards in a scrolling list and turns touches on them into calls to the
 * list's owner. The list fills its cards from records, but a card keeps just the two ids and looks
 * the record up on demand. A press goes to the card's own action if it has one, and otherwise
 * climbs the tree to the list's `touched` or `cancelled` callback.
 */
#include "items/bag/ui_inven_item_card.h"

#include "core/game_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/scroll.h"
#include "items/item_manager.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;

COMPONENT(UIInvenItemCard);
COMPONENT(UIOwnedItemList);

void UIInvenItemCard::parts(Binder& b) {
    b("UIItemCard", m_UIItemCard);
    b("SelectedPanel", m_SelectedPanel);
    b("SelectedPanel/CancelButton", m_CancelButton);
}

void UIInvenItemCard::onCreated() {
    m_UIItemCard->GetInfoButton()->enable(false);
    // The event is a pointer to one of the list's callbacks, so one helper serves both. A card
    // outside a list, or a list without that callback, ignores the touch.
    auto tell = [this](auto event) {
        auto* list = node().above<UIOwnedItemList>();
        if (list && list->*event) (list->*event)(*this);
    };
    auto press = [this, tell] {
        if (const auto act = onPress_) act();  // a copy, as it may replace itself
        else tell(m_SelectedPanel->isShown() ? &UIOwnedItemList::cancelled : &UIOwnedItemList::touched);
    };
    // Click and hold-repeat share one handler, so holding the card acts like pressing it again and
    // again.
    Button& button = SelectedImageButtonCtrl();
    button.clicked.add(this, press);
    button.repeated.add(this, press);
    button.released.add(this, [this] {
        if (const auto act = onRelease_) act();
    });
    m_CancelButton->clicked.add(this, [tell] { tell(&UIOwnedItemList::cancelled); });
}

Button& UIInvenItemCard::SelectedImageButtonCtrl() const { return *node().get<Button>(); }

void UIInvenItemCard::SetActiveCancelButton(bool bActive) { m_SelectedPanel->show(bActive); }

void UIInvenItemCard::SetActiveSelectedButtonCtrl(std::function<void()> onPress, std::function<void()> onRelease) {
    // Repeating starts after 0.4 seconds when there is an action, and 0 is passed when there is
    // none. The test must come before the move below, which leaves `onPress` in an unspecified
    // state.
    SelectedImageButtonCtrl().setRepeatAfter(onPress ? 0.4f : 0);
    onPress_ = std::move(onPress);
    onRelease_ = std::move(onRelease);
}

void UIInvenItemCard::Setup(const UserDetailItemData& owned) {
    // The ids come first because GetItemData reads them. The calls at the end clear the cancel
    // mark and the press actions of an earlier Setup.
    id_ = owned.id;
    subid_ = owned.subid;
    m_UIItemCard->Setup(GetItemData(), owned);
    SetupEquipped();
    SetActiveCancelButton(false);
    SetInActiveSelectedButtonCtrl();
}

const ItemDataBase* UIInvenItemCard::GetItemData() const { return game().ItemManager()->GetItemData(id_); }

UserDetailItemData* UIInvenItemCard::GetUserDetailItemData() const {
    return game().ItemManager()->GetUserDetailItemData(id_, subid_);
}

// Both ids must match, as records with the same id can differ in subid.
bool UIInvenItemCard::shows(const UserDetailItemData& owned) const { return id_ == owned.id && subid_ == owned.subid; }

void UIInvenItemCard::SetActiveSelect(bool bActive) { m_UIItemCard->SetActiveSelected(bActive); }
void UIInvenItemCard::SetActiveEquipped(bool bActive) { m_UIItemCard->SetActiveEquipped(bActive); }
void UIInvenItemCard::SetupEquipped() { m_UIItemCard->SetupEquipped(); }
void UIInvenItemCard::SetItemAmount(int amount) { m_UIItemCard->SetItemAmount(amount); }

// --- the list ---

void UIOwnedItemList::parts(Binder& b) {
    b("Cards", scroll_);
    b("Cards/Content", content_);
    b("EmptyPanel", m_EmptyPanel);
}

void UIOwnedItemList::show(const std::vector<UserDetailItemData*>& records) {
    fill<UIInvenItemCard>(*content_, records,
                          [](UIInvenItemCard& card, UserDetailItemData* owned) { card.Setup(*owned); });
    m_EmptyPanel->show(records.empty());
    scroll_->toStart();
}

std::vector<UIInvenItemCard*> UIOwnedItemList::cards() const {
    std::vector<UIInvenItemCard*> shown;
    // Hidden children are skipped, so positions in the result count shown cards and can differ
    // from child positions.
    for (Node* child : content_->children())
        if (child->isShown()) shown.push_back(child->get<UIInvenItemCard>());
    return shown;
}

UIInvenItemCard* UIOwnedItemList::cardOf(const UserDetailItemData& owned) const {
    for (UIInvenItemCard* card : cards())
        if (card->shows(owned)) return card;
    return nullptr;
}
