/*
 * Draws a map as one sea and twenty town areas, with one album entry for each, that fit together
 * when they are laid on the same spot. The outline of the land is shared out among the towns by
 * nearness, and each piece is then built up from shadow, cliff, ground and plants. A town's place
 * in the list decides its look, its shade and its name. One scatter feeds first the plants and
 * then the waves, so an extra draw for one town shifts whatever is placed after it.
 */
#include "land.h"

namespace art {

namespace {
struct Region {
    Ink ground, cliff, rim;
    Drawing plant;  ///< standing on zero, some 40 high
};

Drawing flatTree() {
    return lit(rectangle(-2.4, -24, 4.8, 26), "#6A3A3A", {.shade = none}) +
           lit(oval(0, -30, 22, 8) | oval(3, -35, 13, 7), "#C9703A", {.shade = {3, 4}, .rim = {1.2, 1.5}});
}
Drawing lollipop() {
    return lit(rectangle(-1.8, -24, 3.6, 26), "#FFF3E4", {.shade = none}) +
           lit(disc(0, -31, 12), "#F0709E", {.shade = {3, 4}, .rim = {1.2, 1.5}}) +
           fill(hoop(0, -31, 8, 6) | disc(0, -31, 2.4), "#FFE0EC");
}
Drawing bush() {
    return lit(oval(-9, -9, 13, 10) | oval(9, -8, 13, 9) | oval(0, -18, 13, 11), "#4E8A52",
               {.shade = {3, 4}, .rim = {1.2, 1.5}}) +
           fill(disc(-8, -12, 3.4) | disc(6, -19, 3.4) | disc(11, -7, 3), "#E8486E");
}
Drawing deadTree() {
    return lit(lock(0, 3, 0, -42, 9, 1, 0.2) | lock(0, -14, -17, -32, 6, -4, 0.2) | lock(0, -19, 17, -38, 6, 4, 0.2),
               "#2E2264", {.shade = {2, 2}, .rim = {1.2, 1.4}});
}

/// Where the towns stand, along the road from the first to the last. The four first ones meet in the middle.
const Point towns[] = {{760, 700},  {560, 885},  {285, 930},  {215, 715},  {450, 620},  {700, 430},  {430, 410},
                       {205, 270},  {460, 165},  {765, 175},  {1185, 400}, {1060, 165}, {1370, 150}, {1670, 235},
                       {1470, 395}, {1195, 690}, {1500, 630}, {1745, 490}, {1715, 785}, {1420, 905}};

/// All that is nearer to this town than to any other.
Shape areaOf(size_t town, const Shape& land) {
    Shape area = land;
    for (size_t other = 0; other < std::size(towns); other++) {
        if (other == town) continue;
        // Cuts the plane halfway between both towns: u points from this town to the other, and the
        // polygon has one side through the middle, square to u, and reaches 4000 back to this
        // town's side. The first two towns, (760, 700) and (560, 885), are parted at (660, 792.5).
        // No two towns may share a spot, as length would be zero.
        const Point &a = towns[town], &b = towns[other];
        const double dx = b.x - a.x, dy = b.y - a.y, length = std::hypot(dx, dy), ux = dx / length, uy = dy / length,
                     far = 4000;
        const Point middle{(a.x + b.x) / 2, (a.y + b.y) / 2};
        area = area & polygon({{middle.x - uy * far, middle.y + ux * far},
                               {middle.x + uy * far, middle.y - ux * far},
                               {middle.x + (uy - ux) * far, middle.y - (ux + uy) * far},
                               {middle.x - (uy + ux) * far, middle.y + (ux - uy) * far}});
    }
    // The area ends up 4 inside its border, which leaves a gap of about 8 between neighbours.
    return area.grown(-16).grown(12);
}
}  // namespace

/// The realm that is set free town by town. All areas have the whole map as their frame: drawn at one spot they fit
/// together, and a town stands in the middle of its own.
void drawRealm(Album& album) {
    const Region regions[] = {{"#F3B25C", "#A8503A", "#FFE6AC", flatTree()},
                              {"#FFCFD8", "#B85A86", "#FFF3F0", lollipop()},
                              {"#B4C67C", "#4A6A58", "#F0F5C0", bush()},
                              {"#8E7CCB", "#3A2C78", "#D6C4F6", deadTree()}};
    const Shape land =
        smooth({{60, 600},   {90, 420},   {50, 250},   {190, 90},   {460, 50},   {760, 66},   {930, 40},   {1180, 52},
                {1460, 36},  {1740, 90},  {1860, 260}, {1830, 420}, {1880, 620}, {1830, 860}, {1650, 960}, {1420, 1030},
                {1210, 960}, {1120, 840}, {960, 800},  {830, 880},  {700, 1010}, {480, 1030}, {240, 1040}, {90, 900}});
    const Box map = Box::sized(0, 0, 1920, canvasHeight);
    Scatter scatter(5);
    for (size_t i = 0; i < std::size(towns); i++) {
        // Five towns in a row share a region, so the list may hold no more than twenty.
        const Region& region = regions[i / 5];
        const Shape area = areaOf(i, land);
        const Ink ground = blend(region.ground, region.rim, i % 2 ? 0.22 : 0);
        // From back to front: a strip of cliff stays visible because the ground lies 13 above it.
        Drawing all = fill(area.moved(6, 22), "#0E0924", 0.22) + lit(area.moved(0, 13), region.cliff, {.shade = none}) +
                      lit(area, ground, {.shade = {3, 5}, .rim = {2.4, 3.4}, .depth = 0.14});
        for (int plant = 0; plant < 5; plant++) {
            const double turn = plant * 72 + scatter(-20, 20), away = scatter(92, 112);
            // 0.01745 turns degrees into radians. The plants stand on a flattened ring: at turn 90
            // and away 100 the foot is 72 + 16 = 88 below the town.
            const Point at{towns[i].x + std::cos(turn * 0.01745) * away,
                           towns[i].y + std::sin(turn * 0.01745) * away * 0.72 + 16};
            // The square of 8 around the foot is cut with the area drawn in by 22; if 7 or less of
            // its width is left, the plant is dropped, and no size is drawn for it.
            const Box foot = (area.grown(-22) & rectangle(at.x - 4, at.y - 4, 8, 8)).box();
            if (foot.width() > 7) all += region.plant.scaled(scatter(0.85, 1.15)).moved(at.x, at.y);
        }
        album.add("realm", {.name = "realm/town-" + std::to_string(i + 1), .drawing = all, .frame = map});
    }
    Drawing sea = fill(rectangle(0, 0, 1920, canvasHeight), downwards("#3F6FA8", "#23407E"));
    for (int i = 0; i < 60; i++) {
        // A wave is 56 long, so an x of 1860 still ends at 1916, within the map's 1920.
        const double x = scatter(20, 1860), y = scatter(20, 1060);
        sea += fill(ribbon({{x, y}, {x + 14, y - 8}, {x + 28, y}, {x + 42, y - 8}, {x + 56, y}}, 4), "#8FC0E8", 0.45);
    }
    album.add("realm", {.name = "realm/sea", .drawing = sea, .sharp = 0.5, .filled = map});
}

}  // namespace art
