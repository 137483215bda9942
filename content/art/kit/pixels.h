#pragma once
#include "drawing.h"

namespace art {

struct Pixel {
    uint8_t r = 0, g = 0, b = 0, a = 0;
};

/// A picture of single points, with plain (not multiplied) opacity.
struct Pixels {
    int w = 0, h = 0;
    std::vector<Pixel> data;

    Pixels() = default;
    Pixels(int w, int h) : w(w), h(h), data(size_t(w) * h) {}
    Pixel& at(int x, int y) { return data[size_t(y) * w + x]; }
    const Pixel& at(int x, int y) const { return data[size_t(y) * w + x]; }

    Pixels cropped(int x, int y, int width, int height) const;
    void paste(const Pixels& other, int x, int y);
    /// Half as large: four points become one, each counts as much as it covers.
    Pixels halved() const;
    /// Keeps what the other picture of this size covers.
    void cutTo(const Pixels& window);
    /// What something looks like that the player does not have yet.
    void turnGrey();

    /// RGBA bytes, the colours multiplied by their opacity, as the game draws them.
    std::vector<uint8_t> premultiplied() const;
};

/// Paints this area of a drawing, `scale` points a unit.
Pixels paint(const Drawing& drawing, const Box& area, double scale);

}  // namespace art
