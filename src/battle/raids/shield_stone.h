#pragma once
#include "battle/units/character.h"

namespace engine {
class Motion;
}

/// The stone that the party guards at night. It stands as much as the hero would, and does not strike back.
class InGameObject_ShieldStone : public Character {
  public:
    engine::OneShot<> m_OnDieAction;  ///< it lies in pieces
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
