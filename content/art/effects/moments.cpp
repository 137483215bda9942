/*
 * Builds three puppets for big moments and adds them to an album: a level-up glow, a gift box and
 * a forge. Each builder fills bones and parts first, then clips whose tracks move bones and whose
 * slots switch parts on and off by name. Parts marked false stay hidden until a slot names them.
 * The helpers sparks and shows write into the clip, and sparks also into the puppet, so both must
 * run before the clip is copied into p.clips.
 */
#include "../figures/moves.h"
#include "../gallery.h"

namespace art {

namespace {
const Ink white = "#FFFDF0", sun = "#FFE28A", mint = "#7FE6B0";

// Fades from white through the ink to nothing, so the disc shows no hard rim. strength is the
// opacity in the middle; at 0.4 of the radius 0.6 of it is left, which is 0.54 for the default
// 0.9.
Drawing halo(const Ink& ink, double r, double strength = 0.9) {
    return fill(disc(0, 0, r), outwards({{0, white, strength}, {0.4, ink, strength * 0.6}, {1, ink, 0}}));
}

Drawing beams(const Ink& ink, int count, double length) {
    Drawing rays;
    // Odd beams are wide and even ones narrow. An even count, such as the 12 and 14 used here,
    // keeps them alternating all the way round; an odd count would put two narrow beams side by
    // side where the circle closes.
    for (int i = 0; i < count; i++)
        rays += fill(polygon({{-7, -30}, {i % 2 ? -30. : -20., -length}, {i % 2 ? 30. : 20., -length}, {7, -30}})
                         .turned(i * 360. / count),
                     downwards({{0, ink, 0}, {1, ink, 0.85}}));
    return rays;
}

/// Sparks that leave a place, each on its own bone, and are gone at the end of the clip.
void sparks(Puppet& p, Clip& clip, const std::string& prefix, int count, double start, double reach, double rise,
            const std::vector<Ink>& inks) {
    // The bones must be set by now, because the height of every spark is read from the second one.
    // clip.length must be set too and lie beyond start + 0.3, or the keys below would be out of
    // order. inks may not be empty, as its size is a divisor.
    for (int i = 0; i < count; i++) {
        const std::string name = prefix + std::to_string(i);
        // The first spark goes straight up and the rest follow at equal angles. The remainder
        // varies the distance between 0.65 and 1.1 of reach without random numbers, so each run
        // draws the same: for a reach of 170, spark 0 gets 110.5 and spark 1, with remainder 9,
        // gets 187.
        const double angle = (i * 360. / count - 90) * 3.14159265 / 180, far = reach * (0.65 + i * 29 % 10 * 0.05);
        p.bones.push_back({name, "root", 0, p.bones[1].y});
        // Bone, part and slot share one name, which ties the track below to its drawing. A prefix
        // used twice in one puppet would make these names clash.
        p.parts.push_back({name, name,
                           fill(i % 3 ? sparkle(0, 0, 22, 0.22) : star(0, 0, 18, 8, 5), inks[size_t(i) % inks.size()]),
                           "", false});
        clip.tracks.push_back(
            {name,
             {{start, 0, 0, 0, 0.2, 0.2},
              slowEnd({start + 0.3, 90, std::cos(angle) * far, std::sin(angle) * far - rise * 0.4, 1.2, 1.2}),
              {clip.length, 260, std::cos(angle) * far * 1.15, std::sin(angle) * far - rise, 0.1, 0.1}}});
        // The slot is emptied 0.02 before the end, so the last pose of the clip holds no spark.
        clip.slots.push_back({name, {{float(start), 1, name}, {float(clip.length) - 0.02f, 1, ""}}});
    }
}
// The slot must have the same name as its part, since one string serves for both. The part weakens
// at 60 and 80 percent of the span: from 0 to 1.1 it drops to 0.7 at 0.66, to 0.4 at 0.88, and is
// gone at 1.1.
void shows(Clip& clip, const std::string& slot, double from, double to) {
    clip.slots.push_back({slot,
                          {{float(from), 1, slot},
                           {float(from + (to - from) * 0.6), 0.7f, slot},
                           {float(from + (to - from) * 0.8), 0.4f, slot},
                           {float(to), 1, ""}}});
}

/// Somebody has grown: light rises around them.
void drawLevelUp(Album& album) {
    Puppet p{.name = "levelup", .page = "special", .size = 1.2, .sharp = 1};
    // No part hangs on the heart here, but it must stay second: sparks takes its height of -130 as
    // the place where the sparks start.
    p.bones = {{"root"},           {"heart", "root", 0, -130}, {"ring", "root", 0, -6}, {"ring2", "root", 0, -6},
               {"column", "root"}, {"arrow", "root", 0, -150}};
    // The band is 22 wide at the sides and only 10 at front and back, which makes it look like a
    // circle lying on the floor. Both rings use this shape.
    const Shape ring = oval(0, 0, 150, 42) - oval(0, 0, 128, 32);
    p.parts = {{"column", "column",
                fill(smooth({{-92, 0, 1}, {-70, -380, 1}, {70, -380, 1}, {92, 0, 1}, {0, 24}}),
                     downwards({{0, sun, 0}, {0.7, sun, 0.6}, {1, white, 0.95}})),
                "", false, 3},
               {"ring", "ring", fill(ring, white), "", false},
               {"ring2", "ring2", fill(ring, sun), "", false},
               {"arrow", "arrow",
                lit(polygon({{0, -64}, {56, -4}, {24, -4}, {24, 52}, {-24, 52}, {-24, -4}, {-56, -4}}), mint,
                    {.shade = {8, 9}}),
                "", false}};
    Clip clip{.name = "return_l", .length = 1.2};
    clip.tracks = {
        {"column",
         {{0, 0, 0, 0, 0.2, 0.1},
          slowEnd({0.22, 0, 0, 0, 1.15, 1}),
          {0.7, 0, 0, 0, 0.8, 1.1},
          {1.1, 0, 0, 0, 0.1, 1.2}}},
        {"ring", {{0, 0, 0, 0, 0.3, 0.3}, slowEnd({0.4, 0, 0, -20, 1.5, 1.5}), {0.8, 0, 0, -60, 1.6, 1.6}}},
        {"ring2", {{0.14, 0, 0, 0, 0.3, 0.3}, slowEnd({0.6, 0, 0, -150, 1.2, 1.2}), {1.05, 0, 0, -260, 0.9, 0.9}}},
        {"arrow",
         {{0.1, 0, 0, 120, 0.3, 0.3},
          slowEnd({0.34, 0, 0, -24, 1.15, 1.15}),
          {0.46},
          {0.8, 0, 0, -20},
          {1.15, 0, 0, -110, 0.7, 0.7}}}};
    // Each span repeats the first and last key times of the track with the same name. Move both
    // together, or a part will show while it stands still or vanish in mid-flight.
    shows(clip, "column", 0, 1.1);
    shows(clip, "ring", 0, 0.8);
    shows(clip, "ring2", 0.14, 1.05);
    shows(clip, "arrow", 0.1, 1.15);
    sparks(p, clip, "spark", 10, 0.12, 170, 130, {white, sun, mint});
    p.clips = {clip};
    album.add(p);
}

/// A box that cannot wait. "idle", then "open".
void drawGift(Album& album) {
    const Ink wood = "#B5512F", lidInk = "#D9703C";
    const Drawing box =
        lit(rectangle(-92, -112, 184, 112, {6, 6, 18, 18}), wood, {.shade = {16, 14}}) +
        lit(rectangle(-92, -26, 184, 20, 4) | rectangle(-66, -112, 24, 112, 3) | rectangle(42, -112, 24, 112, 3), gold,
            {.shade = {5, 6}});
    const Drawing lid =
        lit(smooth({{-100, 0, 1}, {-96, -52}, {-54, -82}, {54, -82}, {96, -52}, {100, 0, 1}}), lidInk,
            {.shade = {14, 13}}) +
        lit(rectangle(-104, -16, 208, 19, 7) | rectangle(-66, -78, 24, 70, 3) | rectangle(42, -78, 24, 70, 3), gold,
            {.shade = {5, 6}}) +
        lit(rectangle(-20, -30, 40, 52, 10), brightGold, {.shade = {6, 7}}) + fill(sparkle(0, -4, 17, 0.24), white);
    Puppet p{.name = "gift", .page = "special", .size = 1.6, .sharp = 1.4};
    // The lid's bone sits at the left upper corner of the box, as a hinge. Its drawing is moved 96
    // to the right to make up for that, so the closed lid is centred and a turn swings it open
    // about the corner.
    p.bones = {{"root"},        {"heart", "root", 0, -110}, {"rays", "root", 0, -110},
               {"box", "root"}, {"lid", "box", -96, -108},  {"light", "box", 0, -104}};
    p.parts = {
        {"shadow", "root", fill(oval(10, 4, 116, 20), "#1D1638", 0.4), "", true, 3},
        {"rays", "rays", beams(sun, 12, 330), "", false, 2},
        {"halo", "rays", halo(sun, 240), "", false, 4},
        {"light", "light",
         fill(polygon({{-86, 6}, {-150, -230}, {150, -230}, {86, 6}}), downwards({{0, sun, 0}, {1, white, 0.95}})), "",
         false, 3},
        {"box", "box", box},
        {"lid", "lid", lid.moved(96, 0)}};
    // Something inside knocks, twice, and listens.
    Clip idle{.name = "idle", .length = 1.8};
    // The lid follows the box 0.02 later, as if pushed from inside. Both are at rest from 0.5 on
    // and end in the pose they began with, so the clip can repeat without a jump.
    idle.tracks = {
        {"box", {{0}, {0.1, -3, 0, -5}, {0.2, 3, 0, 0}, {0.3, -3, 0, -4}, {0.4, 0, 0, 0, 1.04, 0.96}, {0.5}, {1.8}}},
        {"lid", {{0}, {0.12, -5}, {0.22}, {0.32, -6}, {0.42}, {1.8}}}};
    Clip open{.name = "open", .length = 1.5, .events = {{0.52f, "open"}}};
    // The box shakes, squats at 0.42 and leaps at 0.54, and the lid flies open in the same
    // stretch. The lid's last two keys are equal, which holds it open at -104 until the end.
    open.tracks = {
        {"box",
         {{0},
          {0.08, -5},
          {0.16, 5},
          {0.24, -6},
          {0.32, 6},
          slowStart({0.42, 0, 0, 4, 1.14, 0.82}),
          slowEnd({0.54, 0, 0, -26, 0.92, 1.14}),
          {0.66, 0, 0, 0, 1.05, 0.95},
          {0.76},
          {1.5}}},
        {"lid",
         {{0},
          {0.42},
          slowEnd({0.56, -112, -16, -30}),
          {0.68, -98, -16, -26},
          {0.78, -104, -16, -26},
          {1.5, -104, -16, -26}}},
        {"rays", {{0.48, 0, 0, 0, 0.2, 0.2}, slowEnd({0.64, 20, 0, 0, 1.25, 1.25}), {1.5, 60, 0, 0, 1.1, 1.1}}},
        {"light", {{0.48, 0, 0, 0, 0.4, 0.1}, slowEnd({0.62, 0, 0, 0, 1.1, 1.15}), {1.5}}}};
    // These slots have no closing key, so the light stays on to the end of the clip. The
    // assignment replaces the whole list and must come before sparks, which appends to it.
    open.slots = {{"rays", {{0.48f, 1, "rays"}}}, {"halo", {{0.48f, 1, "halo"}}}, {"light", {{0.48f, 1, "light"}}}};
    sparks(p, open, "spark", 12, 0.5, 250, 90, {white, sun, "#FF8FB0", "#7FE3F0"});
    p.clips = {idle, open};
    album.add(p);
}

/// What comes of hammering: "success" or "failure".
void drawForge(Album& album) {
    const Drawing gem =
        lit(smooth({{0, -84, 1}, {58, -34, 1}, {42, 54, 1}, {0, 84, 1}, {-42, 54, 1}, {-58, -34, 1}}, 0.1), "#5FB8F5",
            {.shade = {13, 14}}) +
        fill(polygon({{0, -78}, {26, -30}, {0, 74}, {-26, -30}}), "#BFE9FF", 0.7) +
        fill(ribbon({{-36, -32}, {-14, -58}}, 7), white, 0.9);
    const Ink grey = "#7C86A8";
    // Both halves use the same three inner points, (-14, -40), (8, -8) and (-12, 30), in opposite
    // order, so they fit together along the crack. The outer points are those of the gem; change
    // them in all three shapes.
    Shape left = smooth({{0, -84, 1}, {-14, -40, 1}, {8, -8, 1}, {-12, 30, 1}, {0, 84, 1}, {-42, 54, 1}, {-58, -34, 1}},
                        0.1),
          right = smooth({{0, -84, 1}, {58, -34, 1}, {42, 54, 1}, {0, 84, 1}, {-12, 30, 1}, {8, -8, 1}, {-14, -40, 1}},
                         0.1);
    const Drawing hammer = lit(rectangle(-8, -20, 16, 150, 7), leather, {.shade = {5, 0}}) +
                           lit(rectangle(-54, -66, 108, 56, 13), "#9FB0D0", {.shade = {9, 11}}) +
                           lit(rectangle(-60, -70, 22, 64, 7), gold, smallPart);
    Puppet p{.name = "forge", .page = "special", .size = 1.6, .sharp = 1.3};
    // The heart and both halves share one place, so the halves lie exactly over the gem at the
    // moment they replace it.
    p.bones = {{"root"},
               {"heart", "root", 0, -110},
               {"rays", "root", 0, -110},
               {"left", "root", 0, -110},
               {"right", "root", 0, -110},
               {"hammer", "root", 150, -60},
               {"ring", "root", 0, -110}};
    p.parts = {{"rays", "rays", beams(sun, 14, 320), "", false, 2},
               {"halo", "rays", halo(sun, 230), "", false, 4},
               {"gem", "heart", gem},
               {"left", "left", lit(left, grey, {.shade = {8, 9}}), "", false},
               {"right", "right", lit(right, grey, {.shade = {8, 9}}), "", false},
               {"ring", "ring", fill(hoop(0, 0, 130, 112), white), "", false, 1.5},
               {"hammer", "hammer", hammer.turned(0)}};
    // Three blows; the last one decides.
    Track blows{"hammer", {{0, 30}}};
    // The gem hangs on the heart, so this track squashes it under each blow.
    Track struck{"heart", {{0}}};
    // Each blow adds keys from 0.08 before it to 0.12 after it, so two blows must be more than 0.2
    // apart to keep the keys in order. The rest key 0.01 before the blow keeps the gem from
    // starting to squash too early. The last time, 0.86, is written out again in the events, slots
    // and tracks below.
    for (double at : {0.2, 0.5, 0.86}) {
        blows.keys.push_back(slowStart({at - 0.08, 64, 14, -40}));
        blows.keys.push_back({at, -52, -30, 0});
        blows.keys.push_back({at + 0.12, 26, 6, -14});
        struck.keys.push_back({at - 0.01});
        struck.keys.push_back({at + 0.03, 0, 0, 9, 1.16, 0.8});
        struck.keys.push_back({at + 0.12, 0, 0, -3, 0.96, 1.05});
    }
    blows.keys.push_back({1.1, 60, 90, -40});
    Clip success{.name = "success", .length = 1.9, .tracks = {blows, struck}, .events = {{0.86f, "done"}}};
    // Index 1 is the copy of struck, by the order in the list above. The new keys follow its last
    // one at 0.98 and lift the gem; failure gets its own copy of struck without them.
    success.tracks[1].keys.push_back(slowEnd({1.08, 0, 0, -22, 1.3, 1.3}));
    success.tracks[1].keys.push_back({1.3, 0, 0, -12, 1.15, 1.15});
    success.tracks[1].keys.push_back({1.9, 0, 0, -16, 1.15, 1.15});
    success.tracks.push_back({"rays", {{0.86, 0, 0, 0, 0.1, 0.1}, slowEnd({1.06, 20, 0, 0, 1.2, 1.2}), {1.9, 64}}});
    success.tracks.push_back({"ring", {{0.86, 0, 0, 0, 0.2, 0.2}, slowEnd({1.3, 0, 0, 0, 2.1, 2.1})}});
    // Assigned before shows and sparks, which append their own slots. The hammer is at half
    // strength at 1.02 and gone at 1.1, when its track ends.
    success.slots = {{"hammer", {{1.02f, 0.5f, "hammer"}, {1.1f, 1, ""}}},
                     {"rays", {{0.86f, 1, "rays"}}},
                     {"halo", {{0.86f, 1, "halo"}}}};
    shows(success, "ring", 0.86, 1.3);
    sparks(p, success, "spark", 12, 0.88, 260, 60, {white, sun, mint});
    // It cracks, and both halves lie down.
    Clip failure{.name = "failure", .length = 1.9, .tracks = {blows, struck}, .events = {{0.86f, "done"}}};
    // The half springs loose, hesitates, then tips over and rocks once, from -86 to -78 and back
    // to -84 degrees.
    failure.tracks.push_back({"left",
                              {{0.86},
                               {0.92, -6, -8, 4},
                               {1.04, -4, -6},
                               slowStart({1.16, -10, -14}),
                               {1.44, -86, -66, 62},
                               {1.52, -78, -68, 56},
                               {1.6, -84, -68, 62},
                               {1.9, -84, -68, 62}}});
    // Mirrors the left half but lands at 1.5 instead of 1.44, so the two don't fall as one piece.
    failure.tracks.push_back({"right",
                              {{0.86},
                               {0.92, 6, 8, 4},
                               {1.04, 4, 6},
                               slowStart({1.2, 10, 14}),
                               {1.5, 86, 66, 62},
                               {1.58, 78, 68, 56},
                               {1.66, 84, 68, 62},
                               {1.9, 84, 68, 62}}});
    // The gem goes out at the same instant as its halves come on, so there is neither a gap nor a
    // double image.
    failure.slots = {{"hammer", {{1.02f, 0.5f, "hammer"}, {1.1f, 1, ""}}},
                     {"gem", {{0.86f, 1, ""}}},
                     {"left", {{0.86f, 1, "left"}}},
                     {"right", {{0.86f, 1, "right"}}}};
    p.clips = {success, failure};
    album.add(p);
}
}  // namespace

/// Great moments: for screens and for the field alike.
void drawMoments(Album& album) {
    drawLevelUp(album);
    drawGift(album);
    drawForge(album);
}

}  // namespace art
