// How much stronger the monsters become, stage by stage. They are measured by the hero: whoever has fought on a stage
// for a while has the level that its monsters ask for, so no stage is a wall.
#include "content.h"
#include "levels.h"

namespace {

/// After so many stages the table starts over, and each round adds what its last stage had.
constexpr int period = 2000;

/// The level that the hero is expected to have: its price is what so many monsters pay.
double expectedLevel(int stage) {
    const double patience = 1.2 * std::pow(stage, 0.85);
    return 1 + std::log(goldOfAKill(stage) * patience / firstPrice) / std::log(priceRise);
}

/// How much everything besides the hero's levels is worth by then: company, gear, ranks, skills. The first stages are
/// kind.
double company(int stage) { return 1 + 7.5 * (1 - std::exp(-stage / 45.)); }

double strength(int stage) {
    const double level = expectedLevel(stage);
    return (10 + 0.8 * std::pow(level - 1, 1.16 + 0.002 * level)) * company(stage);
}

/// Until gear and the fairy arrive, most of the hero's power is hit points, which do not beat a boss's clock. So the
/// monsters catch up slowly: the levels that the quests ask for win the first fights without tapping.
double catchingUp(int stage) { return std::min(1.0, 0.3 + 0.1 * stage); }

}  // namespace

void addStrength(Content& c) {
    for (int stage = 1; stage <= period; stage++)
        c.tables.multiplyCombatPowerData.target_stage_datas.push_back(
            {stage, std::pow(strength(stage) / strength(1), catchingUp(stage))});
}
