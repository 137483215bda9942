#pragma once
#include <polyclipping/clipper.hpp>
#include <string>
#include <vector>

namespace art {

/// A corner or a bend of an outline. Drawings are paper: x grows to the right, y downwards.
struct Point {
    double x = 0, y = 0;
    bool sharp = false;
};

struct Box {
    double x0 = 0, y0 = 0, x1 = 0, y1 = 0;

    static Box sized(double x, double y, double w, double h) { return {x, y, x + w, y + h}; }
    double width() const { return x1 - x0; }
    double height() const { return y1 - y0; }
    bool empty() const { return x1 <= x0 || y1 <= y0; }
    Box with(const Box& other) const;
};

/// A flat piece of paper of any outline. Pieces are joined with |, cut with & and -.
class Shape {
  public:
    Shape() = default;
    /// Closed outlines; where they overlap is inside.
    explicit Shape(const std::vector<std::vector<Point>>& outlines);

    Shape moved(double dx, double dy) const;
    Shape turned(double degrees) const;
    Shape scaled(double kx, double ky) const;
    Shape scaled(double k) const { return scaled(k, k); }
    /// A margin around it; a negative one trims it.
    Shape grown(double margin) const;
    /// Without the slivers that are thinner than twice this.
    Shape cleaned(double radius) const { return grown(-radius).grown(radius); }

    Shape operator|(const Shape& other) const { return combined(ClipperLib::ctUnion, other); }
    Shape operator&(const Shape& other) const { return combined(ClipperLib::ctIntersection, other); }
    Shape operator-(const Shape& other) const { return combined(ClipperLib::ctDifference, other); }
    Shape& operator|=(const Shape& other) { return *this = *this | other; }

    Box box() const;
    /// The outline in the words of an SVG path.
    std::string path() const;

  private:
    friend Shape ribbon(const std::vector<Point>& points, double width);
    Shape combined(ClipperLib::ClipType how, const Shape& other) const;
    template <class F>
    Shape mapped(F change) const;

    ClipperLib::Paths outlines_;
};

/// A soft outline through these points.
Shape smooth(const std::vector<Point>& points, double softness = 0.36);
/// A soft open line of this width with round ends.
Shape ribbon(const std::vector<Point>& points, double width);
Shape polygon(const std::vector<Point>& points);
Shape rectangle(double x, double y, double w, double h, double radius = 0);
struct Corners {
    double topLeft = 0, topRight = 0, bottomRight = 0, bottomLeft = 0;
};
Shape rectangle(double x, double y, double w, double h, Corners radii);
/// A rectangle whose corners are bitten like a theatre ticket's.
Shape ticket(double x, double y, double w, double h, double bite);
Shape oval(double x, double y, double rx, double ry);
inline Shape disc(double x, double y, double r) { return oval(x, y, r, r); }
Shape hoop(double x, double y, double outer, double inner);
/// An outline of this width, inside the shape.
inline Shape edge(const Shape& shape, double width) { return shape - shape.grown(-width); }
Shape star(double x, double y, double outer, double inner, int points, double turn = -90);
/// The evening star: four long points with hollow sides.
Shape sparkle(double x, double y, double size, double waist = 0.16);
/// A lock of hair, a leaf, a flame: round root, pointed tip, bent sideways. `belly`: how far from the root it is
/// widest.
Shape lock(double x0, double y0, double x1, double y1, double width, double bend = 0, double belly = 0.35);

}  // namespace art
