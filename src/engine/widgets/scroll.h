#pragma once
#include "engine/base/event.h"
#include "engine/input/touchable.h"

namespace engine {

/// A scroll view over its child "Content": dragged, flung, or moved with the wheel.
class Scroll : public Touchable {
  public:
    Event<> moved;
    Vec2 speed;  ///< canvas units per second, while it coasts

    Node* content() const;
    /// How far the content is scrolled: 0 at its upper left end, up to `reach`.
    Vec2 offset() const;
    void setOffset(Vec2 offset);
    Vec2 reach() const;
    /// Scrolls a piece of the content to the middle, as far as possible.
    void show(const Node& piece);
    /// Scrolls down no further than it takes to see a piece and some air below it.
    void uncover(const Node& piece, float air);
    void toStart() { setOffset({0, 0}); }

    bool takesDrags() const override { return true; }
    void onPress(Vec2) override { speed = {}; }
    void onDragBegin(Vec2) override { pulled_ = true; }
    void onDrag(Vec2 at, Vec2 moved) override;
    void onDragEnd(Vec2) override { pulled_ = false; }
    bool onWheel(float steps) override;
    void onFrame() override;
    void onDisabled() override { speed = {}, pulled_ = false; }
    void settings(Settings& s) override;

  private:
    bool across_ = false, down_ = true, pulled_ = false;
    Vec2 pull_;
};

}  // namespace engine
