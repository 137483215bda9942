/*
 * Builds an empty suit of armour with a sword, a tall shield and a flame that burns out of its
 * neck. The armour pieces share one metal, which ironOf mixes from a fixed iron and the uniform,
 * so the suit changes with the uniform's colours. drawHollow widens the skeleton, gives it one
 * more bone for the flame, lists the parts from back to front and then adds the moves. Unlike the
 * other dark figures, he carries his far arm in front of the body, because it holds the shield.
 */
#include "shades.h"

namespace art {

namespace {
const Ink iron = "#6E78A8";

// Visor, cuirass, gauntlet and greave take their metal from here. The blade of the sword has a
// colour of its own and does not change with the uniform.
Ink ironOf(const Uniform& u) { return blend(iron, u.deep, 0.35); }

/// A visor with nobody behind it.
Drawing visor(const Uniform& u) {
    const Ink metal = ironOf(u);
    Shape dome = smooth({{-62, -20},
                         {-66, -66},
                         {-40, -108},
                         {4, -120},
                         {46, -106},
                         {68, -64},
                         {62, -8},
                         {30, 10},
                         {-20, 14},
                         {-54, 4, 1}});
    // The eyes in drawHollow sit at about -42, -48 and -2, -50, inside this slit, so the slit and
    // the eyes have to move together.
    Shape slit = smooth({{-62, -52, 1}, {-20, -64}, {26, -58, 1}, {22, -36}, {-18, -38}, {-60, -30, 1}});
    Drawing holes;
    for (double x : {-46., -32., -18.})
        for (double y : {-14., -2.}) holes += fill(disc(x, y + (x + 46) / 9, 3), "#150D33");
    return lit(dome, metal, {.shade = {12, 12}}) + fill(slit, "#150D33") +
           lit(ribbon({{-64, -66}, {-20, -76}, {34, -70}, {66, -56}}, 10), u.trim, smallPart) +
           lit(ribbon({{-6, -118}, {-14, -90}, {-20, -68}}, 9), u.trim, smallPart) + holes;
}

/// What is left of him burns out of the neck and the top.
Drawing plume(const Uniform& u) {
    // The layers go from the wide glow through two flames, 52 and 44 wide, to a pale core of 24.
    // In another order the bigger flames would cover the core.
    return fill(disc(10, -30, 70), outwards({{0, u.trim, 0.5}, {1, u.trim, 0}})) +
           lit(lock(0, 6, 46, -74, 52, 16, 0.4), u.deep, smallPart) + fill(lock(-4, 6, 16, -92, 44, 12, 0.4), u.trim) +
           fill(lock(-4, 4, 6, -56, 24, 8, 0.4), "#FFFBE8", 0.9);
}

Drawing cuirass(const Uniform& u) {
    const Ink metal = ironOf(u);
    Shape plate =
        onChest(smooth({{-52, -172}, {0, -184}, {54, -172}, {72, -130}, {58, -86}, {0, -74}, {-56, -86}, {-70, -130}}));
    Drawing skirt;
    // The plates stand 28 apart but are 36 wide at the top and 42 at the bottom, so neighbours
    // overlap by 8 and 14 and no gap shows between them. The outer two are darker, which rounds
    // the skirt off.
    for (double x : {-42., -14., 14., 42.})
        skirt += lit(smooth({{x - 18, -14, 1}, {x + 18, -14, 1}, {x + 21, 34}, {x, 46, 1}, {x - 21, 34}}),
                     std::abs(x) > 20 ? dark(u.cloth, 0.1) : u.cloth, {.shade = {6, 7}});
    // The belt covers -18 to -1 and so hides the upper edges of the skirt at -14. It has to come
    // after both the skirt and the breastplate.
    return skirt + lit(plate, metal, {.shade = {14, 12}}) + lit(rectangle(-56, -18, 112, 17, 7), u.trim, smallPart) +
           fill(ribbon({{0, -96}, {-4, -20}}, 4), dark(metal, 0.25)) + lit(disc(-6, -58, 22), u.cloth, middlePart) +
           fill(disc(-6, -58, 15) - disc(2, -62, 13), u.trim);
}

Drawing gauntlet(const Uniform& u, bool far) {
    // Darkening comes after the mix in ironOf, so the far arm keeps the tint of the near one.
    const Ink metal = far ? dark(ironOf(u), 0.25) : ironOf(u), trim = far ? dark(u.trim, 0.25) : u.trim;
    return lit(rectangle(-14, -8, 28, 54, 10), far ? dark(u.cloth, 0.3) : u.cloth, smallPart) +
           lit(smooth({{-18, 30}, {18, 30}, {24, 58}, {16, 82}, {-14, 82}, {-24, 58}}), metal, {.shade = {7, 6}}) +
           lit(rectangle(-20, 28, 40, 9, 4), trim, smallPart) +
           lit(smooth({{-34, 8}, {-32, -20}, {0, -36}, {32, -20}, {34, 8}, {0, 18}}), metal, {.shade = {9, 9}}) +
           lit(lock(0, -28, 6, -62, 18, 2, 0.2), trim, smallPart);
}

Drawing greave(const Uniform& u, bool far) {
    const Ink metal = far ? dark(ironOf(u), 0.25) : ironOf(u);
    // The cloth ends at 40 and the metal begins near 18, so the leg stays covered at the knee. The
    // foot reaches to -46, the way he faces.
    return lit(rectangle(-17, -10, 34, 50, 8), far ? dark(u.cloth, 0.3) : u.cloth, smallPart) +
           lit(smooth({{-21, 24}, {0, 18}, {21, 24}, {20, 60}, {22, 82}, {-38, 82}, {-46, 74}, {-36, 62}, {-20, 56}}),
               metal, {.shade = {8, 6}}) +
           lit(disc(-2, 24, 11), far ? dark(u.trim, 0.25) : u.trim, smallPart);
}

Drawing tower(const Uniform& u) {
    Shape board =
        smooth({{-54, -92, 1}, {0, -108}, {54, -92, 1}, {56, 0}, {50, 82, 1}, {0, 104, 1}, {-50, 82, 1}, {-56, 0}});
    // The same board shrunk by 9 goes over the first one, which leaves a rim of trim 9 wide. The
    // largest sparkle, at 14, -18, sits in the bite of the moon, whose centre is 15, -18.
    return lit(board, u.trim, {.shade = {8, 9}}) + lit(board.grown(-9), u.cloth, {.shade = {12, 12}}) +
           lit(disc(0, -8, 38) - disc(15, -18, 31), u.trim, smallPart) +
           fill(sparkle(14, -18, 17, 0.2) | sparkle(-26, 54, 10, 0.2) | sparkle(26, 60, 8, 0.2), u.hide);
}

Drawing sword(const Uniform& u) {
    Shape blade = smooth({{-17, -26, 1}, {17, -26, 1}, {20, -130}, {0, -186, 1}, {-20, -130}});
    // The guard is drawn over the blade's root at -26, and the grip, from -20 to 30, is drawn over
    // the guard.
    return lit(blade, "#C9D3F2", {.shade = {9, 0}}) + fill(ribbon({{0, -34}, {0, -150}}, 5), dark("#C9D3F2", 0.25)) +
           lit(ribbon({{-40, -30}, {0, -18}, {40, -30}}, 13), u.trim, smallPart) +
           lit(rectangle(-6, -20, 12, 50, 5), u.cloth, smallPart) + lit(disc(0, 34, 10), u.trim, smallPart);
}
}  // namespace

/// The guard of the night. Nobody ever saw him take off his helmet.
void drawHollow(Album& album) {
    Puppet hollow{.name = "hollow",
                  .page = "foes-hollow",
                  .size = 1.16,
                  .sharp = 1.25,
                  .bones = shadeBones({-4, -174}, {2, -262})};
    for (auto& bone : hollow.bones) {
        if (bone.name == "hip" || bone.name == "chest") bone.y = -80;
        // Arms, hands and legs move outwards by half, 40 to 60 for example, to make room for the
        // broad breastplate and the wide skirt.
        if (bone.name.starts_with("arm") || bone.name.starts_with("hand")) bone.x *= 1.5;
        if (bone.name.starts_with("leg")) bone.x *= 1.5;
        if (bone.name == "handF") bone.turn = -40;  // the shield hangs upright
    }
    // The bone hangs on the head, so the flame follows it. It has to exist under this name,
    // because the flame part below is attached to it.
    hollow.bones.push_back({"flame", "head", 12, -276});
    // The flame comes before the head, so the visor covers its foot. The far arm and the shield
    // close the list and lie in front of everything else.
    enlist(hollow, shades, [](const Uniform& u) -> std::vector<Part> {
        return {
            groundShadow(108),
            {"weapon", "handN", sword(u)},
            {"legF", "legF", greave(u, true)},
            {"legN", "legN", greave(u, false)},
            {"body", "chest", cuirass(u)},
            {"flame", "flame", plume(u)},
            {"head", "head", visor(u)},
            {"eyes", "head", coal(-42, -48, 0.85, u.trim) + coal(-2, -50, 1, u.trim)},
            {"eyes", "head", coalLine(-42, -47, u.trim) + coalLine(-2, -49, u.trim), "shut"},
            {"helmet", "brow"},
            {"weaponFront", "handN", sword(u), "", false},
            {"armN", "armN", gauntlet(u, false)},
            {"armF", "armF", gauntlet(u, true)},
            {"shield", "handF", tower(u).moved(-6, 4)},
        };
    });
    // The flame is named as loose here by its bone. At 1.35 he is the heaviest of the five dark
    // figures, and his slam value of 0.95 is the highest too.
    addHumanMoves(hollow, {.facing = -1, .stride = 15, .heavy = 1.35, .loose = {"flame"}, .swing = 12});
    addSlam(hollow, "weapon", 0.95);
    album.add(hollow);
}

}  // namespace art
