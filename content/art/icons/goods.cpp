#include "kinds.h"

namespace art {

namespace {
const Light fine{.shade = {2.6, 3.4}, .rim = {1.4, 1.7}};
const Ink brown = "#9A5636", iron = "#8FA3C8";

// What a caravan carries.
Drawing drum() {
    Shape barrel = smooth({{-34, -14, 1}, {34, -14, 1}, {28, 24}, {0, 34}, {-28, 24}});
    return lit(barrel, "#C23A3E", middlePart) + fill(ribbon({{-32, -6, 1}, {-16, 28, 1}, {0, -2, 1}, {16, 28, 1}, {32, -6, 1}}, 3.4) & barrel, brightGold) + lit(oval(0, -14, 35, 13), gold, fine) +
           lit(oval(0, -15, 30, 9.6), cream, fine) + lit(ribbon({{-10, -20}, {-32, -42}}, 5) | disc(-9, -19, 5), brown, fine) + lit(ribbon({{10, -20}, {32, -42}}, 5) | disc(9, -19, 5), brown, fine);
}
Drawing ale() {
    return lit(hoop(24, 2, 17, 10), dark(gold, 0.12), fine) + lit(rectangle(-30, -20, 52, 58, 7), "#E8963A", middlePart) + fill(rectangle(-19, -14, 5, 46, 2) | rectangle(-2, -14, 5, 46, 2), "#FFC86A") +
           lit(rectangle(-32, 28, 56, 11, 4), brown, fine) + lit(disc(-22, -24, 12) | disc(-4, -29, 14) | disc(14, -23, 12) | rectangle(-32, -24, 56, 12, 6) | disc(-27, -8, 6), "#FFFBEE", fine);
}
Drawing sunflowerSeeds() {
    Drawing heap;
    for (auto& [x, y, a] : {std::tuple{-17., -20., -50.}, {17., -20., 50.}, {0., -32., 6.}, {-9., -14., -16.}, {10., -13., 20.}}) {
        heap += lit(lock(0, 13, 0, -15, 17, 0, 0.35).turned(a).moved(x, y), "#F0B030", fine) + fill(ribbon({{0, 8}, {0, -8}}, 2.6).turned(a).moved(x, y), "#FFF0B0");
    }
    Shape cone = polygon({{-31, -10}, {31, -10}, {4, 45}, {-4, 45}});
    return heap + lit(cone, cream, middlePart) + inlay(cone, polygon({{-31, -10}, {-14, -10}, {-2, 45}, {-6, 45}}) | polygon({{8, -10}, {24, -10}, {4, 45}, {2, 45}}), ember, middlePart) +
           lit(lock(24, 34, 42, 12, 17, 2, 0.35), "#F0B030", fine);
}
Drawing bannerCloth() {
    Shape cloth = polygon({{-29, -28}, {29, -28}, {30, 30}, {21, 24}, {14, 38}, {4, 27}, {-5, 41}, {-13, 29}, {-22, 36}, {-29, 22}});
    return (lit(cloth, "#C24A4A", {.shade = {8, 6}}) + fill(sign::crown().scaled(1.1).moved(0, -6), "#E9C070") + lit(polygon({{8, 8}, {24, 5}, {26, 19}, {11, 21}}), "#D9A070", fine) +
            fill(ribbon({{6, 10}, {10, 14}}, 1.8) | ribbon({{23, 2}, {26, 8}}, 1.8) | ribbon({{9, 19}, {13, 24}}, 1.8), cream) + lit(rectangle(-41, -36, 82, 10, 5), brown, fine) + lit(disc(-41, -31, 6) | disc(41, -31, 6), gold, fine))
        .turned(-8);
}
Drawing cookies() {
    auto cookie = [](double x, double y, double r) {
        return (lit(disc(0, 0, r), "#C98245", smallPart) + fill(hoop(0, 0, r - 4, r - 6.4), "#FFF3E4") + fill(sign::shield().scaled(r / 34), "#FFF3E4")).moved(x, y);
    };
    return cookie(-16, -14, 25) + cookie(17, -6, 25) + cookie(-3, 18, 25);
}
Drawing pillow() {
    Shape soft = smooth({{-40, -24}, {-14, -20}, {14, -20}, {40, -24}, {33, 4}, {40, 30}, {12, 25}, {-12, 25}, {-40, 30}, {-33, 4}});
    return lit(soft, "#F8A8CC", {.shade = {7, 8}}) + fill(sign::spiral().scaled(1.05).moved(0, 3), "#FFE0F0") + fill(disc(-38, -23, 4.4) | disc(38, -23, 4.4) | disc(-38, 29, 4.4) | disc(38, 29, 4.4), "#7FD0E8");
}
Drawing fan() {
    Drawing fan;
    for (int i = -3; i <= 3; i++)
        fan += lit(polygon({{0, 34}, {-11, -34}, {0, -39}, {11, -34}}).turned(i * 17.).moved(0, 0), i % 2 ? Ink("#FFB0D0") : Ink("#FFF3F8"), fine) + fill(disc(0, -28, 3.4).turned(i * 17.), i % 2 ? cream : Ink("#F070A0"));
    return fan.moved(0, -3).scaled(0.92) + lit(disc(0, 28, 6), gold, fine) + fill(ribbon({{0, 32}, {-5, 40}, {2, 46}}, 3), ember);
}
Drawing honey() {
    return lit(smooth({{-26, -16, 1}, {26, -16, 1}, {36, 10}, {26, 36}, {-26, 36}, {-36, 10}}), "#C9713F", {.shade = {7, 8}}) +
           lit(smooth({{-28, -22, 1}, {28, -22, 1}, {30, -8}, {22, 4}, {14, -5}, {6, 12}, {-4, -4}, {-14, 2}, {-20, -5}, {-30, -8}}), "#FFC02E", fine) + lit(rectangle(-29, -30, 58, 12, 6), brown, fine) +
           lit(ribbon({{8, -30}, {22, -46}}, 4.4), "#C77C48", fine) + fill(polygon({{-9, 12}, {0, 7}, {9, 12}, {9, 22}, {0, 27}, {-9, 22}}), "#FFE08A");
}
Drawing jelly() {
    auto gem = [](double x, double y, const Ink& ink, double turn) {
        Shape cube = rectangle(-17, -17, 34, 34, 9).turned(turn);
        return (lit(cube, ink, {.shade = {4, 5}, .rim = {2, 2.4}, .depth = 0.2}) + fill(rectangle(-11, -11, 13, 6, 3).turned(turn), "#FFFFFF", 0.75)).moved(x, y);
    };
    return gem(-19, 16, "#F0506E", -8) + gem(19, 17, "#5FC86A", 10) + gem(0, -16, "#5FA8F5", 4);
}
Drawing cocoa() {
    return fill(ribbon({{-12, -30}, {-17, -37}, {-10, -45}}, 4) | ribbon({{6, -30}, {1, -38}, {9, -46}}, 4), cream, 0.7) + lit(hoop(25, 6, 15, 9), "#3F8AC0", fine) +
           lit(smooth({{-34, -16, 1}, {26, -16, 1}, {24, 20}, {12, 32}, {-20, 32}, {-32, 20}}), "#4FA0D8", middlePart) + lit(oval(-4, -16, 30, 9), "#6A3A28", fine) +
           lit(rectangle(-18, -23, 13, 11, 4).turned(-8) | rectangle(0, -22, 13, 11, 4).turned(6), "#FFFBF2", fine) + lit(rectangle(-34, 32, 60, 6, 3), cream, fine) + fill(sign::wheel().scaled(0.62).moved(-4, 8), "#DDF2FF");
}
Drawing bareRose() {
    return lit(ribbon({{-12, 44}, {-4, 18}, {4, -6}}, 5), "#5FA356", fine) + lit(lock(-6, 22, -34, 10, 17, 4, 0.5) | lock(-2, 12, 26, 14, 17, -4, 0.5), "#6FB05A", fine) + lit(disc(8, -18, 23), "#F0607E", smallPart) +
           fill(hoop(7, -18, 17, 14) | hoop(6, -18, 10, 7.4) | disc(6, -18, 3), "#A5284E") + lit(ribbon({{-20, 26}, {-4, 32}}, 5) | polygon({{-10, 28}, {-22, 42}, {-8, 38}}), "#FFE28A", fine);
}
Drawing blanket() {
    Drawing folds;
    for (int i = 0; i < 3; i++) folds += lit(rectangle(-37 + i, 12 - i * 17, 74 - i * 2, 20, 10), i == 1 ? Ink("#7FB85A") : Ink("#5F9A4E"), {.shade = {4, 5}});
    Shape fringe;
    for (int i = 0; i < 8; i++) fringe |= rectangle(-33 + i * 9, 29, 4, 9, 2);
    return fill(fringe, "#9ACB6A") + folds + fill(disc(-18, -14, 3.4) | disc(0, -16, 3.4) | disc(18, -14, 3.4) | disc(-9, 20, 3.4) | disc(12, 21, 3.4), "#E8F5B0") + lit(lock(20, -22, 34, -42, 12, 3, 0.5), "#9ACB6A", fine);
}
Drawing tea() {
    return fill(ribbon({{-4, -34}, {2, -41}, {-4, -47}}, 3.6), cream, 0.6) + lit(ribbon({{-24, 2}, {-42, -14}}, 10), "#6FA898", fine) + lit(hoop(30, 6, 15, 9.4), "#5F988A", fine) +
           lit(smooth({{-18, -18, 1}, {18, -18, 1}, {32, 4}, {24, 32}, {-24, 32}, {-32, 4}}), "#8FCBB8", {.shade = {7, 8}}) + lit(oval(0, -19, 21, 7), "#6FA898", fine) + lit(disc(0, -28, 5.4), gold, fine) +
           fill(sign::leaf().scaled(0.95).moved(0, 9), "#F2FFE8");
}
Drawing seeds() {
    auto seed = [](double x, double y, double a, const Ink& ink) {
        return (lit(smooth({{0, -17, 1}, {13, 2}, {0, 16}, {-13, 2}}), ink, fine) + fill(disc(-4.4, 0, 2) | disc(4.4, 0, 2), art::night) + fill(smooth({{-4, 5}, {4, 5}, {0, 10}}), "#7A2A2A")).turned(a).moved(x, y);
    };
    return lit(smooth({{-34, 12, 1}, {34, 12, 1}, {26, 40}, {-26, 40}}), "#C9A070", middlePart) + seed(-20, 4, -16, "#A8C85A") + seed(21, 3, 16, "#E8A04E") + seed(0, -6, 0, "#C9804E") +
           lit(smooth({{-36, 12, 1}, {-18, 19}, {0, 15}, {18, 19}, {36, 12, 1}, {27, 40}, {-27, 40}}), "#D9B48A", middlePart) + fill(ribbon({{-26, -24}, {-34, -32}}, 3) | ribbon({{0, -32}, {0, -42}}, 3) | ribbon({{27, -24}, {35, -32}}, 3), cream, 0.8);
}
Drawing needles() {
    Drawing all;
    for (double a : {-30., -6., 18., 42.}) all += lit((lock(0, 36, 0, -42, 8, 0, 0.12) - oval(0, 27, 1.6, 4.6)).turned(a), "#CFE0D0", fine);
    return all + lit(ribbon({{-18, 18}, {0, 10}, {17, 17}}, 11), "#5F9A4E", fine) + lit(lock(12, 14, 34, 20, 12, 3, 0.5), "#7FB85A", fine);
}
Drawing candles() {
    Drawing all;
    for (auto& [x, y, h] : {std::tuple{-21., 4., 34.}, {21., 10., 28.}, {0., -12., 48.}})
        all += fill(disc(x, y - 12, 17), outwards({{0, "#FFC46A", 0.8}, {1, "#FFC46A", 0}})) + lit(rectangle(x - 8.5, y, 17, h, 4), "#3E3560", smallPart) + lit(smooth({{x - 9, y, 1}, {x + 9, y, 1}, {x + 8, y + 12}, {x + 2, y + 5}, {x - 5, y + 15}, {x - 9, y + 6}}), "#5B4F8A", fine) +
               fill(lock(x, y, x, y - 22, 10, 1, 0.35), "#FF9A3C") + fill(lock(x, y - 1, x, y - 13, 5, 0, 0.35), "#FFF6D0");
    return all + lit(rectangle(-36, 34, 72, 9, 4), gold, fine);
}
Drawing mirror() {
    return lit(rectangle(-5, 18, 10, 28, 5), gold, fine) + lit(oval(0, -10, 31, 34), gold, middlePart) + fill(oval(0, -10, 24.4, 27.4), downwards("#CFE9FF", "#7FA8E0")) + fill(polygon({{-16, -20}, {0, -36}, {6, -32}, {-18, -6}}), "#FFFFFF", 0.6) +
           fill(ribbon({{-13, -8}, {-8, -4}, {-3, -8}}, 3) | ribbon({{4, -8}, {9, -4}, {14, -8}}, 3) | ribbon({{-4, 5}, {1, 7}, {6, 5}}, 3), "#2A3B78") + fill(sign::sleep().scaled(0.55).moved(25, -37), cream);
}
Drawing moonInk() {
    return lit(smooth({{-16, -18, 1}, {16, -18, 1}, {34, 12}, {34, 36, 1}, {-34, 36, 1}, {-34, 12}}), "#4A5AB8", middlePart) + fill(smooth({{-28, 12}, {28, 12}, {29, 31, 1}, {-29, 31, 1}}), "#1E2260") + fill(sign::moon().scaled(0.62).moved(0, 21), "#FFE9A8") +
           lit(rectangle(-14, -28, 28, 12, 4), brown, fine) + fill(sparkle(-24, -30, 8, 0.22) | sparkle(26, -22, 6, 0.22), "#C9D8FF");
}
Drawing quill() {
    return lit(smooth({{-8, 36, 1}, {-20, 8}, {-2, -26}, {30, -44, 1}, {32, -20}, {16, 8}, {2, 18}}), "#5B55A8", {.shade = {6, 7}}) + fill(ribbon({{-16, 42}, {2, 4}, {26, -36}}, 3), "#B9B0E8") +
           fill(polygon({{-4, -6}, {-16, -2}, {-6, 2}}) | polygon({{18, -6}, {28, -10}, {22, 0}}), "#3F3A78") + lit(polygon({{-13, 32}, {-20, 47}, {-9, 38}}), gold, fine);
}
Drawing shadowMask() {
    Shape face = smooth({{-30, -36, 1}, {0, -30}, {30, -36, 1}, {34, -4}, {18, 30}, {0, 42}, {-18, 30}, {-34, -4}});
    return lit(face, "#4A3F86", {.shade = {6, 8}}) + fill(smooth({{-25, -8}, {-12, -14}, {-6, -2}, {-18, 2}}) | smooth({{25, -8}, {12, -14}, {6, -2}, {18, 2}}) | smooth({{-15, 15}, {0, 20}, {15, 15}, {8, 26}, {-8, 26}}), "#120C2E") +
           fill(disc(-14, -6, 2.6) | disc(14, -6, 2.6), "#FFC46A") + fill(lock(0, -26, 0, -8, 7, 0, 0.3), "#8A7AD0") + lit(ribbon({{-32, -18}, {-44, -8}, {-41, 10}}, 4) | ribbon({{32, -18}, {44, -8}, {41, 10}}, 4), ember, fine);
}

// What the player keeps for its use.
Drawing sack(const Ink& cloth, const Drawing& inside, const Shape& mark) {
    return inside + lit(smooth({{-16, -16, 1}, {16, -16, 1}, {37, 14}, {28, 40}, {-28, 40}, {-37, 14}}), cloth, {.shade = {7, 8}}) + lit(smooth({{-18, -16}, {-25, -31, 1}, {-8, -26}, {0, -33, 1}, {8, -26}, {25, -31, 1}, {18, -16}}), bright(cloth, 0.25), fine) +
           lit(rectangle(-19, -19, 38, 8, 4), gold, fine) + fill(mark.scaled(1.05).moved(0, 15), bright(cloth, 0.75));
}
Drawing memory() {
    Shape piece = (rectangle(-27, -22, 54, 52, 6) | disc(0, -28, 11)) - disc(-28, 5, 10) - disc(0, 31, 9);
    return lit((piece | disc(31, 5, 10)).turned(-9), "#9F8AF0", middlePart) + lit(sign::heart().scaled(0.92).moved(3, 2), "#FF9EBE", fine);
}
Drawing transcendental() {
    return fill(disc(0, 0, 46), outwards({{0.2, "#FFE9A8", 0.8}, {1, "#FFC247", 0}})) + lit(polygon({{0, -44}, {20, -10}, {13, 34}, {0, 44}, {-13, 34}, {-20, -10}}), "#FFB83D", {.shade = none}) + fill(polygon({{0, -44}, {-20, -10}, {-5, -4}}), "#FFF0B8") +
           fill(polygon({{0, -44}, {20, -10}, {-5, -4}}), "#FFD368") + fill(polygon({{-20, -10}, {-5, -4}, {0, 44}, {-13, 34}}), "#FFC95A") + fill(polygon({{-5, -4}, {20, -10}, {13, 34}, {0, 44}}), "#D9822A") + fill(sparkle(25, -26, 10, 0.22) | sparkle(-28, 22, 8, 0.22), "#FFFDF0");
}
Drawing substitute() {
    Drawing around;
    const Ink inks[] = {"#F0506E", "#FFC247", "#5FC86A", "#4FA9EE", "#A067EE"};
    for (int i = 0; i < 5; i++) around += lit(polygon({{0, -46}, {11, -32}, {0, -17}, {-11, -32}}).turned(i * 72), inks[i], fine);
    return fill(disc(0, 0, 46), outwards({{0.2, "#FFFFFF", 0.5}, {1, "#FFFFFF", 0}})) + around + lit(star(0, 0, 21, 10, 5), "#FFFDF0", fine);
}
Drawing dart() {
    return (lit(polygon({{-3, -6}, {3, -6}, {0, -46}}), steel, {.shade = none}) + lit(rectangle(-5.4, -10, 10.8, 28, 4), gold, fine) + fill(rectangle(-5.4, -3, 10.8, 3) | rectangle(-5.4, 4, 10.8, 3), brown) +
            lit(polygon({{-3, 16}, {-18, 30}, {-18, 46}, {0, 36}}) | polygon({{3, 16}, {18, 30}, {18, 46}, {0, 36}}), ember, smallPart))
        .turned(-42);
}
Drawing cube() {
    const Ink inks[] = {"#F0506E", "#FFC247", "#4FA9EE", "#5FC86A", "#FFF3DA", "#A067EE"};
    Drawing faces;
    for (int side = 0; side < 3; side++)
        for (int i = 0; i < 9; i++) {
            // Three sheets that meet in the middle.
            const double u0 = i % 3 * 13 + 1, v0 = i / 3 * 13 + 1, u1 = u0 + 11.4, v1 = v0 + 11.4;
            auto at = [&](double u, double v) {
                if (side == 0) return Point{(u - v) * 0.94, (u + v) * 0.5 - 40};
                if (side == 1) return Point{-36.6 + u * 0.94, -20.5 + u * 0.5 + v * 1.04};
                return Point{u * 0.94, -1 - u * 0.5 + v * 1.04};
            };
            faces += fill(polygon({at(u0, v0), at(u1, v0), at(u1, v1), at(u0, v1)}).grown(-0.6).grown(1.2), side == 2 ? dark(inks[(i * 5 + 2) % 6], 0.3) : side == 1 ? dark(inks[(i * 7 + 1) % 6], 0.08) : bright(inks[(i * 5) % 6], 0.2));
        }
    return fill(polygon({{0, -41}, {37, -20.5}, {37, 21}, {0, 42}, {-37, 21}, {-37, -20.5}}).grown(2), "#241A4C") + faces + fill(sparkle(30, -34, 11, 0.22), "#FFFDF0");
}
Drawing coal() {
    Drawing lumps;
    for (auto& [x, y, k] : {std::tuple{-18., 18., 1.}, {19., 20., 0.95}, {0., -2., 1.1}})
        lumps += lit(polygon({{-20, 8}, {-14, -12}, {4, -18}, {20, -6}, {18, 12}, {0, 18}}).scaled(k).moved(x, y), "#4A4468", middlePart) + fill(polygon({{-6, 2}, {2, -8}, {8, 0}, {2, 6}}).scaled(k).moved(x, y), "#FF9A3C");
    return lit(smooth({{2, -46, 1}, {10, -30}, {22, -16}, {14, 4}, {-14, 4}, {-20, -14}, {-8, -22}}), "#F0642E", smallPart) + fill(smooth({{0, -24, 1}, {9, -10}, {4, 2}, {-8, 2}, {-8, -10}}), "#FFC94F") + lumps;
}
Drawing fairyFeather() { return lit(smooth({{-14, 34, 1}, {-26, 4}, {-4, -30}, {28, -44, 1}, {34, -18}, {18, 10}, {2, 20}}), "#A9F3E4", {.shade = {6, 7}, .depth = 0.2}) + fill(ribbon({{-22, 44}, {-2, 6}, {26, -36}}, 3), "#FFFFFF") + fill(sparkle(-26, -26, 9, 0.22), "#FFF6C8"); }
Drawing primrosePetal() {
    Shape petal = smooth({{-4, 38, 1}, {-34, 4}, {-28, -30}, {-8, -24, 1}, {14, -40}, {36, -14}, {22, 18}});
    return lit(petal, "#FFE98A", {.shade = {7, 8}, .depth = 0.2}) + fill(lock(-4, 34, 0, -6, 18, 2, 0.25), "#F59A2E") + fill(sparkle(-30, 30, 7, 0.22), "#FFFDF0");
}
Drawing demonCoin() {
    return lit(disc(0, 0, 38), "#7A5AC0", middlePart) + fill(disc(0, 0, 30), "#2E2060") + fill(disc(-1.4, -1.6, 29), "#4A3A92") + fill(sign::horns().scaled(1.25), "#FFC46A") + fill(disc(-5, 5, 2.6) | disc(5, 5, 2.6), "#2E2060");
}

// Clockwork people and other help that is bought for a while.
Drawing clockwork(const Ink& tin, const Drawing& tool) {
    return lit(hoop(-32, 12, 9, 4.4) | rectangle(-25, 10, 10, 4), gold, fine) + lit(rectangle(-17, 0, 34, 30, 8), tin, smallPart) + lit(rectangle(-13, 28, 10, 14, 4) | rectangle(3, 28, 10, 14, 4), dark(tin, 0.3), fine) +
           lit(rectangle(-20, -35, 40, 34, 12), bright(tin, 0.3), smallPart) + fill(disc(-7, -18, 4.4) | disc(8, -18, 4.4), "#1D1638") + fill(rectangle(-7, -9, 15, 3, 1.4), dark(tin, 0.5)) + lit(disc(0, -38, 4.4), ember, fine) + fill(disc(0, 13, 6), brightGold) +
           tool.moved(26, 4);
}

Drawing cogSword() { return lit(polygon({{-4, 12}, {-4, -30}, {0, -38}, {4, -30}, {4, 12}}), steel, {.shade = {4, 0}}) + lit(rectangle(-10, 10, 20, 5, 2), gold, fine) + lit(rectangle(-2.4, 14, 4.8, 10, 2), leather, fine); }
Drawing cogHammer() { return lit(rectangle(-2.6, -18, 5.2, 42, 2), leather, fine) + lit(rectangle(-14, -32, 28, 18, 4), iron, smallPart); }
Drawing cogPurse() { return lit(smooth({{-5, -12, 1}, {5, -12, 1}, {16, 8}, {8, 20}, {-8, 20}, {-16, 8}}), "#9A5636", fine) + lit(rectangle(-8, -15, 16, 6, 3), gold, fine) + fill(disc(0, 6, 6), brightGold); }

Drawing restlessSword() {
    Shape ring = hoop(0, 0, 43, 36) - polygon({{0, 0}, {60, -22}, {60, 4}}) - polygon({{0, 0}, {-60, 22}, {-60, -4}});
    Shape heads = polygon({{33, -18}, {50, -12}, {37, 2}}) | polygon({{-33, 18}, {-50, 12}, {-37, -2}});
    return lit(ring | heads, "#FF9A4A", fine) + lit(sign::sword().scaled(1.6), "#EAF2FC", fine);
}
Drawing notebook() {
    return lit(rectangle(-28, -34, 56, 70, 6), "#3F8A6A", middlePart) + fill(rectangle(-18, -28, 42, 58, 3), cream) + lit(rectangle(-33, -24, 12, 5, 2) | rectangle(-33, -6, 12, 5, 2) | rectangle(-33, 12, 12, 5, 2), gold, fine) + fill(sign::up().scaled(0.95).moved(3, 1), "#3FB07A");
}
Drawing brightEyes() { return fill(star(0, 0, 47, 34, 12), outwards({{0.3, "#FFF0B0", 0.9}, {1, "#FFD368", 0.75}})) + lit(smooth({{-40, 0, 1}, {-18, -23}, {18, -23}, {40, 0, 1}, {18, 23}, {-18, 23}}), "#FFFDF2", smallPart) + lit(disc(0, 0, 17), "#4FA9EE", smallPart) + fill(disc(0, 0, 8), "#131C42") + fill(sparkle(6, -7, 9, 0.24), "#FFFFFF"); }
Drawing quickGlass() {
    return fill(ribbon({{-46, -16}, {-26, -16}}, 4.4) | ribbon({{-42, 0}, {-24, 0}}, 4.4) | ribbon({{-46, 16}, {-26, 16}}, 4.4), "#9FD8FF") +
           (lit(smooth({{-18, -28, 1}, {18, -28, 1}, {15, -10}, {3.4, 0}, {15, 10}, {18, 28, 1}, {-18, 28, 1}, {-15, 10}, {-3.4, 0}, {-15, -10}}), "#D8E8F4", smallPart) + fill(polygon({{-11, -16}, {11, -16}, {0, -3}}) | polygon({{-14, 25}, {0, 10}, {14, 25}}), "#4FA9EE") +
            lit(rectangle(-25, -39, 50, 12, 5), "#3F6AC8", fine) + lit(rectangle(-25, 27, 50, 12, 5), "#3F6AC8", fine))
               .turned(16)
               .moved(9, 0);
}
Drawing shinyHands() { return lit(disc(0, -19, 21), gold, smallPart) + fill(sparkle(0, -19, 14, 0.24), "#FFF6D0") + lit(sign::hand().scaled(1.25).turned(-58).moved(-16, 22) | sign::hand().scaled(-1.25, 1.25).turned(58).moved(16, 22), "#FFD3A8", smallPart) + fill(sparkle(33, -34, 9, 0.22) | sparkle(-33, -30, 7, 0.22), "#FFF0B0"); }
Drawing wind(const Ink& ink, const Shape& mark, const Ink& markInk) {
    Shape gusts = ribbon({{-42, -12}, {10, -12}, {27, -20}, {20, -36}, {5, -31}}, 7.4) | ribbon({{-34, 6}, {22, 6}, {42, 0}, {40, -13}}, 7.4) | ribbon({{-40, 23}, {4, 23}, {20, 31}, {12, 42}, {0, 38}}, 7.4);
    return lit(gusts, ink, fine) + lit(mark.scaled(0.9).moved(26, 25), markInk, fine);
}
Drawing runaway(int force, const Ink& ink) {
    Shape flame = smooth({{4, -42, 1}, {12, -22}, {28, -2}, {24, 28}, {0, 38}, {-24, 28}, {-29, 4}, {-15, -8}, {-11, -24}});
    Drawing fire = fill(disc(0, 4, 46), outwards({{0.3, ink, 0.6}, {1, ink, 0}}));
    if (force > 1) fire += lit(lock(-16, 30, -35, -22, 26, -8, 0.35) | lock(16, 30, 37, -20, 26, 8, 0.35), dark(ink, 0.2), fine);
    return fire + lit(flame, ink, smallPart) + fill(smooth({{2, -14, 1}, {16, 10}, {12, 29}, {-2, 33}, {-16, 26}, {-13, 8}}), bright(ink, 0.6)) + fill(sign::bolt().scaled(0.92).moved(0, 13), "#2E2060") + (force == 3 ? raised() : Drawing{});
}
}  // namespace

void drawGoodsIcons(Album& album) {
    const Drawing meat = lit(smooth({{-14, 0}, {-12, -20}, {4, -26}, {18, -16}, {16, 2}}), "#C9713F", fine) + lit(disc(8, -29, 5) | disc(16, -27, 5), cream, fine);
    const Drawing rubies = lit(polygon({{-12, -10}, {-20, -26}, {-10, -36}, {4, -34}, {8, -18}}), "#F0406A", fine) + lit(polygon({{4, -10}, {2, -28}, {14, -38}, {24, -26}, {18, -10}}), "#E8355E", fine);
    const Drawing coins = lit(disc(-9, -26, 11), gold, fine) + lit(disc(9, -29, 12), brightGold, fine);
    const Drawing letters = lit(rectangle(-20, -40, 24, 28, 2).turned(-8), cream, fine) + lit(rectangle(0, -42, 24, 28, 2).turned(8), "#E9DCFF", fine);
    const std::vector<Icon> icons = {
        {"good-drum", drum(), 1},
        {"good-ale", ale(), 1},
        {"good-sunflower", sunflowerSeeds(), 1},
        {"good-banner", bannerCloth(), 1},
        {"good-cookie", cookies(), 1},
        {"good-pillow", pillow(), 1},
        {"good-fan", fan(), 1},
        {"good-honey", honey(), 1},
        {"good-jelly", jelly(), 1},
        {"good-cocoa", cocoa(), 1},
        {"good-rose", bareRose(), 1},
        {"good-moss", blanket(), 1},
        {"good-tea", tea(), 1},
        {"good-seed", seeds(), 1},
        {"good-needle", needles(), 1},
        {"good-candle", candles(), 1},
        {"good-mirror", mirror(), 1},
        {"good-ink", moonInk(), 1},
        {"good-feather", quill(), 1},
        {"good-mask", shadowMask(), 1},
        {"bag-food", sack("#A8764A", meat, sign::wheel()), 1},
        {"bag-ruby", sack("#8A2E4E", rubies, sign::gem()), 1},
        {"bag-coin", sack("#4E8A5A", coins, sign::house()), 1},
        {"bag-memory", sack("#6A55B8", letters, sign::heart()), 1},
        {"gods-bag", fill(star(0, 0, 47, 34, 12), outwards({{0.3, "#FFF0B0", 0.9}, {1, "#FFD368", 0.75}})) + sack("#E8E0F5", coins, sign::sun()).scaled(0.9), 1},
        {"memory", memory(), 1},
        {"transcendental", transcendental(), 1},
        {"substitute", substitute(), 1},
        {"dart", dart(), 1},
        {"cube", cube(), 1},
        {"furnace", coal(), 1},
        {"feather", fairyFeather(), 1},
        {"petal", primrosePetal(), 1},
        {"coin-demon", demonCoin(), 1},
        {"automata-sword", clockwork("#6FA8C8", cogSword()), 1},
        {"automata-hammer", clockwork("#C9804E", cogHammer()), 1},
        {"automata-purse", clockwork("#8FB85A", cogPurse()), 1},
        {"boost-attack", restlessSword(), 1},
        {"boost-level", notebook(), 1},
        {"boost-critical", brightEyes(), 1},
        {"boost-time", quickGlass(), 1},
        {"boost-gold", shinyHands(), 1},
        {"boost-damage", wind("#7FE0C8", sign::fist(), "#F0803A"), 1},
        {"boost-speed", wind("#FFB0D0", sign::note(), "#FFE28A"), 1},
        {"runaway-short", runaway(1, "#5FC0FF")},
        {"runaway-long", runaway(2, "#A067EE")},
        {"runaway-stronger", runaway(3, "#F0603A")},
    };
    addIcons(album, icons);
}

}  // namespace art
