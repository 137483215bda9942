#pragma once
#include "data/growth.h"

struct UserDetailFairyResearchData;

/// The fairy's essences. Each gives its bonus by level, equipped or not; the equipped one gives her its glow.
namespace essences {

/// Those that can be found, in the order of the table.
std::vector<const FairyResearchData*> listed();
const FairyResearchData* equipped();
UserDetailFairyResearchData& recordOf(const FairyResearchData& essence);
/// Equipped, or at least one copy in hand.
bool isOwned(const FairyResearchData& essence);
/// "Strength +3%"
std::string effectText(const FairyResearchData& essence);

/// Refuses one that is not owned.
void equip(const FairyResearchData& essence);

/// The cost and chance of the next level; none at the last one.
const FairyUpgradeData* nextStep(const FairyResearchData& essence);
bool canUpgrade(const FairyResearchData& essence);
/// Spends copies on one try for the next level, and shows the result.
void upgrade(const FairyResearchData& essence);

}  // namespace essences
