/*
 * Builds flat outlines, cuts and joins them with Clipper, and writes them as SVG paths. Points in
 * drawing units are first bent into fine straight steps by curve(), arc() or softened(), then
 * stored as whole hundredths of a unit. From there on moving, turning, growing and combining work
 * on the stored numbers, and box() and path() divide them back into units.
 */
#include "shape.h"

#include <numbers>

namespace art {

using namespace ClipperLib;

namespace {

constexpr double grain = 100;  // clipper counts in whole numbers: a hundredth of a unit
constexpr double pi = std::numbers::pi;

Path toPath(const std::vector<Point>& points) {
    Path path;
    for (auto& p : points) path.emplace_back(cInt(std::llround(p.x * grain)), cInt(std::llround(p.y * grain)));
    return path;
}

/// Follows a cubic curve from the last point of the line.
void curve(std::vector<Point>& line, Point a, Point b, Point end) {
    // The curve starts at the line's last point, so the line must already hold one; only the new
    // points are added.
    Point start = line.back();
    double length = std::hypot(a.x - start.x, a.y - start.y) + std::hypot(b.x - a.x, b.y - a.y) +
                    std::hypot(end.x - b.x, end.y - b.y);
    // Steps grow with the square root of the length, estimated along the handles: a length of 100
    // gives 24. The limits keep tiny curves round and long ones affordable.
    int steps = std::clamp(int(std::ceil(std::sqrt(length) * 2.4)), 4, 80);
    for (int i = 1; i <= steps; i++) {
        double t = double(i) / steps, u = 1 - t, k0 = u * u * u, k1 = 3 * u * u * t, k2 = 3 * u * t * t, k3 = t * t * t;
        line.push_back(
            {k0 * start.x + k1 * a.x + k2 * b.x + k3 * end.x, k0 * start.y + k1 * a.y + k2 * b.y + k3 * end.y});
    }
}

// A curve with a single handle, told as a cubic one: each cubic handle lies two thirds of the way
// from its end to `towards`, which gives exactly the same line.
void bend(std::vector<Point>& line, Point towards, Point end) {
    Point s = line.back();
    curve(line, {s.x + (towards.x - s.x) * 2 / 3, s.y + (towards.y - s.y) * 2 / 3},
          {end.x + (towards.x - end.x) * 2 / 3, end.y + (towards.y - end.y) * 2 / 3}, end);
}

// Degrees start at the right and run clockwise, since y points down; `to` below `from` runs the
// other way. Both ends are included, so neighbouring arcs join without extra points.
void arc(std::vector<Point>& line, double x, double y, double rx, double ry, double from, double to) {
    int steps = std::max(6, int(std::ceil(std::abs(to - from) / 180 * pi * std::sqrt(std::max(rx, ry)) * 2)));
    for (int i = 0; i <= steps; i++) {
        double a = (from + (to - from) * i / steps) * pi / 180;
        line.push_back({x + std::cos(a) * rx, y + std::sin(a) * ry});
    }
}

/// The points of a soft line: at a bend it runs parallel to the line between the neighbours.
std::vector<Point> softened(const std::vector<Point>& points, bool closed, double softness) {
    int n = int(points.size());
    // A closed line wraps around; an open one repeats its end points, so its ends head straight
    // for their only neighbour.
    auto at = [&](int i) { return closed ? points[(i + n) % n] : points[std::clamp(i, 0, n - 1)]; };
    auto along = [&](int i) {
        Point a = at(i - 1), b = at(i + 1);
        double length = std::hypot(b.x - a.x, b.y - a.y);
        // When both neighbours coincide there is no direction, and the zero vector leaves the
        // handle on the point itself.
        return length > 0 ? Point{(b.x - a.x) / length, (b.y - a.y) / length} : Point{};
    };
    std::vector<Point> line{points[0]};
    for (int i = 0; i < (closed ? n : n - 1); i++) {
        Point p = at(i), q = at(i + 1), leaving = along(i), arriving = along(i + 1);
        double reach = std::hypot(q.x - p.x, q.y - p.y) * softness;
        // At a sharp point the handle lies on the straight line to the neighbour, so the direction
        // changes abruptly there instead of being smoothed.
        Point a = p.sharp ? Point{p.x + (q.x - p.x) / 4, p.y + (q.y - p.y) / 4}
                          : Point{p.x + leaving.x * reach, p.y + leaving.y * reach};
        Point b = q.sharp ? Point{q.x - (q.x - p.x) / 4, q.y - (q.y - p.y) / 4}
                          : Point{q.x - arriving.x * reach, q.y - arriving.y * reach};
        curve(line, a, b, q);
    }
    return line;
}

}  // namespace

Box Box::with(const Box& other) const {
    // An empty box must not take part, or the zeros of a fresh Box would pull the result towards
    // (0, 0).
    if (empty()) return other;
    if (other.empty()) return *this;
    return {std::min(x0, other.x0), std::min(y0, other.y0), std::max(x1, other.x1), std::max(y1, other.y1)};
}

Shape::Shape(const std::vector<std::vector<Point>>& outlines) {
    Paths paths;
    for (auto& points : outlines) paths.push_back(toPath(points));
    // Resolves crossings and overlaps once at the start. With the non-zero rule, outlines that
    // wind the same way merge, while opposite windings can cancel out.
    SimplifyPolygons(paths, outlines_, pftNonZero);
}

// `change` sees stored hundredths, so distances must be multiplied by grain, while angles and
// factors need nothing. Each call rounds again.
template <class F>
Shape Shape::mapped(F change) const {
    Shape result = *this;
    for (auto& outline : result.outlines_)
        for (auto& p : outline) {
            Point q = change(double(p.X), double(p.Y));
            p = IntPoint(cInt(std::llround(q.x)), cInt(std::llround(q.y)));
        }
    return result;
}

Shape Shape::moved(double dx, double dy) const {
    return mapped([&](double x, double y) { return Point{x + dx * grain, y + dy * grain}; });
}

// Around (0, 0), clockwise on paper: (1, 0) turned by 90 lands on (0, 1), which is below.
Shape Shape::turned(double degrees) const {
    double c = std::cos(degrees * pi / 180), s = std::sin(degrees * pi / 180);
    return mapped([&](double x, double y) { return Point{c * x - s * y, s * x + c * y}; });
}

Shape Shape::scaled(double kx, double ky) const {
    return mapped([&](double x, double y) { return Point{x * kx, y * ky}; });
}

Shape Shape::grown(double margin) const {
    // The second number is how far a round corner may stray from a true arc: three hundredths of a
    // unit.
    ClipperOffset offset(2, grain * 0.03);
    offset.AddPaths(outlines_, jtRound, etClosedPolygon);
    Shape result;
    offset.Execute(result.outlines_, margin * grain);
    return result;
}

Shape Shape::combined(ClipType how, const Shape& other) const {
    Clipper clipper;
    clipper.AddPaths(outlines_, ptSubject, true);
    clipper.AddPaths(other.outlines_, ptClip, true);
    Shape result;
    clipper.Execute(how, result.outlines_, pftNonZero, pftNonZero);
    return result;
}

Box Shape::box() const {
    Box box;
    // Without this flag the box would always include (0, 0). A shape with no points gives the zero
    // box, which counts as empty.
    bool first = true;
    for (auto& outline : outlines_)
        for (auto& p : outline) {
            double x = p.X / grain, y = p.Y / grain;
            box = first ? Box{x, y, x, y}
                        : Box{std::min(box.x0, x), std::min(box.y0, y), std::max(box.x1, x), std::max(box.y1, y)};
            first = false;
        }
    return box;
}

std::string Shape::path() const {
    Paths clean;
    CleanPolygons(outlines_, clean, grain * 0.04);
    std::string text;
    char number[64];
    for (auto& outline : clean) {
        // Cleaning can leave fewer than three points, which enclose nothing.
        if (outline.size() < 3) continue;
        char command = 'M';
        for (auto& p : outline) {
            std::snprintf(number, sizeof number, "%c%g %g", command, p.X / grain, p.Y / grain);
            text += number;
            command = 'L';
        }
        text += 'Z';
    }
    return text;
}

Shape smooth(const std::vector<Point>& points, double softness) { return Shape({softened(points, true, softness)}); }

Shape ribbon(const std::vector<Point>& points, double width) {
    ClipperOffset offset(2, grain * 0.03);
    offset.AddPath(toPath(softened(points, false, 0.36)), jtRound, etOpenRound);
    Shape result;
    // The line grows to both sides, hence half the width.
    offset.Execute(result.outlines_, width / 2 * grain);
    return result;
}

Shape polygon(const std::vector<Point>& points) { return Shape({points}); }

Shape rectangle(double x, double y, double w, double h, double radius) {
    // At most half the shorter side, so that the corner arcs don't cross: 40 by 10 with radius 8
    // uses 5.
    radius = std::min({radius, w / 2, h / 2});
    return rectangle(x, y, w, h, Corners{radius, radius, radius, radius});
}

Shape rectangle(double x, double y, double w, double h, Corners r) {
    std::vector<Point> line;
    auto corner = [&](double cx, double cy, double radius, double from) {
        if (radius > 0)
            arc(line, cx, cy, radius, radius, from, from + 90);
        else
            line.push_back({cx, cy});
    };
    // The corners go round clockwise, and each arc ends where the next straight side begins.
    corner(x + r.topLeft, y + r.topLeft, r.topLeft, 180);
    corner(x + w - r.topRight, y + r.topRight, r.topRight, 270);
    corner(x + w - r.bottomRight, y + h - r.bottomRight, r.bottomRight, 0);
    corner(x + r.bottomLeft, y + h - r.bottomLeft, r.bottomLeft, 90);
    return Shape({line});
}

Shape ticket(double x, double y, double w, double h, double bite) {
    std::vector<Point> line;
    // The arcs are centred on the corners themselves and run backwards, so they hollow the
    // rectangle: the first goes from (x, y + bite) to (x + bite, y).
    arc(line, x, y, bite, bite, 90, 0);
    arc(line, x + w, y, bite, bite, 180, 90);
    arc(line, x + w, y + h, bite, bite, 270, 180);
    arc(line, x, y + h, bite, bite, 360, 270);
    return Shape({line});
}

Shape oval(double x, double y, double rx, double ry) {
    std::vector<Point> line;
    arc(line, x, y, rx, ry, 0, 360);
    return Shape({line});
}

Shape hoop(double x, double y, double outer, double inner) { return disc(x, y, outer) - disc(x, y, inner); }

Shape star(double x, double y, double outer, double inner, int points, double turn) {
    std::vector<Point> line;
    for (int i = 0; i < points * 2; i++) {
        // Tips and hollows alternate: five points make ten corners, 36 degrees apart, and a turn
        // of -90 puts the first tip on top.
        double a = (turn + i * 180. / points) * pi / 180, r = i % 2 ? inner : outer;
        line.push_back({x + std::cos(a) * r, y + std::sin(a) * r});
    }
    return Shape({line});
}

Shape sparkle(double x, double y, double size, double waist) {
    double c = size * waist, wide = size * 0.78;
    std::vector<Point> line{{x, y - size}};
    bend(line, {x + c, y - c}, {x + wide, y});
    bend(line, {x + c, y + c}, {x, y + size});
    bend(line, {x - c, y + c}, {x - wide, y});
    bend(line, {x - c, y - c}, {x, y - size});
    return Shape({line});
}

Shape lock(double x0, double y0, double x1, double y1, double width, double bend, double belly) {
    constexpr int steps = 20;
    double length = std::hypot(x1 - x0, y1 - y0);
    // The handle sits beside the middle at right angles to the root-tip line, so the two ends must
    // differ. For a lock that points up, a positive bend leans right: from (0, 0) to (0, -68) with
    // bend 6 the handle is (6, -34).
    double cx = (x0 + x1) / 2 - (y1 - y0) / length * bend, cy = (y0 + y1) / 2 + (x1 - x0) / length * bend;
    std::vector<Point> there, back;
    for (int i = 0; i <= steps; i++) {
        double t = double(i) / steps, u = 1 - t;
        double x = u * u * x0 + 2 * u * t * cx + t * t * x1, y = u * u * y0 + 2 * u * t * cy + t * t * y1;
        double dx = u * (cx - x0) + t * (x1 - cx), dy = u * (cy - y0) + t * (y1 - cy), l = std::hypot(dx, dy);
        // Half the width at the root, the full width at the belly, nothing at the tip. The max
        // keeps a cosine that rounds just below zero from turning the power into NaN.
        double fat = t < belly ? std::sqrt(1 - std::pow((belly - t) / belly, 2) * 0.75)
                               : std::pow(std::max(0., std::cos((t - belly) / (1 - belly) * pi / 2)), 0.8);
        double half = width / 2 * fat / (l > 0 ? l : 1);
        there.push_back({x - dy * half, y + dx * half});
        back.push_back({x + dy * half, y - dx * half});
    }
    // One side runs from root to tip, the other is added backwards, which closes a single outline.
    there.insert(there.end(), back.rbegin(), back.rend());
    return Shape({there});
}

}  // namespace art
