/*
 * Builds the wizard puppet: a slim figure in a long robe with a staff, in three outfits. The
 * drawing functions take inks as parameters where a shape serves more than one outfit, and
 * wizardLooks() combines them, starting the second and third look as copies of the first.
 * wizardFigure() then adjusts a standard skeleton, dresses it and adds the moves. As later terms
 * of a sum cover earlier ones, glows come before the lamp or flame they surround, and bands come
 * after the roots they hide.
 */
#include "../moves.h"
#include "looks.h"

namespace art {

namespace {
const Ink robeInk = "#D63A58", blonde = "#F3D9A6", plum = "#3A2A63";
// The fields left out here, such as the eye size, keep the defaults of Features. The brow colour
// is computed from blonde, which therefore has to be defined first.
const Features features{.near = {8, -38},
                        .far = {42, -39},
                        .iris = "#5C8AD8",
                        .mouth = {26, -19},
                        .smile = 6,
                        .brow = dark(blonde, 0.35),
                        .thick = 4,
                        .above = 20};

Drawing hat() {
    Shape cone = smooth({{-52, -84},
                         {-44, -130},
                         {-34, -172},
                         {-52, -204},
                         {-88, -212},
                         {-98, -196},
                         {-92, -190, 1},
                         {-78, -222},
                         {-40, -234},
                         {4, -216},
                         {26, -170},
                         {48, -110},
                         {56, -84},
                         {0, -72}});
    Shape brim = smooth({{-104, -62},
                         {-70, -90},
                         {0, -100},
                         {70, -92},
                         {102, -72},
                         {96, -62},
                         {60, -70},
                         {0, -72},
                         {-50, -62},
                         {-90, -48}});
    // The band is drawn wider than the cone, out to x -60 and 66 against -52 and 56, and the inlay
    // trims it to the cone's sides. This way it keeps meeting the edges if the cone changes a
    // little.
    Shape band = smooth({{-60, -78}, {-58, -104}, {0, -94}, {60, -104}, {66, -80}, {0, -66}});
    Light light{.shade = {10, 10}};
    return lit(cone, robeInk, light) + inlay(cone, band, gold, light) + lit(brim, robeInk, {.shade = {5, 9}}) +
           fill(sparkle(8, -146, 18, 0.2), "#FFE7B0") + lit(disc(-94, -190, 10), gold, {.shade = {3, 3}});
}

/// A crown of flames over a golden band.
Drawing flames() {
    // The flames are listed from the outside in, so the tallest, in the middle, ends up in front.
    // Adding abs(x) / 5 lowers the outer ones along the curve of the head: at x -46 the base is at
    // -90.8, at x 2 it is at -99.6. Each yellow core has 0.66 of its flame's length, and the gold
    // band hides the roots.
    Drawing fire;
    for (auto [x, turn, length] :
         {std::tuple{-46., -26., 56.}, {48., 22., 54.}, {-26., -12., 78.}, {30., 12., 76.}, {2., 2., 104.}})
        fire +=
            lit(lock(0, 14, 4, -length, 36, 10, 0.35).turned(turn).moved(x, -100 + std::abs(x) / 5), "#F0552E",
                smallPart) +
            fill(lock(0, 12, 3, -length * 0.66, 20, 6, 0.35).turned(turn).moved(x, -98 + std::abs(x) / 5), "#FFC94F");
    return fire + lit(ribbon({{-62, -80}, {-34, -98}, {6, -102}, {44, -96}, {68, -78}}, 13), brightGold, smallPart) +
           lit(polygon({{6, -118}, {18, -101}, {6, -84}, {-6, -101}}), alert, smallPart);
}

// The hand is part of this picture and is drawn last, over the cuff. It has the same skin colour
// on both arms, so only cloth and cuff change with the arguments.
Drawing sleeve(const Ink& ink, const Ink& cuff = plum) {
    return lit(smooth({{-12, -8}, {0, -13}, {12, -8}, {20, 26}, {26, 52}, {2, 58}, {-22, 50}, {-16, 20}}), ink,
               {.shade = {8, 6}, .rim = {2.4, 2.8}}) +
           lit(smooth({{-23, 42}, {2, 50}, {26, 44}, {27, 54}, {2, 62}, {-24, 52}}), cuff, {.shade = {6, 3}}) +
           lit(oval(2, 64, 11, 12), skin, {.shade = {4, 4}, .shadeInk = skinShade});
}

Drawing lampStaff() {
    Shape lamp =
        smooth({{-26, -134}, {-30, -156}, {-18, -178}, {0, -186}, {18, -178}, {30, -156}, {26, -134}, {0, -124}});
    // The glow fades to nothing at its rim, which avoids a visible circle, and it lies between
    // pole and lamp so that the lamp stays crisp. The pole reaches 72 below the origin, as it does
    // in parasol() and phoenixStaff(), so the three can be held in the same way.
    return lit(rectangle(-4, -128, 8, 200, 4), leather, {.shade = {3, 0}}) +
           fill(disc(0, -152, 62), outwards({{0, "#FFF2B0", 0.9}, {0.5, "#FFD27A", 0.35}, {1, "#FFD27A", 0}})) +
           lit(lamp, "#FFD66B", {.shade = {8, 8}, .depth = 0.16}) + fill(sparkle(0, -155, 20, 0.22), "#FFFBE8") +
           lit(rectangle(-18, -190, 36, 10, 5), gold, smallPart) +
           lit(rectangle(-18, -132, 36, 10, 5), gold, smallPart);
}

Drawing parasol() {
    // The points marked 1 are the four tips along the hem, at y -116 and -114, with the cloth
    // arching up to -126 between them. The coloured wedges start at -190, above the canopy's top
    // at -184, and the inlay cuts off what sticks out.
    Shape canopy = smooth({{-66, -116, 1},
                           {-50, -158},
                           {0, -184},
                           {50, -158},
                           {66, -116, 1},
                           {44, -126},
                           {22, -114, 1},
                           {0, -126},
                           {-22, -114, 1},
                           {-44, -126}});
    return lit(rectangle(-4, -150, 8, 222, 4), cream, smallPart) + lit(canopy, "#FFF6E6", {.shade = {9, 9}}) +
           inlay(canopy,
                 polygon({{0, -190}, {-74, -146}, {-70, -100}, {-22, -100}}) |
                     polygon({{0, -190}, {22, -100}, {-2, -100}}) | polygon({{0, -190}, {50, -100}, {80, -130}}),
                 "#FF7F6B", {.shade = {9, 9}}) +
           lit(disc(0, -188, 7), gold, smallPart);
}

Drawing phoenixStaff() {
    // The two side flames are mirror images joined into one shape, the taller flame stands in
    // front of them, and the golden bowl is added last to hide where they start.
    return lit(rectangle(-5, -118, 10, 190, 4), "#8A2F3E", {.shade = {3, 0}}) +
           fill(disc(0, -166, 72), outwards({{0, "#FFC94F", 0.8}, {0.5, "#FF8A3C", 0.3}, {1, "#FF8A3C", 0}})) +
           lit(lock(-8, -128, -54, -196, 32, 14, 0.4) | lock(8, -128, 54, -196, 32, -14, 0.4), "#F0552E", smallPart) +
           lit(lock(0, -122, 2, -218, 46, 6, 0.4), "#FF8A3C", middlePart) +
           fill(lock(0, -126, 1, -186, 24, 4, 0.4), "#FFE28A") +
           lit(smooth({{-30, -140, 1}, {0, -128}, {30, -140, 1}, {18, -112}, {-18, -112}}), brightGold, smallPart);
}

// Kept apart from robe() because the fire look also needs this outline, to trim the flames on its
// hem.
Shape robeShape() {
    return onChest(smooth({{-26, -164},
                           {0, -172},
                           {26, -164},
                           {34, -120},
                           {52, -50},
                           {60, -14},
                           {44, -8},
                           {0, -4},
                           {-46, -8},
                           {-58, -14},
                           {-46, -56},
                           {-34, -120}}));
}
Drawing robe(const Ink& cloth, const Ink& hemInk, const Ink& seamInk) {
    Light light{.shade = {12, 8}};
    Shape hem = onChest(smooth({{-70, -30}, {0, -20}, {70, -30}, {70, 10}, {-70, 10}}));
    // The seam follows the hem's upper edge and overlaps it by 1: the hem starts at y -30 at the
    // sides, and the seam runs from -34 to -29. Shift both together, or a strip of cloth shows
    // between them.
    Shape seam = onChest(smooth({{-70, -34}, {0, -24}, {70, -34}, {70, -29}, {0, -19}, {-70, -29}}));
    return lit(robeShape(), cloth, light) + inlay(robeShape(), hem, hemInk, light) +
           inlay(robeShape(), seam, seamInk, light);
}
Drawing collar(const Ink& ink) {
    Shape shape = onChest(
        smooth({{-36, -158}, {-18, -174}, {4, -176}, {30, -172}, {40, -156}, {24, -138}, {4, -146}, {-18, -136}}));
    // The brooch is placed in chest coordinates directly, while the collar's outline goes through
    // onChest(), so their y values do not compare.
    return lit(shape, ink, {.shade = {6, 8}}) + lit(disc(5, -66, 8), gold, {.shade = {3, 3}});
}
// Only the foot is drawn, from 64 to 82 below the top of the leg, because the robe hides the rest.
Drawing shoe(const Ink& ink) { return lit(smooth({{-14, 66}, {12, 64}, {32, 72}, {34, 82}, {-14, 82}}), ink); }

// Callers pass the same bright ink as for the fringe, and it is darkened here so that the hair
// recedes behind the face. The extra length spreads the strands as well as lowering them: with 34,
// the first one ends at -112, 36 instead of -78, 2. The plain oval fills the gaps behind the
// skull.
Drawing hairBack(const Ink& ink, double longer = 0) {
    const Ink shade = dark(ink, 0.3);
    return strands({{-30, -60, -78 - longer, 2 + longer, 44, -12},
                    {-20, -30, -52 - longer / 2, 34 + longer, 44, -10},
                    {34, -40, 52, 22 + longer / 2, 38, 10}},
                   shade) +
           lit(oval(-2, -50, 56, 52), shade, {.shade = none, .rim = none});
}
Drawing fringe(const Ink& ink) {
    Shape cap = smooth({{-56, -20},
                        {-64, -56},
                        {-56, -92},
                        {-24, -114},
                        {14, -118},
                        {48, -104},
                        {64, -74},
                        {62, -40},
                        {54, -66},
                        {30, -86},
                        {0, -90},
                        {-28, -78},
                        {-42, -48}});
    // The loose strands start inside the cap, so their upper ends merge into it and only the tips
    // hang over the forehead.
    return lit(cap, ink, {.shade = {6, 8}}) + strands({{-36, -80, -54, -8, 34, -8},
                                                       {48, -82, 58, -14, 24, -8},
                                                       {-6, -84, -10, -50, 34, -4},
                                                       {28, -86, 36, -52, 36, 4}},
                                                      ink, soft);
}
/// Two plaits with bows.
Drawing plaits() {
    Drawing hair = hairBack(blonde);
    for (auto [x, side] : {std::pair{-62., -1.}, {58., 1.}}) {
        // Counting down draws the lowest bead first, so each higher one overlaps the one below.
        // The beads shrink from radius 14 at the top to 9.2 at the bottom and drift outwards by 2
        // at each step.
        for (int i = 3; i >= 0; i--) hair += lit(disc(x + side * i * 2, -8 + i * 17, 14 - i * 1.6), blonde, smallPart);
        // Two triangles meet at their points to form the bow, 8 further out than the top of the
        // plait, so -70 on the left and 66 on the right.
        hair += lit(polygon({{x + side * 8 - 13, 48}, {x + side * 8, 56}, {x + side * 8 - 13, 66}}) |
                        polygon({{x + side * 8 + 13, 48}, {x + side * 8, 56}, {x + side * 8 + 13, 66}}),
                    "#FF7F6B", smallPart);
    }
    return hair;
}
}  // namespace

std::vector<Look> wizardLooks() {
    // The sleeves would be the same red as the robe and get lost against it, so one is lightened
    // and the other darkened.
    Look own{.head = {.back = hairBack(blonde),
                      .skull = skull(),
                      .mask = glasses(features, gold, "#FFF6D8", 0.12),
                      .front = fringe(blonde),
                      .hat = hat(),
                      .features = features},
             .torso = robe(robeInk, plum, gold),
             .collar = collar(plum),
             .armN = sleeve(blend(robeInk, "#FF8A8A", 0.28)),
             .armF = sleeve(dark(robeInk, 0.25)),
             .legN = shoe(leather),
             .legF = shoe(dark(leather, 0.2)),
             .weapon = lampStaff()};

    // Starts as a copy, so the skull, the features and the blonde fringe stay. There is no shield
    // to replace, since the first look sets none.
    Look beach = own;
    const Ink sea = "#2FB3BE", coral = "#FF7F6B";
    beach.set = "beach";
    beach.head.back = plaits();
    beach.head.mask = glasses(features, coral, "#7A3F8E", 0.72, 1.75);
    beach.head.hat = straw(coral) + lit(star(44, -102, 22, 10, 5, -70), "#FFB23C", smallPart);
    beach.torso = robe(sea, cream, coral) +
                  lit(onChest(smooth({{-44, -92}, {0, -80}, {46, -92}, {50, -66}, {10, -42}, {-48, -62}})), "#FFF6E6",
                      middlePart) +
                  lit(star(30, -2, 15, 7, 5), coral, smallPart);
    beach.collar =
        lit(onChest(smooth(
                {{-34, -156}, {-14, -150}, {4, -146}, {24, -150}, {38, -156}, {30, -136}, {4, -128}, {-24, -134}})),
            coral, smallPart) +
        fill(disc(4, -60, 5), brightGold);
    beach.armN = bareArm(sea, skin, skinShade, 12);
    beach.armF = bareArm(dark(sea, 0.25), skinShade, dark(skinShade, 0.2), 12);
    beach.legN = bareLeg(sea, skin, skinShade, coral);
    beach.legF = bareLeg(dark(sea, 0.2), skinShade, dark(skinShade, 0.2), dark(coral, 0.2));
    beach.weapon = parasol();

    Look fire = own;
    const Ink blaze = "#FF8F45", silk = "#FFF3E0";
    fire.set = "fire";
    fire.head.back = hairBack(blaze, 34);
    fire.head.front = fringe(blaze);
    // Replacing the mask also takes off the glasses copied from the first look; without this line
    // they would stay on.
    fire.head.mask =
        fill(lock(-12, -14, -30, -30, 9, 3) | lock(-6, -8, -24, -20, 7, 3) | sparkle(27, -74, 12, 0.24), "#E8462E");
    fire.head.hat = flames();
    fire.torso = robe(silk, "#E8462E", brightGold);
    // Four flames rise from the hem, from y 66 up to 22, cut to the robe's outline so that none
    // hangs out below or at the sides. The two right of the middle, at x 6 and 30, are lighter.
    // The sash is added afterwards and stays on top.
    for (double x : {-40., -18., 6., 30.})
        fire.torso += fill(robeShape() & lock(x, 66, x + 6, 22, 24, 6, 0.3), x > 0 ? "#FF8F45" : "#F0642E");
    fire.torso += lit(onChest(rectangle(-34, -112, 70, 14, 6)), brightGold, smallPart);
    fire.collar = collar("#C22F3A");
    fire.armN = sleeve(silk, "#E8462E");
    fire.armF = sleeve(dark(silk, 0.22), dark("#E8462E", 0.2));
    fire.legN = shoe(brightGold);
    fire.legF = shoe(dark(brightGold, 0.2));
    fire.weapon = phoenixStaff();
    return {own, beach, fire};
}

// The attack raises the staff until 0.34, thrusts it out by 0.44, holds until 0.64 and is back at
// 0.9. The "fire" event sits on the thrust at 0.44, and the two should be moved together.
Puppet wizardFigure() {
    Puppet wizard{.name = "wizard", .page = "cast", .size = 0.96, .sharp = 1.65, .bones = humanBones()};
    // These turns bend the arms to hold the staff, and the attack begins and ends on the same
    // numbers, so edit both together. Arm and hand add up: -62 + 102 leans the staff by 40 degrees
    // at rest, and -150 + 144 brings it almost upright as it is lifted. A name that matches no
    // bone is passed over silently.
    for (auto& bone : wizard.bones) {
        if (bone.name == "armN") bone.turn = -62;
        if (bone.name == "handN") bone.turn = 102;
        if (bone.name == "armF") bone.turn = -40;
    }
    wizard.parts = {groundShadow(70)};
    // The staff is already carried in front, so this attack needs no slot changes, unlike the
    // warrior's.
    dress(wizard, wizardLooks(), Carries::inFront);
    addHumanMoves(wizard, {.stride = 16, .loose = {}});

    // The lamp is lifted, gathers light, and is thrust forward.
    wizard.clips.push_back(
        {.name = "attack",
         .length = 0.9,
         .tracks = {{"hip", {{0}, {0.34, 0, -6, 2}, slowEnd({0.44, 0, 10, 3}), {0.64, 0, 10, 3}, {0.9}}},
                    {"chest", {{0}, slowStart({0.34, -10}), {0.44, 10}, {0.64, 9}, {0.9}}},
                    {"head", {{0}, {0.34, 8}, {0.44, -8}, {0.64, -6}, {0.9}}},
                    {"armF", {{0, -40}, {0.34, -120}, {0.44, -60}, {0.64, -64}, {0.9, -40}}},
                    {"armN", {{0, -62}, slowStart({0.34, -150}), {0.44, -92}, {0.64, -96}, {0.9, -62}}},
                    {"handN", {{0, 102}, slowStart({0.34, 144}), {0.44, 142}, {0.64, 144}, {0.9, 102}}}},
         .events = {{0.44f, "fire"}}});
    addSpecialAttack(wizard);
    return wizard;
}

}  // namespace art
