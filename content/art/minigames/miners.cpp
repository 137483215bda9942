// The guild's collection: moles with pickaxes around a lump of ore.
#include "../figures/body.h"
#include "../town/carpentry.h"

namespace art {

using namespace town;

namespace {
/// Held at zero, upright.
Drawing pickaxe() {
    // The handle reaches 16 below zero and 128 above it, so a turn around zero swings the pickaxe
    // in the hand that holds it.
    return beam({0, 16}, {0, -128}, 12, plank) +
           lit(smooth({{-68, -96, 1},
                       {-36, -126},
                       {0, -134},
                       {36, -126},
                       {68, -96, 1},
                       {32, -108},
                       {0, -112},
                       {-32, -108}}),
               "#B8C6E4", smallPart) +
           lit(rectangle(-10, -138, 20, 32, 4), gold, thinPart);
}

/// `side` is 1 for the one who faces right. The shapes are turned over before they are lit, so the light stays.
Puppet miner(const std::string& name, double side, const Ink& fur, const Ink& cloth) {
    // Outlines go through this; round details given by a point multiply their x by `side` instead,
    // so the eye at 38 comes to -38 for the one who faces left.
    auto facing = [&](const Shape& shape) { return shape.scaled(side, 1).grown(0.1); };
    const Ink pink = "#F8B0A8";
    const Shape belly = facing(oval(0, -52, 56, 60));
    const Drawing body =
        lit(belly, fur) +
        inlay(belly, facing(rectangle(-60, -56, 120, 70) | rectangle(-8, -84, 50, 40, 6) | rectangle(-6, -120, 10, 50)),
              cloth) +
        fill(disc(side * 2, -74, 4) | disc(side * 34, -74, 4), brightGold);
    // The rectangle keeps the upper half of the helmet's oval, down to -58, and the brim from -64
    // to -53 covers the cut. The lamp goes on last, over the helmet.
    const Drawing head =
        lit(facing(oval(2, -34, 52, 44)), fur) + lit(facing(oval(36, -20, 28, 19)), "#F5DCC0", smallPart) +
        lit(facing(oval(62, -28, 12, 10)), "#F0708A", thinPart) + blush(side * -8, -18, 10, pink) +
        smile(side * 36, -16, 8) + eye(side * 8, -40, 6, 8.6) + eye(side * 38, -44, 5, 7.6) +
        lit(facing((oval(0, -58, 50, 44) & rectangle(-60, -110, 120, 52)) | rectangle(-56, -64, 122, 11, 5)), "#FFC247",
            middlePart) +
        glow(side * 36, -82, 40) + lit(disc(side * 34, -82, 14), iron, thinPart) +
        fill(disc(side * 36, -82, 10), "#FFFAD8");
    // The shoulder is at zero, so turning the arm bone swings sleeve, paw and pickaxe together.
    // The paw is painted over the handle to close around it.
    const Drawing arm = pickaxe().turned(side * 12).moved(side * 62, 0) +
                        lit(facing(ribbon({{0, 0}, {28, 8}, {54, 0}}, 26)), fur, smallPart) +
                        lit(disc(side * 62, -2, 16), pink, smallPart);
    Puppet figure{.name = name, .page = "guild-mine", .sharp = 1.2};
    // Head and arm hang on the chest, so its breathing and bending carry them along, while feet
    // and shadow stay with the root.
    figure.bones = {{"root"},
                    {"chest", "root", 0, -12},
                    {"head", "chest", side * 4, -108},
                    {"arm", "chest", side * 10, -88, side * 8}};
    figure.parts = {{"shadow", "root", shadow(66)},
                    {"feet", "root", lit(facing(oval(-18, -8, 24, 11) | oval(32, -8, 24, 11)), pink, smallPart)},
                    {"body", "chest", body},
                    {"head", "head", head},
                    {"arm", "arm", arm}};
    // Both clips begin and end with the arm at side * 8, so one can follow the other without a
    // jump. In the second the arm draws back until 0.1 and strikes at 0.25; the event has that
    // same time, and the two must be changed together. A `side` of -1 mirrors the angles.
    figure.clips = {
        {.name = "idle",
         .length = 2,
         .tracks = {{"chest", {{0}, {1, 0, 0, 0, 1.02, 0.97}, {2}}},
                    {"head", {{0}, {1.1, side * 3}, {2}}},
                    {"arm", {{0, side * 8}, {1, side * 12}, {2, side * 8}}}}},
        {.name = "mine",
         .length = 0.5,
         .tracks = {{"chest", {{0}, slowStart({0.1, side * -8}), {0.25, side * 12}, {0.5}}},
                    {"arm", {{0, side * 8}, slowStart({0.1, side * -16}), {0.25, side * 52}, {0.5, side * 8}}}},
         .events = {{0.25f, "mined"}}}};
    return figure;
}

Drawing ore() {
    const Shape rock =
        polygon({{-190, 0}, {-168, -96}, {-100, -170}, {10, -196}, {120, -156}, {176, -80}, {194, 0}}).cleaned(12);
    // The big crystals come before the rock, which hides their feet; the two small ones come after
    // it and lean outwards from its slopes.
    Drawing all =
        shadow(220) + glow(0, -200, 170, "#FF7A9A", 0.55) + crystals("#F0507A").scaled(2.3).moved(0, -160) +
        lit(rock, "#8078A8", {.shade = {34, 10}, .rim = {3, 4}}) +
        fill(polygon({{-160, -94}, {-98, -162}, {0, -186}, {-50, -120}}), "#FFE6C0", 0.2) +
        fill(ribbon({{-50, -120}, {-20, -80, true}, {-44, -40}}, 4) | ribbon({{-20, -80}, {50, -70}}, 4), iron, 0.5) +
        crystals("#FF7A9A").turned(-36).moved(-124, -100) + crystals("#F0507A").turned(30).moved(122, -84);
    for (Point p : {Point{-110, -40}, {40, -126}, {84, -34}})
        all += lit(star(p.x, p.y, 15, 12, 3), brightGold, smallPart);
    return all + fill(sparkle(-50, -300, 20) | sparkle(70, -260, 14), cream);
}
}  // namespace

void drawMiners(Album& album) {
    album.add(miner("miner-left", 1, "#9A6A5A", "#3F7FC4"));
    album.add(miner("miner-right", -1, "#7A7098", "#D8563F"));
    album.add("guild-mine", {.name = "guild/ore", .drawing = ore(), .frame = Box::sized(-240, -380, 480, 400)});
    // The frame has zero in its middle, so turning the picture around its middle turns it around
    // the grip.
    album.add("guild-mine", {.name = "guild/pickaxe", .drawing = pickaxe(), .frame = Box::sized(-70, -140, 140, 280)});
    album.add("guild-mine",
              {.name = "guild/chip",
               .drawing = lit(polygon({{-14, -4}, {-2, -16}, {14, -8}, {10, 12}, {-6, 15}}), "#FF7A9A", smallPart),
               .frame = Box::sized(-16, -16, 32, 32)});
}

}  // namespace art
