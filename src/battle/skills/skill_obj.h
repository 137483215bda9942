#pragma once
#include "battle/units/character.h"
#include "data/skills.h"

class Vesperin;
struct SkillRule;

/// An active skill in progress: a timed buff or a series of strikes. Its rule is in `skill_rules.cpp`, its look in
/// `Skills.xml`.
class SkillObj : public PoolingObject {
  public:
    /// Starts an active skill that the player has used.
    void UseSkill(const PlayerSkillData& skill, Vesperin& hero);
    /// Starts a series of strikes; `damage` is their total.
    void Attack(const PlayerSkillData& skill, double damage, Character& owner, Character& target);
    /// For an object that knows its own skill; see `stroke_strikes.h`.
    virtual void Attack(double /*damage*/, Character* /*owner*/, Character* /*target*/) {}

    /// Its speed, taken from its owner at the start: it runs on while a skill's close-up stops the battle, and one that
    /// a tap starts meanwhile runs too.
    void SetTimeScale(float fTimeScale) { m_fTimeScale = fTimeScale > 0 ? fTimeScale : 1; }

    void Release() override;
    void onFrame() override;
    void settings(engine::Settings& s) override;

  protected:
    float m_fTimeScale = 1;

  private:
    void putKingdomModifiers();
    void help();
    void dress(Vesperin& hero);
    void strike();
    void follow();
    void play(const std::string& clip, float seconds);
    const PlayerSkillData* skill_ = nullptr;
    const SkillRule* rule_ = nullptr;
    engine::Ref<Character> m_Owner, m_Target;  ///< the caster, and the unit it buffs or strikes
    double m_dDamage = 0, value_ = 0;
    float m_fTime = 0, m_Duration = 0;
    int m_curAttackCount = 0, m_totalAttackCount = 0;
    std::string source_;    ///< name of its stat changes; unique per use, so two uses stack
    bool closing_ = false;  ///< a transformation plays its effect for the second time
    bool atOwner_ = false;  ///< drawn at the caster, not at the target
    float firstHit_ = 0;    ///< seconds until the first hit
    bool atHead_ = false;   ///< drawn at the target's head, not at its feet
    float fallsFrom_ = 0;   ///< world units above the target's head, from which it falls to its feet
    bool helps_ = false;    ///< the stat changes are applied
    float lasts_ = 0.6f;    ///< seconds, for a skill whose row has no duration
};

/// The fairy's sword, which strikes along with each of the hero's four strokes. The skill's row names its clip.
class Skill_FairySword : public SkillObj {};
