#pragma once
#include "battle/skills/status_effects.h"
#include "battle/units/damage.h"
#include "engine/base/event.h"

class Enemy;

/// Rolls status effects on each hit: the hero's from her skills, a boss's from its stage.
class StatusEffectManager : public engine::Component {
  public:
    engine::Event<Character&, const StatusEffectData&> received, ended;

    /// Rolls the attacker's effects for one blow on a monster, before its damage and also when it then misses.
    void rollProcs(Character& whom, Character& by);
    /// The same for a monster's blow on the hero, which also wakes her.
    void rollAilments(Character& hero, Character& by);
    std::vector<StatusEffect> canGive(Character& unit) const;

    void onCreated() override;

  private:
    void reflectCurse(Character& whom, Character& by);
    bool reflecting_ = false;  ///< keeps two cursed units from reflecting damage endlessly
};
