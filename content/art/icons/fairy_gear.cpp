/*
 * Draws the fairy's equipment, one function for each kind of piece, with the tier as the only
 * input. The tier picks inks from the outfits table or a local list and decides which parts are
 * added, so higher tiers gain rays, beads or extra layers. Drawings are built by adding, and what
 * is added later covers what came before: glory goes first and the jewel last where a piece has
 * them. At the end the functions themselves are handed to addSlot and addTiers, which receive them
 * uncalled.
 */
#include "tiers.h"

namespace art {

namespace {
Drawing wing(int tier) {
    const Outfit& o = outfits[tier];
    const Ink vein = bright(o.metal, 0.7);
    const Light light{.shade = {4, 6}, .depth = 0.2};
    Drawing wings;
    // Takes the right wing and mirrors it by scaling x with -1. Each side is lit on its own after
    // mirroring, so the light falls from the same direction on both. Pairs pile up in call order,
    // which is why the cases below begin with the lower, darker wings.
    auto pair = [&](const Shape& right, const Ink& ink, const Shape& mark) {
        wings += lit(right.scaled(-1, 1), ink, light) + lit(right, ink, light) + fill(mark.scaled(-1, 1) | mark, vein);
    };
    const Ink ink = tier == 1 ? o.plate : tier == 5 ? Ink("#FFE9A8") : o.metal;
    switch (tier) {
        case 1:
            pair(smooth({{3, 14, 1}, {6, -20}, {24, -38}, {40, -28}, {36, -4}}), ink,
                 ribbon({{8, 4}, {29, -24}}, 2.4) | ribbon({{13, 4}, {33, -12}}, 2));
            break;
        case 2:
            pair(lock(3, 10, 24, 38, 20, 4, 0.6), dark(ink, 0.12), ribbon({{6, 14}, {20, 32}}, 2));
            pair(lock(3, 8, 42, -30, 32, -4, 0.62), ink, ribbon({{8, 3}, {34, -23}}, 2.4));
            break;
        case 3:
            pair(lock(3, 10, 34, 32, 18, 4, 0.6), dark(ink, 0.14), ribbon({{6, 13}, {28, 27}}, 2));
            pair(lock(3, 4, 46, -8, 18, -2, 0.6), ink, ribbon({{6, 3}, {38, -6}}, 2));
            pair(lock(3, 0, 34, -42, 22, -4, 0.6), ink, ribbon({{6, -4}, {30, -34}}, 2.2));
            break;
        // Tiers 4 and 5 share this shape; 5 then adds a narrow ember pair on top.
        default:
            pair(smooth({{3, 6, 1}, {26, 8}, {34, 22}, {26, 42, 1}, {14, 30}}), dark(ink, 0.16), disc(23, 22, 4.4));
            pair(smooth({{3, 4, 1}, {12, -26}, {44, -44, 1}, {46, -18}, {32, 6}}), ink,
                 disc(31, -20, 6) | disc(18, -6, 3));
            if (tier == 5) pair(lock(2, -10, 12, -44, 9, -7, 0.2), ember, disc(12, -42, 3));
    }
    return glory(tier) + wings + lit(rectangle(-4.4, -14, 8.8, 36, 4.4), o.boot, {.shade = {2, 3}}) +
           jewel(tier).scaled(0.72).moved(0, -8);
}

Drawing dress(int tier) {
    const Outfit& o = outfits[tier];
    const Ink cloth = tier == 1 ? o.plate : bright(o.cloth, 0.16);
    const std::vector<Point> bodice{{-12, -10}, {-13, -40, 1}, {0, -31}, {13, -40, 1}, {12, -10}};
    // A plain trapezoid fills the middle and petals fan out over it. With 4 petals, at takes
    // -0.75, -0.25, 0.25 and 0.75; the outer ones end 0.75 * 0.75 * 6, about 3.4, higher, which
    // rounds the hem. Petal width shrinks as their number grows, but at 2.3 / petals they still
    // overlap.
    auto skirt = [&](double wide, double low, int petals) {
        Shape all = polygon({{-9, -14}, {9, -14}, {wide * 0.9, low - 8}, {-wide * 0.9, low - 8}});
        for (int i = 0; i < petals; i++) {
            double at = (i + 0.5) / petals * 2 - 1;
            all |= lock(at * wide * 0.3, -8, at * wide, low - at * at * 6, wide * 2.3 / petals, 0, 0.78);
        }
        return all;
    };
    Drawing dress;
    if (tier > 3) dress += lit(lock(-8, -28, -34, -40, 17, 5) | lock(8, -28, 34, -40, 17, -5), o.plate, smallPart);
    else if (tier > 1) dress += lit(oval(-16, -29, 9, 7) | oval(16, -29, 9, 7), o.plate, smallPart);
    const Shape hem =
        tier == 1 ? smooth({{-10, -14, 1}, {10, -14, 1}, {32, 34, 1}, {0, 39}, {-32, 34, 1}}) : skirt(37, 40, 3 + tier);
    dress += lit(hem, cloth, {.shade = {7, 6}});
    // The patch is cut with the hem shape so that it cannot stick out beyond the skirt.
    if (tier == 1) dress += fill(hem & polygon({{-14, 20}, {0, 16}, {2, 30}, {-10, 34}}), dark(cloth, 0.25));
    if (tier > 2) dress += lit(skirt(25, 20, 4), o.plate, smallPart);
    // The bodice comes after the skirts and hides their upper edge, and the belt from -16 to -8
    // then covers the seam at the waist.
    return glory(tier) + dress + lit(smooth(bodice), cloth, smallPart) +
           lit(rectangle(-13, -16, 26, 8, 3), o.metal, {.shade = {0, 2}}) + jewel(tier).scaled(0.7).moved(0, -13);
}

/// The light that a fairy wears behind her head.
Drawing halo(int tier) {
    const Outfit& o = outfits[tier];
    const Ink glow = tier == 1 ? o.plate : bright(o.metal, 0.3);
    Drawing halo = fill(disc(0, 0, 46), outwards({{0.3, glow, 0.1}, {0.62, glow, 0.5}, {1, glow, 0}}));
    // Tier 2 gets 6 rays and tier 5 gets 12. The number stays even, so the alternating beads and
    // spikes above tier 2 close the circle without two alike side by side. With 0 rays the loop is
    // skipped, and so is its division.
    const int rays = tier == 1 ? 0 : 2 + tier * 2;
    Shape spikes;
    for (int i = 0; i < rays; i++)
        spikes |= (i % 2 && tier > 2 ? disc(0, -36, 4) : lock(0, -24, 0, -45, 10 + tier * 0.5, 0, 0.3))
                      .turned(i * 360. / rays);
    if (rays) halo += lit(spikes, tier == 5 ? Ink(ember) : o.metal, {.shade = {2, 3}});
    // Drawn after the spikes because their feet, 24 from the centre, have to vanish under the band
    // between 23 and 31.
    halo += lit(hoop(0, 0, 31, tier == 1 ? 26 : 23), tier == 5 ? Ink(brightGold) : o.metal, {.shade = {3, 4}});
    if (tier > 2) halo += fill(hoop(0, 0, 28.4, 26), bright(o.metal, 0.75));
    return halo + jewel(tier).scaled(1.05).moved(0, -27);
}

Drawing dew(int tier) {
    const Outfit& o = outfits[tier];
    Shape drop = smooth({{0, -42, 1}, {18, -12}, {20, 10}, {0, 24}, {-20, 10}, {-18, -12}});
    const Ink waters[] = {cream, "#A9DCE8", "#6FD8B0", "#5FB8F5", "#A99AF5", "#FFD86A"};
    const Ink water = waters[tier];
    Drawing leaves;
    // The side factor mirrors both the tip and the bend of the leaf. From tier 3 on the leaves
    // turn to metal and their tips rise from 20 to 4.
    for (double side : {-1, 1})
        leaves += lit(lock(0, 36, side * 34, tier < 3 ? 20 : 4, 16 + tier, side * 7, 0.5),
                      tier < 3 ? Ink("#6AA85A") : o.metal, smallPart);
    Drawing orbit;
    // Beads begin at tier 3 with one and reach three at tier 5, which uses up the three places in
    // the list; a higher tier would need another place.
    for (int i = 2; i < tier; i++) {
        const Point at[] = {{30, -24}, {-30, -20}, {34, -2}};
        orbit += lit(disc(at[i - 2].x, at[i - 2].y, 5.4), water, {.shade = {2, 2}});
    }
    return glory(tier) + orbit + lit(drop, water, {.shade = {7, 8}, .depth = 0.2}) +
           fill(lock(-10, 6, -6, -16, 8, -5), "#FFFFFF") + leaves + jewel(tier).scaled(0.8).moved(0, 32);
}

/// The fairy's light, as she throws it.
Drawing spark(int tier) {
    const Ink inks[] = {cream, "#9FF0E0", "#B8F58A", "#7FD0FF", "#D7A0FF", "#FFD368"};
    const Ink ink = inks[tier];
    Drawing tails;
    // Odd tails sit 7 nearer to the middle, at -26 instead of -33. The full turn is shared by 2 +
    // tier, so tier 3 sets five tails 72 degrees apart.
    for (int i = 0; i < 2 + tier; i++)
        tails += fill(sparkle(0, -33 + i % 2 * 7, 9, 0.24).turned(i * 360. / (2 + tier)), bright(ink, 0.5));
    return fill(disc(0, 0, 46), outwards({{0, ink, 0.9}, {0.5, ink, 0.35}, {1, ink, 0}})) +
           (tier > 1 ? tails : Drawing{}) + lit(disc(0, 0, 16), ink, {.shade = {4, 5}, .depth = 0.16}) +
           fill(sparkle(0, 0, 17 + tier, 0.24), "#FFFFFF");
}
}  // namespace

// A further tier would need new entries in the ink lists of dew and spark, which are indexed by
// tier directly.
void drawFairyGearIcons(Album& album) {
    addSlot(album, "wing", "icon_default_fairy_wing", wing);
    addSlot(album, "fairy-body", "icon_default_fairy_body", dress);
    addSlot(album, "fairy-ether", "icon_default_fairy_ether", halo);
    addSlot(album, "fairy-dew", "icon_default_fairy_dew", dew);
    addTiers(album, "spark", bestTier, spark);
}

}  // namespace art
