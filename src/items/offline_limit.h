#pragma once
#include <cstdint>

/// The longest offline time that is rewarded, in seconds, with the player's bonuses.
int64_t longestPaidAbsence();
