/*
 * Builds a floating reaper who faces left and carries a scythe. Small functions draw hood, eyes,
 * cloak, sleeves and weapon, and drawGhoul ties them to a set of human bones, so the shared human
 * moves can drive him although no part hangs on the leg bones. The clips come from addHumanMoves,
 * so the step that changes the idle has to follow it.
 */
#include "body.h"
#include "moves.h"

namespace art {

namespace {
const Ink cloth = "#3B2D6B", lining = "#6A4CB0", bone = "#E9DFF5", flame = "#FFC46A";

// The lining is the opening grown by 5 and painted first, so the dark opening on top leaves it
// showing as a rim 5 wide.
Drawing hood() {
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
    return lit(hood, cloth, {.shade = {10, 11}}) + lit(opening.grown(5), lining, {.shade = none}) +
           fill(opening, "#150D33");
}

// The glow fades to nothing at radius 20 * k, which is 18 for the eye drawn at 0.9. In the bright
// slit k changes the width but not the height.
Drawing coal(double x, double k) {
    return fill(disc(x, -46, 20 * k), outwards({{0, flame, 0.7}, {1, flame, 0}})) +
           fill(smooth({{x - 11 * k, -50, 1}, {x + 2, -52}, {x + 10 * k, -44, 1}, {x, -38}}), "#FFE9A8");
}

/// He has no feet: the cloak ends in rags above the ground.
Drawing cloak() {
    // Points that go through onChest are measured from the ground like the bones, with shoulders
    // near -164 and rags near 0. The clasp skips it and is placed straight in the chest's own
    // space.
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
    return lit(cloak, cloth, {.shade = {14, 8}}) +
           lit(onChest(smooth({{-48, -158}, {0, -170}, {48, -158}, {56, -134}, {0, -118}, {-56, -134}})), lining,
               {.shade = {9, 9}}) +
           lit(disc(-6, -46, 11), flame, {.shade = {4, 4}}) + fill(sparkle(-6, -46, 8, 0.24), "#FFF6D0");
}

Drawing sleeve(const Ink& ink, const Ink& hand) {
    Drawing fingers;
    for (double x : {-9, 0, 9})
        fingers += lit(lock(x, 62, x * 1.3 - 4, 92, 9, 2, 0.3), hand, {.shade = {2, 2}, .rim = none});
    return fingers + lit(disc(0, 62, 12), hand, {.shade = {4, 4}}) +
           lit(smooth({{-13, -8},
                       {0, -14},
                       {13, -8},
                       {20, 30},
                       {28, 62, 1},
                       {10, 54},
                       {0, 66, 1},
                       {-10, 54},
                       {-24, 60, 1},
                       {-18, 28}}),
               ink, {.shade = {7, 6}});
}

// Zero is the grip, and the shaft runs from -160 to 90. The gold fitting, from -156 to -118, goes
// on last to cover the place where the blade, from -150 to -122, meets the shaft.
Drawing scythe() {
    Shape blade =
        smooth({{8, -150, 1}, {-40, -158}, {-88, -128}, {-112, -78, 1}, {-78, -108}, {-38, -126}, {8, -122, 1}});
    return lit(rectangle(-5, -160, 10, 250, 5), "#7A5A8C", {.shade = {4, 0}}) +
           lit(blade, "#C9D3F2", {.shade = {5, 8}}) + lit(rectangle(-10, -156, 20, 38, 6), gold, smallPart);
}
}  // namespace

/// A reaper of the dark kingdom.
void drawGhoul(Album& album) {
    Puppet ghoul{.name = "ghoul", .page = "foes", .size = 1.05, .sharp = 1.25};
    // The legs are only there for the way he moves.
    ghoul.bones = {{"root"},
                   {"hip", "root", 0, -92},
                   {"chest", "hip", 0, -92},
                   {"head", "chest", -4, -172, 0, 0.92},
                   {"armN", "chest", 40, -154, -44},
                   {"handN", "armN", 40, -90, 62},
                   {"armF", "chest", -38, -154, 48},
                   {"legN", "hip", 16, -82},
                   {"legF", "hip", -16, -82}};
    // The scythe is listed twice. The first lies behind the cloak; the second is switched off at
    // rest and comes after the head, so that a move can show it in front of him.
    ghoul.parts = {
        groundShadow(66),
        {"scythe", "handN", scythe()},
        {"armF", "armF", sleeve(dark(cloth, 0.3), dark(bone, 0.2))},
        {"cloak", "chest", cloak()},
        {"head", "head", hood()},
        {"eyes", "head", coal(-40, 0.9) + coal(-10, 1)},
        {"eyes", "head", fill(ribbon({{-48, -45}, {-34, -43}}, 4) | ribbon({{-18, -43}, {-2, -45}}, 4), flame), "shut"},
        {"scytheFront", "handN", scythe(), "", false},
        {"armN", "armN", sleeve(cloth, bone)},
    };
    addRegalia(ghoul, {8, -112}, 0.85, "#8A2A4E");
    addHumanMoves(ghoul, {.facing = -1, .stride = 12, .heavy = 1.1});
    // The idle is found by name, and without one nothing is added. The drift takes its length from
    // the clip, so it still fits if the idle is made longer.
    for (auto& clip : ghoul.clips)
        if (clip.name == "idle") clip.tracks.push_back(sway(ghoul, "hip", clip.length, {.turn = 1.5, .y = 6}));
    addSlam(ghoul, "scythe", 0.85);
    album.add(ghoul);
}

}  // namespace art
