#pragma once
#include "../body.h"
#include "../moves.h"

// The four rulers, as they hold court and come back in raids. They are seen larger than anybody else.
namespace art {

/// A strike of a king: back for a long time, forward in no time, and held for all to see. Every track begins and ends
/// at its bone's rest; `back` and `blow` are what it adds.
struct Stroke {
    std::string bone;
    Key back, blow;
};
Clip royalClip(const Puppet& king, const std::string& name, double length, const std::vector<Stroke>& strokes);

/// Rings of force that spread from somewhere while a clip shows the slot.
Drawing shockwave(const Ink& ink, double facing);

}  // namespace art
