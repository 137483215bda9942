#pragma once
#include "engine/tree/node.h"

/// The spark that flies from the hero to the fever gauge after a tap.
class UIFeverFireFlyEffect : public engine::Component {
  public:
    void StartFireFly(engine::Vec2 startPos, engine::Vec2 centerPos, engine::Vec2 endPos, float flyTimeLength,
                      std::function<void()> onEnd);
    /// Called when the spark has reached the gauge.
    void EndFireFly();
    bool CanUse() const { return !node().isShown(); }

    void onFrame() override;
    void onDisabled() override { OnEndFireFly = nullptr; }

  private:
    engine::Vec2 m_StartPos, m_CenterPos, m_EndPos;
    float m_fCurFireFlyTime = 0, m_fCurFireFlyTimeLength = 1;
    std::function<void()> OnEndFireFly;
};
