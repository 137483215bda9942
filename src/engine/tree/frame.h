#pragma once
#include <functional>

namespace engine {

class Component;

/// Calls the components' hooks each frame, and runs what was deferred to its end.
class Frame {
  public:
    /// Starts what has become visible, then gives every component its frame.
    static void callFrameHooks();
    static void callLateHooks();
    /// Runs what was put off, then frees what was destroyed.
    static void finish();
    /// Runs at the end of this frame, when nobody is walking a list any more.
    static void atEnd(std::function<void()> action);

  private:
    friend class Component;
    friend class Node;
    static void enter(Component& component);
    static void leave(Component& component);
    static void bury(class Node* node);
};

inline void atFrameEnd(std::function<void()> action) { Frame::atEnd(std::move(action)); }

}  // namespace engine
