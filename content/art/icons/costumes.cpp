#include "kinds.h"

namespace art {

namespace {
/// What a set is sewn from.
struct Cloth {
    const char* set;
    Ink cloth, trim, hair;
    Shape mark;
    int pieces = 6;
};

Drawing badge(const Cloth& c, double x, double y, double radius) {
    return lit(disc(x, y, radius), c.trim, {.shade = {2, 2.4}, .rim = {1.2, 1.4}}) +
           fill(c.mark.scaled(radius * 0.72 / 18).moved(x, y), dark(c.cloth, 0.3));
}

Drawing hat(const Cloth& c) {
    Shape crown = smooth({{-24, 10, 1}, {-23, -20}, {-4, -34}, {16, -30}, {24, -8}, {25, 10, 1}});
    return lit(smooth({{-45, 12}, {-20, 4}, {20, 4}, {45, 12}, {32, 27}, {0, 31}, {-32, 27}}), c.cloth, middlePart) +
           lit(crown, c.cloth, {.shade = {7, 6}}) + inlay(crown, rectangle(-40, -4, 80, 13), c.trim, fine) +
           lit(lock(20, 2, 40, -26, 13, 6, 0.5), c.trim, fine) + badge(c, -8, 0, 13);
}
Drawing wig(const Cloth& c) {
    Shape bob = smooth({{-33, 38, 1},
                        {-43, 0},
                        {-30, -34},
                        {2, -44},
                        {34, -32},
                        {43, 2},
                        {33, 38, 1},
                        {15, 36, 1},
                        {22, 4},
                        {-20, 4},
                        {-14, 36, 1}});
    return lit(bob, c.hair, {.shade = {7, 8}}) +
           lit(lock(-6, -34, -24, 14, 26, 6) | lock(-4, -36, 26, 12, 28, -8), bright(c.hair, 0.18), fine) +
           badge(c, 24, -22, 13);
}
Drawing glasses(const Cloth& c) {
    Drawing glass;
    for (double side : {-1, 1}) {
        Shape lens = smooth(
            {{side * 3, -12}, {side * 22, -19}, {side * 41, -13}, {side * 38, 9}, {side * 21, 17}, {side * 6, 8}});
        glass +=
            lit(lens, c.trim, fine) + fill(lens.grown(-5), downwards(bright(c.cloth, 0.3), dark(c.cloth, 0.35))) +
            fill(polygon({{side * 21. - 10, -10}, {side * 21. - 2, -12}, {side * 21. - 8, 6}, {side * 21. - 14, 4}}),
                 "#FFFFFF", 0.55);
    }
    return lit(ribbon({{-8, -9}, {0, -13}, {8, -9}}, 5), c.trim, fine) + glass.moved(0, 2) + badge(c, 34, 20, 12);
}
Drawing outfit(const Cloth& c) {
    Shape body = smooth({{-17, -37},
                         {0, -29},
                         {17, -37},
                         {42, -20},
                         {35, 2, 1},
                         {24, -5},
                         {28, 35, 1},
                         {0, 41},
                         {-28, 35, 1},
                         {-24, -5},
                         {-35, 2, 1},
                         {-42, -20}});
    return lit(body, c.cloth, {.shade = {8, 7}}) +
           inlay(body,
                 rectangle(-60, 25, 120, 7) | polygon({{-17, -42}, {-7, -42}, {3, -12}, {-3, -4}}) |
                     polygon({{17, -42}, {7, -42}, {-3, -12}, {3, -4}}),
                 c.trim, fine) +
           badge(c, 0, 8, 14);
}
Drawing shoes(const Cloth& c) {
    auto one = [&](const Ink& cloth) {
        Shape shoe = smooth({{-15, -17, 1}, {10, -17, 1}, {14, -1}, {33, 7}, {36, 21, 1}, {-16, 21, 1}, {-17, 4}});
        return lit(shoe, cloth, middlePart) +
               inlay(shoe, rectangle(-30, 14, 80, 10) | rectangle(-30, -20, 60, 9), c.trim, fine) +
               fill(ribbon({{5, -6}, {15, -8}}, 3) | ribbon({{10, 1}, {21, -2}}, 3), c.trim);
    };
    return one(dark(c.cloth, 0.2)).moved(9, -14) + one(c.cloth).moved(-12, 15) + badge(c, -14, 17, 10);
}
Drawing weapon(const Cloth& c) {
    Shape blade = smooth({{-8, 12, 1}, {8, 12, 1}, {13, -18}, {9, -40}, {0, -56, 1}, {-9, -40}, {-13, -18}});
    return (lit(blade, bright(c.cloth, 0.35), {.shade = {7, 0}}) +
            lit(ribbon({{-22, 8}, {0, 16}, {22, 8}}, 9), c.trim, fine) +
            lit(rectangle(-4, 18, 8, 19, 3), dark(c.cloth, 0.4), fine) +
            lit(lock(3, 36, 20, 50, 9, 4, 0.5) | lock(-3, 36, -12, 53, 9, -4, 0.5), c.trim, fine) + badge(c, 0, 13, 11))
        .moved(0, 6)
        .turned(40);
}
Drawing buckler(const Cloth& c) {
    Shape board = disc(0, 0, 41), slices;
    for (int i = 0; i < 4; i++) slices |= polygon({{0, 0}, {-19, -60}, {19, -60}}).turned(i * 90);
    return lit(board, c.cloth, {.shade = {6, 7}}) + inlay(board, slices, bright(c.cloth, 0.72), fine) +
           lit(hoop(0, 0, 42, 36), c.trim, fine) + badge(c, 0, 0, 17);
}
}  // namespace

/// Nine sets and the pieces they are made of: the shape tells the piece, cloth and badge the set.
void drawCostumeIcons(Album& album) {
    const Cloth sets[] = {
        {"summer", "#F0705A", "#FFE08A", "#8A4A5E", sign::sun(), 7},
        {"beach", "#5FB8E8", "#FFF3DA", "#E8C07A", sign::star()},
        {"coldwater", "#3F7FC8", "#BFEFFF", "#A6532C", sign::drop()},
        {"sunlight", "#8FB84E", "#FFD75A", "#C9763A", sign::sleep()},
        {"surfer", "#2FA99A", "#FFB85A", "#5B3FA0", sign::wing()},
        {"fire", "#D9402E", "#FFC247", "#F0803A", sign::flame()},
        {"monkey", "#B8733A", "#FFD368", "#6A3F2E", sign::crown()},
        {"machine", "#7C8CAF", "#F2BE4E", "#9FB0C8", sign::wheel()},
        {"stars", "#3A3F92", "#E9DCFF", "#7A6AD0", sparkle(0, 0, 18, 0.26)},
    };
    Drawing (*const pieces[])(const Cloth&) = {hat, wig, glasses, outfit, shoes, weapon, buckler};
    std::vector<Icon> icons{
        {"costume-traveller-4", outfit({"traveller", "#7A6A4A", "#D9B98C", "#5C2F50", sign::footprints()}), 1}};
    for (auto& set : sets)
        for (int i = 0; i < set.pieces; i++)
            icons.push_back({std::string("costume-") + set.set + "-" + std::to_string(i + 1), pieces[i](set), 1});
    addIcons(album, icons);
}

}  // namespace art
