// The plain goods that towns sell beside their specialty, in the colour of each kingdom.
#include "kinds.h"

namespace art {

namespace {
// The heap is painted first, and the sack and its band cover everything below -26, so only its top
// shows. The sack keeps its own colour; the kingdom's ink goes on the round seal alone.
Drawing grain(const Ink& ink) {
    const Ink sack = "#D9B27C";
    return lit(oval(0, -26, 22, 11), "#FFE28A", smallPart) +
           lit(smooth({{-22, -22, 1}, {-34, 10}, {-30, 38, 1}, {30, 38, 1}, {34, 10}, {22, -22, 1}}), sack,
               {.shade = {8, 8}}) +
           lit(rectangle(-28, -26, 56, 13, 6), bright(sack, 0.35), smallPart) + lit(disc(0, 14, 13), ink, smallPart);
}

Drawing cloth(const Ink& ink) {
    const Drawing bolt = lit(rectangle(-30, 0, 56, 34, 3), dark(ink, 0.15), smallPart) +
                         fill(rectangle(-30, 22, 56, 5), cream) +
                         lit(rectangle(-38, -26, 72, 34, 14), ink, middlePart) +
                         fill(oval(28, -9, 11, 17), bright(ink)) + fill(oval(28, -9, 4, 7), dark(ink, 0.5));
    return bolt.turned(-14);
}

Drawing timber(const Ink& ink) {
    // Draws one log end around x, y. The upper log is added last because it overlaps the lower two
    // a little: their centres are about 39.4 apart, and two radii make 40.
    auto log = [](double x, double y) {
        return lit(disc(x, y, 20), "#9A5636", smallPart) + fill(disc(x - 1, y - 1, 15), "#F0C48A") +
               fill(hoop(x - 1, y - 1, 9, 6), "#C98A52");
    };
    return log(-20, 16) + log(20, 16) + log(0, -18) + lit(rectangle(-42, 30, 84, 10, 4), ink, smallPart);
}
}  // namespace

void drawStapleIcons(Album& album) {
    const Ink kingdoms[] = {"#EE5A3A", "#F0709E", "#4E9A62", "#8A63DE"};
    std::vector<Icon> icons;
    // Names count from 1 while the array counts from 0, so good-grain-1 takes kingdoms[0]. The
    // bound must match the number of inks.
    for (int i = 0; i < 4; i++) {
        const std::string number = std::to_string(i + 1);
        icons.push_back({"good-grain-" + number, grain(kingdoms[i])});
        icons.push_back({"good-cloth-" + number, cloth(kingdoms[i])});
        icons.push_back({"good-timber-" + number, timber(kingdoms[i])});
    }
    addIcons(album, icons);
}

}  // namespace art
