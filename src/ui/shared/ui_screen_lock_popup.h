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
    void OnBeginDrag(engine::Vec2 at);
    /// The first movement unlocks.
    void OnDrag() { ClosePopup(); }
    void OnEndDrag() {}
    /// From 0 to 1; negative when it is unknown.
    static float GetBatteryLevel();
    /// Appends a node and all below it, every parent before its children.
    static void GetAllChildren(engine::Node& current, std::vector<engine::Node*>& arrayToFill);

    void Init() override;
    void Setup() override;
    void Release() override { OFF(); }
    void ShowPopup() override;
    void onFrame() override;
    void onDisabled() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Routine hideWorld();
    void showBatteryLevel();

    std::vector<engine::Part<engine::Node>> m_Renderers;  ///< what it switched off
    engine::Running hiding_;
    engine::Part<engine::Text> m_BatteryLevelText;
    float m_fBatteryLevel = 0;  ///< as last shown
};
