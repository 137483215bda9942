#pragma once
#include "battle/units/character.h"

namespace engine {
class Motion;
}

/// The stone that the party guards in the night raid. It can take as much damage as the hero, and does not attack.
class InGameObject_ShieldStone : public Character {
  public:
    engine::OneShot<> m_OnDieAction;  ///< called when it is destroyed
    void ShowShield();

    void Setup() override;
    void SetupStatus(bool reset) override;
    void TakeDamage(double amount, eDamageType type, Character* by) override;
    void Release() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;

  protected:
    void begin(eState next) override;

  private:
    engine::Part<engine::Node> shield_;
    float redFor_ = 0;  ///< seconds left of the flash after a hit
};
