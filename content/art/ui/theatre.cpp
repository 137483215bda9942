/*
 * Builds one picture from back to front, sky, sun, hills, curtains and cords, and adds it to the
 * album; what would stand out past the arched opening is cut to it.
 */
#include "frame.h"

namespace art {

/// The small theatre inside the arch, where a character is shown. It fills a "ui/arch" of 508 by 800 from 16 inside.
void drawTheatre(Album& album) {
    constexpr double w = 476, h = 768, middle = w / 2;
    // These corners match the opening that arch() leaves in widgets.cpp, so the two have to change
    // together.
    Shape opening = rectangle(0, 0, w, h, {w / 2, w / 2, 16, 16});
    Drawing scene = fill(opening, downwards({{0, "#4A5F9E"}, {0.25, "#B9829A"}, {0.48, "#FFB98A"}, {0.75, "#FFE4A8"}}));
    for (auto& [radius, opacity] : {std::pair{230., 0.22}, {178., 0.3}, {132., 0.4}})
        scene += fill(disc(middle - 20, 254, radius) & opening, "#FFE7A8", opacity);
    scene += fill(disc(middle - 20, 254, 92), "#FFF4CC");

    auto hill = [&](std::vector<Point> ridge, const Ink& ink, const Ink& rim) {
        // The ridge is a copy and may be closed into a sheet here: 60 past either side and down to
        // 1000, below the foot at 768, so that the cut hides those edges.
        ridge.insert(ridge.begin(), {{-60, 1000, true}, {-60, ridge.front().y, true}});
        ridge.insert(ridge.end(), {{w + 60, ridge.back().y, true}, {w + 60, 1000, true}});
        Shape paper = smooth(ridge);
        // The shadow is moved up, onto the layer behind; the rim is what a copy moved by 3 and 4
        // leaves uncovered.
        return fill(paper.moved(4, -9) & opening, "#4A1D4C", 0.14) + fill(paper & opening, ink) +
               fill((paper - paper.moved(3, 4)) & opening, rim);
    };
    scene += hill({{18, 534}, {118, 494}, {238, 524}, {358, 484}, {478, 524}}, "#F2B183", "#FFE6AC");
    scene += hill({{28, 604}, {158, 578}, {298, 610}, {458, 582}}, "#EFA262", "#FFE6AC");
    scene += hill({{28, 684}, {198, 668}, {398, 686}}, "#F3B25C", "#FFF3CC");

    auto curtain = [&](const Shape& cloth) {
        Shape hanging = cloth & opening;
        return fill(hanging.moved(7, 6) & opening, "#3A1638", 0.28) +
               lit(hanging, "#C93A3E", {.shade = {12, 6}, .rim = none});
    };
    Shape left = smooth(
        {{-16, -26, 1}, {middle - 20, -26, 1}, {middle - 90, 96}, {74, 184}, {36, 354}, {50, 474}, {-16, 494, 1}});
    // The left curtain mirrored point by point, x becoming w - x, so 74 turns into 402.
    Shape right = smooth({{w + 16, -26, 1},
                          {middle + 20, -26, 1},
                          {middle + 90, 96},
                          {w - 74, 184},
                          {w - 36, 354},
                          {w - 50, 474},
                          {w + 16, 494, 1}});
    Shape cord = polygon({{0, 340}, {50, 354}, {46, 374}, {0, 364}});
    scene += curtain(left) + curtain(right) + fill(cord, brightGold) + fill(cord.scaled(-1, 1).moved(w, 0), "#D99A3C");
    album.add("hero", {.name = "ui/theatre", .drawing = scene});
}

}  // namespace art
