/*
 * Draws a walking rosebud in one fixed set of colours, with its skeleton and part list written out
 * in place. Small functions return the pieces, and those for vine and root take their ink as an
 * argument so that one drawing serves both the near and the far limb. drawThornling then adds
 * regalia, the human moves and an attack clip before giving the puppet to the album. The clip's
 * arm keys repeat the rest angles in the bone list and must be kept equal to them.
 */
#include "body.h"
#include "moves.h"

namespace art {

namespace {
// The pieces take their main colours from these four inks, with dark and blend deriving the
// shades. A change here therefore recolours near limbs, far limbs and petals together.
const Ink petal = "#C93A5E", leaf = "#5E9A5A", stem = "#3F7A5C", thorn = "#F0DDA8";

/// The outer petals have opened already.
Drawing petals() {
    Drawing open;
    for (double turn : {-128, 128, -78, 78, -34, 34})
        open += lit(lock(0, -10, 0, -96, 62, 6, 0.6).turned(turn), dark(petal, 0.24), {.shade = {8, 9}});
    return open.moved(-2, -58);
}

/// A rose that is still closed in the middle; something looks out of it.
Drawing bud() {
    Shape outer = smooth(
        {{0, -150, 1}, {36, -124}, {62, -84}, {58, -36}, {26, -4}, {-22, -2}, {-58, -32}, {-66, -80}, {-40, -124}});
    // The mouth spans x -56 to 18 and y -82 to -26. The eyes, centred at -34 and -4 on y -56, must
    // stay inside it to look out of the dark.
    Shape mouth = smooth({{-56, -62}, {-34, -82}, {2, -80}, {18, -58}, {6, -34}, {-26, -26}, {-50, -38}});
    Shape left = smooth({{-20, -142, 1}, {-54, -110}, {-72, -64}, {-62, -26}, {-36, -6, 1}, {-54, -40}, {-54, -84}});
    Shape right = smooth({{10, -150, 1}, {56, -112}, {72, -64}, {56, -16}, {20, 2, 1}, {40, -40}, {36, -98}});
    return lit(outer, petal, {.shade = {10, 11}}) + fill(mouth, "#33143A") +
           lit(left, blend(petal, "#FF9AA8", 0.25), {.shade = {7, 8}}) +
           lit(right, dark(petal, 0.12), {.shade = {9, 10}}) +
           lit(smooth({{-24, -152, 1}, {4, -128}, {30, -150, 1}, {22, -108}, {-2, -94}, {-24, -112}}),
               blend(petal, "#FF9AA8", 0.4), {.shade = {6, 7}});
}

Drawing glow(double x, double k) {
    // Only x is free: the height is fixed at -56 to suit the mouth of the bud. With k 0.9 the eye
    // measures 8.1 by 9.9 from its centre.
    return fill(oval(x, -56, 9 * k, 11 * k), "#FFE28A") + fill(oval(x - 2, -55, 4 * k, 7 * k), "#7A1F3A");
}

Drawing body() {
    Shape pod = onChest(smooth(
        {{-26, -158}, {0, -166}, {28, -158}, {44, -116}, {42, -82}, {24, -62}, {-20, -62}, {-40, -82}, {-42, -118}}));
    Drawing skirt;
    // The first entry names std::tuple because the type of the list is taken from it; the bare
    // braces after it are converted to that type.
    for (auto& [x, turn, ink] :
         {std::tuple{-34., 30., dark(leaf, 0.2)}, {34., -30., dark(leaf, 0.2)}, {-12., 10., leaf}, {16., -12., leaf}})
        skirt += lit(lock(0, -6, 0, 52, 34, 4, 0.45).turned(turn).moved(x, -16), ink, middlePart);
    Drawing spikes;
    // Each spike is turned about its own root before it is moved to x and y. The sign of the turn
    // makes it lean outwards: -70 at x -28 points left, 70 at x 30 points right.
    for (auto& [x, y, turn] : {std::tuple{-28., -52., -70.}, {30., -60., 70.}, {6., -34., 20.}, {-8., -66., -10.}})
        spikes += lit(lock(0, 4, 0, -18, 12, 1, 0.2).turned(turn).moved(x, y), thorn, {.shade = {2, 3}, .rim = none});
    return lit(pod, stem, {.shade = {11, 10}}) + spikes + skirt;
}

/// Leaves where the neck would be.
Drawing ruff() {
    // The leaves nearest the middle, at -24 and 24, come last so that they cover the roots of the
    // side leaves.
    Drawing ruff;
    for (double turn : {-100, -62, 62, 100, -24, 24})
        ruff += lit(lock(0, 0, 0, 54, 26, 3, 0.5).turned(turn), leaf, middlePart);
    return ruff.moved(0, -78);
}

Drawing vine(const Ink& ink, const Ink& spike) {
    Shape arm = ribbon({{0, 0}, {8, 30}, {-4, 60}, {-12, 92}}, 17) | lock(-12, 88, -34, 128, 20, 8, 0.2);
    Drawing spikes;
    for (auto& [x, y, turn] : {std::tuple{12., 26., 80.}, {-10., 52., -80.}, {4., 74., 100.}, {-24., 96., -70.}})
        spikes += fill(lock(0, 4, 0, -17, 12, 1, 0.2).turned(turn).moved(x, y), spike);
    // The spikes go under the arm, which hides their roots and leaves just the tips showing along
    // its edge.
    return spikes + lit(arm, ink, {.shade = {5, 4}});
}

Drawing root(const Ink& ink) {
    return lit(smooth({{-14, -10},
                       {14, -10},
                       {15, 46},
                       {24, 76},
                       {30, 83, 1},
                       {8, 78},
                       {-4, 83, 1},
                       {-12, 77},
                       {-40, 83, 1},
                       {-26, 66},
                       {-15, 44}}),
               ink, {.shade = {7, 5}});
}
}  // namespace

/// A rose of the thorn kingdom that has learnt to walk.
void drawThornling(Album& album) {
    Puppet thornling{.name = "thornling", .page = "foes", .size = 1, .sharp = 1.2};
    // Parents stand before their children. Positions are measured from the ground and not from the
    // parent: a leg starts at -82 and root() reaches down to 83, so the toes end at about 0. The
    // fifth value of an arm is its rest angle, -30 near and 42 far.
    thornling.bones = {{"root"},
                       {"hip", "root", 0, -80},
                       {"chest", "hip", 0, -80},
                       {"head", "chest", -2, -158, 0, 0.9},
                       {"armN", "chest", 34, -136, -30},
                       {"armF", "chest", -32, -136, 42},
                       {"legN", "hip", 16, -82},
                       {"legF", "hip", -16, -82}};
    // The list runs from back to front, with the far arm and leg ahead of the body and the near
    // arm at the end. The far limbs are darkened so that they recede. The eyes must follow the
    // head, or the mouth would cover them.
    thornling.parts = {
        groundShadow(72),
        {"armF", "armF", vine(dark(stem, 0.25), dark(thorn, 0.2))},
        {"legF", "legF", root(dark(stem, 0.25))},
        {"legN", "legN", root(stem)},
        {"body", "chest", body()},
        {"ruff", "chest", ruff()},
        {"petals", "head", petals()},
        {"head", "head", bud()},
        {"eyes", "head", glow(-34, 0.9) + glow(-4, 1)},
        {"eyes", "head", fill(ribbon({{-42, -56}, {-26, -53}}, 5) | ribbon({{-12, -54}, {6, -57}}, 5), "#FFE28A"),
         "shut"},
        {"armN", "armN", vine(stem, thorn)},
    };
    // This has to come after the assignment to parts, which replaces whatever the list held
    // before.
    addRegalia(thornling, {2, -126}, 0.8, "#4A2F6E");
    // In the attack clip below, the far vine starts its swing 0.02 to 0.03 later than the near
    // one, at 0.26 and 0.37 against 0.24 and 0.34. It ends by turning on to -318, a full circle
    // short of 42, and Key::jump swaps one angle for the other without a turn back. The event
    // falls at 0.34, when the hip has reached -28.
    addHumanMoves(thornling, {.facing = -1, .stride = 20});
    // Both vines whip over its head.
    thornling.clips.push_back(
        {.name = "attack",
         .length = 0.75,
         .tracks = {{"hip", {{0}, slowStart({0.24, 0, 12, 4}), {0.34, 0, -28, 5}, {0.5, 0, -28, 5}, {0.75}}},
                    {"chest", {{0}, slowStart({0.24, 18}), {0.34, -22}, {0.5, -22}, {0.75}}},
                    {"head", {{0}, {0.24, -6}, {0.34, 14}, {0.5, 10}, {0.75}}},
                    {"legN", {{0}, {0.24, 6}, {0.34, -22}, {0.5, -22}, {0.75}}},
                    {"legF", {{0}, {0.24, -6}, {0.34, 20}, {0.5, 20}, {0.75}}},
                    {"armN",
                     {{0, -30},
                      slowStart({0.24, -130, 0, 0, 1, 0.8}),
                      {0.34, -268, 0, 0, 1, 1.7},
                      {0.46, -276, 0, 0, 1, 1.5},
                      {0.75, -30}}},
                    {"armF",
                     {{0, 42},
                      slowStart({0.26, -80, 0, 0, 1, 0.8}),
                      {0.37, -282, 0, 0, 1, 1.6},
                      {0.48, -290, 0, 0, 1, 1.4},
                      {0.6, -318, 0, 0, 1, 1, Key::jump},
                      {0.61, 42},
                      {0.75, 42}}}},
         .events = {{0.34f, "fire"}}});
    album.add(thornling);
}

}  // namespace art
