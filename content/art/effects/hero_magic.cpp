/*
 * Builds the figures for the hero's camp and weapon: blade strokes, the change into a knight, the
 * knight's strike, the blessing with its start, and the aura of a weapon. Most of them are told to
 * an Effect, once for light and once for dark, and drawHeroMagic adds them only when both camps
 * are complete. The aura is a puppet of its own, with one idle clip for all grades and a skin for
 * each. Where a clip has an event, its light and wings are timed to that moment.
 */
#include "effect.h"

namespace art {

namespace {
Drawing feather() { return lit(lock(-24, 0, 28, 0, 18, 5, 0.5), cream, {.shade = {0, 4}, .shadeInk = Ink("#FFD368")}); }
Drawing bat() {
    const Shape half = smooth({{0, -4, 1},
                               {5, -14, 1},
                               {8, -5, 1},
                               {20, -14},
                               {36, -8, 1},
                               {28, 6, 1},
                               {20, 2},
                               {13, 10, 1},
                               {7, 6},
                               {0, 13, 1}});
    // Only the right half is drawn; the left is its mirror image.
    return lit((half | half.scaled(-1, 1)).scaled(1.1, 1.5), darkMagic.deep, {.shade = none});
}

/// What flies about where a camp's magic is at work.
std::vector<Drawing> motes(bool light) {
    // Two drawings, which scatter() takes in turn. Only the first of the sparkles is used.
    return {light ? feather() : bat(), sparkles(light ? lightMagic : darkMagic)[0]};
}

/// The way of the hero's own blade, in time with her four strokes. Two hands draw a wider one.
void addStrokes(Effect& e, const std::string& style, bool light, double k) {
    const Magic& m = light ? lightMagic : darkMagic;
    const Drawing arc = crescent(m, 230);
    const Point chest{70, -175};
    auto begin = [&](int number, double length) {
        e.clip(style + (light ? "/L_attack_" : "/D_attack_") + std::to_string(number), length);
    };
    // Only the sideways place grows with `k`. Feathers sink a little, while bats have a negative
    // fall and rise. A lean of 0 sends them to the right, and -90 straight up.
    auto fly = [&](const Point& from, double start, double lean) {
        e.scatter(motes(light), 4,
                  {.at = {from.x * k, from.y},
                   .start = start,
                   .lasts = 0.33,
                   .reach = 130,
                   .fall = light ? 20. : -40.,
                   .lean = lean,
                   .spread = 150});
    };

    begin(1, 0.62);
    e.show(arc, {slowEnd(sized(0.2, 0.85 * k, -70)), sized(0.46, k, -4)}, {.at = chest, .fadeOut = 0.6});
    fly({270, -130}, 0.26, 0);
    begin(2, 0.58);
    // Turned upside down and swept from 56 back to -14, this is the stroke that comes up.
    e.show(arc.scaled(1, -1), {slowEnd(sized(0.18, 0.85 * k, 56)), sized(0.44, k, -14)}, {.at = chest, .fadeOut = 0.6});
    fly({250, -260}, 0.24, -40);
    begin(3, 0.6);
    // The last key is lower than it is wide, so the thrust grows thin as it ends.
    e.show(streak(m, 420, 84), {slowEnd(sized(0.21, 0.6 * k, 0, -170)), {0.48, 0, 30, 0, k, 0.7 * k}},
           {.at = {380 * k, -142}, .fadeOut = 0.6});
    // Two bows of air before the point: the cut lies to the left, so the right side is 15 thick
    // and the left only 1. The second comes 0.04 later, 70 further out and smaller.
    for (int i = 0; i < 2; i++)
        e.burst(fill(oval(0, 0, 26, 84) - oval(-7, 0, 18, 74), m.pale), 0.25 + i * 0.04, 0.22, k * (1 - i * 0.3),
                {.at = {(220 + i * 70) * k, -142}});
    fly({340, -160}, 0.26, 0);
    begin(4, 0.92);
    // A whole turn and more, from -150 to 320, while the centre lifts and comes down again at
    // 0.48. The ring and the pillar start at 0.5, on the ground where the blade lands.
    e.show(arc,
           {straight(sized(0.14, 0.8 * k, -150, -60, -60)), straight(sized(0.33, k, 10, -50, -130)),
            slowEnd(sized(0.48, 1.15 * k, 320)), sized(0.68, 1.2 * k, 350)},
           {.at = {70, -200}, .fadeIn = 0.15, .fadeOut = 0.3});
    e.burst(groundRing(m.pale, 170), 0.5, 0.3, k, {.at = {240 * k, 0}});
    e.burst(pillar(m, 120, 300).faded(0.6), 0.5, 0.28, k, {.at = {240 * k, 0}, .coarse = 2});
    fly({240, -40}, 0.5, -90);
}

/// Light that licks along a blade. It is drawn around the hand, like the swords, and is hollow to let them show.
Puppet weaponAura() {
    // The order counts: the place in this list is the rank, from 0 for D to 5 for SS, and the rank
    // sets size, strength and ornaments below.
    const std::pair<const char*, Ink> grades[] = {{"D", "#C9D3E8"}, {"C", "#63E09A"}, {"B", "#4FB4FF"},
                                                  {"A", "#B583F5"}, {"S", "#FFB83D"}, {"SS", "#FF4F6E"}};
    constexpr int moments = 4, sparks = 3;
    Puppet aura{.name = "weapon-aura",
                .page = "hero-magic",
                .size = 1.16,
                .sharp = 1.1,
                .bones = {{"root"}, {"blade", "root"}}};
    Clip idle{.name = "idle", .length = 1.2, .slots = {{"flames"}}};
    // Twelve keys a tenth apart fill the 1.2 seconds with three rounds of the four pictures. The
    // key names only the moment; the skin decides whose flames are seen.
    for (int i = 0; i < moments * 3; i++)
        idle.slots[0].keys.push_back({i * 0.1f, 1, "moment" + std::to_string(i % moments)});
    idle.tracks = {sway(aura, "blade", idle.length, {.wide = 1.1, .high = 1.03})};
    for (int i = 0; i < sparks; i++) {
        const std::string name = "spark" + std::to_string(i);
        aura.bones.push_back({name, "root", i % 2 ? 50. : 34., -30});
        Track rise{name};
        for (int step = 0; step <= 12; step++) {
            // The sparks are four steps apart, a third of the clip. Step 12 has the same age as
            // step 0, so the clip closes.
            const int age = (step + i * 4) % 12;
            // The size is 0 at ages 0 and 11 and full at 5 and 6. A spark therefore falls back
            // from 165 to its start while it has no size, and nobody sees it jump.
            rise.keys.push_back(straight(sized(step * 0.1, age * (11 - age) / 30., 0, 0, age * -15.)));
        }
        idle.tracks.push_back(rise);
    }
    aura.clips = {idle};

    int rank = 0;
    for (auto& [grade, ink] : grades) {
        const std::string skin = std::string("grade_") + grade;
        for (int moment = 0; moment < moments; moment++) {
            Shape fire = lock(0, -18, 0, -172 - rank * 5, 42 + rank, 0, 0.5);
            // Rank 0 has no side tongues, so the division by rank below is never reached with 0.
            for (int i = 0; i < rank * 2; i++) {
                // The tongues stand 62 / rank apart over a height of 124 and climb half a step
                // each moment. After four moments each has taken the place of the next but one,
                // which is on the same side, so the round closes.
                const double y = -24 - std::fmod((i + moment * 0.5) * 62 / rank, 124);
                // Odd tongues always go right. An even one goes left only from 116 upwards: at
                // rank 1 the first is there in moment 3, at 117.
                const double side = i % 2 || y > -116 ? 1 : -1;  // her face is to the left of the blade
                fire |= lock(side * 10, y, side * (28 + rank * 2.5 + y * 0.06), y - 40 - rank * 2, 16, side * 7);
            }
            // The shape of the blade and its grip, cut out of all three layers of fire. A sword
            // with a larger outline would be covered at its rims.
            const Shape blade = lock(0, 0, 0, -152, 30, 0, 0.6) | rectangle(-12, -40, 24, 40);
            Drawing flames = fill(fire.grown(6) - blade, ink, 0.18) + fill(fire - blade, ink, 0.45 + rank * 0.07) +
                             fill(fire.grown(-6) - blade, rank == 5 ? brightGold : bright(ink, 0.6), 0.8);
            // The two highest grades get a ring around the blade, and the highest also a second
            // ring and a star that changes between 22 and 30.
            if (rank >= 4) flames += fill(oval(0, -50, 40, 10) - oval(0, -53, 34, 8), cream);
            if (rank == 5)
                flames +=
                    fill((oval(0, -108, 42, 10) - oval(0, -111, 36, 8)) | sparkle(0, -196, 22 + moment % 2 * 8), cream);
            aura.parts.push_back({.slot = "flames",
                                  .bone = "blade",
                                  .drawing = flames,
                                  .look = "moment" + std::to_string(moment),
                                  .skin = skin});
        }
        // D has no sparks, C one, B two and the rest three. The bones move in every skin, but a
        // spark without a part in that skin is not seen. The name must be that of the bone above.
        for (int i = 0; i < std::min(rank, sparks); i++) {
            const std::string name = "spark" + std::to_string(i);
            aura.parts.push_back({.slot = name,
                                  .bone = name,
                                  .drawing = fill(sparkle(0, 0, 10 + rank * 2, 0.2), bright(ink, 0.7)),
                                  .skin = skin});
        }
        rank++;
    }
    return aura;
}

/// The left wing of a knight, from the shoulder.
Drawing knightWing(bool light) {
    if (!light) {
        const Shape skin = smooth({{0, 0, 1},
                                   {-50, -110},
                                   {-130, -190, 1},
                                   {-230, -150},
                                   {-290, -50, 1},
                                   {-232, -60},
                                   {-206, 24, 1},
                                   {-160, -6},
                                   {-120, 64, 1},
                                   {-76, 26},
                                   {-20, 56, 1}});
        return fill(skin.grown(6), darkMagic.pale) + lit(skin, darkMagic.main, {.shade = {12, 14}}) +
               fill(ribbon({{0, 0}, {-54, -110}, {-130, -186}}, 16) | lock(-130, -186, -288, -52, 16, 28, 0.1) |
                        lock(-130, -186, -206, 24, 14, 14, 0.1) | lock(-130, -186, -120, 64, 14, 0, 0.1),
                    darkMagic.deep);
    }
    Drawing feathers;
    // The short golden row comes second and so covers the roots of the long one.
    for (double row : {1., 0.6})
        for (int i = 6; i >= 0; i--)
            feathers += lit(lock(0, 0, (-300 + i * 24) * row, 0, 52 * row, -10, 0.7).turned(48 - i * 13),
                            row < 1 ? brightGold : cream, {.shade = {4, 7}, .shadeInk = Ink("#F2A23A")});
    return feathers;
}

/// Wings close around the hero, and when they open she is somebody else.
void addTransformation(Effect& e, bool light) {
    const Magic& m = light ? lightMagic : darkMagic;
    const Point heart{0, -180};
    e.clip(light ? "return_l" : "return_d", 1.6, {{0.7f, "change"}});
    e.show(seal(m, 240), {slowEnd(sized(0, 0.1)), sized(0.3, 1), sized(1.6, 1.15)}, {.fadeOut = 0.25});
    // The column is at its widest at 0.8, just after the change, and then closes to a thread by
    // 1.1. Its height hardly changes.
    e.show(pillar(m, 300, 720),
           {slowEnd({0, 0, 0, 0, 0.1, 1}), {0.3, 0, 0, 0, 0.9}, {0.7}, {0.8, 0, 0, 0, 1.3}, {1.1, 0, 0, 0, 0.05, 1.1}},
           {.fadeIn = 0.1, .fadeOut = 0.25, .coarse = 2.5});
    // The wing is drawn for the left, so a side of -1 mirrors it, and the turns and places change
    // sign with it. A negative width folds it over its shoulder and across the body. It stays
    // closed from 0.55 to 0.68 and opens again after that, so the event at 0.7 comes while the
    // hero is still covered.
    for (double side : {1., -1.})
        e.show(knightWing(light).scaled(side, 1),
               {slowEnd(sized(0.05, 0.2)),
                sized(0.3, 1),
                {0.55, side * 24, -side * 110, 40, -0.7, 1.1},
                slowEnd({0.68, side * 24, -side * 110, 40, -0.7, 1.1}),
                sized(0.86, 1.2, side * 8),
                sized(1.5, 1.25, -side * 10, 0, -30)},
               {.at = {-side * 50, heart.y}, .fadeOut = 0.3});
    // The glow is full at about 0.755 and the star at 0.75, so the brightest light falls just
    // after the event.
    e.burst(glow(m.main, 260, 1), 0.62, 0.45, 1.3, {.at = heart, .coarse = 5});
    e.burst(fill(sparkle(0, 0, 220, 0.14), m.core), 0.66, 0.3, 1.4, {.at = heart, .coarse = 1.5});
    // Three rings follow each other 0.14 apart. They rise by 440 and grow smaller, like hoops
    // drawn up the column.
    for (int i = 0; i < 3; i++)
        e.show(groundRing(m.pale, 190), {slowEnd({0.1 + i * 0.14}), sized(0.6 + i * 0.14, 0.7, 0, 0, -440)});
    e.scatter(motes(light), 14, {.at = heart, .start = 0.7, .lasts = 0.9, .reach = 380, .fall = light ? 90. : -120.});
}

/// A knight's strike: it stays over the monster for as long as the blows last. Zero is its point.
void addKnightStrike(Effect& e, bool light) {
    const Magic& m = light ? lightMagic : darkMagic;
    e.clip(light ? "light" : "dark", 0.6);
    // It has the same size at the start and the end and no fade, so the clip can repeat for as
    // long as it is needed. The sword below keeps to this too and dips twice in a round.
    e.show(glow(m.main, 220), {sized(0, 1), sized(0.3, 1.2), sized(0.6, 1)}, {.fadeOut = 0, .coarse = 5});
    if (light) {
        const Shape blade = polygon({{0, 30}, {40, -50}, {30, -330}, {-30, -330}, {-40, -50}});
        const Drawing wing = knightWing(true).scaled(0.5);
        e.show(fill(blade.grown(9), m.deep) + fill(blade, m.core) + fill(blade & rectangle(0, -340, 50, 400), m.main) +
                   (wing + wing.scaled(-1, 1)).moved(0, -336) +
                   lit(rectangle(-12, -440, 24, 110, 10), m.deep, smallPart) +
                   lit(disc(0, -336, 28) | sparkle(0, -446, 34, 0.4), brightGold, middlePart),
               {{0}, {0.15, 0, 0, 14}, {0.3}, {0.45, 0, 0, 14}, {0.6}}, {.fadeOut = 0});
    }
    // All three blows must end within the 0.6 of the clip. The last crescent runs from 0.3 to 0.6,
    // the last explosion from 0.4 and the last motes from 0.24, so a fourth would need a longer
    // clip or shorter steps.
    for (int i = 0; i < 3; i++) {
        if (!light)
            e.show(crescent(m, 230),
                   {slowEnd(sized(i * 0.15, 0.7, i * 120)), sized(i * 0.15 + 0.3, 1.05, i * 120 + 130)});
        e.burst(explosion(m, 8).scaled(0.6), i * 0.2, 0.2, 1, {}, 40);
        // Each handful goes all around; the lean only turns it by 30, so that the pieces do not
        // take the same ways again.
        e.scatter(motes(light), 4, {.start = i * 0.12, .lasts = 0.36, .lean = i * 30.});
    }
}

/// The sun rises behind the hero, or the moon, and wings spread from it.
void addBlessing(Effect& e, bool light) {
    const Magic& m = light ? lightMagic : darkMagic;
    e.clip(light ? "light" : "dark", 1.6, {{0.7f, "change"}});
    e.show(seal(m, 230), {slowEnd(sized(0, 0.1)), sized(0.34, 1), sized(1.6, 1.15)}, {.fadeOut = 0.2});
    // The sign is one drawing, put together from back to front: glow, rays, then the disc.
    Drawing sign = glow(m.main, 230);
    for (int i = 0; i < 12; i++) {
        // The rays of the sun start at 90, inside the disc of 100, which hides their roots. The
        // night has stars instead, on a circle of 150.
        const Shape ray = light ? lock(90, 0, i % 2 ? 150 : 186, 0, 44, 0, 0.2) : sparkle(150, 0, i % 2 ? 12 : 22, 0.2);
        sign += fill(ray.turned(i * 30), i % 2 ? m.pale : light ? m.deep : m.core);
    }
    // The moon is a disc with a smaller one cut out towards the upper right. A dark disc behind it
    // keeps the rays and the glow from showing through the gap.
    sign +=
        light ? lit(disc(0, 0, 100), m.pale, {.shade = {12, 14}, .shadeInk = m.main})
              : fill(disc(0, 0, 106), m.deep) + lit(disc(0, 0, 100) - disc(36, -26, 84), m.core, {.shadeInk = m.pale});
    // It starts 220 lower, small and turned back, and is in place at 0.7, together with the event.
    e.show(sign, {slowEnd(sized(0, 0.2, -60, 0, 220)), sized(0.7, 1), sized(1.6, 1.05, 14)},
           {.at = {0, -440}, .fadeOut = 0.2});
    // The wings unfold by 0.5, beat once around 0.8 and fold a little at the end. Signs change
    // with the side, as in the transformation.
    for (double side : {1., -1.})
        e.show(knightWing(light).scaled(side, 1),
               {slowEnd(sized(0.1, 0.1, -side * 70)), sized(0.5, 1), sized(0.8, 0.95, -side * 16), sized(1.1, 1),
                sized(1.6, 0.7, -side * 40)},
               {.at = {-side * 30, -170}, .fadeOut = 0.2});
    // They start with the event and last 0.9, which is just the end of the clip.
    e.scatter(motes(light), 10, {.at = {0, -440}, .start = 0.7, .lasts = 0.9, .reach = 300, .fall = 160});
}
}  // namespace

/// What is seen of the hero's camp and of her weapon's tier.
void drawHeroMagic(Album& album) {
    Effect strokes("sword-stroke", "hero-magic"), change("knight-transformation", "knights"),
        strike("knight-strike", "knights"), start("blessing-start", "knights"), blessing("blessing", "knights");
    // Each Effect collects the clips of both camps; the strokes get sixteen, four for each style
    // and camp.
    for (bool light : {true, false}) {
        addStrokes(strokes, "SnS", light, 1);
        addStrokes(strokes, "TH", light, 1.22);
        addTransformation(change, light);
        addKnightStrike(strike, light);
        addBlessing(blessing, light);
    }
    // Either camp's blessing begins with the evening star coming down.
    const Magic evening{"#9C8AF0", "#DDD0FF", "#FFF0B8", "#FFFFFF"};
    start.clip("start", 0.9);
    start.show(pillar(evening, 220, 700).faded(0.4), {slowEnd({0, 0, 0, 0, 0.1}), {0.3}, {0.8, 0, 0, 0, 0.1}},
               {.coarse = 2.5});
    // The star falls from 500 above, faster and faster, and arrives at 0.3. The ring and the
    // sparkles start at that moment and must move with it.
    start.show(glow(evening.pale, 110) + fill(sparkle(0, 0, 80, 0.2), evening.core),
               {slowStart(sized(0, 0.5, 0, 0, -500)), slowEnd(sized(0.3, 1, 180)), sized(0.6, 2, 180)},
               {.at = {0, -200}});
    start.burst(groundRing(evening.pale, 190), 0.3, 0.5, 1.3);
    start.scatter(sparkles(evening), 9, {.at = {0, -200}, .start = 0.3, .lasts = 0.6});
    // The list holds copies of the puppets as they are now, so every clip has to be told before
    // this point.
    for (auto& puppet :
         {strokes.puppet(), change.puppet(), strike.puppet(), start.puppet(), blessing.puppet(), weaponAura()})
        album.add(puppet);
}

}  // namespace art
