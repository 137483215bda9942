/*
 * Draws the golden pig and registers him as a puppet. The small helpers return layered drawings
 * around their own local origins, and drawPig hangs those on a bone tree whose positions are given
 * in figure coordinates, with the ground at y 0 and up negative. Shared human moves then fill the
 * clip list, after which the death is rewritten in place and an attack of his own is added. He is
 * drawn looking left, so forward means negative x throughout.
 */
#include "body.h"
#include "moves.h"

namespace art {

namespace {
const Ink hide = "#FFC53D", blushing = "#FF9F6B", hoof = "#B5652A";
const Light shine{.shade = {14, 13}, .rim = {3, 3.4}, .depth = 0.22, .shadeInk = Ink("#E58A2B")};
const Light little{.shade = {5, 6}, .depth = 0.22, .shadeInk = Ink("#E58A2B")};

/// A money box: the slot is on his back, and somebody was generous.
Drawing body() {
    Shape barrel =
        smooth({{-70, -40}, {-40, -82}, {10, -92}, {62, -78}, {88, -30}, {72, 20}, {20, 38}, {-40, 32}, {-76, 0}});
    Drawing coin = lit(disc(0, 0, 24), brightGold, {.shade = {4, 5}}) + fill(disc(0, 0, 17), "#DB982C") +
                   fill(sparkle(0, 0, 15, 0.24), "#FFF6D0");
    // Later terms cover earlier ones. The coin reaches from y -122 to -74 and comes first, so the
    // barrel, whose top lies near -92, hides its lower part and it seems to stick in the slot.
    return coin.turned(12).moved(14, -98) + lit(barrel, hide, shine) +
           fill(ribbon({{-14, -84}, {14, -86}, {42, -80}}, 9), "#8A3F1E") +
           fill(smooth({{-52, -44}, {-30, -66}, {-2, -74}, {-16, -60}, {-38, -36}}), "#FFF8D8", 0.85) +
           fill(sparkle(40, -20, 20, 0.2), "#FFF8D8") + fill(sparkle(16, 8, 11, 0.2), "#FFF8D8");
}

// A side of -1 mirrors the outline before it is lit, so both ears keep their shading on the same
// side as the rest of him.
Drawing ear(double side) {
    return lit(smooth({{-14, 6, 1}, {-22, -34, 1}, {4, -26}, {20, 4, 1}}).scaled(side, 1), hide, little) +
           fill(smooth({{-8, 2, 1}, {-14, -22, 1}, {2, -18}, {11, 2, 1}}).scaled(side, 1), blushing);
}

Drawing face() {
    return lit(smooth({{0, -54}, {40, -42}, {54, -2}, {34, 36}, {-8, 46}, {-46, 32}, {-58, -6}, {-38, -44}}), hide,
               shine) +
           blush(-48, 22, 10, "#FF7F5B") + blush(18, 24, 12, "#FF7F5B") + lit(oval(-30, 12, 25, 19), blushing, little) +
           fill(oval(-39, 12, 4.6, 7) | oval(-22, 12, 4.6, 7), "#8A3F1E") + smile(-14, 32, 7);
}

// Serves front and hind legs alike. The hoof ends at y 42, so on a bone at -42 it stands exactly
// on the ground; moving such a bone up or down means changing this length too.
Drawing leg(bool far) {
    const Ink ink = far ? dark(hide, 0.22) : hide;
    return lit(rectangle(-15, -14, 30, 46, {12, 12, 4, 4}), ink, little) +
           lit(smooth({{-17, 26, 1}, {17, 26, 1}, {19, 42}, {-20, 42}}), far ? dark(hoof, 0.2) : hoof, little);
}
}  // namespace

/// The golden pig: he carries everybody's savings and runs from everybody.
void drawPig(Album& album) {
    Puppet pig{.name = "pig", .page = "cast", .size = 1.12, .sharp = 1.25};
    // His front legs move as other people's arms do.
    pig.bones = {{"root"},
                 {"hip", "root", 0, -42},
                 {"chest", "hip", 0, -78},
                 {"tail", "chest", 84, -100},
                 {"head", "chest", -66, -112},
                 {"earL", "head", -100, -146},
                 {"earR", "head", -40, -152},
                 {"armN", "chest", -24, -42},
                 {"armF", "chest", -48, -44},
                 {"legN", "hip", 52, -42},
                 {"legF", "hip", 28, -44}};
    // Both eyes are one drawing in the head's coordinates. The shut pair below uses the same
    // centres, so a blink does not shift them.
    const Drawing eyes = fill(oval(-48, -12, 8, 11) | oval(-8, -13, 9, 12), ink) +
                         fill(disc(-51, -17, 3.4) | disc(-12, -18, 3.8), "#FFFFFF");
    // Listed from back to front: far legs, body, near legs, then the head between its two ears.
    // The two "eyes" entries share one slot, the second being its "shut" variant.
    pig.parts = {
        groundShadow(92),
        {"tail", "tail",
         fill(ribbon({{-8, 6}, {14, 2}, {22, -14}, {8, -22}, {2, -8}, {20, 0}, {34, -12}}, 7), "#E58A2B")},
        {"legF", "legF", leg(true)},
        {"armF", "armF", leg(true)},
        {"body", "chest", body()},
        {"legN", "legN", leg(false)},
        {"armN", "armN", leg(false)},
        {"earR", "earR", ear(1)},
        {"head", "head", face()},
        {"eyes", "head", eyes},
        {"eyes", "head", shutEye(-48, -12, 9) + shutEye(-8, -13, 10), "shut"},
        {"earL", "earL", ear(-1)},
    };
    // This has to run before the loop below, which looks for "die" among the clips; without such a
    // clip the loop would change nothing. It replaces just the tracks, so the clip's other
    // settings stay.
    addHumanMoves(pig, {.facing = -1, .stride = 24, .loose = {"tail", "earL", "earR"}, .swing = 10});
    wobble(pig);
    // He ends up on his back, with all four in the air.
    for (auto& clip : pig.clips)
        if (clip.name == "die")
            clip.tracks = {{"hip",
                            {{0},
                             slowEnd({0.16, -14, 10, -14}),
                             {0.5, -184, 20, -96},
                             {0.62, -176, 18, -108},
                             {0.74, -180, 18, -94},
                             {1.1, -180, 18, -94}}},
                           {"legN", {{0}, {0.5, 24}, {0.7, -10}, {0.9, 6}, {1.1}}},
                           {"legF", {{0}, {0.5, -24}, {0.72, 12}, {0.92, -6}, {1.1}}},
                           {"armN", {{0}, {0.5, -24}, {0.74, 10}, {1.1}}},
                           {"armF", {{0}, {0.5, 30}, {0.76, -12}, {1.1}}}};
    // Keys read time, turn, shift x, shift y. He draws back 26 to the right by 0.24, then lunges
    // to -40 at 0.34, the moment "fire" is raised. Both tracks end at rest on 0.7, the length of
    // the clip.
    pig.clips.push_back(
        {.name = "attack",
         .length = 0.7,
         .tracks = {{"hip", {{0}, slowStart({0.24, 6, 26, 2}), {0.34, -8, -40, -6}, {0.46, 0, -34}, {0.7}}},
                    {"head", {{0}, {0.24, -14}, {0.34, 16}, {0.46, 6}, {0.7}}}},
         .events = {{0.34f, "fire"}}});
    album.add(pig);
}

}  // namespace art
