#pragma once
#include <functional>

#include "data/growth.h"
#include "data/item_ids.h"
#include "items/purchase/cost.h"

/// The fairy's four transcendence lines. A step costs materials and, if it succeeds, raises one random line.
namespace fairyTranscendence {

constexpr int chanceItemId = itemId::transcendentalStone;
/// Percentage points that none, one, two or three chance items add.
constexpr float bonusChances[] = {0, 2, 9, 20};

const FairyTranscendanceData* lineOf(EFAIRY_TRANSCENDANCE_TYPE type);
int levelOf(const FairyTranscendanceData& line);
/// In percent; nothing at level 0.
double valueOf(const FairyTranscendanceData& line);

/// None once all lines are full.
const FairyUpgradeData* nextStep();
Cost costOf(const FairyUpgradeData& step, int chanceItems);
bool canTry(int chanceItems);
/// Refuses, or asks the player and takes the step. `done` runs after a step, won or lost.
void askToTry(int chanceItems, std::function<void()> done);

}  // namespace fairyTranscendence
