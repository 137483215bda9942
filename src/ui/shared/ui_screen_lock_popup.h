#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Text;
}

/// The battery saver: the game goes on at a low frame rate without drawing the world. A swipe unlocks it.
class UIScreenLockPopup : public UIPopupBase {
  public:
    void Init() override;
    void Setup() override;
    void ShowPopup() override;
    void onFrame() override { Setup(); }
    void onDisabled() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> m_BatteryLevelText;
    int shown_ = -1;  ///< per cent
};
