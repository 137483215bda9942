#pragma once
#include "core/touch_event.h"
#include "engine/tree/node.h"

/// A view whose content is moved by dragging and zoomed by pinch or mouse wheel. Buttons inside it keep working.
///
///     <node clips="true"><PanZoom content="Map" min="0.5" max="2.5"/><node name="Map" width="4000"
///     height="3000"/></node>
class PanZoom : public TouchEvent {
  public:
    float zoom() const { return content_->scale().x; }
    /// Keeps the middle of the view where it is.
    void setZoom(float zoom);
    /// Brings a piece of the content to the middle of the view, as far as the edges allow.
    void focusOn(const engine::Node& piece);

    bool onWheel(float steps) override;
    void onCreated() override;
    void parts(engine::Binder& b) override;
    void settings(engine::Settings& s) override;

  private:
    void zoomBy(float change, engine::Vec2 aroundPixel);
    void moveBy(engine::Vec2 pixels);

    engine::Part<engine::Node> content_;
    std::string contentPath_;
    float min_ = 0.5f, max_ = 2.5f;
    float pinchSpeed_ = 0.005f;  ///< zoom for each pixel between the fingers
    bool bounded_ = true;        ///< the content's edges never come into the view
    bool clamps_ = true;         ///< a pinch past a limit stops at it; otherwise that pinch is ignored
};
