#pragma once

namespace engine {

/// World units an atlas pixel: a figure of 300 pixels is 3 units tall.
constexpr float worldUnit = 0.01f;
/// Canvas units a world unit while the camera stands at its usual distance: the view is 10 units high.
constexpr float canvasUnitsPerWorldUnit = 108;

}  // namespace engine
