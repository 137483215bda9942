#pragma once
#include "battle/units/character.h"

class Party;

/// A companion's special attack: an effect figure that deals its damage at its clip's event "fire" and ends with the
/// clip. The wizard's meteor instead hits everybody when it lands. One row per class.
class SpecialAttack : public PoolingObject {
  public:
    /// From the pool.
    static SpecialAttack* take(ePartyType of);
    void Attack(Party& owner, Character& target, double damage, eDamageType damageType);
    void HandleEvent(const engine::PlayingClip& clip, const std::string& event);

    void Init() override;
    void Release() override;
    void onFrame() override;

  private:
    engine::Figure& figure() const;
    bool hasLiveTarget() const { return m_Target && !m_Target->isDead(); }
    engine::Ref<Party> m_Owner;
    engine::Ref<Character> m_Target;
    double m_dDamage = 0;
    eDamageType m_DamamgeType{};
    std::string m_AnimName;
    float m_fTime = 0, m_Duration = 0;  ///< seconds of the owner's time
};
