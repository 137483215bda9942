#pragma once
// Small looping animations; all others are a `Motion` in the scene file.
#include "engine/tree/node.h"

namespace engine {
class Text;
}

/// Rotates endlessly, by a number of degrees per frame.
class UIRotateCrtl : public engine::Component {
  public:
    void StartRotate() { m_bRotate = true; }
    void Release() { m_bRotate = false; }

    void onEnabled() override { m_bRotate = m_bEnableStart; }
    void onFrame() override;
    void settings(engine::Settings& s) override;

  private:
    bool m_bEnableStart = true, m_bRotate = false;
    float m_vec3RotateDir = -1, m_fRotateSpeed = 1;
};

/// Shows its children one at a time, like a flip book.
class UISwitchCtrl : public engine::Component {
  public:
    void onEnabled() override;
    void settings(engine::Settings& s) override;

  private:
    engine::Routine flip();
    bool m_bEnableStart = true, m_bLoop = true;
    float m_fPerSwitchTimeLengt = 0.25f;
};

/// Fades its text from the opacity that it has to another and back, for a hint that should catch the eye.
class UITextAlphaCtrl : public engine::Component {
  public:
    void onStarted() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;
    void settings(engine::Settings& s) override;

  private:
    engine::Part<engine::Text> m_Text;
    bool m_bStart = true, m_bLoop = true;
    float m_fStartAlphaValue = 1, m_fEndAlphaValue = 0.2f;
    float m_fSpeed = 0.8f;  ///< opacity per second; its sign is the direction
};

/// Moves an arrow forth and back along its own downward direction.
class UIPointtoArrow : public engine::Component {
  public:
    void onCreated() override { defalutPosition = node().position(); }
    void onFrame() override;
    void onDisabled() override { m_fCurCycleTime = 0; }
    void settings(engine::Settings& s) override;

  private:
    engine::Vec2 defalutPosition;
    float distance_ = 10, m_fCycleTime = 2, m_fCurCycleTime = 0;  ///< the times are seconds, for one way
};

/// Moves a strip of text from the place of one mark to that of another, each time it is shown.
class UIScorollText : public engine::Component {
  public:
    void SetScrollTextValue(const std::string& _value);
    void SetAlpha(float _alpha);
    /// Back to the start mark.
    void ShowScrollText();
    /// The text rotated by one letter, in the direction of the scrolling.
    std::string ShiftString(std::string t) const;

    void onEnabled() override { ShowScrollText(); }
    void onFrame() override;
    void parts(engine::Binder& b) override;
    void settings(engine::Settings& s) override;

  private:
    engine::Part<engine::Text> m_Text;
    engine::Part<engine::Node> m_StartRect, m_EndRect;
    float m_fMoveSpeed = 300;  ///< canvas units per second
    bool m_bLeftDir = true;
};

/// Two panels that lie over each other change places, and the one behind comes to the front on the way.
class UISwitchPanelCtrl : public engine::Component {
  public:
    void SwitchPanel();
    /// The one in front, or on its way there.
    const std::string& FrontPanelName() const { return m_FrontPanelName; }

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> m_SwitchPanelListTR;
    engine::Vec2 places_[2];  ///< where the front one rests, and the other
    std::string m_FrontPanelName;
    engine::Running switching_;
};
