/*
 * Draws the shooter in three looks, hooded, in nightwear and as a machine, and builds the puppet
 * that wears them. Small functions draw single garments and tools; shooterLooks() puts the first
 * look together from them, copies it twice and replaces pieces in the copies. shooterFigure() sets
 * the resting turns of the arms, hands the looks to dress() and then adds the moves and the attack
 * clip. The colours and features at the top are shared by these functions.
 */
#include "../moves.h"
#include "looks.h"

namespace art {

namespace {
const Ink slate = "#5F6F86", hair = "#C9763A", glass = "#7FD3E8", trousers = "#6B4A3C";
const Features features{
    .near = {8, -38}, .far = {42, -39}, .iris = "#4FA08A", .mouth = {28, -19}, .smile = 6, .brow = hair, .above = 17};

// The height is fixed at the middle of the hood's strap, so a caller chooses the place along it
// and the size. Lens and glint follow the radius: 16 gives a lens of about 10 and a glint of about
// 3.4.
Drawing goggle(double x, double radius, const Ink& rim = gold, const Ink& lens = glass) {
    return lit(disc(x, -106, radius), rim, {.shade = {4, 4}}) + fill(disc(x, -106, radius * 0.63), lens) +
           fill(disc(x - 3, -109, radius * 0.21), "#FFFFFF");
}

// The second outline is cut out of the first to leave an opening for the face. The hat is the last
// layer of the head, so without the opening it would cover the eyes.
Drawing hood() {
    Shape cloth = smooth({{-66, 6},
                          {-82, -40},
                          {-68, -98},
                          {-40, -122},
                          {-72, -134},
                          {-74, -148},
                          {-44, -154},
                          {4, -142},
                          {54, -116},
                          {74, -68},
                          {70, -8},
                          {50, 14},
                          {0, 24},
                          {-40, 20}}) -
                  smooth({{-40, -30},
                          {-42, -64},
                          {-22, -92},
                          {12, -100},
                          {44, -90},
                          {58, -62},
                          {56, -28},
                          {36, 0},
                          {8, 6},
                          {-22, -4}});
    return lit(cloth, slate, {.shade = {7, 9}}) + lit(rectangle(-36, -112, 92, 12, 6), leather, {.shade = {0, 4}}) +
           goggle(-6, 16) + goggle(32, 15);
}

// The outline runs over the top of the head and comes back further down on the inside, which
// leaves the forehead free. The costumes use the same locks in other colours.
Drawing locks(const Ink& ink) {
    Shape cap = smooth({{-54, -20},
                        {-62, -56},
                        {-54, -92},
                        {-22, -114},
                        {14, -118},
                        {48, -104},
                        {62, -74},
                        {60, -48},
                        {50, -70},
                        {30, -88},
                        {0, -92},
                        {-30, -78},
                        {-42, -48}});
    return lit(cap, ink, {.shade = {6, 8}}) + strands({{10, -98, -36, -44, 40, -8},
                                                       {6, -100, 56, -56, 40, -10},
                                                       {24, -98, 22, -62, 30, 2},
                                                       {4, -112, -14, -138, 20, 4},
                                                       {18, -112, 30, -136, 18, -4}},
                                                      ink, soft);
}

/// The cap of somebody who was asleep a minute ago.
Drawing nightcap() {
    const Ink cloth = "#FFE9B8", sun = "#F9A233";
    Shape cap = smooth({{-62, -72},
                        {-58, -106},
                        {-24, -134},
                        {20, -142},
                        {-40, -178},
                        {-96, -160},
                        {-112, -112},
                        {-98, -108, 1},
                        {-84, -136},
                        {-58, -140}});
    Shape bowl = smooth({{-62, -70}, {-58, -108}, {-20, -136}, {26, -134}, {58, -108}, {66, -74}, {0, -84}});
    Light light{.shade = {10, 9}};
    // The bowl goes over the drooping part and hides where the two meet, and the white band then
    // covers the bowl's lower edge.
    return lit(cap, cloth, light) + lit(bowl, cloth, light) +
           inlay(bowl, star(-24, -108, 13, 7, 8) | star(16, -118, 13, 7, 8) | star(46, -96, 11, 6, 8), sun, light) +
           lit(ribbon({{-62, -70}, {0, -86}, {66, -74}}, 17), "#FFFFFF",
               {.shade = {5, 6}, .shadeInk = Ink("#D8B8D0")}) +
           lit(star(-106, -98, 22, 13, 9), sun, smallPart);
}
/// He sees as much with it as without.
Drawing sleepMask() {
    Shape mask = smooth(
        {{-12, -42}, {6, -58}, {26, -50}, {44, -58}, {60, -44}, {54, -24}, {40, -22}, {26, -32}, {10, -20}, {-8, -24}});
    // The strap comes first so that the mask covers its right end. The two drawn lids are centred
    // at x = 8 and 43, close to the eyes at 8 and 42.
    return fill(ribbon({{-52, -50}, {-10, -42}}, 5), "#7A8BD0") + lit(mask, "#8FA3E8", smallPart) +
           fill(ribbon({{0, -38}, {8, -33}, {16, -38}}, 3.4) | ribbon({{36, -39}, {43, -34}, {50, -39}}, 3.4),
                "#FFFDF4");
}

/// One lens reads, one aims, and the antenna hears.
Drawing brain() {
    const Ink brass = "#D99A4A", steelBlue = "#5B78A8";
    Shape dome = smooth({{-62, -60}, {-62, -96}, {-34, -126}, {6, -132}, {44, -120}, {64, -92}, {66, -62}, {0, -78}});
    Drawing gear;
    // A tooth is turned around the origin first and then moved to the gear's place; the other way
    // round it would swing far off. The disc of radius 20 added later hides the inner ends, so the
    // teeth stand out by 7.
    for (int i = 0; i < 8; i++) gear += fill(rectangle(-4.5, -27, 9, 12, 2).turned(i * 45).moved(-52, -74), brass);
    return lit(rectangle(18, -170, 5, 44, 2), steel, smallPart) + lit(disc(20, -172, 9), alert, smallPart) +
           lit(dome, steelBlue, {.shade = {10, 9}}) +
           lit(ribbon({{-62, -64}, {0, -82}, {66, -66}}, 11), brass, smallPart) + gear +
           lit(disc(-52, -74, 20), brass, smallPart) + fill(disc(-52, -74, 8), dark(brass, 0.4)) +
           fill(ribbon({{-20, -104}, {6, -112}, {30, -106}}, 5), "#7FF0E0") +
           fill(disc(-34, -92, 3) | disc(44, -90, 3), brass);
}
// Centred at (8, -39), almost on the near eye at (8, -38), which it hides while the far eye stays
// free. If the eyes in `features` move, this has to move with them.
Drawing lens() {
    return lit(rectangle(-46, -46, 44, 10, 4), "#5B78A8", smallPart) + lit(disc(8, -39, 20), "#D99A4A", smallPart) +
           fill(disc(8, -39, 14), "#3A1430") + fill(disc(8, -39, 9), alert) + fill(disc(4, -43, 3.4), "#FFFFFF");
}

/// The crossbow points up, as everything that is held does.
Drawing crossbow(const Ink& limbs = gold, const Ink& stock = leather, const Ink& tip = steel) {
    // Up is negative, and the origin lies inside the stock, which reaches from -104 to 24. The
    // string comes before the stock, which covers its middle, and the last block covers the rear
    // end of the bolt at -48.
    return lit(smooth({{-62, -58, 1},
                       {-48, -84},
                       {-18, -98},
                       {0, -100},
                       {18, -98},
                       {48, -84},
                       {62, -58, 1},
                       {44, -74},
                       {16, -86},
                       {0, -88},
                       {-16, -86},
                       {-44, -74}}),
               limbs, smallPart) +
           fill(ribbon({{-58, -62}, {0, -44, true}, {58, -62}}, 2.4), cream) +
           lit(rectangle(-7, -104, 14, 128, 6), stock, {.shade = {5, 0}}) +
           lit(rectangle(-3, -122, 6, 74, 3), tip, {.shade = {2, 0}}) +
           lit(polygon({{-9, -116}, {0, -138}, {9, -116}}), tip, {.shade = {4, 0}}) +
           lit(rectangle(-10, -50, 20, 16, 4), limbs, smallPart);
}
Drawing sunflowerBow() {
    Drawing petals;
    // Twelve is even, so the two colours still alternate where the last petal meets the first. The
    // petals begin 10 from the centre, under the disc of radius 14.
    for (int i = 0; i < 12; i++)
        petals += lit(lock(10, 0, 32, 0, 14, 2, 0.5).turned(i * 30).moved(0, -92), i % 2 ? "#F9A233" : "#FFD24A",
                      {.shade = {2, 3}});
    return crossbow("#6FAE5A", "#8FBF6A", "#FFD24A") + petals + lit(disc(0, -92, 14), "#8A4B32", smallPart);
}
Drawing repeater() {
    Drawing barrels;
    for (double x : {-14., 0., 14.})
        barrels += lit(rectangle(x - 6, -134, 12, 84, 4), "#8FA8C8", {.shade = {4, 0}}) +
                   fill(oval(x, -133, 4, 2.4), "#1D1638");
    Drawing gear;
    for (int i = 0; i < 8; i++)
        gear += lit(rectangle(-5, -26, 10, 12, 2).turned(i * 45).moved(0, -34), "#D99A4A", {.shade = {2, 2}});
    return barrels + lit(rectangle(-23, -112, 46, 12, 4) | rectangle(-23, -66, 46, 12, 4), "#D99A4A", smallPart) +
           lit(rectangle(-16, -54, 32, 74, 8), "#5B78A8", middlePart) + gear +
           lit(disc(0, -34, 20), "#D99A4A", smallPart) + fill(disc(0, -34, 9), "#7FF0E0");
}

// coat(), pyjamas() and plates() share this outline, so a change here reshapes the torso in all
// three looks. Points inside onChest() count from another origin than the plain ones beside them:
// in coat() the shirt front starts at -166 with it, the belt at -30 without it. A shape can't go
// from one to the other without converting its numbers.
Shape coatShape() {
    return onChest(smooth({{-30, -164},
                           {0, -172},
                           {30, -164},
                           {38, -130},
                           {34, -104},
                           {48, -62, 1},
                           {10, -58},
                           {4, -74, 1},
                           {-2, -58},
                           {-42, -62, 1},
                           {-32, -104},
                           {-36, -132}}));
}
const Light coatLight{.shade = {9, 8}};
Drawing coat() {
    return lit(coatShape(), slate, coatLight) + inlay(coatShape(), rectangle(-60, 10, 130, 6), cream, coatLight) +
           lit(onChest(smooth({{-12, -166}, {4, -160}, {20, -166}, {18, -122}, {4, -112}, {-10, -122}})), cream,
               middlePart) +
           lit(polygon({{-38, -68}, {-26, -74}, {40, -24}, {32, -16}}), leather, {.shade = {0, 4}}) +
           lit(rectangle(-35, -30, 74, 11, 5), leather, {.shade = {0, 4}}) +
           lit(rectangle(-4, -33, 18, 17, 5), gold, smallPart);
}
Drawing pyjamas() {
    Drawing suns;
    // The first entry must keep its std::pair, as the others take their type from it. The suns are
    // laid on with fill(), which doesn't know the coat's outline, so a new one has to be placed
    // inside it by hand.
    for (auto [x, y] : {std::pair{-24., -62.}, {26., -56.}, {-22., -26.}, {28., -20.}, {-32., 4.}, {34., 8.}})
        suns += fill(star(x, y, 9, 5, 8), "#F9A233");
    return lit(coatShape(), "#FFE9B8", coatLight) + suns +
           lit(onChest(smooth({{-16, -168}, {4, -134}, {22, -168}, {10, -172}, {-6, -172}})), "#FFFFFF", smallPart) +
           fill(ribbon({{4, -52}, {4, 8}}, 3), "#E0A85A") +
           fill(disc(-2, -40, 4) | disc(-2, -20, 4) | disc(-2, 0, 4), "#F9A233");
}
Drawing plates() {
    // The needle of the gauge is about 11.3 long, from (4, -54) to (12, -62), and so ends just
    // inside the ring, whose inner radius is 12.
    return lit(coatShape(), "#5B78A8", coatLight) +
           lit(onChest(smooth(
                   {{-28, -164}, {4, -156}, {32, -164}, {34, -124}, {20, -106}, {4, -102}, {-16, -106}, {-30, -126}})),
               "#D99A4A", middlePart) +
           lit(disc(4, -54, 15), "#FFF6E6", smallPart) + fill(ribbon({{4, -54}, {12, -62}}, 3), alert) +
           fill(hoop(4, -54, 15, 12), "#5A3A2E") + lit(rectangle(-36, -20, 76, 12, 5), "#3A4A70", smallPart) +
           fill(ribbon({{-30, 4}, {4, 10}, {38, 4}}, 5), "#7FF0E0");
}

Drawing quiver() {
    Drawing arrows;
    // The tips spread 1.4 times as wide as the feet, so the outer arrows lean from 10 to 14 while
    // the middle one stays straight. `x` picks the colour too: at zero, the middle arrow, it is
    // cream.
    for (double x : {-10, 0, 10}) arrows += lit(lock(x, -30, x * 1.4, -62, 13), x ? ember : cream, smallPart);
    return (arrows + lit(rectangle(-17, -36, 34, 76, 10), leather, {.shade = {8, 4}}) +
            lit(rectangle(-19, -38, 38, 12, 5), gold, smallPart))
        .turned(-24);
}
// The tilt is applied to the finished piece around its own origin, and shooterLooks() moves it
// afterwards. In that order the tilt doesn't shift it on his back.
Drawing tank() {
    return (lit(rectangle(-20, -44, 40, 86, 17), "#8FA8C8", {.shade = {8, 4}}) +
            lit(rectangle(-22, -20, 44, 9, 3) | rectangle(-22, 12, 44, 9, 3), "#D99A4A", smallPart) +
            lit(rectangle(-5, -62, 10, 20, 4), "#D99A4A", smallPart) +
            fill(disc(4, -78, 12) | disc(-8, -90, 9), "#FFFFFF", 0.75))
        .turned(-14);
}
Drawing pillow() {
    return lit(smooth({{-34, -38, 1}, {0, -30}, {34, -38, 1}, {28, 0}, {34, 38, 1}, {0, 30}, {-34, 38, 1}, {-28, 0}})
                   .turned(-20),
               "#FFFFFF", {.shade = {8, 8}, .shadeInk = Ink("#C9B8E0")}) +
           fill(star(0, 0, 13, 7, 8), "#F9A233");
}
}  // namespace

std::vector<Look> shooterLooks() {
    Shape back = smooth({{-70, 8},
                         {-84, -40},
                         {-66, -100},
                         {-28, -128},
                         {-44, -146},
                         {-20, -150},
                         {14, -136},
                         {54, -112},
                         {72, -66},
                         {70, -10},
                         {40, 16},
                         {-20, 22}});
    // Here the layer behind the skull is the back of the hood, not hair. What he carries on his
    // back goes into `cape`, the rearmost seat in dress(). Far limbs are the near ones in darker
    // colours, which sets them back.
    Look own{.head = {.back = lit(back, dark(slate, 0.25), {.shade = none}),
                      .skull = skull(),
                      .front = locks(hair),
                      .hat = hood(),
                      .features = features},
             .cape = quiver().moved(-28, 32),
             .torso = coat(),
             .armN = arm(slate),
             .armF = arm(dark(slate, 0.25), dark(leather, 0.2), dark(cream, 0.12)),
             .legN = leg(trousers, dark(slate, 0.2)),
             .legF = leg(dark(trousers, 0.2), dark(slate, 0.35), dark(cream, 0.12)),
             .weapon = crossbow()};
    // Both costumes take the hood off and so need hair behind the head.
    auto mop = [](const Ink& ink) {
        return lit(oval(-4, -56, 58, 56), dark(ink, 0.28), {.shade = none, .rim = none}) +
               strands({{-36, -40, -66, 0, 34, -10}, {-20, -24, -40, 14, 30, -8}}, dark(ink, 0.28));
    };

    // What isn't replaced below stays as in the first look, such as the skull and the features.
    Look nap = own;
    // dress() builds skins and a page from this name, such as "helmet/sunlight" and
    // "costume-sunlight", so a new name changes those as well.
    nap.set = "sunlight";
    nap.head.back = mop("#E0A05A");
    nap.head.front = locks("#E0A05A");
    nap.head.mask = sleepMask();
    nap.head.hat = nightcap();
    nap.cape = pillow().moved(-30, 32);
    nap.torso = pyjamas();
    nap.armN = arm("#FFE9B8", skin, "#FFFFFF");
    nap.armF = arm(dark("#FFE9B8", 0.2), skinShade, dark("#FFFFFF", 0.14));
    nap.legN = leg("#FFE9B8", "#F9A233", "#FFFFFF");
    nap.legF = leg(dark("#FFE9B8", 0.2), dark("#F9A233", 0.2), dark("#FFFFFF", 0.14));
    nap.weapon = sunflowerBow();

    Look machine = own;
    const Ink steelBlue = "#5B78A8", brass = "#D99A4A";
    machine.set = "machine";
    machine.head.back = mop("#E6F0F8");
    machine.head.front = locks("#E6F0F8");
    machine.head.mask = lens();
    machine.head.hat = brain();
    machine.cape = tank().moved(-30, 36);
    machine.torso = plates();
    machine.armN = arm(steelBlue, brass, "#7FF0E0");
    machine.armF = arm(dark(steelBlue, 0.25), dark(brass, 0.2), dark("#7FF0E0", 0.2));
    machine.legN = leg("#3A4A70", steelBlue, brass);
    machine.legF = leg(dark("#3A4A70", 0.2), dark(steelBlue, 0.22), dark(brass, 0.2));
    machine.weapon = repeater();
    // The order matters: dress() takes the first look as the default, and drawPortraits() reads
    // the head at index 0.
    return {own, nap, machine};
}

// In the attack he holds his aim from 0.2 to 0.3, where "fire" falls, and the recoil peaks around
// 0.36, with the head and the cape following a little later. While he aims, chest, arm and hand
// add up to 5 - 84 + 169 = 90, a quarter turn for a crossbow that is drawn upright. Move the event
// together with the end of the hold, or shot and recoil come apart.
Puppet shooterFigure() {
    Puppet shooter{.name = "shooter", .page = "cast", .size = 1, .sharp = 1.65, .bones = humanBones()};
    // The attack repeats these turns in its first and last keys. Change them in both places, or
    // the arms jump when the clip starts and ends.
    for (auto& bone : shooter.bones) {
        if (bone.name == "armN") bone.turn = -58;
        if (bone.name == "handN") bone.turn = 122;
        if (bone.name == "armF") bone.turn = -48;
    }
    // This replaces the whole list, so it has to come before dress(), which appends to it. The
    // shadow thereby lies behind the body.
    shooter.parts = {groundShadow(74)};
    dress(shooter, shooterLooks(), Carries::inFront);
    // What swings as "cape" is the quiver, the pillow or the tank, depending on the look.
    addHumanMoves(shooter, {.loose = {"cape"}, .swing = 2});

    // Aims, shoots, and is thrown back by it.
    shooter.clips.push_back(
        {.name = "attack",
         .length = 0.7,
         .tracks = {{"hip", {{0}, {0.2, 0, 4, 3}, slowEnd({0.3, 0, 4, 3}), slowEnd({0.36, 0, -10, 2}), {0.7}}},
                    {"chest", {{0}, {0.2, 5}, {0.3, 5}, slowEnd({0.36, -9}), {0.7}}},
                    {"head", {{0}, {0.2, 3}, {0.3, 3}, {0.38, -6}, {0.7}}},
                    {"legN", {{0}, {0.2, 16}, {0.36, 20}, {0.7}}},
                    {"legF", {{0}, {0.2, -16}, {0.36, -14}, {0.7}}},
                    {"armF", {{0, -48}, {0.2, -84}, {0.3, -84}, {0.37, -100}, {0.7, -48}}},
                    {"armN", {{0, -58}, {0.2, -84}, {0.3, -84}, slowEnd({0.36, -108}), {0.7, -58}}},
                    {"handN", {{0, 122}, {0.2, 169}, {0.3, 169}, {0.36, 172}, {0.7, 122}}},
                    {"cape", {{0}, {0.3}, {0.4, 12}, {0.52, -6}, {0.7}}}},
         .events = {{0.3f, "fire"}}});
    addSpecialAttack(shooter);
    return shooter;
}

}  // namespace art
