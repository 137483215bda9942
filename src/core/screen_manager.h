#pragma once
#include <array>
#include <list>

#include "engine/base/event.h"
#include "engine/tree/node.h"

/// Slides panels over the screen and converts screen positions. A slide finishes even if its panel is hidden.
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

    /// Moves the panel by `to - from` from its current position, so place it at `from` first.
    RectCallbackFunc* DoAnchoredPos(engine::Node* targetRect, engine::Vec2 from, engine::Vec2 to, float duration);
    std::list<RectCallbackFunc> m_RectCallbacks;  ///< the running slides, the oldest first
    const std::list<RectCallbackFunc>& GetCurrentDoinAnchoredList() const { return m_RectCallbacks; }

    using Corners = std::array<engine::Vec2, 4>;
    /// Whether any part of the node is on the screen; returns its corners in pixels.
    bool CheckUIElementInScreen(const engine::Node& rect, Corners& corners) const;
    /// Whether the whole node is on the screen. If not, `correctPosition` is where it would be.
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
