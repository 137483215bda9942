#pragma once
#include "data/status.h"

class NumericalControlManager;
struct PlayerData;

/// The hero's stats, each time from scratch: his level, what he wears, how far he has transcended, everything that the
/// registry holds, and what the boss stage takes from him.
Status heroStats(const PlayerData& row, NumericalControlManager& all);
