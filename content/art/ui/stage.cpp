/*
 * Paints the great curtain, the light of a spotlight, a pointer and a dusk, and puts them into the
 * album. drawCurtain is the way in; curtain and beam build their drawings from shapes and keep
 * nothing between calls. Later layers lie on earlier ones, so the order of the additions decides
 * what is covered.
 */
#include "../gallery.h"

namespace art {

namespace {
/// Half of the great curtain: heavy folds, a golden hem, and a fringe that has seen many evenings.
Drawing curtain() {
    constexpr double tall = 1080, fold = 100, folds = 10;
    constexpr double width = fold * folds;
    auto hangs = [&](double top, double foot) {  // each fold ends in a bow
        Shape cloth = rectangle(0, top, width, foot - top - 22);
        // An oval is 106 wide on a fold of 100, so neighbours overlap by 6 and leave no gap; the
        // outermost stand out by 3, which the cut below takes off.
        for (int i = 0; i < folds; i++) cloth |= oval(fold * (i + 0.5), foot - 24, fold * 0.53, 22);
        return cloth & rectangle(0, 0, width, tall);
    };
    Drawing all = fill(hangs(0, tall - 26), "#A9282F");
    auto shading = [&](double top, double foot, const char* lit, const char* deep) {
        Drawing light;
        for (int i = 0; i < folds; i++) {
            const Shape one = hangs(top, foot) & rectangle(fold * i, top, fold, foot - top);
            light += fill(one, sideways({{0, deep, 0.85},
                                         {0.2, deep, 0.2},
                                         {0.34, lit, 0.75},
                                         {0.5, lit, 0.3},
                                         {0.74, deep, 0.15},
                                         {1, deep, 0.8}}));
        }
        return light;
    };
    all += shading(0, tall - 26, "#F0584C", "#571026");
    // This shadow spans about 934 to 976 and the hem begins near 948, so the hem has to be painted
    // after it to leave a strip of shadow above itself.
    all += fill(hangs(tall - 150, tall - 104) - hangs(0, tall - 146), "#4A0E24", 0.4);
    const Shape hem = hangs(0, tall - 76) - hangs(0, tall - 132);
    all += fill(hem, gold) + fill(hem - hem.moved(0, 4), "#FFF3C8", 0.9);
    // Five tassels to a fold, 20 apart; the third, where i % 5 is 2, hangs 6 lower and so follows
    // the bow of the cloth.
    for (int i = 0; i < folds * 5; i++)
        all += lit(rectangle(6 + i * fold / 5, tall - 60 + (i % 5 == 2 ? 6 : 0), 9, 30, 4), gold,
                   {.shade = {2, 3}, .rim = {1, 1}});
    return all +
           fill(rectangle(0, 0, width, tall),
                downwards({{0, "#1A0820", 0.62}, {0.2, "#1A0820", 0.12}, {0.6, "#1A0820", 0}, {1, "#1A0820", 0.26}}));
}

/// What falls out of a spotlight: the source is at the top, in the middle.
Drawing beam() {
    Drawing light;
    // The narrower cones lie inside the wider, so the middle gets the light of three and the rim
    // that of one.
    for (auto [wide, opacity] : {std::pair{330., 0.16}, {280., 0.2}, {220., 0.26}})
        light += fill(polygon({{-16, 0}, {16, 0}, {wide, 1100}, {-wide, 1100}}),
                      downwards({{0, "#FFF3C8", opacity * 2}, {0.7, "#FFE9A8", opacity * 0.6}, {1, "#FFE9A8", 0}}));
    return light;
}
}  // namespace

void drawCurtain(Album& album) {
    album.add("curtain",
              {.name = "stage/curtain", .drawing = curtain(), .sharp = 0.9, .frame = Box::sized(0, 0, 1000, 1080)});
    const Shape pointer = smooth(
        {{-46, -104, 1}, {46, -104, 1}, {42, -44, 1}, {74, -44, 1}, {0, 0, 1}, {-74, -44, 1}, {-42, -44, 1}}, 0.1);
    album.add("ui", {.name = "stage/pointer",
                     .drawing = fill(pointer.grown(9), "#5A1530") + lit(pointer, brightGold, middlePart)});
    album.add("ui", {.name = "ui/dusk",  // from nothing down to full, to be tinted
                     .drawing = fill(rectangle(0, 0, 16, 128),
                                     downwards({{0, "#FFFFFF", 0}, {0.5, "#FFFFFF", 0.5}, {1, "#FFFFFF", 0.96}})),
                     .filled = Box::sized(0, 0, 16, 128)});
    album.add("curtain", {.name = "stage/beam", .drawing = beam(), .sharp = 0.5});
}

}  // namespace art
