#pragma once
#include "engine/tree/component.h"

namespace engine {

/// Base of widgets that take touches. By itself it only blocks touches from what lies behind it.
class Touchable : public Component {
  public:
    bool usable = true;  ///< an unusable widget still blocks touches

    virtual void onPress(Vec2) {}
    /// The finger left the widget, came back, or something else took it over.
    virtual void onHover(bool /*inside*/) {}
    virtual void onRelease() {}
    /// Pressed and released on the widget, without a drag in between.
    virtual void onClick(Vec2) {}

    virtual bool takesDrags() const { return false; }
    virtual void onDragBegin(Vec2) {}
    virtual void onDrag(Vec2 /*at*/, Vec2 /*moved*/) {}
    virtual void onDragEnd(Vec2) {}
    virtual bool onWheel(float /*steps*/) { return false; }

    /// Hit test; a small widget gets a margin, so that a finger can hit it.
    bool contains(Vec2 pixels) const;
    static constexpr float leastSize = 96;
};

/// The foremost widget at that place of the screen, or none.
Touchable* touchableAt(Vec2 pixels);

}  // namespace engine
