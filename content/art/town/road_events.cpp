// What a caravan meets on the road, each as a small round scene.
#include "../figures/body.h"
#include "../icons/kinds.h"
#include "carpentry.h"

namespace art {

using namespace town;

namespace {
// The layers go from the sky to the nearest ground. The hills reach far past the disc, the right
// one to x 260, and rely on the caller's round window to cut them.
Drawing countryside(const Ink& sky) {
    return fill(disc(0, 0, 150), downwards({{0, sky}, {0.55, "#FFE0A8"}})) + fill(disc(-64, -56, 36), "#FFF6D4") +
           lit(oval(90, 60, 170, 70), "#C8C080", {.shade = none}) +
           lit(oval(-90, 76, 170, 66), "#A0B46E", {.shade = none}) +
           lit(oval(0, 136, 220, 80), "#F0C488", {.shade = none});
}

// The figure stands on zero. The head keeps the units of people and is shrunk to 0.56 with its
// neck at -62, 8 below the top of the cloak, so no gap shows. A hat joins before the shrinking and
// must be drawn in head units.
Drawing traveller(const Ink& cloak, const Ink& hair, const Drawing& hat = {}) {
    const Drawing head =
        lit(oval(-2, -56, 68, 66), cloak) + skull() + blush(-12, -22, 10) + eye(6, -44) + eye(42, -45, 6.6, 10.4) +
        smile(27, -22, 9) +
        strands({{-10, -104, -50, -44, 44, 8}, {10, -106, 58, -62, 40, -10}, {0, -106, 2, -62, 36, 4}}, hair, soft) +
        hat;
    return shadow(36) + lit(smooth({{-16, -70}, {16, -70}, {32, 0, 1}, {-32, 0, 1}}), cloak) +
           lit(disc(28, -40, 8), skin, thinPart) + head.scaled(0.56).moved(0, -62);
}

// The last scale and move apply to crate and traveller together, so the crate's own move grows
// too: its zero ends at -40 * 1.15 - 42 = -88 and -30 * 1.15 + 100 = 65.5.
Drawing deal() {
    const Drawing hat =
        lit(oval(2, -96, 86, 16) | oval(2, -112, 46, 34), "#E0903A") + fill(rectangle(-42, -112, 88, 10), ember);
    return (crate().scaled(0.8).moved(-40, -30) + traveller("#3F8A7A", leather, hat)).scaled(1.15).moved(-42, 100) +
           sack().scaled(1.15).moved(62, 104) + coin(22).moved(66, -10) + coin(16).moved(94, -46) +
           coin(13).moved(52, -60);
}

// The glow lies behind everything so that light seems to come from the chest; the shrubs come
// after it and overlap its foot.
Drawing foundBox() {
    return glow(0, 20, 130, "#FFFAD0", 0.9) + shadow(80).moved(0, 96) + chest(plank).scaled(1.9).moved(0, 34) +
           coin(18).moved(0, 30) + shrub("#FF8FA0").moved(-84, 104) + shrub(cream).scaled(0.8).moved(88, 100) +
           fill(sparkle(-40, -70, 18) | sparkle(62, -66, 26) | sparkle(104, -10, 13), "#FFFDF0");
}

// The bar begins at zero, which makes its left end the pivot when it is turned; moved first, it
// would swing around the middle of the scene.
Drawing toll() {
    const Shape bar = rectangle(0, -9, 170, 18, 9);
    Shape stripes;
    // Stripes and gaps are both 21 wide, the last stripe ending at 167 of 170. They are 1 taller
    // than the bar on each side, and the intersection trims them to its outline.
    for (int i = 0; i < 4; i++) stripes |= rectangle(20 + i * 42, -10, 21, 20);
    return masonry(rectangle(-112, -24, 84, 120), stone) + shingles(roofShape(-70, -24, 108, 66), "#C9574A") +
           window(arch(-72, 44, 34, 48)) + beam({104, 44}, {104, 92}, 10) +
           (lit(bar, cream, thinPart) + fill(bar & stripes, alert)).turned(-4).moved(-40, 54) +
           emblem(sign::hand(), "#C9433F", 30).moved(44, 46) + coin(22).moved(52, -34) + coin(15).moved(88, -58);
}

// The smaller traveller is drawn second and stands 4 lower, which puts them in front.
Drawing rescue() {
    return traveller("#8A5AA8", "#D8D0D8").scaled(1.2).moved(-44, 104) +
           traveller("#E0703A", leather).scaled(0.86).moved(50, 108) +
           lit(sign::heart().scaled(1.7).moved(58, -56), "#F0506E", smallPart) +
           lit(sign::heart().scaled(0.8).moved(102, -18), "#F0708A", thinPart);
}

// The path is laid first, then the post, then the two boards. The old board is the same arrow at
// 0.7, turned by 186 degrees to point back with a slight tilt; the bright one comes later and
// covers part of it. Its marking is turned and moved with it.
Drawing shortcut() {
    const Shape arrow = polygon({{-56, -22}, {36, -22}, {66, 0}, {36, 22}, {-56, 22}});
    return fill(smooth({{-10, 70, 1}, {60, 36}, {70, 12}, {100, -8, 1}, {92, 14}, {98, 44}, {80, 76, 1}}), "#FFE9C0") +
           shadow(40).moved(-30, 104) + beam({-30, 102}, {-30, -84}, 14) +
           lit(arrow.scaled(0.7).turned(186).moved(-40, 22), dark(plank, 0.2), smallPart) +
           (lit(arrow, brightGold, smallPart) +
            fill(ribbon({{-36, 0}, {34, 0}}, 8) | ribbon({{20, -12}, {36, 0, true}, {20, 12}}, 8), "#B5541B"))
               .turned(-8)
               .moved(-14, -42) +
           shrub("#FF8FA0").scaled(0.8).moved(-70, 108) + fill(sparkle(96, -40, 20) | sparkle(66, -84, 12), "#FFFDF0");
}
}  // namespace

// All five scenes are drawn when the array is filled, and the loop only frames them.
void drawRoadEvents(Album& album) {
    const std::tuple<std::string, Drawing, Ink> events[] = {{"deal", deal(), "#6FA0D0"},
                                                            {"box", foundBox(), "#8A7AC8"},
                                                            {"toll", toll(), "#C87A8A"},
                                                            {"rescue", rescue(), "#F0A0A8"},
                                                            {"shortcut", shortcut(), "#5FB0C0"}};
    // The ring goes on top and covers the outer 10 of the scene, hiding the cut edge. Ring, window
    // and sky disc share the radius 150, and the frame is exactly twice that, so they must change
    // together.
    for (auto& [name, scene, sky] : events)
        album.add("road-events", {.name = "icon/road-" + name,
                                  .drawing = countryside(sky) + scene + lit(hoop(0, 0, 150, 140), gold, smallPart),
                                  .frame = Box::sized(-150, -150, 300, 300),
                                  .window = disc(0, 0, 150)});
}

}  // namespace art
