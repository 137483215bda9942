/*
 * Holds what the thorn figures have in common: weapons and helmets by grade, the colour sets,
 * small ornaments, a vine arm, a root leg and the skeleton. The weapon and helmet functions are
 * private to this file and are reached through the Army constant named thorns, while the ornaments
 * and limbs are called directly by the figures. Ornaments are built around the origin, turned or
 * scaled there, and moved into place last.
 */
#include "thorns.h"

namespace art {

namespace {
Drawing weapon(int grade) {
    // The grade indexes metals before the switch looks at it, so it has to be a valid index there.
    // The default case does not guard against a bad one; it is simply the drawing for grades
    // without a case, 0 among them.
    const Metal& m = metals[grade];
    const Light light{.shade = {6, 7}};
    switch (grade) {
        case 1:  // a branch that still has a leaf
            return polearm(lit(smooth({{-13, 30},
                                       {-20, -16},
                                       {-34, -50},
                                       {-16, -58},
                                       {0, -40},
                                       {10, -84},
                                       {28, -78},
                                       {20, -20},
                                       {13, 30}}),
                               m.shaft, light) +
                               lit(lock(18, -40, 56, -66, 24, 6), "#6FB05A", smallPart),
                           m, 130);
        case 2:  // one long thorn
            return polearm(lit(lock(0, 34, -10, -108, 44, 10, 0.15), m.blade, light) + spike(-16, 12, -70, m.mount) +
                               spike(16, 4, 70, m.mount),
                           m, 160);
        case 3:  // a sickle like a leaf
            return polearm(
                lit(smooth({{8, 18, 1}, {-20, 6}, {-62, 34}, {-92, 74, 1}, {-86, 10}, {-50, -40}, {8, -44, 1}}),
                    m.blade, light) +
                    fill(ribbon({{0, -16}, {-46, -4}, {-78, 38}}, 4), dark(m.blade, 0.25)),
                m);
        // The braces are needed because thorns is declared inside the case, and the jump to
        // default may not skip its initialisation.
        case 4: {  // a rose with a reason
            Drawing thorns;
            // Eight thorns, 45 degrees apart, run from radius 30 to 76. The rose on top reaches 50
            // * 0.92 = 46, so it hides their roots and leaves 30 showing.
            for (int i = 0; i < 8; i++)
                thorns += lit(lock(30, 0, 76, 0, 20, 0, 0.1).turned(i * 45), m.blade, smallPart);
            return polearm(thorns + rose(0.92, "#7A5BE0"), m, 150);
        }
        default: {  // a sunflower, sharpened
            Drawing petals;
            // Even petals are long (90) and blade-coloured, odd ones short (72) and
            // mount-coloured. The count must stay even, or two petals of one kind would meet where
            // the circle closes.
            for (int i = 0; i < 12; i++)
                petals += lit(lock(24, 0, i % 2 ? 72 : 90, 0, 28, 4, 0.4).turned(i * 30), i % 2 ? m.mount : m.blade,
                              smallPart);
            return polearm(petals + lit(disc(0, 0, 32), "#8A4B32", light) + fill(sparkle(0, 0, 24, 0.24), m.blade), m,
                           170);
        }
    }
}

Drawing helmet(int grade) {
    const Metal& m = metals[grade];
    Drawing crest;
    switch (grade) {
        case 1: crest = lit(lock(4, -44, 44, -100, 34, 12, 0.5), "#6FB05A", middlePart); break;
        case 2:
            crest = lit(rectangle(-5, -84, 10, 36, 5).turned(8), m.shaft, smallPart) +
                    lit(lock(10, -78, 46, -82, 18, 6), "#8FB05A", smallPart);
            break;
        case 3: crest = rose(0.62, "#E4537A").moved(0, -58); break;
        case 4:
            // One description serves both antlers: side mirrors each x, so 52 becomes -52 on the
            // left, while y stays as it is.
            for (double side : {-1., 1.})
                crest += lit(ribbon({{side * 30, -26}, {side * 52, -66}, {side * 50, -110}}, 11) |
                                 ribbon({{side * 50, -70}, {side * 84, -94}}, 9) |
                                 ribbon({{side * 52, -90}, {side * 28, -108}}, 8),
                             "#9A7A5E", smallPart);
            break;
        default:
            // For negative odd i the remainder is -1, which still counts as true, so both halves
            // of the fan match. Odd leaves end at -94 and even ones at -94 - 16 = -110.
            for (int i = -3; i <= 3; i++)
                crest += lit(lock(0, -40, 0, -94 - (i % 2 ? 0 : 16), 26, 6, 0.5).turned(i * 21),
                             i % 2 ? "#8FCB6A" : m.mount, smallPart);
    }
    return bowl(m, crest);
}
}  // namespace

// The extern declaration in thorns.h is what makes this constant visible to other files, since
// const alone would keep it local. The order of colours within a row matters, because the drawings
// pick them by field name.
const Army thorns{.page = "foes-thorn",
                  .uniforms = {{"#3F7A5C", "#C93A5E", "#F0DDA8", "#5E9A5A"},
                               {"#4A6C92", "#8A5BD6", "#E8E2FA", "#6FA8B8"},
                               {"#8A7438", "#F0A02E", "#FFF3C8", "#A8B04A"},
                               {"#4C4468", "#F1E4EC", "#F59AB4", "#6E7FA0"},
                               {"#8E4B3E", "#35A79C", "#FFE3A0", "#D08A3A"}},
                  .weapon = weapon,
                  .helmet = helmet};

Drawing spike(double x, double y, double turn, const Ink& ink, double k) {
    // The root lies 4k below the origin and the tip 18k above it, so turn 0 points up and 80
    // points almost straight right. Turning comes before moving, which makes x and y the spot the
    // spike grows from.
    return lit(lock(0, 4 * k, 0, -18 * k, 12 * k, 1, 0.2).turned(turn).moved(x, y), ink,
               {.shade = {2, 3}, .rim = none});
}

Drawing emberEye(double x, double y, double k) {
    // The pupil's shift of -2 and +1 does not scale with k, so in a smaller eye it sits further
    // off centre in proportion.
    return fill(oval(x, y, 9 * k, 11 * k), "#FFE28A") + fill(oval(x - 2, y + 1, 4 * k, 7 * k), "#7A1F3A");
}

Drawing ruff(const std::vector<double>& turns, double length, const Ink& ink) {
    Drawing leaves;
    // Turn 0 hangs straight down and 180 stands up. Width follows length: 54 gives 25.92. The
    // order of turns is the order of overlap, and an empty list gives an empty drawing.
    for (double turn : turns) leaves += lit(lock(0, 0, 0, length, length * 0.48, 3, 0.5).turned(turn), ink, middlePart);
    return leaves;
}

Drawing rose(double k, const Ink& ink) {
    Drawing rose;
    for (int i = 0; i < 6; i++) rose += lit(lock(0, 0, 0, -50, 46, 4, 0.6).turned(i * 60), dark(ink, 0.2), smallPart);
    // Scaling comes last and works on the finished flower, so k 0.5 brings the petals' reach from
    // 50 to 25. Callers move the result afterwards, or the offset would scale as well.
    return (rose + lit(disc(0, 0, 29), ink, {.shade = {5, 6}}) +
            fill(ribbon({{-16, 6}, {-10, -14}, {10, -14}, {14, 4}, {2, 12}, {-6, 4}, {2, -4}}, 5), dark(ink, 0.3)))
        .scaled(k);
}

Drawing vineArm(const Uniform& u, bool far) {
    const Ink ink = far ? dark(u.hide, 0.25) : u.hide, tip = far ? dark(u.trim, 0.2) : u.trim;
    Shape arm = ribbon({{0, 0}, {8, 30}, {-2, 58}}, 19);
    return spike(12, 22, 80, tip) + spike(-8, 42, -80, tip) + lit(arm, ink, {.shade = {5, 4}}) +
           lit(smooth({{-14, 56}, {0, 50}, {15, 56}, {18, 72}, {2, 82}, {-15, 74}}), far ? dark(u.deep, 0.25) : u.deep,
               smallPart);
}

Drawing root(const Uniform& u, bool far) {
    return lit(smooth({{-14, -10},
                       {14, -10},
                       {15, 46},
                       {24, 76},
                       {30, 83, 1},
                       {8, 78},
                       {-4, 83, 1},
                       {-12, 77},
                       {-40, 83, 1},
                       {-26, 66},
                       {-15, 44}}),
               far ? dark(u.hide, 0.25) : u.hide, {.shade = {7, 5}});
}

std::vector<Bone> thornBones(const Point& head, const Point& brow) {
    // The arm angles -30 and 42 are also the first and last keys of the arm tracks in the
    // thornling's attack. Changing them here alone would make that clip start and end with a jerk.
    return soldierBones({.shoulder = 34,
                         .armpit = -136,
                         .wrist = -66,
                         .legs = 16,
                         .nearArm = -30,
                         .nearHand = 46,
                         .farArm = 42,
                         .head = 0.9},
                        head, brow);
}

}  // namespace art
