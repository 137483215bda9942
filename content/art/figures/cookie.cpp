#include "body.h"
#include "moves.h"

namespace art {

namespace {
const Ink dough = "#C98245", icing = "#FFF3E4", berry = "#E4537A", mint = "#7FCBB0", paper = "#F28DB6";

/// A line of icing, squeezed on by hand.
Drawing piped(const std::vector<Point>& line, double width = 5) { return fill(ribbon(line, width), icing); }

Drawing face() {
    return lit(smooth({{-2, -108}, {42, -94}, {58, -56}, {46, -14}, {4, 2}, {-42, -12}, {-60, -52}, {-46, -94}}), dough,
               {.shade = {9, 10}}) +
           piped({{-44, -22}, {-30, -10}, {-14, -6}, {4, -8}, {20, -14}}, 4.4) +
           fill(disc(-52, -32, 7) | disc(14, -30, 8), berry, 0.6) + brow(-40, -66, 20, 22, "#6E3A22", 7) +
           brow(0, -68, 24, -18, "#6E3A22", 7);
}

Drawing sweetEye(double x, double k) {
    return fill(oval(x, -48, 9 * k, 11 * k), icing) + fill(oval(x - 2, -47, 5.4 * k, 8 * k), "#3A1A2E") +
           fill(disc(x - 4, -51, 2.2 * k), "#FFFFFF");
}

/// He wears a cupcake.
Drawing cupcake() {
    Shape cup = polygon({{-50, -84}, {-62, -122}, {60, -122}, {48, -84}});
    Drawing pleats;
    for (int i = 0; i < 5; i++)
        pleats += fill(
            polygon({{-49 + i * 22., -84}, {-57 + i * 26., -122}, {-46 + i * 26., -122}, {-40 + i * 22., -84}}) & cup,
            icing, 0.5);
    Shape cream = smooth({{-68, -118},
                          {-62, -138},
                          {-44, -146},
                          {-46, -162},
                          {-20, -172},
                          {0, -194, 1},
                          {22, -170},
                          {44, -160},
                          {44, -146},
                          {62, -138},
                          {68, -118},
                          {0, -108}});
    return lit(cup, paper, {.shade = {10, 5}}) + pleats + lit(cream, icing, {.shade = {10, 10}, .depth = 0.2}) +
           fill(ribbon({{-44, -144}, {-8, -134}, {40, -146}}, 3) | ribbon({{-28, -166}, {-2, -158}, {26, -166}}, 3),
                "#E9C9C4") +
           lit(disc(2, -194, 14), berry, {.shade = {4, 5}});
}

Drawing body() {
    Shape coat = onChest(smooth({{-38, -164},
                                 {0, -174},
                                 {40, -164},
                                 {52, -124},
                                 {48, -84},
                                 {34, -62},
                                 {0, -56},
                                 {-34, -62},
                                 {-48, -84},
                                 {-52, -124}}));
    Drawing buttons;
    int i = 0;
    for (double y : {-66, -44, -22})
        buttons += lit(disc(-12, y, 8), std::array{berry, mint, Ink("#F7C25C")}[i++], {.shade = {3, 3}});
    return lit(coat, dough, {.shade = {12, 10}}) + fill(edge(coat.grown(-6), 4), icing) + buttons;
}

Drawing limb(const Ink& ink, const Ink& line) {
    return lit(smooth({{-16, -8}, {0, -17}, {16, -8}, {18, 30}, {20, 62}, {2, 76}, {-18, 62}, {-16, 28}}), ink,
               {.shade = {7, 6}}) +
           fill(ribbon({{-15, 44}, {-6, 50}, {2, 44}, {10, 50}, {18, 44}}, 4.4), line);
}

Drawing foot(const Ink& ink, const Ink& line) {
    return lit(smooth({{-18, -10}, {18, -10}, {20, 50}, {22, 78}, {0, 83}, {-34, 82}, {-42, 68}, {-24, 50}}), ink,
               {.shade = {8, 7}}) +
           fill(ribbon({{-20, 40}, {-10, 46}, {0, 40}, {10, 46}, {19, 40}}, 4.4), line);
}

/// A spear of rock candy, bent like a cane.
Drawing cane() {
    Shape stick = ribbon({{0, 90}, {0, -40}, {0, -120}, {-14, -148}, {-38, -142}, {-46, -118}}, 17);
    Drawing stripes;
    for (int i = -9; i < 7; i++)
        stripes += fill(
            stick & polygon({{-60, i * 26. + 8}, {20, i * 26. - 16}, {20, i * 26. - 4}, {-60, i * 26. + 20}}), berry);
    return lit(stick, icing, {.shade = none}) + stripes +
           fill((stick - stick.moved(-5, -2)).cleaned(0.4), "#7A2A5C", 0.25);
}
}  // namespace

/// A soldier of the candy kingdom.
void drawCookie(Album& album) {
    Puppet cookie{.name = "cookie", .page = "foes", .size = 1, .sharp = 1.2};
    cookie.bones = {{"root"},
                    {"hip", "root", 0, -80},
                    {"chest", "hip", 0, -80},
                    {"head", "chest", -4, -164, 0, 0.92},
                    {"armN", "chest", 44, -146, -36},
                    {"handN", "armN", 44, -84, 52},
                    {"armF", "chest", -42, -146, 26},
                    {"legN", "hip", 20, -82},
                    {"legF", "hip", -20, -82}};
    Ink far = dark(dough, 0.2), farIcing = dark(icing, 0.16);
    cookie.parts = {
        groundShadow(82),
        {"cane", "handN", cane()},
        {"armF", "armF", limb(far, farIcing)},
        {"legF", "legF", foot(far, farIcing)},
        {"legN", "legN", foot(dough, icing)},
        {"body", "chest", body()},
        {"head", "head", face()},
        {"eyes", "head", sweetEye(-38, 0.94) + sweetEye(-2, 1)},
        {"eyes", "head", shutEye(-38, -46, 8) + shutEye(-2, -46), "shut"},
        {"hat", "head", cupcake()},
        {"caneFront", "handN", cane(), "", false},
        {"armN", "armN", limb(dough, icing)},
    };
    addRegalia(cookie, {0, -172}, 0.8, "#B8497A");
    addHumanMoves(cookie, {.facing = -1, .stride = 20});
    addSlam(cookie, "cane", 0.8);
    album.add(cookie);
}

}  // namespace art
