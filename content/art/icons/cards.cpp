/*
 * Paints the soldiers' portrait cards, each a figure before a coloured wall with a token over the
 * lower right corner. Small functions draw the figures and tokens around the origin, and
 * drawCardIcons pairs them in a table of Soldier entries, taking other figures from heads found
 * through the album. addCard then gives each entry the same sheet, border and placing. A new card
 * therefore needs one more table row, plus a drawing if its figure or token is new.
 */
#include "../figures/wardrobe.h"
#include "faces.h"

namespace art {

namespace {
Drawing snail() {
    return lit(smooth({{-34, 26}, {-36, 4}, {-30, -8}, {-20, -4}, {-18, 10}, {20, 14}, {36, 28}}), "#A8C86A",
               smallPart) +
           fill(ribbon({{-32, -4}, {-38, -18}}, 3) | ribbon({{-25, -5}, {-22, -19}}, 3) | disc(-38, -20, 4) |
                    disc(-22, -21, 4),
                "#7FA04E") +
           lit(disc(8, -2, 23), "#C9713F", middlePart) + fill(sign::spiral().scaled(1.1).moved(8, -2), "#F0C08A") +
           fill(oval(-29, 4, 2.6, 3.6), ink) + lit(polygon({{-12, -24}, {8, -40}, {28, -24}}), "#8FA3C8", fine);
}
Drawing waffle() {
    Drawing wall = lit(rectangle(-30, -26, 60, 54, 8), "#E0A04E", middlePart);
    // Remainder and quotient of i give column and row of a three by three grid. For i = 5 they are
    // 2 and 1, which puts the dent at x = 10, y = -5. The negative shade offsets reverse the
    // direction used on the wall, so the dents look pressed in.
    for (int i = 0; i < 9; i++)
        wall += lit(rectangle(-25 + i % 3 * 17.5, -21 + i / 3 * 16, 14, 12, 2), "#B8733A",
                    {.shade = {-2, -2}, .rim = none});
    return wall +
           lit(rectangle(-34, -36, 14, 14, 3) | rectangle(-7, -36, 14, 14, 3) | rectangle(20, -36, 14, 14, 3),
               "#F0B868", fine) +
           fill(oval(-9, 0, 5, 7) | oval(10, 0, 5, 7), "#FFF3E4") + fill(disc(-10, 1, 3) | disc(9, 1, 3), ink) +
           fill(smooth({{-20, -26, 1}, {18, -26, 1}, {12, -12}, {4, -19}, {-6, -8}, {-14, -18}}), "#FFF0B8");
}
Drawing crow() {
    // The tail comes first and the near wing last, so the body covers the root of one and lies
    // under the other.
    return lit(lock(6, 10, 36, 34, 24, 4, 0.4), "#2E2A5A", fine) +
           lit(smooth({{-22, -22}, {-4, -36}, {16, -24}, {26, 4}, {10, 28}, {-14, 26}, {-24, 4}}), "#3F3A78",
               middlePart) +
           lit(polygon({{-20, -22}, {-44, -10}, {-18, -6}}), gold, fine) + fill(disc(-9, -16, 6), "#FFE28A") +
           fill(disc(-10, -16, 3), ink) + lit(smooth({{-12, -30, 1}, {16, -38}, {24, -24, 1}, {0, -26}}), ember, fine) +
           lit(lock(-4, 0, 26, 18, 20, 7, 0.4), "#5B55A8", fine);
}
Drawing moth() {
    Drawing wings;
    // A scale of -1 in x mirrors the right wing to the left. The eye spot is round, so moving its
    // centre to side * 26 is enough.
    for (double side : {-1, 1})
        wings +=
            lit(smooth({{3, 4, 1}, {12, -20}, {40, -28, 1}, {38, -4}, {24, 10}}).scaled(side, 1), "#E9DCFF",
                smallPart) +
            lit(smooth({{3, 6, 1}, {22, 10}, {26, 22}, {14, 34, 1}, {6, 22}}).scaled(side, 1), "#B9A0F0", smallPart) +
            fill(hoop(side * 26, -11, 7, 3.6), "#7A5AC0");
    // The body is 6.4 wide to each side and the wings begin at 3, so painting it after them hides
    // their roots.
    return wings + lit(oval(0, 6, 6.4, 18), "#FFF3DA", fine) +
           fill(ribbon({{-2, -12}, {-8, -26}, {-16, -30}}, 2.6) | ribbon({{2, -12}, {8, -26}, {16, -30}}, 2.6),
                "#FFF3DA") +
           fill(disc(-3, -6, 2) | disc(3, -6, 2), ink);
}

// The table fills these fields by position, so their order here must match the rows in
// drawCardIcons.
struct Soldier {
    const char* name;
    // Must arrive at its final size, since addCard moves it but does not scale it.
    Drawing who;
    // The middle tone of the background; addCard brightens it for the top and darkens it for the
    // bottom.
    Ink wall;
    Drawing carries;  ///< what he is known by, over the lower right corner
};

// Like the other tokens, drawn around 0, 0, because addCard moves it from there to the card's
// corner.
Drawing drum() {
    return lit(smooth({{-16, -8, 1}, {16, -8, 1}, {14, 12}, {0, 16}, {-14, 12}}), "#D2493F", fine) +
           fill(ribbon({{-13, -3}, {-5, 12}, {4, -2}, {12, 12}}, 2), gold) + lit(oval(0, -8, 16, 6), cream, fine);
}
Drawing bread() {
    return lit(smooth({{-18, 8, 1}, {-18, -4}, {0, -14}, {18, -4}, {18, 8, 1}, {0, 12}}), "#E0A04E", fine) +
           fill(ribbon({{-9, -6}, {-5, 2}}, 3) | ribbon({{0, -8}, {4, 0}}, 3) | ribbon({{9, -6}, {13, 1}}, 3),
                "#FFE3B0");
}
Drawing rapier() {
    return (lit(polygon({{-2, 8}, {0, -28}, {2, 8}}), steel, {.shade = none}) + lit(hoop(0, 12, 8, 5), gold, fine) +
            lit(rectangle(-2, 10, 4, 12, 2), leather, fine))
        .turned(38)
        .scaled(1.15);
}
Drawing needle() {
    // The eye is cut out of the shape before it is lit, so it is a real hole, and the thread
    // starts at its centre, 0, 12.
    return (lit(lock(0, 18, 0, -26, 9, 0, 0.2) - oval(0, 12, 1.6, 4), "#E8F0FA", fine) +
            fill(ribbon({{0, 12}, {-12, 18}, {-16, 4}, {-22, 10}}, 2.4), ember))
        .turned(38);
}
Drawing bandage() { return lit(disc(0, 0, 15), cream, fine) + fill(sign::plus().scaled(0.6), "#E4537A"); }
Drawing medalOf() {
    return lit(polygon({{-9, -18}, {9, -18}, {4, 0}, {-4, 0}}), ember, fine) +
           lit(star(0, 6, 14, 7, 5), brightGold, fine);
}
Drawing fan() {
    Drawing fan;
    // The remainder is -1 for i = -1, which still counts as true, so the blades at -22 and 22
    // degrees are pink and those at -44, 0 and 44 cream.
    for (int i = -2; i <= 2; i++)
        fan += lit(polygon({{0, 14}, {-6, -16}, {6, -16}}).turned(i * 22.), i % 2 ? Ink("#FF9EC0") : Ink(cream), fine);
    return fan + fill(disc(0, 13, 3.4), gold);
}
Drawing bow() { return lit(sign::bow(), gold, fine); }
Drawing purse() {
    return lit(smooth({{-6, -12, 1}, {6, -12, 1}, {16, 6}, {8, 16}, {-8, 16}, {-16, 6}}), "#9A5636", fine) +
           lit(rectangle(-8, -15, 16, 5, 2), gold, fine) + fill(disc(0, 4, 5.4), brightGold);
}
Drawing rose() { return lit(disc(0, 0, 12), "#FF6F8E", fine) + fill(hoop(0, 0, 8, 6) | disc(0, 0, 2.6), "#A5284E"); }
Drawing letter() {
    return lit(rectangle(-15, -10, 30, 20, 3), cream, fine) + fill(polygon({{-13, -9}, {13, -9}, {0, 3}}), "#D9B98C") +
           fill(disc(0, 2, 4), ember);
}
Drawing spear() {
    return lit(rectangle(-2, -8, 4, 30, 2), leather, fine) +
           lit(polygon({{0, -26}, {7, -10}, {0, -6}, {-7, -10}}), steel, fine);
}
Drawing shieldOf() { return lit(sign::shield().scaled(0.9), "#8FA3C8", fine) + fill(sign::plus().scaled(0.36), cream); }
Drawing lantern() {
    // The glow fades to nothing at its rim, so no edge shows against the wall.
    return fill(disc(0, 0, 20), outwards({{0, "#FFE9A8", 0.9}, {1, "#FFE9A8", 0}})) +
           lit(sign::moon().scaled(0.75), "#FFE28A", fine);
}

void addCard(Album& album, const Soldier& soldier) {
    // Used four times below: as paper, for both borders and in the window. Changing its size means
    // adjusting the wall's rectangle too, which has its own numbers.
    const Shape sheet = rectangle(-33, -44, 66, 88, 8);
    // The cream border is painted after the figure and covers whatever reaches past the wall. The
    // wall is inset by 5.5 and the border is 5.4 wide, so they nearly meet. The token comes last,
    // over the border. The window joins a disc to the sheet to leave it room outside the card: the
    // disc reaches x = 47 and y = 51, the sheet 33 and 44.
    album.add("ui", {.name = std::string("icon/") + soldier.name,
                     .drawing = lit(sheet, cream, {.shade = {3, 4}}) +
                                fill(rectangle(-27.5, -38.5, 55, 77, 4),
                                     downwards(bright(soldier.wall, 0.4), dark(soldier.wall, 0.2))) +
                                soldier.who.moved(-1, -5) + fill(edge(sheet, 5.4), cream) +
                                fill(edge(sheet.grown(-5), 1.4), gold) + soldier.carries.moved(20, 27),
                     .frame = Box::sized(-48, -48, 96, 96),
                     .window = sheet | disc(22, 26, 25)});
}
}  // namespace

/// The demon king's soldiers, as their cards show them.
void drawCardIcons(Album& album) {
    // Each of these four heads serves two cards, so it is fitted once and copied into both rows.
    const Drawing lion = fitted(headOf(album, "lion"), 66), cookie = fitted(headOf(album, "cookie"), 62),
                  rosebud = fitted(headOf(album, "thornling"), 62), shade = fitted(headOf(album, "ghoul"), 64);
    const Ink savanna = "#E9A04E", sugar = "#F0A0C0", forest = "#6FA878", dusk = "#7A68C0";
    // Figures drawn here are scaled by hand to suit the wall: the waffle is 68 wide, and 0.82
    // makes that about 56 against the wall's 55. The general and the queen are fitted larger and
    // raised a little; addCard's own shift comes on top, so the general ends 9 units up.
    const Soldier soldiers[] = {
        {"card-drummer", lion, savanna, drum()},
        {"card-baker", cookie, sugar, bread()},
        {"card-fencer", rosebud, forest, rapier()},
        {"card-snail", snail().scaled(0.78), forest, spear()},
        {"card-nurse", cookie, "#A8D8E8", bandage()},
        {"card-wall", waffle().scaled(0.82), sugar, shieldOf()},
        {"card-courier", crow().scaled(0.8), dusk, letter()},
        {"card-needle", rosebud, "#B8A04E", needle()},
        {"card-general", fitted(headOf(album, "centurion"), 76).moved(0, -4), "#D9574A", medalOf()},
        {"card-queen", fitted(headOf(album, "sweet-queen"), 72).moved(0, -3), "#E87AA8", rose()},
        {"card-dancer", shade, "#C070A8", fan()},
        {"card-archer", shade, "#4F86A8", bow()},
        {"card-treasurer", lion, "#7FA05A", purse()},
        {"card-moth", moth().scaled(0.82), "#3F3A92", lantern()},
    };
    for (auto& soldier : soldiers) addCard(album, soldier);
}

}  // namespace art
