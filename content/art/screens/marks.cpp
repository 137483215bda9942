/*
 * Draws a set of small, unrelated signs and adds them to the album's page of marks. Each function
 * returns one drawing around its own middle, and drawMarks decides on name and size. Signs with
 * two states come from one function with a flag or two inks, so both states keep the same outline
 * and can replace each other in place.
 */
#include "props.h"

namespace art {

using namespace prop;

namespace {
/// The second logo: a paper boat under the evening star.
Drawing paperBoat() {
    const Shape sky = disc(0, 0, 82);
    Shape waves = rectangle(-90, 40, 180, 60);
    // Seven discs bite scallops out of the water's top edge. They are 30 apart with a radius of
    // 17, so neighbours overlap: the hollows reach down to 51 and the crests between them stop at
    // 42.
    for (int i = -3; i <= 3; i++) waves = waves - disc(i * 30, 34, 17);
    // The water comes after the boat, so it hides the foot of the hull, which goes down to 56. It
    // is cut to the sky's disc to stay inside the gold rim.
    return lit(disc(0, 0, 92), gold, middlePart) +
           fill(sky, downwards({{0, "#24346C"}, {0.45, "#8A5A9C"}, {0.8, "#FFB98A"}})) +
           fill(polygon({{-4, -38}, {-34, 20}, {-4, 26}}), cream) +
           fill(polygon({{-4, -38}, {28, 20}, {-4, 26}}), "#D9BFB0") +
           fill(polygon({{-62, 8}, {-4, 24}, {24, 56}, {-36, 56}}), "#FFFDF4") +
           fill(polygon({{58, 8}, {-4, 24}, {-16, 56}, {30, 56}}), "#EBD6BC") +
           lit(waves & sky, "#2F73B8", {.shade = none, .rim = {0, 3}}) + twinkles({{34, -42, 22}, {-42, -36, 8}});
}

Drawing targetRing(const Shape& outside) {
    Drawing all;
    // Three faint bands overlap near the outline, but only the first reaches out to 14, so the
    // glow thins towards the outside. It works from whatever outline is given, which lets a circle
    // and a rounded frame share it.
    for (double reach : {14., 10., 6.}) all += fill(edge(outside.grown(reach), reach + 10), brightGold, 0.16);
    return all + fill(edge(outside.grown(2.5), 13), "#5A1530") +
           fill(edge(outside, 8), downwards("#FFF6D0", "#FFC247"));
}

Drawing spinner() {
    Drawing all;
    // Eight sparks grow from 9 to 20.2 in size and from 0.3 to 1 in opacity as they go round. The
    // last has turned by 360 degrees, so the brightest stands at the top, right next to the
    // faintest.
    for (int i = 0; i < 8; i++)
        all +=
            fill(sparkle(0, -42, 9 + i * 1.6, 0.3).turned(i * 45 + 45), blend("#F9A233", cream, i / 7.), 0.3 + i * 0.1);
    return all;
}

Drawing infinity() {
    // One half of the sign, doubled by mirroring. Both ends run past zero to -4, so the halves
    // cross in the middle instead of just touching.
    const Shape loop =
        paired(ribbon({{-4, 5}, {0, 0}, {12, -13}, {25, -15}, {35, 0}, {25, 15}, {12, 13}, {0, 0}, {-4, -5}}, 10));
    return fill(loop.grown(4), night) + lit(loop, brightGold, fine);
}

Drawing collectionStar(bool gained) {
    const Shape shape = star(0, 2, 29, 15, 5).cleaned(2);
    if (!gained) return fill(shape.grown(3), "#3B4D8E") + fill(shape, well);
    return fill(shape.grown(3), "#7A3418") + lit(shape, brightGold, {.shade = {3, 4}, .shadeInk = "#F9A233"});
}

Drawing levelBadge(const Ink& metal, const Ink& ink) {
    // Equal radii turn a star of three points into a hexagon.
    const Shape board = star(0, 0, 45, 45, 3).cleaned(7);
    return lifted(board, metal, smallPart) + fill(board.grown(-6), downwards(ink, dark(ink, 0.5)));
}

/// Around a learned skill: gold with a spark in each corner for an active one, plain silver for a passive one.
Drawing skillFrame(bool active) {
    Drawing all = lit(edge(rectangle(-54, -54, 108, 108, 22), 6), active ? brightGold : silver, fine);
    // The passive frame ends here; the sparks in the corners belong to the active one.
    if (!active) return all;
    for (double x : {-45., 45.})
        for (double y : {-45., 45.}) all += fill(sparkle(x, y, 12, 0.3), cream);
    return all;
}

Drawing books() {
    Drawing all = lit(rectangle(-44, 32, 88, 10, 4), timber, fine);
    // A book has its lower left corner at zero, so moving it to 32 sets it on the shelf and
    // turning it tips it over that corner. Tipped by 13 degrees, the last book's top comes to
    // about x = 8 and leans on the second one, which ends at 7.
    auto book = [](double wide, double high, const Ink& ink) {
        return lit(rectangle(0, -high, wide, high, 4), ink, smallPart) +
               fill(
                   rectangle(0, 8 - high, wide, 4) | rectangle(0, -12, wide, 4) | sparkle(wide / 2, -high / 2, 8, 0.24),
                   brightGold);
    };
    return all + book(22, 62, "#3F7FC4").moved(-40, 32) + book(24, 74, velvet).moved(-17, 32) +
           book(20, 62, "#3FA070").turned(-13).moved(22, 33);
}
}  // namespace

/// Small signs that several screens use.
void drawMarks(Album& album) {
    add(album, "marks", "logo-second", paperBoat(), 192, 192);
    add(album, "marks", "target-ring", targetRing(disc(0, 0, 110)), 256, 256);
    album.add("marks", {.name = "ui/target-frame",
                        .drawing = targetRing(rectangle(0, 0, 96, 96, 32)),
                        .frame = Box::sized(0, 0, 96, 96),
                        .cut = {52, 52, 52, 52}});
    add(album, "marks", "spinner", spinner(), 128, 128);
    add(album, "marks", "level-badge", levelBadge(silver, "#3D529B"), 96, 96);
    add(album, "marks", "level-badge:on", levelBadge(brightGold, "#D9612B"), 96, 96);
    add(album, "marks", "ui_skill_active", skillFrame(true), 116, 116);
    add(album, "marks", "ui_skill_passive", skillFrame(false), 116, 116);
    add(album, "marks", "infinity", infinity(), 96, 48);
    add(album, "marks", "collection-star", collectionStar(false), 64, 64);
    add(album, "marks", "collection-star:on", collectionStar(true), 64, 64);
    album.add("marks",
              {.name = "icon/icon_t_library", .drawing = books(), .sharp = 1.5, .frame = Box::sized(-48, -48, 96, 96)});
}

}  // namespace art
