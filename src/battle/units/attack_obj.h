#pragma once
#include "battle/units/character.h"

/// A projectile: carries one hit to its target in a given time. Its flight and look are set in the pool's scene file.
class AttackObj : public PoolingObject {
  public:
    /// Fires at the target's body. `delay`: seconds of the owner's time before it starts.
    void Fire(Character& owner, Character& target, double damage, float arrivalTime, eDamageType type,
              float delay = 0) {
        Fire(owner, target, target.hitPoint(Character::Body), damage, arrivalTime, type, delay);
    }
    /// Fires at a fixed point; it misses if the target has moved away.
    void Fire(Character& owner, Character& target, engine::Vec2 at, double damage, float arrivalTime, eDamageType type,
              float delay = 0);

    void SetupSpriteSortingOrder(int sortingOrder);
    /// Deals the damage wherever the target is.
    void TakeDamageToTarget();

    void onFrame() override;
    void settings(engine::Settings& s) override;

  protected:
    /// Chooses its look, each time it is fired.
    virtual void SetupAttackObj() {}
    /// Shows it after this part of its way, each frame once its delay is over.
    virtual void showAt(float way);
    /// On arrival.
    virtual void TakeDamage();
    /// Points it along its way.
    void turnToTarget();
    engine::Vec2 m_StartPos, m_EndPos;

  private:
    void fly();
    engine::Ref<Character> m_owner, m_Target;
    Blow blow_;
    float m_fArrivalTime = 1, m_fCurTime = 0;
    bool struck_ = false;
    float reach_ = 0.6f;                ///< hit radius around the end point
    float arc_ = 0;                     ///< how high it rises above the straight line
    float m_fSpriteHideTimeLength = 0;  ///< seconds in which it fades after the blow
};

/// The wizard's fireball, which flies with its tail behind it.
class AttackObj_FireBall : public AttackObj {
  protected:
    void SetupAttackObj() override { turnToTarget(); }
};

/// The fairy's bolt. It stays where it was placed, turned to the target, and its clip reaches over to him. It hits
/// wherever the target then is.
class AttackObj_Fairy : public AttackObj {
  public:
    void FeverFire(Character& owner, Character& target, double damage, float delay, float arrivalTime,
                   eDamageType type) {
        Fire(owner, target, damage, arrivalTime, type, delay);
    }
    void parts(engine::Binder& b) override;

  protected:
    void SetupAttackObj() override;
    void showAt(float way) override;
    void TakeDamage() override { TakeDamageToTarget(); }

  private:
    engine::Part<SkeletonAnimController> m_FeverSkeletonAnimCtrl;
    engine::Part<engine::Node> sprite_;  ///< every projectile has one; the bolt's stays hidden
};

/// A shot of the summoner's first or second weapon.
class AttackObj_Summoner : public AttackObj {
  public:
    void Fire1(Character& owner, Character& target, double damage, float arrivalTime, eDamageType type) {
        m_weaponIdx = 0;
        Fire(owner, target, damage, arrivalTime, type);
    }
    void Fire2(Character& owner, Character& target, double damage, float arrivalTime, eDamageType type) {
        m_weaponIdx = 1;
        Fire(owner, target, damage, arrivalTime, type);
    }

  protected:
    void SetupAttackObj() override;

  private:
    int m_weaponIdx = 0;
};
