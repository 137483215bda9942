// The town's public buildings.
#include "houses.h"

namespace art::town {

// The hall is centred on x = 0, stands on y = 0 and is painted from back to front. The chimney
// comes first so that the roof hides its foot. The plastered storey juts out 17 on both sides and
// overlaps the stone floor by 6, and the long beam at -186 covers that seam.
Drawing guildHall() {
    const Ink green = "#3F8A6A", wall = "#FFE6B8";
    Drawing hall = masonry(rectangle(130, -490, 44, 110), "#B8705A") + beam({128, -490}, {176, -490}, 13, stone) +
                   masonry(rectangle(-205, -190, 410, 190), "#CDB8B0") + plaster(rectangle(-222, -330, 444, 146), wall);
    for (double x : {-217., -96., 96., 217.}) hall += beam({x, -326}, {x, -190});
    // Has to follow the upper storey, because shingles() also paints the shadow of the eaves on
    // the wall below.
    hall += beam({-224, -186}, {224, -186}, 16) + shingles(roofShape(0, -326, 504, 136, 330), green);
    // The shrub is painted before its box, whose plank then hides the foot of the plant.
    for (double x : {-157., 157.})
        hall += window(rectangle(x - 25, -290, 50, 62, 5)) + shrub("#FF8FA0").scaled(0.66, 0.5).moved(x, -216) +
                lit(rectangle(x - 38, -218, 76, 16, 4), plank, thinPart);
    // The gable stands in front of the main roof and therefore comes after it. The flag goes
    // first, as its pole ends at -512, where the ridge of the gable covers it.
    hall += flag(ember, 76).moved(0, -512) +
            plaster(polygon({{-96, -194}, {-96, -390}, {0, -500}, {96, -390}, {96, -194}}), "#FFF0D0") +
            beam({-96, -386}, {-96, -190}) + beam({96, -386}, {96, -190}) + beam({-96, -378}, {96, -378}) +
            lit(ribbon({{-124, -368}, {-60, -432}, {0, -510, true}, {60, -432}, {124, -368}}, 26), green) +
            window(disc(0, -420, 20));
    // One outline gives the whole crest: in gold at full size, then in blue drawn in by 7, which
    // leaves a gold border of that width. The swords are painted before it, so just their ends
    // stick out. It is composed around zero and then lifted into the gable.
    const Shape shield = smooth({{-54, -48, 1}, {0, -60, 1}, {54, -48, 1}, {48, 18}, {0, 66, 1}, {-48, 18}});
    hall += (lit(sign::swords().scaled(4.9), steel, smallPart) + lit(shield, gold, smallPart) +
             lit(shield.grown(-7), "#2F6AB0", {.shade = {12, 8}, .rim = none}) +
             lit(sparkle(0, -2, 38, 0.22), cream, thinPart))
                .moved(0, -284);
    hall += door(0, 104, 152, "#A8563A") + lantern().moved(-86, -130) + window(arch(142, -62, 60, 88)) +
            boards(rectangle(-222, -140, 108, 90, 5), plank) + beam({-214, -52}, {-214, 0}, 9) +
            beam({-122, -52}, {-122, 0}, 9) + beam({-228, -142}, {-108, -142}, 14, green);
    // The three notices hang at x = -201, -168 and -135, the middle one 22 lower, tilted by -8, -1
    // and 6 degrees. That keeps them on the board, which spans -222 to -114.
    for (int i = 0; i < 3; i++)
        hall += (fill(rectangle(-13, 0, 26, 38, 2), cream) + fill(disc(0, 4, 3), ember) +
                 fill(rectangle(-8, 13, 16, 3) | rectangle(-8, 21, 12, 3), "#B8956A"))
                    .turned(i * 7 - 8)
                    .moved(-201 + i * 33, -124 + i % 2 * 22);
    return hall + barrel().moved(220, 2);
}

Drawing library() {
    const Ink violet = "#7A5AC0", wall = "#D8BCE4";
    // The box ends at -420, the height of the oval's centre, so just the upper half remains. The
    // gilded ribs are edges of narrower ovals with the same centre and height. They meet at the
    // top like lines of longitude, and the dome's shape cuts off their lower halves.
    const Shape dome = oval(0, -420, 112, 118) & rectangle(-120, -560, 240, 140);
    Drawing hall = beam({0, -530}, {0, -570}, 6, gold) + lit(sparkle(0, -582, 26, 0.24), brightGold, thinPart) +
                   lit(dome, violet, {.shade = {26, 6}, .rim = {3, 4}}) +
                   fill((edge(oval(0, -420, 72, 118), 4) | edge(oval(0, -420, 26, 118), 4)) & dome, gold) +
                   plaster(rectangle(-104, -422, 208, 130), wall) + beam({-116, -420}, {116, -420}, 14, cream) +
                   masonry(rectangle(-212, -280, 424, 280), wall);
    for (double x : {-128., 128.}) {
        hall += lit(arch(x, -66, 72, 164), timber, thinPart) + fill(arch(x, -72, 60, 152), lamplight);
        // Shelves lie at -76, -118 and -160. Adding 131 keeps the seed positive at x = -128,
        // giving 3, 4 and 5; a negative double has no defined conversion to unsigned. The windows
        // get different seeds, so their books need not match.
        for (int shelf = 0; shelf < 3; shelf++)
            hall += books(3, unsigned(x + 131 + shelf)).scaled(0.66).moved(x, -76 - shelf * 42) +
                    fill(rectangle(x - 31, -76 - shelf * 42, 62, 5), timber);
    }
    // Raised by 30 to stand on top of the steps, which are painted at the very end and cover the
    // sill's lower edge.
    hall += door(0, 86, 170, "#5A3F9A", cream).moved(0, -30);
    // The columns fit the gaps exactly enough to matter: the door frame ends at 54, a column takes
    // 57 to 87, and the window frame begins at 92. Widening one of them calls for moving the
    // others.
    for (double x : {-192., -72., 72., 192.})
        hall += lit(rectangle(x - 15, -262, 30, 232), cream, {.shade = {10, 0}, .depth = 0.22}) +
                lit(rectangle(x - 22, -268, 44, 16, 6) | rectangle(x - 22, -46, 44, 16, 4), cream, smallPart);
    // One triangle, grown by 7 for the violet roof and shrunk by 12 for the pale field, leaves a
    // violet band 19 wide. The cornice follows and closes the bottom, over the tops of the
    // columns.
    const Shape gable = polygon({{-236, -288}, {0, -404}, {236, -288}});
    hall += lit(gable.grown(7), violet) + fill(gable.grown(-12), "#F3E0F0") +
            lit(rectangle(-236, -288, 472, 24, 5), cream, middlePart);
    const Shape page = smooth({{0, 30, 1}, {0, -22, 1}, {30, -36}, {68, -28, 1}, {68, 24, 1}, {30, 18}});
    Shape lines;
    for (double y : {-18., -6., 6.}) lines |= ribbon({{12, y + 3}, {32, y - 4}, {56, y}}, 3);
    // The left page is the right one mirrored. Growing it by 0.1 makes the two overlap along the
    // spine, so that they merge without a hairline.
    const Shape open = page | page.scaled(-1, 1).grown(0.1);
    hall += (lit(open.grown(7).moved(0, 3), "#C9574A", smallPart) + fill(open, "#FFFAEA") + fill(lines, "#B8956A") +
             fill(lines.scaled(-1, 1), "#B8956A") + fill(rectangle(-2, -22, 4, 68), gold))
                .moved(0, -326);
    return hall + lit(rectangle(-228, -32, 456, 18, 4), "#EAD8D8", smallPart) +
           lit(rectangle(-246, -15, 492, 19, 4), "#EAD8D8", smallPart) + books(5, 2).moved(-226, 4) +
           books(3, 4).moved(222, 4);
}

Drawing labyrinth() {
    // The magic ink is shared by the tower window, the light in the gateway, the maze sign and the
    // glow of both braziers.
    const Ink rock = "#7C86A8", magic = "#8FD8FF";
    // Painted from far to near: the broken tower, the rock that hides its foot, moss, and then the
    // gate. The stone arch is 290 wide and the dark opening 190, which leaves posts of 50 on
    // either side. The glow and the maze have to follow the opening to be seen in it.
    Drawing gate = masonry(polygon({{30, -200}, {44, -500}, {150, -500}, {166, -200}}), "#8F8CBC") +
                   masonry(polygon({{30, -490},
                                    {30, -560},
                                    {56, -560},
                                    {56, -538},
                                    {82, -538},
                                    {82, -572},
                                    {108, -566},
                                    {112, -534},
                                    {136, -522},
                                    {164, -540},
                                    {164, -490}}),
                           "#A5A0CC") +
                   window(arch(98, -410, 28, 56), iron, magic) +
                   lit(polygon({{-250, 0},
                                {-232, -160},
                                {-190, -220},
                                {-172, -340},
                                {-100, -420},
                                {-30, -404},
                                {30, -372},
                                {130, -340},
                                {190, -250},
                                {226, -190},
                                {252, 0}})
                           .cleaned(14),
                       rock, {.shade = {38, 0}, .rim = {3, 4}}) +
                   fill(polygon({{-172, -330}, {-100, -412}, {-112, -330}, {-186, -226}}) |
                            polygon({{-228, -156}, {-190, -210}, {-196, -90}, {-240, -30}}),
                        "#FFE6C0", 0.18) +
                   lit(smooth({{-178, -330},
                               {-104, -426},
                               {-24, -410},
                               {30, -372},
                               {-20, -374},
                               {-54, -356},
                               {-90, -378},
                               {-124, -334},
                               {-148, -346}}),
                       foliage) +
                   masonry(arch(0, 0, 290, 330), "#B0AECC") +
                   fill(arch(0, 0, 190, 270), downwards("#1A1248", "#4A3AA0")) + glow(0, -140, 94, magic, 0.6) +
                   fill(sign::maze().scaled(3.5).moved(0, -150), magic);
    // Steps widen towards the viewer, 168, 204 and 240, and shade from violet towards stone. They
    // are 18 high but 16 apart, so a step overlaps the one behind by 2 and no gap opens.
    for (int i = 0; i < 3; i++)
        gate += lit(rectangle(-84 - i * 18, -46 + i * 16, 168 + i * 36, 18, 4), blend("#5A52A8", stone, i * 0.45),
                    smallPart);
    // Seven signs, 28 degrees apart, sit on a circle of 120 around (0, -180). That is the middle
    // of the stone band, whose top lies between -270 and -330. Sparkles fall on odd numbers and
    // rings on even ones; i % 2 is -1 for negative odd numbers, which still counts as true.
    for (int i = -3; i <= 3; i++)
        gate +=
            fill((i % 2 ? sparkle(0, -120, 11, 0.3) : hoop(0, -120, 8, 4)).turned(i * 28).moved(0, -180), "#D8F6FF");
    gate += emblem(sign::horns(), "#4A3AA0", 38).moved(0, -330);
    // The flames start at -118, behind the bowl that spans -124 to -100, so the bowl must be
    // painted last to hide where they begin.
    for (double x : {-168., 168.})
        gate += glow(x, -150, 76, magic) + fill(lock(x, -118, x + 4, -196, 44, 8), "#5FB4F0") +
                fill(lock(x, -118, x - 2, -166, 24, -4), "#E8FAFF") + masonry(rectangle(x - 18, -104, 36, 106), stone) +
                lit(rectangle(x - 32, -124, 64, 24, {2, 2, 18, 18}), iron, smallPart);
    return gate + crystals("#B583F5").moved(-222, 0) + crystals("#6FC8F0").scaled(0.8).moved(226, 0);
}

Drawing caravanStop() {
    const Ink orange = "#E0803A";
    // The open shed comes first. The tower is painted over its left end and covers the end of the
    // shed's roof as well. The tower's flag goes up before its shingles, since the pole ends at
    // -536, just below the tip of the roof at -540. The wagon follows the shed and stands in front
    // of it.
    Drawing stop =
        boards(rectangle(-90, -280, 320, 280), "#74463E") + glow(80, -200, 110) + beam({226, -280}, {226, 0}, 18) +
        beam({226, -220}, {170, -276}) + shingles(roofShape(66, -284, 390, 104, 270), orange) +
        plaster(rectangle(-226, -400, 160, 400), "#FFE3B0") + masonry(rectangle(-230, -90, 168, 90), "#CDB8B0") +
        beam({-222, -396}, {-222, -92}) + beam({-70, -396}, {-70, -92}) + beam({-226, -196}, {-66, -196}) +
        flag("#3F8FC0", 60).moved(-146, -536) + shingles(roofShape(-146, -400, 224, 140), "#C9574A") +
        emblem(sign::wheel(), "#2F6AB0", 56).moved(-146, -300) + door(-146, 76, 140, "#3F7FA8") +
        bunting({-62, -272}, {222, -272}, 18, 8) + coveredWagon("#3F7FC4").scaled(0.98).moved(72, 4) +
        beam({246, 0}, {246, -190}, 9);
    // Drawn pointing right. A turn of 186 degrees is half a turn and 6 more, so the same shape
    // serves as the second sign, pointing back the other way.
    const Shape arrow = polygon({{-32, -12}, {20, -12}, {34, 0}, {20, 12}, {-32, 12}});
    return stop + lit(arrow.turned(-8).moved(244, -170), cream, thinPart) +
           lit(arrow.turned(186).moved(240, -138), brightGold, thinPart) + sack().moved(-226, 4) +
           crate().scaled(0.8).moved(-68, 4) + sack("#D8A8C0").scaled(0.8).moved(226, 4);
}

Drawing arena() {
    const Ink sand = "#F0C890", pole = "#B8763F";
    // The upper tiers break off where the masons have got to.
    const Shape wall = polygon({{-240, 0},
                                {-232, -410},
                                {-50, -420},
                                {-50, -370},
                                {-6, -370},
                                {-6, -290},
                                {96, -290},
                                {96, -236},
                                {150, -236},
                                {150, -150},
                                {240, -150},
                                {242, 0}});
    // The far side of the ring is painted before the wall and shows above it where the wall is
    // broken off. The flagpoles end just below the wall's top edge, which hides their feet.
    Drawing site =
        masonry(polygon({{-100, -100}, {-100, -340}, {60, -330}, {60, -270}, {206, -262}, {206, -100}}), "#B8846E") +
        flag(ember).moved(-206, -410) + flag("#3F8FC0").moved(-106, -416) + masonry(wall, sand);
    for (int tier = 0; tier < 3; tier++) {
        // Cutting the ledge with the wall grown by 6 makes it end where the masonry ends, with a
        // small overhang.
        site += lit(rectangle(-250, -150 - tier * 134, 500, 16) & wall.grown(6), cream, smallPart);
        // Five openings below, then three, then two, counted from the left, follow the wall as it
        // breaks off on the right. The frame is cut to the wall but the dark opening is not, so a
        // change to the outline or the counts must keep the openings inside it.
        for (int i = 0; i < (tier == 0 ? 5 : 4 - tier); i++) {
            const Shape opening = arch(-184 + i * 92, -tier * 146., 56, tier ? 90 - tier * 4 : 108);
            site += fill(opening.grown(6) & wall, "#FFE6B8") + fill(opening, downwards("#5A2A44", "#8A4A4A"));
        }
    }
    // Poles and braces come before the decks, which cross in front of them. The braces run close
    // to the deck heights, between -116 and -330, and have to be shifted with them.
    for (double x : {64., 156., 248.}) site += beam({x, 0}, {x, -350}, 8, pole);
    site += beam({64, -120}, {156, -230}, 6, pole) + beam({248, -230}, {156, -330}, 6, pole);
    for (double y : {-116., -226., -330.}) site += beam({48, y}, {262, y}, 11, "#E0A062");
    // The crane's parts fit by number. The jib passes x = 26 at about -570, where the rope starts,
    // and x = 190 at about -534, where the wheel sits on the mast. The block is 68 wide from -8,
    // so its middle is at 26 too, right below the rope.
    site += beam({190, -330}, {190, -560}, 14) + beam({250, -520}, {10, -574}, 12) + beam({190, -450}, {104, -552}, 8) +
            fill(ribbon({{26, -570}, {26, -490}}, 3) | ribbon({{0, -462}, {26, -492, true}, {52, -462}}, 3), cream) +
            lit(rectangle(-8, -464, 68, 42, 5), sand) + cartwheel(17).moved(190, -534) +
            sack().scaled(0.7).moved(246, -470) + emblem(sign::swords(), "#B8443F", 40).moved(-138, -278);
    const Shape rail = rectangle(-110, -78, 210, 30, 4);
    Shape stripes;
    // Slanted stripes, 22 wide and 44 apart, start at -116 and end at 102, while the rail spans
    // -110 to 100. The overrun is cut off when they are painted, so the pattern fills the rail to
    // both ends.
    for (int i = 0; i < 5; i++) stripes |= polygon({{0, -48}, {22, -48}, {42, -78}, {20, -78}}).moved(-116 + i * 44, 0);
    // The last three blocks form a stack: two lie 2 apart on the ground, and the third rests on
    // both, over the joint at 205.
    return site + beam({-84, -70}, {-96, 2}, 10) + beam({74, -70}, {86, 2}, 10) + lit(rail, brightGold, smallPart) +
           fill(stripes & rail, iron) + lantern("#FF8A5A").scaled(0.7).moved(-90, -90) +
           lit(rectangle(150, -30, 54, 34, 4), sand) + lit(rectangle(206, -30, 54, 34, 4), sand) +
           lit(rectangle(178, -64, 54, 34, 4), sand);
}

}  // namespace art::town
