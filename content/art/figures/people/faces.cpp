/*
 * Turns a mood into pictures of a face. A table pairs a mood's name with one choice each for eyes,
 * brows, mouth and extra, and four functions draw these choices. They take the same Features for
 * places, sizes and inks, keep no state and don't call one another, so the caller decides how the
 * results are layered. Coordinates are the head's, with y growing downwards: what lies higher has
 * the smaller y. Tilt and shaking are just stored in the table; nothing here moves the head.
 */
#include "faces.h"

namespace art {

// clang-format off
const std::vector<Mood> moods = {
    {"normal"},
    {"sad",       Mood::wet,    Mood::worried, Mood::frown,    Mood::tear,    7},
    {"annoyed",   Mood::tired,  Mood::stern,   Mood::pout,     Mood::anger,   -5},
    {"shy",       Mood::tired,  Mood::worried, Mood::wavy,     Mood::glow,    8},
    {"sleepy",    Mood::tired,  Mood::raised,  Mood::round,    Mood::nothing, 6},
    {"surprised", Mood::wide,   Mood::raised,  Mood::round,    Mood::nothing, -9},
    {"serious",   Mood::open,   Mood::stern,   Mood::line,     Mood::nothing, 2},
    {"serious_2", Mood::tired,  Mood::stern,   Mood::line,     Mood::gloom,   6},
    {"angry",     Mood::open,   Mood::stern,   Mood::teeth,    Mood::anger,   5, true},
    {"asleep",    Mood::calm,   Mood::even,    Mood::round,    Mood::sleep,   11},
    {"excited",   Mood::starry, Mood::raised,  Mood::laughing, Mood::shine,   -6, true},
    {"absurd",    Mood::blank,  Mood::crooked, Mood::wavy,     Mood::sweat,   -4},
    {"laugh",     Mood::merry,  Mood::raised,  Mood::laughing, Mood::nothing, -5},
    {"laugh_2",   Mood::tight,  Mood::raised,  Mood::laughing, Mood::tear,    -8, true},
    {"shouting",  Mood::open,   Mood::stern,   Mood::shouting, Mood::nothing, -7, true},
    {"strained",  Mood::tight,  Mood::worried, Mood::teeth,    Mood::sweat,   5, true},
    {"sorry",     Mood::calm,   Mood::worried, Mood::wavy,     Mood::sweat,   10},
};
// clang-format on

namespace {
/// A large eye: lashes, iris with light falling through it, two reflections.
Drawing openEye(const Features& f, const Point& at, double k, double open = 1) {
    // Both sizes shrink with k, but the lash line below keeps its 3.4, so the far eye's lashes
    // look no thinner. With a high of 11 and k = 1, h is 11.55.
    const double w = f.wide * k * 1.08, h = f.high * k * 1.05;
    Shape ball = oval(at.x, at.y, w, h);
    // `open` is the share of the height left showing, counted from the bottom: the lid's edge is
    // at h * (1 - 2 * open) from the middle, so -h for 1 and +h for 0. The tired 0.56 puts it 0.12
    // h above the middle. The rectangle reaches far below the oval, so the cut takes off the top
    // alone.
    if (open < 1) ball = ball & rectangle(at.x - w * 2, at.y + h * (1 - 2 * open), w * 4, h * 3);
    // The ball is already cut here, so the iris ends under a lowered lid too. Shrinking the ball
    // first keeps a rim of ink around the iris.
    Shape iris = oval(at.x + w * 0.05, at.y + h * 0.4, w * 0.76, h * 0.52) & ball.grown(-w * 0.14);
    const double top = open < 1 ? at.y + h * (1 - 2 * open) : at.y - h * 0.72;
    // Both reflections are cut with the ball, or the upper one would shine on top of a lowered
    // lid.
    Drawing eye = fill(ball, ink) + fill(iris, downwards(dark(f.iris, 0.3), blend(f.iris, "#FFE9FF", 0.25))) +
                  fill(disc(at.x - w * 0.3, at.y - h * 0.36, w * 0.38) & ball, "#FFFDF4") +
                  fill(disc(at.x + w * 0.36, at.y + h * 0.42, w * 0.17) & ball, "#FFFDF4", 0.9);
    // A lowered lid is a nearly flat line along the cut that sticks out at both ends; on an open
    // eye the line is shorter and arches, its ends 5 and 3 lower than `top` and its middle 2.6
    // higher.
    const double lid = open < 1 ? w * 1.16 : w * 0.94;
    return eye + fill(ribbon({{at.x - lid, top + (open < 1 ? 1 : 5)},
                              {at.x - w * 0.2, top - (open < 1 ? 0 : 2.6)},
                              {at.x + lid, top + (open < 1 ? 0 : 3)}},
                             3.4),
                      ink);
}

// Runs `eye` for the near and the far eye. k makes the far one smaller, so whatever `eye` draws
// has to scale its sizes by k itself.
Drawing both(const Features& f, const std::function<Drawing(const Point&, double)>& eye) {
    return eye(f.near, 1) + eye(f.far, 0.88);
}

// The ends lie 0.4 of the rise below `at` and the middle 0.6 above it, so a positive rise bulges
// upwards and a negative one sags. A rise of 12 gives ends at +4.8 and a middle at -7.2.
Drawing arch(const Point& at, double w, double rise) {
    return fill(ribbon({{at.x - w, at.y + rise * 0.4}, {at.x, at.y - rise * 0.6}, {at.x + w, at.y + rise * 0.4}}, 4),
                ink);
}
}  // namespace

// The choice is made inside the callback, so a case draws a single eye around `at`, and `both`
// makes the pair. Mood::open has no case of its own and ends in the default.
Drawing eyesOf(const Features& f, Mood::Eyes eyes) {
    const double w = f.wide * 1.2;
    return both(f, [&](const Point& at, double k) -> Drawing {
        switch (eyes) {
            case Mood::calm: return arch({at.x, at.y + 3}, w * k, -9 * k);
            case Mood::merry: return arch({at.x, at.y + 1}, w * k, 12 * k);
            case Mood::tired: return openEye(f, at, k, 0.56);
            case Mood::wide: {
                Shape ball = oval(at.x, at.y, f.wide * k * 1.34, f.high * k * 1.24);
                return fill(ball.grown(1.8), ink) + fill(ball, "#FFFDF4") +
                       fill(oval(at.x + 1, at.y + 1, f.wide * k * 0.62, f.high * k * 0.58), ink) +
                       fill(disc(at.x - 1.4, at.y - 2.4, 2 * k), "#FFFFFF");
            }
            case Mood::tight: {
                // The tips point at each other, as in > <. The far eye isn't left of itself and
                // gets -1, the near one gets 1; this needs near.x to be smaller than far.x.
                const double side = at.x < f.far.x ? 1 : -1;
                return fill(ribbon({{at.x - side * w * k, at.y - 7 * k},
                                    {at.x + side * w * k * 0.8, at.y, true},
                                    {at.x - side * w * k, at.y + 7 * k}},
                                   4),
                            ink);
            }
            case Mood::wet:
                return openEye(f, at, k) + fill(ribbon({{at.x - f.wide * k, at.y + f.high * k * 0.92},
                                                        {at.x, at.y + f.high * k * 1.1},
                                                        {at.x + f.wide * k, at.y + f.high * k * 0.9}},
                                                       4.6),
                                                "#BFEFFF");
            case Mood::starry:
                return fill(oval(at.x, at.y, f.wide * k * 1.24, f.high * k * 1.12), ink) +
                       fill(sparkle(at.x, at.y, f.high * k * 0.95, 0.3), "#FFE28A");
            case Mood::blank:
                return fill(oval(at.x, at.y, f.wide * k * 1.2, f.high * k * 1.06).grown(1.6), ink) +
                       fill(oval(at.x, at.y, f.wide * k * 1.2, f.high * k * 1.06), "#FFFDF4") +
                       fill(disc(at.x + 1, at.y, 2.2), ink);
            default: return openEye(f, at, k);
        }
    });
}

Drawing browsOf(const Features& f, Mood::Brows brows) {
    // Rows follow the order of Mood::Brows, which is the index, so a new kind needs a row at the
    // same place. Columns are near lift, near turn, far lift, far turn, and a negative lift goes
    // up: raised puts a near brow at -38 - 18 - 6 = -62, stern at -52.
    const std::array<std::array<double, 4>, 5> ways{{{0, 4, 0, -4},
                                                     {-6, -6, -6, 6},
                                                     {4, 18, 4, -20},
                                                     {-3, -18, -3, 18},
                                                     {-9, -12, 5, -4}}};  // lift and turn of each
    const auto& way = ways[brows];
    return brow(f.near.x - 1, f.near.y - f.above + way[0], f.wide * 2.3, way[1], f.brow, f.thick) +
           brow(f.far.x + 1, f.far.y - f.above + way[2], f.wide * 1.9, way[3], f.brow, f.thick);
}

Drawing mouthOf(const Features& f, Mood::Mouth mouth) {
    const double x = f.mouth.x, y = f.mouth.y, w = f.smile;
    const Ink lips = "#9A4238", inside = "#8E2F3A", tongue = "#F0837A";
    // A beard hides the closed mouths, the plain smile among them; the four that open are still
    // drawn.
    if (f.bearded && mouth != Mood::laughing && mouth != Mood::shouting && mouth != Mood::round && mouth != Mood::teeth)
        return {};
    switch (mouth) {
        case Mood::line: return fill(ribbon({{x - w * 0.9, y + 1}, {x + w, y}}, 3.4), lips);
        case Mood::frown:
            return fill(ribbon({{x - w, y + w * 0.5}, {x, y - w * 0.1}, {x + w, y + w * 0.4}}, 3.4), lips);
        case Mood::pout:
            return fill(
                ribbon({{x - w * 0.6, y + w * 0.4}, {x - w * 0.1, y - w * 0.1}, {x + w * 0.7, y + w * 0.5}}, 3.6),
                lips);
        case Mood::wavy:
            return fill(ribbon({{x - w * 1.2, y + 1},
                                {x - w * 0.6, y - 2.4},
                                {x, y + 1.8},
                                {x + w * 0.6, y - 2.4},
                                {x + w * 1.2, y + 1}},
                               3.2),
                        lips);
        case Mood::round:
            return fill(oval(x, y + 2, w * 0.62, w * 0.8), inside) +
                   fill(oval(x, y + w * 0.5 + 1, w * 0.36, w * 0.3), tongue);
        case Mood::teeth: {
            Shape open = smooth({{x - w * 1.3, y - 2},
                                 {x, y - 4},
                                 {x + w * 1.3, y - 3},
                                 {x + w * 1.2, y + w * 0.8},
                                 {x, y + w * 0.95},
                                 {x - w * 1.2, y + w * 0.8}});
            // The dark shape is 2.2 larger all round than the white one and shows as the lips'
            // edge. The faint line parts the upper teeth from the lower.
            return fill(open.grown(1.4), inside) + fill(open.grown(-0.8), "#FFFDF4") +
                   fill(ribbon({{x - w, y + w * 0.18}, {x + w, y + w * 0.12}}, 1.6), inside, 0.6);
        }
        case Mood::laughing:
        case Mood::shouting: {
            // A shout opens further both ways. With w = 6.5 it reaches from y - 3.25 to y + 14.95
            // in the middle, a laugh from y - 0.65 to y + 11.7.
            const double deep = mouth == Mood::shouting ? 2.3 : 1.8,
                         top = mouth == Mood::shouting ? -w * 0.5 : -w * 0.1;
            Shape open = smooth({{x - w * 1.35, y - 2 + (mouth == Mood::shouting ? top : 0), mouth == Mood::laughing},
                                 {x, y + top},
                                 {x + w * 1.35, y - 3 + (mouth == Mood::shouting ? top : 0), mouth == Mood::laughing},
                                 {x + w * 0.95, y + w * deep * 0.66},
                                 {x, y + w * deep},
                                 {x - w * 0.95, y + w * deep * 0.68}});
            // Teeth and tongue are larger than the opening and are cut to it. The teeth end at
            // 0.22 w below y, whatever the depth of the mouth.
            return fill(open, inside) +
                   fill(open & rectangle(x - w * 2, y - w * 2, w * 4, w * 2 + w * 0.22), "#FFFDF4") +
                   fill(oval(x, y + w * deep * 0.8, w * 0.8, w * 0.5) & open, tongue);
        }
        default: return art::smile(x, y, w);
    }
}

Drawing extraOf(const Features& f, Mood::Extra extra) {
    // Sweat and the sign of anger hang here, behind the near eye, whatever the features; glow and
    // tears follow the eyes instead.
    const Point side{-34, -92};
    auto drop = [](double x, double y, double k) {
        Shape drop = smooth({{x, y - 15 * k, true}, {x + 8 * k, y}, {x, y + 8 * k}, {x - 8 * k, y}});
        return lit(drop, "#A9E4FF", {.shade = {2.4, 3}, .shadeInk = Ink("#5FB4E8")}) +
               fill(oval(x - 2.6 * k, y - 1, 2 * k, 3 * k), "#FFFFFF");
    };
    switch (extra) {
        case Mood::glow:
            return blush(f.near.x - 14, f.near.y + 18, 15, "#FF5F6B") + blush(f.far.x + 6, f.far.y + 17, 10, "#FF5F6B");
        case Mood::sweat: return drop(side.x, side.y + 12, 1.15);
        case Mood::tear: return drop(f.near.x - 11, f.near.y + 17, 0.7) + drop(f.far.x + 9, f.far.y + 16, 0.56);
        case Mood::anger: {
            Shape mark;
            // The angle is turned around zero four times, and the finished mark is moved to its
            // place afterwards. Moved first, the four would scatter around the head's zero.
            for (int i = 0; i < 4; i++) mark |= ribbon({{4, -15}, {5, -5}, {15, -4}}, 5).turned(i * 90);
            return fill(mark.grown(2.6).moved(side.x, side.y), "#FFF8E6") + fill(mark.moved(side.x, side.y), alert);
        }
        case Mood::sleep: {
            Drawing letters;
            for (auto [x, y, k] : {std::tuple{62., -104., 1.}, {80., -128., 0.7}})
                letters +=
                    fill(ribbon({{-9, -9}, {9, -9, true}, {-9, 9, true}, {9, 9}}, 5).scaled(k).moved(x, y), "#FFF8E6");
            return letters;
        }
        case Mood::shine:
            return fill(sparkle(-40, -112, 17, 0.2) | sparkle(74, -104, 13, 0.2) | sparkle(84, -72, 8, 0.2), "#FFE9A0");
        case Mood::gloom: {
            Drawing lines;
            // The lines hang from the same height and are longest around x = 16: 22.5 at 10 and
            // 22, but 16.5 at -14 and 46.
            for (double x : {-14., -2., 10., 22., 34., 46.})
                lines += fill(rectangle(x, -84, 3, 24 - std::abs(x - 16) / 4, 1.5), "#4A4A8A", 0.55);
            return lines;
        }
        default: return {};
    }
}

}  // namespace art
