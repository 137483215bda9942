/*
 * Declares the coupon popup, whose register button and text field share one handler.
 */
#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class InputField;
}  // namespace engine

/// Where the player types a coupon's code.
class UICouponPopup : public UIPopupBase {
  public:
    void OnClickReceiveButton();
    void OnClickCloseButton();

    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

  private:
    // Runs after approval and reads the items from the coupon client's current data.
    void grant(const std::string& code);
    void refuseCode();

    engine::Part<engine::InputField> m_InputField;
    engine::Part<engine::Button> m_RegisterButton, m_CloseButton, m_TouchPanel;
};
