/*
 * Draws the sweet queen, changes the shared sweet skeleton to suit her and adds her to the album
 * with the ordinary moves and two royal strikes. Small functions each return one drawing in its
 * own coordinates, and drawSweetQueen ties them to bones and sets their order. Bones are moved and
 * added before the clips are made, because a stroke is counted from its bone's rest. The cake and
 * the sugar storm start hidden, and slot keys in the attack and the skill bring them out.
 */
#include "../sweet/sweets.h"
#include "kings.h"

namespace art {

namespace {
const Ink meringue = "#FFF6EC", rose = "#F0709A", mint = "#8FDCC4", cherry = "#D9345A", peach = "#FFD9BE",
          peachShade = "#E8A298", floss = "#FFA8C8", plum = "#7A2A5C";

/// Four storeys of meringue with ribbons and fruit.
Drawing gown() {
    Drawing gown;
    // The tiers run from the hem upwards, widest first. A tier is about 50 high but the steps
    // between them are only 30 to 34, so each new one covers the top of the one below and no gap
    // shows.
    const double ends[] = {0, -34, -66, -96}, widths[] = {116, 96, 76, 56};
    for (int i = 0; i < 4; i++) {
        const double y = ends[i], w = widths[i];
        Shape tier =
            smooth({{-w * 0.66, y - 46, 1}, {0, y - 54}, {w * 0.66, y - 46, 1}, {w, y - 6}, {0, y + 6}, {-w, y - 6}});
        // Scallops of radius 12 every 21 overlap into an unbroken edge. The last term lets them
        // sag with the hem: a scallop at the centre would sit at y + 1, those near the sides at
        // about y - 4.
        for (double x = -w + 8; x <= w - 4; x += 21) tier |= disc(x, y - 4 + 5 * (1 - x * x / w / w), 12);
        gown += lit(tier, i % 2 ? floss : meringue, {.shade = {13, 9}, .depth = 0.2}) +
                fill(ribbon({{-w * 0.88, y - 18}, {0, y - 6}, {w * 0.88, y - 18}}, 4.6), i % 2 ? meringue : rose);
        // Tiers 0 and 2 carry cherries. The middle one, where x is zero, hangs 7 lower to follow
        // the dip of the ribbon.
        if (i % 2 == 0)
            for (double x : {-w * 0.6, 0., w * 0.6}) gown += lit(disc(x, y - 24 + (x ? 0 : 7), 9), cherry, smallPart);
    }
    return gown.moved(0, 80);
}

Drawing bodice() {
    return lit(onChest(smooth(
                   {{-34, -186}, {0, -176}, {34, -186}, {40, -152}, {30, -124}, {0, -114}, {-30, -124}, {-40, -152}})),
               rose, middlePart) +
           fill(ribbon({{-14, -92}, {12, -80}, {-12, -66}, {10, -54}}, 3.4), meringue) +
           lit(smooth({{-16, -126}, {0, -132}, {16, -126}, {22, -102}, {0, -94}, {-24, -102}}), peach,
               {.shade = {4, 4}, .shadeInk = peachShade}) +
           lit(ribbon({{-44, -106}, {-26, -98}, {0, -92}, {26, -98}, {44, -106}}, 15), meringue, smallPart) +
           lit(disc(0, -90, 10), mint, smallPart);
}

/// Candyfloss, piled up; somebody lives in it.
Drawing hair() {
    // All the balls are joined before shading, so light and shadow go round the whole cloud and
    // not round every ball.
    Shape cloud;
    for (auto [x, y, r] : {std::tuple{-54., -44., 34.},
                           {56., -44., 36.},
                           {-60., -92., 40.},
                           {62., -92., 42.},
                           {-34., -140., 44.},
                           {40., -142., 46.},
                           {0., -186., 42.},
                           {0., -110., 60.},
                           {-66., -8., 26.},
                           {70., -8., 28.}})
        cloud |= disc(x, y, r);
    return lit(cloud, floss, {.shade = {14, 15}, .shadeInk = Ink("#D9709E")}) +
           fill(ribbon({{-70, -104}, {-50, -124}, {-24, -122}}, 6) | ribbon({{24, -166}, {48, -172}, {66, -156}}, 6) |
                    ribbon({{-16, -204}, {4, -212}, {20, -202}}, 6),
                "#FFE0EC", 0.9);
}
Drawing fringe() {
    // Kept apart from hair because the parts list puts it in front of the face, while the rest of
    // the hair goes behind.
    Shape curls;
    for (auto [x, y, r] : {std::tuple{-48., -84., 20.},
                           {-22., -98., 22.},
                           {8., -102., 23.},
                           {38., -92., 22.},
                           {54., -68., 17.},
                           {-58., -60., 13.}})
        curls |= disc(x, y, r);
    return lit(curls, "#FFB8D2", {.shade = {6, 8}, .shadeInk = Ink("#E283AC")});
}

Drawing face() {
    // The features sit left of the middle, with the lips centred on x -18 and the left cheek's
    // blush smaller than the right's. That turns the face the way `.facing = -1` points, so shift
    // them together.
    return lit(smooth({{0, -98}, {42, -86}, {56, -48}, {42, -10}, {4, 4}, {-36, -8}, {-54, -44}, {-42, -84}}), peach,
               {.shade = {8, 9}, .shadeInk = peachShade}) +
           blush(-48, -22, 9, rose) + blush(14, -22, 11, rose) + brow(-38, -66, 18, 20, plum, 4) +
           brow(0, -68, 22, -18, plum, 4) +
           fill(smooth({{-34, -18, 1}, {-24, -23}, {-18, -20}, {-12, -23}, {-2, -18, 1}, {-18, -9}}), cherry) +
           fill(disc(8, -12, 2.4), plum);
}
Drawing queenEye(double x, double k) {
    // `x` is the middle of the eye and `k` scales its size, while the heights stay fixed so that
    // both eyes keep level. The far eye uses 0.9, which narrows the 8.6 to 7.74.
    return fill(oval(x, -42, 8.6 * k, 12 * k), plum) + fill(oval(x, -37, 6 * k, 6 * k), mint) +
           fill(disc(x - 3, -47, 3.4 * k), "#FFFFFF") +
           fill(ribbon({{x - 12 * k, -51}, {x - 2, -55}, {x + 10 * k, -49}}, 4) |
                    ribbon({{x - 10 * k, -52}, {x - 16 * k, -57}}, 3),
                plum);
}
Drawing crown() {
    Drawing cones;
    for (double x : {-32., 0., 32.}) {
        // x is zero for the middle cone alone, which makes it taller, 64 against 46, with a larger
        // bead in mint.
        const double top = x ? -46 : -64;
        cones += lit(smooth({{x - 15, 0, 1}, {x - 13, top * 0.5}, {x, top, 1}, {x + 13, top * 0.5}, {x + 15, 0, 1}}),
                     brightGold, smallPart) +
                 lit(disc(x, top, x ? 8 : 11), x ? cherry : mint, smallPart);
    }
    return cones + lit(ribbon({{-50, 2}, {0, 10}, {50, 2}}, 13), brightGold, smallPart);
}

Drawing glove(bool far) {
    // The far arm gets darker shades of the same colours, so it falls back behind the body.
    const Ink ink = far ? dark(meringue, 0.18) : meringue;
    return lit(smooth({{-24, -4}, {0, -24}, {24, -4}, {20, 20}, {-20, 20}}), far ? dark(rose, 0.2) : rose, smallPart) +
           lit(smooth({{-12, 10}, {12, 10}, {12, 60}, {15, 74}, {2, 88}, {-13, 76}, {-12, 58}}), ink,
               {.shade = {5, 4}, .depth = 0.2}) +
           lit(rectangle(-15, 14, 30, 9, 4), far ? dark(brightGold, 0.2) : brightGold, smallPart);
}

/// A fan of wafers.
Drawing fan() {
    Drawing fan;
    // Nine wafers in steps of 16 degrees, from -64 to 64. The wedge that trims the rose band below
    // opens to about 65 degrees on either side, so a wider fan needs a wider wedge.
    for (int i = 0; i < 9; i++)
        fan += lit(smooth({{-4, -16}, {4, -16}, {17, -112}, {0, -126}, {-17, -112}}).turned(-64 + i * 16),
                   i % 2 ? "#E8B070" : "#F5D09A", smallPart);
    return fan + fill(hoop(0, 0, 96, 90) & polygon({{0, 0}, {-150, -70}, {-60, -180}, {60, -180}, {150, -70}}), rose) +
           lit(disc(0, -10, 12), cherry, smallPart) + lit(rectangle(-4, -10, 8, 40, 4), brightGold, smallPart);
}

Drawing cake() {
    return lit(rectangle(-30, -4, 60, 34, 6), "#F7B7A8", smallPart) +
           lit(drips(-32, 32, -12, 13, 16), meringue, {.shade = {3, 3}, .depth = 0.2}) +
           lit(disc(0, -18, 10), cherry, smallPart);
}

/// Sugar in the storm.
Drawing sugar() {
    Drawing storm;
    for (int i = 0; i < 22; i++) {
        // Scattered by arithmetic and not by chance, so the drawing comes out the same every time.
        // `far` is 90 + (i * 7) % 90: piece 12 lies at 174, and piece 13 wraps round to 91. Each
        // piece is drawn on the x axis and then turned about the centre.
        const double turn = i * 47, far = 90 + i * 7 % 90;
        storm += fill((i % 3 ? sparkle(far, 0, 13 + i % 4 * 4, 0.24) : star(far, 0, 14, 7, 5)).turned(turn),
                      std::array{meringue, floss, mint, brightGold}[i % 4]);
    }
    return storm + fill(hoop(0, 0, 132, 126) | hoop(0, 0, 178, 174), meringue, 0.6);
}
}  // namespace

/// The queen of sweets throws cake at everybody who is late for tea.
void drawSweetQueen(Album& album) {
    Puppet queen{.name = "sweet-queen",
                 .page = "king-sweet",
                 .size = 1.4,
                 .sharp = 1.9,
                 .bones = sweetBones({-2, -206}, {2, -330})};
    // Must come before the clips, since royalClip adds its strokes to these rest turns: armF rests
    // at 62, so a wind-up of 122 takes it to 184 and, pushed on by 1.06, to about 191. Up is
    // negative, so arms and hands rise by 36 together.
    for (auto& bone : queen.bones) {
        if (bone.name.starts_with("arm") || bone.name.starts_with("hand")) bone.y -= 36;
        if (bone.name == "armN") bone.turn = -44;
        if (bone.name == "armF") bone.turn = 62;
    }
    queen.bones.push_back({"hair", "head", 0, -240});
    queen.bones.push_back({"storm", "root", 0, -150});
    // Listed from back to front: the storm behind everything, and the cake before the far glove so
    // that the hand covers it.
    queen.parts = {
        groundShadow(124),
        {"storm", "storm", sugar(), "", false},
        {"hair", "hair", hair().moved(-2, 34)},
        {"cake", "handF", cake().turned(160).moved(0, 14), "", false},
        {"armF", "armF", glove(true)},
        {"gown", "hip", gown()},
        {"bodice", "chest", bodice().moved(0, 0)},
        {"head", "head", face()},
        {"eyes", "head", queenEye(-38, 0.9) + queenEye(-2, 1)},
        {"eyes", "head", shutEye(-38, -42, 9) + shutEye(-2, -42, 10), "shut"},
        {"fringe", "head", fringe()},
        {"crown", "brow", crown()},
        {"weapon", "handN", fan()},
        {"armN", "armN", glove(false)},
    };
    addHumanMoves(queen, {.facing = -1, .stride = 5, .heavy = 1.4, .loose = {"hair"}, .swing = 3});

    // At this length the wind-up ends at 0.456, the blow lands at 0.556 and the pose is held until
    // 0.864.
    Clip attack = royalClip(queen, "attack", 1.2,
                            {{"hip", {.x = 12, .y = 3}, {.x = -18, .y = 3}},
                             {"chest", {.turn = 12}, {.turn = -14}},
                             {"head", {.turn = -6}, {.turn = 8}},
                             {"armF", {.turn = 122}, {.turn = 16}},
                             {"armN", {.turn = -20}, {.turn = 24}},
                             {"hair", {.turn = -7}, {.turn = 10}}});
    // The second key takes its time from the "fire" event, so the cake's slot changes exactly at
    // the blow even if the clip's length does.
    attack.slots = {{"cake", {{0.16f, 1, "cake"}, {attack.events[0].time, 1, ""}}}};
    // She turns on her heel, and the sugar turns with her.
    Clip skill =
        royalClip(queen, "skill", 1.8,
                  {{"hip", {.y = 6, .wide = 1.04, .high = 0.95}, {.y = -26, .wide = 0.97, .high = 1.05}},
                   {"chest", {.turn = 6}, {.turn = -4}},
                   {"head", {.turn = 10}, {.turn = -10}},
                   {"armF", {.turn = -30}, {.turn = 88}},
                   {"armN", {.turn = 30}, {.turn = -96}},
                   {"handN", {.turn = -10}, {.turn = 30}},
                   {"hair", {.turn = 8}, {.turn = -8}},
                   {"storm", {.turn = -40, .wide = 0.2, .high = 0.2}, {.turn = 150, .wide = 1.4, .high = 1.2}}});
    // The storm shows at 0.5, just after it has shrunk to a fifth at 0.479 (1.8 * 0.38 * 0.7), so
    // the shrinking is not seen. From 0.684 to the blow at 0.784 it grows and spins by about 192
    // degrees, and her eyes open just after. These times are plain numbers and must be moved along
    // with the length.
    skill.slots = {{"storm", {{0.5f, 1, "storm"}, {1.36f, 0.5, "storm"}, {1.5f, 1, ""}}},
                   {"eyes", {{0.3f, 1, "shut"}, {0.8f, 1, "eyes"}}}};
    queen.clips.push_back(attack);
    queen.clips.push_back(skill);
    album.add(queen);
}

}  // namespace art
