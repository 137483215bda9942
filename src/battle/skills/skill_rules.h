#pragma once
#include <vector>

#include "battle/units/character.h"

/// The rule of an active skill. A new skill is a new row.
struct SkillRule {
    int id;
    bool helpsFairy = false;
    bool endsWithFairy = false;  ///< and not with the hero's death
    bool isAmplified = false;    ///< the general skill bonuses apply to it
    bool shields = false;        ///< reduces the damage from each kingdom's monsters by its row's values
    bool exposes = false;        ///< raises the damage to each kingdom's monsters by those values
    bool transforms = false;     ///< dresses the hero in its row's skins, after a delay
    bool heals = false;          ///< heals a percentage of the maximum hit points at once
    bool feverAttack = false;    ///< the fairy attacks with her fever clip
    /// The stat changes that it gives its target, from the skill's value.
    std::vector<StatChange> (*changes)(double value) = nullptr;
    /// For an attack skill: the total of its ten hits, as a multiple of the hero's damage.
    double (*damage)(double value, double amplified) = nullptr;
};

/// None for a passive skill.
const SkillRule* skillRule(int id);
