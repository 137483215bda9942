/*
 * Draws a walking rosebud in the colours of a Uniform and gives it an attack of its own. The bones
 * come from thornBones, a function handed to enlist turns a Uniform into the list of parts, and a
 * clip written out by hand joins the moves from addHumanMoves. That clip depends on the skeleton:
 * its arm tracks begin and end at the arm angles set in thornBones, so the two have to change
 * together.
 */
#include "thorns.h"

namespace art {

namespace {
/// The outer petals have opened already.
Drawing petals(const Uniform& u) {
    Drawing open;
    // The widest turns come first, so petals nearer the top overlap those at the sides. Each petal
    // is turned while its root is still near the origin, and only then does the whole fan move to
    // the middle of the bud.
    for (double turn : {-128, 128, -78, 78, -34, 34})
        open += lit(lock(0, -10, 0, -96, 62, 6, 0.6).turned(turn), dark(u.cloth, 0.24), {.shade = {8, 9}});
    return open.moved(-2, -58);
}

/// A rose that is still closed in the middle; something looks out of it.
Drawing bud(const Uniform& u) {
    Shape outer = smooth(
        {{0, -150, 1}, {36, -124}, {62, -84}, {58, -36}, {26, -4}, {-22, -2}, {-58, -32}, {-66, -80}, {-40, -124}});
    Shape mouth = smooth({{-56, -62}, {-34, -82}, {2, -80}, {18, -58}, {6, -34}, {-26, -26}, {-50, -38}});
    Shape left = smooth({{-20, -142, 1}, {-54, -110}, {-72, -64}, {-62, -26}, {-36, -6, 1}, {-54, -40}, {-54, -84}});
    Shape right = smooth({{10, -150, 1}, {56, -112}, {72, -64}, {56, -16}, {20, 2, 1}, {40, -40}, {36, -98}});
    // The order builds the depth: the dark mouth goes over the outer petals, then the side petals
    // close over its rim. The left one has its inner edge at x -54, just inside the mouth's edge
    // at -56. The eyes, at x -34 and -4, have to stay within the mouth.
    return lit(outer, u.cloth, {.shade = {10, 11}}) + fill(mouth, "#33143A") +
           lit(left, blend(u.cloth, "#FF9AA8", 0.25), {.shade = {7, 8}}) +
           lit(right, dark(u.cloth, 0.12), {.shade = {9, 10}}) +
           lit(smooth({{-24, -152, 1}, {4, -128}, {30, -150, 1}, {22, -108}, {-2, -94}, {-24, -112}}),
               blend(u.cloth, "#FF9AA8", 0.4), {.shade = {6, 7}});
}

Drawing pod(const Uniform& u) {
    Shape pod = onChest(smooth(
        {{-26, -158}, {0, -166}, {28, -158}, {44, -116}, {42, -82}, {24, -62}, {-20, -62}, {-40, -82}, {-42, -118}}));
    Drawing skirt;
    // The element type is taken from the first entry, so that one must name std::tuple and write
    // its numbers as doubles. The two dark leaves come first and end up behind the two bright
    // ones.
    for (auto& [x, turn, ink] : {std::tuple{-34., 30., dark(u.deep, 0.2)},
                                 {34., -30., dark(u.deep, 0.2)},
                                 {-12., 10., u.deep},
                                 {16., -12., u.deep}})
        skirt += lit(lock(0, -6, 0, 52, 34, 4, 0.45).turned(turn).moved(x, -16), ink, middlePart);
    return lit(pod, u.hide, {.shade = {11, 10}}) + spike(-28, -52, -70, u.trim) + spike(30, -60, 70, u.trim) +
           spike(6, -34, 20, u.trim) + spike(-8, -66, -10, u.trim) + skirt;
}

/// He has no hands: the vine itself is the whip.
Drawing whip(const Uniform& u, bool far) {
    const Ink ink = far ? dark(u.hide, 0.25) : u.hide, tip = far ? dark(u.trim, 0.2) : u.trim;
    // The lash starts at y 88 while the ribbon runs on to 92, so the joined shape has no gap
    // between them.
    Shape arm = ribbon({{0, 0}, {8, 30}, {-4, 60}, {-12, 92}}, 17) | lock(-12, 88, -34, 128, 20, 8, 0.2);
    return spike(12, 26, 80, tip) + spike(-10, 52, -80, tip) + spike(4, 74, 100, tip) + spike(-24, 96, -70, tip) +
           lit(arm, ink, {.shade = {5, 4}});
}
}  // namespace

/// A rose of the thorn kingdom that has learnt to walk.
void drawThornling(Album& album) {
    Puppet thornling{.name = "thornling", .size = 1, .sharp = 1.2, .bones = thornBones({-2, -158}, {0, -250})};
    // The weapon parts hold no drawing here. weaponFront still spells out an empty one because its
    // state and flag come after it in the braces.
    enlist(thornling, thorns, [](const Uniform& u) -> std::vector<Part> {
        return {
            groundShadow(72),
            {"weapon", "handN"},
            {"armF", "armF", whip(u, true)},
            {"legF", "legF", root(u, true)},
            {"legN", "legN", root(u, false)},
            {"body", "chest", pod(u)},
            {"ruff", "chest", ruff({-100, -62, 62, 100, -24, 24}, 54, u.deep).moved(0, -78)},
            {"petals", "head", petals(u)},
            {"head", "head", bud(u)},
            {"eyes", "head", emberEye(-34, -56, 0.9) + emberEye(-4, -56, 1)},
            {"eyes", "head", fill(ribbon({{-42, -56}, {-26, -53}}, 5) | ribbon({{-12, -54}, {6, -57}}, 5), "#FFE28A"),
             "shut"},
            {"helmet", "brow"},
            {"weaponFront", "handN", {}, "", false},
            {"armN", "armN", whip(u, false)},
        };
    });
    // In the clip that follows, the far arm keeps turning the same way to -318, which is the same
    // pose as its rest angle, since -318 + 360 = 42. Key::jump lets 42 take over between 0.6 and
    // 0.61, so the arm need not unwind a full turn. The "fire" event at 0.34 shares its time with
    // the near arm's -268 key; move them together.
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
