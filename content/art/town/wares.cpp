// The small things that stand about in the street and in the shops.
#include "carpentry.h"

namespace art::town {

Drawing barrel() {
    // The outline serves twice: as the boards and as the bound of the iron hoops, which are laid
    // out to 40 on either side although the staves bulge only to 33.
    const Shape body = smooth({{-25, -74, 1}, {25, -74, 1}, {33, -37}, {25, 0, 1}, {-25, 0, 1}, {-33, -37}});
    return boards(body, "#B86E40", 16.5) + inlay(body, rectangle(-40, -62, 80, 8) | rectangle(-40, -20, 80, 8), iron) +
           fill(oval(0, -74, 25, 5), "#E0A062");
}

Drawing crate(const Ink& ink) {
    const Shape box = rectangle(-34, -62, 68, 62, 4);
    return boards(box, dark(ink, 0.14), 17) + lit(edge(box, 9) | ribbon({{-27, -7}, {27, -55}}, 9), ink, thinPart);
}

Drawing sack(const Ink& ink) {
    // The outline pinches to 9 on either side at -50; the tie goes over that neck afterwards and
    // reaches 11, so it covers the pinch.
    return lit(smooth({{-9, -50, 1},
                       {-18, -68, 1},
                       {0, -64},
                       {18, -69, 1},
                       {9, -50, 1},
                       {31, -22},
                       {25, 0},
                       {-25, 0},
                       {-31, -22}}),
               ink) +
           beam({-11, -50}, {11, -50}, 6, ember) + fill(sparkle(-2, -22, 12, 0.26), dark(ink, 0.3));
}

Drawing shrub(const Ink& blossom) {
    // The outer discs would reach 4 and 5 below the ground, so the leaves are cut off at y 0.
    Drawing all =
        lit((disc(-28, -18, 22) | disc(0, -30, 28) | disc(30, -16, 21)) & rectangle(-60, -70, 120, 70), foliage);
    // The first point names its type because the list's type is deduced from it; bare braces alone
    // would not compile.
    for (Point p : {Point{-30, -22}, {-8, -42}, {12, -26}, {32, -20}, {-10, -14}})
        all += fill(star(p.x, p.y, 5, 3, 5).grown(1.8), blossom) + fill(disc(p.x, p.y, 2), brightGold);
    return all;
}

// `form` wraps after three, so 4 gives the same bottle as 1, but it must not be negative. All
// three bellies end at y 0: the tapered one stops at -3 and is then grown by 3. The juice is held
// 2.4 inside the glass.
Drawing bottle(int form, const Ink& juice) {
    const Shape bellies[] = {disc(0, -21, 21), polygon({{-5, -42}, {5, -42}, {19, -3}, {-19, -3}}).grown(3),
                             rectangle(-13, -46, 26, 46, 8)};
    const Shape glass = bellies[form % 3] | rectangle(-6.5, -57, 13, 24);
    return lit(rectangle(-5, -66, 10, 12, 2), plank, thinPart) + fill(glass, "#DDF0F8", 0.85) +
           inlay(glass.grown(-2.4), rectangle(-30, -29, 60, 30), juice, middlePart) +
           fill(rectangle(-9, -59, 18, 5, 2.5) | ribbon({{-7, -30}, {-9, -18}}, 3.6), "#FFFDF4");
}

Drawing books(int count, unsigned seed) {
    const Ink inks[] = {"#C9574A", "#3F7FA8", "#5F9A6A", "#8A5AA8", "#E0903A"};
    Scatter scatter(seed * 7919);
    Drawing pile;
    for (int i = 0; i < count; i++) {
        // Book `i` rests on the one below, its foot at -17 * i, and only its sideways place
        // varies. A count of zero gives an empty pile.
        const double x = scatter(-42, -28), y = -17. * (i + 1);
        pile += lit(rectangle(x, y, 70, 17, 4), inks[(i + seed) % 5], thinPart) +
                fill(rectangle(x + 12, y + 4, 58, 9, {4, 0, 0, 4}), cream);
    }
    return pile;
}

// The bright face is a strip cut with the block's own outline, so it follows the horn and stays in
// step when points move.
Drawing anvil() {
    const Shape block = smooth({{-84, -70, 1},
                                {62, -72, 1},
                                {62, -52, 1},
                                {32, -42},
                                {26, -22},
                                {48, -10, 1},
                                {48, 0, 1},
                                {-40, 0, 1},
                                {-40, -10, 1},
                                {-18, -22},
                                {-26, -42},
                                {-58, -52}});
    return lit(block, "#66719C", {.shade = {7, 7}}) + fill(block & rectangle(-90, -74, 160, 9), "#C4D2EC");
}

// Flames are nested from the outermost and darkest to the palest, all rooted at y 0. They are
// drawn to a scale of 100, where the tallest is aimed at -104, so a `size` of 124 puts that tip
// near -129.
Drawing fire(double size) {
    return (fill(lock(-24, 0, -38, -62, 36, 8) | lock(24, 0, 36, -70, 36, -8) | lock(0, 0, 4, -104, 58, 12),
                 "#F0562E") +
            fill(lock(-12, 0, -18, -46, 28, 5) | lock(8, 0, 8, -70, 38, -8), "#FFA63A") +
            fill(lock(0, 0, -2, -40, 24, 4), "#FFF0B0"))
        .scaled(size / 100);
}

Drawing cartwheel(double radius) {
    Shape spokes;
    // Each bar crosses the hub, so four make eight spokes. They end at 0.9 of the radius, under a
    // rim that runs from 0.76 to 1: at radius 40 that is 36, between 30.4 and 40.
    for (int i = 0; i < 4; i++) spokes |= rectangle(-0.9, -0.06, 1.8, 0.12).scaled(radius).turned(i * 45);
    return fill(spokes, "#E0A062") + lit(hoop(0, 0, radius, radius * 0.76), timber, thinPart) +
           lit(disc(0, 0, radius * 0.22), gold, thinPart);
}

Drawing coin(double radius) {
    // The coin is designed with a radius of 24 and scaled as a whole, so its rings and sparkle
    // keep their proportions.
    return (lit(disc(0, 0, 24), brightGold, {.shade = {4, 5}}) + fill(disc(0, 0, 17), "#DB982C") +
            fill(sparkle(0, 0, 15, 0.24), "#FFF6D0"))
        .scaled(radius / 24);
}

Drawing coveredWagon(const Ink& stripe) {
    // The stripes overshoot the canopy at the top and are bounded by its outline. The boards start
    // at -92 and cover its lower edge at -84. Each wheel is raised by its own radius, 40 and 34,
    // so both touch the ground at y 0.
    const Shape canopy =
        smooth({{-100, -84, 1}, {-116, -150}, {-92, -204}, {0, -198}, {92, -204}, {116, -150}, {100, -84, 1}});
    return beam({90, -56}, {156, -44}, 8) + lit(canopy, cream, {.shade = {14, 10}, .depth = 0.2}) +
           inlay(canopy,
                 ribbon({{-62, -80}, {-70, -150}, {-60, -220}}, 24) | rectangle(-12, -220, 24, 140) |
                     ribbon({{62, -80}, {70, -150}, {60, -220}}, 24),
                 stripe) +
           boards(rectangle(-112, -92, 224, 50, 7), plank, 32) + beam({-114, -90}, {114, -90}, 10) +
           cartwheel(40).moved(-62, -40) + cartwheel(34).moved(66, -34);
}

}  // namespace art::town
