/*
 * Draws a cave landscape with crystals, glowing mushrooms and a railway, and hands its climate,
 * castle and hill layers to the album. Mushrooms and the hanging lamp are built around zero, the
 * geode in the coordinates of the picture. Light is a fill that runs out from an ink to the same
 * ink at opacity 0, and it is laid down before the thing that shines, so that this stands in front
 * of it. Stones, mushrooms and lights share a few inks, so changing one recolours them together.
 */
#include "land.h"

namespace art {

namespace {
const Ink rock = "#3F5A78", teal = "#5FE0D0", rose = "#F08AC8", violet = "#9A7AF0";

// Cap, glow and the height of the stem grow with high, while the stem's width and the spots stay
// as they are, so spots look larger on a low mushroom. The cap starts 6 below the top of the stem
// and is drawn after it, which hides the joint. At 62 the cap is 62 wide and its top point lies at
// -93.
Drawing mushroom(const Ink& cap, double high) {
    return fill(disc(0, -high, high * 0.8), outwards({{0, cap, 0.4}, {1, cap, 0}})) +
           lit(smooth({{-7, 6, 1}, {-5, -high * 0.6}, {-6, -high, 1}, {6, -high, 1}, {6, -high * 0.6}, {9, 6, 1}}),
               "#E8E0F0", {.shade = {4, 0}}) +
           lit(smooth({{-high * 0.5, -high + 6, 1},
                       {-high * 0.36, -high * 1.3},
                       {0, -high * 1.5},
                       {high * 0.36, -high * 1.3},
                       {high * 0.5, -high + 6, 1},
                       {0, -high + 12}}),
               cap, middlePart) +
           fill(disc(-high * 0.18, -high * 1.16, 5) | disc(high * 0.16, -high * 1.26, 4) |
                    disc(high * 0.26, -high * 1.02, 3),
                "#FFFFFF", 0.8);
}

/// A lamp that somebody left hanging, and what has grown around it.
Drawing droplet() {
    // The last two fills are facets of the teal stone, a dark right half and a bright upper left.
    // They use its corners again, so all three lists have to be changed together.
    return fill(disc(0, 8, 66), outwards({{0, teal, 0.45}, {1, teal, 0}})) +
           lit(polygon({{-40, -34}, {40, -34}, {22, -6}, {12, -18}, {2, 10}, {-10, -14}, {-24, 2}}), rock, middlePart) +
           lit(polygon({{0, -2}, {16, 20}, {0, 52}, {-16, 20}}), teal, {.shade = none}) +
           fill(polygon({{0, -2}, {16, 20}, {0, 52}}), "#2FA8A8") +
           fill(polygon({{0, -2}, {-16, 20}, {-2, 18}}), "#D4FFF6");
}

/// The vein that the dwarves never reached.
Drawing geode() {
    Shape mouth =
        smooth({{940, 530, 1}, {930, 400}, {1010, 300}, {1110, 270}, {1220, 330}, {1260, 440}, {1250, 530, 1}});
    Drawing stones;
    // Later stones lie in front: the small teal ones come last and stand before the great violet
    // one in the middle. Turning happens around zero and so has to come before moving.
    for (auto& [x, y, a, k, ink] : {std::tuple{1000., 500., -24., 1.4, violet},
                                    {1190., 505., 26., 1.5, rose},
                                    {1096., 520., 0., 2.3, violet},
                                    {1040., 524., -10., 1.2, teal},
                                    {1150., 526., 12., 1.2, teal}})
        stones += crystals(ink).scaled(k).turned(a).moved(x, y);
    // The mouth grown by 26 is the rock around it; the dark mouth laid on top leaves only a
    // border. The glow reaches past the mouth and is cut with it, so that no light falls on the
    // rock, while the stones are not cut.
    return lit(mouth.grown(26), "#4A5F86", {.shade = {14, 14}, .rim = {3, 3}}) + fill(mouth, "#1A1848") +
           fill(disc(1096, 440, 170) & mouth, outwards({{0, violet, 0.8}, {1, violet, 0}})) + stones;
}
}  // namespace

/// Under the labyrinth, where magic stones grow like turnips.
void drawUndergroundLand(Album& album) {
    const std::string land = "underground";
    Shape spike = polygon({{-10, 0}, {-3, -50}, {1, -66}, {5, -44}, {11, 0}});
    // Both parts of the face are cut to the same disc of 111. Their outer points go out to 120,
    // past the disc, so only the inner edges show: jagged rock hanging from above and a wavy floor
    // below.
    addClimate(
        album,
        {.kingdom = land,
         .sky = {{0, "#0E1636"}, {0.2, "#182A54"}, {0.38, "#28507A"}, {0.52, "#3F8098"}, {0.64, "#6FB8B8"}},
         .sun = "#C4F5E4",
         .halo = "#4FA8B8",
         .cloud = "#3F6A88",
         .cloudShade = "#2F5070",
         .wing = "#16284A",
         .front = "#142446",
         .floor = "#080F26",
         .frontRim = "#5FC8C8",
         .tuft = "#24406A",
         .blade = spike,
         .mote = fill(disc(0, 0, 7), teal),
         .face =
             fill(disc(0, 0, 111) & polygon({{-120, -120},
                                             {120, -120},
                                             {120, -40},
                                             {96, 6},
                                             {78, -48},
                                             {52, -20},
                                             {36, -64},
                                             {8, -12},
                                             {-12, -70},
                                             {-40, -34},
                                             {-58, -60},
                                             {-84, 16},
                                             {-104, -40},
                                             {-120, -30}}),
                  "#28607E") +
             fill(
                 disc(0, 0, 111) &
                     smooth({{-120, 70, 1}, {-60, 62}, {0, 84}, {60, 66}, {120, 74, 1}, {120, 120, 1}, {-120, 120, 1}}),
                 "#3A7E92"),
         .hung = droplet()});
    addThing(album, land, "castle", geode());

    // Makes a ridge of count peaks that spans one lap, whatever the count. The points lie at 0.15,
    // 0.5 and 0.8 of a step, so x keeps rising from one peak to the next. Only the peaks are
    // flagged true, the two points at the foot are not.
    auto cave = [](int count, double base, double rise, int seed) {
        std::vector<Point> ridge;
        for (int i = 0; i < count; i++) {
            // The division needs 100. with its point, as whole numbers would give 0 and make the
            // peaks equal. They reach 0.35 to 0.98 of rise: with base 580, rise 100 and seed 5 the
            // first is 0.35 + 0.05, so at 540, and the second 0.35 + 0.42, so at 503.
            const double x = lap / count * i, top = base - rise * (0.35 + (i * 37 + seed) % 64 / 100.);
            ridge.insert(ridge.end(), {{x + lap / count * 0.15, base, false},
                                       {x + lap / count * 0.5, top, true},
                                       {x + lap / count * 0.8, base + 6, false}});
        }
        return ridge;
    };
    Drawing far = sheet({cave(17, 580, 100, 5), "#3F6F90", "#8FE0DC", 0.2, 4});
    Drawing middle = sheet({cave(11, 640, 90, 21), "#4F7A98", "#A8F0E4", 0.18, 4});
    for (auto& [x, y, k, ink] : {std::tuple{110., 660., 1.3, teal},
                                 {420., 668., 0.9, violet},
                                 {980., 662., 1.5, rose},
                                 {1320., 668., 0.9, teal},
                                 {1860., 664., 1.3, violet}})
        middle += lapped(crystals(ink).scaled(k).moved(x, y));
    middle += mushroom(rose, 62).moved(610, 670) + mushroom("#F0B85A", 44).moved(666, 676) +
              mushroom(teal, 66).moved(1600, 672) + mushroom(rose, 40).moved(1548, 678);

    Drawing field = sheet({{{100, 712}, {420, 702}, {800, 716}, {1200, 704}, {1560, 716}, {1900, 704}},
                           downwards({{0, "#7FA8B8"}, {0.35, "#5A8098"}, {1, "#28446A"}}),
                           "#C8FFF4",
                           0.16,
                           5}) +
                    meadow(spike, "#4A7088", "#8FD0D0");
    // The rails take their length from lap, but the sleepers cover a fixed 34 * 60 = 2040, so
    // their number has to follow if lap changes. They reach from 756 to 798, past both rails.
    Shape rails = rectangle(0, 762, lap, 5) | rectangle(0, 786, lap, 6);
    Shape sleepers;
    for (int i = 0; i < 34; i++) sleepers |= rectangle(i * 60 + 14, 756, 15, 42, 2);
    // The shadow of the rails, 3 lower, goes between sleepers and rails, which lifts the rails off
    // the wood.
    field += fill(sleepers, "#5A4458") + fill(rails.moved(0, 3), "#1A2848", 0.5) + fill(rails, "#C8D8E8");
    // The shadow is set in the coordinates of the picture and has to be scaled by k itself: at 0.6
    // it is 36 by 6.6.
    for (auto& [x, y, k, ink] :
         {std::tuple{300., 880., 0.6, violet}, {820., 900., 0.44, teal}, {1480., 884., 0.6, rose}})
        field += fill(oval(x + 10, y + 2, 60 * k, 11 * k), "#0E1636", 0.4) + crystals(ink).scaled(k).moved(x, y);
    addHills(album, land, far, middle, field);
}

}  // namespace art
