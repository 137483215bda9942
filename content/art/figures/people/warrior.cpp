/*
 * Builds the warrior puppet: a broad, bearded figure with a weapon and a shield, in three outfits.
 * Small functions each paint one piece, warriorLooks() gathers the pieces into complete looks, and
 * warriorFigure() puts those looks on a skeleton and adds movement. Pieces are layered with +, and
 * the right-hand side lies on top, so the order of terms decides what covers what. Up is negative
 * y. Limbs and weapons are drawn around the point where they are held or hinged, so a replacement
 * has to keep that origin for the shared attack to fit it.
 */
#include "../moves.h"
#include "looks.h"

namespace art {

namespace {
const Ink yellow = "#F0B93A", beardInk = "#A6532C", tan = "#F5BE8C", tanShade = "#D98E66", mail = "#5B6C98",
          trousers = "#4A3A55";
// The face looks to the right: the eyes sit at x 8 and 42, and the mouth at 27 is close to their
// midpoint of 25. The nose in beard() is fixed at x 27 and does not follow these numbers, so move
// the two together. beardInk must stay defined above, as objects in one file are initialised from
// top to bottom.
const Features features{.near = {8, -44},
                        .far = {42, -45},
                        .wide = 6.6,
                        .high = 9.4,
                        .iris = "#7A6A4A",
                        .mouth = {27, -2},
                        .smile = 8,
                        .brow = beardInk,
                        .thick = 8,
                        .above = 16,
                        .bearded = true};

/// Beard and moustache; the nose peeps out.
Drawing beard(const Ink& ink) {
    // The moustache colour is mixed from the beard's ink, so one argument recolours both. The nose
    // comes last because the moustache reaches up to y -34 and would otherwise cover much of it.
    return lit(smooth({{-46, -34},
                       {-30, -18},
                       {-4, -22},
                       {26, -30},
                       {50, -24},
                       {60, -34},
                       {60, -2},
                       {44, 24},
                       {16, 36},
                       {-16, 24},
                       {-40, 4}}),
               ink, {.shade = {7, 9}}) +
           lit(smooth({{26, -30},
                       {10, -34},
                       {-10, -24},
                       {-18, -12},
                       {-2, -10},
                       {16, -14},
                       {26, -20},
                       {36, -14},
                       {52, -12},
                       {62, -16},
                       {52, -28},
                       {40, -34}}),
               blend(ink, "#FFB070", 0.25), {.shade = {3, 5}}) +
           lit(oval(27, -32, 9, 7.5), "#F09A74", {.shade = {3, 3}});
}

Drawing helmet() {
    // The cream crest strip is inlaid, which trims it to the dome: it is drawn from y -140
    // although the dome peaks at -132. The bar across the brow follows and hides the strip's lower
    // end.
    Shape dome = smooth({{-64, -60}, {-64, -88}, {-42, -120}, {0, -132}, {42, -122}, {66, -90}, {68, -62}, {0, -74}});
    Light light{.shade = {10, 9}};
    return lit(dome, yellow, light) +
           inlay(dome, smooth({{-6, -140}, {14, -140}, {18, -60}, {-4, -60}}), cream, light) +
           lit(rectangle(-74, -78, 150, 17, 8), cream, {.shade = {4, 6}}) +
           lit(oval(-58, -50, 13, 18), yellow, middlePart) +
           lit(lock(-52, -112, -92, -150, 26, 10), cream, {.shade = {4, 5}}) +
           lit(disc(4, -134, 9), ember, {.shade = {3, 3}});
}

/// A bathing cap with rubber flowers.
Drawing bathingCap() {
    Shape cap = smooth({{-62, -54}, {-64, -90}, {-38, -120}, {2, -128}, {42, -118}, {66, -88}, {66, -60}, {0, -72}});
    Drawing flowers;
    for (auto [x, y, ink] :
         {std::tuple{-36., -94., Ink("#FF7F9E")}, {2., -110., Ink("#FFE28A")}, {40., -92., Ink("#FF7F9E")}}) {
        // Five petals at steps of 72 degrees fill the circle. Each is turned around the origin
        // first and moved afterwards; in the other order it would swing around the head's origin
        // and leave its flower.
        for (int i = 0; i < 5; i++) flowers += lit(disc(0, -9, 7).turned(i * 72).moved(x, y), ink, {.shade = {2, 3}});
        flowers += fill(disc(x, y, 4.6), "#FFFDF4");
    }
    return lit(cap, "#5FC0E8", {.shade = {10, 9}}) +
           lit(ribbon({{-64, -62}, {0, -76}, {67, -64}}, 10), "#FFF6E6", smallPart) + flowers;
}

/// Two feathers longer than the road to the west.
Drawing circlet() {
    Drawing all;
    // Multiplying x and the bend by side mirrors one plume into two, with a slightly brighter red
    // on the right.
    for (double side : {-1., 1.}) {
        Shape plume = ribbon({{side * 22, -104}, {side * 44, -160}, {side * 92, -196}, {side * 128, -182}}, 10) |
                      lock(side * 84, -192, side * 146, -160, 24, side * 8, 0.6);
        all += lit(plume, side < 0 ? "#C2402E" : "#E8552E", smallPart);
        // The spots follow the plume's slant by formula: t = 0.35 gives x 50, y -140.2 and t = 0.6
        // gives x 70, y -163.2. If the ribbon's points change, these factors need to change with
        // it.
        for (double t : {0.35, 0.6}) all += fill(disc(side * (22 + 80 * t), -108 - 92 * t, 4.6), brightGold);
    }
    Drawing fur;
    // The tufts fan outwards from the brow, leaning up to 70 degrees at the sides. They are added
    // after the plumes to cover their roots, and the gold band then covers the roots of the tufts.
    for (auto [x, y, turn] : {std::tuple{-58., -80., -70.},
                              {60., -80., 70.},
                              {-40., -108., -36.},
                              {42., -106., 36.},
                              {-14., -120., -12.},
                              {16., -120., 14.}})
        fur += lit(lock(0, 12, 0, -26, 30, 4, 0.4).turned(turn).moved(x, y), "#D98A2E", smallPart);
    return all + fur +
           lit(ribbon({{-62, -70}, {-34, -90}, {4, -94}, {42, -88}, {66, -70}}, 12), brightGold, smallPart) +
           lit(disc(4, -96, 12), alert, smallPart);
}

Drawing sunShield() {
    return lit(disc(0, 0, 56), "#B8442F", {.shade = {8, 9}, .rim = {3, 3.4}}) + fill(hoop(0, 0, 47, 42), gold) +
           lit(star(0, 0, 34, 20, 8), gold, {.shade = {4, 5}}) + lit(disc(0, 0, 13), cream, {.shade = {4, 5}});
}

/// A swimming ring with a duck's head.
Drawing duckRing() {
    const Ink rubber = "#FFD24A";
    Drawing duck = lit(smooth({{-16, 10}, {-24, -10}, {-10, -28}, {12, -28}, {24, -12}, {18, 10}}), rubber, smallPart) +
                   lit(smooth({{18, -14}, {44, -10}, {42, 0}, {18, 2}}), "#F0782E", smallPart) +
                   fill(disc(6, -12, 4), ink);
    // Subtracting the inner disc leaves a real hole in the ring. The highlight is a thin hoop
    // between radius 40 and 46, cut down to a wedge on the left. The duck is built around its own
    // origin and moved last, so its parts stay together on top of the ring.
    return lit(disc(0, 0, 54) - disc(0, 0, 24), rubber, {.shade = {8, 9}}) +
           fill((disc(0, 0, 46) - disc(0, 0, 40)) & polygon({{-60, -60}, {0, 0}, {-60, 10}}), "#FFFBE0") +
           duck.moved(26, -50);
}

Drawing cloudShield() {
    // The three puffs and the bar are joined before lighting, so shade and outline follow the
    // cloud as a whole and no seams show between the puffs.
    return lit(disc(-26, 10, 27) | disc(4, -10, 33) | disc(34, 10, 25) | rectangle(-48, 8, 100, 28, 14), "#FFF6E6",
               {.shade = {8, 9}, .shadeInk = Ink("#C9A8D8")}) +
           fill(ribbon({{-14, 6}, {0, -8}, {14, 2}, {6, 14}, {-2, 6}}, 5), "#E8B85A");
}

Drawing mallet() {
    // The handle runs from y -110 to 30, which puts the origin, where the hand grips, near its
    // lower end. frozenFish() and goldenStaff() end at 32 and 36 for the same reason.
    return lit(rectangle(-6, -110, 12, 140, 5), leather, {.shade = {4, 0}}) +
           lit(rectangle(-50, -164, 100, 62, 18), "#7C8CAF", {.shade = {9, 12}}) +
           lit(rectangle(-58, -168, 24, 70, 10), gold, {.shade = {6, 8}}) +
           lit(rectangle(34, -168, 24, 70, 10), gold, {.shade = {6, 8}});
}

/// A fish, frozen stiff.
Drawing frozenFish() {
    Shape fish = smooth({{0, -64}, {-34, -100}, {-34, -146}, {0, -186}, {34, -146}, {34, -100}});
    // Handle, tail and fins come before the body so that it covers their inner ends. The pale
    // gloss is drawn out to x -50 and trimmed by inlay to the body, which is only 34 wide on that
    // side.
    return lit(rectangle(-6, -60, 12, 92, 5), "#B8E4F5", smallPart) +
           lit(polygon({{0, -72}, {-32, -40}, {0, -52}, {32, -40}}), "#4F9AD0", smallPart) +
           lit(lock(-30, -120, -58, -104, 24, 3) | lock(30, -120, 58, -104, 24, -3), "#4F9AD0", smallPart) +
           lit(fish, "#7FC4EA", {.shade = {9, 9}}) +
           inlay(fish, smooth({{-50, -60}, {-12, -90}, {-10, -150}, {-50, -170}}), "#E4F6FF", {.shade = none}) +
           fill(disc(6, -156, 7), "#FFFFFF") + fill(disc(7, -157, 3.4), ink) +
           fill(sparkle(-14, -134, 14, 0.2) | sparkle(18, -104, 9, 0.2), "#FFFFFF");
}

Drawing goldenStaff() {
    return lit(rectangle(-9, -190, 18, 226, 8), "#C2362E", {.shade = {6, 0}}) +
           lit(rectangle(-13, -196, 26, 42, 9) | rectangle(-13, 0, 26, 42, 9), brightGold, {.shade = {8, 5}}) +
           fill(rectangle(-13, -166, 26, 4, 2) | rectangle(-13, 8, 26, 4, 2), dark(brightGold, 0.3));
}

// The outline shared by the three torsos, so arms, collar and belt fit whichever is worn.
Shape trunk() {
    return onChest(smooth({{-44, -162},
                           {0, -174},
                           {46, -162},
                           {58, -122},
                           {54, -92},
                           {56, -66},
                           {4, -58},
                           {-50, -66},
                           {-50, -96},
                           {-56, -126}}));
}
Drawing torso() {
    // Outlines passed through onChest() use other coordinates than plain shapes. The bib spans y
    // -166 to -86 before conversion, while the belt at -20 is already relative to the chest, so
    // the two sets of numbers cannot be compared directly.
    Shape bib =
        onChest(smooth({{-34, -166}, {4, -158}, {40, -164}, {44, -128}, {34, -96}, {4, -86}, {-28, -96}, {-40, -130}}));
    return lit(trunk(), mail, {.shade = {12, 9}}) + lit(bib, yellow, {.shade = {10, 10}}) +
           lit(rectangle(-52, -20, 108, 16, 7), leather, {.shade = {0, 5}}) +
           lit(rectangle(-10, -24, 26, 24, 7), cream, {.shade = {5, 5}});
}
Drawing stripes() {
    Shape bands;
    // The bands reach 70 to either side, beyond the trunk's widest point of 58, and the inlay
    // trims them. Using the same light for cloth and bands keeps the shading continuous across the
    // stripes.
    for (double y : {-80., -54., -28., -2.}) bands |= ribbon({{-70, y}, {0, y + 9}, {70, y}}, 12);
    Light light{.shade = {12, 9}};
    return lit(trunk(), "#FFF6E6", light) + inlay(trunk(), bands, "#2F5AA8", light);
}
Drawing goldenMail() {
    Light light{.shade = {12, 9}};
    Drawing scales = lit(trunk(), "#C2362E", light);
    Shape plate =
        onChest(smooth({{-38, -164}, {4, -156}, {42, -162}, {46, -124}, {34, -92}, {4, -82}, {-30, -92}, {-42, -126}}));
    scales += lit(plate, brightGold, {.shade = {10, 9}});
    // Taking away the same disc raised by 3 leaves a thin crescent, the lower edge of a scale. Odd
    // rows start 9 further right, half the spacing of 18, so the scales interlock: row 0 starts at
    // x -48, row 1 at -39. Intersecting with the plate drops whatever falls outside it.
    for (int row = 0; row < 4; row++)
        for (double x = -48 + row % 2 * 9; x < 50; x += 18)
            scales += fill((disc(x, -66 + row * 14, 8) - disc(x, -69 + row * 14, 8)) & plate, dark(brightGold, 0.3));
    return scales +
           lit(onChest(
                   smooth({{-52, -80}, {0, -70}, {58, -80}, {60, -50}, {30, -58}, {4, -44}, {-24, -58}, {-54, -48}})),
               "#F0A23A", middlePart) +
           fill(ribbon({{-40, 4}, {-34, 20}}, 5) | ribbon({{-16, 10}, {-12, 24}}, 5) | ribbon({{14, 10}, {16, 24}}, 5) |
                    ribbon({{40, 4}, {42, 18}}, 5),
                "#5A2A1E") +
           lit(rectangle(-50, -12, 104, 12, 6), alert, smallPart);
}
Drawing scarf() {
    return lit(onChest(smooth(
                   {{-42, -160}, {-20, -176}, {8, -180}, {40, -172}, {50, -156}, {30, -144}, {4, -138}, {-28, -144}})),
               "#E8462E", middlePart);
}

// Thickens an arm by 28 percent but lengthens it by only 4, so the hand stays close to the hand
// bone. The legs in warriorLooks() are widened with a height factor of 1, which keeps the feet on
// the ground.
Drawing strong(const Drawing& arm) { return arm.scaled(1.28, 1.04); }
}  // namespace

std::vector<Look> warriorLooks() {
    Look own{.head = {.back = lit(oval(-4, -54, 58, 54), dark(beardInk, 0.3), {.shade = none, .rim = none}),
                      .skull = skull(tan, tanShade),
                      .front = beard(beardInk),
                      .hat = helmet(),
                      .features = features},
             .torso = torso(),
             .armN = strong(arm(mail, tan, leather)),
             .armF = strong(arm(dark(mail, 0.2), tan, leather)),
             .legN = leg(trousers, leather, yellow).scaled(1.15, 1),
             .legF = leg(dark(trousers, 0.2), dark(leather, 0.2), dark(yellow, 0.2)).scaled(1.15, 1),
             .weapon = mallet(),
             .shield = sunShield().moved(8, -8)};

    // A copy of the first look, so whatever is not replaced below carries over: the hair behind
    // the head, the skull and the features.
    Look cold = own;
    const Ink navy = "#2F5AA8";
    cold.set = "coldwater";
    cold.head.front = beard("#C9744A") + fill(sparkle(-14, 12, 12, 0.2) | sparkle(36, 16, 9, 0.2), "#E4F6FF");
    cold.head.mask = glasses(features, "#F0782E", "#9FE4FF", 0.5, 2.1);
    cold.head.hat = bathingCap();
    cold.torso = stripes();
    cold.armN = strong(bareArm(navy, tan, tanShade, 8));
    // The limb on the far side takes the skin's shade colour as its base and a still darker one as
    // its shade, which sets it back behind the body.
    cold.armF = strong(bareArm(dark(navy, 0.25), tanShade, dark(tanShade, 0.2), 8));
    cold.legN = bareLeg(navy, tan, tanShade, "#F0782E").scaled(1.2, 1);
    cold.legF = bareLeg(dark(navy, 0.2), tanShade, dark(tanShade, 0.2), dark("#F0782E", 0.2)).scaled(1.2, 1);
    cold.weapon = frozenFish();
    cold.shield = duckRing().moved(8, -4);

    Look sage = own;
    sage.set = "monkey";
    sage.head.front = beard("#D98A2E");
    sage.head.mask =
        fill(smooth({{-14, -52}, {6, -64}, {26, -54}, {46, -62}, {60, -46}, {50, -34}, {26, -40}, {2, -32}}), "#F0776B",
             0.5);
    sage.head.hat = circlet();
    sage.torso = goldenMail();
    sage.collar = scarf();
    sage.armN = strong(arm("#C2362E", tan, brightGold));
    sage.armF = strong(arm(dark("#C2362E", 0.25), tan, dark(brightGold, 0.2)));
    sage.legN = leg("#F0A23A", "#3A2A4E", brightGold).scaled(1.15, 1);
    sage.legF = leg(dark("#F0A23A", 0.2), dark("#3A2A4E", 0.2), dark(brightGold, 0.2)).scaled(1.15, 1);
    sage.weapon = goldenStaff();
    sage.shield = cloudShield().moved(8, -4);
    return {own, cold, sage};
}

// The attack winds up until 0.34, strikes by 0.46, holds until 0.68 and returns by 0.95. Its
// "fire" event shares the time 0.46 with the strike, so retiming one means retiming the other.
Puppet warriorFigure() {
    Puppet warrior{.name = "warrior", .page = "cast", .size = 1, .sharp = 1.65};
    // Parents are listed before their children. The turns of armF (-18), armN (22) and handN (-52)
    // are repeated in the first and last keys of the attack; change them in both places or the arm
    // jumps when the clip starts or ends.
    warrior.bones = {{"root"},
                     {"hip", "root", 0, -80},
                     {"chest", "hip", 0, -80},
                     {"armF", "chest", 44, -148, -18},
                     {"handF", "armF", 46, -90},
                     {"legF", "hip", 24, -82},
                     {"legN", "hip", -22, -82},
                     {"head", "chest", 5, -164, 0, 0.9},
                     {"armN", "chest", -44, -148, 22},
                     {"handN", "armN", -44, -86, -52}};
    // This assignment replaces the whole list, so it has to come before anything that adds parts.
    warrior.parts = {groundShadow(84)};
    // The weapon is carried behind the body, so the attack has to bring it forward: at 0.38 it
    // empties the "weapon" slot and fills "weaponFront", and at 0.8 it swaps them back. Both slots
    // must change at the same moment, or the weapon would vanish or show twice.
    dress(warrior, warriorLooks(), Carries::behind);
    addHumanMoves(warrior, {.stride = 20, .heavy = 1.15, .loose = {}});

    // The mallet comes over his head with both legs behind it.
    warrior.clips.push_back(
        {.name = "attack",
         .length = 0.95,
         .tracks = {{"hip", {{0}, slowStart({0.34, 0, -12, 3}), {0.46, 0, 22, 9}, {0.68, 0, 23, 9}, {0.95}}},
                    {"chest", {{0}, slowStart({0.34, -16}), {0.46, 22}, {0.68, 24}, {0.95}}},
                    {"head", {{0}, {0.34, 10}, {0.46, -16}, {0.68, -16}, {0.95}}},
                    {"legN", {{0}, {0.34, 8}, {0.46, 28}, {0.68, 29}, {0.95}}},
                    {"legF", {{0}, {0.34, -8}, {0.46, -26}, {0.68, -26}, {0.95}}},
                    {"armF", {{0, -18}, {0.34, -50}, {0.46, 30}, {0.68, 30}, {0.95, -18}}},
                    {"armN", {{0, 22}, slowStart({0.34, 150}), {0.46, 292}, {0.68, 296}, {0.95, 22}}},
                    {"handN", {{0, -52}, slowStart({0.34, -200}), {0.46, -200}, {0.68, -198}, {0.95, -52}}}},
         .events = {{0.46f, "fire"}},
         .slots = {{"weapon", {{0.38f, 1, ""}, {0.8f, 1, "weapon"}}},
                   {"weaponFront", {{0.38f, 1, "weaponFront"}, {0.8f, 1, ""}}}}});
    // In the attack above, armN goes from 150 to 292 rather than to the equal angle -68, so that
    // the arm carries on over the head instead of swinging back the way it came.
    addSpecialAttack(warrior);
    return warrior;
}

}  // namespace art
