// The guild's notice board, and the places where its three requests are played.
#include "../town/houses.h"

namespace art {

using namespace town;

namespace {
constexpr double wide = 1600, high = 700;

// Reaches 10 past the frame on each side, so the outer edges of the backgrounds fall outside the
// picture.
Shape whole() { return rectangle(-10, -10, wide + 20, high + 20); }

// The order matters: sky, skyline, ground and houses come first, then a dark veil of 0.3 dims
// them, and moon and lamps are added after it to keep their full brightness. One scatter serves
// the stars and then the skyline, so a changed number of stars also changes the roofs.
Drawing nightStreet() {
    Drawing all = fill(whole(), downwards({{0, "#1E1C58"}, {0.45, "#5B49A0"}, {0.8, "#E8908A"}}));
    Scatter scatter(9);
    for (int i = 0; i < 40; i++)
        all += fill(sparkle(scatter(0, wide), scatter(10, 260), scatter(4, 11), 0.2), cream, scatter(0.4, 1));
    // The blocks are 124 wide, one every 140, and reach down to y 630 or further, so the ground
    // painted next hides their feet below 530.
    for (int i = 0; i < 12; i++) {
        const double x = i * 140 + 30, top = scatter(330, 420);
        all += fill(rectangle(x - 62, top, 124, 300) | roofShape(x, top, 146, 70, i % 2 * 60), "#54448E") +
               fill(arch(x - 20, top + 60, 18, 28), lamplight, 0.7);
    }
    all += fill(rectangle(-10, 530, wide + 20, 180), downwards("#8A6A94", "#4E3868"));
    for (int i = 0; i < 60; i++)
        all +=
            fill(rectangle(scatter(-40, wide), 566 + i % 5 * 27, 56 + i % 5 * 8, 18, 9), i % 2 ? cream : night, 0.08);
    int i = 0;
    // The list holds functions, which must share one type; each is called here to draw its house.
    // They stand at 200, 600, 1000 and 1400, which leaves 400, 800 and 1200 between them for the
    // lamps.
    for (auto house : {library, guildHall, luckyStore, forge}) all += house().scaled(0.66).moved(200 + i++ * 400, 540);
    all += fill(whole(), "#2A1E6E", 0.3);
    all += glow(1180, 110, 170, cream, 0.4) + fill(disc(1180, 110, 58) - disc(1208, 94, 50), "#FFF4CC");
    for (double x : {400., 800., 1200.})
        all += fill(oval(x, 600, 150, 30), outwards({{0, lamplight, 0.5}, {1, lamplight, 0}})) +
               beam({x, 596}, {x, 420}, 9, iron) + glow(x, 400, 150) + lantern().scaled(1.2).moved(x, 400);
    return all;
}

Drawing storeroom() {
    Drawing all = boards(whole(), "#7A4E4A", 80) + window(disc(800, 110, 62), timber, "#FFC98A");
    for (double x : {60., 520., 1080., 1540.})
        all +=
            beam({x, -10}, {x, 260}, 30, "#5A3438") + beam({x, 110}, {x + (x < 800 ? 110 : -110), -10}, 20, "#5A3438");
    all += fill(rectangle(-10, 250, wide + 20, 460), downwards("#8E5A48", "#B87C54")) +
           beam({-10, 250}, {wide + 10, 250}, 16, "#5A3438");
    // The joints are 90 apart at the wall and 150 at the front, spreading from x 800, which gives
    // the floor its depth. Nine to a side reach -10 and 1610 at the wall, the full width.
    for (int i = -9; i <= 9; i++) all += fill(ribbon({{800 + i * 90., 260}, {800 + i * 150., 710}}, 3), timber, 0.45);
    // The light starts inside the window's disc and fades from 0.34 to 0.04 on its way down. It is
    // painted before the goods, so it falls on the floor behind them.
    all += fill(polygon({{744, 130}, {856, 90}, {1240, 700}, {640, 700}}),
                downwards({{0, "#FFE6AC", 0.34}, {1, "#FFE6AC", 0.04}})) +
           barrel().scaled(1.6).moved(150, 290) + sack().scaled(1.4).moved(250, 294) + cartwheel(62).moved(400, 216) +
           sack("#D8A8C0").scaled(1.4).moved(1330, 290) + barrel().scaled(1.6).moved(1440, 294) +
           books(4, 1).moved(1200, 284);
    for (double x : {320., 1280.})
        all += fill(ribbon({{x, -10}, {x, 60}}, 3), iron) + lantern().scaled(1.2).moved(x, 96);
    return all;
}

Drawing mine() {
    Drawing all = fill(whole(), "#1A1240") + glow(800, 380, 420, "#8A5AD0", 0.6);
    Scatter scatter(41);
    int depth = 0;
    // The walls are painted from far to near. Each is the whole picture minus a hole, and the
    // hole's half width grows from 380 to 570 to 760, so the farther walls stay visible as rings
    // inside the nearer ones.
    for (Ink rock : {"#33286A", "#483A80", "#5E4E92"}) {
        std::vector<Point> hole;
        for (int i = 0; i < 18; i++) {
            const double turn = i * 0.349, reach = scatter(0.9, 1.08);
            hole.push_back({800 + std::cos(turn) * (380 + depth * 190) * reach,
                            440 + std::sin(turn) * (250 + depth * 80) * reach});
        }
        const Shape wall = whole() - polygon(hole).cleaned(20);
        all += fill(wall.moved(8, 12), night, 0.25) + lit(wall, rock, {.shade = none, .rim = {2, 3}});
        depth++;
    }
    all += lit(smooth({{-20, 720, 1}, {-20, 520, 1}, {400, 506}, {900, 520}, {1620, 504, 1}, {1620, 720, 1}}),
               "#6E5A8E", {.shade = none, .rim = {0, 5}});
    for (int i = 0; i < 22; i++)
        all += lit(oval(scatter(0, wide), scatter(550, 690), scatter(10, 22), scatter(6, 10)), "#5A487E", thinPart);
    for (double x : {250., 1350.}) {
        // 1 on the left and -1 on the right mirror each prop: the lanterns hang at 460 and 1140,
        // the crystals stand at 120 and 1480.
        const double inwards = x < 800 ? 1 : -1;
        all += beam({x, 530}, {x + inwards * 20, 70}, 38, "#9A5E3E") +
               beam({x + inwards * 14, 200}, {x + inwards * 140, 76}, 22, "#9A5E3E") +
               fill(ribbon({{x + inwards * 210, 70}, {x + inwards * 210, 130}}, 3), night) +
               glow(x + inwards * 210, 170, 150) + lantern().scaled(1.3).moved(x + inwards * 210, 170) +
               glow(x - inwards * 130, 480, 130, "#6FC8F0") +
               crystals(x < 800 ? "#6FC8F0" : "#B583F5").scaled(1.7).moved(x - inwards * 130, 544);
    }
    return all + beam({220, 68}, {1380, 68}, 40, "#9A5E3E");
}

Drawing noticeBoard() {
    // Frame, shadow and studs keep within 40 of the edge, the width that drawRequests gives as the
    // cut on each side, so they must not grow past it.
    const Shape board = rectangle(0, 0, 400, 400, 18);
    Drawing all = fill(board, "#8A5440") + fill(edge(board, 32), night, 0.25) + lit(edge(board, 24), plank, smallPart);
    for (double x : {13., 387.})
        for (double y : {13., 387.}) all += lit(disc(x, y, 7), gold, thinPart);
    return all;
}

Drawing notice() {
    // The lower right corner is cut off by 36, and the darker triangle below is that corner folded
    // back.
    const Shape paper = polygon({{4, 14}, {352, 14}, {352, 470}, {316, 506}, {4, 506}});
    return fill(paper.moved(7, 9), night, 0.3) + fill(paper, downwards("#FFF3DA", "#F5DCAC")) +
           fill(polygon({{352, 470}, {316, 470}, {316, 506}}), "#D8B078") + fill(disc(182, 24, 15), night, 0.25) +
           lit(disc(178, 18, 15), ember, smallPart);
}
}  // namespace

void drawRequests(Album& album) {
    const Box frame = Box::sized(0, 0, wide, high);
    const std::pair<std::string, Drawing> places[] = {
        {"patrol", nightStreet()}, {"search", storeroom()}, {"mine", mine()}};
    for (auto& [name, place] : places) {
        // The same rounded shape serves as the window and as the base of the gold edge, so the
        // line follows the opening.
        const Shape opening = rectangle(0, 0, wide, high, 24);
        album.add("guild-" + name, {.name = "guild/" + name,
                                    .drawing = place + fill(edge(opening, 4), lineGold),
                                    .filled = frame,
                                    .window = opening});
    }
    album.add("guild-board", {.name = "guild/board", .drawing = noticeBoard(), .cut = {40, 40, 40, 40}});
    album.add("guild-board",
              {.name = "guild/lantern", .drawing = lantern().scaled(2), .frame = Box::sized(-120, -120, 240, 240)});
    album.add("guild-board", {.name = "guild/notice", .drawing = notice(), .frame = Box::sized(0, 0, 360, 520)});
    album.add("guild-board", {.name = "guild/stamp",
                              .drawing = fill(hoop(0, 0, 92, 82) | hoop(0, 0, 74, 71) |
                                                  ribbon({{-40, 2}, {-12, 32, true}, {42, -32}}, 20),
                                              "#D8433F"),
                              .frame = Box::sized(-96, -96, 192, 192)});
}

}  // namespace art
