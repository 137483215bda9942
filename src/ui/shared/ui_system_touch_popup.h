#pragma once
#include "engine/tree/node.h"

/// The ring of light under a touch. Its animation is the `Motion` on its node.
class UITouchEffect : public engine::Component {
  public:
    void PlayEffect(engine::Vec2 pixels);
    void StartAnim();
    void StopEffect() { node().hide(); }
};

/// The layer that answers every touch with an effect, on all screens.
class UISystemTouchPopup : public engine::Component {
  public:
    /// Where the finger is, in pixels. There is one effect: the next touch restarts it.
    void PlayTouchEffect(engine::Vec2 mousePositon);
    void parts(engine::Binder& b) override;

  private:
    engine::Part<UITouchEffect> m_UITouchEffect;
};
