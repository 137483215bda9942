#pragma once
#include "../figures/people/looks.h"
#include "kinds.h"

namespace art {

/// Scaled and moved so that its middle lies on zero and its longer side has this length.
Drawing fitted(const Drawing& drawing, double size);
/// A figure's head as it stands in the album.
Drawing headOf(const Album& cast, const std::string& figure, const std::string& skin = "default");

// Those who live in the town and are only seen when they speak.
Drawing blacksmith();
Drawing alchemist();
Drawing clerk();
Drawing adventurer(bool wounded = false);

}  // namespace art
