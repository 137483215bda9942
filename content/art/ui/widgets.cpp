/*
 * Draws the small parts of the interface, from item cards and gauges to speech bubbles and plain
 * light, and adds them to the album by name. The helpers above drawWidgets turn colours and sizes
 * into drawings and keep no state; drawSpeech also adds its own two frames. The four numbers that
 * may follow a drawing are the borders, left, top, right and bottom, that stay as they are when a
 * frame is stretched, so they have to be wide enough for the round corners.
 */
#include "frame.h"

namespace art {

namespace {
/// An item card's frame tells the rating by its colour and by its corner, S also by its rays. Its middle is
/// dark: most icons are light, and gear has the colour of its rating.
Drawing card(const Rating& rating) {
    Shape paper = rectangle(0, 0, 168, 168, 24);
    Drawing card =
        shadowOf(paper, 3, 7, 0.34) +
        fill(paper, gradient({{0, blend(rating.light, "#FFF6DC", 0.55)}, {0.3, rating.light}, {1, rating.deep}}, 0, 0,
                             0.5, 1)) +
        fill(rectangle(7, 7, 154, 154, 18),
             downwards(blend(rating.deep, "#141D48", 0.5), blend(rating.deep, "#0E1638", 0.8))) +
        fill(disc(84, 88, 74), outwards({{0, rating.light, 0.42}, {0.6, rating.light, 0.22}, {1, rating.light, 0}}));
    // The first character alone decides. Each of the twelve wedges is about 13.6 degrees wide and
    // is turned while its tip is still at the origin, then moved to the centre of the glow; the
    // other way round it would swing about the card's corner.
    if (*rating.letter == 'S')
        for (int i = 0; i < 12; i++)
            card += fill(polygon({{0, 0}, {72, -8.6}, {72, 8.6}}).turned(i * 30).moved(84, 88), "#FFB85C", 0.12);
    return card +
           fill(rectangle(0, 0, 44, 46, {24, 0, 20, 0}), downwards(blend(rating.light, "#FFF6DC", 0.3), rating.light));
}

/// Fills a gauge; it is white where the light falls on it.
Drawing gaugeFill(const Ink& top, const Ink& foot) {
    // The round ends take 11 and those of the gleam are over by 8.2, so both lie within the border
    // of 12 and keep their form when the gauge is stretched.
    return fill(rectangle(0, 0, 44, 22, 11), downwards(top, foot)) +
           fill(rectangle(6, 2.5, 32, 4.4, 2.2), "#FFFFFF", 0.55);
}

// The disc is 2 * radius wide, the size its frame has to name: 50 for 25, 54 for 27. The shadow
// reaches 5 further down.
Drawing knob(const Ink& ink, double radius) {
    return fill(disc(radius + 2, radius + 5, radius), night, 0.35) + lit(disc(radius, radius, radius), ink, middlePart);
}

Drawing toggle(const Ink& groove, const Ink& top, const Ink& foot) {
    return fill(rectangle(0, 0, 108, 56, 28), groove) + fill(rectangle(3, 4, 102, 49, 25), downwards(top, foot));
}

/// The red button that calls the boss.
Drawing bossButton(double down, double dim) {
    Ink foot = "#7C1B32";
    // At rest the cap runs from 7 to 215, and the dark foot shows for 7 beneath it, down to 222.
    // With down at 5 the cap runs from 13.25 to 218.75 and the foot shows for 3.25 above and
    // below, so the button looks sunk. A higher dim brings the cap's colours nearer to the foot's.
    return fill(disc(120, 126, 116), "#1A0A22", 0.4) + fill(disc(116, 116, 116), downwards("#FFF0BE", "#C07A2A")) +
           fill(disc(116, 116, 106), foot) +
           fill(disc(116, 111 + down, 104 - down / 4),
                downwards(blend("#FF9A62", foot, dim), blend("#D5343A", foot, dim))) +
           fill(hoop(116, 111 + down, 95, 92.6), "#FFD9A0", 0.7);
}

/// One kill of the ten: a small sun, or its empty place.
Drawing pip(bool on) {
    Drawing hole = fill(disc(18, 18, 18), well);
    if (!on) return hole + fill(disc(18, 18, 12), "#2A3B78");
    return hole + fill(disc(18, 18, 15), "#E88A2C") + fill(disc(17, 16.6, 13.4), brightGold) +
           fill(sparkle(18, 18, 12, 0.26), "#FFFBE8");
}

/// What somebody says, and the tail that points at him.
struct SpeechInk {
    const char* name;
    Ink top, foot, line;
};
const SpeechInk speeches[] = {{"speech", "#FFFDF4", "#FFEED2", "#D9B58C"},
                              {"speech-dark", "#33458A", "#1B2858", "#8FA5E6"},
                              {"speech-special", "#FF9A4C", "#C93446", "#FFE9AE"}};
void drawSpeech(Album& album, const SpeechInk& ink) {
    Shape paper = rectangle(0, 0, 96, 84, 30);
    addFrame(album, {ink.name, 96, 84,
                     shadowOf(paper, 3, 7, 0.3) + fill(paper, ink.line) +
                         fill(rectangle(3, 3, 90, 78, 27), downwards(ink.top, ink.foot)),
                     36, 36, 36, 36});
    // The tail has the colour in which the bubble's gradient ends and no line of its own, so it
    // seems to grow out of the lower edge.
    Shape tail = smooth({{0, 0, 1}, {44, 0, 1}, {30, 16}, {12, 36, 1}, {14, 16}});
    addFrame(album, {std::string(ink.name) + "-tail", 44, 36, fill(tail, ink.foot)});
}

/// Whom to choose: one of the six companions.
Drawing face(bool chosen, const Ink& top, const Ink& foot) {
    Drawing drawing = shadowOf(rectangle(0, 0, 134, 134, 36), 3, 8, 0.32);
    // The golden ring goes 5 beyond the box of 134 on each side and shows for 8 instead of 3. The
    // frame's size stays the same, so both states line up.
    if (chosen) drawing += fill(rectangle(-5, -5, 144, 144, 40), downwards("#FFF0BE", "#D08A30"));
    else drawing += fill(rectangle(0, 0, 134, 134, 36), downwards("#6C82C6", "#131B40"));
    return drawing + fill(rectangle(3, 3, 128, 128, 33), downwards(top, foot));
}

/// The hub's portrait stands in an arch; what is inside is drawn below it.
Drawing arch(double w, double h) {
    // The upper radii shrink along with the inset, which keeps the bands concentric: at a width of
    // 508 they are 254 outside and 238 at the opening.
    auto gate = [&](double in, double foot) {
        return rectangle(in, in, w - in * 2, h - in * 2, {w / 2 - in, w / 2 - in, foot, foot});
    };
    Shape opening = gate(16, 16);
    // The opening is cut from the shadow too, or it would darken the portrait drawn below.
    return fill(gate(0, 26).moved(4, 12) - opening, night, 0.4) +
           fill(gate(0, 26) - opening, downwards({{0, "#FFE9AE"}, {0.5, lineGold}, {1, "#8A5A2C"}})) +
           fill(gate(5, 22) - opening, "#1B2858");
}
}  // namespace

void drawWidgets(Album& album) {
    for (auto& rating : ratings) addFrame(album, {std::string("card-") + rating.letter, 168, 168, card(rating)});
    // A card's level badge, to be tinted, and the mark of a coat that has an illustration: a small framed picture.
    addFrame(album, {"card-level", 40, 34, fill(rectangle(0, 0, 40, 34, {0, 14, 0, 18}), "#FFFFFF"), 19, 0, 15, 0});
    addFrame(album, {"card-illustration", 44, 48,
                     fill(rectangle(0, 0, 44, 48, 7), downwards("#FFF0BE", "#C07A2A")) +
                         fill(rectangle(4, 4, 36, 40, 4), downwards("#3B5590", "#F2B183")) +
                         fill(disc(22, 19, 8) | (disc(22, 44, 15) & rectangle(4, 4, 36, 40, 4)), "#6A2740")});
    // An empty place for an item.
    Drawing dashes = fill(rectangle(0, 0, 132, 132, 20), "#111A3E");
    Shape seam = edge(rectangle(8, 8, 116, 116, 14), 3);
    // Six tiles, 10 wide and 18 apart, are laid across the upper seam with the slot's centre as
    // origin, then turned by quarters and moved to the middle; where they meet the seam, 24 dashes
    // remain.
    for (int side = 0; side < 4; side++)
        for (int i = 0; i < 6; i++)
            dashes +=
                fill(seam & rectangle(-49 + i * 18, -62, 10, 12).turned(side * 90).moved(66, 66), "#B4C0E4", 0.45);
    addFrame(album, {"slot", 132, 132, dashes});

    addFrame(album,
             {"gauge", 50, 30,
              fill(rectangle(0, 0, 50, 30, 15), well) + fill(edge(rectangle(0, 0, 50, 30, 15), 1.5), lampBlue, 0.3), 16,
              0, 16, 0});
    // The first entry spells out its Inks and so sets the type of the tuple; the plain strings
    // after it become Inks through that.
    for (auto& [name, top, foot] : {std::tuple{"amber", Ink(brightGold), Ink("#F08A2C")},
                                    {"red", "#FF8A6B", "#D92F3F"},
                                    {"green", "#9DF0C0", "#2FA88F"},
                                    {"blue", "#9BD3FF", "#2F73B8"},
                                    {"white", "#FFFFFF", "#C9C4D8"}})  // to be tinted
        addFrame(album, {std::string("gauge-") + name, 44, 22, gaugeFill(top, foot), 12, 0, 12, 0});
    addFrame(album, {"gauge-lag", 44, 22, fill(rectangle(0, 0, 44, 22, 11), "#FFE9C4"), 12, 0, 12, 0});

    addFrame(album, {"toggle", 108, 56, toggle(well, "#2A3768", "#3A4A86")});
    // A name with a colon has the same size as the name before the colon, so one can stand in for
    // the other without a shift.
    addFrame(album, {"toggle:on", 108, 56, toggle("#0E4450", "#23857E", "#35B79E")});
    addFrame(album, {"toggle-knob", 50, 50, knob("#B4C0E4", 25)});
    addFrame(album, {"toggle-knob:on", 50, 50, knob(cream, 25)});
    addFrame(album, {"slider", 30, 18, fill(rectangle(0, 0, 30, 18, 9), well), 10, 0, 10, 0});
    addFrame(album,
             {"slider-fill", 24, 12, fill(rectangle(0, 0, 24, 12, 6), downwards(brightGold, "#F08A2C")), 7, 0, 7, 0});
    addFrame(album, {"slider-knob", 54, 54, knob(cream, 27) + fill(sparkle(27, 27, 13, 0.24), "#E3A23C")});

    for (auto& ink : speeches) drawSpeech(album, ink);
    addFrame(album, {"notice", 30, 30,
                     fill(disc(15, 15, 15), cream) + lit(disc(15, 15, 11.5), alert, {.shade = {2, 3}, .rim = none})});
    addFrame(album, {"check", 40, 40,
                     fill(disc(20, 20, 20), cream) + fill(disc(20, 20, 16), "#2FA88F") +
                         fill(ribbon({{10, 21}, {17, 28, true}, {30, 13}}, 5.5), "#FFFFFF")});
    addFrame(album, {"chosen", 96, 96,
                     fill(rectangle(0, 0, 96, 96, 28) - rectangle(7, 7, 82, 82, 21), downwards("#FFF0BE", "#F9A233")),
                     36, 36, 36, 36});
    addFrame(album, {"new", 62, 34, fill(rectangle(0, 0, 62, 34, 17), cream) + fill(rectangle(3, 3, 56, 28, 14), alert),
                     18, 0, 18, 0});

    // In each layer the upper radii are half the width, 63, 61 and 56, so the top stays a half
    // circle all the way in.
    Shape shell = rectangle(0, 0, 126, 138, {63, 63, 14, 14});
    addFrame(album,
             {"menu", 126, 138,
              shadowOf(shell, 3, 7, 0.32) + fill(shell, downwards({{0, "#8C9FDA"}, {0.4, "#3D4F92"}, {1, "#141D45"}})) +
                  fill(rectangle(2, 3, 122, 134, {61, 61, 13, 13}), downwards("#2B3D7C", "#172250")) +
                  fill(edge(rectangle(7, 7, 112, 124, {56, 56, 10, 10}), 2), lineGold, 0.65)});
    addFrame(album, {"boss", 232, 232, bossButton(0, 0)});
    addFrame(album, {"boss:pressed", 232, 232, bossButton(5, 0.3)});
    addFrame(album, {"portrait", 132, 132,
                     fill(disc(68, 74, 66), night, 0.3) + fill(disc(66, 66, 66), downwards("#FFE9AE", "#B97A2E")) +
                         fill(disc(66, 66, 59), downwards("#7DA4DC", "#FFC98E"))});
    addFrame(album, {"face", 134, 134, face(false, "#3C4F88", "#222F62")});
    addFrame(album, {"face:on", 134, 134, face(true, "#6088CC", "#4461A0")});
    addFrame(album, {"face:locked", 134, 134, face(false, "#141D45", "#141D45")});
    addFrame(album, {"buff", 86, 86, fill(disc(45, 49, 43), night, 0.3) + fill(disc(43, 43, 43), "#141D45")});
    addFrame(album, {"buff-ring", 86, 86, fill(hoop(43, 43, 40, 34), "#FFFFFF")});
    addFrame(album, {"pip", 36, 36, pip(false)});
    addFrame(album, {"pip:on", 36, 36, pip(true)});
    auto diamond = [](double r) { return polygon({{13, 13 - r}, {13 + r, 13}, {13, 13 + r}, {13 - r, 13}}); };
    addFrame(album, {"job-sign", 26, 26, fill((diamond(13) - diamond(9.8)) | diamond(6), "#FFFFFF")});
    // The half circle is 254 high and fits into the 260 kept above; the 40 below hold the foot's
    // corners of 26. The 20 between them are what stretches into a taller arch.
    addFrame(album, {"arch", 508, 320, arch(508, 320), 0, 260, 0, 40});

    // Plain light and shade, to be tinted and stretched.
    album.add(
        "ui",
        {.name = "ui/white", .drawing = fill(rectangle(-2, -2, 12, 12), "#FFFFFF"), .filled = Box::sized(0, 0, 8, 8)});
    // Here and in the shadow below, the opacity reaches 0 at the rim of the disc, so no edge
    // shows.
    addFrame(album,
             {"glow", 160, 160,
              fill(disc(80, 80, 80),
                   outwards({{0, "#FFFFFF", 1}, {0.3, "#FFFFFF", 0.62}, {0.62, "#FFFFFF", 0.2}, {1, "#FFFFFF", 0}}))});
    addFrame(album,
             {"shadow", 128, 128,
              fill(disc(64, 64, 64),
                   outwards({{0, "#000000", 1}, {0.55, "#000000", 0.85}, {0.8, "#000000", 0.35}, {1, "#000000", 0}}))});
    Drawing rays;
    // The 360. keeps the division in doubles; in whole numbers the second ray would stand at 25
    // degrees instead of about 25.7, and the gaps would be uneven. The ray is painted before it is
    // turned, so its fade from tip to end turns with it.
    for (int i = 0; i < 14; i++)
        rays += fill(polygon({{0, 0}, {128, -15}, {128, 15}}), sideways({{0, "#FFFFFF", 0.8}, {1, "#FFFFFF", 0}}))
                    .turned(i * 360. / 14);
    addFrame(album, {"rays", 256, 256, rays.moved(128, 128)});
}

}  // namespace art
