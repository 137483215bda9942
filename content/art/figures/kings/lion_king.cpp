/*
 * Draws the lion king piece by piece, hangs the pieces on the beast skeleton and hands the
 * finished puppet to the album. The extra bones go in before the clips, because royalClip looks up
 * each bone's rest turn. The ordinary moves come next, then two royal strikes, a stun and a
 * prouder copy of the idle. Slot keys in the clips swap the eyes and show mouth, wave and stars,
 * so names in the parts list and in the clips must match.
 */
#include <numbers>

#include "../lion/lions.h"
#include "kings.h"

namespace art {

namespace {
// Body and paws are painted from `royal`, mane, tail and face from `goldenMane`. The first and
// third colours are the same in both; change them together or the head no longer matches the body.
const Uniform royal{"#F0B562", "#C8312F", "#FFD368", "#5E1F54"};
const Uniform goldenMane{"#F0B562", "#E57A22", "#FFD368", "#8A3A1E"};

Drawing crown() {
    Shape band =
        smooth({{-60, 6, 1}, {-74, -66, 1}, {-36, -30}, {0, -88, 1}, {36, -30}, {74, -66, 1}, {60, 6, 1}, {0, 18}});
    return lit(band, brightGold, {.shade = {10, 10}}) +
           lit(disc(-74, -70, 10) | disc(0, -92, 13) | disc(74, -70, 10), cream, smallPart) +
           lit(polygon({{0, -46}, {15, -24}, {0, -2}, {-15, -24}}), alert, middlePart) +
           lit(disc(-36, -10, 8) | disc(36, -10, 8), "#4FA9EE", smallPart) +
           lit(ribbon({{-60, 4}, {0, 16}, {60, 4}}, 10), "#FFF6E6", smallPart);
}

/// Ermine, and a train that somebody else has to carry.
Drawing robe() {
    Shape cloth = smooth({{-86, 4},
                          {0, -18},
                          {86, 4},
                          {124, 70},
                          {150, 160, 1},
                          {84, 148},
                          {10, 162},
                          {-70, 148},
                          {-132, 160, 1},
                          {-112, 74}});
    Light light{.shade = {18, 9}};
    Drawing spots;
    // Nine tails, from x -120 to 136, are each cut to the cloth, so the outer ones cannot hang
    // over its edge.
    for (double x = -120; x < 140; x += 32) spots += fill(cloth & lock(x, 138, x + 2, 156, 7), "#3A2A4E");
    return lit(cloth, royal.cloth, light) +
           inlay(cloth, smooth({{-170, 126}, {10, 140}, {180, 126}, {180, 190}, {-170, 190}}), "#FFF6E6", light) +
           spots;
}
Drawing ermine() {
    Shape fur = onChest(smooth({{-92, -148},
                                {-50, -176},
                                {0, -164},
                                {50, -176},
                                {96, -148},
                                {82, -118},
                                {40, -128},
                                {0, -112},
                                {-40, -128},
                                {-80, -118}}));
    Drawing spots;
    // Only the fur outline goes through onChest. The spots and the clasp are placed directly, so
    // moving the outline does not carry them along.
    for (auto [x, y] : {std::pair{-70., -62.}, {-38., -72.}, {0., -58.}, {40., -72.}, {72., -62.}})
        spots += fill(lock(x, y - 6, x, y + 9, 7), "#3A2A4E");
    return lit(fur, "#FFF6E6", {.shade = {9, 10}, .shadeInk = Ink("#D9A8A8")}) + spots +
           lit(disc(0, -50, 14), brightGold, smallPart);
}

Drawing roaring() {
    return fill(smooth({{-62, 8}, {-40, 2}, {-14, 10}, {-6, 34}, {-20, 60}, {-44, 62}, {-60, 40}}), "#6E1F2C") +
           fill(smooth({{-54, 44}, {-36, 36}, {-18, 44}, {-26, 58}, {-46, 58}}), "#F0837A") +
           fill(polygon({{-58, 10}, {-46, 8}, {-51, 26}}) | polygon({{-24, 8}, {-11, 12}, {-17, 27}}) |
                    polygon({{-52, 54}, {-42, 58}, {-49, 42}}) | polygon({{-26, 57}, {-17, 52}, {-21, 42}}),
                "#FFFDF2");
}

Drawing sceptre() {
    // The sun is built round the origin so that its rays can be turned in steps of 30 degrees,
    // long and short by turns, and only then lifted to the top of the staff.
    Drawing rays;
    for (int i = 0; i < 12; i++)
        rays += lit(lock(30, 0, i % 2 ? 70 : 92, 0, 26, 0, 0.2).turned(i * 30), brightGold, smallPart);
    return lit(rectangle(-8, -170, 16, 270, 8), "#8A2F3E", {.shade = {5, 0}}) +
           (rays + lit(disc(0, 0, 44), "#FFF0B8", {.shade = {9, 10}, .shadeInk = Ink("#F2A23A")}) +
            fill(sparkle(0, 0, 34, 0.24), "#FFFFFF"))
               .moved(0, -204) +
           lit(rectangle(-16, -156, 32, 15, 7) | disc(0, 102, 14), brightGold, smallPart);
}

Drawing dizzyEye(double x, double y) {
    std::vector<Point> spiral;
    // The radius grows from 1 to 12 over almost two turns (11 * 1.1 = 12.1 radians); with half the
    // ribbon's width that makes 13.5, just inside the white disc of 14.
    for (int i = 0; i < 12; i++) spiral.push_back({x + std::cos(i * 1.1) * (1 + i), y + std::sin(i * 1.1) * (1 + i)});
    return fill(disc(x, y, 14), "#FFF8E6") + fill(ribbon(spiral, 3), ink);
}

/// Down on the floor, with the crown over one ear and stars going round.
Clip stunned(const Puppet& king) {
    Clip clip{.name = "stun", .length = 2};
    // Takes the motion sway makes from `reach` and shifts every key by `pose`, so the king rocks
    // about a slumped position. Turn and shift are added, `high` is multiplied, and a `wide` in
    // the pose is ignored.
    auto hold = [&](const char* bone, const Key& pose, const Key& reach = {}, double late = 0) {
        Track track = sway(king, bone, clip.length, reach, late);
        for (auto& key : track.keys) key.turn += pose.turn, key.x += pose.x, key.y += pose.y, key.high *= pose.high;
        clip.tracks.push_back(track);
    };
    hold("hip", {.y = 52});
    hold("legF", {.turn = 84, .x = -14});
    hold("legN", {.turn = 70, .x = -20, .y = 4});
    hold("cape", {.high = 0.7});
    hold("chest", {.turn = 3}, {.turn = 4});
    hold("head", {.turn = -8, .y = 8}, {.turn = 8, .x = 5}, 0.15);
    hold("brow", {.turn = 26, .x = 30, .y = 10}, {.turn = 4}, 0.3);
    hold("armF", {.turn = -6}, {.turn = 4}, 0.2);
    hold("armN", {.turn = 10}, {.turn = 2}, 0.2);
    hold("handN", {.turn = 42});
    hold("tail", {.turn = 24}, {.turn = 4});
    clip.slots = {{"eyes", {{0, 1, "dizzy"}}}};
    for (int i = 0; i < 3; i++) {
        const std::string name = "star" + std::to_string(i);
        Track orbit{name};
        // One circle in 24 steps. The times run from 0 to 2 and must end at the clip's length; the
        // 25th key returns to the first place, so the loop has no jump. i / 3. sets the stars a
        // third of a circle apart. A star is largest, 1.25, at the bottom of the flat ellipse and
        // smallest, 0.75, at the top, which reads as near and far.
        for (int step = 0; step <= 24; step++) {
            const double angle = (step / 24. + i / 3.) * 2 * std::numbers::pi, size = 1 + std::sin(angle) * 0.25;
            orbit.keys.push_back(
                {step / 12., step * 15., std::cos(angle) * 120, std::sin(angle) * 26, size, size, Key::straight});
        }
        clip.tracks.push_back(orbit);
        clip.slots.push_back({name, {{0, 1, name}}});
    }
    return clip;
}
}  // namespace

/// The king of courage. The chandeliers of his hall obey him.
void drawLionKing(Album& album) {
    Puppet king{.name = "lion-king", .page = "king-lion", .size = 1.34, .sharp = 1.9, .bones = beastBones()};
    king.bones.push_back({"wave", "head", -46, -196});
    // Listed from back to front. The three "eyes" entries share one slot, and clips pick "shut",
    // "dizzy" or, for the plain pair, "eyes". Parts marked false stay hidden until a slot key
    // shows them.
    king.parts = {
        groundShadow(140),
        {"cape", "cape", robe()},
        {"tail", "tail", beastTail(goldenMane)},
        {"weapon", "handN", sceptre()},
        {"armF", "armF", paw(royal, true)},
        {"legF", "legF", hindLeg(royal, true)},
        {"legN", "legN", hindLeg(royal, false)},
        {"torso", "chest", beastTorso(royal)},
        {"mane", "head", mane(goldenMane).scaled(1.14)},
        {"ermine", "chest", ermine()},
        {"head", "head", lionFace(goldenMane)},
        {"mouth", "head", roaring(), "", false},
        {"eyes", "head", beastEye(-50, -10, 0.92) + beastEye(-4, -11, 1)},
        {"eyes", "head", shutEye(-50, -10, 8) + shutEye(-4, -11), "shut"},
        {"eyes", "head", dizzyEye(-50, -10) + dizzyEye(-4, -11), "dizzy"},
        {"crown", "brow", crown().moved(0, -10)},
        {"weaponFront", "handN", sceptre(), "", false},
        {"armN", "armN", paw(royal, false)},
        {"wave", "wave", shockwave("#FFB04A", -1).moved(-60, 0), "", false, 1.4},
    };
    // These names must equal the ones stunned builds from "star" and a number.
    for (const char* name : {"star0", "star1", "star2"}) {
        king.bones.push_back({name, "chest", -10, -350});
        king.parts.push_back({name, name, lit(star(0, 0, 22, 11, 5), "#FFF0B8", smallPart), "", false});
    }
    // Has to run before the alias further down, which copies the "idle" made here.
    addHumanMoves(king, {.facing = -1, .stride = 14, .heavy = 1.5, .loose = {"tail", "cape"}, .swing = 4});

    // The sceptre strikes the floor, and the hall shakes.
    Clip attack = royalClip(king, "attack", 1.3,
                            {{"hip", {.x = 10, .y = -16}, {.x = -22, .y = 10}},
                             {"chest", {.turn = 12}, {.turn = -14}},
                             {"head", {.turn = -10}, {.turn = 10}},
                             {"armN", {.turn = -112}, {.turn = 8}},
                             {"handN", {.turn = 92}, {.turn = -26, .y = 8}},
                             {"armF", {.turn = 60}, {.turn = -30}},
                             {"cape", {.turn = -6}, {.turn = 14}},
                             {"tail", {.turn = 20}, {.turn = -24}}});
    // He breathes in, and everybody hears the rest.
    Clip skill = royalClip(king, "skill", 1.8,
                           {{"hip", {.x = 18, .y = 4}, {.x = -30, .y = 8}},
                            {"chest", {.turn = 16, .wide = 1.06, .high = 1.05}, {.turn = -16}},
                            {"head", {.turn = 20}, {.turn = -4, .wide = 1.12, .high = 1.12}},
                            {"armN", {.turn = -40}, {.turn = 50}},
                            {"armF", {.turn = 40}, {.turn = 80}},
                            {"cape", {.turn = -10}, {.turn = 26}},
                            {"tail", {.turn = 26}, {.turn = -30}},
                            {"wave", {.wide = 0.2, .high = 0.2}, {.wide = 1.5, .high = 1.5}}});
    // Read back from the clip, so the face follows when the length changes: 1.8 puts the blow at
    // 0.784, the open eyes and mouth at 0.724 and the wave at 0.744. The later slot times are
    // plain numbers and must be moved by hand.
    const float blow = skill.events[0].time;
    skill.slots = {{"mouth", {{blow - 0.06f, 1, "mouth"}, {1.32f, 1, ""}}},
                   {"eyes", {{0.2f, 1, "shut"}, {blow - 0.06f, 1, "eyes"}}},
                   {"wave", {{blow - 0.04f, 1, "wave"}, {1.3f, 0.5, "wave"}, {1.42f, 1, ""}}}};
    king.clips.push_back(attack);
    king.clips.push_back(skill);
    king.clips.push_back(stunned(king));
    // Before his master he stands with his chest out and his sceptre high.
    alias(king, "idle", "idle_2");
    // Works on the last clip, so nothing may be added between the alias and this loop. The same
    // turn goes onto each key of a track, which keeps the idle's motion and only moves its centre.
    for (auto& track : king.clips.back().tracks)
        for (auto& key : track.keys)
            key.turn += track.bone == "armN" ? -24 : track.bone == "armF" ? 30 : track.bone == "head" ? 6 : 0;
    album.add(king);
}

}  // namespace art
