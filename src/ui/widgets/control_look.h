#pragma once
// How a button, menu entry or tab shows its state. Only the look changes: a dimmed control still takes the touch, so
// that its handler can say why not. A lock is not a state here; see `ContentLock`.
#include <functional>

#include "engine/tree/node.h"

enum class ControlState {
    Ready,
    Waiting,      ///< a red dot: there is something to claim or to afford
    NotPossible,  ///< dim
    TooDear,      ///< dim, with its price in red
};
constexpr ControlState waitingIf(bool waits) { return waits ? ControlState::Waiting : ControlState::Ready; }
constexpr ControlState possibleIf(bool can) { return can ? ControlState::Ready : ControlState::NotPossible; }
constexpr ControlState affordableIf(bool can) { return can ? ControlState::Ready : ControlState::TooDear; }

/// For a screen that redraws itself after every change.
void showState(engine::Node& control, ControlState state);
/// Calls `question` when the control appears, and a few times a second while it is visible. What it captures must live
/// as long as the control.
void watchState(engine::Node& control, std::function<ControlState()> question);
