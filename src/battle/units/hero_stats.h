#pragma once
#include "data/status.h"

class NumericalControlManager;
class UserCharacterData;
struct PlayerData;

/// The hero's stats, each time from scratch: her level, her gear, her bonuses, and what the boss stage takes from her.
Status heroStats(const PlayerData& row, UserCharacterData& saved, NumericalControlManager& all);
