/*
 * Builds one kingdom's scenery and hands it to the album: the climate, the castle, three sheets of
 * hills and an icon for the map. Trees and crystals are drawn around zero, then scaled and moved
 * into place, while the castle is drawn at its canvas position from the start. What stands on a
 * sheet must be added before addHills takes the sheets. drawViews in land.cpp finds the layers
 * again by name, so it has to run after drawDarkLand.
 */
#include "land.h"

namespace art {

namespace {
Drawing bareTree(const Ink& ink) {
    Shape tree = smooth({{-14, 8, 1}, {-6, -30}, {-12, -76}, {2, -120}, {8, -76}, {8, -30}, {18, 8, 1}});
    // The last two branches fork from the first two: (-42, -88) lies close to the line from (-8,
    // -58) to (-66, -104), so they must move along with them. United with the trunk into one
    // shape, they are lit as a single silhouette without edges at the joints.
    for (auto& [x, y, ex, ey, w, b] : {std::tuple{-8., -58., -66., -104., 15., -14.},
                                       {4., -70., 62., -122., 15., 14.},
                                       {-2., -96., -34., -150., 12., 8.},
                                       {4., -100., 34., -156., 11., -6.},
                                       {-42., -88., -56., -128., 8., 4.},
                                       {40., -100., 74., -104., 8., -6.}})
        tree |= lock(x, y, ex, ey, w, b, 0.2);
    return lit(tree, ink, {.shade = {5, 4}});
}

/// The castle nobody returns from; somebody is at home.
Drawing castle() {
    const Ink stone = "#463A86", roof = "#2A2160";
    // `top` is the y where the wall begins and `bent` pushes the roof's tip sideways. tower(1638,
    // 62, 360, 118, 0) gives a wall from x 1607 to 1669 and y 360 to 540, with the tip at y 242.
    // The eaves sit at `top` + 4, over the wall, so no gap opens.
    auto tower = [&](double x, double w, double top, double height, double bent) {
        return lit(rectangle(x - w / 2, top, w, 540 - top, 2), stone,
                   {.shade = {w * 0.34, 0}, .rim = {2, 2}, .shadeInk = "#33296C"}) +
               lit(smooth({{x - w * 0.7, top + 4, 1},
                           {x - w * 0.2, top - height * 0.4},
                           {x + bent, top - height, 1},
                           {x + w * 0.24, top - height * 0.4},
                           {x + w * 0.7, top + 4, 1}}),
                   roof, {.shade = {w * 0.26, 4}, .rim = {2, 2}});
    };
    Shape windows;
    // Centres of the windows, at the x of their towers: if a tower moves, these must follow.
    for (auto& [x, y] :
         {std::pair{1638., 392.}, {1638., 440.}, {1580., 452.}, {1696., 436.}, {1534., 490.}, {1742., 482.}})
        windows |= rectangle(x - 6, y - 12, 12, 24, {6, 6, 1, 1});
    // Neighbouring roofs overlap, so the broad middle tower comes last of the five and lies in
    // front. Windows and door follow the walls they are painted on.
    return tower(1534, 34, 466, 60, -12) + tower(1742, 34, 458, 66, 14) + tower(1580, 44, 424, 84, -8) +
           tower(1696, 44, 408, 90, 10) + tower(1638, 62, 360, 118, 0) + fill(windows, "#FFC46A") +
           fill(rectangle(1622, 490, 32, 56, {16, 16, 0, 0}), "#1A1440");
}
}  // namespace

/// The dark kingdom, by the light of a large moon.
void drawDarkLand(Album& album) {
    const std::string kingdom = "dark";
    Shape spike = lock(0, 0, -4, -70, 11, -6, 0.15);
    addClimate(album,
               {.kingdom = kingdom,
                .sky = {{0, "#1E1C50"}, {0.18, "#3A2F78"}, {0.34, "#6A4C9C"}, {0.48, "#8C63B8"}, {0.6, "#B98FD0"}},
                .sun = "#E9DCFF",
                .halo = "#9C7BD6",
                .cloud = "#7A62B8",
                .cloudShade = "#55428F",
                .wing = "#251A4C",
                .front = "#1F1644",
                .floor = "#0E0924",
                .frontRim = "#8C6FD0",
                .tuft = "#35276A",
                .blade = spike,
                .mote = lit(sparkle(0, 0, 15, 0.3), "#D9A0FF", {.shade = none})});
    addThing(album, kingdom, "castle", castle());

    // The rise to 514 and 510 between x 1500 and 1760 is the castle's hill; its walls reach from
    // 1517 to 1759 and end at 540, below that ridge.
    Drawing far = sheet({{{100, 560, 1},
                          {250, 520},
                          {400, 570},
                          {620, 548},
                          {840, 584},
                          {1120, 556},
                          {1380, 580},
                          {1500, 514},
                          {1760, 510},
                          {1900, 562}},
                         "#5B49A0",
                         "#C9B4F0",
                         0.2,
                         4});
    Drawing middle = sheet({{{60, 606},
                             {250, 628},
                             {470, 594},
                             {720, 632},
                             {950, 604},
                             {1200, 636},
                             {1430, 602},
                             {1680, 630},
                             {1900, 600}},
                            "#6C5AB2",
                            "#D6C4F6",
                            0.18,
                            4});
    // Half-size trees in a paler ink look further off. Scaling works around zero, so it has to
    // come before the move, or the position would shrink as well.
    for (auto& [x, y, k, ink] : {std::tuple{120., 620., 0.92, "#33276E"},
                                 {468., 604., 0.5, "#43358A"},
                                 {1500., 616., 0.5, "#43358A"},
                                 {1880., 612., 0.88, "#33276E"}})
        middle += lapped(bareTree(ink).scaled(k).moved(x, y));
    middle += crystals("#7FD3E8").scaled(0.5).moved(300, 628) + crystals("#D08CF0").scaled(0.4).moved(1180, 640);

    Drawing field = sheet({{{100, 714}, {420, 700}, {800, 720}, {1200, 706}, {1560, 720}, {1900, 706}},
                           downwards({{0, "#A998DC"}, {0.35, "#8E7CCB"}, {1, "#51409A"}}),
                           "#E6DAFF",
                           0.16,
                           5}) +
                    meadow(spike, "#6A58AE", "#B9A9E8");
    // The shadow grows with `k` and is added first, so that the crystals stand on it.
    for (auto& [x, y, k, ink] :
         {std::tuple{668., 880., 0.44, "#D08CF0"}, {1540., 888., 0.56, "#7FD3E8"}, {212., 790., 0.3, "#7FD3E8"}})
        field += fill(oval(x + 10, y + 2, 60 * k, 11 * k), "#1A1238", 0.35) + crystals(ink).scaled(k).moved(x, y);
    addIsland(album, {kingdom, "#8E7CCB", "#2A1F58", "#D6C4F6", castle(), bareTree("#33276E")});
    addHills(album, kingdom, far, middle, field);
}

}  // namespace art
