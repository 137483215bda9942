#include "props.h"

namespace art {

using namespace prop;

namespace {
// Everything here stands on zero.

struct Ware {
    const char* icon;
    double x, y, size, turn = 0;
};
Drawing wares(const Album& album, const std::vector<Ware>& list) {
    Drawing all;
    for (auto& ware : list) all += icon(album, ware.icon, ware.size).turned(ware.turn).moved(ware.x, ware.y);
    return all;
}

/// A pyramid of the same thing, not quite in line.
Drawing heap(const Drawing& one, int foot, double step) {
    Drawing all;
    for (int count = 1; count <= foot; count++)
        for (int i = 0; i < count; i++)
            all += one.turned((i * 17 + count * 29) % 50 - 25)
                       .moved((i - (count - 1) / 2.) * step, (count - foot) * step * 0.56 + (i * 7 + count * 3) % 9);
    return all;
}

Drawing crate() {
    Drawing all = fill(rectangle(-118, -130, 236, 126), dark(timber, 0.6));
    for (int i = 0; i < 3; i++) all += lit(rectangle(-124, -134 + i * 45, 248, 42, 5), "#D0905A", middlePart);
    return all + lifted(paired(rectangle(100, -140, 30, 142, 6)), timber, middlePart) +
           fill(paired(disc(114, -120, 4) | disc(114, -20, 4)), lamplight);
}

Drawing trunk(const Ink& ink, const Drawing& content, const Shape& mark) {
    const Shape lid = rectangle(-122, -226, 244, 120, {54, 54, 0, 0});
    return lit(lid, gold, middlePart) + fill(lid.grown(-12), downwards(dark(ink, 0.6), dark(ink, 0.2))) +
           glow(130, lamplight, 0.8).moved(0, -126) + content +
           lit(polygon({{-128, -110}, {128, -110}, {118, 0}, {-118, 0}}), ink, broad) +
           lifted(paired(rectangle(74, -110, 22, 108)) | rectangle(-124, -16, 248, 18, 7), gold, smallPart) +
           lifted(rectangle(-136, -118, 272, 20, 8), brightGold, smallPart) +
           medal(dark(ink), mark).scaled(1.7).moved(0, -66);
}

Drawing basket() {
    const Shape bowl = smooth({{-124, -104, 1}, {124, -104, 1}, {104, -30}, {76, 0, 1}, {-76, 0, 1}, {-104, -30}});
    Shape weave;
    for (int row = 0; row < 4; row++)
        for (int i = 0; i < 6; i++) weave |= rectangle(-140 + i * 48 + row % 2 * 24, -88 + row * 22, 34, 13, 6);
    return lit(bowl, "#C9884E", broad) + inlay(bowl, weave, "#F0C080", broad) +
           lifted(rectangle(-134, -116, 268, 24, 12), "#E0AA6A", middlePart);
}

Drawing sack(const Drawing& content) {
    const Shape cloth = smooth({{-84, -150, 1}, {84, -150, 1}, {122, -64}, {96, -4}, {0, 2}, {-96, -4}, {-122, -64}});
    return content + lit(cloth, "#B9784A", broad) + lifted(rectangle(-104, -168, 208, 36, 18), "#E0AA6A", middlePart) +
           fill(hoop(0, -66, 40, 34) | sparkle(0, -66, 28, 0.24), lamplight);
}

/// A dressmaker's dummy in the heroine's summer clothes, before a mirror.
Drawing dummy(const Album& album) {
    return lit(oval(44, -160, 96, 128) | rectangle(36, -40, 16, 36) | rectangle(-6, -14, 100, 14, 7), gold,
               middlePart) +
           fill(oval(44, -160, 83, 115), downwards("#8FC0F0", "#FFE0D0")) +
           fill(
               oval(44, -160, 83, 115) & (ribbon({{50, -290}, {150, -170}}, 20) | ribbon({{30, -270}, {150, -126}}, 6)),
               "#FFFFFF", 0.45) +
           lit(rectangle(-46, -230, 14, 222) | rectangle(-90, -16, 102, 18, 9) | disc(-39, -226, 26), "#D0905A",
               smallPart) +
           wares(album, {{"costume-summer-4", -39, -132, 156}, {"costume-summer-1", -42, -250, 170, -8}});
}

/// The papers of the trade manager.
Drawing pass(const Album& album) {
    const Shape card = ticket(-160, -100, 320, 200, 20);
    return (lifted(card, brightGold, broad) + fill(card.grown(-12), downwards("#2F9A8A", "#1A626C")) +
            fill(edge(card.grown(-20), 2.4), lamplight) + fill(disc(-66, 0, 62), "#FFE0A0") +
            icon(album, "caravan", 104).moved(-66, -2) +
            fill(star(36, -44, 13, 6, 5) | star(70, -44, 13, 6, 5) | star(104, -44, 13, 6, 5), brightGold) +
            fill(rectangle(20, -14, 104, 10, 5) | rectangle(20, 8, 70, 10, 5), cream) +
            lit(paired(polygon({{2, 0}, {26, 0}, {40, 70}, {22, 60}, {10, 74}})).moved(110, 70), velvet, smallPart) +
            medal(velvet, sign::wheel()).scaled(2).moved(110, 70))
        .turned(-8)
        .moved(0, -150);
}

Drawing calendar() {
    Drawing all = lifted(rectangle(-104, -262, 208, 236, 16), cream, broad) +
                  lit(rectangle(-104, -262, 208, 56, {16, 16, 0, 0}), "#6B47B4", {.shade = {11, 0}}) +
                  lit(paired(rectangle(52, -280, 14, 40, 7)), gold, smallPart) +
                  fill(sign::moon().moved(0, -233), lamplight);
    for (int day = 0; day < 20; day++) {
        const double x = -76 + day % 5 * 36, y = -180 + day / 5 * 37;
        all += day < 8 ? fill(star(x, y, 15, 8, 5), "#F9A233") : fill(rectangle(x - 12, y - 12, 24, 24, 6), "#E3D0B4");
    }
    return all.turned(-5);
}

Drawing partyBanner(const Album& album) {
    const Shape cloth = polygon({{-130, -270}, {130, -270}, {130, -60}, {0, -10}, {-130, -60}});
    Drawing all = lifted(cloth, "#3F6AC8", broad) + fill(edge(cloth.grown(-9), 4), brightGold) +
                  lifted(rectangle(-150, -280, 300, 16, 8) | paired(disc(154, -272, 14)), gold, smallPart);
    return all + wares(album, {{"wizard", -56, -206, 122},
                               {"summoner", 56, -204, 112},
                               {"warrior", -56, -108, 112},
                               {"shooter", 56, -108, 112}});
}
}  // namespace

/// A picture for each kind of package, "package-" and the kind.
void drawPackages(Album& album) {
    auto offer = [&](const char* kind, const Ink& light, const Drawing& goods) {
        add(album, "packages", std::string("package-") + kind,
            sunburst(200, 12, light, 0.55) + glow(190, light, 0.5) + fill(oval(6, 146, 176, 18), night, 0.35) +
                goods.moved(0, 144) + twinkles({{-172, -96, 17}, {176, -62, 13}, {150, -140, 9}}),
            440, 400);
    };
    auto of = [&](const std::vector<Ware>& list) { return wares(album, list); };
    const Drawing coin = icon(album, "gold", 62), ruby = icon(album, "ruby", 66);

    offer("new", "#7FE6B0",
          present(170, 150, "#35BDAA", cream).moved(-20, 0) + present(96, 76, "#F0809C", brightGold).moved(104, 0) +
              of({{"ticket-equipment", -124, -36, 110, -10}}));
    offer("costume", "#F59DB8", dummy(album) + of({{"costume-summer-7", 124, -48, 100}}));
    offer("costume-equipment", brightGold,
          of({{"sword-5", 128, -160, 190, -28}}) + dummy(album).moved(-20, 0) +
              of({{"shield-5", 104, -60, 136, 8}, {"helmet-5", -140, -44, 104}}));
    offer("supply", "#FFC98E",
          of({{"ticket-fairy", -70, -168, 130, -44},
              {"ticket-equipment", 0, -190, 140, -70},
              {"potion-red", 76, -170, 110, 12}}) +
              crate() + medal("#2F73B8", sign::star()).scaled(2).moved(0, -68) +
              heap(ruby.scaled(0.8), 2, 44).moved(134, -22));
    offer("pass", "#7FE6B0", pass(album) + heap(coin, 2, 46).moved(-120, -26));
    offer("beginner", "#9BD3FF",
          of({{"sword-2", -70, -200, 170, -66},
              {"rapid-1", 70, -206, 130, -30},
              {"bag", 0, -104, 250},
              {"boost-time", 126, -52, 110},
              {"ticket-equipment", -124, -34, 106}}));
    offer("monthly", "#C79BF5",
          calendar().moved(-10, 0) + present(104, 84, ember, brightGold).moved(110, 0) +
              heap(coin, 2, 46).moved(-120, -26));
    offer("equipment", "#FF9A62",
          trunk("#B8443E",
                of({{"sword-4", -72, -190, 190, -68}, {"shield-3", 72, -154, 124, 14}, {"helmet-5", -2, -156, 126}}),
                sign::sword()) +
              of({{"ticket-equipment", 136, -28, 100}}));
    offer("caravan", "#FFC98E",
          of({{"caravan", 0, -124, 290}, {"bag-food", -136, -44, 104}, {"ticket-caravan", 132, -28, 108}}));
    offer("fairy", "#7FE0C8",
          lit(hoop(0, -130, 116, 102) & rectangle(-130, -260, 260, 160), "#E0AA6A", smallPart) +
              of({{"feather", 96, -166, 130}, {"petal", -92, -136, 90, -24}, {"fairy", 0, -164, 160}}) + basket() +
              of({{"ticket-essence", 126, -28, 104}, {"petal", -130, -26, 62, -30}}));
    offer("party", "#9BD3FF",
          partyBanner(album) + of({{"breakthrough-4", -124, -36, 110}, {"ticket-scroll", 128, -30, 104}}));
    offer("magic-stone", "#C79BF5",
          trunk("#6B47B4",
                of({{"stone", 0, -190, 130},
                    {"stone-10", -78, -146, 96, -14},
                    {"stone-11", 80, -146, 96, 14},
                    {"stone-14", 2, -130, 80}}),
                sign::gem()) +
              of({{"stone-15", 140, -30, 70, 10}}));
    offer("gold", brightGold,
          sack(heap(coin, 4, 44).moved(0, -176)) + heap(coin, 3, 40).moved(116, -26) +
              heap(coin, 2, 42).moved(-130, -26));
    offer("ruby", "#FF8FA6",
          trunk("#3F6AC8", heap(ruby, 5, 46).moved(0, -126) + ruby.scaled(1.6).moved(0, -206), sign::gem()) +
              heap(ruby.scaled(0.8), 2, 44).moved(138, -22));
}

}  // namespace art
