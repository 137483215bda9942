/*
 * Connects the two ways of closing the window: the touch panel closes it directly, while the close
 * button plays the cancel sound first.
 */
#include "world/trade/ui_trade_manage_popup.h"

#include "core/sound_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"

COMPONENT(UITradeManagePopup);

void UITradeManagePopup::parts(engine::Binder& b) {
    b("TouchPanel", touchPanel_);
    b("Content/CloseButton", close_);
}

void UITradeManagePopup::Init() {
    touchPanel_->clicked.add(this, [this] { ClosePopup(); });
    close_->clicked.add(this, [this] {
        playCancelSound();
        ClosePopup();
    });
}
