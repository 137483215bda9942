/*
 * Draws a landscape overgrown with thorns and hands its climate, castle, island and hill layers to
 * the album. Plants are built around zero, then scaled and moved to their spot, while the tower is
 * built at its place in the picture. Thorns are joined to their stem before it is lit, so light
 * and shade run over both as one shape. The island takes the tower again and a bramble in the ink
 * of the tower's vine, so those two inks belong together.
 */
#include "land.h"

namespace art {

namespace {
/// A branch with thorns that leaves the ground and comes back to it.
Drawing bramble(const Ink& ink) {
    Shape branch = ribbon({{-70, 10}, {-62, -50}, {-20, -98}, {34, -92}, {66, -46}, {70, 10}}, 13);
    // A thorn points up from zero, is turned there and only then moved; moved first, it would
    // swing around zero. It starts 4 below zero, which sinks its root into the branch. The turns
    // follow the curve: -80 points out to the left, 84 to the right, and the last two, 130 and
    // 200, point into the arch.
    for (auto& [x, y, turn] : {std::tuple{-68., -20., -80.},
                               {-52., -70., -50.},
                               {-12., -100., -10.},
                               {30., -95., 16.},
                               {58., -64., 50.},
                               {70., -20., 84.},
                               {-40., -66., 130.},
                               {40., -72., 200.}})
        branch |= lock(0, 4, 0, -26, 13, 2, 0.2).turned(turn).moved(x, y);
    // Built around zero so that one rose serves twice, whole and at 0.7. Both sit close to points
    // of the branch, (-20, -98) and (66, -46), and have to be moved along if the branch changes.
    Drawing rose =
        lit(disc(0, 0, 17), "#D9486A", {.shade = {5, 6}}) + fill(hoop(1, 1, 10, 7.4) | disc(1, 1, 3.4), "#9A2A52");
    return lit(branch, ink, {.shade = {4, 5}}) + rose.moved(-20, -96) + rose.scaled(0.7).moved(62, -50);
}

Drawing toadstool(const Ink& ink) {
    Shape cap = smooth({{-46, -58, 1}, {-38, -92}, {0, -112}, {38, -92}, {46, -58, 1}, {0, -50}});
    // The stem goes up to -60, behind the cap, so the cap is drawn after it and hides the joint.
    // The spots are cut with the cap, which keeps them from sticking out over its edge.
    return lit(smooth({{-12, 6, 1}, {-8, -60}, {8, -60}, {12, 6, 1}}), "#F3E6C8", {.shade = {7, 0}}) +
           lit(cap, ink, {.shade = {9, 10}}) +
           fill((disc(-16, -84, 8) | disc(14, -92, 6) | disc(22, -70, 7) | disc(-30, -66, 5)) & cap, "#FFF3DA");
}

/// The tower that the thorns have grown around.
Drawing tower() {
    const Ink stone = "#7C9A86", roof = "#5B3F6E";
    // Whatever its top, a wall goes down to 540, which gives the three towers one ground line.
    auto wall = [&](double x, double w, double top) {
        return lit(rectangle(x - w / 2, top, w, 540 - top, 3), stone,
                   {.shade = {w * 0.32, 0}, .rim = {2, 2}, .shadeInk = "#557A74"});
    };
    // The tip stands a tenth of the width to the right of the middle, and the sides draw in at
    // half the height, so the roof leans. The great spire has its tip at 1638 + 9.8 and 346 - 120
    // = 226.
    auto spire = [&](double x, double w, double foot, double height) {
        return lit(smooth({{x - w / 2, foot, 1},
                           {x - w * 0.16, foot - height * 0.5},
                           {x + w * 0.1, foot - height, 1},
                           {x + w * 0.2, foot - height * 0.5},
                           {x + w / 2, foot, 1}}),
                   roof, {.shade = {w * 0.24, 4}, .rim = {2, 2}});
    };
    // Winds up the middle tower, whose wall spans 1601 to 1675, and ends at 330, a little above
    // the wall's top of 344. The thorns below sit near its points and have to follow them.
    Shape vine = ribbon({{1590, 540}, {1612, 470}, {1668, 440}, {1676, 400}, {1622, 376}, {1616, 344}, {1650, 330}}, 9);
    for (auto& [x, y, turn] : {std::tuple{1606., 480., -40.},
                               {1650., 448., 160.},
                               {1674., 420., 80.},
                               {1640., 382., -20.},
                               {1618., 356., -90.}})
        vine |= lock(0, 4, 0, -20, 11, 2, 0.2).turned(turn).moved(x, y);
    // A spire starts 2 below the top of its wall and is 16 or 24 wider, so no gap shows under the
    // eaves. The vine is added last, as it has to lie over walls, windows and door.
    return wall(1566, 40, 450) + spire(1566, 56, 452, 74) + wall(1706, 44, 424) + spire(1706, 60, 426, 84) +
           wall(1638, 74, 344) + spire(1638, 98, 346, 120) +
           fill(rectangle(1622, 488, 32, 56, {16, 16, 0, 0}), "#3B3358") +
           fill(rectangle(1630, 366, 16, 28, {8, 8, 2, 2}) | rectangle(1700, 450, 12, 22, {6, 6, 2, 2}), "#FFE28A") +
           lit(vine, "#4A2F58", {.shade = {3, 4}});
}
}  // namespace

/// The thorn kingdom: whatever grows here defends itself.
void drawThornLand(Album& album) {
    const std::string kingdom = "thorn";
    // The second thorn leaves the first at a height of 26. Climate and meadow both use this shape,
    // so they change together.
    Shape thorn = lock(0, 0, 6, -64, 15, -10, 0.2) | lock(0, -26, -15, -42, 8, 2, 0.2);
    addClimate(album,
               {.kingdom = kingdom,
                .sky = {{0, "#3F6A7C"}, {0.16, "#6A8C90"}, {0.32, "#BFAE9C"}, {0.45, "#F6C3A6"}, {0.6, "#FBE6BC"}},
                .sun = "#FFF1C4",
                .halo = "#F2C9A8",
                .cloud = "#E9DCC0",
                .cloudShade = "#B9B49A",
                .wing = "#5B2A58",
                .front = "#4A2148",
                .floor = "#210E2C",
                .frontRim = "#D9A878",
                .tuft = "#6E3766",
                .blade = thorn,
                .mote = lit(lock(-14, 4, 14, -4, 20, 6, 0.55), "#E86A8E", smallPart)});
    addThing(album, kingdom, "castle", tower());

    // The points at 1500 and 1750 carry the castle: they lie at 516 and 512, and the tower's walls
    // go down to 540, so its foot is below the ridge line.
    Drawing far = sheet({{{90, 548},
                          {250, 570},
                          {430, 532},
                          {640, 578},
                          {860, 552},
                          {1100, 584},
                          {1360, 560},
                          {1500, 516},
                          {1750, 512},
                          {1900, 556}},
                         "#8FB08A",
                         "#F0EBC0",
                         0.08,
                         4});
    Drawing middle = sheet({{{60, 614},
                             {250, 592},
                             {480, 628},
                             {720, 606},
                             {960, 636},
                             {1200, 608},
                             {1430, 640},
                             {1670, 600},
                             {1900, 622}},
                            "#A8BE82",
                            "#F3F0C0",
                            0.09,
                            4});
    for (auto& [x, y, k, ink] :
         {std::tuple{130., 616., 0.95, "#5B3A62"}, {1440., 640., 0.5, "#6E4C70"}, {1890., 622., 0.8, "#5B3A62"}})
        middle += lapped(bramble(ink).scaled(k).moved(x, y));
    for (auto& [x, y, k, ink] :
         {std::tuple{300., 608., 0.5, "#C75A5A"}, {470., 632., 0.62, "#B8497A"}, {1130., 620., 0.44, "#C75A5A"}})
        middle += lapped(toadstool(ink).scaled(k).moved(x, y));

    Drawing field = sheet({{{100, 714}, {420, 700}, {800, 720}, {1200, 706}, {1560, 720}, {1900, 706}},
                           downwards({{0, "#E4E3A0"}, {0.35, "#C9CF82"}, {1, "#84985A"}}),
                           "#FBF8CC",
                           0.1,
                           5}) +
                    meadow(thorn, "#8FA45E", "#EEF0B0");
    // The shadow is not part of the toadstool and has to be scaled by k itself. 46 is half the
    // width of the cap, so at 0.5 both reach 23 to the side; the shadow is then set 8 to the right
    // and drawn first, to lie under the stem.
    for (auto& [x, y, k, ink] :
         {std::tuple{668., 880., 0.5, "#C75A5A"}, {1540., 888., 0.62, "#B8497A"}, {212., 790., 0.36, "#B8497A"}})
        field += fill(oval(x + 8, y, 46 * k, 9 * k), "#3B3A3A", 0.28) + toadstool(ink).scaled(k).moved(x, y);
    addIsland(album, {kingdom, "#BFCB7C", "#5B2A58", "#EAE6B4", tower(), bramble("#4A2F58")});
    addHills(album, kingdom, far, middle, field);
}

}  // namespace art
