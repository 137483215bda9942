/*
 * Paints the pictures that lead into the dungeons, plus four court backdrops and one round mark,
 * and adds them to the album. Each scene function sums its layers from back to front, so a later
 * term covers an earlier one. drawDungeonCards is the only way in and frames the five scenes at
 * the size their skies were painted for. The tower and cave scenes reuse the props of the dungeon
 * screens, so a change to a prop shows here too.
 */
#include "../land/land.h"
#include "dungeon_props.h"

namespace art {

using namespace prop;

namespace {
constexpr View card{440, 400};

Drawing tower(const Album& album) {
    Drawing storeys;
    // Storeys go up from the lowest, each a little narrower and more crooked. A storey is 160
    // high, and 160 * 0.42 is about 67, so the step of 68 sets them edge to edge: i = 1 lands at
    // (2, 52), i = 2 at (8, -16). Only the middle one is dark.
    for (int i = 0; i < 3; i++)
        storeys += storey(i != 1).scaled(0.4 - i * 0.03, 0.42).turned(i * 3. - 2).moved(i * i * 2, 120 - i * 68);
    return card.sky({{0, "#2C2A6C"}, {0.5, "#9A6AA8"}, {0.85, "#FFC08E"}}) + orb(50, "#FFF0CC").moved(-104, -60) +
           card.hill(96, 20, "#A87AA8") + hangingStars({{150, -120, 15}, {186, -50, 10}}, -200) +
           lit(polygon({{-56, 140}, {116, 140}, {132, 190}, {-72, 190}}), "#7A68A8") + storeys.moved(30, 0) +
           towerRoof().scaled(0.36).turned(13).moved(50, -66) + card.hill(156, -8, "#4A3470") +
           standing(album, "hero", 130).moved(-134, 184);
}

Drawing wanted(const Album& album) {
    const Shape paper = polygon(
        {{-108, -132}, {106, -136}, {110, -20}, {98, -8}, {110, 6}, {108, 104}, {78, 134}, {-110, 132}, {-106, 20}});
    const Drawing poster = lifted(paper, "#FFE9B8") + fill(rectangle(-86, -94, 172, 156, 8), "#D99A5E") +
                           fitted(headOf(album, "lion"), 168).moved(0, -16) +
                           fill(star(-44, -112, 11, 5, 5) | star(44, -112, 11, 5, 5) | rectangle(-18, 86, 92, 11, 5) |
                                    rectangle(-18, 104, 60, 7, 3),
                                "#8A4B32") +
                           icon(album, "gold", 52).moved(-56, 96) + lit(disc(0, -120, 10), ember, smallPart);
    Drawing board = lit(paired(rectangle(104, -150, 24, 360)), dark(timber), middlePart);
    // Planks are 58 high and 62 apart, which leaves a gap of 4. Odd ones shift 8 to the right so
    // that their ends don't line up.
    for (int i = 0; i < 4; i++)
        board += lifted(rectangle(-156 + i % 2 * 8, -136 + i * 62, 304, 58, 6), timber, middlePart);
    return card.sky({{0, "#75709F"}, {0.4, "#F0A08A"}, {0.8, "#FFD79A"}}) + orb(44, "#FFF4CC").moved(-160, -130) +
           card.hill(90, 14, "#F2B183") + card.hill(150, -10, "#E9A04E") + board + poster.turned(-5).moved(0, -8) +
           icon(album, "sword", 130).turned(180).moved(138, -104);
}

Drawing underground() {
    return cavern(card.wide, card.high) + singingStone().scaled(0.52).moved(0, 4) +
           twinkles({{-96, -60, 16}, {104, -20, 12}, {70, -110, 9}});
}

Drawing kings(const Album& album) {
    auto head = [&](const char* king, double size, double x, double y) {
        return fitted(headOf(album, king), size).moved(x, y);
    };
    // The lion king comes last of the four heads, so he overlaps the others, and the hill then
    // covers the lower edge of the group.
    return card.sky({{0, "#3A1640"}, {0.55, "#B83A4A"}, {1, "#FFA05A"}}) +
           sunburst(340, 14, "#FFC069", 0.7).moved(0, 50) + head("dark-king", 220, 0, -96) +
           head("thorn-king", 210, -132, -6) + head("sweet-queen", 210, 132, -6) + head("lion-king", 250, 0, 72) +
           card.hill(182, 0, "#4A1638");
}

Drawing camp(const Album& album) {
    Drawing all = card.sky({{0, "#171A4A"}, {0.35, "#4A3A92"}, {0.6, "#B07AC0"}}) + orb(84, "#F4ECFF").moved(84, -30) +
                  twinkles({{-160, -150, 10}, {-70, -120, 7}, {-20, -166, 8}, {190, -20, 6}}) +
                  card.hill(46, 8, "#7A62B8");
    for (double x : {-180., -20., 190.})
        all += lit(polygon({{x - 42, 56}, {x, -22}, {x + 42, 56}}), "#4A3282", middlePart) +
               fill(polygon({{x - 11, 56}, {x, 14}, {x + 11, 56}}), "#FFC069");
    return all + card.hill(84, -10, "#A08CD8") + standing(album, "crow", 180).moved(64, 116) +
           standing(album, "ghoul", 170).moved(154, 184) + glow(150, "#FFC069", 0.6).moved(-90, 100) +
           standing(album, "hero", 200).moved(-100, 182) + card.hill(188, 4, "#1A1238");
}

Drawing nightProfile() {
    // The crescent is one disc with a shifted disc cut out of it. The dark figure is clipped to
    // the same radius of 41 as the night behind it, which keeps it off the gold rim.
    return lit(disc(0, 0, 46), gold, smallPart) + fill(disc(0, 0, 41), downwards("#1E1C50", "#7A58C0")) +
           fill(disc(-6, -10, 25) - disc(6, -17, 22), "#FFF0CC") + twinkles({{20, -22, 7}}) +
           lit((oval(4, 30, 27, 26) | paired(lock(14, 14, 27, -10, 13, 5)).moved(4, 0)) & disc(0, 0, 41), "#1A1238",
               fine) +
           fill(paired(polygon({{4, 24}, {18, 17}, {15, 28}, {7, 28}})).moved(4, 0), "#FF6B5E");
}
}  // namespace

/// The ways into the dungeons and raids, and the courts in which the four kings wait.
void drawDungeonCards(Album& album) {
    addFramed(album, "dungeons", "hub-tower", tower(album), card.wide, card.high);
    addFramed(album, "dungeons", "hub-monster", wanted(album), card.wide, card.high);
    addFramed(album, "dungeons", "hub-underground", underground(), card.wide, card.high);
    addFramed(album, "dungeons", "hub-boss-raid", kings(album), card.wide, card.high);
    addFramed(album, "dungeons", "hub-night-raid", camp(album), card.wide, card.high);
    // Only the first entry spells out std::pair: the list takes its element type from it, and the
    // bare braces after it can't supply one. Both halves are plain char pointers, so land must
    // become a std::string before "-court" can be added.
    for (auto& [name, land] :
         {std::pair{"BG_Lion", "lion"}, {"BG_Sweet", "sweet"}, {"BG_Thorn", "thorn"}, {"BG_Dark", "dark"}})
        addBackdrop(album, name, vista(album, std::string(land) + "-court").moved(-60, 0));
    album.add("marks", {.name = "icon/icon_nightattack_profile",
                        .drawing = nightProfile(),
                        .sharp = 1.5,
                        .frame = Box::sized(-48, -48, 96, 96)});
}

}  // namespace art
