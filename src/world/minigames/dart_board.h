#pragma once
// The rules of darts.
#include <span>

/// A ring of the board. A throw's value runs from 0 (the middle of the gauge) to 100; ranges include both ends.
struct DartResultData {
    const char *textcode_name, *icon_name;
    int probability_min, probability_max;
    float score_min, score_max;
};

/// Town coins for one throw, by the total score after it.
struct DartResultRewardData {
    float resultscore_min, resultscore_max, result_reward_amount;
};

namespace darts {

const DartResultData& zoneOf(int throwValue);
/// Rolls a new score for every dart in the board, and truncates the total.
int drawTotal(std::span<const DartResultData* const> hits);
std::span<const DartResultRewardData> rewards();
/// 0 for a total that no row holds.
int coinsFor(int total);

}  // namespace darts
