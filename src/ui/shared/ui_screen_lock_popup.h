#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Text;
}

/// Saves the battery while nobody looks: the game goes on, but few frames are shown, and nothing of the world. A finger
/// that moves over it opens it.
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
