#include "icon.h"

namespace art {

namespace {
const Ink brown = "#9A5636", iron = "#8FA3C8", sky = "#3F7FC4";

Drawing gate() {
    return lit(rectangle(-38, -40, 76, 78, {36, 36, 4, 4}), iron, {.shade = {8, 8}}) +
           fill(rectangle(-25, -26, 50, 64, {25, 25, 0, 0}), "#241A4C") +
           fill(rectangle(-16, -20, 5, 58) | rectangle(-3, -26, 5, 64) | rectangle(10, -20, 5, 58) |
                    rectangle(-25, 2, 50, 5),
                "#C9D8EE");
}

Drawing crossedSwords() {
    auto blade = [] {
        return lit(smooth({{-6, 12, 1}, {6, 12, 1}, {7, -30}, {0, -48, 1}, {-7, -30}}), "#EAF2FC", {.shade = {5, 0}}) +
               lit(rectangle(-16, 10, 32, 8, 4), gold, smallPart) +
               lit(rectangle(-4, 17, 8, 18, 4), brown, {.shade = {3, 0}});
    };
    return blade().turned(-42) + blade().turned(42);
}

Drawing cup() {
    return lit(hoop(-24, -20, 15, 8) | hoop(24, -20, 15, 8), dark(gold, 0.1), smallPart) +
           lit(smooth({{-26, -38, 1}, {26, -38, 1}, {22, -6}, {0, 10}, {-22, -6}}), gold, {.shade = {7, 7}}) +
           lit(rectangle(-5, 4, 10, 18), gold, {.shade = {4, 0}}) +
           lit(rectangle(-20, 20, 40, 16, 4), brown, smallPart) + fill(sparkle(0, -18, 14, 0.24), "#FFF6D0");
}

Drawing gear() {
    Shape teeth = disc(0, 0, 29);
    for (int i = 0; i < 8; i++) teeth |= polygon({{-9, -26}, {-6, -41}, {6, -41}, {9, -26}}).turned(i * 45);
    return lit(teeth - disc(0, 0, 12), "#C9D8EE", {.shade = {6, 7}});
}

Drawing book() {
    return lit(rectangle(-34, -36, 68, 74, 7), "#B8442F", {.shade = {6, 7}}) +
           fill(rectangle(-26, 26, 58, 8, 3), cream) + fill(rectangle(-34, -36, 11, 74, {7, 0, 0, 7}), "#7C2A2A") +
           fill(sparkle(7, -6, 20, 0.24), "#FFE28A");
}

Drawing bubble() {
    Shape bubble = rectangle(-40, -34, 80, 54, 20) | polygon({{-20, 12}, {4, 16}, {-24, 38}});
    return lit(bubble, cream, {.shade = {5, 7}}) + fill(disc(-18, -7, 5) | disc(0, -7, 5) | disc(18, -7, 5), sky);
}

Drawing gift() {
    return lit(rectangle(-32, -10, 64, 46, 5), ember, {.shade = {7, 7}}) +
           lit(rectangle(-38, -22, 76, 18, 5), "#FF8A62", smallPart) + fill(rectangle(-7, -22, 14, 58), brightGold) +
           lit(smooth({{0, -22, 1}, {-26, -26}, {-24, -42}, {-8, -38}}) |
                   smooth({{0, -22, 1}, {26, -26}, {24, -42}, {8, -38}}),
               gold, smallPart);
}

Drawing calendar() {
    Drawing days;
    for (int i = 0; i < 6; i++)
        days += fill(rectangle(-25 + i % 3 * 18, -4 + i / 3 * 17, 13, 12, 3), i == 4 ? Ink(ember) : Ink("#C9B79A"));
    return lit(rectangle(-36, -32, 72, 68, 8), cream, middlePart) +
           fill(rectangle(-36, -32, 72, 20, {8, 8, 0, 0}), ember) +
           lit(rectangle(-22, -42, 8, 20, 4) | rectangle(14, -42, 8, 20, 4), iron, {.shade = {2, 2}}) + days;
}

Drawing skull() {
    Shape head =
        smooth({{0, -40}, {34, -22}, {34, 8}, {20, 18}, {18, 36, 1}, {-18, 36, 1}, {-20, 18}, {-34, 8}, {-34, -22}});
    return lit(head, "#F4EAD8", {.shade = {7, 8}}) +
           fill(oval(-14, -4, 9, 11) | oval(14, -4, 9, 11) | polygon({{0, 8}, {5, 18}, {-5, 18}}), "#3A1A3E") +
           fill(rectangle(-8, 25, 4, 11) | rectangle(4, 25, 4, 11), "#B9A68E");
}

Drawing hourglass() {
    Shape glass = smooth({{-22, -30, 1},
                          {22, -30, 1},
                          {18, -10},
                          {4, 0},
                          {18, 10},
                          {22, 30, 1},
                          {-22, 30, 1},
                          {-18, 10},
                          {-4, 0},
                          {-18, -10}});
    return lit(glass, "#D8E8F4", {.shade = {5, 4}}) +
           fill(glass.grown(-4) & (rectangle(-30, -16, 60, 16) | rectangle(-30, 16, 60, 20)), brightGold) +
           lit(rectangle(-30, -42, 60, 13, 5), brown, smallPart) + lit(rectangle(-30, 29, 60, 13, 5), brown, smallPart);
}

Drawing flame() {
    return lit(smooth({{4, -44, 1}, {14, -20}, {32, 2}, {26, 32}, {0, 42}, {-26, 32}, {-32, 4}, {-16, -8}, {-12, -24}}),
               "#F0642E", {.shade = {6, 6}}) +
           fill(smooth({{2, -12, 1}, {16, 14}, {12, 32}, {-2, 36}, {-16, 28}, {-14, 10}}), "#FFC94F") +
           fill(oval(0, 27, 7, 9), "#FFF6D0");
}

Drawing map() {
    Shape sheet = polygon({{-40, -26}, {-14, -34}, {14, -26}, {40, -34}, {40, 26}, {14, 34}, {-14, 26}, {-40, 34}});
    return lit(sheet, "#FFE3B0", {.shade = {4, 6}}) + fill(sheet & rectangle(-14, -40, 28, 80), "#EBC58A") +
           fill(ribbon({{-28, 16}, {-12, 2}, {6, 10}, {18, -8}}, 4.4), "#A8604A") +
           lit(disc(22, -14, 9), ember, {.shade = {3, 3}});
}

Drawing wagon() {
    auto wheel = [](double x) { return lit(disc(x, 26, 14), brown, smallPart) + fill(disc(x, 26, 5), gold); };
    return lit(smooth({{-34, 4, 1}, {-38, -20}, {-18, -38}, {18, -38}, {38, -20}, {34, 4, 1}}), cream,
               {.shade = {7, 7}}) +
           fill(ribbon({{-14, -36}, {-18, -16}, {-15, 4}}, 3.4) | ribbon({{14, -36}, {18, -16}, {15, 4}}, 3.4),
                "#D9B98C") +
           lit(rectangle(-38, 2, 76, 18, 5), "#C77C48", middlePart) + wheel(-22) + wheel(22);
}

Drawing moon() {
    return lit(disc(0, 0, 36) - disc(16, -10, 30), "#FFE28A", {.shade = {4, 5}}) +
           fill(sparkle(18, -14, 12, 0.2), cream);
}
}  // namespace

void drawPlaceIcons(Album& album) {
    const std::vector<Icon> icons = {
        {"dungeon", gate()},   {"arena", crossedSwords()}, {"ranking", cup()},
        {"settings", gear()},  {"book", book()},           {"chat", bubble()},
        {"gift", gift()},      {"calendar", calendar()},   {"boss", skull()},
        {"time", hourglass()}, {"icon_fever", flame()},    {"map", map()},
        {"caravan", wagon()},  {"sleep", moon()},          {"star", lit(star(0, 3, 42, 19, 5), brightGold, middlePart)},
    };
    addIcons(album, icons);
    addIcons(album, {{"icon_skillpoint", album.drawing("ui", "icon/star")}});
}

}  // namespace art
