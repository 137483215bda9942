/*
 * Draws a small winged figure who floats above the ground and puts her, fully animated, into the
 * album. Small functions draw face, hair, wings and pinwheel around their own zero point,
 * fairyHead gathers the head's layers, and drawFairy hangs these and the rest on a tree of bones.
 * The parts list is also the painting order, back to front, so it matters when a part is pushed.
 * The looping clips come from one shared lambda, the others are keyed by hand.
 */
#include "heads.h"
#include "moves.h"

namespace art {

namespace {
const Ink hair = "#1C8F94", pale = "#FFE3C4", paleShade = "#F4B69A", bell = "#FFE28A";

Drawing face() {
    return skull(pale, paleShade) + blush(-8, -20, 9, "#FF8C8C") + blush(47, -21, 6, "#FF8C8C") + lip(27, -20, 6) +
           brow(7, -58, 12, -6, hair, 4) + brow(42, -58, 10, 6, hair, 4);
}

/// She wears a bellflower.
Drawing fringeAndFlower() {
    // The points marked with a 1 are the petal tips along the lower rim, between y -66 and -78;
    // the unmarked ones between them round off the notches.
    Shape flower = smooth({{-70, -78, 1},
                           {-62, -104},
                           {-36, -132},
                           {-6, -146},
                           {30, -142},
                           {56, -120},
                           {72, -92},
                           {78, -68, 1},
                           {56, -80},
                           {44, -66, 1},
                           {24, -84},
                           {4, -68, 1},
                           {-18, -86},
                           {-38, -68, 1},
                           {-50, -82}});
    Shape veins = lock(-8, -144, -40, -70, 10, -8) | lock(8, -146, 4, -68, 9) | lock(26, -144, 46, -68, 9, 8);
    return lit(smooth({{-54, -22},
                       {-64, -50},
                       {-60, -86},
                       {-36, -114},
                       {2, -122},
                       {42, -112},
                       {64, -82},
                       {64, -50},
                       {56, -34},
                       {52, -60},
                       {38, -82},
                       {0, -88},
                       {-30, -74},
                       {-40, -46},
                       {-46, -24}}),
               hair, {.shade = {6, 8}}) +
           strands({{-36, -88, -50, -20, 32, -8},
                    {50, -92, 58, -26, 24, -8},
                    {-14, -98, -18, -50, 40, -4},
                    {24, -102, 34, -52, 46, 4}},
                   hair, soft) +
           fill(ribbon({{10, -142}, {8, -158}, {-4, -170}}, 7), "#5E9A4E") +
           lit(flower, bell, {.shade = {8, 9}, .depth = 0.18}) + fill(flower & veins, gold);
}

Drawing wing(const Shape& leaf, const Ink& ink) {
    return lit(leaf, ink, {.shade = {5, 7}, .depth = 0.14}) + fill(leaf.grown(-9), "#EFFFF8", 0.5);
}

// Four equal sails at 12, 102, 192 and 282 degrees, in two alternating colours. The narrower,
// darker triangle inside a sail makes its fold. The middle stays at zero so that the wheel spins
// on the spot about its bone.
Drawing pinwheel() {
    Drawing wheel;
    for (int i = 0; i < 4; i++)
        wheel += (fill(polygon({{0, 0}, {0, -30}, {22, -22}}), i % 2 ? ember : cream) +
                  fill(polygon({{0, 0}, {0, -30}, {9, -17}}), i % 2 ? "#B93F3C" : "#E2C9A6"))
                     .turned(i * 90 + 12);
    return wheel + fill(disc(0, 0, 4.5), gold);
}
}  // namespace

Head fairyHead() {
    Ink shade = dark(hair, 0.25);
    return {strands({{-30, -60, -74, -18, 40, -14}, {-10, -40, -40, 10, 40, -8}, {30, -40, 50, 6, 34, 10}}, shade) +
                lit(oval(0, -58, 58, 56), shade, {.shade = none, .rim = none}),
            face(), eye(8, -38, 8, 12) + eye(43, -39, 7, 11.6), shutEye(8, -36) + shutEye(43, -37, 8),
            fringeAndFlower()};
}

/// She floats: zero is the ground below her.
void drawFairy(Album& album) {
    Puppet fairy{.name = "fairy", .page = "cast", .size = 1.05, .sharp = 1.7};
    constexpr double high = -96;  // how far she hovers
    // Joints are measured from the ground and not from their parent: the body is at -156, the head
    // at -220. The wheel's joint is 88 below the far arm's, where the stick ends: 58 long from its
    // zero, about 57 once tilted, plus the shift of 30.
    fairy.bones = {{"root"},
                   {"body", "root", 0, -60 + high},
                   {"wing1", "body", -8, -112 + high},
                   {"wing2", "body", -8, -106 + high},
                   {"head", "body", 2, -124 + high, 0, 0.72},
                   {"armF", "body", 10, -114 + high, -100},
                   {"wheel", "armF", 14, -26 + high},
                   {"armN", "body", -10, -114 + high, -16}};
    Shape dress = smooth({{-12, -6},
                          {0, -10},
                          {14, -6},
                          {20, 20},
                          {40, 46},
                          {32, 54},
                          {20, 48},
                          {8, 58},
                          {-6, 48},
                          {-18, 56},
                          {-32, 44},
                          {-18, 18}})
                      .moved(0, -54);
    Shape hand = smooth({{-6, 0}, {5, -2}, {7, 22}, {2, 33}, {-6, 25}});
    fairy.parts = {
        groundShadow(40),
        {"wing1", "wing1", wing(lock(0, 0, -104, -74, 58, 10, 0.62), "#7FE3DC")},
        {"wing2", "wing2", wing(lock(0, 0, -92, 18, 44, -8, 0.62), "#55C6C8")},
        {"legs", "body",
         lit(rectangle(-10, -14, 9, 30, 5), pale, {.shade = {3, 0}}) +
             lit(rectangle(6, -14, 9, 26, 5), paleShade, {.shade = {3, 0}})},
        {"stick", "armF", lit(rectangle(-2.4, -4, 5, 62, 2), leather, {.shade = none}).turned(10).moved(4, 30)},
        {"wheel", "wheel", pinwheel()},
        {"armF", "armF", lit(hand, paleShade, {.shade = none})},
    };
    // The dress is passed as the collar, so it covers the back hair but not the face. After its
    // shift it runs from about -64 to 4, and the cream inlay ends at -46, so just the top 18 are
    // cream.
    addHead(fairy, fairyHead(),
            {{"dress", "body",
              lit(dress, "#1FA39C", {.shade = {7, 7}}) +
                  inlay(dress, rectangle(-60, -74, 120, 28), cream, {.shade = {7, 7}})}});
    // The near arm has to wait until addHead has pushed its layers, or the dress would cover it.
    fairy.parts.push_back({"armN", "armN", lit(hand, pale, {.shade = {3, 3}})});

    // She never stands still: wings beat, the body bobs, the pinwheel turns.
    auto hover = [&](const char* name, double length, int beats, double lean) {
        Clip clip{.name = name, .length = length};
        Track body = sway(fairy, "body", length, {.turn = 1.5, .y = 6});
        // The same angle goes onto each key, so the bob keeps its shape but swings about a tilted
        // body.
        for (auto& key : body.keys) key.turn += lean;
        // The victory clip replaces tracks by number, so this order is fixed: 0 is the body, 5 the
        // far arm. The wheel makes one full turn at even speed, and as 360 looks the same as 0 the
        // loop shows no jump.
        clip.tracks = {body,
                       sway(fairy, "wing1", length, {.turn = 16, .wide = 0.9}, 0, beats),
                       sway(fairy, "wing2", length, {.turn = -12, .wide = 0.92}, 0.1, beats),
                       sway(fairy, "head", length, {.turn = 2}, 0.15),
                       sway(fairy, "armN", length, {.turn = 8}, 0.2),
                       sway(fairy, "armF", length, {.turn = 4}, 0.2),
                       {"wheel", {{0, 0, 0, 0, 1, 1, Key::straight}, {length, 360}}}};
        clip.slots = {
            {"eyes", {{0, 1, "eyes"}, {float(length * 0.6), 1, "shut"}, {float(length * 0.6 + 0.12), 1, "eyes"}}}};
        return clip;
    };
    // Body and arms whip forward at 0.3, the moment of the fire event. The arm tracks start and
    // end on the resting turns of their bones, -100 and -16, so the clip joins the idle pose
    // without a snap. The wheel ends on 1080, three whole turns.
    Clip attack{.name = "attack", .length = 0.7, .events = {{0.3f, "fire"}}};
    attack.tracks = {{"body", {{0}, slowStart({0.2, -14, -10, -8}), {0.3, 16, 14, 4}, {0.45, 14, 14, 3}, {0.7}}},
                     {"armF", {{0, -100}, slowStart({0.2, -190}), {0.3, -70}, {0.45, -74}, {0.7, -100}}},
                     {"armN", {{0, -16}, {0.2, -60}, {0.3, 40}, {0.45, 40}, {0.7, -16}}},
                     {"head", {{0}, {0.2, 8}, {0.3, -10}, {0.45, -8}, {0.7}}},
                     sway(fairy, "wing1", 0.7, {.turn = 20}, 0, 3),
                     sway(fairy, "wing2", 0.7, {.turn = -16}, 0.1, 3),
                     {"wheel", {{0}, slowEnd({0.2, 60}), {0.7, 1080}}}};
    Clip hit{.name = "hit", .length = 0.4, .slots = {{"eyes", {{0, 1, "shut"}, {0.28f, 1, "eyes"}}}}};
    hit.tracks = {{"body", {{0}, slowEnd({0.08, -20, -12}), {0.4}}},
                  {"armN", {{0, -16}, {0.1, -60}, {0.4, -16}}},
                  {"armF", {{0, -100}, {0.1, -140}, {0.4, -100}}}};
    // This clip ends lying down instead of returning to rest. The body falls 118, rebounds to 108
    // and settles at 116: the 96 she hovered and 20 more.
    Clip die{.name = "die", .length = 1, .slots = {{"eyes", {{0, 1, "shut"}}}}};
    die.tracks = {
        {"body", {{0}, slowStart({0.2, -16, -6, -10}), {0.7, -84, -8, 118}, {0.8, -80, -8, 108}, {1, -84, -8, 116}}},
        {"wing1", {{0}, {0.3, 30}, {0.7, -70}, {1, -70}}},
        {"wing2", {{0}, {0.3, -20}, {0.7, -90}, {1, -90}}},
        {"armF", {{0, -100}, {0.4, -150}, {0.8, -20}, {1, -20}}},
        {"armN", {{0, -16}, {0.4, -80}, {0.8, 6}, {1, 6}}}};
    Clip victory = hover("victory", 1, 6, 0);
    // Two hops to 34 above the hovering height, tipped to one side and then to the other, take the
    // place of the bobbing.
    victory.tracks[0] = {"body", {{0}, {0.25, 14, 0, -34}, {0.5, 0, 0, 0}, {0.75, -14, 0, -34}, {1}}};
    victory.tracks[5] = sway(fairy, "armF", 1, {.turn = 40}, 0.1, 2);
    fairy.clips = {
        hover("idle", 2, 8, 0), hover("walk", 1.2, 6, 8), hover("run", 0.8, 5, 18), attack, hit, die, victory};
    album.add(fairy);
}

}  // namespace art
