/*
 * Draws the lion cub with his drum and stick. Face, eyes, drum and stick are his own, while tail,
 * paws, legs and torso come from the shared beast pieces. drawCub gives enlist a function that
 * turns a Uniform into the full list of parts, so colour is decided there and not in the helpers.
 * The moves and the slam then refer to "tail" and "weapon" by name.
 */
#include "lions.h"

namespace art {

namespace {
Drawing face(const Uniform& u) {
    const Ink ear = blend(u.hide, "#B8403A", 0.45), nose = "#5A1E2E";
    Light inner{.shade = none, .rim = none};
    Drawing tuft;
    // Each lock is turned around its own foot and only then moved into place. The upright middle
    // one is last and lies over the other two, and the head, drawn after the tuft, covers the
    // feet.
    for (auto& [x, y, turn] : {std::tuple{-22., -62., -34.}, {26., -64., 34.}, {2., -68., 0.}})
        tuft += lit(lock(0, 14, 0, -44, 32, 6, 0.4).turned(turn).moved(x, y), u.cloth, middlePart);
    return lit(disc(-58, -52, 29), u.hide, middlePart) + lit(disc(-58, -49, 16), ear, inner) +
           lit(disc(56, -58, 29), u.hide, middlePart) + lit(disc(55, -55, 16), ear, inner) + tuft +
           lit(smooth({{0, -70}, {50, -56}, {74, -8}, {56, 36}, {4, 52}, {-54, 42}, {-80, -2}, {-54, -56}}), u.hide,
               {.shade = {9, 10}}) +
           lit(smooth({{-62, 20}, {-38, 6}, {-10, 12}, {-2, 30}, {-24, 46}, {-52, 40}}), "#FFE8BE", {.shade = {5, 5}}) +
           lit(smooth({{-48, 9}, {-36, 5}, {-24, 10}, {-36, 20}}), nose, {.shade = none}) + smile(-35, 25, 9) +
           fill(polygon({{-41, 26}, {-34, 26.5}, {-38, 33}}), "#FFFDF2") + blush(-64, 22, 9) + blush(16, 24, 12) +
           brow(-58, -32, 18, 16, u.deep, 6) + brow(2, -34, 22, -14, u.deep, 6);
}

Drawing wideEye(double x, double k) {
    // Height is fixed at -6 and only x is passed in, so the shut eyes in drawCub must repeat that
    // -6. The factor k scales the sizes but not the offsets.
    return fill(oval(x, -6, 11 * k, 14 * k), "#2A1230") + fill(disc(x - 4, -11, 4.6 * k), "#FFFFFF") +
           fill(oval(x + 1, 2, 6 * k, 3.4 * k), "#B0603A");
}

/// He beats it for those who come behind him.
Drawing drum(const Uniform& u) {
    Shape wall = smooth({{-58, -44, 1}, {0, -32}, {58, -44, 1}, {52, 18, 1}, {0, 30}, {-52, 18, 1}});
    Light light{.shade = {13, 8}};
    // The strap is first, so the wall hides its lower end. The zigzag is cut to the wall by inlay,
    // and the two ovals come last to cover the wall's upper edge; the smaller, 53 by 13 inside 62
    // by 19, leaves a rim of trim.
    return fill(ribbon({{-54, -40}, {-30, -84}, {10, -104}}, 9), u.deep) + lit(wall, u.cloth, light) +
           inlay(
               wall,
               ribbon({{-56, 10, 1}, {-38, -28, 1}, {-20, 20, 1}, {0, -24, 1}, {20, 20, 1}, {38, -28, 1}, {56, 10, 1}},
                      5),
               u.trim, light) +
           lit(ribbon({{-52, 16}, {0, 28}, {52, 16}}, 11), u.trim, smallPart) +
           lit(oval(0, -45, 62, 19), u.trim, {.shade = {5, 5}}) + lit(oval(0, -47, 53, 13), cream, {.shade = {4, 3}});
}

Drawing stick(const Uniform& u) {
    // The round head spans y = -133 to -91 and so hides the top of the shaft at -104.
    return lit(rectangle(-5, -104, 10, 130, 5), metals[0].shaft, {.shade = {4, 0}}) +
           lit(disc(0, -112, 21), cream, middlePart) + fill(ribbon({{-19, -104}, {0, -98}, {19, -104}}, 6), u.cloth);
}
}  // namespace

/// The drummer boy of the lions.
void drawCub(Album& album) {
    Puppet cub{.name = "cub", .size = 0.86, .sharp = 1.25, .bones = beastBones({-8, -206}, {-10, -262})};
    // The drum hangs on the chest and is painted after the torso but before the near arm, which
    // can then beat in front of it. The helmet has a bone but no drawing here.
    enlist(cub, lions, [](const Uniform& u) -> std::vector<Part> {
        return {
            groundShadow(110),
            {"weapon", "handN", stick(u)},
            {"tail", "tail", beastTail(u)},
            {"armF", "armF", paw(u, true)},
            {"legF", "legF", hindLeg(u, true)},
            {"legN", "legN", hindLeg(u, false)},
            {"torso", "chest", beastTorso(u)},
            {"drum", "chest", drum(u).moved(-14, -6)},
            {"head", "head", face(u)},
            {"eyes", "head", wideEye(-56, 0.9) + wideEye(-6, 1)},
            {"eyes", "head", shutEye(-56, -6, 9) + shutEye(-6, -6, 11), "shut"},
            {"helmet", "brow"},
            {"weaponFront", "handN", stick(u), "", false},
            {"armN", "armN", paw(u, false)},
        };
    });
    // No weight is given, so the default applies.
    addHumanMoves(cub, {.facing = -1, .stride = 22, .loose = {"tail"}, .swing = 12});
    addSlam(cub, "weapon", 0.7);
    album.add(cub);
}

}  // namespace art
