/*
 * Slides wait in one list: `DoAnchoredPos` appends a slide with a fixed speed, and `onFrame` moves
 * each panel, snaps it to its target at the end, reports completion and drops the slide. The other
 * methods hold no state. They compare a node's pixel rectangle with the screen or turn viewport
 * fractions into pixels and world positions.
 */
#include "core/screen_manager.h"

#include "engine/draw/screen.h"
#include "engine/scene/kinds.h"
#include "engine/world/camera.h"

using namespace engine;

COMPONENT(ScreenManager);

static Part<ScreenManager>& instance() {
    static Part<ScreenManager> one;
    return one;
}
ScreenManager* ScreenManager::Instance() { return instance(); }
void ScreenManager::onCreated() { instance() = this; }

// --- slides ---

ScreenManager::RectCallbackFunc* ScreenManager::DoAnchoredPos(Node* targetRect, Vec2 from, Vec2 to, float duration) {
    if (!targetRect) return nullptr;
    // The speed is worked out once, in units per second: from x 0 to 100 in 0.5 seconds gives 200.
    // A duration of zero or less gets no speed, and the next frame with a positive step puts the
    // panel at `to`. The returned pointer is valid only until the slide is erased.
    m_RectCallbacks.push_back({targetRect, to, duration > 0 ? (to - from) * (1 / duration) : Vec2{}, duration});
    return &m_RectCallbacks.back();
}

void ScreenManager::onFrame() {
    const float step = frameTime().step();
    if (step <= 0) return;
    // Whoever is told of an end may start the next slide, which then waits for the next frame.
    auto at = m_RectCallbacks.begin();
    // The count is taken before any callback runs, so slides appended meanwhile are not reached. A
    // list keeps `slide` and `at` valid during such an append.
    for (size_t left = m_RectCallbacks.size(); left > 0; left--) {
        RectCallbackFunc& slide = *at;
        if (slide.TargetRect) {
            const Vec2 next = slide.TargetRect->position() + slide.vSpeed * step;
            slide.fTime += step;
            if (slide.fTime < slide.fDuration && (next - slide.vTo).length() >= 0.1f) {
                slide.TargetRect->setPosition(next);
                ++at;
                continue;
            }
            slide.TargetRect->setPosition(slide.vTo);
            slide.OnCompleteAction();
        }
        // A slide whose panel is gone is dropped here too, without calling its completion.
        at = m_RectCallbacks.erase(at);
    }
}

// --- the screen's edges ---

static ScreenManager::Corners cornersOf(const Rect& r) {
    return {Vec2{r.x, r.y}, Vec2{r.x, r.top()}, Vec2{r.right(), r.top()}, Vec2{r.right(), r.y}};
}

bool ScreenManager::CheckUIElementInScreen(const Node& rect, Corners& corners) const {
    const Rect r = rect.screenRect();
    corners = cornersOf(r);
    return r.right() >= 0 && r.top() >= 0 && r.x <= screen().pixels().x && r.y <= screen().pixels().y;
}

bool ScreenManager::CheckUIElementOutScreen(const Node& rect, Corners& corners, Vec2& correctPosition) const {
    const Rect r = rect.screenRect();
    corners = cornersOf(r);
    // Positive moves away from the low edge, negative back from the far one: with an end of 1000,
    // -20 to 80 gives 20, and 950 to 1050 gives -50.
    auto over = [](float low, float high, float end) { return std::max(-low, 0.f) - std::max(high - end, 0.f); };
    const Vec2 move{over(r.x, r.right(), screen().pixels().x), over(r.y, r.top(), screen().pixels().y)};
    // The overlap is in pixels but positions are in scaled units: 50 pixels at scale 2 move the
    // node by 25.
    correctPosition = rect.position() + move * (1 / screen().scale());
    return move == Vec2{};
}

Vec2 ScreenManager::GetViewportToScreenPoint(Vec2 viewportPoint) const {
    const Rect picture = screen().picture();
    return {picture.x + viewportPoint.x * picture.w, picture.y + viewportPoint.y * picture.h};
}

Vec2 ScreenManager::toWorld(Vec2 viewportPoint) const {
    const Camera* camera = Camera::main();
    return camera ? camera->toWorld(GetViewportToScreenPoint(viewportPoint)) : Vec2{};
}
