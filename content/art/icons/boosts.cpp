/*
 * Draws icons for hired helpers and passing boosts, and enters them in the album by name. Three
 * clockwork figures share one body and differ in their tin and their tool. Two gust icons and
 * three flames likewise come from one function each, steered by its arguments. The remaining
 * boosts have a helper of their own. Sums run from back to front, so moving a term changes what is
 * hidden.
 */
#include "kinds.h"

namespace art {

namespace {
// The winding key comes first and ends 3 units inside the body, which covers its end. Legs and
// right arm are darkened and lie behind the body; the left arm and the head are brightened and lie
// in front. The shades derive from the one tin ink, so a new figure needs no more than that. The
// tool is added last and moved to (29, 2), which brings a grip drawn around y 14 to 24 to the end
// of the right arm at (26, 17).
Drawing clockwork(const Ink& tin, const Drawing& tool) {
    const Ink visor = "#1D1638";
    return lit(hoop(-33, 3, 7, 3) | hoop(-33, 15, 7, 3) | rectangle(-30, 7, 16, 4), gold, fine) +
           lit(rectangle(-14, 28, 12, 14, {3, 3, 4, 4}) | rectangle(2, 28, 12, 14, {3, 3, 4, 4}), dark(tin, 0.3),
               fine) +
           lit(ribbon({{12, 8}, {20, 17}, {26, 17}}, 6.4), dark(tin, 0.2), fine) +
           lit(rectangle(-17, 0, 34, 30, 9), tin, smallPart) + fill(star(2, 14, 8.6, 6.4, 8), brightGold) +
           fill(disc(2, 14, 3), dark(tin, 0.4)) +
           lit(ribbon({{-15, 7}, {-20, 16}, {-18, 24}}, 6.4), bright(tin, 0.3), fine) +
           lit(rectangle(-25, -24, 46, 12, 3) | rectangle(-3.4, -41, 2.8, 8), gold, fine) +
           lit(rectangle(-22, -35, 40, 34, 13), bright(tin, 0.3), smallPart) +
           fill(rectangle(-16, -28, 29, 21, 8), cream) +
           fill(oval(-8, -19, 2.9, 3.9) | oval(6, -19, 2.9, 3.9) | ribbon({{-4, -13}, {-1, -11.2}, {2, -13}}, 1.5),
                visor) +
           fill(disc(-8.8, -20.6, 1.1) | disc(5.2, -20.6, 1.1), "#FFFFFF") +
           fill(oval(-11.6, -13, 2.6, 1.7) | oval(9, -13, 2.6, 1.7), "#F58A6B") + lit(disc(-2, -42, 4.2), ember, fine) +
           tool.moved(29, 2);
}

// The grip lies below the origin, at y 14 to 24, to meet the hand once clockwork has moved it.
Drawing cogSword() {
    return lit(polygon({{-4, 12}, {-4, -30}, {0, -38}, {4, -30}, {4, 12}}), steel, {.shade = {4, 0}}) +
           lit(rectangle(-10, 10, 20, 5, 2), gold, fine) + lit(rectangle(-2.4, 14, 4.8, 10, 2), leather, fine);
}
Drawing cogHammer() {
    return lit(rectangle(-2.6, -18, 5.2, 42, 2), leather, fine) +
           lit(rectangle(-14, -32, 28, 18, 4), "#8FA3C8", smallPart);
}
Drawing cogPurse() {
    return lit(smooth({{-5, -12, 1}, {5, -12, 1}, {16, 8}, {8, 20}, {-8, 20}, {-16, 8}}), "#9A5636", fine) +
           lit(rectangle(-8, -15, 16, 6, 3), gold, fine) + fill(disc(0, 6, 6), brightGold);
}

// Two wedges cut the ring open on opposite sides, and an arrowhead sits at each gap. The second
// wedge and head are the first with every sign flipped, so both arrows run round the same way. The
// wedges reach out to x 60, past the ring's radius of 43, or the cut would not go through.
Drawing restlessSword() {
    Shape ring = hoop(0, 0, 43, 36) - polygon({{0, 0}, {60, -22}, {60, 4}}) - polygon({{0, 0}, {-60, 22}, {-60, -4}});
    Shape heads = polygon({{33, -18}, {50, -12}, {37, 2}}) | polygon({{-33, 18}, {-50, 12}, {-37, -2}});
    return lit(ring | heads, "#FF9A4A", fine) + lit(sign::sword().scaled(1.6), "#EAF2FC", fine);
}
// The tabs start at x -33, 5 beyond the cover's edge, and end before the page at -18.
Drawing notebook() {
    return lit(rectangle(-28, -34, 56, 70, 6), "#3F8A6A", middlePart) + fill(rectangle(-18, -28, 42, 58, 3), cream) +
           lit(rectangle(-33, -24, 12, 5, 2) | rectangle(-33, -6, 12, 5, 2) | rectangle(-33, 12, 12, 5, 2), gold,
               fine) +
           fill(sign::up().scaled(0.95).moved(3, 1), "#3FB07A");
}
Drawing brightEyes() {
    return fill(star(0, 0, 47, 34, 12), outwards({{0.3, "#FFF0B0", 0.9}, {1, "#FFD368", 0.75}})) +
           lit(smooth({{-40, 0, 1}, {-18, -23}, {18, -23}, {40, 0, 1}, {18, 23}, {-18, 23}}), "#FFFDF2", smallPart) +
           lit(disc(0, 0, 17), "#4FA9EE", smallPart) + fill(disc(0, 0, 8), "#131C42") +
           fill(sparkle(6, -7, 9, 0.24), "#FFFFFF");
}
// The streaks stay outside the brackets, so they remain level while the glass is tilted. The glass
// is turned before it is moved; the other way round it would swing about the icon's middle and end
// up elsewhere.
Drawing quickGlass() {
    return fill(ribbon({{-46, -16}, {-26, -16}}, 4.4) | ribbon({{-42, 0}, {-24, 0}}, 4.4) |
                    ribbon({{-46, 16}, {-26, 16}}, 4.4),
                "#9FD8FF") +
           (lit(smooth({{-18, -28, 1},
                        {18, -28, 1},
                        {15, -10},
                        {3.4, 0},
                        {15, 10},
                        {18, 28, 1},
                        {-18, 28, 1},
                        {-15, 10},
                        {-3.4, 0},
                        {-15, -10}}),
                "#D8E8F4", smallPart) +
            fill(polygon({{-11, -16}, {11, -16}, {0, -3}}) | polygon({{-14, 25}, {0, 10}, {14, 25}}), "#4FA9EE") +
            lit(rectangle(-25, -39, 50, 12, 5), "#3F6AC8", fine) + lit(rectangle(-25, 27, 50, 12, 5), "#3F6AC8", fine))
               .turned(16)
               .moved(9, 0);
}
// The second hand is the mirror image of the first: x scale, turn and x position all change sign
// together. Joined into one shape, the hands are lit as one.
Drawing shinyHands() {
    return lit(disc(0, -19, 21), gold, smallPart) + fill(sparkle(0, -19, 14, 0.24), "#FFF6D0") +
           lit(sign::hand().scaled(1.25).turned(-58).moved(-16, 22) |
                   sign::hand().scaled(-1.25, 1.25).turned(58).moved(16, 22),
               "#FFD3A8", smallPart) +
           fill(sparkle(33, -34, 9, 0.22) | sparkle(-33, -30, 7, 0.22), "#FFF0B0");
}
// The mark is drawn after the gusts and covers them at the lower right.
Drawing wind(const Ink& ink, const Shape& mark, const Ink& markInk) {
    Shape gusts = ribbon({{-42, -12}, {10, -12}, {27, -20}, {20, -36}, {5, -31}}, 7.4) |
                  ribbon({{-34, 6}, {22, 6}, {42, 0}, {40, -13}}, 7.4) |
                  ribbon({{-40, 23}, {4, 23}, {20, 31}, {12, 42}, {0, 38}}, 7.4);
    return lit(gusts, ink, fine) + lit(mark.scaled(0.9).moved(26, 25), markInk, fine);
}
// force runs from 1 to 3. From 2 on, two darker side flames are added behind the main one, and
// exactly 3 also gets the raised sign, so a 4 would have the side flames without it.
Drawing runaway(int force, const Ink& ink) {
    Shape flame =
        smooth({{4, -42, 1}, {12, -22}, {28, -2}, {24, 28}, {0, 38}, {-24, 28}, {-29, 4}, {-15, -8}, {-11, -24}});
    // The glow fades to the same ink at zero strength, so it takes on no other tint towards its
    // edge.
    Drawing fire = fill(disc(0, 4, 46), outwards({{0.3, ink, 0.6}, {1, ink, 0}}));
    if (force > 1)
        fire += lit(lock(-16, 30, -35, -22, 26, -8, 0.35) | lock(16, 30, 37, -20, 26, 8, 0.35), dark(ink, 0.2), fine);
    // The choice at the end needs its brackets, since plus binds tighter than the question mark.
    // The empty Drawing adds nothing and gives both branches a value to return.
    return fire + lit(flame, ink, smallPart) +
           fill(smooth({{2, -14, 1}, {16, 10}, {12, 29}, {-2, 33}, {-16, 26}, {-13, 8}}), bright(ink, 0.6)) +
           fill(sign::bolt().scaled(0.92).moved(0, 13), "#2E2060") + (force == 3 ? raised() : Drawing{});
}
}  // namespace

/// Clockwork people and other help that is hired for a while.
void drawBoostIcons(Album& album) {
    // The names are what the icons are filed under in the album, so they have to stay distinct.
    // The three runaway rows leave out the last value that the others set to 1.
    addIcons(album, {
                        {"automata-sword", clockwork("#6FA8C8", cogSword()), 1},
                        {"automata-hammer", clockwork("#C9804E", cogHammer()), 1},
                        {"automata-purse", clockwork("#8FB85A", cogPurse()), 1},
                        {"boost-attack", restlessSword(), 1},
                        {"boost-level", notebook(), 1},
                        {"boost-critical", brightEyes(), 1},
                        {"boost-time", quickGlass(), 1},
                        {"boost-gold", shinyHands(), 1},
                        {"boost-damage", wind("#7FE0C8", sign::fist(), "#F0803A"), 1},
                        {"boost-speed", wind("#FFB0D0", sign::note(), "#FFE28A"), 1},
                        {"runaway-short", runaway(1, "#5FC0FF")},
                        {"runaway-long", runaway(2, "#A067EE")},
                        {"runaway-stronger", runaway(3, "#F0603A")},
                    });
}

}  // namespace art
