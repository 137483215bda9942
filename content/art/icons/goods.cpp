/*
 * Draws the wares for the "good-" icons, one function for each, all around zero and within roughly
 * the same extent. Every function adds up its parts from back to front, so handles, steam and
 * glows come first and whatever must hide their ends comes after. Where a ware repeats a piece, a
 * local function or loop builds it around zero, turns it, and moves it last. drawGoodsIcons calls
 * them all and gives the list to addIcons, where the name is tied to the drawing.
 */
#include "kinds.h"

namespace art {

namespace {
const Ink brown = "#9A5636";

Drawing drum() {
    Shape barrel = smooth({{-34, -14, 1}, {34, -14, 1}, {28, 24}, {0, 34}, {-28, 24}});
    return lit(barrel, "#C23A3E", middlePart) +
           fill(ribbon({{-32, -6, 1}, {-16, 28, 1}, {0, -2, 1}, {16, 28, 1}, {32, -6, 1}}, 3.4) & barrel, brightGold) +
           lit(oval(0, -14, 35, 13), gold, fine) + lit(oval(0, -15, 30, 9.6), cream, fine) +
           lit(ribbon({{-10, -20}, {-32, -42}}, 5) | disc(-9, -19, 5), brown, fine) +
           lit(ribbon({{10, -20}, {32, -42}}, 5) | disc(9, -19, 5), brown, fine);
}
Drawing ale() {
    // The handle is a full ring from x = 7 to 41. The mug, drawn over it, reaches to 22 and leaves
    // only the outer bow to be seen.
    return lit(hoop(24, 2, 17, 10), dark(gold, 0.12), fine) +
           lit(rectangle(-30, -20, 52, 58, 7), "#E8963A", middlePart) +
           fill(rectangle(-19, -14, 5, 46, 2) | rectangle(-2, -14, 5, 46, 2), "#FFC86A") +
           lit(rectangle(-32, 28, 56, 11, 4), brown, fine) +
           lit(disc(-22, -24, 12) | disc(-4, -29, 14) | disc(14, -23, 12) | rectangle(-32, -24, 56, 12, 6) |
                   disc(-27, -8, 6),
               "#FFFBEE", fine);
}
Drawing sunflowerSeeds() {
    Drawing heap;
    for (auto& [x, y, a] :
         {std::tuple{-17., -20., -50.}, {17., -20., 50.}, {0., -32., 6.}, {-9., -14., -16.}, {10., -13., 20.}}) {
        // Kernel and stripe get the same turn and the same move, or the stripe would slip off. The
        // heap is drawn before the paper cone, whose upper edge at -10 hides the lower ends.
        heap += lit(lock(0, 13, 0, -15, 17, 0, 0.35).turned(a).moved(x, y), "#F0B030", fine) +
                fill(ribbon({{0, 8}, {0, -8}}, 2.6).turned(a).moved(x, y), "#FFF0B0");
    }
    Shape cone = polygon({{-31, -10}, {31, -10}, {4, 45}, {-4, 45}});
    return heap + lit(cone, cream, middlePart) +
           inlay(
               cone,
               polygon({{-31, -10}, {-14, -10}, {-2, 45}, {-6, 45}}) | polygon({{8, -10}, {24, -10}, {4, 45}, {2, 45}}),
               ember, middlePart) +
           lit(lock(24, 34, 42, 12, 17, 2, 0.35), "#F0B030", fine);
}
Drawing bannerCloth() {
    Shape cloth = polygon(
        {{-29, -28}, {29, -28}, {30, 30}, {21, 24}, {14, 38}, {4, 27}, {-5, 41}, {-13, 29}, {-22, 36}, {-29, 22}});
    // The tilt of -8 is applied to the finished sum, so cloth, patch, stitches and pole keep their
    // places against each other. New parts belong inside the brackets and are drawn upright.
    return (lit(cloth, "#C24A4A", {.shade = {8, 6}}) + fill(sign::crown().scaled(1.1).moved(0, -6), "#E9C070") +
            lit(polygon({{8, 8}, {24, 5}, {26, 19}, {11, 21}}), "#D9A070", fine) +
            fill(ribbon({{6, 10}, {10, 14}}, 1.8) | ribbon({{23, 2}, {26, 8}}, 1.8) | ribbon({{9, 19}, {13, 24}}, 1.8),
                 cream) +
            lit(rectangle(-41, -36, 82, 10, 5), brown, fine) + lit(disc(-41, -31, 6) | disc(41, -31, 6), gold, fine))
        .turned(-8);
}
Drawing cookies() {
    // Icing and shield follow from the radius: for 25 the ring runs from 21 to 18.6 and the shield
    // is scaled by about 0.74. All is built around zero and moved at the end.
    auto cookie = [](double x, double y, double r) {
        return (lit(disc(0, 0, r), "#C98245", smallPart) + fill(hoop(0, 0, r - 4, r - 6.4), "#FFF3E4") +
                fill(sign::shield().scaled(r / 34), "#FFF3E4"))
            .moved(x, y);
    };
    return cookie(-16, -14, 25) + cookie(17, -6, 25) + cookie(-3, 18, 25);
}
Drawing pillow() {
    Shape soft = smooth(
        {{-40, -24}, {-14, -20}, {14, -20}, {40, -24}, {33, 4}, {40, 30}, {12, 25}, {-12, 25}, {-40, 30}, {-33, 4}});
    // The four dots sit just inside the corner points of the outline and have to follow if those
    // are changed.
    return lit(soft, "#F8A8CC", {.shade = {7, 8}}) + fill(sign::spiral().scaled(1.05).moved(0, 3), "#FFE0F0") +
           fill(disc(-38, -23, 4.4) | disc(38, -23, 4.4) | disc(-38, 29, 4.4) | disc(38, 29, 4.4), "#7FD0E8");
}
Drawing fan() {
    Drawing fan;
    // Seven blades stand 17 degrees apart, out to 51 on both sides. Odd ones are pink; for
    // negative i the remainder is -1, which also counts as true, so the change of colours holds
    // across the middle.
    for (int i = -3; i <= 3; i++)
        fan += lit(polygon({{0, 34}, {-11, -34}, {0, -39}, {11, -34}}).turned(i * 17.).moved(0, 0),
                   i % 2 ? Ink("#FFB0D0") : Ink("#FFF3F8"), fine) +
               fill(disc(0, -28, 3.4).turned(i * 17.), i % 2 ? cream : Ink("#F070A0"));
    // Only the blades are shrunk. The gold knob and the ribbon are added afterwards and keep the
    // given size and place.
    return fan.moved(0, -3).scaled(0.92) + lit(disc(0, 28, 6), gold, fine) +
           fill(ribbon({{0, 32}, {-5, 40}, {2, 46}}, 3), ember);
}
Drawing honey() {
    // The pot comes first, the honey runs over it with uneven drips, and the lid from -30 to -18
    // then hides the honey's straight upper edge.
    return lit(smooth({{-26, -16, 1}, {26, -16, 1}, {36, 10}, {26, 36}, {-26, 36}, {-36, 10}}), "#C9713F",
               {.shade = {7, 8}}) +
           lit(smooth({{-28, -22, 1},
                       {28, -22, 1},
                       {30, -8},
                       {22, 4},
                       {14, -5},
                       {6, 12},
                       {-4, -4},
                       {-14, 2},
                       {-20, -5},
                       {-30, -8}}),
               "#FFC02E", fine) +
           lit(rectangle(-29, -30, 58, 12, 6), brown, fine) + lit(ribbon({{8, -30}, {22, -46}}, 4.4), "#C77C48", fine) +
           fill(polygon({{-9, 12}, {0, 7}, {9, 12}, {9, 22}, {0, 27}, {-9, 22}}), "#FFE08A");
}
Drawing jelly() {
    // The gleam is turned together with the cube so that it stays along the cube's edge. The blue
    // cube is drawn last and so rests on the two below.
    auto gem = [](double x, double y, const Ink& ink, double turn) {
        Shape cube = rectangle(-17, -17, 34, 34, 9).turned(turn);
        return (lit(cube, ink, {.shade = {4, 5}, .rim = {2, 2.4}, .depth = 0.2}) +
                fill(rectangle(-11, -11, 13, 6, 3).turned(turn), "#FFFFFF", 0.75))
            .moved(x, y);
    };
    return gem(-19, 16, "#F0506E", -8) + gem(19, 17, "#5FC86A", 10) + gem(0, -16, "#5FA8F5", 4);
}
Drawing cocoa() {
    // Steam and handle go behind the cup, then the dark surface closes its opening and the two
    // pale pieces float on that. The saucer is drawn over the foot.
    return fill(ribbon({{-12, -30}, {-17, -37}, {-10, -45}}, 4) | ribbon({{6, -30}, {1, -38}, {9, -46}}, 4), cream,
                0.7) +
           lit(hoop(25, 6, 15, 9), "#3F8AC0", fine) +
           lit(smooth({{-34, -16, 1}, {26, -16, 1}, {24, 20}, {12, 32}, {-20, 32}, {-32, 20}}), "#4FA0D8", middlePart) +
           lit(oval(-4, -16, 30, 9), "#6A3A28", fine) +
           lit(rectangle(-18, -23, 13, 11, 4).turned(-8) | rectangle(0, -22, 13, 11, 4).turned(6), "#FFFBF2", fine) +
           lit(rectangle(-34, 32, 60, 6, 3), cream, fine) + fill(sign::wheel().scaled(0.62).moved(-4, 8), "#DDF2FF");
}
// The stem runs up to y = -6, well inside the bloom, which is drawn later and hides its end; the
// ribbon is tied over the stem last.
Drawing bareRose() {
    return lit(ribbon({{-12, 44}, {-4, 18}, {4, -6}}, 5), "#5FA356", fine) +
           lit(lock(-6, 22, -34, 10, 17, 4, 0.5) | lock(-2, 12, 26, 14, 17, -4, 0.5), "#6FB05A", fine) +
           lit(disc(8, -18, 23), "#F0607E", smallPart) +
           fill(hoop(7, -18, 17, 14) | hoop(6, -18, 10, 7.4) | disc(6, -18, 3), "#A5284E") +
           lit(ribbon({{-20, 26}, {-4, 32}}, 5) | polygon({{-10, 28}, {-22, 42}, {-8, 38}}), "#FFE28A", fine);
}
Drawing blanket() {
    Drawing folds;
    // Each fold lies 17 higher than the one before but is 20 high, so it overlaps by 3. It starts
    // 1 further right and is 2 narrower, which keeps the pile centred.
    for (int i = 0; i < 3; i++)
        folds += lit(rectangle(-37 + i, 12 - i * 17, 74 - i * 2, 20, 10), i == 1 ? Ink("#7FB85A") : Ink("#5F9A4E"),
                     {.shade = {4, 5}});
    Shape fringe;
    // The tassels begin at 29 while the lowest fold reaches to 32; being filled first, their upper
    // ends disappear under it.
    for (int i = 0; i < 8; i++) fringe |= rectangle(-33 + i * 9, 29, 4, 9, 2);
    return fill(fringe, "#9ACB6A") + folds +
           fill(disc(-18, -14, 3.4) | disc(0, -16, 3.4) | disc(18, -14, 3.4) | disc(-9, 20, 3.4) | disc(12, 21, 3.4),
                "#E8F5B0") +
           lit(lock(20, -22, 34, -42, 12, 3, 0.5), "#9ACB6A", fine);
}
Drawing tea() {
    // Spout and handle come before the pot so that its body hides where they are joined. The lid
    // and the leaf are laid on top.
    return fill(ribbon({{-4, -34}, {2, -41}, {-4, -47}}, 3.6), cream, 0.6) +
           lit(ribbon({{-24, 2}, {-42, -14}}, 10), "#6FA898", fine) + lit(hoop(30, 6, 15, 9.4), "#5F988A", fine) +
           lit(smooth({{-18, -18, 1}, {18, -18, 1}, {32, 4}, {24, 32}, {-24, 32}, {-32, 4}}), "#8FCBB8",
               {.shade = {7, 8}}) +
           lit(oval(0, -19, 21, 7), "#6FA898", fine) + lit(disc(0, -28, 5.4), gold, fine) +
           fill(sign::leaf().scaled(0.95).moved(0, 9), "#F2FFE8");
}
Drawing seeds() {
    // The face is drawn on an upright seed and turned with it, so each seed leans as a whole.
    auto seed = [](double x, double y, double a, const Ink& ink) {
        return (lit(smooth({{0, -17, 1}, {13, 2}, {0, 16}, {-13, 2}}), ink, fine) +
                fill(disc(-4.4, 0, 2) | disc(4.4, 0, 2), art::night) +
                fill(smooth({{-4, 5}, {4, 5}, {0, 10}}), "#7A2A2A"))
            .turned(a)
            .moved(x, y);
    };
    // The seeds stand between two layers: this one is the back of the holder, and the wavy front
    // added after them covers their lower parts, which makes them sit inside.
    return lit(smooth({{-34, 12, 1}, {34, 12, 1}, {26, 40}, {-26, 40}}), "#C9A070", middlePart) +
           seed(-20, 4, -16, "#A8C85A") + seed(21, 3, 16, "#E8A04E") + seed(0, -6, 0, "#C9804E") +
           lit(smooth({{-36, 12, 1}, {-18, 19}, {0, 15}, {18, 19}, {36, 12, 1}, {27, 40}, {-27, 40}}), "#D9B48A",
               middlePart) +
           fill(ribbon({{-26, -24}, {-34, -32}}, 3) | ribbon({{0, -32}, {0, -42}}, 3) |
                    ribbon({{27, -24}, {35, -32}}, 3),
                cream, 0.8);
}
Drawing needles() {
    Drawing all;
    // The eye is a real hole, an oval taken out of the needle before the turn, so what lies behind
    // shows through. Four needles stand 24 degrees apart, and the ribbon added afterwards binds
    // them.
    for (double a : {-30., -6., 18., 42.})
        all += lit((lock(0, 36, 0, -42, 8, 0, 0.12) - oval(0, 27, 1.6, 4.6)).turned(a), "#CFE0D0", fine);
    return all + lit(ribbon({{-18, 18}, {0, 10}, {17, 17}}, 11), "#5F9A4E", fine) +
           lit(lock(12, 14, 34, 20, 12, 3, 0.5), "#7FB85A", fine);
}
Drawing candles() {
    Drawing all;
    // Each entry is the middle, the upper edge and the height. Upper edge plus height gives 38, 38
    // and 36, so all three end behind the gold base from 34 to 43. The tall one comes last and
    // stands in front.
    for (auto& [x, y, h] : {std::tuple{-21., 4., 34.}, {21., 10., 28.}, {0., -12., 48.}})
        all +=
            fill(disc(x, y - 12, 17), outwards({{0, "#FFC46A", 0.8}, {1, "#FFC46A", 0}})) +
            lit(rectangle(x - 8.5, y, 17, h, 4), "#3E3560", smallPart) +
            lit(smooth(
                    {{x - 9, y, 1}, {x + 9, y, 1}, {x + 8, y + 12}, {x + 2, y + 5}, {x - 5, y + 15}, {x - 9, y + 6}}),
                "#5B4F8A", fine) +
            fill(lock(x, y, x, y - 22, 10, 1, 0.35), "#FF9A3C") +
            fill(lock(x, y - 1, x, y - 13, 5, 0, 0.35), "#FFF6D0");
    return all + lit(rectangle(-36, 34, 72, 9, 4), gold, fine);
}
Drawing mirror() {
    // The handle begins at y = 18, above the frame's lower edge at 24, and is drawn first so that
    // the frame hides the joint. Face and gleam lie on the glass, which is why they follow it.
    return lit(rectangle(-5, 18, 10, 28, 5), gold, fine) + lit(oval(0, -10, 31, 34), gold, middlePart) +
           fill(oval(0, -10, 24.4, 27.4), downwards("#CFE9FF", "#7FA8E0")) +
           fill(polygon({{-16, -20}, {0, -36}, {6, -32}, {-18, -6}}), "#FFFFFF", 0.6) +
           fill(ribbon({{-13, -8}, {-8, -4}, {-3, -8}}, 3) | ribbon({{4, -8}, {9, -4}, {14, -8}}, 3) |
                    ribbon({{-4, 5}, {1, 7}, {6, 5}}, 3),
                "#2A3B78") +
           fill(sign::sleep().scaled(0.55).moved(25, -37), cream);
}
Drawing moonInk() {
    // The ink is drawn inside the glass with a margin left all around, and the moon lies on the
    // ink. The stopper comes later and covers the neck.
    return lit(smooth({{-16, -18, 1}, {16, -18, 1}, {34, 12}, {34, 36, 1}, {-34, 36, 1}, {-34, 12}}), "#4A5AB8",
               middlePart) +
           fill(smooth({{-28, 12}, {28, 12}, {29, 31, 1}, {-29, 31, 1}}), "#1E2260") +
           fill(sign::moon().scaled(0.62).moved(0, 21), "#FFE9A8") + lit(rectangle(-14, -28, 28, 12, 4), brown, fine) +
           fill(sparkle(-24, -30, 8, 0.22) | sparkle(26, -22, 6, 0.22), "#C9D8FF");
}
Drawing quill() {
    // The dark notches lie on top of the feather and stand for splits; they are painted, not cut
    // out, so nothing behind shows through. The gold nib covers the lower end of the shaft.
    return lit(smooth({{-8, 36, 1}, {-20, 8}, {-2, -26}, {30, -44, 1}, {32, -20}, {16, 8}, {2, 18}}), "#5B55A8",
               {.shade = {6, 7}}) +
           fill(ribbon({{-16, 42}, {2, 4}, {26, -36}}, 3), "#B9B0E8") +
           fill(polygon({{-4, -6}, {-16, -2}, {-6, 2}}) | polygon({{18, -6}, {28, -10}, {22, 0}}), "#3F3A78") +
           lit(polygon({{-13, 32}, {-20, 47}, {-9, 38}}), gold, fine);
}
Drawing shadowMask() {
    Shape face = smooth({{-30, -36, 1}, {0, -30}, {30, -36, 1}, {34, -4}, {18, 30}, {0, 42}, {-18, 30}, {-34, -4}});
    // The openings are painted dark on the mask and the small lights are set into the eyes
    // afterwards; in the other order they would be covered.
    return lit(face, "#4A3F86", {.shade = {6, 8}}) +
           fill(smooth({{-25, -8}, {-12, -14}, {-6, -2}, {-18, 2}}) | smooth({{25, -8}, {12, -14}, {6, -2}, {18, 2}}) |
                    smooth({{-15, 15}, {0, 20}, {15, 15}, {8, 26}, {-8, 26}}),
                "#120C2E") +
           fill(disc(-14, -6, 2.6) | disc(14, -6, 2.6), "#FFC46A") + fill(lock(0, -26, 0, -8, 7, 0, 0.3), "#8A7AD0") +
           lit(ribbon({{-32, -18}, {-44, -8}, {-41, 10}}, 4) | ribbon({{32, -18}, {44, -8}, {41, 10}}, 4), ember, fine);
}
}  // namespace

/// What a caravan carries.
void drawGoodsIcons(Album& album) {
    // The names need not match the functions: "good-moss" shows the blanket and "good-feather" the
    // quill. A new ware needs its own function above and one entry here.
    addIcons(album, {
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
                    });
}

}  // namespace art
