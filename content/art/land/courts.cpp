/*
 * Paints four courts, each told as one record of colours and drawings, and hands them to the
 * album. addCourt() builds a climate, a castle and three layers of hills from such a record, so
 * the courts share their construction and differ only in what the record holds. The column and
 * chair helpers draw around (0, 0) with the foot near zero and the top in negative y, so a piece
 * is scaled first and then moved to where it stands. In every sum, what is added later lies on
 * top.
 */
#include "land.h"

namespace art {

namespace {
/// Where a king receives: his colours, his columns, and the chair.
struct Court {
    // The records in drawCourts() name their fields, and C++ wants them in the order declared
    // here; a field moved here must move there too.
    std::string land;
    std::vector<Stop> sky;
    // The climate's wing, front, floor, rim and tuft are all mixed from dusk, so changing that one
    // colour shifts the whole foreground.
    Ink light, halo, wall, floor, cloth, metal, dusk;
    Drawing column;  ///< standing on zero, 150 high
    Drawing throne;  ///< standing on zero, 260 high
    Drawing sign;    ///< on the banners and the window
    // Rooted at (0, 0) and pointing up, in all four courts.
    Shape blade;
    Drawing mote;
};

Drawing hungBanner(const Court& court) {
    // The lower edge rises to 34 between two tips at 54, which gives the swallow tail.
    Shape cloth = polygon({{-34, -60}, {34, -60}, {34, 54}, {0, 34}, {-34, 54}});
    // The rod comes first and the cloth covers its lowest 3 units, so the cloth seems to hang from
    // it. The metal border is cut off above -54, leaving no stripe along the top, and the sign
    // goes on last.
    return lit(rectangle(-42, -66, 84, 9, 4), court.metal, smallPart) + lit(cloth, court.cloth, {.shade = {9, 6}}) +
           fill(edge(cloth, 4) & rectangle(-40, -54, 80, 120), court.metal) + court.sign.scaled(0.95).moved(0, -12);
}

void addCourt(Album& album, const Court& c) {
    Shape bars;
    // Each bar crosses the middle, so four bars 45 degrees apart make eight spokes. They reach
    // 110, the outer radius of the window's hoop, and the disc cut out of the face below leaves
    // room for the sign.
    for (int i = 0; i < 4; i++) bars |= rectangle(-4, -110, 8, 220).turned(i * 45);
    const Drawing candles = c.column.scaled(2.2);
    addClimate(album, {.kingdom = c.land,
                       .sky = c.sky,
                       .sun = c.light,
                       .halo = c.halo,
                       .cloud = c.wall,
                       .cloudShade = dark(c.wall),
                       .wing = dark(c.dusk, 0.1),
                       .front = c.dusk,
                       .floor = dark(c.dusk, 0.6),
                       .frontRim = blend(c.dusk, c.metal, 0.6),
                       .tuft = blend(c.dusk, c.cloth, 0.4),
                       .blade = c.blade,
                       .mote = c.mote,
                       .face = fill((bars | hoop(0, 0, 110, 102) | hoop(0, 0, 62, 55)) - disc(0, 0, 44),
                                    dark(c.halo, 0.3), 0.8) +
                               c.sign.scaled(1.5),
                       .hung = hungBanner(c),
                       .post = candles});
    // All three steps are centred on x = 1080, where the throne stands; a change of x or width
    // must keep that. Each is a few units higher than the distance to the next one, so drawing
    // them from the bottom up leaves no gap.
    const Shape steps[] = {rectangle(936, 500, 288, 34, 4), rectangle(962, 476, 236, 28, 4),
                           rectangle(988, 454, 184, 26, 4)};
    Drawing seat;
    for (auto& step : steps) seat += lit(step, c.wall, {.shade = {8, 6}, .rim = {2, 2.4}});
    // The carpet widens from 60 at the top step to 100 at the bottom, as if it came nearer.
    seat += fill(polygon({{1050, 454}, {1110, 454}, {1130, 534}, {1030, 534}}), c.cloth);
    // The columns stand 134 to either side of the throne and are added before the steps. The
    // throne's foot is at 458, just below the top step's edge at 454, so it stands on the step and
    // not on its rim.
    addThing(album, c.land, "castle",
             c.column.scaled(1.5).moved(946, 500) + c.column.scaled(1.5).moved(1214, 500) + seat +
                 c.throne.scaled(0.9).moved(1080, 458));

    // Teeth 30 wide at 530 with gaps at 548 between them. 34 teeth of 60 units span 2040, just as
    // the 12 windows, columns and garlands at 170 do; change a count and its spacing together.
    std::vector<Point> battlement;
    for (int i = 0; i < 34; i++)
        battlement.insert(battlement.end(), {{i * 60 + 2., 530, true},
                                             {i * 60 + 32., 530, true},
                                             {i * 60 + 34., 548, true},
                                             {i * 60 + 58., 548, true}});
    // Mixed with the halo, so the far wall fades into the sky's glow.
    const Ink farWall = blend(c.wall, c.halo, 0.4);
    Drawing far = sheet({battlement, farWall, bright(farWall), 0.18, 4});
    // A radius of 17 is half the width of 34, which makes the tops full arches; the feet stay
    // nearly square.
    for (int i = 0; i < 12; i++) far += fill(rectangle(70 + i * 170, 572, 34, 60, {17, 17, 2, 2}), c.light, 0.7);
    Drawing middle =
        sheet({{{100, 640}, {500, 636}, {900, 642}, {1300, 636}, {1700, 642}}, c.wall, bright(c.wall), 0.18, 4});
    // Tall and short columns take turns. Their feet at 668 lie below the wall's upper line at
    // about 640, so they stand in front of it. The garlands are added afterwards and hang over
    // them.
    for (int i = 0; i < 12; i++) middle += lapped(c.column.scaled(i % 2 ? 0.96 : 1.08).moved(85 + i * 170, 668));
    // Garlands of cloth from column to column.
    for (int i = 0; i < 12; i++)
        middle += lapped(lit(
            smooth({{i * 170 + 92., 528, 1}, {i * 170 + 170., 566}, {i * 170 + 248., 528, 1}, {i * 170 + 170., 590}}),
            c.cloth, {.shade = {3, 7}}));
    // Ground first, then paving, then the carpet from 776 to 854 across the whole lap. Its two
    // metal stripes keep 6 units from either edge: 782 - 776 and 854 - 848.
    Drawing field = sheet({{{100, 710}, {900, 708}, {1700, 710}},
                           downwards({{0, bright(c.floor, 0.3)}, {0.35, c.floor}, {1, dark(c.floor, 0.6)}}),
                           bright(c.floor, 0.7),
                           0.16,
                           5}) +
                    pavement(dark(c.floor, 0.6), 0.4) + fill(rectangle(0, 776, lap, 78), c.cloth, 0.85) +
                    fill(rectangle(0, 782, lap, 5) | rectangle(0, 843, lap, 5), c.metal);
    addHills(album, c.land, far, middle, field);
}

// The crest goes first, so the back hides its lower part and only what rises above shows. The
// back's radius of 50 is half its width, which makes it an arch. The arms come after the seat and
// cover its ends, and the knobs sit centred on the arms at 57 to either side.
Drawing chair(const Ink& frame, const Ink& seat, const Shape& crest) {
    return lit(crest, frame, middlePart) +
           lit(rectangle(-50, -190, 100, 196, {50, 50, 6, 6}), frame, {.shade = {12, 10}, .rim = {2.4, 3}}) +
           lit(rectangle(-35, -172, 70, 116, {35, 35, 6, 6}), seat, {.shade = {8, 8}}) +
           lit(rectangle(-48, -66, 96, 24, 8), seat, {.shade = {4, 8}}) +
           lit(rectangle(-68, -92, 22, 98, 8) | rectangle(46, -92, 22, 98, 8), frame, middlePart) +
           lit(disc(-57, -94, 14) | disc(57, -94, 14), frame, smallPart);
}
// The shaft runs from -128 to 4; base and capital are added last and hide both of its ends, along
// with those of the two grooves.
Drawing stoneColumn(const Ink& stone, const Ink& cap) {
    return lit(rectangle(-15, -128, 30, 132), stone, {.shade = {11, 0}, .rim = {2, 2}}) +
           fill(rectangle(-6, -124, 2.6, 122) | rectangle(4, -124, 2.6, 122), dark(stone, 0.25)) +
           lit(rectangle(-23, -8, 46, 14, 3) | rectangle(-23, -142, 46, 17, 4), cap, smallPart);
}
Drawing caneColumn() {
    // The stripes are 13 thick and repeat every 26, so both colours get equal shares. They climb
    // 18 units from left to right and reach 2 units past the cane on each side, so that no gap
    // shows at its edges.
    Shape cane = rectangle(-14, -136, 28, 142, 5), stripes;
    for (int i = 0; i < 6; i++)
        stripes |= polygon({{-16, -128 + i * 26.}, {16, -146 + i * 26.}, {16, -133 + i * 26.}, {-16, -115 + i * 26.}});
    return lit(cane, cream, {.shade = {10, 0}}) + inlay(cane, stripes, "#E4537A", {.shade = {10, 0}}) +
           lit(oval(0, -140, 27, 14), "#FFF3E4", smallPart) + lit(disc(0, -155, 9), "#E4537A", smallPart);
}
// The two points at y = 8 are sharp, so the foot is a straight line while the sides sway.
Drawing vineColumn() {
    Drawing vines = lit(smooth({{-12, 8, 1}, {-9, -60}, {-16, -134}, {14, -140}, {9, -60}, {15, 8, 1}}), "#4A6A58",
                        {.shade = {9, 0}, .rim = {2, 2}});
    // Each lock is drawn upright and turned around its root before it is moved to the stem.
    // Negative turns lean left and go with the left side, positive ones with the right.
    for (auto& [x, y, turn] : {std::tuple{-9., -30., -70.}, {10., -56., 70.}, {-9., -86., -64.}, {10., -112., 66.}})
        vines += lit(lock(0, 4, 0, -26, 13, 2, 0.3).turned(turn).moved(x, y), "#F0DDA8", {.shade = {2, 3}});
    // The blossoms cover the vine's upper end. Two of them get rings around the same centres, so
    // disc and hoop must move together.
    return vines + lit(disc(-12, -136, 17) | disc(14, -140, 18) | disc(0, -150, 16), "#C93A5E", smallPart) +
           fill(hoop(14, -140, 10, 7) | hoop(-12, -136, 9, 6), "#8A2450");
}
}  // namespace

/// The four thrones.
void drawCourts(Album& album) {
    // Crests in the chair's own coordinates. The back ends at -190, so what lies higher shows
    // above it. The horns mirror each other: x and bend both change sign.
    const Shape sun = star(0, -206, 62, 38, 14), roses = disc(-34, -192, 27) | disc(34, -192, 27) | disc(0, -212, 31),
                cream3 = disc(-38, -188, 26) | disc(38, -188, 26) | disc(0, -206, 36) | disc(0, -238, 17),
                horns = lock(-30, -176, -66, -250, 34, -14, 0.3) | lock(30, -176, 66, -250, 34, 14, 0.3);
    // The sky stops sit at the same heights in all four courts; only the colours differ. The seat
    // and the sign's middle repeat the cloth colour as written values, so a new cloth colour has
    // to be entered there too.
    addCourt(album, {.land = "lion-court",
                     .sky = {{0, "#3A2450"}, {0.2, "#7A3A5A"}, {0.36, "#C8604E"}, {0.5, "#F09A5A"}, {0.62, "#FFC88A"}},
                     .light = "#FFF0B8",
                     .halo = "#FF9A6A",
                     .wall = "#D98A5E",
                     .floor = "#E0A05A",
                     .cloth = "#A8283E",
                     .metal = "#FFC95A",
                     .dusk = "#5A1E3A",
                     .column = stoneColumn("#F0B880", "#C9704E"),
                     .throne = chair("#F0B03A", "#A8283E", sun),
                     .sign = lit(star(0, 0, 27, 17, 12), "#FFC95A", smallPart) + fill(disc(0, 0, 10), "#A8283E"),
                     .blade = lock(0, 0, 0, -68, 13, 6),
                     .mote = lit(lock(0, 8, 0, -10, 9, 2), "#FFC95A", {.shade = none})});
    // The stripe's corners are about 18.2 from the middle, within the sweet's radius of 21, so it
    // stays on the disc. The wrapper's ends start at 20 and overlap the disc by one unit. The
    // blade is a stem with a ball joined to its tip.
    addCourt(album,
             {.land = "sweet-court",
              .sky = {{0, "#4A4A98"}, {0.2, "#8A6AB8"}, {0.36, "#D888C0"}, {0.5, "#F8B0C8"}, {0.62, "#FFDCD8"}},
              .light = "#FFF6E8",
              .halo = "#F8A0C8",
              .wall = "#F0A8C0",
              .floor = "#FFD0A8",
              .cloth = "#8A5AC0",
              .metal = "#FFF0C8",
              .dusk = "#6A2A5E",
              .column = caneColumn(),
              .throne = chair("#8A5038", "#F28DB6", cream3),
              .sign = lit(disc(0, 0, 21), "#E4537A", smallPart) + fill(rectangle(-3, -18, 6, 36).turned(25), cream) +
                      lit(polygon({{-20, 0}, {-34, -12}, {-34, 12}}) | polygon({{20, 0}, {34, -12}, {34, 12}}), cream,
                          smallPart),
              .blade = lock(0, 0, 0, -40, 20, 2) | disc(0, -44, 12),
              .mote = fill(disc(0, 0, 6), "#FFFFFF")});
    // The blade's belly of 0.15 puts its widest place close to the root, leaving a long thin point
    // like a thorn's.
    addCourt(album, {.land = "thorn-court",
                     .sky = {{0, "#16303A"}, {0.2, "#2A5458"}, {0.36, "#5A8A70"}, {0.5, "#A8B87A"}, {0.62, "#E0D898"}},
                     .light = "#F8FFD0",
                     .halo = "#8AB080",
                     .wall = "#6A8A70",
                     .floor = "#8FA070",
                     .cloth = "#8A2450",
                     .metal = "#E8D890",
                     .dusk = "#2A2A40",
                     .column = vineColumn(),
                     .throne = chair("#4A6A4A", "#8A2450", roses),
                     .sign = lit(disc(0, 0, 21), "#D9486A", smallPart) +
                             fill(hoop(0, 0, 14, 11) | hoop(0, 0, 7, 4), "#8A2450"),
                     .blade = lock(0, 0, -4, -64, 12, -7, 0.15),
                     .mote = lit(lock(0, 8, 0, -10, 12, 3), "#E8688E", {.shade = none})});
    // The sign is a crescent: a disc of 20 shifted by (10, -6) is cut from one of 24, which leaves
    // it open to the upper right. The mote's waist of 0.3 instead of the usual 0.16 keeps so small
    // a star from getting too thin.
    addCourt(album, {.land = "dark-court",
                     .sky = {{0, "#0A0824"}, {0.2, "#1E1848"}, {0.36, "#3A2A78"}, {0.5, "#5F42A0"}, {0.62, "#8A60C0"}},
                     .light = "#FFD89A",
                     .halo = "#6A4AB8",
                     .wall = "#4A3F8A",
                     .floor = "#5F5298",
                     .cloth = "#6A1E4E",
                     .metal = "#C8A0F0",
                     .dusk = "#150F38",
                     .column = stoneColumn("#6A5CB0", "#8A78D0"),
                     .throne = chair("#5A4A9E", "#8A2A60", horns),
                     .sign = lit(disc(0, 0, 24) - disc(10, -6, 20), "#FFC46A", smallPart),
                     .blade = lock(0, 0, -4, -70, 11, -6, 0.15),
                     .mote = lit(sparkle(0, 0, 15, 0.3), "#FFC46A", {.shade = none})});
}

}  // namespace art
