/*
 * Runs a popup's header. The setters return the header so that calls can be chained, and
 * currencies are shown or hidden by searching the counters under the items node. Back closes the
 * one popup given to backCloses, while the home button closes all through the UI manager.
 */
#include "ui/widgets/ui_popup_top_ui.h"

#include "core/game_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "ui/stack/ui_manager.h"
#include "ui/stack/ui_popup_base.h"
#include "ui/widgets/ui_goods.h"
#include "ui/widgets/ui_top_etc_item.h"

using namespace engine;

COMPONENT(UIHomeButton);
COMPONENT(UIPopupTopUI);

Button& UIHomeButton::HomeButton() const { return *node().get<Button>(); }
void UIHomeButton::OnClickButton() { game().UIManager()->CloseAllPopup(); }
void UIHomeButton::onCreated() {
    HomeButton().clicked.add(this, [this] { OnClickButton(); });
}

void UIPopupTopUI::parts(Binder& b) {
    b("LeftUI/PrevButton", m_PrevButton);
    b("LeftUI/Title/Text", m_TitleText);
    b("RightUI/Items", items_);
    b("RightUI/UIHomeButton", m_HomeButton);
}

UIPopupTopUI* UIPopupTopUI::SetupTitle(const std::string& titleText) {
    m_TitleText->setKey(titleText);  // a key follows the language; finished words stay as they are
    return this;
}

void UIPopupTopUI::backCloses(UIPopupBase& popup, void (*playSound)()) {
    // Registered under the popup, which the handler holds by reference and which must therefore
    // still exist when the button is clicked.
    m_PrevButton->clicked.add(&popup, [&popup, playSound] {
        if (playSound) playSound();
        popup.ClosePopup();
    });
}

UIGoods* UIPopupTopUI::GetUIGoods(EGOODS_TYPE type) const {
    for (auto* goods : items_->all<UIGoods>())
        if (goods->GoodsType() == type) return goods;
    return nullptr;
}

UIPopupTopUI* UIPopupTopUI::setGoods(EGOODS_TYPE type, bool shown) {
    // A currency without a counter in this header is skipped silently, so the chain goes on.
    if (auto* goods = GetUIGoods(type)) goods->node().show(shown);
    return this;
}

UIPopupTopUI* UIPopupTopUI::CloseAllGoods() {
    for (auto* goods : items_->all<UIGoods>()) goods->node().hide();
    return this;
}

UITopEtcItem* UIPopupTopUI::GetUITopETCItem() const {
    UITopEtcItem* last = nullptr;
    for (auto* item : items_->all<UITopEtcItem>()) {
        last = item;
        // With three counters of which just the first is active, the second is returned; if all
        // are active, the third; without counters, null.
        if (!item->Active()) break;
    }
    return last;
}
