#pragma once
#include "engine/tree/node.h"

namespace engine {
class Image;
}

/// An icon that rises from a unit and fades, as when a bought buff starts.
class UIActiveSkillIconEffect : public engine::Component {
  public:
    /// `at` is a point of the effect canvas.
    void ShowEffect(const std::string& iconName, engine::Vec2 at);
    void HideEffect() { node().hide(); }
    void EffectComplate() { HideEffect(); }
    void ReleaseEffect() { HideEffect(); }
    /// The speed in canvas units per second, and the destination relative to the start.
    void SetMoveInfo(float speed, engine::Vec2 offset);
    bool CanUse() const { return !node().isShown(); }

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Image> m_IconImage;
    engine::Running rising_;
    float m_fAlphaSpreadDelayTime = 1, m_fMoveSpeed = 60;
    engine::Vec2 m_EffectOffset{0, 100};
};
