#pragma once
#include "engine/base/ref.h"
#include "engine/base/vec.h"
#include "engine/tree/routine.h"

namespace engine {

class Node;
class Painter;
class Binder;
class Settings;

/// What a node can do. A component overrides the hooks it needs, and only those are called:
///
///   created -> enabled -> started (once, before its first frame) -> frame -> late frame ... -> disabled -> destroyed
///
/// `created` waits until the node is first visible; the whole tree of its scene exists by then. Hooks are public
/// members.
class Component : public Object {
  public:
    virtual void onCreated() {}
    virtual void onEnabled() {}
    virtual void onStarted() {}
    virtual void onFrame() {}
    virtual void onLateFrame() {}
    virtual void onDisabled() {}
    virtual void onDestroyed() {}
    /// Draws itself in its node's own coordinates. Children are drawn afterwards.
    virtual void onDraw(Painter&) {}

    /// The pieces of the scene that this component works with: {path, member}.
    virtual void parts(Binder&) {}
    /// What a scene file may set: {attribute, member}.
    virtual void settings(Settings&) {}

    Node& node() const { return *node_; }
    /// Disabling runs its hook and stops the work a frame, no more: its routines go on.
    void enable(bool on);
    bool isEnabled() const { return enabled_; }
    /// What it takes up when a scene file gives no size. Without one it fills its parent; `fromContent` grows later.
    virtual Vec2 naturalSize() const { return {}; }
    static constexpr float fromContent = 0.01f;

    /// Enabled, and its node is to be seen.
    bool isActive() const { return on_; }
    bool draws() const { return on_ && (hooks_ & kDraw); }

    /// Starts a routine; its first stretch runs inside this call. Hiding the node ends it.
    Running run(Routine routine);
    /// Ends the routine that the handle stands for and puts a new one in its place.
    void rerun(Running& handle, Routine routine);
    void stopRoutines();

  private:
    friend class Node;
    friend class Frame;
    enum HookBit : uint8_t { kFrame = 1, kLate = 2, kDraw = 4, kStart = 8 };
    template <class T> static uint8_t hooksOf() {
        // An overridden hook has the type of its own class.
        uint8_t bits = 0;
        if (!std::is_same_v<decltype(&T::onFrame), decltype(&Component::onFrame)>) bits |= kFrame;
        if (!std::is_same_v<decltype(&T::onLateFrame), decltype(&Component::onLateFrame)>) bits |= kLate;
        if (!std::is_same_v<decltype(&T::onDraw), decltype(&Component::onDraw)>) bits |= kDraw;
        if (!std::is_same_v<decltype(&T::onStarted), decltype(&Component::onStarted)>) bits |= kStart;
        return bits;
    }
    void switchOn();
    void switchOff();

    Node* node_ = nullptr;
    int32_t frameSlot_ = -1, lateSlot_ = -1;  ///< places in the lists of whom to call each frame
    uint8_t hooks_ = 0;
    bool enabled_ = true, on_ = false, created_ = false, started_ = false;
};

}  // namespace engine
