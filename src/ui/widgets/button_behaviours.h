#pragma once
// What a button can do besides being pressed.
#include "engine/tree/node.h"
#include "ui/widgets/ui_speechbubble.h"

namespace engine {
class Button;
class Text;
class Toggle;
}

/// Repeats an action while its button is held, such as buying levels. The timing is set on the button:
/// repeat-after="0.5" repeat-every="0.1".
class UIButtonCtrl : public engine::Component {
  public:
    using Action = std::function<void()>;
    /// Adds handlers; `_pointerUp` is called when the finger lifts on the button.
    void Setup(Action _pointerDown, Action _pointerUp = nullptr);
    void ReleaseFuncs();
};

/// Shows a reminder bubble on a button every three minutes, while reminders are on.
class UIButtonAlertCtrl : public engine::Component {
  public:
    void SetCanAlert(bool bCan);
    void ShowAlert(const std::string& _value);
    void ReleaseAlert() { m_Speechbubble->node().hide(); }

    void onCreated() override { ReleaseAlert(); }
    void onFrame() override;
    void parts(engine::Binder& b) override;
    void settings(engine::Settings& s) override;

  private:
    engine::Part<UISpeechbubble> m_Speechbubble;
    std::string m_DefalutExposureAlert;
    float m_fCurWatingTime = 0, m_fWatingTime = 180, m_fExposureTime = 5;
    bool m_bCanAlert = false;
};

/// The click sound of a button or toggle.
class UIButtonSound : public engine::Component {
  public:
    void onCreated() override;
    void settings(engine::Settings& s) override;

  private:
    std::string m_ClipName = "QOV_Effect_Click";
};

/// Press feedback for a button or toggle without a pressed sprite: 90 % of its size while it is held.
class UIButtonScale : public engine::Component {
  public:
    void onStarted() override;
    void onFrame() override;
    void onDisabled() override { setPressed(false); }

  private:
    void setPressed(bool pressed);
    engine::Part<engine::Button> button_;
    engine::Part<engine::Toggle> toggle_;  ///< it stands on one of the two
    float m_defaultScale = 1;
    bool bIsPress = false;
};

/// Turns its image grey. Grey is a second sprite, so an amount of 0.5 or more is fully grey, and less is not grey.
class UIGrayScale : public engine::Component {
  public:
    float m_Amount = 1;
    void SetGrayScale();
    void settings(engine::Settings& s) override;
};
