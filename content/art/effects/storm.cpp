#include "effect.h"

namespace art {

namespace {
/// A claw of night, open, with the wrist above.
Drawing deathHand() {
    const Ink ink = "#2A1460";
    Shape hand = smooth({{-70, -330, 1},
                         {0, -290},
                         {76, -340, 1},
                         {70, -170},
                         {116, -70},
                         {90, 10},
                         {-90, 10},
                         {-112, -70},
                         {-64, -170}});
    Shape nails;
    for (auto [x, reach, length] :
         {std::tuple{-84., -74., 170.}, {-30., -30., 216.}, {28., 22., 222.}, {80., 66., 180.}}) {
        hand |= ribbon({{x, -20}, {x + reach * 0.8, length * 0.4}, {x + reach, length * 0.72}}, 48);
        nails |= lock(x + reach, length * 0.7, x + reach * 0.72, length * 1.2, 42, reach * 0.1, 0.15);
    }
    hand |= ribbon({{80, -90}, {160, -56}, {196, 6}}, 52);
    nails |= lock(196, 4, 192, 92, 44, 8, 0.15);
    const Shape eye = smooth({{-58, -64, 1}, {0, -98}, {58, -64, 1}, {0, -32}});
    return fill((hand | nails).grown(16), darkMagic.pale, 0.35) + fill((hand | nails).grown(6), darkMagic.pale) +
           lit(hand, ink, {.shade = {16, 14}, .rim = none, .shadeInk = Ink("#150A38")}) +
           lit(nails, "#FF5FA8", middlePart) + fill(eye, "#FFD368") + fill(oval(0, -65, 10, 28), ink);
}

Drawing cloud() {
    Shape puffs;
    for (auto [x, y, r] : {std::tuple{-190., 10., 56.},
                           {-110., -24., 82.},
                           {0., -44., 100.},
                           {116., -16., 78.},
                           {196., 14., 52.},
                           {0., 24., 70.}})
        puffs |= disc(x, y, r);
    return lit(puffs, "#4A2A94", {.shade = {14, 22}, .rim = none}) + fill(puffs - puffs.moved(4, 7), darkMagic.pale) +
           fill(ribbon({{-50, -20}, {-30, -70}, {24, -72}, {40, -34}, {6, -20}, {-4, -42}}, 8), darkMagic.main);
}
}  // namespace

/// What the demon king's flick lets loose. Zero is the ground in the middle of those it strikes.
void drawStorm(Album& album) {
    Effect e("Mawang_Skill", "demon-king", 1.5, 1);
    e.clip("play", 2);
    e.show(glow(darkMagic.main, 560), {sized(0, 0.4), sized(0.6, 1.1), sized(2, 1.3)},
           {.at = {0, -220}, .fadeIn = 0.2, .coarse = 6});
    e.show(seal(darkMagic, 420), {slowEnd(sized(0, 0.1)), sized(0.4, 1), sized(2, 1.1)}, {.fadeOut = 0.2});
    for (int i = 0; i < 7; i++)
        e.show(lightning(darkMagic, 520), {{0.6 + i * 0.15}, {0.8 + i * 0.15}},
               {.at = {i * 3 % 7 * 130. - 390, i % 2 * 40. - 10}, .coarse = 1.3});
    e.show(deathHand(),
           {slowEnd(sized(0.1, 0.4, -14, 60, -260)),
            slowStart(sized(0.46, 0.9, 8, 20, -140)),
            {0.62, 0, 0, 0, 1.16, 0.9},
            sized(0.74, 1.06),
            sized(1.3, 1.08, 2),
            {1.7, 0, 0, -130, 0.7, 0.9}},
           {.at = {0, -230}, .fadeIn = 0.12, .fadeOut = 0.2});
    for (int i = 0; i < 5; i++) {
        const double side = i - 2;
        e.show(cloud(), {slowEnd(sized(0, 0.5, 0, side * 200, -60)), sized(0.5, 1), sized(2, 1.15, 0, side * 30, 10)},
               {.at = {side * 230, -560 + std::abs(side) * 34}, .fadeIn = 0.12, .fadeOut = 0.2});
    }
    for (int i = 0; i < 3; i++) e.burst(groundRing(darkMagic.pale, 300), 0.62 + i * 0.3, 0.5, 1.9, {.coarse = 1.5});
    for (int i = 0; i < 6; i++) {
        const double start = 0.66 + i * 0.13, side = i % 2 ? 1 : -1;
        e.show(crescent(darkMagic, 200).scaled(side * 1.7, 0.42),
               {slowEnd(sized(start, 0.5, side * 8)), sized(start + 0.5, 1.5, side * -8, 0, -220)}, {.at = {0, -60}});
    }
    for (double start : {0.62, 1.2})
        e.scatter(sparkles(darkMagic), 12,
                  {.at = {0, -60}, .start = start, .lasts = 0.75, .reach = 520, .fall = -60, .spread = 190});
    album.add(e.puppet());
}

}  // namespace art
