#include "icon.h"

namespace art {

namespace {
const Ink brown = "#9A5636", iron = "#8FA3C8", mint = "#35BDAA", violet = "#8A63DE";

/// Every purse has its own coin: a colour and a mark.
Drawing coin(const Ink& ink, const Shape& mark) {
    return lit(disc(0, 0, 38), ink, middlePart) + fill(disc(0, 0, 29), dark(ink, 0.22)) +
           fill(disc(-1.6, -1.8, 28), blend(ink, "#FFF6DC", 0.22)) + fill(mark, "#FFF6E4");
}

Drawing strengthStone() {
    Shape stone = polygon({{-8, -40}, {22, -30}, {34, 2}, {18, 36}, {-18, 38}, {-36, 8}, {-30, -24}});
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
    return roll.turned(-28) + lit(disc(4, 8, 21), ribbonInk, middlePart) + fill(mark.moved(4, 8), cream);
}

Drawing ore() {
    return lit(smooth({{-40, 28, 1}, {-36, 0}, {-16, -14}, {2, 6}, {4, 30, 1}}), "#7C8CAF", middlePart) +
           lit(smooth({{-12, 34, 1}, {-8, -12}, {10, -32}, {34, -8}, {40, 34, 1}}), iron, {.shade = {8, 8}}) +
           fill(polygon({{2, -8}, {12, -14}, {16, -2}, {6, 4}}) | polygon({{20, 8}, {30, 6}, {28, 18}, {18, 18}}),
                "#FFD368") +
           fill(polygon({{-26, 6}, {-18, 4}, {-18, 14}}), "#FFD368");
}

Drawing crate() {
    Shape planks = rectangle(-30, -3, 60, 4) | rectangle(-30, -20, 60, 4) | rectangle(-30, 14, 60, 4);
    return lit(rectangle(-36, -32, 72, 66, 5), "#C77C48", {.shade = {8, 8}}) + fill(planks, "#8A4B32") +
           lit(polygon({{-34, 22}, {22, -32}, {36, -32}, {36, -22}, {-20, 34}, {-34, 34}}), brown, smallPart) +
           fill(edge(rectangle(-36, -32, 72, 66, 5), 7), brown);
}

/// A shard of something better: enough of them make the whole.
Drawing shard() {
    Shape piece = polygon({{-26, -34}, {14, -40}, {4, -18}, {22, -6}, {34, 22}, {6, 38}, {-4, 18}, {-28, 14}});
    return lit(piece, "#FFC247", {.shade = {8, 9}}) + fill(sparkle(-2, -4, 17, 0.22), "#FFF6D0");
}

Drawing food() {
    return lit(smooth({{-30, 10}, {-26, -24}, {2, -36}, {28, -20}, {26, 10}, {4, 24}, {-16, 22}}), "#C9713F",
               {.shade = {8, 9}}) +
           lit(ribbon({{14, 14}, {32, 32}}, 9) | disc(36, 28, 7) | disc(28, 37, 7), cream, {.shade = {2, 3}}) +
           fill(ribbon({{-16, -12}, {-6, -22}, {8, -25}}, 5), "#F0A873");
}

Drawing dew() {
    Shape drop = smooth({{0, -42, 1}, {22, -6}, {24, 20}, {0, 36}, {-24, 20}, {-22, -6}});
    return lit(drop, "#6BD0E8", {.shade = {8, 9}, .depth = 0.2}) + fill(lock(-12, 14, -8, -12, 9, -5), "#FFFFFF") +
           fill(sparkle(4, 12, 12, 0.24), "#EFFFFF");
}

Drawing ether() {
    return lit(rectangle(-8, -40, 16, 18, 4), gold, smallPart) +
           lit(smooth({{-10, -24, 1}, {10, -24, 1}, {30, 10}, {24, 34}, {0, 38}, {-24, 34}, {-30, 10}}), "#C9F2E4",
               middlePart) +
           fill(smooth({{-22, 14}, {-4, 6}, {12, 14}, {22, 10}, {18, 28}, {0, 32}, {-18, 28}}), mint) +
           fill(sparkle(0, 16, 13, 0.24), cream);
}

Drawing fairyDress() {
    Shape dress = smooth({{-12, -38, 1},
                          {0, -30},
                          {12, -38, 1},
                          {14, -8},
                          {36, 26},
                          {24, 30},
                          {14, 38},
                          {0, 30},
                          {-14, 38},
                          {-24, 30},
                          {-36, 26},
                          {-14, -8}});
    return lit(dress, mint, {.shade = {8, 8}}) + fill(dress & rectangle(-40, -12, 80, 8), "#FFE28A");
}

Drawing wheel() {
    Shape spokes;
    for (int i = 0; i < 4; i++) spokes |= rectangle(-30, -4, 60, 8).turned(i * 45 + 12);
    return lit(spokes, brown, smallPart) + lit(hoop(0, 0, 40, 28), "#C77C48", middlePart) +
           lit(disc(0, 0, 11), gold, smallPart);
}

Drawing helm() {
    Shape grips;
    for (int i = 0; i < 4; i++) grips |= rectangle(-43, -4.5, 86, 9, 4).turned(i * 45);
    return lit(grips, "#C77C48", smallPart) + lit(hoop(0, 0, 30, 19), gold, middlePart) +
           lit(disc(0, 0, 9), ember, smallPart);
}

Drawing spring() {
    Drawing coils;
    for (int i = 0; i < 4; i++) coils += lit(ribbon({{-22, -16 + i * 12.}, {22, -24 + i * 12.}}, 8), iron, smallPart);
    return lit(rectangle(-30, -42, 60, 13, 5), gold, smallPart) + coils +
           lit(rectangle(-30, 26, 60, 13, 5), gold, smallPart);
}

Drawing rocket() {
    Drawing flame = fill(lock(0, 18, 0, 48, 26), "#FF9A3C") + fill(lock(0, 18, 0, 36, 14), "#FFF1B0");
    Drawing body =
        lit(polygon({{-26, 22}, {-12, -6}, {-12, 20}}) | polygon({{26, 22}, {12, -6}, {12, 20}}), ember, smallPart) +
        lit(smooth({{-14, 20, 1}, {-17, -12}, {0, -44, 1}, {17, -12}, {14, 20, 1}}), "#DCE4F6", {.shade = {7, 4}}) +
        lit(disc(0, -10, 7), "#4FA9EE", smallPart);
    return (flame + body).turned(35);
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
    return lit(bob, brunette, {.shade = {7, 8}}) + lit(lock(-6, -34, -24, 14, 26, 6), light, smallPart) +
           lit(lock(-4, -36, 26, 12, 28, -8), light, smallPart) + lit(lock(-4, -36, 2, 10, 20, 0), light, smallPart);
}

Drawing mask() {
    Shape face = smooth(
        {{-40, -20}, {-18, -24}, {0, -16}, {18, -24}, {40, -20}, {36, 8}, {16, 20}, {0, 8}, {-16, 20}, {-36, 8}});
    return lit(face - (oval(-19, -3, 10, 6) | oval(19, -3, 10, 6)), violet, {.shade = {5, 7}}) +
           lit(lock(26, -18, 42, -46, 15, 4), ember, smallPart) + fill(sparkle(0, -8, 8, 0.24), "#FFE28A");
}
}  // namespace

void drawTradeIcons(Album& album) {
    Shape bolt = polygon({{4, -15}, {-9, 3}, {-1, 3}, {-4, 14}, {10, -4}, {2, -4}});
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
        {"strength-stone", strengthStone()},
        {"breakthrough-scroll",
         sealed(ember, polygon({{0, -13}, {12, 1}, {5, 1}, {5, 12}, {-5, 12}, {-5, 1}, {-12, 1}}))},
        {"rapid-scroll", sealed("#4FA9EE", bolt)},
        {"summon-scroll", sealed(violet, sparkle(0, 0, 16, 0.24))},
        {"material", ore()},
        {"trade", crate()},
        {"piece", shard()},
        {"fairy-dress", fairyDress()},
        {"ether", ether()},
        {"dew", dew()},
        {"handle", helm()},
        {"wheel", wheel()},
        {"spring", spring()},
        {"booster", rocket()},
        {"hair", hair()},
        {"mask", mask()},
    };
    addIcons(album, icons, false);
}

}  // namespace art
