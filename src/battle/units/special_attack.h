#pragma once
#include "battle/units/character.h"

class Party;

/// A companion's special attack: an effect figure that deals its damage at an animation event. One row per class.
class SpecialAttack : public PoolingObject {
  public:
    /// From the pool.
    static SpecialAttack* take(ePartyType of);
    void Attack(Party& owner, Character& target, double damage, eDamageType damageType);
    void onFrame() override;

  private:
    void strike();
    engine::Ref<Party> m_Owner;
    engine::Ref<Character> m_Target;
    double m_dDamage = 0;
    eDamageType m_DamamgeType{};
    float m_fTime = 0;
    bool struck_ = false;
};
