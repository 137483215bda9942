/*
 * Draws the caravan's four parts and the wagon, each as a function from a tier number to a
 * finished picture. The functions read colours from outfits[tier] and add layers by comparing the
 * tier, so one body serves plain and rich versions. Pieces joined with + are painted in order,
 * later ones on top, which makes the order of the terms matter. drawCaravanIcons hands the four
 * part functions to addSlot uncalled, but calls wagon itself, once per tier.
 */
#include "tiers.h"

namespace art {

namespace {
// A tier adds one grip. The index into outfits is not checked, so the caller must pass a tier that
// has an entry.
Drawing handle(int tier) {
    const Outfit& o = outfits[tier];
    const Ink wood = tier < 3 ? Ink("#B8733F") : o.boot;
    Shape grips;
    const int count = 2 + tier;
    // The point in 360. keeps the division fractional: 3 grips stand at 0, 120 and 240 degrees,
    // while a count such as 7 needs steps of 51.43.
    for (int i = 0; i < count; i++) grips |= rectangle(-4.4, -44, 8.8, 40, 4).turned(i * 360. / count);
    // The comparison counts as 1 or 0, so the last hoop number is 21 at tier 1 and 20 at the
    // others.
    return lit(grips, wood, smallPart) + lit(hoop(0, 0, 31, 20 + (tier == 1)), o.metal, {.shade = {4, 5}}) +
           (tier > 2 ? fill(hoop(0, 0, 27, 24.6), bright(o.metal, 0.6)) : Drawing{}) + jewel(tier).scaled(1.02);
}

Drawing wheel(int tier) {
    const Outfit& o = outfits[tier];
    const Ink wood = tier < 3 ? Ink("#B8733F") : o.boot;
    Shape spokes;
    for (int i = 0; i < 3 + tier; i++) spokes |= rectangle(-3.6, -34, 7.2, 34).turned(i * 360. / (3 + tier) + 12);
    Drawing studs;
    // The tier test sits in the loop condition, so at tier 1 the loop ends before its first stud.
    for (int i = 0; i < 8 && tier > 1; i++) studs += fill(disc(0, -34.6, 2.6).turned(i * 45), bright(o.metal, 0.7));
    return lit(spokes, wood, smallPart) + lit(hoop(0, 0, 42, 28), tier == 1 ? wood : o.metal, middlePart) + studs +
           (tier > 3 ? fill(hoop(0, 0, 30.4, 28), o.plate) : Drawing{}) + jewel(tier).scaled(0.95);
}

Drawing suspension(int tier) {
    const Outfit& o = outfits[tier];
    Drawing coils;
    // Each coil rises 7 units to the right and sits 11 below the last. Half its width is 19.8 at
    // tier 1 and 22.2 at tier 4.
    for (int i = 0; i < 4; i++)
        coils += lit(ribbon({{-19 - tier * 0.8, -13 + i * 11.}, {19 + tier * 0.8, -20 + i * 11.}}, 7.6),
                     tier == 1 ? Ink("#8FA3C8") : o.metal, smallPart);
    Drawing rods;
    // The rod runs from -32 to 32. It is painted before the coils and caps, so the caps hide both
    // its ends.
    if (tier > 2) rods = lit(rectangle(-4.6, -32, 9.2, 64), o.plate, {.shade = {3, 0}});
    const Ink cap = tier < 3 ? Ink("#B8733F") : o.boot;
    return rods + coils + lit(rectangle(-29, -41, 58, 15, 6), cap, smallPart) +
           lit(rectangle(-29, 27, 58, 15, 6), cap, smallPart) + jewel(tier).scaled(0.72).moved(0, -34) +
           (tier > 3 ? jewel(tier).scaled(0.6).moved(0, 34) : Drawing{});
}

Drawing booster(int tier) {
    const Outfit& o = outfits[tier];
    const Ink flameInk = tier == 3 ? Ink("#5FC8FF") : tier == 4 ? Ink("#D78BFF") : Ink("#FF9A3C");
    // Both flames lengthen with the tier, so the pale core stays 10 units shorter than the
    // coloured one: 34 against 44 at tier 2.
    Drawing flame =
        fill(lock(0, 16, 0, 42 + tier, 24 + tier, 0), flameInk) + fill(lock(0, 16, 0, 32 + tier, 13), "#FFF6D0");
    Shape fins =
        polygon({{-20 - tier * 2., 24}, {-11, -6}, {-11, 20}}) | polygon({{20 + tier * 2., 24}, {11, -6}, {11, 20}});
    if (tier > 3) fins |= polygon({{-24, -2}, {-11, -22}, {-11, -4}}) | polygon({{24, -2}, {11, -22}, {11, -4}});
    Shape body = smooth({{-13, 20, 1}, {-16, -12}, {0, -44, 1}, {16, -12}, {13, 20, 1}});
    // The rocket is built upright and the whole sum is turned last, so the numbers above are in
    // the upright position.
    return (glory(tier).scaled(0.95) + flame + lit(fins, tier == 1 ? Ink("#B8733F") : o.cloth, smallPart) +
            lit(body, tier == 1 ? o.plate : o.metal, {.shade = {7, 4}}) +
            inlay(body, rectangle(-30, 6, 60, 7), o.plate, smallPart) + jewel(tier).scaled(0.66).moved(0, -8))
        .turned(35);
}

Drawing wagon(int tier) {
    const Outfit& o = outfits[tier];
    // Hides the function of the same name inside this one. Subtracting the radius from 38 stands
    // wheels of different sizes on the same ground: radius 13 gives a centre at 25, radius 9 one
    // at 29.
    auto wheel = [&](double x, double r) {
        return lit(disc(x, 38 - r, r), tier < 3 ? Ink("#8A5636") : o.boot, smallPart) +
               fill(disc(x, 38 - r, r * 0.4), o.metal);
    };
    const Ink roof = tier == 1 ? Ink(cream) : o.plate;
    Shape canopy = smooth({{-34, 4, 1}, {-39, -18}, {-20, -34}, {20, -34}, {39, -18}, {34, 4, 1}});
    Drawing wagon = lit(canopy, roof, {.shade = {7, 7}});
    if (tier > 1)
        wagon += inlay(canopy,
                       rectangle(-15, -50, 9, 60) | rectangle(6, -50, 9, 60) | rectangle(27, -50, 9, 60) |
                           rectangle(-36, -50, 9, 60),
                       o.cloth);
    // The old wagon goes at the end of the sum, so the pennant and pole lie behind the canopy; +=
    // would put them in front.
    if (tier > 2)
        wagon = lit(polygon({{0, -44}, {20, -39}, {0, -32}}), ember, smallPart) +
                fill(rectangle(-2, -45, 3.4, 14), o.boot) + wagon;
    if (tier > 3) {
        Shape hem;
        // Neighbouring scallops overlap, being 14 wide and 12.8 apart. The row reaches from -39 to
        // 39, the width of the box below.
        for (int i = 0; i < 6; i++) hem |= disc(-32 + i * 12.8, 2, 7);
        wagon += fill(hem & rectangle(-50, 0, 100, 12), o.metal);
    }
    return glory(tier) + wagon + lit(rectangle(-39, 2, 78, 16, 5), tier < 3 ? Ink("#C77C48") : o.cloth, middlePart) +
           (tier > 2 ? fill(rectangle(-39, 12, 78, 3), o.metal) : Drawing{}) + wheel(-23, 13) + wheel(23, 13) +
           (tier > 3 ? wheel(0, 9) : Drawing{}) + jewel(tier).scaled(0.64).moved(0, 8);
}
}  // namespace

void drawCaravanIcons(Album& album) {
    addSlot(album, "caravan-handle", "icon_default_caravan_handle", handle);
    addSlot(album, "caravan-wheel", "icon_default_caravan_wheel", wheel);
    addSlot(album, "caravan-suspension", "icon_default_caravan_suspension", suspension);
    addSlot(album, "caravan-booster", "icon_defalut_caravan_booster", booster);
    for (int tier = 1; tier <= bestTier; tier++)  // the garage shows them large
        album.add("trade-goods", {.name = "icon/wagon-" + std::to_string(tier),
                                  .drawing = wagon(tier),
                                  .sharp = 2.3,
                                  .frame = Box::sized(-48, -48, 96, 96)});
}

}  // namespace art
