#include "signs.h"

namespace art::sign {

namespace {
Shape blade(double half, double top, double guard) {
    return polygon({{-half, 6}, {-half, top + 6}, {0, top}, {half, top + 6}, {half, 6}}) |
           rectangle(-guard, 5, guard * 2, 4, 1.6) | rectangle(-2, 8, 4, 9, 1.6);
}
/// The same piece all around the middle.
Shape around(const Shape& piece, int count, double turn = 0) {
    Shape all;
    for (int i = 0; i < count; i++) all |= piece.turned(turn + i * 360. / count);
    return all;
}
}  // namespace

Shape sword() { return blade(3.2, -19, 8).turned(40); }
Shape brokenSword() {
    Shape gap = polygon({{-12, -8}, {-3, -5}, {2, -9}, {12, -4}, {12, -1}, {2, -5}, {-3, -1}, {-12, -4}});
    return (blade(4.2, -20, 9) - gap).turned(30);
}
Shape swords() { return blade(2.8, -20, 7).turned(42) | blade(2.8, -20, 7).turned(-42); }
Shape shield() { return smooth({{-13, -13, 1}, {0, -17}, {13, -13, 1}, {12, 2}, {0, 18, 1}, {-12, 2}}); }
Shape brokenShield() { return shield() - ribbon({{3, -20}, {-3, -9, 1}, {4, -1, 1}, {-3, 8, 1}, {2, 20}}, 3); }
Shape heart() {
    return smooth({{0, 17, 1}, {-17, 1}, {-16, -12}, {-7, -15}, {0, -8, 1}, {7, -15}, {16, -12}, {17, 1}});
}
Shape bolt() { return polygon({{5, -19}, {-11, 4}, {-2, 4}, {-5, 18}, {12, -5}, {3, -5}}); }
Shape up() { return polygon({{0, -17}, {15, 0}, {6.5, 0}, {6.5, 16}, {-6.5, 16}, {-6.5, 0}, {-15, 0}}); }
Shape down() { return up().scaled(1, -1); }
Shape star() { return art::star(0, 1, 18, 8, 5); }
Shape flower() { return around(oval(0, -10.5, 6.4, 7.4), 5) - disc(0, 0, 4.2); }
Shape leaf() {
    return (lock(0, 16, 0, -18, 19, 0, 0.5) - ribbon({{0, 18}, {0, -8}}, 2) - ribbon({{0, 4}, {6, -2}}, 1.6) -
            ribbon({{0, 8}, {-6, 2}}, 1.6))
        .turned(34);
}
Shape wing() { return lock(-10, 12, 15, -14, 12, 7) | lock(-11, 13, 18, -1, 9, 4) | lock(-11, 14, 15, 10, 7, 2); }
Shape feather() {
    return (lock(-2, 8, 2, -19, 15, 2, 0.45) | ribbon({{-1, -6}, {-3, 18}}, 2.4)).turned(35) -
           ribbon({{-3, 0}, {4, -7}}, 1.4);
}
Shape wheel() { return hoop(0, 0, 17, 12.5) | around(rectangle(-1.7, -14, 3.4, 14), 6) | disc(0, 0, 4.4); }
Shape gem() {
    return polygon({{-10, -13}, {10, -13}, {18, -3}, {0, 17}, {-18, -3}}) - ribbon({{-17, -3}, {17, -3}}, 1.8) -
           ribbon({{-6, -3}, {0, 14}}, 1.4) - ribbon({{6, -3}, {0, 14}}, 1.4);
}
Shape ring() { return hoop(0, 5, 12.5, 8) | polygon({{-7, -10}, {-4, -16}, {4, -16}, {7, -10}, {0, -3}}); }
Shape flame() {
    return smooth({{2, -19, 1}, {6, -8}, {14, 2}, {11, 14}, {0, 18}, {-11, 14}, {-14, 2}, {-7, -4}, {-5, -10}}) -
           smooth({{0, 2, 1}, {5, 9}, {0, 14}, {-5, 9}});
}
Shape drop() {
    return smooth({{0, -18, 1}, {10, -2}, {11, 9}, {0, 17}, {-11, 9}, {-10, -2}}) - lock(-6, 9, -4, -3, 3, -2);
}
Shape snow() {
    return around(rectangle(-1.7, -18, 3.4, 18, 1.5) | ribbon({{-5.5, -15}, {0, -9, 1}, {5.5, -15}}, 2.8), 6);
}
Shape eye() { return smooth({{-19, 0, 1}, {-9, -10}, {9, -10}, {19, 0, 1}, {9, 10}, {-9, 10}}) - hoop(0, 0, 8.4, 5); }
Shape shutEye() {
    return ribbon({{-17, -3}, {-8, 5}, {8, 5}, {17, -3}}, 4) | ribbon({{-11, 3}, {-14, 11}}, 3) |
           ribbon({{0, 6}, {0, 14}}, 3) | ribbon({{11, 3}, {14, 11}}, 3);
}
Shape target() { return hoop(0, 0, 13, 9.4) | disc(0, 0, 4) | around(rectangle(-1.8, -19, 3.6, 9, 1.4), 4); }
Shape moon() { return disc(0, 0, 17) - disc(8, -4, 14); }
Shape sun() { return disc(0, 0, 8.6) | around(polygon({{-4, -11}, {0, -19}, {4, -11}}), 8); }
Shape skull() {
    return smooth({{0, -17}, {15, -8}, {14, 4}, {8, 8}, {8, 16, 1}, {-8, 16, 1}, {-8, 8}, {-14, 4}, {-15, -8}}) -
           disc(-6, -2, 4) - disc(6, -2, 4) - polygon({{0, 4}, {2.4, 8}, {-2.4, 8}});
}
Shape ghost() {
    return smooth({{-13, 16, 1}, {-13, -6}, {0, -18}, {13, -6}, {13, 16, 1}, {7, 11}, {0, 16}, {-7, 11}}) -
           oval(-5, -4, 2.8, 4) - oval(5, -4, 2.8, 4);
}
Shape horns() { return disc(0, 5, 11) | lock(-7, 2, -17, -17, 11, -5) | lock(7, 2, 17, -17, 11, 5); }
Shape crown() {
    return polygon({{-17, -9}, {-9, -1}, {0, -15}, {9, -1}, {17, -9}, {14, 9}, {-14, 9}}) |
           rectangle(-14, 11, 28, 4, 1.5);
}
Shape anvil() {
    return smooth(
        {{-19, -7, 1}, {-9, -10}, {14, -10, 1}, {14, -3}, {6, 1}, {5, 7}, {12, 13, 1}, {-12, 13, 1}, {-5, 7}, {-6, 1}});
}
Shape boot() {
    return smooth({{-9, -17, 1}, {5, -17, 1}, {5, 0}, {15, 6}, {17, 15, 1}, {-10, 15, 1}, {-9, 2}}) -
           rectangle(-12, -11, 20, 2.4);
}
Shape footprints() {
    Shape foot = oval(0, 0, 5.4, 8) | oval(0, 11.5, 4, 3.6);
    return foot.turned(12).moved(-8, 0) | foot.turned(12).moved(8, -8);
}
Shape hourglass() {
    return rectangle(-12, -18, 24, 5, 2) | rectangle(-12, 13, 24, 5, 2) |
           (smooth({{-9, -12, 1},
                    {9, -12, 1},
                    {7, -5},
                    {1.8, 0},
                    {7, 5},
                    {9, 12, 1},
                    {-9, 12, 1},
                    {-7, 5},
                    {-1.8, 0},
                    {-7, -5}}) -
            oval(0, 5.5, 3, 3));
}
Shape flask() {
    return rectangle(-5.6, -18, 11.2, 4.4, 1.6) |
           ((rectangle(-3.6, -15, 7.2, 12) | disc(0, 5, 12.4)) - smooth({{-8, 2}, {0, -1}, {8, 2}, {0, 4}}));
}
Shape coins() { return (disc(0, 0, 18) - hoop(0, 0, 15, 13)) - sparkle(0, 0, 11, 0.24); }
Shape cards() {
    Shape card = rectangle(-7.5, -13, 15, 25, 2.6);
    Shape near = card.turned(12).moved(5, 2);
    return (card.turned(-14).moved(-6, 0) - near.grown(2)) | (near - disc(5, 1, 3.6));
}
Shape book() {
    return smooth({{0, -9, 1},
                   {-9, -13},
                   {-18, -11, 1},
                   {-18, 10, 1},
                   {-9, 8},
                   {0, 13, 1},
                   {9, 8},
                   {18, 10, 1},
                   {18, -11, 1},
                   {9, -13}}) -
           rectangle(-1.1, -8, 2.2, 20);
}
Shape scroll() {
    return (rectangle(-10, -14, 20, 28) | rectangle(-14, -18, 28, 6, 3) | rectangle(-14, 12, 28, 6, 3)) -
           rectangle(-6, -7, 12, 2.6) - rectangle(-6, -1, 12, 2.6) - rectangle(-6, 5, 8, 2.6);
}
Shape house() {
    return (polygon({{-18, 0}, {0, -17}, {18, 0}}) | rectangle(-12, -1, 24, 16)) - rectangle(-3.6, 4, 7.2, 11);
}
Shape drum() {
    return (oval(0, -7, 15, 6) | smooth({{-15, -6, 1}, {15, -6, 1}, {12, 13}, {0, 16}, {-12, 13}})) -
           ribbon({{-14, -3}, {-5, 0}, {5, 0}, {14, -3}}, 2) - ribbon({{-9, 0}, {-4, 14}}, 1.6) -
           ribbon({{9, 0}, {4, 14}}, 1.6);
}
Shape horn() {
    return smooth({{-18, -4, 1}, {-2, -6}, {13, -17, 1}, {16, 0}, {13, 16, 1}, {-2, 6}, {-18, 4, 1}}) |
           rectangle(-9, 4, 5, 11, 2);
}
Shape note() {
    return oval(-8, 11, 6.4, 5) | oval(9, 7, 6.4, 5) | rectangle(-5, -13, 3.6, 25) | rectangle(11.6, -17, 3.6, 25) |
           polygon({{-5, -13}, {15.2, -18}, {15.2, -11}, {-5, -6}});
}
Shape maze() {
    return (edge(rectangle(-17, -17, 34, 34, 4), 3.4) - rectangle(-4, 12, 8, 8)) |
           ribbon({{-8, 15}, {-8, -8, 1}, {8, -8}}, 3.2) | ribbon({{8, 0}, {8, 8, 1}, {0, 8, 1}, {0, 0}}, 3.2);
}
Shape dice() {
    return rectangle(-14, -14, 28, 28, 6).turned(14) - disc(0, 0, 3) - disc(-5, -9, 3) - disc(5, 9, 3) -
           disc(-9, 5, 3) - disc(9, -5, 3);
}
Shape sevens() { return polygon({{-11, -16}, {12, -16}, {12, -9}, {1, 17}, {-8, 17}, {2, -8}, {-11, -8}}); }
Shape spiral() {
    std::vector<Point> line;
    for (int i = 0; i <= 22; i++) line.push_back({std::cos(i * 0.62) * i * 0.75, std::sin(i * 0.62) * i * 0.75});
    return ribbon(line, 3.8);
}
Shape sleep() {
    Shape z = polygon({{-6, -7}, {6, -7}, {6, -4}, {-1, 4}, {6, 4}, {6, 7}, {-6, 7}, {-6, 4}, {1, -4}, {-6, -4}});
    return z.scaled(1.35).moved(-7, 7) | z.scaled(0.95).moved(9, -9);
}
Shape chain() {
    Shape link = edge(rectangle(-11, -6.4, 22, 12.8, 6.4), 3.6);
    return link.turned(-45).moved(-6.5, 6.5) | link.turned(-45).moved(6.5, -6.5);
}
Shape hand() {
    Shape fingers;
    for (int i = 0; i < 4; i++) fingers |= rectangle(-8.4 + i * 5, -17 + std::abs(i - 1.4) * 2.4, 4, 20, 2);
    return fingers | rectangle(-8.4, -2, 19, 18, 6) | lock(-4, 9, -16, -4, 7, 2, 0.3);
}
Shape fist() {
    return (rectangle(-13, -12, 26, 20, 6) | rectangle(-9, 6, 19, 11, 2)) - rectangle(-6.6, -13, 1.8, 10) -
           rectangle(-0.2, -13, 1.8, 10) - rectangle(6.2, -13, 1.8, 10) - ribbon({{-13, 0}, {1, 0}}, 2);
}
Shape claw() {
    return lock(-15, -10, -5, 17, 7, 4, 0.4) | lock(-4, -16, 3, 14, 7, 4, 0.4) | lock(7, -16, 12, 9, 7, 4, 0.4);
}
Shape thorn() {
    return ribbon({{-6, 19}, {2, 7}, {-3, -6}, {4, -19}}, 5) | polygon({{1, 12}, {18, 0}, {2, 3}}) |
           polygon({{0, 4}, {-18, -7}, {-2, -5}}) | polygon({{-2, -4}, {14, -15}, {0, -11}}) |
           polygon({{-4, 18}, {-18, 10}, {-1, 11}});
}
Shape bow() {
    return (ribbon({{-9, -17}, {6, -10}, {10, 0}, {6, 10}, {-9, 17}}, 4) | ribbon({{-9, -17}, {-9, 17}}, 1.6) |
            ribbon({{-15, 0}, {16, 0}}, 2.4) | polygon({{19, 0}, {11, -5}, {11, 5}}))
        .turned(-35);
}
Shape mask() {
    return smooth({{-19, -9}, {-8, -11}, {0, -7}, {8, -11}, {19, -9}, {17, 4}, {8, 10}, {0, 4}, {-8, 10}, {-17, 4}}) -
           oval(-8, -1, 4.4, 3) - oval(8, -1, 4.4, 3);
}
Shape cup() {
    return smooth({{-11, -16, 1}, {11, -16, 1}, {9, -2}, {0, 5}, {-9, -2}}) | hoop(-11, -9, 6, 3.4) |
           hoop(11, -9, 6, 3.4) | rectangle(-2, 3, 4, 9) | rectangle(-9, 11, 18, 5, 2);
}
Shape plus() { return rectangle(-5, -16, 10, 32, 2.4) | rectangle(-16, -5, 32, 10, 2.4); }
Shape people() {
    Shape one = disc(0, -6, 5.6) | smooth({{-9, 14, 1}, {-6, 2}, {6, 2}, {9, 14, 1}});
    Shape near = one.moved(0, 2);
    return near | ((one.scaled(0.8).moved(-11, -3) | one.scaled(0.8).moved(11, -3)) - near.grown(1.8));
}
Shape speech() {
    return (rectangle(-18, -15, 36, 23, 8) | polygon({{-9, 5}, {1, 6}, {-10, 17}})) -
           rectangle(-1.8, -11, 3.6, 9, 1.4) - disc(0, 2.4, 2);
}
Shape mute() {
    Shape bar = ribbon({{-15, -16}, {15, 15}}, 3.6);
    return ((rectangle(-17, -13, 34, 21, 8) | polygon({{-9, 5}, {1, 6}, {-10, 17}})) - bar.grown(2.4)) | bar;
}
Shape arrows() {
    Shape one =
        polygon({{-2, -12}, {-2, -6}, {-18, -6}, {-18, -10}, {-18, -2}, {4, -2}, {4, 0}, {12, -8}, {4, -16}, {4, -12}});
    return one | one.turned(180);
}
Shape burst() { return art::star(0, 0, 19, 9, 9) - disc(0, 0, 4); }
Shape crack() {
    return disc(0, 0, 17) - ribbon({{0, -19}, {-3, -8, 1}, {4, -2, 1}, {-2, 6, 1}, {2, 19}}, 3) -
           ribbon({{4, -2}, {12, 4, 1}, {18, 3}}, 2.4) - ribbon({{-3, -8}, {-11, -3, 1}, {-18, -5}}, 2.4);
}
Shape stones() {
    return polygon({{-18, 14}, {-15, 3}, {-7, 1}, {-1, 7}, {-1, 14}}) |
           polygon({{1, 14}, {2, 2}, {11, 0}, {18, 9}, {17, 14}}) |
           polygon({{-8, -2}, {-5, -13}, {5, -14}, {9, -5}, {4, -1}, {-3, -1}});
}
Shape apple() {
    return smooth({{0, -8, 1},
                   {9, -11},
                   {16, -2},
                   {12, 12},
                   {4, 16},
                   {0, 14},
                   {-4, 16},
                   {-12, 12},
                   {-16, -2},
                   {-9, -11}}) |
           lock(0, -9, 8, -18, 6, -2);
}
Shape kiss() {
    return smooth({{-18, -2, 1}, {-7, -9}, {0, -6, 1}, {7, -9}, {18, -2, 1}, {8, 9}, {0, 11}, {-8, 9}}) -
           ribbon({{-13, -1}, {-4, 0}, {4, 0}, {13, -1}}, 2);
}

}  // namespace art::sign
