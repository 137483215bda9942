/*
 * Draws the shooter's attack in three forms as clips of one puppet: one target, three targets, and
 * a night sky with the moon as target. Each e.clip opens a form and the calls after it fill that
 * form. shot does the common work, timed around its hit, and one shot in each form hits at 0.4,
 * together with the "fire" event.
 */
#include "special.h"

namespace art {

namespace {
const Magic fairground{"#D9345A", "#FF9A3C", "#FFE28A", "#FFFDF0"}, dream{"#3F3FA8", "#7FA8F5", "#DDE8FF", "#FFFFFF"};

/// Its tip is on zero.
Drawing arrow(const Ink& feathers, const Ink& shaft) {
    // The shift by -120 brings the head, drawn up to x = 132, close to zero, so a key's position
    // tells where the arrow strikes and it wobbles about its point.
    return (lit(polygon({{-124, -24}, {-88, 0}, {-124, 24}, {-80, 24}, {-52, 0}, {-80, -24}}), feathers, smallPart) +
            lit(rectangle(-96, -6, 176, 12, 5), shaft, {.shade = {0, 5}}) +
            lit(polygon({{68, -22}, {132, 0}, {68, 22}, {80, 0}}), steel, smallPart))
        .moved(-120, 0);
}

Drawing target(const Ink& ink) {
    return lit(disc(0, 0, 128), "#FFF6E6", {.shade = {13, 14}}) + fill(hoop(0, 0, 100, 72) | disc(0, 0, 44), ink) +
           fill(disc(0, 0, 17), "#FFE28A");
}

Drawing sheep() {
    Shape wool = oval(0, 0, 44, 30);
    // Nine steps of 0.7 make 6.3, just about a full circle in radians, so the tufts go once round
    // the wool.
    for (int i = 0; i < 9; i++) wool |= disc(std::cos(i * 0.7) * 40, std::sin(i * 0.7) * 24, 17);
    const Ink face = "#4A3F78";
    return fill(ribbon({{-24, 24}, {-42, 52}}, 10) | ribbon({{24, 24}, {44, 50}}, 10), face) +
           lit(wool, "#FFF6E6", {.shadeInk = Ink("#C9BCEC")}) +
           lit(oval(54, -10, 22, 18) | lock(42, -22, 20, -8, 14), face, smallPart) +
           fill(ribbon({{52, -12}, {58, -8}, {64, -12}}, 3), cream);
}

/// A target appears where nobody looked, and an arrow is in it.
void shot(Effect& e, const Magic& m, const Point& at, double size, double hit, double end) {
    // Target, streak, burst and arrow all ride on this carrier, so size and place apply to them
    // together. hit must be at least 0.4, as the target starts that much earlier, and end must
    // come after hit + 0.16.
    const std::string spot = e.carrier({sized(0, size)}, at);
    e.show(target(m.deep),
           {slowEnd(sized(hit - 0.4, 0.1, -180)),
            sized(hit - 0.2, 1.12, 10),
            {hit - 0.12},
            {hit},
            {hit + 0.04, 6, 26, 0, 0.86, 1.08},
            {hit + 0.16, -4, 10},
            sized(end, 0.9, 0, 10)},
           {.on = spot, .fadeOut = 0.2});
    e.show(streak(m, 620, 70), {straight({hit - 0.1, 0, -1000}), {hit}, {hit + 0.22, 0, 0, 0, 1, 0.2}},
           {.on = spot, .coarse = 1.6});
    e.burst(explosion(m, 10), hit, 0.2, 1, {.on = spot, .coarse = 1.2}, 30);
    // The arrow comes to rest at x = 10, where the target settles too, so it looks stuck fast.
    e.show(arrow(m.main, leather),
           {straight({hit - 0.14, 0, -1400}),
            {hit, -5, 10},
            {hit + 0.05, 5, 24},
            {hit + 0.1, -4, 14},
            {hit + 0.16, 0, 10},
            {end, 0, 10}},
           {.on = spot, .fadeOut = 0.2});
}

// Starts just after a hit at 0.4. More pieces also fly farther: 10 reach 280 and 18 reach 344.
void confetti(Effect& e, int count) {
    e.scatter({fill(disc(0, 0, 8), "#FF7F9E"), fill(rectangle(-9, -6, 18, 12, 2), "#FFE28A"),
               fill(disc(0, 0, 8), "#7FE3DC"), fill(rectangle(-9, -6, 18, 12, 2), "#9C7BEA")},
              count,
              {.at = {0, -140}, .start = 0.42, .lasts = 0.58, .reach = 200. + count * 8, .fall = 150, .spread = 300});
}
}  // namespace

void drawBullseye(Album& album) {
    Effect e("special-shooter", "special-shooter", 1, 1.1);
    // No clip is shorter than three times its way to "fire": the fastest game would end it before its hit.
    e.clip("shooter_special", 1.2, {{0.4f, "fire"}});
    shot(e, fairground, {0, -130}, 1, 0.4, 1);
    confetti(e, 10);
    e.alias("attack");

    e.clip("shooter_special2", 1.2, {{0.4f, "fire"}});
    // The side targets are hit at 0.52 and 0.64, after the middle one, which keeps to the event at
    // 0.4.
    shot(e, {"#1FA39C", "#7FE3DC", "#FFE28A", "#FFFDF0"}, {-70, -370}, 0.75, 0.52, 1.15);
    shot(e, {"#7A4FE0", "#C79BFF", "#FFE28A", "#FFFDF0"}, {190, -270}, 0.85, 0.64, 1.2);
    shot(e, fairground, {0, -130}, 1.05, 0.4, 1.1);
    confetti(e, 18);

    // Night falls, the moon is the target, and sheep jump over it.
    e.clip("shooter_special3", 1.4, {{0.4f, "fire"}});
    const Point moon{0, -230};
    Shape sky = disc(0, 0, 290), stars;
    for (int i = 0; i < 14; i++) {
        // Large and small scallops alternate round the edge; 14 is even, so the pattern closes.
        sky |= disc(280, 0, i % 2 ? 62 : 84).turned(i * 360. / 14);
        stars |= sparkle(250 + i % 3 * 26, 0, 12 + i % 2 * 10, 0.22).turned(i * 360. / 14);
    }
    e.show(lit(sky, "#262A6E", {.shade = {16, 18}}) + fill(stars, "#FFE28A") +
               lit(disc(0, 0, 226) - disc(-50, -30, 206), brightGold),
           {slowEnd(sized(0, 0.1, -40)), sized(0.24, 1), sized(1.4, 1.04, 14)},
           {.at = moon, .fadeOut = 0.2, .coarse = 1.3});
    shot(e, dream, moon, 1.35, 0.4, 1.35);
    for (int i = 0; i < 6; i++) {
        const double lands = 0.52 + i * 0.08;
        // i * 5 % 6 gives 0, 5, 4, 3, 2, 1: each of the six places is used once, at x from -220 to
        // 230.
        const Point at{i * 5 % 6 * 90. - 220, -20. - i % 2 * 50};
        // The star flies 600 across and 720 down, a slope of about 50 degrees, which is why it is
        // turned by 50.
        e.show(streak(lightMagic, 300, 44) + fill(star(-14, 0, 32, 15, 5, 0), lightMagic.core),
               {straight({lands - 0.22, 50, -600, -720}), {lands, 50}}, {.at = at, .fadeOut = 0});
        e.burst(explosion(dream, 7).scaled(0.4), lands, 0.2, 1, {.at = at});
    }
    for (int i = 0; i < 3; i++) {
        std::vector<Key> leap;
        // The squared term makes the leap a parabola, from 300 below the crest up to it at step 5
        // and down again. The crest at -540 clears the moon's upper edge at -456. The third sheep
        // lands at 1.3, within the clip's 1.4.
        for (int step = 0; step <= 10; step++)
            leap.push_back(straight(
                {0.1 + i * 0.2 + step * 0.08, step * 9. - 45, step * 72. - 360, (step - 5) * (step - 5) * 12.}));
        e.show(sheep(), leap, {.at = {0, -540}, .fadeIn = 0.15, .fadeOut = 0.15});
    }
    e.scatter(sparkles(dream), 12, {.at = moon, .start = 0.42, .lasts = 0.7, .reach = 400});
    album.add(e.puppet());
}

}  // namespace art
