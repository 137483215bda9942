/*
 * Builds a robed spellcaster with a lamp on a staff and adds him to the album. The skeleton comes
 * ready from humanBones, and drawWizard bends three of its joints so that the staff is held out in
 * front. The helpers draw face, hat, sleeve and staff around their own joints, and the parts list
 * stacks them from back to front. The attack clip repeats the three bent turns as its first and
 * last keys, so pose and clip have to be changed together.
 */
#include "heads.h"
#include "moves.h"

namespace art {

namespace {
const Ink robeInk = "#D63A58", hair = "#F3D9A6", plum = "#3A2A63";

// Rims and bridge are joined into one shape before they are filled, so no edges show where they
// meet. They share one thickness: 17.7 less 14.3, 16.2 less 12.8, and the ribbon's width are each
// 3.4.
Drawing face() {
    return skull() + blush(-8, -20, 9) + blush(47, -21, 6) + lip(26, -19, 6) +
           fill(hoop(8, -38, 17.7, 14.3) | hoop(43, -38, 16.2, 12.8) |
                    ribbon({{24, -40}, {26.7, -41.5}, {29, -40}}, 3.4),
                gold);
}

// The band reaches lower and wider than the cone, and the inlay trims it to the cone's outline.
// The brim has to come after both, since it covers their lower edge.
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
    Shape band = smooth({{-60, -78}, {-58, -104}, {0, -94}, {60, -104}, {66, -80}, {0, -66}});
    Light light{.shade = {10, 10}};
    return lit(cone, robeInk, light) + inlay(cone, band, gold, light) + lit(brim, robeInk, {.shade = {5, 9}}) +
           fill(sparkle(8, -146, 18, 0.2), "#FFE7B0") + lit(disc(-94, -190, 10), gold, {.shade = {3, 3}});
}

// The hand belongs to this part and follows the arm bone, while the staff follows handN. The cuff
// is laid over the sleeve's lower edge, and the hand comes last.
Drawing sleeve(const Ink& ink) {
    return lit(smooth({{-12, -8}, {0, -13}, {12, -8}, {20, 26}, {26, 52}, {2, 58}, {-22, 50}, {-16, 20}}), ink,
               {.shade = {8, 6}, .rim = {2.4, 2.8}}) +
           lit(smooth({{-23, 42}, {2, 50}, {26, 44}, {27, 54}, {2, 62}, {-24, 52}}), plum, {.shade = {6, 3}}) +
           lit(oval(2, 64, 11, 12), skin, {.shade = {4, 4}, .shadeInk = skinShade});
}

// Held at the origin, with the rod running from 128 above the hand to 72 below. The glow fades to
// nothing at its radius of 62, so it has no visible rim. The two gold bars come last and cover the
// lamp's top and bottom ends.
Drawing staff() {
    Shape lamp =
        smooth({{-26, -134}, {-30, -156}, {-18, -178}, {0, -186}, {18, -178}, {30, -156}, {26, -134}, {0, -124}});
    return lit(rectangle(-4, -128, 8, 200, 4), leather, {.shade = {3, 0}}) +
           fill(disc(0, -152, 62), outwards({{0, "#FFF2B0", 0.9}, {0.5, "#FFD27A", 0.35}, {1, "#FFD27A", 0}})) +
           lit(lamp, "#FFD66B", {.shade = {8, 8}, .depth = 0.16}) + fill(sparkle(0, -155, 20, 0.22), "#FFFBE8") +
           lit(rectangle(-18, -190, 36, 10, 5), gold, smallPart) +
           lit(rectangle(-18, -132, 36, 10, 5), gold, smallPart);
}
}  // namespace

// The front locks start at y -80 to -86, inside the brim, and the hat is added after them, so
// their roots stay hidden. The darker hair goes in the first place, behind the face.
Head wizardHead() {
    Ink shade = dark(hair, 0.3);
    return {strands({{-30, -60, -78, 2, 44, -12}, {-20, -30, -52, 34, 44, -10}, {34, -40, 52, 22, 38, 10}}, shade) +
                lit(oval(-2, -50, 56, 52), shade, {.shade = none, .rim = none}),
            face(), eye(8, -38) + eye(42, -39, 6.4, 10.6), shutEye(8, -37, 8) + shutEye(42, -38, 7),
            strands({{-36, -80, -54, -8, 34, -8},
                     {48, -82, 58, -14, 24, -8},
                     {-6, -84, -10, -50, 34, -4},
                     {28, -86, 36, -52, 36, 4}},
                    hair, soft) +
                hat()};
}

void drawWizard(Album& album) {
    Puppet wizard{.name = "wizard", .page = "cast", .size = 0.96, .sharp = 1.65, .bones = humanBones()};
    // Bones are matched by name, so a name that is not in the skeleton would be passed over
    // without a word.
    for (auto& bone : wizard.bones) {
        if (bone.name == "armN") bone.turn = -62;
        if (bone.name == "handN") bone.turn = 102;
        if (bone.name == "armF") bone.turn = -40;
    }
    Light light{.shade = {12, 8}};
    Shape robe = onChest(smooth({{-26, -164},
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
    // Hem and seam are drawn out to x 70 while the robe ends at 60 or less; the inlay cuts them to
    // the robe. The seam overlaps the hem's upper edge by 1, which hides the joint.
    Shape hem = onChest(smooth({{-70, -30}, {0, -20}, {70, -30}, {70, 10}, {-70, 10}}));
    Shape seam = onChest(smooth({{-70, -34}, {0, -24}, {70, -34}, {70, -29}, {0, -19}, {-70, -29}}));
    Shape collar = onChest(
        smooth({{-36, -158}, {-18, -174}, {4, -176}, {30, -172}, {40, -156}, {24, -138}, {4, -146}, {-18, -136}}));
    // The robe covers the legs, so each leg part is just a shoe, placed 64 to 82 below its bone.
    Shape shoe = smooth({{-14, 66}, {12, 64}, {32, 72}, {34, 82}, {-14, 82}});
    wizard.parts = {
        groundShadow(70),
        {"legF", "legF", lit(shoe, dark(leather, 0.2))},
        {"legN", "legN", lit(shoe, leather)},
        {"armF", "armF", sleeve(dark(robeInk, 0.25))},
        {"robe", "chest", lit(robe, robeInk, light) + inlay(robe, hem, plum, light) + inlay(robe, seam, gold, light)}};
    addHead(
        wizard, wizardHead(),
        {{"collar", "chest", lit(collar, plum, {.shade = {6, 8}}) + lit(disc(5, -66, 8), gold, {.shade = {3, 3}})}});
    // The staff follows the head in the list and comes before armN, so it passes in front of the
    // face and behind the hand that holds it.
    wizard.parts.push_back({"staff", "handN", staff()});
    wizard.parts.push_back({"armN", "armN", sleeve(blend(robeInk, "#FF8A8A", 0.28))});
    // Taken together, armN and handN give the staff's lean in the attack: 40 at rest, -6 at 0.34
    // when it is raised nearly upright, and 50 at 0.44 when it is thrust out. "fire" goes off at
    // that same 0.44, so the two times should move together.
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
    album.add(wizard);
}

}  // namespace art
