/*
 * Draws the stretchable pieces of the screen and registers each with the borders that must keep
 * their size. Small helpers build a drawing from its measures, `drawFrames` pairs it with a name
 * and border widths, and `addFrame` turns these into the album's entry. The widths given there
 * depend on the radii and insets inside the helpers, so a change to one calls for a look at the
 * other. Later fills cover earlier ones, and most edges are simply the part of a larger shape left
 * showing.
 */
#include "frame.h"

namespace art {

void addFrame(Album& album, const Frame& f) {
    // The borders are told from the frame's own edge; a shadow that hangs over belongs to them.
    Box hang = f.drawing.box;
    // A border of 0 stays 0 even where the drawing hangs over, as the header's foot does by 7.
    // Otherwise the overhang is added, rounded up: a panel's shadow, shifted by 3 and 9, turns 40
    // on the right and at the foot into 43 and 49. Taking off 0.01 keeps rounding noise from
    // adding a whole unit, and a drawing that starts inside its frame counts as no overhang.
    auto border = [](int inside, double over) {
        return inside ? inside + int(std::ceil(std::max(0., over) - 0.01)) : 0;
    };
    album.add("ui", {.name = "ui/" + f.name,
                     .drawing = f.drawing,
                     .frame = Box::sized(0, 0, f.w, f.h),
                     .cut = {border(f.left, -hang.x0), border(f.top, -hang.y0), border(f.right, hang.x1 - f.w),
                             border(f.bottom, hang.y1 - f.h)}});
}

namespace {
/// A change of colour that looks soft however far the frame is stretched: the borders take `share` of it each.
Paint across(const Ink& top, const Ink& foot, double border, double height, double share) {
    // The stops must rise, so `border` may be at most half of `height`. A panel 120 high with
    // borders of 40 and a share of 0.27 has stops at 0, 1/3, 2/3 and 1; the middle that stretches
    // carries only 46 percent of the change.
    return downwards({{0, top},
                      {border / height, blend(top, foot, share)},
                      {1 - border / height, blend(top, foot, 1 - share)},
                      {1, foot}});
}

Drawing panel(double w, double h, double radius, const Shape& line) {
    // The face is inset by about 2 on all sides, which leaves the gradient beneath it showing as a
    // rim. An empty `line` gives the plain panel.
    return shadowOf(rectangle(0, 0, w, h, radius), 3, 9, 0.34) +
           fill(rectangle(0, 0, w, h, radius),
                gradient({{0, "#6C82C6"}, {0.25, "#3B4D8E"}, {1, "#131B40"}}, 0, 0, 0.4, 1)) +
           fill(rectangle(2, 2.4, w - 4, h - 4.4, radius - 2),
                across(panelTop, panelFoot, std::min(40., h / 3), h, 0.27)) +
           fill(line, lineGold, 0.8);
}

Drawing sunken(double w, double h, double radius) {
    Shape hole = rectangle(0, 0, w, h, radius);
    // Subtracting a shifted copy leaves a sliver: shifted down 3, a dark one under the upper edge;
    // shifted up 2, a light one along the foot.
    return fill(hole, "#111A3E") + fill(hole - hole.moved(0, 3), "#0A1029") + fill(hole - hole.moved(0, -2), "#3A4C8C");
}

struct ButtonInk {
    const char* name;
    Ink top, foot, lip, light;
    std::optional<Ink> line;
};
// The name becomes part of the frame's name. Empty braces at the end mean that no inner line is
// drawn.
const ButtonInk buttons[] = {
    {"primary", "#FFDD7C", "#F9A233", "#B5541B", "#FFF4C8", "#C9701F"},
    {"secondary", "#3D529B", "#2B3C7A", "#121A40", lampBlue, {}},
    {"price", "#2FA08F", "#1E7A78", "#0E4450", "#8FEBCB", {}},
    {"danger", "#FF8A5C", "#D93C37", "#7C1B32", "#FFD0A4", "#FFD9A0"},
    {"disabled", "#4A5582", "#424C76", "#262E55", "#5F6B9A", {}},
    {"locked", "#27325F", "#222C57", "#10183A", "#3B4880", {}},
};

/// A face on a lip; pressed, the face sits on the lip's foot.
Drawing button(const ButtonInk& ink, double w, double h, double radius, bool pressed) {
    constexpr double lip = 9;
    // At a height of 124 the face is 115 high. At rest it spans 0 to 115 and shows 9 of the lip;
    // pressed, it spans 7 to 122 and shows 2. The foot stays at 124 in both states.
    double down = pressed ? lip - 2 : 0, face = h - lip;
    Drawing drawing;
    if (!pressed) drawing += shadowOf(rectangle(0, 0, w, h, radius), 2, 7, 0.3);
    drawing += fill(rectangle(0, lip, w, face, radius), ink.lip);
    drawing += fill(rectangle(0, down, w, face, radius), pressed ? blend(ink.foot, ink.lip, 0.5) : ink.light);
    double dim = pressed ? 0.34 : 0;
    // Starting 3.5 below the face's top leaves a strip of the fill beneath as a lit edge. Pressing
    // mixes both colours towards the lip by 0.34.
    drawing += fill(rectangle(1.5, down + 3.5, w - 3, face - 3.5, radius - 1),
                    downwards(blend(ink.top, ink.lip, dim), blend(ink.foot, ink.lip, dim)));
    if (ink.line) drawing += fill(edge(ticket(7, down + 8, w - 14, face - 15, 11), 2), *ink.line, 0.6);
    return drawing;
}

/// Tabs stand on their panel. The chosen one is lit from within and joins it.
Drawing tab(double w, double h, bool chosen, const Ink& top, const Ink& foot) {
    Shape paper = rectangle(0, 0, w, h, {26, 26, 0, 0});
    if (!chosen)
        return fill(paper, downwards("#4A5D9E", "#1B2858")) +
               fill(rectangle(2, 3, w - 4, h - 3, {24, 24, 0, 0}), downwards(top, foot));
    // The edge fades into `panelTop`, the colour at the top of a panel's face, so the chosen tab
    // has no visible foot. The gold bar needs `w` above 108; at 124 it runs from 54 to 70.
    return fill(paper, downwards({{0, "#FFE9AE"}, {0.5, lampBlue}, {1, panelTop}})) +
           fill(rectangle(2.4, 3.4, w - 4.8, h - 3.4, {24, 24, 0, 0}), downwards(top, foot)) +
           fill(rectangle(54, h - 16, w - 108, 6, 3), brightGold);
}

/// A rounded strip over the field: counters, the player's name.
Drawing pill(double w, double h) { return panel(w, h, h / 2, edge(rectangle(6, 6, w - 12, h - 12, h / 2 - 6), 1.8)); }

/// The small strip under a face that tells its level.
Drawing levelTag(const Ink& border) {
    return fill(rectangle(0, 0, 96, 36, 18), border) + fill(rectangle(2.5, 2.5, 91, 31, 15.5), "#131C42");
}
}  // namespace

void drawFrames(Album& album) {
    addFrame(album, {"panel", 120, 120, panel(120, 120, 28, edge(ticket(8, 8, 104, 104, 13), 2.2)), 40, 40, 40, 40});
    addFrame(album, {"panel-plain", 120, 120, panel(120, 120, 28, {}), 40, 40, 40, 40});
    addFrame(album, {"well", 60, 60, sunken(60, 60, 20), 24, 24, 24, 24});
    for (auto& ink : buttons)
        for (bool pressed : {false, true})
            addFrame(album, {std::string("button-") + ink.name + (pressed ? ":pressed" : ""), 88, 124,
                             button(ink, 88, 124, 24, pressed), 32, 30, 32, 38});
    addFrame(album, {"tab", 124, 100, tab(124, 100, false, "#1F2D62", "#17224E"), 30, 30, 30, 6});
    // Side borders of 58 take in both round ends of the gold bar, so only its straight middle
    // stretches. The lower border of 18 holds its full height.
    addFrame(album, {"tab:on", 124, 100, tab(124, 100, true, "#4660B4", panelTop), 58, 30, 58, 18});
    addFrame(album, {"tab:locked", 124, 100, tab(124, 100, false, "#141D45", "#141D45"), 30, 30, 30, 6});
    // In all three pills the side borders exceed the end radius by 2: 34 for 32, 43 for 41, 58 for
    // 56. The round ends are thus never stretched.
    addFrame(album, {"pill", 80, 64, pill(80, 64), 34, 0, 34, 0});
    addFrame(album, {"pill-middle", 100, 82, pill(100, 82), 43, 0, 43, 0});
    addFrame(album, {"pill-large", 128, 112, pill(128, 112), 58, 0, 58, 0});
    addFrame(album, {"level", 96, 36, levelTag("#3B4D8E"), 20, 0, 20, 0});
    addFrame(album, {"level:on", 96, 36, levelTag("#FFE9AE"), 20, 0, 20, 0});
    addFrame(album, {"choice", 88, 84,
                     fill(rectangle(0, 0, 88, 84, 19), downwards("#8FA5E6", "#2B3C7A")) +
                         fill(rectangle(2, 3, 84, 79, 17), across("#4C66BC", "#33478E", 24, 84, 0.38)),
                     24, 24, 24, 24});
    // The bar over a full screen: its gold line is its lower edge.
    addFrame(album, {"header", 16, 115,
                     fill(rectangle(0, 0, 16, 122), night, 0.3) +
                         fill(rectangle(0, 0, 16, 112), downwards(panelFoot, panelTop)) +
                         fill(rectangle(0, 112, 16, 3), lineGold),
                     4, 0, 4, 0});
    // A strip of night that fades at both ends.
    Shape strip = rectangle(0, 0, 308, 74), line = rectangle(0, 0, 308, 2.4);
    // The third value of a stop is its opacity, so the gold line runs out to nothing at both ends.
    Paint glimmer = sideways({{0, lineGold, 0}, {0.25, lineGold}, {0.75, lineGold}, {1, lineGold, 0}});
    Paint dusk = sideways({{0, well, 0},
                           {0.06, well, 0.12},
                           {0.16, well, 0.74},
                           {0.24, well, 0.92},
                           {0.76, well, 0.92},
                           {0.84, well, 0.74},
                           {0.94, well, 0.12},
                           {1, well, 0}});
    // The lower line starts at 71.6 and is 2.4 high, so it ends exactly at 74. Borders of 4 keep
    // both lines from thickening, while the sides have none and the fades stretch with the width.
    addFrame(album, {"alert", 308, 74, fill(strip, dusk) + fill(line, glimmer) + fill(line.moved(0, 71.6), glimmer), 0,
                     4, 0, 4});
}

}  // namespace art
