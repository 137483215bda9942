/*
 * Paints a prize wheel as separate sprites, so that the disc can turn while rim, pointer and stand
 * keep still. Each part is drawn around its own zero, and its frame is measured from there.
 * rouletteDisplay joins disc, rim and pointer into one still picture, with a gem over each number
 * disc and without the stand.
 */
#include "fairground.h"

namespace art {

using namespace town;

namespace {
constexpr int slots = 16;

/// It turns, so no light is painted on it. The numbers are written on the dark discs.
Drawing wheel() {
    const Ink inks[] = {fairRed, "#FFE9B8", fairBlue, "#FFC247"};
    Drawing all = fill(disc(0, 0, 362), gold);
    // The four inks go evenly into 16 slots, so slot 15 has ink 3 beside ink 0 and no neighbours
    // match. Shrinking each slice by 2 lets the gold disc show through as dividing lines.
    for (int i = 0; i < slots; i++)
        all += fill(slice(i, slots, 360).grown(-2), inks[i % 4]) +
               (fill(disc(0, -300, 45), gold) + fill(disc(0, -300, 41), fairDark) +
                fill(sparkle(0, -200, 20, 0.22) | disc(0, -150, 5), i % 2 ? Ink("#D8803A") : cream))
                   .turned(i * 360. / slots);
    return all;
}

Drawing rim() {
    Drawing all = fill(disc(0, 0, 360) - disc(10, 14, 356), night, 0.22) +
                  lit(hoop(0, 0, 404, 354), "#A82E44", middlePart) +
                  lit(hoop(0, 0, 408, 400) | hoop(0, 0, 360, 352), gold, thinPart);
    // The half step of 7.5 degrees keeps the top, where the pointer hangs, between two bulbs.
    for (int i = 0; i < 24; i++) all += bulb(0, -380, 10).turned(i * 15 + 7.5);
    return all + emblem(sparkle(0, 0, 19, 0.24), fairRed, 84);
}

/// It hangs on zero.
Drawing pointer() {
    const Shape drop = smooth({{0, 84, 1}, {-34, 8}, {0, -34}, {34, 8}});
    return fill(drop.moved(4, 6), night, 0.35) + lit(drop, brightGold, smallPart) +
           lit(drop.grown(-8), fairGreen, smallPart) + lit(disc(0, 0, 10), cream, thinPart);
}

Drawing stand() {
    return shadow(290) + lit(polygon({{-70, -200}, {70, -200}, {190, -30}, {-190, -30}}), timber, largePart) +
           lit(rectangle(-260, -44, 520, 44, {20, 20, 4, 4}), "#A82E44") + beam({-244, -42}, {244, -42}, 9, gold);
}
}  // namespace

Drawing town::rouletteDisplay() {
    Drawing prizes;
    // Scaling comes before moving, or the radius of 300 would grow to 450 and miss the discs.
    for (int i = 0; i < slots; i++)
        prizes += fill(sign::gem().scaled(1.5).moved(0, -300).turned(i * 360. / slots), "#9FE0FF");
    return wheel() + prizes + rim() + pointer().scaled(1.5).moved(0, -400);
}

void drawRoulette(Album& album) {
    album.add("roulette", {.name = "minigame/wheel", .drawing = wheel(), .frame = around(364)});
    album.add("roulette", {.name = "minigame/wheel-rim", .drawing = rim(), .frame = around(410)});
    album.add("roulette",
              {.name = "minigame/wheel-pointer", .drawing = pointer(), .frame = Box::sized(-45, -92, 90, 184)});
    album.add("roulette",
              {.name = "minigame/wheel-stand", .drawing = stand(), .frame = Box::sized(-310, -200, 620, 220)});
}

}  // namespace art
