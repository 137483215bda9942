/*
 * Equips the dark army and supplies the pieces its figures have in common. The table shades joins
 * five uniforms with two functions that draw a weapon and a helmet for a grade, and the draw
 * functions of the figures pass it to enlist. Sleeve, coal, coalLine and candle are building
 * blocks placed by the coordinates or the side they are given. shadeBones makes the common
 * skeleton, of which a figure gets a copy and may then change it.
 */
#include "shades.h"

namespace art {

namespace {
Drawing weapon(int grade) {
    // The grade is used as an index before the switch looks at it, so it must be valid for metals.
    // The default branch does not guard against a grade outside the table.
    const Metal& m = metals[grade];
    const Light light{.shade = {6, 7}};
    switch (grade) {
        case 1:  // a large bone
            // The shaft and the two knobs are joined before lighting, so the bone is shaded in one
            // piece.
            return polearm(
                lit(rectangle(-10, -62, 20, 100, 8) | disc(-13, -66, 17) | disc(13, -66, 17), m.blade, light), m, 110);
        case 2:  // a lantern on a hook
            // The glow is drawn before the lantern and fades to 0, so the frame stays crisp on top
            // of it. The light inside comes last.
            return polearm(
                lit(ribbon({{0, 20}, {0, -46}, {-24, -64}, {-44, -50}}, 9), m.blade, smallPart) +
                    fill(disc(-46, -8, 44), outwards({{0, "#9FE8FF", 0.8}, {1, "#9FE8FF", 0}})) +
                    lit(smooth({{-64, -28}, {-46, -42}, {-28, -28}, {-30, 12}, {-62, 12}}), m.mount, smallPart) +
                    fill(disc(-46, -9, 12), "#DFFBFF"),
                m);
        case 3:  // a scythe that has been in the fire
            return polearm(
                lit(smooth({{10, 20, 1}, {-34, 14}, {-86, 44}, {-112, 96, 1}, {-102, 30}, {-64, -22}, {10, -24, 1}}),
                    m.blade, light),
                m, 170);
        // The braces are needed: C++ does not let a jump to a later label pass over an initialised
        // variable in the same scope. The two discs have centres about 27 apart, so the crescent
        // is 56 + 27 - 46, about 37, at its thickest.
        case 4: {  // the waning moon
            Shape moon = disc(0, -26, 56) - disc(24, -38, 46);
            return polearm(lit(moon, m.blade, light) + fill(sparkle(14, -36, 20, 0.2), "#FFFFFF"), m, 160);
        }
        default: {  // all the stars that went out
            Drawing stars =
                lit(smooth({{10, 22, 1}, {-40, 16}, {-96, 50}, {-124, 108, 1}, {-112, 30}, {-70, -30}, {10, -32, 1}}),
                    m.blade, light);
            return polearm(stars + lit(star(8, -8, 34, 15, 5), m.mount, smallPart) +
                               fill(sparkle(-66, 8, 14, 0.2) | sparkle(-98, 44, 10, 0.2), "#FFFFFF"),
                           m, 170);
        }
    }
}

Drawing helmet(int grade) {
    const Metal& m = metals[grade];
    Drawing crest;
    // The cases build nothing but the crest, then leave the switch so that one call to bowl puts
    // it on the common helmet.
    switch (grade) {
        case 1: crest = candle(4, -44, 34, cream, "#FFC46A"); break;
        case 2:
            // The loop draws one side and its mirror image. The break after it belongs to the
            // switch, not to the loop.
            for (double side : {-1., 1.})
                crest += lit(smooth({{side * 22, -36, 1}, {side * 34, -104, 1}, {side * 58, -58}, {side * 46, -14, 1}}),
                             m.mount, middlePart);
            break;
        case 3:
            // The side flames come first, the tall middle one covers their inner edges, and the
            // pale core lies over that.
            crest = lit(lock(-14, -32, -30, -98, 34, 6), "#F0642E", smallPart) +
                    lit(lock(18, -32, 36, -94, 32, -6), "#F0642E", smallPart) +
                    lit(lock(0, -30, 4, -122, 42, 8), "#FF9A3C", smallPart) +
                    fill(lock(0, -34, 3, -84, 20, 4), "#FFE28A");
            break;
        case 4:
            for (double side : {-1., 1.})
                crest += lit(ribbon({{side * 38, -20}, {side * 74, -40}, {side * 78, -84}, {side * 54, -108}}, 17),
                             "#4A4080", smallPart);
            break;
        default:
            // The upper disc is 14 higher, so the sickle is 36 + 14 - 31 = 19 thick at the bottom
            // and open at the top, where the large sparkle sits.
            crest = lit(disc(0, -84, 36) - disc(0, -98, 31), m.mount, smallPart) +
                    fill(sparkle(0, -96, 20, 0.2), "#FFFDF0") +
                    fill(sparkle(-52, -70, 13, 0.2) | sparkle(52, -70, 13, 0.2), m.blade);
    }
    return bowl(m, crest);
}
}  // namespace

// A const at namespace scope is private to its source file unless it is declared extern, so the
// figures depend on the declaration in shades.h. The colours in a row are given by position and
// must keep the order of the fields in Uniform.
const Army shades{.page = "foes-dark",
                  .uniforms = {{"#E9DFF5", "#3B2D6B", "#FFC46A", "#6A4CB0"},
                               {"#DDF5E8", "#1E4A56", "#8DF5B4", "#2F8F8C"},
                               {"#F6E0D2", "#5C1F3E", "#FF9A6A", "#A83A58"},
                               {"#DDE8FB", "#2C3A63", "#9ADBFF", "#5474B8"},
                               {"#FFF0D0", "#51403A", "#FFE28A", "#A8823E"}},
                  .weapon = weapon,
                  .helmet = helmet};

// The hand is drawn before the sleeve, so the torn hem, between 54 and 66, hangs over the palm at
// 62. Crow and ghoul both use it.
Drawing sleeve(const Uniform& u, bool far) {
    const Ink cloth = far ? dark(u.cloth, 0.3) : u.cloth, hand = far ? dark(u.hide, 0.2) : u.hide;
    Drawing fingers;
    for (double x : {-9, 0, 9})
        fingers += lit(lock(x, 62, x * 1.3 - 4, 92, 9, 2, 0.3), hand, {.shade = {2, 2}, .rim = none});
    return fingers + lit(disc(0, 62, 12), hand, {.shade = {4, 4}}) +
           lit(smooth({{-13, -8},
                       {0, -14},
                       {13, -8},
                       {20, 30},
                       {28, 62, 1},
                       {10, 54},
                       {0, 66, 1},
                       {-10, 54},
                       {-24, 60, 1},
                       {-18, 28}}),
               cloth, {.shade = {7, 6}});
}

// The factor k scales the glow and the width of the eye but not its height. At 0.9 the glow has a
// radius of 18, and the eye reaches from x - 9.9 to x + 9.
Drawing coal(double x, double y, double k, const Ink& flame) {
    return fill(disc(x, y, 20 * k), outwards({{0, flame, 0.7}, {1, flame, 0}})) +
           fill(smooth({{x - 11 * k, y - 4, 1}, {x + 2, y - 6}, {x + 10 * k, y + 2, 1}, {x, y + 8}}),
                blend(flame, "#FFFBE8", 0.6));
}
// This stands in for an open eye in the shut parts. It has no scale, so it is 16 long whatever the
// size of the eye it replaces.
Drawing coalLine(double x, double y, const Ink& flame) {
    return fill(ribbon({{x - 8, y}, {x, y + 2}, {x + 8, y}}, 4), flame);
}

Drawing candle(double x, double y, double height, const Ink& wax, const Ink& flame) {
    // The y given is the foot of the candle and up is negative: a foot at -214 and a height of 26
    // put the top at -240. Flame and glow hang on that top and keep their size when the height
    // changes.
    const double top = y - height;
    return lit(rectangle(x - 7, top, 14, height, 4), wax, smallPart) +
           lit(rectangle(x - 8, top - 2, 6, height * 0.5, 3), wax, {.shade = none}) +
           fill(disc(x, top - 16, 26), outwards({{0, flame, 0.6}, {1, flame, 0}})) +
           fill(lock(x, top + 2, x + 1, top - 32, 17, 3), flame) + fill(lock(x, top, x, top - 17, 8), "#FFFBE8");
}

// Head and brow alone differ from figure to figure here. The .brow of 1.1 is one of the measures
// and not the brow point passed on after them.
std::vector<Bone> shadeBones(const Point& head, const Point& brow) {
    return soldierBones({.hip = -92,
                         .shoulder = 40,
                         .armpit = -154,
                         .wrist = -90,
                         .legs = 16,
                         .nearArm = -44,
                         .nearHand = 62,
                         .farArm = 48,
                         .brow = 1.1},
                        head, brow);
}

}  // namespace art
