/*
 * Moves and scales a content node inside a view. Dragging, zooming and `focusOn` all end in
 * `moveBy`, which holds the content's edges back when the view is bounded. Pinch and wheel both
 * reach `zoomBy`, whose clamp needs `min` to be no greater than `max`.
 */
#include "ui/widgets/pan_zoom.h"

#include "engine/input/input.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"

using namespace engine;

COMPONENT(PanZoom);

static constexpr float wheelStep = 0.12f;

void PanZoom::settings(Settings& s) {
    s("content", contentPath_);
    s("min", min_);
    s("max", max_);
    s("pinch-speed", pinchSpeed_);
    s("bounded", bounded_);
    s("clamps", clamps_);
}

void PanZoom::parts(Binder& b) {
    if (!contentPath_.empty()) b(contentPath_, content_);
}

void PanZoom::onCreated() {
    OnDragAction.add(this, [this](Vec2, Vec2 moved) { moveBy(moved); });
    OnZoomInOutAction.add(this, [this] {
        // A difference of -40 at a speed of 0.005 zooms in by 0.2.
        const float change = -m_fTouchMagDiff * pinchSpeed_;
        if (!content_ || (!clamps_ && (zoom() + change < min_ || zoom() + change > max_))) return;
        zoomBy(change, (input().fingers()[0].at + input().fingers()[1].at) / 2);
    });
}

bool PanZoom::onWheel(float steps) {
    if (!content_ || m_bIsTouchBlock) return false;
    // Steps multiply, so one step in and one out cancel: 1 becomes 1.12, then 1 again.
    setZoom(zoom() * std::pow(1 + wheelStep, steps));
    return true;
}

void PanZoom::setZoom(float to) { zoomBy(to - zoom(), node().screenRect().center()); }

// Finds the point of the content under the pixel, scales, then moves the content until that point
// is under the pixel again, as far as the edges allow. `content_` must be bound.
void PanZoom::zoomBy(float change, Vec2 aroundPixel) {
    const Vec2 held = content_->matrix().inverse() * aroundPixel;
    content_->setScale(std::clamp(zoom() + change, min_, max_));
    moveBy(aroundPixel - content_->matrix() * held);
}

void PanZoom::focusOn(const Node& piece) { moveBy(node().screenRect().center() - piece.screenRect().center()); }

/// How far content may move along one axis. Content smaller than the view stays in its middle.
static float allowed(float move, float start, float length, float viewStart, float viewLength) {
    // In a view from 0 to 100, content from -50 to 150 may move by -50 to 50. Content from 10 to
    // 70 gives 30 and -10; their mean, 10, centres it at 20 to 80.
    const float least = viewStart + viewLength - (start + length), most = viewStart - start;
    return least > most ? (least + most) / 2 : std::clamp(move, least, most);
}

void PanZoom::moveBy(Vec2 pixels) {
    if (!content_) return;
    if (bounded_) {
        const Rect inside = content_->screenRect(), view = node().screenRect();
        pixels = {allowed(pixels.x, inside.x, inside.w, view.x, view.w),
                  allowed(pixels.y, inside.y, inside.h, view.y, view.h)};
    }
    content_->setWorldPosition(content_->worldPosition() + pixels);
}
