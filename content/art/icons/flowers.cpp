/*
 * Draws a flower for every essence out of a few shared parts: petal shapes that grow up from zero,
 * bloom to set them in a ring, and small helpers for centres, stamens, stems and leaves. Since y
 * grows downwards, up means negative y, and turns are in degrees around zero. A flower is a sum in
 * which later terms cover earlier ones, so stems and leaves usually come first and the centre
 * last. drawFlowerIcons pairs the flowers with the ink of their drop, numbers them by their place
 * in the table and hands the finished list to addIcons.
 */
#include "kinds.h"

namespace art {

namespace {
// The soft light shared by petals and leaves, and what bloom falls back on when no other is given.
const Light thin{.shade = {2.6, 3.4}, .rim = {1.4, 1.7}, .depth = 0.22};
const Ink green = "#5FA356", stemGreen = "#4E8A4A", yolk = "#FFC83A";

// Petals grow up from zero.
Shape roundPetal(double length, double width) {
    // The foot is 4 wide whatever the petal's width, so petals in a ring meet in a narrow point
    // under the flower's centre. The widest place lies at six tenths of the length.
    return smooth({{-2, 0, 1}, {-width / 2, -length * 0.6}, {0, -length}, {width / 2, -length * 0.6}, {2, 0, 1}});
}
Shape pointed(double length, double width) { return lock(0, 0, 0, -length, width, 0, 0.5); }
/// Like a heart.
Shape notched(double length, double width) {
    // Two lobes reach the full length and the middle dips to 0.82 of it: for a length of 40 the
    // lobes end at -40 and the notch at -32.8.
    return smooth({{-2, 0, 1},
                   {-width / 2, -length * 0.66},
                   {-width * 0.3, -length},
                   {0, -length * 0.82, 1},
                   {width * 0.3, -length},
                   {width / 2, -length * 0.66},
                   {2, 0, 1}});
}
Shape fringed(double length, double width) {
    // Half the width, since the points mirror each other around x = 0. The edge runs zigzag
    // between teeth at 0.95 and 1 of the length and gaps at 0.84 and 0.87.
    const double w = width / 2;
    return polygon({{-2, 0},
                    {-w, -length * 0.8},
                    {-w * 0.7, -length * 0.95},
                    {-w * 0.5, -length * 0.84},
                    {-w * 0.25, -length},
                    {0, -length * 0.87},
                    {w * 0.25, -length},
                    {w * 0.5, -length * 0.84},
                    {w * 0.7, -length * 0.95},
                    {w, -length * 0.8},
                    {2, 0}});
}

/// Petals all around, seen from above.
Drawing bloom(const Shape& petal, int count, const Ink& ink, double turn = 0, const Light& light = thin) {
    // Even petals are a little brighter so that neighbours stand apart. With an odd count the
    // first and the last are both bright and meet; five petals give bright, plain, bright, plain,
    // bright. Each petal is lit after it is turned, so the light keeps one direction around the
    // ring.
    Drawing all;
    for (int i = 0; i < count; i++)
        all += lit(petal.turned(turn + i * 360. / count), i % 2 ? ink : bright(ink, 0.12), light);
    return all;
}
// The round middle of a flower, not a heart shape; that one comes from sign::heart.
Drawing heart(double radius, const Ink& ink = yolk) {
    return lit(disc(0, 0, radius), ink, {.shade = {2, 2.6}, .rim = {1.2, 1.4}});
}
Drawing stamens(int count, double length, const Ink& ink) {
    Shape all;
    // Threads start 3 away from the middle and end in a dot. The extra 10 degrees keep them from
    // lying exactly along the petals of a ring that starts at 0. All are joined into one shape, so
    // overlaps leave no edges.
    for (int i = 0; i < count; i++)
        all |= (ribbon({{0, -3}, {0, -length}}, 1.6) | disc(0, -length, 2.4)).turned(i * 360. / count + 10);
    return fill(all, ink);
}
Drawing stem(const std::vector<Point>& line, double width = 4) {
    return lit(ribbon(line, width), stemGreen, {.shade = none, .rim = {1, 1}});
}
// The first point is the foot and the second the tip, so leaves sharing a foot spring from one
// place on the stem.
Drawing leafAt(double x, double y, double toX, double toY, double width = 15) {
    return lit(lock(x, y, toX, toY, width, 3, 0.5), green, thin);
}
// The angles are 180 - 62 and 180 + 62, which sends one leaf to the lower right and one to the
// lower left. A turn swings both the same way and makes the pair lopsided on purpose of variety
// between flowers.
Drawing leaves(double turn = 0) {
    Drawing all;
    for (double a : {118., 242.}) all += lit(lock(0, -18, 0, -45, 20, 3, 0.45).turned(a + turn), green, thin);
    return all;
}

// The cup hangs around zero from -14 to 14. The green knob is drawn first, so only its upper part
// shows above the cup. Scaling comes before any move by the caller, hence size does not shift the
// place.
Drawing bell(const Ink& ink, double size = 1) {
    Shape cup = smooth(
        {{-4, -14, 1}, {4, -14, 1}, {10, -2}, {16, 12, 1}, {8, 9}, {0, 14, 1}, {-8, 9}, {-16, 12, 1}, {-10, -2}});
    return (lit(disc(0, -14, 5), green, thin) + lit(cup, ink, {.shade = {4, 3}, .rim = {1.4, 1.6}, .depth = 0.22}))
        .scaled(size);
}

Drawing sunflower() {
    // Fourteen petals stand about 25.7 degrees apart, so turning the inner ring by 13 puts its
    // petals over the gaps of the outer one.
    return leaves() + bloom(pointed(42, 15), 14, "#FFC02E") + bloom(pointed(33, 13), 14, "#FFD75A", 13) +
           lit(disc(0, 0, 17), "#8A4B2A", smallPart) + fill(hoop(0, 0, 11, 9) | disc(0, 0, 4), "#B8733A");
}
Drawing dandelion() {
    Drawing seeds;
    // 18 seeds at 20 degrees and 10 inner ones at 36 each make a full turn; changing a count means
    // changing its angle too.
    for (int i = 0; i < 18; i++)
        seeds += fill((ribbon({{0, -6}, {0, -24}}, 1.3) | sparkle(0, -27, 7.4, 0.2)).turned(i * 20),
                      i % 2 ? cream : Ink("#DDE8F6"));
    for (int i = 0; i < 10; i++) seeds += fill(sparkle(0, -15, 6, 0.2).turned(i * 36 + 8), "#FFFFFF");
    // Only the head is moved up by 12. It still reaches down to y = 15 and so covers the upper end
    // of the stem, which begins at 0.
    return stem({{0, 0}, {4, 24}, {0, 44}}, 4.4) + leafAt(2, 42, -26, 30) +
           (fill(disc(0, 0, 27), "#FFFFFF", 0.25) + seeds + heart(5, "#C9A06A")).moved(0, -12);
}
Drawing valleyLily() {
    Drawing bells;
    // Each entry gives a place along the stem and a size. The bell's zero is its middle, so it is
    // let down by 8 to hang from that place.
    for (auto& [x, y, k] : {std::tuple{-23., -8., 0.72}, {-9., -22., 0.82}, {10., -24., 0.86}, {27., -14., 0.9}})
        bells += bell("#FFFDF2", k).moved(x, y + 8);
    return leafAt(2, 42, -32, 2, 22) + leafAt(4, 42, 30, 12, 20) +
           stem({{2, 44}, {-6, 10}, {-34, -14, 0}, {-10, -38}, {14, -40}, {30, -28}}) + bells;
}
Drawing camellia() {
    return leaves(20) + bloom(roundPetal(41, 34), 6, "#D93A4E") + bloom(roundPetal(29, 26), 5, "#F05A6A", 24) +
           stamens(9, 12, yolk) + heart(6);
}
Drawing iris() {
    const Ink ink = "#7A5AE0";
    Drawing falls;
    // These petals are drawn downwards from zero, so turn 0 hangs straight down and the other two
    // point up to the sides. The three upright petals added later start at the top and fall into
    // the gaps between them.
    for (double turn : {0., 118., -118.})
        falls += lit(smooth({{-3, 0, 1}, {-14, 22}, {0, 42}, {14, 22}, {3, 0, 1}}).turned(turn), ink, thin) +
                 fill(lock(0, 6, 0, 28, 7, 0).turned(turn), yolk);
    return stem({{0, 20}, {0, 46}}) + falls + bloom(roundPetal(30, 19), 3, "#A98AF5", 0) + heart(5);
}
Drawing lotus() {
    Drawing petals;
    // Ordered from the outside in, so the middle petal is drawn last and stands in front. Those
    // beyond 40 degrees take the deeper pink.
    for (double a : {-78., 78., -52., 52., -27., 27., 0.})
        petals += lit(pointed(a == 0 ? 46 : 44, 21).turned(a).moved(0, 18),
                      std::abs(a) > 40 ? Ink("#F07AA8") : bright("#F8A0C4", a == 0 ? 0.35 : 0.1), thin);
    return lit(oval(0, 27, 42, 12), green, smallPart) + petals + fill(oval(0, 19, 8, 4), yolk);
}
Drawing morningGlory() {
    Shape trumpet = disc(0, 0, 37);
    // The added discs reach 26 + 17 = 43 from the middle against 37 for the trumpet, which makes
    // five soft waves in the rim.
    for (int i = 0; i < 5; i++) trumpet |= disc(0, -26, 17).turned(i * 72);
    return leaves(10) + lit(trumpet, "#4F7FE8", middlePart) + fill(star(0, 0, 39, 9, 5), "#DCE8FF") +
           fill(disc(0, 0, 11), outwards({{0, "#FFE9A8"}, {1, "#FFFFFF"}}));
}
Drawing clover() {
    Drawing four;
    // The 45 degrees set the leaves on the diagonals and leave room for the stem to come out
    // between the lower two.
    for (int i = 0; i < 4; i++)
        four += lit(notched(37, 40).turned(i * 90 + 45), "#5FB84E", thin) +
                fill(ribbon({{0, -6}, {0, -24}}, 2.4).turned(i * 90 + 45), "#B8F08A");
    return stem({{0, 4}, {8, 26}, {2, 46}}, 5) + four;
}
Drawing bellflower() {
    // At 1.75 the knob's top comes to 8 - 1.75 * 19, about -25, just where the stem ends at -26.
    // Size and offset have to change together, or the bell comes loose.
    return leafAt(-4, -38, -40, -18) + leafAt(-4, -40, 36, -32) + stem({{-22, -44}, {0, -40}, {6, -26}}) +
           bell("#6F8CF0", 1.75).moved(5, 8) + fill(disc(4, 34, 4), yolk);
}
Drawing hydrangea() {
    Drawing ball = leaves(-10);
    const Ink inks[] = {"#5F9AF0", "#8A8CF5", "#7FC0F5"};
    int i = 0;
    // The counter gives both ink and turn, so the three inks are used twice each and no floret has
    // the angle of another. The one near the middle comes last and lies on top.
    for (auto& [x, y] : {std::pair{-24., -10.}, {24., -12.}, {0., -29.}, {-16., 15.}, {18., 14.}, {0., -4.}}) {
        ball += (bloom(roundPetal(17, 15), 4, inks[i % 3], i * 20.) + heart(3, cream)).moved(x, y);
        i++;
    }
    return ball;
}
Drawing violet() {
    const Ink ink = "#6F45C8";
    // The two upper petals are darkened and go to the back, then come the side petals, and the
    // notched one turned by 180 hangs in front. The dark lines run downwards because they belong
    // on that lowest petal.
    return leaves() + lit(roundPetal(38, 26).turned(-24), dark(ink, 0.1), thin) +
           lit(roundPetal(38, 26).turned(24), dark(ink, 0.1), thin) + lit(roundPetal(36, 24).turned(-98), ink, thin) +
           lit(roundPetal(36, 24).turned(98), ink, thin) + lit(notched(40, 34).turned(180), "#9A70EE", thin) +
           fill(ribbon({{-4, 8}, {-7, 22}}, 1.8) | ribbon({{0, 8}, {0, 25}}, 1.8) | ribbon({{4, 8}, {7, 22}}, 1.8),
                "#3A1E78") +
           heart(5.4);
}
Drawing daisy() { return leaves() + bloom(roundPetal(42, 13), 14, "#FFFDF2") + heart(13); }
Drawing tulip() {
    const Ink ink = "#E8433E";
    // Built from back to front: leaves and stem, two dark petals behind, a bright one in the
    // middle, and the outer pair that folds over it.
    return leafAt(2, 44, -30, 4, 17) + leafAt(2, 44, 30, 8, 17) + stem({{0, 8}, {0, 46}}, 5) +
           lit(lock(-6, 12, -16, -38, 24, -5, 0.4) | lock(6, 12, 16, -38, 24, 5, 0.4), dark(ink, 0.16), thin) +
           lit(smooth({{0, -40, 1}, {13, -14}, {8, 12}, {-8, 12}, {-13, -14}}), bright(ink, 0.14), thin) +
           lit(smooth({{-23, -30, 1}, {-9, -12}, {-2, 14, 1}, {-22, 8}}) |
                   smooth({{23, -30, 1}, {9, -12}, {2, 14, 1}, {22, 8}}),
               ink, thin);
}
Drawing reed() {
    Drawing plume;
    // Nine tufts run from y = -38 down to 21.2 while the spread grows from 9 to 21. Each lower one
    // covers the foot of the one above. The right side reaches 4 further and 3 higher than the
    // left, so the plume looks blown.
    for (int i = 0; i < 9; i++) {
        double y = -38 + i * 7.4, w = 9 + i * 1.5;
        plume += lit(lock(0, y + 12, -w - 4, y, 9, 2, 0.5) | lock(0, y + 12, w + 8, y - 3, 9, -2, 0.5),
                     i % 2 ? Ink("#E9CFA0") : Ink("#D9B07A"), {.shade = none, .rim = {1, 1.2}});
    }
    return leafAt(0, 46, -30, 2, 9) + leafAt(0, 46, 34, 10, 9) + stem({{0, 46}, {0, -20}, {4, -40}}, 3.4) + plume;
}
Drawing peony() {
    return leaves(16) + bloom(notched(43, 32), 8, "#F07AA0") + bloom(notched(34, 26), 7, "#FF9EBE", 20) +
           bloom(notched(23, 20), 6, "#FFC4D8", 8) + heart(6);
}
Drawing chrysanthemum() {
    return leaves() + bloom(roundPetal(43, 11), 18, "#E87A2E") + bloom(roundPetal(34, 10), 16, "#F59A3E", 8) +
           bloom(roundPetal(24, 9), 12, "#FFBE5A") + bloom(roundPetal(14, 7), 8, "#FFE08A", 12);
}
Drawing thistle() {
    Drawing tuft, scales;
    // Eleven hairs fan out to 55 degrees on either side and shorten from 36 in the middle to 29 at
    // the edge. For negative odd i the remainder is -1, which still counts as true, so the inks
    // alternate across the middle.
    for (int i = -5; i <= 5; i++)
        tuft += lit(pointed(36 - std::abs(i) * 1.4, 8).turned(i * 11).moved(0, 0),
                    i % 2 ? Ink("#C060D8") : Ink("#9A48C0"), {.shade = none, .rim = {1, 1.3}});
    // The first four scales stand at x = -12, -4, 4 and 12. The last three go one row down and
    // shift by 4 to -8, 0 and 8, so they sit between the upper ones.
    for (int i = 0; i < 7; i++)
        scales += fill(polygon({{-4, 0}, {0, 7}, {4, 0}}).moved(-12 + i % 4 * 8. + (i > 3 ? 4 : 0), i > 3 ? 20 : 10),
                       "#3F7A4A");
    return stem({{0, 24}, {0, 46}}, 5) + leafAt(0, 46, -34, 26, 12) + leafAt(0, 46, 34, 24, 12) + tuft.moved(0, -4) +
           lit(smooth({{-17, 0}, {0, -6}, {17, 0}, {16, 20}, {0, 30}, {-16, 20}}), green, smallPart) + scales;
}
Drawing magnolia() {
    const Ink ink = "#FFE9F0", foot = "#E88AB0";
    Drawing cup;
    for (double a : {-58., 58., -30., 30., 0.}) {
        // The petal is kept in its final place because the stain at its foot is cut with it; both
        // need the same turn and move to match.
        Shape petal = roundPetal(a == 0 ? 50 : 47, 27).turned(a).moved(0, 18);
        cup += lit(petal, a == 0 ? Ink("#FFF6F6") : ink, {.shade = {3, 3}, .rim = {1.4, 1.7}, .shadeInk = foot}) +
               fill(lock(0, 2, 0, -26, 10, 0, 0.2).turned(a).moved(0, 18) & petal, foot, 0.8);
    }
    return fill(ribbon({{-38, 40}, {-8, 32}, {6, 22}}, 7), "#8A5A4A") + cup + lit(oval(0, 21, 9, 6), "#6FA04E", thin);
}
Drawing shepherdsPurse() {
    Drawing hearts;
    // The sign of the angle tells the side: 70 becomes 160 and -70 becomes -160, which mirrors the
    // pods. Each stalk leaves the middle stem 8 below its pod and ends at 0.7 of the way out.
    for (auto& [x, y, a] : {std::tuple{-24., 16., -70.}, {24., 10., 70.}, {-22., -4., -60.}, {21., -11., 62.}})
        hearts += fill(ribbon({{0, y + 8}, {x * 0.7, y}}, 2.4), stemGreen) +
                  lit(sign::heart().scaled(0.62).turned(a > 0 ? 90 + a : -90 + a).moved(x, y), "#8FCB5A", thin);
    Drawing top;
    for (auto& [x, y] : {std::pair{-11., -28.}, {11., -28.}, {0., -38.}, {0., -24.}})
        top += (bloom(roundPetal(10, 9), 4, "#FFFFFF", 45, {.shade = {1, 1.4}, .rim = none}) + heart(2.4)).moved(x, y);
    return leafAt(0, 44, -26, 34, 10) + leafAt(0, 44, 26, 34, 10) + stem({{0, 46}, {0, -24}}, 3.6) + hearts + top;
}
Drawing plumBlossom() {
    // The branch stays where it is; only blossom, stamens and centre are lifted by 5 together.
    return fill(ribbon({{-44, 30}, {-14, 22}, {10, 34}, {42, 12}}, 7), "#6A3F3A") +
           (bloom(roundPetal(35, 33), 5, "#F58AA8") + stamens(10, 17, "#FFF0B8") + heart(6, "#D93A5E")).moved(0, -5);
}
Drawing azalea() {
    // Five petals stand 72 degrees apart, so the dark marks at 0, 72 and -72 lie along the upper
    // three and leave the lower two plain.
    return leaves() + bloom(pointed(45, 30), 5, "#E0409A") +
           fill(pointed(30, 9) | pointed(26, 7).turned(72) | pointed(26, 7).turned(-72), "#9A1F68") +
           stamens(5, 30, "#FFD8EC");
}
Drawing balloonFlower() {
    Shape five = star(0, 0, 46, 25, 5).grown(-3).grown(3);
    Shape veins;
    // Veins use the same 72 degrees as the points of the star, one long line with a short branch
    // to either side for each point.
    for (int i = 0; i < 5; i++)
        veins |= ribbon({{0, -8}, {0, -38}}, 1.8).turned(i * 72) | ribbon({{0, -14}, {7, -26}}, 1.4).turned(i * 72) |
                 ribbon({{0, -14}, {-7, -26}}, 1.4).turned(i * 72);
    return leaves(18) + lit(five, "#5F6AE8", middlePart) + fill(veins, "#AEB8FF") + fill(star(0, 0, 12, 5, 5), cream);
}
Drawing narcissus() {
    return leafAt(0, 40, -40, 24, 10) + bloom(pointed(44, 22), 6, "#FFFBE6") +
           lit(disc(0, 0, 16), "#FF9A2E", smallPart) + fill(disc(0, 0, 10.4), "#C9601E") + stamens(3, 6, "#FFE08A");
}
Drawing wisteria() {
    Drawing chain = leafAt(0, -38, -36, -30, 14) + leafAt(0, -38, 36, -34, 14) + stem({{0, -46}, {0, 20}}, 3);
    for (int i = 0; i < 14; i++) {
        // Blossoms are dealt into rows of 4, 4, 3, 2 and 1. The table first holds the number that
        // opens each row and wide its length; both must agree with the limits tested here and add
        // up to the 14 of the loop.
        const int row = i < 4    ? 0
                        : i < 8  ? 1
                        : i < 11 ? 2
                        : i < 13 ? 3
                                 : 4,
                  first[] = {0, 4, 8, 11, 13}, wide[] = {4, 4, 3, 2, 1};
        // Centres the row around x = 0. For i = 5 the row is 1, so x is (5 - 4 - 1.5) * 13 = -6.5
        // and y is -10.5. The spacing narrows by 1 with every row.
        const double x = (i - first[row] - (wide[row] - 1) / 2.) * (14 - row) + (row == 1 ? 0 : 0),
                     y = -26 + row * 15.5;
        chain += lit(smooth({{0, -8}, {9, -3}, {6, 8}, {-6, 8}, {-9, -3}}).moved(x, y),
                     i % 2 ? Ink("#A98AF5") : Ink("#C9B0FF"), thin);
    }
    return chain;
}
Drawing carnation() {
    return leafAt(0, 42, -36, 30, 8) + leafAt(0, 42, 36, 30, 8) + bloom(fringed(43, 42), 5, "#F56A98") +
           fill(hoop(0, 0, 17, 13), "#B82A60") + fill(disc(0, 0, 13), "#FFD0E0") + stamens(5, 9, "#FFFFFF");
}
Drawing marigold() {
    return leaves(-14) + bloom(fringed(42, 26), 9, "#F0801E") + bloom(fringed(32, 22), 8, "#FF9E2E", 16) +
           bloom(fringed(21, 17), 7, "#FFBE4A", 6) + heart(6, "#E8701E");
}
Drawing forgetMeNot() {
    Drawing three = leaves();
    // The small flower is put together around zero, then scaled, then moved; scaled after the
    // move, its place would shrink as well. The lowest one comes last at full size and lies in
    // front.
    for (auto& [x, y, k] : {std::tuple{-17., -15., 0.92}, {19., -9., 0.92}, {-2., 18., 1.}})
        three += (bloom(roundPetal(22, 21), 5, "#6FC0FF") + fill(star(0, 0, 9, 4, 5), "#FFFFFF") + heart(4.4))
                     .scaled(k)
                     .moved(x, y);
    return three;
}
Drawing poppy() {
    return stem({{0, 20}, {6, 46}}) + bloom(roundPetal(44, 50), 4, "#E8342E", 45) +
           fill(disc(0, 0, 17), "#5A1226", 0.75) + stamens(12, 14, "#2A1230") + heart(7, "#8FB05A");
}
Drawing mossRose() {
    Drawing needles;
    for (int i = 0; i < 10; i++)
        needles += lit(lock(0, -16, 0, -46, 7, 1, 0.4).turned(i * 36 + 18), "#6FB05A", {.shade = none, .rim = {1, 1}});
    return needles + bloom(notched(35, 30), 6, "#E83AA0") + bloom(notched(25, 21), 5, "#FF70C0", 30) +
           stamens(8, 11, yolk) + heart(5);
}
Drawing gentian() {
    Drawing three;
    for (auto& [x, y, a] : {std::tuple{-19., 6., -26.}, {19., 6., 26.}, {0., -6., 0.}}) {
        Shape cup = smooth({{-6, 24, 1},
                            {-12, -6},
                            {-17, -24, 1},
                            {-7, -18},
                            {0, -28, 1},
                            {7, -18},
                            {17, -24, 1},
                            {12, -6},
                            {6, 24, 1}});
        // The green sheath at the foot joins the cup before the turn so that both lean together.
        // The turn is around zero and must come before the move.
        three += (lit(cup, "#2F5AD8", thin) + fill(smooth({{-11, -18}, {0, -21}, {11, -18}, {0, -10}}), "#8FB8FF") +
                  lit(lock(-4, 30, -10, 8, 9, 0, 0.4) | lock(4, 30, 10, 8, 9, 0, 0.4), green, thin))
                     .turned(a)
                     .moved(x, y);
    }
    return stem({{0, 20}, {0, 46}}) + leafAt(0, 44, -32, 34, 12) + leafAt(0, 44, 32, 34, 12) + three;
}
Drawing primrose() {
    return leaves() + bloom(notched(42, 36), 5, "#FFE98A") + fill(star(0, 0, 21, 9, 5), "#F59A2E") +
           heart(5, "#C9D86A");
}
Drawing eveningPrimrose() {
    return fill(disc(0, 0, 46), outwards({{0.5, "#BFD0FF", 0.5}, {1, "#BFD0FF", 0}})) +
           bloom(notched(42, 44), 4, "#F5E83A", 45) + stamens(4, 20, "#B8A01E") +
           lit(sign::moon().scaled(0.52), "#FFFDF2", thin);
}
Drawing rose() {
    const Ink ink = "#E0304E";
    Shape curl = smooth({{0, -17, 1}, {15, -8}, {14, 10}, {-4, 15}, {-16, 4}, {-12, -10}});
    // The inner ring is turned by 36, half of the 72 between five petals, and so covers the gaps
    // of the outer ring.
    return leaves() + bloom(roundPetal(44, 42), 5, dark(ink, 0.16)) + bloom(roundPetal(32, 33), 5, ink, 36) +
           lit(curl, bright(ink, 0.18), thin) +
           fill(ribbon({{9, -6}, {6, 7}, {-6, 7}, {-8, -3}, {0, -8}, {4, -1}, {-1, 2}}, 2.6), dark(ink, 0.5));
}
Drawing snowflower() {
    // A glow lies behind everything. The white ring is turned by 30, half of the 60 between six
    // petals, so its tips show between the blue ones.
    return fill(disc(0, 0, 46), outwards({{0.3, "#BFE6FF", 0.6}, {1, "#BFE6FF", 0}})) +
           bloom(pointed(45, 17), 6, "#DDF2FF") + bloom(pointed(29, 13), 6, "#FFFFFF", 30) +
           fill(sign::snow().scaled(0.7), "#7FBCE8");
}
}  // namespace

/// Each essence is the flower it was pressed from, and a drop of it.
void drawFlowerIcons(Album& album) {
    struct Flower {
        Drawing drawing;
        Ink drop;
    };
    // The place in this table is the icon's number: sunflower becomes essence-1 and snowflower
    // essence-34. Moving or inserting a row gives the rows behind it another name, so new flowers
    // belong at the end.
    const Flower flowers[] = {
        {sunflower(), yolk},           {dandelion(), "#F5E08A"},
        {valleyLily(), "#DFF0D0"},     {camellia(), "#F05A6A"},
        {iris(), "#A98AF5"},           {lotus(), "#F8A0C4"},
        {morningGlory(), "#7FA8FF"},   {clover(), "#8FE06A"},
        {bellflower(), "#8FA8FF"},     {hydrangea(), "#7FC0F5"},
        {violet(), "#9A70EE"},         {daisy(), "#FFF0B0"},
        {tulip(), "#FF7A6A"},          {reed(), "#E9CFA0"},
        {peony(), "#FFB0CC"},          {chrysanthemum(), "#FFBE5A"},
        {thistle(), "#C080E8"},        {magnolia(), "#FFD0E0"},
        {shepherdsPurse(), "#B8E08A"}, {plumBlossom(), "#F8A0B8"},
        {azalea(), "#F070B8"},         {balloonFlower(), "#8A94F5"},
        {narcissus(), "#FFB85A"},      {wisteria(), "#C9B0FF"},
        {carnation(), "#FF9ABA"},      {marigold(), "#FFA83E"},
        {forgetMeNot(), "#8FD0FF"},    {poppy(), "#F0604E"},
        {mossRose(), "#FF80C8"},       {gentian(), "#5F8AF0"},
        {primrose(), "#FFE98A"},       {eveningPrimrose(), "#F5EE6A"},
        {rose(), "#F04A68"},           {snowflower(), "#CFECFF"},
    };
    std::vector<Icon> icons;
    int number = 0;
    for (auto& [flower, ink] : flowers) {
        // The drop is moved to the lower right corner before it is used, since the dark border
        // below is grown from the same shape.
        Shape drop = smooth({{0, -15, 1}, {9, -1}, {9, 8}, {0, 14}, {-9, 8}, {-9, -1}}).moved(33, 31);
        // The flower shrinks slightly and gives way to the upper left. The dark border, 2.6 wide,
        // keeps the drop readable when its ink is close to the petals'.
        icons.push_back({"essence-" + std::to_string(++number),
                         flower.scaled(0.96).moved(-2, -2) + fill(drop.grown(2.6), night) + lit(drop, ink, thin) +
                             fill(oval(30, 31, 2, 4), "#FFFFFF"),
                         1});
    }
    // Stands outside the numbering, has no drop, and leaves the last value to Icon's default.
    icons.push_back(
        {"icon_chr_research", bloom(roundPetal(42, 33), 5, "#F58AB8") + stamens(8, 15, "#FFF0B8") + heart(7)});
    addIcons(album, icons);
}

}  // namespace art
