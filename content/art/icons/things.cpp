/*
 * Draws the single icons that belong to no family, such as coin, ruby, scroll, heart and lion.
 * Small functions build the larger drawings by painting layers from back to front, and
 * drawThingIcons lists them under their names. Some drawings serve two names. One icon is read
 * back from the album and stored again under a second name, so the main list has to be added
 * first.
 */
#include "kinds.h"

namespace art {

namespace {
const Ink brown = "#9A5636";

Drawing potion() { return flask(ember) + fill(disc(-8, 18, 4) | disc(6, 24, 3), "#FFC09A"); }

Drawing coin() {
    // The bright disc is smaller than the dark one and shifted up and to the left, so a dark
    // crescent stays at the lower right and makes the face look sunken.
    return lit(disc(0, 0, 38), gold, middlePart) + fill(disc(0, 0, 29), "#DB982C") +
           fill(disc(-1.6, -1.8, 28), brightGold) + fill(sparkle(0, 0, 21, 0.24), "#FFF6D0");
}

Drawing ruby() {
    Shape stone = polygon({{-20, -32}, {20, -32}, {40, -8}, {0, 38}, {-40, -8}});
    // The facets share their corners, so moving one point means moving it in each polygon that
    // uses it. The triangle in the middle has no facet of its own: the base colour shows there.
    // Taking a shifted copy from the stone leaves the thin light rim at the upper left.
    return fill(stone, "#E8355E") + fill(polygon({{-20, -32}, {20, -32}, {14, -8}, {-14, -8}}), "#FF8FA6") +
           fill(polygon({{-20, -32}, {-14, -8}, {-40, -8}}), "#FFB9C4") +
           fill(polygon({{20, -32}, {40, -8}, {14, -8}}), "#D12A56") +
           fill(polygon({{-40, -8}, {-14, -8}, {0, 38}}), "#F45578") +
           fill(polygon({{40, -8}, {14, -8}, {0, 38}}), "#A51C4A") + fill(stone - stone.moved(2.4, 2.8), "#FFE4DA");
}

Drawing entryTicket() {
    Shape paper = rectangle(-42, -24, 84, 48, 7) - (disc(-42, 0, 9) | disc(42, 0, 9));
    // A smaller rectangle taken from a larger one leaves a frame 2.6 thick: -30 to -27.4 across,
    // -17 to -14.4 down.
    Shape line = rectangle(-30, -17, 60, 34, 4) - rectangle(-27.4, -14.4, 54.8, 28.8, 3);
    return (lit(paper, "#FFDE9C", {.shade = {4, 6}}) + fill(line | sparkle(0, 0, 15, 0.26), ember)).turned(-14);
}

Drawing magicStone() { return crystal("#8A63DE") + fill(sparkle(-1, -1, 17, 0.24), "#E4FFF4"); }

Drawing cards() {
    Drawing back = lit(rectangle(-24, -34, 48, 68, 7), "#4B3A8C", middlePart);
    Shape ghost = smooth({{-13, 18},
                          {-14, -4},
                          {-16, -18, 1},
                          {-7, -11},
                          {7, -11},
                          {16, -18, 1},
                          {14, -4},
                          {13, 18},
                          {6, 13},
                          {0, 18},
                          {-6, 13}});
    Drawing front = lit(rectangle(-25, -35, 50, 70, 7), cream, middlePart) +
                    fill(rectangle(-19, -29, 38, 58, 4), "#5A3AA0") + fill(ghost, "#FFB35C") +
                    fill(disc(-5, 0, 3) | disc(6, 0, 3), "#3A1E5E");
    // Each card is moved first and turned afterwards, so it swings around the common middle and
    // the two spread like a hand of cards.
    return back.moved(-8, 0).turned(-12) + front.moved(8, 2).turned(8);
}

Drawing scroll() {
    Shape lines = rectangle(-16, -18, 32, 5, 2) | rectangle(-16, -7, 32, 5, 2) | rectangle(-16, 4, 20, 5, 2);
    // The rollers are painted after the sheet and cover its upper and lower ends, so the paper
    // seems to wind around them.
    return lit(rectangle(-26, -34, 52, 66, 5), cream, middlePart) +
           lit(rectangle(-34, -42, 68, 14, 7), gold, smallPart) + lit(rectangle(-34, 26, 68, 14, 7), gold, smallPart) +
           fill(lines, "#A57C5A");
}

Drawing heart() {
    return lit(smooth({{0, 34, 1}, {-36, 2}, {-34, -26}, {-14, -32}, {0, -18, 1}, {14, -32}, {34, -26}, {36, 2}}),
               "#FF6F8E", {.shade = {6, 7}});
}

Drawing arm() {
    return lit(smooth({{-34, 26},
                       {-30, -2},
                       {-22, -32},
                       {-4, -38},
                       {4, -28},
                       {-8, -18},
                       {-8, -2},
                       {10, -8},
                       {32, 4},
                       {34, 24},
                       {10, 36}}),
               "#FFB98A", {.shade = {5, 7}});
}

Drawing lion() {
    Shape mane = disc(0, 0, 28);
    // Twelve locks, 30 degrees apart, close the circle. They begin 18 from the middle, well inside
    // the disc of 28, so no gap opens at their roots.
    for (int i = 0; i < 12; i++) mane |= lock(18, 0, 46, 0, 19, 3, 0.55).turned(i * 30);
    Shape brow = rectangle(-7.5, -3, 15, 6, 3);
    return lit(mane, "#7E1F2E", {.shade = {4, 5}}) +
           lit(smooth({{-22, -16}, {0, -22}, {22, -16}, {24, 6}, {12, 24}, {-12, 24}, {-24, 6}}), "#FFC56B",
               middlePart) +
           fill(brow.turned(20).moved(-12, -6) | brow.turned(-20).moved(12, -6), "#7E1F2E") +
           fill(oval(-10, 0, 3.4, 4.4) | oval(10, 0, 3.4, 4.4), "#2A1230") + fill(oval(0, 13, 13, 9.5), "#FFEBC4") +
           fill(smooth({{-6, 5}, {0, 3}, {6, 5}, {0, 11}}) |
                    ribbon({{-7, 15}, {-4, 16.8}, {0, 14}, {4, 16.8}, {7, 15}}, 2.4) | ribbon({{0, 10}, {0, 14}}, 2.4),
                "#5A1E2E");
}
}  // namespace

void drawThingIcons(Album& album) {
    // The names are what the album is asked for, as with icon/power below, so keep their spelling
    // exactly, odd ones included. The third value, where given, is the icon's sharp.
    const std::vector<Icon> icons = {
        {"potion", potion()},
        {"gold", coin()},
        {"ruby", ruby()},
        {"ticket", entryTicket()},
        {"stone", magicStone()},
        {"defalut_demonsolidercard", cards()},
        {"rare_00", magicStone()},
        {"name_potionitem", potion()},
        {"scroll", scroll()},
        {"heart", heart()},
        {"power",
         lit(polygon({{8, -44}, {-26, 6}, {-4, 6}, {-12, 42}, {28, -12}, {4, -12}}), "#FFC94F", {.shade = {5, 3}})},
        {"arm", arm()},
        {"lion", lion(), 1.4375},
        {"wing", lit(lock(10, 26, -34, -30, 40, 12), "#A9F3E4", smallPart) +
                     lit(lock(14, 26, 26, -36, 34, -6), "#7FDCD6", smallPart)},
    };
    addIcons(album, icons);
    // This reads the power icon back from the album, so it must come after the call above, which
    // puts it there.
    addIcons(album, {{"icon_combat_power", album.drawing("ui", "icon/power")},
                     {"icon_heart", heart(), 3}});  // it fills the middle of the screen
}

}  // namespace art
