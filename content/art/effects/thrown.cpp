#include "effect.h"

namespace art {

namespace {
Drawing fireball() {
    return glow("#FFB25C", 62) +
           lit(smooth({{34, 0},
                       {20, 24},
                       {-8, 26},
                       {-30, 14},
                       {-74, 22, 1},
                       {-46, 4},
                       {-88, -4, 1},
                       {-44, -12},
                       {-66, -28, 1},
                       {-22, -22},
                       {-4, -28},
                       {22, -22}}),
               "#F0642E", {.shade = {6, 7}}) +
           fill(smooth({{26, 2}, {12, 17}, {-10, 17}, {-44, 6, 1}, {-14, -8}, {8, -16}}), "#FFC94F") +
           fill(oval(8, 1, 11, 9), "#FFF6D0");
}

Drawing orb() {
    return glow("#BFFFE8", 54) + lit(disc(0, 0, 20), "#7FE3DC", {.shade = {5, 6}, .depth = 0.14}) +
           fill(sparkle(0, 0, 17, 0.24), "#FFFFFF");
}

Drawing arrow() {
    return lit(polygon({{-62, -12}, {-44, 0}, {-62, 12}, {-40, 12}, {-26, 0}, {-40, -12}}), ember, smallPart) +
           lit(rectangle(-48, -3, 88, 6, 3), leather, {.shade = {0, 3}}) +
           lit(polygon({{34, -11}, {66, 0}, {34, 11}, {40, 0}}), steel, smallPart);
}

Drawing thorn() {
    return lit(lock(-52, 0, 62, 0, 34, 0, 0.2), "#5E9A5A", {.shade = {4, 7}}) +
           lit(lock(-20, -6, -36, -30, 15, 2, 0.2) | lock(-14, 6, -34, 28, 15, 2, 0.2), "#F0DDA8", smallPart);
}

/// It hangs from a thread until it falls.
Drawing chandelier() {
    Drawing candles;
    for (double x : {-66, -34, 34, 66, 0})
        candles += lit(rectangle(x - 6, -34 + (x == 0 ? 14 : 0), 12, 30, 3), cream, smallPart) +
                   fill(lock(x, -32 + (x == 0 ? 14 : 0), x, -60 + (x == 0 ? 14 : 0), 14), "#FFC94F");
    return fill(ribbon({{0, -96}, {-60, -8}}, 3) | ribbon({{0, -96}, {60, -8}}, 3) | ribbon({{0, -110}, {0, 0}}, 4),
                dark(gold, 0.3)) +
           candles + lit(smooth({{-84, -8, 1}, {84, -8, 1}, {62, 18}, {0, 30}, {-62, 18}}), gold, {.shade = {9, 9}}) +
           lit(polygon({{-12, 26}, {12, 26}, {0, 58}}), "#FF6F8E", {.shade = {7, 3}}) +
           lit(disc(0, -104, 9), gold, smallPart);
}

Drawing cake() {
    Shape icing = rectangle(-48, -30, 96, 18, 9);
    for (double x : {-38, -18, 2, 22, 40}) icing |= rectangle(x - 7, -22, 14, 20 + std::fmod(std::abs(x), 13), 7);
    return lit(rectangle(-46, -24, 92, 62, 8), "#F7B7A8", {.shade = {10, 8}}) +
           fill(rectangle(-46, 10, 92, 8), "#E4537A") + lit(icing, cream, {.shade = {4, 4}, .depth = 0.16}) +
           lit(disc(-22, -38, 10) | disc(22, -38, 10), "#E4537A", smallPart) +
           lit(disc(0, -42, 12), "#E4537A", smallPart);
}

/// One of the summoner's two masks, thrown: comedy in gold, tragedy in violet.
Drawing maskShot(const Magic& magic, bool laughs) {
    const Shape mouth =
        laughs ? disc(0, 5, 11) & rectangle(-12, 6, 24, 12) : disc(0, 18, 10) & rectangle(-12, 6, 24, 11);
    return streak(magic, 170, 66).moved(48, 0) +
           lit(smooth({{-23, -25, 1}, {0, -21}, {23, -25, 1}, {21, 10}, {0, 28}, {-21, 10}}), cream,
               {.shade = {4, 4}, .shadeInk = magic.pale}) +
           fill(oval(-10, -6, 5, 6) | oval(10, -6, 5, 6) | mouth, dark(magic.deep));
}

/// What a golden monster leaves in place of coins.
Drawing goldBars() {
    const Drawing bar = lit(polygon({{-26, 12}, {-20, -6}, {20, -6}, {26, 12}}), "#F2A93A", smallPart) +
                        fill(polygon({{-20, -6}, {-14, -13}, {15, -13}, {20, -6}}), "#FFF0B8");
    return glow(brightGold, 58, 0.6) + bar.moved(-22, 14) + bar.moved(24, 14) + bar.moved(0, -9) +
           fill(sparkle(20, -22, 14, 0.2), "#FFFFFF");
}
}  // namespace

/// What flies or falls at somebody. Everything that flies points to the right.
void drawThrown(Album& album) {
    for (auto& [name, drawing] : {std::pair{"fireball", fireball()},
                                  {"orb", orb()},
                                  {"arrow", arrow()},
                                  {"thorn", thorn()},
                                  {"chandelier", chandelier()},
                                  {"cake", cake()},
                                  {"sum_01", maskShot(lightMagic, true)},
                                  {"sum_02", maskShot(darkMagic, false)},
                                  {"first_pack_gold", goldBars()}})
        album.add("cast", {.name = std::string("fx/") + name, .drawing = drawing, .sharp = 1.1});
}

}  // namespace art
