#pragma once
#include "engine/base/colour.h"
#include "engine/tree/node.h"

namespace engine {
class Image;
}

/// The mark of something new, `<red-dot/>`: its "TargetImage" grows and fades, over and over.
class UIRedDot : public engine::Component {
  public:
    void SetDefaultColor(engine::Colour color) { m_DefaultColor = color; }
    void StartLoopScale();
    void EndLoopScale();
    /// Back to the start of the pulse.
    void ReleaseLoopScale();

    void onEnabled() override { ReleaseLoopScale(); }
    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    static constexpr float m_fOnceCycleTimeLength = 1.5f;
    engine::Part<engine::Image> m_TargetImage;
    engine::Colour m_DefaultColor;
    float m_fCurOnceCycleTime = 0;
};
