/*
 * Shows the event packages of one period at a time. A tab's index doubles as the value of
 * EEVENT_STORE_DATE_TYPE, and SetupPanel uses it to mark the tab, choose the banner and rebuild
 * the cards. The tab's state and the scroll position use the same isFreeNow test, so a tab marked
 * as waiting opens at its gift.
 */
#include "stores/events/ui_event_store_popup.h"

#include "core/sound_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/scroll.h"
#include "stores/events/ui_event_store_card.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_menu_button.h"

using namespace engine;

COMPONENT(UIEventStorePopup);

void UIEventStorePopup::parts(Binder& b) {
    StoreWindow::parts(b);
    b.each("Content/Banners", banners_);
    b("Content/Cards", cards_);
}

void UIEventStorePopup::Init() {
    StoreWindow::Init();
    for (size_t i = 0; i < m_TabButtons.size(); i++)
        watchState(m_TabButtons[i]->node(), [period = EEVENT_STORE_DATE_TYPE(i)] {
            return waitingIf(std::ranges::any_of(EventOffer::of(period), &EventOffer::isFreeNow));
        });
}

void UIEventStorePopup::OnClickTabButton(int tab) {
    playSelectSound();
    m_iTabIdx = tab;
    SetupPanel();
}

void UIEventStorePopup::SetupPanel() {
    markTab(m_iTabIdx);
    for (size_t i = 0; i < banners_.size(); i++) banners_[i]->show(int(i) == m_iTabIdx);
    const auto offers = EventOffer::of(EEVENT_STORE_DATE_TYPE(m_iTabIdx));
    fill<UIEventStoreCard>(*cards_->content(), offers,
                           [](UIEventStoreCard& card, const EventOffer& offer) { card.Setup(offer.row); });
    cards_->toStart();
    // The gift that lit the tab's dot may be the last card.
    const auto gift = std::ranges::find_if(offers, &EventOffer::isFreeNow);
    // The cards must stand in the order of offers, as the gift's index there is used to find its
    // card. This has to follow toStart, which would otherwise scroll away from it.
    if (gift != offers.end()) cards_->show(*cards_->content()->children()[size_t(gift - offers.begin())]);
}
