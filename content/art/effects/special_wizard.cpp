#include "special.h"

namespace art {

namespace {
const Magic duskMagic{"#8A2E9E", "#FF5F7E", "#FFD368", "#FFFDF0"};

Drawing wing(const Magic& m, bool far) {
    auto fold = [&](const std::vector<Point>& corners, const Ink& ink) {
        return fill(polygon(corners).scaled(-1, 1).turned(far ? 58 : 26), far ? dark(ink, 0.2) : ink);
    };
    return fold({{0, 0}, {70, -96}, {196, -132}, {120, -40}}, m.deep) +
           fold({{0, 0}, {120, -40}, {172, -10}, {60, 26}}, m.main) +
           fold({{0, 0}, {70, -96}, {78, -92}, {12, 4}}, m.pale) + fold({{60, 26}, {172, -10}, {110, 34}}, m.pale);
}

Drawing body(const Magic& m, int form) {
    Drawing plumes;
    for (int i = 0; i < (form - 1) * 2; i++) {
        const double y = (i - form + 1.5) * 46, x = -270 - std::min(i, form * 2 - 3 - i) * 50;
        plumes += fill(polygon({{-40, 4}, {x + 50, y - 16}, {x - 20, y}, {x + 50, y + 16}}), i % 2 ? m.main : m.deep) +
                  fill(sparkle(x + 36, y, 16, 0.4), m.pale);
    }
    return plumes + fill(polygon({{-150, -30}, {-40, -16}, {-60, 26}, {-176, 26}}), m.main) +
           fill(polygon({{-176, 26}, {-60, 26}, {-130, 60}}), m.pale) +
           fill(polygon({{-60, -18}, {40, -30}, {62, 8}, {-50, 30}}), m.deep) +
           fill(polygon({{-50, 30}, {62, 8}, {20, 34}}), dark(m.deep, 0.2)) +
           fill(polygon({{40, -30}, {78, -66}, {110, -46}, {62, 8}}), m.main) +
           fill(polygon({{104, -54}, {146, -38}, {98, -32}}), m.pale) +
           fill(polygon({{70, -60}, {52, -104}, {88, -70}}), m.deep) + fill(disc(92, -50, 5), "#2A1230");
}

/// A phoenix, folded of paper, circles once above the stage and dives. It lands after one second.
void phoenix(Effect& e, const Magic& m, int form, double size, const Point& aside = {}) {
    auto beating = [](double lowest) {
        std::vector<Key> keys;
        for (int i = 0; i <= 6; i++) keys.push_back({i * 0.12, 0, 0, 0, 1, i % 2 ? lowest : 1.15});
        keys.push_back({1, -30, 0, 0, 1.1, 0.8});
        return keys;
    };
    const std::string bird =
        e.carrier({sized(0, size * 0.4, -14, -620 + aside.x, -250 + aside.y),
                   sized(0.3, size * 0.8, -24, -380 + aside.x, -330 + aside.y),
                   slowStart(sized(0.66, size, 16, -240 + aside.x, -320 + aside.y)), sized(1, size * 1.15, 62)},
                  {0, -130});
    e.show(streak(m, 460, 170), {{0.72, 0, 0, 0, 0.5, 0.6}, {1}},
           {.at = {190, -14}, .on = bird, .fadeIn = 0.4, .fadeOut = 0, .coarse = 2});
    const Showing whole{.on = bird, .fadeIn = 0.1, .fadeOut = 0};
    e.show(wing(m, true), beating(0.3), whole);
    e.show(body(m, form), {{0}, {1}}, whole);
    e.show(wing(m, false), beating(-0.6), whole);
}

void flight(Effect& e, int form) {
    if (form == 3) {
        // The sun sets behind it, and stars fall with it.
        Drawing sun = glow(duskMagic.main, 330, 0.7);
        for (int i = 0; i < 16; i++)
            sun += fill(lock(150, 0, i % 2 ? 230 : 280, 0, 46, 0, 0.2).turned(i * 22.5), duskMagic.pale);
        e.show(sun + fill(disc(0, 0, 166), downwards("#FFF0B8", "#FF9A3C")),
               {slowEnd(sized(0, 0.3)), sized(0.4, 1, 20), sized(1, 1.05, 40, 0, 70)},
               {.at = {-240, -480}, .fadeIn = 0.15, .fadeOut = 0.25, .coarse = 1.5});
        for (int i = 0; i < 6; i++) {
            const double lands = 0.5 + i * 0.07, x = i * 5 % 6 * 130. - 260;
            e.show(streak(duskMagic, 260, 56), {straight({lands - 0.3, 60, -460, -800}), {lands, 60}},
                   {.at = {x, 0}, .fadeOut = 0});
            e.burst(explosion(duskMagic, 7).scaled(0.45), lands, 0.14, 1, {.at = {x, -20}});
        }
    }
    const Magic& m = form == 3 ? duskMagic : fireMagic;
    if (form > 1)
        e.show(seal(m, 260), {slowEnd(sized(0.1, 0.1)), sized(0.5, form * 0.4), sized(1, form * 0.42)}, {.fadeOut = 0});
    if (form == 2) phoenix(e, lightMagic, form, 0.75, {330, -150});
    phoenix(e, m, form, 0.8 + form * 0.18);
}

void impact(Effect& e, int form, double start, double lasts) {
    const Magic& m = form == 3 ? duskMagic : fireMagic;
    const double size = 0.8 + form * 0.25;
    e.burst(glow(m.main, 220), start, lasts, size * 1.3, {.at = {0, -120}, .coarse = 5});
    e.burst(groundRing(m.pale, 230), start, lasts, size * 1.3, {.coarse = 1.5});
    if (form > 1)
        e.show(pillar(m, 260, 620),
               {slowEnd({start, 0, 0, 0, size, 0.2}),
                sized(start + lasts * 0.3, size),
                {start + lasts, 0, 0, 0, 0.1, size}},
               {.coarse = 2.5});
    e.burst(explosion(m), start, lasts * 0.7, size, {.at = {0, -120}}, 30);
    std::vector<Drawing> feathers;
    for (auto& ink : {m.pale, m.deep, m.main})
        feathers.push_back(fill(polygon({{-26, 0}, {0, -11}, {30, 0}, {0, 9}}), ink));
    e.scatter(feathers, 5 + form * 3,
              {.at = {0, -120}, .start = start, .lasts = lasts, .reach = 280 * size, .spread = 280});
}
}  // namespace

void drawPhoenix(Album& album) {
    Effect meteor("special-wizard", "special-wizard", 0.95, 1), hit("meteor-hit", "special-wizard", 0.95, 1);
    meteor.clip("attack", 1.3, {{1, "fire"}});
    flight(meteor, 1);
    impact(meteor, 1, 1, 0.3);
    for (int form = 1; form <= 3; form++) {
        meteor.clip(formName("meteo", form), 1, {{0.95f, "fire"}});
        flight(meteor, form);
    }
    album.add(meteor.puppet());

    // One clip holds the impacts of all forms, and the skin chooses.
    hit.clip("hit", 0.6);
    for (int form = 1; form <= 3; form++) {
        hit.skin("form-" + std::to_string(form));
        impact(hit, form, 0, 0.6);
    }
    // The story shows the last form without choosing a skin.
    hit.skin("default");
    hit.clip("hit3", 0.6);
    impact(hit, 3, 0, 0.6);
    album.add(hit.puppet());
}

}  // namespace art
