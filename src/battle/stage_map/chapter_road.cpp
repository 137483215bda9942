/*
 * Draws a curved row of dots between each pair of neighbouring children, following their order and
 * positions in the node.
 */
#include "battle/stage_map/chapter_road.h"

#include "engine/draw/painter.h"
#include "engine/draw/sprites.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"

using namespace engine;

COMPONENT(ChapterRoad);

void ChapterRoad::onDraw(Painter& painter) {
    constexpr float between = 34, sag = 46;
    const auto& places = node().children();
    for (size_t i = 0; i + 1 < places.size(); i++) {
        const Vec2 from = places[i]->position(), to = places[i + 1]->position();
        const Sprite& dot = sprite(int(i) < reached ? "ui/pip:on" : "ui/pip");
        // 340 units give 10 steps and so 9 dots, none on the ends.
        const int dots = int((to - from).length() / between);
        for (int k = 1; k < dots; k++) {
            const float t = float(k) / float(dots);
            // The shift is 0 at both ends and 46 at t = 0.5.
            painter.sprite(dot, Matrix::place(mix(from, to, t) - Vec2{0, sag * 4 * t * (1 - t)}, 0, {0.62f, 0.62f}));
        }
    }
}
