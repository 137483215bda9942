#pragma once
#include "battle/skills/skill_obj.h"

namespace engine {
class Particles;
}

/// One stroke of the hero's combo as a strike that shows on the target. Its look is in `Skills.xml`. The
/// passive skills use `Skill_FairySword` instead, which shows on the hero.
class StrokeStrike : public SkillObj {
  public:
    void Attack(double damage, Character* owner, Character* target) override;
    void Release() override;

  protected:
    explicit StrokeStrike(int skillId) : skillId_(skillId) {}
    /// `clip`: the one of the hero's camp.
    virtual void start(const std::string& clip, bool dark) = 0;
    void placeAt(Character::HitPoint point, float scale);
    void hit();
    engine::Ref<Character> m_owner, m_target;

  private:
    int skillId_;
    double dDamage = 0;
    eDamageType m_damageType = eDamageType::ePhysics;
};

/// Hits at once and lasts as long as its sparks.
class ParticleStrike : public StrokeStrike {
  public:
    float GetDuration() const;
    void PlayParticle();
    void StopAllParticle();

    void onFrame() override;
    void parts(engine::Binder& b) override;

  protected:
    using StrokeStrike::StrokeStrike;
    void start(const std::string& clip, bool dark) override;

  private:
    std::vector<engine::Part<engine::Particles>> m_Partices;
    float m_totalDuration = 0, m_fTime = 0;
};

/// Hits at its clip's event "Hit" and ends with the clip.
class AnimatedStrike : public StrokeStrike {
  public:
    void HandleEventFunc(const std::string& event);
    void HandleComplete() { Release(); }

    void Init() override;
    void Release() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;

  protected:
    using StrokeStrike::StrokeStrike;
    void start(const std::string& clip, bool dark) override;

  private:
    engine::Part<SkeletonAnimController> m_skeletonAnimControl;
};

class Skill_Down_Strike : public ParticleStrike {
  public:
    Skill_Down_Strike() : ParticleStrike(500000) {}
};

class Skill_Up_Strike : public ParticleStrike {
  public:
    Skill_Up_Strike() : ParticleStrike(500001) {}
};

class Skill_Turning_Strike : public AnimatedStrike {
  public:
    Skill_Turning_Strike() : AnimatedStrike(500002) {}
};

class Skill_Thrust : public AnimatedStrike {
  public:
    Skill_Thrust() : AnimatedStrike(500003) {}

  protected:
    void start(const std::string& clip, bool dark) override;
};
