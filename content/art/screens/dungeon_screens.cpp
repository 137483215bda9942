/*
 * Draws the large props declared in dungeon_props.h and the pieces that the dungeon screens are
 * put together from. The props sit in art::prop so that the hub's cards can scale them down;
 * everything else stays local, and drawDungeonScreens adds the finished pieces to the album.
 * Pieces that lie over one another, such as floor and chains or stone and light, share one origin
 * and one frame size. They fit only as long as the outlines they repeat from each other stay
 * equal.
 */
#include "../land/land.h"
#include "dungeon_props.h"

namespace art {

using namespace prop;

namespace {
const Ink masonry = "#9C8CC8", amethyst = "#A067EE";

// Shared by the stone and its light, so the two always coincide. The facets in singingStone repeat
// these corners as plain numbers and must be changed along with them.
Shape stoneOutline() { return polygon({{0, -250}, {104, -130}, {124, 70}, {0, 230}, {-124, 70}, {-104, -130}}); }

// Grows up from zero, with its foot 10 below it to sink into the ground. For tall = 100 the half
// width is 20, the shoulders are at -72 and the foot is 14 to each side.
Drawing shard(double tall, const Ink& ink) {
    const double w = tall * 0.2;
    return lit(polygon({{-w * 0.7, 10}, {-w, -tall * 0.72}, {0, -tall}, {w, -tall * 0.72}, {w * 0.7, 10}}), ink,
               {.shade = {w * 0.8, 0}});
}
// The two leaning shards come first, shorter and darker, so that the upright one stands in front
// of them.
Drawing cluster(double tall, const Ink& ink) {
    return glow(tall, ink, 0.45).moved(0, -tall * 0.4) + shard(tall * 0.66, dark(ink, 0.15)).turned(-32) +
           shard(tall * 0.56, dark(ink, 0.15)).turned(36) + shard(tall, ink);
}
}  // namespace

Drawing prop::storey(bool lighted) {
    const Ink ink = lighted ? Ink("#E9B89C") : dark(masonry, 0.25);
    const Shape wall = rectangle(-200, -80, 400, 160), panes = paired(rectangle(122, -40, 48, 86, {24, 24, 3, 3}));
    Shape bricks;
    // Seven bricks to a row at a pitch of 62, with odd rows shifted by half of that. The remainder
    // test keeps about half of them in a pattern that moves from row to row: row 0 keeps bricks 0,
    // 1, 4 and 5, row 1 keeps 1, 2, 5 and 6. Some reach past the wall, so the fill below cuts them
    // to it.
    for (int row = 0; row < 4; row++)
        for (int i = 0; i < 7; i++)
            if ((row * 3 + i) % 4 < 2) bricks |= rectangle(-222 + i * 62 + row % 2 * 31, -52 + row * 33, 57, 28, 5);
    Drawing all = lit(wall, ink, {.shade = {46, 0}, .rim = {4, 0}}) +
                  fill(wall.grown(-4) & bricks, dark(ink, 0.6), 0.16) +
                  lit(panes.grown(8), bright(ink, 0.25), smallPart) +
                  fill(panes, lighted ? downwards("#FFFBE8", "#FFC247") : downwards("#1A1644", "#3A2E7C")) +
                  fill(paired(rectangle(144, -40, 4, 86) | rectangle(122, -2, 48, 4)), dark(ink, 0.5));
    // The glows sit on the middle of the panes: 122 + 48 / 2 = 146.
    if (lighted) all += glow(76, lamplight, 0.5).moved(-146, 0) + glow(76, lamplight, 0.5).moved(146, 0);
    // The ledge sticks out 20 beyond the wall on both sides, which makes the storey 440 wide
    // instead of 400.
    return all + lifted(rectangle(-220, -80, 440, 22, 7), lighted ? gold : masonry, middlePart);
}

Drawing prop::towerRoof() {
    const Shape hat =
        smooth({{-226, -14, 1}, {-110, -120}, {-30, -270}, {70, -330, 1}, {50, -250}, {110, -120}, {226, -14, 1}});
    return lit(hat, "#5A4AB8", {.shade = {44, 0}, .rim = {4, 4}}) +
           twinkles({{-50, -90, 26}, {40, -140, 16}, {-4, -206, 13}, {84, -62, 14}}, brightGold) +
           lit(rectangle(-236, -24, 472, 26, 12), gold, middlePart) +
           lit(star(78, -334, 30, 15, 5), brightGold, smallPart);
}

Drawing prop::cavern(double w, double h) {
    // The rock reaches 20 past the picture on every side, so its outer edges stay out of sight.
    const Shape all = rectangle(-w / 2 - 20, -h / 2 - 20, w + 40, h + 40);
    Drawing cave = fill(all, "#2E4A94") + glow(w * 0.55, "#7FE0E8", 0.75);
    // One generator feeds the spikes of all layers and then the motes, so adding or dropping a
    // single draw changes everything that follows it.
    Scatter scatter(3);
    const Ink rocks[] = {"#34428E", "#282C6E", "#181644"};
    // From the farthest rock to the nearest, each layer is a full sheet with a wider hole in it,
    // so the farther ones show as steps inside. At 440 by 400 the hole is about 172 to each side
    // with its roof at -152 in layer 0, and about 224 with its roof at -196 in layer 2.
    for (int layer = 0; layer < 3; layer++) {
        const double x = w * (0.39 + layer * 0.06), top = -h * (0.38 + layer * 0.055),
                     floor = h * (0.27 + layer * 0.08);
        Shape rock = all - smooth({{0, top},
                                   {x * 0.75, top * 0.9},
                                   {x, top * 0.3},
                                   {x * 0.94, floor * 0.4},
                                   {x, floor, 1},
                                   {x * 0.3, floor - 10},
                                   {-x * 0.4, floor + 4},
                                   {-x, floor - 8, 1},
                                   {-x * 1.02, floor * 0.3},
                                   {-x * 0.93, top * 0.4},
                                   {-x * 0.7, top * 0.92}});
        // Nine spikes hang from above the picture's top edge. The jitter of 0.3 keeps the
        // outermost within 4.3 / 4.6 of the hole's half width, and the term with abs(i) lowers the
        // tips towards the sides, where the roof comes down as well.
        for (int i = -4; i <= 4; i++) {
            const double at = (i + scatter(-0.3, 0.3)) * x / 4.6, half = w * scatter(0.035, 0.05);
            const double tip = top + h * (scatter(0.03, 0.12) + std::abs(i) * 0.036);
            rock |= polygon({{at - half * 1.6, -h / 2 - 10},
                             {at + half * 1.6, -h / 2 - 10},
                             {at + half * 0.5, (top + tip) / 2},
                             {at, tip}});
        }
        // Taking away the rock moved down by 3 leaves a thin line on edges that face up, which
        // lights the floor. Shrinking the sheet by 8 drops the same line from its own top edge.
        cave += fill(rock, rocks[layer]) + fill((rock - rock.moved(0, 3)) & all.grown(-8), "#8FD8E8", 0.7);
        // Crystals are added right after the layer they grow from, so that the nearer rock can
        // still cover their feet.
        if (layer == 0)
            cave += cluster(w * 0.1, "#8FB0F0").moved(w * 0.16, floor + 8) +
                    cluster(w * 0.08, "#C79BF5").moved(-w * 0.17, floor + 12);
        // The height 0.43 is the floor of the next layer, 0.27 + 2 * 0.08, so these stand right
        // behind its edge.
        if (layer == 1)
            cave += cluster(w * 0.28, "#5FD0E0").moved(-w * 0.33, h * 0.43) +
                    cluster(w * 0.23, "#F08AC8").moved(w * 0.33, h * 0.43);
    }
    for (int i = 0; i < 14; i++)
        cave += fill(disc(scatter(-0.34, 0.34) * w, scatter(-0.2, 0.26) * h, scatter(1.5, 3.5)), "#C8FFF4", 0.7);
    return cave;
}

Drawing prop::singingStone() {
    const Shape stone = stoneOutline(),
                face = polygon({{0, -150}, {56, -96}, {64, 50}, {0, 130}, {-64, 50}, {-56, -96}});
    // Five triangles that meet at zero are laid on the whole stone. The sixth side, at the lower
    // left, has none and shows this first fill. The stone minus itself moved by (4, 4) leaves a
    // bright line along the upper left edges.
    return fill(stone, dark(amethyst, 0.2)) + fill(polygon({{0, -250}, {0, 0}, {-104, -130}}), bright(amethyst, 0.66)) +
           fill(polygon({{0, -250}, {0, 0}, {104, -130}}), bright(amethyst, 0.2)) +
           fill(polygon({{-104, -130}, {0, 0}, {-124, 70}}), bright(amethyst, 0.34)) +
           fill(polygon({{124, 70}, {0, 0}, {0, 230}}), dark(amethyst, 0.55)) +
           fill(polygon({{104, -130}, {0, 0}, {124, 70}}), dark(amethyst, 0.38)) +
           fill(face, downwards("#C79BF5", "#8A55DE")) + fill(stone - stone.moved(4, 4), "#FFF0F8") +
           twinkles({{0, -14, 58}}, "#E4FFF4");
}

namespace {
Drawing plaque(bool lighted) {
    // Reaches 98 to each side and so stays clear of the window frames, which begin at 114.
    const Shape board = ticket(-98, -32, 196, 76, 11);
    return lifted(board, lighted ? brightGold : masonry, smallPart) +
           fill(board.grown(-5), lighted ? "#8A2444" : "#1B2858");
}

/// Lies over a floor and leaves its plaque readable.
Drawing chains(const Album& album) {
    Shape links;
    // Thirteen links hang on a parabola: y is 62 in the middle and about -26 at x = 192. Even ones
    // are open rings and odd ones flat bars, like a chain whose links are seen by turns from the
    // front and from the side. Each is tilted before it is moved, so it turns about its own
    // middle.
    for (int i = 0; i < 13; i++) {
        const double x = (i - 6) * 32;
        links |= (i % 2 ? rectangle(-19, -4, 38, 8, 4) : edge(rectangle(-20, -11, 40, 22, 11), 6))
                     .turned(-x / 7)
                     .moved(x, 62 - x * x / 420);
    }
    // The veil repeats the wall and ledge of storey, with the wall starting at -58 where the ledge
    // ends. If the storey changes shape, this has to follow.
    return fill(rectangle(-200, -58, 400, 138) | rectangle(-220, -80, 440, 22, 7), night, 0.36) +
           lifted(links, "#8FA3C8", fine) + icon(album, "lock", 62).moved(130, 38);
}

Drawing towerSky() {
    Drawing all =
        fill(rectangle(-320, -450, 640, 900), downwards({{0, "#1E1C50"}, {0.55, "#7A58A8"}, {1, "#FFB98A"}})) +
        glow(220, cream, 0.4).moved(-210, -300) + fill(disc(-210, -300, 70), "#FFF0CC") +
        hangingStars({{250, -330, 20}, {282, -170, 13}, {-276, -90, 14}}, -450);
    // The lower a cloud, the further its ink moves along the blend: y / 400 is 0.075 for the
    // highest and exactly 1 for the lowest, so a cloud below 400 would go past the end.
    for (auto& [x, y, k] : {Spot{-250, 130, 1}, {260, 30, 0.8}, {230, 320, 1.2}, {-220, 400, 1.3}})
        all += lit((rectangle(-110, -20, 220, 34, 17) | disc(-34, -22, 34) | disc(22, -30, 42)).scaled(k).moved(x, y),
                   blend("#B98AB8", "#FFD9B0", y / 400), {.shade = {0, 10}, .depth = 0.16});
    return all;
}

Drawing stoneLight() {
    return glow(320, "#E0C8FF", 0.6) + sunburst(320, 12, "#FFFFFF", 0.55) + fill(stoneOutline(), "#FFFFFF", 0.35) +
           fill(edge(stoneOutline().grown(4), 7), "#FFFFFF") +
           twinkles({{0, -14, 96}, {-170, -120, 24}, {180, 20, 20}, {140, -210, 14}}, "#FFFFFF");
}

/// The fight is over before one has finished reading.
Drawing rapidScroll(const Album& album) {
    const Shape paper = smooth({{-250, -120, 1},
                                {-110, -136},
                                {90, -112},
                                {250, -128, 1},
                                {250, 128, 1},
                                {90, 144},
                                {-110, 120},
                                {-250, 136, 1}});
    Drawing all = glow(230, lamplight, 0.5).scaled(1.4, 1) + lifted(paper, "#FFE9B8", broad) +
                  fill(paper.grown(-18), downwards("#F5B08E", "#FFE0A0")) +
                  fill(paper.grown(-18) & oval(0, 150, 380, 80), "#E9A04E") +
                  fill(ribbon({{-200, -44}, {-130, -44}}, 8) | ribbon({{-214, -6}, {-150, -6}}, 8) |
                           ribbon({{-196, 32}, {-140, 32}}, 8),
                       "#FFFDF2");
    // The rollers are centred at 262 and their paper is 28 to each side, so they start at 234 and
    // hide the sheet's ends at 250. They have to come after the sheet.
    for (double x : {-262., 262.})
        all += lit(rectangle(x - 8, -176, 16, 356, 6), timber, smallPart) +
               lit(disc(x, -176, 17) | disc(x, 182, 17), gold, smallPart) +
               lifted(rectangle(x - 28, -148, 56, 302, 14), "#FFF0D0", {.shade = {16, 0}}) +
               lit(rectangle(x - 30, -10, 60, 26, 4), velvet, {.shade = {16, 0}});
    all += flying(album, "hero", 230).turned(10).moved(-70, 104) + fill(star(84, 0, 62, 28, 9), "#F9823A") +
           fill(star(84, 0, 44, 20, 9), "#FFFBE8") + flying(album, "cub", 130).turned(32).moved(124, 30);
    for (auto& [x, y, size] : {Spot{190, 70, 48}, {130, 110, 40}, {90, -150, 44}, {30, -176, 32}})
        all += icon(album, "gold", size).moved(x, y);
    return all;
}

/// Behind the dungeon's name, the floor and the mission.
Drawing entrance(const Album& album) {
    // Clear at both ends and even between a quarter and three quarters. On a banner 1400 wide that
    // leaves 700 of full strength in the middle and a fade of 350 on each side.
    auto fading = [](const Ink& ink, double opacity) {
        return sideways({{0, ink, 0}, {0.25, ink, opacity}, {0.75, ink, opacity}, {1, ink, 0}});
    };
    return fill(rectangle(-700, -130, 1400, 290), fading(well, 0.88)) +
           fill(rectangle(-700, -132, 1400, 4) | rectangle(-700, 158, 1400, 4), fading(lineGold, 1)) +
           (wings(brightGold, "#D9812B").scaled(0.6, 0.4) + icon(album, "sword", 130).moved(8, -8) +
            icon(album, "sword", 130).turned(-90).moved(-8, -8) + icon(album, "shield", 84))
               .moved(0, -146) +
           twinkles({{0, 160, 22}, {-44, 160, 11}, {44, 160, 11}}, brightGold);
}
}  // namespace

/// The tower's column of floors, the underground's stone, rapid battle, and the banner that opens a dungeon.
void drawDungeonScreens(Album& album) {
    addFramed(album, "tower", "tower-sky", towerSky(), 640, 900);
    // Wall, floors and chains share one size and one middle, so any of them can be laid exactly
    // over another.
    add(album, "tower", "tower-wall", storey(false), 440, 160);
    add(album, "tower", "tower-floor", storey(false) + plaque(false), 440, 160);
    add(album, "tower", "tower-floor:on", storey(true) + plaque(true), 440, 160);
    add(album, "tower", "tower-floor-lock", chains(album), 440, 160);
    add(album, "tower", "tower-floor-clear",
        lifted(star(0, 0, 38, 32, 12), "#2FA88F", smallPart) +
            fill(ribbon({{-15, 1}, {-4, 12, true}, {16, -12}}, 9), cream),
        88, 88);
    // The roof stands on zero, while this frame has zero in its middle. Flattened to 0.8 and moved
    // by 148, the brim ends at 149.6, just inside the lower edge at 150.
    add(album, "tower", "tower-roof", towerRoof().scaled(1, 0.8).moved(0, 148), 480, 300);

    addFramed(album, "underground", "underground-cave", cavern(640, 900), 640, 900);
    add(album, "underground", "underground-stone", singingStone(), 640, 640);
    add(album, "underground", "underground-stone-light", stoneLight(), 640, 640);

    add(album, "rapid", "rapid-scroll", rapidScroll(album), 660, 460);
    add(album, "entrance", "entrance-banner", entrance(album), 1400, 440);
}

}  // namespace art
