#pragma once
#include "battle/units/character.h"

class Party;

/// A companion's special attack: an effect figure that deals its damage at an animation event. One row a class.
class SpecialAttack : public PoolingObject {
  public:
    static void launch(Party& by, Character& target, double damage);
    void onFrame() override;

  private:
    void strike();
    engine::Ref<Character> m_Owner, m_Target;
    double m_dDamage = 0;
    float m_fTime = 0, m_Duration = 1;
    bool struck_ = false;
};
