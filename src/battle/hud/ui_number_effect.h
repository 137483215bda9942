#pragma once
#include "data/enums.h"
#include "engine/base/colour.h"
#include "engine/base/event.h"
#include "engine/tree/node.h"

namespace engine {
class Text;
}

/// A floating damage number: it pops, then rises and fades. A hidden one is free to be used.
class UINumberEffect : public engine::Component {
  public:
    void ShowEffect(const std::string& text, eDamageType type, engine::Colour colour, engine::Vec2 at);
    /// Shows a text in the style that was used last.
    void ShowEffect(const std::string& text, engine::Vec2 at);
    /// Moves up by a line if the newer one stands in its column, so that a volley reads as a list and not as a heap.
    void makeRoomFor(const UINumberEffect& newer);
    void HideEffect() { node().hide(); }
    void EffectComplate();
    /// Ends one that is in use at once.
    void ReleaseEffect();
    /// The starting speed in canvas units per second, and the destination relative to the start.
    void SetMoveInfo(float speed, engine::Vec2 offset);
    void SetScale(float scale) { scale_ = scale; }
    bool CanUse() const { return !node().isShown(); }
    engine::Text& NumberText() const { return *m_NumberText; }
    engine::OneShot<UINumberEffect&> m_OnComplete;

    void onFrame() override;
    void onDisabled() override { scale_ = 1; }
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> m_NumberText;
    engine::Part<engine::Node> m_CriticalImage;
    engine::Vec2 from_, m_EffectOffset{0, 100};
    float m_fMoveSpeed = 10, age_ = 0, pop_ = 1, scale_ = 1;
    float lineHeight_ = 0, pushed_ = 0, lifted_ = 0;  ///< `lifted_` glides after `pushed_`
};
