/*
 * Builds a jointed chest from bones, pictures and clips, and adds it to the album as one puppet.
 * The body is drawn from the ground up, while lids and light are drawn around the hinge, where
 * their bones sit. The clips move those bones and switch the pictures in the slots, so the names
 * they use must match the ones in drawDrawChest. One number from 0 to 4 stands for the rating and
 * picks the row in openings, the letter and colour in ratings, and the size of the effects.
 */
#include "props.h"

namespace art {

using namespace prop;

namespace {
constexpr double hinge = -196;
constexpr int starCount = 12;
const Ink wood = "#A85A38", lining = "#8A2444";

Drawing rivets(const std::vector<Point>& places) {
    Shape all;
    for (auto& p : places) all |= paired(disc(p.x, p.y, 6));
    return fill(all.moved(1.5, 2), dark(gold, 0.45)) + fill(all, "#FFF0BE");
}

Drawing body() {
    const Shape box = polygon({{-216, hinge}, {216, hinge}, {198, -14}, {-198, -14}});
    const Shape plate = smooth({{-54, hinge, 1}, {54, hinge, 1}, {54, -130}, {0, -76, 1}, {-54, -130}});
    return lit(box, wood, {.shade = {22, 0}}) +
           fill(box & (rectangle(-220, -132, 440, 4) | rectangle(-220, -84, 440, 4)), dark(wood, 0.45)) +
           fill(ribbon({{-104, -106}, {-84, -110}, {-62, -105}}, 3) | ribbon({{30, -60}, {64, -64}, {100, -58}}, 3),
                bright(wood, 0.25)) +
           lifted(paired(polygon({{126, hinge}, {166, hinge}, {156, -20}, {118, -20}})), gold, middlePart) +
           lifted(rectangle(-208, -40, 416, 28, 10), gold, middlePart) +
           lit(paired(rectangle(150, -56, 68, 58, {30, 12, 14, 14})), brightGold) +
           lifted(rectangle(-228, hinge, 456, 30, 10), gold, middlePart) + lifted(plate, brightGold) +
           fill(disc(0, -140, 14) | polygon({{-5, -136}, {5, -136}, {11, -108}, {-11, -108}}), "#3A1638") +
           rivets({{143, -140}, {140, -86}, {186, -26}, {204, -182}});
}

/// Seen from the hinge, like the open one.
Drawing lid() {
    const Shape dome = rectangle(-222, -160, 444, 156, {120, 120, 0, 0});
    return lit(dome, bright(wood, 0.14), {.shade = {22, 0}, .rim = {4, 5}}) +
           fill(dome & (rectangle(-230, -122, 460, 4) | rectangle(-230, -74, 460, 4)), dark(wood, 0.35)) +
           fill(ribbon({{-104, -141}, {-20, -143}}, 9) | disc(2, -143, 4.5), "#FFD9A0", 0.6) +
           lifted(paired(rectangle(126, -170, 42, 170)) & dome.grown(6), gold, middlePart) +
           lifted(rectangle(-232, -30, 464, 30, 10), brightGold, middlePart) +
           lifted(star(0, -50, 68, 50, 12), gold, middlePart) + fill(disc(0, -50, 42), dark(gold, 0.4)) +
           lit(disc(0, -50, 37), "#2F73B8", middlePart) + twinkles({{0, -50, 32}}) +
           rivets({{147, -120}, {147, -66}, {206, -16}});
}

Drawing openLid() {
    const Shape inside =
        smooth({{-196, -22, 1}, {-224, -170}, {-170, -236}, {0, -246}, {170, -236}, {224, -170}, {196, -22, 1}});
    Shape quilt;
    // The ribbons rise at 45 degrees, 80 apart, and their mirrored twins cross them into diamonds.
    // They overshoot the lid and are cut to the lining below.
    for (int i = -5; i <= 5; i++) quilt |= paired(ribbon({{i * 80., 0}, {i * 80. + 250, -250}}, 3));
    return lit(inside, gold) + fill(inside.grown(-22), downwards(lining, "#E8604A")) +
           fill(inside.grown(-22) & quilt, "#FFC069", 0.3) +
           lit(rectangle(-34, -266, 68, 40, 16), brightGold, middlePart);
}

Drawing mouth() {
    const Shape rim = polygon({{-226, 4}, {-198, -36}, {198, -36}, {226, 4}});
    return lit(rim, dark(gold, 0.15), smallPart) + fill(rim.grown(-9), "#FFFBE8");
}

Drawing beams(const Ink& ink, int count) {
    Drawing all = glow(300, bright(ink, 0.4), 0.9).scaled(1, 0.8).moved(0, -70);
    for (int i = 0; i < count; i++) {
        // The sides are spread evenly between -1 and 1 without touching them: three beams get
        // -0.67, 0 and 0.67, so they start at x -113, 0 and 113 and end at -280, 0 and 280. Widths
        // are divided by count, so more beams are narrower and gaps remain.
        const double side = (i + 0.5) / count * 2 - 1, x = side * 170, far = side * 420, top = -560 + 130 * side * side;
        all += fill(
            polygon(
                {{x - 150. / count, 0}, {far - 250. / count, top}, {far + 250. / count, top}, {x + 150. / count, 0}}),
            downwards({{0, ink, 0}, {0.55, bright(ink, 0.3), 0.55}, {1, "#FFFBE8", 0.95}}));
    }
    return all;
}

/// The better the draw, the longer the chest struggles before it bursts.
struct Opening {
    int hops;
    double height;  ///< of the last hop
    double hover;   ///< seconds that it hangs trembling in the air
    int stars;
};
const Opening openings[] = {{1, 26, 0, 2}, {2, 44, 0, 4}, {3, 64, 0, 6}, {3, 80, 0.35, 9}, {4, 110, 0.8, starCount}};

std::string starName(int i) { return "star" + std::to_string(i); }

// The clock t runs through the hops, and the keys are written from it in rising order. A hop takes
// 0.32 seconds plus its hover, so rating 0 bursts at 0.46 and ends at 1.41 seconds, while rating 4
// bursts at 2.22 and ends at 3.17. Lids, light, stars and the "boxopen" event all share the moment
// of the burst.
Clip opening(int grade) {
    const Opening& how = openings[grade];
    const std::string look = ratings[grade].letter;
    Track chest{"chest", {{}}}, lid{"lid", {{}}};
    engine::SlotTrack seam{"seam"};
    double t = 0;
    // Hops grow evenly to the full height, as 64 in three hops gives about 21, 43 and 64, and lean
    // to either side by turns. The seam's index is a whole-number division: rating 2 shows 0, 1
    // and 2, and the last hop lands on the drawn rating.
    for (int hop = 1; hop <= how.hops; hop++) {
        const double up = how.height * hop / how.hops, tilt = (hop % 2 ? -1 : 1) * (2 + hop * 1.5);
        chest.keys.push_back(slowEnd({t + 0.08, 0, 0, 0, 1.07, 0.9}));
        chest.keys.push_back(slowStart({t + 0.2, tilt, 0, -up, 0.96, 1.06}));
        lid.keys.insert(lid.keys.end(), {{t + 0.1}, {t + 0.22, -tilt * 0.4, 0, -12 - up * 0.22}});
        // The light in the gap climbs through the ratings' colours, up to the one that was drawn.
        seam.keys.push_back({float(t + 0.1), 1, ratings[grade * hop / how.hops].letter});
        t += 0.22;
        // Only the last hop hovers. Each tremble moves the clock on by 0.05, so 0.35 seconds give
        // 7 and 0.8 give 16, and the landing keys still come after them.
        for (int i = 0; hop == how.hops && i < how.hover / 0.05; i++, t += 0.05)
            chest.keys.push_back({t + 0.04, i % 2 ? 2.5 : -2.5, 0, -up - i * 2, 1 + i * 0.006, 1 + i * 0.006});
        t += 0.1;
        chest.keys.push_back({t});
        lid.keys.push_back({t});
    }
    const double burst = t + 0.14, end = burst + 0.95;
    chest.keys.insert(chest.keys.end(),
                      {{t + 0.07, 0, 0, 0, 1.14, 0.82}, {burst + 0.07, 0, 0, 0, 0.95, 1.1}, {burst + 0.26}});
    lid.keys.insert(lid.keys.end(), {slowStart({t + 0.07}), {burst, 0, 0, -40, 1, 0.4}});
    seam.keys.push_back({float(burst), 1, ""});

    // The chest, lid and seam tracks are copied into the clip here, so their keys must be complete
    // before this line.
    Clip clip{"event_" + look, end, {chest, lid}, {{float(burst), "boxopen"}}, {seam}};
    auto show = [&](const std::string& slot, const std::string& picture) {
        clip.slots.push_back({slot, {{float(burst), 1, picture}}});
    };
    // The closed lid vanishes as the open one appears. One has shrunk to 0.4 of its height and the
    // other starts at 0.3, which hides the exchange.
    show("lid", "");
    show("openLid", "openLid");
    show("mouth", "mouth");
    show("beams", look);
    // Rays are drawn from rating 2 upwards, so this limit must match the one given to
    // inEachColour.
    if (grade >= 2) show("rays", look);
    clip.tracks.push_back(
        {"openLid", {slowEnd({burst, 0, 0, 0, 1, 0.3}), {burst + 0.12, 0, 0, 0, 1, 1.14}, {burst + 0.3}}});
    clip.tracks.push_back(
        {"beams", {slowEnd({burst, 0, 0, 0, 0.8, 0.2}), {burst + 0.3, 0, 0, 0, 1, 0.7 + grade * 0.12}}});
    clip.tracks.push_back(
        {"rays", {slowEnd({burst, 0, 0, 0, 0.3, 0.3}), {end, 40, 0, 0, 0.6 + grade * 0.2, 0.6 + grade * 0.2}}});
    for (int i = 0; i < how.stars; i++) {
        // The angles stay within 1.25 radians of straight up: two stars get -0.625 and 0.625. Even
        // stars fly 410 far and odd ones 300, plus 24 for each rating, and every third star is
        // large.
        const double angle = ((i + 0.5) / how.stars - 0.5) * 2.5, away = (i % 2 ? 300 : 410) + grade * 24,
                     size = i % 3 ? 0.7 : 1.1;
        show(starName(i), starName(i));
        clip.tracks.push_back({starName(i),
                               {slowEnd({burst, 0, 0, 0, 0.2, 0.2}),
                                {end, angle * 120, away * std::sin(angle), -away * std::cos(angle), size, size}}});
    }
    return clip;
}

// The first and last keys hold the same resting pose, so the clip can repeat without a jump.
Clip idle() {
    return {"idle",
            1.8,
            {{"chest",
              {{}, {0.5, 0, 0, 0, 0.99, 1.02}, {1, 0, 0, 0, 1.03, 0.96}, {1.14, -2, 0, -10}, {1.28, 2}, {1.42}, {1.8}}},
             {"lid", {{}, {1.02}, {1.18, 1.2, 0, -12}, {1.36}, {1.8}}}},
            {},
            {{"seam", {{0, 1, "D"}}}}};
}
}  // namespace

/// The chest of the draws: it waits in "idle" and has an opening for each rating, "event_D" to "event_S".
void drawDrawChest(Album& album) {
    Puppet chest{.name = "draw-chest", .page = "draw-chest", .sharp = 1.25};
    // Parents stand before their children. Rays and stars hang on the root, so the chest's hops
    // and squashing don't carry them along as they do the lids, seam and beams.
    chest.bones = {{"root"},
                   {"chest", "root"},
                   {"rays", "root", 0, hinge - 40},
                   {"lid", "chest", 0, hinge},
                   {"openLid", "chest", 0, hinge - 10},
                   {"seam", "chest", 0, hinge},
                   {"beams", "chest", 0, hinge}};
    // Adds a hidden picture to the slot for each rating, beginning at the given one, under the
    // rating's letter, by which the clips call it up. Rating 0 takes cream instead of the light in
    // ratings.
    auto inEachColour = [&](const char* slot, const char* bone, int from, double coarse, auto draw) {
        for (int grade = from; grade < 5; grade++)
            chest.parts.push_back(
                {slot, bone, draw(grade ? ratings[grade].light : cream, grade), ratings[grade].letter, false, coarse});
    };
    inEachColour("rays", "rays", 2, 2.5, [](const Ink& ink, int) { return sunburst(520, 14, bright(ink, 0.2)); });
    chest.parts.push_back(
        {.slot = "shadow", .bone = "root", .drawing = fill(oval(14, 0, 250, 26), "#3A1638", 0.4), .coarse = 2});
    chest.parts.push_back({.slot = "openLid", .bone = "openLid", .drawing = openLid(), .shown = false});
    chest.parts.push_back({.slot = "mouth", .bone = "chest", .drawing = mouth().moved(0, hinge), .shown = false});
    inEachColour("beams", "beams", 0, 2.5, [](const Ink& ink, int grade) { return beams(ink, 3 + grade); });
    inEachColour("seam", "seam", 0, 2, [](const Ink& ink, int grade) {
        return glow(330 + grade * 36, ink).scaled(1, 0.24 + grade * 0.12) +
               fill(rectangle(-210, -40, 420, 50, 8), bright(ink, 0.45));
    });
    // Body and lid come after the light, so that it shines out from behind them.
    chest.parts.push_back({"body", "chest", body()});
    chest.parts.push_back({"lid", "lid", lid()});
    for (int i = 0; i < starCount; i++) {
        chest.bones.push_back({starName(i), "root", 0, hinge - 20});
        chest.parts.push_back(
            {.slot = starName(i),
             .bone = starName(i),
             .drawing = i % 2 ? twinkles({{0, 0, 36}}) : lit(star(0, 0, 32, 16, 5), brightGold, smallPart),
             .shown = false});
    }
    // The store dresses it in "body" alone, so that skin has every part, too.
    for (Part part : std::vector(chest.parts)) {
        part.skin = "body";
        chest.parts.push_back(part);
    }
    chest.clips = {idle()};
    for (int grade = 0; grade < 5; grade++) chest.clips.push_back(opening(grade));
    album.add(chest);
}

}  // namespace art
