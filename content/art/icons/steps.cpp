/*
 * Draws icons that show progress: each function takes a number and turns it into colour, ornament
 * or a count of parts. drawStepIcons hands these functions to addTiers with a name and a top
 * number. The number also indexes the ink table inside each function, and for two of them the
 * shared outfits as well, so tables and top numbers have to grow together.
 */
#include "tiers.h"

namespace art {

namespace {
Drawing whetstone(int tier) {
    const Outfit& o = outfits[tier];
    // One ink for each tier from 0 to 5. Ornament grows with the tier: none at 0, a thin band at
    // 1, a broad metal one at 2, and a jewel from 3 up.
    const Ink inks[] = {gold, "#8C93A8", "#4E9AD0", "#3F7FE0", "#8A63DE", "#F0A030"};
    Drawing stone = crystal(inks[tier]);
    if (tier == 1) stone += fill(ribbon({{-35, 8}, {0, 18}, {33, 6}}, 4), o.plate);
    if (tier == 2) stone += lit(ribbon({{-33, 10}, {0, 20}, {32, 10}}, 8), o.metal, {.shade = {0, 3}});
    if (tier > 2) stone += jewel(tier).scaled(0.8).moved(2, 30);
    Shape arrow = sign::up().scaled(1.1).moved(-2, -8);
    return glory(tier) + stone + fill(arrow.moved(1.6, 2), dark(inks[tier], 0.6)) + fill(arrow, "#FFFDF2");
}

Drawing breakthrough(int tier) {
    const Outfit& o = outfits[tier];
    const Ink paper = tier == 1 ? Ink("#D9C3A0") : tier == 5 ? Ink("#FFE9A8") : Ink(cream);
    Drawing roll = lit(rectangle(-34, -18, 68, 36, 9), paper, middlePart) +
                   lit(rectangle(-43, -21, 13, 42, 5), o.metal, smallPart) +
                   lit(rectangle(30, -21, 13, 42, 5), o.metal, smallPart);
    // Metal lines along both edges of the paper start at tier 4, so tier 3 still has a plain roll.
    if (tier > 3) roll += fill(rectangle(-30, -15, 60, 3.4) | rectangle(-30, 12, 60, 3.4), o.metal);
    Drawing band = lit(rectangle(-9, -19, 18, 38), tier == 1 ? o.metal : o.cloth, {.shade = {0, 4}});
    // Only the roll and its band are turned; the jewel is added after the turn and stays upright
    // over the middle.
    return glory(tier) + (roll + band).turned(-28) + jewel(tier).scaled(1.36).moved(0, 1);
}

/// Memories wake in a circle of chalk.
Drawing awakening(int step) {
    const Ink inks[] = {gold, "#7FA8E8", "#63C48C", "#4FA9EE", "#B583F5", "#FFC247"};
    const Ink ink = inks[step];
    Drawing circle = fill(disc(0, 0, 44), outwards({{0, ink, 0.7}, {0.7, ink, 0.25}, {1, ink, 0}})) +
                     fill(hoop(0, 0, 42, 39) | hoop(0, 0, 30, 28), bright(ink, 0.4));
    // The corners lie 40 from the middle (34.6 is 40 times the cosine of 30 degrees), so they meet
    // the outer ring. The first point is repeated to close the triangle.
    circle +=
        fill(ribbon({{0, -40, true}, {34.6, 20, true}, {-34.6, 20, true}, {0, -40, true}}, 2), bright(ink, 0.4), 0.8);
    // Beads sit 72 degrees apart, beginning at the top, and those below step are lit. Step 3
    // lights beads 0, 1 and 2 and leaves two dark; step 5 lights all five.
    for (int i = 0; i < 5; i++) {
        Shape place = disc(0, -40.4, 6.4).turned(i * 72);
        circle += i < step ? lit(place, ink, {.shade = {2, 2}})
                           : fill(place, "#2A3B78") + fill(edge(place, 1.6), bright(ink, 0.3));
    }
    return circle + lit(sign::heart().scaled(1.05), "#FF6F8E", smallPart);
}

Drawing reels(int count) {
    Drawing rolls;
    const Ink inks[] = {gold, "#4FA9EE", "#8A63DE", "#F0803A"};
    for (int i = 0; i < count; i++) {
        // Centres the stack on 0: three rolls lie at -23, 0 and 23, two at -11.5 and 11.5. The 2.
        // keeps the division from rounding down, which would push an even stack off centre.
        double y = (i - (count - 1) / 2.) * 23;
        rolls += (lit(rectangle(-34, -11, 68, 22, 7), cream, smallPart) +
                  lit(rectangle(-42, -13.5, 10, 27, 4), gold, smallPart) +
                  lit(rectangle(32, -13.5, 10, 27, 4), gold, smallPart))
                     .turned(-20)
                     .moved(0, y);
    }
    return rolls + lit(disc(0, 0, 20), inks[count], middlePart) + fill(sign::bolt().scaled(0.82), cream);
}

/// What a guild thinks of somebody.
Drawing rosette(int rating) {
    const Ink inks[] = {gold, "#EEF2FA", "#98A4BE", "#63C48C", "#4FA9EE", "#B583F5", "#FFC247"};
    const Ink ink = inks[rating];
    Drawing ribbons = lit(polygon({{-20, 8}, {-4, 14}, {-10, 44}, {-17, 36}, {-27, 40}}) |
                              polygon({{20, 8}, {4, 14}, {10, 44}, {17, 36}, {27, 40}}),
                          dark(ink, 0.3), smallPart);
    Shape stars;
    for (int i = 0; i < rating; i++) {
        // Spreads the stars evenly to both sides of the top: four stand at -90, -30, 30 and 90
        // degrees. Two or three stars are larger, so the factor 1.3 sets them 78 degrees apart
        // instead of 60.
        const double turn = (i - (rating - 1) / 2.) * 60;
        stars |= rating == 1 ? star(0, 0, 15, 7, 5)
                             : star(0, 0, rating < 4 ? 9.5 : 7.6, rating < 4 ? 4.4 : 3.5, 5)
                                   .moved(0, -14)
                                   .turned(turn * (rating < 4 ? 1.3 : 1));
    }
    // Moving the stars by -7 centres their circle on the disc. Two stars both sit in the upper
    // half of that circle, so they move by only -1 and look centred.
    return ribbons + lit(star(0, -7, 39, 34, 14), ink, middlePart) + fill(disc(0, -7, 27.5), dark(ink, 0.45)) +
           fill(disc(-1, -8, 26.2), dark(ink, 0.2)) + fill(stars.moved(0, rating == 2 ? -1 : -7), "#FFFDF2");
}
}  // namespace

/// What leads from one step to the next, and what tells how far somebody has come.
void drawStepIcons(Album& album) {
    addTiers(album, "reinforcement", bestTier, whetstone);
    addTiers(album, "breakthrough", bestTier, breakthrough);
    addTiers(album, "awakening", bestTier, awakening);
    // The inks in reels end at index 3 and those in rosette at 6, the same numbers as given here.
    addTiers(album, "rapid", 3, reels);
    addTiers(album, "rating", 6, rosette);
}

}  // namespace art
