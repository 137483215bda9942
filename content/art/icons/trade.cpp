/*
 * Draws the icons of trade: coins, scrolls, a few goods and the staples of four kingdoms. Small
 * functions in the unnamed namespace each return a Drawing around zero, some of them taking a
 * colour or a mark so that one design serves several icons. drawTradeIcons calls them and hands
 * the results to the album, the single icons through addIcons and the staples straight to the page
 * "trade-goods".
 */
#include "kinds.h"

namespace art {

namespace {
const Ink brown = "#9A5636", iron = "#8FA3C8", mint = "#35BDAA", violet = "#8A63DE";

/// Every purse has its own coin: a colour and a mark.
Drawing coin(const Ink& ink, const Shape& mark) {
    // The lighter disc is shifted by about 2.4 to the upper left. It therefore ends some 3.4 short
    // of the dark one on the lower right, where a dark crescent remains and makes the middle look
    // sunken.
    return lit(disc(0, 0, 38), ink, middlePart) + fill(disc(0, 0, 29), dark(ink, 0.22)) +
           fill(disc(-1.6, -1.8, 28), blend(ink, "#FFF6DC", 0.22)) + fill(mark, "#FFF6E4");
}

Drawing strengthStone() {
    Shape stone = polygon({{-8, -40}, {22, -30}, {34, 2}, {18, 36}, {-18, 38}, {-36, 8}, {-30, -24}});
    // The facets do the shading here, so the stone itself gets none. They reuse corners of its
    // outline, such as (22, -30) and (34, 2); move a corner in one and it has to move in the
    // others.
    return lit(stone, "#4C9BD8", {.shade = none}) +
           fill(polygon({{-8, -40}, {22, -30}, {6, -10}, {-16, -12}}), "#BFE6FF") +
           fill(polygon({{-30, -24}, {-8, -40}, {-16, -12}, {-36, 8}}), "#7CC2EE") +
           fill(polygon({{6, -10}, {22, -30}, {34, 2}, {18, 36}, {8, 12}}), "#2A6BAA") +
           fill(polygon({{0, -14}, {16, 4}, {7, 4}, {7, 20}, {-7, 20}, {-7, 4}, {-16, 4}}).moved(-2, 2), cream);
}

/// A scroll with a seal that tells what it is for.
Drawing sealed(const Ink& ribbonInk, const Shape& mark) {
    Drawing roll = lit(rectangle(-36, -15, 72, 30, 8), cream, middlePart) +
                   lit(rectangle(-42, -18, 11, 36, 5), gold, smallPart) +
                   lit(rectangle(31, -18, 11, 36, 5), gold, smallPart);
    // Only the roll is turned, before the seal is added, so the mark stays upright. The mark is
    // moved along with the seal to (4, 8) and must therefore be drawn around zero.
    return roll.turned(-28) + lit(disc(4, 8, 21), ribbonInk, middlePart) + fill(mark.moved(4, 8), cream);
}

Drawing crate() {
    Shape planks = rectangle(-30, -3, 60, 4) | rectangle(-30, -20, 60, 4) | rectangle(-30, 14, 60, 4);
    // The frame comes last and lies over the planks and the ends of the slanting board.
    return lit(rectangle(-36, -32, 72, 66, 5), "#C77C48", {.shade = {8, 8}}) + fill(planks, "#8A4B32") +
           lit(polygon({{-34, 22}, {22, -32}, {36, -32}, {36, -22}, {-20, 34}, {-34, 34}}), brown, smallPart) +
           fill(edge(rectangle(-36, -32, 72, 66, 5), 7), brown);
}

Drawing food() {
    // The bone is one joined shape before it is lit, so shade and rim follow its whole outline
    // instead of drawing lines where shaft and knobs meet.
    return lit(smooth({{-30, 10}, {-26, -24}, {2, -36}, {28, -20}, {26, 10}, {4, 24}, {-16, 22}}), "#C9713F",
               {.shade = {8, 9}}) +
           lit(ribbon({{14, 14}, {32, 32}}, 9) | disc(36, 28, 7) | disc(28, 37, 7), cream, {.shade = {2, 3}}) +
           fill(ribbon({{-16, -12}, {-6, -22}, {8, -25}}, 5), "#F0A873");
}

Drawing hair() {
    const Ink brunette = "#8A4A6E", light = "#B0628E";
    Shape bob = smooth({{-34, 38, 1},
                        {-44, 0},
                        {-30, -34},
                        {2, -44},
                        {34, -32},
                        {44, 2},
                        {34, 38, 1},
                        {14, 36, 1},
                        {22, 4},
                        {-20, 4},
                        {-14, 36, 1}});
    // The three locks start close together at the parting; the middle one is laid last and covers
    // the place where the outer two begin.
    return lit(bob, brunette, {.shade = {7, 8}}) + lit(lock(-6, -34, -24, 14, 26, 6), light, smallPart) +
           lit(lock(-4, -36, 26, 12, 28, -8), light, smallPart) + lit(lock(-4, -36, 2, 10, 20, 0), light, smallPart);
}

Drawing mask() {
    Shape face = smooth(
        {{-40, -20}, {-18, -24}, {0, -16}, {18, -24}, {40, -20}, {36, 8}, {16, 20}, {0, 8}, {-16, 20}, {-36, 8}});
    // The eye holes are taken out of the shape before it is lit. They stay open to whatever lies
    // behind, and their edges get shade and rim like the outer edge.
    return lit(face - (oval(-19, -3, 10, 6) | oval(19, -3, 10, 6)), violet, {.shade = {5, 7}}) +
           lit(lock(26, -18, 42, -46, 15, 4), ember, smallPart) + fill(sparkle(0, -8, 8, 0.24), "#FFE28A");
}

// The plain goods that towns sell beside their specialty, in the colour of their kingdom.
Drawing grain(const Ink& ink) {
    const Ink sack = "#D9B27C";
    // The heap lies behind the sack, and the rolled hem covers the line where the two meet. The
    // kingdom's colour appears only on the round patch.
    return lit(oval(0, -26, 22, 11), "#FFE28A", smallPart) +
           lit(smooth({{-22, -22, 1}, {-34, 10}, {-30, 38, 1}, {30, 38, 1}, {34, 10}, {22, -22, 1}}), sack,
               {.shade = {8, 8}}) +
           lit(rectangle(-28, -26, 56, 13, 6), bright(sack, 0.35), smallPart) + lit(disc(0, 14, 13), ink, smallPart);
}

Drawing cloth(const Ink& ink) {
    // The loose end lies below the roll, which overlaps it down to 8. Everything is put together
    // level and turned as a whole, so the parts keep their places and the shade turns with them.
    const Drawing bolt = lit(rectangle(-30, 0, 56, 34, 3), dark(ink, 0.15), smallPart) +
                         fill(rectangle(-30, 22, 56, 5), cream) +
                         lit(rectangle(-38, -26, 72, 34, 14), ink, middlePart) +
                         fill(oval(28, -9, 11, 17), bright(ink)) + fill(oval(28, -9, 4, 7), dark(ink, 0.5));
    return bolt.turned(-14);
}

Drawing timber(const Ink& ink) {
    auto log = [](double x, double y) {
        return lit(disc(x, y, 20), "#9A5636", smallPart) + fill(disc(x - 1, y - 1, 15), "#F0C48A") +
               fill(hoop(x - 1, y - 1, 9, 6), "#C98A52");
    };
    // With a radius of 20 the two lower logs, 40 apart, just touch. The upper one is about 39.4
    // from each of them and overlaps them a little, so it is laid after them. The beam hides their
    // lowest edge.
    return log(-20, 16) + log(20, 16) + log(0, -18) + lit(rectangle(-42, 30, 84, 10, 4), ink, smallPart);
}
}  // namespace

void drawTradeIcons(Album& album) {
    // The marks stay within the inner disc of the coin, which has a radius of 28: the farthest
    // corner of the house is 20 from the middle.
    Shape house = polygon({{-18, 0}, {0, -18}, {18, 0}}) | rectangle(-12, -1, 24, 17);
    Shape swords = ribbon({{-14, -14}, {14, 14}}, 6) | ribbon({{14, -14}, {-14, 14}}, 6);
    Shape flag = rectangle(-11, -19, 5, 38, 2) | polygon({{-6, -18}, {18, -9}, {-6, 2}});
    Shape horns = disc(0, 4, 12) | lock(-8, 0, -20, -20, 12, -5) | lock(8, 0, 20, -20, 12, 5);
    const std::vector<Icon> icons = {
        {"coin-town", coin("#7FC07A", house)},
        {"coin-arena", coin("#E0705C", swords)},
        {"coin-occupation", coin("#5FA5E0", flag)},
        {"coin-soldier", coin("#9B78DC", horns)},
        {"food", food()},
        {"name_reinforcementstone", strengthStone()},
        {"default_breakthroughscroll", sealed(ember, sign::up().scaled(0.8))},
        {"name_rapidbattlescroll", sealed("#4FA9EE", sign::bolt().scaled(0.85))},
        {"default_tradeitem", crate()},
        {"icon_default_head", hair()},
        {"icon_default_face", mask()},
    };
    addIcons(album, icons);
    // The place in this list becomes the number in the name, so the first colour gives
    // "icon/good-grain-1". Changing the order gives the names other colours.
    const Ink kingdoms[] = {"#EE5A3A", "#F0709E", "#4E9A62", "#8A63DE"};
    for (int i = 0; i < 4; i++) {
        const Icon staples[] = {
            {"grain", grain(kingdoms[i])}, {"cloth", cloth(kingdoms[i])}, {"timber", timber(kingdoms[i])}};
        // The fixed frame gives these goods one common size whatever each of them paints: at a
        // sharpness of 1 the sprite counts as 96 by 96 points, and its left and top tell where the
        // paint begins.
        for (const Icon& good : staples)
            album.add("trade-goods", {.name = "icon/good-" + good.name + "-" + std::to_string(i + 1),
                                      .drawing = good.drawing,
                                      .sharp = good.sharp,
                                      .frame = Box::sized(-48, -48, 96, 96)});
    }
}

}  // namespace art
