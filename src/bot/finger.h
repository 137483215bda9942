#pragma once
#include "engine/tree/node.h"

namespace bot {

/// The bot's only way to act: it feeds the same input as a mouse does.
class Finger {
  public:
    /// Taps the control, or the first touchable thing below it. False when it is hidden, unusable, off the screen or
    /// covered.
    bool tap(const engine::Node* control, const std::string& thenType = "", float holdSeconds = 0);
    /// Starts to drag the list or map around a control so that it comes into view. False when that cannot help.
    bool dragIntoView(const engine::Node* control);
    void pressBackKey();

    /// Continues a drag or a hold; true while the finger is down. Call once per frame.
    bool move();

  private:
    engine::Vec2 at_, stride_;
    int framesLeft_ = 0;
};

}  // namespace bot
