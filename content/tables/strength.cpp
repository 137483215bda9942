// How much stronger the monsters become, stage by stage. They are measured by the hero: whoever has fought on a stage
// for a while has the level that its monsters ask for, so no stage is a wall. Check a change with `tools/pace`.
#include "content.h"
#include "levels.h"

namespace {

/// After so many stages the table starts over, and each round only adds what its last stage had. Gold goes on growing
/// by a share, so from there the monsters are no match: the table has to reach farther than anyone plays in months.
constexpr int period = 4000;

/// The level that the hero is expected to have: its price is what so many monsters pay.
double expectedLevel(int stage) {
    const double kills = 1.2 * std::pow(stage, 0.85);
    return 1 + std::log(evenGoldOfAKill(stage) * kills / firstPrice) / std::log(priceRise);
}

/// The hero's strength at that level, without gear or bonuses.
double expectedStrength(int stage) {
    const double level = expectedLevel(stage);
    return firstStrength + 0.8 * std::pow(level - 1, statWeight(level));
}

/// The monsters' multiplier for each point of that strength. It rises as gear, companions, skills and ranks arrive.
/// The first hour is kind: its bosses fall to whoever buys levels. From stage 150 on, it decides how long a stage
/// takes.
constexpr std::pair<int, double> difficulty[] = {{1, 0.046},  {3, 0.046},  {6, 0.049},  {10, 0.06}, {20, 0.1},
                                                 {60, 0.27},  {100, 0.41}, {150, 0.8},  {200, 1.8}, {260, 3},
                                                 {350, 3.9},  {450, 4.5},  {600, 5.6},  {750, 6.6}, {900, 7.3},
                                                 {1100, 7.7}, {1300, 8},   {2000, 8.5}, {3000, 14}, {period, 30}};

double difficultyAt(int stage) {
    const auto* to =
        std::ranges::find_if(difficulty + 1, std::end(difficulty), [&](auto& at) { return at.first >= stage; });
    const auto* from = to - 1;
    return from->second * std::pow(to->second / from->second, double(stage - from->first) / (to->first - from->first));
}

}  // namespace

void addStrength(Content& c) {
    for (int stage = 1; stage <= period; stage++)
        c.tables.multiplyCombatPowerData.target_stage_datas.push_back(
            {stage, expectedStrength(stage) * difficultyAt(stage)});
}
