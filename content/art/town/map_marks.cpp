// What stands and travels on the realm's map.
#include "carpentry.h"

namespace art {

using namespace town;

namespace {
// Both states share one geometry and differ in colours, glow and the barred gate, so one can
// replace the other on the map without a shift.
Drawing walledTown(bool freed) {
    const Ink wall = freed ? "#FFE9C0" : "#8A7C9C", roof = freed ? "#3F7FC4" : "#A82E44",
              glass = freed ? lamplight : Ink("#FF6A4A");
    auto tower = [&](double x, double wide, double high) {
        return plaster(rectangle(x - wide / 2, -high, wide, high), wall) +
               fill(arch(x - 2, -high + 34, 13, 22), glass) + lit(roofShape(x, -high, wide + 12, wide * 0.9), roof);
    };
    // The merlons reach down to -40, 2 into the wall, so the union has no seam. They span -51 to
    // 51, centred on the gate.
    Shape rampart = rectangle(-64, -42, 128, 44);
    for (int i = 0; i < 5; i++) rampart |= rectangle(-51 + i * 22, -52, 14, 12);
    // The flag comes before the middle tower, so the roof covers the foot of its pole; the rampart
    // then hides that tower's base, and the side towers cover the rampart's ends.
    Drawing all = (freed ? glow(0, -84, 104) : Drawing{}) + shadow(100) +
                  flag(freed ? brightGold : Ink("#3A2048"), 48).scaled(0.7).moved(0, -150) + tower(0, 54, 104) +
                  plaster(rampart, dark(wall, 0.08)) + tower(-68, 36, 66) + tower(68, 36, 66) +
                  fill(arch(0, 2, 32, 38), freed ? lamplight : doorway);
    if (!freed) all += beam({-20, -30}, {20, -6}, 7, plank) + beam({-20, -6}, {20, -30}, 7, plank);
    return all;
}
}  // namespace

void drawMapMarks(Album& album) {
    auto add = [&](const std::string& name, const Drawing& drawing, const Box& frame) {
        album.add("realm-marks", {.name = "realm/" + name, .drawing = drawing, .sharp = 1.5, .frame = frame});
    };
    add("town-garrisoned", walledTown(false), Box::sized(-110, -200, 220, 220));
    add("town-freed", walledTown(true), Box::sized(-110, -200, 220, 220));
    add("town-ring", fill(oval(0, 0, 116, 46), "#FFFFFF", 0.3) + fill(edge(oval(0, 0, 116, 46), 8), "#FFFFFF"),
        Box::sized(-120, -50, 240, 100));
    add("road-dash",
        fill(rectangle(-13, -3, 28, 11, 5.5), "#4A1D4C", 0.4) + fill(rectangle(-14, -6, 28, 11, 5.5), cream),
        Box::sized(-20, -10, 40, 20));
    // The bands run from -4 to 36 while the box takes 0 to 32. Both ends are thus cut through full
    // colour, and pieces laid end to end join.
    album.add("realm-marks",
              {.name = "realm/road",
               .drawing = fill(rectangle(-4, 0, 40, 20), "#8A4B32", 0.55) + fill(rectangle(-4, 3, 40, 14), "#FFE9C0"),
               .filled = Box::sized(0, 0, 32, 20)});
    add("caravan", (shadow(130) + coveredWagon(ember)).scaled(0.5), Box::sized(-80, -110, 160, 120));
    const Box slot = Box::sized(-20, -20, 40, 40);
    add("cargo-empty",
        fill(rectangle(-18, -18, 36, 36, 7), well, 0.7) + fill(edge(rectangle(-18, -18, 36, 36, 7), 2), lineGold),
        slot);
    // Scaling comes after the move and shrinks it too: the crate's zero ends at 31 * 0.56 = 17.36,
    // just inside the slot's edge at 18.
    add("cargo", crate("#E8A45A").moved(0, 31).scaled(0.52, 0.56), slot);
}

}  // namespace art
