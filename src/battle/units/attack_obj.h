#pragma once
#include "battle/units/character.h"

/// A projectile: carries one blow to its target in a given time. How it flies and looks stands in the pool's scene
/// file.
class AttackObj : public PoolingObject {
  public:
    /// At the target's body. `delay`: seconds of the owner's time before it starts.
    void Fire(Character& owner, Character& target, double damage, float arrivalTime, eDamageType type,
              float delay = 0) {
        Fire(owner, target, target.hitPoint(Character::Body), damage, arrivalTime, type, delay);
    }
    /// At a place, where the target may no longer be.
    void Fire(Character& owner, Character& target, engine::Vec2 at, double damage, float arrivalTime, eDamageType type,
              float delay = 0);

    void onFrame() override;
    void settings(engine::Settings& s) override;

  private:
    void fly();
    engine::Ref<Character> m_owner, m_Target;
    Blow blow_;
    engine::Vec2 m_StartPos, m_EndPos;
    float m_fArrivalTime = 1, m_fCurTime = 0;
    bool struck_ = false;
    float reach_ = 0.6f;                ///< how far from its end the target may be to be hit
    bool seeks_ = false;                ///< hits wherever the target then is
    bool turns_ = true;                 ///< points where it flies
    float arc_ = 0;                     ///< how high it rises above the straight line
    float m_fSpriteHideTimeLength = 0;  ///< seconds in which it fades after the blow
};
