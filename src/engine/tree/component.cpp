/*
 * Moves a component between on and off, keeping the call lists of `Frame` in step with `on_`, and
 * hands its coroutines to the routine system.
 */
#include "engine/tree/component.h"

#include "engine/tree/frame.h"
#include "engine/tree/node.h"

namespace engine {

void Component::enable(bool on) {
    if (enabled_ == on) return;
    enabled_ = on;
    if (!on) switchOff();
    else if (node_ && node_->isVisible()) switchOn();
}

void Component::switchOn() {
    if (on_ || !alive()) return;
    if (!created_) {
        created_ = true;
        onCreated();
    }
    // `onCreated` may disable, hide or destroy the component, or have switched it on already, so
    // the state is tested again.
    if (on_ || !alive() || !enabled_ || !node_->isVisible()) return;
    on_ = true;
    Frame::enter(*this);
    onEnabled();
}

void Component::switchOff() {
    if (!on_) return;
    on_ = false;
    Frame::leave(*this);
    onDisabled();
}

Running Component::run(Routine routine) { return Running(this, std::move(routine)); }

void Component::rerun(Running& handle, Routine routine) {
    // Stopped first, because the new routine runs up to its first wait while it is being started.
    handle.stop();
    handle = Running(this, std::move(routine));
}

void Component::stopRoutines() { routines::stopAllOf(this); }

}  // namespace engine
