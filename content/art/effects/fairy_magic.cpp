/*
 * Builds the three figures of the fairy's magic: the swords of both camps, her bolt and the
 * volley. drawFairyMagic is the way in. It lets both camps tell their four clips to one Effect, so
 * that they end up in one puppet, and adds it before the other two. In each sword clip begin()
 * must come first, as it opens the clip, and land() last, so that the explosion lies in front. The
 * blow falls at 0.34, and the keys of swords, light and events are set around that moment.
 */
#include "../figures/people/looks.h"
#include "effect.h"

namespace art {

namespace {
/// A sword with wings for a guard: feathers by day, a bat's by night. It points up from its grip.
Drawing wingedSword(const Magic& m, bool light) {
    // The grip is around zero, so a turn swings the sword about the hand. At 0 it points up and at
    // 90 to the right.
    const Shape blade =
        smooth({{-14, -20, 1}, {14, -20, 1}, {19, -90}, {30, -200}, {0, -290, 1}, {-30, -200}, {-19, -90}});
    Shape wing;
    if (light)
        for (int i = 0; i < 3; i++) wing |= lock(6, -14, 92 - i * 16, -66 + i * 30, 28, -6, 0.6);
    else
        wing = smooth({{4, -22, 1},
                       {44, -60},
                       {100, -66, 1},
                       {80, -42},
                       {82, -16, 1},
                       {58, -22},
                       {44, 2, 1},
                       {26, -10},
                       {4, -4, 1}});
    const Ink metal = light ? brightGold : Ink("#FF5FA8");
    // The right half of the blade is painted over in a second tone, which gives it a ridge. The
    // wing is drawn once, on the right, and mirrored.
    return fill(blade.grown(18), m.main, 0.25) + fill(blade.grown(7), m.deep, 0.9) + fill(blade, m.pale) +
           fill(blade & rectangle(0, -300, 40, 300), m.main) + fill(lock(0, -40, 0, -250, 10, 0, 0.6), m.core) +
           lit(rectangle(-7, -10, 14, 56, 6), m.deep, {.shade = {4, 0}}) +
           lit(wing | wing.scaled(-1, 1), light ? cream : Ink("#40208A"), smallPart) +
           lit(disc(0, -16, 17) | sparkle(0, 52, 18, 0.4), metal, smallPart) + fill(sparkle(0, -16, 13, 0.24), m.core);
}

/// The sword sweeps from one angle to another, with two fainter ones behind it.
void sweep(Effect& e, const Drawing& sword, const Point& grip, double from, double to) {
    // Counts down so that the fainter swords come first and lie behind the real one.
    for (int ghost = 2; ghost >= 0; ghost--) {
        // The sword first draws back by 0.06 of its way: from -12 to 118 it goes to about -20
        // before it strikes. A ghost is at most 0.06 late, so its blow at 0.40 still comes before
        // its last key at 0.44; more delay would put the keys out of order.
        const double late = ghost * 0.03, back = from - (to - from) * 0.06;
        e.show(ghost ? sword.faded(0.3 / ghost) : sword,
               {slowEnd(sized(late, 0.4, from, -60)), slowStart(sized(0.18 + late, 1, back, -30)),
                slowEnd(sized(0.34 + late, 1.1, to)), sized(ghost ? 0.44 : 0.8, 1.1, to + (to - from) * 0.03)},
               {.at = grip, .fadeIn = 0.12, .coarse = ghost ? 2. : 1.});
    }
}

void addSwordClips(Effect& e, const std::string& camp, const Magic& m, bool light) {
    const Drawing sword = wingedSword(m, light);
    const Point foe{380, -150};
    auto begin = [&](int number) {
        // Both events share the time at which sweep() reaches its end angle.
        e.clip(camp + "_Skill_" + std::to_string(number), 0.9, {{0.34f, "fire"}, {0.34f, "Hit"}});
    };
    auto land = [&] {
        e.burst(explosion(m, 8).scaled(0.6), 0.33, 0.24, 1, {.at = foe}, 20);
        e.scatter(sparkles(m), 8, {.at = foe, .start = 0.34, .reach = 200});
    };

    begin(1);  // down
    e.show(crescent(m, 300), {slowEnd(sized(0.25, 0.9, -70)), sized(0.62, 1.08, -6)},
           {.at = {170, -180}, .fadeOut = 0.6});
    sweep(e, sword, {170, -180}, -12, 118);
    land();

    begin(2);  // up
    // The crescent is turned upside down, so that its faded end is below and the stroke seems to
    // rise.
    e.show(crescent(m, 300).scaled(1, -1), {slowEnd(sized(0.25, 0.9, 50)), sized(0.62, 1.08, -10)},
           {.at = {170, -210}, .fadeOut = 0.6});
    sweep(e, sword, {170, -210}, 170, 28);
    land();

    begin(3);  // a wheel of swords
    // The bone does all the flying and turning. It comes in from the left, is over the foe at 0.34
    // and then spins on to 800 degrees.
    const std::string wheel =
        e.carrier({slowEnd(sized(0, 0.2, 0, -300, -60)), slowStart(sized(0.18, 0.7, 60, -240, -90)),
                   slowEnd(sized(0.34, 0.85, 330)), sized(0.85, 0.95, 800, 40)},
                  {foe.x, -200});
    for (int i = 0; i < 2; i++) e.show(crescent(m, 310), {{0.2, i * 180.}, {0.75, i * 180.}}, {.on = wheel});
    // Five swords at steps of 72 fill the circle. Each has the same angle in both keys, so it
    // stands still on the wheel and turns only with it.
    for (int i = 0; i < 5; i++)
        e.show(sword, {sized(0, 0.9, i * 72), sized(0.85, 0.9, i * 72)}, {.on = wheel, .fadeOut = 0.25});
    land();

    begin(4);  // three thrusts
    // The large sword, number 0, comes last to lie in front, though it strikes first, at 0.34. The
    // others follow at 0.39 and 0.44.
    for (int i : {1, 2, 0}) {
        const double y = i == 0 ? -170 : i == 1 ? -280 : -70, hit = 0.34 + i * 0.05, size = i ? 0.75 : 1.15;
        e.show(streak(m, 620, 110), {slowEnd(sized(hit - 0.06, size, 0, -260)), sized(hit + 0.3, size, 0, 60)},
               {.at = {600, y}, .fadeOut = 0.7});
        e.show(sword,
               {slowEnd(sized(0, 0.3, 40, -220)), slowStart(sized(hit - 0.14, size, 90, -330)),
                slowEnd(sized(hit, size, 90)), sized(0.8, size, 90, 50)},
               {.at = {260, y}, .fadeIn = 0.12});
    }
    land();
}

/// One of the fairy's doubles: she gathers light and flies to the right like a shooting star.
void drawVolley(Album& album) {
    const Drawing fairy = fairyFigure().atRest("body", "wing/4").moved(0, 60).scaled(0.62);
    Effect e("fairy-volley", "fairy-magic", 1, 1.3);
    constexpr double reach = 900;
    e.clip("fairy_fever", 0.9, {{0.55f, "fire"}});
    // She swells, draws back by 50 and then covers the whole way by 0.55, when the event is sent.
    // What rides on this bone stays at the goal after that.
    const std::string flight =
        e.carrier({slowEnd(sized(0, 0.2)), sized(0.16, 1), slowStart(sized(0.3, 1, 0, -50)), sized(0.55, 1, 0, reach)});
    e.show(streak(lightMagic, 480, 130), {{0.34, 0, 0, 0, 0.3}, {0.52}, {0.66, 0, 0, 0, 0.3, 0.5}},
           {.at = {100, 0}, .on = flight, .coarse = 1.6});
    // The glow and the fairy go without a fade, at 0.58 and 0.56. The explosion begins at 0.54 and
    // lies in front, so it hides that.
    e.show(glow(lightMagic.main, 130), {{0}, {0.58}}, {.on = flight, .fadeOut = 0, .coarse = 5});
    e.show(fairy, {{0}, {0.28, -16}, {0.4, 48}, {0.56, 56}}, {.on = flight, .fadeOut = 0});
    e.burst(explosion(lightMagic, 8).scaled(0.6), 0.54, 0.25, 1, {.at = {reach, 0}, .coarse = 1.3}, 20);
    e.scatter(sparkles(fairyMagic), 6, {.at = {reach, 0}, .start = 0.55, .lasts = 0.35, .reach = 170});
    album.add(e.puppet());
}

/// Her bolt: a flash, from which a shooting star reaches five units to the right.
void drawBolt(Album& album) {
    const Magic& m = fairyMagic;
    const Shape head = sparkle(0, 0, 40, 0.28);
    Effect e("fairy-bolt", "cast");
    e.clip("fairy_fever", 0.25);
    e.burst(fill(sparkle(0, 0, 44, 0.2), "#FFFDF0"), 0, 0.2, 1);
    // The tip of the streak is on zero and so is the star, which therefore leads it. Straight keys
    // let it fly evenly from 100 to 500, the end of its five units.
    e.show(streak(m, 170, 46) + fill(head.grown(5), m.deep) + fill(head, m.pale) + fill(head.scaled(0.55), m.core),
           {straight(sized(0, 0.4)), straight(sized(0.05, 1, 0, 100)), sized(0.25, 1, 0, 500)}, {.fadeOut = 0});
    album.add(e.puppet());
}
}  // namespace

/// The fairy's swords, which strike beside the hero, her bolt, and the volley of her fever.
void drawFairyMagic(Album& album) {
    // Both camps write to the same Effect. The names of their bones count on, so the clips do not
    // meet.
    Effect swords("fairy-sword", "fairy-magic");
    addSwordClips(swords, "l", fairyMagic, true);
    addSwordClips(swords, "d", darkMagic, false);
    album.add(swords.puppet());
    drawBolt(album);
    drawVolley(album);
}

}  // namespace art
