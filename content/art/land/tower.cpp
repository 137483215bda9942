/*
 * Draws a ruined library: a broken wall with windows, shelves, columns, flying books and stairs up
 * to a shining door. Most things are built around zero and moved into place, but the stairs are
 * built in the coordinates of the picture. What looks irregular comes from remainders of small
 * products and not from chance, so the same numbers give the same picture. Wall and windows
 * advance by the same step of 170 and have to keep it in common.
 */
#include "land.h"

namespace art {

namespace {
const Ink stone = "#7A70A8", glow = "#8FE6FF", wood = "#5A3F5E";

// The window stands on zero. Its corner radius of 22 is half its width, which closes the top in a
// half circle. The frame is 4 larger at the sides and on top and comes last, so that it covers the
// ends of the bars.
Drawing window(double high) {
    return fill(rectangle(-22, -high, 44, high, {22, 22, 2, 2}), downwards("#BFF0FF", "#6F8AE0")) +
           fill(rectangle(-1.6, -high, 3.2, high) | rectangle(-22, -high * 0.5, 44, 3.2), "#3A3070") +
           fill(edge(rectangle(-26, -high - 4, 52, high + 6, {26, 26, 2, 2}), 5), "#9A90C8");
}

Drawing shelf(int seed) {
    const Ink inks[] = {"#C9574A", "#E0A04E", "#4F9A8A", "#5F7FC8", "#A86AB0", "#E8D8B0"};
    Drawing shelf = lit(rectangle(-50, -118, 100, 124, 4), wood, middlePart);
    for (int row = 0; row < 3; row++) {
        shelf += fill(rectangle(-43, -111 + row * 38, 86, 33), "#2A1C48");
        for (int i = 0; i < 9; i++) {
            // Leaves gaps that shift by two with the row: with seed 0 the upper row lacks book 4,
            // the next one books 2 and 7.
            if ((i + row * 2 + seed) % 5 == 4) continue;
            // Gives 22 to 30, which fits the recess of 33. The books stand on its floor, as -111 +
            // 33 = -78, and the last one ends at -41 + 8 * 9.3 + 8 = 41.4, inside the edge at 43.
            const double high = 22 + (i * 7 + row * 5 + seed * 3) % 9;
            // Steps of two through six inks keep a row to three of them, and the next row gets the
            // other three.
            shelf += fill(rectangle(-41 + i * 9.3, -78 + row * 38 - high, 8, high, 1), inks[(i * 2 + row + seed) % 6]);
        }
    }
    return shelf;
}

// The grooves start 24 below the nominal top, clear of the notches, and end 6 above the base. They
// are high - 40 long, so high has to be more than 40; the lowest column in use has 84.
Drawing brokenColumn(double high) {
    return lit(polygon({{-20, 6},
                        {-18, -high + 10},
                        {-10, -high - 4},
                        {-2, -high + 8},
                        {8, -high - 10},
                        {18, -high},
                        {20, 6}}),
               stone, {.shade = {14, 0}, .rim = {2, 2.4}}) +
           lit(rectangle(-27, -10, 54, 17, 3), stone, middlePart) +
           fill(rectangle(-9, -high + 24, 3, high - 40) | rectangle(4, -high + 24, 3, high - 40), "#5A5088");
}

/// Books have not noticed that the floor is gone.
Drawing flyingBook() {
    // The glow runs out into the same ink at opacity 0, so it fades without changing its colour.
    // The cover repeats the points of the pages' lower edge and goes 6 or 7 further down, so both
    // lists have to be changed together.
    return fill(disc(0, 0, 62), outwards({{0, glow, 0.35}, {1, glow, 0}})) +
           lit(smooth({{0, 4, 1},
                       {-26, -14},
                       {-58, -6, 1},
                       {-56, 16, 1},
                       {-26, 8},
                       {0, 24, 1},
                       {26, 8},
                       {56, 16, 1},
                       {58, -6, 1},
                       {26, -14}}),
               "#F5ECD8", {.shade = {4, 6}}) +
           fill(polygon({{-56, 16},
                         {-26, 8},
                         {0, 24},
                         {26, 8},
                         {56, 16},
                         {56, 22},
                         {26, 15},
                         {0, 31},
                         {-26, 15},
                         {-56, 22}}),
                "#8A3F6A") +
           fill(ribbon({{-46, -1}, {-26, -5}, {-8, 3}}, 2) | ribbon({{46, -1}, {26, -5}, {8, 3}}, 2) |
                    ribbon({{-46, 6}, {-26, 2}, {-8, 10}}, 2),
                "#B8A890");
}

/// Stairs that end before the next floor.
Drawing stairs() {
    Drawing stairs;
    for (int i = 0; i < 9; i++) {
        // A step is 34 further right and 30 higher than the last. The ninth, at 1202, has its
        // upper edge at 276, just under the door, whose foot is at 180 + 92 = 272. The steps are
        // added last and so lie in front of the door.
        const double x = 930 + i * 34, y = 528 - i * 30;
        stairs += lit(polygon({{x - 30, y - 12}, {x + 30, y - 12}, {x + 24, y + 5}, {x - 18, y + 9}}),
                      i % 2 ? stone : Ink("#8A80B8"), {.shade = {6, 5}, .rim = {2, 2.4}});
    }
    return fill(disc(1200, 230, 90), outwards({{0, glow, 0.6}, {1, glow, 0}})) +
           lit(rectangle(1168, 180, 64, 92, {32, 32, 3, 3}), "#9A90C8", middlePart) +
           fill(rectangle(1177, 190, 46, 82, {23, 23, 0, 0}), downwards("#E4FFFF", glow)) + stairs;
}
}  // namespace

/// The mage tower after the mages left: more holes than walls.
void drawTowerLand(Album& album) {
    const std::string land = "tower";
    Shape shard = polygon({{-13, 0}, {-7, -38}, {3, -58}, {9, -30}, {14, 0}});
    addClimate(album,
               {.kingdom = land,
                .sky = {{0, "#161A4A"}, {0.2, "#2A3578"}, {0.36, "#4A58A8"}, {0.5, "#7A7AC8"}, {0.62, "#A89AE0"}},
                .sun = "#E4F6FF",
                .halo = "#7A90E0",
                .cloud = "#6A70B8",
                .cloudShade = "#4A5098",
                .wing = "#2A2560",
                .front = "#242056",
                .floor = "#100E30",
                .frontRim = "#8F9AE8",
                .tuft = "#3A3678",
                .blade = shard,
                .mote = fill(rectangle(-9, -7, 18, 14, 1).turned(14), "#F5ECD8"),
                .hung = flyingBook(),
                .post = brokenColumn(170).scaled(2.1)});
    addThing(album, land, "castle", stairs());

    std::vector<Point> wall;
    for (int i = 0; i < 12; i++) {
        // The product is taken before the remainder: 512 + (i * 53) % 34 gives 512, 531 and 516
        // for the first three. The four points use 8 to 150 of the 170, so x keeps rising into the
        // next piece of wall.
        const double x = i * 170, top = 512 + i * 53 % 34;
        wall.insert(wall.end(), {{x + 8, top, true},
                                 {x + 70, top - 14 + i * 31 % 20, true},
                                 {x + 92, top + 24, true},
                                 {x + 150, top + 12, true}});
    }
    Drawing far = sheet({wall, "#5F62A8", "#A8B0F0", 0.2, 4});
    // The frames reach up to 634 - 74 * 0.86 = 570.4, and the lowest notch in the wall is at 543 +
    // 24 = 567. A taller or larger window would break through the wall's edge.
    for (int i = 0; i < 12; i++) far += lapped(window(70).scaled(0.86).moved(60 + i * 170, 634));

    Drawing middle =
        sheet({{{100, 632}, {500, 640}, {900, 630}, {1300, 642}, {1700, 632}}, "#7A74B8", "#C0BCF5", 0.18, 4});
    // The first entry sets the types for the whole list, so it needs 1. and not 1: as an int, k
    // would cut 0.9 down to 0 and those shelves would shrink to nothing.
    for (auto& [x, k, seed] :
         {std::tuple{150., 1., 0}, {268., 0.9, 3}, {860., 1., 1}, {1290., 0.94, 2}, {1408., 1., 4}, {1900., 0.9, 5}})
        middle += lapped(shelf(seed).scaled(k).moved(x, 660));
    for (auto& [x, high] : {std::pair{460., 130.}, {690., 84.}, {1080., 150.}, {1640., 116.}})
        middle += brokenColumn(high).moved(x, 660);

    Drawing field = sheet({{{100, 712}, {500, 708}, {900, 712}, {1300, 708}, {1700, 712}},
                           downwards({{0, "#A8A0DC"}, {0.4, "#7F78BC"}, {1, "#453E86"}}),
                           "#D8D4FF",
                           0.16,
                           5}) +
                    pavement("#4A4490", 0.42);
    // Taking the smaller star from the larger leaves only its outline. The circle is drawn round
    // and pressed flat below: at 0.26 its radius of 150 becomes 39 upwards. The second one has
    // nearly the same ratio, 0.18 / 0.7 = 0.257, so both seem to lie on one floor.
    const Drawing circle = fill(
        hoop(0, 0, 150, 143) | hoop(0, 0, 112, 107) | (star(0, 0, 110, 56, 6) - star(0, 0, 100, 50, 6)), glow, 0.55);
    field += circle.scaled(1, 0.26).moved(640, 850) + circle.scaled(0.7, 0.18).moved(1560, 800);
    addHills(album, land, far, middle, field);
}

}  // namespace art
