/*
 * Builds the pictures for a reveal and files them in the album. The theatre is laid out in a 1920
 * by 1080 space with its origin at the top left, while the loose pieces are drawn around zero.
 * Layers are painted in the order they are summed, so a later term covers an earlier one.
 * drawReveal calls the helpers, which share no state, and gives the loose pieces their frame
 * sizes. Rays, glow and sparks are plain white, so their colour can come from a tint.
 */
#include "../land/land.h"
#include "props.h"

namespace art {

using namespace prop;

namespace {
/// The theatre at night, with the curtains drawn back. Its middle is left dark for what is shown there.
Drawing theatre() {
    Drawing all = fill(rectangle(0, 0, 1920, 1080), downwards({{0, "#131C42"}, {0.5, "#2C2A6C"}, {0.8, "#6A3C7C"}}));
    // The three discs lie over one another, so the faint light builds up towards the middle: one
    // layer at the outside, three within radius 390.
    for (double radius : {700., 540., 390.}) all += fill(disc(960, 520, radius), "#8C78D8", 0.08);
    Scatter scatter(5);
    for (int i = 0; i < 46; i++)
        all += fill(sparkle(scatter(150, 1770), scatter(90, 700), scatter(4, 10), 0.22), cream, scatter(0.2, 0.6));
    all += sheet({{{0, 770}, {380, 720}, {900, 800}, {1500, 724}}, "#3C2C6E", "#9A6A9C", 0.2, 3}) +
           sheet({{{0, 810}, {560, 842}, {1100, 822}, {1700, 800}}, "#2C2258", "#84588C", 0.2, 3}) +
           fill(rectangle(0, 880, 1920, 200), downwards("#4A2850", "#1E1436")) +
           fill(rectangle(0, 880, 1920, 4), "#B9785E");
    for (int i = -9; i <= 9; i++) all += fill(ribbon({{960. + i * 110, 886}, {960. + i * 170, 1080}}, 3), night, 0.25);
    all += hangingStars(
        {{380, 250, 30}, {500, 150, 20}, {300, 440, 18}, {1530, 280, 32}, {1410, 160, 20}, {1630, 450, 18}}, 0);
    // Counts down so that the widest fold is painted first and the narrower ones lie on top. With
    // k at 1, 0.75, 0.5 and 0.25, the inner edge at the top moves from 630 out to 877.5 from the
    // middle. The outer edge at 980 runs 20 past the picture's side, so no gap shows there.
    for (int fold = 3; fold >= 0; fold--) {
        const double k = (fold + 1) / 4.;
        const Shape cloth = smooth({{980, -20, 1},
                                    {960 - 330 * k, -20, 1},
                                    {960 - 270 * k, 300},
                                    {960 - 96 * k, 640, 1},
                                    {960 - 150 * k, 860},
                                    {960 - 170 * k, 1100, 1},
                                    {980, 1100, 1}});
        all += lifted(paired(cloth).moved(960, 0), dark("#B0303C", 0.1 + 0.1 * (fold % 2) + 0.06 * (3 - fold)),
                      {.shade = {20, 0}, .rim = {3, 0}});
    }
    all += lit(paired(ribbon({{862, 636}, {910, 654}, {970, 650}}, 22)).moved(960, 0), gold, middlePart);
    Shape swags;
    // Eight swags 240 apart span the 1920 width. A half width of 136 makes neighbours overlap by
    // 32, which leaves no notch between them.
    for (int i = 0; i < 8; i++) swags |= oval(120 + i * 240, 0, 136, 72);
    return all + shadowOf(swags, 4, 22, 0.3) + lit(swags.moved(0, 9), gold, smallPart) +
           lit(swags, "#A9283A", {.shade = {8, 18}, .rim = none});
}

/// A wreath of sparks, white, to be tinted, turned and blown up.
Drawing sparkRing() {
    // The small sparkles are turned by 22.5 degrees, half of the 45 between the eight large ones.
    // The outermost tips reach 246, inside the 256 that a 512 frame allows.
    return fill(hoop(0, 0, 204, 200), "#FFFFFF", 0.7) + fill(around(sparkle(0, -202, 34, 0.16), 8) |
                                                                 around(sparkle(0, -232, 14, 0.2).turned(22.5), 8) |
                                                                 around(disc(0, -174, 4).turned(11), 16),
                                                             "#FFFFFF");
}

Drawing confetti() {
    Scatter scatter(11);
    Drawing all;
    for (int i = 0; i < 54; i++) {
        const Shape scrap = i % 3 ? rectangle(-10, -5, 20, 10, 2) : star(0, 0, 13, 6, 5);
        const double away = scatter(240, 420), spin = scatter(0, 180);
        // The order matters: a scrap spins about its own centre, moves out, and is then swung to
        // its place on the ring. With at most 420 plus its own size, it stays within the 440 of
        // the frame.
        all += fill(scrap.turned(spin).moved(0, away).turned(i * 360. / 54),
                    i % 5 ? bright(ratings[i % 5].light, 0.15) : ember);
    }
    return all;
}
}  // namespace

/// The one look of draws, rewards, ranks and results.
void drawReveal(Album& album) {
    addBackdrop(album, "reveal-theatre", theatre());
    add(album, "reveal", "reveal-rays", sunburst(450, 14, "#FFFFFF", 0.8) + glow(220, "#FFFFFF", 0.7), 900, 900);
    add(album, "reveal", "reveal-glow", glow(256, "#FFFFFF"), 512, 512);
    add(album, "reveal", "reveal-sparks", sparkRing(), 512, 512);
    add(album, "reveal", "reveal-spark", glow(48, "#FFFFFF", 0.5) + twinkles({{0, 0, 44}}, "#FFFFFF"), 96, 96);
    add(album, "reveal", "reveal-confetti", confetti(), 880, 880);
    add(album, "reveal", "reveal-stage", dais(340, velvet).moved(0, -40), 740, 220);
    // One drawing serves both colours. The frame is 388 wide, so cuts of 130 at either end leave
    // 128 between them.
    for (auto& [name, ink] : {std::pair{"reveal-plate", velvet}, {"reveal-plate-blue", "#3D529B"}})
        album.add("reveal", {.name = std::string("ui/") + name,
                             .drawing = streamer(240, 88, ink),
                             .frame = Box::sized(-194, -44, 388, 112),
                             .cut = {130, 0, 130, 0}});
}

}  // namespace art
