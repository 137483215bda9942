/*
 * Draws the badges and signs for camps, callings, blessings, growth lines, vows and ancient gear.
 * A few frame functions each take an ink and a mark or emblem, so a family of icons shares one
 * build and differs in its arguments. drawEmblemIcons lists the combinations under their album
 * names and adds them together. Last come two scraps, made by passing whole pictures through
 * scrapOf.
 */
#include "../figures/wardrobe.h"
#include "kinds.h"

namespace art {

namespace {
/// What somebody has chosen to be, on a shield-shaped badge.
Drawing calling(const Ink& ink, const Drawing& emblem) {
    // Shrinking the same outline by 5 leaves an even gold rim. The emblem is painted last and is
    // not trimmed to the badge, so it must be drawn small enough to fit.
    Shape badge = smooth({{-36, -36, 1}, {0, -43}, {36, -36, 1}, {37, 2}, {22, 30}, {0, 44, 1}, {-22, 30}, {-37, 2}});
    return lit(badge, gold, middlePart) + fill(badge.grown(-5), downwards(bright(ink, 0.25), dark(ink, 0.25))) + emblem;
}
// The first number stretches blade and guard but leaves grip and pommel alone: 0.8 gives a blade 8
// wide, 1.25 one of 12.5. The turn comes last, so the sword is laid out upright.
Drawing hilted(double wide, double turn) {
    return (lit(polygon({{-5 * wide, 12}, {-5 * wide, -24}, {0, -33}, {5 * wide, -24}, {5 * wide, 12}}), steel,
                {.shade = {5 * wide, 0}}) +
            lit(rectangle(-12 * wide, 10, 24 * wide, 6, 3), gold, fine) +
            lit(rectangle(-2.6, 15, 5.2, 13, 2), leather, fine) + lit(disc(0, 30, 4), gold, fine))
        .turned(turn);
}

/// What the gods lend: wings of light or of night around their sign.
Drawing blessing(const Ink& ink, const Shape& mark, const Ink& markInk) {
    Drawing wings;
    // Three feathers a side, their tips at heights -24, -7 and 10, each shorter and narrower than
    // the one above. The middle one is darker, which keeps them apart where they overlap.
    for (double side : {-1, 1})
        for (int i = 0; i < 3; i++)
            wings += lit(lock(6, 12, 44 - i * 3, -24 + i * 17, 17 - i * 2, -7, 0.5).scaled(side, 1),
                         i % 2 ? dark(ink, 0.12) : ink, fine);
    return fill(disc(0, 0, 46), outwards({{0.2, markInk, 0.6}, {1, markInk, 0}})) + wings +
           lit(mark.scaled(1.25).moved(0, 2), markInk, smallPart);
}

/// The light in which the chosen of a camp stand: sun or moon behind a veil.
Drawing halo(const Ink& ink, const Ink& heart) {
    // The disc fades to nothing at its edge, while the star keeps half strength out to its points,
    // so the rays stay visible over the fading light.
    return fill(disc(0, 0, 47), outwards({{0.25, ink, 0.9}, {1, ink, 0}})) + fill(star(0, 0, 46, 27, 12, 0), ink, 0.5) +
           fill(disc(0, 0, 22), heart);
}

/// The fairy grows along four lines, each a bud on the same twig.
Drawing line(const Ink& ink, const Shape& mark) {
    // Bud and mark share the centre 9, 4, right of the middle, to leave the twig room. Moving one
    // means moving the other.
    return lit(ribbon({{-34, 40}, {-24, 12}, {-32, -10}, {-22, -32}}, 5), "#6FA35A", fine) +
           lit(lock(-27, 20, -44, 8, 12, 3, 0.5) | lock(-30, -12, -14, -28, 12, 3, 0.5), "#8FCB6A", fine) +
           lit(disc(9, 4, 32), ink, middlePart) + fill(disc(9, 4, 26.5), dark(ink, 0.25)) +
           fill(mark.scaled(1.15).moved(9, 4), cream);
}

/// A folded letter with a seal.
Drawing vow(const Ink& ink, const Shape& mark) {
    // The layers run from back to front: envelope, sheet, writing, front pocket, folds, seal. The
    // pocket is cut down to 0, 12, so the sheet shows above it, and the seal covers that point.
    // The mark is scaled before it is moved; the other way round, its shift of 13 would shrink to
    // 10.4 and leave the seal's centre.
    return lit(polygon({{-38, -22}, {0, -42}, {38, -22}, {38, 38}, {-38, 38}}), "#E9D6B0", middlePart) +
           lit(rectangle(-29, -30, 58, 46, 3), "#FFFDF2", fine) +
           fill(rectangle(-21, -23, 42, 3, 1) | rectangle(-21, -15, 30, 3, 1), "#C9B79A") +
           lit(polygon({{-38, -22}, {0, 12}, {38, -22}, {38, 38}, {-38, 38}}), cream, {.shade = {4, 5}}) +
           fill(ribbon({{-36, 36}, {-8, 8}}, 2) | ribbon({{36, 36}, {8, 8}}, 2), "#D9C3A0") +
           lit(disc(0, 13, 20), ink, smallPart) + fill(mark.scaled(0.8).moved(0, 13), bright(ink, 0.8));
}

Drawing ancient(const Ink& ink, const Shape& mark) {
    Shape slab =
        smooth({{-30, -40, 1}, {6, -44}, {31, -37, 1}, {35, 0}, {31, 39, 1}, {2, 43}, {-33, 37, 1}, {-35, -4}});
    Shape cracks = ribbon({{-33, -18}, {-22, -12, 1}, {-26, -2}}, 2.4) | ribbon({{32, 20}, {22, 24, 1}, {25, 34}}, 2.4);
    // The mark is painted twice, first dark and one unit down and right, then bright, so the dark
    // copy shows as a thin shadow along its edge.
    return fill(disc(0, 0, 47), outwards({{0.5, ink, 0.5}, {1, ink, 0}})) + lit(slab, "#8C86A8", {.shade = {7, 7}}) +
           fill(cracks, "#5A5478") + fill(mark.scaled(1.3).moved(1, 1), dark(ink, 0.5)) +
           fill(mark.scaled(1.3), bright(ink, 0.35)) +
           fill(rectangle(-20, -34, 7, 4, 1) | rectangle(-8, -34, 12, 4, 1) | rectangle(9, -34, 8, 4, 1) |
                    rectangle(-16, 31, 12, 4, 1) | rectangle(2, 31, 8, 4, 1) | rectangle(15, 31, 5, 4, 1),
                bright(ink, 0.2));
}

// Laid out upright with the head at the top, then turned as a whole, as the mallet is.
Drawing staff() {
    return (lit(rectangle(-2.8, -14, 5.6, 48, 2), leather, fine) + lit(disc(0, -20, 12), gold, fine) +
            fill(sparkle(0, -20, 10, 0.24), "#FFFDF0"))
        .turned(32);
}
Drawing mallet() {
    return (lit(rectangle(-3, -10, 6, 44, 2), leather, fine) +
            lit(rectangle(-19, -27, 38, 22, 5), "#8FA3C8", smallPart) +
            fill(rectangle(-19, -27, 7, 22, 3) | rectangle(12, -27, 7, 22, 3), gold))
        .turned(28);
}
Drawing crossbow() { return lit(sign::bow().scaled(1.62), gold, fine); }
// The cards have a fan of their own under this name; the unnamed namespace keeps the two apart.
Drawing fan() {
    Drawing fan;
    // Five blades at -46, -23, 0, 23 and 46 degrees. The odd ones, -1 included, take the darker
    // violet.
    for (int i = -2; i <= 2; i++)
        fan += lit(polygon({{0, 24}, {-9, -22}, {0, -26}, {9, -22}}).turned(i * 23.),
                   i % 2 ? Ink("#8A6AE0") : Ink("#C9B0FF"), fine);
    return fan + lit(disc(0, 22, 5), gold, fine);
}

}  // namespace

void drawEmblemIcons(Album& album) {
    // The light and dark callings use the first pair, the two sword callings the second; blue also
    // colours the small shield so that it matches its badge.
    const Ink day = "#F0A83A", dusk = "#4A3A92", blue = "#3F78C8", red = "#B83A4A";
    const std::vector<Icon> icons = {
        {"L_light", halo("#FFD368", "#FFF3DA")},
        {"D_light", halo("#8A6BE0", "#DCD0FF")},
        {"icon_chr_light", calling(day, lit(sign::sun().scaled(1.35), "#FFF3B0", fine))},
        {"icon_chr_dark", calling(dusk, lit(sign::moon().scaled(1.3), "#E9DCFF", fine))},
        {"icon_chr_sns",
         calling(blue, hilted(0.8, 40).moved(4, -1) + lit(sign::shield().scaled(0.95).moved(-7, 7), "#E6EFFA", fine) +
                           fill(sign::shield().scaled(0.62).moved(-7, 7), blue))},
        {"icon_chr_th", calling(red, hilted(1.25, 40))},
        {"symbol_wizard", calling("#B83A6A", staff())},
        {"symbol_warrior", calling("#C98A3E", mallet())},
        {"symbol_shooter", calling("#4F7A5A", crossbow())},
        {"symbol_summoner", calling("#4F3A9A", fan())},
        {"blessing_light", blessing("#FFF3D0", sign::sun(), "#FFB83A")},
        {"blessing_dark", blessing("#8A78D0", sign::moon(), "#E9C0FF")},
        {"line-mind", line("#E8688E", sign::heart())},
        {"line-wings", line("#2FA99A", sign::wing())},
        {"line-body", line("#E08A3A", sign::fist())},
        {"line-dew", line("#3F9AE0", sign::drop())},
        {"vow-1", vow("#D9486A", sign::heart())},
        {"vow-2", vow("#3F78C8", sign::sword())},
        {"vow-3", vow("#2F9A8A", sign::wing())},
        {"vow-4", vow("#6A4AB0", sign::crown())},
        {"ancient-equipment", ancient("#FF9A4A", sign::swords())},
        {"ancient-accessory", ancient("#5FD0F0", sign::ring())},
    };
    addIcons(album, icons);
    // The names have different lengths, but std::pair turns both into plain character pointers, so
    // the two pairs have one type and can share a list. The list lives until the loop ends, so the
    // references into it hold.
    for (auto& [name, whole] :
         {std::pair{"stone-piece", crystal("#8A63DE") + fill(sparkle(-1, -1, 17, 0.24), "#E4FFF4")},
          std::pair{"card-piece", lit(rectangle(-25, -36, 50, 72, 7), cream, middlePart) +
                                      fill(rectangle(-19, -30, 38, 60, 4), "#5A3AA0") +
                                      fill(sign::horns(), "#FFB35C")}})
        addIcons(album, {{name, scrapOf(whole), 1}});
}

}  // namespace art
