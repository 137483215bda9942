/*
 * Draws the lion centurion: a lion body shared with the other beasts, to which a cloak, two flags,
 * a crest and a double axe are added. The helpers take their colours from a Uniform, and
 * drawCenturion hands enlist a function that builds the whole list of parts from one. Moves and
 * the slam are added after that, using the names "tail", "cape" and "weapon".
 */
#include "lions.h"

namespace art {

namespace {
Drawing cloak(const Uniform& u) {
    Shape cloth = smooth({{-72, 0},
                          {0, -16},
                          {66, 0},
                          {96, 60},
                          {116, 140, 1},
                          {70, 130},
                          {20, 142},
                          {-40, 130},
                          {-84, 140, 1},
                          {-86, 70}});
    Light light{.shade = {16, 8}};
    // The trim strip is far wider than the cloth, from -140 to 140, and inlay cuts it to the
    // cloak's edge.
    return lit(cloth, u.deep, light) +
           inlay(cloth, smooth({{-140, 116}, {20, 128}, {140, 116}, {140, 106}, {20, 117}, {-140, 106}}), u.trim,
                 light);
}

/// Two flags stand on his back.
Drawing flags(const Uniform& u) {
    Drawing flags;
    // The far flag comes first and darker. Both are built with the foot of the pole near the
    // origin, then turned, then moved; moving first would swing the foot away from his back.
    for (auto& [x, turn, ink] : {std::tuple{-26., -16., dark(u.cloth, 0.2)}, {44., 18., u.cloth}}) {
        Shape cloth =
            smooth({{6, -222, 1}, {70, -214}, {96, -196, 1}, {74, -178}, {92, -154, 1}, {40, -160}, {6, -150, 1}});
        flags += (lit(rectangle(-5, -236, 10, 240, 5), metals[0].shaft, {.shade = {4, 0}}) +
                  lit(cloth, ink, {.shade = {7, 9}}) + fill(star(40, -188, 19, 11, 8), u.trim) +
                  lit(disc(0, -240, 10), u.trim, smallPart))
                     .turned(turn)
                     .moved(x, 0);
    }
    return flags;
}

/// The crest runs from ear to ear.
Drawing crest(const Uniform& u) {
    Drawing brush;
    // Nine locks stand 20 degrees apart, from -80 to 80. Odd ones are plain cloth and even ones
    // lighter; a negative odd i gives -1, which still counts as true, so the pattern holds on both
    // sides.
    for (int i = -4; i <= 4; i++)
        brush += lit(lock(0, -22, 0, -112, 30, 0, 0.75).turned(i * 20),
                     i % 2 ? u.cloth : blend(u.cloth, "#FFB070", 0.25), smallPart);
    return bowl({metals[0].shaft, u.trim, u.deep}, brush) +
           lit(smooth({{-58, 2}, {-40, 0}, {-44, 36}, {-58, 50, 1}, {-64, 24}}), u.trim, smallPart) +
           lit(smooth({{58, 2}, {42, 0}, {46, 36}, {60, 50, 1}, {66, 24}}), u.trim, smallPart);
}

Drawing axe(const Uniform& u) {
    // Only the left half is drawn. Its straight edge lies on x = 0, so the mirrored copy meets it
    // there, and joining them before lit gives one blade with one light across it.
    Shape half = smooth({{0, 26, 1}, {-26, 22}, {-74, 58, 1}, {-94, 0}, {-74, -62, 1}, {-26, -34}, {0, -36, 1}});
    return polearm(lit(half | half.scaled(-1, 1), metals[0].blade, {.shade = {8, 9}}) +
                       lit(disc(0, -5, 20), u.trim, smallPart) + fill(sparkle(0, -5, 14, 0.24), "#FFF6D0") +
                       lit(polygon({{-11, -32}, {0, -84}, {11, -32}}), u.trim, smallPart),
                   metals[0], 190);
}
}  // namespace

/// He commands a hundred, and all of them hear him.
void drawCenturion(Album& album) {
    Puppet boss{.name = "centurion", .page = "foes-centurion", .size = 1.24, .sharp = 1.25, .bones = beastBones()};
    // The flags hang on the cape's bone and so sway with the cloak, while being painted behind it.
    // The axe is listed twice, behind the body and, switched off at first, in front of it.
    enlist(boss, lions, [](const Uniform& u) -> std::vector<Part> {
        return {
            groundShadow(130),
            {"flags", "cape", flags(u)},
            {"weapon", "handN", axe(u)},
            {"cape", "cape", cloak(u)},
            {"tail", "tail", beastTail(u)},
            {"armF", "armF", paw(u, true)},
            {"legF", "legF", hindLeg(u, true)},
            {"legN", "legN", hindLeg(u, false)},
            {"torso", "chest", beastTorso(u)},
            {"mane", "head", mane(u)},
            {"head", "head", lionFace(u)},
            {"eyes", "head", beastEye(-50, -10, 0.92) + beastEye(-4, -11, 1)},
            {"eyes", "head", shutEye(-50, -10, 8) + shutEye(-4, -11), "shut"},
            {"helmet", "brow", crest(u)},
            {"weaponFront", "handN", axe(u), "", false},
            {"armN", "armN", paw(u, false)},
        };
    });
    // The cape's bone is loose as well as the tail, which moves cloak and flags together.
    addHumanMoves(boss, {.facing = -1, .stride = 17, .heavy = 1.3, .loose = {"tail", "cape"}, .swing = 5});
    addSlam(boss, "weapon", 0.95);
    album.add(boss);
}

}  // namespace art
