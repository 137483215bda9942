#pragma once
#include "engine/tree/component.h"

/// The battle's time scale and its timers: boss time limit, fever, skill recharge.
class InGameTimeManager : public engine::Component {
  public:
    float m_RetreatTime = 0;        ///< seconds before the boss may be challenged again after a retreat
    float m_BossChallengeTime = 0;  ///< seconds left in the fight
    bool m_bCheckBossChallengeTime = false;
    float FeverActiveTime = 0;

    void Init() { SetTimeScale(1); }
    /// 0 freezes the battle, as a skill's close-up does.
    void SetTimeScale(float timeScale);
    /// With what speeds the game up.
    float GetTimeScale() const;

    void onFrame() override;

  private:
    void runOut();
    float m_fTimeScale = 1;
};
