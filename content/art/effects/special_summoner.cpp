/*
 * Draws a procession of paper actors in three forms, all clips of one puppet. march opens the
 * clip, sets up a carrier that moves to the right, and hangs the actors on it, so each figure
 * needs keys only for its own hopping or waving. Form 2 dresses everyone royally; form 3 adds
 * spotlights and a dragon of nine pieces. Lights and sparkles are not on the carrier and stay in
 * their places.
 */
#include "special.h"

namespace art {

namespace {
// The order matters: march turns i % 4 into a role, and the robe takes its ink from the parity,
// one for jester and lady, another for king and knight.
enum Role { king, jester, knight, lady };

/// An old actor, cut from paper and held on a stick.
Drawing actor(Role who, bool royal) {
    const Ink ghost = "#EADFFF", shade = "#B79BEA", eyes = "#3C2C6E", props = royal ? "#FFC247" : "#FFE9A8";
    const Light pale{.shade = {10, 11}, .shadeInk = shade};
    Shape body = smooth({{-46, -4, 1},
                         {-56, -90},
                         {-30, -150},
                         {0, -162},
                         {32, -150},
                         {58, -90},
                         {48, -4, 1},
                         {24, -16},
                         {0, -2},
                         {-24, -16}});
    // extra is the headgear. It is a shape of its own because it takes the ink of the props, not
    // that of the body.
    Shape head = disc(4, -186, 44), extra;
    if (who == king)
        extra = polygon({{-40, -214}, {-52, -270}, {-18, -240}, {4, -284}, {26, -240}, {60, -270}, {48, -214}});
    if (who == jester)
        extra = lock(-20, -214, -86, -250, 36, 18) | lock(24, -218, 96, -252, 36, -18) | disc(-88, -250, 10) |
                disc(98, -252, 10);
    if (who == knight)
        extra = smooth({{-50, -196, 1}, {-46, -244}, {4, -262}, {54, -242}, {58, -196, 1}}) |
                lock(4, -254, -70, -292, 30, 16);
    if (who == lady)
        extra = disc(-30, -226, 24) | disc(6, -240, 28) | disc(42, -224, 24) | lock(60, -200, 82, -130, 26, -6);
    // The knight holds a sword and the king a sceptre; for jester and lady the shape is empty.
    Shape hand = who == knight ? rectangle(66, -250, 10, 180, 4) | rectangle(50, -108, 42, 10, 4)
                 : who == king ? rectangle(66, -210, 9, 170, 4) | disc(70, -214, 16)
                               : Shape();
    Drawing robe;
    // The robe is the body grown by 9, cut off at the shoulders and the floor, with a wedge taken
    // out so that it hangs open in front. For the others robe stays an empty drawing.
    if (royal)
        robe = lit((body.grown(9) & rectangle(-80, -150, 160, 150)) - polygon({{4, -160}, {34, 10}, {-26, 10}}),
                   who % 2 ? "#6B47B4" : "#C22A52") +
               lit(ribbon({{-38, -144}, {4, -132}, {42, -144}}, 22), cream, smallPart);
    return glow("#C79BFF", 150, 0.5).moved(0, -130) + lit(rectangle(-5, -20, 10, 130, 4), "#8A6A9E", smallPart) +
           lit(hand, props, pale) + lit(body | head, ghost, pale) + lit(extra, props, smallPart) +
           fill(oval(10, -186, 6, 9) | oval(34, -186, 5, 8), eyes) +
           fill(ribbon({{12, -166}, {22, -161}, {32, -167}}, 4), eyes) + fill(edge(body.grown(-9), 4), shade, 0.8) +
           fill(sparkle(0, -90, 24, 0.22), "#FFFFFF") + robe;
}

/// One length of a paper dragon, on its stick.
Drawing dragon(bool isHead) {
    const Ink scales = "#8A5FE0";
    // Every piece is drawn about zero with the stick reaching 330 down, so head and body can take
    // the same wave.
    const Drawing stick = lit(rectangle(-4, 0, 8, 330, 4), "#8A6A9E", smallPart);
    if (!isHead)
        return stick + lit(polygon({{-46, -40}, {-34, -104}, {-4, -62}, {16, -100}, {40, -44}}), "#FF7F9E", smallPart) +
               lit(oval(0, 0, 78, 64), scales, {.shade = {10, 12}}) +
               inlay(oval(0, 0, 78, 64), rectangle(-90, 30, 180, 50), brightGold) +
               fill(sparkle(0, -10, 26, 0.24), "#EADFFF");
    return stick + lit(star(-24, -6, 136, 92, 11), "#FF7F9E") +
           lit(lock(-10, -60, -110, -168, 34, 20) | lock(26, -64, -30, -180, 30, 14), brightGold, middlePart) +
           lit(smooth({{-30, 20}, {60, 36}, {136, 62, 1}, {110, 88}, {10, 78}}), brightGold, middlePart) +
           fill(polygon({{60, 16}, {76, 44}, {92, 16}, {110, 46}, {126, 12}}), "#FFFFFF") +
           lit(smooth({{-70, 0},
                       {-40, -70},
                       {36, -76},
                       {80, -44},
                       {140, -56},
                       {164, -14},
                       {140, 20},
                       {40, 26},
                       {-30, 56}}),
               scales, {.shade = {10, 12}}) +
           fill(disc(30, -32, 22), cream) + fill(oval(36, -32, 10, 15) | disc(136, -30, 6), "#2A1460") +
           fill(ribbon({{4, -62}, {58, -50}}, 10) | ribbon({{120, -4}, {70, 6}, {20, 70}, {-40, 100}}, 6), cream);
}

void march(Effect& e, int form) {
    const double length = 1 + form * 0.2;
    // Rounded, because a product just below a whole number would otherwise lose a step, and the
    // last keys would fall short of the clip's end.
    const int steps = int(std::lround(length * 10));
    e.clip(formName("attack", form), length, {{0.6f, "fire"}});
    if (form == 3)
        for (int i = 0; i < 4; i++) {
            // Neighbouring lights swing against each other and come back to where they began.
            const double swing = i % 2 ? 16 : -16;
            e.show(fill(polygon({{-14, 0}, {14, 0}, {150, 760}, {-150, 760}}),
                        downwards({{0, "#FFF3B8", 0.8}, {1, "#FFF3B8", 0}})),
                   {{0, swing}, {length / 2, -swing}, {length, swing}},
                   {.at = {250. + i * 360, -720}, .fadeIn = 0.1, .fadeOut = 0.2, .coarse = 4});
        }
    // After 0.5 the line moves at 2100 a second in each form. A longer clip thus carries it
    // farther: to 2110, 2530 and 2950.
    const std::string line =
        e.carrier({slowStart({0, 0, -300}), straight({0.5, 0, 640}), {length, 0, 640 + (length - 0.5) * 2100}});
    // Runs from the tail to the head, so the head is shown last. The test of form in the condition
    // skips the whole loop for the other forms.
    for (int i = 8; i >= 0 && form == 3; i--) {
        std::vector<Key> wave;
        // Each piece repeats the one before it 0.8 later in phase, which is 1.6 steps or 0.08 in
        // time, so the wave runs back along the body. The cosine tilts a piece by the slope of its
        // sine path. Two steps for each tenth make the last key land on the clip's end.
        for (int step = 0; step <= steps * 2; step++)
            wave.push_back(straight(sized(step * 0.05, 1.1 - i * 0.03, std::cos(step * 0.5 - i * 0.8) * 10, 0,
                                          std::sin(step * 0.5 - i * 0.8) * 54)));
        // Body pieces are 156 wide but only 104 apart, and the smallest, at 0.86, still measures
        // 134, so no gap opens.
        e.show(dragon(i == 0), wave, {.at = {-i * 104., -400}, .on = line, .fadeOut = 0.1});
    }
    // 6, 8 or 10 actors, 185 apart. The last one ends at 1185, 1235 or 1285, so the longer lines
    // get through in their longer clips.
    for (int i = 0; i < 4 + form * 2; i++) {
        std::vector<Key> hops;
        // Adding i to the step makes neighbours hop in turn, while all of them sway to the same
        // side.
        for (int step = 0; step <= steps; step++)
            hops.push_back(sized(step * 0.1, form == 2 ? 1.25 : 1, step % 2 ? 8 : -8, 0, (step + i) % 2 ? -44 : 0));
        // Form 2 repeats king, king, lady. In form 3 the royal ones are 0, 3, 6 and 9, which gives
        // each of the four roles one robe.
        const Role role = form == 2 ? (i % 3 == 2 ? lady : king) : Role(i % 4);
        e.show(actor(role, form == 2 || (form == 3 && i % 3 == 0)), hops,
               {.at = {-i * 185., i % 2 ? -26. : 66.}, .on = line, .fadeOut = 0.1});
    }
    // Form 1 gets none, form 2 two clouds and form 3 four, each 0.13 later and 260 farther on, in
    // the wake of the line.
    for (int i = 0; i < (form - 1) * 2; i++)
        e.scatter(sparkles(i % 2 ? darkMagic : lightMagic), 7,
                  {.at = {500. + i * 260, -360}, .start = 0.45 + i * 0.13, .lasts = 0.6, .fall = 160});
}
}  // namespace

/// Old actors cross the stage from its left edge, which is zero.
void drawMarch(Album& album) {
    Effect e("special-summoner", "special-summoner", 1.15, 1.1);
    for (int form = 1; form <= 3; form++) march(e, form);
    album.add(e.puppet());
}

}  // namespace art
