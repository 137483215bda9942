/*
 * Turns a wish to touch a control into presses, drags and releases of the game's input. A tap or a
 * drag only begins the touch, and move() must then be called once per frame until it returns
 * false. The position, the stride and the frames left are shared by both, so a new touch must not
 * begin while one is running.
 */
#include "bot/finger.h"

#include "engine/draw/screen.h"
#include "engine/input/input.h"
#include "engine/input/touchable.h"

using namespace engine;

namespace bot {

static constexpr int id = 7;
/// The finger rests before it lifts, so that a list does not coast on.
static constexpr int movingFrames = 4, restingFrames = 10;

// Searches depth first and skips hidden branches, so the first visible touchable in tree order
// wins.
static Touchable* widgetOf(const Node* control) {
    if (!control || !control->isVisible()) return nullptr;
    if (auto* own = control->get<Touchable>()) return own;
    for (const Node* child : control->children())
        if (Touchable* below = widgetOf(child)) return below;
    return nullptr;
}

bool Finger::tap(const Node* control, const std::string& thenType, float holdSeconds) {
    const Touchable* widget = widgetOf(control);
    if (!widget || !widget->usable || input().lock.held()) return false;
    // The middle first; a backdrop is only free near its edges.
    const Rect box = widget->node().screenRect();
    for (Vec2 share : {Vec2{0.5f, 0.5f}, {0.5f, 0.1f}, {0.1f, 0.5f}, {0.9f, 0.5f}, {0.5f, 0.9f}}) {
        const Vec2 at{box.x + box.w * share.x, box.y + box.h * share.y};
        // The widget itself must be in front at this spot; a child or a popup over it makes the
        // finger try the next spot.
        if (!screen().picture().contains(at) || touchableAt(at) != widget) continue;
        input().press(id, at);
        at_ = at;
        stride_ = {};
        framesLeft_ = int(holdSeconds * 60);
        // A plain tap is over at once. A hold leaves its release to move().
        if (framesLeft_ == 0) input().release(id, at);
        if (!thenType.empty()) input().type(thenType);
        return true;
    }
    return false;
}

bool Finger::dragIntoView(const Node* control) {
    if (!control || !control->isVisible()) return false;
    for (const Node* view = control->parent(); view; view = view->parent()) {
        const auto* draggable = view->get<Touchable>();
        if (!draggable || !draggable->takesDrags()) continue;
        const Rect box = view->screenRect();
        const Touchable* front = touchableAt(box.center());
        // Climbs from whatever is in front at the middle. If it does not lead to the view,
        // something covers the view and a drag would miss it.
        const Node* inside = front ? &front->node() : nullptr;
        while (inside && inside != view) inside = inside->parent();
        const Vec2 away = box.center() - control->screenRect().center();
        // A control within a quarter of the view's size from its middle gains nothing from a drag,
        // so an outer view is tried.
        if (!inside || (std::abs(away.x) < box.w / 4 && std::abs(away.y) < box.h / 4)) continue;
        at_ = box.center();
        // At most one view's size per drag: 600 to go in a view 400 wide gives 400, or 100 in each
        // of 4 frames.
        stride_ = Vec2{std::clamp(away.x, -box.w, box.w), std::clamp(away.y, -box.h, box.h)} / movingFrames;
        framesLeft_ = movingFrames + restingFrames;
        input().press(id, at_);
        return true;
    }
    return false;
}

void Finger::pressBackKey() { input().back(); }

bool Finger::move() {
    if (framesLeft_ == 0) return false;
    // The count is compared before it drops: from 14, the values 14 to 11 drag and the last ten
    // rest.
    if (framesLeft_-- > restingFrames) input().drag(id, at_ += stride_);
    if (framesLeft_ == 0) input().release(id, at_);
    return true;
}

}  // namespace bot
