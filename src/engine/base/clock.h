#pragma once
#include <cstdint>

namespace engine {

/// A clock that runs at a factor of its parent's speed. Every timer names the clock it follows.
class Clock {
  public:
    explicit Clock(const Clock* parent) : parent_(parent) {}

    float scale = 1;
    /// Seconds that pass on this clock in the current frame.
    float step() const { return (parent_ ? parent_->step() : step_) * scale; }

  protected:
    const Clock* parent_;
    float step_ = 0;
};

/// The time of the frames. It stands still only while the game is halted by a lost connection (scale 0).
class FrameClock : public Clock {
  public:
    FrameClock() : Clock(nullptr) {}

    void advance(float seconds) {
        step_ = seconds;
        frame_++;
    }
    uint64_t frame() const { return frame_; }
    /// The frame's length ignoring the scale, for what must run while the game is halted.
    float unscaledStep() const { return step_; }

  private:
    uint64_t frame_ = 0;
};

FrameClock& frameTime();

}  // namespace engine
