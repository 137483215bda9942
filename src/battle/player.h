#pragma once
#include "battle/character.h"

/// A hero of a player's.
class Player : public Character {
  public:
    virtual void UsePlayerSkill(int /*skillId*/) {}
};
