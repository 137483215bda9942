#include "body.h"

namespace art {

Drawing skull(const Ink& skin, const Ink& shade) {
    return lit(smooth({{0, -106},
                       {38, -98},
                       {58, -64},
                       {57, -32},
                       {38, -6},
                       {12, 3},
                       {-24, -4},
                       {-48, -28},
                       {-54, -64},
                       {-36, -97}}),
               skin, {.shade = {5, 7}, .shadeInk = shade});
}

Drawing eye(double x, double y, double rx, double ry) {
    return fill(oval(x, y, rx, ry), ink) + fill(disc(x - rx * 0.3, y - ry * 0.42, rx * 0.42), "#FFF8E6") +
           fill(oval(x + rx * 0.1, y + ry * 0.5, rx * 0.52, ry * 0.27), "#8A6BB8");
}

Drawing shutEye(double x, double y, double width) {
    return fill(ribbon({{x - width, y}, {x, y + width * 0.55}, {x + width, y}}, 4), ink);
}

Drawing sleepyEye(double x, double y, double k) {
    Shape open = oval(x, y, 9 * k, 11 * k), lid = rectangle(x - 12 * k, y - 14 * k, 24 * k, 14 * k);
    return fill(open - lid, "#FFF8E6") + fill((oval(x - 2, y + 1, 5.4 * k, 8 * k) & open) - lid, ink) +
           fill(ribbon({{x - 10 * k, y}, {x + 10 * k, y}}, 4), ink);
}

Drawing brow(double x, double y, double width, double turn, const Ink& ink, double thick) {
    return fill(rectangle(-width / 2, -thick / 2, width, thick, thick / 2).turned(turn).moved(x, y), ink);
}

Drawing blush(double x, double y, double radius, const Ink& ink) {
    return fill(oval(x, y, radius, radius * 0.6), ink, 0.5);
}

Drawing smile(double x, double y, double w) {
    return fill(smooth({{x - w, y, true},
                        {x, y + w * 0.25},
                        {x + w, y - 1, true},
                        {x + w * 0.6, y + w * 0.84},
                        {x, y + w * 1.1},
                        {x - w * 0.65, y + w * 0.78}}),
                "#8E2F3A") +
           fill(oval(x + w * 0.02, y + w * 0.82, w * 0.46, w * 0.24), "#F0837A");
}

Drawing lip(double x, double y, double w) {
    return fill(ribbon({{x - w, y}, {x, y + w * 0.45}, {x + w, y - 1}}, 3.4), "#9A4238");
}

Drawing strands(const std::vector<Strand>& strands, const Ink& ink, const Light& light) {
    Drawing hair;
    for (auto& s : strands) hair += lit(lock(s.x0, s.y0, s.x1, s.y1, s.width, s.bend), ink, light);
    return hair;
}

Drawing leg(const Ink& cloth, const Ink& boot, const Ink& cuff) {
    return lit(rectangle(-14, -10, 29, 52, {14, 14, 6, 6}), cloth, {.shade = {6, 0}}) +
           lit(smooth({{-16, 32, 1},
                       {17, 32, 1},
                       {17, 58},
                       {34, 66},
                       {38, 79},
                       {30, 82},
                       {-10, 82},
                       {-17, 78},
                       {-16, 56}}),
               boot, middlePart) +
           lit(rectangle(-19, 26, 39, 14, 7), cuff, {.shade = {5, 4}});
}

Drawing arm(const Ink& sleeve, const Ink& glove, const Ink& cuff) {
    return lit(smooth({{-13, -6}, {0, -14}, {13, -6}, {15, 20}, {13, 42}, {-12, 42}, {-14, 18}}), sleeve,
               {.shade = {6, 3}}) +
           lit(smooth({{-15, 34}, {0, 30}, {16, 34}, {15, 50}, {-13, 50}}), cuff, {.shade = {5, 4}}) +
           lit(smooth({{-13, 52}, {0, 47}, {14, 52}, {16, 66}, {2, 76}, {-12, 68}}), glove, {.shade = {5, 5}});
}

Part groundShadow(double width) {
    return {.slot = "shadow",
            .bone = "root",
            .drawing = fill(oval(width * 0.15, 4, width, width * 0.17), "#6A2A3E", 0.42),
            .coarse = 3};
}

std::vector<Bone> humanBones() {
    return {{"root"},
            {"hip", "root", 0, -80},
            {"chest", "hip", 0, -80},
            {"cape", "chest", -6, -162},
            {"armF", "chest", 28, -152},
            {"handF", "armF", 30, -92},
            {"legF", "hip", 17, -82},
            {"legN", "hip", -15, -82},
            {"head", "chest", 3, -168, 0, 0.9},
            {"armN", "chest", -29, -152},
            {"handN", "armN", -28, -92}};
}

}  // namespace art
