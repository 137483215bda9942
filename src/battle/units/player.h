#pragma once
#include "battle/units/character.h"

/// A hero of a player's.
class Player : public Character {
  public:
    /// Calls one of his active skills. Its charge is spent already.
    virtual void UsePlayerSkill(int /*skillId*/) {}
};
