#include "sweets.h"

namespace art {

namespace {
Drawing face(const Uniform& u) {
    return lit(smooth({{-2, -108}, {42, -94}, {58, -56}, {46, -14}, {4, 2}, {-42, -12}, {-60, -52}, {-46, -94}}),
               u.hide, {.shade = {9, 10}}) +
           fill(ribbon({{-44, -22}, {-30, -10}, {-14, -6}, {4, -8}, {20, -14}}, 4.4), u.trim) +
           fill(disc(-52, -32, 7) | disc(14, -30, 8), u.cloth, 0.6) + brow(-40, -66, 20, 22, u.deep, 7) +
           brow(0, -68, 24, -18, u.deep, 7);
}

/// He wears a cupcake.
Drawing cupcake(const Uniform& u) {
    Shape cup = polygon({{-50, -84}, {-62, -122}, {60, -122}, {48, -84}});
    Drawing pleats;
    for (int i = 0; i < 5; i++)
        pleats += fill(
            polygon({{-49 + i * 22., -84}, {-57 + i * 26., -122}, {-46 + i * 26., -122}, {-40 + i * 22., -84}}) & cup,
            u.trim, 0.5);
    Shape swirl = smooth({{-68, -118},
                          {-62, -138},
                          {-44, -146},
                          {-46, -162},
                          {-20, -172},
                          {0, -194, 1},
                          {22, -170},
                          {44, -160},
                          {44, -146},
                          {62, -138},
                          {68, -118},
                          {0, -108}});
    return (lit(cup, blend(u.cloth, u.trim, 0.35), {.shade = {10, 5}}) + pleats +
            lit(swirl, u.trim, {.shade = {10, 10}, .depth = 0.2}) +
            fill(ribbon({{-44, -144}, {-8, -134}, {40, -146}}, 3) | ribbon({{-28, -166}, {-2, -158}, {26, -166}}, 3),
                 dark(u.trim, 0.16)) +
            lit(disc(2, -194, 14), u.cloth, {.shade = {4, 5}}))
        .moved(0, 94);
}

Drawing body(const Uniform& u) {
    Shape coat = onChest(smooth({{-38, -164},
                                 {0, -174},
                                 {40, -164},
                                 {52, -124},
                                 {48, -84},
                                 {34, -62},
                                 {0, -56},
                                 {-34, -62},
                                 {-48, -84},
                                 {-52, -124}}));
    Drawing buttons;
    int i = 0;
    for (double y : {-66, -44, -22})
        buttons += lit(disc(-12, y, 8), std::array{u.cloth, Ink("#7FCBB0"), Ink("#F7C25C")}[i++], {.shade = {3, 3}});
    return lit(coat, u.hide, {.shade = {12, 10}}) + fill(edge(coat.grown(-6), 4), u.trim) + buttons;
}

/// A spear of rock candy, bent like a cane.
Drawing cane(const Uniform& u) {
    Shape stick = ribbon({{0, 90}, {0, -40}, {0, -120}, {-14, -148}, {-38, -142}, {-46, -118}}, 17);
    Drawing stripes;
    for (int i = -9; i < 7; i++)
        stripes += fill(
            stick & polygon({{-60, i * 26. + 8}, {20, i * 26. - 16}, {20, i * 26. - 4}, {-60, i * 26. + 20}}), u.cloth);
    return lit(stick, u.trim, {.shade = none}) + stripes +
           fill((stick - stick.moved(-5, -2)).cleaned(0.4), "#7A2A5C", 0.25);
}
}  // namespace

/// A soldier of the candy kingdom.
void drawCookie(Album& album) {
    Puppet cookie{.name = "cookie", .size = 1, .sharp = 1.2, .bones = sweetBones()};
    enlist(cookie, sweets, [](const Uniform& u) -> std::vector<Part> {
        return {
            groundShadow(82),
            {"weapon", "handN", cane(u)},
            {"armF", "armF", biscuitLimb(u, true)},
            {"legF", "legF", biscuitFoot(u, true)},
            {"legN", "legN", biscuitFoot(u, false)},
            {"body", "chest", body(u)},
            {"head", "head", face(u)},
            {"eyes", "head", sweetEye(-38, -48, 0.94) + sweetEye(-2, -48, 1)},
            {"eyes", "head", shutEye(-38, -46, 8) + shutEye(-2, -46), "shut"},
            {"helmet", "brow", cupcake(u)},
            {"weaponFront", "handN", cane(u), "", false},
            {"armN", "armN", biscuitLimb(u, false)},
        };
    });
    addHumanMoves(cookie, {.facing = -1, .stride = 20});
    addSlam(cookie, "weapon", 0.8);
    album.add(cookie);
}

}  // namespace art
