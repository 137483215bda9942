#pragma once
#include "engine/base/colour.h"
#include "engine/tree/component.h"

namespace engine {
class Image;
}

/// Covers a picture or the whole screen with a colour, and uncovers it again.
struct Fade {
    engine::Colour colour;
    float delay = 0, rise = 1, hold = 0, fall = 1;  ///< seconds; a rise or fall below 0 is left out
    std::function<void()> atPeak, atEnd;
    std::function<void()> afterHold;  ///< just before the cover begins to clear

    /// A fade of zero length finishes inside this call.
    engine::Running play(engine::Component& owner, engine::Image& cover) const;
};
