#pragma once
// Pieces of a screen that move by themselves; everything else is told by a `Motion` in the scene file.
#include "engine/tree/node.h"

namespace engine {
class Text;
}

/// Turns without end, so many degrees a frame.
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
    bool m_bLoop = true;
    float m_fPerSwitchTimeLengt = 0.25f;
};

/// Moves a strip of text from the place of one mark to that of another, each time it is shown.
class UIScorollText : public engine::Component {
  public:
    void SetScrollTextValue(const std::string& _value);
    void SetAlpha(float _alpha);

    void onEnabled() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;
    void settings(engine::Settings& s) override;

  private:
    engine::Part<engine::Text> m_Text;
    engine::Part<engine::Node> m_StartRect, m_EndRect;
    float m_fMoveSpeed = 300;  ///< canvas units a second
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
