#include "tiers.h"

namespace art {

Ink gemInk(int tier) {
    static const Ink inks[] = {"#FF6F8E", "#C98F5A", "#4FB06A", "#3FA0F0", "#A067EE", "#F0413E"};
    return inks[tier];
}

Drawing jewel(int tier) {
    const Ink gem = gemInk(tier), metal = outfits[tier].metal;
    const Light small{.shade = {2.4, 3}, .rim = {1.4, 1.7}};
    auto cut = [&](const Shape& stone, const Shape& light) { return lit(stone, gem, small) + fill(stone & light, bright(gem, 0.62)); };
    switch (tier) {
        case 1:  // a button
            return lit(disc(0, 0, 13), gem, small) + fill(hoop(0, 0, 9, 7.6), dark(gem, 0.3)) +
                   fill(disc(-2.6, -2.6, 1.7) | disc(2.6, -2.6, 1.7) | disc(-2.6, 2.6, 1.7) | disc(2.6, 2.6, 1.7), dark(gem, 0.6));
        case 2:  // a bead in brass
            return lit(disc(0, 0, 14), metal, small) + cut(disc(0, 0, 10), oval(-3.4, -4, 3.6, 2.8));
        case 3:
            return lit(polygon({{0, -17}, {14, 0}, {0, 17}, {-14, 0}}), metal, small) +
                   cut(polygon({{0, -12.4}, {10, 0}, {0, 12.4}, {-10, 0}}), polygon({{0, -14}, {-11, 0}, {0, 0}}));
        case 4: {
            Shape leaves;
            for (int i = 0; i < 4; i++) leaves |= lock(0, -6, 0, -20, 11, 0, 0.4).turned(45 + i * 90);
            return lit(leaves, outfits[4].plate, small) + cut(star(0, 0, 13, 10.6, 4, 0), polygon({{0, 0}, {-14, 0}, {0, -14}}));
        }
        default:
            return lit(star(0, 0, 21, 12.6, 12), brightGold, small) + cut(star(0, 0, 11.4, 9.8, 4), polygon({{0, 0}, {-12, 0}, {0, -12}})) +
                   fill(sparkle(4, -4, 5, 0.24), "#FFFFFF");
    }
}

Drawing glory(int tier) {
    if (tier < 5) return {};
    return fill(disc(0, 0, 47), outwards({{0, "#FFE9A8", 0.8}, {0.6, "#FFC95A", 0.4}, {1, "#FFB53A", 0}})) +
           fill(star(0, 0, 47, 27, 14, 5), outwards({{0.3, "#FFF0B8", 0.85}, {1, "#FFD368", 0.3}}));
}

namespace {
Drawing ring(int tier) {
    const Outfit& o = outfits[tier];
    Shape band = hoop(0, 14, 29, tier == 1 ? 22 : 19);
    Drawing ring = lit(band, o.metal, {.shade = {4, 5}});
    if (tier == 1) {  // twisted string
        for (int i = 0; i < 14; i++)
            ring += fill(ribbon({{0, -9}, {3, -15}}, 2).turned(i * 360. / 14).moved(0, 14) & band, dark(o.metal, 0.35));
    }
    if (tier > 2) ring += fill(hoop(0, 14, 25.5, 23), bright(o.metal, 0.6));
    if (tier > 3)
        ring += lit(lock(-7, -12, -27, 0, 12, 5, 0.4) | lock(7, -12, 27, 0, 12, -5, 0.4), o.plate, {.shade = {2, 3}});
    return ring + jewel(tier).scaled(1.2 + tier * 0.05).moved(0, -20);
}

Drawing earring(int tier) {
    const Outfit& o = outfits[tier];
    Drawing drops;
    for (int i = 0; i < tier - 2; i++) {
        double x = (i - (tier - 3) / 2.) * 15;
        drops += fill(ribbon({{x * 0.5, 18}, {x, 30}}, 2.4), o.metal) +
                 lit(smooth({{x, 25, 1}, {x + 5.4, 37}, {x, 43}, {x - 5.4, 37}}), gemInk(tier), {.shade = {2, 2}, .rim = {1.4, 1.6}});
    }
    const double low = tier < 3 ? 20 : 8;
    return fill(ribbon({{-5, -26}, {-11, -38}, {0, -45}, {10, -37}, {3, -25}, {0, -16}}, 4.6), o.metal) +
           lit(disc(0, -17, 6), o.plate, {.shade = {2, 2}}) + fill(ribbon({{0, -14}, {0, low}}, 3.4), o.metal) + drops +
           jewel(tier).scaled(1.5).moved(0, low - 2);
}

Drawing necklace(int tier) {
    const Outfit& o = outfits[tier];
    std::vector<Point> curve{{-34, -38}, {-31, -10}, {-18, 8}, {0, 14}, {18, 8}, {31, -10}, {34, -38}};
    Drawing necklace = fill(ribbon(curve, tier == 1 ? 3.4 : 5.4), o.metal);
    if (tier > 3) necklace += fill(ribbon({{-34, -38}, {-20, -12}, {0, -4}, {20, -12}, {34, -38}}, 3.4), bright(o.metal, 0.4));
    for (int i = 0; i < tier; i++) {
        const Point at[] = {{31, -14}, {22, 3}, {33, -28}, {13, 11}, {27, -5}};
        for (double side : {-1, 1}) necklace += lit(disc(at[i].x * side, at[i].y, 4.6), o.plate, {.shade = {2, 2}, .rim = {1.2, 1.4}});
    }
    return necklace + jewel(tier).scaled(1.3).moved(0, 20);
}

Drawing bracelet(int tier) {
    const Outfit& o = outfits[tier];
    Shape band = oval(0, -2, 40, 29) - oval(0, -7 + tier, 31, 21 - tier);
    Drawing bracelet = lit(band, o.metal, {.shade = {4, 6}});
    if (tier > 1) bracelet += fill((oval(0, -2, 36, 25) - oval(0, -3, 34, 23)) & rectangle(-50, 2, 100, 60), bright(o.metal, 0.6));
    for (double side : {-1, 1}) {
        if (tier > 2) bracelet += lit(disc(side * 24, 17, 5.6), o.plate, {.shade = {2, 3}});
        if (tier > 3) bracelet += lit(disc(side * 34, 7, 4.6), gemInk(tier), {.shade = {2, 2}});
    }
    return bracelet + jewel(tier).scaled(1.15).moved(0, 23);
}

Drawing wing(int tier) {
    const Outfit& o = outfits[tier];
    const Ink vein = bright(o.metal, 0.7);
    const Light light{.shade = {4, 6}, .depth = 0.2};
    Drawing wings;
    auto pair = [&](const Shape& right, const Ink& ink, const Shape& mark) {
        wings += lit(right.scaled(-1, 1), ink, light) + lit(right, ink, light) + fill(mark.scaled(-1, 1) | mark, vein);
    };
    const Ink ink = tier == 1 ? o.plate : tier == 5 ? Ink("#FFE9A8") : o.metal;
    switch (tier) {
        case 1:
            pair(smooth({{3, 14, 1}, {6, -20}, {24, -38}, {40, -28}, {36, -4}}), ink, ribbon({{8, 4}, {29, -24}}, 2.4) | ribbon({{13, 4}, {33, -12}}, 2));
            break;
        case 2:
            pair(lock(3, 10, 24, 38, 20, 4, 0.6), dark(ink, 0.12), ribbon({{6, 14}, {20, 32}}, 2));
            pair(lock(3, 8, 42, -30, 32, -4, 0.62), ink, ribbon({{8, 3}, {34, -23}}, 2.4));
            break;
        case 3:
            pair(lock(3, 10, 34, 32, 18, 4, 0.6), dark(ink, 0.14), ribbon({{6, 13}, {28, 27}}, 2));
            pair(lock(3, 4, 46, -8, 18, -2, 0.6), ink, ribbon({{6, 3}, {38, -6}}, 2));
            pair(lock(3, 0, 34, -42, 22, -4, 0.6), ink, ribbon({{6, -4}, {30, -34}}, 2.2));
            break;
        default:
            pair(smooth({{3, 6, 1}, {26, 8}, {34, 22}, {26, 42, 1}, {14, 30}}), dark(ink, 0.16), disc(23, 22, 4.4));
            pair(smooth({{3, 4, 1}, {12, -26}, {44, -44, 1}, {46, -18}, {32, 6}}), ink, disc(31, -20, 6) | disc(18, -6, 3));
            if (tier == 5) pair(lock(2, -10, 12, -44, 9, -7, 0.2), ember, disc(12, -42, 3));
    }
    return glory(tier) + wings + lit(rectangle(-4.4, -14, 8.8, 36, 4.4), o.boot, {.shade = {2, 3}}) + jewel(tier).scaled(0.72).moved(0, -8);
}

Drawing dress(int tier) {
    const Outfit& o = outfits[tier];
    const Ink cloth = tier == 1 ? o.plate : bright(o.cloth, 0.16);
    const std::vector<Point> bodice{{-12, -10}, {-13, -40, 1}, {0, -31}, {13, -40, 1}, {12, -10}};
    auto skirt = [&](double wide, double low, int petals) {
        Shape all = polygon({{-9, -14}, {9, -14}, {wide * 0.9, low - 8}, {-wide * 0.9, low - 8}});
        for (int i = 0; i < petals; i++) {
            double at = (i + 0.5) / petals * 2 - 1;
            all |= lock(at * wide * 0.3, -8, at * wide, low - at * at * 6, wide * 2.3 / petals, 0, 0.78);
        }
        return all;
    };
    Drawing dress;
    if (tier > 3) dress += lit(lock(-8, -28, -34, -40, 17, 5) | lock(8, -28, 34, -40, 17, -5), o.plate, smallPart);
    else if (tier > 1) dress += lit(oval(-16, -29, 9, 7) | oval(16, -29, 9, 7), o.plate, smallPart);
    const Shape hem = tier == 1 ? smooth({{-10, -14, 1}, {10, -14, 1}, {32, 34, 1}, {0, 39}, {-32, 34, 1}}) : skirt(37, 40, 3 + tier);
    dress += lit(hem, cloth, {.shade = {7, 6}});
    if (tier == 1) dress += fill(hem & polygon({{-14, 20}, {0, 16}, {2, 30}, {-10, 34}}), dark(cloth, 0.25));
    if (tier > 2) dress += lit(skirt(25, 20, 4), o.plate, smallPart);
    return glory(tier) + dress + lit(smooth(bodice), cloth, smallPart) + lit(rectangle(-13, -16, 26, 8, 3), o.metal, {.shade = {0, 2}}) +
           jewel(tier).scaled(0.7).moved(0, -13);
}

/// The light that a fairy wears behind her head.
Drawing halo(int tier) {
    const Outfit& o = outfits[tier];
    const Ink glow = tier == 1 ? o.plate : bright(o.metal, 0.3);
    Drawing halo = fill(disc(0, 0, 46), outwards({{0.3, glow, 0.1}, {0.62, glow, 0.5}, {1, glow, 0}}));
    const int rays = tier == 1 ? 0 : 2 + tier * 2;
    Shape spikes;
    for (int i = 0; i < rays; i++)
        spikes |= (i % 2 && tier > 2 ? disc(0, -36, 4) : lock(0, -24, 0, -45, 10 + tier * 0.5, 0, 0.3)).turned(i * 360. / rays);
    if (rays) halo += lit(spikes, tier == 5 ? Ink(ember) : o.metal, {.shade = {2, 3}});
    halo += lit(hoop(0, 0, 31, tier == 1 ? 26 : 23), tier == 5 ? Ink(brightGold) : o.metal, {.shade = {3, 4}});
    if (tier > 2) halo += fill(hoop(0, 0, 28.4, 26), bright(o.metal, 0.75));
    return halo + jewel(tier).scaled(1.05).moved(0, -27);
}

Drawing dew(int tier) {
    const Outfit& o = outfits[tier];
    Shape drop = smooth({{0, -42, 1}, {18, -12}, {20, 10}, {0, 24}, {-20, 10}, {-18, -12}});
    const Ink waters[] = {cream, "#A9DCE8", "#6FD8B0", "#5FB8F5", "#A99AF5", "#FFD86A"};
    const Ink water = waters[tier];
    Drawing leaves;
    for (double side : {-1, 1})
        leaves += lit(lock(0, 36, side * 34, tier < 3 ? 20 : 4, 16 + tier, side * 7, 0.5), tier < 3 ? Ink("#6AA85A") : o.metal, smallPart);
    Drawing orbit;
    for (int i = 2; i < tier; i++) {
        const Point at[] = {{30, -24}, {-30, -20}, {34, -2}};
        orbit += lit(disc(at[i - 2].x, at[i - 2].y, 5.4), water, {.shade = {2, 2}});
    }
    return glory(tier) + orbit + lit(drop, water, {.shade = {7, 8}, .depth = 0.2}) + fill(lock(-10, 6, -6, -16, 8, -5), "#FFFFFF") + leaves +
           jewel(tier).scaled(0.8).moved(0, 32);
}

Drawing handle(int tier) {
    const Outfit& o = outfits[tier];
    const Ink wood = tier < 3 ? Ink("#B8733F") : o.boot;
    Shape grips;
    const int count = 2 + tier;
    for (int i = 0; i < count; i++) grips |= rectangle(-4.4, -44, 8.8, 40, 4).turned(i * 360. / count);
    return lit(grips, wood, smallPart) + lit(hoop(0, 0, 31, 20 + (tier == 1)), o.metal, {.shade = {4, 5}}) +
           (tier > 2 ? fill(hoop(0, 0, 27, 24.6), bright(o.metal, 0.6)) : Drawing{}) + jewel(tier).scaled(1.02);
}

Drawing wheel(int tier) {
    const Outfit& o = outfits[tier];
    const Ink wood = tier < 3 ? Ink("#B8733F") : o.boot;
    Shape spokes;
    for (int i = 0; i < 3 + tier; i++) spokes |= rectangle(-3.6, -34, 7.2, 34).turned(i * 360. / (3 + tier) + 12);
    Drawing studs;
    for (int i = 0; i < 8 && tier > 1; i++)
        studs += fill(disc(0, -34.6, 2.6).turned(i * 45), bright(o.metal, 0.7));
    return lit(spokes, wood, smallPart) + lit(hoop(0, 0, 42, 28), tier == 1 ? wood : o.metal, middlePart) + studs +
           (tier > 3 ? fill(hoop(0, 0, 30.4, 28), o.plate) : Drawing{}) + jewel(tier).scaled(0.95);
}

Drawing suspension(int tier) {
    const Outfit& o = outfits[tier];
    Drawing coils;
    for (int i = 0; i < 4; i++)
        coils += lit(ribbon({{-19 - tier * 0.8, -13 + i * 11.}, {19 + tier * 0.8, -20 + i * 11.}}, 7.6), tier == 1 ? Ink("#8FA3C8") : o.metal, smallPart);
    Drawing rods;
    if (tier > 2) rods = lit(rectangle(-4.6, -32, 9.2, 64), o.plate, {.shade = {3, 0}});
    const Ink cap = tier < 3 ? Ink("#B8733F") : o.boot;
    return rods + coils + lit(rectangle(-29, -41, 58, 15, 6), cap, smallPart) + lit(rectangle(-29, 27, 58, 15, 6), cap, smallPart) +
           jewel(tier).scaled(0.72).moved(0, -34) + (tier > 3 ? jewel(tier).scaled(0.6).moved(0, 34) : Drawing{});
}

Drawing booster(int tier) {
    const Outfit& o = outfits[tier];
    const Ink flameInk = tier == 3 ? Ink("#5FC8FF") : tier == 4 ? Ink("#D78BFF") : Ink("#FF9A3C");
    Drawing flame = fill(lock(0, 16, 0, 42 + tier, 24 + tier, 0), flameInk) + fill(lock(0, 16, 0, 32 + tier, 13), "#FFF6D0");
    Shape fins = polygon({{-20 - tier * 2., 24}, {-11, -6}, {-11, 20}}) | polygon({{20 + tier * 2., 24}, {11, -6}, {11, 20}});
    if (tier > 3) fins |= polygon({{-24, -2}, {-11, -22}, {-11, -4}}) | polygon({{24, -2}, {11, -22}, {11, -4}});
    Shape body = smooth({{-13, 20, 1}, {-16, -12}, {0, -44, 1}, {16, -12}, {13, 20, 1}});
    return (glory(tier).scaled(0.95) + flame + lit(fins, tier == 1 ? Ink("#B8733F") : o.cloth, smallPart) +
            lit(body, tier == 1 ? o.plate : o.metal, {.shade = {7, 4}}) + inlay(body, rectangle(-30, 6, 60, 7), o.plate, smallPart) +
            jewel(tier).scaled(0.66).moved(0, -8))
        .turned(35);
}

Drawing wagon(int tier) {
    const Outfit& o = outfits[tier];
    auto wheel = [&](double x, double r) {
        return lit(disc(x, 38 - r, r), tier < 3 ? Ink("#8A5636") : o.boot, smallPart) + fill(disc(x, 38 - r, r * 0.4), o.metal);
    };
    const Ink roof = tier == 1 ? Ink(cream) : o.plate;
    Shape canopy = smooth({{-34, 4, 1}, {-39, -18}, {-20, -34}, {20, -34}, {39, -18}, {34, 4, 1}});
    Drawing wagon = lit(canopy, roof, {.shade = {7, 7}});
    if (tier > 1) wagon += inlay(canopy, rectangle(-15, -50, 9, 60) | rectangle(6, -50, 9, 60) | rectangle(27, -50, 9, 60) | rectangle(-36, -50, 9, 60), o.cloth);
    if (tier > 2) wagon = lit(polygon({{0, -44}, {20, -39}, {0, -32}}), ember, smallPart) + fill(rectangle(-2, -45, 3.4, 14), o.boot) + wagon;
    if (tier > 3) {
        Shape hem;
        for (int i = 0; i < 6; i++) hem |= disc(-32 + i * 12.8, 2, 7);
        wagon += fill(hem & rectangle(-50, 0, 100, 12), o.metal);
    }
    return glory(tier) + wagon + lit(rectangle(-39, 2, 78, 16, 5), tier < 3 ? Ink("#C77C48") : o.cloth, middlePart) +
           (tier > 2 ? fill(rectangle(-39, 12, 78, 3), o.metal) : Drawing{}) + wheel(-23, 13) + wheel(23, 13) +
           (tier > 3 ? wheel(0, 9) : Drawing{}) + jewel(tier).scaled(0.64).moved(0, 8);
}

/// The fairy's light, as she throws it.
Drawing spark(int tier) {
    const Ink inks[] = {cream, "#9FF0E0", "#B8F58A", "#7FD0FF", "#D7A0FF", "#FFD368"};
    const Ink ink = inks[tier];
    Drawing tails;
    for (int i = 0; i < 2 + tier; i++)
        tails += fill(sparkle(0, -33 + i % 2 * 7, 9, 0.24).turned(i * 360. / (2 + tier)), bright(ink, 0.5));
    return fill(disc(0, 0, 46), outwards({{0, ink, 0.9}, {0.5, ink, 0.35}, {1, ink, 0}})) + (tier > 1 ? tails : Drawing{}) +
           lit(disc(0, 0, 16), ink, {.shade = {4, 5}, .depth = 0.16}) + fill(sparkle(0, 0, 17 + tier, 0.24), "#FFFFFF");
}

Drawing whetstone(int tier) {
    const Outfit& o = outfits[tier];
    const Ink inks[] = {gold, "#8C93A8", "#4E9AD0", "#3F7FE0", "#8A63DE", "#F0A030"};
    Drawing stone = crystal(inks[tier]);
    if (tier == 1) stone += fill(ribbon({{-35, 8}, {0, 18}, {33, 6}}, 4), o.plate);
    if (tier == 2) stone += lit(ribbon({{-33, 10}, {0, 20}, {32, 10}}, 8), o.metal, {.shade = {0, 3}});
    if (tier > 2) stone += jewel(tier).scaled(0.8).moved(2, 30);
    Shape arrow = sign::up().scaled(1.1).moved(-2, -8);
    return glory(tier) + stone + fill(arrow.moved(1.6, 2), dark(inks[tier], 0.6)) + fill(arrow, "#FFFDF2");
}

Drawing breakthrough(int tier) {
    const Outfit& o = outfits[tier];
    const Ink paper = tier == 1 ? Ink("#D9C3A0") : tier == 5 ? Ink("#FFE9A8") : Ink(cream);
    Drawing roll = lit(rectangle(-34, -18, 68, 36, 9), paper, middlePart) + lit(rectangle(-43, -21, 13, 42, 5), o.metal, smallPart) +
                   lit(rectangle(30, -21, 13, 42, 5), o.metal, smallPart);
    if (tier > 3) roll += fill(rectangle(-30, -15, 60, 3.4) | rectangle(-30, 12, 60, 3.4), o.metal);
    Drawing band = lit(rectangle(-9, -19, 18, 38), tier == 1 ? o.metal : o.cloth, {.shade = {0, 4}});
    return glory(tier) + (roll + band).turned(-28) + jewel(tier).scaled(1.36).moved(0, 1);
}

/// Memories wake in a circle of chalk.
Drawing awakening(int step) {
    const Ink inks[] = {gold, "#7FA8E8", "#63C48C", "#4FA9EE", "#B583F5", "#FFC247"};
    const Ink ink = inks[step];
    Drawing circle = fill(disc(0, 0, 44), outwards({{0, ink, 0.7}, {0.7, ink, 0.25}, {1, ink, 0}})) +
                     fill(hoop(0, 0, 42, 39) | hoop(0, 0, 30, 28), bright(ink, 0.4));
    circle += fill(ribbon({{0, -40, true}, {34.6, 20, true}, {-34.6, 20, true}, {0, -40, true}}, 2), bright(ink, 0.4), 0.8);
    for (int i = 0; i < 5; i++) {
        Shape place = disc(0, -40.4, 6.4).turned(i * 72);
        circle += i < step ? lit(place, ink, {.shade = {2, 2}}) : fill(place, "#2A3B78") + fill(edge(place, 1.6), bright(ink, 0.3));
    }
    return circle + lit(sign::heart().scaled(1.05), "#FF6F8E", smallPart);
}

Drawing reels(int count) {
    Drawing rolls;
    const Ink inks[] = {gold, "#4FA9EE", "#8A63DE", "#F0803A"};
    for (int i = 0; i < count; i++) {
        double y = (i - (count - 1) / 2.) * 23;
        rolls += (lit(rectangle(-34, -11, 68, 22, 7), cream, smallPart) + lit(rectangle(-42, -13.5, 10, 27, 4), gold, smallPart) +
                  lit(rectangle(32, -13.5, 10, 27, 4), gold, smallPart))
                     .turned(-20)
                     .moved(0, y);
    }
    return rolls + lit(disc(0, 0, 20), inks[count], middlePart) + fill(sign::bolt().scaled(0.82), cream);
}

/// What a guild thinks of somebody.
Drawing rosette(int rating) {
    const Ink inks[] = {gold, "#EEF2FA", "#98A4BE", "#63C48C", "#4FA9EE", "#B583F5", "#FFC247"};
    const Ink ink = inks[rating];
    Drawing ribbons = lit(polygon({{-20, 8}, {-4, 14}, {-10, 44}, {-17, 36}, {-27, 40}}) | polygon({{20, 8}, {4, 14}, {10, 44}, {17, 36}, {27, 40}}),
                          dark(ink, 0.3), smallPart);
    Shape stars;
    for (int i = 0; i < rating; i++) {
        const double turn = (i - (rating - 1) / 2.) * 60;
        stars |= rating == 1 ? star(0, 0, 15, 7, 5) : star(0, 0, rating < 4 ? 9.5 : 7.6, rating < 4 ? 4.4 : 3.5, 5).moved(0, -14).turned(turn * (rating < 4 ? 1.3 : 1));
    }
    return ribbons + lit(star(0, -7, 39, 34, 14), ink, middlePart) + fill(disc(0, -7, 27.5), dark(ink, 0.45)) + fill(disc(-1, -8, 26.2), dark(ink, 0.2)) +
           fill(stars.moved(0, rating == 2 ? -1 : -7), "#FFFDF2");
}

void addTiers(Album& album, const std::string& name, int last, Drawing (*draw)(int)) {
    std::vector<Icon> icons;
    for (int tier = 1; tier <= last; tier++) icons.push_back({name + "-" + std::to_string(tier), draw(tier), 1});
    addIcons(album, icons);
}
}  // namespace

void drawTierIcons(Album& album) {
    const std::pair<const char*, Drawing (*)(int)> families[] = {
        {"ring", ring},
        {"earring", earring},
        {"necklace", necklace},
        {"bracelet", bracelet},
        {"wing", wing},
        {"fairy-body", dress},
        {"fairy-ether", halo},
        {"fairy-dew", dew},
        {"caravan-handle", handle},
        {"caravan-wheel", wheel},
        {"caravan-suspension", suspension},
        {"caravan-booster", booster},
        {"wagon", wagon},
        {"spark", spark},
        {"reinforcement", whetstone},
        {"breakthrough", breakthrough},
        {"awakening", awakening},
    };
    for (auto& [name, draw] : families) addTiers(album, name, bestTier, draw);
    // What an empty place shows, and scraps of it.
    struct Place {
        const char *name, *piece;
        Drawing (*draw)(int);
    };
    for (auto& [name, piece, draw] : {Place{"icon_default_fairy_wing", "wing-piece", wing},
                                      Place{"icon_default_fairy_body", "fairy-body-piece", dress},
                                      Place{"icon_default_fairy_ether", "fairy-ether-piece", halo},
                                      Place{"icon_default_fairy_dew", "fairy-dew-piece", dew},
                                      Place{"icon_default_caravan_handle", "caravan-handle-piece", handle},
                                      Place{"icon_default_caravan_wheel", "caravan-wheel-piece", wheel},
                                      Place{"icon_default_caravan_suspension", "caravan-suspension-piece", suspension},
                                      Place{"icon_defalut_caravan_booster", "caravan-booster-piece", booster}})
        addIcons(album, {{name, draw(3), 1}, {piece, scrapOf(draw(3)), 1}});
    addTiers(album, "rapid", 3, reels);
    addTiers(album, "rating", 6, rosette);
}

}  // namespace art
