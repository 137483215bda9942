// The houses where something is made or sold.
#include "houses.h"

namespace art::town {

// The order runs from back to front: smoke, chimney, wall, roof, then the gable with its sign. The
// hearth is a stone arch with a smaller dark one over it, then glow and fire, and an iron front
// that starts at -52 and hides the flames' roots at -46. The anvil stands at -40 on a block whose
// top is at -42, so no gap shows between them.
Drawing forge() {
    const Ink slate = "#5A5480";
    return smoke({"#B8A8C0", "#D0C0D0", "#E8D8DC"}).moved(140, -520) +
           masonry(polygon({{84, -200}, {104, -510}, {178, -510}, {198, -200}}), "#A8604A") +
           lit(rectangle(94, -526, 94, 24, 6), iron, smallPart) + masonry(rectangle(-210, -260, 420, 260), "#9A9CB8") +
           shingles(roofShape(-10, -256, 500, 140, 300), slate) +
           boards(polygon({{-176, -250}, {-176, -340}, {-76, -440}, {24, -340}, {24, -250}}), plank) +
           lit(ribbon({{-204, -320}, {-136, -378}, {-76, -452, true}, {-16, -378}, {52, -320}}, 24), slate) +
           emblem(sign::anvil(), "#B8443F", 54).moved(-76, -326) + beam({-186, -250}, {34, -250}, 14) +
           masonry(arch(-76, 0, 220, 222), "#C0705A") + fill(arch(-76, 0, 172, 196), downwards("#2A1430", "#8A2E2E")) +
           glow(-76, -96, 120, "#FF9A3A", 0.8) + fire(124).moved(-76, -46) +
           masonry(rectangle(-166, -52, 180, 52), iron) + window(arch(128, -132, 64, 82), iron, "#FFB45A") +
           lit(rectangle(84, -42, 84, 46, 8), timber) + anvil().scaled(0.9).moved(126, -40) +
           beam({106, -108}, {150, -112}, 8, "#FFB03A") +
           fill(sparkle(92, -128, 11) | sparkle(172, -126, 8), "#FFF0B0") +
           lit(sign::sword().scaled(2.6).moved(-222, -100), steel, thinPart) + barrel().moved(-224, 4) +
           emblem(sparkle(0, 0, 17, 0.24), "#2F6AB0", 34).moved(222, -30);
}

Drawing alchemistsTower() {
    const Ink violet = "#6B47B4", brew = "#8FE88A", copper = "#D8844A";
    const Shape hat = smooth(
        {{-196, -346, 1}, {-110, -410}, {-62, -520}, {0, -590}, {78, -566, 1}, {20, -540}, {36, -430}, {124, -356, 1}});
    // Belly and neck are joined into one shape, so that the glass has no seam and the brew can be
    // bounded by the same outline.
    const Shape still = disc(168, -96, 72) | rectangle(150, -230, 36, 80, 6);
    // The copper pipe comes first because its far end, at x 60, has to vanish behind the tower's
    // wall. The brew is held 6 inside the glass and filled up to -116. There the inset belly, of
    // radius 66, is about 62.9 wide to either side, which is why the oval of its surface measures
    // 62. Two of the bubbles lie below that level and two above it. Moving the still means moving
    // all of these numbers together.
    return lit(ribbon({{168, -226}, {170, -280}, {130, -296}, {60, -280}}, 16), copper, smallPart) +
           plaster(rectangle(-226, -160, 120, 160), "#D0BCE4") +
           shingles(roofShape(-160, -160, 180, 76, 70), "#3F8A8A") + window(disc(-178, -92, 22), timber, brew) +
           masonry(smooth({{-136, 0, 1}, {-124, -180}, {-142, -356, 1}, {76, -362, 1}, {66, -180}, {84, 0, 1}}),
                   "#E4D4F0") +
           shingles(hat.grown(4), violet) + beam({-190, -346}, {120, -356}, 14, gold) +
           fill(ribbon({{78, -566}, {80, -536}}, 2.4), cream) +
           lit(sign::moon().scaled(1.4).moved(80, -514), brightGold, thinPart) + glow(-36, -430, 60, brew) +
           window(disc(-36, -430, 25), gold, brew) + emblem(sign::flask(), "#2F8A6A", 52).moved(-32, -262) +
           door(-28, 86, 150, violet) + glow(168, -96, 110, brew) + fill(still, "#DDF6F0", 0.8) +
           inlay(still.grown(-6), rectangle(80, -116, 180, 120), "#5FC86A", largePart) +
           fill(oval(168, -116, 62, 8), "#B8F5A0") +
           fill(disc(150, -80, 9) | disc(184, -62, 6) | disc(178, -142, 7) | disc(164, -172, 5), "#D8FFC0") +
           fill(ribbon({{118, -104}, {124, -128}, {142, -146}}, 7), "#FFFFFF", 0.8) +
           beam({146, -226}, {190, -226}, 16, copper) + fire(36).moved(168, 0) + beam({122, -36}, {108, 0}, 9, iron) +
           beam({214, -36}, {228, 0}, 9, iron) + beam({116, -40}, {220, -40}, 10, iron) +
           crystals("#B583F5").scaled(0.8).moved(-220, 2) + bottle(1, "#F0708A").moved(-130, 4);
}

Drawing luckyStore() {
    const Ink green = "#3FA86A", red = "#D8433F";
    // The tent is kept as a shape because the red stripes below are bounded by it.
    const Shape tent = roofShape(0, -300, 470, 210);
    Drawing store = flag(brightGold, 70).moved(0, -510) + plaster(rectangle(-200, -300, 400, 300), "#FFE9A8") +
                    lit(tent, cream, largePart);
    // Five stripes fan out from one point at -520, 10 above the tent's peak, so they meet out of
    // sight. Stripe 1 runs from 36 to 60 at half height and from 78 to 130 at the foot. The
    // decimal points matter: integer expressions in `i` would not be accepted inside these braces.
    for (int i = -2; i <= 2; i++)
        store += inlay(tent,
                       smooth({{0, -520, 1},
                               {i * 48. - 12, -384},
                               {i * 104. - 26, -290, 1},
                               {i * 104. + 26, -290, 1},
                               {i * 48. + 12, -384}}),
                       red, largePart);
    // Nine scallops at steps of 53 run from -238 to 238, exactly the length of the gold beam that
    // then covers their upper edge. The odd count puts red at both ends.
    for (int i = 0; i < 9; i++)
        store += lit(rectangle(-238 + i * 53, -300, 52, 36, {0, 0, 26, 26}), i % 2 ? cream : red, smallPart);
    store += beam({-238, -300}, {238, -300}, 11, gold) + glow(0, -350, 130) + lit(disc(0, -350, 80), red);
    // Each bulb is set 70 above the origin, turned about it and only then moved to the disc; the
    // other order would swing it round the house's foot. `360.` keeps the angle fractional, about
    // 25.7 degrees for one step instead of 25.
    for (int i = 0; i < 14; i++) store += fill(disc(0, -70, 6).turned(i * 360. / 14).moved(0, -350), "#FFF6C0");
    Shape clover;
    // The same method makes the clover: a heart is pushed 11 from the centre and then turned to
    // 45, 135, 225 and 315 degrees, so the leaves sit on the diagonals.
    for (int i = 0; i < 4; i++) clover |= sign::heart().scaled(0.5).moved(0, -11).turned(i * 90 + 45);
    store += emblem(clover, green, 60).moved(0, -350) + lit(rectangle(-176, -196, 190, 136, 8), red, smallPart) +
             fill(rectangle(-166, -186, 170, 116, 4), "#5A2444");
    // Three reels, 48 wide with gaps of 5, fill the opening from -158 to -4 and leave 8 at either
    // side. The strokes on them move by the same 53, so both steps have to change together.
    for (int i = 0; i < 3; i++)
        store += lit(rectangle(-158 + i * 53, -146, 48, 66, 7), cream, smallPart) +
                 fill(ribbon({{-11, -17}, {12, -17, true}, {-3, 18}}, 8).moved(-135 + i * 53, -113), red);
    // The curtains are the doorway's arch with a waisted opening taken out of it. They are added
    // after the light, which therefore shows only between them.
    store +=
        awning(-81, -232, 228, 44, green, 7) + lit(arch(110, 0, 122, 200), gold, smallPart) +
        fill(arch(110, 0, 100, 188), downwards("#FFB45A", "#FFF0B0")) +
        lit(arch(110, 0, 100, 188) -
                smooth({{110, -186, 1}, {140, -100}, {156, -70, 1}, {146, 4, 1}, {74, 4, 1}, {64, -70, 1}, {80, -100}}),
            red, smallPart) +
        lit(rectangle(44, -6, 132, 12, 4), red, thinPart);
    // The die stands on y 0, so it can be stacked: the smaller one is turned about its foot and
    // then set at -56, the top of the die below.
    const Drawing die = lit(rectangle(-30, -60, 60, 60, 12), "#FFFAEA") +
                        fill(disc(-15, -45, 6) | disc(-1, -31, 6) | disc(13, -17, 6), red);
    // Both strings run to one point at (222, -40). The die added at that place in the return
    // statement reaches up to -56 and hides where they meet.
    for (auto& [x, y, colour] : {std::tuple{228., -220., "#3F8FC0"}, {246., -170., "#F0709E"}})
        store += fill(ribbon({{x, y}, {222, -40}}, 2), cream) + lit(oval(x, y, 24, 29), colour);
    return store + die.moved(-214, 4) + die.scaled(0.8).turned(-14).moved(-206, -56) + die.moved(222, 4) +
           coin(18).moved(-156, -14) + coin(14).moved(-126, -10);
}

Drawing backStreet() {
    const Ink wine = "#8A2E5E", witchlight = "#FFB45A";
    // The back wall and its glow go first, and the two leaning houses then narrow the gap from
    // either side. Each roof is built at the origin and turned there before it is moved, so it
    // tilts about its own base and not about the middle of the alley.
    Drawing alley = masonry(rectangle(-100, -380, 200, 380), "#2E2654") + glow(0, -130, 130, witchlight, 0.55) +
                    masonry(polygon({{-236, 0}, {-222, -420}, {-62, -408}, {-88, 0}}), "#6A5E90") +
                    masonry(polygon({{88, 0}, {66, -350}, {226, -362}, {238, 0}}), "#7A6290") +
                    masonry(rectangle(170, -490, 32, 90), "#8A5A64") +
                    shingles(roofShape(0, 0, 216, 150).turned(4).moved(-142, -412), "#3F3A72") +
                    shingles(roofShape(0, 0, 212, 96, 90).turned(-4).moved(146, -354), wine) +
                    window(arch(-146, -310, 44, 66), iron) + window(rectangle(-180, -220, 50, 58, 4), iron, "#5A5AA0") +
                    beam({-192, -212}, {-118, -176}, 12, plank) + beam({-190, -172}, {-120, -206}, 12, plank) +
                    window(arch(156, -230, 44, 66), iron, "#E88AC8") + bunting({-66, -398}, {70, -340}, 20, 4);
    const Shape hood = smooth({{-52, -60, 1}, {-42, -130}, {-8, -180, 1}, {36, -140}, {52, -60, 1}});
    // The hooded figure ends at -60 and the counter begins at -72, so the counter has to come
    // after the figure to hide its lower edge. Wares and awning follow, as they stand in front of
    // both.
    alley += lit(hood, "#4A3478") + fill(oval(0, -120, 27, 24), "#150E30") +
             fill(oval(-10, -121, 5, 7) | oval(11, -121, 5, 7), brightGold) +
             boards(rectangle(-92, -72, 184, 74, 3), timber) + beam({-98, -72}, {98, -72}, 12, plank) +
             bottle(0, "#B583F5").scaled(0.6).moved(62, -78) + coin(11).moved(-60, -88) +
             awning(0, -256, 224, 44, wine, 7) + emblem(sign::mask(), "#3A2468", 44).moved(0, -296) +
             beam({104, -190}, {150, -190}, 5, iron) + lantern(witchlight).moved(138, -152) + crate().moved(-196, 4) +
             crate("#A8704A").scaled(0.75).moved(-190, -58) + barrel().moved(204, 4) + sack("#B8A0C8").moved(146, 4);
    // Body, head, ears and tail are one shape, so light and rim follow the whole cat and no part
    // is outlined on its own.
    const Shape cat = oval(0, -20, 19, 22) | oval(-4, -48, 16, 13) | polygon({{-19, -52}, {-17, -70}, {-6, -58}}) |
                      polygon({{11, -52}, {9, -70}, {-2, -58}}) |
                      ribbon({{12, -5}, {32, -12}, {30, -36}, {38, -44}}, 7);
    // The brackets move cat and eyes together. Its lowest point is 2 below its origin, so at -72
    // it sits at -70, which is also the top of the barrel standing at 4.
    return alley + (lit(cat, "#2A2048", thinPart) + fill(oval(-10, -49, 3, 4) | oval(2, -49, 3, 4), brightGold))
                       .moved(204, -72);
}

// Growing the bottle by 26 and shrinking it again leaves its size but rounds the inner corners
// where neck meets belly. The belly alone would reach 26 below the ground, so the shape is cut
// flat at y 0. Glass, juice and the bright surface line all derive from this one outline.
Drawing potionWorkshop() {
    const Ink rose = "#E8688E";
    // The whole house is a bottle, with the cork for a chimney.
    const Shape flask = (oval(0, -170, 208, 196) | rectangle(-66, -450, 132, 140)).grown(26).grown(-26) &
                        rectangle(-260, -500, 520, 500);
    // Only the wavy top of this shape shows. Its sides and foot overshoot the bottle on purpose
    // and are bounded by the inset outline.
    const Shape juice =
        smooth({{-240, -236, 1}, {-110, -256}, {10, -230}, {130, -252}, {240, -236, 1}, {240, 10, 1}, {-240, 10, 1}});
    const Light round{.shade = {34, 0}, .rim = {3, 4}, .depth = 0.2};
    // The cork goes before the glass, which covers its foot. Taking the juice, moved down by 12,
    // away from itself leaves just a band 12 high along its wavy surface; that band is the pale
    // line.
    Drawing shop = smoke({"#F0708A", "#FFC95A", "#7FD08A", "#7FB8F5"}).moved(14, -504) +
                   boards(polygon({{-58, -512}, {58, -512}, {48, -440}, {-48, -440}}).cleaned(8), plank, 29) +
                   lit(flask, "#D4ECF0", round) + inlay(flask.grown(-9), juice, "#F59AB4", round) +
                   fill((juice - juice.moved(0, 12)) & flask.grown(-9), "#FFD8E4") +
                   fill(ribbon({{-160, -260}, {-128, -304}, {-84, -330}}, 15) | disc(-174, -230, 8), "#FFFFFF", 0.85) +
                   lit(rectangle(-84, -466, 168, 30, 15), "#EAF8FA", middlePart) +
                   shingles(roofShape(0, -366, 230, 44, 132), "#C24A6E") +
                   fill(hoop(112, -290, 13, 9) | hoop(84, -318, 8, 5) | disc(-90, -200, 8) | disc(160, -206, 10) |
                            disc(88, -36, 8),
                        "#FFFFFF", 0.6) +
                   emblem(sign::drop(), "#B83A6A", 48).moved(0, -278) + door(0, 86, 150, "#3F8A8A", cream) +
                   awning(0, -196, 150, 30, rose, 5);
    // The comparison doubles as the bottle's form: false gives form 0 on the left, true gives form
    // 1 on the right. The shelf comes last and covers the bottle's foot.
    for (double x : {-126., 126.})
        shop += window(disc(x, -128, 36), cream) +
                bottle(x > 0, x > 0 ? "#5FB4F0" : "#7FD08A").scaled(0.7).moved(x, -92) +
                beam({x - 44, -88}, {x + 44, -88}, 9, plank);
    // The two bottles at -58 stand on the crate, whose top is -62 + 4.
    return shop + shrub("#B583F5").moved(-184, 4) + crate().moved(196, 4) +
           bottle(0, "#FFC95A").scaled(0.8).moved(180, -58) + bottle(2, "#B583F5").scaled(0.8).moved(214, -58) +
           bottle(1, alert).moved(132, 4);
}

}  // namespace art::town
