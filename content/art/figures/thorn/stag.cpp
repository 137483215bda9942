#include "thorns.h"

namespace art {

namespace {
/// Antlers of briar, in flower.
Drawing antlers(const Uniform& u) {
    const Ink wood = blend(u.hide, "#8A5A42", 0.6);
    Drawing all;
    for (double side : {-1., 1.}) {
        Shape horn = ribbon({{side * 18, 10}, {side * 56, -30}, {side * 74, -86}, {side * 60, -138}}, 15) |
                     ribbon({{side * 66, -48}, {side * 108, -66}, {side * 124, -104}}, 12) |
                     ribbon({{side * 72, -90}, {side * 100, -122}}, 10) |
                     ribbon({{side * 70, -104}, {side * 38, -124}}, 10);
        all += lit(horn, side > 0 ? wood : dark(wood, 0.15), {.shade = {4, 5}});
        for (auto [x, y, turn] :
             {std::tuple{64., -22., 110.}, {88., -76., 60.}, {50., -104., -50.}, {112., -78., 100.}})
            all += spike(side * x, y, side * turn, u.trim);
        all += rose(0.44, u.cloth).moved(side * 74, -84) + rose(0.34, u.cloth).moved(side * 118, -104) +
               lit(lock(side * 60, -138, side * 84, -166, 22, 4), u.deep, smallPart);
    }
    return all;
}

/// A mask of pale wood, longer than any face.
Drawing mask(const Uniform& u) {
    const Ink pale = blend(u.trim, "#FFF6E6", 0.35);
    Shape skull = smooth(
        {{-6, -96}, {38, -86}, {52, -50}, {34, -16}, {4, 14}, {-44, 40}, {-72, 36}, {-76, 14}, {-58, -20}, {-48, -66}});
    return lit(lock(36, -70, 96, -92, 32, 8, 0.5), u.deep, middlePart) +
           lit(lock(40, -56, 92, -52, 26, 6, 0.5), dark(u.deep, 0.2), middlePart) +
           lit(skull, pale, {.shade = {10, 11}, .depth = 0.24}) +
           fill(smooth({{-36, -54}, {-20, -64}, {-4, -54}, {-10, -34}, {-28, -32}}) |
                    smooth({{8, -54}, {26, -62}, {40, -48}, {32, -32}, {14, -34}}),
                "#2A1430") +
           fill(oval(-68, 20, 4, 7) | oval(-54, 16, 4, 7), "#6A4A52") +
           fill(ribbon({{-2, -90}, {2, -70}}, 5) | ribbon({{-16, -86}, {-14, -72}}, 4) |
                    ribbon({{14, -86}, {16, -72}}, 4),
                u.cloth);
}

Drawing leafCloak(const Uniform& u) {
    Drawing cloak;
    int row = 0;
    for (double y : {70., 36., 0.}) {
        for (double x = -66; x <= 66; x += 33)
            cloak += lit(lock(0, -14, 0, 62, 44, 3, 0.55).turned(-x / 4).moved(x + (row % 2 ? 14 : 0), y),
                         row % 2 ? u.deep : dark(u.deep, 0.18), middlePart);
        row++;
    }
    return cloak;
}

Drawing chest(const Uniform& u) {
    Shape body = onChest(smooth({{-48, -168},
                                 {0, -180},
                                 {50, -168},
                                 {64, -122},
                                 {46, -78},
                                 {40, -50},
                                 {0, -44},
                                 {-40, -50},
                                 {-46, -80},
                                 {-62, -124}}));
    Drawing mane;
    for (double turn : {-96., -64., 64., 96., -34., 34., 0.})
        mane += lit(lock(0, 0, 0, 70, 34, 3, 0.5).turned(turn), std::abs(turn) > 50 ? dark(u.cloth, 0.2) : u.cloth,
                    middlePart);
    return lit(body, u.hide, {.shade = {12, 10}}) + lit(rectangle(-46, -14, 92, 15, 7), "#6A4A3E", smallPart) +
           lit(disc(-8, -7, 12), u.trim, smallPart) + spike(-30, -30, -80, u.trim) + spike(34, -36, 80, u.trim) +
           mane.moved(-4, -84);
}

/// A bow as tall as he is; he also strikes with it.
Drawing bow(const Uniform& u) {
    const Ink wood = blend(u.hide, "#8A5A42", 0.6);
    return fill(ribbon({{-34, -168}, {-34, 118}}, 3), cream) +
           lit(ribbon({{-40, -176}, {-2, -130}, {12, -60}, {0, -24}, {12, 14}, {-2, 82}, {-40, 126}}, 14), wood,
               {.shade = {5, 4}}) +
           spike(10, -100, 80, u.trim) + spike(12, 50, 100, u.trim) + rose(0.4, u.cloth).moved(2, -132) +
           lit(lock(0, 78, 30, 108, 24, 5), u.deep, smallPart) +
           lit(rectangle(-10, -36, 18, 26, 6), u.cloth, smallPart);
}
}  // namespace

/// The hunter of the thorn kingdom. His antlers flower when he wins.
void drawStag(Album& album) {
    Puppet stag{
        .name = "stag", .page = "foes-stag", .size = 1.2, .sharp = 1.3, .bones = thornBones({-6, -186}, {0, -266})};
    for (auto& bone : stag.bones)
        if (bone.name.starts_with("arm") || bone.name.starts_with("hand")) bone.x *= 1.5, bone.y -= 10;
    stag.bones.push_back({"cape", "chest", 8, -158});
    enlist(stag, thorns, [](const Uniform& u) -> std::vector<Part> {
        return {
            groundShadow(96),
            {"weapon", "handN", bow(u).moved(0, -24)},
            {"cape", "cape", leafCloak(u)},
            {"armF", "armF", vineArm(u, true).scaled(1.2)},
            {"legF", "legF", root(u, true).scaled(1.2, 1)},
            {"legN", "legN", root(u, false).scaled(1.2, 1)},
            {"body", "chest", chest(u)},
            {"antlers", "brow", antlers(u)},
            {"head", "head", mask(u)},
            {"eyes", "head", emberEye(-20, -46, 0.7) + emberEye(24, -46, 0.75)},
            {"eyes", "head", fill(ribbon({{-28, -45}, {-12, -45}}, 4) | ribbon({{16, -45}, {34, -45}}, 4), "#FFE28A"),
             "shut"},
            {"helmet", "brow"},
            {"weaponFront", "handN", bow(u).moved(0, -24), "", false},
            {"armN", "armN", vineArm(u, false).scaled(1.2)},
        };
    });
    addHumanMoves(stag, {.facing = -1, .stride = 18, .heavy = 1.2, .loose = {"cape"}, .swing = 5});
    addSlam(stag, "weapon", 0.9);
    album.add(stag);
}

}  // namespace art
