/*
 * Provides the parts that the town's buildings and rooms are put together from. Functions take a
 * shape or measurements and return a Drawing, or a Shape for the caller to surface. They keep no
 * state, and the irregular walls and roofs derive their pattern from their own size. Since y grows
 * downwards, heights above the ground are negative. Callers stack the results in painting order: a
 * wall has to come before its shingles, because these bring along the shadow that falls on it.
 */
#include "carpentry.h"

namespace art::town {

// The corner radius is half the width, which turns the top into a half circle. A height below that
// half would leave no room for it.
Shape arch(double x, double y, double wide, double high) {
    return rectangle(x - wide / 2, y - high, wide, high, {wide / 2, wide / 2, 0, 0});
}

// The light is down to 45% of its strength at 45% of the radius and gone at the rim, so the disc
// shows no edge.
Drawing glow(double x, double y, double radius, const Ink& ink, double opacity) {
    return fill(disc(x, y, radius), outwards({{0, ink, opacity}, {0.45, ink, opacity * 0.45}, {1, ink, 0}}));
}

// The height is a fifth of the half width, up to 16: a half width of 50 gives 10, and from 80
// onwards it stays at 16.
Drawing shadow(double halfWidth) {
    return fill(oval(halfWidth * 0.06, 2, halfWidth, std::min(16., halfWidth * 0.2)), "#6A2A3E", 0.34);
}

Drawing plaster(const Shape& wall, const Ink& ink) {
    return lit(wall, ink, {.shade = {std::min(34., wall.box().width() * 0.18), 0}, .rim = {3, 3}, .depth = 0.22});
}

Drawing masonry(const Shape& wall, const Ink& ink) {
    const Box box = wall.box();
    // The start value comes from the wall's size, so a wall keeps its stones between runs and two
    // walls of equal size look alike. An arch of 290 by 330 starts from 2361.
    Scatter scatter(unsigned(box.width() * 7 + box.height()) + 1);
    Shape pale, deep;
    int row = 0;
    // Stones of 41 by 20 on a grid of 46 by 25 leave joints of 5. Odd rows begin half a step, 23,
    // further left, as in a real bond. A pick below 0.22 makes a pale stone, one from there up to
    // 0.5 a deep one, and the rest keep the wall's colour.
    for (double y = box.y0 + 4; y < box.y1; y += 25, row++)
        for (double x = box.x0 - row % 2 * 23; x < box.x1; x += 46)
            if (const double pick = scatter(0, 1); pick < 0.5)
                (pick < 0.22 ? pale : deep) |= rectangle(x, y, 41, 20, 6);
    // The stones overrun the wall's box, so they are cut to its outline, drawn in by 4 to keep the
    // lit rim clear.
    const Shape face = wall.grown(-4);
    return plaster(wall, ink) + fill(pale & face, "#FFF0D0", 0.2) + fill(deep & face, "#2B1B52", 0.13);
}

Drawing boards(const Shape& wall, const Ink& ink, double wide) {
    const Box box = wall.box();
    Shape joints;
    // Joints stop 4 short of the right side, which avoids a sliver of a board there. A wall 72
    // wide with boards of 34 gets one joint, at 34, and none at 68.
    for (double x = box.x0 + wide; x < box.x1 - 4; x += wide) joints |= rectangle(x - 1.3, box.y0, 2.6, box.height());
    return lit(wall, ink, middlePart) + fill(joints & wall, dark(ink, 0.6), 0.4);
}

Drawing shingles(const Shape& roof, const Ink& ink) {
    const Box box = roof.box();
    Scatter scatter(unsigned(box.width()) + 3);
    Shape seams, pale;
    int row = 0;
    for (double y = box.y1 - 30; y > box.y0; y -= 25, row++) {
        Shape course;
        for (double x = box.x0 - row % 2 * 17; x < box.x1; x += 34) {
            // Half a unit wider than the step of 34, so neighbours merge without a hairline
            // between them.
            const Shape tile = rectangle(x, y - 22, 34.5, 22, {0, 0, 15, 15});
            course |= tile;
            if (scatter(0, 1) < 0.16) pale |= tile;
        }
        // The part that sticks out when the course drops by 4 is the line beneath its round tile
        // ends. It has to be taken course by course: the next one down begins 3 below, and would
        // swallow nearly all of it if the roof were merged first.
        seams |= course.moved(0, 4) - course;
    }
    const Shape face = roof.grown(-3);
    return fill(roof.moved(0, 16) & rectangle(box.x0 + 26, box.y1 - 20, box.width() - 52, 60), "#3A1A4A", 0.26) +
           lit(roof, ink, {.shade = {std::min(30., box.width() * 0.13), 9}, .rim = {3, 3.6}}) +
           fill(seams & face, dark(ink, 0.7), 0.3) + fill(pale & face, "#FFE0B0", 0.2);
}

Shape roofShape(double x, double eaves, double wide, double high, double ridge) {
    // The waist lies inside the straight line from eaves to ridge, which makes the sides hollow.
    // For a width of 504 and a ridge of 330 it is about 205, where a straight side would be at 217
    // at that height.
    const double w = wide / 2, r = ridge / 2, waist = r + (w - r) * 0.46;
    std::vector<Point> line{{-w, 0, true}, {-waist, -high * 0.4}, {-r, -high, true}};
    // Without a ridge both upper points would fall on the same spot, so a spire keeps just one.
    if (ridge > 0) line.push_back({r, -high, true});
    line.insert(line.end(), {{waist, -high * 0.4}, {w, 0, true}});
    return smooth(line).grown(4).moved(x, eaves);
}

Drawing beam(const Point& from, const Point& to, double width, const Ink& ink) {
    return lit(ribbon({from, to}, width), ink, thinPart);
}

Drawing window(const Shape& opening, const Ink& frame, const Ink& glass) {
    const Box box = opening.box();
    const double x = (box.x0 + box.x1) / 2, y = (box.y0 + box.y1) / 2;
    const Shape bars = rectangle(x - 2, box.y0, 4, box.height()) | rectangle(box.x0, y - 2, box.width(), 4);
    // The opening minus a copy moved right and down leaves a strip along the top and left, the
    // shadow of the frame on the glass.
    return lit(opening.grown(6), frame, thinPart) + fill(opening, downwards(bright(glass, 0.55), glass)) +
           fill(opening - opening.moved(4, 6), dark(glass, 0.3), 0.6) + fill(bars & opening, frame);
}

Drawing door(double x, double wide, double high, const Ink& ink, const Ink& frame) {
    const Shape leaf = arch(x, 0, wide, high);
    const Shape hinges = rectangle(x - wide / 2, -high * 0.66, wide * 0.4, 6, 3) |
                         rectangle(x - wide / 2, -high * 0.24, wide * 0.4, 6, 3);
    return lit(arch(x, 0, wide + 22, high + 11), frame, smallPart) + boards(leaf, ink, wide / 4) +
           fill(leaf - leaf.moved(6, 9), doorway, 0.4) + fill(hinges & leaf, iron) +
           lit(hoop(x + wide * 0.26, -high * 0.42, 8, 4.4), gold, {.shade = none}) +
           lit(rectangle(x - wide / 2 - 20, -7, wide + 40, 13, 4), frame, smallPart);
}

Drawing awning(double x, double y, double wide, double high, const Ink& ink, int stripes) {
    Drawing cloth;
    Shape all;
    const double w = wide / stripes;
    for (int i = 0; i < stripes; i++) {
        const double left = -wide / 2 + i * w;
        const Shape slope = polygon({{left * 0.88, 0}, {(left + w) * 0.88, 0}, {left + w, high}, {left, high}}),
                    hem = rectangle(left, high - 0.5, w, w * 0.6, {0, 0, w / 2, w / 2});
        const Ink stripe = i % 2 ? cream : ink;
        cloth += fill(slope.grown(0.4), stripe) + fill(hem, dark(stripe, 0.16));
        all |= slope | hem;
    }
    return (fill(all.moved(0, 14) & rectangle(-wide / 2 + 14, 0, wide - 28, high * 4), "#3A1A4A", 0.26) + cloth +
            beam({-wide * 0.45, 0}, {wide * 0.45, 0}, 9, gold))
        .moved(x, y);
}

Drawing emblem(const Shape& mark, const Ink& ink, double radius) {
    // Marks are scaled as if drawn for a radius of 27, so a radius of 54 doubles them.
    const Shape sign = mark.scaled(radius / 27);
    return fill(disc(4, 6, radius), "#2B1B52", 0.3) + lit(disc(0, 0, radius), gold, smallPart) +
           fill(disc(0, 0, radius * 0.85), downwards(dark(ink, 0.25), ink)) +
           fill(sign.moved(1.5, 2.5), dark(ink, 0.6)) + fill(sign, cream);
}

Drawing flag(const Ink& ink, double high) {
    return lit(smooth({{0, 4, 1}, {26, 0}, {62, 12, 1}, {44, 20, 1}, {58, 34, 1}, {26, 30}, {0, 34, 1}})
                   .moved(0, -high),
               ink, smallPart) +
           beam({0, 0}, {0, -high}, 5) + lit(disc(0, -high - 3, 6), gold, thinPart);
}

Drawing bunting(const Point& from, const Point& to, double sag, int count) {
    const Ink inks[] = {ember, brightGold, "#3F8FC0", cream, "#5FB07A"};
    // The factor 4t(1 - t) is 0 at both ends and 1 in the middle, so the line hangs by exactly sag
    // there. A pennant takes the span from 14% to 86% of its share. Its length follows b.x - a.x,
    // so the line must run from left to right, or the pennants would point upwards.
    auto at = [&](double t) {
        return Point{std::lerp(from.x, to.x, t), std::lerp(from.y, to.y, t) + sag * 4 * t * (1 - t)};
    };
    Drawing all = fill(ribbon({at(0), at(0.25), at(0.5), at(0.75), at(1)}, 2.6), timber);
    for (int i = 0; i < count; i++) {
        const Point a = at((i + 0.14) / count), b = at((i + 0.86) / count);
        all += lit(polygon({a, b, {(a.x + b.x) / 2, (a.y + b.y) / 2 + (b.x - a.x) * 1.15}}), inks[i % 5], thinPart);
    }
    return all;
}

Drawing lantern(const Ink& glass) {
    return glow(0, 0, 58, glass) + lit(polygon({{-15, -17}, {15, -17}, {11, 17}, {-11, 17}}), iron, {.shade = none}) +
           fill(polygon({{-11, -14}, {11, -14}, {8, 13}, {-8, 13}}), glass) + fill(oval(0, 1, 4.4, 8), "#FFFDF0") +
           lit(polygon({{-20, -15}, {0, -31}, {20, -15}}) | hoop(0, -33, 5.6, 2.6), iron, thinPart);
}

Drawing smoke(const std::vector<Ink>& puffs) {
    Drawing all;
    for (size_t i = 0; i < puffs.size(); i++) {
        const Shape puff = disc(0, 0, 14) | disc(-12, 5, 10) | disc(13, 4, 11);
        // Puffs grow by 0.2 and rise by 23 a step, while the drift speeds up: 0, 7, 20, 39. The
        // factor 23 must stay a double, as i is unsigned and a whole-number product would wrap
        // around below zero.
        all += lit(puff.scaled(0.8 + i * 0.2).moved(i * i * 3. + i * 4, -16 - i * 23.), puffs[i],
                   {.shade = {3, 5}, .depth = 0.14});
    }
    return all;
}

}  // namespace art::town
