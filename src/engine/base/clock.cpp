/*
 * Holds the single frame clock that all callers of frameTime share, created on the first call.
 */
#include "engine/base/clock.h"

namespace engine {

FrameClock& frameTime() {
    static FrameClock clock;
    return clock;
}

}  // namespace engine
