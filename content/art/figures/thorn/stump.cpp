/*
 * Builds a heavy walking tree stump as a puppet: bones first, then parts hung on them by name,
 * then its moves, and last the hand-over to the album. The helpers ahead of drawStump each return
 * one drawing in the colours of a Uniform, and trunk, face and limbs go through bark so that they
 * share one grain. Within a drawing, what is added later lies on top, and the part list runs the
 * same way, from back to front.
 */
#include "thorns.h"

namespace art {

namespace {
/// Bark with its grain and a knot.
Drawing bark(const Shape& shape, const Ink& ink, const Light& light) {
    Shape grain;
    // Eight strokes, at x -90, -66 and so on to 78, because the next step, 102, is past the limit.
    // They run from y -220 to 120 so that one set crosses the face (-104 to 12) as well as the
    // foot (-12 to 83). A shape reaching beyond these bounds would have bare wood at its edge.
    for (double x = -90; x <= 90; x += 24)
        grain |= ribbon({{x, -220}, {x + 7, -120}, {x - 5, -40}, {x + 4, 60}, {x, 120}}, 3.4);
    return lit(shape, ink, light) + inlay(shape, grain, dark(ink, 0.22), {.shade = none});
}

Drawing trunk(const Uniform& u) {
    // The same blend is written out in trunk, face, limb, foot and log. Change one and its wood no
    // longer matches the rest.
    const Ink wood = blend(u.hide, "#8A5A42", 0.72);
    Shape trunk = onChest(smooth({{-62, -176},
                                  {0, -184},
                                  {64, -176},
                                  {70, -120},
                                  {66, -70},
                                  {88, -42, 1},
                                  {40, -48},
                                  {0, -40},
                                  {-42, -48},
                                  {-86, -40, 1},
                                  {-64, -72},
                                  {-70, -122}}));
    // Only the outline has been through onChest. The jagged collar and the belt are given
    // directly, so their y values cannot be compared with those in the list above.
    return bark(trunk, wood, {.shade = {16, 10}}) +
           lit(smooth({{-66, -92},
                       {-30, -104},
                       {10, -94},
                       {44, -106},
                       {70, -90},
                       {58, -66},
                       {36, -76},
                       {18, -58},
                       {-4, -76},
                       {-24, -62},
                       {-46, -74}}),
               u.deep, middlePart) +
           lit(rectangle(-68, -30, 138, 15, 7), dark(u.hide, 0.25), smallPart) + rose(0.5, u.cloth).moved(-14, -22);
}

Drawing face(const Uniform& u) {
    const Ink wood = blend(u.hide, "#8A5A42", 0.72);
    Shape block = smooth({{-58, -96}, {0, -104}, {60, -96}, {66, -50}, {58, 0}, {0, 12}, {-60, 0}, {-68, -50}});
    // The two dark ovals are sockets for eyes that drawStump adds as a separate part: emberEye at
    // x -38 and 4 sits 2 to the left of the socket centres at -36 and 6. Moving a socket means
    // moving the eye and its shut lid too.
    return bark(block, wood, {.shade = {12, 11}}) +
           lit(smooth({{-86, -52}, {-64, -60}, {-56, -42}, {-66, -26}, {-92, -30}}), wood, smallPart) +
           fill(oval(-36, -52, 17, 15) | oval(6, -52, 19, 16), "#2A1430") +
           fill(smooth({{-48, -20, 1}, {-24, -26}, {10, -26}, {34, -20, 1}, {22, -4}, {-8, 0}, {-36, -4}}), "#2A1430") +
           fill(polygon({{-36, -24}, {-24, -26}, {-30, -14}}) | polygon({{2, -26}, {14, -25}, {8, -14}}) |
                    polygon({{-14, 0}, {-2, 0}, {-8, -10}}),
                u.trim);
}

/// Rings tell his age, and he has leaves yet.
Drawing top(const Uniform& u) {
    const Ink rings = "#F0CFA0";
    // Each ring is an oval less a smaller one: 46 by 15 minus 42 by 12 leaves a band 4 wide at the
    // sides and 3 at the top.
    return ruff({150, 190, 214, 240, 124}, 62, u.deep).moved(18, 2) +
           lit(oval(0, 0, 62, 21), rings, {.shade = {6, 6}}) +
           fill(
               (oval(0, 0, 46, 15) - oval(0, 0, 42, 12)) | (oval(0, 0, 29, 9) - oval(0, 0, 25, 6.4)) | oval(0, 0, 9, 3),
               "#C68A5A") +
           rose(0.56, u.cloth).moved(46, -8);
}

Drawing limb(const Uniform& u, bool far) {
    // An amount of 0 lets the near limb share the code of the far one. The leaves at the shoulder
    // take the same 0.24, so the far arm darkens as a whole.
    const Ink wood = dark(blend(u.hide, "#8A5A42", 0.72), far ? 0.24 : 0);
    return bark(smooth({{-22, -10}, {0, -20}, {22, -10}, {22, 34}, {26, 70}, {4, 84}, {-24, 72}, {-20, 34}}), wood,
                {.shade = {9, 5}}) +
           lit(smooth({{-30, 4}, {-26, -22}, {0, -32}, {26, -22}, {30, 4}, {14, 12}, {0, 2}, {-16, 12}}),
               dark(u.deep, far ? 0.24 : 0), middlePart);
}

Drawing foot(const Uniform& u, bool far) {
    const Ink wood = dark(blend(u.hide, "#8A5A42", 0.72), far ? 0.24 : 0);
    // The toes end at y 82 and 83, the depth that root() in thorns.cpp reaches as well. Both hang
    // on legs from thornBones, so keep the two lengths alike.
    return bark(smooth({{-24, -12},
                        {24, -12},
                        {25, 46},
                        {38, 82, 1},
                        {10, 78},
                        {-6, 83, 1},
                        {-18, 77},
                        {-52, 83, 1},
                        {-32, 60},
                        {-24, 40}}),
                wood, {.shade = {9, 5}});
}

Drawing log(const Uniform& u) {
    Drawing spikes;
    // Ten spikes, 36 degrees apart. Each runs from radius 60 to 98, and the disc of radius 72 laid
    // over them hides the roots, which leaves 26 showing.
    for (int i = 0; i < 10; i++) spikes += lit(lock(60, 0, 98, 0, 24, 0, 0.1).turned(i * 36 + 8), u.trim, smallPart);
    return spikes + lit(disc(0, 0, 72), blend(u.hide, "#8A5A42", 0.72), {.shade = {11, 12}}) +
           lit(disc(0, 0, 58), "#F0CFA0", {.shade = {9, 10}}) +
           fill(hoop(0, 0, 46, 42) | hoop(0, 0, 32, 28.5), "#C68A5A") + rose(0.62, u.cloth);
}

Drawing mace(const Uniform& u) {
    Drawing thorns;
    for (int i = 0; i < 9; i++) thorns += lit(lock(28, 0, 62, 0, 18, 0, 0.1).turned(i * 40), u.trim, smallPart);
    return polearm(thorns + lit(disc(0, 0, 38), u.deep, {.shade = {8, 9}}), {dark(u.hide, 0.2), u.trim, u.cloth}, 134);
}
}  // namespace

/// The guard of the thorn king has stood there for two hundred years.
void drawStump(Album& album) {
    Puppet stump{.name = "stump",
                 .page = "foes-stump",
                 .size = 1.16,
                 .sharp = 1.25,
                 .bones = thornBones({-8, -174}, {-8, -264})};
    // Scaling x spreads a pair about the middle: 34 becomes 66.3 and -34 becomes -66.3. The comma
    // keeps both changes in one statement, without which the else would have no if to belong to.
    for (auto& bone : stump.bones)
        if (bone.name.starts_with("arm") || bone.name.starts_with("hand")) bone.x *= 1.95, bone.y -= 8;
        else if (bone.name.starts_with("leg")) bone.x *= 2;
    // The same mace is listed twice on handN, once behind the legs and once in front of the head,
    // so both entries have to be given the same drawing.
    enlist(stump, thorns, [](const Uniform& u) -> std::vector<Part> {
        return {
            groundShadow(118),
            {"weapon", "handN", mace(u)},
            {"legF", "legF", foot(u, true)},
            {"legN", "legN", foot(u, false)},
            {"body", "chest", trunk(u)},
            {"head", "head", face(u)},
            {"eyes", "head", emberEye(-38, -52, 0.9) + emberEye(4, -52, 1)},
            {"eyes", "head", fill(ribbon({{-48, -51}, {-28, -50}}, 4) | ribbon({{-6, -50}, {16, -51}}, 4), "#FFE28A"),
             "shut"},
            {"top", "brow", top(u)},
            {"helmet", "brow"},
            {"weaponFront", "handN", mace(u), "", false},
            {"armN", "armN", limb(u, false)},
            {"armF", "armF", limb(u, true)},
            {"shield", "handF", log(u).moved(0, 6)},
        };
    });
    addHumanMoves(stump, {.facing = -1, .stride = 13, .heavy = 1.45});
    addSlam(stump, "weapon", 1);
    album.add(stump);
}

}  // namespace art
