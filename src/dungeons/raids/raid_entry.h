#pragma once
// The way into the two raids, and what happens when they are over. Both ask first, and test again at the answer.
#include "items/purchase/purchase.h"

/// A ticket for a minute against the king, while his raid is the open one.
Purchase bossRaidEntry(EBOSS_RAID_TYPE king);
/// Free, once a day.
Purchase nightRaidEntry();
