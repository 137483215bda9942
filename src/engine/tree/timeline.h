#pragma once
#include <functional>
#include <vector>

#include "engine/tree/component.h"

namespace engine {

/// A sequence of waits, ramps and calls, for fades, pulses, count-ups and reveals.
///
///     Timeline().ramp(1, [=](float t) { cover->opacity = t; }).call(switchScene).wait(0.2f).play(*this);
class Timeline {
  public:
    explicit Timeline(const Clock& clock = frameTime()) : clock_(&clock) {}

    Timeline& wait(float seconds) { return ramp(seconds, nullptr); }
    Timeline& call(std::function<void()> action) {
        if (action) steps_.push_back({0, nullptr, std::move(action)});
        return *this;
    }
    /// Calls `progress` each frame, from 0 in the first frame to exactly 1 in the last.
    Timeline& ramp(float seconds, std::function<void(float)> progress) {
        steps_.push_back({seconds, std::move(progress), nullptr});
        return *this;
    }
    /// Starts it as a routine of the owner; hiding the owner's node stops it.
    Running play(Component& owner);

  private:
    struct Step {
        float seconds;
        std::function<void(float)> progress;
        std::function<void()> action;
    };
    static Routine perform(std::vector<Step> steps, const Clock* clock);
    std::vector<Step> steps_;
    const Clock* clock_;
};

}  // namespace engine
