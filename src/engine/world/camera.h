#pragma once
#include "engine/base/colour.h"
#include "engine/tree/component.h"

namespace engine {

/// The world camera, at its node's position. At the default distance the view is 10 units high; moving closer zooms in.
class Camera : public Component {
  public:
    static constexpr float usualDistance = 10;
    float distance = usualDistance;
    Colour background{0, 0, 0};

    /// The camera in use: the last one enabled.
    static Camera* main();

    /// From the world to screen pixels.
    Matrix view() const;
    Vec2 toPixels(Vec2 world) const { return view() * world; }
    Vec2 toWorld(Vec2 pixels) const { return view().inverse() * pixels; }
    /// The visible area of the world.
    Rect seen() const;
    /// Converts a world position to viewport coordinates (0 to 1).
    Vec2 toViewport(Vec2 world) const;

    void onEnabled() override;
    void onDisabled() override;
    void settings(Settings& s) override;
};

}  // namespace engine
