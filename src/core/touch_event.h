#pragma once
#include "engine/base/event.h"
#include "engine/input/touchable.h"

/// Relays drags, taps and two-finger pinches as events.
class TouchEvent : public engine::Touchable {
  public:
    bool m_bIsTouchBlock = false;  ///< no pinching
    float m_fTouchMagDiff = 0;     ///< pixels that the fingers came closer in this frame
    float TouchMagDiff() const { return m_fTouchMagDiff; }
    // Gesture state for the screen that owns this component.
    bool IsDrag = false;
    engine::Vec2 EnterPos, DestPos, PrevPos;

    engine::Event<> OnZoomInOutAction;
    engine::Event<engine::Vec2> OnBeginDragAction, OnEndDragAction, OnPointerClickAction;  ///< at this pixel
    engine::Event<engine::Vec2, engine::Vec2> OnDragAction;                                ///< and how far it moved

    void onFrame() override;
    bool takesDrags() const override { return true; }
    void onDragBegin(engine::Vec2 at) override;
    void onDragEnd(engine::Vec2 at) override;
    void onDrag(engine::Vec2 at, engine::Vec2 moved) override;
    void onClick(engine::Vec2 at) override;
};

/// Raises events for every drag on its node, however many fingers are down.
class DragObjectEvent : public engine::Touchable {
  public:
    engine::Event<engine::Vec2> OnBeginDragAction, OnEndDragAction;
    engine::Event<engine::Vec2, engine::Vec2> OnDragAction;

    bool takesDrags() const override { return true; }
    void onDragBegin(engine::Vec2 at) override;
    void onDragEnd(engine::Vec2 at) override;
    void onDrag(engine::Vec2 at, engine::Vec2 moved) override;
};

/// Raises an event for every click on its node.
class PointerObjectEvent : public engine::Touchable {
  public:
    engine::Event<engine::Vec2> OnOnPointerClickAction;

    void onClick(engine::Vec2 at) override;
};
