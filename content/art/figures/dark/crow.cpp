/*
 * Builds a long-beaked messenger in a top hat and tailcoat, with a folded umbrella in his hand.
 * The helpers draw one piece each from the colours of a Uniform, and drawCrow hangs those pieces
 * on the bones from shadeBones, from back to front. Sleeves and closed eyes come from shades.cpp,
 * so a change there shows here as well. He faces negative x, which is why the beak points left and
 * the coat tails trail to the right.
 */
#include "shades.h"

namespace art {

namespace {
/// The long beak smells of lavender.
Drawing beak(const Uniform& u) {
    Shape head = smooth({{0, -100}, {44, -88}, {60, -48}, {48, -8}, {10, 6}, {-34, -4}, {-52, -44}, {-40, -86}});
    Drawing feathers;
    // One upright lock is turned to four angles, from 60 to 140 degrees, to make a fan. The fan is
    // built round 0, 0 and moved as a whole afterwards, so its spread and its place can be changed
    // apart from each other.
    for (double turn : {60., 88., 116., 140.})
        feathers += lit(lock(0, -20, 0, -62, 26, 4, 0.5).turned(turn), dark(u.cloth, 0.1), smallPart);
    // The feathers come before the head, which covers their roots. The lens is left dark here,
    // because the eye is a separate part that can be swapped for a shut one.
    return feathers.moved(8, -40) + lit(head, u.cloth, {.shade = {10, 11}}) +
           lit(smooth({{-14, -64}, {-56, -62}, {-108, -30}, {-134, 14, 1}, {-90, -6}, {-50, -10}, {-12, -14}}), u.hide,
               {.shade = {5, 10}}) +
           fill(ribbon({{-120, 0}, {-84, -24}, {-30, -32}}, 3.6), dark(u.hide, 0.4)) +
           fill(oval(-62, -44, 6, 3).turned(0), dark(u.hide, 0.5)) + lit(disc(2, -52, 21), u.trim, smallPart) +
           fill(disc(2, -52, 14), "#1C1238");
}

Drawing topHat(const Uniform& u) {
    Shape pipe = smooth({{-38, 0, 1}, {-36, -50}, {-46, -92, 1}, {2, -100}, {48, -92, 1}, {38, -50}, {40, 0, 1}});
    Light light{.shade = {12, 6}};
    // The brim is drawn over the foot of the pipe, which ends near 0 while the brim reaches from
    // about -10 to 18. The feather comes last, so it lies in front of the band.
    return lit(pipe, dark(u.cloth, 0.3), light) + inlay(pipe, rectangle(-60, -30, 120, 17), u.deep, light) +
           lit(smooth({{-72, 2}, {-40, -10}, {0, -6}, {40, -10}, {74, 0}, {40, 14}, {0, 18}, {-44, 14}}),
               dark(u.cloth, 0.3), {.shade = {4, 6}}) +
           lit(lock(28, -24, 62, -64, 20, 6), u.trim, smallPart);
}

Drawing tailcoat(const Uniform& u) {
    Shape coat = onChest(smooth({{-34, -164},
                                 {0, -174},
                                 {36, -164},
                                 {48, -120},
                                 {42, -84},
                                 {70, -20},
                                 {84, 0, 1},
                                 {50, -14},
                                 {36, -40},
                                 {0, -54},
                                 {-36, -50},
                                 {-40, -84},
                                 {-46, -122}}));
    // The shirt, the bow and the buttons sit left of the middle, with the bow centred at -14, so
    // the chest looks half turned the way he faces. Shift them as a group.
    Shape shirt = onChest(smooth({{-26, -168}, {8, -166}, {2, -110}, {-10, -72}, {-30, -84}, {-34, -126}}));
    return lit(coat, u.cloth, {.shade = {12, 10}}) + lit(shirt, u.hide, middlePart) +
           lit(polygon({{-32, -80}, {-14, -72}, {-32, -62}}) | polygon({{4, -82}, {-14, -72}, {4, -62}}), u.deep,
               smallPart) +
           fill(disc(-18, -44, 4) | disc(-20, -26, 4) | disc(-20, -8, 4), u.trim) +
           fill(ribbon({{0, -86}, {4, -40}, {-8, 4}}, 3.4), u.deep);
}

Drawing umbrella(const Uniform& u) {
    Shape folded = smooth({{-7, -20, 1}, {-20, -60}, {-14, -120}, {0, -168, 1}, {14, -120}, {20, -60}, {7, -20, 1}});
    // The stick runs from -196 to 24. It shows for 28 above the cover, which ends at -168, and it
    // overlaps the curved handle that starts at 18. The ribs and the strap come after the cover,
    // or they would be hidden.
    return lit(rectangle(-4, -196, 8, 220, 4), u.trim, smallPart) + lit(folded, u.deep, {.shade = {8, 0}}) +
           fill(ribbon({{-6, -30}, {-8, -80}, {0, -150}}, 3) | ribbon({{6, -30}, {7, -80}, {0, -150}}, 3), u.cloth) +
           lit(rectangle(-17, -88, 34, 9, 4), u.trim, smallPart) +
           lit(ribbon({{0, 18}, {0, 40}, {16, 50}, {26, 36}}, 10), u.hide, smallPart);
}

Drawing claw(const Uniform& u, bool far) {
    const Ink leg = far ? dark(u.trim, 0.35) : dark(u.trim, 0.12);
    // The shin ends at 72 and the three toes start at 66, so they grow out of it without a gap.
    // Two toes point forward and one back.
    return lit(rectangle(-5, -10, 10, 82, 5), leg, smallPart) +
           lit(ribbon({{0, 66}, {-34, 79}}, 8) | ribbon({{0, 66}, {-12, 80}}, 8) | ribbon({{0, 66}, {18, 79}}, 8), leg,
               smallPart);
}
}  // namespace

/// The courier brings letters that nobody wants.
void drawCrow(Album& album) {
    Puppet crow{.name = "crow", .size = 1.04, .sharp = 1.2, .bones = shadeBones({-4, -168}, {6, -250})};
    for (auto& bone : crow.bones)
        if (bone.name == "hip" || bone.name == "chest") bone.y = -80;
    // The pale eye has a radius of 9 and sits inside the dark lens of 14 drawn by beak, so a dark
    // ring stays round it. The shut line is 16 long and fits in the same lens. If the lens moves,
    // both eye parts have to follow.
    enlist(crow, shades, [](const Uniform& u) -> std::vector<Part> {
        return {
            groundShadow(70),
            {"weapon", "handN", umbrella(u)},
            {"armF", "armF", sleeve(u, true)},
            {"legF", "legF", claw(u, true)},
            {"legN", "legN", claw(u, false)},
            {"body", "chest", tailcoat(u)},
            {"head", "head", beak(u)},
            {"eyes", "head", fill(disc(0, -52, 9), blend(u.trim, "#FFFBE8", 0.6))},
            {"eyes", "head", coalLine(2, -52, u.trim), "shut"},
            {"helmet", "brow", topHat(u)},
            {"weaponFront", "handN", umbrella(u), "", false},
            {"armN", "armN", sleeve(u, false)},
        };
    });
    addHumanMoves(crow, {.facing = -1, .stride = 20});
    addSlam(crow, "weapon", 0.78);
    album.add(crow);
}

}  // namespace art
