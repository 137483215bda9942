/*
 * Builds a moon-headed servant with a candelabra, a bowler hat and a livery, and enters him in the
 * album as one of the shades. The helpers return drawings written round the bone they hang on and
 * take their colours from one Uniform. drawButler gets a skeleton from shadeBones, adjusts it,
 * hands enlist a list of parts that runs from back to front, and then adds the moves. Up is
 * negative y, and he looks towards negative x, so his nose and toes point left.
 */
#include "shades.h"

namespace art {

namespace {
/// The old moon, in profile, with a monocle.
Drawing moonFace(const Uniform& u) {
    // The second disc bites the left side out of the first. Their centres lie about 54 apart, so
    // the crescent is 78 + 54 - 56, about 76, at its thickest. The bite also reaches past the rim,
    // which leaves the moon open on the side he looks to.
    Shape moon = disc(6, -62, 78) - disc(-46, -78, 56);
    const Ink pale = blend(u.trim, "#FFF8E0", 0.55);
    // The halo goes down first and fades to 0 at its edge, so no ring shows where the disc ends.
    // The monocle at 30, -68 frames the eyes, which drawButler adds as parts of their own at 28,
    // -68; move them together.
    return fill(disc(0, -60, 112), outwards({{0, u.trim, 0.45}, {0.6, u.trim, 0.25}, {1, u.trim, 0}})) +
           lit(moon.grown(3), pale, {.shade = {13, 13}, .depth = 0.22}) +
           lit(smooth({{10, -70}, {-14, -66}, {-40, -44, 1}, {-18, -40}, {8, -44}}), pale,
               {.shade = {4, 6}, .depth = 0.22}) +
           fill(ribbon({{-12, -22}, {4, -16}, {20, -24}}, 4.4), dark(u.cloth, 0.2)) +
           fill(oval(56, -40, 9, 7) | oval(40, -108, 7, 5) | oval(64, -76, 5, 4), dark(pale, 0.14)) +
           fill(hoop(30, -68, 19, 15.4), u.deep) + fill(ribbon({{46, -58}, {58, -30}, {52, 4}}, 2.6), u.deep) +
           lit(ribbon({{-26, -34}, {-6, -30}, {8, -34}, {22, -28}, {40, -38}}, 8), u.cloth, smallPart);
}

Drawing livery(const Uniform& u) {
    // Coat and shirt go through onChest, but the bow and the buttons do not, so their numbers
    // cannot be compared directly.
    Shape coat = onChest(smooth({{-40, -168},
                                 {0, -178},
                                 {42, -168},
                                 {54, -122},
                                 {44, -84},
                                 {62, -46},
                                 {84, -10, 1},
                                 {52, -22},
                                 {30, -4, 1},
                                 {14, -50},
                                 {-12, -50},
                                 {-32, -6, 1},
                                 {-48, -24},
                                 {-68, -10, 1},
                                 {-52, -52},
                                 {-42, -86},
                                 {-52, -124}}));
    Light light{.shade = {13, 9}};
    // The trim line is taken from the coat shrunk by 5, so it follows when the outline changes.
    return lit(coat, u.cloth, light) + fill(edge(coat.grown(-5), 3.4), u.trim, 0.8) +
           lit(onChest(smooth({{-30, -172}, {4, -166}, {30, -172}, {20, -110}, {2, -84}, {-20, -110}})), u.hide,
               middlePart) +
           lit(polygon({{-24, -86}, {0, -77}, {-24, -66}}) | polygon({{24, -86}, {0, -77}, {24, -66}}), u.deep,
               smallPart) +
           lit(disc(0, -77, 6), u.trim, smallPart) +
           fill(disc(0, -52, 4.4) | disc(0, -34, 4.4) | disc(0, -16, 4.4), u.trim);
}

// The far arm has the same shape in darker inks, which sets it back. The cuff spans 46 to 61 and
// is drawn over the sleeve's end at 56; a sleeve of another length needs the cuff moved too.
Drawing arm(const Uniform& u, bool far) {
    const Ink cloth = far ? dark(u.cloth, 0.3) : u.cloth, glove = far ? dark(u.hide, 0.2) : u.hide;
    return lit(smooth({{-14, -8}, {0, -16}, {14, -8}, {15, 30}, {17, 56}, {-15, 56}, {-15, 28}}), cloth,
               {.shade = {7, 4}}) +
           lit(rectangle(-19, 46, 38, 15, 6), far ? dark(u.deep, 0.25) : u.deep, smallPart) +
           lit(smooth({{-14, 62}, {14, 62}, {18, 80}, {2, 94}, {-14, 84}}), glove, smallPart);
}

// The leg runs from -10 to 72 and the shoe starts at 60, so they overlap by 12 and no gap opens at
// the ankle.
Drawing shoe(const Uniform& u, bool far) {
    return lit(rectangle(-9, -10, 18, 82, 6), far ? dark(u.cloth, 0.35) : dark(u.cloth, 0.15), smallPart) +
           lit(smooth({{-10, 60}, {12, 60}, {14, 82}, {-30, 82}, {-50, 74, 1}, {-28, 68}}),
               far ? dark(u.deep, 0.4) : dark(u.deep, 0.25), smallPart);
}

/// Five flames; it is also heavy.
Drawing candelabra(const Uniform& u) {
    // The arms and the stem are joined into one shape before lighting, so they are shaded as a
    // single piece of metal.
    Shape arms = ribbon({{-68, -196}, {-66, -158}, {0, -130}, {66, -158}, {68, -196}}, 10) |
                 ribbon({{-36, -206}, {-34, -172}, {0, -148}, {34, -172}, {36, -206}}, 9) |
                 rectangle(-6, -214, 12, 270, 5);
    Drawing lights;
    // The lift follows the arms: the middle candle stands at -214, the top of the stem, those at
    // 36 stand at -204 and those at 68 at -192. The outer four start a little below their arm
    // tips, and the metal drawn afterwards covers their feet. Change these x values and the ribbon
    // ends together.
    for (double x : {-68., -36., 0., 36., 68.})
        lights += candle(x, -192 - (x == 0 ? 22 : std::abs(x) < 40 ? 12 : 0), 26, u.hide, u.trim);
    return lights + lit(arms, "#C9A24E", smallPart) +
           lit(disc(0, -130, 14) | disc(0, -84, 11) | disc(0, 58, 13), "#E8C060", smallPart);
}

Drawing bowler(const Uniform& u) {
    Shape dome = smooth({{-44, 2, 1}, {-44, -34}, {-20, -58}, {22, -58}, {46, -34}, {46, 2, 1}, {0, 10}});
    Light light{.shade = {11, 9}};
    // Dome and band get the same light, so they are shaded alike. The brim comes last and covers
    // the dome's lower edge.
    return lit(dome, dark(u.cloth, 0.3), light) + inlay(dome, rectangle(-60, -14, 120, 13), u.deep, light) +
           lit(smooth({{-72, -4}, {-40, 0}, {0, 4}, {40, 0}, {74, -6}, {46, 16}, {0, 20}, {-46, 16}}),
               dark(u.cloth, 0.3), {.shade = {4, 5}});
}
}  // namespace

/// The butler puts out the lights, and then the guests.
void drawButler(Album& album) {
    Puppet butler{.name = "butler",
                  .page = "foes-butler",
                  .size = 1.26,
                  .sharp = 1.3,
                  .bones = shadeBones({-4, -178}, {24, -300})};
    for (auto& bone : butler.bones) {
        if (bone.name == "hip" || bone.name == "chest") bone.y = -80;
        // Scaling x pushes the bones outwards on both sides: 40 becomes 46 and -40 becomes -46.
        // Arms and hands take the same factor, so the limbs keep their line.
        if (bone.name.starts_with("arm") || bone.name.starts_with("hand")) bone.x *= 1.15;
    }
    // The candelabra is listed twice on the same hand, once behind the body and once just under
    // the near arm, there with false as its last field. Both calls must stay alike, or the thing
    // he holds would change with its depth.
    enlist(butler, shades, [](const Uniform& u) -> std::vector<Part> {
        return {
            groundShadow(84),
            {"weapon", "handN", candelabra(u)},
            {"armF", "armF", arm(u, true)},
            {"legF", "legF", shoe(u, true)},
            {"legN", "legN", shoe(u, false)},
            {"body", "chest", livery(u)},
            {"head", "head", moonFace(u)},
            {"eyes", "head",
             fill(oval(28, -68, 7, 9), "#241A4A") + fill(disc(25, -72, 2.6), "#FFFFFF") +
                 brow(30, -94, 26, -14, u.cloth, 7)},
            {"eyes", "head", shutEye(28, -68, 8), "shut"},
            {"helmet", "brow", bowler(u)},
            {"weaponFront", "handN", candelabra(u), "", false},
            {"armN", "armN", arm(u, false)},
        };
    });
    addHumanMoves(butler, {.facing = -1, .stride = 20, .heavy = 1.2});
    // The name has to match the weapon part in the list above.
    addSlam(butler, "weapon", 0.9);
    album.add(butler);
}

}  // namespace art
