#pragma once

namespace engine {

/// World units per atlas pixel: a figure of 300 pixels is 3 units tall.
constexpr float worldUnit = 0.01f;
/// Canvas units per world unit at the camera's default distance, where the view is 10 units high.
constexpr float canvasUnitsPerWorldUnit = 108;

}  // namespace engine
