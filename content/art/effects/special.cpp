#include "../figures/moves.h"
#include "../gallery.h"

namespace art {

namespace {
const Ink fire = "#F0552E", amber = "#FF9A3C", light = "#FFE28A", white = "#FFFDF0";

Drawing flash(const Ink& ink, double r) {
    return fill(disc(0, 0, r), outwards({{0, white, 0.95}, {0.35, ink, 0.7}, {1, ink, 0}}));
}

Drawing explosion(const Ink& outer, const Ink& middle, const Ink& inner, int points) {
    return fill(star(0, 0, 190, 96, points, 10), outer, 0.95) + fill(star(0, 0, 146, 76, points, 26), middle) +
           fill(star(0, 0, 92, 50, points, 8), inner) + fill(star(0, 0, 48, 26, points, 20), white);
}

/// Pieces of something, flying apart; each is a part of its own bone.
void scatter(Puppet& effect, Clip& clip, const std::string& from, const std::vector<Drawing>& pieces, double start,
             double reach, double fall, double lean = -90, double spread = 300) {
    for (size_t i = 0; i < pieces.size(); i++) {
        const std::string name = from + "-piece" + std::to_string(i);
        const Bone& at = effect.bone(from);
        effect.bones.push_back({name, "root", at.x, at.y});
        effect.parts.push_back({name, name, pieces[i], "", false});
        const double angle = (lean + spread * ((i + 0.5) / pieces.size() - 0.5)) * 3.14159265 / 180,
                     far = reach * (0.7 + i * 37 % 10 * 0.06);
        const double x = std::cos(angle) * far, y = std::sin(angle) * far, end = clip.length;
        clip.tracks.push_back({name,
                               {{start, 0, 0, 0, 0.4, 0.4},
                                slowEnd({start + 0.18, 160, x * 0.8, y * 0.9, 1.1, 1.1}),
                                slowStart({start + 0.3, 240, x, y}),
                                {end, 480, x * 1.25, y + fall, 0.5, 0.5}}});
        clip.slots.push_back({name, {{float(start), 1, name}, {float(end - 0.12), 0.5, name}}});
    }
}

/// A picture that is there from `start` on, grows at once and fades.
void burst(Clip& clip, const std::string& name, double start, double from, double to, double stays, double turn = 30) {
    clip.tracks.push_back({name,
                           {{start, 0, 0, 0, from, from},
                            slowEnd({start + 0.07, turn * 0.6, 0, 0, to, to}),
                            {start + stays, turn, 0, 0, to * 1.12, to * 1.12}}});
    clip.slots.push_back({name,
                          {{float(start), 1, name},
                           {float(start + stays * 0.55), 0.7f, name},
                           {float(start + stays * 0.75), 0.4f, name},
                           {float(start + stays), 1, ""}}});
}

// --- a phoenix, folded of red paper ---
Drawing phoenixWing(double side) {
    Drawing wing = fill(polygon({{0, 0}, {side * 70, -96}, {side * 196, -132}, {side * 120, -40}}),
                        side < 0 ? dark(fire, 0.18) : fire) +
                   fill(polygon({{0, 0}, {side * 120, -40}, {side * 172, -10}, {side * 60, 26}}),
                        side < 0 ? dark(amber, 0.18) : amber);
    return wing + fill(polygon({{0, 0}, {side * 70, -96}, {side * 78, -92}, {side * 12, 4}}), light) +
           fill(polygon({{side * 60, 26}, {side * 172, -10}, {side * 110, 34}}), light);
}
Drawing phoenixBody() {
    return fill(polygon({{-150, -30}, {-40, -16}, {-60, 26}, {-176, 26}}), amber) +
           fill(polygon({{-176, 26}, {-60, 26}, {-130, 60}}), light) +
           fill(polygon({{-60, -18}, {40, -30}, {62, 8}, {-50, 30}}), fire) +
           fill(polygon({{-50, 30}, {62, 8}, {20, 34}}), dark(fire, 0.2)) +
           fill(polygon({{40, -30}, {78, -66}, {110, -46}, {62, 8}}), amber) +
           fill(polygon({{104, -54}, {146, -38}, {98, -32}}), light) +
           fill(polygon({{70, -60}, {52, -104}, {88, -70}}), fire) + fill(disc(92, -50, 5), "#2A1230");
}

void drawPhoenix(Album& album) {
    Puppet p{.name = "special-wizard", .page = "special", .size = 0.95, .sharp = 0.9};
    p.bones = {{"root"},
               {"glow", "root", 0, -130},
               {"bird", "root", 0, -150},
               {"wingF", "bird", 0, -168},
               {"wingN", "bird", 0, -160},
               {"burst", "root", 0, -120},
               {"ring", "root", 0, -20}};
    p.parts = {{"glow", "glow", flash(amber, 220), "", false, 4},
               {"ring", "ring", fill(oval(0, 0, 230, 46) - oval(0, 0, 196, 34), light), "", false, 2},
               {"wingF", "wingF", phoenixWing(-1)},
               {"bird", "bird", phoenixBody()},
               {"wingN", "wingN", phoenixWing(1)},
               {"burst", "burst", explosion(fire, amber, light, 11), "", false}};
    Clip clip{.name = "attack", .length = 1.3, .events = {{1, "fire"}}};
    // It circles once above the stage before it dives.
    clip.tracks = {{"bird",
                    {{0, -14, -620, -250, 0.5, 0.5},
                     {0.3, -24, -330, -330, 0.8, 0.8},
                     slowStart({0.66, 6, -190, -300, 1, 1}),
                     {1, 62, 0, 0, 1.25, 1.25}}},
                   sway(p, "wingN", 1.02, {.turn = 34, .high = 0.7}, 0, 4),
                   sway(p, "wingF", 1.02, {.turn = -30, .high = 0.7}, 0.1, 4)};
    clip.slots = {{"bird", {{1, 1, ""}}}, {"wingN", {{1, 1, ""}}}, {"wingF", {{1, 1, ""}}}};
    burst(clip, "glow", 0.97, 0.6, 1.7, 0.33);
    burst(clip, "burst", 0.98, 0.4, 1.35, 0.3);
    burst(clip, "ring", 1, 0.3, 1.6, 0.28, 0);
    std::vector<Drawing> feathers;
    for (int i = 0; i < 9; i++)
        feathers.push_back(
            fill(polygon({{-26, 0}, {0, -11}, {30, 0}, {0, 9}}), i % 3 ? (i % 2 ? fire : amber) : light));
    scatter(p, clip, "burst", feathers, 1, 300, 60);
    p.clips = {clip};
    album.add(p);
}

// --- a mallet as large as the stage ---
void drawMallet(Album& album) {
    const Ink iron = "#7C8CAF", wood = "#8A5A3C";
    const Drawing mallet =
        lit(rectangle(-13, -330, 26, 250, 10), leather, {.shade = {9, 0}}) +
        lit(rectangle(-120, -112, 240, 138, 32), iron, {.shade = {18, 22}}) +
        lit(rectangle(-136, -120, 48, 154, 18) | rectangle(88, -120, 48, 154, 18), gold, {.shade = {11, 14}}) +
        fill(star(0, -42, 44, 24, 8), gold);
    Drawing crack;
    for (double side : {-1., 1.})
        crack += fill(smooth({{0, -8, 1},
                              {side * 90, -22, 1},
                              {side * 150, -6, 1},
                              {side * 250, -16, 1},
                              {side * 170, 10, 1},
                              {side * 96, 2, 1},
                              {0, 14, 1}}),
                      "#2A1230");
    Puppet p{.name = "special-warrior", .page = "special", .size = 1.15, .sharp = 1};
    p.bones = {{"root"},
               {"crack", "root", 380, 0},
               {"dust", "root", 380, -30},
               {"mallet", "root", 380, -26},
               {"burst", "root", 380, -50}};
    Drawing dust;
    for (auto [x, y, r] : {std::tuple{-170., 0., 46.},
                           {-110., -34., 58.},
                           {110., -34., 60.},
                           {172., 0., 46.},
                           {-50., -10., 48.},
                           {50., -10., 48.}})
        dust += lit(disc(x, y, r), "#F6E3D2", {.shade = {9, 11}, .shadeInk = Ink("#C9A3B4")});
    p.parts = {{"crack", "crack", crack, "", false, 1.5},
               {"burst", "burst", explosion("#F9A233", light, "#FFF6D0", 9).scaled(1, 0.6), "", false, 1.4},
               {"dust", "dust", dust, "", false, 1.6},
               {"mallet", "mallet", mallet}};
    Clip clip{.name = "attack", .length = 1, .events = {{0.5f, "fire"}}};
    clip.tracks = {{"mallet",
                    {{0, -64, -260, -260, 0.5, 0.5},
                     slowEnd({0.24, -78, -190, -420, 1, 1}),
                     slowStart({0.36, -84, -180, -430, 1, 1}),
                     {0.5, 0, 0, 0, 1.06, 0.9},
                     {0.55, 0, 0, -8, 0.98, 1.04},
                     {0.62},
                     {1}}}};
    clip.slots = {
        {"mallet",
         {{0, 0.6f, "mallet"}, {0.1f, 1, "mallet"}, {0.84f, 0.6f, "mallet"}, {0.92f, 0.3f, "mallet"}, {0.98f, 1, ""}}}};
    burst(clip, "crack", 0.5, 0.5, 1.25, 0.48, 0);
    burst(clip, "burst", 0.49, 0.5, 1.4, 0.2, 0);
    burst(clip, "dust", 0.51, 0.5, 1.3, 0.45, 0);
    std::vector<Drawing> planks;
    for (int i = 0; i < 8; i++)
        planks.push_back(
            lit(rectangle(-32, -8, 64 - i % 3 * 12, 16, 3), i % 2 ? wood : blend(wood, light, 0.25), smallPart));
    scatter(p, clip, "dust", planks, 0.5, 290, 240, -90, 130);
    p.clips = {clip};
    album.add(p);
}

// --- a target that appears where nobody looked ---
void drawBullseye(Album& album) {
    const Drawing arrow =
        lit(polygon({{-124, -24}, {-88, 0}, {-124, 24}, {-80, 24}, {-52, 0}, {-80, -24}}), ember, smallPart) +
        lit(rectangle(-96, -6, 176, 12, 5), leather, {.shade = {0, 5}}) +
        lit(polygon({{68, -22}, {132, 0}, {68, 22}, {80, 0}}), steel, smallPart);
    Puppet p{.name = "special-shooter", .page = "special", .size = 1.0, .sharp = 1.1};
    p.bones = {{"root"},
               {"target", "root", 0, -130},
               {"arrow1", "root", 0, -130},
               {"arrow2", "root", -6, -176},
               {"arrow3", "root", -6, -84},
               {"burst", "root", 0, -130}};
    p.parts = {{"target", "target",
                lit(disc(0, 0, 128), "#FFF6E6", {.shade = {13, 14}}) + fill(disc(0, 0, 100), "#D9345A") +
                    fill(disc(0, 0, 72), "#FFF6E6") + fill(disc(0, 0, 44), "#D9345A") + fill(disc(0, 0, 17), light)},
               {"arrow1", "arrow1", arrow},
               {"arrow2", "arrow2", arrow},
               {"arrow3", "arrow3", arrow},
               {"burst", "burst", explosion("#D9345A", "#FF9A3C", light, 10), "", false, 1.2}};
    Clip clip{.name = "attack", .length = 1, .events = {{0.4f, "fire"}}};
    clip.tracks = {{"target",
                    {{0, -180, 0, 0, 0.1, 0.1},
                     slowEnd({0.2, 10, 0, 0, 1.12, 1.12}),
                     {0.28},
                     {0.4},
                     {0.44, 6, 26, 0, 0.86, 1.08},
                     {0.56, -4, 10},
                     {1, 0, 10, 0, 0.9, 0.9}}}};
    clip.slots = {
        {"target", {{0, 0.5f, "target"}, {0.08f, 1, "target"}, {0.78f, 0.6f, "target"}, {0.9f, 0.3f, "target"}}}};
    int i = 0;
    for (const char* name : {"arrow1", "arrow2", "arrow3"}) {
        const double hit = 0.4 + i * 0.07;
        clip.tracks.push_back({name,
                               {{0, 0, -1500, i * 30. - 30, 1, 1, Key::jump},
                                {hit - 0.14, 0, -1500, i * 30. - 30, 1, 1, Key::straight},
                                {hit, i * 5. - 5, -110},
                                {hit + 0.05, i * 5. - 1, -118},
                                {hit + 0.1, i * 5. - 7, -112},
                                {1, i * 5. - 5, -110}}});
        clip.slots.push_back({name, {{0.78f, 0.6f, name}, {0.9f, 0.3f, name}}});
        i++;
    }
    burst(clip, "burst", 0.4, 0.4, 1.1, 0.22);
    std::vector<Drawing> confetti;
    for (int c = 0; c < 12; c++)
        confetti.push_back(fill(c % 2 ? rectangle(-9, -6, 18, 12, 2) : disc(0, 0, 8),
                                std::array{Ink("#FF7F9E"), light, Ink("#7FE3DC"), Ink("#9C7BEA")}[c % 4]));
    scatter(p, clip, "burst", confetti, 0.42, 260, 150);
    p.clips = {clip};
    album.add(p);
}

// --- old actors, cut from paper and held on sticks ---
Drawing actor(int who) {
    const Ink ghost = "#EADFFF", shade = "#B79BEA", eyes = "#3C2C6E";
    const Light pale{.shade = {10, 11}, .shadeInk = shade};
    Shape body = smooth({{-46, -4, 1},
                         {-56, -90},
                         {-30, -150},
                         {0, -162},
                         {32, -150},
                         {58, -90},
                         {48, -4, 1},
                         {24, -16},
                         {0, -2},
                         {-24, -16}});
    Shape head = disc(4, -186, 44), extra;
    if (who == 0)
        extra =
            polygon({{-40, -214}, {-52, -270}, {-18, -240}, {4, -284}, {26, -240}, {60, -270}, {48, -214}});  // a king
    if (who == 1)
        extra = lock(-20, -214, -86, -250, 36, 18) | lock(24, -218, 96, -252, 36, -18) | disc(-88, -250, 10) |
                disc(98, -252, 10);  // a jester
    if (who == 2)
        extra = smooth({{-50, -196, 1}, {-46, -244}, {4, -262}, {54, -242}, {58, -196, 1}}) |
                lock(4, -254, -70, -292, 30, 16);  // a knight
    if (who == 3)
        extra =
            disc(-30, -226, 24) | disc(6, -240, 28) | disc(42, -224, 24) | lock(60, -200, 82, -130, 26, -6);  // a lady
    Shape hand = who == 2   ? rectangle(66, -250, 10, 180, 4) | rectangle(50, -108, 42, 10, 4)
                 : who == 0 ? rectangle(66, -210, 9, 170, 4) | disc(70, -214, 16)
                            : Shape();
    return lit(rectangle(-5, -20, 10, 130, 4), "#8A6A9E", smallPart) + lit(hand, "#FFE9A8", pale) +
           lit(body | head, ghost, pale) + lit(extra, "#FFE9A8", pale) +
           fill(oval(10, -186, 6, 9) | oval(34, -186, 5, 8), eyes) +
           fill(ribbon({{12, -166}, {22, -161}, {32, -167}}, 4), eyes) + fill(edge(body.grown(-9), 4), shade, 0.8) +
           fill(sparkle(0, -90, 24, 0.22), "#FFFFFF");
}

void drawMarch(Album& album) {
    Puppet p{.name = "special-summoner",
             .page = "special",
             .size = 1.15,
             .sharp = 1.1,
             .bones = {{"root"}, {"march", "root"}}};
    Clip clip{.name = "attack", .length = 1.2, .events = {{0.6f, "fire"}}};
    clip.tracks = {
        {"march", {{0, 0, -300, 0, 1, 1, Key::slowStart}, {0.5, 0, 640, 0, 1, 1, Key::straight}, {1.2, 0, 2100}}}};
    for (int i = 0; i < 6; i++) {
        const std::string name = "actor" + std::to_string(i);
        p.bones.push_back({name, "march", -i * 185., i % 2 ? -26. : 66.});
        p.parts.push_back(
            {name, name, fill(disc(0, -130, 150), outwards({{0, "#C79BFF", 0.5}, {1, "#C79BFF", 0}})) + actor(i % 4)});
        Track hops{name};
        for (int step = 0; step <= 12; step++)
            hops.keys.push_back({step * 0.1, step % 2 ? 8. : -8., 0, (step + i) % 2 ? -44. : 0.});
        clip.tracks.push_back(hops);
    }
    p.clips = {clip};
    album.add(p);
}
}  // namespace

/// The great attacks of the companions; each plays "attack" once where it is put.
void drawSpecialAttacks(Album& album) {
    drawPhoenix(album);
    drawMallet(album);
    drawBullseye(album);
    drawMarch(album);
}

}  // namespace art
