/*
 * Finds the widget under a point by walking the shown canvases and their node trees backwards,
 * children before their parent, so that the foremost hit wins.
 */
#include "engine/input/touchable.h"

#include "engine/scene/kinds.h"
#include "engine/tree/node.h"
#include "engine/widgets/canvas.h"

namespace engine {

COMPONENT(Touchable);

bool Touchable::contains(Vec2 pixels) const {
    // Tested in the node's own space, so its rotation and scale are accounted for.
    const Vec2 p = node().matrix().inverse() * pixels;
    Rect area = node().rect();
    // A width of 40 gets 28 more on both sides, which makes 96; from 96 on nothing is added.
    const float moreX = std::max(0.f, leastSize - area.w) / 2, moreY = std::max(0.f, leastSize - area.h) / 2;
    return Rect{area.x - moreX, area.y - moreY, area.w + 2 * moreX, area.h + 2 * moreY}.contains(p);
}

static Touchable* find(const Node& node, Vec2 at) {
    // Only a clipping node limits its children; otherwise they can be hit outside its area.
    if (!node.isVisible() || (node.clips && !node.screenRect().contains(at))) return nullptr;
    for (size_t i = node.children().size(); i-- > 0;)
        if (Touchable* found = find(*node.children()[i], at)) return found;
    auto* own = node.get<Touchable>();
    return own && own->isActive() && own->contains(at) ? own : nullptr;
}

Touchable* touchableAt(Vec2 pixels) {
    auto& canvases = Canvas::shown();
    for (size_t i = canvases.size(); i-- > 0;)
        if (Touchable* found = find(canvases[i]->node(), pixels)) return found;
    return nullptr;
}

}  // namespace engine
