/*
 * Builds a squat mushroom walker with a club, using the arms, legs and skeleton shared by the
 * thorn figures. Its own drawings are the stalk, face, cap and club, each coloured from a Uniform.
 * drawToadstool makes the puppet, enlists it in the thorns army, raises one bone, adds the moves
 * and hands the result to the album. The cap is a part on the head bone, apart from the face, so
 * that it can be laid over the eyes.
 */
#include "thorns.h"

namespace art {

namespace {
Drawing stalk(const Uniform& u) {
    Shape stalk = onChest(smooth({{-34, -160},
                                  {0, -166},
                                  {34, -160},
                                  {40, -110},
                                  {54, -70},
                                  {40, -52},
                                  {0, -46},
                                  {-40, -52},
                                  {-54, -70},
                                  {-40, -112}}));
    // The face mixes the same flesh tone on its own. Both lines have to change together, or head
    // and stalk will differ in colour.
    const Ink flesh = blend(u.trim, "#FFF6E6", 0.4);
    // The leaf skirt is left out of onChest, unlike the stalk, so its y values are not on the same
    // scale as the outline's.
    return lit(stalk, flesh, {.shade = {12, 10}, .depth = 0.22}) + lit(smooth({{-46, -24},
                                                                               {-20, -34},
                                                                               {6, -26},
                                                                               {30, -36},
                                                                               {52, -22},
                                                                               {40, -4},
                                                                               {20, -12},
                                                                               {0, 0},
                                                                               {-20, -10},
                                                                               {-40, -2}}),
                                                                       u.deep, middlePart);
}

Drawing face(const Uniform& u) {
    const Ink flesh = blend(u.trim, "#FFF6E6", 0.4);
    // The brows sit at y -52, 20 above the eyes that drawToadstool places at -32. Both use x
    // values near -34 and 0, so an eye that moves needs its brow to follow.
    return lit(smooth({{-46, -70}, {46, -70}, {52, -30}, {34, 2}, {0, 10}, {-36, 2}, {-54, -30}}), flesh,
               {.shade = {9, 10}, .depth = 0.22}) +
           blush(-44, -20, 9) + blush(14, -20, 10) + fill(ribbon({{-28, -10}, {-18, -15}, {-6, -10}}, 4), "#5A2A3E") +
           brow(-36, -52, 20, 18, u.hide, 6) + brow(0, -52, 24, -14, u.hide, 6);
}

/// The cap is wider than he is tall.
Drawing cap(const Uniform& u) {
    Shape cap = smooth({{-106, 8, 1},
                        {-104, -30},
                        {-62, -82},
                        {4, -100},
                        {66, -82},
                        {106, -28},
                        {108, 8, 1},
                        {50, 20},
                        {0, 24},
                        {-52, 20}});
    Light light{.shade = {14, 14}};
    // The spots are joined into one shape and set in with inlay, which is given the cap and the
    // same light, so their shading agrees with the surface around them. The pale underside is
    // added last and covers the cap's lower edge.
    return lit(cap, u.cloth, light) +
           inlay(cap,
                 oval(-56, -40, 18, 15) | oval(2, -66, 22, 15) | oval(58, -38, 17, 16) | oval(-10, -16, 15, 11) |
                     disc(92, -6, 9) | disc(-92, -6, 9),
                 "#FFF6E6", light) +
           lit(smooth({{-104, 6, 1}, {-50, 16}, {0, 20}, {50, 16}, {106, 6, 1}, {56, 32}, {0, 38}, {-56, 32}}),
               dark(u.trim, 0.18), smallPart);
}

Drawing club(const Uniform& u) {
    // The hand holds the club at the origin: 60 of it lies below the grip and 122 above. Shifting
    // these points would change where the club is held.
    return lit(smooth({{-8, 60},
                       {8, 60},
                       {10, -20},
                       {26, -84},
                       {20, -116},
                       {-8, -122},
                       {-26, -106},
                       {-22, -70},
                       {-9, -20}}),
               dark(u.hide, 0.1), {.shade = {8, 6}}) +
           lit(lock(18, -60, 48, -86, 22, 5), u.deep, smallPart) +
           fill(oval(-4, -98, 7, 9) - oval(-4, -98, 3, 5), dark(u.hide, 0.4));
}
}  // namespace

/// He was asleep until somebody stepped on the moss.
void drawToadstool(Album& album) {
    Puppet toadstool{.name = "toadstool", .size = 0.96, .sharp = 1.2, .bones = thornBones({-2, -150}, {0, -206})};
    // The cap's crown and lower edge, -100 and 24, become -166 and -42 after the move. As the face
    // starts at -70, the rim overhangs its upper part, and this works only while the cap is listed
    // after head and eyes. The club appears twice on handN, behind the body and in front of it,
    // and both entries must show the same drawing.
    enlist(toadstool, thorns, [](const Uniform& u) -> std::vector<Part> {
        return {
            groundShadow(84),
            {"weapon", "handN", club(u)},
            {"armF", "armF", vineArm(u, true)},
            {"legF", "legF", root(u, true)},
            {"legN", "legN", root(u, false)},
            {"body", "chest", stalk(u)},
            {"head", "head", face(u)},
            {"eyes", "head", sleepyEye(-34, -32, 0.95) + sleepyEye(0, -32, 1.05)},
            {"eyes", "head", shutEye(-34, -32, 8) + shutEye(0, -32), "shut"},
            {"cap", "head", cap(u).moved(0, -66)},
            {"helmet", "brow"},
            {"weaponFront", "handN", club(u), "", false},
            {"armN", "armN", vineArm(u, false)},
        };
    });
    // This lifts the brow 70 above the -206 given to thornBones, and the helmet, which hangs on
    // that bone, goes up with it towards the cap. It happens after enlist and before the moves are
    // added, so enlist still works with the lower brow.
    for (auto& bone : toadstool.bones)
        if (bone.name == "brow") bone.y = -276;
    addHumanMoves(toadstool, {.facing = -1, .stride = 17});
    // wobble runs before addSlam, so the slam is not yet part of the puppet at that point.
    // Swapping the two calls could change what the wobble applies to.
    wobble(toadstool);
    addSlam(toadstool, "weapon", 0.8);
    album.add(toadstool);
}

}  // namespace art
