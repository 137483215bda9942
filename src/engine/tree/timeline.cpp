/*
 * Plays the steps in order in one coroutine, which holds them itself and so does not need the
 * Timeline to live on.
 */
#include "engine/tree/timeline.h"

namespace engine {

Routine Timeline::perform(std::vector<Step> steps, const Clock* clock) {
    for (Step& step : steps) {
        if (step.action) {
            step.action();
            continue;
        }
        // A ramp of 0.3 seconds at 0.1 per frame reports 0, 1/3 and 2/3 here, then 1 after the
        // loop.
        for (float passed = 0; passed < step.seconds - 1e-4f; passed += clock->step()) {
            if (step.progress) step.progress(passed / step.seconds);
            co_await nextFrame();
        }
        if (step.progress) step.progress(1);
    }
}

Running Timeline::play(Component& owner) { return owner.run(perform(std::move(steps_), clock_)); }

}  // namespace engine
