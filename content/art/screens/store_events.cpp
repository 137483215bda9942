/*
 * Paints three wide banners, 1400 by 280 and centred on zero. The function land lays down a
 * sideways gradient, then what is in the sky, then a far and a near hill, so the hills cover the
 * lower part of a sun or moon. The scenes add their figures and presents after that, mostly right
 * of the middle. drawStoreEvents finishes a scene from the album's pictures before it adds the
 * result to that album.
 */
#include "../land/land.h"
#include "props.h"

namespace art {

using namespace prop;

namespace {
constexpr double wide = 1400, high = 280;

/// The left half stays calm and dark enough for a title.
Drawing land(const Ink& left, const Ink& right, const Drawing& inSky, const Ink& far, const Ink& near) {
    // The ridge must run from left to right, because the two corners appended here close the
    // outline from right back to left; a reversed ridge would make it cross itself. Those corners
    // lie at 720 and 170, outside the banner's 700 and 140, which keeps the cut edges out of
    // sight.
    auto hill = [](const std::vector<Point>& ridge, const Ink& ink) {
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
    // Five stripes fan out from the tip and then drop straight down. They are 22 wide at the eaves
    // and 44 apart, so the gaps match the stripes. Roof and wall share the one shape, which keeps
    // their stripes in line.
    for (int i = -2; i <= 2; i++)
        stripes |= polygon({{0, -172}, {i * 44. + 11, -84}, {i * 44. + 11, 0}, {i * 44. - 11, 0}, {i * 44. - 11, -84}});
    return lit(wall, dark(cream, 0.1)) + inlay(wall, stripes, dark(ink, 0.1)) +
           fill(polygon({{-30, 0}, {0, -74}, {30, 0}}), "#5A1530") + lifted(roof, cream) + inlay(roof, stripes, ink) +
           fill(rectangle(-1.5, -196, 3, 30) | polygon({{0, -198}, {32, -188}, {0, -178}}), brightGold);
}

Drawing week(const Album& album) {
    // Twelve rays stand 30 degrees apart, and the dots are turned by 15 to sit between them. The
    // burst is built around zero, so the small copy can be scaled first and moved afterwards
    // without shrinking its offset.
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
    // The stars are given -140, the banner's top edge, as the height they hang from. A change to
    // the banner's height has to be carried over here by hand.
    return land("#171A4A", "#5B49A0",
                moon.moved(430, -14) +
                    hangingStars({{20, -50, 20}, {110, -90, 13}, {640, -60, 18}, {-80, -96, 11}}, -140),
                "#4A3A92", "#2C2262") +
           present(150, 112, "#7A4FC8", brightGold).moved(430, 128) +
           present(80, 66, "#F0809C", cream).moved(550, 128) + standing(album, "wizard", 236).moved(240, 128) +
           icon(album, "ruby", 54).turned(-14).moved(340, 110);
}
}  // namespace

/// The banners over the event store's offers of the day, the week and the month.
void drawStoreEvents(Album& album) {
    addFramed(album, "events", "event-day", day(album), wide, high);
    addFramed(album, "events", "event-week", week(album), wide, high);
    addFramed(album, "events", "event-month", month(album), wide, high);
}

}  // namespace art
