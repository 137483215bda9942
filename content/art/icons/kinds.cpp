/*
 * Builds the silhouettes that other icons are put together from, coloured by the inks passed in.
 * The functions keep no state: each returns a drawing that a caller may scale, move and join to
 * others with +. medal, figureOf and the arrows start from a bare mark, while scrapOf takes a
 * finished drawing.
 */
#include "kinds.h"

namespace art {

Drawing chest(const Ink& wood, const Ink& metal) {
    // The metal goes on last because its cross band, y = -8 to -1, covers the joint between the
    // box, which begins at -6, and the lid, which ends at -4.
    return lit(rectangle(-38, -6, 76, 40, {4, 4, 8, 8}), wood, {.shade = {6, 7}}) +
           lit(smooth({{-40, -4, 1}, {-38, -24}, {-22, -36}, {22, -36}, {38, -24}, {40, -4, 1}}), bright(wood, 0.26),
               {.shade = {6, 6}}) +
           fill(rectangle(-29, -33, 8, 66, 2) | rectangle(21, -33, 8, 66, 2) | rectangle(-40, -8, 80, 7, 3), metal);
}

Drawing medal(const Ink& ink, const Shape& mark, double radius) {
    // A mark that reaches 18 units ends at radius - 6, which is 2.6 inside the ink's edge. At the
    // default 20 its scale is 14 / 18, about 0.78; at a radius of 6 it would shrink to nothing.
    return fill(disc(1.5, 3, radius + 1), night, 0.3) + lit(disc(0, 0, radius), gold, smallPart) +
           fill(disc(0, 0, radius - 3.4), ink) + fill(mark.scaled((radius - 6) / 18), cream);
}

Drawing flask(const Ink& juice) {
    return lit(rectangle(-9, -34, 18, 22, 4), "#D8E8F4", smallPart) + lit(disc(0, 12, 31), "#D8E8F4", middlePart) +
           lit(smooth({{-27, 4}, {-8, -2}, {10, 4}, {27, 0}, {24, 26}, {0, 39}, {-24, 26}}), juice, middlePart) +
           fill(lock(-22, 14, -14, -10, 6, -5), "#FFFFFF") + lit(rectangle(-12, -44, 24, 14, 5), "#9A5636", smallPart);
}

Drawing crystal(const Ink& ink) {
    // This outline is more than a backing: the facets at the upper right and lower left are not
    // painted over and show its colour.
    return lit(polygon({{-12, -40}, {16, -36}, {36, -10}, {30, 24}, {4, 40}, {-26, 30}, {-38, 2}, {-30, -26}}),
               dark(ink, 0.25), {.shade = none}) +
           fill(polygon({{-12, -40}, {16, -36}, {10, -20}, {-14, -18}}), bright(ink, 0.62)) +
           fill(polygon({{-30, -26}, {-12, -40}, {-14, -18}, {-22, 4}, {-38, 2}}), bright(ink, 0.3)) +
           fill(polygon({{-14, -18}, {10, -20}, {20, 4}, {4, 20}, {-22, 4}}), ink) +
           fill(polygon({{20, 4}, {36, -10}, {30, 24}, {4, 40}, {4, 20}}), dark(ink, 0.46));
}

Drawing tile(const Ink& top, const Ink& foot) {
    Shape board = rectangle(-44, -44, 88, 88, 17);
    return fill(board, downwards(top, foot)) + fill(edge(board, 3.4), bright(top, 0.35));
}

Drawing scrapOf(const Drawing& whole) {
    Shape paper = polygon({{-40, -36},
                           {-12, -41},
                           {8, -35},
                           {34, -42},
                           {41, -14},
                           {34, 2},
                           {42, 22},
                           {30, 40},
                           {14, 33},
                           {-4, 42},
                           {-18, 35},
                           {-37, 39},
                           {-42, 14},
                           {-35, -4}});
    Shape lines;
    // Lines lie every 17 units from -34 to 34 and overshoot the paper; the & below trims them 3
    // units short of the torn edge.
    for (int i = -2; i <= 2; i++)
        lines |= rectangle(-50, i * 17 - 0.8, 100, 1.6) | rectangle(i * 17 - 0.8, -50, 1.6, 100);
    return lit(paper, "#EBCF9C", middlePart) + fill(paper.grown(-3) & lines, "#C9A06A", 0.45) + whole.scaled(0.68);
}

Drawing figureOf(const Shape& mark, const Ink& ink, double size) {
    return lit(mark.scaled(size), ink, {.shade = {3.4, 4.4}, .clean = 0.5});
}

namespace {
Drawing arrow(const Shape& shape, const Ink& ink) {
    // The dark border sets the arrow off from the picture beneath. To stay in the frame, a shape
    // may reach 19 units to the right: 26 + 19 * 0.92 + 4.5 = 47.98.
    Shape small = shape.scaled(0.92).moved(26, 25);
    return fill(small.grown(4.5), night) + lit(small, ink, {.shade = {2, 2}, .rim = {1.4, 1.6}});
}
}  // namespace
Drawing raised() { return arrow(sign::up(), "#7FE6B0"); }
Drawing lowered() { return arrow(sign::down(), "#FF6B5E"); }

}  // namespace art
