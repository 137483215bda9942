/*
 * Draws small buildings, wayside places and dungeon scenes in code and enters them in the album as
 * icons. Each picture has a function without parameters that joins shapes with +, back to front,
 * so the order of the terms decides what hides what. Coordinates are units around (0, 0) with y
 * growing downwards, and many of the houses stand on y = 38. Nothing is kept between the
 * functions: drawHouseIcons calls them, pairs the results with names and passes the list to
 * addIcons.
 */
#include "kinds.h"

namespace art {

namespace {
const Ink brown = "#9A5636", iron = "#8FA3C8", glass = "#FFD97A", dusk = "#4A2E46";

// x is the middle and y the foot, so a door is placed by the ground it stands on: door(0, 38, 17,
// 23) covers x from -8.5 to 8.5 and y from 15 to 38. Two radii of half the width make the top a
// half circle.
Shape door(double x, double y, double w, double h) { return rectangle(x - w / 2, y - h, w, h, {w / 2, w / 2, 0, 0}); }

Drawing guild() {
    // The medal comes last because it hangs over the eaves: it spans y = -28 to 0, while the roof
    // ends at -6.
    return lit(rectangle(-32, -8, 64, 46, 3), "#F3CF96", middlePart) +
           fill(rectangle(-32, 14, 64, 4) | ribbon({{-30, 14}, {-16, -6}}, 4) | ribbon({{30, 14}, {16, -6}}, 4),
                "#8A5636") +
           lit(polygon({{-42, -6}, {-20, -36}, {20, -36}, {42, -6}}), "#3F8A6A", middlePart) +
           fill(door(0, 38, 17, 23), dusk) + fill(rectangle(-26, 20, 11, 11, 2) | rectangle(15, 20, 11, 11, 2), glass) +
           lit(rectangle(-2, -48, 3.6, 16), brown, fine) + lit(polygon({{1, -48}, {20, -43}, {1, -37}}), ember, fine) +
           medal("#2F6A8A", sign::swords(), 14).moved(0, -14);
}
Drawing forge() {
    // Both flames rise from (-11, 38), the middle of the hearth's foot, as the opening runs from x
    // = -27 to 5; if one moves, the other must follow. The smoke comes first so that the chimney
    // stands in front of it.
    return fill(disc(26, -38, 7) | disc(33, -45, 5), "#C9C0D8", 0.8) +
           lit(rectangle(15, -34, 16, 40, 2), "#6A6F8C", fine) +
           lit(rectangle(-34, -6, 68, 44, 3), "#8C93A8", middlePart) +
           lit(polygon({{-42, -3}, {-26, -28}, {30, -28}, {42, -3}}), "#5A4A64", middlePart) +
           fill(rectangle(-27, 8, 32, 30, {16, 16, 0, 0}), "#3A1A2E") +
           fill(lock(-11, 38, -13, 12, 22, 3, 0.35), "#F0642E") + fill(lock(-11, 38, -10, 21, 12, 0, 0.35), "#FFD368") +
           lit(art::sign::anvil().scaled(0.95).moved(21, 24), iron, fine);
}
Drawing library() {
    // The pillars are laid on after the door, and the inner pair covers 1.5 units of it at each
    // side. Their feet at y = 30 vanish under the step, which starts at 28 and follows later.
    Drawing pillars;
    for (double x : {-27., -9., 9., 27.}) pillars += lit(rectangle(x - 4, -8, 8, 38, 2), cream, {.shade = {3, 0}});
    return lit(rectangle(-35, -12, 70, 44), "#C9A8E0", middlePart) + fill(door(0, 30, 13, 22), dusk) + pillars +
           lit(polygon({{-43, -9}, {0, -38}, {43, -9}}), "#7A5AC0", middlePart) +
           lit(rectangle(-41, 28, 82, 10, 3), cream, fine) + fill(art::sign::book().scaled(0.72).moved(0, -18), cream);
}
Drawing labyrinth() {
    return lit(smooth({{-42, 38, 1}, {-38, -6}, {-16, -34}, {14, -36}, {38, -8}, {42, 38, 1}}), "#7C86A8",
               {.shade = {8, 8}}) +
           fill(rectangle(-19, -8, 38, 46, {19, 19, 0, 0}), "#1E1650") +
           fill(art::sign::maze().scaled(0.8).moved(0, 15), "#8FD0FF") +
           lit(lock(-30, 30, -42, 8, 14, 3, 0.4) | lock(32, 32, 41, 12, 12, -3, 0.4), "#5FA356", fine);
}
Drawing alchemy() {
    return fill(disc(-19, -42, 5) | disc(-26, -47, 3.4), "#B8F08A", 0.9) +
           lit(rectangle(-25, -34, 11, 26, 2), "#8A7AA8", fine) +
           lit(rectangle(-28, 0, 56, 38, 4), "#E0D0F0", middlePart) +
           lit(smooth({{-38, 2, 1}, {-18, -14}, {2, -42, 1}, {14, -18}, {38, 2, 1}}), "#6B47B4", middlePart) +
           fill(disc(2, -14, 6), glass) + fill(door(-13, 38, 15, 22), dusk) +
           lit(art::sign::flask().scaled(0.82).moved(14, 22), "#5FC86A", fine);
}
Drawing lucky() {
    Drawing awning;
    // Five strips of 16 units, the first from x = -40 to -24, join without gaps up to x = 40. The
    // odd count puts green at both ends.
    for (int i = 0; i < 5; i++)
        awning += lit(smooth({{-40, -22, 1}, {-24, -22, 1}, {-24, -2}, {-32, 4}, {-40, -2}}).moved(i * 16, 0),
                      i % 2 ? cream : Ink("#5FC06A"), {.shade = {0, 5}, .rim = none});
    // The gold bar spans y = -28 to -20 and hides the strips' upper edge at -22, so it has to
    // follow the awning.
    return lit(rectangle(-33, -6, 66, 44, 3), "#FFE9A8", middlePart) + fill(rectangle(-25, 8, 24, 18, 2), "#8A2E4E") +
           fill(door(16, 38, 17, 27), dusk) + awning + lit(rectangle(-42, -28, 84, 8, 4), gold, fine) +
           medal("#3F8A4A", art::sign::sevens(), 13.5).moved(0, -34) + fill(disc(-13, 17, 6), brightGold);
}
Drawing backstreet() {
    // The alley is the gap between the two houses, x = -12 to 12. The glow has a radius of 15 and
    // so spills 3 units onto each wall; its ink fades to nothing outwards, which keeps the disc's
    // edge from showing.
    return lit(rectangle(-38, -34, 26, 72, 2), "#4A4468", middlePart) +
           lit(rectangle(12, -42, 27, 80, 2), "#5A5278", middlePart) +
           fill(rectangle(-32, -24, 8, 9, 1) | rectangle(20, -30, 9, 10, 1), glass) +
           fill(polygon({{-12, 38}, {-12, -16}, {12, -16}, {12, 38}}), "#1A1440") +
           lit(polygon({{-15, -18}, {15, -18}, {18, -6}, {-18, -6}}), "#8A2E4E", fine) +
           fill(disc(0, 14, 15), outwards({{0, "#FFC46A", 0.7}, {1, "#FFC46A", 0}})) +
           lit(art::sign::mask().scaled(0.62).moved(0, 14), "#FFC46A", fine);
}
Drawing potions() {
    const Ink smoke[] = {"#F0708A", "#FFC95A", "#7FD08A", "#7FB8F5"};
    Drawing cloud;
    // i % 2 * 5 lifts every second puff: the centres lie at y = -36, -41, -36, -41, while x goes
    // from 17 to 35 in steps of 6. The 4 is also the length of smoke, so change both together.
    for (int i = 0; i < 4; i++) cloud += fill(disc(17 + i * 6, -36 - i % 2 * 5, 6), smoke[i], 0.95);
    return cloud + lit(rectangle(15, -32, 12, 26, 2), "#B8733F", fine) +
           lit(smooth({{-14, -18, 1}, {14, -18, 1}, {35, 12}, {28, 38, 1}, {-28, 38, 1}, {-35, 12}}), "#F5B8C8",
               {.shade = {8, 7}}) +
           lit(polygon({{-20, -14}, {-8, -36}, {8, -36}, {20, -14}}), "#C24A6E", middlePart) +
           fill(door(-3, 38, 17, 24), dusk) + fill(disc(-20, 12, 6) | disc(17, 12, 6), glass) +
           fill(ribbon({{-31, 22}, {-13, 26}}, 4) | ribbon({{8, 26}, {31, 22}}, 4), "#E8688E");
}
Drawing caravanStop() {
    // Hoop, spokes and hub are united with | before they are lit, so they take the light as one
    // wheel. The spokes reach 19 units from the hub at (0, 17), which ends them inside the hoop's
    // 14.5 to 21.
    return lit(rectangle(-27, -30, 6, 68, 2) | rectangle(21, -30, 6, 68, 2), brown, fine) +
           lit(polygon({{-42, -22}, {-30, -40}, {30, -40}, {42, -22}}), "#E0903A", middlePart) +
           fill(polygon({{-21, -22}, {-15, -40}, {-3, -40}, {-5, -22}}) |
                    polygon({{10, -22}, {8, -40}, {20, -40}, {27, -22}}),
                cream) +
           lit(hoop(0, 17, 21, 14.5) | rectangle(-2, -2, 4, 38) | rectangle(-19, 15, 38, 4) | disc(0, 17, 5), "#C77C48",
               fine) +
           lit(rectangle(-40, 35, 80, 6, 3), "#8A5636", fine) + medal("#3F78B8", art::sign::wheel(), 10).moved(0, -14);
}
Drawing arena() {
    Drawing arches;
    // One x serves both storeys. The upper arches stand on y = 14, where the ledge begins; the
    // lower ones stand on 36 and reach up to 19, just under the ledge's lower edge at 18.
    for (double x : {-27., -9., 9., 27.})
        arches += fill(door(x, 14, 11, 17), "#7A3A3A") + fill(door(x, 36, 11, 17), "#5A2436");
    return lit(lock(-33, -20, -33, -44, 3, 0) | polygon({{-33, -44}, {-18, -38}, {-33, -33}}) |
                   polygon({{33, -44}, {18, -38}, {33, -33}}) | rectangle(32, -44, 2.6, 26),
               ember, fine) +
           lit(smooth({{-42, -14, 1}, {0, -24}, {42, -14, 1}, {39, 38, 1}, {-39, 38, 1}}), "#F0C890",
               {.shade = {8, 7}}) +
           fill(rectangle(-41, 14, 82, 4), "#C98F5A") + arches +
           lit(art::sign::swords().scaled(0.8).moved(0, -24), "#E6EFFA", fine);
}

// What a caravan meets on its way.
Drawing garrison() {
    // The battlements reach down to y = -5, 3 units into the wall that begins at -8. Overlap and |
    // make one outline of it all, so light and rim follow the whole instead of drawing a seam
    // under each block.
    Shape wall = rectangle(-36, -8, 72, 46) | rectangle(-36, -17, 13, 12) | rectangle(-13, -17, 11, 12) |
                 rectangle(3, -17, 11, 12) | rectangle(23, -17, 13, 12);
    return lit(rectangle(-2, -44, 3.4, 30), brown, fine) +
           lit(polygon({{1, -44}, {24, -37}, {1, -29}}), "#3F78B8", fine) + lit(wall, "#A8B4D0", {.shade = {7, 7}}) +
           fill(door(0, 38, 20, 27), dusk) + fill(rectangle(-26, 4, 5, 13, 2) | rectangle(21, 4, 5, 13, 2), dusk);
}
Drawing ruins() {
    // The slab follows the two stumps and covers their feet between y = 28 and 30; the fallen
    // stone comes after the slab and lies in front of it.
    return lit(polygon({{-34, 30}, {-34, -18}, {-29, -27}, {-24, -20}, {-19, -29}, {-18, 30}}), "#B8B0C8", middlePart) +
           lit(polygon({{16, 30}, {16, 0}, {21, -7}, {27, 1}, {32, -3}, {33, 30}}), "#B8B0C8", middlePart) +
           lit(rectangle(-38, 28, 76, 10, 3), "#8F88A8", fine) +
           lit(polygon({{-10, 30}, {-4, 14}, {8, 18}, {10, 30}}), "#A8A0B8", fine) +
           lit(lock(-28, 28, -42, 6, 13, 3, 0.5) | lock(26, 2, 40, -16, 11, -3, 0.5), "#6FA35A", fine) +
           fill(sparkle(-2, -18, 12, 0.22), "#FFE9A8");
}
Drawing stall() {
    Drawing awning;
    // Four strips of 18 units cover x = -36 to 36. With an even count the ends differ: orange on
    // the left, cream on the right.
    for (int i = 0; i < 4; i++)
        awning += lit(smooth({{-36, -34, 1}, {-18, -34, 1}, {-18, -14}, {-27, -7}, {-36, -14}}).moved(i * 18, 0),
                      i % 2 ? cream : Ink("#F0A030"), {.shade = {0, 5}, .rim = none});
    // The counter follows the fruit and covers what lies below y = 12, so the discs seem to rest
    // in it. The awning comes last to hide the tops of the posts.
    return lit(rectangle(-33, -20, 5, 58, 2) | rectangle(28, -20, 5, 58, 2), brown, fine) +
           lit(disc(-16, 7, 8) | disc(-2, 8, 8), "#F0506E", fine) + lit(disc(14, 7, 8), "#8FCB5A", fine) +
           lit(rectangle(-36, 12, 72, 22, 4), "#C77C48", middlePart) + fill(rectangle(-36, 21, 72, 3), "#9A5636") +
           awning;
}
Drawing tradePost() {
    // The beam stays level and the cords carry the difference: on the left they fall from y = -28
    // to 2, on the right to -8, so the pan with the coin hangs 10 units lower. A pan and its load
    // have to move together with the ends of their cords.
    return lit(rectangle(-3, -34, 6, 70, 2), brown, fine) + lit(rectangle(-34, -32, 68, 6, 3), gold, fine) +
           fill(ribbon({{-30, -28}, {-38, 2}}, 2) | ribbon({{-30, -28}, {-20, 2}}, 2) |
                    ribbon({{30, -28}, {20, -8}}, 2) | ribbon({{30, -28}, {39, -8}}, 2),
                gold) +
           lit(disc(-29, -4, 8), brightGold, fine) +
           lit(smooth({{-42, 2, 1}, {-16, 2, 1}, {-22, 13}, {-36, 13}}), gold, fine) +
           lit(rectangle(23, -20, 13, 11, 2), "#C77C48", fine) +
           lit(smooth({{16, -8, 1}, {43, -8, 1}, {37, 3}, {22, 3}}), gold, fine) +
           lit(rectangle(-19, 34, 38, 8, 4), brown, fine);
}

Drawing mageTower() {
    // The notch at (-2, -34) between the two peaks breaks the roof. door() serves for the lit
    // windows too, with y as the sill.
    return fill(disc(0, -8, 46), outwards({{0, "#9F7AF0", 0.5}, {1, "#9F7AF0", 0}})) +
           lit(polygon({{-18, 40}, {-13, -22}, {13, -22}, {18, 40}}), "#8A84B8", {.shade = {9, 0}}) +
           lit(polygon({{-20, -20}, {-7, -46}, {-2, -34}, {5, -44}, {20, -20}}), "#5B3FA8", smallPart) +
           lit(rectangle(-22, -23, 44, 8, 3), "#B9B0E0", fine) + fill(door(-1, 0, 9, 14) | door(3, 20, 8, 12), glass) +
           fill(door(0, 40, 12, 14), dusk) +
           lit(polygon({{24, -34}, {33, -40}, {36, -30}, {28, -26}}) |
                   polygon({{-33, -12}, {-25, -17}, {-23, -7}, {-30, -4}}),
               "#8A84B8", fine);
}
Drawing wanted() {
    return lit(polygon({{-31, -40}, {28, -43}, {32, 36}, {12, 40}, {-4, 35}, {-20, 42}, {-33, 36}}), "#F0D8A8",
               middlePart) +
           fill(rectangle(-23, -33, 46, 7, 2), "#8A3A2E") +
           lit(art::sign::skull().scaled(1.25).moved(0, -1), "#5A3A4A", fine) +
           fill(rectangle(-20, 25, 40, 5, 2), "#B8956A") + lit(disc(0, -41, 5), ember, fine);
}
Drawing underground() {
    // The rectangle cuts the glow off at y = 40, the cave's floor; the disc alone would run on to
    // 26 + 30 = 56, past the frame's edge at 48. The crystal is scaled before it is moved: its
    // foot at 40 becomes 18.4, then 38.4. The other way round, the shift would shrink as well.
    return lit(smooth({{-44, 40, 1}, {-40, -4}, {-20, -34}, {6, -40}, {34, -22}, {44, 14}, {44, 40, 1}}), "#5A4A78",
               {.shade = {8, 8}}) +
           fill(smooth({{-30, 40, 1}, {-28, 4}, {0, -22}, {28, 4}, {30, 40, 1}}), "#1A1040") +
           fill(disc(0, 26, 30) & rectangle(-30, -30, 60, 70), outwards({{0, "#9F7AF0", 0.7}, {1, "#9F7AF0", 0}})) +
           (crystal("#8A63DE").scaled(0.46)).moved(0, 20) +
           lit(polygon({{-24, 40}, {-22, 22}, {-15, 28}, {-13, 40}}), "#5FC0F0", fine) +
           lit(polygon({{14, 40}, {17, 20}, {24, 26}, {25, 40}}), "#F070B8", fine);
}
}  // namespace

void drawHouseIcons(Album& album) {
    // addIcons puts "icon/" before these names, which need not match the functions: potions()
    // becomes house-potion. The trailing 1 replaces the default sharpness, so a place comes to 96
    // points a side and the others to 96 * 1.1875 = 114. mageTower and underground are entered
    // under two names each, so a change to either shows in two icons.
    const std::vector<Icon> icons = {
        {"house-guild", guild()},
        {"house-forge", forge()},
        {"house-library", library()},
        {"house-labyrinth", labyrinth()},
        {"house-alchemy", alchemy()},
        {"house-lucky", lucky()},
        {"house-backstreet", backstreet()},
        {"house-potion", potions()},
        {"house-caravan", caravanStop()},
        {"house-arena", arena()},
        {"place-garrison", garrison(), 1},
        {"place-ruins", ruins(), 1},
        {"place-store", stall(), 1},
        {"place-trade", tradePost(), 1},
        {"dungeon-tower", mageTower()},
        {"icon_brokentower_profile", mageTower()},
        {"dungeon-monster", wanted()},
        {"dungeon-underground", underground()},
        {"icon_magicstone_profile", underground()},
    };
    addIcons(album, icons);
}

}  // namespace art
