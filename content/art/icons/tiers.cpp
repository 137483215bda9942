/*
 * Draws what sets one tier apart from the next and turns a drawing function into a numbered row of
 * icons. The tier chooses the colours through gemInk and the outfits table and the cut of the
 * stone in jewel, while glory stays empty below tier 5. addSlot passes its function on to
 * addTiers, which calls it once for each number from 1.
 */
#include "tiers.h"

namespace art {

// The tier is the index itself and is not checked, so it must lie between 0 and 5; tier 1 gets the
// second colour.
Ink gemInk(int tier) {
    static const Ink inks[] = {"#FF6F8E", "#C98F5A", "#4FB06A", "#3FA0F0", "#A067EE", "#F0413E"};
    return inks[tier];
}

Drawing jewel(int tier) {
    const Ink gem = gemInk(tier), metal = outfits[tier].metal;
    const Light small{.shade = {2.4, 3}, .rim = {1.4, 1.7}};
    // The light is trimmed to the stone, so its outline may reach past the edge: in tier 3 it
    // starts at -14 while the stone ends at -12.4.
    auto cut = [&](const Shape& stone, const Shape& light) {
        return lit(stone, gem, small) + fill(stone & light, bright(gem, 0.62));
    };
    switch (tier) {
        case 1:  // a button
            return lit(disc(0, 0, 13), gem, small) + fill(hoop(0, 0, 9, 7.6), dark(gem, 0.3)) +
                   fill(disc(-2.6, -2.6, 1.7) | disc(2.6, -2.6, 1.7) | disc(-2.6, 2.6, 1.7) | disc(2.6, 2.6, 1.7),
                        dark(gem, 0.6));
        case 2:  // a bead in brass
            return lit(disc(0, 0, 14), metal, small) + cut(disc(0, 0, 10), oval(-3.4, -4, 3.6, 2.8));
        case 3:
            return lit(polygon({{0, -17}, {14, 0}, {0, 17}, {-14, 0}}), metal, small) +
                   cut(polygon({{0, -12.4}, {10, 0}, {0, 12.4}, {-10, 0}}), polygon({{0, -14}, {-11, 0}, {0, 0}}));
        case 4: {
            Shape leaves;
            for (int i = 0; i < 4; i++) leaves |= lock(0, -6, 0, -20, 11, 0, 0.4).turned(45 + i * 90);
            return lit(leaves, outfits[4].plate, small) +
                   cut(star(0, 0, 13, 10.6, 4, 0), polygon({{0, 0}, {-14, 0}, {0, -14}}));
        }
        default:
            return lit(star(0, 0, 21, 12.6, 12), brightGold, small) +
                   cut(star(0, 0, 11.4, 9.8, 4), polygon({{0, 0}, {-12, 0}, {0, -12}})) +
                   fill(sparkle(4, -4, 5, 0.24), "#FFFFFF");
    }
}

Drawing glory(int tier) {
    if (tier < 5) return {};
    // The last stop has opacity 0, so the disc runs out without a visible edge.
    return fill(disc(0, 0, 47), outwards({{0, "#FFE9A8", 0.8}, {0.6, "#FFC95A", 0.4}, {1, "#FFB53A", 0}})) +
           fill(star(0, 0, 47, 27, 14, 5), outwards({{0.3, "#FFF0B8", 0.85}, {1, "#FFD368", 0.3}}));
}

void addTiers(Album& album, const std::string& name, int last, Drawing (*draw)(int)) {
    std::vector<Icon> icons;
    for (int tier = 1; tier <= last; tier++) icons.push_back({name + "-" + std::to_string(tier), draw(tier), 1});
    addIcons(album, icons);
}

void addSlot(Album& album, const std::string& name, const std::string& whenEmpty, Drawing (*draw)(int)) {
    addTiers(album, name, bestTier, draw);
    // Both pictures call draw with 3 again, so it has to accept that tier whatever bestTier is.
    addIcons(album, {{whenEmpty, draw(3), 1}, {name + "-piece", scrapOf(draw(3)), 1}});
}

}  // namespace art
