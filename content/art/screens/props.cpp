/*
 * Builds the ornaments that the large pictures share, and puts finished pictures into the album.
 * Shapes are bare outlines; filling or lighting turns them into drawings, which are summed from
 * back to front, so the order of the terms decides what covers what. The add functions give a
 * picture its name and the box it counts as. The last functions go the other way and take icons,
 * figures and landscapes out of the album, so these must have been added before.
 */
#include "props.h"

#include <algorithm>
#include <stdexcept>

#include "../land/land.h"

namespace art::prop {

void add(Album& album, const std::string& page, const std::string& name, const Drawing& drawing, double w, double h,
         double sharp) {
    // The frame comes from `w` and `h`, not from the drawing, so a glow that reaches further
    // doesn't change the size the picture counts as.
    album.add(page,
              {.name = "ui/" + name, .drawing = drawing, .sharp = sharp, .frame = Box::sized(-w / 2, -h / 2, w, h)});
}

void addFramed(Album& album, const std::string& page, const std::string& name, const Drawing& drawing, double w,
               double h, int unstretched) {
    constexpr int corner = 24;
    const Shape board = rectangle(-w / 2, -h / 2, w, h, corner);
    Drawing view = drawing + fill(edge(board, 4), downwards("#FFE9AE", "#B97A2E"));
    // The drawing may reach beyond the board, so its box is set back to the board's before it
    // serves as the frame.
    view.box = board.box();
    album.add(page, {.name = "ui/" + name,
                     .drawing = view,
                     .frame = view.box,
                     .cut = {unstretched ? corner : 0, 0, unstretched, 0},
                     .window = board});
}

void addBackdrop(Album& album, const std::string& name, const Drawing& drawing) {
    album.add("backdrop-" + name,
              {.name = "ui/" + name, .drawing = drawing, .filled = Box::sized(0, 0, 1920, canvasHeight)});
}

Drawing View::sky(const std::vector<Stop>& stops) const {
    return fill(rectangle(-wide / 2, -high / 2, wide, high), downwards(stops));
}

Drawing View::hill(double y, double tilt, const Ink& ink) const {
    // The sides and the foot lie 20 outside the view, so that their edges don't show once the
    // picture is cut to its frame. A positive `tilt` lowers the left end and raises the right one.
    const double x = wide / 2 + 20, foot = high / 2 + 20;
    return lit(
        smooth({{-x, y + tilt, 1}, {-wide / 4, y - 12}, {40, y + 10}, {x, y - tilt, 1}, {x, foot, 1}, {-x, foot, 1}}),
        ink, {.shade = none, .rim = {0, 3.4}});
}

Shape around(const Shape& shape, int count) {
    Shape all;
    // 360. keeps the division in floating point: for a count of 7 the step is 51.43 degrees, where
    // whole numbers would give 51 and leave a wider last gap. A count of 0 gives an empty shape.
    for (int i = 0; i < count; i++) all |= shape.turned(i * 360. / count);
    return all;
}

Drawing lifted(const Shape& shape, const Ink& ink, const Light& light) {
    // The shadow follows the light's shade: `broad`, with a shade of 11 by 12, throws it 5.5 to
    // the right and 9.6 down.
    return shadowOf(shape, light.shade.x * 0.5, light.shade.y * 0.8, 0.28) + lit(shape, ink, light);
}

Drawing glow(double radius, const Ink& ink, double opacity) {
    return fill(disc(0, 0, radius),
                outwards({{0, ink, opacity}, {0.3, ink, opacity * 0.7}, {0.65, ink, opacity * 0.22}, {0.98, ink, 0}}));
}

Drawing sunburst(double radius, int count, const Ink& ink, double opacity) {
    // A ray is 3 * radius / count wide at its end, a little under half of its share of the circle:
    // for radius 190 and 12 rays, 47.5 of about 99.5.
    const double half = radius * 1.5 / count;
    // The thin hoop makes the outline's box square, which keeps the gradient round.
    const Shape rays = (around(polygon({{0, 0}, {-half, -radius}, {half, -radius}}), count) & disc(0, 0, radius)) |
                       hoop(0, 0, radius, radius - 1);
    // The ink is gone at 0.98, and the hoop starts further out, at 83 / 84 = 0.988 for a radius of
    // 84, so it widens the box without being seen.
    return fill(rays, outwards({{0, ink, opacity}, {0.45, ink, opacity * 0.6}, {0.98, ink, 0}}));
}

Drawing twinkles(const std::vector<Spot>& spots, const Ink& ink) {
    Drawing all;
    for (auto& spot : spots) all += fill(sparkle(spot.x, spot.y, spot.size, 0.2), ink);
    return all;
}

Drawing hangingStars(const std::vector<Spot>& spots, double top) {
    Drawing all;
    for (auto& [x, y, size] : spots)
        all += fill(rectangle(x - 1, top, 2, y - top), "#FFE9B8", 0.4) + glow(size * 2.4, lamplight, 0.3).moved(x, y) +
               lit(star(x, y, size, size * 0.5, 5).cleaned(size * 0.06), brightGold, smallPart);
    return all;
}

Drawing bunting(double width, double sag, int count) {
    const Ink inks[] = {ember, brightGold, "#35BDAA", cream, "#4FA9EE"};
    const double half = width / count * 0.42;
    Drawing flags;
    std::vector<Point> string{{0, 0}};
    for (int i = 0; i < count; i++) {
        const double t = (i + 0.5) / count;
        // A parabola that is 0 at both ends and `sag` in the middle, where 4 * t * (1 - t) is 1.
        string.push_back({t * width, sag * 4 * t * (1 - t)});
        // Turns the flag along the string. The slope is 4 * sag / width * (1 - 2 * t), and 220
        // stands near 4 * 57.3, which makes it degrees: width 400, sag 40 and t = 0.1 give 17.6,
        // where the exact angle is 17.7.
        const Shape flag = polygon({{-half, 0}, {half, 0}, {0, half * 2.2}}).turned(sag / width * 220 * (1 - 2 * t));
        flags += lit(flag.moved(string.back().x, string.back().y), inks[i % 5], smallPart);
    }
    string.push_back({width, 0});
    return flags + fill(ribbon(string, 3), "#FFE9B8");
}

Drawing gem(double r, const Ink& ink) {
    // Equal inner and outer radii make a star of four points an octagon; the turn lays one of its
    // sides flat on top.
    const Shape stone = star(0, 0, r, r, 4, -67.5);
    return fill(stone, dark(ink, 0.35)) +
           fill(stone & polygon({{-r * 2, r * 2}, {r * 2, -r * 2}, {-r * 2, -r * 2}}), bright(ink, 0.4)) +
           fill(stone.scaled(0.62), ink) + fill(sparkle(-r * 0.3, -r * 0.32, r * 0.42, 0.22), "#FFFFFF");
}

Drawing crown(const Ink& metal) {
    const Shape points = polygon({{-50, -6}, {-64, -66}, {-28, -40}, {0, -84}, {28, -40}, {64, -66}, {50, -6}});
    return lifted(points, metal, middlePart) +
           lit(paired(disc(64, -68, 9)) | disc(0, -86, 11), bright(metal, 0.5), smallPart) +
           lit(rectangle(-56, -16, 112, 18, 8), bright(metal, 0.25), smallPart) + gem(11, "#E8355E").moved(0, -36);
}

Drawing laurel(double radius, const Ink& ink) {
    const double leaf = radius * 0.36;
    Drawing all = fill(
        hoop(0, 0, radius + 3, radius - 3) & rectangle(-radius * 2, -radius * 0.4, radius * 4, radius * 2), dark(ink));
    // From the tips down to the foot, so that lower leaves overlap the ones above them.
    for (int i = 6; i >= 0; i--) {
        auto placed = [&](const Shape& shape) { return paired(shape.moved(0, radius).turned(-14 - i * 16.5)); };
        all += lit(placed(lock(0, 0, leaf * 0.9, -leaf * 0.55, leaf * 0.38, 0, 0.5)), dark(ink, 0.15), smallPart) +
               lit(placed(lock(0, 0, leaf, leaf * 0.36, leaf * 0.42, 0, 0.5)), ink, smallPart);
    }
    return all;
}

Drawing wings(const Ink& ink, const Ink& deep) {
    const Point tips[] = {{178, 92}, {218, 42}, {244, -22}, {250, -104}};
    Drawing all;
    // From the lowest feather to the highest, each over the one before. The share of `deep` falls
    // from 0.6 to 0, so the top feather is pure `ink`.
    for (int i = 0; i < 4; i++)
        all += lifted(paired(lock(60, 36 - i * 10, tips[i].x, tips[i].y, 50 + i * 4, 20, 0.55)),
                      blend(ink, deep, 0.6 - i * 0.2), {.shade = {5, 6}, .shadeInk = blend(ink, deep, 0.9 - i * 0.15)});
    return all;
}

Drawing streamer(double w, double h, const Ink& ink) {
    const double x = w / 2, y = h / 2, drop = h * 0.22;
    const Shape tails = paired(polygon({{x - y, drop - y},
                                        {x + h * 0.8, drop - y},
                                        {x + h * 0.48, drop},
                                        {x + h * 0.8, drop + y},
                                        {x - y, drop + y}}));
    const Shape face = rectangle(-x, -y, w, h, 6);
    return lifted(tails, dark(ink, 0.25), middlePart) +
           fill(paired(polygon({{x - y, y - 2}, {x, y - 2}, {x - y, y + drop}})), dark(ink, 0.65)) +
           fill(face, downwards(ink, dark(ink, 0.22))) + fill(face - face.moved(2, 3), rimOf(ink)) +
           fill(rectangle(-x, 9 - y, w, 3) | rectangle(-x, y - 11, w, 3), brightGold, 0.9);
}

Drawing dais(double r, const Ink& cloth) {
    const double depth = r * 0.17, high = r * 0.22;
    const Shape floor = oval(0, 0, r, depth);
    const Shape drum = rectangle(-r, 0, r * 2, high) | floor.moved(0, high);
    Shape swags, boards;
    Drawing studs;
    for (int i = 0; i < 8; i++) {
        // The angles run from 11.25 to 168.75 degrees, where the sine is positive: swags and studs
        // go round the front half of the drum, and the swags get narrower towards the sides.
        const double angle = (i + 0.5) * M_PI / 8, x = r * std::cos(angle), y = depth * std::sin(angle);
        swags |= oval(x, y, r * 0.2 * std::sin(angle) + 2, high * 0.68);
        // The boards fan out from 0.7 * x at the back to 1.1 * x in front, as in perspective.
        boards |= polygon({{x * 0.7, -depth}, {x * 0.7 + 2, -depth}, {x * 1.1 + 2.6, depth}, {x * 1.1, depth}});
        studs += fill(disc(x, y + high * 0.32, r * 0.016), lamplight);
    }
    return fill(oval(r * 0.03, high * 1.2, r * 1.05, depth), night, 0.3) +
           lit(drum, dark(cloth, 0.5), {.shade = {r * 0.1, 0}, .rim = none}) +
           inlay(drum, swags.moved(0, r * 0.02), gold, {.shade = {r * 0.1, 0}}) +
           inlay(drum, swags, cloth, {.shade = {r * 0.1, 0}}) + studs +
           lit(floor.grown(r * 0.02), gold, {.shade = {0, r * 0.015}}) +
           fill(floor.grown(-r * 0.015), downwards("#E9A04E", "#FFD596")) +
           fill(floor.grown(-r * 0.015) & boards, "#B5541B", 0.3);
}

Drawing present(double w, double h, const Ink& paper, const Ink& band) {
    const Light light{.shade = {w * 0.08, 3}};
    const Shape box = rectangle(-w / 2, -h, w, h, 6), lid = rectangle(-w * 0.56, -h * 1.06, w * 1.12, h * 0.28, 6);
    // Longer than the box on purpose: the inlays cut it to the box and to the lid, so one strip
    // serves both.
    const Shape tape = rectangle(-w * 0.09, -h * 2, w * 0.18, h * 2);
    const Shape loop = smooth({{0, 0, 1}, {14, -28}, {38, -34}, {43, -12}, {26, -1}}) - oval(26, -17, 9, 5);
    return lifted(box, paper, light) + inlay(box, tape, band, light) + fill(box & lid.moved(0, h * 0.06), night, 0.25) +
           lit(lid, bright(paper, 0.15), light) + inlay(lid, tape, band, light) +
           (lit(paired(loop).scaled(w / 100), band, smallPart) + lit(disc(0, -w * 0.04, w * 0.09), band, smallPart))
               .moved(0, -h * 1.06);
}

Drawing orb(double radius, const Ink& ink) {
    return fill(disc(0, 0, radius * 2.2), ink, 0.11) + fill(disc(0, 0, radius * 1.5), ink, 0.2) +
           fill(disc(0, 0, radius), ink);
}

Drawing icon(const Album& album, const std::string& name, double size) {
    // Takes the icon as 96 wide, so a size of 280 scales it by about 2.92.
    return album.drawing("ui", "icon/" + name).scaled(size / 96);
}

static Drawing atRest(const Album& album, const std::string& figure, double height, bool shadow) {
    auto found = std::ranges::find(album.puppets(), figure, &Puppet::name);
    if (found == album.puppets().end()) throw std::runtime_error("Nobody is called " + figure);
    // A copy, so that leaving out the shadow doesn't change the puppet in the album.
    Puppet puppet = *found;
    if (!shadow) std::erase_if(puppet.parts, [](const Part& part) { return part.slot == "shadow"; });
    const Drawing whole = puppet.atRest("root");
    // The feet are on zero, so the top of the box is negative and -y0 is the figure's height: with
    // a top at -580, a height of 290 gives a scale of 0.5. A figure has to rise above zero for
    // this to work.
    return whole.scaled(height / -whole.box.y0);
}
Drawing standing(const Album& album, const std::string& figure, double height) {
    return atRest(album, figure, height, true);
}
Drawing flying(const Album& album, const std::string& figure, double height) {
    return atRest(album, figure, height, false);
}

Drawing vista(const Album& album, const std::string& land) {
    auto layer = [&](const char* name) { return album.drawing("land-" + land, "land/" + land + "/" + name); };
    // The sky is stretched sideways by lap / 16 and keeps its height; the other sheets are laid
    // over it unscaled, from the farthest to the nearest.
    Drawing view = layer("sky").scaled(lap / 16, 1);
    for (auto name : {"sun", "far", "castle", "middle", "field", "front"}) view += layer(name);
    return view;
}

}  // namespace art::prop
