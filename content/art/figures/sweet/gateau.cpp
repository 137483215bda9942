#include "sweets.h"

namespace art {

namespace {
/// One storey of cake with icing on it.
Drawing tier(double half, double top, double bottom, const Ink& sponge, const Ink& filling, const Ink& icing) {
    Shape wall = smooth({{-half, top, 1},
                         {0, top + 9},
                         {half, top, 1},
                         {half - 3, bottom, 1},
                         {0, bottom + 12},
                         {-half + 3, bottom, 1}});
    Light light{.shade = {16, 9}};
    const double middle = (top + bottom) / 2 + 8;
    return lit(wall, sponge, light) +
           inlay(wall, ribbon({{-half - 5, middle}, {0, middle + 11}, {half + 5, middle}}, 11), filling, light) +
           lit(drips(-half - 3, half + 3, top - 9, 20, 24), icing, {.shade = {4, 5}, .depth = 0.2});
}

Drawing skirt(const Uniform& u) {
    Drawing lace;
    for (int i = -4; i <= 4; i++) lace += lit(disc(i * 20, -8 - std::abs(i), 15), u.trim, smallPart);
    Drawing berries;
    for (int i = -3; i <= 3; i++) berries += lit(disc(i * 25, -106 + std::abs(i) * -1.5, 10), u.cloth, smallPart);
    return lace + tier(86, -92, -14, u.hide, u.cloth, u.trim) + berries;
}

Drawing storey(const Uniform& u) {
    return tier(66, -92, -4, blend(u.hide, "#FFF0D0", 0.3), u.cloth, u.trim) + brow(-42, -58, 24, 24, u.deep, 9) +
           brow(6, -60, 30, -20, u.deep, 9) +
           fill(smooth({{-50, -24, 1}, {-34, -16}, {-16, -20}, {2, -14}, {18, -24, 1}, {4, -4}, {-16, -10}, {-36, -4}}),
                u.deep);
}

/// The top storey burns.
Drawing candles(const Uniform& u) {
    Drawing all;
    for (double x : {-34., 0., 34.}) {
        const double y = std::abs(x) / 5 - 74;
        all += lit(rectangle(x - 6, y, 12, 42, 4), x ? u.cloth : u.trim, smallPart) +
               fill(disc(x, y - 16, 26), outwards({{0, "#FFE9A0", 0.8}, {1, "#FFC04A", 0}})) +
               fill(lock(x, y + 2, x + 2, y - 32, 18, 3), "#FFA637") + fill(lock(x, y, x, y - 17, 9), "#FFF6D0");
    }
    return all + tier(48, -34, 6, u.hide, u.cloth, u.trim);
}

Drawing mitt(const Uniform& u, bool far) {
    const Ink cloth = far ? dark(u.cloth, 0.22) : u.cloth, icing = far ? dark(u.trim, 0.16) : u.trim;
    Drawing sleeve;
    for (double y : {0., 17., 34.}) sleeve += lit(oval(0, y, 21 - y / 9, 15), icing, {.shade = {6, 5}, .depth = 0.2});
    return sleeve +
           lit(smooth(
                   {{-20, 46}, {20, 46}, {27, 76}, {16, 100}, {-6, 102}, {-20, 84}, {-34, 78}, {-34, 64}, {-22, 62}}),
               cloth, {.shade = {8, 7}}) +
           lit(rectangle(-22, 42, 44, 12, 6), icing, smallPart);
}

Drawing whisk(const Uniform& u) {
    Shape wires;
    for (double w : {13., 34., 54.}) {
        Shape loop = smooth({{0, 30, 1}, {-w, -30}, {-w * 0.7, -82}, {0, -98}, {w * 0.7, -82}, {w, -30}});
        wires |= loop - loop.grown(-6);
    }
    return polearm(lit(smooth({{-30, -54}, {-10, -70}, {14, -60}, {32, -66}, {36, -30}, {10, -12}, {-26, -22}}), u.trim,
                       middlePart) +
                       lit(wires, "#DCE9F7", {.shade = {2, 3}}),
                   {u.deep, "#DCE9F7", u.cloth}, 150);
}
}  // namespace

/// The foreman of the kitchens has three storeys and a short temper.
void drawGateau(Album& album) {
    Puppet boss{
        .name = "gateau", .page = "foes-gateau", .size = 1.3, .sharp = 1.3, .bones = sweetBones({-2, -182}, {0, -276})};
    for (auto& bone : boss.bones)
        if (bone.name.starts_with("arm") || bone.name.starts_with("hand")) bone.x *= 1.75;
    enlist(boss, sweets, [](const Uniform& u) -> std::vector<Part> {
        return {
            groundShadow(112),
            {"weapon", "handN", whisk(u)},
            {"armF", "armF", mitt(u, true)},
            {"legF", "legF", biscuitFoot(u, true).scaled(1.25, 1)},
            {"legN", "legN", biscuitFoot(u, false).scaled(1.25, 1)},
            {"body", "chest", skirt(u)},
            {"head", "head", storey(u)},
            {"eyes", "head", sweetEye(-40, -40, 1) + sweetEye(4, -40, 1.1)},
            {"eyes", "head", shutEye(-40, -38, 9) + shutEye(4, -38, 10), "shut"},
            {"helmet", "brow", candles(u)},
            {"weaponFront", "handN", whisk(u), "", false},
            {"armN", "armN", mitt(u, false)},
        };
    });
    addHumanMoves(boss, {.facing = -1, .stride = 14, .heavy = 1.3});
    wobble(boss);
    addSlam(boss, "weapon", 0.95);
    album.add(boss);
}

}  // namespace art
