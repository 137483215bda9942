#pragma once
#include "engine/tree/node.h"

namespace engine {
class Motion;
}

/// Lets a spark answer every touch, on all screens.
class UISystemTouchPopup : public engine::Component {
  public:
    /// Where the finger is, in pixels. There is one spark: the next touch starts it over.
    void PlayTouchEffect(engine::Vec2 mousePositon);
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Motion> m_UITouchEffect;
};
