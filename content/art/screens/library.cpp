/*
 * Paints one room, 1920 by 1080, as the backdrop of the collection. Window, bookcases and lectern
 * are drawn around x = 0 and then moved into place, while walls, floor and carpet use the room's
 * own coordinates from its top left corner. Bookcases and window already carry their final
 * heights, so they move only sideways. The order of the sums matters: the floor lies under the
 * furniture, and the light from the window falls before the lectern is set in it.
 */
#include "../land/land.h"
#include "props.h"

namespace art {

using namespace prop;

namespace {
const Ink oak = "#6A3A44";

/// A row of books that stands on zero and begins there.
Drawing books(Scatter& scatter, double length) {
    const Ink covers[] = {"#B8444E", "#3F6AB0", "#3F8A7A", "#D09A4E", "#7A54B0", "#D8B898"};
    Drawing row;
    // The last book begins before length - 34 and is at most 36 wide, so a row runs over its
    // length by no more than 2.
    for (double x = 0; x < length - 34;) {
        const double w = scatter(20, 36), h = scatter(84, 126);
        // The upper bound stays below 6 because the cut to int must give an index from 0 to 5.
        const Ink ink = dark(covers[int(scatter(0, 5.99))], 0.22);
        row += lit(rectangle(x, -h, w, h, 3), ink, {.shade = {6, 0}, .rim = {1.4, 1.6}}) +
               fill(rectangle(x, 14 - h, w, 4) | rectangle(x, -20, w, 4), lineGold, 0.7);
        x += w + 2;
    }
    return row;
}

/// Four shelves under an arch; some keep a piece of the collection between the books.
Drawing bookcase(const Album& album, unsigned seed, const std::vector<const char*>& pieces) {
    // The seed gives each case its own row of books. The pieces are read for all four shelves, so
    // the list needs four entries, with nullptr for a shelf that holds books alone.
    Scatter scatter(seed);
    const Shape frame = rectangle(-170, 70, 340, 850, {170, 170, 0, 0});
    Drawing all = lifted(frame, oak, broad) + fill(frame.grown(-22), "#24163A") +
                  medal(oak, sign::book()).scaled(2).moved(0, 176);
    for (int shelf = 0; shelf < 4; shelf++) {
        // Shelves are 162 apart, from 410 to 896. An even sum of shelf and seed puts the piece on
        // the left: seed 11 and shelf 1 make 12, so the piece goes to -86 and a shorter row of
        // books starts at -20, to its right.
        const double y = 410 + shelf * 162, side = (shelf + seed) % 2 ? 1 : -1;
        if (const char* piece = pieces[shelf])
            all += books(scatter, 180).moved(side > 0 ? -144 : -20, y) +
                   (glow(76, lamplight, 0.4) + icon(album, piece, 104)).moved(side * 86, y - 50);
        else all += books(scatter, 300).moved(-144, y);
        all += lit(rectangle(-152, y, 304, 18), bright(oak, 0.1), smallPart);
    }
    return all + lit(rectangle(-152, 250, 304, 18), bright(oak, 0.1), smallPart);
}

Drawing window() {
    const Shape glass = rectangle(-180, 110, 360, 590, {180, 180, 0, 0});
    // The round tracery is cut off below 290, where the arch ends and the straight bars take over:
    // the glass starts at 110 and its corners have a radius of 180.
    const Shape bars =
        rectangle(-64, 290, 8, 420) | rectangle(56, 290, 8, 420) | rectangle(-180, 286, 360, 9) |
        rectangle(-180, 490, 360, 8) |
        ((hoop(0, 290, 74, 66) | around(rectangle(-4, -190, 8, 120), 8).moved(0, 290)) & rectangle(-200, 0, 400, 290));
    return lifted(glass.grown(22), oak, broad) +
           fill(glass, downwards({{0, "#4A5F9E"}, {0.45, "#E8908E"}, {0.8, "#FFD79A"}})) +
           fill(disc(0, 580, 130) & glass, lamplight, 0.4) + fill(disc(0, 580, 78), "#FFF4CC") +
           fill(oval(-120, 720, 240, 100) & glass, "#F2B183") + fill(oval(130, 740, 240, 90) & glass, "#E9904E") +
           fill(bars & glass, oak) + lifted(rectangle(-224, 700, 448, 28, 8), bright(oak, 0.15));
}

Drawing lectern() {
    const Shape pages = paired(smooth({{0, -8, 1}, {50, -34}, {118, -26, 1}, {134, 34, 1}, {60, 26}, {0, 46, 1}}));
    Shape lines;
    // The lines of text follow the curve of the page, each 13 below the last. The leading 0. and
    // the decimal points make the sums double, since braces don't let a computed int turn into
    // one.
    for (int i = 0; i < 3; i++)
        lines |= paired(ribbon({{18, 0. + i * 13}, {56, -16. + i * 13}, {104, -13. + i * 13}}, 3));
    return lit(polygon({{-22, 40}, {22, 40}, {16, 170}, {80, 200}, {-80, 200}, {-16, 170}}), timber) +
           lit(pages.grown(9).moved(0, 7), velvet, smallPart) + lit(pages, cream, smallPart) + fill(lines, "#C9A06A") +
           glow(170, lamplight, 0.5).moved(0, -30) + twinkles({{-40, -80, 16}, {30, -124, 22}, {70, -66, 10}});
}
}  // namespace

/// The library behind the collection.
void drawLibrary(Album& album) {
    Drawing room = fill(rectangle(0, 0, 1920, 1080), downwards("#1B1C4C", "#43306C")) + window().moved(960, 0) +
                   fill(rectangle(0, 910, 1920, 170), downwards("#5A3050", "#24163A")) +
                   fill(rectangle(0, 908, 1920, 4), "#B9785E") + lit(oval(960, 1000, 520, 62), "#8A2C48", smallPart) +
                   fill(edge(oval(960, 1000, 490, 50), 4), lineGold, 0.8);
    // The cases stand in mirrored places, 415 and 780 from the middle at 960. They end at 920,
    // which is 10 below the start of the floor, so no gap shows under them.
    room += bookcase(album, 11, {nullptr, "helmet-3", nullptr, "potion-blue"}).moved(180, 0) +
            bookcase(album, 222, {"shield-4", nullptr, "ring", nullptr}).moved(545, 0) +
            bookcase(album, 3333, {nullptr, "sword-5", nullptr, "stone"}).moved(1375, 0) +
            bookcase(album, 44444, {"feather", nullptr, "caravan", nullptr}).moved(1740, 0);
    room += fill(polygon({{780, 730}, {1140, 730}, {1330, 1060}, {590, 1060}}),
                 downwards({{0, lamplight, 0.22}, {1, lamplight, 0}})) +
            lectern().moved(960, 800) +
            hangingStars({{740, 110, 22}, {1184, 140, 24}, {362, 80, 18}, {1558, 84, 18}}, 0);
    addBackdrop(album, "library", room);
}

}  // namespace art
