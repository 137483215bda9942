#pragma once
#include <array>
#include <list>

#include "engine/base/event.h"
#include "engine/tree/node.h"

/// Slides panels over the screen and tells where its corners are. A slide ends at its goal even when the panel is
/// hidden.
class ScreenManager : public engine::Component {
  public:
    struct RectCallbackFunc {
        engine::Part<engine::Node> TargetRect;
        engine::Vec2 vTo, vSpeed;
        float fDuration = 0, fTime = 0;
        engine::OneShot<> OnCompleteAction;

        RectCallbackFunc* OnComplete(std::function<void()> callback) {
            OnCompleteAction.add(std::move(callback));
            return this;
        }
    };
    static ScreenManager* Instance();

    /// From wherever the panel is, by the way from `from` to `to`: put it there first.
    RectCallbackFunc* DoAnchoredPos(engine::Node* targetRect, engine::Vec2 from, engine::Vec2 to, float duration);
    std::list<RectCallbackFunc> m_RectCallbacks;  ///< on their way, the oldest first
    const std::list<RectCallbackFunc>& GetCurrentDoinAnchoredList() const { return m_RectCallbacks; }

    using Corners = std::array<engine::Vec2, 4>;
    /// Whether any of it lies on the screen; its corners are told in pixels.
    bool CheckUIElementInScreen(const engine::Node& rect, Corners& corners) const;
    /// Whether all of it does. If not, the corrected position brings it in.
    bool CheckUIElementOutScreen(const engine::Node& rect, Corners& corners, engine::Vec2& correctPosition) const;

    // Zero without a camera.
    engine::Vec2 GetViewportToWorldPoint_LeftTop() const { return toWorld({0, 1}); }
    engine::Vec2 GetViewportToWorldPoint_RightBottom() const { return toWorld({1, 0}); }
    // In pixels.
    engine::Vec2 GetViewportToScreenPoint(engine::Vec2 viewportPoint) const;
    engine::Vec2 GetViewportToScreenPoint_LeftTop() const { return GetViewportToScreenPoint({0, 1}); }
    engine::Vec2 GetViewportToScreenPoint_RightBottom() const { return GetViewportToScreenPoint({1, 0}); }

    void onCreated() override;
    void onFrame() override;

  private:
    engine::Vec2 toWorld(engine::Vec2 viewportPoint) const;
};
