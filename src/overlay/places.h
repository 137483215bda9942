#pragma once
#include "engine/base/vec.h"

namespace engine {
class Node;
}
class Character;

/// What lies on the ground passes by while the party runs.
void passWithGround(engine::Node& node);
/// Where blows land.
engine::Vec2 chest(const Character& unit);
/// Just over a unit's hat or mane.
engine::Vec2 aboveHead(const Character& unit);
