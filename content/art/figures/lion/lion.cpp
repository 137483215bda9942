/*
 * Draws the common lion soldier and also supplies the mane and the lion face that the centurion
 * wears. Those two are visible outside, while the ring of hair and the sun staff stay private.
 * drawLion gives enlist a function that builds the parts from a Uniform, then adds the moves and
 * the slam.
 */
#include "lions.h"

namespace art {

static Shape collar(int count, double core, double from, double to, double width, double turn) {
    Shape ring = disc(0, 0, core);
    // The turn is added to an even share of the circle: with 13 locks they stand about 27.7
    // degrees apart, starting at turn. Their feet lie inside the core, so the ring has no holes.
    for (int i = 0; i < count; i++) ring |= lock(from, 0, to, 0, width, 6, 0.55).turned(turn + i * 360. / count);
    return ring;
}

Drawing mane(const Uniform& u) {
    Light inner{.shade = none, .rim = none};
    const Ink ear = blend(u.hide, "#B8403A", 0.5);
    // The ears are painted first and the two rings over them, the dark wide one below the bright
    // one. The centurion uses this as well, so a change here alters him too.
    return lit(disc(-56, -86, 22), u.hide, middlePart) + lit(disc(-56, -84, 11), ear, inner) +
           lit(disc(52, -90, 22), u.hide, middlePart) + lit(disc(52, -88, 11), ear, inner) +
           lit(collar(15, 78, 50, 122, 44, 0), dark(u.cloth, 0.28), {.shade = {8, 9}, .rim = {2.6, 3}}) +
           lit(collar(13, 62, 40, 98, 42, 10), u.cloth, {.shade = {8, 9}, .rim = {2.4, 2.8}});
}

Drawing lionFace(const Uniform& u) {
    const Ink nose = "#5A1E2E";
    // The face has no eyes. The figures that use it place them at (-50, -10) and (-4, -11), open
    // and shut, so shifting the features means changing those numbers in each of them.
    return lit(smooth(
                   {{-8, -50}, {34, -44}, {52, -12}, {46, 24}, {18, 46}, {-24, 48}, {-58, 30}, {-66, -6}, {-48, -42}}),
               u.hide, {.shade = {8, 9}}) +
           brow(-52, -24, 24, 20, u.deep, 9) + brow(0, -26, 30, -18, u.deep, 9) +
           lit(smooth({{-66, 14}, {-52, -4}, {-28, -8}, {-6, 2}, {2, 22}, {-10, 42}, {-32, 48}, {-56, 40}}), "#FFE3B0",
               {.shade = {6, 7}}) +
           lit(smooth({{-54, 2}, {-38, -4}, {-24, 2}, {-32, 14}, {-40, 17}, {-48, 13}}), nose, {.shade = none}) +
           fill(ribbon({{-40, 16}, {-40, 24}}, 4) |
                    ribbon({{-54, 24}, {-46.5, 28}, {-40, 25}, {-29, 29.5}, {-16, 24}}, 4),
                nose) +
           fill(polygon({{-24, 28}, {-15, 26}, {-18, 38}}) | polygon({{-56, 27}, {-49, 30}, {-54, 38}}), "#FFFDF2");
}

static Drawing sunStaff(const Uniform& u) {
    // The sun is drawn around the origin and polearm joins it to the shaft. The star's inner
    // radius matches the disc's 46, leaving only the points outside.
    return polearm(lit(star(0, 0, 66, 46, 10, 0), u.trim, {.shade = {6, 7}}) +
                       lit(disc(0, 0, 46), u.deep, {.shade = {10, 11}, .rim = {2.8, 3.2}}) +
                       lit(disc(0, 0, 15), u.trim, {.shade = {4, 5}}) + fill(hoop(0, 0, 33, 29), u.trim),
                   metals[0]);
}

/// A soldier of the lion citadel.
void drawLion(Album& album) {
    Puppet lion{.name = "lion", .size = 1.16, .sharp = 1.25, .bones = beastBones()};
    // The staff is listed behind the body and again, switched off, in front, with the near arm
    // last so that the paw closes over it.
    enlist(lion, lions, [](const Uniform& u) -> std::vector<Part> {
        return {
            groundShadow(122),
            {"weapon", "handN", sunStaff(u)},
            {"tail", "tail", beastTail(u)},
            {"armF", "armF", paw(u, true)},
            {"legF", "legF", hindLeg(u, true)},
            {"legN", "legN", hindLeg(u, false)},
            {"torso", "chest", beastTorso(u)},
            {"mane", "head", mane(u)},
            {"head", "head", lionFace(u)},
            {"eyes", "head", beastEye(-50, -10, 0.92) + beastEye(-4, -11, 1)},
            {"eyes", "head", shutEye(-50, -10, 8) + shutEye(-4, -11), "shut"},
            {"helmet", "brow"},
            {"weaponFront", "handN", sunStaff(u), "", false},
            {"armN", "armN", paw(u, false)},
        };
    });
    // "tail" here and "weapon" below must match the names used in the skeleton and the parts.
    addHumanMoves(lion, {.facing = -1, .stride = 18, .heavy = 1.25, .loose = {"tail"}, .swing = 9});
    addSlam(lion, "weapon", 0.9);
    album.add(lion);
}

}  // namespace art
