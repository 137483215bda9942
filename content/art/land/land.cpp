/*
 * Makes the paper pieces the lands share and registers them in the album. A land calls addClimate,
 * addThing and addHills, which file sprites as "land/KINGDOM/NAME" on the page "land-KINGDOM";
 * addIsland puts a small icon on the page "world" instead. drawViews reads those sprites back by
 * name and stacks them, so the lands have to be drawn before it. Scenery repeats after `lap`,
 * which is why ridges are continued past both ends and loose things go through lapped.
 */
#include "land.h"

namespace art {

namespace {
/// Keeps the rows between `top` and `foot`; below, nearer sheets hide it.
void addLayer(Album& album, const std::string& kingdom, const std::string& name, const Drawing& drawing, double top,
              double foot) {
    // Box{} takes two corners, Box::sized a corner and a size: for "far" the filled part is y 480
    // to 660, 180 rows, while the frame remains the whole canvas.
    album.add("land-" + kingdom, {.name = "land/" + kingdom + "/" + name,
                                  .drawing = drawing,
                                  .frame = Box::sized(0, 0, lap, canvasHeight),
                                  .filled = Box{0, top, lap, foot}});
}
}  // namespace

Drawing lapped(const Drawing& drawing) {
    Drawing all = drawing;
    // A tree from x -30 to 90 gets a copy from 2010 to 2130, whose first 30 units fill the right
    // end. Both tests look at the box of `drawing`, not of `all`: after the first copy `all`
    // reaches past `lap` and would be copied back needlessly.
    if (drawing.box.x0 < 0) all += drawing.moved(lap, 0);
    if (drawing.box.x1 > lap) all += drawing.moved(-lap, 0);
    return all;
}

Drawing sheet(const Sheet& sheet) {
    constexpr double deep = canvasHeight + 60;
    std::vector<Point> outline{{-lap, deep, true}};
    // The ridge is laid down three times, so a point at x 100 also appears at -1940 and 2140. That
    // way the curve has real neighbours on both sides of the seam and runs through it without a
    // kink. Ridge points must go from left to right within 0 and `lap`.
    for (int round = -1; round <= 1; round++)
        for (auto& p : sheet.ridge) outline.push_back({p.x + round * lap, p.y, p.sharp});
    outline.push_back({lap * 2, deep, true});
    // The cut leaves 40 units beyond both ends and 60 below the canvas. The shadow moved 14 to the
    // right still starts at -26, and the rim's strip at the left cut edge stays outside the
    // picture.
    Shape paper = smooth(outline) & rectangle(-40, 0, lap + 80, deep);
    // Two shadows peep out above the ridge, onto whatever lies behind; with a shade of 0.2 they
    // have opacities 0.2 and 0.12. The rim is the paper minus itself moved down, which leaves a
    // strip about `rimHeight` thick along the ridge.
    return fill(paper.moved(14, -2), "#4A1D4C", sheet.shade) + fill(paper.moved(2, -9), "#4A1D4C", sheet.shade * 0.6) +
           fill(paper, sheet.paint) + fill(paper - paper.moved(3, sheet.rimHeight), sheet.rim, 0.9);
}

void addThing(Album& album, const std::string& kingdom, const std::string& name, const Drawing& drawing) {
    album.add(
        "land-" + kingdom,
        {.name = "land/" + kingdom + "/" + name, .drawing = drawing, .frame = Box::sized(0, 0, lap, canvasHeight)});
}

void addHills(Album& album, const std::string& kingdom, const Drawing& far, const Drawing& middle,
              const Drawing& field) {
    // The bands overlap so that no gap shows: "far" ends at 660, where the middle sheet must
    // already cover it, and "middle" ends at 740, below the field's ridge. The middle band starts
    // as high as 452 to hold the trees on it. A taller tree or a lower ridge needs other numbers
    // here.
    addLayer(album, kingdom, "far", far, 480, 660);
    addLayer(album, kingdom, "middle", middle, 452, 740);
    addLayer(album, kingdom, "field", field, 680, canvasHeight);
}

void addIsland(Album& album, const Island& island) {
    Shape top = smooth({{-190, 0}, {-120, -40}, {0, -52}, {124, -40}, {190, 2}, {110, 40}, {-10, 50}, {-116, 38}});
    Shape cliff = smooth({{-188, 6, 1},
                          {-150, 66},
                          {-104, 62, 1},
                          {-74, 112},
                          {-30, 92, 1},
                          {10, 142},
                          {52, 96, 1},
                          {90, 106},
                          {120, 62, 1},
                          {158, 58},
                          {188, 8, 1}});
    // Puts the middle of the drawing's lower edge on zero, scales it to the height `tall`, then
    // moves it into place. This lets a castle drawn anywhere on the canvas land on the island: one
    // 392 high with `tall` 196 is halved. The box must have a height, as it is the divisor.
    auto standing = [](const Drawing& drawing, double tall, double x, double y) {
        const Box box = drawing.box;
        return drawing.moved(-(box.x0 + box.x1) / 2, -box.y1).scaled(tall / box.height()).moved(x, y);
    };
    Drawing all = fill((top | cliff).moved(12, 16), "#0E0924", 0.28) +
                  lit(cliff, island.cliff, {.shade = {12, 10}, .rim = {2.4, 3}}) +
                  lit(top, island.ground, {.shade = {3, 7}, .rim = {2, 4}, .depth = 0.16}) +
                  fill(ribbon({{-150, 8}, {-70, 22}, {40, 14}, {150, 6}}, 20), blend(island.ground, island.rim, 0.45)) +
                  standing(island.castle, 196, 58, -22) + standing(island.plant, 104, -112, -14) +
                  standing(island.plant, 62, 146, -4);
    // The frame runs from -220 to 220 and from -240 to 240, so zero is its middle. The castle's
    // top, at -22 - 196 = -218, just fits.
    album.add("world", {.name = "icon/world_" + island.kingdom,
                        .drawing = all,
                        .frame = Box::sized(-220, -240, 440, 480),
                        .greyTwin = true});
}

Drawing meadow(const Shape& blade, const Ink& ink, const Ink& light) {
    Drawing meadow;
    // A generator of its own, so the numbers start afresh with each meadow and don't depend on
    // what was drawn before.
    Scatter scatter(11);
    for (int i = 0; i < 16; i++)
        meadow += lapped(tuft(scatter, blade, ink, 5, {.shade = none, .rim = {1.6, 2}})
                             .scaled(scatter(0.3, 0.46))
                             .moved(scatter(20, 2030), scatter(728, 752)));
    for (auto& [x, y, w, h] : {std::tuple{380., 800., 300., 12.},
                               {900., 880., 420., 14.},
                               {1400., 800., 280., 11.},
                               {1240., 906., 240., 10.},
                               {160., 884., 200., 10.}})
        meadow += lapped(fill(oval(x, y, w, h), light, 0.45));
    return meadow;
}

Drawing crystals(const Ink& ink) {
    // A shard stands on zero and reaches 4 below it. It is turned before it is moved, so it leans
    // around its own foot. The second polygon covers the right half only; cut with the body it
    // becomes the dark facet, x 0 to 13 for the middle shard of width 26.
    auto shard = [&](double x, double turn, double h, double w) {
        Shape body = polygon({{-w / 2, 4}, {-w / 2, -h * 0.7}, {0, -h}, {w / 2, -h * 0.7}, {w / 2, 4}});
        return (lit(body, ink, {.shade = none}) +
                fill(body & polygon({{0, 10}, {0, -h}, {w, -h}, {w, 10}}), dark(ink, 0.3)))
            .turned(turn)
            .moved(x, 0);
    };
    return shard(-20, -24, 48, 18) + shard(20, 22, 56, 18) + shard(0, 0, 84, 26);
}

Drawing pavement(const Ink& ink, double opacity) {
    Shape joints;
    double top = 722, high = 11;
    // `top` advances by the old height before the height grows: rows start at 722, 733, 747.08 and
    // so on, ten of them, until `top` passes the canvas.
    for (int row = 0; top < canvasHeight; row++, top += high, high *= 1.28) {
        // A whole number of stones per row makes the pattern meet at the seam. The first row gives
        // 2040 / 70.4 = 28.98, so 28 stones about 72.9 wide; three is the least, however high the
        // row.
        const int count = std::max(3, int(lap / (high * 6.4)));
        const double wide = lap / count, line = 1.2 + high * 0.07;
        joints |= rectangle(0, top + high - line, lap, line);
        // Odd rows are shifted by half a stone, as in masonry.
        for (int i = 0; i < count; i++) joints |= rectangle((i + row % 2 * 0.5) * wide + 1, top, line * 1.6, high);
    }
    // The joints are one shape, so crossings don't turn darker under the opacity.
    return fill(joints, ink, opacity);
}

Drawing tuft(Scatter& scatter, const Shape& blade, const Ink& ink, int count, const Light& light) {
    Drawing tuft;
    for (int i = 0; i < count; i++) {
        // `side` runs from -1 to 1, which needs a `count` of at least two. With five blades it is
        // -1, -0.5, 0, 0.5, 1; the outer ones are 0.55 high before the scatter. The same value
        // turns and shifts a blade, so the tuft fans out from its foot, and `blade` has to stand
        // on zero.
        double side = double(i) / (count - 1) * 2 - 1, high = 1 - std::abs(side) * 0.45 + scatter(-0.1, 0.1);
        Shape one = blade.scaled(1, high).turned(side * 22 + scatter(-5, 5)).moved(side * 22, 6);
        tuft += lit(one, i % 2 ? ink : dark(ink, 0.14), light);
    }
    return tuft;
}

namespace {
Drawing cloud(const Ink& ink, const Ink& shade) {
    Shape puffs = oval(0, 0, 70, 34) | oval(-70, 12, 60, 24) | oval(66, 14, 64, 22) | oval(-20, -22, 44, 30) |
                  oval(34, -12, 40, 26);
    // Cuts the puffs off at y 22 for a flat underside.
    puffs = puffs - rectangle(-300, 22, 600, 90);
    return fill(puffs.moved(10, 12), "#5A2F6C", 0.16) +
           lit(puffs, ink, {.shade = {3, 11}, .rim = {2.4, 3}, .shadeInk = shade, .clean = 3.4});
}

/// The dark sheets that close the stage towards the one who watches.
Drawing front(const Climate& climate) {
    Scatter scatter(23);
    Drawing front;
    // These feet, near y 962, vanish behind the sheet added next; the darker tufts at 1000 are
    // hidden by the floor in the same way. The order of the four additions makes the depth.
    for (double x : {10, 90, 300, 365, 640, 930, 990, 1120, 1180, 1420, 1480, 1640, 1730, 1960})
        front += lapped(tuft(scatter, climate.blade, climate.tuft, 6).scaled(scatter(0.8, 1.15)).moved(x, 962));
    front += sheet({{{60, 958}, {330, 946}, {640, 962}, {980, 948}, {1300, 962}, {1620, 946}, {1900, 958}},
                    climate.front,
                    climate.frontRim,
                    0.16,
                    4});
    for (int i = 0; i < 9; i++)
        front += lapped(tuft(scatter, climate.blade, dark(climate.front, 0.35), 6, {.shade = none, .rim = {1, 1.2}})
                            .scaled(scatter(0.7, 1))
                            .moved(60 + i * 228 + scatter(-50, 50), 1000));
    return front + sheet({{{60, 1002}, {500, 992}, {900, 1004}, {1400, 992}, {1880, 1002}},
                          climate.floor,
                          blend(climate.frontRim, climate.front, 0.4),
                          0.16,
                          3});
}
}  // namespace

void addClimate(Album& album, const Climate& climate) {
    const std::string& name = climate.kingdom;
    std::string page = "land-" + name, folder = "land/" + name + "/";
    // Only 16 wide, as the colour changes downwards alone; drawViews stretches it to `lap`.
    album.add(page, {.name = folder + "sky",
                     .drawing = fill(rectangle(0, 0, 16, canvasHeight), downwards(climate.sky)),
                     .sharp = 0.25,
                     .filled = Box::sized(0, 0, 16, canvasHeight)});
    Drawing halo;
    // The discs lie on one another, so the glow grows towards the sun: 0.16 outside, about 0.34 in
    // the second ring and 0.57 in the innermost.
    for (auto& [radius, opacity] : {std::pair{430., 0.16}, {310., 0.22}, {210., 0.34}})
        halo += fill(disc(610, 300, radius), climate.halo, opacity);
    addThing(album, name, "sun",
             halo + fill(disc(614, 306, 112), dark(climate.halo, 0.12), 0.5) + fill(disc(610, 300, 110), climate.sun) +
                 climate.face.moved(610, 300));
    // An empty `hung` means clouds. Either way both sprites are drawn around zero, without a place
    // on the canvas.
    const bool clouds = climate.hung.svg.empty();
    const Ink hazy = blend(climate.cloud, climate.halo, 0.35),
              hazyShade = blend(climate.cloudShade, climate.halo, 0.35);
    album.add(page, {.name = folder + "cloud",
                     .drawing = clouds ? cloud(climate.cloud, climate.cloudShade) : climate.hung,
                     .sharp = 1.15});
    album.add(page, {.name = folder + "cloud-far",
                     .drawing = clouds ? cloud(hazy, hazyShade) : climate.hung.scaled(0.8),
                     .sharp = 0.85});
    album.add(page, {.name = folder + "mote", .drawing = climate.mote});
    // A blade 70 high can reach 70 * 1.1 * 1.15 = 88.6 in the back tufts; with its foot 6.9 below
    // 962 the tip is at 880.3, just inside this band. Taller blades would lose their tips.
    addLayer(album, name, "front", front(climate), 880, canvasHeight);

    // The wings of the stage: tall blades at both sides.
    auto reed = [&](double x0, double x1, double top, double width, double bend, double depth) {
        return lit(lock(x0, 990, x1, top, width, bend, 0.25), dark(climate.wing, depth),
                   {.shade = {8, 4}, .rim = {2.6, 3}});
    };
    Drawing left = reed(-34, 62, 700, 60, 26, 0) + reed(-20, 20, 610, 64, 16, 0.14) + reed(-30, 104, 812, 54, 24, 0.28);
    Drawing right = reed(270, 186, 690, 60, -26, 0) + reed(264, 222, 600, 62, -14, 0.14);
    // A post replaces the reeds on both sides. At 380 high it reaches y 610 on the left and,
    // scaled, 648 on the right, within the filled boxes below.
    if (!climate.post.svg.empty()) left = climate.post.moved(44, 990), right = climate.post.scaled(0.9).moved(212, 990);
    album.add(page, {.name = folder + "wing-left",
                     .drawing = left,
                     .frame = Box::sized(0, 0, 240, canvasHeight),
                     .filled = Box{0, 600, 110, 1000}});
    album.add(page, {.name = folder + "wing-right",
                     .drawing = right,
                     .frame = Box::sized(0, 0, 240, canvasHeight),
                     .filled = Box{160, 590, 240, 1000}});
}

/// Large and bright: the sky lies in the shade while somebody speaks.
static Drawing stars() {
    Scatter scatter(11);
    Drawing stars;
    for (int i = 0; i < 70; i++) {
        const double x = scatter(70, 1970), y = scatter(20, 470), size = scatter(6, 11);
        // Every fifth star is a sparkle, 14 out of 70. They fade towards the horizon: the factor
        // is 0.98 at y 20 and 0.48 at y 470.
        stars += fill(i % 5 ? disc(x, y, size * 0.42) : sparkle(x, y, size * 2.2, 0.22), "#FFF3C8",
                      scatter(0.7, 1) * (1 - y / 900));
    }
    return stars;
}

/// Stories are told before a land as it looks from one spot: all its sheets in one picture.
void drawViews(Album& album) {
    for (std::string land : {"lion", "sweet", "thorn", "dark", "night"}) {
        auto sheet = [&](const char* name) { return album.drawing("land-" + land, "land/" + land + "/" + name); };
        // From back to front: sky, stars, then the sheets in the order of the list, so hills cover
        // stars and the castle stands before "far". The cloud was drawn around zero and is moved
        // to its spot at the end.
        Drawing view = sheet("sky").scaled(lap / 16, 1);
        if (land == "dark" || land == "night") view += stars();
        for (auto name : {"sun", "far", "castle", "middle", "field", "front"}) view += sheet(name);
        album.add("views", {.name = "land/" + land + "/view",
                            .drawing = view + sheet("cloud").moved(1130, 250),
                            .sharp = 0.5,
                            .filled = Box::sized(60, 0, 1920, canvasHeight)});
    }
}

/// The stage's upper edge, where the threads hang from, and a thread.
void drawStage(Album& album) {
    std::vector<Point> hem{{-60, -20, true}};
    // Scallops are 60 wide, so the frame of 480 holds eight whole ones and its ends match. The
    // cloth goes on beyond the frame at both sides and above, which keeps its other edges and
    // their shadows out of sight.
    for (int i = -1; i <= 8; i++) {
        hem.push_back({i * 60. + 30, 15});
        hem.push_back({i * 60. + 60, 8, true});
    }
    hem.push_back({600, -20, true});
    Shape cloth = smooth(hem, 0.5);
    album.add("ui", {.name = "land/valance",
                     .drawing = fill(cloth.moved(3, 7), "#1A1438", 0.22) + fill(cloth.moved(0, 3), lineGold) +
                                fill(cloth, "#1B2858"),
                     .frame = Box::sized(0, 0, 480, 28),
                     .filled = Box::sized(0, 0, 480, 28)});
    album.add("ui", {.name = "land/thread",
                     .drawing = fill(rectangle(1, 0, 2, 16), "#FFE9B8", 0.4),
                     .filled = Box::sized(0, 0, 4, 16)});
}

}  // namespace art
