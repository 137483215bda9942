#pragma once
#include "engine/tree/component.h"

namespace engine {

/// Makes its node a UI canvas of 1920 x 1080 units over the whole screen. Canvases are drawn above the world, the one
/// with the higher order in front.
class Canvas : public Component {
  public:
    int order = 0;

    void onCreated() override { fit(); }
    void onFrame() override { fit(); }
    void settings(Settings& s) override;
    /// Follows the size of the screen.
    void fit();

    /// The visible canvases, the foremost last.
    static const std::vector<Canvas*>& shown();
    void onEnabled() override;
    void onDisabled() override;
};

}  // namespace engine
