/*
 * Builds a broad fighter as a jointed puppet and puts him in the album. Small helpers draw each
 * piece around the point where its bone holds it. drawWarrior then lays out the bones, lists the
 * parts, has the head and the common moves added, and appends an attack clip of its own. Parts are
 * listed from back to front, so the order of the pushes decides what covers what. Parts, clips and
 * slots find their targets by name, so a renamed bone or part has to change in each of them.
 */
#include "heads.h"
#include "moves.h"

namespace art {

namespace {
const Ink yellow = "#F0B93A", beard = "#A6532C", tan = "#F5BE8C", tanShade = "#D98E66", mail = "#5B6C98",
          trousers = "#4A3A55";

// The beard goes over the lower skull, the lighter shape over the beard and the small oval over
// both, so the order of the sum matters. The features sit around x 25 rather than 0, which turns
// the face to the right.
Drawing face() {
    return skull(tan, tanShade) + brow(6, -60, 24, 6, beard, 8) + brow(43, -60, 18, -6, beard, 8) +
           lit(smooth({{-46, -34},
                       {-30, -18},
                       {-4, -22},
                       {26, -30},
                       {50, -24},
                       {60, -34},
                       {60, -2},
                       {44, 24},
                       {16, 36},
                       {-16, 24},
                       {-40, 4}}),
               beard, {.shade = {7, 9}}) +
           lit(smooth({{26, -30},
                       {10, -34},
                       {-10, -24},
                       {-18, -12},
                       {-2, -10},
                       {16, -14},
                       {26, -20},
                       {36, -14},
                       {52, -12},
                       {62, -16},
                       {52, -28},
                       {40, -34}}),
               blend(beard, "#FFB070", 0.25), {.shade = {3, 5}}) +
           lit(oval(27, -32, 9, 7.5), "#F09A74", {.shade = {3, 3}});
}

// The cream strip runs from y -140 to -60, past the dome's top at -132. The inlay cuts it to the
// dome, so its ends need not follow the curve.
Drawing helmet() {
    Shape dome = smooth({{-64, -60}, {-64, -88}, {-42, -120}, {0, -132}, {42, -122}, {66, -90}, {68, -62}, {0, -74}});
    Light light{.shade = {10, 9}};
    return lit(dome, yellow, light) +
           inlay(dome, smooth({{-6, -140}, {14, -140}, {18, -60}, {-4, -60}}), cream, light) +
           lit(rectangle(-74, -78, 150, 17, 8), cream, {.shade = {4, 6}}) +
           lit(oval(-58, -50, 13, 18), yellow, middlePart) +
           lit(lock(-52, -112, -92, -150, 26, 10), cream, {.shade = {4, 5}}) +
           lit(disc(4, -134, 9), ember, {.shade = {3, 3}});
}

Drawing shield() {
    return lit(disc(0, 0, 56), "#B8442F", {.shade = {8, 9}, .rim = {3, 3.4}}) + fill(hoop(0, 0, 47, 42), gold) +
           lit(star(0, 0, 34, 20, 8), gold, {.shade = {4, 5}}) + lit(disc(0, 0, 13), cream, {.shade = {4, 5}});
}

// The grip is at the origin because the part hangs on the hand: the handle reaches from 110 above
// it to 30 below. The head spans -164 to -102 and so overlaps the handle by 8, which leaves no
// gap.
Drawing mallet() {
    return lit(rectangle(-6, -110, 12, 140, 5), leather, {.shade = {4, 0}}) +
           lit(rectangle(-50, -164, 100, 62, 18), "#7C8CAF", {.shade = {9, 12}}) +
           lit(rectangle(-58, -168, 24, 70, 10), gold, {.shade = {6, 8}}) +
           lit(rectangle(34, -168, 24, 70, 10), gold, {.shade = {6, 8}});
}
}  // namespace

Head warriorHead() {
    return {lit(oval(-4, -54, 58, 54), dark(beard, 0.3), {.shade = none, .rim = none}), face(),
            eye(8, -44, 6.6, 9.4) + eye(42, -45, 5.8, 9), shutEye(8, -43, 8) + shutEye(42, -44, 7), helmet()};
}

void drawWarrior(Album& album) {
    Puppet warrior{.name = "warrior", .page = "cast", .size = 1, .sharp = 1.65};
    // Places are given in the figure's own space, with up negative, and not as steps from the
    // parent: hip and chest both stand at y -80. The next number is the turn at rest. armN at 22
    // and handN at -52 add up to -30, so the mallet leans back.
    warrior.bones = {{"root"},
                     {"hip", "root", 0, -80},
                     {"chest", "hip", 0, -80},
                     {"armF", "chest", 44, -148, -18},
                     {"handF", "armF", 46, -90},
                     {"legF", "hip", 24, -82},
                     {"legN", "hip", -22, -82},
                     {"head", "chest", 5, -164, 0, 0.9},
                     {"armN", "chest", -44, -148, 22},
                     {"handN", "armN", -44, -86, -52}};
    Shape torso = onChest(smooth({{-44, -162},
                                  {0, -174},
                                  {46, -162},
                                  {58, -122},
                                  {54, -92},
                                  {56, -66},
                                  {4, -58},
                                  {-50, -66},
                                  {-50, -96},
                                  {-56, -126}}));
    Shape bib =
        onChest(smooth({{-34, -166}, {4, -158}, {40, -164}, {44, -128}, {34, -96}, {4, -86}, {-28, -96}, {-40, -130}}));
    // Scaling works from the joint at the origin, so the arm gets 28 percent wider and 4 percent
    // longer while the shoulder stays in place.
    auto strong = [](const Ink& ink) { return arm(ink, tan, leather).scaled(1.28, 1.04); };
    warrior.parts = {
        groundShadow(84),
        {"mallet", "handN", mallet()},
        {"armF", "armF", strong(dark(mail, 0.2))},
        {"legF", "legF", leg(dark(trousers, 0.2), dark(leather, 0.2), dark(yellow, 0.2)).scaled(1.15, 1)},
        {"legN", "legN", leg(trousers, leather, yellow).scaled(1.15, 1)},
        {"torso", "chest",
         lit(torso, mail, {.shade = {12, 9}}) + lit(bib, yellow, {.shade = {10, 10}}) +
             lit(rectangle(-52, -20, 108, 16, 7), leather, {.shade = {0, 5}}) +
             lit(rectangle(-10, -24, 26, 24, 7), cream, {.shade = {5, 5}})},
    };
    addHead(warrior, warriorHead());
    // The same mallet a second time, now in front of body and head. The slots of the attack hide
    // the rear one at 0.38 and show this one, then swap back at 0.8. Both times must match in the
    // two slots, or he holds two mallets or none.
    warrior.parts.push_back({"malletFront", "handN", mallet(), "", false});
    warrior.parts.push_back({"armN", "armN", strong(mail)});
    warrior.parts.push_back({"shield", "handF", shield().moved(8, -8)});
    // Keys hold whole turns, not changes from the rest pose, so the attack's arm tracks begin and
    // end on the bones' own -18, 22 and -52. Change one and the other must follow. armN and handN
    // add up to -50 at 0.34 and to 92 at 0.46, where the mallet comes down in front and "fire"
    // goes off.
    addHumanMoves(warrior, {.stride = 20, .heavy = 1.15, .loose = {}});

    // The mallet comes over his head with both legs behind it.
    warrior.clips.push_back(
        {.name = "attack",
         .length = 0.95,
         .tracks = {{"hip", {{0}, slowStart({0.34, 0, -12, 3}), {0.46, 0, 22, 9}, {0.68, 0, 23, 9}, {0.95}}},
                    {"chest", {{0}, slowStart({0.34, -16}), {0.46, 22}, {0.68, 24}, {0.95}}},
                    {"head", {{0}, {0.34, 10}, {0.46, -16}, {0.68, -16}, {0.95}}},
                    {"legN", {{0}, {0.34, 8}, {0.46, 28}, {0.68, 29}, {0.95}}},
                    {"legF", {{0}, {0.34, -8}, {0.46, -26}, {0.68, -26}, {0.95}}},
                    {"armF", {{0, -18}, {0.34, -50}, {0.46, 30}, {0.68, 30}, {0.95, -18}}},
                    {"armN", {{0, 22}, slowStart({0.34, 150}), {0.46, 292}, {0.68, 296}, {0.95, 22}}},
                    {"handN", {{0, -52}, slowStart({0.34, -200}), {0.46, -200}, {0.68, -198}, {0.95, -52}}}},
         .events = {{0.46f, "fire"}},
         .slots = {{"mallet", {{0.38f, 1, ""}, {0.8f, 1, "mallet"}}},
                   {"malletFront", {{0.38f, 1, "malletFront"}, {0.8f, 1, ""}}}}});
    album.add(warrior);
}

}  // namespace art
