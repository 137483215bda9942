#include "heads.h"
#include "moves.h"

namespace art {

namespace {
const Ink hair = "#5C2F50", darkHair = dark(hair, 0.2), indigo = "#31407F", trousers = "#39456F";

Drawing feather() {
    Shape vane = smooth({{0, 0}, {-14, -16}, {-44, -30}, {-78, -32}, {-108, -18, 1}, {-88, -6}, {-72, 2}, {-66, 10, 1},
                         {-34, 14}, {-10, 10}});
    return (lit(vane, ember, {.shade = {2, 8}}) + fill(ribbon({{-6, -1}, {-46, -12.5}, {-90, -17}}, 3), "#FFD9A8"))
        .turned(14);
}

Drawing face() {
    return skull() + blush(-8, -21, 9) + blush(47, -22, 6) + smile(27, -20, 7.5) + brow(8, -57, 17, 8, hair) +
           brow(43, -57, 13, -8, hair);
}

/// The hair over the forehead, without the feather.
Drawing fringe() {
    return strands({{0, -112, 18, -150, 22, 8}}, hair) +
           lit(smooth({{-52, -18}, {-64, -48}, {-62, -84}, {-38, -114}, {2, -124}, {42, -114}, {65, -84}, {64, -56},
                       {58, -46}, {52, -60}, {40, -84}, {0, -92}, {-30, -76}, {-38, -44}, {-44, -20}}),
               hair, {.shade = {6, 8}}) +
           strands({{-30, -94, -46, -22, 32, -8}, {46, -98, 60, -40, 22, -8}, {-12, -98, 0, -54, 36, 6},
                    {-4, -106, 50, -60, 42, -14}},
                   hair, soft) +
           fill(smooth({{-40, -88}, {-18, -106}, {14, -112}, {34, -106}, {10, -104}, {-14, -97}}),
                blend(hair, "#FFB07A", 0.5)) +
           lit(disc(-50, -66, 11), gold, {.shade = {3, 3}}) + fill(sparkle(-50, -66, 9, 0.2), "#FFF6D8");
}

Drawing tail() {
    return strands({{-20, -104, -92, -128, 44, 10}, {-24, -40, -84, 0, 44, -12}, {-30, -66, -112, -36, 48, -12},
                    {-30, -88, -112, -84, 50, -6}},
                   darkHair);
}

Drawing sword() {
    Shape blade = smooth({{-11, -12, 1}, {11, -12, 1}, {14, -80}, {12, -118}, {0, -148, 1}, {-12, -118}, {-14, -80}});
    return fill(blade, steel) + fill(blade & polygon({{1, 0}, {30, 0}, {30, -160}, {1, -160}}), "#96B1D8") +
           fill(blade - blade.moved(3.4, 0), "#FFFFFF") +
           lit(smooth({{-30, -14}, {-16, -20}, {0, -16}, {16, -20}, {30, -14}, {22, -4}, {0, -6}, {-22, -4}}), gold,
               smallPart) +
           lit(rectangle(-5, -8, 10, 26, 4), leather, {.shade = {4, 0}}) +
           lit(disc(0, 21, 8), gold, {.shade = {3, 3}}) + fill(sparkle(0, -14, 11, 0.2), "#FFF6D8");
}

Drawing torso() {
    Shape tunic = onChest(smooth({{-30, -164}, {0, -172}, {30, -164}, {36, -130}, {32, -104}, {44, -74, 1}, {4, -66},
                                  {-38, -74, 1}, {-32, -104}, {-36, -132}}));
    Shape plate = onChest(
        smooth({{-24, -166}, {2, -160}, {32, -164}, {34, -134}, {22, -114}, {4, -108}, {-18, -114}, {-32, -136}}));
    Light light{.shade = {9, 8}};
    return lit(tunic, blue, light) + inlay(tunic, rectangle(-60, -10, 130, 4), cream, light) +
           lit(plate, cream, {.shade = {8, 8}, .depth = 0.24}) + fill(sparkle(5, -56, 17, 0.2), gold) +
           lit(rectangle(-35, -34, 72, 13, 6), leather, {.shade = {0, 4}}) +
           lit(rectangle(-4, -37, 20, 19, 6), gold, {.shade = {4, 4}});
}

Drawing cape() {
    Shape lining = smooth({{14, -6}, {-16, -10}, {-52, 8}, {-88, 40}, {-120, 84}, {-112, 92}, {-92, 88}, {-84, 84, 1},
                           {-84, 104}, {-72, 112}, {-42, 104}, {-8, 84}, {16, 40}});
    Shape cloth = smooth({{14, -6}, {-16, -10}, {-50, 6}, {-82, 34}, {-106, 68}, {-98, 76}, {-80, 72}, {-70, 68, 1},
                          {-72, 88}, {-60, 94}, {-36, 88}, {-6, 70}, {16, 36}});
    return lit(lining, "#E4573D", {.shade = {6, 7}}) + lit(cloth, indigo, {.shade = {12, 10}});
}

Drawing scarf() {
    return lit(onChest(smooth(
                   {{-36, -168}, {-20, -182}, {6, -186}, {32, -180}, {42, -166}, {28, -154}, {4, -148}, {-24, -154}})),
               ember, {.shade = {8, 8}});
}

Drawing pauldron() {
    Shape plate = smooth({{-27, 10}, {-27, -8}, {-14, -24}, {6, -28}, {24, -16}, {28, 4}, {26, 12}, {0, 17}});
    return lit(plate.moved(-1, 10), dark(gold, 0.16), middlePart) + lit(plate, gold) + fill(disc(-6, -8, 7), "#FFF0C4");
}
}  // namespace

Head heroHead() {
    return {tail() + lit(oval(-6, -62, 56, 58), darkHair, {.shade = none, .rim = none}),
            face(), eye(9, -40) + eye(43, -41, 6.4, 10.6), shutEye(9, -38) + shutEye(43, -39, 8),
            feather().moved(-50, -70) + fringe()};
}

/// Vesperin, the young knight.
void drawHero(Album& album) {
    Head head = heroHead();
    Puppet hero{.name = "hero", .page = "cast", .size = 1.16, .sharp = 1.75, .bones = humanBones()};
    hero.bones.push_back({"tail", "head", -22, -236});
    hero.bones.push_back({"feather", "head", -47, -238});
    hero.parts = {
        groundShadow(78),
        {"cape", "cape", cape()},
        {"armF", "armF", arm(dark(blue, 0.25), dark(leather, 0.2), dark(cream, 0.12))},
        {"legF", "legF", leg(dark(trousers, 0.2), dark(leather, 0.22), dark(cream, 0.12))},
        {"legN", "legN", leg(trousers, leather)},
        {"torso", "chest", torso()},
        {"tail", "tail", tail().moved(25, 68)},
        {"hairB", "head", lit(oval(-6, -62, 56, 58), darkHair, {.shade = none, .rim = none})},
        {"scarf", "chest", scarf()},
        {"head", "head", head.face},
        {"eyes", "head", head.eyes},
        {"eyes", "head", head.shut, "shut"},
        {"feather", "feather", feather()},
        {"hairF", "head", fringe()},
        {"sword", "handN", sword()},
        {"armN", "armN", arm(blue)},
        {"pauldron", "armN", pauldron()},
    };
    addHeroMoves(hero);
    album.add(hero);
}

}  // namespace art
