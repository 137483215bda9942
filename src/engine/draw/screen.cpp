/*
 * Fits a canvas 1080 units high and at least 1920 wide into the window; resize derives all values
 * together.
 */
#include "engine/draw/screen.h"

#include <algorithm>

namespace engine {

void Screen::resize(int width, int height) {
    pixels_ = {float(std::max(width, 1)), float(std::max(height, 1))};
    scale_ = std::min(pixels_.x / 1920, pixels_.y / 1080);
    // A window of 2560 by 1080 widens the canvas to 2560; 1920 by 1200 leaves bars of 60 pixels
    // instead.
    canvas_ = {pixels_.x / scale_, 1080};
    bar_ = (pixels_.y - 1080 * scale_) / 2;
}

Screen& screen() {
    static Screen one;
    return one;
}

}  // namespace engine
