/*
 * Turns the touch callbacks of the engine into events that other code can subscribe to, logging
 * each gesture by name. TouchEvent also watches the fingers every frame to detect a pinch, and
 * holds back drags and clicks meanwhile.
 */
#include "core/touch_event.h"

#include "engine/base/log.h"
#include "engine/input/input.h"
#include "engine/scene/kinds.h"

using namespace engine;

COMPONENT(TouchEvent);
COMPONENT(DragObjectEvent);
COMPONENT(PointerObjectEvent);

template <class... Args> static void relay(const char* gesture, Event<Args...>& event, Args... args) {
    log(gesture);
    event(args...);
}

void TouchEvent::onFrame() {
    const auto& fingers = input().fingers();
    if (fingers.size() != 2 || m_bIsTouchBlock) return;
    const Finger &a = fingers[0], &b = fingers[1];
    if (a.moved == Vec2{} && b.moved == Vec2{}) return;
    // The distance one frame ago minus the distance now: fingers that go from 100 to 80 pixels
    // apart give 20, and spreading gives a negative value. It is set before the event, which has
    // no arguments, so listeners can read it from the component.
    m_fTouchMagDiff = ((a.at - a.moved) - (b.at - b.moved)).length() - (a.at - b.at).length();
    log("ZoomInOut : " + std::to_string(m_fTouchMagDiff));
    OnZoomInOutAction();
}

void TouchEvent::onDragBegin(Vec2 at) { relay("OnBeginDrag", OnBeginDragAction, at); }
// Passed on whatever the number of fingers, so a drag that turned into a pinch still gets its end.
void TouchEvent::onDragEnd(Vec2 at) { relay("OnEndDrag", OnEndDragAction, at); }

// With a second finger on the screen it is a pinch.
void TouchEvent::onDrag(Vec2 at, Vec2 moved) {
    if (input().fingers().size() < 2) relay("OnDrag", OnDragAction, at, moved);
}
void TouchEvent::onClick(Vec2 at) {
    if (input().fingers().size() < 2) relay("OnPointerClick", OnPointerClickAction, at);
}

void DragObjectEvent::onDragBegin(Vec2 at) { relay("OnBeginDrag", OnBeginDragAction, at); }
void DragObjectEvent::onDragEnd(Vec2 at) { relay("OnEndDrag", OnEndDragAction, at); }
void DragObjectEvent::onDrag(Vec2 at, Vec2 moved) { relay("OnDrag", OnDragAction, at, moved); }

void PointerObjectEvent::onClick(Vec2 at) { relay("OnPointerClick", OnOnPointerClickAction, at); }
