#pragma once
#include <cstdint>

/// How many seconds of an absence are paid, with the player's bonuses.
int64_t longestPaidAbsence();
