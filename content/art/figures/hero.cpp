/*
 * Builds the young hero for two uses that share the same drawings. heroHead stacks the whole head
 * into one set of layers, while drawHero takes it apart again, so that tail and feather can swing
 * on bones of their own and clothes can go between the layers. Clothing is drawn once per tier and
 * filed under skins, so a change of outfit swaps the drawings in the same slots. Parts are added
 * from back to front, and the moves come after them.
 */
#include "heads.h"
#include "moves.h"
#include "wardrobe.h"

namespace art {

namespace {
const Ink hair = "#5C2F50", darkHair = dark(hair, 0.2), indigo = "#31407F";

// The root is at zero, and the turn of 14 degrees covers vane and quill together, so the feather
// can swing about its root.
Drawing feather() {
    Shape vane = smooth({{0, 0},
                         {-14, -16},
                         {-44, -30},
                         {-78, -32},
                         {-108, -18, 1},
                         {-88, -6},
                         {-72, 2},
                         {-66, 10, 1},
                         {-34, 14},
                         {-10, 10}});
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
           lit(smooth({{-52, -18},
                       {-64, -48},
                       {-62, -84},
                       {-38, -114},
                       {2, -124},
                       {42, -114},
                       {65, -84},
                       {64, -56},
                       {58, -46},
                       {52, -60},
                       {40, -84},
                       {0, -92},
                       {-30, -76},
                       {-38, -44},
                       {-44, -20}}),
               hair, {.shade = {6, 8}}) +
           strands({{-30, -94, -46, -22, 32, -8},
                    {46, -98, 60, -40, 22, -8},
                    {-12, -98, 0, -54, 36, 6},
                    {-4, -106, 50, -60, 42, -14}},
                   hair, soft) +
           fill(smooth({{-40, -88}, {-18, -106}, {14, -112}, {34, -106}, {10, -104}, {-14, -97}}),
                blend(hair, "#FFB07A", 0.5)) +
           lit(disc(-50, -66, 11), gold, {.shade = {3, 3}}) + fill(sparkle(-50, -66, 9, 0.2), "#FFF6D8");
}

Drawing tail() {
    return strands({{-20, -104, -92, -128, 44, 10},
                    {-24, -40, -84, 0, 44, -12},
                    {-30, -66, -112, -36, 48, -12},
                    {-30, -88, -112, -84, 50, -6}},
                   darkHair);
}

// Lining and cloth have much the same outline, but the lining reaches down to 112 and the cloth to
// 94, so a strip of the lower layer shows along the hem.
Drawing cape() {
    Shape lining = smooth({{14, -6},
                           {-16, -10},
                           {-52, 8},
                           {-88, 40},
                           {-120, 84},
                           {-112, 92},
                           {-92, 88},
                           {-84, 84, 1},
                           {-84, 104},
                           {-72, 112},
                           {-42, 104},
                           {-8, 84},
                           {16, 40}});
    Shape cloth = smooth({{14, -6},
                          {-16, -10},
                          {-50, 6},
                          {-82, 34},
                          {-106, 68},
                          {-98, 76},
                          {-80, 72},
                          {-70, 68, 1},
                          {-72, 88},
                          {-60, 94},
                          {-36, 88},
                          {-6, 70},
                          {16, 36}});
    return lit(lining, "#E4573D", {.shade = {6, 7}}) + lit(cloth, indigo, {.shade = {12, 10}});
}

Drawing scarf() {
    return lit(onChest(smooth(
                   {{-36, -168}, {-20, -182}, {6, -186}, {32, -180}, {42, -166}, {28, -154}, {4, -148}, {-24, -154}})),
               ember, {.shade = {8, 8}});
}

}  // namespace

// The feather goes under the fringe, whose gold disc at (-50, -66) hides its root at (-50, -70).
// The tail and the oval of back hair appear again in drawHero as separate parts; change them in
// both places, or portrait and figure will differ.
Head heroHead() {
    return {tail() + lit(oval(-6, -62, 56, 58), darkHair, {.shade = none, .rim = none}), face(),
            eye(9, -40) + eye(43, -41, 6.4, 10.6), shutEye(9, -38) + shutEye(43, -39, 8),
            feather().moved(-50, -70) + fringe()};
}

/// Vesperin, the young knight.
void drawHero(Album& album) {
    Head head = heroHead();
    Puppet hero{.name = "hero", .page = "hero", .size = 1.16, .sharp = 1.75, .bones = humanBones()};
    // The two new joints must agree with where heroHead draws these pieces. The tail part is
    // shifted by (25, 68), and -22 + 25 and -236 + 68 give a head joint at (3, -168). For the
    // feather, -47 + 50 and -238 + 70 give the same point.
    hero.bones.push_back({"tail", "head", -22, -236});
    hero.bones.push_back({"feather", "head", -47, -238});

    auto add = [&](const Part& part) { hero.parts.push_back(part); };
    // Clothes come in every tier; some he only has when he wears them.
    auto dress = [&](const std::string& kind, const char* slot, const char* bone, int from, auto draw) {
        // Tier 0 goes into the default skin, higher ones into names like coat/1. When from is 1
        // there is no default drawing, which is the case for shield and helmet. Pieces of one kind
        // share a skin name, so coat/1 changes torso, arms and pauldron together. The loop
        // includes bestTier, so outfits needs an entry for it.
        for (int tier = from; tier <= bestTier; tier++)
            add({.slot = slot,
                 .bone = bone,
                 .drawing = draw(outfits[tier]),
                 .skin = tier ? kind + "/" + std::to_string(tier) : "default"});
    };
    add(groundShadow(78));
    add({"cape", "cape", cape()});
    // Limbs on the far side get darkened inks and come before the torso, so they read as being
    // behind him.
    dress("coat", "armF", "armF", 0,
          [](auto& o) { return arm(dark(o.cloth, 0.25), dark(leather, 0.2), dark(o.plate, 0.12)); });
    dress("shield", "shield", "handF", 1, shield);
    dress("shoes", "legF", "legF", 0,
          [](auto& o) { return leg(dark(o.trousers, 0.2), dark(o.boot, 0.22), dark(o.plate, 0.12)); });
    dress("shoes", "legN", "legN", 0, [](auto& o) { return leg(o.trousers, o.boot, o.plate); });
    dress("coat", "torso", "chest", 0, coat);
    add({"tail", "tail", tail().moved(25, 68)});
    add({"hairB", "head", lit(oval(-6, -62, 56, 58), darkHair, {.shade = none, .rim = none})});
    add({"scarf", "chest", scarf()});
    add({"head", "head", head.face});
    add({"eyes", "head", head.eyes});
    add({"eyes", "head", head.shut, "shut"});
    add({"feather", "feather", feather()});
    add({"hairF", "head", fringe()});
    dress("helmet", "helmet", "head", 1, helmet);
    // The sword comes before the near arm, so that the arm lies over it.
    dress("weapon", "sword", "handN", 0, sword);
    dress("coat", "armN", "armN", 0, [](auto& o) { return arm(o.cloth, leather, o.plate); });
    dress("coat", "pauldron", "armN", 0, pauldron);
    addHeroMoves(hero);
    album.add(hero);
}

}  // namespace art
