/*
 * Draws the icons for things the player keeps and uses, and enters them in the album by name. Most
 * helpers return a finished drawing centred near the origin and about 90 units across. Several
 * bags share one sack, which takes its cloth, contents and mark from drawBelongingIcons. In every
 * sum the later drawing lies over the earlier one, so backgrounds and glows stand first.
 */
#include "kinds.h"

namespace art {

namespace {
// The contents go in first, so the cloth and the ruffle cover their lower part and they seem to
// stick out of the mouth at y -16. Anything meant to be seen has to rise above the ruffle, whose
// tips reach about -33. The mark takes a much brighter tone of the same cloth, so it fits whatever
// ink is passed.
Drawing sack(const Ink& cloth, const Drawing& inside, const Shape& mark) {
    return inside +
           lit(smooth({{-16, -16, 1}, {16, -16, 1}, {37, 14}, {28, 40}, {-28, 40}, {-37, 14}}), cloth,
               {.shade = {7, 8}}) +
           lit(smooth({{-18, -16}, {-25, -31, 1}, {-8, -26}, {0, -33, 1}, {8, -26}, {25, -31, 1}, {18, -16}}),
               bright(cloth, 0.25), fine) +
           lit(rectangle(-19, -19, 38, 8, 4), gold, fine) + fill(mark.scaled(1.05).moved(0, 15), bright(cloth, 0.75));
}
// A square with knobs at the top and right and notches at the left and bottom. The brackets are
// needed: minus binds tighter than |, so without them the notches would be cut from the top knob
// alone.
Drawing memory() {
    Shape piece = (rectangle(-27, -22, 54, 52, 6) | disc(0, -28, 11)) - disc(-28, 5, 10) - disc(0, 31, 9);
    return lit((piece | disc(31, 5, 10)).turned(-9), "#9F8AF0", middlePart) +
           lit(sign::heart().scaled(0.92).moved(3, 2), "#FF9EBE", fine);
}
// Four flat facets meet at (-5, -4) and together fill the outline exactly. Moving a corner means
// moving it in the outline and in each facet that shares it, or the base colour shows through.
Drawing transcendental() {
    return fill(disc(0, 0, 46), outwards({{0.2, "#FFE9A8", 0.8}, {1, "#FFC247", 0}})) +
           lit(polygon({{0, -44}, {20, -10}, {13, 34}, {0, 44}, {-13, 34}, {-20, -10}}), "#FFB83D", {.shade = none}) +
           fill(polygon({{0, -44}, {-20, -10}, {-5, -4}}), "#FFF0B8") +
           fill(polygon({{0, -44}, {20, -10}, {-5, -4}}), "#FFD368") +
           fill(polygon({{-20, -10}, {-5, -4}, {0, 44}, {-13, 34}}), "#FFC95A") +
           fill(polygon({{-5, -4}, {20, -10}, {13, 34}, {0, 44}}), "#D9822A") +
           fill(sparkle(25, -26, 10, 0.22) | sparkle(-28, 22, 8, 0.22), "#FFFDF0");
}
// Five kites at steps of 72 make the full 360. Their inner tips lie 17 from the middle and the
// star's points reach 21, and the star comes last. Another colour needs a new count and a new
// step.
Drawing substitute() {
    Drawing around;
    const Ink inks[] = {"#F0506E", "#FFC247", "#5FC86A", "#4FA9EE", "#A067EE"};
    for (int i = 0; i < 5; i++)
        around += lit(polygon({{0, -46}, {11, -32}, {0, -17}, {-11, -32}}).turned(i * 72), inks[i], fine);
    return fill(disc(0, 0, 46), outwards({{0.2, "#FFFFFF", 0.5}, {1, "#FFFFFF", 0}})) + around +
           lit(star(0, 0, 21, 10, 5), "#FFFDF0", fine);
}
// Built upright with the tip at (0, -46), then turned as a whole, so the numbers stay symmetrical
// about x 0.
Drawing dart() {
    return (lit(polygon({{-3, -6}, {3, -6}, {0, -46}}), steel, {.shade = none}) +
            lit(rectangle(-5.4, -10, 10.8, 28, 4), gold, fine) +
            fill(rectangle(-5.4, -3, 10.8, 3) | rectangle(-5.4, 4, 10.8, 3), "#9A5636") +
            lit(polygon({{-3, 16}, {-18, 30}, {-18, 46}, {0, 36}}) | polygon({{3, 16}, {18, 30}, {18, 46}, {0, 36}}),
                ember, smallPart))
        .turned(-42);
}
// Each side is a sheet 39 units wide with nine stickers, 11.4 wide in cells of 13. For i = 5 the
// column is 2 and the row 1, so the sticker starts at u 27, v 14.
Drawing cube() {
    const Ink inks[] = {"#F0506E", "#FFC247", "#4FA9EE", "#5FC86A", "#FFF3DA", "#A067EE"};
    Drawing faces;
    for (int side = 0; side < 3; side++)
        for (int i = 0; i < 9; i++) {
            // Three sheets that meet in the middle.
            const double u0 = i % 3 * 13 + 1, v0 = i / 3 * 13 + 1, u1 = u0 + 11.4, v1 = v0 + 11.4;
            // Maps a point of the flat sheet onto the top, left or right side. The corner (39, 39)
            // of the top, (39, 0) of the left and (0, 0) of the right all land at about (0, -1),
            // so the slopes must be changed together.
            auto at = [&](double u, double v) {
                if (side == 0) return Point{(u - v) * 0.94, (u + v) * 0.5 - 40};
                if (side == 1) return Point{-36.6 + u * 0.94, -20.5 + u * 0.5 + v * 1.04};
                return Point{u * 0.94, -1 - u * 0.5 + v * 1.04};
            };
            // The factors 5 and 7 share no divisor with 6, so six stickers in a row take six
            // different inks. The top is brightened and the sides darkened to set them apart.
            faces += fill(polygon({at(u0, v0), at(u1, v0), at(u1, v1), at(u0, v1)}).grown(-0.6).grown(1.2),
                          side == 2   ? dark(inks[(i * 5 + 2) % 6], 0.3)
                          : side == 1 ? dark(inks[(i * 7 + 1) % 6], 0.08)
                                      : bright(inks[(i * 5) % 6], 0.2));
        }
    // The dark hexagon lies under the stickers and shows through as the lines between them.
    return fill(polygon({{0, -41}, {37, -20.5}, {37, 21}, {0, 42}, {-37, 21}, {-37, -20.5}}).grown(2), "#241A4C") +
           faces + fill(sparkle(30, -34, 11, 0.22), "#FFFDF0");
}
Drawing coal() {
    Drawing lumps;
    // The first row fixes the type for the others, so its numbers need their decimal points: with
    // a plain 1 the third value would become an int and 0.95 would turn into 0. Each lump is
    // scaled before it is moved, so its size does not shift its place. The last one lies in front.
    for (auto& [x, y, k] : {std::tuple{-18., 18., 1.}, {19., 20., 0.95}, {0., -2., 1.1}})
        lumps += lit(polygon({{-20, 8}, {-14, -12}, {4, -18}, {20, -6}, {18, 12}, {0, 18}}).scaled(k).moved(x, y),
                     "#4A4468", middlePart) +
                 fill(polygon({{-6, 2}, {2, -8}, {8, 0}, {2, 6}}).scaled(k).moved(x, y), "#FF9A3C");
    return lit(smooth({{2, -46, 1}, {10, -30}, {22, -16}, {14, 4}, {-14, 4}, {-20, -14}, {-8, -22}}), "#F0642E",
               smallPart) +
           fill(smooth({{0, -24, 1}, {9, -10}, {4, 2}, {-8, 2}, {-8, -10}}), "#FFC94F") + lumps;
}
Drawing fairyFeather() {
    return lit(smooth({{-14, 34, 1}, {-26, 4}, {-4, -30}, {28, -44, 1}, {34, -18}, {18, 10}, {2, 20}}), "#A9F3E4",
               {.shade = {6, 7}, .depth = 0.2}) +
           fill(ribbon({{-22, 44}, {-2, 6}, {26, -36}}, 3), "#FFFFFF") + fill(sparkle(-26, -26, 9, 0.22), "#FFF6C8");
}
Drawing primrosePetal() {
    Shape petal = smooth({{-4, 38, 1}, {-34, 4}, {-28, -30}, {-8, -24, 1}, {14, -40}, {36, -14}, {22, 18}});
    return lit(petal, "#FFE98A", {.shade = {7, 8}, .depth = 0.2}) + fill(lock(-4, 34, 0, -6, 18, 2, 0.25), "#F59A2E") +
           fill(sparkle(-30, 30, 7, 0.22), "#FFFDF0");
}
// The inner disc is shifted up and to the left by about 2, so the dark one beneath shows as a
// crescent at the lower right and the face looks sunken.
Drawing demonCoin() {
    return lit(disc(0, 0, 38), "#7A5AC0", middlePart) + fill(disc(0, 0, 30), "#2E2060") +
           fill(disc(-1.4, -1.6, 29), "#4A3A92") + fill(sign::horns().scaled(1.25), "#FFC46A") +
           fill(disc(-5, 5, 2.6) | disc(5, 5, 2.6), "#2E2060");
}
}  // namespace

/// What the player keeps for its use.
void drawBelongingIcons(Album& album) {
    const Drawing meat = lit(smooth({{-14, 0}, {-12, -20}, {4, -26}, {18, -16}, {16, 2}}), "#C9713F", fine) +
                         lit(disc(8, -29, 5) | disc(16, -27, 5), cream, fine);
    const Drawing rubies = lit(polygon({{-12, -10}, {-20, -26}, {-10, -36}, {4, -34}, {8, -18}}), "#F0406A", fine) +
                           lit(polygon({{4, -10}, {2, -28}, {14, -38}, {24, -26}, {18, -10}}), "#E8355E", fine);
    // Used by two bags, bag-coin and gods-bag.
    const Drawing coins = lit(disc(-9, -26, 11), gold, fine) + lit(disc(9, -29, 12), brightGold, fine);
    const Drawing letters = lit(rectangle(-20, -40, 24, 28, 2).turned(-8), cream, fine) +
                            lit(rectangle(0, -42, 24, 28, 2).turned(8), "#E9DCFF", fine);
    // In gods-bag the scaling applies to the sack alone, not to the star behind it, because the
    // call binds tighter than the plus.
    addIcons(album, {
                        {"bag-food", sack("#A8764A", meat, sign::wheel()), 1},
                        {"bag-ruby", sack("#8A2E4E", rubies, sign::gem()), 1},
                        {"bag-coin", sack("#4E8A5A", coins, sign::house()), 1},
                        {"bag-memory", sack("#6A55B8", letters, sign::heart()), 1},
                        {"gods-bag",
                         fill(star(0, 0, 47, 34, 12), outwards({{0.3, "#FFF0B0", 0.9}, {1, "#FFD368", 0.75}})) +
                             sack("#E8E0F5", coins, sign::sun()).scaled(0.9),
                         1},
                        {"memory", memory(), 1},
                        {"transcendental", transcendental(), 1},
                        {"substitute", substitute(), 1},
                        {"dart", dart(), 1},
                        {"cube", cube(), 1},
                        {"furnace", coal(), 1},
                        {"feather", fairyFeather(), 1},
                        {"petal", primrosePetal(), 1},
                        {"coin-demon", demonCoin(), 1},
                    });
}

}  // namespace art
