/*
 * Paints the pictures that hang above memories. Functions without arguments draw the subject
 * around the origin, and addMemory sets it on one of four lands, adds the golden edge and stores
 * it in the album's stories. Some subjects borrow heads from the character looks, taking the first
 * look of each, so a change to those looks shows up here too. drawStoryIcons pairs each name with
 * a land and a subject.
 */
#include "faces.h"

namespace art {

namespace {
// Size of the board, centred on the origin: x runs from -78 to 78 and y from -50 to 50. Subjects
// are drawn straight into these coordinates.
constexpr double wide = 156, high = 100;

// The inks of one land: sky fades down into low, far colours the hills behind and near the ground
// in front. The lands below are filled by position, so the order matters.
struct Place {
    Ink sky, low, far, near;
};
const Place savanna{"#75709F", "#FFD79A", "#F2B183", "#E9A04E"}, sugar{"#5B8FC0", "#FFE0E8", "#F59DB8", "#FFDDB0"},
    forest{"#3F6A7C", "#E8F0C0", "#8FB08A", "#C9CF82"}, midnight{"#1E1C50", "#7A68C0", "#5B49A0", "#8E7CCB"};

/// A picture as it hangs above a memory: a land, and the one thing it was about.
void addMemory(Album& album, const std::string& name, const Place& place, const Drawing& thing) {
    const Shape board = rectangle(-wide / 2, -high / 2, wide, high, 9);
    // Painted from back to front: sky, pale disc, far hills, near ground. The hills run out to 90
    // and down to 80, past the board, and are cut back with & so that no gap shows at its edge.
    Drawing land =
        fill(board, downwards(place.sky, place.low)) + fill(disc(-38, -14, 19), "#FFF4CC", 0.9) +
        lit(smooth({{-90, 14, 1}, {-50, 2}, {-10, 16}, {40, 0}, {90, 12, 1}, {90, 80, 1}, {-90, 80, 1}}) & board,
            place.far, {.shade = none, .rim = {0, 2.4}}) +
        lit(smooth({{-90, 30, 1}, {-40, 22}, {10, 34}, {50, 24}, {90, 32, 1}, {90, 80, 1}, {-90, 80, 1}}) & board,
            place.near, {.shade = none, .rim = {0, 2.4}});
    // The edge is added after the subject, so it stays whole where a subject reaches the border.
    // Names get the prefix icon/, so story_100000_1 is stored as icon/story_100000_1.
    album.add("stories", {.name = "icon/" + name,
                          .drawing = land + thing + fill(edge(board, 3), lineGold),
                          .sharp = 4,
                          .frame = Box::sized(-wide / 2, -high / 2, wide, high),
                          .window = board});
}

Drawing upsideDown() {
    Shape sheet = polygon({{-34, -22}, {-12, -29}, {12, -22}, {34, -29}, {34, 22}, {12, 29}, {-12, 22}, {-34, 29}});
    // The darker panel is cut from the sheet between -12 and 12, where the outline has its folds,
    // so it follows the zigzag above and below.
    return lit(sheet, "#FFE3B0", middlePart) + fill(sheet & rectangle(-12, -40, 24, 80), "#EBC58A") +
           fill(ribbon({{24, -14}, {10, -3}, {-4, -10}, {-16, 6}}, 3.6), "#A8604A") +
           lit(lock(-18, -2, -18, 22, 11, 0, 0.6) | disc(-18, 2, 7.4), ember, fine) +
           fill(sign::house().scaled(-0.5, -0.5).moved(20, 10), "#8A5636");
}
Drawing primroses() {
    Drawing all;
    // Each row holds x, y and size. The first row fixes the type for the rest, so its numbers need
    // their decimal points. The largest flower comes last and stands in front.
    for (auto& [x, y, k] : {std::tuple{-38., 22., 0.8}, {36., 24., 0.85}, {0., 8., 1.25}}) {
        Drawing flower = lit(ribbon({{0, 6}, {3, 34}}, 4), "#5FA356", fine);
        for (int i = 0; i < 5; i++)
            flower += lit(
                smooth({{-2, 0, 1}, {-9, -13}, {-5, -20}, {0, -16, 1}, {5, -20}, {9, -13}, {2, 0, 1}}).turned(i * 72),
                "#FFE98A", fine);
        // Each flower is built around the origin, then scaled, then moved, so x and y are its true
        // place whatever its size.
        all += (flower + fill(star(0, 0, 9, 4, 5), "#F59A2E")).scaled(k).moved(x, y);
    }
    return all;
}
Drawing burntPage() {
    Shape page = polygon({{-24, -32}, {22, -34}, {25, -4}, {14, 4}, {18, 14}, {4, 18}, {2, 30}, {-12, 26}, {-25, 33}});
    // The light sheet stays at least 4 inside the dark one, which leaves a charred rim all round.
    return lit(page, "#3A2430", {.shade = none}) + lit((page.moved(-2, -3) & page.grown(-4)), "#FFF0D0", fine) +
           fill(rectangle(-17, -24, 32, 3.4, 1) | rectangle(-17, -15, 30, 3.4, 1) | rectangle(-17, -6, 22, 3.4, 1) |
                    rectangle(-17, 3, 16, 3.4, 1),
                "#B8956A") +
           fill(lock(14, 26, 20, -6, 15, 3, 0.35), "#F0642E") + fill(lock(15, 25, 18, 6, 8, 1, 0.35), "#FFD368") +
           fill(disc(30, -14, 2) | disc(36, -26, 1.6) | disc(27, -30, 1.4), "#FFB83D");
}
Drawing stars() {
    // The thin ribbon further down runs through the centres of three of these stars, (-8, -30),
    // (24, -20) and (48, -4); move a star and its point together.
    return fill(sparkle(24, -20, 22, 0.18), "#FFF6D0") + fill(sparkle(48, -4, 10, 0.2), "#BFD0FF") +
           fill(sparkle(-8, -30, 7, 0.2) | sparkle(-62, -32, 6, 0.2) | sparkle(62, -34, 6, 0.2) | sparkle(2, 0, 5, 0.2),
                cream) +
           fill(ribbon({{-8, -30}, {24, -20, 1}, {48, -4}}, 1.2), "#BFD0FF", 0.6) +
           fitted(wizardLooks()[0].head.all(), 44).moved(-26, 26) + fitted(heroLooks()[0].head.all(), 42).moved(14, 30);
}
Drawing heavyJoke() {
    // The handle comes first, so the hammer's head covers its upper end. Face and gold bands lie
    // on top, and the turn takes them all along.
    return (lit(rectangle(-3.6, -8, 7.2, 46, 3), leather, fine) +
            lit(rectangle(-32, -34, 64, 34, 7), "#8FA3C8", middlePart) +
            fill(rectangle(-32, -34, 10, 34, 4) | rectangle(22, -34, 10, 34, 4), gold) +
            fill(disc(-9, -21, 3.4) | disc(9, -21, 3.4), "#26315C") +
            fill(ribbon({{-9, -12}, {0, -7}, {9, -12}}, 3.4), "#26315C"))
        .turned(9)
        .moved(2, 2);
}
Drawing homeLetter() {
    // Envelope and flap are turned separately by the same -6; with different angles the flap would
    // slip off its edge. The two drops are not turned.
    return lit(rectangle(-34, -20, 68, 46, 4), cream, middlePart).turned(-6) +
           (fill(polygon({{-32, -19}, {32, -19}, {0, 10}}), "#E9D6B0") +
            lit(sign::heart().scaled(0.7).moved(0, 6), ember, fine))
               .turned(-6) +
           fill(disc(38, -24, 4) | disc(46, -16, 3), "#9FD8FF");
}
Drawing closedEyes() {
    const Head shooter = shooterLooks()[0].head;
    // The head is put together by hand, from back to front, so that the eyes can be drawn with
    // Mood::calm. Hair, mask and hat must keep this order to cover what lies behind them.
    return fitted(shooter.tail + shooter.back + shooter.face() + eyesOf(shooter.features, Mood::calm) + shooter.mask +
                      shooter.front + shooter.plume + shooter.hat,
                  82)
               .moved(0, 6) +
           fill(sign::sleep().scaled(0.9).moved(48, -26), cream);
}
Drawing dreamShot() {
    return lit(disc(6, 2, 33), "#FFF3DA", middlePart) + fill(hoop(6, 2, 26, 18) | disc(6, 2, 9), "#E8433E") +
           lit(rectangle(-58, -1, 64, 5, 2), leather, {.shade = {0, 2}}) +
           lit(polygon({{-64, -9}, {-50, -1}, {-50, 4}, {-64, 12}, {-56, 1.5}}), ember, fine) +
           lit(polygon({{2, -6}, {14, 1.5}, {2, 9}}), steel, fine);
}
Drawing behindTheFan() {
    Drawing fan = fitted(summonerLooks()[0].head.all(), 78).moved(0, -2);
    // Seven slats stand 13 degrees apart, from -39 to 39, over the head. For odd negative numbers
    // i % 2 gives -1, which still counts as true, so the colours alternate on both sides.
    for (int i = -3; i <= 3; i++)
        fan += lit(polygon({{0, 46}, {-9, -2}, {0, -6}, {9, -2}}).turned(i * 13.),
                   i % 2 ? Ink("#8A6AE0") : Ink("#E0D0FF"), fine);
    return fan;
}
Drawing encore() {
    Drawing stage;
    // Draws the right-hand curtain and its mirror image. The shape is mirrored before lit shades
    // it, so the shade is offset the same way on both sides.
    for (double side : {-1, 1})
        stage +=
            lit(smooth({{78, -50, 1}, {24, -50, 1}, {34, -10}, {56, 10}, {60, 50, 1}, {78, 50, 1}}).scaled(side, 1),
                "#B83A4A", {.shade = {7, 0}}) +
            fill(ribbon({{54, 10}, {78, 6}}, 6).scaled(side, 1), gold);
    Drawing rose = lit(ribbon({{0, 4}, {6, 38}}, 4), "#5FA356", fine) +
                   lit(lock(3, 24, 22, 14, 11, 3, 0.5), "#6FB05A", fine) + lit(disc(0, -6, 17), "#F0506E", smallPart) +
                   fill(hoop(-1, -6, 12, 9.4) | hoop(-1, -6, 6.4, 4), "#A5284E");
    // The beam of light lies behind the rose, the curtains in front of it, and the golden rail
    // covers the tops of the curtains.
    return fill(polygon({{-12, -50}, {12, -50}, {44, 50}, {-44, 50}}), "#FFF3B0", 0.4) + rose + stage +
           lit(rectangle(-80, -52, 160, 13), gold, fine);
}
Drawing redFeather() {
    // The two polygons taken away cut notches into the vane, so the land shows through them.
    const Shape vane = lock(-34, 26, 40, -36, 34, -9, 0.5) - polygon({{8, 20}, {2, 0}, {18, 16}}) -
                       polygon({{-6, -28}, {10, -16}, {2, -32}});
    return fill(ribbon({{-66, -2}, {-50, -12}, {-32, -10}}, 2) | ribbon({{30, 16}, {48, 14}, {64, 2}}, 2), cream, 0.8) +
           lit(vane, ember, smallPart) + fill(ribbon({{-40, 34}, {-6, -4}, {28, -29}}, 2.6), "#FFC98E") +
           lit(disc(-33, 26, 9), gold, fine) + fill(sparkle(-33, 26, 7, 0.24) | sparkle(54, -28, 8, 0.2), cream);
}
Drawing woodenSword() {
    // The toy is built upright around the origin with its point down, and only then tilted and
    // moved aside. The head is painted after it and covers it where they meet.
    const Drawing toy = lit(polygon({{-7, 30}, {-7, -14}, {7, -14}, {7, 30}, {0, 38}}), "#E0AA6A", {.shade = {6, 0}}) +
                        lit(rectangle(-3.6, -38, 7.2, 20, 3), leather, fine) +
                        lit(rectangle(-18, -21, 36, 8, 3), "#C9884E", fine) +
                        lit(lock(2, -27, 36, -16, 10, -5, 0.4), ember, fine);
    return fill(sparkle(4, -34, 10, 0.18), "#FFF6D0") + toy.turned(8).moved(34, 8) +
           fitted(heroLooks()[0].head.all(), 92).moved(-36, 17);
}
}  // namespace

void drawStoryIcons(Album& album) {
    // Names go in pairs, _1 and _2 for each number, and each picture chooses its own land, so the
    // two of a pair may differ.
    addMemory(album, "story_100000_1", savanna, redFeather());
    addMemory(album, "story_100000_2", midnight, woodenSword());
    addMemory(album, "story_130000_1", savanna, upsideDown());
    addMemory(album, "story_130000_2", forest, primroses());
    addMemory(album, "story_140000_1", midnight, burntPage());
    addMemory(album, "story_140000_2", midnight, stars());
    addMemory(album, "story_140001_1", sugar, heavyJoke());
    addMemory(album, "story_140001_2", savanna, homeLetter());
    addMemory(album, "story_140002_1", midnight, closedEyes());
    addMemory(album, "story_140002_2", forest, dreamShot());
    addMemory(album, "story_140003_1", midnight, behindTheFan());
    addMemory(album, "story_140003_2", sugar, encore());
}

}  // namespace art
