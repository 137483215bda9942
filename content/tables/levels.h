#pragma once
// What levels cost and give. The monsters are measured by it.
#include <cmath>

constexpr int bandLength = 10;                        ///< levels that share a row
constexpr double firstPrice = 60, priceRise = 1.075;  ///< of the hero's levels

/// A main stat grows by 0.8 x (level - 1) ^ weight. The weight rises from band to band, so every tenth level is a leap.
inline double statWeight(int level) { return 1.16 + 0.002 * ((level - 1) / bandLength * bandLength); }
