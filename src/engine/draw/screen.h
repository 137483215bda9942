#pragma once
#include "engine/base/vec.h"

namespace engine {

/// The screen's size, and how the canvas of 1920 x 1080 units maps to it: scaled by height, or by width on screens
/// narrower than 16:9. Only those get bars above and below; wider ones show more to the sides.
class Screen {
  public:
    Screen() { resize(1920, 1080); }
    void resize(int width, int height);

    Vec2 pixels() const { return pixels_; }
    /// Pixels per canvas unit.
    float scale() const { return scale_; }
    /// In canvas units; at least 1920 wide, always 1080 high.
    Vec2 canvas() const { return canvas_; }
    /// Where the picture lies between the bars, in pixels.
    Rect picture() const { return {0, bar_, pixels_.x, pixels_.y - 2 * bar_}; }

  private:
    Vec2 pixels_, canvas_;
    float scale_ = 1, bar_ = 0;
};

Screen& screen();

}  // namespace engine
