/*
 * Draws a wrapped sweet with a lollipop for a weapon. The helpers take a Uniform and colour
 * themselves from its cloth, trim and deep inks, so one set of shapes serves whichever uniforms
 * enlist passes to the lambda. The skeleton is adjusted first, then the parts are made, and the
 * shared moves and the slam are added to the finished puppet.
 */
#include "sweets.h"

namespace art {

namespace {
/// The end of the wrapper, twisted and spread.
Drawing twist(const Uniform& u, double side) {
    // With side as 1 or -1 just the x values flip, and the narrow end stays at the origin, where
    // the bone turns it.
    Shape fan = polygon({{0, -9},
                         {side * 58, -50},
                         {side * 66, -30},
                         {side * 78, -18},
                         {side * 70, 2},
                         {side * 78, 20},
                         {side * 64, 32},
                         {side * 56, 50},
                         {0, 9}});
    Drawing folds;
    // The folds are cut to the fan, so they may overshoot its ragged edge.
    for (double y : {-30., 0., 30.})
        folds += fill(polygon({{0, 0}, {side * 70, y - 7}, {side * 70, y + 7}}) & fan, u.trim, 0.65);
    return lit(fan, u.cloth, {.shade = {6, 8}}) + folds +
           lit(rectangle(side * 8 - 6, -13, 12, 26, 5), u.trim, smallPart);
}

Drawing ball(const Uniform& u) {
    Shape ball = oval(0, -34, 66, 61);
    Light light{.shade = {13, 13}};
    Drawing all = lit(ball, u.trim, light);
    // Five swirls 72 degrees apart, starting at 20. They reach 96 from the centre, well past the
    // ball, and inlay trims them. They must be turned before being moved, or they would circle the
    // wrong point.
    for (int i = 0; i < 5; i++)
        all += inlay(ball, lock(0, 0, 0, -96, 54, 30, 0.75).turned(i * 72 + 20).moved(0, -34), u.cloth, light);
    return all + fill(smooth({{-46, -56}, {-28, -80}, {2, -86}, {-18, -72}, {-36, -48}}), "#FFFFFF", 0.75);
}

Drawing mask(const Uniform& u) {
    return lit(smooth({{-58, -20}, {-30, -34}, {10, -34}, {36, -18}, {30, 14}, {-8, 28}, {-46, 18}}), u.trim,
               {.shade = {5, 6}}) +
           brow(-40, -20, 18, 24, u.deep, 7) + brow(2, -22, 22, -20, u.deep, 7) + smile(-18, 10, 9) +
           blush(-50, 10, 8) + blush(18, 10, 9);
}

Drawing lollipop(const Uniform& u) {
    Drawing swirl = lit(disc(0, 0, 37), u.trim, {.shade = {7, 8}});
    // The swirl is finished around the origin, so its four quarter turns share its centre, and is
    // then lifted to the top of the stick.
    for (int i = 0; i < 4; i++) swirl += fill(lock(0, 0, 0, -35, 22, 14, 0.7).turned(i * 90), u.cloth);
    return lit(rectangle(-5, -106, 10, 160, 5), cream, smallPart) + swirl.moved(0, -126) +
           fill(disc(-13, -141, 5), "#FFFFFF", 0.8);
}
}  // namespace

/// A sweet in its wrapper, always on the run.
void drawBonbon(Album& album) {
    Puppet bonbon{.name = "bonbon", .size = 0.92, .sharp = 1.2, .bones = sweetBones({-8, -116}, {0, -166})};
    // The comma keeps both changes under the if. Arms and hands drop by 24 and spread by a quarter
    // to clear the round body, so an x of 40 becomes 50.
    for (auto& bone : bonbon.bones)
        if (bone.name.starts_with("arm") || bone.name.starts_with("hand")) bone.y += 24, bone.x *= 1.25;
    // The wrapper ends get bones of their own to flap on, and these must exist before
    // addHumanMoves lists them as loose.
    bonbon.bones.push_back({"twistL", "chest", -56, -126, 10});
    bonbon.bones.push_back({"twistR", "chest", 56, -126, -10});
    // Runs from back to front. The lollipop is there twice, behind the body and, switched off at
    // first, as "weaponFront" before it. The helmet has a bone but no drawing, so it is an empty
    // place on the brow.
    enlist(bonbon, sweets, [](const Uniform& u) -> std::vector<Part> {
        return {
            groundShadow(76),
            {"weapon", "handN", lollipop(u)},
            {"twistL", "twistL", twist(u, -1)},
            {"twistR", "twistR", twist(u, 1)},
            {"armF", "armF", biscuitLimb(u, true)},
            {"legF", "legF", biscuitFoot(u, true)},
            {"legN", "legN", biscuitFoot(u, false)},
            {"body", "chest", ball(u)},
            {"head", "head", mask(u)},
            {"eyes", "head", sweetEye(-38, -4, 0.9) + sweetEye(-2, -4, 1)},
            {"eyes", "head", shutEye(-38, -4, 8) + shutEye(-2, -4), "shut"},
            {"helmet", "brow"},
            {"weaponFront", "handN", lollipop(u), "", false},
            {"armN", "armN", biscuitLimb(u, false)},
        };
    });
    addHumanMoves(bonbon, {.facing = -1, .stride = 26, .heavy = 0.85, .loose = {"twistL", "twistR"}, .swing = 10});
    addSlam(bonbon, "weapon", 0.66);
    album.add(bonbon);
}

}  // namespace art
