/*
 * Draws four pictures of fire and adds them as "fx/flame-1" to "fx/flame-4", each from three
 * sheets of the same five tongues, the smaller and paler in front.
 */
#include "../gallery.h"

namespace art {

namespace {
/// Paper flames behind somebody, at one of four moments: every tongue stretches and bends in its own time.
Drawing flames(int moment) {
    struct Tongue {
        double x, height, width, bend;
    };
    const Tongue tongues[] = {
        {-104, 150, 58, -20}, {-58, 236, 74, 16}, {0, 300, 88, -14}, {56, 226, 74, -18}, {102, 158, 56, 18}};
    auto sheet = [&](double size, double late) {
        Shape fire = oval(0, -6, 128 * size, 34 * size);
        for (int i = 0; i < 5; i++) {
            const Tongue& t = tongues[i];
            // A step of a quarter wave brings moment 4 back to moment 0, so the pictures can go
            // round. The tongues and sheets start at different points of the wave; the middle
            // tongue of the largest sheet is between 266 and 334 high.
            const double wave = std::sin((moment / 4. + i * 0.37 + late) * 2 * 3.14159265);
            fire |= lock(t.x * size, 0, t.x * size + t.bend * wave * 1.4, -(t.height + 34 * wave) * size,
                         t.width * size, t.bend * wave, 0.3);
        }
        return fire;
    };
    return fill(sheet(1, 0), downwards({{0, "#FF5A2C", 0.95}, {1, "#F0413E", 0.75}})) +
           fill(sheet(0.76, 0.2), downwards("#FF9A3C", "#FFB04C")) +
           fill(sheet(0.5, 0.45), downwards("#FFD368", "#FFF3C4"));
}
}  // namespace

void drawFever(Album& album) {
    for (int i = 0; i < 4; i++)
        album.add("cast", {.name = "fx/flame-" + std::to_string(i + 1), .drawing = flames(i), .sharp = 0.8});
}

}  // namespace art
