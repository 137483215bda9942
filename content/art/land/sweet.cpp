/*
 * Draws a landscape of sweets and hands it to the album as a climate, a castle, an island and
 * three layers of hills. The smaller things are built around zero with the foot just below it,
 * then scaled and moved to where they stand; the cake is built straight in the coordinates of the
 * picture. The cane shape serves both as the climate's blade and in the meadow, so a change to it
 * shows in both.
 */
#include "land.h"

namespace art {

namespace {
Drawing lollipop(const Ink& ink) {
    Drawing swirl;
    for (int i = 0; i < 6; i++) {
        // The arm reaches beyond the sweet and is cut to a disc of 40, which leaves a plain rim of
        // 4 on the sweet's radius of 44. Six turns of 60 degrees close the circle.
        Shape arm = smooth({{0, 0, 1}, {16, -14}, {30, -10}, {43, 6, 1}, {40, 20, 1}, {24, 6}, {12, 2}});
        swirl += fill(arm.turned(i * 60) & disc(0, 0, 40), cream);
    }
    Shape sweet = disc(0, 0, 44);
    // The sweet itself is lit without shade; the dark crescent is laid on after the swirl, so that
    // it darkens both. The stick goes up to -96 and the sweet, once moved, comes down to -76,
    // which hides the stick's end.
    return lit(rectangle(-4, -96, 8, 100, 4), cream, {.shade = {3, 0}}) +
           (lit(sweet, ink, {.shade = none}) + swirl +
            fill((sweet - sweet.moved(-8, -9)).cleaned(0.7), "#7A2A5C", 0.28))
               .moved(0, -120);
}

/// Spun sugar on a wafer.
Drawing cottonTree(const Ink& ink) {
    // The lowest disc comes down to -58 and the wafer goes up to -84, so the cloud has to be drawn
    // second to cover the wafer's edge.
    Shape cloud = disc(0, -124, 36) | disc(-36, -104, 30) | disc(36, -106, 31) | disc(-4, -92, 34) | disc(18, -138, 26);
    return lit(polygon({{-7, 6}, {-11, -84}, {11, -84}, {7, 6}}), "#C98A5A", {.shade = {5, 0}}) +
           lit(cloud, ink, {.shade = {10, 11}, .rim = {2.6, 3.2}, .clean = 2});
}

/// A castle baked in four tiers.
Drawing cake() {
    const Ink sponge = "#F7B7A8", icing = "#FFF3E4", berry = "#E4537A";
    auto tier = [&](double x, double w, double top, double foot) {
        // The bar of icing juts out 4 on both sides and covers the upper edge of the wall, from 6
        // above it to 10 below.
        Shape drip = rectangle(x - w / 2 - 4, top - 6, w + 8, 16, 7);
        // The drips are 17 apart, and 17 * 7 = 119 leaves 7 when divided by 14, so long and short
        // ones alternate. In the broadest tier the first, at 1571, is 18 + 7 = 25 long and the
        // next, at 1588, is 18.
        for (double at = x - w / 2 + 8; at < x + w / 2 - 4; at += 17)
            drip |= rectangle(at - 5, top, 10, 18 + std::fmod(at * 7, 14), 5);
        return lit(rectangle(x - w / 2, top, w, foot - top, 3), sponge,
                   {.shade = {w * 0.3, 0}, .rim = {2, 2}, .shadeInk = "#E08E94"}) +
               lit(drip, icing, {.shade = {5, 4}, .rim = none});
    };
    auto cone = [&](double x, double w, double foot) {
        return lit(polygon({{x - w / 2, foot}, {x, foot - w * 1.5}, {x + w / 2, foot}}), "#D9955C",
                   {.shade = {w * 0.26, 4}, .rim = {2, 2}}) +
               lit(disc(x, foot - w * 1.5, 9), berry, {.shade = {3, 3}});
    };
    // The broad tiers go from the bottom up: the foot of one is the top of the one below, as with
    // 440, and must cover the icing there. The side towers just touch the broadest tier, as 1542 +
    // 21 = 1638 - 75 = 1563. A cone starts 4 above the top of its tier, within the icing.
    return tier(1542, 42, 444, 536) + cone(1542, 52, 440) + tier(1734, 42, 438, 536) + cone(1734, 52, 434) +
           tier(1638, 150, 440, 536) + tier(1638, 100, 382, 440) + tier(1638, 56, 334, 382) + cone(1638, 50, 330) +
           fill(rectangle(1622, 484, 32, 56, {16, 16, 0, 0}), "#9A4A62") +
           fill(rectangle(1585, 470, 14, 24, {7, 7, 2, 2}) | rectangle(1677, 470, 14, 24, {7, 7, 2, 2}) |
                    rectangle(1631, 400, 14, 22, {7, 7, 2, 2}),
                "#FFF0B0");
}

// r is half the width at the foot. The foot lies at 4 for any r, so a drop is placed by where it
// stands and not by its middle.
Drawing gumdrop(double r, const Ink& ink) {
    return fill(oval(10, 4, r * 1.4, r * 0.34), "#8A3A62", 0.3) +
           lit(smooth({{-r, 4, 1}, {-r * 0.8, -r * 0.7}, {0, -r * 1.2}, {r * 0.8, -r * 0.7}, {r, 4, 1}}), ink,
               {.shade = {r * 0.3, r * 0.3}});
}
}  // namespace

/// The candy kingdom: everything could be eaten.
void drawSweetLand(Album& album) {
    const std::string kingdom = "sweet";
    Shape cane = ribbon({{0, 0}, {0, -34}, {5, -54}, {14, -50}}, 9);
    addClimate(album,
               {.kingdom = kingdom,
                .sky = {{0, "#5B8FC0"}, {0.16, "#8FAFD4"}, {0.32, "#E0B4CC"}, {0.46, "#FFD0D8"}, {0.6, "#FFEBD8"}},
                .sun = "#FFF8DC",
                .halo = "#FFD3DC",
                .cloud = "#FFE9EE",
                .cloudShade = "#F3B6C8",
                .wing = "#A8487A",
                .front = "#8A3A62",
                .floor = "#43193E",
                .frontRim = "#FFB0B8",
                .tuft = "#B5527E",
                .blade = cane,
                .mote = lit(star(0, 0, 15, 8, 6), "#FFFFFF", {.shade = {2, 2}, .shadeInk = "#FFC6D8"})});
    addThing(album, kingdom, "castle", cake());

    // Around the castle, between 1500 and 1760, the ridge points lie at 520 and 516. The cake's
    // walls go down to 536, so its foot is below the ridge line; lowering these points could bare
    // it.
    Drawing far = sheet({{{120, 566},
                          {300, 530},
                          {470, 572},
                          {700, 556},
                          {930, 580},
                          {1180, 548},
                          {1400, 578},
                          {1500, 520},
                          {1760, 516},
                          {1900, 560}},
                         "#F59DB8",
                         "#FFE6EC",
                         0.08,
                         4});
    Drawing middle = sheet({{{80, 600},
                             {280, 626},
                             {500, 596},
                             {740, 634},
                             {980, 612},
                             {1220, 640},
                             {1440, 606},
                             {1680, 632},
                             {1900, 604}},
                            "#FFBFB4",
                            "#FFF0E4",
                            0.09,
                            4});
    // Scaling comes before moving, while the foot is still at zero; the other way round, the place
    // would be scaled as well.
    for (auto& [x, y, k, ink] :
         {std::tuple{96., 614., 0.9, "#E4537A"}, {452., 610., 0.5, "#7FB8D8"}, {1500., 622., 0.5, "#E4537A"}})
        middle += lapped(lollipop(ink).scaled(k).moved(x, y));
    for (auto& [x, y, k, ink] :
         {std::tuple{216., 624., 0.66, "#F7A1C4"}, {1884., 616., 0.9, "#F28DB6"}, {1150., 640., 0.46, "#F7A1C4"}})
        middle += lapped(cottonTree(ink).scaled(k).moved(x, y));

    Drawing field = sheet({{{100, 712}, {420, 702}, {800, 720}, {1200, 704}, {1560, 720}, {1900, 706}},
                           downwards({{0, "#FFF0CE"}, {0.35, "#FFDDB0"}, {1, "#E79A86"}}),
                           "#FFFBEA",
                           0.1,
                           5}) +
                    meadow(cane, "#EFA08E", "#FFF3D4");
    for (auto& [x, y, r, ink] : {std::tuple{668., 876., 24., "#F28DB6"},
                                 {1540., 884., 30., "#8FCBB0"},
                                 {1118., 772., 17., "#F7C25C"},
                                 {212., 786., 19., "#A58BE0"}})
        field += gumdrop(r, ink).moved(x, y);
    Scatter scatter(5);
    // The bar lies around zero, so turning it keeps its middle in place. The four inks take turns,
    // which gives ten sprinkles of each.
    for (int i = 0; i < 40; i++)  // sprinkles
        field += fill(rectangle(-7, -2, 14, 4, 2).turned(scatter(-50, 50)).moved(scatter(20, 2020), scatter(764, 930)),
                      std::array{"#F28DB6", "#8FCBB0", "#7FB8D8", "#F7C25C"}[i % 4], 0.75);
    addIsland(album, {kingdom, "#FFDDB8", "#B5527E", "#FFF6EC", cake(), lollipop("#E4537A")});
    addHills(album, kingdom, far, middle, field);
}

}  // namespace art
