/*
 * Strings the delay, rise, hold and fall of a cover into one timeline, with the callbacks between
 * them.
 */
#include "ui/widgets/fade.h"

#include "engine/tree/node.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/image.h"

using namespace engine;

Running Fade::play(Component& owner, Image& cover) const {
    // Copies the colour, so the steps do not depend on this Fade staying alive.
    auto show = [image = Part<Image>(&cover), colour = colour](float opacity) {
        image->node().show();
        image->colour = colour.withAlpha(opacity);
    };
    // Opacity runs backwards, 0.75 at t = 0.25, and at the end the node is hidden instead of
    // staying as a transparent cover.
    auto clear = [image = Part<Image>(&cover), show](float t) {
        show(1 - t);
        if (t >= 1) image->node().hide();
    };
    Timeline steps;
    steps.wait(delay);
    if (rise >= 0) steps.ramp(rise, show);
    if (atPeak) steps.call(atPeak);
    steps.wait(hold).call(afterHold);
    if (fall >= 0) steps.ramp(fall, clear);
    if (atEnd) steps.call(atEnd);
    return steps.play(owner);
}
