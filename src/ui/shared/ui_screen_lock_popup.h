#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Text;
}

/// The battery saver: the game goes on at a low frame rate without drawing the world. A swipe unlocks it.
class UIScreenLockPopup : public UIPopupBase {
  public:
    /// Stops and resumes the drawing of the world; canvases keep drawing.
    void ON();
    void OFF();
    /// From 0 to 1; negative when it is unknown.
    static float GetBatteryLevel();
    /// Appends a node and all below it, every parent before its children.
    static void GetAllChildren(engine::Node& current, std::vector<engine::Node*>& arrayToFill);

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
