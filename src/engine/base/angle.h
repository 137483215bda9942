#pragma once
#include "engine/base/vec.h"

namespace engine {

/// The angle of a direction in degrees: 0 points right, 90 up.
inline float degreesOf(Vec2 direction) { return std::atan2(direction.y, direction.x) * 57.29578f; }
/// The same back: a direction of length 1.
inline Vec2 directionOf(float degrees) {
    const float radians = degrees * 0.017453292f;
    return {std::cos(radians), std::sin(radians)};
}

}  // namespace engine
