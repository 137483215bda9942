#pragma once
#include "engine/base/vec.h"

namespace engine {
class Figure;
}
class Character;

/// Where blows land.
engine::Vec2 chest(const Character& unit);
/// Just over a unit's hat or mane.
engine::Vec2 aboveHead(const engine::Figure& unit);
engine::Vec2 aboveHead(const Character& unit);
