#pragma once
#include "engine/base/event.h"
#include "engine/input/touchable.h"
#include "engine/tree/node.h"

/// A marker that sweeps from one end of its node to the other and back, for the games of timing.
class SweepGauge : public engine::Component {
  public:
    /// From the right end.
    void start();
    void stop() { sweeping_ = false; }
    bool isSweeping() const { return sweeping_; }
    /// 1 in the middle, 0 at either end.
    double closeness() const { return 1 - std::abs(2. * m_fCurPrograss - 1); }
    /// From the middle, in canvas units.
    float offset() const { return node().size().x * (m_fCurPrograss - 0.5f); }
    /// 0 is the left end, 1 the right.
    void setProgress(float progress);

    void onFrame() override;
    void parts(engine::Binder& b) override;
    void settings(engine::Settings& s) override;

  private:
    engine::Part<engine::Node> m_Prograss;
    float m_fGaugeTimeLength = 5;  ///< seconds from end to end
    float time_ = 0, m_fCurPrograss = 1;
    bool sweeping_ = false;
};

/// Reports a touch when the finger goes down; a button waits until it lifts, which is too late for timing.
class PressArea : public engine::Touchable {
  public:
    engine::Event<> pressed;
    void onPress(engine::Vec2) override { pressed(); }
};
