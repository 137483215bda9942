#pragma once

namespace engine {

/// One frame of the game, without drawing: touches, timers, components, routines, figures and their events, contacts,
/// late hooks, and last what was put off.
void playFrame(float seconds);
/// Shows what is there.
void drawFrame();

/// Length of a frame when nobody watches.
constexpr float steadyStep = 1 / 60.f;

}  // namespace engine
