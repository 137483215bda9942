/*
 * Makes pieces that the games of chance share, then draws the fairground's tent, the marker and
 * three game signs. Slices, bulbs and gauges are helpers without any state of their own.
 * drawFairground puts tent and marker on one page and the signs on another; each sign takes a
 * game's finished display, whatever its size, and fits it into an arch of bulbs.
 */
#include "fairground.h"

#include <numbers>

namespace art::town {

Shape slice(int index, int count, double radius) {
    // The triangle is twice as long as the radius, so its straight end lies outside the disc.
    // `count` must be 3 or more, since pi / count has to stay below a right angle; with 20, each
    // side leans by 9 degrees.
    const double half = std::tan(std::numbers::pi / count) * radius * 2;
    return (polygon({{0, 0}, {-half, -radius * 2}, {half, -radius * 2}}) & disc(0, 0, radius))
        .turned(index * 360. / count);
}

Drawing bulb(double x, double y, double radius) {
    return glow(x, y, radius * 2.6) + fill(disc(x, y, radius), "#FFE9A0") +
           fill(disc(x - radius * 0.2, y - radius * 0.2, radius * 0.6), "#FFFDF0");
}

Picture gauge(const std::string& name, const std::vector<Band>& bands) {
    const Shape track = rectangle(-500, -22, 1000, 44, 14);
    Drawing all = lit(track.grown(14), gold, smallPart) + fill(track.grown(5), well);
    // A reach of 0.25 covers -125 to 125. A wide band given late would hide the narrower ones
    // before it. The cut with the track keeps the round corners.
    for (auto& band : bands) all += fill(track & rectangle(-500 * band.reach, -30, 1000 * band.reach, 60), band.ink);
    all += fill(rectangle(-490, -17, 980, 9, 4), "#FFFFFF", 0.22) + fill(track - track.moved(0, -9), night, 0.22);
    return {.name = name, .drawing = all, .frame = Box::sized(-520, -40, 1040, 80)};
}

namespace {
Drawing tent() {
    Drawing all = fill(rectangle(0, 0, 1920, 1080), "#3A2456");
    for (int i = 0; i < 16; i += 2)
        all += fill(smooth({{600 + i * 45., 0, 1},
                            {645 + i * 45., 0, 1},
                            {i * 120. + 120, 420},
                            {i * 120. + 120, 900, 1},
                            {i * 120., 900, 1},
                            {i * 120., 420}},
                           0.2),
                    "#54295C");
    all += glow(960, 520, 720, "#FFB46A", 0.5) + boards(rectangle(-10, 900, 1940, 200), "#5E3448", 160) +
           beam({-10, 900}, {1930, 900}, 14, "#8A5040") + fill(oval(960, 985, 560, 56), "#FFC47A", 0.18);
    for (int i = 0; i < 4; i++) all += bunting({i * 480., 124}, {i * 480. + 480, 124}, 46, 10);
    for (double side : {-1., 1.}) {
        const Shape drape =
            smooth({{970, -10, 1}, {660, -10, 1}, {740, 300}, {880, 600, 1}, {830, 1090, 1}, {970, 1090, 1}});
        const Shape folds = ribbon({{790, 0}, {830, 300}, {910, 600}, {890, 1080}}, 16) |
                            ribbon({{890, 0}, {900, 300}, {940, 600}}, 14);
        // The curtain is drawn for the right side around x 0, mirrored before it is lit, and moved
        // to the middle of the tent last.
        all += (lit(drape.scaled(side, 1).grown(0.1), "#A82E44", largePart) +
                fill(folds.scaled(side, 1), "#5A1A44", 0.35) + beam({side * 876, 600}, {side * 970, 616}, 22, gold))
                   .moved(960, 0);
    }
    return all;
}

Drawing signFor(const Drawing& game, const Ink& wall) {
    const Shape board = rectangle(-200, -220, 400, 440, {200, 200, 18, 18}), inside = board.grown(-28);
    Drawing all = lit(board, "#A82E44", middlePart) + fill(edge(board, 4) | inside.grown(4), gold) +
                  fill(inside, downwards(dark(wall, 0.3), wall));
    for (int i = 0; i < 20; i += 2) all += fill(slice(i, 20, 320) & inside, "#FFF0C0", 0.13);
    // The board's top is a half circle of radius 200 around (0, -20), and 186 is the middle of its
    // 28 wide frame. Nine bulbs turn from -90 to 90 degrees, about 73 apart, which matches the 74
    // between those down the sides.
    for (int i = -4; i <= 4; i++) all += bulb(0, -186, 6).turned(i * 22.5).moved(0, -20);
    for (double y : {54., 128., 202.}) all += bulb(-186, y, 6) + bulb(186, y, 6);
    // The longer side of the game becomes 290, which fits the 344 wide opening. The game must not
    // be empty, as its size is the divisor.
    return all + game.scaled(290 / std::max(game.box.width(), game.box.height())).moved(0, 14);
}
}  // namespace

}  // namespace art::town

namespace art {

void drawFairground(Album& album) {
    using namespace town;
    album.add("fairground",
              {.name = "minigame/tent", .drawing = tent(), .sharp = 0.75, .filled = Box::sized(0, 0, 1920, 1080)});
    const Shape needle = polygon({{-22, -62}, {22, -62}, {4, -30}, {4, 34}, {-4, 34}, {-4, -30}}).grown(2);
    album.add("fairground", {.name = "minigame/marker",
                             .drawing = fill(needle.grown(4), well) + lit(needle, cream, thinPart),
                             .frame = Box::sized(-32, -72, 64, 144)});
    const std::tuple<std::string, Drawing, Ink> signs[] = {{"darts", dartsDisplay(), fairBlue},
                                                           {"slots", slotsDisplay(), "#3F9A7A"},
                                                           {"roulette", rouletteDisplay(), "#8A5AC0"}};
    for (auto& [name, game, wall] : signs)
        album.add("lucky-signs", {.name = "minigame/sign-" + name,
                                  .drawing = signFor(game, wall),
                                  .frame = Box::sized(-205, -225, 410, 450)});
}

}  // namespace art
