#pragma once
#include <functional>

namespace engine {

class Component;

/// Calls the components' hooks each frame, and runs what was deferred to its end.
class Frame {
  public:
    /// Calls the start hooks of new components, then every frame hook.
    static void callFrameHooks();
    static void callLateHooks();
    /// Runs the deferred actions, then frees the destroyed nodes.
    static void finish();
    /// Defers an action to the end of this frame, when no list is being iterated.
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
