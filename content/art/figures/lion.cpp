/*
 * Draws a lion guard with a sun-headed halberd in fixed colours and adds him to the album. The
 * helpers return shapes and drawings around local origins; drawLion sets up the bones, hangs the
 * drawings on them in paint order, and then adds regalia, walking moves and a slam. Near and far
 * limbs come from the same helpers, told apart by darker inks or a flag. The slam and the loose
 * tail are picked out by name, so those strings must agree with the parts and bones.
 */
#include "body.h"
#include "moves.h"

namespace art {

namespace {
const Ink fur = "#D5803A", mane = "#A92A2E", wine = "#6E1F2C", nose = "#5A1E2E";

Shape collar(int count, double core, double from, double to, double width, double turn) {
    // The locks start inside the disc, as in 50 against a core of 78, so no gap can show between
    // disc and hair. They share the full circle evenly: a count of 15 puts them 24 degrees apart.
    // The dot in 360. keeps the division from dropping its fraction, and a count of 0 leaves the
    // bare disc.
    Shape ring = disc(0, 0, core);
    for (int i = 0; i < count; i++) ring |= lock(from, 0, to, 0, width, 6, 0.55).turned(turn + i * 360. / count);
    return ring;
}

Drawing maneAndEars() {
    Light inner{.shade = none, .rim = none};
    // Ears come first so that the mane covers their lower halves. The dark outer ring has 15 locks
    // and the bright inner one 13, turned by 10, so their tips do not line up and the dark hair
    // shows between the bright.
    return lit(disc(-56, -86, 22), fur, middlePart) + lit(disc(-56, -84, 11), "#C65A3C", inner) +
           lit(disc(52, -90, 22), fur, middlePart) + lit(disc(52, -88, 11), "#C65A3C", inner) +
           lit(collar(15, 78, 50, 122, 44, 0), dark(mane, 0.28), {.shade = {8, 9}, .rim = {2.6, 3}}) +
           lit(collar(13, 62, 40, 98, 42, 10), mane, {.shade = {8, 9}, .rim = {2.4, 2.8}});
}

Drawing lionEye(double x, double y, double k) {
    // The factor k changes the sizes but not the offsets. The pupil and the glint sit left of
    // centre, so he looks the way he faces.
    return fill(oval(x, y, 8 * k, 9.5 * k), "#FFF3C8") + fill(oval(x - 2, y + 1, 4.6 * k, 7 * k), "#2A1230") +
           fill(disc(x - 4, y - 3, 2 * k), "#FFFFFF");
}

Drawing face() {
    // Layers run from fur to muzzle, nose, mouth line and fangs, each hiding the edges of the one
    // beneath. The eyes are left out because they are a part of their own that can be swapped for
    // shut ones.
    return lit(smooth(
                   {{-8, -50}, {34, -44}, {52, -12}, {46, 24}, {18, 46}, {-24, 48}, {-58, 30}, {-66, -6}, {-48, -42}}),
               fur, {.shade = {8, 9}}) +
           brow(-52, -24, 24, 20, wine, 9) + brow(0, -26, 30, -18, wine, 9) +
           lit(smooth({{-66, 14}, {-52, -4}, {-28, -8}, {-6, 2}, {2, 22}, {-10, 42}, {-32, 48}, {-56, 40}}), "#FFE3B0",
               {.shade = {6, 7}}) +
           lit(smooth({{-54, 2}, {-38, -4}, {-24, 2}, {-32, 14}, {-40, 17}, {-48, 13}}), nose, {.shade = none}) +
           fill(ribbon({{-40, 16}, {-40, 24}}, 4) |
                    ribbon({{-54, 24}, {-46.5, 28}, {-40, 25}, {-29, 29.5}, {-16, 24}}, 4),
                nose) +
           fill(polygon({{-24, 28}, {-15, 26}, {-18, 38}}) | polygon({{-56, 27}, {-49, 30}, {-54, 38}}), "#FFFDF2");
}

Drawing torso() {
    Shape body = onChest(smooth({{-56, -168},
                                 {0, -182},
                                 {60, -168},
                                 {84, -128},
                                 {82, -92},
                                 {66, -60},
                                 {4, -50},
                                 {-60, -60},
                                 {-78, -92},
                                 {-82, -130}}));
    Shape tabard = onChest(smooth({{-46, -170},
                                   {0, -158},
                                   {40, -170},
                                   {42, -120},
                                   {38, -66},
                                   {26, -34},
                                   {-8, -24},
                                   {-40, -36},
                                   {-48, -70},
                                   {-50, -122}}));
    // The belt reaches to 100 on both sides, well past the body's 84, and inlay trims it to the
    // body. That way its ends follow the flanks even if the outline is changed.
    Shape belt = onChest(smooth({{-100, -98}, {0, -86}, {100, -98}, {100, -78}, {0, -66}, {-100, -78}}));
    Light light{.shade = {14, 11}};
    // The buckle is given without onChest, so its (-4, 4) is already in the chest's own
    // coordinates, unlike the belt it sits on.
    return lit(body, fur, light) + lit(tabard, mane, {.shade = {11, 10}}) + fill(edge(tabard.grown(-5), 4), gold) +
           inlay(body, belt, wine, light) + lit(disc(-4, 4, 16), gold, {.shade = {4, 5}}) +
           fill(sparkle(-4, 4, 11, 0.26), "#FFF6D0");
}

Drawing paw(const Ink& ink, bool far) {
    Drawing claws;
    // The outer claws rise by 11 / 4 = 2.75, to y = 89.25 against 92 in the middle, which rounds
    // the paw. Since d is a double, nothing is lost in the division.
    for (double d : {-11, 0, 11}) claws += fill(oval(d - 1, 92 - std::abs(d) / 4, 3.6, 5.6), cream);
    Drawing limb =
        lit(smooth({{-24, -6}, {0, -20}, {24, -6}, {27, 24}, {22, 52}, {-20, 52}, {-26, 22}}), ink, {.shade = {9, 4}}) +
        lit(smooth({{-25, 40}, {0, 36}, {26, 40}, {24, 62}, {-22, 62}}), far ? dark(gold, 0.2) : gold,
            {.shade = {7, 5}}) +
        lit(smooth({{-25, 66}, {0, 58}, {25, 66}, {28, 86}, {2, 98}, {-25, 88}}), ink) + claws;
    // The far arm stops here: its shoulder is behind the body, so the shoulder piece and its gold
    // hem are made for the near arm only.
    if (far) return limb;
    return limb + lit(smooth({{-34, 8}, {-30, -20}, {0, -34}, {30, -20}, {34, 8}, {0, 18}}), mane, {.shade = {9, 9}}) +
           fill(smooth({{-33, 6}, {0, 16}, {33, 6}, {33, 0}, {0, 9}, {-33, 0}}), gold);
}

Drawing hindLeg(const Ink& ink, const Ink& band) {
    // The foot ends at y = 82 and the leg bones stand at y = -82, so the sole rests on the ground
    // line. Change one and the other has to follow.
    Drawing leg = lit(rectangle(-25, -12, 50, 66, {22, 22, 10, 10}), ink, {.shade = {10, 0}}) +
                  lit(smooth({{-27, 28}, {0, 24}, {27, 28}, {25, 48}, {-25, 48}}), band, {.shade = {7, 5}}) +
                  lit(smooth({{25, 50}, {28, 76}, {20, 82}, {-38, 82}, {-48, 74}, {-40, 58}, {-22, 48}}), ink);
    for (double x : {-36, -24, -12}) leg += fill(oval(x, 79, 4.6, 4), cream);
    return leg;
}

Drawing halberd() {
    // The sun is built around its own centre and then lifted to y = -186. With a radius of 66 it
    // reaches down to -120 and covers the top of the shaft at -150. The inner radius of the star
    // equals the disc's 46, so only its points show.
    Drawing sun = lit(star(0, 0, 66, 46, 10, 0), gold, {.shade = {6, 7}}) +
                  lit(disc(0, 0, 46), "#8A2F3E", {.shade = {10, 11}, .rim = {2.8, 3.2}}) +
                  lit(disc(0, 0, 15), gold, {.shade = {4, 5}}) + fill(hoop(0, 0, 33, 29), gold);
    return lit(rectangle(-7, -150, 14, 260, 7), "#6B3A3A", {.shade = {5, 0}}) + sun.moved(0, -186) +
           lit(rectangle(-14, -142, 28, 14, 6), gold, {.shade = {4, 4}});
}

Drawing tail() {
    // The tuft starts at x = 86, before the tail ends at 96, so it hides the blunt end.
    return fill(ribbon({{0, 0}, {36, -2}, {62, -28}, {70, -50}, {96, -62}}, 14), dark(fur, 0.2)) +
           lit(lock(86, -58, 132, -92, 42, -8, 0.5), mane, {.shade = {5, 7}});
}
}  // namespace

/// The guard of the lion citadel.
void drawLion(Album& album) {
    Puppet lion{.name = "lion", .page = "foes", .size = 1.16, .sharp = 1.3};
    // A bone's parent stands before it in the list. Positions are counted from the figure's origin
    // and not from the parent: the legs hang from a hip at y = -80, yet have y = -82 themselves.
    lion.bones = {{"root"},
                  {"hip", "root", 0, -80},
                  {"chest", "hip", 0, -80},
                  {"tail", "hip", 60, -84},
                  {"head", "chest", -6, -214},
                  {"armN", "chest", 64, -146, -46},
                  {"handN", "armN", 64, -72, 70},
                  {"armF", "chest", -60, -146, 30},
                  {"legN", "hip", 34, -82},
                  {"legF", "hip", -32, -82}};
    Drawing eyes = lionEye(-50, -10, 0.92) + lionEye(-4, -11, 1);
    // Paint order is fixed, so the halberd is listed twice on the same hand: once behind the body,
    // and once near the end, switched off, for when it must pass in front. The near arm follows it
    // and closes over the shaft.
    lion.parts = {
        groundShadow(122),
        {"halberd", "handN", halberd()},
        {"tail", "tail", tail()},
        {"armF", "armF", paw(dark(fur, 0.2), true)},
        {"legF", "legF", hindLeg(dark(fur, 0.2), dark(gold, 0.2))},
        {"legN", "legN", hindLeg(fur, gold)},
        {"torso", "chest", torso()},
        {"mane", "head", maneAndEars()},
        {"head", "head", face()},
        {"eyes", "head", eyes},
        {"eyes", "head", shutEye(-50, -10, 8) + shutEye(-4, -11), "shut"},
        {"halberdFront", "handN", halberd(), "", false},
        {"armN", "armN", paw(fur, false)},
    };
    addRegalia(lion, {-14, -62}, 1.1, "#6E1F4C");
    // The name in loose has to be a bone from the list above.
    addHumanMoves(lion, {.facing = -1, .stride = 18, .heavy = 1.25, .loose = {"tail"}, .swing = 9});

    addSlam(lion, "halberd", 0.9);
    album.add(lion);
}

}  // namespace art
