/*
 * Builds one paper bubble with its shadow, puts a yellow face on it for the two moods that need
 * one, and adds three finished pictures to the album.
 */
#include "frame.h"

namespace art {

/// Small bubbles over a head: startled, dizzy, in tears.
void drawFeelings(Album& album) {
    const Ink ink = "#2A1538";
    const Shape paper = disc(0, 0, 50) | polygon({{-16, 40}, {16, 40}, {-6, 70}});
    const Drawing bubble =
        shadowOf(paper, 3, 7, 0.3) + fill(paper, "#D9B58C") + fill(paper.grown(-3), downwards("#FFFDF4", "#FFEED2"));
    const Drawing face = bubble + lit(disc(0, 0, 38), "#FFD368");
    // An eye is drawn once around the origin and doubled at 15 to either side, so crosses, tears
    // and closed lids all line up.
    auto bothEyes = [](const Shape& eye) { return eye.moved(-15, -7) | eye.moved(15, -7); };

    const Shape mark = polygon({{-10, -34}, {10, -34}, {5, 11}, {-5, 11}}).cleaned(3) | disc(0, 26, 8);
    album.add("ui", {.name = "ui/ui_feel_01", .drawing = bubble + lit(mark, "#F0413E", {.shade = {3, 3}})});

    const Shape cross = ribbon({{-7, -7}, {7, 7}}, 5) | ribbon({{7, -7}, {-7, 7}}, 5);
    const Shape wavyMouth = ribbon({{-16, 18}, {-8, 13}, {0, 19}, {8, 13}, {16, 18}}, 4);
    album.add("ui", {.name = "ui/ui_feel_02", .drawing = face + fill(bothEyes(cross) | wavyMouth, ink)});

    // The tears go under the ink, so the closed lids cover their upper ends.
    const Drawing tears = fill(bothEyes(rectangle(-5, 0, 10, 34, 5)), "#4FA9EE");
    album.add("ui", {.name = "ui/ui_feel_03",
                     .drawing = face + tears + fill(bothEyes(ribbon({{-9, 0}, {9, 0}}, 5)) | oval(0, 18, 6, 8), ink)});
}

}  // namespace art
