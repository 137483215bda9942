/*
 * Builds drawings as SVG text together with the box they cover. fill turns a shape into a path,
 * and lit and inlay stack several fills to suggest light from the upper left. SVG paints in the
 * order of the text, so adding a drawing puts it on top. Gradients travel inside the text of the
 * part that uses them, which lets drawings be copied and joined without a common list.
 */
#include "drawing.h"

#include <numbers>

namespace art {

namespace {
// Five significant digits: 12.34567 becomes "12.346". snprintf follows the C locale, which has to
// use a point for SVG.
std::string number(double value) {
    char text[32];
    std::snprintf(text, sizeof text, "%.5g", value);
    return text;
}

/// Gradients are named by what they are, so that equal ones share a name and different ones never do.
std::string nameOf(const std::string& text) {
    uint64_t hash = 14695981039346656037u;
    for (unsigned char c : text) hash = (hash ^ c) * 1099511628211u;
    // Room for "g", 16 hex digits and the closing zero, 18 in all. The letter is needed because an
    // XML id may not begin with a digit.
    char name[20];
    std::snprintf(name, sizeof name, "g%016llx", static_cast<unsigned long long>(hash));
    return name;
}

Paint named(const char* kind, const std::string& where, const std::vector<Stop>& stops) {
    std::string text = where + ">";
    for (auto& stop : stops)
        text += "<stop offset=\"" + number(stop.at) + "\" stop-color=\"#" + stop.ink.toHex() + "\" stop-opacity=\"" +
                number(stop.opacity) + "\"/>";
    // The name is made from the kind, the position and the stops, everything but the id itself.
    // Using a gradient twice therefore repeats the same definition under the same id.
    std::string name = nameOf(kind + text);
    Paint paint;
    paint.fill = "url(#" + name + ")";
    paint.gradient = std::string("<") + kind + " id=\"" + name + "\" " + text + "</" + kind + ">";
    return paint;
}
std::string percent(const char* name, double value) { return std::string(name) + "=\"" + number(value * 100) + "%\" "; }
}  // namespace

Ink dark(const Ink& ink, double depth) { return blend(ink, "#2B1B52", depth); }

// The weights add up to 1, so with channels from 0 to 1 the brightness has that range too.
// "#8A4B32" comes to about 0.36 and glows amber, "#4FA9EE" to about 0.59 and gets cream.
Ink rimOf(const Ink& ink) {
    float brightness = ink.r * 0.3f + ink.g * 0.59f + ink.b * 0.11f;
    return brightness < 0.5f ? blend(ink, "#FFC069", 0.72) : blend(ink, "#FFF6DC", 0.75);
}

Paint::Paint(const Ink& ink) : fill("#" + ink.toHex()) {}

Paint gradient(const std::vector<Stop>& stops, double x0, double y0, double x1, double y1) {
    return named("linearGradient", percent("x1", x0) + percent("y1", y0) + percent("x2", x1) + percent("y2", y1),
                 stops);
}
// The radius is half the shape's box, so the last stop is reached at the middle of its sides;
// corners beyond keep that last colour.
Paint outwards(const std::vector<Stop>& stops) {
    return named("radialGradient", percent("cx", 0.5) + percent("cy", 0.5) + percent("r", 0.5), stops);
}

Drawing& Drawing::operator+=(const Drawing& over) {
    svg += over.svg;
    box = box.with(over.box);
    return *this;
}

// The new box encloses the four moved corners of the old one, so it may be larger than the paint:
// a square from -10 to 10 turned by 45 degrees gives about -14.1 to 14.1. The first corner
// replaces the default box, which thus never counts.
Drawing Drawing::transformed(double a, double b, double c, double d, double x, double y) const {
    Drawing result;
    result.svg = "<g transform=\"matrix(";
    for (double value : {a, b, c, d, x, y}) result.svg += number(value) + " ";
    result.svg += ")\">" + svg + "</g>";
    bool first = true;
    for (double px : {box.x0, box.x1})
        for (double py : {box.y0, box.y1}) {
            double qx = a * px + c * py + x, qy = b * px + d * py + y;
            Box& r = result.box;
            r = first ? Box{qx, qy, qx, qy}
                      : Box{std::min(r.x0, qx), std::min(r.y0, qy), std::max(r.x1, qx), std::max(r.y1, qy)};
            first = false;
        }
    return result;
}

Drawing Drawing::moved(double dx, double dy) const { return transformed(1, 0, 0, 1, dx, dy); }
Drawing Drawing::scaled(double kx, double ky) const { return transformed(kx, 0, 0, ky, 0, 0); }
// Turns around zero, not around the drawing's middle, so order matters: moved(10, 0).turned(90)
// ends at (0, 10).
Drawing Drawing::turned(double degrees) const {
    double a = degrees * std::numbers::pi / 180;
    return transformed(std::cos(a), std::sin(a), -std::sin(a), std::cos(a), 0, 0);
}
// The opacity belongs to the group, so overlapping parts fade as one and do not show through each
// other.
Drawing Drawing::faded(double opacity) const { return {"<g opacity=\"" + number(opacity) + "\">" + svg + "</g>", box}; }

Drawing fill(const Shape& shape, const Paint& paint, double opacity) {
    std::string path = shape.path();
    // Subtracting shapes may leave nothing, as in lit; the result is then an empty drawing instead
    // of an empty path.
    if (path.empty()) return {};
    std::string fade = opacity < 1 ? " opacity=\"" + number(opacity) + "\"" : "";
    return {paint.gradient + "<path d=\"" + path + "\" fill=\"" + paint.fill + "\"" + fade + "/>", shape.box()};
}

// On a rectangle the default light leaves a shade 7 wide on the right and 8 high at the bottom,
// and a rim 2.2 wide on the left and 2.6 high at the top. The rim is laid last and covers the
// shade where they meet. A shift of zero skips its step.
Drawing lit(const Shape& shape, const Ink& ink, const Light& light) {
    Drawing part = fill(shape, ink);
    if (light.shade)
        part += fill((shape - shape.moved(-light.shade.x, -light.shade.y)).cleaned(light.clean),
                     light.shadeInk.value_or(dark(ink, light.depth)));
    if (light.rim) part += fill((shape - shape.moved(light.rim.x, light.rim.y)).cleaned(0.25), rimOf(ink));
    return part;
}

Drawing inlay(const Shape& shape, const Shape& band, const Ink& ink, const Light& light) {
    Shape inside = shape & band;
    Drawing part = fill(inside, ink);
    // The shade is taken from the whole shape and only then cut to the band, so it continues the
    // shade of the part below if both use the same light. The band gets no rim.
    if (light.shade)
        part += fill(((shape - shape.moved(-light.shade.x, -light.shade.y)) & inside).cleaned(0.4),
                     light.shadeInk.value_or(dark(ink, light.depth)));
    return part;
}

}  // namespace art
