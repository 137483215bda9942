/*
 * Composes four tall scenes, an open letter box and two states of a standard, then adds them to
 * the album. The tall scenes share one View that supplies their size, sky and hills, and they are
 * painted from back to front: sky, distant hills, figures, and in three of them a dark hill along
 * the bottom. They borrow figures, icons and marks from the album, so those have to be there
 * before drawVignettes runs. Coordinates are centred on zero with y growing downwards.
 */
#include "../land/land.h"
#include "props.h"

namespace art {

using namespace prop;

namespace {
// Scenes reach from -180 to 180 across and from -360 to 360 down. drawVignettes takes its frame
// sizes from here, but the positions inside the scenes are plain numbers and would not follow a
// change.
constexpr View tall{360, 720};

Drawing caravanRoad(const Album& album) {
    // Reads from the realm-marks group of an album that is const here, so that group must be drawn
    // beforehand.
    auto mark = [&](const char* name, double size) { return fitted(album.drawing("realm-marks", name), size); };
    // The road is 32 wide at its far end and 320 at the near one, which gives the depth. It runs
    // down to 380, past the bottom edge at 360, and the last hill covers its end.
    const Shape road = smooth({{26, -6, 1},
                               {58, -6, 1},
                               {30, 50},
                               {110, 150},
                               {90, 260},
                               {130, 380, 1},
                               {-190, 380, 1},
                               {-90, 250},
                               {10, 150},
                               {-20, 50}});
    return tall.sky({{0, "#3B5590"}, {0.25, "#C98A98"}, {0.48, "#FFD79A"}}) + orb(54, "#FFF4CC").moved(-84, -170) +
           hangingStars({{110, -270, 14}, {50, -310, 9}}, -360) + tall.hill(-30, 16, "#F2B183") +
           mark("realm/town-freed", 190).moved(44, -86) + tall.hill(4, -8, "#F3B25C") + tall.hill(150, 26, "#E9A04E") +
           fill(road, "#FFE9B8") + icon(album, "place-store", 76).moved(-112, 60) +
           mark("realm/caravan", 230).moved(26, 176) + standing(album, "hero", 170).moved(-96, 326) +
           tall.hill(346, 6, "#6A2740");
}

Drawing nightWatch(const Album& album) {
    // Order gives the distance: crow and imp are painted before the hill at 60 and so belong
    // behind it, while the glow comes just before the stone it shines around.
    return tall.sky({{0, "#171A4A"}, {0.35, "#4A3A92"}, {0.6, "#B07AC0"}}) + orb(72, "#F4ECFF").moved(40, -200) +
           hangingStars({{-120, -260, 14}, {-70, -310, 9}, {140, -300, 10}}, -360) + tall.hill(-20, 14, "#7A62B8") +
           standing(album, "crow", 130).moved(110, 30) + standing(album, "imp", 110).moved(20, 10) +
           tall.hill(60, -12, "#A08CD8") + glow(210, "#C9F0FF", 0.6).moved(-60, 100) +
           standing(album, "shield-stone", 290).moved(-66, 240) + standing(album, "hero", 220).moved(66, 326) +
           tall.hill(346, 6, "#1A1238");
}

Drawing trophies(const Album& album) {
    Drawing all = tall.sky({{0, "#5A3226"}, {1, "#3A1E22"}});
    // Six boards of 56 stand 60 apart, from -178 to 178, and the dark ground shows through the
    // gaps of 4. They run 10 past the picture at top and bottom so that their ends stay hidden.
    for (int i = 0; i < 6; i++) all += lit(rectangle(-178 + 60 * i, -370, 56, 740), timber, middlePart);
    const std::tuple<const char*, double, double, double> posters[] = {
        {"centurion", -56, -226, -7}, {"gateau", 62, -66, 6}, {"stag", -58, 92, -4}, {"butler", 56, 240, 5}};
    // A poster is put together around zero, then turned, then moved. It therefore tilts about its
    // own middle; moving it first would swing it around the middle of the scene instead.
    for (auto& [foe, x, y, turn] : posters)
        all +=
            (lifted(rectangle(-88, -104, 176, 208, 4), "#FFE9B8") + fill(rectangle(-72, -80, 144, 136, 8), "#D99A5E") +
             fitted(headOf(album, foe), 136).moved(0, -12) + icon(album, "gold", 34).moved(-50, 80) +
             fill(rectangle(-24, 75, 90, 10, 5), leather) + lit(disc(0, -94, 8), ember, smallPart))
                .turned(turn)
                .moved(x, y);
    return all;
}

Drawing friends(const Album& album) {
    Drawing all = tall.sky({{0, "#5B6FB0"}, {0.4, "#F59DB8"}, {0.7, "#FFDDB0"}}) + orb(80, "#FFF4DC").moved(0, 40) +
                  bunting(400, 34, 6).moved(-200, -330) + tall.hill(150, 14, "#F7B9C4") +
                  tall.hill(250, -10, "#FFDDB0");
    // The tilt is an eighth of x, so hearts on either side lean opposite ways: about 12 degrees at
    // 100 and about -14 at -116.
    for (auto& [x, y, size] : {Spot{-20, -150, 110}, {100, -216, 60}, {-116, -220, 44}})
        all += icon(album, "heart", size).turned(x / 8).moved(x, y);
    return all + flying(album, "fairy", 170).moved(84, 70) + standing(album, "wizard", 220).moved(-92, 280) +
           standing(album, "hero", 230).moved(44, 326) + tall.hill(346, 6, "#8A3A62");
}

/// An open letter box on its post.
Drawing letterBox(const Album& album) {
    // The mouth reaches 12 further left than the body and has the same height, so it reads as the
    // open near end. Post and flag staff are painted before the body, which hides the end of each
    // that reaches behind it. Shrinking the mouth by 11 for the dark inside leaves a rim of that
    // width.
    const Shape body = rectangle(-120, -120, 230, 140, {70, 70, 8, 8}),
                mouth = rectangle(-132, -120, 104, 140, {52, 52, 8, 8});
    return glow(210, lamplight, 0.3) + fill(oval(10, 172, 170, 20), night, 0.35) +
           lit(rectangle(-14, 10, 40, 164, 4), timber, middlePart) +
           lit(rectangle(60, -176, 10, 120, 5) | polygon({{66, -176}, {128, -156}, {66, -134}}), gold, smallPart) +
           lifted(body, velvet, broad) + inlay(body, rectangle(-130, -14, 250, 12), gold, broad) +
           lit(mouth, bright(velvet, 0.2), smallPart) + fill(mouth.grown(-11), "#3A1226") +
           lit(polygon({{-132, 14}, {-28, 14}, {-48, 58}, {-160, 58}}), bright(velvet, 0.1), smallPart) +
           icon(album, "mail", 70).moved(40, -62) + flying(album, "fairy", 170).moved(-196, 110) +
           lit(lock(40, 174, 66, 126, 16, 6) | lock(58, 174, 96, 142, 14, 6) | lock(-30, 174, -52, 134, 14, -6),
               "#2F8A64", smallPart) +
           twinkles({{170, -70, 16}, {140, 40, 10}, {-150, -160, 12}});
}

/// The heroine's standard: flying, or grey and torn.
Drawing standard(bool won) {
    const Shape whole = smooth({{6, -104, 1},
                                {70, -116},
                                {130, -96},
                                {196, -106, 1},
                                {160, -54, 1},
                                {200, 0, 1},
                                {130, 10},
                                {70, -10},
                                {6, 2, 1}});
    // Taking the disc away cuts a real hole through the cloth, so whatever lies behind the
    // standard shows through it.
    const Shape torn =
        polygon(
            {{6, -104}, {70, -92}, {150, -48}, {112, -40}, {142, 6}, {96, -12}, {100, 36}, {62, 0}, {40, 24}, {6, 2}}) -
        disc(108, -58, 7);
    const Shape& cloth = won ? whole : torn;
    const Ink metal = won ? brightGold : silver;
    // The torn cloth gets a smaller star further left: 52 plus 28 ends at 80, clear of the hole
    // that begins at 101. Both states share the pole and the final move, so they can be swapped in
    // the same 240 by 300 frame without a jump. The move centres them, as the cloth hangs to the
    // right of the pole.
    return (lit(rectangle(-6, -120, 13, 250, 6), won ? timber : Ink("#6A6488"), smallPart) +
            lifted(cloth, won ? velvet : Ink("#7F8FC8"), middlePart) +
            fill(sparkle(won ? 76 : 52, -50, won ? 36 : 28, 0.22), metal) +
            lit(lock(0, -116, 0, -156, 22), metal, smallPart))
        .moved(-90, 12);
}
}  // namespace

/// Tall pictures that stand beside a table of rows, and what fills an empty list or flanks a result.
void drawVignettes(Album& album) {
    addFramed(album, "vignette-road", "vignette-road", caravanRoad(album), tall.wide, tall.high);
    addFramed(album, "vignette-night", "vignette-night", nightWatch(album), tall.wide, tall.high);
    addFramed(album, "vignette-trophies", "vignette-trophies", trophies(album), tall.wide, tall.high);
    addFramed(album, "vignette-friends", "vignette-friends", friends(album), tall.wide, tall.high);
    add(album, "letter-box", "letter-box", letterBox(album), 560, 440);
    add(album, "entrance", "standard", standard(true), 240, 300);
    add(album, "entrance", "standard-torn", standard(false), 240, 300);
}

}  // namespace art
