#include "core/touch_event.h"

#include "engine/input/input.h"
#include "engine/scene/kinds.h"

using namespace engine;

COMPONENT(TouchEvent);
COMPONENT(DragObjectEvent);
COMPONENT(PointerObjectEvent);

void TouchEvent::onFrame() {
    const auto& fingers = input().fingers();
    if (fingers.size() != 2 || m_bIsTouchBlock) return;
    const Finger &a = fingers[0], &b = fingers[1];
    if (a.moved == Vec2{} && b.moved == Vec2{}) return;
    m_fTouchMagDiff = ((a.at - a.moved) - (b.at - b.moved)).length() - (a.at - b.at).length();
    OnZoomInOutAction();
}

// With a second finger on the screen it is a pinch.
void TouchEvent::onDrag(Vec2 at, Vec2 moved) {
    if (input().fingers().size() < 2) OnDragAction(at, moved);
}
void TouchEvent::onClick(Vec2 at) {
    if (input().fingers().size() < 2) OnPointerClickAction(at);
}
