/*
 * Draws the pictures and plain symbols of the menu and enters them in the album as icons. The
 * larger pictures have functions of their own, which join parts back to front with +; simple
 * symbols are written out in the list of drawMenuIcons, some with the help of corners and line.
 * The order of calls matters at the end, where a finished icon is read back from the album.
 */
#include "kinds.h"

namespace art {

namespace {
const Ink brown = "#9A5636", sky = "#3F7FC4";

Drawing face() {
    // The face is centred on x = 2 but the eyes on 12.5, and the right eye is narrower: together
    // they turn the head to the right. The hair follows the face to cover its top.
    return lit(smooth({{-34, 40, 1}, {-28, 18}, {0, 10}, {28, 18}, {34, 40, 1}}), sky, {.shade = {7, 4}}) +
           lit(oval(2, -10, 25, 23), "#FFD3A8", {.shade = {3, 4}, .shadeInk = "#EFA585"}) +
           lit(smooth({{-24, 4},
                       {-30, -18},
                       {-14, -38},
                       {8, -42},
                       {28, -28},
                       {30, -8},
                       {22, -16},
                       {6, -16},
                       {-8, -18},
                       {-16, -4}}),
               "#5C2F50", middlePart) +
           lit(lock(-22, -22, -48, -36, 16, 4), ember, smallPart) +
           fill(oval(6, -6, 3.4, 5) | oval(19, -6, 3, 5), "#1D1638");
}

Drawing bag() {
    // The handle goes first so that its ends at y = -24 disappear behind the bag.
    return fill(ribbon({{-14, -24}, {-10, -38}, {0, -42}, {10, -38}, {14, -24}}, 7), "#6B3A3A") +
           lit(smooth({{-26, -26}, {26, -26}, {36, 8}, {32, 34}, {0, 40}, {-32, 34}, {-36, 8}}), brown,
               {.shade = {8, 8}}) +
           lit(smooth({{-28, -28}, {28, -28}, {34, 0}, {0, 12}, {-34, 0}}), "#C77C48", middlePart) +
           lit(rectangle(-8, 0, 16, 20, 5), gold, smallPart);
}

Drawing anvil() {
    // Built upright around (0, 0), the head covering the top 6 units of the handle. Below it is
    // turned first and then moved; the other way round it would swing about the middle of the
    // icon.
    Drawing hammer =
        lit(rectangle(-4, -6, 8, 36, 3), brown, {.shade = none}) + lit(rectangle(-18, -18, 36, 18, 5), gold, smallPart);
    return lit(smooth({{-44, -8, 1},
                       {-22, -14},
                       {30, -14, 1},
                       {34, 4},
                       {14, 10},
                       {14, 20},
                       {28, 34, 1},
                       {-26, 34, 1},
                       {-12, 20},
                       {-14, 8},
                       {-36, 4}}),
               "#8FA3C8", {.shade = {5, 8}}) +
           hammer.turned(24).moved(14, -26) + fill(sparkle(-20, -26, 11, 0.2), "#FFE9A0");
}

Drawing formation() {
    Drawing three;
    // The first entry spells out std::tuple and so gives the list its type; the others only need
    // the same order. The lowest figure comes last, to stand in front of the two behind it.
    for (auto& [x, y, ink] : {std::tuple{-24., -16., sky}, {24., -16., ember}, {0., 18., gold}}) {
        Shape body = smooth({{-16, 20, 1}, {-8, 2}, {8, 2}, {16, 20, 1}, {0, 24}});
        three += (lit(body, ink, smallPart) + lit(disc(0, -8, 12), ink, smallPart)).moved(x, y);
    }
    return three;
}

Drawing treasure() {
    return chest(brown) + lit(rectangle(-9, -14, 18, 22, 5), "#FFE28A", smallPart) + fill(disc(0, -4, 3.4), "#6B3A3A");
}

Drawing shop() {
    Drawing awning;
    // Five strips of 16 units fill x = -40 to 40, with ember at both ends. The gold bar, y = -40
    // to -31, is laid on later and hides their tops at -34.
    for (int i = 0; i < 5; i++)
        awning += lit(smooth({{-40, -34, 1}, {-24, -34, 1}, {-24, -4}, {-32, 3}, {-40, -4}}).moved(i * 16, 0),
                      i % 2 ? cream : ember, {.shade = {0, 6}, .rim = none});
    return lit(rectangle(-32, -6, 64, 42, {2, 2, 5, 5}), "#FFE3B0", middlePart) +
           fill(rectangle(-20, 8, 18, 28, 3), "#7A4636") + fill(rectangle(6, 8, 18, 14, 3), "#57A7DA") + awning +
           lit(rectangle(-42, -40, 84, 9, 4), gold, smallPart);
}

Drawing town() {
    // The right house comes second: its roof starts at x = -6 and covers the end of the left roof,
    // which reaches to 4.
    return lit(rectangle(-38, -2, 34, 38, 3), "#FFE3B0", middlePart) +
           lit(polygon({{-46, 0}, {-21, -28}, {4, 0}}), ember, smallPart) +
           lit(rectangle(2, -14, 34, 50, 3), "#F3CF96", middlePart) +
           lit(polygon({{-6, -12}, {19, -44}, {44, -12}}), sky, smallPart) +
           fill(rectangle(-28, 14, 14, 22, {7, 7, 0, 0}), "#7A4636") +
           fill(rectangle(12, 0, 14, 16, {7, 7, 2, 2}), "#FFB83D");
}

Drawing mail() {
    // The darker triangle points down to y = 8 and the lighter flap only to 2, so a strip of
    // shadow remains under the flap. The seal covers both tips.
    return lit(rectangle(-38, -26, 76, 54, 7), cream, middlePart) +
           fill(polygon({{-36, -24}, {36, -24}, {0, 8}}), "#DDBF95") +
           fill(polygon({{-33, -26}, {33, -26}, {0, 2}}), "#FFFBEE") + lit(disc(0, 4, 10), ember, smallPart);
}

Drawing padlock() {
    // The inner shape leaves a bow 8 units thick. It reaches to y = 11, past the outer one's foot
    // at 3, so the legs stay open below; the body, which begins at -8, then covers their ends.
    Shape shackle = (rectangle(-19, -37, 38, 40, {19, 19, 0, 0}) - rectangle(-11, -29, 22, 40, {11, 11, 0, 0}));
    return fill(shackle, "#C8D3EE") + lit(rectangle(-25, -8, 50, 40, 9), gold, {.shade = {4, 6}}) +
           fill(disc(0, 8, 6) | rectangle(-3, 8, 6, 14, 3), "#4A2E36");
}

/// The four corners of "see the whole picture".
Shape corners() {
    // Turning about (0, 0) carries the upper left corner to the other three. The arms end 8 units
    // short of the middle, which leaves a gap of 16 in each side.
    Shape corner = rectangle(-34, -34, 26, 8, 4) | rectangle(-34, -34, 8, 26, 4);
    return corner | corner.turned(90) | corner.turned(180) | corner.turned(270);
}

Shape line(const Point& from, const Point& over, const Point& to, double width) {
    // The ends are rebuilt from x and y alone, so a flag set on from or to is dropped and just the
    // middle point carries one.
    return ribbon({{from.x, from.y}, {over.x, over.y, true}, {to.x, to.y}}, width);
}
}  // namespace

void drawMenuIcons(Album& album) {
    // Shared by menu and meter, whose rows lie 22 units apart. The shorter bars of meter repeat
    // its left edge and height by hand, so they have to change with it.
    Shape bar = rectangle(-30, -6, 60, 12, 6);
    // In reset the polygon from the centre cuts a gap into the ring at the upper right. The
    // arrowhead's tip at y = -24 lies midway between the ring's radii of 19 and 29.
    const std::vector<Icon> icons = {
        {"hero", face()},
        {"bag", bag()},
        {"anvil", anvil()},
        {"formation", formation()},
        {"chest", treasure()},
        {"rare_box", treasure()},
        {"shop", shop()},
        {"town", town()},
        {"mail", mail()},
        {"lock", padlock()},
        {"menu", fill(bar | bar.moved(0, -22) | bar.moved(0, 22), cream)},
        {"back", fill(line({14, -28}, {-14, 0}, {14, 28}, 13), cream)},
        {"next", fill(line({-14, -28}, {14, 0}, {-14, 28}, 13), cream)},
        {"plus", fill(rectangle(-5, -20, 10, 40, 4) | rectangle(-20, -5, 40, 10, 4), cream)},
        {"close", fill(ribbon({{-18, -18}, {18, 18}}, 11) | ribbon({{18, -18}, {-18, 18}}, 11), cream)},
        {"check", fill(line({-20, 2}, {-6, 16}, {20, -14}, 11), "#FFFFFF")},
        {"reset", fill((disc(0, 0, 29) - disc(0, 0, 19) - polygon({{0, 0}, {8, -40}, {44, -40}, {44, -6}})) |
                           polygon({{-2, -42}, {20, -24}, {-2, -8}}),
                       cream)},
        {"meter", fill(bar.moved(0, -22), "#FFD368") + fill(rectangle(-30, -6, 42, 12, 6), "#7FE6B0") +
                      fill(rectangle(-30, 16, 24, 12, 6), "#8FC3FF")},
        {"frame", fill(corners(), cream)},
        {"up", lit(polygon({{0, -30}, {28, 2}, {12, 2}, {12, 30}, {-12, 30}, {-12, 2}, {-28, 2}}), "#7FE6B0",
                   {.shade = {4, 4}})},
        {"speed", fill(polygon({{-30, -22}, {0, 0}, {-30, 22}}) | polygon({{2, -22}, {32, 0}, {2, 22}}), "#FFE28A")},
    };
    addIcons(album, icons);
    // Enters the speed picture under a second name. The lookup needs the "icon/" that addIcons put
    // on, and it has to wait until the list above is in the album.
    addIcons(album, {{"icon_game_speed", album.drawing("ui", "icon/speed")}});
}

}  // namespace art
