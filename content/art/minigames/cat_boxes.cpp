// The guild's search: some of the boxes hide a cat.
#include "../figures/body.h"
#include "../town/carpentry.h"

namespace art {

using namespace town;

namespace {
const Ink card = "#DDA468", ginger = "#F59A48", tabby = "#C9642E";

// Stands on y 0 with its middle at x 0 and its top at -104; the lid, the flaps and the cats are
// placed by these numbers.
Drawing boxFront() {
    return lit(rectangle(-76, -104, 152, 104, {0, 0, 7, 7}), card, {.shade = {14, 7}}) +
           fill(oval(-4, -34, 15, 12) | disc(-22, -50, 6) | disc(-10, -60, 6) | disc(4, -60, 6) | disc(15, -50, 6),
                dark(card, 0.36));
}

Drawing shutBox(double lifted) {
    const Drawing lid = lit(rectangle(0, -32, 168, 32, 6), bright(card, 0.16), middlePart) +
                        fill(rectangle(68, -32, 30, 32), "#C9574A");
    // The lid's lower left corner lies on zero while it is turned, so that corner is the hinge;
    // moving it first would swing the lid around a point on the floor.
    return boxFront() + fill(rectangle(-76, -104, 152, 16), timber, 0.3) + lid.turned(-lifted).moved(-84, -96);
}

Drawing openBox(const Drawing& inside) {
    const Shape flap = polygon({{76, -104}, {108, -130}, {92, -150}, {62, -122}});
    // Painted from back to front: flaps, inner wall, contents, front. Whatever hangs lower than
    // -104 in `inside` is therefore hidden by the front.
    return lit(flap | flap.scaled(-1, 1).grown(0.1), bright(card, 0.16), smallPart) +
           fill(polygon({{-76, -103}, {-62, -124}, {62, -124}, {76, -103}}), "#6A3A3A") + inside + boxFront();
}

Drawing catHead() {
    const Shape ear = smooth({{14, -34, 1}, {46, -62, 1}, {50, -12, 1}}), ears = ear | ear.scaled(-1, 1).grown(0.1);
    const Shape head = oval(0, 0, 56, 44);
    Shape whiskers;
    for (double side : {-1., 1.})
        for (double y : {8., 22.}) whiskers |= ribbon({{side * 42, 12 + y * 0.2}, {side * 70, y}}, 2.2);
    // The ears go under the head, and the stripes are cut by its outline so that they can't stick
    // out at the top.
    return lit(ears.grown(2), ginger, smallPart) + fill(ears.grown(-6), "#F8B8B0") + lit(head, ginger) +
           fill((lock(0, -46, 0, -20, 10) | lock(-16, -44, -13, -24, 8) | lock(16, -44, 13, -24, 8)) & head, tabby) +
           fill(oval(0, 21, 25, 18), cream) + eye(-23, -2, 8, 11) + eye(23, -2, 8, 11) + blush(-36, 16, 8, "#F0604A") +
           blush(36, 16, 8, "#F0604A") + smile(0, 20, 8) + fill(smooth({{-6, 9}, {6, 9}, {0, 16}}), "#E8607A") +
           fill(whiskers, cream);
}

Drawing fishBone() {
    Shape bone = ribbon({{0, 0}, {0, -60}}, 6) | smooth({{-20, -58, 1}, {0, -92}, {20, -58, 1}});
    for (double y : {-18., -32., -46.}) bone |= ribbon({{-17, y + 6}, {0, y}, {17, y + 6}}, 5);
    return lit(bone, cream, thinPart) + fill(disc(-3, -72, 4), ink);
}
}  // namespace

void drawCatBoxes(Album& album) {
    const Shape tail = ribbon({{60, -102}, {88, -102}, {98, -76}, {92, -50}, {102, -36}}, 16);
    // The tail is painted first and comes out from behind the box. The dark strip fills the gap
    // under the raised lid, and the eyes go on last: at x 52 the lid's edge rises by about 21 to
    // -117, which leaves just enough room for an eye from -117 to -107.
    const Drawing peeking = lit(tail, ginger, smallPart) +
                            inlay(tail, rectangle(80, -84, 40, 8) | rectangle(80, -64, 40, 8), tabby, smallPart) +
                            fill(rectangle(-70, -126, 144, 24), doorway) + shutBox(9) +
                            fill(oval(30, -110, 5, 4.4) | oval(52, -112, 5, 5), brightGold);
    // The paws are added after the box, so they lie over its front edge, while body and head sit
    // behind it.
    const Drawing caught = openBox(lit(oval(0, -104, 42, 30), ginger) + catHead().moved(0, -150)) +
                           lit(oval(-34, -102, 16, 12) | oval(34, -102, 16, 12), cream, smallPart) +
                           fill(sparkle(-88, -180, 17, 0.22) | sparkle(88, -194, 13, 0.22), brightGold);
    const std::pair<std::string, Drawing> boxes[] = {
        {"not_catch_cat_box_fake", shutBox(0)},
        {"not_catch_cat_box_real", peeking},
        {"catched_cat_box_real", caught},
        {"catched_cat_box_fake",
         openBox(fishBone().turned(18).moved(0, -96) + smoke({"#D8CCE0", "#EADFEA"}).moved(-44, -116))}};
    // All four share one frame and one shadow with the box on the same spot, so an icon can
    // replace another without a jump.
    for (auto& [name, box] : boxes)
        album.add("guild-search",
                  {.name = "icon/" + name, .drawing = shadow(94) + box, .frame = Box::sized(-120, -220, 240, 240)});
    album.add("guild-search", {.name = "guild/cat",
                               .drawing = catHead().moved(0, 9).scaled(0.66),
                               .frame = Box::sized(-48, -48, 96, 96),
                               .greyTwin = true});
}

}  // namespace art
