#pragma once
#include "engine/base/ref.h"
#include "engine/base/vec.h"
#include "engine/tree/routine.h"

namespace engine {

class Node;
class Painter;
class Binder;
class Settings;

/// A behaviour attached to a node. A component overrides the hooks it needs, and only those are called:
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

    /// Binds members to the nodes below it: {path, member}.
    virtual void parts(Binder&) {}
    /// What a scene file may set: {attribute, member}.
    virtual void settings(Settings&) {}

    Node& node() const { return *node_; }
    /// Disabling calls `onDisabled` and stops the frame hooks; its routines keep running.
    void enable(bool on);
    /// Its size when the scene file gives none. Without one it fills its parent; `fromContent` grows later.
    virtual Vec2 naturalSize() const { return {}; }
    static constexpr float fromContent = 0.01f;

    /// Enabled, and its node is visible.
    bool isActive() const { return on_; }
    bool draws() const { return on_ && (hooks_ & kDraw); }

    /// Starts a coroutine, which runs up to its first wait inside this call. Hiding the node stops it.
    Running run(Routine routine);
    /// Stops the handle's routine and starts a new one in its place.
    void rerun(Running& handle, Routine routine);
    void stopRoutines();

  private:
    friend class Node;
    friend class Frame;
    enum HookBit : uint8_t { kFrame = 1, kLate = 2, kDraw = 4, kStart = 8 };
    template <class T> static uint8_t hooksOf() {
        // Which hooks are overridden; detected by the class in the type of the member pointer.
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
    int32_t frameSlot_ = -1, lateSlot_ = -1;  ///< indexes in the per-frame call lists
    uint8_t hooks_ = 0;
    bool enabled_ = true, on_ = false, created_ = false, started_ = false;
};

}  // namespace engine
