/*
 * Draws the equipment icons in three sets: a plain picture for each of ten kinds, a torn scrap of
 * each, and versions of six kinds for each tier. The functions without an outfit make the plain
 * pictures, which also serve for empty places. piecesOf makes the tiered set from an Outfit, using
 * the wardrobe's own drawings for most pieces and beltOf for the belt. drawEquipmentIcons adds the
 * sets in turn and keeps their names apart with suffixes.
 */
#include "../figures/wardrobe.h"
#include "kinds.h"

namespace art {

namespace {
const Ink brown = "#9A5636", jewel = "#FF6F8E";

// Takes no outfit, unlike the sword that piecesOf calls; the argument alone decides which one is
// drawn. The same goes for shield, helmet and coat.
Drawing sword() {
    Shape blade = smooth({{-9, 12, 1}, {9, 12, 1}, {12, -30}, {0, -56, 1}, {-12, -30}});
    // The blue polygon covers the right half of the blade from its middle line, which gives the
    // steel a ridge.
    Drawing sword = lit(blade, "#EAF2FC", {.shade = none}) +
                    fill(polygon({{0, 12}, {9, 12}, {11.8, -30}, {0, -54}}), "#8FACD6") +
                    lit(rectangle(-24, 10, 48, 11, 5), gold, smallPart) +
                    lit(rectangle(-5, 18, 10, 20, 4), brown, {.shade = {4, 0}}) + lit(disc(0, 39, 7), gold, smallPart);
    // The shift comes before the turn, so it runs along the blade: 10 units become about 7 across
    // and 7 down or up.
    return sword.moved(0, 10).turned(45);
}

Drawing shield() {
    Shape board = smooth({{-34, -34, 1}, {0, -42}, {34, -34, 1}, {34, 4}, {20, 30}, {0, 44, 1}, {-20, 30}, {-34, 4}});
    return lit(board, gold, middlePart) + lit(board.grown(-7), "#3F7FC4") + fill(sparkle(0, -2, 24, 0.2), cream);
}

Drawing helmet() {
    // The plume is painted first, so the shell covers its lower end. The dark visor follows the
    // shell and reads as an opening.
    return lit(smooth({{2, -30}, {-8, -44}, {-30, -44}, {-44, -26}, {-46, 4}, {-38, 16, 1}, {-34, -4}, {-22, -20}}),
               ember, {.shade = {4, 6}}) +
           lit(smooth({{-26, 34}, {-28, -4}, {-14, -28}, {8, -34}, {30, -22}, {36, 2}, {36, 28}, {16, 40}, {-12, 40}}),
               "#C9D8EE", {.shade = {8, 8}}) +
           fill(smooth({{-6, -8}, {38, -8, 1}, {38, 5, 1}, {20, 7}, {18, 36}, {8, 38}, {6, 8}}), "#26315C") +
           lit(rectangle(-30, 26, 34, 11, 5), gold, smallPart) + lit(disc(-14, -6, 6), gold, smallPart);
}

Drawing coat() {
    return lit(smooth({{-18, -36},
                       {0, -28},
                       {18, -36},
                       {42, -20},
                       {36, 2, 1},
                       {24, -4},
                       {26, 34, 1},
                       {0, 40},
                       {-26, 34, 1},
                       {-24, -4},
                       {-36, 2, 1},
                       {-42, -20}}),
               "#D2493F", {.shade = {8, 7}}) +
           lit(smooth({{-14, -34}, {0, -26}, {14, -34}, {16, -6}, {0, 6}, {-16, -6}}), cream, middlePart) +
           lit(rectangle(-25, 10, 50, 10, 4), brown, {.shade = {0, 4}}) +
           lit(rectangle(-8, 7, 16, 16, 4), gold, smallPart);
}

Drawing shoe(const Ink& ink, const Ink& cuff = cream) {
    return lit(smooth({{-13, -26, 1}, {13, -26, 1}, {13, 2}, {32, 12}, {34, 24}, {-12, 24}, {-14, 10}}), ink,
               middlePart) +
           lit(rectangle(-17, -32, 34, 13, 6), cuff, smallPart);
}

Drawing shoes(const Ink& ink, const Ink& cuff) {
    // The far shoe is darker and painted first, so the near one overlaps it. They stand 20 apart
    // across and 18 down.
    return shoe(dark(ink, 0.25), dark(cuff, 0.12)).moved(8, -6) + shoe(ink, cuff).moved(-12, 12);
}

Drawing belt(const Ink& strap, const Ink& buckle) {
    // The hole sits higher than the outer oval, which makes the band look seen from above: it is
    // 18 thick in front, from 11 to 29, and 4 at the back. The buckle's opening is cut out too, so
    // the strap shows through it.
    return lit(oval(0, 2, 42, 27) - oval(0, -5, 33, 16), strap, {.shade = {4, 6}}) +
           lit(rectangle(-17, 6, 34, 30, 7) - rectangle(-8, 14, 16, 14, 3), buckle, smallPart) +
           lit(rectangle(-3, 18, 16, 6, 3), cream, {.shade = none});
}

/// A knotted rope, a strap with a pouch, a chain of plates, a jewelled sash, a champion's girdle.
Drawing beltOf(const Outfit& outfit) {
    // The same raised hole as in belt, here 17 thick in front and 5 behind. Tier 1 and tier 2 do
    // not use it.
    const Shape loop = oval(0, -6, 42, 25) - oval(0, -12, 33, 14);
    // Tiers 1 to 4 have their own cases; a number outside them gets the girdle.
    switch (outfit.tier) {
        // The braces are needed: without them the later cases would jump past the set-up of rope,
        // which C++ does not allow.
        case 1: {
            const Shape rope = oval(0, -12, 42, 22) - oval(0, -13, 32, 12);
            Shape twists;
            // The slanted strokes run past the rope above and below, from 14 to -36, and are
            // trimmed to it when painted, so they end exactly at its edge.
            for (int i = -4; i <= 4; i++) twists |= ribbon({{i * 10. - 12, 14}, {i * 10. + 12, -36}}, 2);
            return lit(rope, outfit.plate, fine) + fill(rope & twists, outfit.metal) +
                   lit(ribbon({{-2, 8}, {-12, 22}, {-13, 38}}, 8) | ribbon({{4, 8}, {14, 20}, {20, 32}}, 8),
                       outfit.plate, fine) +
                   lit(oval(0, 6, 11, 10), bright(outfit.plate, 0.3), fine);
        }
        case 2:
            // The belt is raised by 12 but the pouch is not, so the pouch hangs from the strap.
            return belt(brown, outfit.plate).moved(0, -12) +
                   lit(rectangle(19, 4, 26, 34, {3, 3, 11, 11}), "#C9884E", fine) +
                   lit(rectangle(17, 2, 30, 15, {3, 3, 9, 9}), "#E0AA6A", fine) + fill(disc(32, 16, 3.4), cream);
        case 3: {
            Drawing all = lit(loop, outfit.boot, smallPart);
            // The order is from the outside in, so the middle plate overlaps its neighbours.
            // Subtracting x * x / 75 bends the row along the belt: the plates sit at 16 in the
            // middle, 11.7 at 18 and 1.5 at 33. Dividing by 150 darkens them outwards, by 0.12 and
            // then 0.22.
            for (double x : {-33., 33., -18., 18., 0.})
                all += lit(polygon({{-10, -12}, {10, -12}, {11, 16}, {0, 26}, {-11, 16}}).moved(x, 16 - x * x / 75),
                           x ? dark(outfit.plate, std::abs(x) / 150) : outfit.plate, fine) +
                       fill(disc(x, 12 - x * x / 75, 3.4), outfit.cloth);
            return all;
        }
        case 4:
            return lit(loop.moved(0, -6), outfit.metal, smallPart) +
                   lit(polygon({{-14, 4}, {0, 8}, {-6, 46}, {-16, 36}, {-30, 40}}) |
                           polygon({{14, 4}, {0, 8}, {8, 42}, {17, 32}, {30, 34}}),
                       outfit.plate, fine) +
                   lit(sparkle(0, 4, 26, 0.34), gold, fine) + lit(disc(0, 4, 9), "#E8558E", fine);
        default: {
            Shape wing;
            // Three feathers with their tips at 47, 43 and 39 across, each 18 lower than the last.
            // They form one side, and the other is its mirror image.
            for (int i = 0; i < 3; i++) wing |= lock(8, 14, 47 - i * 4, -8 + i * 18, 15, 4, 0.5);
            return lit(loop, outfit.cloth, smallPart) + lit(wing | wing.scaled(-1, 1), outfit.plate, fine) +
                   lit(star(0, 12, 29, 21, 12), outfit.metal, smallPart) + lit(disc(0, 12, 14), alert, smallPart) +
                   fill(sparkle(-3, 9, 8, 0.24), "#FFFFFF");
        }
    }
}

Drawing ring() {
    // The stone is painted over the band and hides the top of it; the pale facet goes on last as a
    // highlight.
    return lit(hoop(0, 12, 30, 19), gold, {.shade = {4, 5}}) +
           lit(polygon({{-18, -26}, {-10, -40}, {10, -40}, {18, -26}, {0, -6}}), jewel, {.shade = {8, 4}}) +
           fill(polygon({{-10, -38}, {-2, -38}, {-8, -27}, {-16, -27}}), "#FFD3DC");
}

Drawing earring() {
    return fill(ribbon({{0, -40}, {10, -41}, {16, -30}, {12, -22}, {4, -20}}, 5), gold) +
           lit(disc(4, -12, 7), gold, smallPart) +
           lit(smooth({{4, -8}, {20, 16}, {18, 32}, {4, 40}, {-10, 32}, {-12, 16}}), "#35BDAA", middlePart);
}

Drawing necklace() {
    return fill(ribbon({{-32, -34}, {-24, 4}, {0, 20}, {24, 4}, {32, -34}}, 6), gold) +
           lit(disc(-26, 0, 5), cream, smallPart) + lit(disc(26, 0, 5), cream, smallPart) +
           lit(sparkle(0, 26, 20, 0.26), "#FFE28A", smallPart);
}

Drawing bracelet() {
    // As on the belts, the raised hole makes the front thicker, 14 against 8, which gives the
    // stones a broad band to sit on.
    return lit(oval(0, 0, 38, 30) - oval(0, -3, 27, 19), gold, {.shade = {4, 6}}) +
           lit(disc(0, 24, 11), "#8A63DE", smallPart) + lit(disc(-26, 14, 6), cream, smallPart) +
           lit(disc(26, 14, 6), cream, smallPart);
}

/// Each piece as it is worn at a tier.
std::vector<Icon> piecesOf(const Outfit& outfit) {
    // Painted behind the helmet, so that its openings look dark and hollow instead of showing the
    // background.
    Drawing lining =
        fill(smooth({{-50, -14}, {-44, -70}, {0, -90}, {60, -78}, {66, -40}, {44, -4}, {-4, 6}}), "#26315C");
    // The far shoulder uses an outfit made on the spot with the metal darkened by 0.25 and lies
    // behind the coat; the near one keeps its true colours and lies in front.
    Drawing sleeves = pauldron({outfit.tier, outfit.cloth, outfit.plate, dark(outfit.metal, 0.25)}).moved(36, -68) +
                      coat(outfit) + pauldron(outfit).moved(-34, -66);
    // The wardrobe's pieces are moved first and scaled after, so the shifts are in the wardrobe's
    // units: the helmet's 80 comes to 46.4 in the icon. The names are bare kinds here, and the
    // caller adds the tier.
    return {
        {"sword", sword(outfit).moved(0, 62).scaled(0.58).turned(45)},
        {"shield", shield(outfit).scaled(0.9)},
        {"helmet", (lining + helmet(outfit)).moved(0, 80).scaled(0.58)},
        {"coat", sleeves.moved(0, 42).scaled(0.72)},
        {"shoes", shoes(blend(outfit.boot, outfit.metal, 0.6), outfit.plate)},  // paler than their card
        {"belt", beltOf(outfit)},
    };
}
}  // namespace

void drawEquipmentIcons(Album& album) {
    const std::vector<Icon> icons = {
        {"sword", sword()},       {"shield", shield()},           {"helmet", helmet()},
        {"coat", coat()},         {"shoes", shoes(brown, cream)}, {"belt", belt(brown, gold)},
        {"ring", ring()},         {"earring", earring()},         {"necklace", necklace()},
        {"bracelet", bracelet()},
    };
    addIcons(album, icons);
    // What an empty place shows.
    addIcons(album, {{"icon_default_weapon", sword()},
                     {"icon_defalut_shield", shield()},
                     {"icon_default_helmet", helmet()},
                     {"icon_default_coat", coat()},
                     {"icon_default_shoes", shoes(brown, cream)},
                     {"icon_default_belt", belt(brown, gold)},
                     {"icon_default_rings", ring()},
                     {"icon_default_earring", earring()},
                     {"icon_defalut_necklace", necklace()},
                     {"icon_default_bracelet", bracelet()}});
    // Reuses the plain pictures, which is why they were kept in a list, and gives names such as
    // sword-piece.
    for (auto& icon : icons) addIcons(album, {{icon.name + "-piece", scrapOf(icon.drawing), 1}});
    for (int tier = 1; tier <= bestTier; tier++) {
        auto pieces = piecesOf(outfits[tier]);
        // The tier is added before the icons go into the album; without it they would carry the
        // same names as the plain set. At tier 2, sword becomes sword-2. The comma keeps both
        // assignments inside the loop.
        for (auto& piece : pieces) piece.name += "-" + std::to_string(tier), piece.sharp = 1;
        addIcons(album, pieces);
    }
}

}  // namespace art
