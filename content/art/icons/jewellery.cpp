/*
 * Draws rings, earrings, necklaces and bracelets that grow richer with their tier. Each function
 * takes its metal and plate from outfits[tier], starts with a plain form, adds parts as the tier
 * passes certain steps and lays the tier's jewel on last. drawJewelleryIcons hands the functions
 * themselves to addTiers, together with bestTier.
 */
#include "tiers.h"

namespace art {

namespace {
Drawing ring(int tier) {
    const Outfit& o = outfits[tier];
    Shape band = hoop(0, 14, 29, tier == 1 ? 22 : 19);
    Drawing ring = lit(band, o.metal, {.shade = {4, 5}});
    if (tier == 1) {  // twisted string
        for (int i = 0; i < 14; i++)
            ring += fill(ribbon({{0, -9}, {3, -15}}, 2).turned(i * 360. / 14).moved(0, 14) & band, dark(o.metal, 0.35));
    }
    if (tier > 2) ring += fill(hoop(0, 14, 25.5, 23), bright(o.metal, 0.6));
    if (tier > 3)
        ring += lit(lock(-7, -12, -27, 0, 12, 5, 0.4) | lock(7, -12, 27, 0, 12, -5, 0.4), o.plate, {.shade = {2, 3}});
    return ring + jewel(tier).scaled(1.2 + tier * 0.05).moved(0, -20);
}

Drawing earring(int tier) {
    const Outfit& o = outfits[tier];
    Drawing drops;
    // There are tier - 2 drops, so none up to tier 2. x centres the row: tier 4 gives -7.5 and
    // 7.5, tier 5 gives -15, 0 and 15. Dividing by a whole 2 would turn tier 4 into 0 and 15.
    for (int i = 0; i < tier - 2; i++) {
        double x = (i - (tier - 3) / 2.) * 15;
        drops += fill(ribbon({{x * 0.5, 18}, {x, 30}}, 2.4), o.metal) +
                 lit(smooth({{x, 25, 1}, {x + 5.4, 37}, {x, 43}, {x - 5.4, 37}}), gemInk(tier),
                     {.shade = {2, 2}, .rim = {1.4, 1.6}});
    }
    // From tier 3 on the stem is shorter, which leaves room for the drops below the jewel.
    const double low = tier < 3 ? 20 : 8;
    return fill(ribbon({{-5, -26}, {-11, -38}, {0, -45}, {10, -37}, {3, -25}, {0, -16}}, 4.6), o.metal) +
           lit(disc(0, -17, 6), o.plate, {.shade = {2, 2}}) + fill(ribbon({{0, -14}, {0, low}}, 3.4), o.metal) + drops +
           jewel(tier).scaled(1.5).moved(0, low - 2);
}

Drawing necklace(int tier) {
    const Outfit& o = outfits[tier];
    std::vector<Point> curve{{-34, -38}, {-31, -10}, {-18, 8}, {0, 14}, {18, 8}, {31, -10}, {34, -38}};
    Drawing necklace = fill(ribbon(curve, tier == 1 ? 3.4 : 5.4), o.metal);
    if (tier > 3)
        necklace += fill(ribbon({{-34, -38}, {-20, -12}, {0, -4}, {20, -12}, {34, -38}}, 3.4), bright(o.metal, 0.4));
    // Each tier adds a pair of beads, mirrored by side. The table has five places, so a tier above
    // 5 would need more of them.
    for (int i = 0; i < tier; i++) {
        const Point at[] = {{31, -14}, {22, 3}, {33, -28}, {13, 11}, {27, -5}};
        for (double side : {-1, 1})
            necklace += lit(disc(at[i].x * side, at[i].y, 4.6), o.plate, {.shade = {2, 2}, .rim = {1.2, 1.4}});
    }
    return necklace + jewel(tier).scaled(1.3).moved(0, 20);
}

Drawing bracelet(int tier) {
    const Outfit& o = outfits[tier];
    // The hole's lower edge stays at y = 14, since tier cancels out of (-7 + tier) + (21 - tier).
    // Its upper edge sinks from -26 at tier 1 to -18 at tier 5, so the band thickens at the back.
    Shape band = oval(0, -2, 40, 29) - oval(0, -7 + tier, 31, 21 - tier);
    Drawing bracelet = lit(band, o.metal, {.shade = {4, 6}});
    if (tier > 1)
        bracelet +=
            fill((oval(0, -2, 36, 25) - oval(0, -3, 34, 23)) & rectangle(-50, 2, 100, 60), bright(o.metal, 0.6));
    for (double side : {-1, 1}) {
        if (tier > 2) bracelet += lit(disc(side * 24, 17, 5.6), o.plate, {.shade = {2, 3}});
        if (tier > 3) bracelet += lit(disc(side * 34, 7, 4.6), gemInk(tier), {.shade = {2, 2}});
    }
    return bracelet + jewel(tier).scaled(1.15).moved(0, 23);
}
}  // namespace

void drawJewelleryIcons(Album& album) {
    addTiers(album, "ring", bestTier, ring);
    addTiers(album, "earring", bestTier, earring);
    addTiers(album, "necklace", bestTier, necklace);
    addTiers(album, "bracelet", bestTier, bracelet);
}

}  // namespace art
