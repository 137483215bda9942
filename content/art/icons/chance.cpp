/*
 * Draws a slot machine and a wheel of fortune from simple shapes and adds both to the album by
 * name.
 */
#include "icon.h"

namespace art {

namespace {
Drawing slots() {
    Drawing machine =
        lit(rectangle(28, -30, 6, 34, 3), "#8FA3C8", {.shade = none}) + lit(disc(31, -32, 8), ember, smallPart) +
        lit(rectangle(-38, -36, 64, 72, 12), ember, {.shade = {6, 7}}) + fill(rectangle(-31, -14, 50, 30, 5), cream);
    // The stars are 16.5 apart, and the two dividers painted below fall midway between them.
    for (double x : {-22.5, -6., 10.5}) machine += fill(star(x, 1, 7.5, 3.4, 5), gold);
    return machine + fill(rectangle(-15, -19, 1.6, 40, 0) | rectangle(1.5, -19, 1.6, 40, 0), "#B5541B") +
           lit(rectangle(-24, 22, 36, 7, 3), gold, smallPart);
}

Drawing roulette() {
    const Ink inks[] = {ember, cream, "#3F7FC4", cream};
    Drawing wheel = lit(disc(0, 4, 38), gold, {.shade = {5, 6}});
    // The wedge's tip is moved to the origin, turned there and moved back, so it pivots on the
    // wheel's centre at 0, 4. The disc trims its straight outer edge to an arc.
    for (int i = 0; i < 8; i++)
        wheel += fill(disc(0, 4, 32) & polygon({{0, 4}, {-18, -40}, {18, -40}}).moved(0, -4).turned(i * 45).moved(0, 4),
                      inks[i % 4]);
    return wheel + lit(disc(0, 4, 8), gold, smallPart) +
           lit(polygon({{-8, -44}, {8, -44}, {0, -24}}), "#7FE6B0", smallPart);
}
}  // namespace

void drawChanceIcons(Album& album) { addIcons(album, {{"slots", slots()}, {"roulette", roulette()}}); }

}  // namespace art
