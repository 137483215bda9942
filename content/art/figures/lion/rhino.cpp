/*
 * Builds the rhino puppet and puts it in the album. The bones are set first, then enlist gets a
 * function that turns one uniform of the lion army into a list of parts, and the moves come after
 * that. The order matters, because addHumanMoves reads the bones' resting turns and lets a figure
 * blink only if it finds a part with the look "shut". Limbs, eyes and skeleton are the shared
 * beast ones; head, armour, shield and mace are drawn here.
 */
#include "lions.h"

namespace art {

namespace {
// Works on a copy of the uniform and changes only the hide, so cloth, trim and deep stay those of
// the army.
Uniform thick(Uniform u) {
    u.hide = blend(u.hide, "#7D88B0", 0.72);
    return u;
}

Drawing face(const Uniform& u) {
    const Ink horn = "#FFF0D0";
    Light light{.shade = {11, 11}};
    Shape skull = smooth({{10, -66},
                          {54, -56},
                          {78, -14},
                          {66, 38},
                          {18, 60},
                          {-44, 62},
                          {-92, 52},
                          {-106, 20},
                          {-90, -12},
                          {-50, -44}});
    // Ear and small horn come before the skull, which hides their roots. The big horn comes after
    // it, and the band of trim then covers the place where it grows out.
    return lit(smooth({{20, -52}, {14, -86}, {30, -108}, {50, -88}, {50, -50}}), u.hide, middlePart) +
           fill(smooth({{26, -58}, {23, -82}, {31, -94}, {42, -80}, {41, -56}}), "#D98E9E") +
           lit(lock(-46, -26, -40, -74, 34, -6, 0.1), horn, middlePart) + lit(skull, u.hide, light) +
           lit(lock(-78, 2, -112, -92, 46, -22, 0.1), horn, {.shade = {7, 8}}) +
           lit(ribbon({{-98, -6}, {-80, 6}, {-58, -2}}, 12), u.trim, smallPart) +
           inlay(skull, smooth({{-130, 22}, {-80, 30}, {-30, 36}, {-30, 80}, {-130, 80}}),
                 blend(u.hide, "#FFE8D8", 0.4), light) +
           fill(oval(-90, 26, 4, 6), "#3A2A4E") + fill(ribbon({{-92, 44}, {-66, 48}, {-36, 38}}, 5), "#3A2A4E") +
           brow(-44, -8, 22, 22, u.deep, 8) + brow(4, -10, 28, -16, u.deep, 8) +
           fill(ribbon({{40, 4}, {50, 18}, {44, 34}}, 4), dark(u.hide, 0.25));
}

/// Plates over the whole belly.
Drawing armour(const Uniform& u) {
    Shape body = onChest(smooth({{-66, -176},
                                 {0, -194},
                                 {72, -176},
                                 {100, -128},
                                 {96, -84},
                                 {72, -52},
                                 {0, -42},
                                 {-68, -52},
                                 {-92, -86},
                                 {-96, -132}}));
    Light light{.shade = {17, 12}};
    Drawing plates = lit(body, u.deep, light);
    // The bands go from the bottom up, 28 apart but 34 high in the middle, so each laps 6 over the
    // one below. They reach 120 to either side, wider than the body, and are cut to it.
    for (double y : {-22., -50., -78.})
        plates +=
            lit(body & smooth({{-120, y - 22}, {0, y - 10}, {120, y - 22}, {120, y + 10}, {0, y + 24}, {-120, y + 10}}),
                u.cloth, {.shade = {13, 7}});
    return plates + lit(disc(-12, -46, 25), u.trim, middlePart) + fill(sparkle(-12, -46, 20, 0.24), "#FFF6D0") +
           inlay(body, onChest(rectangle(-120, -72, 240, 16)), u.trim, light);
}

Drawing sunShield(const Uniform& u) {
    return lit(star(0, 0, 96, 78, 14), u.trim, {.shade = {9, 10}}) + lit(disc(0, 0, 74), u.cloth, {.shade = {13, 14}}) +
           fill(hoop(0, 0, 62, 56), u.trim) + lit(star(0, 0, 44, 24, 8), u.trim, middlePart) +
           lit(disc(0, 0, 17), cream, middlePart);
}

Drawing mace(const Uniform& u) {
    Drawing knobs;
    // The knobs' centres lie on the rim of the head, 40 out, and the head is painted over them, so
    // only their outer halves show.
    for (int i = 0; i < 8; i++) knobs += lit(disc(40, 0, 12).turned(i * 45), u.trim, smallPart);
    return polearm(knobs + lit(disc(0, 0, 40), metals[0].blade, {.shade = {9, 10}}), metals[0], 140);
}
}  // namespace

/// The guard of the lion king. Nobody gets past him twice.
void drawRhino(Album& album) {
    Puppet rhino{.name = "rhino",
                 .page = "foes-rhino",
                 .size = 1.18,
                 .sharp = 1.25,
                 .bones = beastBones({-26, -206}, {-6, -258})};
    enlist(rhino, lions, [](const Uniform& cloth) -> std::vector<Part> {
        const Uniform u = thick(cloth);
        // Parts are listed from back to front. The mace is there twice: weapon lies behind the
        // body, and weaponFront, switched off at first, replaces it during the blow of addSlam.
        // The near paw follows it and so covers the grip.
        return {
            groundShadow(136),
            {"weapon", "handN", mace(u)},
            {"legF", "legF", hindLeg(u, true)},
            {"legN", "legN", hindLeg(u, false)},
            {"torso", "chest", armour(u)},
            {"head", "head", face(u)},
            {"eyes", "head", beastEye(-40, 4, 0.8) + beastEye(2, 4, 0.92)},
            {"eyes", "head", shutEye(-40, 4, 8) + shutEye(2, 4), "shut"},
            {"helmet", "brow"},
            {"weaponFront", "handN", mace(u), "", false},
            {"armN", "armN", paw(u, false)},
            {"armF", "armF", paw(u, true)},
            {"shield", "handF", sunShield(u).moved(-2, 14)},
        };
    });
    // Facing -1 selects the hit that throws the figure back. The weight stretches the slow clips:
    // idle lasts 2.4 * 1.4 = 3.36 seconds.
    addHumanMoves(rhino, {.facing = -1, .stride = 15, .heavy = 1.4});
    addSlam(rhino, "weapon", 1);
    album.add(rhino);
}

}  // namespace art
