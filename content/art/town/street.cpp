// The town's street: sheets that repeat every `lap`, the houses that stand before them, and what lies between.
#include "houses.h"

namespace art {

using namespace town;

namespace {
// Everything grows upwards from a foot at y 0, so heights are negative. The trunk and branches
// come first, then a darkened crown, a lighter one over it and bright flecks last. Each layer
// covers part of the one before, so the order makes the depth.
Drawing tree(const Ink& leaves) {
    const Light leafy{.shade = {14, 16}, .rim = {3, 3.6}, .depth = 0.22, .clean = 2};
    return lit(lock(0, 4, 4, -250, 40, 8, 0.1) | lock(0, -110, -60, -220, 18, -10) | lock(2, -130, 62, -230, 16, 10),
               timber) +
           lit(disc(-62, -226, 54) | disc(64, -236, 56) | disc(0, -250, 62), dark(leaves, 0.16), leafy) +
           lit(disc(-44, -286, 54) | disc(12, -322, 56) | disc(52, -282, 46) | disc(-2, -268, 44), leaves, leafy) +
           fill(oval(-50, -300, 10, 6) | oval(4, -342, 12, 6) | oval(-16, -272, 9, 5) | oval(-82, -226, 9, 5),
                bright(leaves, 0.4));
}

/// Other people's houses, paled by the evening air.
Drawing roofs(unsigned seed, int count, double foot, double size, double haze) {
    const Ink air = "#F7C9A2", covers[] = {"#C9574A", "#4F74A8", "#B8763F", "#5F8A7A", "#8A5AA8"};
    Scatter scatter(seed);
    Drawing row;
    for (int i = 0; i < count; i++) {
        // Index 2 and every fifth after it is a spire: among 17 houses these are 2, 7 and 12. A
        // spire's measures are fixed and make no calls to `scatter`, unlike those of its
        // neighbours.
        const bool spire = i % 5 == 2;
        const double w = spire ? 84 : scatter(150, 190), h = spire ? 290 : scatter(140, 210);
        // Stepping by 3 through the five covers gives 0, 3, 1, 4, 2, so neighbours differ and all
        // five appear before one returns.
        const Ink wall = blend(i % 2 ? "#F0D0A8" : "#D8A090", air, haze), cover = blend(covers[i * 3 % 5], air, haze);
        // The wall runs 200 below the foot, before scaling, so that whatever stands in front can
        // hide its lower end. The chimney is added before the roof, which then covers where it
        // begins.
        Drawing house = lit(rectangle(-w / 2, -h, w, h + 200), wall, {.shade = {w * 0.2, 0}, .depth = 0.1}) +
                        fill(rectangle(w * 0.2, -h - 70, 16, 70), dark(wall, 0.14)) +
                        lit(roofShape(0, -h, w + 28, spire ? 130 : 78, i % 2 && !spire ? w * 0.6 : 0), cover,
                            {.shade = {18, 6}, .depth = 0.12});
        // Storeys are counted down from the eaves. A spire 290 high gets windows at -228, -158,
        // -88 and -18, one to a storey; a house 140 high gets two storeys, at -78 and -8, with two
        // windows each.
        for (double y = -h + 62; y < 0; y += 70)
            for (double x : spire ? std::vector{-4.} : std::vector{-w * 0.26, w * 0.14})
                house += fill(arch(x, y, 22, 36), scatter(0, 1) < 0.6 ? Ink("#FFEDB8") : dark(wall, 0.16));
        // Scaling comes before moving, so `foot` and the place along the lap stay in street units.
        // The half step leaves the same room at both ends, so the spacing across the seam matches
        // that between neighbours.
        row += lapped(house.scaled(size).moved((i + 0.5) * lap / count + scatter(-16, 16), foot));
    }
    return row;
}

Drawing gardens() {
    Drawing all;
    // Six steps of 340 make 2040, as do 34 hedge steps of 60, 20 kerbstones of 102 and 15 flower
    // steps of 136. The spacing at the seam is even only while `lap` has that length. Tree sizes
    // cycle through 0.62, 0.70 and 0.78.
    for (int i = 0; i < 6; i++)
        all +=
            lapped(tree(i % 3 == 1 ? "#E8A86A" : "#A8B47A").scaled(0.62 + i * 7 % 3 * 0.08).moved(150 + i * 340, 740));
    Shape hedge;
    // Heights repeat after 17 discs, so disc -1 matches disc 33, and disc 0 matches disc 34, each
    // pair 2040 apart. Adding 34 keeps the remainder from going negative at -1: 33 % 17 is 16,
    // then 80 % 3 is 2, which lowers the disc by 18.
    for (int i = -1; i <= 34; i++) hedge |= disc(i * 60, 700 + (i + 34) % 17 * 5 % 3 * 9, 44);
    all += lit(hedge, "#94A46E", {.shade = none, .rim = {2, 4}}) +
           masonry(rectangle(-60, 706, lap + 120, 70), "#DDB498") +
           lit(rectangle(-60, 698, lap + 120, 14), "#F5D8B4", smallPart);
    return all;
}

Drawing cobbles() {
    Drawing road =
        fill(rectangle(-10, 744, lap + 20, 340), downwards({{0, "#F5D2A0"}, {0.5, "#E6B47E"}, {1, "#B87A5E"}}));
    Scatter scatter(31);
    int row = 0;
    // Rows grow taller towards the viewer. `y` advances by the old height before `high` grows:
    // 806, then 828, then about 852.7.
    for (double y = 806, high = 17; y < canvasHeight; y += high + 5, high *= 1.16, row++) {
        // Rounding down to a whole number of stones and then stretching them makes each row close
        // at the seam. For a lap of 2040 the first row has int(2040 / 57.8) = 35 stones, each
        // about 58.3 wide including its joint.
        const int count = int(lap / (high * 3.4));
        const double wide = lap / count;
        // One draw settles both questions: below 0.3 a pale stone, from there to 0.62 a dark one,
        // above that bare road. Odd rows are shifted by half a stone so that the joints do not
        // line up.
        for (int i = 0; i < count; i++)
            if (const double pick = scatter(0, 1); pick < 0.62)
                road += lapped(fill(rectangle((i + row % 2 * 0.5) * wide, y, wide - 7, high, high * 0.45),
                                    pick < 0.3 ? "#FFEBC0" : "#A8654E", pick < 0.3 ? 0.36 : 0.16));
    }
    // This strip ends at 802 and the kerbstones added next end at 796, so only its lowest 6 remain
    // as their shadow.
    road += fill(rectangle(-10, 794, lap + 20, 8), "#7A3040", 0.16);
    for (int i = 0; i < 20; i++)
        road += lit(rectangle(i * 102 + 1, 780, 100, 16, 4), "#F0D8B8", {.shade = {0, 6}, .depth = 0.2});
    return road;
}

Drawing flowerBed() {
    Scatter scatter(17);
    Drawing bed;
    for (int i = 0; i < 15; i++) {
        const double x = i * 136 + scatter(0, 70);
        Drawing plant = tuft(scatter, lock(0, 0, 0, -62, 16, 5), "#6A3A5E", 6);
        for (double side : {-20., 16.}) {
            const double y = scatter(-66, -40);
            plant +=
                fill(star(side, y, 8, 4, 5).grown(3), i % 2 ? "#E8708A" : "#F2A860") + fill(disc(side, y, 3.4), cream);
        }
        // Scaling about the plant's own foot first keeps every foot at 1046. The sheet added after
        // the loop, with its points between 1036 and 1048, then covers the feet.
        bed += lapped(plant.scaled(scatter(0.7, 1.1)).moved(x, 1046));
    }
    return bed +
           sheet({{{60, 1046}, {500, 1036}, {900, 1048}, {1400, 1036}, {1880, 1046}}, "#43264A", "#FFC69A", 0.16, 3});
}

Drawing streetLamp() {
    return lit(rectangle(-5, -250, 10, 250) | rectangle(-15, -44, 30, 46, {12, 12, 2, 2}) |
                   rectangle(-26, -222, 52, 6, 3) | disc(0, -120, 9),
               iron, thinPart) +
           lantern().scaled(1.4).moved(0, -272);
}

// The basin is drawn in two halves: its far side and water first, the front wall last. The front
// has an oval cut from its top, so the water and the foot of the column stay visible behind the
// rim. The upper bowl is an oval of which only the part below -130 is kept.
Drawing fountain() {
    const Ink water = "#9FDCF5";
    Shape jets;
    for (double side : {-1., 1.}) jets |= ribbon({{side * 52, -128}, {side * 78, -112}, {side * 88, -54}}, 8);
    return fill(oval(0, -52, 122, 18), dark(stone, 0.1)) + fill(oval(0, -51, 108, 12), "#5FB0E0") +
           lit(rectangle(-13, -196, 26, 146, 8), stone) + fill(jets, water, 0.9) +
           lit(oval(0, -130, 62, 34) & rectangle(-70, -130, 140, 40), stone) + fill(oval(0, -130, 60, 8), water) +
           glow(0, -216, 60) + lit(sparkle(0, -216, 42, 0.24), brightGold, smallPart) +
           masonry(rectangle(-122, -52, 244, 56, {0, 0, 22, 22}) - oval(0, -52, 122, 16), stone);
}

// Nine fruits form three heaps: `i / 3` picks the heap and its ink, `i % 3` the place in it, with
// the middle fruit raised. Fruit 4 lands at -62 + 50 + 12 = 0. The boards come later and hide the
// fruits' undersides.
Drawing fruitStall() {
    Drawing stall = beam({-78, 0}, {-78, -180}, 9) + beam({78, 0}, {78, -180}, 9);
    const Ink fruit[] = {alert, "#FFB03A", "#8FCB5A"};
    for (int i = 0; i < 9; i++)
        stall += lit(disc(-62 + i / 3 * 50 + i % 3 * 12, i % 3 == 1 ? -92 : -76, 12), fruit[i / 3], smallPart);
    return stall + boards(rectangle(-86, -72, 172, 56, 5), plank) + awning(0, -210, 200, 42, "#E0803A", 7);
}

Drawing bench() {
    return beam({-54, 0}, {-54, -80}, 8, iron) + beam({54, 0}, {54, -80}, 8, iron) +
           beam({-66, -76}, {66, -76}, 14, plank) + beam({-66, -57}, {66, -57}, 14, plank) +
           beam({-72, -34}, {72, -34}, 13, "#E0A062");
}
}  // namespace

void drawStreet(Album& album) {
    // All sheets share one frame, so their coordinates agree; only the `filled` band differs. The
    // bands overlap, as the far one ends at 750 and the middle one at 760, while the ground begins
    // at 744.
    auto layer = [&](const std::string& name, const Drawing& drawing, double top, double foot) {
        album.add("town-street", {.name = "town/" + name,
                                  .drawing = drawing,
                                  .frame = Box::sized(0, 0, lap, canvasHeight),
                                  .filled = Box{0, top, lap, foot}});
    };
    layer("far", roofs(3, 17, 600, 0.66, 0.74) + roofs(8, 12, 730, 0.9, 0.52), 300, 750);
    layer("middle", gardens(), 420, 760);
    layer("ground", cobbles(), 744, canvasHeight);
    layer("front", flowerBed(), 950, canvasHeight);

    const std::pair<std::string, Drawing> props[] = {
        {"lamp", streetLamp()},
        {"tree", tree(foliage)},
        {"tree-blossom", tree("#F29AAE")},
        {"fountain", fountain()},
        {"stall", fruitStall()},
        {"bench", bench()},
        {"shrub", shrub("#FF8FA0")},
        {"barrels", barrel().moved(-34, 0) + crate().moved(32, 0) + sack().scaled(0.8).moved(32, -60)}};
    for (auto& [name, prop] : props) {
        // The shadow follows the prop's right edge but stops growing at 130: an edge at 100 gives
        // 90, while one at 200 gives 117.
        const Drawing standing = shadow(std::min(prop.box.x1, 130.) * 0.9) + prop;
        // The frame reaches equally far to both sides, so x 0, where the prop stands, stays its
        // centre. Extents of -97.2 and 60 give 98. Shadow and prop are both measured, and rounding
        // goes outwards.
        const double half = std::ceil(std::max(-standing.box.x0, standing.box.x1));
        album.add(
            "town-street",
            {.name = "town/" + name, .drawing = standing, .frame = Box{-half, std::floor(prop.box.y0), half, 20}});
    }
    album.add("town-street", {.name = "town/bunting", .drawing = bunting({0, 0}, {540, 0}, 50, 13)});
}

void drawHouses(Album& album) {
    // The table holds functions, so each house is drawn only when its turn comes. All share one
    // frame, so a house has to fit within 280 to either side and 620 above its foot.
    const std::pair<std::string, Drawing (*)()> houses[] = {
        {"guild", guildHall},         {"forge", forge},      {"library", library},       {"labyrinth", labyrinth},
        {"alchemy", alchemistsTower}, {"lucky", luckyStore}, {"backstreet", backStreet}, {"potion", potionWorkshop},
        {"caravan", caravanStop},     {"arena", arena}};
    for (auto& [name, draw] : houses)
        album.add(
            "town-houses",
            {.name = "town/house-" + name, .drawing = shadow(262) + draw(), .frame = Box::sized(-280, -620, 560, 640)});
}

}  // namespace art
