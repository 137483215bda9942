#pragma once
#include "engine/scene/binder.h"

/// A camera that floats after somebody.
class FollowCamera : public engine::Component {
  public:
    engine::Part<engine::Node> m_targetTR;
    float dist = 10, height = 3, dampTrace = 20;

    void settings(engine::Settings& s) override;
    void onLateFrame() override;
};
