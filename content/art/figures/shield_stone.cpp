/*
 * Draws the shield stone: a large crystal between two smaller ones on a pedestal, with a glow
 * behind and three shards kept hidden until it breaks. The crystals and shards come from one
 * outline scaled by its arguments, so they look like one mineral. Two clips drive it, a looping
 * sway for the night and a break that trembles, swaps the whole stone for the shards and puts out
 * the light. Those swaps work through slot names, which must match the part names.
 */
#include "body.h"
#include "moves.h"

namespace art {

namespace {
const Ink violet = "#8A5FF0", granite = "#7A80A8";

// Half the base width is given as wide, and the tip leans left of the middle. With 0, 0, 46, 190
// the base runs from -46 to 46, the tip is at (-9.2, -190) and the left shoulder at (-55.2,
// -117.8).
Shape crystal(double x, double bottom, double wide, double high) {
    return polygon({{x - wide, bottom},
                    {x - wide * 1.2, bottom - high * 0.62},
                    {x - wide * 0.2, bottom - high},
                    {x + wide * 1.1, bottom - high * 0.56},
                    {x + wide, bottom}});
}
// The pale face repeats the tip, left shoulder and base corner of crystal, so its edge lies on the
// outline. Change those factors in both places.
Drawing facets(double x, double bottom, double wide, double high, const Ink& ink) {
    return lit(crystal(x, bottom, wide, high), ink, {.shade = {9, 9}}) +
           fill(polygon({{x - wide * 0.2, bottom - high},
                         {x + wide * 0.25, bottom - high * 0.5},
                         {x - wide * 0.1, bottom},
                         {x - wide, bottom},
                         {x - wide * 1.2, bottom - high * 0.62}}),
                blend(ink, "#E9D8FF", 0.45), 0.6) +
           fill(ribbon({{x - wide * 0.9, bottom - high * 0.5}, {x - wide * 0.5, bottom - high * 0.78}}, 5), "#FFFFFF",
                0.9);
}
Drawing pedestal() {
    return lit(polygon({{-104, 0}, {-88, -36}, {88, -36}, {104, 0}}), granite, {.shade = {13, 7}}) +
           lit(rectangle(-78, -58, 156, 26, 6), blend(granite, "#FFFFFF", 0.15), middlePart) +
           fill(ribbon({{-60, -18}, {0, -13}, {60, -18}}, 5), gold) + lit(star(0, -44, 17, 8, 8), gold, smallPart);
}
}  // namespace

/// What the night wants. While it shines, the road is safe.
void drawShieldStone(Album& album) {
    Puppet stone{.name = "shield-stone", .page = "special", .size = 1.2, .sharp = 1.3};
    // The shards hang from the root and not from the stone, so the trembling does not carry them
    // along.
    stone.bones = {{"root"},
                   {"glow", "root", 0, -150},
                   {"stone", "root", 0, -56},
                   {"left", "root", -52, -62},
                   {"right", "root", 54, -62},
                   {"shard1", "root", -26, -190},
                   {"shard2", "root", 34, -170},
                   {"shard3", "root", 4, -120}};
    // The pedestal comes last to cover the foot of the stone, which stands at -56, just below the
    // slab's top at -58. The shards start switched off by the final false.
    stone.parts = {
        groundShadow(112),
        {"glow", "glow", fill(disc(0, 0, 170), outwards({{0, "#D9BFFF", 0.9}, {0.5, violet, 0.35}, {1, violet, 0}})),
         "", true, 4},
        {"left", "left", facets(0, 8, 24, 84, dark(violet, 0.1))},
        {"right", "right", facets(0, 8, 22, 70, "#5FB8F5")},
        {"stone", "stone", facets(0, 0, 46, 190, violet) + fill(sparkle(0, -84, 26, 0.22), "#FFFDF0")},
        {"shard1", "shard1", facets(0, 30, 26, 62, violet), "", false},
        {"shard2", "shard2", facets(0, 26, 24, 54, violet), "", false},
        {"shard3", "shard3", facets(0, 34, 30, 70, violet), "", false},
        {"pedestal", "root", pedestal()}};
    // The sways take the clip's own length as their period, so the end meets the start when it
    // repeats. The differing last arguments keep the crystals from moving in step.
    Clip night{.name = "magic_stone_night", .length = 2.4};
    night.tracks = {sway(stone, "stone", 2.4, {.y = 5}), sway(stone, "left", 2.4, {.turn = 2, .y = 3}, 0.2),
                    sway(stone, "right", 2.4, {.turn = -2, .y = 3}, 0.4),
                    sway(stone, "glow", 2.4, {.wide = 1.12, .high = 1.12})};
    // It trembles, bursts, and the light goes out.
    Clip broken{.name = "magic_stone_night_break", .length = 1.5};
    Track trembling{"stone", {{0}}};
    // Eight keys from 0.05 to 0.4 seconds: odd ones turn 4 and shift 5, even ones do the opposite.
    // There is no key back to rest, as the stone vanishes at 0.46.
    for (int i = 1; i < 9; i++) trembling.keys.push_back({i * 0.05, i % 2 ? 4. : -4., i % 2 ? 5. : -5.});
    broken.tracks = {
        trembling,
        {"glow", {{0}, slowEnd({0.44, 0, 0, 0, 1.5, 1.5}), {0.52, 0, 0, 0, 2, 2}, {0.9, 0, 0, 0, 0.1, 0.1}}},
        {"shard1",
         {{0.44},
          slowEnd({0.7, -120, -110, -90}),
          slowStart({0.8, -160, -126, -80}),
          {1.15, -250, -160, 180},
          {1.5, -250, -160, 180}}},
        {"shard2",
         {{0.44},
          slowEnd({0.7, 130, 110, -110}),
          slowStart({0.82, 170, 126, -100}),
          {1.2, 264, 158, 160},
          {1.5, 264, 158, 160}}},
        {"shard3",
         {{0.44},
          slowEnd({0.66, 40, 10, -150}),
          slowStart({0.8, 80, 16, -150}),
          {1.24, 190, 40, 108},
          {1.5, 190, 40, 108}}}};
    // The stone empties and the shards appear at the same instant, 0.46, so there is no gap
    // between them. Their tracks begin at 0.44, so they are already flying when first seen. The
    // glow is emptied at 0.9, once it has shrunk to a tenth.
    broken.slots = {{"stone", {{0.46f, 1, ""}}},
                    {"shard1", {{0.46f, 1, "shard1"}}},
                    {"shard2", {{0.46f, 1, "shard2"}}},
                    {"shard3", {{0.46f, 1, "shard3"}}},
                    {"glow", {{0.9f, 1, ""}}}};
    stone.clips = {night, broken};
    album.add(stone);
}

}  // namespace art
