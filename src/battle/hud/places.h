#pragma once
#include "engine/base/vec.h"

namespace engine {
class Figure;
}
class Character;

/// The point of a unit where hits land.
engine::Vec2 chest(const Character& unit);
/// The point just above a unit's head.
engine::Vec2 aboveHead(const engine::Figure& unit);
engine::Vec2 aboveHead(const Character& unit);
