#pragma once
#include "battle/skills/status_effects.h"
#include "battle/units/damage.h"
#include "engine/base/event.h"

class Enemy;

/// Rolls status effects on each hit: the hero's from her skills, a boss's from its stage.
class StatusEffectManager : public engine::Component {
  public:
    engine::Event<Character&, const StatusEffectData&> received, ended;

    /// A wound from an effect, which leaves nothing behind itself.
    void hurt(Character& whom, double amount, Character& by);
    /// Rolls the attacker's effects for one blow on a monster, before its damage and also when it then misses.
    void rollProcs(Character& whom, Character& by);
    std::vector<StatusEffect> canGive(Character& unit) const;

    void onCreated() override;

  private:
    void onStruck(Character& whom, Character& by);
    void strikeHero(Character& hero, Character& by);
    bool quiet_ = false;
};
