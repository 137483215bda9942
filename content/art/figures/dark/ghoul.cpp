/*
 * Builds a hooded reaper who floats, with two glowing eyes in a dark hood and a scythe in his
 * hand. The cloak takes the place of body and legs, so the part list has no legs at all. drawGhoul
 * uses the skeleton of shadeBones as it comes, then adds the human moves, the hovering and the
 * slam. Arms and eyes come from the helpers in shades.cpp.
 */
#include "shades.h"

namespace art {

namespace {
Drawing hood(const Uniform& u) {
    Shape hood = smooth({{-60, 4},
                         {-72, -44},
                         {-58, -92},
                         {-20, -120},
                         {34, -128},
                         {84, -142, 1},
                         {70, -104},
                         {70, -50},
                         {54, 2},
                         {0, 18}});
    Shape opening = smooth({{-58, -22}, {-62, -56}, {-44, -88}, {-8, -96}, {18, -78}, {22, -42}, {4, -8}, {-34, 0}});
    // The opening is drawn twice: grown by 5 it makes the rim, and at its own size it makes the
    // dark inside. The eyes added in drawGhoul at -40 and -10 lie within this hole, which sits
    // left of the middle because he looks that way.
    return lit(hood, u.cloth, {.shade = {10, 11}}) + lit(opening.grown(5), u.deep, {.shade = none}) +
           fill(opening, "#150D33");
}

/// He has no feet: the cloak ends in rags above the ground.
Drawing cloak(const Uniform& u) {
    // The lower edge switches between long tips and notches, such as -4 at x 42 and -26 at x 22,
    // and that makes the rags.
    Shape cloak = onChest(smooth({{-36, -164},
                                  {0, -174},
                                  {38, -164},
                                  {56, -110},
                                  {64, -50},
                                  {74, -18, 1},
                                  {50, -30},
                                  {42, -4, 1},
                                  {22, -26},
                                  {6, 2, 1},
                                  {-12, -24},
                                  {-34, -6, 1},
                                  {-40, -30},
                                  {-66, -16, 1},
                                  {-56, -60},
                                  {-50, -112}}));
    return lit(cloak, u.cloth, {.shade = {14, 8}}) +
           lit(onChest(smooth({{-48, -158}, {0, -170}, {48, -158}, {56, -134}, {0, -118}, {-56, -134}})), u.deep,
               {.shade = {9, 9}}) +
           lit(disc(-6, -46, 11), u.trim, {.shade = {4, 4}}) + fill(sparkle(-6, -46, 8, 0.24), "#FFF6D0");
}

Drawing scythe(const Uniform& u) {
    Shape blade =
        smooth({{8, -150, 1}, {-40, -158}, {-88, -128}, {-112, -78, 1}, {-78, -108}, {-38, -126}, {8, -122, 1}});
    // The collar spans -156 to -118 and is drawn last, so it covers the place where the blade's
    // root, from -150 to -122, crosses the pole.
    return lit(rectangle(-5, -160, 10, 250, 5), "#7A5A8C", {.shade = {4, 0}}) +
           lit(blade, "#C9D3F2", {.shade = {5, 8}}) + lit(rectangle(-10, -156, 20, 38, 6), u.trim, smallPart);
}
}  // namespace

/// A reaper of the dark kingdom.
void drawGhoul(Album& album) {
    Puppet ghoul{.name = "ghoul", .size = 1.05, .sharp = 1.2, .bones = shadeBones()};
    // The helmet entry has no drawing of its own but keeps its place in the order, over the eyes
    // and under the front weapon.
    enlist(ghoul, shades, [](const Uniform& u) -> std::vector<Part> {
        return {
            groundShadow(66),
            {"weapon", "handN", scythe(u)},
            {"armF", "armF", sleeve(u, true)},
            {"cloak", "chest", cloak(u)},
            {"head", "head", hood(u)},
            {"eyes", "head", coal(-40, -46, 0.9, u.trim) + coal(-10, -46, 1, u.trim)},
            {"eyes", "head", coalLine(-40, -46, u.trim) + coalLine(-10, -46, u.trim), "shut"},
            {"helmet", "brow"},
            {"weaponFront", "handN", scythe(u), "", false},
            {"armN", "armN", sleeve(u, false)},
        };
    });
    // His stride of 12 is the shortest of the five dark figures, which suits a cloak without feet.
    addHumanMoves(ghoul, {.facing = -1, .stride = 12, .heavy = 1.1});
    hover(ghoul, 6);
    addSlam(ghoul, "weapon", 0.85);
    album.add(ghoul);
}

}  // namespace art
