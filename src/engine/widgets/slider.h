#pragma once
#include "engine/base/event.h"
#include "engine/input/touchable.h"

namespace engine {

/// A slider. Its children "Fill" (an image with a fill) and "Knob" follow the value.
class Slider : public Touchable {
  public:
    /// Also raised for changes made by code; a handler may set the value again.
    Event<float> changed;

    float value() const { return value_; }
    void set(float value);
    void setRange(float least, float most, bool whole);

    void onPress(Vec2 at) override { pull(at); }
    bool takesDrags() const override { return true; }
    void onDrag(Vec2 at, Vec2) override { pull(at); }
    void onCreated() override { look(); }
    void settings(Settings& s) override;

  private:
    void pull(Vec2 at);
    void look();
    float least_ = 0, most_ = 1, value_ = 0;
    bool whole_ = false;
};

}  // namespace engine
