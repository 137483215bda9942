/*
 * Paints a background, then the web, then the polygon of the values, so that each layer covers the
 * one before. Everything is built from triangles around the centre, with corner() turning a
 * value's index and size into a point. With no values nothing is drawn.
 */
#include "growth/radar_chart.h"

#include "engine/base/angle.h"
#include "engine/draw/painter.h"
#include "engine/draw/sprites.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"

using namespace engine;

COMPONENT(RadarChart);

void RadarChart::settings(Settings& s) {
    s("colour", colour_);
    s("first-angle", firstAngle_);
}

Vec2 RadarChart::corner(size_t index, float distance) const {
    // Falling angles run clockwise: with five values and a first angle of 90, the second spoke
    // lies at 18. An index equal to the number of values comes round to the first spoke, which
    // closes the ring.
    const float angle = firstAngle_ - 360.f * float(index) / float(values.size());
    // A distance of 1 is half the width; the height isn't considered, so the box should be square.
    return directionOf(angle) * (distance * node().size().x / 2);
}

static void triangle(Painter& painter, Vec2 a, Vec2 b, Vec2 c, Colour colour) {
    static const Sprite& white = sprite("ui/white");
    // All corners take the middle of a white sprite, which gives a plain colour.
    const MeshCorner corners[] = {{a, colour, {0.5f, 0.5f}}, {b, colour, {0.5f, 0.5f}}, {c, colour, {0.5f, 0.5f}}};
    constexpr int order[] = {0, 1, 2};
    painter.mesh(white, corners, order);
}

static void line(Painter& painter, Vec2 from, Vec2 to, float width, Colour colour) {
    const Vec2 way = to - from;
    const float length = std::hypot(way.x, way.y);
    // Two neighbouring values of 0 give a line without length, and the division below would fail.
    if (length == 0) return;
    const Vec2 side = Vec2{-way.y, way.x} * (width / 2 / length);
    triangle(painter, from - side, from + side, to + side, colour);
    triangle(painter, from - side, to + side, to - side, colour);
}

void RadarChart::onDraw(Painter& painter) {
    const Colour back{0.05f, 0.08f, 0.2f, 0.7f}, web{0.7f, 0.75f, 0.9f, 0.35f};
    const Colour area{colour_.r, colour_.g, colour_.b, 0.5f};
    for (size_t i = 0; i < values.size(); i++) triangle(painter, {}, corner(i, 1), corner(i + 1, 1), back);
    for (size_t i = 0; i < values.size(); i++) {
        line(painter, {}, corner(i, 1), 2, web);
        for (float ring : {0.33f, 0.66f, 1.f}) line(painter, corner(i, ring), corner(i + 1, ring), 2.5f, web);
    }
    for (size_t i = 0; i < values.size(); i++) {
        // Only the value needs the wrap to the first entry, since corner() comes round by itself.
        const Vec2 from = corner(i, values[i]), to = corner(i + 1, values[(i + 1) % values.size()]);
        triangle(painter, {}, from, to, area);
        line(painter, from, to, 5, colour_);
    }
}
