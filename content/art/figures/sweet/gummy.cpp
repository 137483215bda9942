#include "sweets.h"

namespace art {

namespace {
/// Light falls through him.
Drawing jelly(const Shape& shape, const Ink& ink, double wide = 9) {
    return lit(shape, ink, {.shade = {wide, wide}, .depth = 0.24}) +
           fill(shape.grown(-wide).moved(-wide * 0.3, wide * 0.4), blend(ink, "#FFF0D8", 0.35), 0.5);
}

Drawing face(const Uniform& u) {
    Shape skull = smooth({{0, -112}, {50, -98}, {72, -54}, {54, -10}, {2, 6}, {-52, -8}, {-74, -48}, {-52, -96}});
    return jelly(disc(-50, -98, 25) | disc(50, -102, 25), u.cloth, 6) + jelly(skull, u.cloth, 11) +
           jelly(oval(-34, -30, 28, 21), blend(u.cloth, "#FFF0D8", 0.25), 5) + fill(oval(-40, -40, 9, 6.5), u.deep) +
           fill(ribbon({{-50, -22}, {-38, -17}, {-24, -23}}, 4), u.deep) +
           fill(smooth({{-40, -92}, {-18, -104}, {10, -105}, {-8, -97}, {-30, -84}}), "#FFFFFF", 0.7);
}

Drawing belly(const Uniform& u) {
    Shape body =
        onChest(smooth({{-36, -160}, {0, -170}, {38, -160}, {66, -112}, {54, -64}, {0, -48}, {-54, -64}, {-66, -112}}));
    return jelly(body, u.cloth, 13) + fill(oval(-22, -44, 9, 16).turned(14), "#FFFFFF", 0.55) +
           lit(smooth({{-42, -78}, {-4, -68}, {42, -80}, {40, -66}, {0, -54}, {-40, -64}}), u.trim, smallPart) +
           lit(polygon({{-34, -70}, {-8, -61}, {-34, -48}}) | polygon({{16, -70}, {-8, -61}, {16, -48}}), u.trim,
               smallPart) +
           lit(disc(-8, -61, 7), u.deep, smallPart);
}

Drawing limb(const Uniform& u, bool far) {
    return jelly(smooth({{-17, -8}, {0, -17}, {17, -8}, {21, 28}, {20, 58}, {2, 70}, {-18, 60}, {-19, 28}}),
                 far ? dark(u.cloth, 0.2) : u.cloth, 7);
}
Drawing foot(const Uniform& u, bool far) {
    return jelly(smooth({{-20, -10}, {20, -10}, {24, 40}, {24, 74}, {0, 83}, {-34, 82}, {-44, 66}, {-26, 46}}),
                 far ? dark(u.cloth, 0.2) : u.cloth, 8);
}
Drawing spoon(const Uniform& u) {
    return lit(rectangle(-5, -110, 10, 180, 5), "#C9D6EA", smallPart) +
           lit(oval(0, -128, 27, 36), "#DCE9F7", {.shade = {8, 9}}) +
           fill(oval(-1, -128, 17, 25), dark("#DCE9F7", 0.2)) +
           lit(smooth({{-20, -130}, {-8, -148}, {6, -142}, {18, -150}, {20, -126}, {0, -112}}), u.trim, smallPart);
}
}  // namespace

/// A bear of jelly who wobbles when he is hit.
void drawGummy(Album& album) {
    Puppet gummy{.name = "gummy", .size = 0.96, .sharp = 1.2, .bones = sweetBones({-4, -156}, {-2, -250})};
    enlist(gummy, sweets, [](const Uniform& u) -> std::vector<Part> {
        return {
            groundShadow(84),
            {"weapon", "handN", spoon(u)},
            {"armF", "armF", limb(u, true)},
            {"legF", "legF", foot(u, true)},
            {"legN", "legN", foot(u, false)},
            {"body", "chest", belly(u)},
            {"head", "head", face(u)},
            {"eyes", "head", sweetEye(-46, -60, 0.94) + sweetEye(-4, -60, 1)},
            {"eyes", "head", shutEye(-46, -58, 8) + shutEye(-4, -58), "shut"},
            {"helmet", "brow"},
            {"weaponFront", "handN", spoon(u), "", false},
            {"armN", "armN", limb(u, false)},
        };
    });
    addHumanMoves(gummy, {.facing = -1, .stride = 18});
    wobble(gummy);
    addSlam(gummy, "weapon", 0.78);
    album.add(gummy);
}

}  // namespace art
