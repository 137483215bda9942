/*
 * Builds the savanna: a climate, a citadel, far and middle hills, a field and an island for the
 * map. Acacias and rocks are drawn around zero and set onto a sheet; the citadel has coordinates
 * of its own and is moved onto the far hill. Sheets are complete, with whatever stands on them,
 * before addHills registers them. The helpers in land.cpp choose the sprite names, under which
 * drawViews looks them up afterwards.
 */
#include "land.h"

namespace art {

namespace {
Drawing acacia(const Ink& leaves) {
    // The outline climbs one branch, dips to the fork at (0, -66) and climbs the other. Both
    // branches end near y -98, where the crown, added last, covers them; raising the crown would
    // bare the cut ends.
    Shape trunk = smooth({{-8, 6, 1},
                          {-5, -50},
                          {-22, -96, 1},
                          {-14, -98, 1},
                          {0, -66},
                          {10, -100, 1},
                          {18, -98, 1},
                          {7, -46},
                          {10, 6, 1}});
    Shape crown = oval(0, -112, 82, 20) | oval(-34, -124, 44, 18) | oval(34, -128, 48, 20) | oval(4, -138, 40, 16);
    return lit(trunk, dark(leaves, 0.25), {.shade = none}) +
           lit(oval(-58, -88, 34, 11) | oval(62, -92, 32, 11), dark(leaves, 0.12), middlePart) +
           lit(crown, leaves, {.shade = {9, 10}, .rim = {2.6, 3.2}});
}

/// The lion citadel on its rock.
Drawing citadel() {
    const Ink stone = "#E59A75", roof = blend(stone, "#B8504A", 0.45);
    // Walls end at y 540 whatever `h` is: they start at 510 - h and are h + 30 high. With w 40 and
    // h 60 the wall runs from 450 to 540 and the dome from 452 up to 394. The flat top starts at
    // 500 - h and is 14 high, so it overlaps the wall by 4. Both kinds of top are wider than the
    // wall.
    auto tower = [&](double x, double w, double h, bool dome) {
        Shape top = dome ? smooth({{x - w * 0.72, 512 - h, 1},
                                   {x - w * 0.6, 490 - h},
                                   {x, 470 - h - w * 0.4},
                                   {x + w * 0.6, 490 - h},
                                   {x + w * 0.72, 512 - h, 1}})
                         : rectangle(x - w * 0.64, 500 - h, w * 1.28, 14, 3);
        return lit(rectangle(x - w / 2, 510 - h, w, h + 30, 3), stone,
                   {.shade = {w * 0.34, 0}, .rim = {2, 2}, .shadeInk = "#CF7B62"}) +
               lit(top, roof, {.shade = {w * 0.3, 4}, .rim = {2, 2}});
    };
    // The disc and its rays are one shape, lit together; the paler disc then lies on it.
    Drawing sun = lit(disc(1072, 334, 24) | star(1072, 334, 46, 27, 14), "#D9785A", {.shade = {5, 6}, .rim = {2, 2}}) +
                  lit(disc(1072, 334, 19), "#FFDFA0", {.shade = {4, 4}});
    // The walls of the flat towers overlap: one ends at x 1045 while the middle one begins at
    // 1041. The order therefore decides what is in front, from the domes outside to the middle
    // tower. The sun crowns that tower and must follow it, as must door and windows.
    return tower(976, 40, 60, true) + tower(1166, 40, 66, true) + tower(1022, 46, 96, false) +
           tower(1122, 46, 96, false) + tower(1072, 62, 140, false) + sun +
           fill(rectangle(1058, 452, 28, 60, {14, 14, 0, 0}), "#A8524E") +
           fill(rectangle(1015, 440, 14, 26, {7, 7, 2, 2}) | rectangle(1115, 440, 14, 26, {7, 7, 2, 2}), "#FFE9A8");
}

Drawing rock(double r) {
    // Everything but the shadow's offset and the foot at y 4 grows with `r`. For r 34 the stone
    // runs from x -34 to 37.4 and up to y -34. The foot dips below zero, so the stone sits in the
    // ground.
    return fill(oval(12, 4, r * 1.4, r * 0.34), "#7A3040", 0.3) +
           lit(smooth({{-r, 4, 1}, {-r * 0.8, -r * 0.6}, {0, -r}, {r * 0.9, -r * 0.5}, {r * 1.1, 4, 1}}), "#B9805E",
               {.shade = {r * 0.3, r * 0.3}});
}
}  // namespace

/// Golden savanna at the golden hour.
void drawLionLand(Album& album) {
    const std::string kingdom = "lion";
    // Stands on zero, as tuft scales and turns it around that point; the front and the meadow
    // share it.
    Shape blade = lock(0, 0, 0, -68, 13, 6);
    addClimate(album,
               {.kingdom = kingdom,
                .sky = {{0, "#3B5590"}, {0.15, "#75709F"}, {0.3, "#DB9189"}, {0.44, "#FFC088"}, {0.58, "#FFE4A8"}},
                .sun = "#FFF4CC",
                .halo = "#FFB59A",
                .cloud = "#FFD6AC",
                .cloudShade = "#F0AA8A",
                .wing = "#7A2E42",
                .front = "#6A2740",
                .floor = "#33183A",
                .frontRim = "#F5A868",
                .tuft = "#93403F",
                .blade = blade,
                .mote = lit(lock(-16, 0, 18, -3, 15, 5, 0.45), "#F08A3C", smallPart)});
    // Moves the middle tower from x 1072 to 1638 and the foot of the walls to y 548, onto the hill
    // that the far sheet raises between 1520 and 1760.
    addThing(album, kingdom, "castle", citadel().moved(566, 8));

    Drawing middle = sheet({{{60, 610},
                             {240, 588},
                             {460, 626},
                             {700, 640},
                             {940, 604},
                             {1190, 628},
                             {1420, 642},
                             {1660, 596},
                             {1900, 614}},
                            "#EFA262",
                            "#FFE6AC",
                            0.09,
                            4});
    // At 120 the leaves reach to about 120 - 92 * 0.92 = 35. Nearer to the edge they would cross
    // zero, and lapped would add the missing part at the right end.
    for (auto& [x, y, k, ink] : {std::tuple{120., 626., 0.92, "#C8683C"},
                                 {428., 628., 0.46, "#D07A48"},
                                 {1868., 614., 0.9, "#C8683C"},
                                 {1490., 632., 0.5, "#D07A48"}})
        middle += lapped(acacia(ink).scaled(k).moved(x, y));

    // The field the fight stands on: pale, so that figures read.
    Drawing field = sheet({{{100, 716}, {420, 700}, {800, 722}, {1200, 706}, {1560, 722}, {1900, 706}},
                           downwards({{0, "#FFD88E"}, {0.35, "#F3B25C"}, {1, "#D07A3A"}}),
                           "#FFF3CC",
                           0.1,
                           5});
    // Before the rocks, so that stones cover stripes and tufts.
    field += meadow(blade, "#D98E42", "#FFE0A0");
    // Rocks don't go through lapped, so they have to keep clear of both ends, shadow included.
    for (auto& [x, y, r] : {std::tuple{668., 876., 26.}, {1540., 884., 34.}, {1118., 772., 18.}, {212., 786., 20.}})
        field += rock(r).moved(x, y);
    Drawing far = sheet({{{100, 560},
                          {260, 528},
                          {420, 560},
                          {640, 586},
                          {900, 566},
                          {1160, 580},
                          {1420, 570},
                          {1520, 508},
                          {1760, 500},
                          {1900, 548}},
                         "#F2B183",
                         "#FFF0C4",
                         0.08,
                         4});
    // The citadel goes in without its move, because addIsland places it by its box.
    addIsland(album, {kingdom, "#F7C368", "#8A3A48", "#FFE9B8", citadel(), acacia("#C8683C")});
    addHills(album, kingdom, far, middle, field);
}

}  // namespace art
