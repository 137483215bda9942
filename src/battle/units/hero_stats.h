#pragma once
#include "data/status.h"

class NumericalControlManager;
class UserCharacterData;
struct PlayerData;

/// Computes the hero's stats from scratch: her level, gear and bonuses, and the boss stage's debuffs.
Status heroStats(const PlayerData& row, UserCharacterData& saved, NumericalControlManager& all);
