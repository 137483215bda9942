/*
 * Draws a magic circle out of white line work, once whole and once as separate layers, together
 * with the slab and the sockets it lies on. The rings are built by repeating a few shapes around
 * zero and passing them through shining, which gives them their soft edge. All parts share zero as
 * their middle, so the layers turn in place and fit together again when stacked.
 */
#include "props.h"

namespace art {

using namespace prop;

namespace {
constexpr double socketRadius = 200;

// Two wider and fainter copies under the sharp lines make a halo that fades outwards.
Drawing shining(const Shape& lines) {
    return fill(lines.grown(7), "#FFFFFF", 0.07) + fill(lines.grown(3), "#FFFFFF", 0.14) + fill(lines, "#FFFFFF");
}

Drawing backRing() {
    const Shape signs[] = {sign::sun(), sign::drop(), sign::moon(), sign::leaf(), sign::flame(), sign::feather()};
    Shape lines = hoop(0, 0, 308, 303) | hoop(0, 0, 296, 294) | hoop(0, 0, 246, 243);
    // Each sign is first moved to the top and then swung around zero, so its foot keeps pointing
    // inwards. With six signs in twelve places, every sign meets its twin on the opposite side.
    // The sparkles are turned by 15, half a step, to fall between them.
    for (int i = 0; i < 12; i++) lines |= signs[i % 6].moved(0, -270).turned(i * 30);
    return shining(lines | around((sparkle(0, -270, 11, 0.22) | paired(disc(24, -269, 2.6))).turned(15), 12));
}

Drawing centreRing() {
    // With equal radii a star of two points has four even corners, which is a square. A second one
    // at 45 degrees makes eight corners, and the disc cut out of both leaves room for the petals.
    const Shape square = edge(star(0, 0, 216, 216, 2), 3);
    return shining(hoop(0, 0, 220, 216) | around(rectangle(-1.2, -234, 2.4, 9), 60) |
                   ((square | square.turned(45)) - disc(0, 0, 128)) | hoop(0, 0, 130, 127) |
                   around(disc(0, -190, 6).turned(22.5), 8));
}

Drawing petals() { return shining(around(edge(lock(0, -52, 0, -120, 40, 0, 0.45), 2.6), 12) | hoop(0, 0, 54, 51)); }
Drawing heart() { return shining(sparkle(0, 0, 46, 0.2)); }

Drawing socket() {
    return lit(around(lock(0, -50, 0, -86, 26, 0, 0.4).turned(45), 4), gold, smallPart) +
           lifted(disc(0, 0, 70), gold, middlePart) + fill(disc(0, 0, 61), downwards(well, "#2A2A6C")) +
           fill(sparkle(0, 0, 26, 0.2), "#6C82C6", 0.5);
}

/// The slab under the rings, with the paths between its three sockets.
Drawing table() {
    Drawing all = lifted(disc(0, 0, 330), gold) + fill(disc(0, 0, 320), outwards({{0, "#4A3A9C"}, {1, "#171A4A"}}));
    // An inner radius of exactly half the outer one puts the inner corners on the straight sides,
    // so this star is a plain triangle with its corners at the sockets' distance from the middle.
    return all + fill(edge(star(0, 0, socketRadius, socketRadius / 2, 3), 8), "#8C78D8", 0.35);
}
}  // namespace

/// The magic circle, whole and in the layers that turn and fade on their own. The lines are white, to be tinted.
void drawMagicCircle(Album& album) {
    const std::string page = "magic-circle";
    // Drawn once and used both in the whole circle and as single layers, so the two can't drift
    // apart.
    const Drawing back = backRing(), centre = centreRing();
    add(album, page, "magic-circle", glow(240, "#FFFFFF", 0.25) + back + centre + petals() + heart(), 680, 680);
    add(album, page, "magic-circle-table", table(), 680, 680);
    add(album, page, "magic-circle-back-ring", back, 680, 680);
    add(album, page, "magic-circle-centre-ring", centre, 680, 680);
    add(album, page, "magic-circle-back", glow(150, "#FFFFFF", 0.7), 300, 300);
    add(album, page, "magic-circle-centre", petals(), 300, 300);
    add(album, page, "magic-circle-front", heart(), 300, 300);
    add(album, page, "magic-circle-socket", socket(), 200, 200);
    add(album, page, "magic-circle-light",
        glow(100, "#FFFFFF", 0.9) + shining(hoop(0, 0, 66, 61) | around(sparkle(0, -64, 20), 4)), 200, 200);
}

}  // namespace art
