/*
 * Reads a curve from text and evaluates it between its points. Parsing keeps the points in order
 * of time, and the search in at() relies on that.
 */
#include "engine/base/curve.h"

#include <charconv>

namespace engine {

bool Curve::parse(std::string_view text, Curve& out) {
    Curve curve;
    const char *at = text.data(), *end = at + text.size();
    while (at < end) {
        Point p;
        auto time = std::from_chars(at, end, p.time);
        if (time.ec != std::errc{} || time.ptr == end || *time.ptr != ':') return false;
        auto value = std::from_chars(time.ptr + 1, end, p.value);
        // Two points may share a time, which makes a jump, but time may not run backwards.
        if (value.ec != std::errc{} || (!curve.points_.empty() && p.time < curve.points_.back().time)) return false;
        curve.points_.push_back(p);
        for (at = value.ptr; at < end && *at == ' '; at++) {
        }
    }
    if (curve.points_.empty()) return false;
    // Assigned only after the whole text was read, so a failed parse leaves the old curve in
    // place.
    out = std::move(curve);
    return true;
}

float Curve::at(float time) const {
    if (points_.empty()) return 1;
    // The first point strictly later than the time, so the division below is not by zero. For "0:1
    // 0.5:1.2 1:1" at 0.25, the eased half-way mark is 0.5 and the result 1.1.
    auto next = std::find_if(points_.begin(), points_.end(), [&](const Point& p) { return p.time > time; });
    if (next == points_.begin()) return next->value;
    if (next == points_.end()) return points_.back().value;
    const Point &a = next[-1], &b = *next;
    return a.value + (b.value - a.value) * soft((time - a.time) / (b.time - a.time));
}

}  // namespace engine
