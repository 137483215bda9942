#pragma once
#include "data/growth.h"
#include "items/purchase/cost.h"

/// The transcendence of the hero's ten equipment slots: a level that stays with the slot, raised by chance.
namespace slotTranscendence {

constexpr int slots = 10;

int levelOf(ETRANSCENDANCE_TYPE slot);
/// None past the highest level.
const PlayerLevelPerTranscendanceData* rowOf(int level);
/// The material as far as it is owned, and substitutes for the rest.
Cost priceOf(const PlayerLevelPerTranscendanceData& row);

}  // namespace slotTranscendence
