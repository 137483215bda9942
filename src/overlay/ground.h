#pragma once

namespace engine {
class Node;
}

/// What lies on the ground passes by while the party runs.
void passWithGround(engine::Node& node);
