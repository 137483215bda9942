/*
 * Draws the summoner in three looks, in her robe, as a surfer and under the stars, and builds her
 * puppet and the spirits that go with her. Many garments take their colours as parameters, so the
 * stars look is largely the first one recoloured, while the surfer gets clothes of her own.
 * summonerFigure() gives the carried spirit a bone of its own, dresses her and adds sway and
 * attack. drawSummonerWeapons() puts the same spirits and their companions into the album as
 * single pictures.
 */
#include "../moves.h"
#include "looks.h"

namespace art {

namespace {
const Ink violet = "#7C5BD0", hair = "#3C2C6E", pink = "#FF7FA8", pale = "#F7CFB0", paleShade = "#DC9E90",
          rose = "#E57AA0";
const Features features{.near = {8, -38},
                        .far = {42, -39},
                        .wide = 7.4,
                        .high = 10,
                        .iris = "#C25BC0",
                        .mouth = {27, -18},
                        .smile = 5.4,
                        .brow = hair,
                        .thick = 4,
                        .above = 17,
                        .blush = rose};

/// A folded paper fan stands behind her head.
Drawing fan(const Ink& even, const Ink& odd, const Ink& edge) {
    Drawing fan;
    // Ten blades of 18 degrees fill the half circle from -180 to 0. The last corner of a blade,
    // (110.3, 35.8), lies 116 from the centre at 18 degrees, just where the next blade begins, so
    // no gap opens. The corner between them is 123 out and makes the zigzag edge. Another number
    // of blades needs other corners.
    for (int i = 0; i < 10; i++)
        fan +=
            fill(polygon({{0, 0}, {116, 0}, {121.5, 19.2}, {110.3, 35.8}}).turned(-180 + i * 18), i % 2 ? odd : even);
    // The hoops are full circles and are cut to the upper half, where the blades are. Everything
    // stays centred on the origin until the finished fan is moved behind the head.
    Shape upper = rectangle(-130, -130, 260, 130);
    return (fan + fill(hoop(0, 0, 104, 98) & upper, edge) +
            fill(hoop(0, 0, 117.5, 114.5) & upper & polygon({{0, 0}, {-140, -10}, {-140, -140}, {70, -140}}),
                 "#FFE0A0"))
        .moved(2, -62);
}

// The outline goes down both sides of the face and returns along about y = -70, which leaves the
// face free. The gloss is an even mix of the two colours passed in.
Drawing fringe(const Ink& ink, const Ink& shine) {
    Shape cap = smooth({{-54, -12},
                        {-64, -48},
                        {-62, -84},
                        {-38, -112},
                        {2, -122},
                        {42, -112},
                        {65, -82},
                        {65, -48},
                        {58, -16},
                        {54, -50},
                        {48, -66},
                        {0, -70},
                        {-36, -66},
                        {-40, -40},
                        {-46, -12}});
    return lit(cap, ink, {.shade = {6, 8}}) +
           fill(smooth({{-42, -86}, {-20, -104}, {14, -110}, {34, -104}, {10, -101}, {-14, -94}}),
                blend(ink, shine, 0.5));
}
Drawing band(const Ink& metal, const Ink& gem) {
    return lit(rectangle(-64, -84, 130, 9, 4), metal, {.shade = {0, 3}}) +
           lit(polygon({{4, -92}, {16, -76}, {4, -54}, {-8, -76}}), gem, {.shade = {5, 4}}) +
           fill(rectangle(-55.5, -76, 3, 42), metal) + lit(disc(-54, -30, 7), gem, {.shade = {3, 3}});
}
/// Hibiscus behind the ear, and a shell on the other side.
Drawing hibiscus() {
    Drawing flower;
    // Five petals at 72 degrees close the circle. The flower is built around the origin, so that
    // the petals can be turned there, and then moved to the hair in one piece.
    for (int i = 0; i < 5; i++) flower += lit(lock(0, 0, 0, -30, 26, 4, 0.6).turned(i * 72), "#FF5F7E", smallPart);
    return lit(ribbon({{-62, -74}, {0, -92}, {66, -76}}, 9), "#FFF6E6", smallPart) +
           (flower + fill(ribbon({{0, 0}, {8, -18}}, 4), "#FFE28A") + fill(disc(9, -20, 4.6), "#FFD24A"))
               .moved(-44, -94) +
           lit(lock(-62, -80, -92, -66, 20, 4, 0.5), "#6FB05A", smallPart);
}
Drawing starCrown() {
    Drawing stars;
    // Place and size of the stars, with the inner corners at 0.46 of the size, about 12.4 for the
    // biggest. The first entry has to name the tuple, as the others take their type from it.
    for (auto [x, y, k] :
         {std::tuple{-46., -96., 15.}, {-22., -114., 19.}, {6., -128., 27.}, {36., -114., 19.}, {58., -94., 15.}})
        stars += lit(star(x, y, k, k * 0.46, 5), brightGold, {.shade = {3, 3}});
    return lit(ribbon({{-62, -72}, {-34, -92}, {4, -98}, {42, -92}, {66, -72}}, 8), cream, smallPart) + stars +
           lit(disc(4, -80, 10) - disc(9, -83, 8), cream, smallPart);
}

Drawing sleeve(const Ink& ink, const Ink& hem = gold) {
    // The hand comes first, so that the sleeve and its hem cover the wrist. Its colours are fixed,
    // while cloth and hem come from the caller.
    return lit(oval(6, 84, 11, 12), pale, {.shade = {4, 4}, .shadeInk = paleShade}) +
           lit(smooth({{-12, -8}, {0, -13}, {12, -8}, {18, 22}, {34, 62}, {12, 76}, {-22, 68}, {-18, 20}}), ink,
               {.shade = {8, 8}}) +
           lit(smooth({{34, 58}, {37, 67}, {12, 84}, {-24, 76}, {-22, 66}, {12, 73}}), hem, {.shade = {4, 3}});
}

/// A paper spirit, called from her cards.
Drawing spirit() {
    Shape body = smooth({{-22, 34},
                         {-26, -6},
                         {-32, -34, 1},
                         {-14, -24},
                         {14, -24},
                         {32, -34, 1},
                         {26, -6},
                         {24, 34, 1},
                         {12, 24},
                         {0, 36, 1},
                         {-12, 24}});
    // The glow fades to nothing at the rim of the disc, so the disc shows no edge. It reaches 62
    // from the centre, further than the body, which matters when the spirit is scaled or placed.
    return fill(disc(0, 0, 62), outwards({{0, "#E9C8FF", 0.8}, {0.5, "#C79BFF", 0.3}, {1, "#C79BFF", 0}})) +
           lit(body, "#F4E4FF", {.shade = {7, 8}}) + fill(oval(-8, 2, 4, 6) | oval(10, 2, 4, 6), ink) +
           fill(sparkle(1, -14, 8, 0.24), pink);
}
Drawing dolphin() {
    Shape body = smooth({{-50, 18, 1},
                         {-36, 4},
                         {-20, -20},
                         {10, -28},
                         {34, -14},
                         {50, -4, 1},
                         {30, 6},
                         {4, 12},
                         {-18, 12},
                         {-34, 18},
                         {-40, 34, 1}});
    return fill(disc(0, 0, 62), outwards({{0, "#A9F0FF", 0.8}, {0.5, "#5FC8F0", 0.3}, {1, "#5FC8F0", 0}})) +
           lit(lock(-4, -20, -22, -48, 20, 4, 0.2), "#3F9AD8", smallPart) + lit(body, "#5FB8EC", {.shade = {6, 7}}) +
           fill(smooth({{36, -4}, {10, 4}, {-14, 8}, {8, 12}, {30, 6}}), "#F4FBFF") + fill(disc(22, -12, 3.8), ink) +
           fill(disc(-2, 40, 6) | disc(14, 46, 4) | disc(-18, 48, 4), "#E4F8FF", 0.9);
}
Drawing littleStar() {
    return fill(disc(0, 0, 66), outwards({{0, "#FFF2B0", 0.9}, {0.5, "#FFD27A", 0.3}, {1, "#FFD27A", 0}})) +
           lit(smooth({{0, -42},
                       {12, -14},
                       {42, -12},
                       {20, 8},
                       {26, 38},
                       {0, 22},
                       {-26, 38},
                       {-20, 8},
                       {-42, -12},
                       {-12, -14}},
                      0.2),
               brightGold, {.shade = {6, 7}}) +
           fill(oval(-8, -2, 4, 6) | oval(9, -2, 4, 6), ink) + smile(1, 7, 5) + blush(-17, 6, 5) + blush(18, 6, 5);
}

Shape robeShape() {
    return onChest(smooth({{-24, -164},
                           {0, -172},
                           {26, -164},
                           {32, -122},
                           {46, -60},
                           {64, -12, 1},
                           {30, -4},
                           {0, -10},
                           {-30, -4},
                           {-62, -12, 1},
                           {-42, -60},
                           {-32, -122}}));
}
Drawing robe(const Ink& cloth, const Ink& hemInk, const Ink& seamInk, const Ink& sash) {
    Light light{.shade = {12, 8}};
    // Hem and seam run from -80 to 80, past the widest corners of the robe at -62 and 64, and are
    // inlaid into its outline. The seam ends 1 below the hem's upper edge, -35 against -36 at the
    // sides, so no cloth shows between them.
    Shape hem = onChest(smooth({{-80, -36}, {0, -24}, {80, -36}, {80, 10}, {-80, 10}})),
          seam = onChest(smooth({{-80, -40}, {0, -28}, {80, -40}, {80, -35}, {0, -23}, {-80, -35}}));
    return lit(robeShape(), cloth, light) + inlay(robeShape(), hem, hemInk, light) +
           inlay(robeShape(), seam, seamInk, light) +
           lit(onChest(rectangle(-34, -118, 70, 22, 8)), sash, {.shade = {4, 6}}) +
           lit(onChest(rectangle(-6, -120, 18, 26, 6)), gold, middlePart);
}
Drawing collar(const Ink& ink) {
    return lit(onChest(smooth({{-30, -160}, {-14, -174}, {6, -176}, {28, -172}, {36, -158}, {8, -130}, {2, -130}})),
               ink, {.shade = {6, 6}});
}
/// Made for waves: short, tight and loud.
Drawing wetsuit() {
    Shape suit = onChest(smooth({{-24, -164},
                                 {0, -170},
                                 {26, -164},
                                 {34, -126},
                                 {28, -98},
                                 {38, -62},
                                 {4, -54},
                                 {-34, -62},
                                 {-28, -98},
                                 {-34, -126}}));
    Light light{.shade = {9, 8}};
    // The light stripe starts 2 above the lower edge of the pink wave, at the left -22 against
    // -20, so the blue doesn't show between them. Keep that overlap when you reshape either.
    return lit(suit, "#2F4FA8", light) +
           inlay(suit, smooth({{-60, -44}, {-10, -30}, {60, -58}, {60, -32}, {-6, -6}, {-60, -20}}), pink, light) +
           inlay(suit, smooth({{-60, -22}, {-6, -8}, {60, -34}, {60, -26}, {-4, 0}, {-60, -14}}), "#FFF6E6", light) +
           fill(ribbon({{2, -90}, {4, -58}}, 3.4), "#FFE28A");
}

Drawing backHair(const Ink& ink) {
    const Ink shade = dark(ink, 0.25);
    return strands({{-34, -60, -70, 16, 44, -14}, {36, -50, 58, 20, 36, 12}}, shade) +
           lit(oval(-2, -56, 58, 56), shade, {.shade = none, .rim = none});
}
/// Bleached by sun and salt, tied high.
Drawing ponytail(const Ink& ink) {
    // The tie comes last and lies over the place where the strands leave the head.
    return strands({{-20, -110, -104, -92, 50, 20}, {-30, -104, -112, -40, 46, 16}, {-34, -90, -92, 0, 40, 10}},
                   dark(ink, 0.18)) +
           lit(oval(-2, -56, 58, 56), dark(ink, 0.25), {.shade = none, .rim = none}) +
           lit(disc(-36, -106, 11), pink, smallPart);
}
}  // namespace

std::vector<Look> summonerLooks() {
    // This shoe serves both feet in two of the looks. The robe hides the legs, so nothing is drawn
    // above the shoe; the surfer's suit is short, and she gets whole legs from bareLeg().
    Shape shoe = smooth({{-14, 66}, {12, 64}, {32, 72}, {34, 82}, {-14, 82}});
    // The fan takes the `tail` layer, the rearmost of the head. The spirit is scaled here and not
    // in spirit(), which also supplies the album with the full size.
    Look own{.head = {.tail = fan("#9C7BEA", "#6B47C4", gold),
                      .back = backHair(hair),
                      .skull = skull(pale, paleShade),
                      .front = fringe(hair, "#D8A8FF"),
                      .hat = band(gold, pink),
                      .features = features},
             .torso = robe(violet, hair, gold, pink),
             .collar = collar(cream),
             .armN = sleeve(violet),
             .armF = sleeve(dark(violet, 0.25)),
             .legN = lit(shoe, dark(pink, 0.15)),
             .legF = lit(shoe, dark(pink, 0.35)),
             .weapon = spirit().scaled(0.8)};

    Look surfer = own;
    const Ink sun = "#E8A85A", navy = "#2F4FA8";
    // The names "surfer" and "stars" are matched elsewhere: dress() turns them into
    // "weapon/surfer" and "weapon/stars", and summonerWithWeapons() compares with exactly these
    // strings to rename the skins. With another name the comparison would fail silently.
    surfer.set = "surfer";
    // The first look has a fan here, so dress() puts bare() in its place under "hair/surfer".
    surfer.head.tail = {};
    surfer.head.back = ponytail(sun);
    surfer.head.front = fringe(sun, "#FFF2C0");
    surfer.head.mask = fill(ribbon({{-8, -20}, {4, -18}}, 5) | ribbon({{-7, -12}, {4, -10}}, 5) |
                                ribbon({{44, -19}, {53, -21}}, 5) | ribbon({{44, -11}, {51, -13}}, 5),
                            "#FFFFFF", 0.92);
    surfer.head.hat = hibiscus();
    surfer.torso = wetsuit();
    // A necklace takes the collar's seat, since the copy still holds the high collar of the robe.
    surfer.collar = fill(ribbon({{-18, -84}, {2, -72}, {22, -84}}, 3), "#FFF6E6") +
                    lit(polygon({{-4, -74}, {8, -74}, {2, -60}}), "#FFF6E6", smallPart);
    // The sleeves end at 14 instead of the usual 24. On the far arm the shade serves as skin, and
    // a darker tone of it as the shade.
    surfer.armN = bareArm(pink, pale, paleShade, 14);
    surfer.armF = bareArm(dark(pink, 0.25), paleShade, dark(paleShade, 0.2), 14);
    surfer.legN = bareLeg(navy, pale, paleShade, pink);
    surfer.legF = bareLeg(dark(navy, 0.2), paleShade, dark(paleShade, 0.2), dark(pink, 0.2));
    surfer.weapon = dolphin().scaled(0.9);

    Look stars = own;
    const Ink midnight = "#26306E", silver = "#D8E4FF";
    stars.set = "stars";
    stars.head.tail =
        fan("#2F3A80", "#222A60", silver) + fill(sparkle(-64, -116, 12, 0.2) | sparkle(-24, -150, 10, 0.2) |
                                                     sparkle(34, -148, 13, 0.2) | sparkle(82, -104, 10, 0.2),
                                                 "#FFF6D0");
    stars.head.back = backHair("#8FA8F0");
    stars.head.front = fringe("#8FA8F0", "#FFFFFF");
    stars.head.mask = fill(sparkle(-8, -18, 9, 0.24) | sparkle(25, -66, 10, 0.24), brightGold);
    stars.head.hat = starCrown();
    stars.torso = robe(midnight, "#3F4FB0", silver, brightGold);
    // These sparkles are laid on the finished robe and not inlaid, so a new one has to be placed
    // within the cloth. They are in the chest's own coordinates, without onChest().
    for (auto [x, y, k] : {std::tuple{-28., 30., 12.},
                           {14., 16., 9.},
                           {34., 40., 13.},
                           {-8., 52., 8.},
                           {-20., -8., 8.},
                           {22., -60., 8.}})
        stars.torso += fill(sparkle(x, y, k, 0.22), "#FFF2B0");
    stars.collar = collar(silver);
    stars.armN = sleeve(midnight, silver) + fill(sparkle(4, 40, 10, 0.22), "#FFF2B0");
    stars.armF = sleeve(dark(midnight, 0.25), dark(silver, 0.2));
    stars.legN = lit(shoe, silver);
    stars.legF = lit(shoe, dark(silver, 0.25));
    stars.weapon = littleStar().scaled(0.8);
    return {own, surfer, stars};
}

// In the attack the spirit draws back and shrinks to 0.8 until 0.3, then leaps 90 forward and
// grows to 1.35 at 0.42, the moment of "fire"; key and event have to move together. Her own spirit
// is already drawn at 0.8, so at its peak it has 0.8 * 1.35 = 1.08 of its full size.
Puppet summonerFigure() {
    Puppet summoner{.name = "summoner", .page = "cast", .size = 0.98, .sharp = 1.65, .bones = humanBones()};
    // The attack begins and ends with these same two turns, so change them there as well.
    for (auto& bone : summoner.bones) {
        if (bone.name == "armN") bone.turn = -34;
        if (bone.name == "armF") bone.turn = -64;
    }
    // With Carries::apart dress() puts nothing on "handN". The weapon goes to a bone that dress()
    // knows by the name "spirit", so the new one must be called that.
    std::erase_if(summoner.bones, [](auto& bone) { return bone.name == "handN"; });
    summoner.bones.push_back({"spirit", "chest", 92, -176});
    summoner.parts = {groundShadow(72)};
    // Carried apart, the weapon stays in the slot "weapon", shown from the start.
    // summonerWithWeapons() searches that slot for the default part it copies.
    dress(summoner, summonerLooks(), Carries::apart);
    // With this skin the slot is filled by bare(), and she stands there without a spirit.
    summoner.parts.push_back({.slot = "weapon", .bone = "spirit", .drawing = bare(), .skin = "weapon/none"});
    addHumanMoves(summoner, {.stride = 14, .loose = {}});
    // Gives the spirit's bone a track in the clips made so far, fitted to their length. It has to
    // come after addHumanMoves(), which makes them, and before the attack, which has its own track
    // for the spirit and would end up with two.
    for (auto& clip : summoner.clips)
        clip.tracks.push_back(sway(summoner, "spirit", clip.length, {.turn = 6, .y = 8}, 0.2));
    // Copied after the sway was added, so the spirit floats in this one too. It relies on the idle
    // clip being the first that addHumanMoves() adds.
    summoner.clips.push_back(summoner.clips[0]);
    summoner.clips.back().name = "idle_spine";  // as screens and stories call it

    // The spirit gathers itself and leaps at whom she points to.
    summoner.clips.push_back(
        {.name = "attack",
         .length = 0.9,
         .tracks = {{"hip", {{0}, {0.3, 0, -5, 2}, {0.42, 0, 8, 3}, {0.62, 0, 8, 3}, {0.9}}},
                    {"chest", {{0}, slowStart({0.3, -9}), {0.42, 9}, {0.62, 9}, {0.9}}},
                    {"head", {{0}, {0.3, 6}, {0.42, -7}, {0.62, -6}, {0.9}}},
                    {"armF", {{0, -64}, {0.3, -150}, {0.42, -88}, {0.62, -90}, {0.9, -64}}},
                    {"armN", {{0, -34}, slowStart({0.3, -140}), {0.42, -80}, {0.62, -84}, {0.9, -34}}},
                    {"spirit",
                     {{0},
                      slowStart({0.3, -20, -24, -30, 0.8, 0.8}),
                      slowEnd({0.42, 14, 90, 10, 1.35, 1.35}),
                      {0.62, 8, 96, 6, 1.3, 1.3},
                      {0.9}}}},
         .events = {{0.42f, "fire"}}});
    addSpecialAttack(summoner);
    return summoner;
}

/// The two that circle her in a fight: what she carries in each of her looks, and a companion for it.
void drawSummonerWeapons(Album& album) {
    auto mask = [](const Ink& ink, const Ink& ribbons) {
        // The ribbons come first and hang out from behind the face. The mouth is a disc around y =
        // 8 cut to what lies below 9, which leaves a laughing half circle.
        return strands({{-24, -14, -52, 26, 13, 8}, {24, -14, 52, 26, 13, -8}}, ribbons) +
               lit(smooth({{-30, -32, 1}, {0, -26}, {30, -32, 1}, {27, 12}, {0, 36}, {-27, 12}}), ink) +
               fill(ribbon({{-19, -4}, {-12, -11}, {-5, -4}}, 4) | ribbon({{5, -4}, {12, -11}, {19, -4}}, 4) |
                        (disc(0, 8, 14) & rectangle(-16, 9, 32, 16)),
                    "#5A2A4E");
    };
    Drawing shell;
    // The outer ribs come first, so that the middle one lies on top. They are turned by -46, 46,
    // -23, 23 and 0 around their common foot, and moved only then. In C++ -1 % 2 is -1 and counts
    // as true, so both odd ribs get the same colour.
    for (int i : {-2, 2, -1, 1, 0})
        shell +=
            lit(lock(0, 0, 0, -62, 26, 0, 0.72).turned(i * 23).moved(0, 28), i % 2 ? "#FFB8C8" : "#FF8FA8", smallPart);
    const Drawing moon = lit(disc(0, 0, 34) - disc(17, -10, 28), "#DDE8FF", middlePart) + shutEye(-19, 6, 5) +
                         fill(sparkle(18, -8, 13, 0.22), brightGold);
    // A pair for each look: her own, the surfer and the stars. She carries the second of the first
    // pair but the first of the other two, so the number alone doesn't tell the companion. They
    // are in full size here.
    const std::pair<const char*, Drawing> weapons[] = {{"01", mask(brightGold, pink)},
                                                       {"02", spirit()},
                                                       {"c_01", dolphin()},
                                                       {"c_02", shell + lit(disc(0, 24, 11), cream, smallPart)},
                                                       {"ex_01", littleStar()},
                                                       {"ex_02", moon}};
    for (auto& [name, drawing] : weapons)
        album.add("cast", {.name = std::string("fx/summoner_weapon_") + name, .drawing = drawing});
}

}  // namespace art
