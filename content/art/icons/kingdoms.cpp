/*
 * Draws four round seals, each with its own sign, and enters them as icons. The sign functions
 * draw around (0, 0) and seal lays the result on its discs, so a sign that reached beyond a radius
 * of about 35 would run onto the gold rim.
 */
#include "icon.h"

namespace art {

namespace {
/// A seal with a kingdom's sign.
Drawing seal(const Ink& ink, const Drawing& sign) {
    // The ink disc sits a little up and to the left of the darker one, which leaves a shadow line
    // at the lower right, up to 2.8 units wide.
    return lit(disc(0, 0, 43), gold, middlePart) + fill(disc(0, 0, 36), dark(ink, 0.25)) +
           fill(disc(-1, -1.5, 35), ink) + sign;
}

Drawing mane() {
    return lit(star(0, 0, 30, 21, 12), "#8A2436", smallPart) + lit(oval(0, 3, 17, 16), "#F2A24C", smallPart) +
           fill(disc(-7, -1, 2.8) | disc(7, -1, 2.8) | smooth({{-5, 6}, {5, 6}, {0, 12}}), "#3A1A2E");
}

Drawing sweet() {
    Shape wrap = polygon({{-16, 0}, {-31, -12}, {-31, 12}}) | polygon({{16, 0}, {31, -12}, {31, 12}});
    Shape ball = disc(0, 0, 19);
    // The stripes are turned before & trims them to the ball. Then the whole sweet turns, so they
    // end at 18 - 24 = -6.
    return (lit(wrap, "#FFF3E4", {.shade = {2, 3}}) + lit(ball, "#E4537A", smallPart) +
            fill(ball & (rectangle(-12, -30, 7, 60) | rectangle(4, -30, 7, 60)).turned(18), cream))
        .turned(-24);
}

Drawing rose() {
    return lit(lock(0, 8, -22, 26, 14, 3) | lock(0, 8, 22, 26, 14, -3), "#4E8A52", smallPart) +
           lit(disc(0, -4, 20), "#D9486A", smallPart) + fill(hoop(1, -3, 13.5, 10.5) | hoop(1, -3, 7, 4), "#8E2450");
}

Drawing crescent() {
    return lit(disc(0, 0, 25) - disc(11, -6, 21), "#E9DCFF", smallPart) + fill(sparkle(11, -7, 13, 0.24), "#FFC46A");
}
}  // namespace

void drawKingdomIcons(Album& album) {
    const std::vector<Icon> icons = {{"icon_type_S1", seal("#E98A3E", mane())},
                                     {"icon_type_S2", seal("#F7A1C4", sweet())},
                                     {"icon_type_S3", seal("#8FB08A", rose())},
                                     {"icon_type_S4", seal("#4A3A92", crescent())}};
    addIcons(album, icons);
}

}  // namespace art
