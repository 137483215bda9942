#pragma once
#include <vector>

#include "battle/units/character.h"

/// What a called skill does. A new one is a row.
struct SkillRule {
    int id;
    bool helpsFairy = false;
    bool isAmplified = false;  ///< what strengthens all skills strengthens this one
    bool shields = false;      ///< its row tells how much less the kingdoms' monsters hurt
    bool exposes = false;      ///< the same numbers, but how much more they are hurt
    bool transforms = false;   ///< puts on its row's clothes, after a moment
    bool heals = false;        ///< gives so many percent of all hit points at once
    bool feverAttack = false;  ///< the fairy attacks with her fever clip
    /// How its value changes the stats of whom it helps.
    std::vector<StatChange> (*changes)(double value) = nullptr;
    /// Of a strike: all ten together, in parts of the hero's damage.
    double (*damage)(double value, double amplified) = nullptr;
};

/// None for what only works by being known.
const SkillRule* skillRule(int id);
