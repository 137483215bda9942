// The keepers of the town's three stores.
#include "keeper.h"

namespace art {

using namespace town;

namespace {
// These centres are repeated in lidsOf, which closes the eyes; a shift here needs the same shift
// there.
Drawing eyes() { return eye(6, -44) + eye(42, -45, 6.6, 10.4); }

/// Nobody has seen more of him than his eyes, his grin and his whiskers.
Keeper fence() {
    const Ink cloak = "#6E52B4", gloom = "#170F33", wine = "#A8365E";
    const Shape hood = smooth({{-62, -8},
                               {-70, -60},
                               {-56, -100},
                               {-58, -148, 1},
                               {-14, -120},
                               {22, -120},
                               {62, -146, 1},
                               {66, -92},
                               {76, -50},
                               {62, -6},
                               {4, 10}});
    const Shape face =
        smooth({{-36, -40}, {-16, -80}, {22, -96, 1}, {56, -74}, {66, -38}, {48, -8}, {10, -2}, {-22, -12}});
    // The gold shape is 3.4 larger than the gloom laid over it, which leaves a thin trim round the
    // face. The eyes are drawn here by hand, on the usual centres and small enough for the common
    // lids to cover.
    Drawing head =
        lit(hood, cloak, {.shade = {8, 8}}) + fill(polygon({{-50, -134}, {-26, -116}, {-48, -104}}), wine) +
        fill(face.grown(3.4), gold) + fill(face, gloom) + lit(hoop(-59, -118, 9, 5.6), brightGold, thinPart) +
        fill(oval(6, -44, 8, 11) | oval(42, -45, 7.4, 10.6), brightGold) +
        fill(oval(8, -44, 2.4, 8) | oval(44, -45, 2.2, 8), gloom) +
        fill(smooth({{4, -24, 1}, {26, -20}, {47, -25, 1}, {38, -13}, {24, -10}, {12, -14}}), cream) +
        fill(rectangle(30, -20.5, 6, 8, 1), gold) + fill(polygon({{21, -33}, {30, -33}, {25.5, -28}}), "#E8809E");
    // Each pass draws one whisker on either side. The offsets -6 and 4 become -8.4 and 5.6 at the
    // tips, so each pair spreads outwards.
    for (double y : {-6., 4.})
        head += fill(ribbon({{-12, -26}, {-44, -26 + y * 1.4}}, 1.4) | ribbon({{58, -27}, {88, -27 + y * 1.4}}, 1.4),
                     "#D8CCF0");
    // The bottle and the skull are placed to suit the shelf at -430. The cord at x 184 ends at
    // -540, where the lantern takes over; it is a separate part at {184, -500}, so the two must
    // move together.
    const Drawing room = masonry(backWall(), "#352A5E") + glow(0, -460, 280, "#B8609A", 0.45) + shelf(-180, -430, 140) +
                         bottle(0, "#7FE6B0").moved(-206, -430) +
                         lit(sign::skull().scaled(1.3).moved(-166, -452), "#E8DCC8", thinPart) +
                         crate().scaled(1.5).moved(-196, -186) + crate().scaled(1.5).moved(200, -186) +
                         awning(0, -780, 560, 96, wine, 9) + fill(ribbon({{184, -660}, {184, -540}}, 3), iron);
    Drawing counter = counterOf("#7A5058", emblem(sign::mask(), "#3A2468", 56)) +
                      sack("#B8A0C8").moved(-190, counterTop + 6) +
                      crystals("#F070B8").scaled(0.7).moved(196, counterTop + 2);
    // Whole-number division splits the nine bars into a pile of five and one of four. Bars are 10
    // high but rise by 9, so they overlap by 1, and odd ones shift 3 sideways. Bar 7 is third in
    // the second pile, at x 20 + 46 + 3 = 69.
    for (int i = 0; i < 9; i++)
        counter +=
            lit(rectangle(20 + i / 5 * 46 + i % 2 * 3, counterTop - 4 - i % 5 * 9, 42, 10, 4), brightGold, thinPart);
    // The lids have the colour of the face, so shut eyes vanish in the dark and only the bright
    // lashes remain. The swing is negative: from its low position the near arm turns the opposite
    // way to the default.
    return {
        .name = "backstreet",
        .room = room,
        .counter = counter,
        .flicker = lantern("#FFB45A").scaled(1.3),
        .flickerAt = {184, -500},
        .torso = torso(cloak, cloak,
                       lit(ribbon({{-30, 6}, {2, 16}, {34, 6}}, 17) | lock(-18, 14, -26, 66, 20, 4), wine, smallPart) +
                           coin(8).moved(10, 18),
                       1.08),
        .head = head,
        .lids = gloom,
        .lashes = brightGold,
        .nearArm = forearm({30, 14}, cloak, "#3A2E5E"),
        .farArm = forearm({16, -28}, cloak, "#3A2E5E", coin(13).moved(2, -20)),
        .flourish = sparks(brightGold),
        .flourishAt = {50, -220},
        .swing = -22};
}

Keeper brewer() {
    const Ink hair = "#F080A8", teal = "#3F9A9A";
    // Curls and the darker back hair lie behind the face, the strands over its brow, and the hat
    // over the strands. The brim comes after the crown and the band to cover their lower edges,
    // and the flower goes on last.
    const Drawing head =
        lit(disc(-62, -22, 20) | disc(-68, 4, 16) | disc(66, -16, 16) | disc(70, 6, 13), hair, middlePart) +
        lit(oval(0, -56, 64, 58), dark(hair, 0.2), {.shade = none}) + skull() + blush(-12, -22, 10) +
        blush(48, -23, 6) + smile(27, -21, 8.5) + eyes() +
        fill(disc(-16, -28, 1.2) | disc(-9, -26, 1.2) | disc(-13, -21, 1.2), "#C9704A") +
        strands({{-20, -100, -52, -36, 32, 8},
                 {40, -100, 62, -46, 24, -6},
                 {4, -104, -18, -58, 34, 6},
                 {18, -104, 28, -60, 34, -6}},
                hair, soft) +
        lit(smooth({{-48, -96, 1}, {-32, -130}, {-22, -158}, {-52, -160, 1}, {-8, -176}, {24, -144}, {50, -98, 1}}),
            teal, middlePart) +
        lit(ribbon({{-40, -108}, {2, -114}, {42, -109}}, 12), cream, thinPart) +
        lit(smooth({{-84, -82, 1}, {-44, -104}, {44, -106}, {88, -88, 1}, {44, -88}, {-36, -86}}), teal, smallPart) +
        lit(sign::flower().scaled(0.8).moved(30, -114), brightGold, thinPart);
    // One palette serves the shelves, the counter, the bottle in the hand and the sparks, so a
    // changed colour shows in all of them.
    const Ink juices[] = {"#F0708A", "#FFC95A", "#7FD08A", "#5FB4F0", "#B583F5"};
    Drawing room = boards(backWall(), "#7A4460", 60);
    // Steps of two through five colours use all five before one returns, and neighbours always
    // differ. Row 0 runs 0, 2, 4, 1, 3, 0, 2, 4 and row 1 starts at 1, so the columns change too.
    // The first argument of bottle runs from 0 to 10.
    for (int row = 0; row < 4; row++) {
        room += shelf(0, -650 + row * 120, 480);
        for (int i = 0; i < 8; i++)
            room += bottle(i + row, juices[(i * 2 + row) % 5]).moved(-204 + i * 58, -650 + row * 120);
    }
    // The veil lies over wall and bottles alike and sets them back, so the same colours stand out
    // brighter on the counter. It has to come after the shelves.
    room += fill(backWall(), "#4A2450", 0.3);
    // The flicker is a broad glow behind the keeper, since its part is drawn before the torso. Its
    // height of -440 is close to the eyes, at about -366 - 44 * 2.1 = -458.
    return {.name = "potion",
            .room = room,
            .counter = counterOf("#E0A070", emblem(sign::drop(), "#B83A6A", 56)) +
                       bottle(0, juices[0]).scaled(1.2).moved(-196, counterTop + 6) +
                       bottle(2, juices[2]).moved(60, counterTop + 6) +
                       bottle(1, juices[4]).scaled(1.1).moved(200, counterTop + 6),
            .flicker = glow(0, 0, 210, "#FFD0A0", 0.6),
            .flickerAt = {0, -440},
            .torso = torso(
                teal, teal,
                lit(polygon({{-18, 22}, {22, 22}, {34, 104}, {-30, 104}}) | oval(-10, 6, 15, 8) | oval(14, 6, 15, 8),
                    cream, smallPart) +
                    fill(sign::heart().scaled(0.55).moved(2, 46), hair)),
            .head = head,
            .nearArm = forearm({28, 14}, teal, skin),
            .farArm = forearm({22, -18}, teal, skin,
                              glow(2, -22, 30, juices[3]) + bottle(0, juices[3]).scaled(0.7).moved(2, -6)),
            .flourish = sparks(juices[0]),
            .flourishAt = {60, -250},
            .swing = -26};
}

Keeper luckyRabbit() {
    const Ink fur = "#FFF6EA", furShade = "#E4C8CC", pink = "#F5A0B0", red = "#D8433F", green = "#3FA86A",
              hat = "#33306E";
    // The fur takes its shade from furShade, and the skull gets the same pair, so ears and face
    // match.
    const Light furry{.shade = {5, 6}, .shadeInk = furShade};
    const Shape flop =
        smooth({{30, -92, 1}, {36, -140}, {60, -166}, {90, -150}, {98, -116, 1}, {72, -130}, {60, -128}, {54, -88, 1}});
    // Both ears come before the skull, which covers their roots. The hat is built upright around
    // its own zero, turned there and only then moved to the crown; turned after the move, it would
    // swing about the neck.
    const Drawing head = lit(lock(-28, -88, -52, -178, 36, -8, 0.55), fur, furry) +
                         fill(lock(-30, -100, -50, -166, 17, -6, 0.55), pink) + lit(flop, fur, furry) +
                         fill(lock(43, -100, 56, -150, 11, -5, 0.5), pink) + skull(fur, furShade) +
                         lit(lock(-40, -34, -66, -22, 20) | lock(-38, -22, -58, -6, 16), fur, {.shade = none}) +
                         blush(-14, -24, 10, pink) + blush(50, -25, 6, pink) + eyes() + smile(26, -20, 10) +
                         fill(rectangle(21.5, -19, 9, 7, 1.6), "#FFFFFF") +
                         fill(smooth({{20, -32}, {32, -32}, {26, -25}}), "#E8708A") + brow(5, -65, 15, -10, "#B898A8") +
                         brow(43, -66, 13, 10, "#B898A8") +
                         (lit(polygon({{-22, 0}, {-27, -46}, {27, -46}, {22, 0}}), hat, middlePart) +
                          fill(rectangle(-23, -16, 46, 12), green) + lit(rectangle(-36, -5, 72, 10, 5), hat, thinPart) +
                          coin(8).moved(8, -12))
                             .turned(6)
                             .moved(6, -100);
    Drawing room = fill(backWall(), "#F5C878");
    // Twelve wedges stand 30 degrees apart, each about 15 wide, so rays and gaps are nearly equal.
    // They meet at {0, -440}, where the flicker glows too, and the intersection cuts them to the
    // wall.
    for (int i = 0; i < 12; i++)
        room += fill(polygon({{0, 0}, {-70, -520}, {70, -520}}).turned(i * 30).moved(0, -440) & backWall(), "#E07A4A");
    const Shape drape = smooth(
        {{-250, -780, 1}, {0, -780, 1}, {-80, -670}, {-180, -560}, {-216, -400, 1}, {-196, -180, 1}, {-250, -180, 1}});
    // The negative scale mirrors the left curtain at x 0, the middle of the room, so one outline
    // serves both sides.
    room += lit(drape, "#A82E44", largePart) + lit(drape.scaled(-1, 1).grown(0.1), "#A82E44", largePart);
    // Eleven bulbs sit every 18 degrees on a half circle of radius 216 around {0, -530}. The arch
    // has the same centre, -768 + 238, and radius 238, so the bulbs follow it 22 inside; other
    // room sizes need other numbers here.
    for (int i = -5; i <= 5; i++)
        room += (glow(0, -216, 22) + fill(disc(0, -216, 7), "#FFF6C0")).turned(i * 18).moved(0, -530);
    // Each card is turned around zero, where the hand will be, so the three spread from the grip.
    // Zero counts as false, which gives the middle card the dark heart and the outer two red ones.
    Drawing fan;
    for (int i = -1; i <= 1; i++)
        fan += (lit(rectangle(-11, -40, 22, 32, 3), "#FFFDF4", {.shade = {2, 1}, .rim = none}) +
                fill(sign::heart().scaled(0.3).moved(0, -28), i ? red : hat))
                   .turned(i * 26);
    // Each coin on the counter is raised by 4 less than its size, so all sink equally into the
    // top. The sparks start near the raised near hand: it is at about {-149, -303} in the room,
    // and they are at {-110, -350}.
    return {.name = "lucky",
            .room = room,
            .counter = counterOf(green, emblem(sign::dice(), red, 56)) + coin(22).moved(-190, counterTop - 18) +
                       coin(16).moved(-152, counterTop - 12) + coin(20).moved(196, counterTop - 16),
            .flicker = glow(0, 0, 220, "#FFF0B0", 0.8),
            .flickerAt = {0, -440},
            .torso = torso(hat, hat,
                           fill(polygon({{-16, 0}, {20, 0}, {16, 104}, {-12, 104}}), red) +
                               fill(polygon({{-14, 0}, {18, 0}, {2, 38}}), cream) +
                               fill(disc(2, 48, 3.4) | disc(2, 63, 3.4), brightGold) +
                               lit(polygon({{2, 11}, {-16, 2}, {-16, 21}}) | polygon({{2, 11}, {20, 2}, {20, 21}}) |
                                       disc(2, 11, 5),
                                   green, thinPart)),
            .head = head,
            .lids = fur,
            .nearArm = forearm({-14, -28}, hat, fur, coin(12).moved(-2, -20)),
            .farArm = forearm({20, -22}, hat, fur, fan),
            .flourish = sparks(brightGold),
            .flourishAt = {-110, -350},
            .swing = 30};
}
}  // namespace

// The list holds the functions themselves, so each keeper is built just before it is added. Their
// names become the figure and page names and must differ.
void drawMerchants(Album& album) {
    for (auto keeper : {fence, brewer, luckyRabbit}) addKeeper(album, keeper());
}

}  // namespace art
