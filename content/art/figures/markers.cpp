/*
 * Draws the things a story can place on the road and adds them to the album as puppets on the page
 * "markers". Each builder first gets a puppet with its bones from marker, then lists the parts
 * from back to front, and last makes one looping clip. The bones have to be there before the clip,
 * because sway looks up a bone's resting turn in the puppet. The floating things all go through
 * treasure, which differs only in the drawing, the colours of the light and what lies on the
 * ground.
 */
#include "../effects/effect.h"
#include "../icons/faces.h"

namespace art {

namespace {
const Ink granite = "#8E8AAE", timber = "#9A5636";

// The root is put in here, ahead of the caller's bones, so that these can name it as their parent
// and must not bring one of their own.
Puppet marker(const std::string& name, double size, const std::vector<Bone>& bones) {
    Puppet puppet{.name = name, .page = "markers", .size = size, .sharp = size * 1.3, .bones = {{"root"}}};
    puppet.bones.insert(puppet.bones.end(), bones.begin(), bones.end());
    return puppet;
}

/// He sits against a rock, with a bandage, a broken sword and stars before his eyes.
Puppet woundedAdventurer() {
    const Ink tunic = "#4E8A5E", trousers = "#5A4A44";
    // The stars hang on the head and the head on the chest, so every sway of the chest carries
    // them along and their own sway comes on top.
    Puppet p = marker("marker-adventurer", 1.16,
                      {{"chest", "root", 0, -22, -12},
                       {"head", "chest", 2, -108, 14, 0.86},
                       {"arm", "chest", -22, -94, -30},
                       {"stars", "head", 0, -262}});
    const Shape body = smooth({{-30, -84}, {0, -92}, {30, -84}, {36, -40}, {40, 10}, {0, 18}, {-38, 10}, {-36, -40}});
    const Drawing sword = lit(polygon({{-10, 0}, {10, 0}, {11, -62}, {-11, -62}}), steel, {.shade = {9, 0}}) +
                          lit(rectangle(-5, -96, 10, 30, 4), leather, smallPart) +
                          lit(rectangle(-26, -72, 52, 11, 5) | disc(0, -98, 8), gold, smallPart);
    // The far leg comes before the body and the near leg after it, so he sits between them. Both
    // legs are turned by roughly -90 degrees to lie along the ground, and only then moved to the
    // hip.
    p.parts = {
        groundShadow(130),
        {"rock", "root",
         lit(smooth({{-132, 2, 1}, {-128, -70}, {-88, -124}, {-36, -110}, {-6, -50}, {0, 2, 1}}), granite,
             {.shade = {14, 10}}) +
             lit(lock(-128, 2, -150, -40, 14, 4) | lock(-118, 2, -122, -48, 14), "#6FA05A", smallPart) +
             sword.turned(14).moved(140, 4)},
        {"legF", "root", leg(dark(trousers, 0.2), dark(leather, 0.2)).turned(-98).moved(26, -26)},
        {"body", "chest",
         lit(body, tunic) + inlay(body, rectangle(-60, -18, 120, 13), leather) +
             inlay(body, ribbon({{-34, -76}, {40, -34}}, 17), cream) + lit(oval(2, -86, 34, 13), "#D2493F", smallPart)},
        {"legN", "root", leg(trousers, leather).turned(-84).moved(10, -16)},
        {"head", "head", adventurer(true)},
        {"arm", "arm", arm(tunic)},
        {"stars", "stars", fill(star(-44, 6, 13, 6, 5) | star(4, -10, 16, 7, 5) | star(48, 8, 11, 5, 5), brightGold)}};
    p.clips = {{"idle",
                2.4,
                {sway(p, "chest", 2.4, {.turn = 1, .high = 1.025}), sway(p, "head", 2.4, {.turn = 4}, 0.15),
                 sway(p, "arm", 2.4, {.turn = 3}, 0.2), sway(p, "stars", 2.4, {.turn = 10, .x = 12}, 0, 2)}}};
    return p;
}

/// Something precious that floats in its own light.
Puppet treasure(const std::string& name, const Drawing& thing, const Magic& magic, const Drawing& ground = {}) {
    // The three bones share one spot, so light, thing and sparks can each move in their own way
    // round the same middle.
    Puppet p = marker(name, 1.1, {{"light", "root", 0, -150}, {"thing", "root", 0, -150}, {"sparks", "root", 0, -150}});
    Drawing rays = glow(magic.main, 150);
    for (int i = 0; i < 8; i++)
        rays += fill(lock(0, 0, i % 2 ? 118 : 156, 0, 30, 0, 0.4).turned(i * 45), magic.pale, 0.55);
    p.parts = {groundShadow(70),
               {"light", "light", rays, "", true, 2},
               {"thing", "thing", thing},
               {"sparks", "sparks",
                fill(sparkle(-84, -52, 18, 0.2) | sparkle(88, -20, 13, 0.2) | sparkle(58, 72, 16, 0.2), magic.core)}};
    // A drawing without any svg means that nothing lies on the ground. The ground is added last,
    // in front of the thing, and hangs on the root, so it keeps still while the thing floats.
    if (!ground.svg.empty()) p.parts.push_back({"ground", "root", ground});
    // Long and short rays alternate every 45 degrees, so after a quarter turn the picture is the
    // same again and the loop shows no jump. A turn of 45 would swap long and short.
    p.clips = {{"idle",
                3,
                {{"light", {straight({0}), {3, 90}}},
                 sway(p, "thing", 3, {.turn = 3, .y = 9}),
                 sway(p, "sparks", 3, {.turn = 8, .wide = 1.12, .high = 1.12}, 0.2, 2)}}};
    return p;
}

/// A gem with this outline: facets run from its corners to a flat table.
Drawing gem(const std::vector<Point>& corners, const Ink& ink) {
    // The corners have to go round the origin, since the table is the same outline shrunk towards
    // (0, 0). The whole gem is filled first; the facets leave the middle open, and that is the
    // table.
    Drawing facets = lit(polygon(corners), ink);
    for (size_t i = 0; i < corners.size(); i++) {
        const Point a = corners[i], b = corners[(i + 1) % corners.size()];
        // The sum is large for an edge at the lower right and negative for one at the upper left,
        // where the light comes from. The purple stone's right edge gives (56 + 56 - 38 + 36) /
        // 200 = 0.55 and is darkened by 0.12 + 0.55 * 0.36 = 0.318; its left edge gives -0.57 and
        // is brightened by about 0.41.
        const double away = (a.x + b.x + a.y + b.y) / 200;  // from the sun
        facets += fill(polygon({a, b, {b.x * 0.52, b.y * 0.52}, {a.x * 0.52, a.y * 0.52}}),
                       away > 0 ? dark(ink, 0.12 + away * 0.36) : bright(ink, 0.1 - away * 0.55));
    }
    return facets + fill(sparkle(0, 0, 28, 0.22), "#FFFDF0");
}

Drawing rubble() {
    return lit(polygon({{-84, 4}, {-70, -30}, {-34, -42}, {-14, 4}}), granite, middlePart) +
           lit(polygon({{14, 4}, {34, -36}, {68, -26}, {88, 4}}), granite, middlePart) +
           lit(polygon({{-34, 10}, {-18, -20}, {22, -22}, {40, 10}}), bright(granite, 0.2), middlePart);
}

Drawing letter() {
    const Shape paper = rectangle(-72, -48, 144, 96, 9);
    // One leaf is a heart with its tip at (0, 0), made of two discs and a triangle. Turning it by
    // 45, 135, 225 and 315 degrees makes all four tips meet.
    Shape clover;
    for (int i = 0; i < 4; i++)
        clover |= (disc(-4, -10, 5.4) | disc(4, -10, 5.4) | polygon({{-8, -7}, {8, -7}, {0, 0}})).turned(i * 90 + 45);
    // The stripes are 16 wide and start every 32, so gaps and stripes are equal. They cross the
    // whole paper and are cut to its 8 wide border below. Adding 0. makes a double of the int,
    // which the braces would otherwise refuse as narrowing.
    Shape stripes;
    for (int x = -110; x < 110; x += 32)
        stripes |= polygon({{x + 0., 50}, {x + 16., 50}, {x + 56., -50}, {x + 40., -50}});
    return (lit(paper, cream, {.depth = 0.16}) + fill(edge(paper, 8) & stripes, ember) +
            lit(polygon({{-70, -47}, {70, -47}, {0, 16}}), "#FFE2B0", {.shade = {0, 5}, .depth = 0.2}) +
            lit(star(0, 10, 27, 23, 12), "#3FA866", smallPart) + fill(clover.moved(0, 10), "#E8FFD8"))
        .turned(-10);
}

// The dart is drawn lying flat along x, tip to the right, and only the finished sum is turned, so
// its pieces can be changed in straight coordinates.
Drawing dart() {
    const Shape flight = polygon({{-34, 0}, {-66, -34}, {-104, -34}, {-88, 0}});
    const Shape barrel = smooth({{-14, -7, 1}, {26, -15}, {52, -7, 1}, {52, 7, 1}, {26, 15}, {-14, 7, 1}});
    return (lit(flight, alert, smallPart) + lit(flight.scaled(1, -1), dark(alert, 0.2), smallPart) +
            fill(sparkle(-74, -17, 11, 0.24), cream) +
            lit(polygon({{48, -5}, {108, 0}, {48, 5}}), steel, {.shade = {0, 3}}) +
            lit(rectangle(-92, -5, 86, 10, 5), "#2F4FA8", {.shade = {0, 3}}) +
            lit(barrel, brightGold, {.shade = {0, 7}}) +
            fill(barrel & (rectangle(8, -20, 4, 40) | rectangle(20, -20, 4, 40) | rectangle(32, -20, 4, 40)),
                 "#B5541B"))
        .turned(38);
}

/// The gate of the town, shut and barred; its bell rings for help.
Puppet townGate() {
    const Ink wall = "#F2D9B0", tiles = "#D2493F";
    Puppet p = marker("marker-town", 1.2, {{"bell", "root", 0, -322}, {"flag", "root", 2, -446}});
    const Shape front = rectangle(-130, -226, 260, 230), door = rectangle(-66, -176, 132, 180, {66, 66, 0, 0});
    Shape bricks, planks;
    // Odd bricks go to the right of the door and even ones to the left, shifted by 0, 3 or 6 to
    // look uneven: i = 5 gives x = 88 + 6 = 94, y = -80. All of them stay clear of the door's
    // frame, which ends at 79.
    for (int i = 0; i < 8; i++) bricks |= rectangle((i % 2 ? 88 : -122) + i % 3 * 3, -200 + i * 24, 28, 13, 4);
    for (double x : {-34., -1., 32.}) planks |= rectangle(x, -180, 3, 190);
    // The gate comes last and covers the lower edge of the belfry. The door's frame is cut to the
    // front wall, because grown by 13 it would otherwise reach below the wall's foot.
    p.parts = {
        groundShadow(160),
        {"flag", "flag", lit(smooth({{0, 0, 1}, {34, -2}, {72, 12, 1}, {36, 24}, {0, 30, 1}}), "#2F73B8", smallPart)},
        {"belfry", "root",
         fill(rectangle(-2, -450, 5, 70, 2), leather) + fill(rectangle(-44, -330, 88, 90), "#4A2A48") +
             lit(rectangle(-54, -332, 14, 90) | rectangle(40, -332, 14, 90), timber, smallPart)},
        {"bell", "bell",
         lit(disc(0, 52, 7), "#B5541B", smallPart) +
             lit(smooth({{0, 2}, {17, 12}, {21, 36}, {30, 49, 1}, {-30, 49, 1}, {-21, 36}, {-17, 12}}), brightGold,
                 middlePart)},
        {"gate", "root",
         lit(smooth({{0, -396, 1}, {30, -352}, {76, -322, 1}, {-76, -322, 1}, {-30, -352}}), tiles) +
             lit(front, wall, {.shade = {14, 0}}) + fill(bricks, dark(wall, 0.16)) +
             lit(door.grown(13) & front, granite, smallPart) + lit(door, timber, {.shade = {-8, -8}, .rim = none}) +
             fill(door & planks, dark(timber)) + lit(rectangle(-80, -88, 160, 18, 4).turned(-4), "#C77C48", smallPart) +
             lit(polygon({{-156, -212}, {-116, -262}, {116, -262}, {156, -212}}), tiles, {.shade = {10, 12}}) +
             lit(disc(0, -214, 24), gold, smallPart) + fill(sparkle(0, -214, 18, 0.24), cream)}};
    p.clips = {
        {"idle", 1.4, {sway(p, "bell", 1.4, {.turn = 22}), sway(p, "flag", 1.4, {.turn = 4, .wide = 0.88}, 0, 2)}}};
    return p;
}

/// What is left of the wizards' tower, still smoking.
Puppet fallenTower() {
    const Ink stone = "#6A5FA0";
    Puppet p = marker("fallen-tower", 1.6, {{"fire", "root", -10, -270}});
    const Shape stump = polygon({{-110, 0},
                                 {-88, -340},
                                 {-56, -340},
                                 {-48, -296},
                                 {-14, -306},
                                 {4, -256},
                                 {40, -272},
                                 {58, -216},
                                 {96, -228},
                                 {110, 0}});
    Shape bricks;
    // The remainder scatters the bricks without chance, so each build gives the same picture: i =
    // 3 gives 201 % 160 = 41, so x = -51 and y = -99. Cutting them to the stump later keeps them
    // inside its jagged edge.
    for (int i = 0; i < 11; i++) bricks |= rectangle(-92 + i * 67 % 160, -24 - i * 25, 34, 14, 4);
    // Scaling works from the origin, the place of the fire's bone, so the three sizes drawn below
    // nest inside one another, deep colour outside and pale within.
    auto flames = [](double k) {
        return (lock(-40, 30, -52, -90, 60, 12) | lock(10, 40, 16, -140, 84, -16) | lock(56, 70, 76, -44, 56, 12))
            .scaled(k);
    };
    const Drawing top = lit(rectangle(-62, -90, 124, 100), stone, {.shade = {14, 0}}) +
                        fill(rectangle(-16, -66, 32, 52, {16, 16, 0, 0}), "#1D1638") +
                        lit(smooth({{-84, -86, 1}, {-34, -160}, {14, -250, 1}, {38, -160}, {84, -86, 1}}), "#A82E5E",
                            {.shade = {14, 8}}) +
                        lit(sparkle(0, -136, 24, 0.3), gold, smallPart);
    // Glow and fire come before the tower, so the flames rise from behind the broken edge. The
    // fallen top is drawn upright above and laid on its side here.
    p.parts = {
        {"glow", "fire", glow(fireMagic.main, 230, 0.6), "", true, 8},
        {"fire", "fire",
         fill(flames(1), fireMagic.deep) + fill(flames(0.72), fireMagic.main) + fill(flames(0.42), fireMagic.pale), "",
         true, 1.5},
        {"tower", "root",
         top.turned(72).moved(130, -34) + lit(stump, stone, {.shade = {26, 0}, .rim = {3, 4}}) +
             fill(stump & bricks, dark(stone, 0.22)) +
             fill(rectangle(-44, -226, 38, 62, {19, 19, 0, 0}), fireMagic.main) +
             fill(rectangle(-36, -104, 72, 104, {36, 36, 0, 0}), "#1D1638") + rubble().moved(-120, 0) +
             rubble().moved(120, 8),
         "", true, 1.3}};
    p.clips = {{"idle", 1, {sway(p, "fire", 1, {.turn = 3, .wide = 0.95, .high = 1.1}, 0, 2)}}};
    return p;
}
}  // namespace

/// What stories put on the road. Each has one clip, "idle".
void drawMarkers(Album& album) {
    const Drawing magicStone = gem({{0, -78}, {56, -38}, {56, 36}, {0, 78}, {-56, 36}, {-56, -38}}, "#9A62F0");
    const Drawing risingStone = gem({{0, -100}, {50, -24}, {32, 72}, {0, 96}, {-32, 72}, {-50, -24}}, "#FFB83D");
    // The braces build all the puppets before the first is added. Letter and dart pass no ground,
    // so nothing lies beneath them.
    for (auto& puppet : {woundedAdventurer(), townGate(), fallenTower(),
                         treasure("marker-magic-stone", magicStone, darkMagic, rubble()),
                         treasure("marker-transcendence-stone", risingStone,
                                  Magic{"#2F73B8", "#4FA9EE", "#BFE9FF", "#FFFFFF"}, rubble()),
                         treasure("marker-letter", letter(), lightMagic), treasure("marker-dart", dart(), fairyMagic)})
        album.add(puppet);
}

}  // namespace art
