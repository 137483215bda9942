#pragma once
// What levels cost and give. The monsters are measured by it.
#include <cmath>

constexpr int bandLength = 2;                         ///< levels that share a row
constexpr double firstPrice = 60, priceRise = 1.075;  ///< of the hero's levels
/// The hero's at level 1. Hit points count much towards power but do not beat a boss's clock; with this much strength,
/// the suggested power wins the first fights.
constexpr double firstStrength = 110;

/// A main stat grows by 0.8 x (level - 1) ^ weight. The weight rises from band to band. Bands are short: a leap
/// every ten levels made the stages between two leaps a wall.
inline double statWeight(double level) { return 1.16 + 0.002 * (level - 1); }

/// What one monster of a stage pays, without bonuses. The rule is the game's; the tables measure their gold by it.
inline double goldOfAKill(int stage) {
    const int before = stage - 1;
    if (before < 1) return 50;
    const double gold = 50 * (1 + 0.3 * stage) * std::pow(1.2, before / 5 + before / 10) * std::pow(2, before / 100);
    return stage >= 1000 ? gold * stage * stage : gold;
}

/// The same without its steps at every fifth, tenth and hundredth stage.
inline double evenGoldOfAKill(int stage) {
    const double gold = 50 * (1 + 0.3 * stage) * std::pow(1.2, 0.3 * (stage - 1)) * std::pow(2, (stage - 1) / 100.);
    return stage >= 1000 ? gold * stage * stage : gold;
}
