#pragma once
#include "data/characters.h"
#include "data/skills.h"

/// The levels of the companions' special attacks, bought with gold, and the rewards for reaching them.
namespace specialAttacks {

/// None for a companion who has not joined.
const PartySkillLevelPerData* current(const PartyData& member);
/// None at the last level.
const PartySkillLevelPerData* next(const PartyData& member);
bool canBuy(const PartyData& member);
void buy(const PartyData& member);

/// The levels that carry a reward or an evolution, the lowest first.
std::vector<const PartySkillLevelPerData*> rewardLevels(const PartyData& member);
enum class Reward { Ahead, Waiting, Claimed };
Reward stateOf(const PartySkillLevelPerData& level);
/// Claims a waiting reward, and those below it that still wait.
void claim(const PartyData& member, const PartySkillLevelPerData& level);

}  // namespace specialAttacks
