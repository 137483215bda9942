#pragma once
#include "engine/tree/node.h"

namespace engine {

/// The top of everything. Its children are the scenes.
Node& tree();

}  // namespace engine
