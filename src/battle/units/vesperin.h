#pragma once
#include "battle/units/player.h"
#include "data/skills.h"

class HeroEffects;
class UserCharacterData;

/// The hero. She strikes in a cycle of four strokes, each as long as her attack interval.
class Vesperin : public Player {
  public:
    int m_AttackCount = 0;       ///< the stroke that comes next
    bool m_BoostAttack = false;  ///< the stroke goes at double speed
    bool m_bFever = false;

    void Setup() override;
    void Setup_NoneChangeState();  ///< after a change of camp or battle style
    void SetupStatus(bool reset) override;
    /// The same from any saved hero. Here her move speed follows its bonuses too.
    void SetupStatus(UserCharacterData& saved, bool reset);
    void RefillHealPoint() override;
    void TakeDamage(double amount, eDamageType type, Character* by) override;
    /// A tap on the field: doubles the speed of the current stroke, or starts one.
    void Attack() override;
    void UsePlayerSkill(int skillId) override;
    /// The camp's blessing begins or ends.
    void SetActiveBlessingYou(const BlessingYouBuffData* buffData, bool bActive);
    void onFrame() override;
    void parts(engine::Binder& b) override;

  protected:
    void begin(eState next) override;
    void during(eState now) override;
    void end(eState old) override;
    void left(eState old) override;

  private:
    const PlayerData* row() const { return static_cast<const PlayerData*>(characterData); }
    void take(const Status& stats, bool reset);
    void strike();
    void boost();
    void strikeEnded();
    void died();
    void cheered();
    void ActiveSkill();
    const PlayerSkillData* called_ = nullptr;  ///< the skill whose cut-in is playing
    int calls_ = 0;                            ///< tells the end of this skill's flash from that of an earlier one
    engine::Part<engine::Node> m_MagicRunawayTR;
    engine::Part<HeroEffects> effects_;
};
