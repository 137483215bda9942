/*
 * Draws the hero from plain shapes and assembles her as a puppet of bones, parts and clips. Small
 * functions each yield a garment, a piece of hair or a thing to hold; heroLooks() gathers them
 * into a knight and two costumes copied from her. heroFigure() adds one more look and sorts the
 * pieces into slots, where the knight's own become the default parts, while tiers of equipment and
 * costumes become named skins for the same slots. The order of its calls is the order of the
 * parts, from behind to in front, and the moves are added once bones and parts are there.
 */
#include "../moves.h"
#include "../wardrobe.h"
#include "looks.h"

namespace art {

namespace {
const Ink brown = "#5C2F50", indigo = "#31407F";
// One set of face positions serves the glasses of the summer costume, both eye drawings in
// heroFigure() and, by way of looks[0], the close-up. A change here shifts the face in each of
// them.
const Features features{
    .near = {9, -40}, .far = {43, -41}, .mouth = {27, -20}, .smile = 7.5, .brow = brown, .above = 17};

// The root of the feather is at (0, 0) and the vane runs left to x = -108. With the root at the
// origin, turned(14) tilts the feather without shifting where it is fastened, and heroLooks() can
// place it by a plain move.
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

/// The hair over the forehead, without the feather.
Drawing fringe(const Ink& hair) {
    // Later pieces cover earlier ones, so the first strand goes under the main mass and the soft
    // strands and the shine go on top. The gold disc at (-50, -66) sits where heroLooks() fastens
    // the feather, at (-50, -70); move one and the other has to follow.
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

// Drawn around the head's origin, not the tail bone's; heroFigure() shifts it over. It is darkened
// by 0.2 like skullCap(), so the hair at the back keeps one colour.
Drawing tail(const Ink& hair) {
    return strands({{-20, -104, -92, -128, 44, 10},
                    {-24, -40, -84, 0, 44, -12},
                    {-30, -66, -112, -36, 48, -12},
                    {-30, -88, -112, -84, 50, -6}},
                   dark(hair, 0.2));
}

Drawing cape() {
    // Lining and cloth share their first two points at the neck, but the lining reaches x = -120
    // and y = 112 where the cloth stops at -106 and 94. Painted first, it shows as a border beyond
    // the cloth, so both outlines have to change together.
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

Drawing skullCap(const Ink& hair) { return lit(oval(-6, -62, 56, 58), dark(hair, 0.2), {.shade = none, .rim = none}); }

/// A hand that closes around a hilt from behind.
Drawing fist(const Ink& ink) {
    // The block spans x from -11 to 12 and y from -5 to 16, so it closes over the origin of the
    // hand, where the grips of the weapons pass through.
    return lit(rectangle(-11, -5, 23, 21, 9), ink, smallPart) +
           fill(ribbon({{1, 2}, {10, 2}}, 1.6) | ribbon({{1, 9}, {10, 9}}, 1.6), dark(ink, 0.45));
}

/// Flowers that somebody hung around her neck.
Drawing garland() {
    Drawing flowers;
    int i = 0;
    for (auto [x, y] : {std::pair{-28., -82.}, {-20., -66.}, {-6., -56.}, {10., -55.}, {24., -64.}, {33., -80.}}) {
        Drawing flower;
        // A petal of radius 6 centred 7 units out reaches from 1 to 13 units, and five turns of 72
        // degrees close the circle. The petals are turned around (0, 0) before the whole flower is
        // moved; the other way round they would swing about the wrong point. The parity of i
        // alternates the two petal colours along the chain.
        for (int p = 0; p < 5; p++)
            flower += lit(disc(0, -7, 6).turned(p * 72), i % 2 ? "#FFF6E6" : "#FF7F9E", {.shade = {2, 2}});
        flowers += (flower + fill(disc(0, 0, 3.6), "#FFD24A")).moved(x, y);
        i++;
    }
    return flowers;
}

Drawing holidayShirt() {
    // The outline passes through onChest(), while the leaves and the neckline below are given
    // directly in the coordinates of the finished piece. That is why the collar is near -170 here
    // but the neckline starts near -90.
    Shape shirt = onChest(smooth({{-30, -164},
                                  {0, -172},
                                  {30, -164},
                                  {37, -130},
                                  {34, -104},
                                  {40, -72, 1},
                                  {4, -66},
                                  {-36, -72, 1},
                                  {-34, -104},
                                  {-37, -132}}));
    Light light{.shade = {9, 8}};
    Drawing leaves;
    // Five places with three blades each make fifteen leaves. A blade is turned first and moved
    // second, so the three fan out from a common foot: a turn of 30 gives blades at -2, 30 and 62
    // degrees.
    for (auto [x, y, turn] :
         {std::tuple{-24., -54., 30.}, {24., -40., -40.}, {-20., -16., 70.}, {30., -8., 10.}, {-32., -34., -20.}})
        for (double fan : {-32., 0., 32.})
            leaves += inlay(shirt, lock(0, 0, 0, -20, 8, 2, 0.5).turned(turn + fan).moved(x, y), "#FFF6E6", light);
    return lit(shirt, "#24A6A0", light) + leaves +
           lit(smooth({{-11, -92}, {4, -86}, {18, -92}, {12, -50}, {6, -18}, {2, -50}}), skin,
               {.shade = {3, 3}, .shadeInk = skinShade});
}

/// It melts only a little.
Drawing iceSword() {
    // The stick runs from y = -30 to 24 and is painted before the bar, whose lower edge is at -26,
    // so its top 4 units are hidden and no gap opens. The coloured bands are 60 wide on a bar of
    // at most 44 and rely on inlay() to keep them within its outline. The pale band ends at -56
    // and overlaps the green one, which begins at -58, by 2 units.
    Shape bar = smooth({{-21, -26, 1}, {21, -26, 1}, {22, -116}, {0, -152}, {-22, -116}});
    return lit(rectangle(-6, -30, 12, 54, 5), "#F0D2A0", smallPart) + lit(bar, "#FF6F7E", {.shade = {8, 0}}) +
           inlay(bar, rectangle(-30, -58, 60, 40), "#7FCB6A", {.shade = {8, 0}}) +
           inlay(bar, rectangle(-30, -64, 60, 8), "#FFF6E6", {.shade = none}) +
           fill(oval(-8, -84, 2.6, 5) | oval(6, -96, 2.6, 5) | oval(-4, -116, 2.6, 5) | oval(10, -76, 2.6, 5),
                "#5A1E2E") +
           fill(ribbon({{-14, -74}, {-14, -112}, {-4, -134}}, 5), "#FFFFFF", 0.6);
}

Drawing lifebelt() {
    Shape ring = disc(0, 0, 48) - disc(0, 0, 22);
    Light light{.shade = {7, 8}};
    Drawing belt = lit(ring, "#FFF6E6", light);
    // The wedges point to 45, 135, 225 and 315 degrees. Their outer edge lies 70 units out, well
    // past the ring's radius of 48, so the rim of a stripe is the curve of the ring and not the
    // straight side of the polygon.
    for (int i = 0; i < 4; i++)
        belt += inlay(ring, polygon({{0, 0}, {-22, -70}, {22, -70}}).turned(i * 90 + 45), ember, light);
    return belt;
}

/// An apron over a plain dress: what she wears at the theatre, before she is a knight.
Drawing sweepersApron() {
    Shape dress = onChest(smooth({{-30, -164},
                                  {0, -172},
                                  {30, -164},
                                  {36, -130},
                                  {32, -104},
                                  {50, -58, 1},
                                  {4, -48},
                                  {-44, -58, 1},
                                  {-32, -104},
                                  {-36, -132}}));
    Shape apron = onChest(smooth({{-14, -158},
                                  {4, -152},
                                  {24, -158},
                                  {24, -122},
                                  {20, -104},
                                  {32, -64, 1},
                                  {4, -56},
                                  {-22, -64, 1},
                                  {-16, -104},
                                  {-20, -124}}));
    Light light{.shade = {9, 8}};
    // The apron's hem is at -56 and the dress's at -48, both before onChest(), and the apron is
    // narrower at the sides, so a border of the dress stays visible all round the lower edge. The
    // waistband and the pocket are already in chest coordinates and come last to lie on the apron.
    return lit(dress, "#5F7FB0", light) + lit(apron, cream, {.shade = {8, 8}, .depth = 0.2}) +
           lit(rectangle(-33, -34, 70, 9, 4), "#E4CFA8", {.shade = {0, 3}}) +
           lit(rectangle(-4, -12, 18, 15, 4), "#E4CFA8", {.shade = {3, 3}});
}

/// Held like a sword, with the bristles in front.
Drawing broom() {
    Shape bristles =
        smooth({{-11, -104, 1}, {11, -104, 1}, {20, -126}, {27, -158, 1}, {0, -165}, {-27, -158, 1}, {-20, -126}});
    Drawing straws;
    // Each straw starts at half its final x, so they spread with the bristles: the outer one goes
    // from 14 * 0.5 = 7 at y = -116 to 14 at y = -156.
    for (double x : {-14., -5., 5., 14.}) straws += fill(ribbon({{x * 0.5, -116}, {x, -156}}, 2), "#A8702E");
    // The handle reaches from y = -112 to 56, which leaves 56 units below the hand. Its upper end
    // disappears under the bristles, and the binding is painted last to hide the joint.
    return lit(rectangle(-5, -112, 10, 168, 5), "#9A6238", {.shade = {4, 0}}) +
           lit(bristles, "#E9B95A", {.shade = {8, 4}}) + straws +
           lit(rectangle(-14, -116, 28, 11, 4), ember, {.shade = {0, 4}});
}

/// A coat for long roads, with a hood on the back.
Drawing travelCoat() {
    Shape coat = onChest(smooth({{-32, -166},
                                 {0, -174},
                                 {32, -166},
                                 {40, -130},
                                 {36, -104},
                                 {54, -44, 1},
                                 {14, -38},
                                 {4, -70, 1},
                                 {-4, -38},
                                 {-48, -44, 1},
                                 {-36, -104},
                                 {-40, -132}}));
    Light light{.shade = {10, 8}};
    // The order matters from the strap on: the belt covers the strap and the buckle covers the
    // belt. The buckle is 18 high on a belt of 12 and starts 3 units higher, so it stands out by 3
    // at both edges.
    return lit(coat, "#8A6248", light) +
           inlay(coat, smooth({{-70, 20}, {0, 30}, {70, 20}, {70, 28}, {0, 38}, {-70, 28}}), "#E8C48A", light) +
           lit(onChest(smooth({{-14, -166}, {4, -158}, {22, -166}, {18, -116}, {4, -104}, {-10, -116}})), cream,
               smallPart) +
           lit(polygon({{-36, -72}, {-26, -78}, {42, -26}, {34, -18}}), leather, {.shade = {0, 4}}) +
           lit(rectangle(-36, -30, 74, 12, 5), "#5A3A2E", {.shade = {0, 4}}) +
           lit(rectangle(-4, -33, 18, 18, 5), gold, smallPart) +
           lit(rectangle(18, -14, 24, 22, 5), "#A87A58", smallPart);
}
Drawing travelCape() {
    return lit(smooth({{16, -8},
                       {-18, -12},
                       {-46, 4},
                       {-70, 40},
                       {-86, 86},
                       {-60, 80, 1},
                       {-50, 96},
                       {-20, 86, 1},
                       {-8, 96},
                       {16, 60}}),
               "#5E7A5A", {.shade = {11, 9}}) +
           lit(smooth({{18, -10}, {-10, -20}, {-40, -8}, {-48, 14}, {-24, 28}, {10, 20}}), "#4C6650", middlePart);
}
}  // namespace

std::vector<Look> heroLooks() {
    const Outfit& own = outfits[0];
    // heroFigure() repeats these factors for the tiers of equipment. If they differ, the far arm
    // changes its shade between the default piece and the tiers; the same goes for farLeg.
    auto farArm = [](const Outfit& o) { return arm(dark(o.cloth, 0.25), dark(leather, 0.2), dark(o.plate, 0.12)); };
    auto farLeg = [](const Outfit& o) { return leg(dark(o.trousers, 0.2), dark(o.boot, 0.22), dark(o.plate, 0.12)); };
    Look knight{.head = {.tail = tail(brown),
                         .back = skullCap(brown),
                         .skull = skull(),
                         .front = fringe(brown),
                         .plume = feather().moved(-50, -70),
                         .features = features},
                .cape = cape(),
                .torso = coat(own),
                .collar = scarf(),
                .armN = arm(own.cloth, leather, own.plate),
                .armF = farArm(own),
                .pauldron = pauldron(own),
                .legN = leg(own.trousers, own.boot, own.plate),
                .legF = farLeg(own),
                .weapon = sword(own)};

    // A costume starts as a full copy of the knight, so whatever is not assigned below stays hers,
    // such as the skull and the face. Pieces she must not keep have to be emptied with {}.
    Look summer = knight;
    const Ink sunny = "#8A4F4A", coral = "#FF7F6B";
    summer.set = "summer";
    summer.head.tail = tail(sunny);
    summer.head.back = skullCap(sunny);
    summer.head.front = fringe(sunny);
    summer.head.mask = glasses(features, "#FFF6E6", "#2F4FA8", 0.75, 1.75);
    summer.head.plume = {};
    summer.head.hat = straw(ember) + lit(lock(-44, -100, -84, -128, 24, 6, 0.5), "#6FB05A", smallPart);
    summer.cape = {};
    summer.torso = holidayShirt();
    summer.collar = garland();
    summer.armN = bareArm("#24A6A0", skin, skinShade, 18);
    // The far limbs take skinShade where the near ones take skin, and a still darker tone for
    // their shadow, so they recede like the armoured far arm.
    summer.armF = bareArm(dark("#24A6A0", 0.25), skinShade, dark(skinShade, 0.2), 18);
    summer.pauldron = {};
    summer.legN = bareLeg(coral, skin, skinShade, leather);
    summer.legF = bareLeg(dark(coral, 0.2), skinShade, dark(skinShade, 0.2), dark(leather, 0.2));
    summer.weapon = iceSword();
    summer.shield = lifebelt();

    Look traveller = knight;
    traveller.set = "traveller";
    traveller.cape = travelCape();
    traveller.torso = travelCoat();
    traveller.armN = arm("#8A6248", leather, "#E8C48A");
    traveller.armF = arm(dark("#8A6248", 0.25), dark(leather, 0.2), dark("#E8C48A", 0.15));
    traveller.pauldron = {};
    // The knight has to come first: heroFigure() and closeUp() both treat looks[0] as her own
    // appearance and take the skull and the face from it.
    return {knight, summer, traveller};
}

/// How the play finds her: "coat/sweeper" and "weapon/sweeper".
static Look sweeper(const Look& knight) {
    // Only heroFigure() adds this look, so it is absent from the list that the close-up gets. The
    // scarf is not emptied and therefore stays on as part of the coat.
    Look look = knight;
    look.set = "sweeper";
    look.cape = {};
    look.torso = sweepersApron();
    look.armN = arm("#5F7FB0", skin, cream);
    look.armF = arm(dark("#5F7FB0", 0.25), skinShade, dark(cream, 0.12));
    look.pauldron = {};
    look.weapon = broom();
    return look;
}

/// Vesperin, the young knight. What she wears comes in every tier of equipment, and her costumes lie over it.
Puppet heroFigure() {
    auto looks = heroLooks();
    looks.push_back(sweeper(looks[0]));
    // Bound only after the push_back, which may move the vector's elements and would leave an
    // earlier reference dangling. dress() also compares addresses with it to recognise the knight.
    const Look& own = looks[0];
    Puppet hero{.name = "hero", .page = "hero", .size = 1.16, .sharp = 1.75, .bones = humanBones()};
    // Tail and feather get bones of their own under the head so that clips can swing them
    // separately.
    hero.bones.push_back({"tail", "head", -22, -236});
    hero.bones.push_back({"feather", "head", -47, -238});

    auto add = [&](const Part& part) { hero.parts.push_back(part); };
    // Some slots are empty until she has something for them.
    auto dress = [&](const std::string& kind, const char* slot, const char* bone, auto of, int from = 0,
                     std::function<Drawing(const Outfit&)> tiered = {}) {
        // A nonzero "from" leaves out the default piece, for slots that are filled by equipment or
        // a costume alone. The tiers start at 1 in either case, because outfits[0] is what the
        // knight already wears.
        if (!from && !of(own).svg.empty()) add({.slot = slot, .bone = bone, .drawing = of(own)});
        for (int tier = 1; tiered && tier <= bestTier; tier++)
            add({.slot = slot,
                 .bone = bone,
                 .drawing = tiered(outfits[tier]),
                 .skin = kind + "/" + std::to_string(tier)});
        for (auto& look : looks) {
            const std::string set = look.set;
            if (&look == &own || (set == "traveller" && kind != "coat") ||
                (set == "sweeper" && kind != "coat" && kind != "weapon"))
                continue;
            // An empty piece still gets a part, with bare() as its drawing. Without it a lookup by
            // skin, such as worn() in the close-up, would fall back on the knight's piece: the
            // summer costume has no cape and would show hers.
            const Drawing& drawing = of(look);
            add({.slot = slot,
                 .bone = bone,
                 .drawing = drawing.svg.empty() ? bare() : drawing,
                 .skin = kind + "/" + set,
                 .page = "costume-" + set});
        }
    };
    add(groundShadow(78));
    dress("coat", "cape", "cape", [](auto& l) { return l.cape; });
    dress(
        "coat", "armF", "armF", [](auto& l) { return l.armF; }, 0,
        [](auto& o) { return arm(dark(o.cloth, 0.25), dark(leather, 0.2), dark(o.plate, 0.12)); });
    dress(
        "shield", "shield", "handF", [](auto& l) { return l.shield; }, 1, shield);
    dress(
        "shoes", "legF", "legF", [](auto& l) { return l.legF; }, 0,
        [](auto& o) { return leg(dark(o.trousers, 0.2), dark(o.boot, 0.22), dark(o.plate, 0.12)); });
    dress(
        "shoes", "legN", "legN", [](auto& l) { return l.legN; }, 0,
        [](auto& o) { return leg(o.trousers, o.boot, o.plate); });
    dress(
        "coat", "torso", "chest", [](auto& l) { return l.torso; }, 0, coat);
    // Takes the tail from head coordinates to those of its bone. The bone at (-22, -236) plus (25,
    // 68) gives (3, -168), and the feather's (-47, -238) plus (50, 70) gives the same point, so
    // bone and shift have to change together.
    dress("hair", "tail", "tail", [](auto& l) { return l.head.tail.moved(25, 68); });
    dress("hair", "hairB", "head", [](auto& l) { return l.head.back; });
    dress("coat", "scarf", "chest", [](auto& l) { return l.collar; });
    add({"head", "head", own.head.face()});
    add({"eyes", "head", eyesOf(features, Mood::open)});
    add({"eyes", "head", eyesOf(features, Mood::calm), "shut"});
    dress("face", "mask", "head", [](auto& l) { return l.head.mask; });
    // The plume is tested before it is moved, so a look without one hands dress() a plain empty
    // Drawing, which it can recognise.
    dress("helmet", "feather", "feather",
          [](auto& l) { return l.head.plume.svg.empty() ? Drawing{} : l.head.plume.moved(50, 70); });
    dress("hair", "hairF", "head", [](auto& l) { return l.head.front; });
    dress(
        "helmet", "helmet", "head", [](auto& l) { return l.head.hat; }, 1, helmet);
    // A longer hilt and the far hand on it, for the clips that hold the sword in both hands.
    add({"hilt", "handN", lit(rectangle(-5, 0, 10, 44, 4), cream, smallPart) + lit(disc(0, 45, 7), gold, smallPart), "",
         false});
    dress(
        "weapon", "sword", "handN", [](auto& l) { return l.weapon; }, 0, sword);
    add({"fist", "handN", fist(bright(leather, 0.12)), "", false});
    // The summer arms are bare, so the hand must be too. Skin and page are written out here and
    // have to match the names that dress() builds for that costume.
    add({.slot = "fist", .bone = "handN", .drawing = fist(skin), .skin = "coat/summer", .page = "costume-summer"});
    dress(
        "coat", "armN", "armN", [](auto& l) { return l.armN; }, 0,
        [](auto& o) { return arm(o.cloth, leather, o.plate); });
    dress(
        "coat", "pauldron", "armN", [](auto& l) { return l.pauldron; }, 0, pauldron);
    // closeUp() takes the first clip of the finished figure as its idle clip, so the order in
    // which clips are added matters beyond this puppet.
    addHeroMoves(hero);
    addBattleStyles(hero);
    return hero;
}

}  // namespace art
