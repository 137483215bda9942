#pragma once
#include <functional>

namespace engine {

/// From 0 to 1; below 0 when the machine does not tell.
extern std::function<float()> batteryLevel;

}  // namespace engine
