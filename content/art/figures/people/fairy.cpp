/*
 * Builds the fairy in two forms, a Look and a puppet with bones, parts, skins for five tiers and
 * clips. Both use the same head, dress, hand and wing, so a change to one of these shows in both.
 * In fairyFigure the bones come first, because the clips sway them around their rest. A local
 * helper makes the floating clips, and some of these then have single tracks replaced by index, so
 * the order of its tracks matters.
 */
#include "../moves.h"
#include "looks.h"

namespace art {

namespace {
// Constants of one file are set up from top to bottom, so `hair` has to stay above `features`,
// whose brow takes its ink.
const Ink hair = "#1C8F94", pale = "#FFE3C4", paleShade = "#F4B69A", bell = "#FFE28A";

const Features features{.near = {8, -38},
                        .far = {43, -39},
                        .wide = 8,
                        .high = 12,
                        .iris = "#35B0A8",
                        .mouth = {27, -20},
                        .smile = 6,
                        .brow = hair,
                        .thick = 4,
                        .above = 20,
                        .blush = "#FF8C8C"};

/// She wears a bellflower.
Drawing fringeAndFlower() {
    // The bell's mouth opens downwards with a jagged edge, and covers the upper part of the
    // fringe.
    Shape flower = smooth({{-70, -78, 1},
                           {-62, -104},
                           {-36, -132},
                           {-6, -146},
                           {30, -142},
                           {56, -120},
                           {72, -92},
                           {78, -68, 1},
                           {56, -80},
                           {44, -66, 1},
                           {24, -84},
                           {4, -68, 1},
                           {-18, -86},
                           {-38, -68, 1},
                           {-50, -82}});
    // The veins run past the petals' edge; they are cut to the flower where they are drawn.
    Shape veins = lock(-8, -144, -40, -70, 10, -8) | lock(8, -146, 4, -68, 9) | lock(26, -144, 46, -68, 9, 8);
    // Back to front: fringe, strands, stem, flower, veins. The stem starts at y = -142, inside the
    // flower, so the flower has to come after it to hide its foot.
    return lit(smooth({{-54, -22},
                       {-64, -50},
                       {-60, -86},
                       {-36, -114},
                       {2, -122},
                       {42, -112},
                       {64, -82},
                       {64, -50},
                       {56, -34},
                       {52, -60},
                       {38, -82},
                       {0, -88},
                       {-30, -74},
                       {-40, -46},
                       {-46, -24}}),
               hair, {.shade = {6, 8}}) +
           strands({{-36, -88, -50, -20, 32, -8},
                    {50, -92, 58, -26, 24, -8},
                    {-14, -98, -18, -50, 40, -4},
                    {24, -102, 34, -52, 46, 4}},
                   hair, soft) +
           fill(ribbon({{10, -142}, {8, -158}, {-4, -170}}, 7), "#5E9A4E") +
           lit(flower, bell, {.shade = {8, 9}, .depth = 0.18}) + fill(flower & veins, gold);
}

// The pale inner copy is 9 smaller all round and half clear, which leaves a border of the full
// ink.
Drawing wing(const Shape& leaf, const Ink& ink) {
    return lit(leaf, ink, {.shade = {5, 7}, .depth = 0.14}) + fill(leaf.grown(-9), "#EFFFF8", 0.5);
}

/// Her wings grow with her: of grass, of a leaf, of a butterfly, of feathers, of stained glass.
Drawing grownWing(int tier, bool upper) {
    // Wings grow from zero to the left, and (far, tip) is roughly where they end: up for the upper
    // one, down for the lower. Veins and spots are placed as shares of this point, so the same
    // code serves both wings.
    const double tip = upper ? -78 : 22, far = upper ? -112 : -96;
    switch (tier) {
        case 1:
            return wing(lock(0, 0, far, tip, 34, 6, 0.7), "#A8DCE8") +
                   fill(ribbon({{-6, upper ? -4. : 1.}, {far * 0.9, tip * 0.9}}, 2.4), "#FFFFFF", 0.8);
        case 2: {
            Drawing leaf = lit(lock(0, 0, far, tip, 66, 12, 0.55), "#8FCB6A", {.shade = {6, 8}, .depth = 0.2}) +
                           fill(ribbon({{-4, 0}, {far * 0.5, tip * 0.56}, {far * 0.92, tip * 0.94}}, 3.4), "#E8F5B8");
            // Side veins leave the middle one in pairs. For the upper wing, t = 0.3 starts at
            // (-33.6, -23.4), and the branches end 18 above and 17 below that height.
            for (double t : {0.3, 0.48, 0.66})
                leaf += fill(ribbon({{far * t, tip * t}, {far * (t + 0.12), tip * t - 18}}, 2.4) |
                                 ribbon({{far * t, tip * t}, {far * (t + 0.14), tip * t + 17}}, 2.4),
                             "#E8F5B8");
            return leaf;
        }
        case 3: {
            Shape shape = upper ? smooth({{0, 0, 1}, {-30, -56}, {-84, -104}, {-128, -84}, {-118, -36}, {-64, -2}})
                                : smooth({{0, 0, 1}, {-56, -8}, {-98, 16}, {-92, 54}, {-52, 60}, {-20, 30}});
            Light light{.shade = {7, 9}, .depth = 0.2};
            // The orange is 6 smaller than the dark wing, which leaves a dark border. The spots
            // are cut to the orange so that they don't spill over it.
            return lit(shape, "#3A2A63", light) + fill(shape.grown(-6), "#F9924A") +
                   fill(disc(far * 0.74, tip * 0.82, 15) & shape.grown(-6), "#FFE28A") +
                   fill(disc(far * 0.46, tip * 0.5, 10) & shape.grown(-6), "#FFE28A") +
                   fill(ribbon({{0, 0}, {far * 0.6, tip * 0.3}, {far, tip * 0.4}}, 3.4) |
                            ribbon({{0, 0}, {far * 0.5, tip}, {far * 0.7, tip * 1.3}}, 3.4),
                        "#3A2A63");
        }
        case 4: {
            Drawing feathers;
            // Counts down so that the longest feather, i = 0, is drawn last and lies on top. In
            // the upper wing the lengths go from 61 to 126 while the turn goes from -13 to 52.
            for (int i = 5; i >= 0; i--)
                feathers += lit(lock(0, 0, upper ? -126 + i * 13 : -104 + i * 12, 0, 28, 5, 0.72)
                                    .turned(upper ? 52 - i * 13 : -2 - i * 10)
                                    .moved(-i * 2, 0),
                                i % 2 ? "#FFF6E6" : "#FFE6C0", {.shade = {4, 6}, .shadeInk = Ink("#D9A8B8")});
            // The disc covers the place where the feathers' roots meet.
            return feathers + lit(disc(-6, upper ? -4 : 2, 12), brightGold, smallPart);
        }
        default: {
            Shape shape =
                upper ? smooth({{0, 0, 1},
                                {-26, -66},
                                {-78, -126},
                                {-150, -132, 1},
                                {-132, -70},
                                {-140, -34, 1},
                                {-92, -22},
                                {-50, 2}})
                      : smooth({{0, 0, 1}, {-54, -4}, {-118, 14, 1}, {-98, 40}, {-102, 76, 1}, {-56, 60}, {-20, 32}});
            Drawing glass = lit(shape, brightGold, {.shade = {5, 7}});
            int i = 0;
            // One turn for each of the four inks below, which `i` steps through; a fifth turn
            // would read past the end of the array.
            for (double turn : {-8., 14., 36., 58.}) {
                // The panes are cut to the wing less 6 and then shrunk by 2.6, so the gold
                // underneath stays visible as a frame around them and as bars between them.
                Shape pane = (lock(-12, 0, -180, 0, 40, 0, 0.7).turned(upper ? turn + 4 : turn - 46) & shape.grown(-6))
                                 .grown(-2.6);
                // A pane less its own copy, moved right and down, leaves a sliver along the upper
                // left edge: the shine on the glass.
                glass += fill(pane, std::array{Ink("#7FE3F0"), Ink("#B58AF5"), Ink("#FF8FB0"), Ink("#FFE28A")}[i++]) +
                         fill(pane - pane.moved(4, 5), "#FFFFFF", 0.5);
            }
            return glass;
        }
    }
}

/// Light that goes with her.
Drawing halo(int tier) {
    // One ink for each tier from 1 to 5. The tier is used as an index without a check, so other
    // values must not come in.
    const Ink inks[] = {"#BFFFE8", "#FFE9A0", "#FFB0D8", "#A9C8FF", "#FFD24A"};
    const Ink& ink = inks[tier - 1];
    Drawing halo = fill(disc(0, 0, 92 + tier * 7), outwards({{0, ink, 0.85}, {0.45, ink, 0.4}, {1, ink, 0}}));
    Shape sparks;
    // Tier 1 has 4 sparks and tier 5 has 12, spread evenly over the round from -70 degrees on.
    // Distance repeats every three sparks (70, 86, 102) and size every two (9, 14), so the ring
    // looks irregular without chance.
    for (int i = 0; i < 2 + tier * 2; i++)
        sparks |= sparkle(70 + i % 3 * 16, 0, 9 + i % 2 * 5, 0.2).turned(i * 360. / (2 + tier * 2) - 70);
    if (tier >= 4) sparks |= hoop(0, 0, 88, 85);
    return halo + fill(sparks, "#FFFDF0", 0.95);
}

Drawing pinwheel() {
    Drawing wheel;
    // A blade is two triangles with one edge in common, the darker one looking like its fold. Both
    // are turned together around zero, which is therefore the hub and the point the bone spins.
    for (int i = 0; i < 4; i++)
        wheel += (fill(polygon({{0, 0}, {0, -30}, {22, -22}}), i % 2 ? ember : cream) +
                  fill(polygon({{0, 0}, {0, -30}, {9, -17}}), i % 2 ? "#B93F3C" : "#E2C9A6"))
                     .turned(i * 90 + 12);
    return wheel + fill(disc(0, 0, 4.5), gold);
}
}  // namespace

// The outline is drawn around its own zero and then lifted by 54, so the hem ends near the body's
// zero. The cream inlay covers what lies above -46, the upper part of the bodice.
static Drawing dress() {
    Shape dress = smooth({{-12, -6},
                          {0, -10},
                          {14, -6},
                          {20, 20},
                          {40, 46},
                          {32, 54},
                          {20, 48},
                          {8, 58},
                          {-6, 48},
                          {-18, 56},
                          {-32, 44},
                          {-18, 18}})
                      .moved(0, -54);
    return lit(dress, "#1FA39C", {.shade = {7, 7}}) +
           inlay(dress, rectangle(-60, -74, 120, 28), cream, {.shade = {7, 7}});
}
// Zero is the shoulder and the arm hangs down from it, so a bone's turn swings it from there. The
// near arm gets the lighter ink, the far one the shaded.
static Drawing hand(const Ink& ink, const Light& light) {
    return lit(smooth({{-6, 0}, {5, -2}, {7, 22}, {2, 33}, {-6, 25}}), ink, light);
}

// The wings take the place of the cape. The lower one starts at y = 6 and ends at 24, where the
// puppet has 0 and 18, because there its bone already sits 6 lower than the upper wing's.
std::vector<Look> fairyLooks() {
    Ink shade = dark(hair, 0.25);
    return {
        {.head = {.back =
                      strands({{-30, -60, -74, -18, 40, -14}, {-10, -40, -40, 10, 40, -8}, {30, -40, 50, 6, 34, 10}},
                              shade) +
                      lit(oval(0, -58, 58, 56), shade, {.shade = none, .rim = none}),
                  .skull = skull(pale, paleShade),
                  .front = fringeAndFlower(),
                  .features = features},
         .cape =
             wing(lock(0, 0, -104, -74, 58, 10, 0.62), "#7FE3DC") + wing(lock(0, 6, -92, 24, 44, -8, 0.62), "#55C6C8"),
         .torso = dress(),
         .armN = hand(pale, {.shade = {3, 3}}),
         .armF = hand(paleShade, {.shade = none})}};
}

/// She floats: zero is the ground below her.
Puppet fairyFigure() {
    Puppet fairy{.name = "fairy", .page = "cast", .size = 1.05, .sharp = 1.7};
    constexpr double high = -96;  // how far she hovers
    // Every bone but the root adds `high`, children as well as parents, so places are counted from
    // the ground and not from the parent: the body is at -156, the head at -220. The arms have a
    // turn at rest, -100 and -16, which the clips below have to start from and come back to.
    fairy.bones = {{"root"},
                   {"body", "root", 0, -60 + high},
                   {"wing1", "body", -8, -112 + high},
                   {"wing2", "body", -8, -106 + high},
                   {"head", "body", 2, -124 + high, 0, 0.72},
                   {"armF", "body", 10, -114 + high, -100},
                   {"wheel", "armF", 14, -26 + high},
                   {"armN", "body", -10, -114 + high, -16}};
    // Listed from back to front: glow and wings, then legs and the far arm with its pinwheel. The
    // glow of tier 1 opens the list, which is why the loop over the tiers leaves it out.
    fairy.parts = {
        {.slot = "glow", .bone = "body", .drawing = halo(1).moved(0, -44), .coarse = 1.6, .skin = "glow/1"},
        {"wing1", "wing1", wing(lock(0, 0, -104, -74, 58, 10, 0.62), "#7FE3DC")},
        {"wing2", "wing2", wing(lock(0, 0, -92, 18, 44, -8, 0.62), "#55C6C8")},
        {"legs", "body",
         lit(rectangle(-10, -14, 9, 30, 5), pale, {.shade = {3, 0}}) +
             lit(rectangle(6, -14, 9, 26, 5), paleShade, {.shade = {3, 0}})},
        {"stick", "armF", lit(rectangle(-2.4, -4, 5, 62, 2), leather, {.shade = none}).turned(10).moved(4, 30)},
        {"wheel", "wheel", pinwheel()},
        {"armF", "armF", hand(paleShade, {.shade = none})},
    };
    // Taken from the look, so that portrait and puppet can't drift apart.
    const Head head = fairyLooks()[0].head;
    // Two pictures share the slot "eyes". The second is named "shut", and the clips blink by
    // switching to it; they call the first by the slot's own name.
    for (auto& part : std::vector<Part>{{"hairB", "head", head.back},
                                        {"dress", "body", dress()},
                                        {"head", "head", head.face()},
                                        {"eyes", "head", eyesOf(features, Mood::open)},
                                        {"eyes", "head", eyesOf(features, Mood::calm), "shut"},
                                        {"hairF", "head", head.front}})
        fairy.parts.push_back(part);
    // Added after dress and hair, so that the near arm lies in front of them.
    fairy.parts.push_back({"armN", "armN", hand(pale, {.shade = {3, 3}})});

    for (int tier = 1; tier <= 5; tier++) {
        const std::string number = std::to_string(tier);
        if (tier > 1)
            fairy.parts.push_back({.slot = "glow",
                                   .bone = "body",
                                   .drawing = halo(tier).moved(0, -44),
                                   .coarse = 1.6,
                                   .skin = "glow/" + number});
        // Both wings use the same skin name, so "wing/3" stands for a matching pair. Tier 1 gets
        // skins too, because the plain wings above are a different drawing.
        fairy.parts.push_back(
            {.slot = "wing1", .bone = "wing1", .drawing = grownWing(tier, true), .skin = "wing/" + number});
        fairy.parts.push_back(
            {.slot = "wing2", .bone = "wing2", .drawing = grownWing(tier, false), .skin = "wing/" + number});
    }

    // She never stands still: wings beat, the body bobs, the pinwheel turns.
    auto hover = [&](const char* name, double length, int beats, double lean) {
        Clip clip{.name = name, .length = length};
        Track body = sway(fairy, "body", length, {.turn = 1.5, .y = 6});
        // The lean is added after the sway, so she bobs around a slanted body: 8 degrees in the
        // walk, 18 in the run.
        for (auto& key : body.keys) key.turn += lean;
        // Keep this order: clips below replace track 0 (body), 5 (far arm) and 6 (wheel) by
        // number. The two wings turn against each other, the second a little late. The wheel makes
        // one full turn at an even pace, so the end of the clip meets its start without a jerk.
        clip.tracks = {body,
                       sway(fairy, "wing1", length, {.turn = 16, .wide = 0.9}, 0, beats),
                       sway(fairy, "wing2", length, {.turn = -12, .wide = 0.92}, 0.1, beats),
                       sway(fairy, "head", length, {.turn = 2}, 0.15),
                       sway(fairy, "armN", length, {.turn = 8}, 0.2),
                       sway(fairy, "armF", length, {.turn = 4}, 0.2),
                       {"wheel", {{0, 0, 0, 0, 1, 1, Key::straight}, {length, 360}}}};
        // One blink of 0.12 seconds at 60 percent of the clip: in idle, 2 seconds long, from 1.2
        // to 1.32.
        clip.slots = {
            {"eyes", {{0, 1, "eyes"}, {float(length * 0.6), 1, "shut"}, {float(length * 0.6 + 0.12), 1, "eyes"}}}};
        return clip;
    };
    // "fire" comes at 0.3, the moment body and far arm reach the end of their swing forward; move
    // that key and the event together.
    Clip attack{.name = "attack", .length = 0.7, .events = {{0.3f, "fire"}}};
    // Turns are the bone's own and not added to its rest, so the arms begin and end at -100 and
    // -16. The wheel ends at 1080, three whole turns, and so looks as it does at rest.
    attack.tracks = {{"body", {{0}, slowStart({0.2, -14, -10, -8}), {0.3, 16, 14, 4}, {0.45, 14, 14, 3}, {0.7}}},
                     {"armF", {{0, -100}, slowStart({0.2, -190}), {0.3, -70}, {0.45, -74}, {0.7, -100}}},
                     {"armN", {{0, -16}, {0.2, -60}, {0.3, 40}, {0.45, 40}, {0.7, -16}}},
                     {"head", {{0}, {0.2, 8}, {0.3, -10}, {0.45, -8}, {0.7}}},
                     sway(fairy, "wing1", 0.7, {.turn = 20}, 0, 3),
                     sway(fairy, "wing2", 0.7, {.turn = -16}, 0.1, 3),
                     {"wheel", {{0}, slowEnd({0.2, 60}), {0.7, 1080}}}};
    Clip hit{.name = "hit", .length = 0.4, .slots = {{"eyes", {{0, 1, "shut"}, {0.28f, 1, "eyes"}}}}};
    hit.tracks = {{"body", {{0}, slowEnd({0.08, -20, -12}), {0.4}}},
                  {"armN", {{0, -16}, {0.1, -60}, {0.4, -16}}},
                  {"armF", {{0, -100}, {0.1, -140}, {0.4, -100}}}};
    // Unlike the other clips this one doesn't lead back to rest: the last keys are the pose she
    // stays in, and the eyes get no key that opens them.
    Clip die{.name = "die", .length = 1, .slots = {{"eyes", {{0, 1, "shut"}}}}};
    // She gives up her height: a y of 118 is more than the 96 she hovers. The body hits the ground
    // at 0.7, bounces to 108 and settles at 116, which puts its bone 40 above the ground.
    die.tracks = {
        {"body", {{0}, slowStart({0.2, -16, -6, -10}), {0.7, -84, -8, 118}, {0.8, -80, -8, 108}, {1, -84, -8, 116}}},
        {"wing1", {{0}, {0.3, 30}, {0.7, -70}, {1, -70}}},
        {"wing2", {{0}, {0.3, -20}, {0.7, -90}, {1, -90}}},
        {"armF", {{0, -100}, {0.4, -150}, {0.8, -20}, {1, -20}}},
        {"armN", {{0, -16}, {0.4, -80}, {0.8, 6}, {1, 6}}}};
    Clip victory = hover("victory", 1, 6, 0);
    // Two hops of 34, leaning to one side and then to the other, in place of the soft bob.
    victory.tracks[0] = {"body", {{0}, {0.25, 14, 0, -34}, {0.5, 0, 0, 0}, {0.75, -14, 0, -34}, {1}}};
    victory.tracks[5] = sway(fairy, "armF", 1, {.turn = 40}, 0.1, 2);
    // Beats are whole numbers, so the wings close their round at the end of a clip. They quicken
    // with her pace: 4 beats a second in idle, 5 in the walk, 6.25 in the run.
    fairy.clips = {
        hover("idle", 2, 8, 0), hover("walk", 1.2, 6, 8), hover("run", 0.8, 5, 18), attack, hit, die, victory};

    // On guard: she leans at the foe and shakes her pinwheel.
    Clip ready = hover("attack_01", 1, 6, 10);
    ready.tracks[5] = sway(fairy, "armF", 1, {.turn = 22}, 0, 2);
    // In a fever she loops the loop before she strikes.
    Clip fever = hover("fever_attack", 0.9, 7, 0);
    fever.events = {{0.5f, "fire"}};
    // The loop runs backwards to -338 degrees. Key::jump holds that angle until 0.681, where it
    // becomes 22, the same direction 360 further on. From there she eases back to 0 over 22
    // degrees; without the jump she would spin the whole loop in reverse. "fire" at 0.5 falls on
    // the key where she has come round and is furthest forward.
    fever.tracks[0] = {"body",
                       {{0},
                        slowStart({0.1, 14, 10, 8}),
                        {0.26, -150, 0, -130, 1.1, 1.1, Key::straight},
                        slowEnd({0.38, -290, -40, -60, 1.1, 1.1}),
                        {0.5, -336, 34, 0, 1.15, 1.15},
                        {0.68, -338, 34, 0, 1.1, 1.1, Key::jump},
                        {0.681, 22, 34, 0, 1.1, 1.1},
                        {0.9}}};
    // The arm is drawn back during the loop and comes down on the same 0.5 as "fire".
    fever.tracks[5] = {"armF", {{0, -100}, slowStart({0.38, -180}), {0.5, -104}, {0.9, -100}}};
    // The wheel grows to 2.2 times its size for the blow. It ends at 1440, four whole turns, so it
    // stands as it began.
    fever.tracks[6] = {"wheel", {{0}, {0.5, 720, 0, 0, 2.2, 2.2, Key::slowEnd}, {0.9, 1440}}};
    fairy.clips.insert(fairy.clips.end(), {ready, fever});
    return fairy;
}

}  // namespace art
