#pragma once

namespace engine {

/// The drawing order of something that stands at this height of the world: what stands lower is in front.
inline int orderAt(float y) { return int(100 - 100 * y); }

}  // namespace engine
