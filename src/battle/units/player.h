#pragma once
#include "battle/units/character.h"

/// Base of the hero unit.
class Player : public Character {
  public:
    /// Calls one of her active skills. Its charge is spent already.
    virtual void UsePlayerSkill(int /*skillId*/) {}
};
