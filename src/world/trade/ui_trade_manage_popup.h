#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
}

/// The window around the trade pass, opened from the map. See `TradePassOffer` for what is in it.
class UITradeManagePopup : public UIPopupBase {
  public:
    void Init() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Button> touchPanel_, close_;
};
