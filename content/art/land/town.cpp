/*
 * Draws a town with rows of houses, lamps, a clock tower and a square with a well, and hands it to
 * the album as a climate, a castle and three hill layers. One house function serves the far row,
 * the middle row and the neighbours of the clock tower, which differ in ink, size and roof. Houses
 * and lamps are built around zero, the clock tower in the coordinates of the picture. Sizes and
 * inks are picked by remainders of a running number, so they come out the same at each run.
 */
#include "land.h"

namespace art {

namespace {
const Ink glass = "#FFD97A", timber = "#8A5636";

// Zero is the middle of the house at street level; wall and door both go on to 10 below it.
// Heights are shares of high: the beam lies at 0.52, the upper windows above it from 0.62 to 0.9,
// and the door below it, up to 0.42.
Drawing house(const Ink& wall, const Ink& roof, double wide, double high, bool gable = true) {
    const double w = wide / 2;
    // A gable rises by 0.55 of the width, while the flat-topped roof is 40 high at any width.
    Shape cover = gable ? polygon({{-w - 10, -high}, {0, -high - wide * 0.55}, {w + 10, -high}})
                        : polygon({{-w - 12, -high}, {-w + 12, -high - 40}, {w - 12, -high - 40}, {w + 12, -high}});
    // The chimney comes first so that the roof hides its lower end. Under a flat-topped roof this
    // holds only while wide is below 160: at 144 the chimney starts 72 - 40 = 32 above the wall,
    // behind a roof of 40.
    Drawing house = lit(rectangle(w * 0.35, -high - wide * 0.5, 13, 40, 2), "#A8604A", smallPart) +
                    lit(rectangle(-w, -high - 2, wide, high + 12, 2), wall, {.shade = {wide * 0.2, 0}, .rim = {2, 2}}) +
                    fill(rectangle(-w, -high * 0.52, wide, 5), timber) +
                    lit(cover, roof, {.shade = {wide * 0.14, 8}, .rim = {2, 2.6}});
    for (double x : {-w * 0.5, w * 0.5})
        house += fill(rectangle(x - 8, -high * 0.9, 16, high * 0.28, 3), glass) +
                 fill(rectangle(x - 1, -high * 0.9, 2, high * 0.28), timber);
    return house + fill(rectangle(-11, -high * 0.42, 22, high * 0.42 + 10, {11, 11, 0, 0}), "#5A3040") +
           fill(rectangle(w * 0.46, -high * 0.36, 15, 17, 3), glass);
}

Drawing lantern() {
    // The glow lies behind post and lamp. Its centre at -104 is the middle of the glass, which
    // spans -116 to -92.
    return fill(disc(0, -104, 40), outwards({{0, "#FFE9A8", 0.7}, {1, "#FFC46A", 0}})) +
           lit(rectangle(-3, -92, 6, 100, 2), "#4A3A55", {.shade = {2, 0}}) +
           lit(polygon({{-10, -116}, {10, -116}, {7, -92}, {-7, -92}}), glass, {.shade = {3, 3}}) +
           lit(polygon({{-13, -115}, {0, -128}, {13, -115}}), "#4A3A55", {.shade = {3, 3}});
}

/// The clock that nobody winds and that is always right.
Drawing clockTower() {
    // 1078 is the middle of the wall, 1036 + 42, and roof tip, clock face, hands and window all
    // depend on it. The hands show about four o'clock.
    Drawing tower =
        lit(rectangle(1036, 300, 84, 230, 3), "#F0C890", {.shade = {26, 0}, .rim = {2, 2}}) +
        lit(polygon({{1024, 304}, {1078, 208}, {1132, 304}}), "#3F6FA8", {.shade = {16, 8}, .rim = {2, 2.6}}) +
        lit(disc(1078, 344, 29), gold, smallPart) + fill(disc(1078, 344, 23), cream) +
        fill(ribbon({{1078, 344}, {1078, 328}}, 3.4) | ribbon({{1078, 344}, {1090, 350}}, 3.4), "#4A2E46") +
        fill(rectangle(1068, 400, 20, 34, {10, 10, 2, 2}), glass) +
        fill(rectangle(1036, 386, 84, 5) | rectangle(1036, 452, 84, 5), timber);
    // The pole goes down to 214, past the roof's tip at 208. The houses stand close against the
    // tower's wall of 1036 to 1120: one ends at 980 + 55 = 1035, the other starts at 1180 - 60 =
    // 1120. Added last, they lay their eaves over it.
    return tower + lit(rectangle(1076, 180, 4, 34), timber, {.shade = none}) +
           lit(polygon({{1080, 180}, {1108, 188}, {1080, 197}}), ember, {.shade = {3, 3}}) +
           house("#FFE3B0", "#C9574A", 110, 70).moved(980, 530) + house("#F3CF96", "#4F8A7A", 120, 76).moved(1180, 530);
}

Drawing drawWell() {
    // The posts are drawn before roof and basin, which hide their ends. The water, an oval of 35
    // in one of 44, leaves a rim of stone.
    return fill(oval(6, 6, 70, 13), "#7A3040", 0.3) +
           lit(rectangle(-34, -74, 7, 50, 2) | rectangle(27, -74, 7, 50, 2), timber, {.shade = {3, 0}}) +
           lit(polygon({{-48, -70}, {0, -104}, {48, -70}}), "#C9574A", middlePart) +
           lit(smooth({{-44, -26, 1}, {44, -26, 1}, {40, 4}, {0, 10}, {-40, 4}}), "#B9B0C8", middlePart) +
           fill(oval(0, -26, 44, 9), "#8F88A8") + fill(oval(0, -26, 35, 6), "#4A7AA8");
}
}  // namespace

/// Where everybody comes home to, a little before supper.
void drawTownLand(Album& album) {
    const std::string land = "town";
    Shape flower = lock(0, 0, 0, -50, 9, 4) | disc(2, -52, 9);
    addClimate(album,
               {.kingdom = land,
                .sky = {{0, "#4A78A8"}, {0.18, "#8FA8C0"}, {0.32, "#F0C0A0"}, {0.46, "#FFD9A0"}, {0.6, "#FFEDC0"}},
                .sun = "#FFF6D4",
                .halo = "#FFC9A0",
                .cloud = "#FFE6CC",
                .cloudShade = "#F0BCA0",
                .wing = "#5A3A4E",
                .front = "#6A3A4E",
                .floor = "#33203E",
                .frontRim = "#FFC69A",
                .tuft = "#A8506A",
                .blade = flower,
                .mote = lit(lock(0, 6, 0, -8, 9, 2), "#FFC0A8", {.shade = none}),
                .post = lantern().scaled(2.2)});
    // Brings the foot of the tower from 530 to 576, below the points of the far ground, which lie
    // between 562 and 574.
    addThing(album, land, "castle", clockTower().moved(0, 46));

    const Ink roofs[] = {"#C9786A", "#8A8FB0", "#B8906A", "#7FA08F"};
    Drawing far;
    // The remainders keep the width from 74 to below 104 and the height from 46 to below 72; house
    // 1 is 74 + 7 = 81 wide and 46 + 23 = 69 high.
    for (int i = 0; i < 17; i++)
        far += lapped(house("#F5CBA8", roofs[i % 4], 74 + i * 37 % 30, 46 + i * 23 % 26).moved(50 + i * 120, 582));
    // Has to come after the houses: their walls go down to 592, and the ground covers their feet.
    // In the middle layer the ground comes first and the houses stand in front of it.
    far += sheet(
        {{{100, 566}, {400, 574}, {800, 562}, {1200, 574}, {1600, 562}, {1900, 570}}, "#F0BC94", "#FFEDC4", 0.14, 4});

    Drawing middle =
        sheet({{{100, 618}, {500, 626}, {900, 614}, {1300, 628}, {1700, 616}}, "#E9A878", "#FFE6B8", 0.16, 4});
    const Ink walls[] = {"#FFE3B0", "#F3CF96", "#FFF0D0"},
              covers[] = {"#D2574A", "#3F7FA8", "#5F9A6A", "#8A5AA8", "#E0903A"};
    int i = 0;
    for (double x : {130., 330., 560., 1120., 1330., 1740., 1950.}) {
        // Houses 1 and 4 leave a remainder of 1 and get the flat-topped roof at a width of 144.
        // The widest ones, at 160, keep their gables.
        middle += lapped(house(walls[i % 3], covers[i % 5], 128 + i % 3 * 16, 74 + i % 2 * 10, i % 3 != 1)
                             .scaled(0.86)
                             .moved(x, 640));
        i++;
    }
    // The lamps stand in the gaps between the houses: the first two leave about 194 to 258 free,
    // and the first lamp is at 236. A house that is moved or widened may cover one.
    for (double x : {236., 700., 960., 1230., 1560., 1850.}) middle += lapped(lantern().scaled(0.8).moved(x, 650));

    Drawing field = sheet({{{100, 712}, {500, 706}, {900, 714}, {1300, 706}, {1700, 714}},
                           downwards({{0, "#F5D2A0"}, {0.4, "#E0AE7A"}, {1, "#A8705A"}}),
                           "#FFF0C8",
                           0.16,
                           5}) +
                    pavement("#A8705A", 0.35) + drawWell().moved(760, 800);
    // The brackets make one drawing of shadow, crate and fruit; without them only the fruit would
    // be scaled and moved.
    for (auto& [x, y, k] : {std::tuple{1380., 812., 0.8}, {220., 786., 0.6}, {1800., 880., 1.}})
        field += (fill(oval(4, 4, 40, 8), "#7A3040", 0.3) + lit(rectangle(-26, -34, 52, 36, 4), "#C77C48", middlePart) +
                  fill(rectangle(-26, -22, 52, 4) | rectangle(-26, -10, 52, 4), timber) +
                  lit(disc(-12, -38, 9) | disc(4, -41, 9) | disc(16, -37, 8), "#E8604A", smallPart))
                     .scaled(k)
                     .moved(x, y);
    addHills(album, land, far, middle, field);
}

}  // namespace art
