/*
 * Builds a large hovering king on the bones shared by the dark figures, stretched to suit his
 * size. drawDarkKing first adjusts the bones, then lists the parts from back to front, then adds
 * the moves: the shared human ones with a hover, and after them two royal clips. The slash and the
 * eclipse are parts of the puppet itself, switched off at rest and brought in by the slot keys of
 * their clips, so part names and slot names have to match.
 */
#include "../dark/shades.h"
#include "kings.h"

namespace art {

namespace {
const Ink nightBlue = "#1F1A4A", violet = "#5B3FB0", silver = "#E4E0FA", flame = "#FFC46A";

/// The sky is inside his cloak.
Drawing cloak() {
    Shape outer = onChest(smooth({{-60, -196},
                                  {0, -210},
                                  {62, -196},
                                  {112, -120},
                                  {126, -40},
                                  {150, -2, 1},
                                  {108, -14},
                                  {84, 6, 1},
                                  {52, -12},
                                  {20, 4, 1},
                                  {-14, -12},
                                  {-46, 6, 1},
                                  {-78, -12},
                                  {-110, 4, 1},
                                  {-118, -50},
                                  {-104, -124}}));
    Shape inside =
        onChest(smooth({{-30, -188}, {0, -180}, {32, -188}, {54, -100}, {62, -20}, {0, -6}, {-60, -20}, {-52, -104}}));
    Drawing stars;
    int i = 0;
    // The first pair names the type, so the others can be plain braces. Sizes run 7, 12, 17 and
    // round again, and stars 0, 4 and 8 are flame coloured. The comma keeps the count in the same
    // statement, so i rises after both uses.
    for (auto [x, y] : {std::pair{-26., -70.},
                        {18., -86.},
                        {30., -30.},
                        {-8., -38.},
                        {-38., -14.},
                        {8., 6.},
                        {-22., 34.},
                        {38., 24.},
                        {14., 48.},
                        {-44., 48.}})
        stars += fill(sparkle(x, y, 7 + i % 3 * 5, 0.2), i % 4 ? silver : flame), i++;
    // The moon is a disc with a second one cut out of it, 9 further right and 7 higher, which
    // leaves a crescent at the lower left.
    return lit(outer, nightBlue, {.shade = {18, 10}, .rim = {3.4, 3.8}}) +
           lit(inside.grown(5), violet, {.shade = none}) + fill(inside, downwards("#120E30", "#4A35A0")) + stars +
           fill(disc(2, -2, 20) - disc(11, -9, 17), flame);
}

/// One half of the mask laughs.
Drawing mask() {
    Shape shape = smooth({{0, -112}, {44, -98}, {58, -54}, {36, -10}, {0, 16}, {-36, -8}, {-58, -50}, {-44, -96}});
    Drawing hood =
        lit(smooth({{-74, 10}, {-90, -50}, {-66, -116}, {0, -144}, {70, -116}, {94, -50}, {78, 10}, {0, 34}}),
            nightBlue, {.shade = {13, 12}, .rim = {3, 3.4}}) +
        fill(smooth({{-62, 0}, {-70, -54}, {-50, -104}, {0, -122}, {54, -104}, {72, -52}, {62, 0}, {0, 20}}),
             "#0E0A28");
    // The violet polygon is far larger than the mask. The inlay trims it to the face, so just its
    // jagged left edge, wandering between x -6 and 8, is seen as the split.
    return hood + lit(shape, silver, {.shade = {10, 10}}) +
           inlay(shape, polygon({{2, -140}, {90, -140}, {90, 40}, {-6, 40}, {8, -10}, {-4, -50}}), violet,
                 {.shade = {10, 10}}) +
           fill(smooth({{-48, -52}, {-30, -66}, {-12, -52}, {-28, -42}}) |
                    smooth({{10, -52}, {28, -64}, {46, -50}, {30, -40}}),
                "#120E30") +
           fill(smooth({{-36, -24, 1}, {-14, -14}, {0, -14}, {0, -4}, {-20, -4}}), "#120E30") +
           fill(smooth({{0, -14}, {16, -14}, {32, -2, 1}, {14, -6}, {0, -4}}), "#120E30") +
           fill(lock(-32, -38, -34, -16, 7, 0, 0.7), flame);
}
Drawing crown() {
    Drawing crown;
    // The spike at x 0 is the tallest, and the test on x gives it the bigger star, 22 instead of
    // 13. The band is painted after the spikes and hides their feet.
    for (auto [x, length] : {std::pair{-60., 52.}, {-32., 74.}, {0., 108.}, {32., 74.}, {60., 52.}})
        crown += lit(polygon({{x - 11, 6}, {x, -length}, {x + 11, 6}}), silver, smallPart) +
                 fill(sparkle(x, -length, x ? 13 : 22, 0.2), flame);
    return crown + lit(ribbon({{-70, 8}, {0, -6}, {70, 8}}, 13), flame, smallPart) +
           lit(disc(0, -26, 18) - disc(8, -32, 15), flame, smallPart);
}
Drawing hand(bool far) {
    const Ink bone = far ? dark(silver, 0.28) : silver, cloth = far ? dark(nightBlue, 0.35) : nightBlue;
    Drawing fingers;
    for (double x : {-16., -6., 6., 16.}) fingers += lit(lock(x, 64, x * 1.7, 116, 12, 2, 0.25), bone, smallPart);
    return fingers + lit(disc(0, 64, 20), bone, smallPart) +
           lit(smooth({{-20, -10},
                       {0, -20},
                       {20, -10},
                       {34, 36},
                       {46, 66, 1},
                       {16, 56},
                       {0, 72, 1},
                       {-16, 56},
                       {-44, 64, 1},
                       {-32, 34}}),
               cloth, {.shade = {10, 8}, .rim = {3, 3}}) +
           fill(ribbon({{-36, 52}, {0, 58}, {38, 54}}, 4), violet);
}
Drawing eclipse() {
    Drawing rays;
    // Fourteen is even, so long and short rays still alternate where the circle closes. The dot in
    // 360. keeps the step at about 25.7 degrees; whole-number division would cut the angles short.
    // Rays begin at 70, hidden under the disc of 78, and the dark disc of 69 leaves a burning ring
    // 9 wide.
    for (int i = 0; i < 14; i++)
        rays += fill(lock(70, 0, i % 2 ? 122 : 156, 0, 22, 0, 0.1).turned(i * 360. / 14), i % 2 ? flame : "#B583F5");
    return fill(disc(0, 0, 170), outwards({{0, "#B583F5", 0.9}, {0.55, "#7A4FE0", 0.45}, {1, "#7A4FE0", 0}})) + rays +
           fill(disc(0, 0, 78), flame) + fill(disc(0, 0, 69), "#0E0A28") +
           fill(hoop(0, 0, 69, 65) & polygon({{0, 0}, {-100, 0}, {-100, -100}, {20, -100}}), "#FFFDF0");
}
Drawing slash() {
    // Both layers are a disc minus a slightly larger one shifted right and up. What is left is a
    // crescent bulging to the left, and it fades out towards the top.
    return fill(disc(0, 0, 190) - disc(64, -26, 196),
                downwards({{0, violet, 0}, {0.5, violet, 0.95}, {1, "#B583F5"}})) +
           fill(disc(-4, 2, 178) - disc(52, -24, 182),
                downwards({{0, silver, 0}, {0.6, silver, 0.95}, {1, "#FFFFFF"}}));
}
}  // namespace

/// The king of the dark has put out every light but his own.
void drawDarkKing(Album& album) {
    Puppet king{.name = "dark-king",
                .page = "king-dark",
                .size = 1.36,
                .sharp = 1.9,
                .bones = shadeBones({-4, -206}, {0, -318})};
    // Multiplying x spreads the arms about the middle line, so 40 would become 100, and the hands
    // get the same change to stay in line with them. Hip and chest share one height, and the two
    // arm turns mirror each other.
    for (auto& bone : king.bones) {
        if (bone.name.starts_with("arm") || bone.name.starts_with("hand")) bone.x *= 2.5, bone.y -= 10;
        if (bone.name == "hip" || bone.name == "chest") bone.y = -80;
        if (bone.name == "armN") bone.turn = -34;
        if (bone.name == "armF") bone.turn = 34;
    }
    king.bones.push_back({"eclipse", "chest", -170, -240});
    king.bones.push_back({"slash", "chest", -120, -130});
    king.parts = {
        groundShadow(130),
        {"armF", "armF", hand(true)},
        {"cloak", "chest", cloak()},
        {"head", "head", mask()},
        {"eyes", "head", coal(-30, -53, 0.9, flame) + coal(28, -52, 0.9, flame)},
        {"eyes", "head", coalLine(-30, -53, flame) + coalLine(28, -52, flame), "shut"},
        {"crown", "brow", crown()},
        {"eclipse", "eclipse", eclipse(), "", false, 1.2},
        {"armN", "armN", hand(false)},
        {"slash", "slash", slash(), "", false, 1.2},
    };
    addHumanMoves(king, {.facing = -1, .stride = 6, .heavy = 1.5});
    // The attack and the skill are pushed after this call, so hover cannot touch them; they bring
    // their own hip poses.
    hover(king, 9);

    // One hand wipes the stage clean.
    Clip attack =
        royalClip(king, "attack", 1.1,
                  {{"hip", {.x = 20, .y = -12}, {.x = -34, .y = 6}},
                   {"chest", {.turn = 12}, {.turn = -16}},
                   {"head", {.turn = -8}, {.turn = 10}},
                   {"armN", {.turn = -110}, {.turn = 96}},
                   {"armF", {.turn = 34}, {.turn = -20}},
                   {"slash", {.turn = 60, .wide = 0.6, .high = 0.6}, {.turn = -16, .wide = 1.1, .high = 1.1}}});
    // The slash is timed from the clip's own event, so it follows if the strike moves: it comes in
    // 0.05 s before, is at half strength 0.12 s after and is done at 0.2 s. This read needs
    // royalClip to have set at least one event.
    const float strike = attack.events[0].time;
    attack.slots = {{"slash", {{strike - 0.05f, 1, "slash"}, {strike + 0.12f, 0.5, "slash"}, {strike + 0.2f, 1, ""}}}};
    // Between his hands the sun goes out.
    Clip skill = royalClip(king, "skill", 2,
                           {{"hip", {.x = 10, .y = -30}, {.x = -26, .y = -6}},
                            {"chest", {.turn = 6}, {.turn = -10}},
                            {"head", {.turn = 14}, {.turn = -6, .wide = 1.08, .high = 1.08}},
                            {"armF", {.turn = 110}, {.turn = 62}},
                            {"armN", {.turn = 150}, {.turn = 76}},
                            {"eclipse",
                             {.turn = 0, .wide = 0.7, .high = 0.7},
                             {.turn = -140, .x = -130, .y = 80, .wide = 1.7, .high = 1.7}}});
    // Unlike the slash, these times are fixed by hand for a clip of 2 s and must be moved with its
    // length. Strength goes from 0.6 to full by 0.5 s, while the bone carries the eclipse left and
    // down and grows it from 0.7 to 1.7.
    skill.slots = {
        {"eclipse", {{0.3f, 0.6f, "eclipse"}, {0.5f, 1, "eclipse"}, {1.36f, 0.5, "eclipse"}, {1.46f, 1, ""}}}};
    king.clips.push_back(attack);
    king.clips.push_back(skill);
    album.add(king);
}

}  // namespace art
