#pragma once
#include "core/options.h"

/// Plays in place of a person when there is no window.
class HeadlessPlayer {
  public:
    virtual void begin() = 0;
    /// After each frame. False ends the run as a failure.
    virtual bool step(float seconds) = 0;
    virtual void end() = 0;

  protected:
    ~HeadlessPlayer() = default;
};

/// Runs the game until it is closed, and returns the exit status.
int play(const Options& options, HeadlessPlayer& bot);
