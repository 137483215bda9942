/*
 * Paints a slot machine in layers that can move separately: the cabinet with empty reel windows,
 * the symbols, the glass that lies over them, the lever and a burst of rays. Cabinet and glass
 * take their openings from the same reelWindows, so they line up when both are placed on one zero.
 * slotsDisplay joins the cabinet, three sevens and the lever into one still picture, without the
 * glass.
 */
#include "fairground.h"

namespace art {

using namespace town;

namespace {
/// Three rows of 100 show on each reel.
Shape reelWindow(int reel) { return rectangle(-280 + reel * 190, -150, 180, 300, 14); }
// The windows start at -280, -90 and 100, each 180 wide with 10 between, so their middles are
// -190, 0 and 190. slotsDisplay repeats those middles by hand and must follow a change here.
Shape reelWindows() { return reelWindow(0) | reelWindow(1) | reelWindow(2); }

Drawing seven() {
    const Shape digit = smooth({{-28, -36, 1},
                                {30, -36, 1},
                                {30, -20, 1},
                                {12, 6},
                                {6, 38, 1},
                                {-18, 38, 1},
                                {-10, 6},
                                {6, -17, 1},
                                {-28, -17, 1}});
    return lit(digit.grown(6), gold, smallPart) + lit(digit, alert, smallPart);
}

std::vector<std::pair<std::string, Drawing>> symbols() {
    Shape clover = ribbon({{0, 0}, {4, 26}, {14, 40}}, 6);
    // Each heart moves out by 21 before it turns, which spreads the four at 45, 135, 225 and 315
    // degrees round the middle. The last move shifts them all up by 4.
    for (int i = 0; i < 4; i++) clover |= sign::heart().scaled(1.05).moved(0, -21).turned(i * 90 + 45).moved(0, -4);
    const Shape bell =
        smooth({{-36, 26, 1}, {-25, 6}, {-20, -22}, {0, -35}, {20, -22}, {25, 6}, {36, 26, 1}}).grown(2) |
        disc(0, -37, 6);
    return {{"seven", seven()},
            {"cherry",
             fill(ribbon({{-20, 10}, {-8, -18}, {10, -36, true}, {14, -10}, {20, 14}}, 5), "#3F7A4A") +
                 lit(lock(8, -34, 40, -26, 18, -5), foliage, thinPart) + lit(disc(-20, 16, 20), "#D82E54", middlePart) +
                 lit(disc(20, 22, 20), "#E8385E", middlePart) + fill(disc(-26, 9, 4) | disc(14, 15, 4), cream)},
            {"bell", lit(disc(0, 31, 10), "#B5701B", thinPart) + lit(bell, "#FFB83A") +
                         fill(rectangle(-27, 9, 54, 5, 2), "#C9801B")},
            {"clover", lit(clover, fairGreen, smallPart)},
            {"coin", lit(disc(0, 0, 41), "#C9801B", {.shade = none}) + coin(38)},
            {"moon", lit(sign::moon().scaled(2.2), "#8A63DE", middlePart)},
            {"star", lit(star(0, 3, 39, 19, 5).grown(3), "#4FA9EE", middlePart)}};
}

Drawing cabinet() {
    const Shape crest = oval(0, -220, 300, 200) & rectangle(-320, -440, 640, 230);
    Drawing all = shadow(400).moved(0, 400) + lit(rectangle(340, -30, 62, 120, 18), gold) + lit(crest.grown(12), gold) +
                  fill(crest, downwards(fairDark, "#5A3F9A"));
    for (int i = -5; i <= 5; i++) all += bulb(std::sin(i * 0.27) * 274, -220 - std::cos(i * 0.27) * 176);
    all += seven().turned(-12).moved(-104, -286) + seven().turned(12).moved(104, -286) +
           seven().scaled(1.35).moved(0, -306) +
           lit(rectangle(-360, -224, 720, 600, {50, 50, 0, 0}), fairRed, {.shade = {24, 0}, .rim = {4, 4}}) +
           lit(rectangle(-304, -174, 608, 348, 30), gold) + fill(rectangle(-292, -162, 584, 324, 22), fairDark) +
           fill(reelWindows(), "#FFFAEA");
    for (int i = 0; i < 6; i++) all += bulb(-332, -160 + i * 64) + bulb(330, -160 + i * 64);
    all += lit(polygon({{-360, 204}, {360, 204}, {386, 256}, {-386, 256}}).grown(4), gold, middlePart) +
           fill(rectangle(-360, 260, 720, 16), night, 0.25) + fill(rectangle(-170, 292, 340, 80, 22), fairDark);
    // The product i * 7 % 3 * 10 is read from left to right and gives 0, 10, 20 over and over, so
    // the coins stand at 352, 342 and 332. The base is drawn later and hides the edges that reach
    // 374, below the tray's 372.
    for (int i = 0; i < 9; i++) all += coin(22).moved(-128 + i * 32, 352 - i * 7 % 3 * 10);
    return all + fill(sparkle(-264, 320, 32, 0.22) | sparkle(258, 320, 32, 0.22), brightGold) +
           lit(rectangle(-384, 360, 768, 42, 12), "#A82E44");
}

/// Lies over the symbols: the curve of the drums and the line that pays.
Drawing glass() {
    // The shade is clear from 0.3 to 0.7 of the height, y -60 to 60, which spares the middle row
    // of -50 to 50. The two red lines edge that row and are cut where the windows part.
    const Shape arrow = polygon({{-306, -22}, {-270, 0}, {-306, 22}}).grown(3);
    return fill(reelWindows(),
                downwards({{0, fairDark, 0.75}, {0.3, fairDark, 0}, {0.7, fairDark, 0}, {1, fairDark, 0.75}})) +
           fill((rectangle(-280, -52, 560, 3) | rectangle(-280, 49, 560, 3)) & reelWindows(), fairRed, 0.5) +
           lit(arrow | arrow.turned(180), fairGreen, thinPart);
}

/// It turns around zero.
Drawing lever() {
    return beam({0, 0}, {0, -200}, 18, steel) + lit(disc(0, -214, 38), alert) + fill(oval(-12, -228, 10, 8), cream) +
           lit(disc(0, 0, 22), gold, smallPart);
}
}  // namespace

Drawing town::slotsDisplay() {
    Drawing all = cabinet();
    for (double x : {-190., 0., 190.}) all += seven().scaled(2).moved(x, 0);
    return all + lever().moved(396, 30);
}

void drawSlots(Album& album) {
    album.add("slots", {.name = "minigame/slot-machine", .drawing = cabinet(), .frame = around(440)});
    album.add("slots", {.name = "minigame/slot-glass", .drawing = glass(), .frame = Box::sized(-310, -150, 620, 300)});
    // The lever reaches up to -252 but down only to 22. The frame still goes 256 both ways, to
    // keep the turning point in its middle.
    album.add("slots", {.name = "minigame/slot-lever", .drawing = lever(), .frame = Box::sized(-40, -256, 80, 512)});
    for (auto& [name, symbol] : symbols())
        album.add("slots", {.name = "minigame/slot-" + name, .drawing = symbol, .frame = around(50)});
    Shape rays;
    // Every second of 24 slices gives 12 rays of 15 degrees with gaps as wide.
    for (int i = 0; i < 24; i += 2) rays |= slice(i, 24, 300);
    album.add("slots",
              {.name = "minigame/slot-glow",
               .drawing = fill(rays, outwards({{0, "#FFE9A0", 0.9}, {0.6, "#FFD368", 0.5}, {1, "#FFD368", 0}})),
               .frame = around(300)});
}

}  // namespace art
