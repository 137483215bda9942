#pragma once
#include "engine/base/event.h"
#include "engine/input/touchable.h"

namespace engine {

class ToggleGroup;

/// On or off. Its children "On" and "Off" are shown accordingly.
class Toggle : public Touchable {
  public:
    /// Raised inside the call that changes it, and also when the selected toggle of a group is touched again.
    Event<bool> changed;
    /// By the player, not by `set` or `select`.
    Event<> pressed;

    bool isOn() const { return on_; }
    void set(bool on);
    void setSilently(bool on);
    /// From code, with the same effect as a touch.
    void press();
    /// A finger holds it down.
    bool isHeld() const { return held_; }

    void onPress(Vec2) override { held_ = true; }
    void onHover(bool inside) override { held_ = inside; }
    void onRelease() override { held_ = false; }
    void onDisabled() override { held_ = false; }
    void onClick(Vec2) override { press(); }
    void onCreated() override { look(); }
    void settings(Settings& s) override;

  private:
    ToggleGroup* group() const;
    void look();
    std::string onSprite_, offSprite_;
    bool on_ = false, held_ = false;
};

/// Of the toggles below it only one is on.
class ToggleGroup : public Component {
  public:
    /// Switches the toggle on; its handler runs exactly once, even when it was on already.
    void select(int index);
    /// -1 when none is on.
    int selected() const;
    std::vector<Toggle*> toggles() const;
};

}  // namespace engine
