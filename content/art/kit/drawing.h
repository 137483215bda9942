#pragma once
#include <optional>

#include "engine/base/colour.h"
#include "shape.h"

namespace art {

/// A colour, written "#EE5A3A".
struct Ink : engine::Colour {
    Ink(const char* hex) : Colour(Colour::hex(hex)) {}
    Ink(const Colour& colour) : Colour(colour) {}
};
inline Ink blend(const Ink& a, const Ink& b, double t) { return engine::mix(a, b, float(t)); }
/// A colour in the shade, as everything is on its lower right.
Ink dark(const Ink& ink, double depth = 0.3);
/// The same in more light.
inline Ink bright(const Ink& ink, double much = 0.5) { return blend(ink, "#FFF6DC", much); }
/// The light on an edge: dark colours glow amber, light ones cream.
Ink rimOf(const Ink& ink);

/// What a shape is filled with: one colour, or several that run into each other.
struct Paint {
    std::string fill, gradient;
    Paint(const Ink& ink);
    Paint(const char* hex) : Paint(Ink(hex)) {}
    Paint() = default;
};
struct Stop {
    double at;
    Ink ink;
    double opacity = 1;
};
/// From one place of the shape to another, told in parts of its size.
Paint gradient(const std::vector<Stop>& stops, double x0, double y0, double x1, double y1);
inline Paint downwards(const std::vector<Stop>& stops) { return gradient(stops, 0, 0, 0, 1); }
inline Paint downwards(const Ink& top, const Ink& bottom) { return downwards({{0, top}, {1, bottom}}); }
inline Paint sideways(const std::vector<Stop>& stops) { return gradient(stops, 0, 0, 1, 0); }
Paint outwards(const std::vector<Stop>& stops);

/// Painted shapes, one over the other. Drawings are laid over each other with +.
struct Drawing {
    std::string svg;
    Box box;

    Drawing operator+(const Drawing& over) const { return {svg + over.svg, box.with(over.box)}; }
    Drawing& operator+=(const Drawing& over);
    Drawing moved(double dx, double dy) const;
    /// Clockwise around zero.
    Drawing turned(double degrees) const;
    Drawing scaled(double kx, double ky) const;
    Drawing scaled(double k) const { return scaled(k, k); }
    Drawing faded(double opacity) const;

  private:
    Drawing transformed(double a, double b, double c, double d, double x, double y) const;
};

Drawing fill(const Shape& shape, const Paint& paint, double opacity = 1);

struct Shift {
    double x = 0, y = 0;
    explicit operator bool() const { return x || y; }
};
constexpr Shift none;

/// How the sun of the upper left falls on a part: how wide its shade and its rim are, and how deep the shade is.
struct Light {
    Shift shade{7, 8}, rim{2.2, 2.6};
    double depth = 0.3;
    std::optional<Ink> shadeInk;
    double clean = 0.7;
};
/// One paper part. Its shade is the part less itself moved to the upper left, its rim the part less itself moved to the
/// lower right.
Drawing lit(const Shape& shape, const Ink& ink, const Light& light = {});
/// A second colour laid inside a part (stripe, hem, patch), with the same shade running through it.
Drawing inlay(const Shape& shape, const Shape& band, const Ink& ink, const Light& light = {});

}  // namespace art
