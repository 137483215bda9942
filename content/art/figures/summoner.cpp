/*
 * Draws the summoner, with a paper fan behind her head and a spirit floating beside her. The
 * helpers draw the head's layers, the sleeves and the spirit; drawSummoner adapts the human
 * skeleton, dresses it and gives the spirit a bone of its own on the chest. The spirit thus
 * follows her body but can also move alone: it sways in the shared clips and leaps forward in the
 * attack, where "fire" is raised at 0.42 seconds, as it reaches its largest size.
 */
#include "heads.h"
#include "moves.h"

namespace art {

namespace {
const Ink violet = "#7C5BD0", hair = "#3C2C6E", pink = "#FF7FA8", pale = "#F7CFB0", paleShade = "#DC9E90",
          rose = "#E57AA0";

Drawing face() {
    return skull(pale, paleShade) + blush(-8, -19, 9, rose) + blush(47, -20, 6, rose) + lip(27, -18, 5) +
           brow(8, -55, 14, -4, hair, 4) + brow(42, -55, 11, 4, hair, 4);
}

/// A folded paper fan stands behind her head.
Drawing fan() {
    Drawing fan;
    // A blade fills 18 degrees, so ten of them, turned from -180 to -18, close the upper half
    // circle without gaps. The outer corner lies 123 from the pivot halfway through the blade and
    // 116 at its sides, which makes the edge zigzag like folded paper.
    for (int i = 0; i < 10; i++)
        fan += fill(polygon({{0, 0}, {116, 0}, {121.5, 19.2}, {110.3, 35.8}}).turned(-180 + i * 18),
                    i % 2 ? "#6B47C4" : "#9C7BEA");
    // Cuts the rings down to the half above the pivot, where the blades are. It reaches 130 out,
    // beyond the largest ring at 117.5, so it trims nothing else.
    Shape upper = rectangle(-130, -130, 260, 130);
    // Everything is built around the pivot at the origin and moved behind the head as the last
    // step; moving earlier would spoil the turns and the cuts. The polygon keeps the pale edge to
    // the left and top, where the light falls.
    return (fan + fill(hoop(0, 0, 104, 98) & upper, gold) +
            fill(hoop(0, 0, 117.5, 114.5) & upper & polygon({{0, 0}, {-140, -10}, {-140, -140}, {70, -140}}),
                 "#FFE0A0"))
        .moved(2, -62);
}

Drawing fringe() {
    // The outline runs over the crown and returns along the brow at about y -66 to -70, with a
    // lock down each side, so the face stays open between them.
    Shape cap = smooth({{-54, -12},
                        {-64, -48},
                        {-62, -84},
                        {-38, -112},
                        {2, -122},
                        {42, -112},
                        {65, -82},
                        {65, -48},
                        {58, -16},
                        {54, -50},
                        {48, -66},
                        {0, -70},
                        {-36, -66},
                        {-40, -40},
                        {-46, -12}});
    // The cord is 3 wide from x -55.5, so its middle is at -54, the same as the bead at its end.
    // Its foot at -34 lies under the bead, which reaches up to -37.
    return lit(cap, hair, {.shade = {6, 8}}) +
           fill(smooth({{-42, -86}, {-20, -104}, {14, -110}, {34, -104}, {10, -101}, {-14, -94}}),
                blend(hair, "#D8A8FF", 0.5)) +
           lit(rectangle(-64, -84, 130, 9, 4), gold, {.shade = {0, 3}}) +
           lit(polygon({{4, -92}, {16, -76}, {4, -54}, {-8, -76}}), pink, {.shade = {5, 4}}) +
           fill(rectangle(-55.5, -76, 3, 42), gold) + lit(disc(-54, -30, 7), pink, {.shade = {3, 3}});
}

// The hand is part of this drawing and comes first, so the sleeve and its gold cuff cover the
// wrist. Just the cloth takes the given ink; hand and cuff look the same on both arms.
Drawing sleeve(const Ink& ink) {
    return lit(oval(6, 84, 11, 12), pale, {.shade = {4, 4}, .shadeInk = paleShade}) +
           lit(smooth({{-12, -8}, {0, -13}, {12, -8}, {18, 22}, {34, 62}, {12, 76}, {-22, 68}, {-18, 20}}), ink,
               {.shade = {8, 8}}) +
           lit(smooth({{34, 58}, {37, 67}, {12, 84}, {-24, 76}, {-22, 66}, {12, 73}}), gold, {.shade = {4, 3}});
}

/// A paper spirit, called from her cards.
Drawing spirit() {
    Shape body = smooth({{-22, 34},
                         {-26, -6},
                         {-32, -34, 1},
                         {-14, -24},
                         {14, -24},
                         {32, -34, 1},
                         {26, -6},
                         {24, 34, 1},
                         {12, 24},
                         {0, 36, 1},
                         {-12, 24}});
    // The glow ends in the same colour at zero opacity, so it fades out without a visible rim.
    return fill(disc(0, 0, 62), outwards({{0, "#E9C8FF", 0.8}, {0.5, "#C79BFF", 0.3}, {1, "#C79BFF", 0}})) +
           lit(body, "#F4E4FF", {.shade = {7, 8}}) + fill(oval(-8, 2, 4, 6) | oval(10, 2, 4, 6), ink) +
           fill(sparkle(1, -14, 8, 0.24), pink);
}
}  // namespace

Head summonerHead() {
    Ink shade = dark(hair, 0.25);
    // The fan opens the back layer and so ends up behind the hair as well as the head. The hair
    // mass has neither shade nor rim, which keeps it flat behind the face.
    return {fan() + strands({{-34, -60, -70, 16, 44, -14}, {36, -50, 58, 20, 36, 12}}, shade) +
                lit(oval(-2, -56, 58, 56), shade, {.shade = none, .rim = none}),
            face(), eye(8, -38, 7.4, 10) + eye(42, -39, 6.4, 9.6), shutEye(8, -37, 8) + shutEye(42, -38, 7), fringe()};
}

void drawSummoner(Album& album) {
    Puppet summoner{.name = "summoner", .page = "cast", .size = 0.98, .sharp = 1.65, .bones = humanBones()};
    // The attack's arm keys begin and end on these same turns, -34 and -64, so they have to be
    // changed together.
    for (auto& bone : summoner.bones) {
        if (bone.name == "armN") bone.turn = -34;
        if (bone.name == "armF") bone.turn = -64;
    }
    // No part hangs on handN, as her hand is drawn with the sleeve and she holds nothing, so the
    // bone is dropped.
    std::erase_if(summoner.bones, [](auto& bone) { return bone.name == "handN"; });
    summoner.bones.push_back({"spirit", "chest", 92, -176});
    Light light{.shade = {12, 8}};
    Shape robe = onChest(smooth({{-24, -164},
                                 {0, -172},
                                 {26, -164},
                                 {32, -122},
                                 {46, -60},
                                 {64, -12, 1},
                                 {30, -4},
                                 {0, -10},
                                 {-30, -4},
                                 {-62, -12, 1},
                                 {-42, -60},
                                 {-32, -122}}));
    // Both bands are wider than the robe, 80 against 64 to a side, and inlay keeps what falls
    // within it. The seam runs from 4 above the hem's upper edge to 1 below it, so it covers the
    // join.
    Shape hem = onChest(smooth({{-80, -36}, {0, -24}, {80, -36}, {80, 10}, {-80, 10}})),
          seam = onChest(smooth({{-80, -40}, {0, -28}, {80, -40}, {80, -35}, {0, -23}, {-80, -35}}));
    // One outline for both feet; just the darker ink sets the far one back.
    Shape shoe = smooth({{-14, 66}, {12, 64}, {32, 72}, {34, 82}, {-14, 82}});
    summoner.parts = {groundShadow(72),
                      {"armF", "armF", sleeve(dark(violet, 0.25))},
                      {"legF", "legF", lit(shoe, dark(pink, 0.35))},
                      {"legN", "legN", lit(shoe, dark(pink, 0.15))},
                      {"robe", "chest",
                       lit(robe, violet, light) + inlay(robe, hem, hair, light) + inlay(robe, seam, gold, light) +
                           lit(onChest(rectangle(-34, -118, 70, 22, 8)), pink, {.shade = {4, 6}}) +
                           lit(onChest(rectangle(-6, -120, 18, 26, 6)), gold, middlePart)}};
    addHead(summoner, summonerHead(),
            {{"collar", "chest",
              lit(onChest(smooth({{-30, -160}, {-14, -174}, {6, -176}, {28, -172}, {36, -158}, {8, -130}, {2, -130}})),
                  cream, {.shade = {6, 6}})}});
    // Added after the head so that the near sleeve passes in front of it, with the spirit last and
    // above everything.
    summoner.parts.push_back({"armN", "armN", sleeve(violet)});
    summoner.parts.push_back({"spirit", "spirit", spirit().scaled(0.8)});
    addHumanMoves(summoner, {.stride = 14, .loose = {}});
    // Each clip gets a sway that lasts as long as the clip itself. This has to stay between
    // addHumanMoves and the push of the attack: earlier it would miss the shared clips, and later
    // it would give the attack a second spirit track beside its own.
    for (auto& clip : summoner.clips)
        clip.tracks.push_back(sway(summoner, "spirit", clip.length, {.turn = 6, .y = 8}, 0.2));

    // The spirit gathers itself and leaps at whom she points to.
    summoner.clips.push_back(
        {.name = "attack",
         .length = 0.9,
         .tracks = {{"hip", {{0}, {0.3, 0, -5, 2}, {0.42, 0, 8, 3}, {0.62, 0, 8, 3}, {0.9}}},
                    {"chest", {{0}, slowStart({0.3, -9}), {0.42, 9}, {0.62, 9}, {0.9}}},
                    {"head", {{0}, {0.3, 6}, {0.42, -7}, {0.62, -6}, {0.9}}},
                    {"armF", {{0, -64}, {0.3, -150}, {0.42, -88}, {0.62, -90}, {0.9, -64}}},
                    {"armN", {{0, -34}, slowStart({0.3, -140}), {0.42, -80}, {0.62, -84}, {0.9, -34}}},
                    {"spirit",
                     {{0},
                      slowStart({0.3, -20, -24, -30, 0.8, 0.8}),
                      slowEnd({0.42, 14, 90, 10, 1.35, 1.35}),
                      {0.62, 8, 96, 6, 1.3, 1.3},
                      {0.9}}}},
         .events = {{0.42f, "fire"}}});
    album.add(summoner);
}

}  // namespace art
