/*
 * Holds the tables and lookups that turn a dart's throw value into a ring, the rings hit into a
 * total, and the total into coins. The functions keep no state of their own; the caller holds the
 * list of hits and passes it in whole.
 */
#include "world/minigames/dart_board.h"

#include "engine/base/random.h"

namespace darts {

// clang-format off
static constexpr DartResultData zones[] = {
    {"Out",           "dart_score_board_1", 51, 100,   0,   1},
    {"Single",        "dart_score_board_2", 45,  50,   1,   5},
    {"Double",        "dart_score_board_3", 39,  44,   6,  15},
    {"Single",        "dart_score_board_4", 33,  38,  15,  19},
    {"OuterBullseye", "dart_score_board_5", 27,  32,  25,  25},
    {"Bullseye",      "dart_score_board_6", 21,  26,  50,  50},
    {"Single",        "dart_score_board_7", 15,  20,  10,  20},
    {"Treble",        "dart_score_board_8",  6,  14,  26,  60},
    {"Perfect Nine",  "dart_score_board_9",  0,   5, 501, 501},
};
// clang-format on
static constexpr DartResultRewardData coins[] = {{0, 5, 3}, {6, 20, 5}, {21, 50, 10}, {51, 150, 20}, {151, 1000, 50}};

// The ranges do not overlap, so the order of rows does not matter: 30 falls in 27 to 32, the
// OuterBullseye. A value outside 0 to 100 counts as Out.
const DartResultData& zoneOf(int throwValue) {
    for (const DartResultData& zone : zones)
        if (zone.probability_min <= throwValue && throwValue <= zone.probability_max) return zone;
    return zones[0];
}

int drawTotal(std::span<const DartResultData* const> hits) {
    float total = 0;
    for (const DartResultData* zone : hits) total += engine::dice().between(zone->score_min, zone->score_max);
    // Cut once after adding, so the fractions of single darts still count together.
    return int(total);
}

std::span<const DartResultRewardData> rewards() { return coins; }

int coinsFor(int total) {
    for (const DartResultRewardData& row : coins)
        if (row.resultscore_min <= float(total) && float(total) <= row.resultscore_max)
            return int(row.result_reward_amount);
    return 0;
}

}  // namespace darts
