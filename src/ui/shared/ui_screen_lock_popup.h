#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Text;
}

/// The battery saver: the game goes on at a low frame rate without drawing the world. A swipe unlocks it.
class UIScreenLockPopup : public UIPopupBase {
  public:
    /// Switches the drawing of the world's objects off, some each frame, and on again. Canvases keep drawing.
    void ON();
    void OFF();
    /// From 0 to 1; negative when it is unknown.
    static float GetBatteryLevel();
    /// Appends a node and all below it, every parent before its children.
    static void GetAllChildren(engine::Node& current, std::vector<engine::Node*>& arrayToFill);

    void Init() override;
    void Setup() override;
    void Release() override { OFF(); }
    void ShowPopup() override;
    void onFrame() override { showBatteryLevel(); }
    void onDisabled() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Routine hideWorld();
    void showBatteryLevel();

    std::vector<const engine::Node*> m_Renderers;  ///< what it switched off; only keys, as they may be gone
    engine::Running hiding_;
    engine::Part<engine::Text> m_BatteryLevelText;
    int shown_ = -1;  ///< per cent
};
