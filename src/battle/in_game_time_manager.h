#pragma once
#include "engine/tree/component.h"

/// The battle's time scale and its timers: boss time limit, fever, skill recharge.
class InGameTimeManager : public engine::Component {
  public:
    float m_RetreatTime = 0;        ///< seconds before the boss may be challenged again after a retreat
    float m_BossChallengeTime = 0;  ///< seconds left in the fight
    bool m_bCheckBossChallengeTime = false;
    float FeverActiveTime = 0;
    /// Not counted: bought buffs keep their times in their saved records.
    float AutoClickActiveTime = 0, AutoLevelUpTime = 0, AttackSpeedBuffActiveTime = 0, DamageBuffActiveTime = 0,
          EarnGoldAmountBuffActiveTime = 0;

    void Init() { SetTimeScale(1); }
    /// 0 freezes the battle, as a skill's close-up does.
    void SetTimeScale(float timeScale);
    /// Includes the game speed bonuses.
    float GetTimeScale() const;

    void onFrame() override;

  private:
    void runOut();
    float m_fTimeScale = 1;
};
