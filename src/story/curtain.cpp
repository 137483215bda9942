/*
 * Opens and closes the curtain by scaling its two halves horizontally.
 */
#include "story/curtain.h"

#include "engine/base/curve.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"

using namespace engine;

COMPONENT(Curtain);

void Curtain::parts(Binder& b) {
    b("Left", halves_[0]);
    b("Right", halves_[1]);
}

void Curtain::set(float open) {
    open_ = open;
    constexpr float overlap = 14, gathered = 0.14f;
    for (auto& half : halves_) {
        // Closed halves reach 14 past the middle: with a width of 1000 and halves of 400, the
        // scale is 514 / 400 = 1.285.
        const float closed = (node().size().x / 2 + overlap) / half->size().x;
        half->setScale({mix(closed, gathered, open), 1});
    }
}

void Curtain::move(float to, float seconds, std::function<void()> then) {
    // Two running timelines would both call set() and pull the halves apart in turn.
    moving_.stop();
    moving_ = Timeline()
                  .ramp(seconds, [this, from = open_, to](float t) { set(mix(from, to, soft(t))); })
                  .call(std::move(then))
                  .play(*this);
}
