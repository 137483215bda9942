#pragma once
#include "data/skills.h"

/// The fairy's passive skills. A level costs one of the points that the adventurer rank gives, and lowering it gives
/// the point back.
namespace fairySkills {

std::vector<const FairySkillData*> ofGroup(EFAIRY_SKILL_TYPE group);
int levelOf(const FairySkillData& skill);
bool isLocked(const FairySkillData& skill);
int pointsLeft();

void raise(const FairySkillData& skill);
void lower(const FairySkillData& skill);

}  // namespace fairySkills
