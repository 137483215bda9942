/*
 * Draws the small pictures and figures that the game shows in a fight and for a reward, and puts
 * them all into the album. drawEffects is the only way in: it adds the single pictures under "fx/"
 * first and then lets each draw function build one puppet and add it. The hits, the smoke and the
 * flash are told through Effect, where each picture goes into the clip opened last and lies in
 * front of those before it. The balloon is written out as bones, parts and clips, since it is also
 * seen at rest.
 */
#include "effect.h"

namespace art {

namespace {
void addEffect(Album& album, const std::string& name, const Drawing& drawing, double sharp = 1) {
    album.add("cast", {.name = "fx/" + name, .drawing = drawing, .sharp = sharp});
}

// Stands beside the shared crescent, which takes a Magic; the arguments decide which one is meant.
Shape crescent(double radius, double away, double hollow) { return disc(0, 0, radius) - disc(-away, 0, hollow); }

/// Three paper crescents on each other: the way a blade took.
Drawing slash() {
    // The first two cuts both end at 174 on the right (262 - 88 and 254 - 80), so there the orange
    // shows only outside the pale one, as a rim of 8.
    return fill(crescent(228, 88, 262), downwards({{0, "#FFA02F", 0}, {0.4, "#FFA02F", 0.9}, {1, "#FF8A2C"}})) +
           fill(crescent(220, 80, 254), downwards({{0, "#FFF9E2", 0.1}, {0.35, "#FFF9E2", 0.95}, {1, "#FFFFFF"}})) +
           fill(crescent(176, 60, 204), downwards({{0, "#FFE0A0", 0}, {1, "#FFE9BC", 0.95}}));
}

/// The way of a thrust.
Drawing thrust() {
    return fill(lock(180, 0, -180, 0, 56, 0, 0.2),
                sideways({{0, "#FFA02F", 0}, {0.7, "#FFA02F", 0.9}, {1, "#FF8A2C"}})) +
           fill(lock(174, 0, -120, 0, 32, 0, 0.2), sideways({{0, "#FFF9E2", 0}, {0.6, "#FFF9E2"}, {1, "#FFFFFF"}}));
}

Drawing burst() {
    return fill(star(0, 0, 92, 40, 9, 10), "#FF9A3C", 0.85) + fill(star(0, 0, 70, 30, 9, 24), "#FFE28A") +
           fill(star(0, 0, 42, 20, 9, 6), "#FFFDF0");
}

/// A coin that turns, `round` parts of half a turn: its edge shows on one side.
Drawing coin(double round) {
    // At 0 the coin faces us and at a half only its edge is seen. The widths depend on the
    // distance from that half, so 1/6 and 5/6 both give 0.87 of the full width and an edge of 3.5.
    double wide = std::cos(round * 3.14159265), thick = std::sin(round * 3.14159265) * 7, open = std::abs(wide);
    // Never narrower than 1 to each side, so that a shape remains when the coin stands on edge.
    Shape front = oval(0, 0, std::max(38 * open, 1.), 38);
    Drawing coin = lit(front.moved(-thick / 2, 0) | front.moved(thick / 2, 0) | rectangle(-thick / 2, -38, thick, 76),
                       dark(gold, 0.16), {.shade = none});
    Drawing face = lit(disc(0, 0, 38), gold, middlePart) + fill(disc(0, 0, 29), "#DB982C") +
                   fill(disc(-1.6, -1.8, 28), brightGold) + fill(sparkle(0, 0, 21, 0.24), "#FFF6D0");
    // Seen from the edge the face would be pressed to a line, so it is left out. Otherwise it
    // moves left by half the thickness and the edge shows on the right.
    return open < 0.05 ? coin : coin + face.scaled(open, 1).moved(-thick / 2, 0);
}

/// A puff of smoke: it swells, opens in the middle and breaks up.
Drawing smoke(int moment) {
    // Made for moments 0 to 5. The puff grows from 34 to 89 while its balls shrink from 30 to 12.
    // The hole opens at moment 2 with about 27 and reaches 80 at moment 5, where it swallows the
    // middle disc and leaves only pieces of the balls.
    const double swell = 34 + moment * 11, hollow = moment < 2 ? 0 : swell * (0.2 + moment * 0.14),
                 ball = 30 - moment * 3.6;
    Shape puff = disc(0, 0, swell * 0.8);
    for (int i = 0; i < 8; i++) puff |= disc(swell, 0, ball * (i % 2 ? 1 : 0.76)).turned(i * 45 + moment * 9);
    if (hollow > 0) puff = puff - disc(4, 5, hollow);
    // From moment 3 on, eight wedges cut the ring. They are turned by 22, about half a step, so
    // they run between the balls and part them.
    for (int i = 0; i < 8 && moment > 2; i++)
        puff = puff - lock(0, 0, swell * 1.6, 0, 9 + moment * 4).turned(i * 45 + 22 + moment * 9);
    return lit(puff, "#F6E3D2", {.shade = {8, 10}, .shadeInk = "#C9A3B4", .clean = 1.5}).faded(1 - moment * 0.12);
}

/// The spark of a hit in two layers, and the summoner's hit.
void drawSwordHit(Album& album) {
    const std::vector sparks{fill(polygon({{-12, 0}, {0, -7.2}, {19, 0}, {0, 7.2}}), "#FFF3C4")};
    Effect e("sword-hit", "cast");
    e.clip("hit", 0.4);
    // The glow comes first and so lies at the back. It is soft, so it can do with fewer points
    // than the star in front of it.
    e.burst(glow("#FFE3A0", 80), 0, 0.2, 1.6, {.fadeOut = 0.8, .coarse = 4});
    e.burst(burst(), 0, 0.24, 1, {.fadeOut = 0.6});
    e.clip("hit2", 0.34);
    e.scatter(sparks, 7, {.lasts = 0.34, .reach = 140, .fall = 0});
    e.clip("hit2_cri", 0.4);
    e.burst(glow("#FFD070", 80), 0, 0.28, 3, {.fadeOut = 0.8, .coarse = 4});
    // Most of the turn, from -40 to 14, is over in 0.08; the rest only drifts while the slash
    // fades.
    e.show(slash(), {slowEnd(sized(0, 0.7, -40)), sized(0.08, 1.1, 14), sized(0.36, 1.25, 24)},
           {.fadeOut = 0.55, .coarse = 1.5});
    e.burst(burst(), 0, 0.3, 1.6, {.fadeOut = 0.6});
    e.scatter(sparks, 12, {.lasts = 0.4, .reach = 260, .fall = 0});
    e.clip("dragon_fx", 0.7);
    e.burst(glow(darkMagic.pale, 80), 0, 0.5, 4, {.fadeOut = 0.8, .coarse = 4});
    e.burst(explosion(darkMagic, 9).scaled(0.5), 0, 0.45, 1.3, {}, 20);
    e.scatter(sparkles(darkMagic), 10, {.lasts = 0.7, .reach = 300});
    album.add(e.puppet());
}

/// The smoke in which a monster goes.
void drawMonsterDie(Album& album) {
    constexpr int moments = 6;
    constexpr double each = 0.08;
    Effect e("monster-die", "cast", 1, 1.2);
    e.clip("die", 0.6);
    // The cloud swells and rises on a bone of its own, so the six pictures that ride on it need no
    // movement. Its keys run to 0.5, a little longer than the 0.48 that the pictures take.
    const std::string cloud =
        e.carrier({slowEnd(sized(0, 0.6)), sized(0.14, 1.5, 0, 0, -14), sized(0.5, 1.9, 0, 0, -50)}, {0, -110});
    // One picture ends where the next begins. Only the last fades, over its whole time; a fade in
    // the others would make the smoke flicker.
    for (int i = 0; i < moments; i++)
        e.show(smoke(i), {{i * each}, {(i + 1) * each}}, {.on = cloud, .fadeOut = i == moments - 1 ? 1. : 0});
    e.scatter({fill(sparkle(0, 0, 22, 0.2), "#FFF0B8")}, 6, {.at = {0, -90}, .lasts = 0.6, .reach = 170, .fall = 20});
    album.add(e.puppet());
}

/// The flash of a skill or a special attack. The game plays it at a quarter of its speed.
void drawSkillFlash(Album& album) {
    Shape rays;
    for (int i = 0; i < 12; i++) rays |= lock(60, 0, i % 2 ? 120 : 160, 0, 16, 0, 0.7).turned(i * 30);
    Effect e("skill-flash", "cast");
    // At a quarter of the speed these 0.2 seconds last 0.8 on the screen.
    e.clip("skill01", 0.2);
    e.burst(glow(lightMagic.pale, 80, 0.6), 0, 0.14, 2.6, {.fadeOut = 0.8, .coarse = 4});
    e.burst(fill(hoop(0, 0, 110, 104), lightMagic.core, 0.8), 0, 0.12, 1.5, {.fadeOut = 0.7});
    e.burst(fill(rays, lightMagic.pale, 0.85), 0, 0.2, 1.4, {.fadeOut = 0.6}, 40);
    album.add(e.puppet());
}

/// A chest under a paper balloon.
void drawBalloon(Album& album) {
    Shape bag =
        smooth({{0, -112}, {46, -96}, {58, -52}, {36, -8}, {12, 14}, {-12, 14}, {-36, -8}, {-58, -52}, {-46, -96}});
    // A band that is widest in the middle and runs together at both ends. It may reach past the
    // bag, as from -62 and up to 64, because the bag cuts it off.
    auto stripe = [&](double a, double b) {
        return bag & smooth({{a * 0.2, -116}, {a, -50}, {a * 0.22, 18}, {b * 0.22, 18}, {b, -50}, {b * 0.2, -116}});
    };
    // A bag minus the same bag moved left and up leaves a sickle on the lower right, for the
    // shade. Moved the other way, it leaves a thin line of light on the upper left.
    Drawing balloon = fill(bag, cream) + fill(stripe(-62, -26) | stripe(-9, 13) | stripe(38, 64), alert) +
                      fill(bag - bag.moved(-15, -9), "#5A1B4A", 0.3) + fill(bag - bag.moved(3, 3.4), "#FFF8E0") +
                      lit(rectangle(-14, 10, 28, 9, 4), lineGold, {.shade = {3, 3}});
    const Ink wood = "#9A5636";
    Drawing box = lit(rectangle(-38, -6, 76, 40, {4, 4, 8, 8}), wood, {.shade = {6, 7}}) +
                  fill(rectangle(-26, -6, 9, 39, 2) | rectangle(17, -6, 9, 39, 2), gold);
    Drawing lid =
        lit(smooth({{-40, -4, 1}, {-38, -24}, {-22, -36}, {22, -36}, {38, -24}, {40, -4, 1}}), "#C77C48",
            {.shade = {6, 6}}) +
        fill(rectangle(-26, -35, 9, 30, 2) | rectangle(17, -35, 9, 30, 2) | rectangle(-40, -8, 80, 7, 3), gold) +
        lit(rectangle(-9, -14, 18, 22, 5), "#FFE28A", smallPart) + fill(disc(0, -4, 3.4), "#6B3A3A");

    Puppet reward{.name = "balloon", .page = "cast", .size = 0.92, .sharp = 1.2};
    // All places are measured from the origin, also for bones that hang on others. The chest turns
    // about -102, where the bag ends, and the lid about its own left corner. Its box is moved down
    // by 68 to stand on zero.
    reward.bones = {{"root"},
                    {"balloon", "root", 0, -116},
                    {"chest", "balloon", 0, -102},
                    {"lid", "chest", -38, -38},
                    {"glow", "chest", 0, -46}};
    // From back to front: the light must come before the chest and the lid to rise from behind
    // them.
    reward.parts = {
        {"halo", "balloon",
         fill(disc(0, -20, 150), outwards({{0, "#FFF3B8", 0.95}, {0.5, "#FFE08A", 0.45}, {1, "#FFE08A", 0}})), "", true,
         4},
        {"ropes", "chest", fill(ribbon({{-12, 0}, {-24, 38}}, 3.4) | ribbon({{12, 0}, {24, 38}}, 3.4), "#7A4636")},
        {"balloon", "balloon", balloon},
        {"glow", "glow",
         fill(polygon({{-34, 6}, {-80, -110}, {80, -110}, {34, 6}}),
              downwards({{0, "#FFF3B8", 0}, {1, "#FFF3B8", 0.95}})),
         "", false, 2},
        {"chest", "chest", box.moved(0, 68)},
        {"lid", "lid", lid.moved(38, 4)},
    };
    Clip idle{.name = "idle", .length = 3};
    // The chest hangs on the balloon, swings against it and is 0.12 of a round late, which is 0.36
    // seconds.
    for (auto [bone, turn, lift, late] : {std::tuple{"balloon", 3., 7., 0.}, {"chest", -5., 0., 0.12}}) {
        Track track{bone};
        for (int i = 0; i <= 12; i++) {
            // Twelve steps make one whole wave, so the last key equals the first and the clip can
            // repeat without a jump.
            double w = std::sin((i / 12. - late) * 2 * 3.14159265);
            track.keys.push_back({i / 4., turn * w, 0, lift * w, 1, 1, Key::straight});
        }
        idle.tracks.push_back(track);
    }
    // The event falls on the moment in which the chest has sprung up, at 0.3. A change of these
    // keys must move both.
    Clip open{.name = "open", .length = 0.9, .events = {{0.3f, "open"}}};
    open.tracks = {
        {"chest", {{0}, {0.14, 0, 0, 6, 1.1, 0.86}, slowEnd({0.3, 0, 0, -6, 0.94, 1.1}), {0.5}, {0.9}}},
        {"lid", {{0}, {0.2}, slowEnd({0.34, -46, 0, -6}), {0.46, -36}, {0.9, -38}}},
        {"glow", {{0, 0, 0, 0, 1, 0.1}, {0.25, 0, 0, 0, 0.8, 0.1}, slowEnd({0.42, 0, 0, 0, 1, 1.1}), {0.9}}}};
    // The light appears at 0.25, while it is still pressed flat, and then shoots up. No later key
    // takes it away, so it stays to the end.
    open.slots = {{"glow", {{0.25f, 1, "glow"}}}};
    reward.clips = {idle, open};
    album.add(reward);
}
}  // namespace

void drawEffects(Album& album) {
    addEffect(album, "slash", slash());
    addEffect(album, "thrust", thrust());
    addEffect(album, "spark", fill(polygon({{-12, 0}, {0, -7.2}, {19, 0}, {0, 7.2}}), "#FFF3C4"), 1.5);
    addEffect(album, "star", fill(sparkle(0, 0, 24, 0.2), "#FFFDF0"), 1.5);
    addEffect(album, "wind",
              fill(oval(0, 0, 130, 2.6), sideways({{0, "#FFFFFF", 0}, {0.3, "#FFFFFF"}, {1, "#FFFFFF", 0}})));
    // The point in 6. matters: whole numbers would give 0 each time. Picture 1 is the full face
    // and picture 4 the edge.
    for (int i = 0; i < 6; i++) addEffect(album, "coin-" + std::to_string(i + 1), coin(i / 6.), 0.7);
    drawSwordHit(album);
    drawMonsterDie(album);
    drawSkillFlash(album);
    drawBalloon(album);
}

}  // namespace art
