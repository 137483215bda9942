#pragma once
#include "engine/base/event.h"
#include "engine/input/touchable.h"

namespace engine {

/// A button. Its child "Face", if it has one, sinks in while it is held.
class Button : public Touchable {
  public:
    Event<> clicked;
    /// While held: first after `repeat-after` seconds, then every `repeat-every`. A hold that repeated is no click.
    Event<> repeated;
    /// The finger lifted on it, whether that was a click or not.
    Event<> released;

    /// From code, with the same effect as a touch.
    void press();
    /// A finger holds it down.
    bool isHeld() const { return sunk_; }
    void setUsable(bool on);
    /// Looks unusable, but still takes touches. False when it has no picture for that.
    bool setDimmed(bool on);
    /// 0 turns repeating off.
    void setRepeatAfter(float seconds) { repeatAfter_ = seconds; }

    void onPress(Vec2 at) override;
    void onHover(bool inside) override;
    void onRelease() override;
    void onClick(Vec2 at) override;
    void onEnabled() override { look(false); }
    void onDisabled() override;
    void settings(Settings& s) override;

  private:
    void look(bool pressed);
    Routine repeat();
    std::string sprite_, pressed_, unusable_;
    float sink_ = 7, repeatAfter_ = 0, repeatEvery_ = 0.1f;
    bool dimmed_ = false, sunk_ = false, hasRepeated_ = false, under_ = false;
    Running repeating_;
};

}  // namespace engine
