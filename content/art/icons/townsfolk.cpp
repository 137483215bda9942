/*
 * Draws the heads of four townsfolk as stacks of paper parts. Each function builds one Drawing
 * with +, where a later part covers an earlier one, so the order of the terms decides what lies
 * behind the skull and what lies on the face. The coordinates are shared: the eyes sit near (6,
 * -44) and (42, -45), and brows, glasses and hair are placed around them.
 */
#include "faces.h"

namespace art {

namespace {
// The near eye and the smaller far one, in the place that all four heads use. Moving them means
// moving the brows, the alchemist's glasses and the adventurer's Features too.
Drawing eyes() { return eye(6, -44) + eye(42, -45, 6.6, 10.4); }
const Ink tan = "#E8AA78", tanShade = "#C9835C";
}  // namespace

Drawing blacksmith() {
    const Ink grey = "#8C8794";
    Drawing beard = lit(smooth({{-50, -40},
                                {-30, -20},
                                {0, -24},
                                {26, -30},
                                {48, -24},
                                {60, -36},
                                {62, 2},
                                {40, 32, 1},
                                {22, 22},
                                {4, 38, 1},
                                {-12, 20},
                                {-34, 26, 1},
                                {-48, 0}}),
                        grey, {.shade = {7, 9}}) +
                    lit(smooth({{26, -32}, {6, -34}, {-12, -20}, {4, -14}, {26, -22}, {44, -14}, {60, -20}, {46, -34}}),
                        bright(grey, 0.3), {.shade = {3, 4}});
    Drawing band =
        lit(smooth({{-58, -76}, {-10, -90}, {40, -88}, {64, -74}, {62, -62}, {36, -75}, {-8, -76}, {-56, -62}}),
            leather, middlePart) +
        lit(disc(22, -82, 8), gold, smallPart);
    // The ear comes before the skull, which hides its inner side. The beard covers the chin, the
    // nose lies over the moustache, and the band goes on last to close off the forehead.
    return lit(oval(-46, -44, 13, 17), tan, middlePart) + skull(tan, tanShade) + beard +
           lit(oval(27, -36, 9, 7), "#E89470", {.shade = {3, 3}}) + eyes() + brow(4, -60, 25, 8, "#5E5866", 8.5) +
           brow(43, -60, 19, -8, "#5E5866", 8.5) + band;
}

Drawing alchemist() {
    const Ink hair = "#5FA86E";
    Shape frizz = disc(-4, -70, 62);
    // Eleven curls in a ring of radius 62: each is turned around zero first and then moved to the
    // head. The angles run from -150 to 110 in steps of 26, which leaves 100 degrees without
    // curls.
    for (int i = 0; i < 11; i++) frizz |= disc(0, -62, 21).turned(i * 26 - 150).moved(-4, -62);
    // The rims are centred almost on the eyes. The panes have opacity 0.3 and are laid over eyes
    // and brows, which therefore show through.
    Drawing glass = fill(hoop(6, -43, 18, 13.6) | hoop(43, -44, 16, 12) | ribbon({{22, -45}, {28, -46}}, 4), gold) +
                    fill(disc(6, -43, 13.6) | disc(43, -44, 12), "#DDF6FF", 0.3);
    return lit(frizz, hair, {.shade = {9, 10}}) + skull() + blush(-12, -20, 9) + lip(28, -18, 7) + eyes() +
           brow(5, -68, 18, -10, dark(hair, 0.3)) + brow(44, -69, 16, 10, dark(hair, 0.3)) + glass +
           strands({{0, -110, -50, -62, 42, -10}, {4, -110, 58, -76, 38, -12}}, hair, soft) +
           lit(polygon({{-8, -116}, {22, -124}, {30, -162}, {-4, -156}}), "#6B47B4", smallPart) +
           lit(oval(10, -116, 32, 8).turned(-6), "#6B47B4", smallPart) + lit(disc(14, -134, 7), "#7FE6B0", smallPart);
}

Drawing clerk() {
    const Ink hair = "#A8562E", cap = "#2F8A6A";
    // The dark oval is the hair behind the head, so it gets no shade of its own. The cap comes
    // after the strands, and the cream strip then covers its lower corners at -92.
    return lit(disc(-58, -92, 26), hair, middlePart) + lit(oval(-6, -58, 60, 58), dark(hair, 0.25), {.shade = none}) +
           skull() + blush(-10, -20, 9) + blush(47, -21, 6) + smile(28, -20, 8) + eyes() + brow(6, -62, 16, -4, hair) +
           brow(43, -63, 14, 4, hair) +
           strands({{14, -104, -52, -40, 40, -12}, {6, -106, 62, -52, 36, -14}}, hair, soft) +
           lit(smooth({{-50, -92, 1}, {-36, -126}, {10, -138}, {50, -122}, {60, -92, 1}, {6, -104}}), cap, middlePart) +
           lit(rectangle(-52, -100, 116, 11, 5).turned(-1), cream, smallPart) +
           lit(sign::feather().scaled(1.5).moved(-40, -128), gold, smallPart);
}

Drawing adventurer(bool wounded) {
    const Ink hair = "#2F3A5E", cloth = wounded ? cream : Ink("#D2493F");
    // The same centres as in eyes(), so that the wounded face keeps its eyes where the healthy one
    // has them.
    const Features face{.near = {6, -44}, .far = {42, -45}};
    const double frown = wounded ? -14 : 10;
    // The choice between the two faces needs its brackets: + binds tighter than ?:, so without
    // them the parts before it would become the condition. The far brow takes the frown with the
    // opposite sign, which makes the two slopes mirror each other.
    return strands({{-30, -70, -72, -40, 34, 8}, {-34, -90, -80, -76, 30, 6}, {-20, -50, -58, -10, 30, 6}}, hair) +
           skull(tan, tanShade) + blush(-10, -20, 8) + fill(ribbon({{48, -38}, {56, -22}}, 3.4), "#B5604A") +
           (wounded ? mouthOf(face, Mood::wavy) + eyesOf(face, Mood::tight) : lip(28, -19, 8) + eyes()) +
           brow(6, -60, 20, frown, hair, 6) + brow(43, -60, 16, -frown, hair, 6) +
           strands({{-10, -118, -30, -146, 26, 6}, {10, -118, 14, -152, 24, 4}, {30, -112, 50, -140, 22, -4}}, hair) +
           lit(smooth({{-56, -66, 1}, {-48, -100}, {4, -120}, {52, -100}, {62, -68, 1}, {6, -84}}), cloth, middlePart) +
           lit(lock(-52, -76, -92, -92, 18, 6) | lock(-52, -72, -90, -62, 16, -6), cloth, smallPart);
}

}  // namespace art
