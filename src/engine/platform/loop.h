#pragma once

namespace engine {

/// One frame of the game, without drawing: input, scene loading, components, coroutines, figures and their events,
/// contacts, late hooks, and last the deferred actions.
void playFrame(float seconds);
/// Draws the current frame.
void drawFrame();

/// The fixed length of a frame in headless play and in tests.
constexpr float steadyStep = 1 / 60.f;

}  // namespace engine
