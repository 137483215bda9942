/*
 * Draws the hyena with his cleaver. Head, bristles, vest and blade are his own, and the limbs and
 * tail are the shared beast pieces. As with the lions, a function given to enlist makes the parts
 * from a Uniform, and the moves and the slam are added to the finished puppet. Much of the pattern
 * is laid on with inlay, which keeps it within the shape beneath, so patches may be drawn larger
 * than they need to be.
 */
#include "lions.h"

namespace art {

namespace {
/// The mane stands up along the neck.
Drawing bristles(const Uniform& u) {
    Drawing hair;
    // The list runs from the back of the neck up to the brow, and the angle falls from 108 to 2
    // degrees, so the hair lies back at the neck and stands upright at the top. Each lock is
    // turned before it is moved, which keeps its foot at the listed point.
    for (auto& [x, y, turn] : {std::tuple{92., 44., 108.},
                               {84., 12., 84.},
                               {70., -18., 62.},
                               {50., -42., 40.},
                               {26., -56., 20.},
                               {0., -60., 2.}})
        hair += lit(lock(0, 16, 0, -46, 34, 8, 0.4).turned(turn).moved(x, y), u.cloth, middlePart);
    // The neck goes over the hair and tucks the feet of the bristles away.
    return hair +
           lit(smooth({{0, -40}, {44, -30}, {78, 10}, {104, 60}, {60, 76}, {10, 40}}), u.hide, {.shade = {9, 9}});
}

Drawing face(const Uniform& u) {
    // Both inks are mixed from the hide, so mask and ears keep matching it when the uniform
    // changes.
    const Ink mask = dark(blend(u.hide, "#6B4A4E", 0.55), 0.15), ear = blend(u.hide, "#B8403A", 0.45);
    Shape skull = smooth({{-6, -46},
                          {36, -40},
                          {56, -6},
                          {46, 28},
                          {8, 44},
                          {-40, 46},
                          {-92, 36},
                          {-104, 16},
                          {-92, -2},
                          {-56, -14},
                          {-38, -38}});
    Light light{.shade = {9, 10}};
    // The darker far ear is painted before the skull and the near ear after it, which gives the
    // head its depth. Mask and spots are cut to the skull, but the nose is drawn freely because it
    // sticks out to x = -108, past the skull's -104. The fangs follow the mouth so that they stand
    // on it.
    return lit(smooth({{-38, -28}, {-52, -66}, {-38, -88}, {-18, -74}, {-10, -40}}), dark(u.hide, 0.15), middlePart) +
           lit(skull, u.hide, light) +
           inlay(skull, smooth({{-120, -30}, {-62, -12}, {-46, 8}, {-50, 60}, {-120, 60}}), mask, light) +
           inlay(skull, disc(30, 16, 8) | disc(14, 30, 6) | disc(40, -6, 6) | disc(24, -26, 5), mask, light) +
           lit(smooth({{-108, 4}, {-94, -8}, {-82, -2}, {-86, 12}, {-102, 16}}), "#2E1430", {.shade = none}) +
           fill(smooth({{-98, 24, 1}, {-70, 26}, {-40, 20}, {-16, 8, 1}, {-26, 32}, {-56, 40}, {-86, 38}}), "#6E1F2C") +
           fill(polygon({{-96, 24}, {-84, 25}, {-89, 34}}) | polygon({{-80, 25}, {-66, 25}, {-73, 35}}) |
                    polygon({{-62, 25}, {-48, 22}, {-54, 33}}) | polygon({{-44, 21}, {-30, 15}, {-35, 27}}),
                "#FFFDF2") +
           lit(smooth({{6, -34}, {0, -78}, {20, -100}, {42, -82}, {40, -36}}), u.hide, middlePart) +
           fill(smooth({{14, -42}, {10, -74}, {21, -88}, {33, -74}, {32, -42}}), ear) +
           brow(-46, -24, 20, 26, u.deep, 7) + brow(-8, -24, 26, -20, u.deep, 7);
}

Drawing vest(const Uniform& u) {
    Shape body = onChest(smooth({{-48, -162},
                                 {8, -178},
                                 {58, -166},
                                 {72, -126},
                                 {58, -84},
                                 {44, -62},
                                 {0, -54},
                                 {-42, -62},
                                 {-54, -88},
                                 {-62, -128}}));
    Shape open = onChest(smooth({{-26, -190}, {14, -190}, {6, -130}, {10, -40}, {-34, -40}, {-30, -120}}));
    Light light{.shade = {12, 10}};
    // The bare chest and the belt are laid into the vest's outline; the belt is 200 wide and is
    // cut back to the flanks. The buckle, necklace and tooth are written without onChest, in the
    // chest's own coordinates.
    return lit(body, u.cloth, light) + inlay(body, open, blend(u.hide, "#FFE8BE", 0.5), light) +
           inlay(body, onChest(rectangle(-100, -84, 200, 16)), u.deep, light) +
           lit(disc(-14, 4, 11), u.trim, smallPart) +
           fill(ribbon({{-34, -76}, {-18, -58}, {6, -58}, {20, -80}}, 4), u.trim) +
           lit(lock(-8, -58, -12, -34, 12), cream, smallPart);
}

// The uniform is left unnamed because the blade takes its inks from metals alone. The parameter
// keeps the call like those of the other pieces.
Drawing cleaver(const Uniform&) {
    // The hole in the blade is a painted disc and not an opening, so nothing behind it shows
    // through. The mount is last, to cover the place where blade and handle meet at about y = -30.
    return lit(rectangle(-7, -30, 14, 62, 6), metals[0].shaft, {.shade = {5, 0}}) +
           lit(smooth({{12, -28, 1}, {-30, -32, 1}, {-46, -70}, {-40, -128, 1}, {-6, -118}, {14, -120, 1}}),
               metals[0].blade, {.shade = {6, 8}}) +
           fill(disc(-6, -104, 5), "#8E7F9E") + lit(rectangle(-14, -34, 30, 11, 5), metals[0].mount, smallPart);
}
}  // namespace

/// He laughs before he strikes.
void drawHyena(Album& album) {
    Puppet hyena{.name = "hyena", .size = 1, .sharp = 1.25, .bones = beastBones({-30, -204}, {-34, -246})};
    // The tail is the shared one shrunk to 0.8 around its origin, so it stays fixed to its bone.
    // The bristles come before the head, which overlaps them. The cleaver is there twice, once
    // behind the body and once in front, the latter switched off at first.
    enlist(hyena, lions, [](const Uniform& u) -> std::vector<Part> {
        return {
            groundShadow(104),
            {"weapon", "handN", cleaver(u)},
            {"tail", "tail", beastTail(u).scaled(0.8)},
            {"armF", "armF", paw(u, true)},
            {"legF", "legF", hindLeg(u, true)},
            {"legN", "legN", hindLeg(u, false)},
            {"torso", "chest", vest(u)},
            {"mane", "head", bristles(u)},
            {"head", "head", face(u)},
            {"eyes", "head", beastEye(-42, -8, 0.86) + beastEye(-6, -8, 0.96)},
            {"eyes", "head", shutEye(-42, -8, 8) + shutEye(-6, -8), "shut"},
            {"helmet", "brow"},
            {"weaponFront", "handN", cleaver(u), "", false},
            {"armN", "armN", paw(u, false)},
        };
    });
    // A longer stride and a lower weight than the lion's make him move differently with the same
    // set of moves.
    addHumanMoves(hyena, {.facing = -1, .stride = 26, .heavy = 0.9, .loose = {"tail"}, .swing = 10});
    addSlam(hyena, "weapon", 0.72);
    album.add(hyena);
}

}  // namespace art
