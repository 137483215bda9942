#pragma once
#include <functional>

namespace engine {

/// From 0 to 1; negative if unknown.
extern std::function<float()> batteryLevel;

}  // namespace engine
