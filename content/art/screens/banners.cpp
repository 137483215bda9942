/*
 * Composes wide banners and adds them to the album in drawBanners. Those for events and attendance
 * start from land, which paints a sky with its motif and two hills, and then set figures and
 * presents in front. The quest banners fade one colour into a kingdom's view, and the hearth is
 * built up from bricks and embers. The pictures are drawn around zero in the size given to their
 * frame, so an event banner ends at -140 and 140.
 */
#include "../land/land.h"
#include "props.h"

namespace art {

using namespace prop;

namespace {
constexpr double wide = 1400, high = 280;

/// The left half stays calm and dark enough for a title.
Drawing land(const Ink& left, const Ink& right, const Drawing& inSky, const Ink& far, const Ink& near) {
    auto hill = [](const std::vector<Point>& ridge, const Ink& ink) {
        // The ridge runs from left to right and the two added points close it below. They lie at
        // 720 and 170, beyond the picture's 700 and 140, so the outline's sides and foot stay out
        // of sight.
        std::vector<Point> outline = ridge;
        outline.insert(outline.end(), {{720, 170, true}, {-720, 170, true}});
        return shadowOf(smooth(outline), 4, -6, 0.12) + lit(smooth(outline), ink, {.shade = none, .rim = {0, 3}});
    };
    return fill(rectangle(-wide / 2, -high / 2, wide, high),
                sideways({{0.2, left}, {0.55, blend(blend(left, right, 0.5), "#C85A9C", 0.3)}, {0.8, right}})) +
           inSky + hill({{-720, 110, 1}, {-380, 88}, {-40, 96}, {260, 44}, {520, 66}, {720, 30, 1}}, far) +
           hill({{-720, 124, 1}, {-300, 126}, {100, 104}, {420, 96}, {720, 108, 1}}, near);
}

Drawing day(const Album& album) {
    return land("#2F5AA0", "#FFC08E", (sunburst(420, 16, "#FFF4CC", 0.6) + orb(84, "#FFF4CC")).moved(400, -4),
                "#F2B183", "#E9A04E") +
           present(130, 104, ember, brightGold).moved(420, 124) + present(76, 60, "#35BDAA", cream).moved(530, 126) +
           standing(album, "hero", 230).moved(240, 126) + flying(album, "fairy", 230).moved(70, 110) +
           twinkles({{560, -50, 18}, {610, 10, 11}});
}

Drawing tent(const Ink& ink) {
    const Shape roof = smooth({{-104, -84, 1}, {-44, -120}, {0, -170, 1}, {44, -120}, {104, -84, 1}}),
                wall = rectangle(-88, -86, 176, 86);
    Shape stripes;
    // The stripes are 22 wide and 44 apart below the roof, and meet in a point at its tip. Wall
    // and roof are inlaid with the same shape, so the stripes run on from one to the other.
    for (int i = -2; i <= 2; i++)
        stripes |= polygon({{0, -172}, {i * 44. + 11, -84}, {i * 44. + 11, 0}, {i * 44. - 11, 0}, {i * 44. - 11, -84}});
    return lit(wall, dark(cream, 0.1)) + inlay(wall, stripes, dark(ink, 0.1)) +
           fill(polygon({{-30, 0}, {0, -74}, {30, 0}}), "#5A1530") + lifted(roof, cream) + inlay(roof, stripes, ink) +
           fill(rectangle(-1.5, -196, 3, 30) | polygon({{0, -198}, {32, -188}, {0, -178}}), brightGold);
}

Drawing week(const Album& album) {
    // The sparks are turned by 15 degrees, half of the 30 between twelve rays, to sit in the gaps.
    const Drawing fireworks =
        fill(around(lock(0, -18, 0, -62, 8, 0, 0.75), 12) | around(disc(0, -72, 3).turned(15), 12), lamplight);
    return land("#6A2A6C", "#F08A8A", fireworks.moved(60, -30) + fireworks.scaled(0.55).moved(-50, 30), "#C8608A",
                "#8A3A62") +
           tent("#35A0AA").scaled(0.8).moved(600, 112) + tent(velvet).scaled(1.08).moved(420, 118) +
           standing(album, "warrior", 190).moved(230, 128) + present(70, 54, "#4FA9EE", cream).moved(530, 132) +
           bunting(420, 34, 10).moved(-120, -142) + bunting(420, 30, 10).moved(300, -142);
}

Drawing month(const Album& album) {
    const Drawing moon =
        orb(104, "#FFF0CC") + fill(disc(-40, -34, 18) | disc(44, -52, 11) | disc(58, 10, 20), "#EBD3B4");
    // The -140 is the banner's upper edge, from which the stars hang.
    return land("#171A4A", "#5B49A0",
                moon.moved(430, -14) +
                    hangingStars({{20, -50, 20}, {110, -90, 13}, {640, -60, 18}, {-80, -96, 11}}, -140),
                "#4A3A92", "#2C2262") +
           present(150, 112, "#7A4FC8", brightGold).moved(430, 128) +
           present(80, 66, "#F0809C", cream).moved(550, 128) + standing(album, "wizard", 236).moved(240, 128) +
           icon(album, "ruby", 54).turned(-14).moved(340, 110);
}

// --- attendance; the right end stays free for the close button ---

Drawing checkIn(const Album& album) {
    return land("#1F5A78", "#FFD9A0", (sunburst(400, 16, "#FFF4CC", 0.6) + orb(70, "#FFF4CC")).moved(380, 0), "#9CC98F",
                "#5FA078") +
           icon(album, "calendar", 200).turned(-6).moved(380, 26) + flying(album, "fairy", 260).moved(200, 140) +
           present(84, 66, "#F0809C", cream).moved(520, 128) + icon(album, "ruby", 56).turned(12).moved(596, 104) +
           twinkles({{90, -60, 14}, {510, -20, 16}});
}

Drawing welcome(const Album& album) {
    return land("#7A2A54", "#FFB48A", sunburst(420, 16, "#FFF4CC", 0.5).moved(400, 60), "#E88A7A", "#B8505A") +
           standing(album, "hero", 220).moved(200, 128) + present(140, 104, "#4FA9EE", brightGold).moved(400, 126) +
           present(86, 70, ember, cream).moved(520, 128) + present(56, 44, "#35BDAA", cream).moved(600, 130) +
           bunting(340, 30, 8).moved(-120, -142) + bunting(340, 30, 8).moved(220, -142);
}

/// The heroine on her way up a stair with a ruby on top.
Drawing growth(const Album& album) {
    Drawing stair;
    // The highest step is painted first, so each lower one covers the foot of the step behind it.
    // Step 3 has its top at 8 and step 0 at 116. The heroine at 268, 82 stands on step 1, which
    // starts at 218 with its top at 80, so she must move if the stair does.
    for (int i = 3; i >= 0; i--)
        stair += lifted(rectangle(110 + i * 108, 116 - i * 36, 600, 200, 8), blend("#C98A4E", brightGold, i / 3.));
    return land("#2A2A78", "#B583F5", sunburst(380, 16, "#FFF4CC", 0.7).moved(490, -30), "#6A55B8", "#43348A") + stair +
           standing(album, "hero", 200).moved(268, 82) + icon(album, "ruby", 96).moved(490, -36) +
           icon(album, "up", 56).moved(390, -10) + twinkles({{430, -96, 16}, {70, -40, 12}});
}

// --- quests ---

constexpr double questWide = 1076, questHigh = 220;
constexpr int questView = 800;  ///< left of it the banner is one colour, and stretches

/// The heroine meets a soldier of a kingdom in his land.
Drawing questBanner(const Album& album, const std::string& kingdom, const std::string& foe, const Ink& ink) {
    // With 1076 and 800 the view starts at -262. The ink over it has faded out at 198, left of the
    // heroine at 250, and the plain part runs 2 over the view's edge so that no seam shows.
    const double left = questWide / 2 - questView;
    return vista(album, kingdom).scaled(questView / 1920.).moved(left, -222) +
           fill(rectangle(left, -questHigh / 2, 460, questHigh), sideways({{0, ink}, {0.4, ink, 0.75}, {1, ink, 0}})) +
           fill(rectangle(-questWide / 2, -questHigh / 2, questWide - questView + 2, questHigh), ink) +
           standing(album, "hero", 176).moved(250, 98) + standing(album, foe, 160).moved(440, 98);
}

// --- the forge ---

constexpr double hearthWide = 650, hearthHigh = 184;

/// A brick wall in the light of the embers, dark enough for cards and words.
Drawing hearth() {
    Scatter scatter(3);
    Drawing all = fill(rectangle(-hearthWide / 2, -hearthHigh / 2, hearthWide, hearthHigh), "#1E1430");
    // Bricks of 76 by 35 are set 80 and 39 apart, so the dark ground shows as joints of 4. Odd
    // rows shift by 40, and nine columns still cover -325 to 325 in both kinds of row.
    for (int row = 0; row < 5; row++)
        for (int column = 0; column < 9; column++)
            all += lit(rectangle(-370 + column * 80 + row % 2 * 40, -96 + row * 39, 76, 35, 5),
                       blend("#3A2848", "#5A3044", scatter(0, 1)), {.shade = {3, 4}, .rim = none});
    all += glow(200, "#FF7A2C", 0.7).scaled(2, 1).moved(0, 110);
    // The embers' middles lie near 94 while the picture ends at 92, so only about their upper
    // halves show.
    for (int i = 0; i < 22; i++)
        all += lit(disc(-315 + i * 30, 94 + scatter(-4, 4), scatter(14, 21)), blend(ember, brightGold, scatter(0, 0.8)),
                   smallPart);
    for (int i = 0; i < 16; i++)
        all += fill(sparkle(scatter(-300, 300), scatter(-70, 56), scatter(4, 8), 0.24), lamplight, scatter(0.3, 0.8));
    return all;
}
}  // namespace

/// The wide pictures at the head of a panel: event store, attendance, quests and forge.
void drawBanners(Album& album) {
    addFramed(album, "events", "event-day", day(album), wide, high);
    addFramed(album, "events", "event-week", week(album), wide, high);
    addFramed(album, "events", "event-month", month(album), wide, high);
    addFramed(album, "attendance", "attendance-daily", checkIn(album), wide, high);
    addFramed(album, "attendance", "attendance-first", welcome(album), wide, high);
    addFramed(album, "attendance", "attendance-level", growth(album), wide, high);
    // The first entry names std::tuple to give the list its type, and the others are converted to
    // it. The kingdom picks the view and the sprite's name, the foe only the figure: "sweet"
    // becomes "quest-sweet" with a "cookie" in it.
    for (auto& [kingdom, foe, ink] : {std::tuple{"lion", "lion", "#6A2740"},
                                      {"sweet", "cookie", "#7A3460"},
                                      {"thorn", "thornling", "#24505C"},
                                      {"dark", "imp", "#2A2060"}})
        addFramed(album, "quests", std::string("quest-") + kingdom, questBanner(album, kingdom, foe, ink), questWide,
                  questHigh, questView);
    addFramed(album, "hearth", "hearth", hearth(), hearthWide, hearthHigh);
}

}  // namespace art
