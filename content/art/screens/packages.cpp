/*
 * Composes the large store pictures, one for each package. Goods are built standing on zero, and
 * offer sets them on a shadow in front of rays and a glow, then adds the result to the album.
 * Icons come from the album through wares and heap, while crate and calendar are drawn here.
 * Within one offer the first goods lie furthest back.
 */
#include "props.h"

namespace art {

using namespace prop;

namespace {
// Everything here stands on zero.

struct Ware {
    const char* icon;
    double x, y, size, turn = 0;
};
Drawing wares(const Album& album, const std::vector<Ware>& list) {
    Drawing all;
    // Each icon turns about its own middle before it is moved, so turn never shifts its place. The
    // list's order is the order of painting.
    for (auto& ware : list) all += icon(album, ware.icon, ware.size).turned(ware.turn).moved(ware.x, ware.y);
    return all;
}

/// A pyramid of the same thing, not quite in line.
Drawing heap(const Drawing& one, int foot, double step) {
    Drawing all;
    // Row by row from the top, with count things in each, so lower rows overlap the ones above.
    // The remainders stand in for chance and give the same heap every time. With foot 2 and step
    // 44 the top one turns by 4 and sits at (0, -21.64); the two below turn by -17 and 0 and sit
    // at (-22, 6) and (22, 4).
    for (int count = 1; count <= foot; count++)
        for (int i = 0; i < count; i++)
            all += one.turned((i * 17 + count * 29) % 50 - 25)
                       .moved((i - (count - 1) / 2.) * step, (count - foot) * step * 0.56 + (i * 7 + count * 3) % 9);
    return all;
}

Drawing crate() {
    // A dark back shows through the gaps of 3 between the boards, which are 42 high and 45 apart.
    Drawing all = fill(rectangle(-118, -130, 236, 126), dark(timber, 0.6));
    for (int i = 0; i < 3; i++) all += lit(rectangle(-124, -134 + i * 45, 248, 42, 5), "#D0905A", middlePart);
    return all + lifted(paired(rectangle(100, -140, 30, 142, 6)), timber, middlePart) +
           fill(paired(disc(114, -120, 4) | disc(114, -20, 4)), lamplight);
}

Drawing calendar() {
    Drawing all = lifted(rectangle(-104, -262, 208, 236, 16), cream, broad) +
                  lit(rectangle(-104, -262, 208, 56, {16, 16, 0, 0}), "#6B47B4", {.shade = {11, 0}}) +
                  lit(paired(rectangle(52, -280, 14, 40, 7)), gold, smallPart) +
                  fill(sign::moon().moved(0, -233), lamplight);
    for (int day = 0; day < 20; day++) {
        // Five days to a row; day / 5 is meant to drop its remainder. Day 7 is the third in the
        // second row, at (-4, -143), and the last one with a star.
        const double x = -76 + day % 5 * 36, y = -180 + day / 5 * 37;
        all += day < 8 ? fill(star(x, y, 15, 8, 5), "#F9A233") : fill(rectangle(x - 12, y - 12, 24, 24, 6), "#E3D0B4");
    }
    return all.turned(-5);
}
}  // namespace

/// The large picture of each item package: "package-" and the icon of its row in the store table.
void drawPackages(Album& album) {
    // The frame has zero in its middle, so goods that stand on zero go down by 144 to meet the
    // shadow at 146.
    auto offer = [&](const char* name, const Ink& light, const Drawing& goods) {
        add(album, "packages", std::string("package-") + name,
            sunburst(200, 12, light, 0.55) + glow(190, light, 0.5) + fill(oval(6, 146, 176, 18), night, 0.35) +
                goods.moved(0, 144) + twinkles({{-172, -96, 17}, {176, -62, 13}, {150, -140, 9}}),
            440, 400);
    };
    auto of = [&](const std::vector<Ware>& list) { return wares(album, list); };
    const Drawing coin = icon(album, "gold", 62), ruby = icon(album, "ruby", 66);

    // The tickets and the potion come before the crate, so they seem to stick out of it.
    offer("caravan", "#FFC98E",
          of({{"ticket-fairy", -70, -168, 130, -44},
              {"ticket-equipment", 0, -190, 140, -70},
              {"potion-red", 76, -170, 110, 12}}) +
              crate() + medal("#2F73B8", sign::star()).scaled(2).moved(0, -68) +
              heap(ruby.scaled(0.8), 2, 44).moved(134, -22));
    offer("gift", "#9BD3FF",
          of({{"sword-2", -70, -200, 170, -66},
              {"rapid-1", 70, -206, 130, -30},
              {"bag", 0, -104, 250},
              {"boost-time", 126, -52, 110},
              {"ticket-equipment", -124, -34, 106}}));
    offer("time", "#C79BF5",
          calendar().moved(-10, 0) + present(104, 84, ember, brightGold).moved(110, 0) +
              heap(coin, 2, 46).moved(-120, -26));
}

}  // namespace art
