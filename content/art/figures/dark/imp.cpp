/*
 * Builds a small horned flier with bat wings, a tail and a trident. The helpers draw him piece by
 * piece from the uniform's colours, and drawImp shortens his arms, raises his feet and adds two
 * wing bones before it lists the parts. The wings go by the same names as bones, as parts and in
 * the call to flap, so a rename must reach all three. After the human moves he is made to hover,
 * then to flap, and last he gets his slam.
 */
#include "shades.h"

namespace art {

namespace {
Drawing batWing(const Uniform& u, double side) {
    // Both wings come from one outline: side is 1 or -1 and mirrors the x values, so the tip at
    // 118 lands at -118 for the left wing. The root lies at 0, 0, right on the wing's bone.
    Shape skin = smooth({{0, 0, 1},
                         {side * 34, -54, 1},
                         {side * 76, -72},
                         {side * 118, -62, 1},
                         {side * 100, -34},
                         {side * 112, -2, 1},
                         {side * 82, -12},
                         {side * 74, 22, 1},
                         {side * 48, 4},
                         {side * 28, 26, 1},
                         {side * 12, 18}});
    // The left wing is darker, so the pair does not look flat. The ribs use the same corner at 34,
    // -54 as the skin and have to move with it.
    return lit(skin, side < 0 ? dark(u.deep, 0.2) : u.deep, {.shade = {7, 9}}) +
           fill(ribbon({{0, 0}, {side * 34, -54}, {side * 114, -61}}, 6) |
                    ribbon({{side * 34, -52}, {side * 106, -6}}, 4) | ribbon({{side * 33, -52}, {side * 72, 16}}, 4),
                u.cloth);
}

Drawing face(const Uniform& u) {
    // A horn is a thick ribbon joined to a tapering lock, and the two are lit as one shape so that
    // no seam shows.
    Drawing horns =
        lit(ribbon({{-36, -78}, {-62, -102}, {-58, -132}}, 17) | lock(-58, -124, -48, -150, 17, 2), u.hide, smallPart) +
        lit(ribbon({{40, -82}, {64, -106}, {58, -136}}, 17) | lock(58, -128, 46, -154, 17, 2), u.hide, smallPart);
    // Horns and ears come before the head, which covers their roots. The mouth and the cheeks sit
    // a little to the left because he looks that way.
    return horns + lit(smooth({{-56, -60}, {-96, -78, 1}, {-88, -48}, {-54, -34}}), u.cloth, smallPart) +
           lit(smooth({{58, -62}, {98, -82, 1}, {90, -50}, {56, -36}}), u.cloth, smallPart) +
           lit(smooth({{0, -104}, {48, -90}, {66, -50}, {48, -8}, {0, 6}, {-48, -8}, {-66, -48}, {-48, -90}}), u.cloth,
               {.shade = {10, 11}}) +
           fill(smooth({{-50, -26, 1}, {-26, -18}, {0, -20}, {24, -30, 1}, {10, -6}, {-18, -2}, {-40, -10}}),
                "#150D33") +
           fill(polygon({{-44, -24}, {-34, -21}, {-40, -12}}) | polygon({{10, -24}, {20, -28}, {12, -14}}), "#FFFDF2") +
           blush(-50, -36, 9, u.deep) + blush(24, -38, 10, u.deep);
}

Drawing belly(const Uniform& u) {
    // This outline does not pass through onChest as the coats of the butler and the crow do, so
    // its numbers, from about -78 to 6, are used as they stand. The tail belongs to the same
    // drawing and therefore moves with the chest.
    return lit(smooth({{-26, -72}, {0, -78}, {26, -72}, {40, -36}, {28, -4}, {0, 6}, {-28, -4}, {-40, -36}}), u.cloth,
               {.shade = {9, 9}}) +
           fill(smooth({{-24, -48}, {-8, -56}, {10, -48}, {14, -22}, {-6, -8}, {-26, -22}}), u.deep, 0.7) +
           lit(ribbon({{30, -8}, {62, 2}, {74, -22}}, 9), u.cloth, smallPart) +
           lit(polygon({{62, -20}, {78, -50}, {90, -16}}), u.trim, smallPart);
}

Drawing limb(const Uniform& u, bool far) {
    // The near and far limbs differ in their inks alone, and the hand is part of the same outline.
    const Ink cloth = far ? dark(u.cloth, 0.25) : u.cloth;
    return lit(smooth({{-11, -6}, {0, -12}, {11, -6}, {12, 34}, {14, 52}, {0, 62}, {-14, 52}, {-11, 34}}), cloth,
               smallPart) +
           lit(rectangle(-14, 30, 28, 9, 4), far ? dark(u.trim, 0.2) : u.trim, smallPart);
}
Drawing foot(const Uniform& u, bool far) {
    const Ink cloth = far ? dark(u.cloth, 0.25) : u.cloth;
    // The leg is short and ends near 52, where the butler's shoe reaches 82.
    return lit(smooth({{-11, -8}, {11, -8}, {11, 30}, {14, 46}, {-4, 52}, {-30, 50}, {-26, 38}, {-11, 32}}), cloth,
               smallPart);
}
Drawing trident(const Uniform& u) {
    // The middle prong starts at 0, inside the curved part of the fork, so the joined shape has no
    // gap.
    Shape fork = smooth({{-28, -66, 1},
                         {-32, -20},
                         {-14, 8},
                         {0, 20, 1},
                         {14, 8},
                         {32, -20},
                         {28, -66, 1},
                         {18, -24},
                         {8, -10},
                         {-8, -10},
                         {-18, -24}}) |
                 polygon({{-7, 0}, {0, -84}, {7, 0}});
    // polearm takes its colours from a set made up here out of the uniform, whereas the weapons in
    // shades.cpp pass an entry of metals.
    return polearm(lit(fork, u.trim, smallPart), {"#7A5A8C", u.trim, u.deep}, 130);
}
}  // namespace

/// He blows out candles and thinks it is funny.
void drawImp(Album& album) {
    Puppet imp{.name = "imp", .size = 0.96, .sharp = 1.2, .bones = shadeBones({-4, -176}, {0, -262})};
    for (auto& bone : imp.bones) {
        // The comma makes both changes one statement, so the condition covers both. Arms go down
        // by 6 and hands up by 4, which brings them 10 closer: a shoulder at -154 and a wrist at
        // -90 would end up 54 apart instead of 64.
        if (bone.name.starts_with("arm")) bone.x *= 0.75, bone.y += 6;
        if (bone.name.starts_with("hand")) bone.x *= 0.75, bone.y -= 4;
        // With the leg at -96 and a foot that ends near 52, his soles hang at about -44, well
        // clear of the ground.
        if (bone.name.starts_with("leg")) bone.y = -96;
    }
    // The wing bones are added after the loop, since growing the list inside it could leave the
    // loop with a dangling reference.
    imp.bones.push_back({"wingL", "chest", -18, -150});
    imp.bones.push_back({"wingR", "chest", 18, -150});
    // The wings come right after the weapon, so the body and the limbs cover their roots.
    enlist(imp, shades, [](const Uniform& u) -> std::vector<Part> {
        return {
            groundShadow(54),
            {"weapon", "handN", trident(u)},
            {"wingL", "wingL", batWing(u, -1)},
            {"wingR", "wingR", batWing(u, 1)},
            {"armF", "armF", limb(u, true)},
            {"legF", "legF", foot(u, true)},
            {"legN", "legN", foot(u, false)},
            {"body", "chest", belly(u)},
            {"head", "head", face(u)},
            {"eyes", "head", coal(-34, -50, 1, u.trim) + coal(0, -52, 1.15, u.trim)},
            {"eyes", "head", coalLine(-34, -50, u.trim) + coalLine(0, -52, u.trim), "shut"},
            {"helmet", "brow"},
            {"weaponFront", "handN", trident(u), "", false},
            {"armN", "armN", limb(u, false)},
        };
    });
    addHumanMoves(imp, {.facing = -1, .stride = 14, .heavy = 0.9});
    // He hovers at 10 where the ghoul gets 6.
    hover(imp, 10);
    flap(imp, {"wingL", "wingR"}, 26);
    addSlam(imp, "weapon", 0.7);
    album.add(imp);
}

}  // namespace art
