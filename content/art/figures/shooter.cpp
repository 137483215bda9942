/*
 * Draws the crossbow shooter on the shared human skeleton. Helpers supply the hood, coat, quiver
 * and weapon, shooterHead gathers the layers of the head, and drawShooter bends the arms into a
 * holding pose, adds a bone for the quiver and stacks the parts from back to front. The shared
 * moves come after the bones are ready, followed by his attack: he holds his aim from 0.2 to 0.3
 * seconds, "fire" is raised as the hold ends, and the recoil follows.
 */
#include "heads.h"
#include "moves.h"

namespace art {

namespace {
const Ink slate = "#5F6F86", hair = "#C9763A", glass = "#7FD3E8", trousers = "#6B4A3C";

Drawing face() { return skull() + blush(-8, -20, 9) + blush(47, -21, 6) + lip(28, -19, 6) + brow(8, -55, 17, 4, hair); }

// Glass and glint scale with the radius: 16 gives glass of about 10 and a glint of about 3.4. The
// height is fixed at -106, the middle of the strap drawn in hood, so moving one means moving the
// other.
Drawing goggle(double x, double radius) {
    return lit(disc(x, -106, radius), gold, {.shade = {4, 4}}) + fill(disc(x, -106, radius * 0.63), glass) +
           fill(disc(x - 3, -109, radius * 0.21), "#FFFFFF");
}

Drawing hood() {
    // The second outline is cut out of the first, leaving a hole through which the face and eyes
    // show.
    Shape cloth = smooth({{-66, 6},
                          {-82, -40},
                          {-68, -98},
                          {-40, -122},
                          {-72, -134},
                          {-74, -148},
                          {-44, -154},
                          {4, -142},
                          {54, -116},
                          {74, -68},
                          {70, -8},
                          {50, 14},
                          {0, 24},
                          {-40, 20}}) -
                  smooth({{-40, -30},
                          {-42, -64},
                          {-22, -92},
                          {12, -100},
                          {44, -90},
                          {58, -62},
                          {56, -28},
                          {36, 0},
                          {8, 6},
                          {-22, -4}});
    // The hair goes first so that the cloth hides its roots and just the ends hang into the
    // opening. The strap follows the cloth, and the goggles cover the strap.
    return strands({{10, -98, -36, -44, 40, -8}, {6, -100, 56, -56, 40, -10}, {24, -98, 22, -62, 30, 2}}, hair, soft) +
           lit(cloth, slate, {.shade = {7, 9}}) + lit(rectangle(-36, -112, 92, 12, 6), leather, {.shade = {0, 4}}) +
           goggle(-6, 16) + goggle(32, 15);
}

/// The crossbow points up, as everything that is held does.
Drawing crossbow() {
    // The origin is where the hand holds it, low on the stock, which runs from y -104 to 24. The
    // last gold block spans -50 to -34 and so covers the tail of the bolt, which ends at -48.
    return lit(smooth({{-62, -58, 1},
                       {-48, -84},
                       {-18, -98},
                       {0, -100},
                       {18, -98},
                       {48, -84},
                       {62, -58, 1},
                       {44, -74},
                       {16, -86},
                       {0, -88},
                       {-16, -86},
                       {-44, -74}}),
               gold, smallPart) +
           fill(ribbon({{-58, -62}, {0, -44, true}, {58, -62}}, 2.4), cream) +
           lit(rectangle(-7, -104, 14, 128, 6), leather, {.shade = {5, 0}}) +
           lit(rectangle(-3, -122, 6, 74, 3), steel, {.shade = {2, 0}}) +
           lit(polygon({{-9, -116}, {0, -138}, {9, -116}}), steel, {.shade = {4, 0}}) +
           lit(rectangle(-10, -50, 20, 16, 4), gold, smallPart);
}

Drawing coat() {
    // One light serves the cloth and the band set into it, so the shading runs on across the join.
    Light light{.shade = {9, 8}};
    Shape coat = onChest(smooth({{-30, -164},
                                 {0, -172},
                                 {30, -164},
                                 {38, -130},
                                 {34, -104},
                                 {48, -62, 1},
                                 {10, -58},
                                 {4, -74, 1},
                                 {-2, -58},
                                 {-42, -62, 1},
                                 {-32, -104},
                                 {-36, -132}}));
    // The band, strap, belt and buckle are not passed through onChest, so their numbers are
    // already relative to the chest bone and cannot be compared with those of the coat's outline.
    // The buckle must follow the belt, and the belt the strap, to lie on top.
    return lit(coat, slate, light) + inlay(coat, rectangle(-60, 10, 130, 6), cream, light) +
           lit(onChest(smooth({{-12, -166}, {4, -160}, {20, -166}, {18, -122}, {4, -112}, {-10, -122}})), cream,
               middlePart) +
           lit(polygon({{-38, -68}, {-26, -74}, {40, -24}, {32, -16}}), leather, {.shade = {0, 4}}) +
           lit(rectangle(-35, -30, 74, 11, 5), leather, {.shade = {0, 4}}) +
           lit(rectangle(-4, -33, 18, 17, 5), gold, smallPart);
}

Drawing quiver() {
    Drawing arrows;
    // The tips stand 1.4 times as far out as the feet, so -10, 0 and 10 fan out to -14, 0 and 14.
    // The zero in the middle also picks the cream colour, while the outer two are ember.
    for (double x : {-10, 0, 10}) arrows += lit(lock(x, -30, x * 1.4, -62, 13), x ? ember : cream, smallPart);
    // The feet of the arrows, at y -30, lie below the case's top at -36, so the case must be drawn
    // after them to hold them. The turn comes last and tilts everything together.
    return (arrows + lit(rectangle(-17, -36, 34, 76, 10), leather, {.shade = {8, 4}}) +
            lit(rectangle(-19, -38, 38, 12, 5), gold, smallPart))
        .turned(-24);
}
}  // namespace

Head shooterHead() {
    Shape back = smooth({{-70, 8},
                         {-84, -40},
                         {-66, -100},
                         {-28, -128},
                         {-44, -146},
                         {-20, -150},
                         {14, -136},
                         {54, -112},
                         {72, -66},
                         {70, -10},
                         {40, 16},
                         {-20, 22}});
    // The order is fixed by Head: what lies behind, the face, open eyes, shut eyes, and what lies
    // in front. The back of the hood is darker and unshaded, as it is seen through the opening as
    // the inside. Shut eyes sit within a unit of the open ones, so blinking does not make them
    // jump.
    return {lit(back, dark(slate, 0.25), {.shade = none}), face(), eye(8, -38) + eye(42, -39, 6.4, 10.6),
            shutEye(8, -37, 8) + shutEye(42, -38, 7), hood()};
}

void drawShooter(Album& album) {
    Puppet shooter{.name = "shooter", .page = "cast", .size = 1, .sharp = 1.65, .bones = humanBones()};
    // These are resting turns, and the attack's keys for the same bones start and end on -58, 122
    // and -48. Keys hold the full turn and not a difference from rest, so a new pose here needs
    // the same numbers there, or he will jerk when the clip starts and ends.
    for (auto& bone : shooter.bones) {
        if (bone.name == "armN") bone.turn = -58;
        if (bone.name == "handN") bone.turn = 122;
        if (bone.name == "armF") bone.turn = -48;
    }
    // The quiver needs its own bone to swing, and it has to exist before addHumanMoves names it as
    // loose.
    shooter.bones.push_back({"quiver", "chest", -34, -130});
    // The quiver comes right after the shadow, so it hangs behind his back, with the far arm and
    // leg before the near leg and the coat.
    shooter.parts = {groundShadow(74),
                     {"quiver", "quiver", quiver()},
                     {"armF", "armF", arm(dark(slate, 0.25), dark(leather, 0.2), dark(cream, 0.12))},
                     {"legF", "legF", leg(dark(trousers, 0.2), dark(slate, 0.35), dark(cream, 0.12))},
                     {"legN", "legN", leg(trousers, dark(slate, 0.2))},
                     {"torso", "chest", coat()}};
    addHead(shooter, shooterHead());
    // The crossbow goes between the head and the near arm, so it passes in front of the body while
    // the arm still lies over its stock.
    shooter.parts.push_back({"crossbow", "handN", crossbow()});
    shooter.parts.push_back({"armN", "armN", arm(slate)});
    addHumanMoves(shooter, {.loose = {"quiver"}, .swing = 2});

    // Aims, shoots, and is thrown back by it.
    shooter.clips.push_back(
        {.name = "attack",
         .length = 0.7,
         .tracks = {{"hip", {{0}, {0.2, 0, 4, 3}, slowEnd({0.3, 0, 4, 3}), slowEnd({0.36, 0, -10, 2}), {0.7}}},
                    {"chest", {{0}, {0.2, 5}, {0.3, 5}, slowEnd({0.36, -9}), {0.7}}},
                    {"head", {{0}, {0.2, 3}, {0.3, 3}, {0.38, -6}, {0.7}}},
                    {"legN", {{0}, {0.2, 16}, {0.36, 20}, {0.7}}},
                    {"legF", {{0}, {0.2, -16}, {0.36, -14}, {0.7}}},
                    {"armF", {{0, -48}, {0.2, -84}, {0.3, -84}, {0.37, -100}, {0.7, -48}}},
                    {"armN", {{0, -58}, {0.2, -84}, {0.3, -84}, slowEnd({0.36, -108}), {0.7, -58}}},
                    {"handN", {{0, 122}, {0.2, 169}, {0.3, 169}, {0.36, 172}, {0.7, 122}}},
                    {"quiver", {{0}, {0.3}, {0.4, 12}, {0.52, -6}, {0.7}}}},
         .events = {{0.3f, "fire"}}});
    album.add(shooter);
}

}  // namespace art
