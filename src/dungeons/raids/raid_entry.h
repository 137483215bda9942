#pragma once
// Entering and settling the two raids. Both ask first, and test the conditions again after the answer.
#include "items/purchase/purchase.h"

/// Spends a ticket for a one-minute fight against the king, while his raid is open.
Purchase bossRaidEntry(EBOSS_RAID_TYPE king);
/// Free, once a day.
Purchase nightRaidEntry();
