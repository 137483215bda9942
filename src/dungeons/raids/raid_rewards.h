#pragma once
// What the raids pay. Nothing here grants anything.
#include "data/dungeons.h"
#include "data/items.h"

/// A daily king pays by the bars that were broken, the weekly one a single draw.
std::vector<DropItemData> rollBossRaidRewards(const BossRaidData& raid, int brokenBars);
/// Everything that a daily king can pay.
std::vector<const ItemDataBase*> possibleRewards(const BossRaidData& raid);

/// The reward band for this number of kills, or none.
const NightRaidRewardData* nightRewardFor(int kills);
