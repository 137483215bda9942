#pragma once
#include "drawing.h"

namespace art {

// Paper that turns up everywhere.
inline const Ink cream = "#FFF3DA", gold = "#F2BE4E", brightGold = "#FFD368", lineGold = "#E3B55C", ember = "#EE5A3A",
                 alert = "#F0413E", leather = "#8A4B32", steel = "#DCE9F7", night = "#060A1E", well = "#0C1230";

/// Small parts have narrower shades.
inline const Light smallPart{.shade = {3, 4}}, middlePart{.shade = {5, 6}};

}  // namespace art
