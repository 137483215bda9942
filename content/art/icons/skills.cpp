#include "../figures/wardrobe.h"
#include "kinds.h"

namespace art {

namespace {
/// What lies on a tile stays on it.
const Shape inside = rectangle(-41, -41, 82, 82, 14);

/// The way a blade took, from the lower left around to the right.
Drawing slash(double turn, const Ink& ink = "#FFF6DC", double size = 1) {
    Shape way = disc(0, 0, 37) - disc(-7, 5, 35);
    return (fill(way.grown(2.4), ink, 0.3) + fill(way, ink)).scaled(size).turned(turn);
}
Drawing rays(const Ink& ink, int count = 12, double turn = 0) {
    Drawing rays;
    for (int i = 0; i < count; i++)
        rays += fill(polygon({{-1, 0}, {-7.5, -58}, {7.5, -58}, {1, 0}}).turned(turn + i * 360. / count) & inside, ink,
                     0.3);
    return rays;
}
Drawing twinkle(double x, double y, double size) { return fill(sparkle(x, y, size, 0.22), "#FFFDF0"); }
Drawing gust(double x, double y, double length, const Ink& ink = "#FFFFFF") {
    return fill(ribbon({{x, y}, {x + length, y}}, 3.6), ink, 0.7);
}

Drawing bladeUp(const Ink& steel, const Ink& hilt, double wide = 1) {
    Shape blade = polygon({{-7 * wide, 14}, {-7 * wide, -26}, {0, -40}, {7 * wide, -26}, {7 * wide, 14}});
    return lit(blade, steel, {.shade = {7 * wide, 0}}) + lit(rectangle(-17 * wide, 12, 34 * wide, 7, 3), hilt, fine) +
           lit(rectangle(-3.6, 18, 7.2, 14, 3), "#7A4636", fine) + lit(disc(0, 34, 5), hilt, fine);
}

Drawing fallingLeaf() {
    return slash(70, "#E9FFC8") + lit(lock(-14, -30, 12, 26, 36, 9, 0.5), "#8FD05A", middlePart) +
           fill(ribbon({{-17, -36}, {-8, -8}, {8, 18}}, 3) | ribbon({{-9, -10}, {3, -15}}, 2.2) |
                    ribbon({{-4, 2}, {-14, 4}}, 2.2),
                "#4E8A3E");
}
Drawing risingPetal() {
    return slash(-60, "#FFE3EC") + lit(lock(-16, 30, -20, -2, 18, 4, 0.6), "#F58AB0", fine) +
           lit(lock(8, 24, 12, -16, 22, -5, 0.6), "#FF9EC0", fine) +
           lit(lock(-8, 2, 0, -36, 20, 5, 0.6), "#FFC0D6", fine);
}
Drawing pinwheel() {
    Drawing wings;
    for (int i = 0; i < 4; i++)
        wings += lit(polygon({{0, 0}, {0, -34}, {20, -22}}).turned(i * 90 + 14), i % 2 ? cream : ember, fine) +
                 fill(polygon({{0, 0}, {20, -22}, {14, -8}}).turned(i * 90 + 14),
                      i % 2 ? Ink("#D9C3A0") : dark(ember, 0.35));
    return lit(rectangle(-2.6, 0, 5.2, 42, 2), "#9A5636", fine) +
           (wings + lit(disc(0, 0, 5.4), gold, fine)).moved(0, -5);
}
Drawing firstStar() {
    return fill(polygon({{-38, 36}, {2, -22}, {20, -4}}),
                gradient({{0, "#FFFFFF", 0}, {1, "#FFF6C8", 0.9}}, 0, 1, 1, 0)) +
           lit(star(12, -12, 27, 12, 5), brightGold, middlePart) + twinkle(-22, -22, 9) + twinkle(24, 26, 7);
}
Drawing secretScroll() {
    return lit(rectangle(-21, -28, 42, 56, 4), cream, middlePart) +
           lit(rectangle(-28, -35, 56, 12, 6), "#4FB08A", fine) + lit(rectangle(-28, 23, 56, 12, 6), "#4FB08A", fine) +
           fill(sign::flower().scaled(0.95), "#E8688E") + twinkle(26, -26, 9);
}

Drawing dawn() {
    Drawing sun = rays("#FFF3B0", 12, 15) + lit(disc(0, 14, 23), "#FFE48A", middlePart);
    Shape hill = smooth({{-41, 18, 1}, {-14, 10}, {12, 20}, {41, 12, 1}, {41, 41, 1}, {-41, 41, 1}}) & inside;
    return sun + lit(hill, "#D9683A", {.shade = none, .rim = {0, 3}}) + slash(-20, "#FFFFFF", 0.95);
}
Drawing sunShield() {
    return rays("#FFF3B0") + lit(sign::shield().scaled(1.9), gold, middlePart) +
           fill(sign::shield().scaled(1.5), "#E8643A") + fill(sign::sun().scaled(1.1).moved(0, -3), "#FFF0B8");
}
Drawing knight(const Outfit& outfit, const Drawing& behind) {
    Shape visor =
        smooth({{-26, 28}, {-28, -4}, {-14, -26}, {8, -30}, {26, -20}, {30, 2}, {30, 26}, {12, 35}, {-12, 35}});
    return behind + lit(lock(2, -24, -34, -30, 20, 12, 0.5), outfit.cloth, fine) +
           lit(visor, outfit.metal, middlePart) +
           fill(smooth({{-4, -6}, {31, -6, 1}, {31, 4, 1}, {16, 6}, {15, 32}, {7, 33}, {6, 8}}), "#1D1638") +
           fill(rectangle(12, -3, 14, 4, 2), "#FFF6C8") + lit(disc(-12, -3, 5.4), outfit.plate, fine);
}
Drawing firstLight() {
    return rays("#FFFBE0", 8) + fill(disc(0, 0, 26), "#FFF0A8", 0.5) + fill(sparkle(0, 0, 40, 0.16), "#FFFFFF") +
           fill(sparkle(0, 0, 24, 0.18).turned(45), "#FFE48A");
}
Drawing fairyWings(const Ink& ink, const Drawing& heart) {
    Drawing wings;
    for (double side : {-1, 1})
        wings += lit(smooth({{3, 4, 1}, {10, -22}, {36, -36, 1}, {38, -14}, {26, 6}}).scaled(side, 1), ink, smallPart) +
                 lit(smooth({{3, 6, 1}, {22, 8}, {28, 20}, {20, 36, 1}, {11, 26}}).scaled(side, 1), dark(ink, 0.14),
                     smallPart);
    return wings + heart;
}
Drawing newMoons() {
    Shape moon = disc(0, 0, 25) - disc(8, -5, 22);
    return slash(150, "#B9A0FF", 1.05) + lit(moon.moved(-10, -4), "#E9DCFF", smallPart) +
           lit(moon.scaled(0.62).turned(180).moved(19, 12), "#FFC46A", fine);
}
Drawing veil() {
    return lit(smooth({{-32, 38, 1}, {-26, -8}, {0, -38}, {26, -8}, {32, 38, 1}, {14, 32}, {0, 38}, {-14, 32}}),
               "#5B49A0", middlePart) +
           fill(smooth({{-15, 6}, {0, -20}, {15, 6}, {0, 18}}), "#150E34") +
           fill(oval(-5.4, 2, 3, 4.4) | oval(5.4, 2, 3, 4.4), "#FFC46A");
}
Drawing darkGrace() {
    Shape bat = smooth({{4, 0, 1}, {14, -18}, {40, -22, 1}, {34, -8}, {36, 8, 1}, {25, 4}, {18, 14, 1}, {10, 8}});
    return lit(bat | bat.scaled(-1, 1), "#6F55C8", fine) + lit(sign::heart().scaled(1.25), "#E84A78", smallPart) +
           twinkle(-26, 26, 7) + twinkle(27, 27, 9);
}

Drawing raiseShield() {
    return lit(sign::shield().scaled(1.85), "#DCE9F7", middlePart) + fill(sign::shield().scaled(1.42), "#3268B4") +
           fill(sparkle(0, -3, 18, 0.22), cream) +
           fill(ribbon({{-36, -14}, {-30, -32}, {-14, -38}}, 4) | ribbon({{36, -14}, {30, -32}, {14, -38}}, 4),
                "#BFE3FF");
}
Drawing quickstep() {
    return gust(-40, -16, 20) + gust(-40, 0, 14) + gust(-40, 16, 22) +
           lit(smooth({{-10, -30, 1}, {14, -30, 1}, {14, 2}, {32, 12}, {34, 26, 1}, {-12, 26, 1}, {-12, 6}}), "#A8603E",
               middlePart) +
           lit(rectangle(-14, -34, 32, 11, 5), cream, fine) +
           lit(sign::wing().scaled(0.86).turned(-8).scaled(-1, 1).moved(-15, -4), "#BFF0FF", fine);
}
Drawing battleCry() {
    return lit(smooth({{-34, 10, 1}, {-8, 4}, {14, -24, 1}, {26, -2}, {26, 22, 1}, {-4, 18}, {-32, 20, 1}}).turned(-8),
               gold, middlePart) +
           lit(oval(19, -3, 8, 24).turned(-8), "#B5541B", fine) +
           fill(ribbon({{31, -24}, {37, -8}, {35, 8}}, 4), cream) +
           fill(ribbon({{-20, -30}, {-8, -36}, {4, -34}}, 4), cream, 0.7);
}
Drawing paperCut() {
    Shape paper = rectangle(-25, -32, 50, 64, 3), under = polygon({{-60, 26}, {60, -22}, {60, 90}, {-60, 90}});
    return lit((paper - under.grown(2.4)).moved(-3, -4).turned(-4), cream, smallPart) +
           lit((paper & under).moved(3, 4).turned(5), "#E9D6B0", smallPart) +
           fill(polygon({{-43, 22}, {43, -18}, {43, -12}}), "#FFFFFF") + twinkle(36, -18, 10);
}
Drawing applause() {
    Shape palm = sign::hand().scaled(1.5);
    return fill(ribbon({{-14, -40}, {-18, -30}}, 4) | ribbon({{14, -40}, {18, -30}}, 4) |
                    ribbon({{0, -42}, {0, -31}}, 4),
                "#FFF3B0") +
           lit(palm.turned(28).moved(14, 8), "#F5BE8E", smallPart) +
           lit(palm.scaled(-1, 1).turned(-20).moved(-9, 9), "#FFD9B0", smallPart);
}

Drawing greatGuard() {
    return fill(ribbon({{-36, 18}, {-26, -22}, {0, -36}, {26, -22}, {36, 18}}, 5), "#FFC9A0", 0.8) +
           bladeUp("#E6EFFA", gold, 1.5).turned(90).scaled(0.98).moved(-3, 6);
}
Drawing tapDance() {
    Shape shoe = smooth({{-22, -18, 1}, {-4, -18, 1}, {8, -4}, {28, 2}, {30, 12, 1}, {-22, 12, 1}});
    return lit(shoe.moved(-4, 12).turned(-8), "#2A1A3E", smallPart) +
           fill(rectangle(-26, 24, 14, 7, 2).turned(-8), "#D9683A") +
           fill(sign::note().scaled(0.95).moved(-12, -20), "#FFE48A") +
           fill(sign::note().scaled(0.7).moved(20, -22), cream);
}
Drawing splitSky() {
    Shape cloud = oval(0, 6, 38, 14) | oval(-16, -6, 17, 14) | oval(14, -10, 19, 17);
    Shape gap = polygon({{-7, -50}, {9, -50}, {3, 50}, {-3, 50}}).turned(12);
    return lit((cloud - gap.grown(2)).moved(0, -4), "#E8EEFA", middlePart) +
           fill(gap & inside, downwards("#FFFFFF", "#FFD368")) + twinkle(-26, 28, 8);
}
Drawing hawkEye() {
    return lit(smooth({{-38, 4, 1}, {-14, -18}, {16, -16}, {38, 0, 1}, {14, 20}, {-16, 20}}), "#FFF3DA", smallPart) +
           lit(disc(0, 2, 15), "#F0A030", smallPart) + fill(disc(0, 2, 7.4), "#1D1638") + twinkle(5, -4, 5) +
           lit(lock(-40, -10, 34, -30, 17, -8, 0.5), "#7A4636", fine) +
           fill(ribbon({{-2, 28}, {-8, 38}}, 4) | ribbon({{14, 26}, {14, 36}}, 4), "#7A4636");
}
Drawing curtain(const Ink& cloth, const Drawing& behind) {
    Drawing stage = behind;
    for (double side : {-1, 1})
        stage += lit(smooth({{42, -41, 1}, {4, -41, 1}, {6, -20}, {24, 6}, {30, 41, 1}, {42, 41, 1}}).scaled(side, 1) &
                         inside,
                     cloth, {.shade = {5, 0}}) +
                 fill(ribbon({{22, 8}, {41, 4}}, 5).scaled(side, 1), gold);
    return stage + lit(rectangle(-44, -44, 88, 12, {14, 14, 3, 3}), gold, fine);
}

struct Phoenix {
    Ink paper, tail;
    int folds;
};
Drawing phoenix(const Phoenix& p) {
    Drawing bird;
    for (int i = -p.folds; i <= p.folds; i++)
        bird += lit(lock(0, 6, 0, 38 - std::abs(i) * 3, 9, i * 2, 0.7).turned(i * -17),
                    i % 2 ? p.tail : bright(p.tail, 0.4), {.shade = none, .rim = {1, 1.4}});
    for (double side : {-1, 1}) {
        auto fold = [&](const std::vector<Point>& sheet, const Ink& ink) {
            bird += fill(polygon(sheet).scaled(side, 1), ink);
        };
        const double light = side < 0 ? 0.3 : 0;
        if (p.folds > 1) fold({{4, 6}, {40, 10}, {22, -4}}, dark(p.paper, 0.3));
        fold({{3, 8}, {41, -10}, {20, -12}}, bright(dark(p.paper, 0.2), light));
        fold({{3, 8}, {20, -12}, {34, -36}, {6, -8}}, bright(p.paper, light));
        fold({{6, -8}, {34, -36}, {14, -22}}, bright(p.paper, 0.35 + light));
    }
    bird += fill(polygon({{0, -20}, {8, -4}, {0, 18}}), dark(p.paper, 0.3)) +
            fill(polygon({{0, -20}, {-8, -4}, {0, 18}}), bright(p.paper, 0.4)) +
            fill(polygon({{0, -34}, {6, -24}, {0, -14}}), p.paper) +
            fill(polygon({{0, -34}, {-6, -24}, {0, -14}}), bright(p.paper, 0.55)) +
            fill(lock(0, -31, 9, -41, 5, 1), p.tail);
    return bird;
}

Drawing arrows(int count) {
    Drawing all;
    for (int i = 0; i < count; i++)
        all += (lit(rectangle(-28, -2.4, 48, 4.8, 2), "#9A5636", {.shade = {0, 2}}) +
                lit(polygon({{16, -8}, {36, 0}, {16, 8}}), steel, fine) +
                lit(polygon({{-36, -8}, {-24, -2}, {-24, 2}, {-36, 8}, {-30, 0}}), ember, fine))
                   .turned(-20)
                   .moved(i % 2 * 6 - 2, (i - (count - 1) / 2.) * 17 + 8);
    return all;
}
Drawing blindfold() { return fill(sign::shutEye().scaled(1.25).moved(0, -24), cream); }
Drawing dreamTarget() {
    return lit(disc(-3, 5, 31), "#FFF3DA", middlePart) + fill(hoop(-3, 5, 25, 17) | disc(-3, 5, 9), "#E8433E") +
           lit((disc(0, 0, 15) - disc(7, -4, 13)).moved(22, -24), "#FFE48A", fine) +
           arrows(1).scaled(0.8).turned(-12).moved(10, -6);
}

/// Old actors return as shades, in what they played.
Drawing shades(const Shape& crest, double high, const Ink& ink, int count) {
    Drawing march;
    for (int i = 0; i < count; i++)
        march += (lit(sign::ghost().scaled(1.5), i == count - 1 ? bright(ink, 0.3) : ink, smallPart) +
                  lit(crest.scaled(0.9).moved(0, high), gold, fine))
                     .scaled(i == count - 1 ? 1 : 0.78)
                     .moved((i - (count - 1) / 2.) * 25, i == count - 1 ? 12 : 2);
    return march;
}

Drawing mallet(int force) {
    Drawing floor = fill(rectangle(-41, 22, 82, 30) & inside, "#8A4B32") +
                    fill((ribbon({{-6, 26}, {-22, 32, 1}, {-40, 28}}, 3.4) |
                          ribbon({{-6, 26}, {14, 34, 1}, {40, 29}}, 3.4) | ribbon({{-8, 26}, {-4, 40}}, 3)) &
                             inside,
                         "#2A1230");
    if (force > 1)
        floor += lit(star(-8, 16, 33, 16, 11, 5) & inside, "#FFB83D", {.shade = none}) +
                 fill(star(-8, 16, 19, 9, 11), "#FFF6D0");
    return floor + (lit(rectangle(-3.6, -8, 7.2, 46, 3), "#7A4636", fine) +
                    lit(rectangle(-24, -26, 48, 26, 5), "#8FA3C8", middlePart) +
                    fill(rectangle(-24, -26, 7, 26, 3) | rectangle(17, -26, 7, 26, 3), gold))
                       .turned(-140)
                       .scaled(0.95)
                       .moved(-2, -2);
}

Drawing banner(const Sort& sort) {
    Shape cloth = polygon({{-29, -34}, {29, -34}, {29, 40}, {0, 25}, {-29, 40}});
    return lit(cloth, sort.ink, middlePart) +
           fill((cloth - cloth.scaled(0.84).moved(0, -1)) & rectangle(-40, -30, 80, 90), brightGold) +
           lit(rectangle(-41, -43, 82, 10, 5), "#9A5636", fine) +
           lit(disc(-41, -38, 6) | disc(41, -38, 6), gold, fine) + fill(sort.mark.scaled(1.12).moved(0, -4), cream);
}
}  // namespace

void drawSkillIcons(Album& album) {
    struct School {
        Ink top, foot;
    };
    const School fairy{"#3FB8A8", "#1C6A7A"}, light{"#FFC45A", "#D9652E"}, shadow{"#5B3FA8", "#1E1650"},
        oneHand{"#4F9AE8", "#23478F"}, twoHands{"#D9574A", "#6E1F42"}, shooter{"#5FA05A", "#24504A"},
        summoner{"#7A5AC0", "#2E2060"}, warrior{"#C98A3E", "#6A3A2E"}, wizard{"#A03A78", "#32164E"};
    const Ink goldWing = "#FFE9A8", nightWing = "#A98AF0";
    const Drawing moonBehind = fill(disc(-8, -8, 31), "#8E7CCB") + fill(disc(-8, -8, 26), "#B9A8E8");
    const struct {
        const char* name;
        School school;
        Drawing drawing;
    } skills[] = {
        {"skill-0", fairy, fallingLeaf()},
        {"skill-1", fairy, risingPetal()},
        {"skill-2", fairy, pinwheel()},
        {"skill-3", fairy, firstStar()},
        {"skill-48", fairy, secretScroll()},
        {"skill-4", light, dawn()},
        {"skill-5", light, sunShield()},
        {"skill-6", light, knight(outfits[5], rays("#FFF3B0"))},
        {"skill-7", light, firstLight()},
        {"skill-8", light, fairyWings(goldWing, lit(disc(0, 2, 9), ember, fine) + twinkle(0, 2, 9))},
        {"skill-9", shadow, newMoons()},
        {"skill-10", shadow, veil()},
        {"skill-11", shadow, knight(outfits[4], moonBehind)},
        {"skill-12", shadow, darkGrace()},
        {"skill-13", shadow, fairyWings(nightWing, lit(sign::moon().scaled(0.7), "#FFC46A", fine))},
        {"skill-14", oneHand, raiseShield()},
        {"skill-15", oneHand, quickstep()},
        {"skill-16", oneHand, battleCry()},
        {"skill-17", oneHand, paperCut()},
        {"skill-18", oneHand, applause()},
        {"skill-19", twoHands, greatGuard()},
        {"skill-20", twoHands, tapDance()},
        {"skill-21", twoHands, splitSky()},
        {"skill-22", twoHands, hawkEye()},
        {"skill-23", twoHands,
         curtain("#8A1F3A", rays("#FFE9A8", 10) + lit(star(0, 12, 21, 9, 5), brightGold, smallPart))},
        {"special-shooter-1", shooter, arrows(1).moved(0, 4) + blindfold()},
        {"special-shooter-2", shooter, arrows(3).moved(0, 4) + blindfold()},
        {"special-shooter-3", shooter, dreamTarget()},
        {"special-summoner-1", summoner, shades(sign::mask(), -7, "#9FC8E8", 2)},
        {"special-summoner-2", summoner, shades(sign::crown(), -28, "#B9A0F0", 3)},
        {"special-summoner-3", summoner,
         curtain("#4A2E8A", rays("#E9DCFF", 10) + shades(sign::crown(), -28, "#E8A0C8", 1).moved(0, 6))},
        {"special-warrior-1", warrior, mallet(1)},
        {"special-warrior-2", warrior, mallet(2)},
        {"special-warrior-3", warrior, curtain("#B83A3A", mallet(2).scaled(0.8).moved(0, 6))},
        {"special-wizard-1", wizard, phoenix({"#FF8A3C", "#FFB84F", 1})},
        {"special-wizard-2", wizard, phoenix({"#FF6A3C", "#FFC84F", 2})},
        {"special-wizard-3", wizard, fill(disc(0, 0, 34), "#FF9A5C", 0.55) + phoenix({"#E8589A", "#FFD06A", 3})},
    };
    std::vector<Icon> icons;
    for (auto& skill : skills)
        icons.push_back({skill.name, tile(skill.school.top, skill.school.foot) + skill.drawing, 1});
    const Sort formations[] = {
        {"formation-bond", "#D9486A", sign::heart()},    {"formation-courage", "#E08A2E", sign::horn()},
        {"formation-dark", "#4A3A92", sign::moon()},     {"formation-patience", "#E888B0", sign::spiral()},
        {"formation-shield", "#3268B4", sign::shield()}, {"formation-thorn", "#4E8A52", sign::thorn()},
    };
    for (auto& formation : formations) icons.push_back({formation.name, banner(formation), 1});
    addIcons(album, icons);
}

}  // namespace art
