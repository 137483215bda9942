// How much stronger the monsters become, stage by stage.
#include "content.h"

namespace {

/// After so many stages the table starts over, and each round adds what its last stage had.
constexpr int period = 2000;

/// What one monster pays, measured by the first. It is the game's own rule; here it only says how rich the player is.
double riches(int stage) {
    const int before = stage - 1;
    if (before < 1) return 1;
    const double pay = (1 + 0.3 * stage) * std::pow(1.2, before / 5 + before / 10) * std::pow(2, before / 100);
    return stage >= 1000 ? pay * stage * stage : pay;
}

}  // namespace

void addStrength(Content& c) {
    // Monsters grow with a root of what they pay: a richer player is a stronger one. The second factor is what gear,
    // companions and skills have to make up for.
    for (int stage = 1; stage <= period; stage++)
        c.tables.multiplyCombatPowerData.target_stage_datas.push_back(
            {stage, std::pow(riches(stage), 0.42) * std::pow(1.004, stage - 1)});
}
