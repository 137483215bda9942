/*
 * Builds the winged demon king with three clips of his own: standing, flying and one flick of a
 * finger that sends an orb off to the left. The drawing functions that serve both sides of the
 * body take a side or a shade, so that far and near limbs come from the same shapes. drawDemonKing
 * sets the bones, then the parts from back to front, and then the clips, whose tracks name those
 * bones and whose slot keys name those parts. The flick starts at the height where the flying clip
 * holds him, so the two belong together.
 */
#include "../../effects/effect.h"
#include "kings.h"

namespace art {

namespace {
const Ink velvet = "#2B1A4E", crimson = "#C22A52", ash = "#E6D6F2", ashShade = "#B79BD6", silver = "#F4EEFF",
          horn = "#3A2250", rose = "#FF5FA8";

// A side of -1 mirrors the shapes before they are lit, so the shading falls the same way on both
// wings; mirroring the finished drawing would flip the light as well. The three long bones fan out
// from the wrist at (104, -148) and end at the skin's outer tips, for example (252, -28) beside
// (250, -30), so move the two together.
Drawing wing(double side) {
    const Shape skin = smooth({{0, 10, 1},
                               {40, -70},
                               {104, -150, 1},
                               {190, -120},
                               {250, -30, 1},
                               {206, -44},
                               {184, 30, 1},
                               {146, 0},
                               {112, 62, 1},
                               {76, 26},
                               {30, 56, 1}})
                           .scaled(side, 1);
    Shape bones = ribbon({{0, 6}, {44, -74}, {104, -148}}, 17) | lock(104, -146, 96, -190, 20, 6);
    for (auto [x, y, bend] : {std::tuple{252., -28., -26.}, {185., 32., -16.}, {112., 64., -8.}})
        bones |= lock(104, -148, x, y, 14, bend, 0.1);
    return lit(skin, side < 0 ? "#7A2260" : "#9A2A66", {.shade = {14, 14}}) +
           lit(bones.scaled(side, 1), velvet, smallPart);
}

Drawing cloak() {
    const Shape cloth = smooth({{-56, -4},
                                {0, -16},
                                {50, -4},
                                {84, 70},
                                {132, 170, 1},
                                {92, 156},
                                {70, 184, 1},
                                {36, 160},
                                {0, 182, 1},
                                {-34, 160},
                                {-70, 182, 1},
                                {-80, 156},
                                {-108, 168, 1},
                                {-82, 70}});
    // Shrinking by 11 leaves a velvet border around the crimson lining. The rectangle stops at x
    // 70 and starts at y 0, so the right edge and the shoulders stay velvet too.
    return lit(cloth, velvet, {.shade = {12, 8}, .rim = {3, 3.4}}) +
           lit(cloth.grown(-11) & rectangle(-130, 0, 200, 200), crimson, {.shade = {26, 4}, .rim = none});
}

/// It stands up behind his head like a proscenium.
Drawing collar() {
    const Shape fan = smooth({{-34, -100, 1},
                              {-84, -140},
                              {-108, -206, 1},
                              {-60, -184},
                              {0, -190},
                              {66, -184},
                              {116, -206, 1},
                              {88, -140},
                              {38, -100, 1}});
    // The smaller crimson fan on top leaves a gold edge 5 wide.
    return lit(fan, gold, smallPart) + lit(fan.grown(-5), crimson, {.shade = {12, 10}, .rim = none});
}

Drawing coat() {
    const Shape cloth = smooth({{-40, -102},
                                {0, -112},
                                {42, -102},
                                {40, -56},
                                {28, -20},
                                {52, 46, 1},
                                {12, 34},
                                {-6, -2, 1},
                                {-20, 34},
                                {-48, 44, 1},
                                {-30, -20},
                                {-40, -56}});
    const Shape waistcoat = smooth({{-26, -104, 1}, {16, -104, 1}, {12, -40}, {-6, -8, 1}, {-22, -40}});
    // The trim is a band along the whole outline, cut by the rectangle to y -10 and below, so just
    // the coat tails are edged in gold. The layers then build outwards: waistcoat, buttons, belt
    // with its star, neckcloth, and the gem that covers the knot.
    return lit(cloth, "#3C2670", {.shade = {11, 8}}) + fill(edge(cloth, 4) & rectangle(-70, -10, 140, 70), gold) +
           lit(waistcoat, crimson, smallPart) + fill(disc(-6, -52, 3.6) | disc(-6, -38, 3.6), brightGold) +
           lit(rectangle(-31, -26, 61, 12, 5), velvet, smallPart) + lit(sparkle(-6, -20, 16, 0.4), gold, smallPart) +
           lit(lock(-6, -104, -20, -66, 20) | lock(-6, -104, 8, -66, 20) | lock(-6, -104, -6, -58, 22), silver,
               smallPart) +
           lit(polygon({{-6, -106}, {5, -93}, {-6, -80}, {-17, -93}}), rose, smallPart);
}

Drawing boot(double shade) {
    return lit(rectangle(-13, -10, 26, 56, 10), dark(velvet, shade), {.shade = {6, 0}}) +
           lit(smooth({{-17, 30, 1}, {0, 40}, {17, 30, 1}, {13, 64}, {15, 90, 1}, {-20, 92}, {-42, 78, 1}, {-14, 72}}),
               dark("#4A2A80", shade), middlePart) +
           fill(ribbon({{-16, 32}, {0, 41}, {16, 32}}, 5), dark(gold, shade));
}

// The side turns just the spike outwards, from side * 8 to side * 46; plate and cuff are the same
// for both arms. The spike is darkened by 0.1 more than the rest, even on the near arm, and the
// gem is not darkened at all.
Drawing sleeve(double side, double shade) {
    const Shape plate = smooth({{-24, 14}, {-20, -14}, {4, -22}, {26, -8}, {26, 16}, {0, 22}});
    return lit(smooth({{-13, -6}, {13, -6}, {16, 40}, {22, 62, 1}, {-22, 62, 1}, {-16, 40}}), dark("#3C2670", shade),
               {.shade = {7, 3}}) +
           lit(rectangle(-23, 52, 46, 12, 5), dark(gold, shade), smallPart) +
           lit(lock(side * 8, -8, side * 46, -34, 22, side * 6), dark(silver, shade + 0.1), smallPart) +
           lit(plate, dark(gold, shade), middlePart) + lit(disc(0, 0, 8), rose, smallPart);
}

/// A hand with long nails. Before the flick, one finger is held back by the thumb.
Drawing claw(bool cocked) {
    // Palm and fingers are joined into one shape before lighting, so no seams show between them.
    // Fingers spread by 1.7 and nails run on to twice x: the one at 11 reaches 18.7 and its nail
    // ends at 22. When cocked, that finger is left out and a ring takes the place of finger and
    // thumb, so both drawings must keep the same palm.
    const Light light{.shade = {3, 3}, .shadeInk = ashShade};
    Shape hand = oval(0, 10, 17, 17), nails;
    for (double x : {-11., 0., 11.}) {
        if (cocked && x > 0) continue;
        hand |= ribbon({{x, 14}, {x * 1.7, 38}}, 10);
        nails |= lock(x * 1.7, 38, x * 2, 58, 10, 0, 0.1);
    }
    hand |= cocked ? hoop(21, 22, 16, 7) : ribbon({{10, 6}, {28, 20}}, 10);
    return lit(hand, ash, light) + fill(nails, crimson);
}

Drawing horns() {
    const Shape one = smooth({{26, -92},
                              {62, -84},
                              {98, -104},
                              {112, -146},
                              {96, -186},
                              {66, -214, 1},
                              {78, -176},
                              {76, -142},
                              {56, -122},
                              {28, -118}});
    Drawing pair;
    // The first horn is the same shape mirrored, a little smaller, and painted before the near
    // one. The bands and the tip are wide rectangles that cross both horns at one height, and the
    // inlay cuts them to the horn at hand. With the tip colour ending at -180, both points, at
    // -214 and about -208, are coloured.
    for (const Shape& shape : {one.scaled(-0.92, 0.97), one}) {
        Shape bands;
        for (double y : {-128., -152.}) bands |= rectangle(-140, y, 280, 7);
        pair += lit(shape, horn, {.shade = {8, 6}, .rim = {3, 3}}) + inlay(shape, bands, gold, {.shade = {8, 0}}) +
                inlay(shape, rectangle(-140, -230, 280, 50), rose, {.shade = {5, 0}});
    }
    return pair;
}

Drawing face() {
    return lit(lock(44, -44, 96, -70, 28, 4, 0.2), ash, {.shade = {3, 5}, .shadeInk = ashShade}) +
           lit(smooth(
                   {{0, -106}, {42, -96}, {56, -60}, {46, -24}, {16, 0}, {-16, 6}, {-44, -16}, {-58, -56}, {-42, -96}}),
               ash, {.shade = {6, 7}, .shadeInk = ashShade}) +
           fill(ribbon({{-32, -17}, {-18, -13}, {-2, -21}}, 3.4), "#5A1E48") +
           fill(polygon({{-13, -15}, {-5, -18}, {-7, -7}}), "#FFFFFF") +
           fill(lock(14, -34, 16, -16, 6, 0, 0.3), crimson);
}

Drawing eyes(bool shut) {
    Drawing pair;
    for (auto [x, side] : {std::pair{-38., -0.82}, {8., 1.}}) {
        // Scaling has to come before moving: it then works about the eye's own middle. The other
        // way round, the eye at -38 with its scale of -0.82 would land at about 31.
        auto placed = [&](const Shape& shape) { return shape.scaled(side, 1).moved(x, -44); };
        if (shut) {
            pair += fill(placed(ribbon({{-13, 1}, {2, 4}, {18, -4}}, 4)), ink);
            continue;
        }
        const Shape white = placed(smooth({{-14, -1, 1}, {17, -9, 1}, {12, 5}, {-2, 9}}));
        // The iris and pupil sit 2 to the left of the eye's middle on both sides and are not
        // mirrored, so the eyes look the same way. Cutting them with the white keeps them inside
        // the lids, and the lash line goes on last to cover the upper edge.
        pair += fill(white, "#FFE9A0") + fill(white & disc(x - 2, -44, 8.5), alert) +
                fill(white & oval(x - 2, -44, 2.6, 8), ink) +
                fill(placed(ribbon({{-14, -1}, {2, -6}, {19, -10}}, 4.4)), ink);
    }
    return pair;
}

Drawing fringe() {
    const Light light{.shade = {5, 6}, .shadeInk = Ink("#B3A2DE")};
    const Shape crown =
        polygon({{-40, -108}, {-48, -146}, {-24, -128}, {-8, -166}, {10, -130}, {34, -148}, {28, -110}, {-6, -116}});
    // The crown is painted after the hair, so its foot lies over the strands.
    return lit(smooth({{-62, -56},
                       {-56, -98},
                       {-10, -124},
                       {42, -112},
                       {64, -70},
                       {50, -54},
                       {30, -84},
                       {-10, -94},
                       {-44, -82}}),
               silver, light) +
           strands({{44, -88, 44, 16, 26, -8},
                    {-46, -92, -62, -4, 22, 8},
                    {-10, -106, 38, -58, 34, -10},
                    {-14, -106, -52, -60, 28, 8},
                    {-10, -108, -16, -54, 24, 4}},
                   silver, light) +
           lit(crown, brightGold, smallPart) +
           lit(polygon({{-7, -140}, {1, -128}, {-7, -117}, {-15, -128}}), crimson, {.shade = {2, 2}});
}

// Makes the standing and the flying idle from one set of tracks. In the air the wings swing 13
// instead of 3 and beat twice in the clip, the far one with the opposite sign so that they open
// and close together. The length of 3 is repeated in the sways and in the leg keys, so change them
// together.
Clip waiting(const Puppet& king, const std::string& name, bool flying) {
    Clip clip{.name = name, .length = 3};
    const double beat = flying ? 13 : 3;
    clip.tracks = {sway(king, "chest", 3, {.y = 1.8}),
                   sway(king, "head", 3, {.turn = 1.5}, 0.1),
                   sway(king, "hair", 3, {.turn = flying ? 6. : 2.}, 0.25),
                   sway(king, "cape", 3, {.turn = flying ? 4. : 1.}, 0.2),
                   sway(king, "armF", 3, {.turn = 4}, 0.15),
                   sway(king, "armN", 3, {.turn = -3}, 0.15),
                   sway(king, "orb", 3, {.turn = 10, .y = 6, .wide = 1.1, .high = 1.1}, 0.3, 2),
                   sway(king, "wingN", 3, {.turn = beat}, 0, flying ? 2 : 1),
                   sway(king, "wingF", 3, {.turn = -beat}, 0, flying ? 2 : 1)};
    clip.slots = {{"eyes", {{2, 1, "shut"}, {2.14f, 1, "eyes"}}}};
    if (!flying) return clip;
    Track hip = sway(king, "hip", 3, {.y = 10}, 0.2, 2);
    // Lifting each key by 56 keeps the bob but puts it that much above the ground. The flick
    // starts from the same -56.
    for (auto& key : hip.keys) key.y -= 56;
    clip.tracks.insert(clip.tracks.end(), {hip,
                                           {"legF", {{0, 14, 0, -14}, {1.5, 20, 0, -16}, {3, 14, 0, -14}}},
                                           {"legN", {{0, -16}, {1.5, -10}, {3, -16}}}});
    return clip;
}

/// He comes down, takes aim at leisure, and moves one finger.
Clip flick() {
    // He lands by 0.5, aims until 1.15 and lets go at 1.2, when the fire event falls. Arm and hand
    // begin and end at 58 and 30, their resting turns in drawDemonKing. The orb gathers near the
    // hand and then covers the 630 from x -70 to -700 in 0.2 s at even speed. Cape and hair peak
    // at 1.28, after the body's recoil at 1.22, so they seem to trail behind it.
    Clip clip{.name = "flick", .length = 1.6, .events = {{1.2f, "fire"}}};
    clip.tracks = {
        {"hip", {{0, 0, 0, -56}, {0.5}, {1.15, 0, 6}, slowEnd({1.22, 0, -10}), {1.6}}},
        {"chest", {{0}, {0.6, 5}, {1.15, 7}, {1.22, -5}, {1.6}}},
        {"head", {{0}, {0.6, -7}, {1.15, -9}, {1.24, 6}, {1.6}}},
        {"armF", {{0, 58}, {0.6, 92}, {1.15, 86}, {1.2, 102, -8}, {1.42, 100, -8}, {1.6, 58}}},
        {"handF",
         {{0, 30}, sized(0.6, 1.4, 26), sized(1.15, 1.5, 36), sized(1.2, 1.7, -8), sized(1.42, 1.6, -4), {1.6, 30}}},
        {"orb",
         {{0},
          sized(0.6, 0.5, 90, -50, 16),
          sized(1.15, 0.8, 400, -54, 16),
          straight(sized(1.2, 0.9, 420, -70, 16)),
          sized(1.4, 2.2, 700, -700, 40)}},
        {"wave", {sized(1.18, 0.2), sized(1.5, 1.3)}},
        {"wingN", {{0}, {0.5, 10}, {1.15, 20}, {1.24, -22}, {1.6}}},
        {"wingF", {{0}, {0.5, -10}, {1.15, -20}, {1.24, 22}, {1.6}}},
        {"cape", {{0}, {1.15}, {1.28, -14}, {1.6}}},
        {"hair", {{0}, {1.15}, {1.28, -20}, {1.6}}}};
    // The finger springs open at 1.19, just before the event, and the wave appears with it, a
    // moment after its bone has started to grow from 0.2. The eyes open at 1.1, in time for the
    // shot. The orb's key at 1.4 matches the end of its track; if one moves, the other must too.
    clip.slots = {{"handF", {{0.35f, 1, "cocked"}, {1.19f, 1, "handF"}}},
                  {"eyes", {{0.5f, 1, "shut"}, {1.1f, 1, "eyes"}}},
                  {"orb", {{1.4f, 1, ""}}},
                  {"wave", {{1.19f, 1, "wave"}, {1.38f, 0.5f, "wave"}, {1.5f, 1, ""}}}};
    return clip;
}
}  // namespace

/// The one the four kings bow to. He is only seen in memories.
void drawDemonKing(Album& album) {
    Puppet king{.name = "demon-king", .page = "demon-king", .size = 1.3, .sharp = 2.1};
    // The hands sit 64 below their arms, which is where the sleeve's cuff ends, at 52 + 12. Orb
    // and wave hang on the chest and not on a hand, so the arm's turn does not carry them along.
    king.bones = {{"root"},
                  {"hip", "root", 0, -90},
                  {"chest", "hip", 0, -90},
                  {"wingF", "chest", -24, -170},
                  {"wingN", "chest", 30, -170},
                  {"cape", "chest", 4, -190},
                  {"legF", "hip", -16, -92},
                  {"legN", "hip", 17, -92},
                  {"head", "chest", -2, -198, 0, 0.92},
                  {"hair", "head", 10, -280},
                  {"armF", "chest", -42, -178, 58},
                  {"handF", "armF", -42, -114, 30},
                  {"armN", "chest", 44, -178, -16},
                  {"handN", "armN", 44, -114},
                  {"orb", "chest", -128, -198},
                  {"wave", "chest", -160, -186}};
    // Hands come before their sleeves so that the cuffs cover the wrists, and the horns before the
    // face so that it hides their roots. The two drawings in the handF slot share one bone, and
    // the flick swaps them by name. The orb is there at rest, while the wave is switched off until
    // a clip calls for it.
    king.parts = {
        groundShadow(104),
        {"wingF", "wingF", wing(-1).scaled(0.86)},
        {"wingN", "wingN", wing(1).scaled(0.92)},
        {"cape", "cape", cloak()},
        {"collar", "chest", collar()},
        {"hair", "hair",
         strands({{20, 0, 104, 130, 54, -20}, {0, 0, 66, 160, 60, -14}, {-40, 0, -62, 110, 44, 8}}, "#C9BCEC")},
        {"legF", "legF", boot(0.25)},
        {"legN", "legN", boot(0)},
        {"handF", "handF", claw(false)},
        {"handF", "handF", claw(true), "cocked"},
        {"armF", "armF", sleeve(-1, 0.15)},
        {"coat", "chest", coat()},
        {"handN", "handN", claw(false)},
        {"armN", "armN", sleeve(1, 0)},
        {"horns", "head", horns()},
        {"head", "head", face()},
        {"eyes", "head", eyes(false)},
        {"eyes", "head", eyes(true), "shut"},
        {"fringe", "head", fringe()},
        {"orb", "orb",
         glow(darkMagic.main, 54) + fill(sparkle(0, 0, 36, 0.3), darkMagic.pale) +
             fill(disc(0, 0, 18), darkMagic.core) + fill(disc(1, 1, 15), darkMagic.deep)},
        {"wave", "wave", shockwave(darkMagic.main, -1), "", false, 1.6},
    };
    // The list is set whole, without the shared human moves, so these three are his only clips.
    // They are made after the bones because the sways in waiting are given the king himself.
    king.clips = {waiting(king, "idle", false), waiting(king, "idle_fly", true), flick()};
    album.add(king);
}

}  // namespace art
