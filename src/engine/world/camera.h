#pragma once
#include "engine/base/colour.h"
#include "engine/tree/component.h"

namespace engine {

/// Looks at the world from its node's place. At its usual distance the view is 10 units high; coming closer enlarges.
class Camera : public Component {
  public:
    static constexpr float usualDistance = 10;
    float distance = usualDistance;
    Colour background{0, 0, 0};

    /// The one that the player looks through: the last one enabled.
    static Camera* main();

    /// From the world to screen pixels.
    Matrix view() const;
    Vec2 toPixels(Vec2 world) const { return view() * world; }
    Vec2 toWorld(Vec2 pixels) const { return view().inverse() * pixels; }
    /// The piece of the world that fills the picture.
    Rect seen() const;
    /// From 0 to 1 across the picture.
    Vec2 toViewport(Vec2 world) const;

    void onEnabled() override;
    void onDisabled() override;
    void settings(Settings& s) override;
};

}  // namespace engine
