#pragma once
#include "battle/units/character.h"
#include "engine/tree/node.h"

/// Base of the units beside the hero: after each attack interval it strikes her target. Monsters never attack it.
class Companion : public Character {
  public:
    void Setup() override;
    void Attack() override { ChangeState(eState::Attack); }

  protected:
    bool knows(eState state) const override { return node().isVisible() && state <= eState::Attack; }
    void begin(eState next) override;
    void during(eState now) override;
    void left(eState old) override;
    /// Whether it fights and its interval runs in this state.
    virtual bool watches(eState now) const { return now == eState::Idle; }
    /// Takes the hero's target as its own.
    void shareTarget();
    /// Called when the hero has a live target and the interval is over.
    virtual void strike(Character& target) = 0;

  private:
    float waited_ = 0;  ///< seconds of its own time since the last attack
};
