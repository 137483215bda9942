// The keepers who also speak in the story, and so have the heads of their portraits.
#include "../icons/faces.h"
#include "keeper.h"

namespace art {

using namespace town;

namespace {
// The room, the counter and the fire are handed over as separate drawings, and so are torso, head
// and arms. One tan serves torso, lids and both arms, and it has to match the face that
// blacksmith() draws.
Keeper smith() {
    const Ink tan = "#E8AA78";
    // Built around zero, where the hand holds it: the handle runs from 14 below to 56 above, and
    // the head is painted over its upper end.
    const Drawing hammer = beam({1, 14}, {-2, -56}, 8, plank) +
                           lit(rectangle(-24, -68, 44, 27, 5), "#8FA3C8", smallPart) +
                           fill(rectangle(-7, -68, 10, 27), gold);
    // Two arches with the same middle and foot form the hearth. Widths of 290 and 230 leave 30 of
    // brick on either side of the dark opening. The fire is not painted here but given as flicker,
    // placed at (142, -176) inside that opening.
    Drawing room = masonry(backWall(), "#5E5478") + masonry(arch(120, -170, 290, 420), "#B0644E") +
                   fill(arch(120, -170, 230, 386), downwards("#2A1430", "#C8462E")) +
                   glow(130, -290, 230, "#FF9A3A", 0.7) + beam({-240, -620}, {60, -620}, 14);
    // Horseshoes: a ring from which a strip 14 wide is cut, from the centre downwards, so that it
    // opens at the bottom.
    for (double x : {-150., -90., -30.})
        room += lit((hoop(x, -590, 20, 11) - rectangle(x - 7, -590, 14, 30)), "#A8B4D0", thinPart);
    // Anvil, glow and hot bar are placed by separate numbers, and the sparks of flourishAt start
    // at (90, -226), on the bar's upper edge. Whoever moves the anvil has to move the other three
    // with it.
    const Drawing counter =
        masonry(rectangle(-240, -170, 480, 172), "#4A4066") + beam({-240, -170}, {240, -170}, 16, "#7A7098") +
        boards(rectangle(-70, -96, 220, 100, 10), timber) + beam({-70, -50}, {150, -50}, 14, iron) +
        anvil().scaled(1.85, 1.7).moved(40, -90) + glow(70, -218, 80, "#FFB03A") +
        lit(polygon({{-10, -224}, {110, -226}, {134, -218}, {110, -210}, {-10, -210}}), "#FFB03A", thinPart) +
        lit(sign::sword().scaled(3.4).turned(-36).moved(-180, -150), steel, thinPart) +
        barrel().scaled(1.5).moved(-178, 6);
    // Designated initialisers have to keep the order in which Keeper declares its fields.
    return {.name = "smith",
            .room = room,
            .counter = counter,
            .flicker = fire(190),
            .flickerAt = {142, -176},
            .torso = torso("#C9574A", tan,
                           lit(polygon({{-24, 20}, {24, 20}, {36, 104}, {-36, 104}}), leather) +
                               fill(disc(-19, 36, 3.4) | disc(20, 36, 3.4), gold),
                           1.18),
            .head = blacksmith(),
            .lids = tan,
            .nearArm = forearm({-10, -34}, tan, leather, hammer),
            .farArm = forearm({20, 4}, tan, leather),
            .flourish = sparks("#FFC247"),
            .flourishAt = {90, -226},
            .swing = 102};
}

Keeper alchemistAtWork() {
    // The brew's ink colours the liquid, its glow, the flicker, the bottle in the far hand and the
    // sparks, so a change here recolours them together.
    const Ink violet = "#6B47B4", brew = "#8FE88A";
    // The moon and stars follow the window so that they lie on its glass. Books and crystals are
    // placed at the height given to the shelves, about -400, and must move with them.
    Drawing room =
        masonry(backWall(), "#3F3478") + window(disc(0, -590, 140), gold, "#4A5AB0") +
        fill(sign::moon().scaled(1.8).moved(78, -650) | sparkle(-80, -660, 13) | sparkle(-34, -704, 8), cream) +
        shelf(-180, -400, 130) + shelf(180, -400, 130) + books(4, 1).moved(-186, -400) +
        crystals("#B583F5").moved(186, -402);
    const Shape cloth = polygon({{-110, counterTop}, {110, counterTop}, {110, -50}, {0, -10}, {-110, -50}});
    // The pot is an oval cut off flat at -234, and the liquid's flat oval is centred on that very
    // line to form the surface. Bubbles come after it, and the sparks start just above, at -240.
    // The emblem sits on the cloth, so it has to follow the cloth.
    const Drawing counter =
        counterOf(timber, {}) + lit(cloth, violet) + fill(edge(cloth.grown(-8), 3), gold) +
        fill(hoop(0, -104, 54, 50) | sign::flask().scaled(2).moved(0, -106), gold) + glow(0, -220, 100, brew) +
        lit(oval(0, -226, 58, 42) & rectangle(-60, -234, 120, 60), "#D8844A") + fill(oval(0, -234, 56, 10), brew) +
        fill(disc(-14, -250, 7) | disc(16, -262, 5), "#D8FFC0") + books(2, 3).moved(-190, counterTop + 4) +
        bottle(2, "#5FB4F0").moved(204, counterTop + 4);
    return {.name = "alchemist",
            .room = room,
            .counter = counter,
            .flicker = glow(0, 0, 200, brew, 0.4),
            .flickerAt = {0, -300},
            .torso = torso(cream, cream,
                           lit(polygon({{-14, 0}, {18, 0}, {22, 104}, {-18, 104}}), violet, smallPart) +
                               lit(lock(2, 10, -18, 8, 14) | lock(2, 10, 22, 8, 14) | disc(2, 10, 5), gold, thinPart)),
            .head = alchemist() + strands({{-18, -104, -54, -30, 30, 12}}, "#5FA86E", soft),
            .lids = blend(skin, "#DDF6FF", 0.3),
            .nearArm = forearm({-8, -30}, cream, violet, bottle(1, "#F0708A").scaled(0.66).moved(0, -4)),
            .farArm = forearm({20, -24}, cream, violet, bottle(0, brew).scaled(0.66).moved(2, -6)),
            .flourish = sparks(brew),
            .flourishAt = {0, -240},
            .swing = 84};
}

Keeper receptionist() {
    const Ink green = "#2F8A6A";
    Drawing room = plaster(backWall(), "#E8C496") + boards(rectangle(-240, -330, 480, 200), "#A8663E", 48) +
                   beam({-240, -330}, {240, -330}, 14) + beam({-240, -660}, {240, -660}, 20) +
                   boards(rectangle(-214, -590, 428, 220, 8), timber, 54) + bunting({-220, -650}, {220, -650}, 20, 10);
    // Pins up six notices. Odd ones go to the right and even ones to the left; i / 2 % 2 picks the
    // row and i / 4 moves the last two inwards. That gives x of -166 and 166 twice over, then -86
    // and 76, which keeps the middle of the board free. The remainder of 13 scatters the tilts
    // without chance: -6, -1, 4, -4, 1, 6.
    for (int i = 0; i < 6; i++)
        room +=
            (lit(rectangle(-28, 0, 56, 76, 3), i % 3 ? cream : Ink("#F5D8A0"), thinPart) + fill(disc(0, 6, 5), ember) +
             fill(rectangle(-18, 24, 36, 5) | rectangle(-18, 38, 36, 5) | rectangle(-18, 52, 22, 5), "#B8956A"))
                .turned(i * 5 % 13 - 6)
                .moved(i % 2 ? 166 - i / 4 * 90 : -166 + i / 4 * 80, -574 + i / 2 % 2 * 100);
    // Cutting the disc with a box that ends at 0 leaves its upper half, so the bell stands on zero
    // and can be set down at counterTop.
    const Drawing bell = lit((disc(0, 0, 28) & rectangle(-30, -30, 60, 30)) | disc(0, -31, 6), brightGold, smallPart) +
                         beam({-30, 0}, {30, 0}, 8, iron);
    const Drawing ledger =
        lit(rectangle(-96, -14, 170, 18, 4), "#A83A3E", thinPart) +
        lit(smooth({{-90, -10, 1}, {-82, -26, 1}, {-44, -32}, {-10, -22, 1}, {24, -32}, {60, -26, 1}, {68, -10, 1}}),
            cream, thinPart);
    return {
        .name = "guild",
        .room = room,
        .counter = counterOf(plank, emblem(sign::swords(), green, 56)) + ledger.moved(0, counterTop + 2) +
                   bell.moved(184, counterTop) + books(3, 2).moved(-196, counterTop + 4),
        .flicker = lantern().scaled(1.2),
        .flickerAt = {0, -712},
        .torso =
            torso(green, cream,
                  fill(polygon({{-14, 0}, {18, 0}, {2, 44}}), cream) + fill(disc(2, 52, 3) | disc(2, 66, 3), gold) +
                      lit(lock(2, 10, -14, 24, 12) | lock(2, 10, 18, 24, 12) | disc(2, 10, 5), ember, thinPart)),
        .head = clerk() + strands({{-26, -96, -50, -14, 34, 12}, {-36, -94, -58, -44, 24, 8}}, "#A8562E", soft) +
                lit(rectangle(-52, -100, 116, 11, 5).turned(-1), cream, smallPart),
        .nearArm = forearm({28, 0}, cream, skin,
                           lit(lock(2, 4, -22, -46, 16, 6, 0.6) | ribbon({{0, 0}, {8, 15}}, 2.4), "#6FB4F0", thinPart)),
        .farArm = forearm({20, -30}, cream, skin),
        .flourish = sparks(brightGold),
        .flourishAt = {-30, -216},
        .swing = 10};
}
}  // namespace

void drawCraftsfolk(Album& album) {
    // The list holds the functions themselves, and a keeper is built just before it is added. A
    // new keeper needs an entry here and has to be a function without arguments that returns a
    // Keeper.
    for (auto keeper : {smith, alchemistAtWork, receptionist}) addKeeper(album, keeper());
}

}  // namespace art
