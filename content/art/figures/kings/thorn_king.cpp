/*
 * Draws the king of thorns as separate pieces, hangs them on a skeleton and puts him into the
 * album with his clips. The helpers each return one Drawing and share nothing but the inks at the
 * top. drawThornKing starts from the common thorn skeleton, spreads the arms, adds bones for the
 * throne and the roots, lists the parts from back to front and then builds the clips. Bones, slots
 * and clips find each other by plain string names, so a renamed bone has to be changed in the
 * parts and the strokes too. Up is negative y.
 */
#include "../thorn/thorns.h"
#include "kings.h"

namespace art {

namespace {
const Uniform royal{"#2F6E58", "#B8284E", "#F3E2B0", "#4F9A5C"};
const Ink wood = "#6E4A48", pale = "#DDEBC4";

/// The throne grew around him, and it is not finished yet.
Drawing throne() {
    Drawing throne;
    for (auto& [x, top, lean, wide] : {std::tuple{-104., -250., -34., 24.},
                                       {104., -256., 36., 24.},
                                       {-64., -318., -22., 26.},
                                       {66., -326., 24., 26.},
                                       {0., -356., 4., 28.}}) {
        // The stem ends at (x + lean, top) and the pointed tip starts 8 units lower, so the two
        // overlap before | joins them and lit shades them as one shape. The first branch, with x =
        // -104, top = -250 and lean = -34, ends its stem at (-138, -250) and its tip at about
        // (-162, -300).
        throne += lit(ribbon({{x * 0.9, 0}, {x * 1.1, top * 0.4}, {x, top * 0.75}, {x + lean, top}}, wide) |
                          lock(x + lean, top + 8, x + lean * 1.7, top - 50, wide, lean / 4, 0.1),
                      x < 0 ? dark(wood, 0.15) : wood, {.shade = {8, 5}});
        // Spikes stand 12 units to the outer side and follow the lean: for x = -104 and t = 0.5
        // that gives x = -126.2, y = -125, turned by -75. The middle branch has x = 0, which is
        // not below zero, so its spikes go to the right.
        for (double t : {0.3, 0.5, 0.72, 0.9})
            throne += spike(x + (x < 0 ? -12 : 12) + lean * t * 0.6, top * t, x < 0 ? -75 : 75, royal.trim, 1.5);
    }
    Shape back = smooth({{-76, -30}, {-86, -150}, {-62, -258}, {0, -286}, {64, -260}, {88, -150}, {78, -30}});
    // The back goes over the branches and hides their lower stems. Its trim line is taken from the
    // shape shrunk by 9, which keeps it inside the border.
    return throne + lit(back, "#4A2148", {.shade = {16, 14}}) + fill(edge(back.grown(-9), 4), royal.trim, 0.7) +
           rose(0.9, royal.cloth).moved(-74, -262) + rose(1.1, royal.cloth).moved(76, -266) +
           rose(0.7, royal.cloth).moved(4, -296);
}

Drawing robe() {
    Shape robe = onChest(smooth({{-48, -176},
                                 {0, -186},
                                 {50, -176},
                                 {64, -124},
                                 {70, -60},
                                 {98, -4, 1},
                                 {44, -10},
                                 {0, 2},
                                 {-46, -10},
                                 {-96, -4, 1},
                                 {-68, -60},
                                 {-62, -126}}));
    Light light{.shade = {15, 9}};
    // The front strip runs past the hem on purpose; inlay keeps only what lies on the robe. Only
    // the robe's outline goes through onChest, while the strip, spikes, belt and rose are written
    // directly in the chest's own coordinates.
    Drawing all = lit(robe, royal.cloth, light) +
                  inlay(robe, smooth({{-16, -110}, {16, -110}, {26, 90}, {-26, 90}}), royal.hide, light);
    for (double y : {-60., -28., 4., 36.})
        all += spike(-10, y, -50, royal.trim, 1.1) + spike(10, y, 50, royal.trim, 1.1);
    return all + lit(rectangle(-60, -20, 120, 14, 6), brightGold, smallPart) + rose(0.42, "#E4537A").moved(0, -13);
}

Drawing ruffOfThorns() {
    Drawing collar;
    // Fourteen thorns fan out from -130 to 130 degrees, leaving a gap of 100 degrees at the
    // bottom. The remainder by 40 alternates between 10 and 30, so the colours take turns, except
    // that -10 and 10 both give 10 and the two middle thorns are both deep.
    for (double turn = -130; turn <= 130; turn += 20)
        collar += lit(lock(0, 0, 0, -84, 30, 3, 0.4).turned(turn),
                      std::fmod(std::abs(turn), 40) < 15 ? royal.deep : royal.hide, smallPart);
    return collar.moved(0, -92);
}

Drawing face() {
    // The dark eye hollows are painted here, but the glowing eyes and the shut lids are parts of
    // their own in drawThornKing, placed near y = -48. Moving the hollows means moving those as
    // well.
    return lit(smooth({{0, -104}, {38, -92}, {48, -52}, {26, -12}, {-10, 18, 1}, {-36, -10}, {-52, -50}, {-40, -90}}),
               pale, {.shade = {9, 10}, .shadeInk = Ink("#9DB08A")}) +
           fill(smooth({{-48, -50}, {-30, -60}, {-14, -48}, {-24, -38}, {-40, -38}}) |
                    smooth({{-4, -48}, {14, -60}, {34, -50}, {24, -38}, {6, -38}}),
                "#2A1430") +
           fill(ribbon({{-32, -12}, {-18, -8}, {0, -14}}, 4), "#5A2A3E") +
           fill(ribbon({{-20, -44}, {-26, -26}, {-16, -24}}, 3), "#9DB08A") + brow(-34, -64, 26, 24, "#2A1430", 6) +
           brow(14, -66, 30, -22, "#2A1430", 6) +
           fill(ribbon({{28, -30}, {34, -16}, {30, -4}}, 3.4) | ribbon({{36, -36}, {40, -26}}, 3), royal.deep);
}
Drawing crown() {
    // The two bands wave against each other, one high where the other is low, so they cross like a
    // twisted twig.
    Drawing crown = lit(
        ribbon({{-58, 8}, {-20, -8}, {20, 6}, {60, -6}}, 13) | ribbon({{-58, -8}, {-20, 8}, {20, -6}, {60, 10}}, 11),
        wood, smallPart);
    // Turning is about the crown's origin and not about the spike's own root, so the outer spikes
    // shift a little as they tilt. The factor 0.4 softens the listed angle: -30 becomes -12
    // degrees.
    for (auto [x, turn, length] :
         {std::tuple{-50., -30., 54.}, {-24., -12., 78.}, {4., 2., 104.}, {32., 14., 78.}, {56., 32., 54.}})
        crown += lit(lock(x, 4, x, -length, 24, 3, 0.12).turned(turn * 0.4), royal.trim, smallPart);
    return crown + rose(0.4, "#E4537A").moved(-34, 0) + rose(0.5, "#E4537A").moved(30, 2);
}
Drawing hand(bool far) {
    // The far hand uses darker inks so that it falls back behind the body.
    const Ink cloth = far ? dark(royal.cloth, 0.28) : royal.cloth, wooden = far ? dark(pale, 0.25) : pale;
    Drawing fingers;
    // Fingers spread by half their offset, from x = -12 to a tip at -18. They are drawn first, so
    // the palm and the sleeve cover where they begin.
    for (double x : {-12., -4., 5., 13.})
        fingers += lit(lock(x, 64, x * 1.5, 106, 9, 2, 0.2), wooden, {.shade = {2, 2}, .rim = none});
    return fingers + lit(disc(0, 66, 15), wooden, smallPart) +
           lit(smooth({{-18, -8},
                       {0, -18},
                       {18, -8},
                       {24, 30},
                       {36, 64, 1},
                       {12, 56},
                       {0, 68},
                       {-12, 56},
                       {-34, 64, 1},
                       {-24, 28}}),
               cloth, {.shade = {9, 7}}) +
           spike(-22, 20, -80, royal.trim, 1.2) + spike(22, 20, 80, royal.trim, 1.2);
}
/// They come out of the ground in front of him.
Drawing roots() {
    Drawing roots;
    for (auto [x, height, lean] :
         {std::tuple{-150., 170., -30.}, {-86., 220., 24.}, {-18., 190., -20.}, {46., 140., 26.}}) {
        roots += lit(lock(x, 6, x + lean, -height, 46, lean / 2, 0.16), royal.hide, {.shade = {9, 7}});
        // The side offset shrinks with the narrowing root, from 11.25 at t = 0.25 to 4.5 at t =
        // 0.7, which keeps the spikes near its edge. The right one sits 14 higher, so the pairs do
        // not look mirrored.
        for (double t : {0.25, 0.48, 0.7})
            roots += spike(x + lean * t - 15 * (1 - t), -height * t, -70, royal.trim, 1.4) +
                     spike(x + lean * t + 15 * (1 - t), -height * t - 14, 70, royal.trim, 1.4);
    }
    return roots;
}
}  // namespace

/// The king of thorns does not rise for anybody.
void drawThornKing(Album& album) {
    Puppet king{.name = "thorn-king",
                .page = "king-thorn",
                .size = 1.34,
                .sharp = 1.9,
                .bones = thornBones({-4, -190}, {2, -284})};
    for (auto& bone : king.bones) {
        // The comma keeps both changes under the if: arms and hands move outward by 1.6 and up by
        // 20 to reach over the throne. The two turns below replace the skeleton's own angles
        // instead of adding to them.
        if (bone.name.starts_with("arm") || bone.name.starts_with("hand")) bone.x *= 1.6, bone.y -= 20;
        if (bone.name == "armN") bone.turn = -52;
        if (bone.name == "armF") bone.turn = 52;
    }
    // Both new bones hang from the root, so the throne stays put when the chest leans. The roots'
    // bone lies at ground level, which lets the strokes stretch them upward from the floor by
    // changing only their height.
    king.bones.push_back({"throne", "root"});
    king.bones.push_back({"roots", "root", -150, 0});
    // List order is paint order: the far hand goes behind the robe, the near hand in front of it,
    // and the roots in front of everything. The roots start switched off and are brought in by the
    // slot tracks of the clips.
    king.parts = {
        groundShadow(150),
        {"throne", "throne", throne()},
        {"armF", "armF", hand(true)},
        {"ruff", "chest", ruffOfThorns()},
        {"body", "chest", robe()},
        {"head", "head", face()},
        {"eyes", "head", emberEye(-30, -48, 0.8) + emberEye(16, -48, 0.86)},
        {"eyes", "head", fill(ribbon({{-42, -47}, {-20, -47}}, 4) | ribbon({{4, -47}, {28, -47}}, 4), "#FFE28A"),
         "shut"},
        {"crown", "brow", crown()},
        {"armN", "armN", hand(false)},
        {"roots", "roots", roots(), "", false},
    };
    // A stride of 0 keeps him in his seat.
    addHumanMoves(king, {.facing = -1, .stride = 0, .heavy = 1.5});

    // A hand is lifted, and the floor answers.
    const std::vector<Stroke> lift = {{"chest", {.turn = 4, .y = 4}, {.turn = -6, .y = -4}},
                                      {"head", {.turn = 8}, {.turn = -8}},
                                      {"armF", {.turn = -30}, {.turn = 86}},
                                      {"armN", {.turn = 16}, {.turn = -20}},
                                      {"throne", {}, {.wide = 1.02, .high = 1.03}},
                                      {"roots", {.high = 0.05}, {.high = 1.06}}};
    for (const char* name : {"attack", "attack1", "attack2"}) {
        Clip attack = royalClip(king, name, 1.2, lift);
        // The roots appear 0.08 before the clip's first event, while they are still almost flat,
        // and leave at 1.12. This needs at least one event in the clip, and its time must stay
        // below 1.2 or the two keys would change places.
        attack.slots = {{"roots", {{attack.events[0].time - 0.08f, 1, "roots"}, {1.12f, 1, ""}}}};
        king.clips.push_back(attack);
    }
    // Both hands: the whole throne reaches out.
    Clip skill = royalClip(king, "skill", 1.9,
                           {{"chest", {.turn = 10, .y = 8}, {.turn = -12, .y = -10}},
                            {"head", {.turn = 14}, {.turn = -12, .wide = 1.08, .high = 1.08}},
                            {"armF", {.turn = -46}, {.turn = 110}},
                            {"armN", {.turn = 46}, {.turn = -112}},
                            {"throne", {.wide = 0.96, .high = 0.97}, {.wide = 1.1, .high = 1.1}},
                            {"roots", {.high = 0.05}, {.x = -20, .wide = 1.5, .high = 1.5}}});
    // As in the attacks, but the roots stay until 1.8 because this clip is longer.
    skill.slots = {{"roots", {{skill.events[0].time - 0.08f, 1, "roots"}, {1.8f, 1, ""}}}};
    king.clips.push_back(skill);
    alias(king, "skill", "whipAttack");
    // His enlarged attack, of one blow and of several.
    alias(king, "skill", "attack1");
    alias(king, "skill", "attack2");
    album.add(king);
}

}  // namespace art
