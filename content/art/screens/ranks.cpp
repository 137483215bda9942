/*
 * Draws the emblems of the six adventurer ranks, the plates behind level numbers and grades, and
 * the letters and cards of the item ratings. An emblem is stacked from back to front: wings,
 * swords or laurel, then a metal board with a sunk field, then the motif. drawRanks adds a ribbon
 * and a number plate below it. Letters and cards take their colours from the shared `ratings`
 * table, so the parts of one rating match.
 */
#include "props.h"

namespace art {

using namespace prop;

namespace {
Shape escutcheon(double r) {
    // Drawn 100 to either side of zero and scaled, so `r` is half the width. The foot reaches
    // further, to 1.24 * r: for 134 that is about 166.
    return smooth({{-100, -92, 1},
                   {-44, -98},
                   {0, -118, 1},
                   {44, -98},
                   {100, -92, 1},
                   {98, 10},
                   {64, 82},
                   {0, 124, 1},
                   {-64, 82},
                   {-98, 10}})
        .scaled(r / 100);
}

/// A board of metal around a sunk, coloured field.
Drawing field(const Shape& board, const Ink& metal, const Ink& ink) {
    // Leaves a metal rim 20 wide, so the board has to be clearly larger than that.
    const Shape inside = board.grown(-20);
    return lifted(board, metal) + fill(inside, downwards(ink, dark(ink, 0.5))) +
           fill(inside & around(polygon({{0, 0}, {-26, -200}, {26, -200}}), 12), cream, 0.1) +
           fill(inside - inside.moved(5, 7), night, 0.3);
}

Drawing theatreTicket(const Ink& paper) {
    // The discs are taken out of the shape and not painted over it, so what lies behind the ticket
    // shows through the notches.
    return lifted(rectangle(-88, -48, 176, 96, 10) - paired(disc(88, 0, 17)), paper) +
           fill(edge(ticket(-62, -35, 124, 70, 9), 4) | star(0, 1, 26, 12, 5), ember);
}

Drawing lantern() {
    const Shape glass = polygon({{-46, -40}, {46, -40}, {34, 56}, {-34, 56}});
    // The order matters: the gold body is the glass grown by 7 and would hide it if painted later,
    // and the roof and foot come last to cover the ends of the glass.
    return glow(120, lamplight, 0.8) + lit(hoop(0, -84, 18, 11), gold, smallPart) +
           lit(glass.grown(7), gold, smallPart) + fill(glass, downwards("#FFFBE8", "#FFD368")) +
           fill(lock(0, 44, 2, -28, 38, 5, 0.3), "#F9823A") + fill(lock(0, 44, 0, 4, 18, 0, 0.3), "#FFFBE8") +
           lit(polygon({{-64, -40}, {-18, -74}, {18, -74}, {64, -40}}) | rectangle(-48, 56, 96, 16, 6), gold,
               middlePart);
}

Drawing longSword() {
    return lit(polygon({{-17, 130}, {-19, -216}, {0, -262}, {19, -216}, {17, 130}}), steel, {.shade = {17, 0}}) +
           lit(rectangle(-10, 170, 20, 56, 6), leather, smallPart) +
           lit(rectangle(-50, 160, 100, 20, 10) | disc(0, 232, 17), gold, middlePart);
}

Drawing flags(const Ink& cloth) {
    // The right flag alone is drawn; it is mirrored before it is lit, so both flags get their
    // light from the same side.
    const Shape flag =
        smooth({{124, -196, 1}, {180, -186}, {244, -150, 1}, {204, -116, 1}, {226, -56, 1}, {160, -84}, {76, -96, 1}});
    // The poles run in to (20, 20), far behind the board that the emblem paints over them, so
    // their lower ends never show.
    return lifted(paired(flag), cloth) +
           inlay(paired(flag), paired(ribbon({{100, -146}, {160, -138}, {206, -116}}, 16)), cream) +
           lit(paired(ribbon({{126, -204}, {20, 20}}, 12) | disc(130, -212, 14)), gold, smallPart);
}

Drawing playersMask() {
    const Shape face =
        smooth({{-70, -66, 1}, {0, -56}, {70, -66, 1}, {68, 14}, {36, 68}, {0, 82}, {-36, 68}, {-68, 14}});
    return lifted(face, cream, broad) +
           fill(paired(ribbon({{16, -8}, {30, -22}, {46, -10}}, 10)) |
                    smooth({{-34, 24, 1}, {0, 32}, {34, 24, 1}, {18, 52}, {-18, 52}}),
                "#3A1638") +
           fill(paired(oval(46, 12, 10, 7)), "#F58A6B", 0.7);
}

Drawing fourKingdoms() {
    Drawing all;
    const std::pair<Ink, Shape> kingdoms[] = {
        {"#E9903E", sign::sun()}, {"#EE6E9C", sign::heart()}, {"#5FA356", sign::leaf()}, {"#4A3A92", sign::moon()}};
    // Two by two: sun and heart above, leaf and moon below. The twinkle at (0, -2) sits halfway
    // between the rows at -48 and 44.
    for (int i = 0; i < 4; i++)
        all += medal(kingdoms[i].first, kingdoms[i].second, 22).scaled(2).moved(i % 2 ? 46 : -46, i < 2 ? -48 : 44);
    return all + twinkles({{0, -2, 30}});
}

Drawing settingSun() {
    const Shape sky = disc(0, 0, 118);
    // Cuts a hill to the round sky before lighting it, so the rim also follows the disc where the
    // hill meets it.
    auto hill = [&](const Shape& shape, const Ink& ink) {
        return lit(shape & sky, ink, {.shade = none, .rim = {0, 4}});
    };
    return fill(sky, downwards({{0, "#4A5F9E"}, {0.4, "#E8808A"}, {0.7, "#FFC98A"}})) +
           fill(disc(0, 34, 84) & sky, lamplight, 0.4) + fill(disc(0, 34, 58), "#FFF8DC") +
           hill(oval(-70, 110, 130, 66), "#E9803E") + hill(oval(70, 124, 140, 66), "#A8384A") +
           twinkles({{0, -68, 36}, {-62, -46, 11}, {62, -46, 11}});
}

/// Each five ranks share an emblem, which follows their names: ticket taker, lamplighter, knight, leading role, the
/// four kingdoms, the golden hour.
Drawing emblem(int step) {
    switch (step) {
        case 1:
            return field(star(0, 0, 166, 146, 18).cleaned(7), bronze, "#A8604A") +
                   theatreTicket("#F2B183").turned(14).moved(6, -22) +
                   theatreTicket("#FFE9B8").turned(-14).moved(-2, 10);
        case 2: return laurel(168, "#8FB08A") + field(disc(0, 0, 146), silver, "#4A5F9E") + lantern();
        case 3:
            // The swords are turned about zero and cross there, behind the board; just their ends
            // stand out around it.
            return longSword().turned(42) + longSword().turned(-42) + field(escutcheon(134), silver, "#3FA070") +
                   lifted(sign::shield().scaled(4.2), cream) + lit(sparkle(0, -4, 50, 0.22), "#3FA070", smallPart);
        case 4:
            return flags("#4FA9EE") + laurel(172, gold) + field(escutcheon(134), gold, "#3F7FC4") +
                   playersMask().moved(0, -6);
        case 5:
            // The crown comes before the board, which hides its foot, so that it seems to rise
            // from behind.
            return wings("#F4ECFF", "#A67CF0") + crown(brightGold).scaled(1.1).moved(0, -138) +
                   field(star(0, 0, 160, 160, 4, -67.5), gold, "#8A63DE") + fourKingdoms();
        // Step 6, and any number outside 1 to 5.
        default:
            return lit(star(0, 0, 220, 150, 16), "#F9A233", middlePart) + wings("#FFF6DC", "#F9B23E").scaled(1.08) +
                   crown(brightGold).scaled(1.25).moved(0, -134) + lifted(star(0, 0, 152, 138, 24), brightGold) +
                   settingSun() + fill(hoop(0, 0, 122, 116), "#B5541B") +
                   twinkles({{-190, -170, 22}, {200, -160, 16}, {226, 110, 14}});
    }
}

/// What a rank's number stands on.
Drawing numberFrame(const Shape& board, const Ink& metal, const Ink& ink) {
    return lifted(board, metal, smallPart) + fill(board.grown(-7), downwards(dark(ink, 0.55), dark(ink, 0.2)));
}

Shape letter(char which) {
    // One width for the main strokes keeps the letters equally heavy. The points are the middle
    // line, so the ink reaches 17 further on either side.
    auto stroke = [](const std::vector<Point>& points) { return ribbon(points, 34); };
    switch (which) {
        case 'D':
            // The stem is a stroke of its own with sharp ends; drawn in one line with the bowl,
            // its corners would be rounded.
            return stroke({{-42, -62, 1}, {-42, 62, 1}}) |
                   stroke({{-42, -62}, {4, -60}, {42, -34}, {50, 0}, {42, 34}, {4, 60}, {-42, 62}});
        case 'C': return stroke({{44, -46}, {6, -64}, {-34, -46}, {-48, 0}, {-34, 46}, {6, 64}, {44, 46}});
        case 'B':
            return stroke({{-40, -62, 1}, {-40, 62, 1}}) |
                   stroke({{-40, -62}, {10, -61}, {34, -36}, {10, -6}, {-40, -4}}) |
                   stroke({{-40, -4}, {16, -2}, {44, 30}, {16, 61}, {-40, 62}});
        // The leg starts at x = 2 and is mirrored, so the two legs overlap at the top and close
        // without a gap.
        case 'A': return paired(stroke({{2, -62}, {52, 62}})) | ribbon({{-32, 30}, {32, 30}}, 28);
        // S, and any letter not named above.
        default:
            return stroke(
                {{38, -52}, {0, -64}, {-36, -46}, {-30, -14}, {0, -1}, {32, 14}, {38, 46}, {0, 64}, {-40, 50}});
    }
}

Drawing ratingLetter(const Rating& rating) {
    const Shape face = letter(*rating.letter);
    // From the back: a dark outline 11 wide that is thicker towards the lower right, the side of
    // the letter moved by (2, 6), the face, and a pale line along its upper left.
    return fill(face.grown(11) | face.grown(11).moved(3, 8), dark(rating.deep, 0.65)) +
           fill(face.moved(2, 6), rating.deep) + fill(face, downwards(bright(rating.light, 0.6), rating.light)) +
           fill(face - face.moved(3, 4), "#FFFBE8") +
           (*rating.letter == 'S' ? twinkles({{58, -64, 26}, {-62, 22, 15}}, "#FFFFFF") : Drawing{});
}

/// A card without its frame. The middle is pale, so that an item of the card's own colour stays visible.
Drawing cardBack(const Rating& rating) {
    Drawing back = fill(rectangle(-84, -84, 168, 168, 24), downwards(dark(rating.deep, 0.25), dark(rating.deep, 0.7))) +
                   glow(82, bright(rating.light, 0.65), 0.75);
    // Only an S gets rays. They end at 84, half the card's width, and so stay inside it.
    return *rating.letter == 'S' ? back + sunburst(84, 12, lamplight, 0.7) : back;
}

Drawing cardFrame(const Rating& rating) {
    // The same rectangle as in cardBack, but only its edge, so the frame can lie over a card and
    // its item. Change both together, or they no longer fit.
    return fill(edge(rectangle(-84, -84, 168, 168, 24), 7),
                gradient({{0, bright(rating.light, 0.55)}, {0.3, rating.light}, {1, rating.deep}}, 0, 0, 0.5, 1));
}
}  // namespace

/// The adventurer's ranks and the items' ratings.
void drawRanks(Album& album) {
    // One ribbon for each rank, read at `step - 1`.
    const Ink ribbons[] = {"#B9704A", "#5C6FA8", "#2F8A64", "#2F73B8", "#7A4FC8", velvet};
    for (int step = 1; step <= 6; step++)
        add(album, "ranks", "rank-" + std::to_string(step),
            emblem(step) + (streamer(220, 62, ribbons[step - 1]) + numberFrame(disc(0, 0, 40),
                                                                               step > 3   ? gold
                                                                               : step > 1 ? silver
                                                                                          : bronze,
                                                                               "#2A3B78")
                                                                       .scaled(1.35))
                               .moved(0, 170),
            560, 520);

    add(album, "ui", "ui_level_low", numberFrame(star(0, 0, 42, 38, 12).cleaned(3), bronze, "#7A4636"), 96, 96);
    // The shield reaches further down than up, from about -44 to 46. Moved by 1 it still fits the
    // 48 on either side of zero.
    add(album, "ui", "ui_level", numberFrame(escutcheon(37).moved(0, 1), silver, "#2F73B8"), 96, 96);
    add(album, "ui", "ui_level_top",
        lit(star(0, 0, 47, 35, 12), "#F9A233", smallPart) + numberFrame(disc(0, 0, 37), brightGold, velvet) +
            crown(brightGold).scaled(0.24).moved(0, -26),
        96, 96);

    // What the letter of a boss fight's grade stands on.
    add(album, "ratings", "ui_grade", laurel(118, "#8FB08A") + field(disc(0, 0, 104), silver, "#4A5F9E"), 320, 320);
    // The rays are wider than the laurel, 160 against 122, so they show around it and fill the
    // picture's 320.
    add(album, "ratings", "ui_grade_S",
        sunburst(160, 16, lamplight, 0.8) + laurel(122, gold) + crown(brightGold).scaled(0.62).moved(0, -102) +
            field(star(0, 0, 114, 102, 20).cleaned(5), brightGold, velvet),
        320, 320);

    // The position in `ratings` names the card's back, while the letter names the other two
    // pictures. Reordering the table would thus give the numbered backs other colours.
    for (int grade = 0; grade < 5; grade++) {
        const Rating& rating = ratings[grade];
        // rating.letter is a plain character pointer, so the prefix has to be a std::string before
        // the two can be joined.
        add(album, "ratings", std::string("ui_") + rating.letter, ratingLetter(rating), 180, 200, 1.5);
        add(album, "ratings", "item_tier_back" + std::to_string(grade), cardBack(rating), 168, 168);
        add(album, "ratings", std::string("icon_grade_") + rating.letter, cardFrame(rating), 168, 168);
    }
}

}  // namespace art
