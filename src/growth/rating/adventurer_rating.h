#pragma once
#include "data/growth.h"
#include "data/items.h"

/// The player's rank among the adventurers: what it gives, what the next one asks for, and the rise itself.
namespace adventurerRating {

/// Each rise brings so many bags of food.
constexpr int foodBagId = 357000, foodBags = 5;

const AdventurerData* current();
/// The sprite of a rank's large emblem.
std::string emblem(int level);
/// Puts the bonuses of the current rank in force.
void apply();
/// The first promotion belongs to this quest's scene.
constexpr const char* firstPromotionQuest = "Adventurer's Advancement";
bool waitsForQuest();
/// Every requirement of the current rank is met, and there is a higher one.
bool canAdvance();
/// What rising from this rank brings.
std::vector<DropItemData> rewards(int level);
/// Raises the rank. The caller grants the rewards; the reveal calls `apply`, so that it can show the gain in power.
void advance();

}  // namespace adventurerRating
