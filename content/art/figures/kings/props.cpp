/*
 * Builds the four props that stand with the kings and adds them to the album. The three thrones
 * each draw a seat and an ornament and pass both to chair, which gives them the same two-bone
 * skeleton and an idle sway. The bramble makes its own chain of bones, with an idle and an attack.
 * addProp then doubles the parts under a second skin before a puppet is stored.
 */
#include "../../effects/effect.h"

namespace art {

namespace {
/// Props are worn in the skin "1". The default one is the same.
void addProp(Album& album, Puppet prop) {
    // Walks over a copy, because push_back on the vector being walked could move its storage and
    // leave the loop on dead memory.
    for (Part part : std::vector(prop.parts)) {
        part.skin = "1";
        prop.parts.push_back(part);
    }
    album.add(prop);
}

/// A throne behind its king, with an ornament that never rests.
Puppet chair(const std::string& king, const Drawing& seat, const Drawing& ornament, double height, const Key& reach) {
    Puppet p{.name = king + "-chair",
             .page = king + "-props",
             .size = 1.34,
             .sharp = 1.4,
             .bones = {{"root"}, {"ornament", "root", 0, -height}}};
    // The ornament comes first and so lies behind the seat. It is drawn round its own bone,
    // `height` above the root, and sways about that point.
    p.parts = {{"ornament", "ornament", ornament}, {"seat", "root", seat}};
    p.clips = {{"idle", 4, {sway(p, "ornament", 4, reach)}}};
    return p;
}

Puppet sunThrone() {
    const Shape back = rectangle(-150, -390, 300, 370, {150, 150, 0, 0});
    Drawing rays, posts;
    // Eleven rays fan from -95 to 95 degrees. The odd ones are shorter; for negative odd numbers i
    // % 2 is -1, which still counts as true.
    for (int i = -5; i <= 5; i++)
        rays += lit(lock(0, -120, 0, i % 2 ? -206 : -244, 52, 0, 0.3).turned(i * 19), i % 2 ? "#F9A233" : brightGold,
                    middlePart);
    for (double x : {-172., 172.})
        posts += lit(rectangle(x - 22, -150, 44, 140, 8), gold) +
                 lit(star(x, -170, 42, 32, 10), "#E57A22", middlePart) + lit(disc(x, -170, 22), brightGold, smallPart);
    return chair("lion-king",
                 lit(back, gold, {.shade = {12, 10}}) +
                     lit(back.grown(-20), "#6A1E44", {.shade = {-12, -12}, .rim = none}) + posts +
                     lit(rectangle(-214, -30, 428, 30, 8), "#B5541B"),
                 rays, 250, {.turn = 4});
}

Puppet candyThrone() {
    const Shape heart = smooth({{0, -330, 1},
                                {70, -400},
                                {164, -364},
                                {180, -250},
                                {110, -110},
                                {0, -20, 1},
                                {-110, -110},
                                {-180, -250},
                                {-164, -364},
                                {-70, -400}});
    Drawing canes, lollies;
    Shape stripes, pearls;
    for (int y = -300; y < 40; y += 40)
        stripes |= polygon({{-260, y + 0.}, {260, y - 200.}, {260, y - 182.}, {-260, y + 18.}}).moved(0, 100);
    // Only the cane is mirrored by `side`. Its stripes are cut from one shared set, so they slant
    // the same way on both canes.
    for (double side : {-1., 1.}) {
        const Shape cane = ribbon({{170, -20}, {170, -170}, {180, -214}, {212, -218}, {224, -184}}, 24).scaled(side, 1);
        canes += lit(cane, cream, middlePart) + inlay(cane, stripes, alert, middlePart);
        lollies +=
            (fill(rectangle(-4, -280, 8, 280), cream) + lit(disc(0, -300, 46), side < 0 ? "#7FE3DC" : "#FFD368") +
             fill(hoop(0, -300, 32, 23) | disc(0, -300, 11), cream))
                .turned(side * 34);
    }
    // Pearls of radius 21 every 38 overlap, and joining them in one shape lets them be shaded as a
    // single string.
    for (int x = -190; x <= 190; x += 38) pearls |= disc(x, -34, 21);
    return chair("sweet-queen",
                 canes + lit(heart, cream, {.shadeInk = Ink("#E8B0B8")}) +
                     lit(heart.grown(-16), "#7A3A3E", {.shade = {-10, -10}, .rim = none}) +
                     lit(rectangle(-206, -36, 412, 36, 10), "#C77C48") + lit(pearls, cream, smallPart),
                 lollies, 170, {.turn = 3});
}

Puppet moonThrone() {
    Drawing stars = glow(darkMagic.main, 270, 0.6);
    for (int i = 0; i < 9; i++)
        stars += fill(sparkle(0, -238, i % 2 ? 14 : 24, 0.2).turned(i * 30 - 120), i % 2 ? "#E4E0FA" : "#FFC46A");
    // Taking a smaller disc, set up and to the left, out of the larger one leaves a crescent that
    // is thickest at the lower right.
    const Shape moon = disc(0, -220, 214) - disc(-50, -256, 190);
    return chair("dark-king",
                 fill(rectangle(170, -900, 3, 560) | rectangle(-170, -900, 3, 810), "#E4E0FA", 0.5) +
                     lit(moon, "#FFE2A0", {.shade = {14, 14}}) +
                     fill(moon & (disc(172, -200, 16) | disc(130, -96, 22) | disc(40, -40, 13)), "#E8B878"),
                 stars, 230, {.turn = 8});
}

/// A bramble that lies before the throne, link by link, and lashes out when the king attacks.
Puppet bramble() {
    constexpr int links = 8;
    Puppet p{.name = "thorn-king-line", .page = "thorn-king-props", .size = 1.34, .sharp = 1.4, .bones = {{"root"}}};
    Clip idle{.name = "idle", .length = 3}, attack{.name = "attack", .length = 1.2};
    for (int i = 0; i < links; i++) {
        const std::string name = "link" + std::to_string(i);
        const double rest = i < 3 ? 0 : 34, thick = 26 - i * 2, side = i % 2 ? 1 : -1;
        // Each link hangs from the one before, so turns add up: five links at 34 curl the tip by
        // 170 degrees. The step of 56 is also the length of a drawn link; change both together.
        p.bones.push_back({name, p.bones.back().name, 40. - i * 56, 4, rest});
        Drawing link = lit(lock(-28, 0, -38, side * (thick + 10), 17, 3, 0.1), "#F0DDA8", smallPart) +
                       lit(ribbon({{0, 0}, {-28, side * -3}, {-56, 0}}, thick), "#3F7A52", {.shade = {0, 6}});
        if (i % 3 == 1)
            link += lit(star(-56, 0, 27, 22, 7), "#C22A52", middlePart) +
                    fill(hoop(-56, 0, 14, 10) | disc(-55, 1, 5), "#7A1E44");
        p.parts.push_back({name, name, link});
        idle.tracks.push_back(sway(p, name, idle.length, {.turn = i < 3 ? 1. : 6.}, i * 0.08));
        // Each link straightens 0.012 after the one before, the last at 0.584, so the lash runs
        // from root to tip. Link 0 carries the whole chain 70 forward and the others add 6 each.
        // The final key must stay at the attack's length.
        attack.tracks.push_back({name,
                                 {{0, rest},
                                  slowStart({0.38 + i * 0.01, i < 2 ? 10. : 30.}),
                                  {0.5 + i * 0.012, i < 2 ? 2. : -2., i ? -6. : -70.},
                                  {0.86, side * 3, i ? -4. : -70.},
                                  {1.2, rest}}});
    }
    p.clips = {idle, attack};
    return p;
}
}  // namespace

/// What stands around a king in a raid: a "chair" behind him, a "line" in front. The king of thorns is his own throne.
void drawRoyalProps(Album& album) {
    for (auto& prop : {sunThrone(), candyThrone(), moonThrone(), bramble()}) addProp(album, prop);
}

}  // namespace art
