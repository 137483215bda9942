/*
 * Draws the podium, the medals and the row bars of the ranking screen. `places` holds the metal,
 * the cloth and the podium step for ranks 1 to 3, and medals and steps both read it at `place -
 * 1`, so a change there shows in both. The bars are separate: one rounded plate in several
 * colours, with slanted ends that keep their form when a row is stretched.
 */
#include "props.h"

namespace art {

using namespace prop;

namespace {
struct Place {
    Ink metal, cloth;
    double x, height;  ///< of its step on the podium
};
const Place places[] = {{brightGold, velvet, 0, 220}, {silver, "#2F73B8", -280, 164}, {"#E8A470", "#2F8A64", 280, 124}};

Shape numeral(int place) {
    if (place == 1) return ribbon({{-11, -12}, {2, -22, 1}, {2, 22}}, 11);
    if (place == 2) return ribbon({{-13, -13}, {0, -22}, {13, -11}, {4, 5}, {-13, 22, 1}, {15, 22}}, 10);
    // Two strokes that meet at (-2, -1), which gives the 3 its sharp notch; one smooth line would
    // round it off. Any other number would land here too, so `place` has to stay within 1 to 3.
    return ribbon({{-12, -17}, {1, -22}, {12, -12}, {-2, -1}}, 10) |
           ribbon({{-2, -1}, {14, 9}, {2, 22}, {-13, 17}}, 10);
}

Drawing coin(int place) {
    const Ink metal = places[place - 1].metal;
    return lifted(star(0, 0, 46, 42, 16), metal, smallPart) + fill(disc(0, 0, 35), dark(metal, 0.3)) +
           fill(disc(1, 1.5, 33), bright(metal, 0.3)) + fill(numeral(place), dark(metal, 0.78));
}

Drawing medalOf(int place) {
    const Shape tails = paired(polygon({{2, 10}, {32, 4}, {44, 62}, {26, 54}, {14, 68}}));
    return (lit(tails, places[place - 1].cloth, smallPart) + coin(place)).moved(0, -10);
}

/// Its foot is on zero.
Drawing podium() {
    Drawing all = fill(oval(10, 4, 470, 30), night, 0.35);
    // The first place comes last: the tops are 288 wide but stand 280 apart, so they overlap by 8,
    // and the highest step should lie in front.
    for (int place : {3, 2, 1}) {
        auto& [metal, cloth, x, height] = places[place - 1];
        const Shape top = oval(0, -height, 144, 24),
                    drum = rectangle(-138, -height, 276, height - 12) | oval(0, -12, 138, 24);
        Shape swags;
        // The outer swags hang 4 * 3.4 = 13.6 higher than the middle one, as the round front of
        // the step bends away.
        for (int i = -2; i <= 2; i++) swags |= oval(i * 56, 18 - height - i * i * 3.4, 32, 30);
        const Light round{.shade = {30, 0}, .rim = {4, 0}};
        // The drum minus itself moved up by 14 leaves a strip of metal along its foot.
        Drawing step = lit(drum, "#3D529B", round) + inlay(drum, drum - drum.moved(0, -14), metal, round) +
                       inlay(drum, swags.moved(0, 6), metal, round) + inlay(drum, swags, cloth, round) +
                       lit(top | top.moved(0, 10), metal, {.shade = {0, 9}}) +
                       fill(top.grown(-7), downwards(bright(metal, 0.2), bright(metal, 0.7)));
        if (place == 1) step += laurel(62, gold).moved(0, -88);
        all += (step + coin(place).scaled(place == 1 ? 1.1 : 0.86).moved(0, -height * 0.5 + 24)).moved(x, 0);
    }
    return all;
}

void addBar(Album& album, const std::string& name, const Ink& line, const Paint& paint, const Drawing& ornament = {}) {
    const Shape bar = rectangle(0, 0, 480, 96, 22);
    album.add("rankings", {.name = "ui/" + name,
                           .drawing = fill(bar, line) + fill(bar.grown(-3), paint) + ornament,
                           .frame = Box::sized(0, 0, 480, 96),
                           .cut = {150, 26, 260, 26}});
}

/// The two ends of a bar, behind the place and the score.
Drawing ends(const Ink& ink) {
    // The bar without its border of 3, hence the corner of 22 - 3 = 19. The ends are cut to it and
    // leave the line free.
    const Shape inside = rectangle(3, 3, 474, 90, 19);
    return fill(inside & (polygon({{0, 0}, {124, 0}, {100, 96}, {0, 96}}) |
                          polygon({{254, 0}, {480, 0}, {480, 96}, {230, 96}})),
                ink) +
           fill(inside & polygon({{132, 0}, {142, 0}, {118, 96}, {108, 96}}), ink, 0.55);
}
}  // namespace

/// The podium, and the rows of the board. The first place writes its rank and score in white, so its ends are dark.
void drawRankings(Album& album) {
    add(album, "rankings", "podium", podium().moved(0, 110), 960, 300);
    for (int place = 1; place <= 3; place++)
        add(album, "rankings", "place-" + std::to_string(place), medalOf(place), 112, 128);
    add(album, "rankings", "place-crown", crown(brightGold).moved(0, 46), 160, 112);
    addBar(album, "ui_rankbar_1", "#FFF0BE", downwards("#FFE28A", "#F9B23E"), ends("#B8343E"));
    addBar(album, "ui_rankbar_2", "#FFFFFF", downwards("#F0F5FC", "#BCCBE6"), ends("#A4B8DE"));
    addBar(album, "ui_rankbar_3", "#FFE0C0", downwards("#F8CCA4", "#E8A470"), ends("#DB935C"));
    addBar(album, "ui_rankbar_my", "#8FEBCB", downwards("#23857E", "#1A626C"), ends("#155260"));
    addBar(album, "ui_line_02", "#3B4D8E", downwards("#2A3B78", "#22316A"), ends("#1B2858"));
}

}  // namespace art
