#include "sweets.h"

namespace art {

namespace {
Drawing weapon(int grade) {
    const Metal& m = metals[grade];
    const Light light{.shade = {6, 7}};
    switch (grade) {
        case 1:  // a rolling pin
            return lit(rectangle(-6, -150, 12, 190, 6), m.shaft, smallPart) +
                   lit(rectangle(-19, -128, 38, 112, 14), m.mount, {.shade = {10, 0}});
        case 2: {  // a fork
            Shape tines = smooth({{-26, -64, 1}, {-26, -14}, {-12, 10}, {0, 26, 1}, {12, 10}, {26, -14}, {26, -64, 1}});
            for (double x : {-13., 0., 13.}) tines = tines - rectangle(x - 4, -80, 8, 56, 4);
            return polearm(lit(tines, m.blade, smallPart), m, 150);
        }
        case 3: {  // a lollipop
            Drawing swirl = lit(disc(0, -18, 46), "#FFF3E4", light);
            for (int i = 0; i < 5; i++)
                swirl += fill(lock(0, 0, 0, -44, 24, 18, 0.7).turned(i * 72).moved(0, -18), i % 2 ? m.blade : m.mount);
            return polearm(swirl + fill(disc(-16, -36, 7), "#FFFFFF", 0.8), m, 150);
        }
        case 4: {  // a whisk
            Shape wires;
            for (double w : {12., 30., 46.})
                wires |= smooth({{0, 26, 1}, {-w, -24}, {-w * 0.7, -66}, {0, -80}, {w * 0.7, -66}, {w, -24}}) -
                         smooth({{0, 26, 1}, {-w, -24}, {-w * 0.7, -66}, {0, -80}, {w * 0.7, -66}, {w, -24}}).grown(-5);
            return polearm(lit(wires, m.blade, {.shade = {2, 2}}), m, 150);
        }
        default:  // a cake slice that cuts more than cakes
            return polearm(
                lit(smooth({{-14, 24, 1}, {-40, -20}, {-30, -78}, {0, -104, 1}, {30, -78}, {40, -20}, {14, 24, 1}}),
                    m.blade, light) +
                    fill(star(0, -30, 24, 11, 5), m.mount),
                m, 150);
    }
}

Drawing helmet(int grade) {
    const Metal& m = metals[grade];
    Drawing crest;
    switch (grade) {
        case 1:
            crest = fill(ribbon({{2, -62}, {10, -82}, {26, -88}}, 4), "#5E9A4E") +
                    lit(disc(0, -58, 15), "#E4537A", smallPart);
            break;
        case 2:
            crest = lit(smooth({{-26, -44}, {-22, -64}, {-8, -70}, {4, -94, 1}, {14, -68}, {28, -60}, {26, -44}}),
                        cream, middlePart);
            break;
        case 3:
            for (double side : {-1., 1.}) {
                Shape cane = ribbon({{side * 34, -30}, {side * 48, -74}, {side * 70, -86}, {side * 84, -66}}, 13);
                crest += lit(cane, cream, smallPart);
                for (int i = 0; i < 4; i++) crest += fill(cane & rectangle(-90, -90 + i * 16, 180, 7), "#E4537A");
            }
            break;
        case 4:
            crest = lit(smooth({{-24, -46}, {-28, -74}, {0, -86}, {28, -74}, {22, -46}}), "#F0486A", middlePart) +
                    lit(star(0, -84, 24, 9, 6), "#5E9A4E", smallPart);
            break;
        default:
            for (double x : {-34., 0., 34.})
                crest += lit(rectangle(x - 6, -92 + std::abs(x) / 3, 12, 48, 4), cream, smallPart) +
                         fill(lock(x, -90 + std::abs(x) / 3, x, -122 + std::abs(x) / 3, 16, 2), "#FFB23C") +
                         fill(lock(x, -92 + std::abs(x) / 3, x, -108 + std::abs(x) / 3, 8), "#FFF6D0");
    }
    return bowl(m, crest);
}
}  // namespace

const Army sweets{.page = "foes-sweet",
                  .uniforms = {{"#C98245", "#E4537A", "#FFF3E4", "#6E3A22"},
                               {"#7E4A38", "#63BFA0", "#FFF0DC", "#3E2028"},
                               {"#F0A9A6", "#A83F86", "#FFF8EE", "#7A2A4E"},
                               {"#A3B868", "#E8863A", "#FFFBE4", "#50602E"},
                               {"#F3DCAE", "#4B83D6", "#FFFFFF", "#8E5A3A"}},
                  .weapon = weapon,
                  .helmet = helmet};

Drawing sweetEye(double x, double y, double k) {
    return fill(oval(x, y, 9 * k, 11 * k), "#FFF3E4") + fill(oval(x - 2, y + 1, 5.4 * k, 8 * k), "#3A1A2E") +
           fill(disc(x - 4, y - 3, 2.2 * k), "#FFFFFF");
}

Drawing biscuitLimb(const Uniform& u, bool far) {
    return lit(smooth({{-16, -8}, {0, -17}, {16, -8}, {18, 30}, {20, 62}, {2, 76}, {-18, 62}, {-16, 28}}),
               far ? dark(u.hide, 0.2) : u.hide, {.shade = {7, 6}}) +
           fill(ribbon({{-15, 44}, {-6, 50}, {2, 44}, {10, 50}, {18, 44}}, 4.4), far ? dark(u.trim, 0.16) : u.trim);
}

Drawing biscuitFoot(const Uniform& u, bool far) {
    return lit(smooth({{-18, -10}, {18, -10}, {20, 50}, {22, 78}, {0, 83}, {-34, 82}, {-42, 68}, {-24, 50}}),
               far ? dark(u.hide, 0.2) : u.hide, {.shade = {8, 7}}) +
           fill(ribbon({{-20, 40}, {-10, 46}, {0, 40}, {10, 46}, {19, 40}}, 4.4), far ? dark(u.trim, 0.16) : u.trim);
}

Shape drips(double x0, double x1, double y, double thick, double length) {
    Shape icing = rectangle(x0, y, x1 - x0, thick, thick / 2);
    int i = 0;
    for (double x = x0 + 8; x < x1 - 6; x += 17, i++)
        icing |= rectangle(x - 7.5, y, 15, thick + length * std::array{0.35, 1., 0.5, 0.8}[i % 4], 7.5);
    return icing;
}

std::vector<Bone> sweetBones(const Point& head, const Point& brow) { return soldierBones({}, head, brow); }

}  // namespace art
