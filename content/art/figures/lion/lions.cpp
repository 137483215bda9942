/*
 * Draws what the lion army's beasts share: a weapon and a helmet by grade, the uniforms, and the
 * torso, limbs, tail, eyes and skeleton. The lions record holds the weapon and helmet functions
 * themselves, to be called later with a grade. Each limb is drawn about its own joint at (0, 0),
 * and beastBones says where in the figure that joint lies, so the two have to be changed together.
 * Where drawings are added up, a later one covers an earlier one.
 */
#include "lions.h"

namespace art {

namespace {
// The grade is used directly as an index into metals, so it has to be one that exists there. In
// the switch, every value other than 1 to 4 gets the sun.
Drawing weapon(int grade) {
    const Metal& m = metals[grade];
    const Light light{.shade = {6, 7}};
    switch (grade) {
        case 1: {  // a club with teeth
            // Each tooth is drawn upright at the middle, turned, then moved; moving first would
            // swing it round the middle. A turn of -70 lays the one at x = -24 over to the left.
            // The head is added after them and hides their roots.
            Drawing teeth;
            for (auto [x, y, turn] :
                 {std::tuple{-24., -40., -70.}, {24., -24., 70.}, {-22., -4., -80.}, {18., -62., 50.}})
                teeth += lit(lock(0, 6, 0, -24, 18, 0, 0.1).turned(turn).moved(x, y), m.blade, smallPart);
            return polearm(
                teeth + lit(smooth({{-14, 34}, {-26, -8}, {-24, -56}, {0, -76}, {24, -56}, {26, -8}, {14, 34}}),
                            m.shaft, light),
                m, 130);
        }
        case 2:  // a leaf of iron with a tassel
            return polearm(
                lit(lock(-6, 26, -30, 70, 20, 6), alert, smallPart) +
                    lit(smooth({{-10, 24, 1}, {-30, -20}, {0, -94, 1}, {30, -20}, {10, 24, 1}}), m.blade, light) +
                    fill(ribbon({{0, 14}, {0, -62}}, 4), dark(m.blade, 0.2)),
                m, 170);
        case 3:  // half a moon
            return polearm(
                lit(smooth({{8, 22, 1}, {-20, 20}, {-66, 46, 1}, {-84, 0}, {-70, -52, 1}, {-24, -34}, {8, -36, 1}}),
                    m.blade, light) +
                    lit(polygon({{8, -24}, {44, -10}, {8, 8}}), m.mount, smallPart),
                m);
        case 4: {  // a moon on either side
            // Both ends of the outline lie on x = 0, so the half and its mirror image meet without
            // a gap and can be lit as one shape.
            Shape half =
                smooth({{0, 20, 1}, {-22, 18}, {-62, 48, 1}, {-80, 0}, {-62, -56, 1}, {-22, -28}, {0, -30, 1}});
            return polearm(lit(half | half.scaled(-1, 1), m.blade, light) +
                               lit(polygon({{-10, -26}, {0, -72}, {10, -26}}), m.mount, smallPart) +
                               lit(disc(0, -5, 13), m.mount, smallPart),
                           m);
        }
        default:  // the sun itself
            return polearm(lit(star(0, 0, 80, 46, 12, 0), m.mount, light) +
                               lit(disc(0, 0, 48), alert, {.shade = {10, 11}}) + lit(disc(0, 0, 34), m.blade, light) +
                               fill(sparkle(0, 0, 30, 0.24), "#FFFDF0"),
                           m);
    }
}

Drawing helmet(int grade) {
    const Metal& m = metals[grade];
    Drawing crest;
    switch (grade) {
        case 1: crest = lit(lock(8, -44, 56, -108, 28, 10) | lock(-2, -46, 14, -112, 24, 4), ember, middlePart); break;
        case 2: crest = lit(polygon({{-9, -46}, {0, -84}, {9, -46}}), m.mount, smallPart); break;
        case 3:
            // The fan runs from -3 * 17 + 8 = -43 to 59 degrees. For a negative odd i, i % 2 is
            // -1, which still counts as true, so the two colours alternate all the way across.
            for (int i = -3; i <= 3; i++)
                crest +=
                    lit(lock(0, -30, 0, -104, 26, 0, 0.7).turned(i * 17 + 8), i % 2 ? "#D9482F" : "#F0693A", smallPart);
            break;
        case 4:
            crest = lit(lock(-40, -22, -78, -92, 32, 18, 0.2), cream, middlePart) +
                    lit(lock(40, -22, 84, -88, 32, -18, 0.2), cream, middlePart);
            break;
        default:
            for (int i = -3; i <= 3; i++)
                crest += lit(lock(0, -40, 0, i % 2 ? -94 : -118, 22, 0, 0.2).turned(i * 21), m.mount, smallPart);
    }
    return bowl(m, crest);
}
}  // namespace

const Army lions{.page = "foes-lion",
                 .uniforms = {{"#D5803A", "#A92A2E", "#F2BE4E", "#6E1F2C"},
                              {"#E2A45A", "#2E7F78", "#F4D58A", "#1E4652"},
                              {"#EBD0A4", "#3B62B0", "#E9EEF8", "#28386E"},
                              {"#8F6B62", "#43345E", "#EF9440", "#251B3C"},
                              {"#F4E6CE", "#E58A2C", "#FFD368", "#8E3F2A"}},
                 .weapon = weapon,
                 .helmet = helmet};

// k scales the sizes but not the offsets of pupil and glint. At 0.8 the pupil reaches 2 + 3.68 =
// 5.68 to the left, inside the white's 6.4; below about 0.59 it would stick out.
Drawing beastEye(double x, double y, double k) {
    return fill(oval(x, y, 8 * k, 9.5 * k), "#FFF3C8") + fill(oval(x - 2, y + 1, 4.6 * k, 7 * k), "#2A1230") +
           fill(disc(x - 4, y - 3, 2 * k), "#FFFFFF");
}

// The outlines go through onChest, but the buckle is given straight in the torso's own
// coordinates: the belt's middle, at y = -76 in the figure, is 4 below the chest bone at -80. If
// the belt moves, the buckle has to be moved by hand.
Drawing beastTorso(const Uniform& u) {
    Shape body = onChest(smooth({{-56, -168},
                                 {0, -182},
                                 {60, -168},
                                 {84, -128},
                                 {82, -92},
                                 {66, -60},
                                 {4, -50},
                                 {-60, -60},
                                 {-78, -92},
                                 {-82, -130}}));
    Shape tabard = onChest(smooth({{-46, -170},
                                   {0, -158},
                                   {40, -170},
                                   {42, -120},
                                   {38, -66},
                                   {26, -34},
                                   {-8, -24},
                                   {-40, -36},
                                   {-48, -70},
                                   {-50, -122}}));
    Shape belt = onChest(smooth({{-100, -98}, {0, -86}, {100, -98}, {100, -78}, {0, -66}, {-100, -78}}));
    Light light{.shade = {14, 11}};
    return lit(body, u.hide, light) + lit(tabard, u.cloth, {.shade = {11, 10}}) +
           fill(edge(tabard.grown(-5), 4), u.trim) + inlay(body, belt, u.deep, light) +
           lit(disc(-4, 4, 16), u.trim, {.shade = {4, 5}}) + fill(sparkle(-4, 4, 11, 0.26), "#FFF6D0");
}

Drawing paw(const Uniform& u, bool far) {
    const Ink hide = far ? dark(u.hide, 0.2) : u.hide;
    Drawing claws;
    for (double d : {-11, 0, 11}) claws += fill(oval(d - 1, 92 - std::abs(d) / 4, 3.6, 5.6), cream);
    Drawing limb = lit(smooth({{-24, -6}, {0, -20}, {24, -6}, {27, 24}, {22, 52}, {-20, 52}, {-26, 22}}), hide,
                       {.shade = {9, 4}}) +
                   lit(smooth({{-25, 40}, {0, 36}, {26, 40}, {24, 62}, {-22, 62}}), far ? dark(u.trim, 0.2) : u.trim,
                       {.shade = {7, 5}}) +
                   lit(smooth({{-25, 66}, {0, 58}, {25, 66}, {28, 86}, {2, 98}, {-25, 88}}), hide) + claws;
    // The shoulder cloth and its trim are for the near paw only.
    if (far) return limb;
    return limb +
           lit(smooth({{-34, 8}, {-30, -20}, {0, -34}, {30, -20}, {34, 8}, {0, 18}}), u.cloth, {.shade = {9, 9}}) +
           fill(smooth({{-33, 6}, {0, 16}, {33, 6}, {33, 0}, {0, 9}, {-33, 0}}), u.trim);
}

// The sole is at y = 82 and beastBones puts the leg bones at -82, so the foot meets the ground at
// 0. Changing one number alone would sink or lift the beast.
Drawing hindLeg(const Uniform& u, bool far) {
    const Ink hide = far ? dark(u.hide, 0.2) : u.hide, band = far ? dark(u.trim, 0.2) : u.trim;
    Drawing leg = lit(rectangle(-25, -12, 50, 66, {22, 22, 10, 10}), hide, {.shade = {10, 0}}) +
                  lit(smooth({{-27, 28}, {0, 24}, {27, 28}, {25, 48}, {-25, 48}}), band, {.shade = {7, 5}}) +
                  lit(smooth({{25, 50}, {28, 76}, {20, 82}, {-38, 82}, {-48, 74}, {-40, 58}, {-22, 48}}), hide);
    for (double x : {-36, -24, -12}) leg += fill(oval(x, 79, 4.6, 4), cream);
    return leg;
}

Drawing beastTail(const Uniform& u) {
    return fill(ribbon({{0, 0}, {36, -2}, {62, -28}, {70, -50}, {96, -62}}, 14), dark(u.hide, 0.2)) +
           lit(lock(86, -58, 132, -92, 42, -8, 0.5), u.cloth, {.shade = {5, 7}});
}

// Positions are measured in the whole figure, not from the parent: hip and chest both lie at -80.
// The moves look bones up by these names; handN also makes a walker count as armed, and tail gets
// a track of its own in addSlam. The resting turns of the arms and the near hand are where most
// moves start and end.
std::vector<Bone> beastBones(const Point& head, const Point& brow) {
    return {{"root"},
            {"hip", "root", 0, -80},
            {"chest", "hip", 0, -80},
            {"cape", "chest", 10, -166},
            {"tail", "hip", 60, -84},
            {"head", "chest", head.x, head.y},
            {"brow", "head", brow.x, brow.y, 0, 1.1},
            {"armN", "chest", 64, -146, -46},
            {"handN", "armN", 64, -72, 70},
            {"armF", "chest", -60, -146, 30},
            {"handF", "armF", -60, -72},
            {"legN", "hip", 34, -82},
            {"legF", "hip", -32, -82}};
}

}  // namespace art
