/*
 * Draws the dart board, a dart, an icon for each zone and the gauge. Board radii, icon colours and
 * gauge bands come from one table of zones, outermost first, because each smaller disc or band is
 * painted over the larger ones. The dart keeps its point on zero, so it can be turned first and
 * then put exactly where it should hit.
 */
#include "fairground.h"

namespace art {

using namespace town;

namespace {
struct Zone {
    int end;  ///< the first throw value that lies outside it
    Ink even, odd;
};
const Ink pale = "#F5E0B0";
/// From "Out" to "Perfect Nine". A throw lands 6 units from the middle for each point of its value.
const Zone zones[] = {{58, fairDark, fairDark}, {51, pale, "#4A3F78"},      {45, fairGreen, fairRed},
                      {39, pale, "#4A3F78"},    {33, fairGreen, fairGreen}, {27, fairRed, fairRed},
                      {21, pale, "#4A3F78"},    {15, fairGreen, fairRed},   {6, brightGold, brightGold}};
constexpr double unitsAPoint = 6;

Drawing board() {
    Drawing all = fill(disc(8, 12, 368), night, 0.35) + lit(disc(0, 0, 368), plank, largePart);
    for (auto& zone : zones) {
        // The gold disc is 3 wider than the coloured one, which leaves a thin ring between zones.
        // Only the odd slices are added, as the disc already shows the even colour.
        const double radius = zone.end * unitsAPoint;
        all += fill(disc(0, 0, radius + 2), gold) + fill(disc(0, 0, radius - 1), zone.even);
        for (int i = 1; i < 20; i += 2) all += fill(slice(i, 20, radius - 1), zone.odd);
    }
    // The marks sit at 327, midway between the two outermost radii, 306 and 348.
    for (int i = 0; i < 20; i++)
        all += fill((i % 2 ? disc(0, -327, 5) : sparkle(0, -327, 13, 0.24)).turned(i * 18), gold);
    return all + fill(sparkle(0, 0, 30, 0.24), "#FFFDF0") + fill(disc(0, 0, 348) - disc(-22, -26, 348), night, 0.16);
}

/// Its point is on zero and points up.
Drawing dart() {
    const Shape vane = smooth({{0, 150, 1}, {40, 196}, {46, 256, 1}, {0, 230, 1}});
    return lit(polygon({{0, 0}, {5, 52}, {-5, 52}}), steel, thinPart) +
           lit(vane.scaled(-1, 1).grown(0.1), "#4FA9EE", smallPart) + lit(vane, fairBlue, smallPart) +
           fill(sparkle(-24, 212, 13) | sparkle(24, 212, 13), cream) + beam({0, 110}, {0, 232}, 9, cream) +
           lit(rectangle(-13, 44, 26, 80, 13), brightGold, {.shade = {7, 3}}) +
           fill(rectangle(-13, 68, 26, 4) | rectangle(-13, 82, 26, 4) | rectangle(-13, 96, 26, 4), "#B5701B");
}

/// A small board on which only this zone is lit.
Drawing markOf(size_t index) {
    // The outermost zone is fairDark like the disc behind its ring and would vanish there, so
    // stone takes its place.
    const Ink ink = index ? bright(zones[index].even, 0.15) : stone;
    const double radius = 40 - index * 4.;
    const Drawing ring = index + 1 < std::size(zones) ? fill(hoop(0, 0, radius + 1, radius - 7), ink)
                                                      : glow(0, 0, 40) + fill(sparkle(0, 0, 32, 0.24), ink);
    return lit(disc(0, 0, 46), plank, smallPart) + fill(disc(0, 0, 42), fairDark) +
           fill(hoop(0, 0, 30, 28) | hoop(0, 0, 16, 14), "#4A3F78") + ring +
           dart().scaled(0.17).turned(-140).moved(8 - radius, 0);
}
}  // namespace

Drawing town::dartsDisplay() { return board() + dart().scaled(1.6).turned(-130); }

void drawDarts(Album& album) {
    album.add("darts", {.name = "minigame/dart-board", .drawing = board(), .frame = around(380)});
    album.add("darts", {.name = "minigame/dart", .drawing = dart(), .frame = Box::sized(-50, 0, 100, 260)});
    std::vector<Band> bands;
    for (size_t i = 0; i < std::size(zones); i++) {
        // The outermost band takes the rest of the track, 1 instead of 0.58; the next one ends at
        // 0.51.
        bands.push_back({i ? zones[i].end / 100. : 1, zones[i].even});
        album.add(
            "darts",
            {.name = "icon/dart_score_board_" + std::to_string(i + 1), .drawing = markOf(i), .frame = around(48)});
    }
    album.add("darts", gauge("minigame/dart-gauge", bands));
}

}  // namespace art
