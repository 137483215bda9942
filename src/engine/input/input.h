#pragma once
#include <string>
#include <vector>

#include "engine/base/event.h"
#include "engine/base/lock.h"
#include "engine/base/vec.h"

namespace engine {

/// A finger on the screen, in pixels. The mouse is one too.
struct Finger {
    int id = 0;
    Vec2 at, moved;  ///< `moved` since the last frame
    bool began = false, ended = false;
};

/// Touch, mouse and key input. The platform feeds it, and so do tests and the bot.
class Input {
  public:
    void press(int id, Vec2 at);
    void drag(int id, Vec2 at);
    void release(int id, Vec2 at);
    void wheel(Vec2 at, float steps);
    void back() { back_ = true; }
    void type(std::string text) { typed_ += text; }
    enum class Key { Erase, Enter };
    void key(Key key) { keys_.push_back(key); }

    /// Dispatches the queued input to the widgets under the fingers. Called once per frame.
    void deliver();
    /// Removes the fingers that were lifted in this frame.
    void endFrame();

    const std::vector<Finger>& fingers() const { return fingers_; }
    /// The back key went down in this frame.
    bool backPressed() const { return backNow_; }
    /// A finger that was put down on no widget.
    Event<Vec2> onTouch;

    /// While it is held, no widget receives touches.
    Lock lock;

  private:
    Finger* finger(int id);
    std::vector<Finger> fingers_;
    struct Wheel {
        Vec2 at;
        float steps;
    };
    std::vector<Wheel> wheels_;
    std::string typed_;
    std::vector<Key> keys_;
    bool back_ = false, backNow_ = false;
};

Input& input();

}  // namespace engine
