/*
 * Shows the back-street store and rerolls its goods. A tab picks a coin, and SetupPanel draws
 * everything that depends on it: the goods at the top, the countdown and the shelf. ShowPopup
 * first rerolls the coins whose time has run out, then opens the first tab. The reset button leads
 * through a purchase to OnCallBackReset, which rerolls the open tab's coin only.
 */
#include "stores/back_street/ui_back_street_store_popup.h"

#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "core/time_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/scroll.h"
#include "engine/widgets/toggle.h"
#include "items/purchase/cost_view.h"
#include "save/clock_resets.h"
#include "save/user_manager.h"
#include "stores/back_street/ui_item_store_card.h"
#include "stores/offers.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/widgets/countdown.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_popup_top_ui.h"

using namespace engine;
using enum EGOODS_TYPE;

COMPONENT(UIBackStreetStorePopup);

// The price on the button, the cost of the purchase and the number in its question all come from
// here, so they cannot differ.
constexpr int resetRubies = 5;

static UserStoreData& saved() { return game().UserManager()->m_UserStoreData; }
static Cost resetCost() { return Cost::goods(GT_RUBY, resetRubies); }

void UIBackStreetStorePopup::parts(Binder& b) {
    b("TopUI", m_TopUI);
    b("Tabs", tabs_);
    b("Shelf/Cards", shelf_);
    b("ResetButton", m_ResetBtn);
    b("ResetButton/Face/Cost", resetPrice_);
    b("ResetTime/Text", m_ResetTimeText);
}

void UIBackStreetStorePopup::Init() {
    m_TopUI->backCloses(*this);
    m_ResetBtn->clicked.add(this, [this] { OnClickResetButton(); });
    resetPrice_->Show(resetCost());
    for (Toggle* tab : tabs_->toggles())
        tab->changed.add(this, [this, index = tab->node().siblingIndex()](bool on) {
            // A tab that is turned off reports a change too; only the one turned on may redraw the
            // panel.
            if (on) OnClickTabButton(index);
        });
}

void UIBackStreetStorePopup::ShowPopup() {
    UIPopupBase::ShowPopup();
    // Not on the shared clock: goods must not change under the player's finger at midnight.
    for (EGOODS_TYPE coin : tab_goods_types) {
        // Each coin has its own stamp, the moment until which its goods stand. At that very second
        // they still do; one second later they are rerolled.
        if (saved().GetBackStreetStoreResetTimeStamp(coin) >= game().TimeManager()->GetTimeStamp()) continue;
        ResetBackStreetStore(coin);
        saved().SetBackStreetStoreResetTimeStamp(coin, nextMidnight());
    }
    OnClickTabButton(0);
}

// Serves both the midnight reroll and the paid one. It takes no price and leaves the stamp alone,
// so a paid reroll does not move the countdown.
void UIBackStreetStorePopup::ResetBackStreetStore(EGOODS_TYPE coin) {
    game().DataManager()->ResetBackStreetStoreItems(coin);
    saved().send();
}

void UIBackStreetStorePopup::OnClickTabButton(int tab) {
    // coin() reads the array without a check, so m_iTabIdx must not take any other value.
    if (tab < 0 || tab >= std::ssize(tab_goods_types)) return;
    playSelectSound();
    m_iTabIdx = tab;
    // Set silently, as a reported change would call this method again through the handler from
    // Init.
    for (Toggle* toggle : tabs_->toggles()) toggle->setSilently(toggle->node().siblingIndex() == tab);
    SetupPanel();
}

void UIBackStreetStorePopup::SetupPanel() {
    m_TopUI->CloseAllGoods()->ShowGoods(coin())->showGoldAndRubies();
    m_ResetTimeText->until(saved().GetBackStreetStoreResetTimeStamp(coin()));
    fill<UIItemStoreCard>(*shelf_->content(), saved().GetUserBackStreetStoreItemsToTargetGoods(coin()),
                          [](UIItemStoreCard& card, const UserDetailStoreItemData* record) { card.Setup(record); });
    // The scroll position of the former tab would otherwise remain for the new cards.
    shelf_->toStart();
}

void UIBackStreetStorePopup::OnClickResetButton() {
    playSelectSound();
    const Purchase reset{.cost = resetCost(),
                         .whenShort = notEnoughOf(GT_RUBY),
                         .question = {"notice_reset_backstore_item", {std::to_string(resetRubies)}},
                         .done = [this] { OnCallBackReset(); }};
    // Only the sound depends on this. The purchase is started in either case, and carries in
    // whenShort what is meant for a lack of rubies.
    if (reset.isPossible()) playPurchaseSound();
    reset.start();
}

void UIBackStreetStorePopup::OnCallBackReset() {
    tell("상점 리스트가 갱신되었습니다.");
    ResetBackStreetStore(coin());
    // The cards still show the old records, so the panel is drawn again after the reroll.
    SetupPanel();
}
