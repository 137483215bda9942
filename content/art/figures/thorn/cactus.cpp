#include "thorns.h"

namespace art {

namespace {
/// Ribs run down it, with needles on them.
Drawing ribbed(const Shape& shape, const Uniform& u, const std::vector<double>& ribs, double top, double bottom) {
    Light light{.shade = {13, 10}};
    Drawing all = lit(shape, u.hide, light);
    for (double x : ribs)
        all += inlay(shape, ribbon({{x * 0.5, top}, {x, (top + bottom) / 2}, {x * 0.5, bottom}}, 4), dark(u.hide, 0.25),
                     {.shade = none});
    for (double x : ribs)
        for (double y = top + 16; y < bottom - 6; y += 25) {
            const double bow = 1 - 0.5 * std::pow((y - (top + bottom) / 2) / ((bottom - top) / 2), 2);
            all += fill(star(x * bow, y, 8, 1.8, 4, 45), u.trim);
        }
    return all;
}

Drawing barrel(const Uniform& u) {
    return ribbed(smooth({{-40, -146},
                          {0, -166},
                          {42, -146},
                          {66, -80},
                          {62, -20},
                          {34, 8},
                          {0, 14},
                          {-34, 8},
                          {-62, -20},
                          {-66, -82}}),
                  u, {-50, -20, 20, 50}, -150, 6);
}

Drawing mask(const Uniform& u) {
    return fill(smooth({{-54, -6}, {-30, -20}, {10, -20}, {30, -4}, {24, 26}, {-10, 38}, {-46, 26}}),
                dark(u.hide, 0.32), 0.55) +
           brow(-40, -12, 22, 24, "#25304A", 8) + brow(4, -14, 26, -20, "#25304A", 8) +
           fill(smooth({{-34, 22, 1}, {-18, 16}, {2, 22, 1}, {-4, 30}, {-18, 27}, {-28, 30}}), "#3A1430") +
           fill(polygon({{-28, 20}, {-21, 18}, {-24, 25}}) | polygon({{-12, 18}, {-5, 20}, {-9, 25}}), "#FFFDF2");
}

Drawing flower(const Uniform& u) {
    Drawing flower;
    for (double turn : {-76., 76., -44., 44., -14., 16.})
        flower += lit(lock(0, 0, 0, -58, 34, 4, 0.6).turned(turn), u.cloth, smallPart);
    return flower + lit(disc(0, -6, 13), u.trim, smallPart);
}

/// Boxing gloves that grew on him.
Drawing fist(const Uniform& u, bool far) {
    Uniform v = u;
    if (far) v = {dark(u.hide, 0.22), u.cloth, dark(u.trim, 0.2), u.deep};
    return lit(smooth({{-15, -8}, {0, -15}, {15, -8}, {16, 30}, {14, 56}, {-14, 56}, {-16, 30}}), v.hide,
               {.shade = {6, 4}}) +
           ribbed(smooth({{-28, 66}, {-22, 42}, {2, 34}, {26, 44}, {34, 70}, {24, 96}, {0, 104}, {-24, 94}}), v,
                  {-12, 14}, 42, 98);
}
}  // namespace

/// Hugs are his only attack.
void drawCactus(Album& album) {
    Puppet cactus{.name = "cactus", .size = 1.02, .sharp = 1.2, .bones = thornBones({-6, -142}, {0, -230})};
    for (auto& bone : cactus.bones) {
        if (bone.name.starts_with("arm") || bone.name.starts_with("hand")) bone.x *= 1.6;
        if (bone.name == "armN") bone.turn = -118;
        if (bone.name == "armF") bone.turn = 96;
        if (bone.name == "handN") bone.turn = 130;
    }
    enlist(cactus, thorns, [](const Uniform& u) -> std::vector<Part> {
        return {
            groundShadow(80),
            {"weapon", "handN"},
            {"armF", "armF", fist(u, true)},
            {"legF", "legF", root(u, true)},
            {"legN", "legN", root(u, false)},
            {"body", "chest", barrel(u)},
            {"flower", "brow", flower(u)},
            {"head", "head", mask(u).scaled(1.2)},
            {"eyes", "head", emberEye(-42, 3, 1.1) + emberEye(2, 3, 1.22)},
            {"eyes", "head", shutEye(-42, 3, 10) + shutEye(2, 3, 11), "shut"},
            {"helmet", "brow"},
            {"weaponFront", "handN", {}, "", false},
            {"armN", "armN", fist(u, false)},
        };
    });
    addHumanMoves(cactus, {.facing = -1, .stride = 18});
    // Left, right: both fists come down in front of him.
    cactus.clips.push_back(
        {.name = "attack",
         .length = 0.8,
         .tracks = {{"hip",
                     {{0},
                      slowStart({0.22, 0, 12, 4}),
                      {0.3, 0, -24, 4},
                      {0.4, 0, -18, 2},
                      {0.48, 0, -36, 6},
                      {0.62, 0, -36, 6},
                      {0.8}}},
                    {"chest", {{0}, slowStart({0.22, 14}), {0.3, -12}, {0.4, 2}, {0.48, -20}, {0.62, -20}, {0.8}}},
                    {"legN", {{0}, {0.22, 6}, {0.3, -18}, {0.48, -26}, {0.62, -26}, {0.8}}},
                    {"legF", {{0}, {0.22, -6}, {0.3, 16}, {0.48, 24}, {0.62, 24}, {0.8}}},
                    {"armF",
                     {{0, 96}, slowStart({0.22, 150, 0, 0, 1, 0.9}), {0.3, 74, 0, 0, 1, 1.35}, {0.4, 100}, {0.8, 96}}},
                    {"armN",
                     {{0, -118},
                      {0.26, -170, 0, 0, 1, 0.9},
                      slowStart({0.4, -196, 0, 0, 1, 0.9}),
                      {0.48, -276, 0, 0, 1, 1.4},
                      {0.62, -274, 0, 0, 1, 1.3},
                      {0.8, -118}}}},
         .events = {{0.48f, "fire"}}});
    album.add(cactus);
}

}  // namespace art
