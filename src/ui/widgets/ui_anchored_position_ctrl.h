#pragma once
#include "engine/tree/node.h"

/// Slides a panel in and out. A slide always finishes; one requested meanwhile is ignored.
class UIAnchoredPositionCtrl : public engine::Component {
  public:
    using Action = std::function<void()>;

    void DoAnchoredPos(engine::Vec2 _from, engine::Vec2 _to, float _duration, Action _CompleteAction = nullptr);
    void DoAnchoredPos(engine::Vec2 _to, float _duration, Action _CompleteAction = nullptr);
    // By its own width or height.
    void DoAnchoredPosLeft(float _duration, Action done = nullptr) { slide({-1, 0}, _duration, std::move(done)); }
    void DoAnchoredPosRight(float _duration, Action done = nullptr) { slide({1, 0}, _duration, std::move(done)); }
    void DoAnchoredPosUp(float _duration, Action done = nullptr) { slide({0, 1}, _duration, std::move(done)); }
    void DoAnchoredPosDown(float _duration, Action done = nullptr) { slide({0, -1}, _duration, std::move(done)); }

    /// Leaves the panel where it is, without calling back.
    void stopSlide();

    void SetDefaultAnchoredPosition() { node().setPosition(m_DefaultAnchoredPosition); }
    void SetAnchoredPosition(engine::Vec2 position) { node().setPosition(position); }
    engine::Vec2 DefaultAnchoredPosition() const { return m_DefaultAnchoredPosition; }
    bool IsMoveRect() const { return m_bIsMoveRect; }

    void onDisabled() override { m_bIsMoveRect = false; }
    void parts(engine::Binder&) override { m_DefaultAnchoredPosition = node().position(); }

  private:
    void slide(engine::Vec2 sizes, float duration, Action done);
    engine::Vec2 m_DefaultAnchoredPosition;
    bool m_bIsMoveRect = false;
};
