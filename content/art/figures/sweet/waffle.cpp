#include "sweets.h"

namespace art {

namespace {
/// The iron leaves its squares.
Drawing baked(const Shape& shape, const Ink& dough, const Light& light, double step = 22, double turn = 0) {
    Shape lines;
    for (double at = -220; at <= 220; at += step)
        lines |= rectangle(at - 2.6, -260, 5.2, 520) | rectangle(-260, at - 2.6, 520, 5.2);
    return lit(shape, dough, light) + inlay(shape, lines.turned(turn), dark(blend(dough, "#8A3F1E", 0.35), 0.1), light);
}

Drawing slab(const Uniform& u) {
    Shape body = onChest(
        smooth({{-62, -176, 1}, {64, -176, 1}, {72, -112}, {66, -52, 1}, {0, -46}, {-64, -52, 1}, {-70, -112}}));
    return baked(body.grown(4), u.hide, {.shade = {14, 11}}) +
           lit(drips(-60, 66, -100, 18, 34), blend(u.cloth, "#8A3F1E", 0.1), smallPart) +
           lit(rectangle(-24, -66, 40, 34, 6).turned(-8), "#FFE28A", middlePart);
}

/// Ice cream under its cone.
Drawing scoop(const Uniform& u) {
    return lit(smooth({{-2, -104},
                       {48, -90},
                       {68, -46},
                       {62, -4},
                       {40, 8},
                       {20, -2},
                       {0, 10},
                       {-22, 0},
                       {-44, 8},
                       {-66, -8},
                       {-68, -50},
                       {-50, -90}}),
               u.trim, {.shade = {11, 11}, .depth = 0.2}) +
           brow(-44, -62, 22, 22, u.deep, 8) + brow(2, -64, 28, -18, u.deep, 8) + lip(-20, -20, 10) +
           blush(-54, -24, 10) + blush(24, -26, 11);
}

Drawing cone(const Uniform& u) {
    Shape cone = smooth({{-66, 8, 1}, {-30, -60}, {6, -132, 1}, {34, -60}, {66, 4, 1}, {0, 20}});
    return baked(cone, u.hide, {.shade = {12, 8}}, 20, 45) +
           lit(ribbon({{-66, 8}, {0, 20}, {66, 4}}, 15), u.cloth, smallPart) +
           lit(disc(6, -134, 11), u.cloth, smallPart);
}

Drawing shield(const Uniform& u) {
    Shape round = disc(0, 0, 70);
    for (int i = 0; i < 12; i++) round |= disc(66, 0, 15).turned(i * 30);
    return baked(round, u.hide, {.shade = {11, 12}}) + lit(star(0, 0, 46, 30, 5), u.trim, middlePart) +
           lit(disc(0, 0, 17), u.cloth, middlePart);
}

Drawing pin(const Uniform& u) {
    return lit(rectangle(-7, -180, 14, 240, 7), u.deep, smallPart) +
           lit(rectangle(-27, -154, 54, 128, 18), "#E8B878", {.shade = {14, 0}}) +
           lit(rectangle(-27, -140, 54, 12, 2) | rectangle(-27, -52, 54, 12, 2), u.cloth, smallPart);
}
}  // namespace

/// The sugar guard: baked twice.
void drawWaffle(Album& album) {
    Puppet waffle{.name = "waffle",
                  .page = "foes-waffle",
                  .size = 1.2,
                  .sharp = 1.25,
                  .bones = sweetBones({-4, -172}, {0, -264})};
    for (auto& bone : waffle.bones)
        if (bone.name.starts_with("arm") || bone.name.starts_with("hand")) bone.x *= 1.5;
    enlist(waffle, sweets, [](const Uniform& u) -> std::vector<Part> {
        return {
            groundShadow(104),
            {"weapon", "handN", pin(u)},
            {"legF", "legF", biscuitFoot(u, true).scaled(1.2, 1)},
            {"legN", "legN", biscuitFoot(u, false).scaled(1.2, 1)},
            {"body", "chest", slab(u)},
            {"head", "head", scoop(u)},
            {"eyes", "head", sweetEye(-42, -44, 0.96) + sweetEye(0, -44, 1.04)},
            {"eyes", "head", shutEye(-42, -42, 8) + shutEye(0, -42), "shut"},
            {"helmet", "brow", cone(u)},
            {"weaponFront", "handN", pin(u), "", false},
            {"armN", "armN", biscuitLimb(u, false).scaled(1.2, 1)},
            {"armF", "armF", biscuitLimb(u, true).scaled(1.2, 1)},
            {"shield", "handF", shield(u)},
        };
    });
    addHumanMoves(waffle, {.facing = -1, .stride = 15, .heavy = 1.3});
    addSlam(waffle, "weapon", 0.95);
    album.add(waffle);
}

}  // namespace art
