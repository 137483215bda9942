/*
 * Maps the world onto the picture from the camera's place and distance. Enabled cameras stand in a
 * shared list whose last entry is the main one, so disabling it hands over to the one enabled
 * before.
 */
#include "engine/world/camera.h"

#include "engine/draw/screen.h"
#include "engine/draw/world_scale.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/tree/node.h"

namespace engine {

COMPONENT(Camera);

static std::vector<Camera*>& all() {
    static std::vector<Camera*> list;
    return list;
}

Camera* Camera::main() { return all().empty() ? nullptr : all().back(); }
void Camera::onEnabled() { all().push_back(this); }
void Camera::onDisabled() { std::erase(all(), this); }
void Camera::settings(Settings& s) {
    s("distance", distance);
    s("background", background);
}

Matrix Camera::view() const {
    const Vec2 middle = screen().picture().center(), at = node().worldPosition();
    // Twice the usual distance halves the picture; the floor of 0.1 prevents a division by zero.
    const float k = canvasUnitsPerWorldUnit * screen().scale() * usualDistance / std::max(distance, 0.1f);
    // The shift puts the camera's own place at the picture's middle.
    return {k, 0, 0, k, middle.x - at.x * k, middle.y - at.y * k};
}

Rect Camera::seen() const {
    const Rect picture = screen().picture();
    const Vec2 low = toWorld({picture.x, picture.y}), high = toWorld({picture.right(), picture.top()});
    return {low.x, low.y, high.x - low.x, high.y - low.y};
}

Vec2 Camera::toViewport(Vec2 world) const {
    const Rect picture = screen().picture();
    const Vec2 pixels = toPixels(world);
    // 0 to 1 across the picture from its lower left; points outside go beyond.
    return {(pixels.x - picture.x) / picture.w, (pixels.y - picture.y) / picture.h};
}

}  // namespace engine
