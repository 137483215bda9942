#pragma once
#include "data/characters.h"
#include "data/growth.h"

/// A line's level, and the experience gathered towards the next one.
struct VowProgress {
    int level = 0;
    float exp = 0;
    bool operator==(const VowProgress&) const = default;
};

/// The companions' vows: four lines each, raised by the experience of breakthrough scrolls.
namespace vows {

/// How many of each scroll are put in, by item id.
using Scrolls = std::map<int, int>;

const PartyTranscendanceData* lineOf(const CharacterData& member, EPARTY_TRANSCENDANCE_TYPE type);
VowProgress savedProgress(const PartyTranscendanceData& line);
/// The experience needed to leave that level; 0 where the table has no row for it.
int GetRequiredExp(const PartyTranscendanceData& line, int level);
/// The progress after gaining `exp`. At the last level the surplus stays.
VowProgress after(const PartyTranscendanceData& line, VowProgress from, float exp);

float expOf(const Scrolls& scrolls);
/// Spends the scrolls, saves the line, puts its bonus in force and shows the result.
void commit(const PartyTranscendanceData& line, const Scrolls& scrolls);

}  // namespace vows
