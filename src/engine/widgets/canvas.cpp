/*
 * Fits a canvas node to the screen's picture and keeps the enabled canvases in a list sorted by
 * order, from which shown() is answered.
 */
#include "engine/widgets/canvas.h"

#include "engine/draw/screen.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/tree/node.h"

namespace engine {

COMPONENT(Canvas);

static std::vector<Canvas*>& all() {
    static std::vector<Canvas*> list;
    return list;
}

void Canvas::settings(Settings& s) {
    s("order", order);
    fit();
}

void Canvas::fit() {
    const Rect picture = screen().picture();
    if (!node().isBox()) node().setAnchors({{0, 0}, {0, 0}, {0, 0}, screen().canvas()});
    node().setSize(screen().canvas());
    node().setScale(screen().scale());
    node().setPosition({picture.x, picture.y});
}

void Canvas::onEnabled() {
    // Equal orders count as behind, so of two equal canvases the one enabled later is in front.
    // The binary search relies on the list being sorted already.
    auto behind = [this](Canvas* other) { return other->order <= order; };
    all().insert(std::partition_point(all().begin(), all().end(), behind), this);
}
void Canvas::onDisabled() { std::erase(all(), this); }
const std::vector<Canvas*>& Canvas::shown() { return all(); }

}  // namespace engine
