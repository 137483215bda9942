#pragma once
#include "engine/tree/node.h"

namespace engine {

/// The root node. Its children are the scenes.
Node& tree();

}  // namespace engine
