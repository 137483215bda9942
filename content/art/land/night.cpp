/*
 * Builds the land before a town gate at night: climate, gate, and three sheets with campfires,
 * pines, palisades and tents on them. The small pieces stand on zero, so they can be scaled first
 * and then moved to a spot; the gate is drawn nearly where it belongs and only lowered. A sheet
 * collects its pieces in order, later ones in front, and goes to addHills when complete. No island
 * is added here, so the map gets no icon from this land.
 */
#include "land.h"

namespace art {

namespace {
// `canvas` is the colour of tent cloth.
const Ink flame = "#FF9A3C", canvas = "#6A5A98";

Drawing fire(double k) {
    // The glow fades from 0.6 to nothing at its edge, so it lies on any sheet without a border.
    // Logs come next, then the outer flame, united from three locks, and the pale core in front.
    // Scaling at the end shrinks the glow too: at 0.26 its radius is 23.4.
    return (fill(disc(0, -20, 90), outwards({{0, "#FFB85A", 0.6}, {1, "#FF9A3C", 0}})) +
            lit(ribbon({{-30, 2}, {28, -8}}, 10) | ribbon({{30, 2}, {-28, -8}}, 10), "#6A3A3A", smallPart) +
            fill(lock(-12, 0, -20, -44, 24, 5, 0.35) | lock(12, 0, 22, -40, 22, -5, 0.35) |
                     lock(0, 0, 0, -66, 32, 3, 0.35),
                 flame) +
            fill(lock(0, 0, 2, -40, 17, 2, 0.35), "#FFE08A"))
        .scaled(k);
}
Drawing tent(const Ink& cloth) {
    return lit(polygon({{-74, 6}, {0, -92}, {74, 6}}), cloth, {.shade = {20, 0}, .rim = {2, 2.6}}) +
           fill(polygon({{-17, 6}, {0, -54}, {17, 6}}), "#1A1238") +
           fill(polygon({{-12, 6}, {0, -40}, {12, 6}}), "#FFB85A", 0.5) +
           lit(polygon({{0, -92}, {0, -118}, {28, -108}, {2, -98}}), "#C23A4E", smallPart);
}
Drawing palisade(int count) {
    Drawing wall;
    for (int i = 0; i < count; i++) {
        // Multiplication and remainder bind before the minus: i * 7 % 9 gives 0, 7, 5, 3, 1, 8, so
        // the tops lie at -56, -63, -61, -59, -57, -64. The heights look uneven without a random
        // number and repeat after nine posts.
        const double top = -56 - i * 7 % 9;
        // Posts are 18 wide and 18 apart, so they touch without gaps. The rail below starts at -9
        // and is count * 18 long, exactly from the first post's edge to the last one's.
        wall += lit(polygon({{-9, 8}, {-9, top}, {0, top - 14}, {9, top}, {9, 8}}).moved(i * 18, 0),
                    i % 2 ? Ink("#5A4474") : Ink("#664E80"), {.shade = {5, 0}, .rim = {1.6, 2}});
    }
    return wall + fill(rectangle(-9, -40, count * 18, 6), "#3A2A58");
}

/// The gate that must hold until morning.
Drawing gate() {
    Drawing gate;
    // The towers stand 80 to either side of x 1090. The wall added later runs from 1040 to 1140
    // and overlaps both by 4; battlements reach 4 into the wall. These overlaps hide the joints.
    for (double x : {1010., 1170.})
        gate += lit(rectangle(x - 34, 340, 68, 190, 3), "#5F5494", {.shade = {20, 0}, .rim = {2, 2}}) +
                lit(polygon({{x - 46, 344}, {x, 262}, {x + 46, 344}}), "#3A2F70", {.shade = {16, 6}, .rim = {2, 2.6}}) +
                fill(rectangle(x - 9, 376, 18, 32, {9, 9, 2, 2}), "#FFC46A");
    return gate + lit(rectangle(1040, 410, 100, 120), "#6A60A0", {.shade = {12, 8}, .rim = {2, 2}}) +
           lit(rectangle(1040, 396, 22, 18) | rectangle(1079, 396, 22, 18) | rectangle(1118, 396, 22, 18), "#6A60A0",
               {.shade = {5, 0}, .rim = {2, 2}}) +
           fill(rectangle(1060, 448, 60, 84, {30, 30, 0, 0}), "#1A1238") +
           fill(rectangle(1070, 452, 5, 80) | rectangle(1087, 448, 5, 84) | rectangle(1104, 452, 5, 80), "#8C7CC8");
}
Drawing pine(const Ink& ink) {
    return lit(rectangle(-5, -16, 10, 24), "#3A2444", {.shade = none}) +
           lit(polygon({{-40, -12}, {0, -84}, {40, -12}}), ink, {.shade = {12, 4}, .rim = {2, 2.4}}) +
           lit(polygon({{-31, -48}, {0, -114}, {31, -48}}), ink, {.shade = {10, 4}, .rim = {2, 2.4}}) +
           lit(polygon({{-21, -84}, {0, -138}, {21, -84}}), ink, {.shade = {8, 4}, .rim = {2, 2.4}});
}
}  // namespace

/// Before the town's gate, when the demon army comes at night.
void drawNightLand(Album& album) {
    const std::string land = "night";
    Shape blade = lock(0, 0, 0, -62, 12, 6);
    // The spots of the face stay within about 71 of zero, well inside the sun's radius of 110.
    // Without `hung` and `post`, this land gets clouds and reeds.
    addClimate(album,
               {.kingdom = land,
                .sky = {{0, "#0E1440"}, {0.2, "#1E2660"}, {0.36, "#3A3A80"}, {0.5, "#6A4A88"}, {0.62, "#B86A7A"}},
                .sun = "#FFF0D0",
                .halo = "#5A5AA8",
                .cloud = "#4A4A8C",
                .cloudShade = "#34346E",
                .wing = "#1A1A48",
                .front = "#181640",
                .floor = "#0A0A22",
                .frontRim = "#6A6AB8",
                .tuft = "#2A2A5E",
                .blade = blade,
                .mote = fill(disc(0, 0, 6), "#FFB85A"),
                .face = fill(disc(-34, -22, 20) | disc(30, 26, 27) | disc(38, -44, 13), "#E0CFA8", 0.7)});
    addThing(album, land, "castle", gate().moved(0, 34));

    Drawing far = sheet({{{100, 560}, {340, 530}, {640, 572}, {980, 548}, {1300, 576}, {1640, 536}, {1900, 570}},
                         "#4A4284",
                         "#A890D8",
                         0.2,
                         4});
    // These fires belong to the far sheet, so the middle one can cover them; they have to stay
    // above its ridge.
    for (auto& [x, y] :
         {std::pair{190., 566.}, {420., 560.}, {760., 584.}, {1420., 576.}, {1580., 560.}, {1810., 574.}})
        far += fire(0.26).moved(x, y);
    Drawing middle = sheet(
        {{{100, 620}, {420, 632}, {760, 612}, {1100, 634}, {1420, 614}, {1760, 632}}, "#564C92", "#B8A4E8", 0.18, 4});
    for (auto& [x, k, ink] : {std::tuple{70., 1., "#2F3470"},
                              {150., 0.8, "#383E80"},
                              {900., 0.9, "#2F3470"},
                              {980., 1.05, "#383E80"},
                              {1700., 0.94, "#2F3470"},
                              {1960., 0.84, "#383E80"}})
        middle += lapped(pine(ink).scaled(k).moved(x, 640));
    // The first palisade ends at x 493 and the second begins at 1171, which leaves the tents at
    // 660 and 780 an open place. They stand lower than the pines at 640 and are added after them,
    // so they are nearer.
    middle += palisade(14).moved(250, 660) + palisade(13).moved(1180, 660) + tent(canvas).scaled(0.9).moved(660, 660) +
              tent("#8A5078").scaled(0.8).moved(780, 664) + tent(canvas).scaled(0.84).moved(1560, 662) +
              fire(0.5).moved(1490, 672);

    // The two large fires come after the meadow, so their glow falls on the grass.
    Drawing field = sheet({{{100, 714}, {420, 702}, {800, 718}, {1200, 706}, {1560, 718}, {1900, 706}},
                           downwards({{0, "#8A78B8"}, {0.35, "#66589E"}, {1, "#332C68"}}),
                           "#D0BCF0",
                           0.16,
                           5}) +
                    meadow(blade, "#4A4288", "#9A88CC") + fire(0.8).moved(330, 800) + fire(0.7).moved(1340, 790);
    addHills(album, land, far, middle, field);
}

}  // namespace art
