/*
 * Builds a puppet clip by clip from drawings that appear, move and vanish, and draws the pictures
 * of magic that several effects share. Calling clip() opens a clip; carrier(), show(), burst() and
 * scatter() then write to the one opened last, so a clip must exist before them. The last two only
 * work out keys and hand them to show(), which gives the picture a bone, a part and the keys of
 * its opacity. The free functions return plain drawings and touch no puppet.
 */
#include "effect.h"

#include <numbers>

namespace art {

Effect::Effect(const std::string& name, const std::string& page, double size, double sharp)
    : puppet_{.name = name, .page = page, .size = size, .sharp = sharp, .bones = {{"root"}}} {}

void Effect::clip(const std::string& name, double length, const std::vector<engine::EventKey>& events) {
    puppet_.clips.push_back({.name = name, .length = length, .events = events});
}

// The qualifier is needed: inside the class the plain name finds this method and not the free
// function. A clip must have been told before.
void Effect::alias(const std::string& name) { art::alias(puppet_, puppet_.clips.back().name, name); }

std::string Effect::carrier(const std::vector<Key>& keys, const Point& at, const std::string& on) {
    // The root is there from the start, so the first piece is "piece1". All clips share one list
    // of bones that only grows, so a name never comes twice.
    const std::string name = "piece" + std::to_string(puppet_.bones.size());
    // A copy, because push_back may move the bones in memory. Bones keep their place from the
    // origin and not from the parent, so the parent's place is added to `at`.
    const Bone parent = puppet_.bone(on);
    puppet_.bones.push_back({name, on, parent.x + at.x, parent.y + at.y});
    puppet_.clips.back().tracks.push_back({name, keys});
    return name;
}

std::string Effect::show(const Drawing& drawing, const std::vector<Key>& keys, const Showing& how) {
    const std::string name = carrier(keys, how.at, how.on);
    puppet_.parts.push_back({name, name, drawing, "", false, how.coarse, skin_});

    // Opacity jumps from key to key, so a fade is a flight of small steps.
    constexpr int steps = 6;
    // The first and last key bound the time in which the picture is seen, so `keys` must not be
    // empty and must be in order of time. The fades are parts of this length.
    const double from = keys.front().time, to = keys.back().time, length = to - from;
    engine::SlotTrack seen{name};
    for (int i = 0; i < steps && how.fadeIn > 0; i++)
        seen.keys.push_back({float(from + length * how.fadeIn * i / steps), (i + 1.f) / (steps + 1), name});
    seen.keys.push_back({float(from + length * how.fadeIn), 1, name});
    // Steps down from 6/7 to 1/7. Keys from 0 to 0.6 with a fadeOut of 0.4 give steps at 0.36,
    // 0.40 and so on to 0.56. If fadeIn and fadeOut came to more than 1, these keys would start
    // before the full one above.
    for (int i = steps; i > 0 && how.fadeOut > 0; i--)
        seen.keys.push_back({float(to - length * how.fadeOut * i / steps), float(i) / (steps + 1), name});
    seen.keys.push_back({float(to), 1, ""});
    puppet_.clips.back().slots.push_back(seen);
    return name;
}

void Effect::burst(const Drawing& drawing, double start, double stays, double size, const Showing& how, double turn) {
    // With a size of 1 and 0.24 to stay, it starts at 0.35, is full after 0.072 and drifts on to
    // 1.14 by 0.24.
    show(drawing,
         {slowEnd(sized(start, size * 0.35)), straight(sized(start + stays * 0.3, size, turn * 0.6)),
          sized(start + stays, size * 1.14, turn)},
         how);
}

void Effect::scatter(const std::vector<Drawing>& pieces, int count, const Spray& s) {
    for (int i = 0; i < count; i++) {
        // Each piece takes the middle of its own slice of the spread, so on a full circle the
        // first and last do not meet: four pieces around -90 go to -225, -135, -45 and 45. The
        // remainder of i * 37 gives 0, 7, 4, 1, 8 and so on, which mixes the distances between 0.6
        // and 1.14 of the reach, the same way on every run.
        const double angle = (s.lean + s.spread * ((i + 0.5) / count - 0.5)) * std::numbers::pi / 180,
                     far = s.reach * (0.6 + i * 37 % 10 * 0.06), x = std::cos(angle) * far, y = std::sin(angle) * far,
                     spin = i % 2 ? 1 : -1;
        show(pieces[size_t(i) % pieces.size()],
             {slowEnd(sized(s.start, 0.4)), slowStart(sized(s.start + s.lasts * 0.45, 1.1, spin * 150, x, y)),
              sized(s.start + s.lasts, 0.5, spin * 300, x * 1.2, y + s.fall)},
             {.at = s.at, .fadeOut = 0.3});
    }
}

Drawing glow(const Ink& ink, double radius, double strength) {
    return fill(disc(0, 0, radius), outwards({{0, bright(ink), strength}, {0.45, ink, strength * 0.5}, {1, ink, 0}}));
}

Drawing explosion(const Magic& m, int points) {
    return fill(star(0, 0, 190, 96, points, 10), m.deep, 0.95) + fill(star(0, 0, 146, 76, points, 26), m.main) +
           fill(star(0, 0, 92, 50, points, 8), m.pale) + fill(star(0, 0, 48, 26, points, 20), m.core);
}

Drawing groundRing(const Ink& ink, double r) {
    // The hole sits a little high, so the near side is thicker than the far one: 0.07 of the
    // radius against 0.05.
    return fill(oval(0, 0, r, r * 0.24) - oval(0, -r * 0.01, r * 0.87, r * 0.18), ink);
}

Drawing seal(const Magic& m, double r) {
    // Drawn as a full circle and only pressed flat at the end. The twelve sparkles reach from 0.73
    // to 0.91 of the radius and so fit between the two hoops.
    Shape lines = hoop(0, 0, r, r * 0.93) | hoop(0, 0, r * 0.72, r * 0.68) | edge(star(0, 0, r * 0.7, r * 0.4, 6), 7);
    for (int i = 0; i < 12; i++) lines |= sparkle(r * 0.82, 0, r * 0.09, 0.3).turned(i * 30);
    return (fill(disc(0, 0, r), m.main, 0.45) + fill(lines.moved(0, 12), m.deep) + fill(lines, m.pale)).scaled(1, 0.27);
}

Drawing pillar(const Magic& m, double width, double height) {
    auto sheet = [&](double part, const Ink& ink, double opacity) {
        const double w = width * part / 2;
        return fill(rectangle(-w, -height, w * 2, height) | oval(0, 0, w, w * 0.26),
                    downwards({{0, ink, 0}, {0.45, ink, opacity * 0.8}, {1, ink, opacity}}));
    };
    return sheet(1, m.deep, 0.7) + sheet(0.8, m.main, 0.8) + sheet(0.52, m.pale, 0.9) + sheet(0.22, m.core, 1);
}

Drawing crescent(const Magic& m, double r) {
    // The disc that is cut away reaches past the left side, so only the right is left. In the
    // first sheet the cut ends at 0.66 of the radius, which leaves 0.34 at the thickest place. The
    // top fades out, so the blade seems to have come from there.
    auto sheet = [&](double size, double away, double hollow, const Ink& ink) {
        return fill(disc(0, 0, r * size) - disc(-r * away, -r * 0.04, r * hollow),
                    downwards({{0, ink, 0}, {0.38, ink, 0.95}, {1, ink}}));
    };
    return sheet(1, 0.44, 1.1, m.deep) + sheet(0.96, 0.38, 1.08, m.main) + sheet(0.92, 0.3, 1.05, m.core) +
           sheet(0.62, 0.2, 0.74, m.pale);
}

Drawing streak(const Magic& m, double length, double width) {
    // Inner sheets are narrower and shorter, and their tips are set back, so the darker ink shows
    // around them. At a width of 110 the innermost tip lies about 27 behind zero.
    auto sheet = [&](double part, const Ink& ink) {
        const double tip = -(1 - part) * width * 0.4, w = width * part / 2;
        return fill(smooth({{tip, 0, true},
                            {tip - width * 0.9, w},
                            {-length * (0.4 + part * 0.6), 0, true},
                            {tip - width * 0.9, -w}},
                           0.2),
                    sideways({{0, ink, 0}, {0.6, ink, 0.92}, {1, ink}}));
    };
    return sheet(1, m.deep) + sheet(0.72, m.main) + sheet(0.38, m.core);
}

Drawing lightning(const Magic& m, double height) {
    const Shape bolt = polygon({{-6, -100},
                                {16, -100},
                                {3, -66},
                                {14, -68},
                                {1, -34},
                                {9, -36},
                                {0, 0},
                                {1, -27},
                                {-9, -25},
                                {0, -58},
                                {-13, -55}})
                           .scaled(height / 130, height / 100);
    // The bolt is grown after it has been scaled, so its rims keep the same thickness at every
    // height.
    return fill(bolt.grown(12), m.main, 0.4) + fill(bolt.grown(4), m.pale) + fill(bolt.grown(-3), m.core);
}

std::vector<Drawing> sparkles(const Magic& m) {
    return {fill(sparkle(0, 0, 26, 0.24), m.main) + fill(sparkle(0, 0, 17, 0.2), m.core),
            fill(polygon({{-13, 0}, {0, -8}, {18, 0}, {0, 8}}), m.deep), fill(sparkle(0, 0, 18, 0.22), m.pale)};
}

}  // namespace art
