/*
 * Draws the icon families that share a shape: tickets, potions, boxes, stones, effects and buffs.
 * A drawing function fixes the shape of a family, and a table gives the name, ink and mark of each
 * sort. addKind runs the function over the rows and hands the finished list to the album. The
 * buffs at the end fill their list by hand, because their drawing also depends on a flag that a
 * Sort row is not given here. Rows do not depend on one another, so a new sort is one more row.
 */
#include "kinds.h"

namespace art {

namespace {
// Some of these inks serve more than one table: mint tints a ticket, a box and two helpful
// effects, so changing it recolours them all. The stones spell their inks out, so stone-5 keeps
// its colour even if mint, now the same value, changes.
const Ink sky = "#3F8FD8", wine = "#B23A5A", moss = "#4E9A5C", violet = "#8A63DE", mint = "#2FA99A", rose = "#E8688E",
          clay = "#C9713F", slate = "#6C7FA8", amber = "#F0A030";

// Calls draw once for each row, in table order, and gives the same sharp to every icon of the
// call. An empty table reaches addIcons as an empty list.
template <class F> void addKind(Album& album, const std::vector<Sort>& sorts, F draw, double sharp = 1) {
    std::vector<Icon> icons;
    for (auto& sort : sorts) icons.push_back({sort.name, draw(sort), sharp});
    addIcons(album, icons);
}

Drawing entry(const Sort& sort) {
    // The two discs are centred on the left and right edges, so half of each bites into the paper
    // and makes the notches of a ticket.
    Shape paper = rectangle(-43, -26, 86, 52, 7) - (disc(-43, 0, 9) | disc(43, 0, 9));
    Shape stub;
    // Dashes 5.4 high start every 9 units, at -21, -12, -3, 6 and 15. The gaps of 3.6 between them
    // make the line look perforated.
    for (int i = 0; i < 5; i++) stub |= rectangle(23, -21 + i * 9, 3, 5.4, 1);
    // The mark moves by -8 because the inked panel runs from -33 to 17 and has its middle there.
    // The turn is applied to the whole sum, so paper, panel, dashes and mark tilt together.
    return (lit(paper, bright(sort.ink, 0.7), {.shade = {4, 6}}) + fill(rectangle(-33, -20, 50, 40, 4), sort.ink) +
            fill(stub, sort.ink) + fill(sort.mark.moved(-8, 0), cream))
        .turned(-12);
}

Drawing brew(const Sort& sort) {
    // Scaling comes before moving, so the mark lands exactly 16 below the middle; the other way
    // round the offset would shrink too.
    return flask(sort.ink) + fill(sort.mark.scaled(0.86).moved(0, 16), bright(sort.ink, 0.8));
}

Drawing box(const Sort& sort) { return chest(sort.ink) + medal(dark(sort.ink, 0.35), sort.mark, 21).moved(0, 4); }

Drawing stone(const Sort& sort) {
    Shape mark = sort.mark.scaled(0.98).moved(-1, 0);
    // The mark is painted twice: a dark copy shifted by 1.6 and 2, then the light one over it,
    // which leaves a thin shadow to the lower right.
    return crystal(sort.ink) + fill(mark.moved(1.6, 2), dark(sort.ink, 0.6)) + fill(mark, "#FFFDF2");
}

/// What befell somebody: harm has corners, help is round.
Drawing harm(const Sort& sort) {
    // Shrinking by 5 and growing back by 5 returns the straight sides to their place, so only the
    // corners can change.
    Shape board = polygon({{-21, -38}, {21, -38}, {42, 0}, {21, 38}, {-21, 38}, {-42, 0}}).grown(-5).grown(5);
    return lit(board, sort.ink, middlePart) + fill(board.grown(-5), dark(sort.ink, 0.42)) +
           fill(sort.mark.scaled(1.45), bright(sort.ink, 0.93));
}
Drawing help(const Sort& sort) {
    return lit(disc(0, 0, 41), sort.ink, middlePart) + fill(disc(0, 0, 35.5), dark(sort.ink, 0.42)) +
           fill(sort.mark.scaled(1.5), bright(sort.ink, 0.93));
}
}  // namespace

/// Kinds that come in many sorts: one shape, and a row for each.
void drawSortIcons(Album& album) {
    using namespace sign;
    // Six goods, from equipment to scroll, appear both here and among the boxes under the same
    // mark. Change a mark in both tables, or the ticket and the box of one good no longer match.
    addKind(album,
            {{"ticket-equipment", "#C24A3E", sword()},
             {"ticket-fairy", mint, wing()},
             {"ticket-caravan", clay, wheel()},
             {"ticket-stone", violet, gem()},
             {"ticket-essence", rose, flower()},
             {"ticket-scroll", amber, sign::scroll()},
             {"ticket-monster", "#5A3A6E", skull()},
             {"ticket-labyrinth", slate, maze()},
             {"ticket-potion", moss, sign::flask()},
             {"ticket-roulette", sky, dice()},
             {"ticket-slot", wine, sevens()}},
            entry);
    addKind(album,
            {{"potion-red", "#E8433E", apple()},
             {"potion-blue", "#3F8FE0", moon()},
             {"potion-green", "#57A845", leaf()},
             {"potion-amber", "#F08A2C", sun()},
             {"potion-pink", "#F58AB8", spiral()},
             {"potion-black", "#3E3560", feather()},
             {"potion-white", "#B8CCEA", snow()},
             {"potion-gold", "#F2BE2E", hourglass()}},
            brew);
    addKind(album,
            {{"box-equipment", "#9A5636", sword()},
             {"box-accessory", "#B0406A", sign::ring()},
             {"box-fairy", mint, wing()},
             {"box-caravan", "#C78A3A", wheel()},
             {"box-stone", "#6B4BBE", gem()},
             {"box-reinforcement", "#3F78B8", up()},
             {"box-essence", "#E07AA0", flower()},
             {"box-scroll", "#5F7A4A", sign::scroll()},
             {"box-gold", "#E09A22", coins()}},
            box);
    addKind(album,
            {{"stone-1", "#E0604A", fist()},
             {"stone-2", "#4F86D8", sword()},
             {"stone-3", "#D85A98", sign::ring()},
             {"stone-4", "#C99A34", coins()},
             {"stone-5", "#2FA99A", wing()},
             {"stone-6", "#62B84E", leaf()},
             {"stone-7", "#8A63DE", book()},
             {"stone-8", "#E8506E", heart()},
             {"stone-9", "#7A8CB8", mask()},
             {"stone-10", "#35A6D0", swords()},
             {"stone-11", "#5E4AA8", cards()},
             {"stone-12", "#E08A3A", people()},
             {"stone-13", "#F0B83A", sun()},
             {"stone-14", "#F0703A", burst()},
             {"stone-15", "#9A78D8", hourglass()}},
            stone);

    // Passed as sharp for both effect tables, harm and help, in place of the default 1.
    constexpr double badge = 0.75;  // they are shown small, many in a row
    // These inks group the harmful effects, so one change recolours a whole group. Rows with an
    // ink of their own stand outside the groups.
    const Ink pain = "#E8503E", spell = "#9A63DE", decay = "#B07A3E", cold = "#4FA6E0";
    // Names can be close: effect-weak, effect-weakness and effect-weakening are three separate
    // rows with different marks. The table a row stands in decides its board, so moving a row to
    // the next table turns its hexagon into a disc.
    addKind(album,
            {{"effect-restraint", spell, chain()},
             {"effect-steal", decay, hand()},
             {"effect-silence", spell, mute()},
             {"effect-bleed", pain, drop()},
             {"effect-concussion", pain, spiral()},
             {"effect-overdose", pain, apple()},
             {"effect-stun", "#F0B83A", sign::star()},
             {"effect-stone", "#8C93A8", stones()},
             {"effect-fear", "#5F55B0", ghost()},
             {"effect-sleep", cold, sign::sleep()},
             {"effect-weakening", decay, down()},
             {"effect-curse", "#7A3A9A", skull()},
             {"effect-hangover", "#8AA03E", sign::cup()},
             {"effect-ambush", pain, claw()},
             {"effect-weakness", cold, target()},
             {"effect-stiffness", "#8C93A8", bolt()},
             {"effect-lethargy", decay, shutEye()},
             {"effect-slow", cold, hourglass()},
             {"effect-taunt", pain, speech()},
             {"effect-ambition", "#F0803A", horn()},
             {"effect-weak", pain, crack()},
             {"effect-frostbite", cold, snow()},
             {"effect-blind", "#5F55B0", eye() - ribbon({{-16, -15}, {16, 15}}, 4)},
             {"effect-blinkers", spell, mask()},
             {"effect-armor-break", decay, brokenShield()},
             {"effect-weapon-break", pain, brokenSword()},
             {"effect-charm", "#F0709E", kiss()}},
            harm, badge);
    addKind(album,
            {{"effect-overcome", moss, plus()},
             {"effect-reflect", sky, arrows()},
             {"effect-defense", sky, shield()},
             {"effect-hit", amber, target()},
             {"effect-haste", mint, boot()},
             {"effect-runaway", "#E8643A", flame()},
             {"effect-foresight", violet, eye()},
             {"effect-evasion", mint, footprints()},
             {"effect-stigma", violet, hoop(0, 0, 18, 14.6) | sparkle(0, 0, 12, 0.3)},
             {"effect-smite", "#E8643A", fist()},
             {"effect-critical", amber, burst()}},
            help, badge);

    // The rows below are filled by position and unpacked by position, so the order of these fields
    // must match both. A row that leaves out better counts as an improvement; the debuffs pass
    // false.
    struct Change {
        const char* name;
        Ink ink;
        Shape mark;
        bool better = true;
    };
    std::vector<Icon> changes;
    // Damage, health and their debuffs reuse one mark, so ink and arrow tell them apart. Only the
    // figure is shifted, by -5 and -4; the raised or lowered sign is added afterwards and keeps
    // its own place.
    for (auto& [name, ink, mark, better] :
         {Change{"buff_damage", "#F0803A", sword()}, Change{"buff_health", "#F0607E", heart()},
          Change{"buff_armor", "#5FA5E0", shield()}, Change{"buff_critical", "#F0BE3E", bolt()},
          Change{"buff_dodge", "#4FC0AE", boot()}, Change{"debuff_damage", "#9C6A5A", sword(), false},
          Change{"debuff_health", "#A0607E", heart(), false}, Change{"debuff_speed", "#6A7C9E", boot(), false}})
        changes.push_back({name, figureOf(mark, ink, 2).moved(-5, -4) + (better ? raised() : lowered()), 1});
    addIcons(album, changes);
}

}  // namespace art
