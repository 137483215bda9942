/*
 * Draws the pictures of the buff store: a card for each product, three views of the hero in
 * flames, and an animated aura of the same fire. One outline, bent by `flicker`, serves the still
 * pictures and the aura's frames alike. Icons and the figure "hero" are read from the album, so
 * they must be in it before drawProducts runs; without "hero" it throws.
 */
#include "props.h"

namespace art {

using namespace prop;

namespace {
/// Tongues of fire around somebody 400 high who stands on zero. `flicker` bends them another way.
Shape blaze(double flicker) {
    Shape fire = oval(0, -130, 176, 136);
    // The middle tongue is highest, with its tip near -540; the outermost (|i| = 3) end near -540
    // + 222 = -318.
    for (int i = -3; i <= 3; i++) {
        const double x = i * 50, top = -540 + std::abs(i) * 74 + std::sin(i * 2.3 + flicker) * 34, foot = -130;
        std::vector<Point> left, right;
        for (double t : {0., 0.3, 0.6, 0.82, 1.}) {
            // Both terms are 0 at t = 0, so a tongue bends while its root stays put. `flicker` is
            // used within sines and nowhere else, so a full turn of 2 * pi gives the same fire
            // again.
            const double sway = std::sin(t * 6.5 - flicker + i * 1.1) * 26 * t + i * 20 * std::sin(t * 2.4);
            const double half = (60 - std::abs(i) * 11) * (1 - t * t), y = foot + (top - foot) * t;
            left.push_back({x + sway - half, y, t == 1});
            if (t < 1) right.push_back({x + sway + half, y});
        }
        // The right side is added backwards, so that the outline runs up one side and down the
        // other.
        left.insert(left.end(), right.rbegin(), right.rend());
        fire |= smooth(left);
    }
    return fire;
}

Drawing flames(const Ink& ink, double flicker) {
    const Shape outer = blaze(flicker);
    // The inner fires run 1 and 2 ahead in their flicker, so they don't just repeat the outer
    // outline.
    return fill(outer, downwards({{0, ink, 0.95}, {0.7, ink, 0.8}, {1, ink, 0.25}})) +
           fill(outer - outer.moved(3, 4), bright(ink, 0.7), 0.8) +
           fill(blaze(flicker + 1).scaled(0.78), downwards({{0, blend(ink, "#FFD0F0", 0.55)}, {1, "#FFE0F0", 0.3}})) +
           fill(blaze(flicker + 2).scaled(0.54), downwards({{0, "#FFFBE8"}, {1, "#FFFBE8", 0.5}}));
}

Drawing runaway(const Album& album, const Ink& ink, double force) {
    const Shape bolt = sign::bolt().scaled(2.2);
    return glow(250, ink, 0.6) + dais(170, dark(ink, 0.2)).moved(0, 180) +
           flames(ink, force).scaled(0.76 + force * 0.04).moved(0, 184) + standing(album, "hero", 290).moved(4, 184) +
           lit(bolt.turned(-20).moved(-184, -90) | bolt.scaled(0.8).turned(24).moved(188, -40), brightGold, smallPart) +
           twinkles({{-130, -190, 16}, {150, -160, 20}, {-200, 50, 12}});
}

Puppet runawayAura() {
    const Ink violet = "#A067EE";
    constexpr int frames = 6, sparks = 5;
    constexpr double length = 1.2;
    Puppet aura{.name = "runaway-aura", .page = "runaway", .bones = {{"root"}, {"fire", "root"}}};
    aura.parts.push_back(
        {.slot = "glow", .bone = "fire", .drawing = glow(330, violet, 0.6).moved(0, -220), .coarse = 4});
    Clip idle{"idle", length, {{"fire", {{}, {length / 2, 0, 0, 0, 0.97, 1.06}, {length}}}}, {}, {{"fire"}}};
    for (int i = 0; i < frames; i++)
        aura.parts.push_back({"fire", "fire", flames(violet, i * 2 * M_PI / frames), std::to_string(i), true, 1.5});
    // The six frames run twice within 1.2, a new one every 0.1: key 7 comes at 0.7 and shows frame
    // 1. Frame 6 would be frame 0 again, so the loop closes.
    for (int i = 0; i < frames * 2; i++)
        idle.slots[0].keys.push_back({float(i * length / frames / 2), 1, std::to_string(i % frames)});
    for (int i = 0; i < sparks; i++) {
        const std::string name = "spark" + std::to_string(i);
        // Scatters the starts: 0, 0.36, 0.12, 0.48, 0.24. The latest spark is gone at 0.48 + 0.7 =
        // 1.18, just before the clip ends at 1.2.
        const double start = (i * 3 % sparks) * 0.12;
        aura.bones.push_back({name, "root", (i - 2) * 96., -140. - i % 2 * 120});
        aura.parts.push_back({name, name, twinkles({{0, 0, 22}})});
        idle.tracks.push_back({name,
                               {{start, 0, 0, 0, 0, 0, Key::straight},
                                {start + 0.25, 0, 0, -80, 1, 1, Key::straight},
                                {start + 0.7, 0, 0, -230, 0, 0}}});
    }
    aura.clips = {idle};
    return aura;
}
}  // namespace

/// What the buff store sells: "product-" and the name of the product's icon.
void drawProducts(Album& album) {
    // The teeth reach from 158 in to 118, well inside the disc's 132, so that no gap shows at its
    // round edge.
    const Shape cog = (disc(0, 0, 132) | around(rectangle(-19, -158, 38, 40, 7), 12)) - around(disc(0, -104, 11), 6);
    const std::pair<std::string, Ink> products[] = {{"automata-sword", "#4F8AD8"}, {"automata-hammer", "#D8603E"},
                                                    {"automata-purse", "#3FA070"}, {"boost-attack", "#D8603E"},
                                                    {"boost-level", "#3FA070"},    {"boost-critical", "#D8508A"},
                                                    {"boost-time", "#4F8AD8"}};
    for (auto& [name, ink] : products) {
        const Drawing back = name.starts_with("automata") ? lit(cog, dark(ink, 0.5), middlePart)
                                                          : sunburst(190, 12, bright(ink, 0.3), 0.7);
        add(album, "products", "product-" + name,
            (back + glow(170, bright(ink, 0.4), 0.7)).moved(0, -26) + dais(150, ink).moved(0, 124) +
                fill(oval(4, 124, 70, 11), "#6A2A3E", 0.35) + icon(album, name, 280).moved(0, 2) +
                twinkles({{-156, -120, 16}, {164, -84, 12}}),
            400, 400);
    }
    add(album, "runaway", "product-runaway-short", runaway(album, "#4FA9EE", 0), 520, 520);
    add(album, "runaway", "product-runaway-long", runaway(album, "#A067EE", 1), 520, 520);
    add(album, "runaway", "product-runaway-stronger", runaway(album, "#F0603A", 2), 520, 520);
    album.add(runawayAura());
}

}  // namespace art
