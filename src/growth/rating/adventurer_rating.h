#pragma once
#include "data/growth.h"
#include "data/item_ids.h"
#include "data/items.h"

/// The player's adventurer rank: its bonuses, the requirements of the next rank, and the rank-up.
namespace adventurerRating {

/// The food bags that each rank-up grants.
constexpr int foodBags = 5;

const AdventurerData* current();
/// The sprite of a rank's large emblem.
std::string emblem(int level);
/// Puts the bonuses of the current rank in force.
void apply();
/// Every requirement of the current rank is met, and there is a higher one.
bool canAdvance();
/// The rewards for ranking up from this level.
std::vector<DropItemData> rewards(int level);
/// Raises the rank. The caller grants the rewards; the reveal calls `apply`, so that it can show the gain in power.
void advance();

}  // namespace adventurerRating
