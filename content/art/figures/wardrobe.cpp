/*
 * Draws the hero's equipment from an Outfit, which carries a tier and six colours. The tier
 * chooses the outline of blade, shield and helmet crest, while the colours fill shapes that are
 * otherwise shared by the tiers. Each function returns its piece around that piece's own origin
 * and keeps no state, apart from the blade outlines, which are built once and then reused.
 */
#include "wardrobe.h"

namespace art {

// The first value is the tier, and it equals the row's position in the table. It is also used as
// an index by bladeOf, so a new row needs a new blade there.
const Outfit outfits[] = {
    //  cloth      plate      metal      trousers   boots      blade
    {0, "#2F73B8", "#FFF3DA", "#F2BE4E", "#39456F", "#8A4B32", "#DCE9F7"},
    {1, "#8C6A4A", "#D9B98C", "#A9784E", "#5A4A44", "#6E4632", "#D8C3A0"},
    {2, "#4E8A5E", "#C9D3E0", "#8FA3C8", "#3D4F5C", "#5C4A3E", "#C3CEDF"},
    {3, "#3268B4", "#E6EFFA", "#7FB4E8", "#2F3F78", "#3F5A92", "#BFE3FF"},
    {4, "#6B47B4", "#EBDDFF", "#C79BF5", "#40306E", "#5B3D8C", "#D9B8FF"},
    {5, "#C23A3E", "#FFF0C8", "#FFC247", "#6A2444", "#B5541B", "#FFE08A"},
};

/// All are about as long as the hollow of the weapon aura, which is drawn for no sword in particular.
static const Shape& bladeOf(const Outfit& outfit) {
    // The array is filled on the first call and lives until the program ends, which is why a
    // reference into it may be returned. It holds six shapes for tiers 0 to 5, and the tier is not
    // checked before the lookup. The tips rise from -148 to -164, and each blade starts at y -12,
    // where the guard covers it.
    static const Shape blades[] = {
        smooth({{-11, -12, 1}, {11, -12, 1}, {14, -80}, {12, -118}, {0, -148, 1}, {-12, -118}, {-14, -80}}),
        smooth({{-10, -12, 1}, {10, -12, 1}, {13, -116}, {0, -150, 1}, {-13, -116}}),
        smooth({{-14, -12, 1}, {14, -12, 1}, {15, -126, 1}, {0, -152, 1}, {-15, -126, 1}}),
        smooth({{-9, -12, 1}, {9, -12, 1}, {11, -50}, {19, -104}, {0, -156, 1}, {-19, -104}, {-11, -50}}),
        polygon({{-12, -12},
                 {12, -12},
                 {16, -48},
                 {10, -60},
                 {19, -100},
                 {11, -108},
                 {0, -158},
                 {-13, -116},
                 {-20, -104},
                 {-10, -66},
                 {-18, -52}}),
        smooth({{-14, -12, 1},
                {14, -12, 1},
                {20, -40},
                {12, -66},
                {21, -94},
                {14, -122},
                {0, -164, 1},
                {-18, -126},
                {-10, -100},
                {-20, -70},
                {-12, -44}}),
    };
    return blades[outfit.tier];
}

Drawing sword(const Outfit& outfit) {
    const Shape& blade = bladeOf(outfit);
    // The shaded half is the blade cut with a rectangle from x 1 to 31 and up to y -170. A blade
    // longer or wider than that would lose its shade at the end. The white edge is what remains of
    // the blade after taking away a copy moved 3.4 to the right: a thin strip along the left side.
    return fill(blade, outfit.blade) + fill(blade & rectangle(1, -170, 30, 170), dark(outfit.blade, 0.32)) +
           fill(blade - blade.moved(3.4, 0), "#FFFFFF") +
           lit(smooth({{-30, -14}, {-16, -20}, {0, -16}, {16, -20}, {30, -14}, {22, -4}, {0, -6}, {-22, -4}}),
               outfit.metal, smallPart) +
           lit(rectangle(-5, -8, 10, 26, 4), leather, {.shade = {4, 0}}) +
           lit(disc(0, 21, 8), outfit.metal, {.shade = {3, 3}}) + fill(sparkle(0, -14, 11, 0.2), "#FFF6D8");
}

Drawing shield(const Outfit& outfit) {
    Shape kite = smooth({{-34, -36, 1}, {0, -44}, {34, -36, 1}, {33, 6}, {18, 34}, {0, 48, 1}, {-18, 34}, {-33, 6}});
    // Tiers 0 to 2 get a round board and tiers 3 to 5 the kite. The horns of tier 4 and the star
    // of tier 5 are added to board alone.
    Shape board = outfit.tier < 3 ? disc(0, 0, 38) : kite;
    if (outfit.tier == 4)
        board |= polygon({{-34, -36}, {-48, -52}, {-14, -42}}) | polygon({{34, -36}, {48, -52}, {14, -42}});
    if (outfit.tier == 5) board |= star(0, -2, 54, 34, 12);
    // The cloth field starts again from the plain disc or kite, shrunk by 8, so horns and star
    // points stay metal. For the disc, 38 - 8 = 30 leaves a rim of 8. The test on the tier must
    // match the one that chose board.
    return lit(board, outfit.metal, middlePart) +
           lit((outfit.tier < 3 ? disc(0, 0, 38) : kite).grown(-8), outfit.cloth) +
           fill(sparkle(0, -2, 22, 0.22), outfit.plate);
}

/// Open at the front, with something on top that tells the tier from afar.
Drawing helmet(const Outfit& outfit) {
    Shape dome = smooth({{-68, -40},
                         {-70, -86},
                         {-44, -124},
                         {4, -138},
                         {46, -124},
                         {72, -88},
                         {72, -62, 1},
                         {40, -78},
                         {0, -82},
                         {-36, -68},
                         {-40, -30},
                         {-54, -12}});
    Drawing crest;
    // Tier 0 has no case of its own and shares the fan of the default with tier 5.
    switch (outfit.tier) {
        case 1: crest = lit(disc(4, -138, 9), outfit.cloth, smallPart); break;
        case 2: crest = lit(lock(4, -126, 10, -172, 24, 4), outfit.metal, smallPart); break;
        case 3: crest = lit(lock(20, -126, -84, -128, 40, 30, 0.5), ember, middlePart); break;
        case 4:
            crest = lit(lock(-52, -100, -96, -168, 30, 16), outfit.plate, middlePart) +
                    lit(lock(54, -104, 88, -166, 28, -14), outfit.plate, middlePart);
            break;
        default:
            // The outer plumes are shorter: the tip lies at -116 for turn 0, at -108.5 for 25 and
            // at -101 for 50. The fan is turned about the origin first and then moved up by 60
            // onto the dome.
            for (double turn : {-50, -25, 0, 25, 50})
                crest += lit(lock(0, -64, 0, -116 + std::abs(turn) * 0.3, 24, 0, 0.2).turned(turn).moved(2, -60),
                             outfit.plate, smallPart);
    }
    Light light{.shade = {9, 10}};
    // The crest goes first so that the dome hides its lower ends. The cloth band runs out to x 76,
    // past the dome's 72, and relies on inlay to keep it within the dome.
    return crest + lit(dome, outfit.metal, light) +
           inlay(dome, ribbon({{-64, -72}, {-30, -92}, {4, -98}, {44, -94}, {76, -80}}, 13), outfit.cloth, light) +
           lit(disc(10, -98, 10), outfit.plate, smallPart);
}

Drawing coat(const Outfit& outfit) {
    Shape tunic = onChest(smooth({{-30, -164},
                                  {0, -172},
                                  {30, -164},
                                  {36, -130},
                                  {32, -104},
                                  {44, -74, 1},
                                  {4, -66},
                                  {-38, -74, 1},
                                  {-32, -104},
                                  {-36, -132}}));
    Shape plate = onChest(
        smooth({{-24, -166}, {2, -160}, {32, -164}, {34, -134}, {22, -114}, {4, -108}, {-18, -114}, {-32, -136}}));
    Light light{.shade = {9, 8}};
    // Tunic and breastplate have been through onChest, while hem, belt and emblem are given
    // directly. The hem stripe is wider than the tunic, 130 against about 82, so that it reaches
    // both sides at its height. The buckle comes after the belt in order to lie on it.
    return lit(tunic, outfit.cloth, light) + inlay(tunic, rectangle(-60, -10, 130, 4), outfit.plate, light) +
           lit(plate, outfit.plate, {.shade = {8, 8}, .depth = 0.24}) + fill(sparkle(5, -56, 17, 0.2), outfit.metal) +
           lit(rectangle(-35, -34, 72, 13, 6), leather, {.shade = {0, 4}}) +
           lit(rectangle(-4, -37, 20, 19, 6), outfit.metal, {.shade = {4, 4}});
}

Drawing pauldron(const Outfit& outfit) {
    Shape plate = smooth({{-27, 10}, {-27, -8}, {-14, -24}, {6, -28}, {24, -16}, {28, 4}, {26, 12}, {0, 17}});
    // The same plate is used twice: a darker copy, 10 lower, goes underneath and shows as a second
    // layer below the first.
    return lit(plate.moved(-1, 10), dark(outfit.metal, 0.16), middlePart) + lit(plate, outfit.metal) +
           fill(disc(-6, -8, 7), "#FFF0C4");
}

}  // namespace art
