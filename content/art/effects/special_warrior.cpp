/*
 * Draws a giant mallet that falls on the foe, in three forms that grow in size and add effects.
 * strike builds a form around two shared constants: foe, the x where everything lands, and blow,
 * the moment of impact. drawMallet opens each clip before calling strike, and uses blow for the
 * "fire" event too, so picture and event stay together.
 */
#include "special.h"

namespace art {

namespace {
constexpr double foe = 380, blow = 0.5;

Drawing mallet(int form) {
    // form must be 1, 2 or 3, as it picks from an array of three without a check.
    const Ink head = std::array<Ink, 3>{"#7C8CAF", "#3F4A78", "#C8312F"}[size_t(form - 1)];
    Shape spikes;
    // The teeth are added only from form 2 on; in form 1 spikes stays an empty shape.
    for (double y : {-92., -44., 4.})
        if (form > 1)
            spikes |= polygon({{-130, y - 20}, {-178, y}, {-130, y + 20}}) |
                      polygon({{130, y - 20}, {178, y}, {130, y + 20}});
    return lit(rectangle(-13, -330, 26, 250, 10), leather, {.shade = {9, 0}}) +
           lit(spikes, form == 3 ? cream : steel, middlePart) + lit(disc(0, -330, 20), gold, middlePart) +
           lit(rectangle(-120, -112, 240, 138, 32), head, {.shade = {18, 22}}) +
           lit(rectangle(-136, -120, 48, 154, 18) | rectangle(88, -120, 48, 154, 18), gold, {.shade = {11, 14}}) +
           lit(star(0, -42, 36 + form * 8, 24, 4 + form * 4), brightGold, smallPart);
}

Drawing crack() {
    // The outline begins and ends on x = 0, so the half and its mirror image join without a seam.
    const Shape half =
        smooth({{0, -8, 1}, {90, -22, 1}, {150, -6, 1}, {250, -16, 1}, {170, 10, 1}, {96, 2, 1}, {0, 14, 1}});
    return fill(half | half.scaled(-1, 1), "#2A1230");
}

Drawing dust() {
    Drawing puffs;
    for (auto [x, y, r] : {std::tuple{170., 0., 46.}, {110., -34., 58.}, {50., -10., 48.}})
        for (double side : {-1., 1.})
            puffs += lit(disc(x * side, y, r), "#F6E3D2", {.shade = {9, 11}, .shadeInk = Ink("#C9A3B4")});
    return puffs;
}

/// Boards of the stage that stand up on end.
Drawing boards() {
    // The feet stand near y = 0, so stretching the height in strike makes the boards shoot up from
    // the floor.
    return lit(polygon({{-54, 0}, {-62, -110}, {-44, -96}, {-34, -134}, {-12, 0}}), "#8A5A3C", middlePart) +
           lit(polygon({{-18, 4}, {-12, -190}, {4, -164}, {24, -204}, {28, 4}}), "#C77C48", middlePart) +
           lit(polygon({{20, 6}, {46, -120}, {56, -94}, {76, -104}, {58, 6}}), "#A86A40", middlePart);
}

/// The left half of a curtain, hanging from zero.
Drawing curtain() {
    Drawing folds;
    for (int i = 0; i < 5; i++) {
        // The folds are 68 wide but 66 apart, so they overlap by 2. The last ends at x = 2, and
        // the mirrored half closes over it with no slit in the middle.
        const Shape fold = rectangle(-330 + i * 66, 0, 68, 560, {0, 0, 30, 30});
        folds += lit(fold, i % 2 ? "#B02A38" : "#D23A3E", {.shade = {16, 0}}) +
                 inlay(fold, rectangle(-340, 516, 360, 60), gold, {.shade = {16, 0}});
    }
    return folds;
}

Drawing pelmet() {
    Drawing swags;
    for (int i = -2; i <= 2; i++) {
        // The rectangle keeps the lower half of the oval. Below, the swag cut with a copy of
        // itself 11 higher leaves a gold hem uncovered.
        const Shape swag = oval(i * 138, 0, 78, 78) & rectangle(-400, 0, 800, 100);
        swags += lit(swag, gold, smallPart) + lit(swag.moved(0, -11) & swag, "#8A1E36", middlePart);
    }
    return swags + lit(rectangle(-368, -14, 736, 24, 12) | star(0, -4, 52, 30, 12), brightGold, middlePart);
}

void strike(Effect& e, int form) {
    // Gives 1, 1.15 and 1.3 for the three forms.
    const double k = 0.85 + form * 0.15;
    const Showing ground{.at = {foe, 0}, .coarse = 1.5};
    if (form == 3) {
        // The curtain drops by 0.22, waits for the blow and is then drawn aside. At 0.3 of its
        // width and 240 out, its outer edge is at 339, close to the 330 it hung at, so it seems to
        // gather there. It hangs at -560 and is 560 long, so it just meets the floor.
        for (double side : {1., -1.})
            e.show(curtain().scaled(side, 1),
                   {slowEnd({0, 0, 0, 0, 1, 0.05}),
                    {0.22},
                    slowEnd({blow}),
                    {0.72, 0, -side * 240, 0, 0.3},
                    {1.3, 0, -side * 240, 0, 0.3}},
                   {.at = {foe, -560}, .fadeOut = 0.15, .coarse = 1.6});
        e.show(pelmet(), {{0}, {1.3}}, {.at = {foe, -560}, .fadeIn = 0.08, .fadeOut = 0.15, .coarse = 1.2});
        e.burst(pillar(lightMagic, 300, 480), blow, 0.6, 1.1, {.at = {foe, 0}, .coarse = 2.5});
    }
    e.burst(crack(), blow, 0.48, 1.25 * k, ground);
    for (int i = 0; i < form; i++) e.burst(groundRing(lightMagic.pale, 240), blow + i * 0.12, 0.36, 1.5 * k, ground);
    e.burst(explosion(lightMagic, 9).scaled(1, 0.6), blow, 0.2, 1.6 * k, {.at = {foe, -50}, .coarse = 1.4});
    for (int i = 0; i < 4 && form > 1; i++) {
        // i / 2 is a whole-number division and makes pairs: boards 0 and 1 rise at 0.5, 210 to
        // either side, boards 2 and 3 at 0.57 and 320. The lean follows side, so they tip away
        // from the blow.
        const double side = i % 2 ? 1 : -1, at = blow + i / 2 * 0.07, lean = side * (14 + i * 4);
        e.show(
            boards(),
            {slowEnd({at, 0, 0, 0, 1, 0.1}), {at + 0.1, lean, 0, 0, 1, 1.2 - i * 0.1}, {1, lean, 0, 0, 1, 1 - i * 0.1}},
            {.at = {foe + side * (210 + i / 2 * 110), 10}});
    }
    e.burst(dust(), blow, 0.45, 1.2 * k, {.at = {foe, -20}, .coarse = 1.6});
    // It swings up slowly until 0.36, falls in 0.14 and is squashed at the blow. The head reaches
    // 26 below its own zero, so placing it at y = -26 stands it on the floor at full size 1.
    e.show(mallet(form),
           {sized(0, 0.5, -64, -260, -260),
            slowEnd(sized(0.24, k, -78, -190, -420)),
            slowStart(sized(0.36, k, -84, -180, -430)),
            {blow, 0, 0, 0, 1.06 * k, 0.9 * k},
            {0.55, 0, 0, -8, 0.98 * k, 1.04 * k},
            sized(0.62, k),
            sized(0.98, k)},
           {.at = {foe, -26}, .fadeIn = 0.1, .fadeOut = 0.16});
    const std::vector<Drawing> planks = {lit(rectangle(-32, -8, 64, 16, 3), "#8A5A3C", smallPart),
                                         lit(rectangle(-22, -8, 44, 16, 3), "#C77C48", smallPart)};
    e.scatter(planks, 4 + form * 3, {.at = {foe, -30}, .start = blow, .reach = 300 * k, .fall = 240, .spread = 130});
    // The audience throws roses.
    const Drawing rose = fill(ribbon({{0, 0}, {-4, 24}, {2, 46}}, 5) | lock(-2, 30, 18, 18, 11), "#4E8A5E") +
                         lit(star(0, 0, 19, 15, 6), "#FF6F8E", smallPart) + fill(hoop(0, 0, 9, 5), "#B02A52");
    // Start and duration add up to 1.3, the length of the third clip, so the roses belong to that
    // form alone.
    if (form == 3)
        e.scatter({rose}, 9,
                  {.at = {foe, -120}, .start = 0.56, .lasts = 0.74, .reach = 420, .fall = 260, .spread = 150});
}
}  // namespace

/// A mallet as large as the stage. It comes down to the right of zero, where the foe stands.
void drawMallet(Album& album) {
    Effect e("special-warrior", "special-warrior", 1.15, 1);
    int form = 1;
    // The order of the names sets the form, which counts up only after strike has used it.
    for (const char* name : {"attack02", "attack2-2", "attack2-3"}) {
        e.clip(name, form == 3 ? 1.3 : 1, {{float(blow), "fire"}});
        strike(e, form++);
    }
    Puppet puppet = e.puppet();
    alias(puppet, "attack02", "attack");
    album.add(puppet);
}

}  // namespace art
