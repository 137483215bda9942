#pragma once
#include "data/stores.h"
#include "engine/tree/node.h"

namespace engine {
class Button;
}

/// From time to time a chest under a balloon crosses the sky. Whoever touches it may look inside.
class FlyingBox : public engine::Component {
  public:
    static FlyingBox& one();

    void StartFlyItemBox();
    void EndFlyItemBox();
    void OnClickBox();
    bool isFlying() const { return flying_; }

    // --- for quest scenes ---
    /// While it is hidden, the schedule stands still.
    void SetHideFlyBox(bool bHide);
    void ForceStartFlyItemBox() { StartFlyItemBox(); }
    void StopFlyItemBox() { m_bFlyStopBox = true; }
    void ResumeFlyItemBox() { m_bFlyStopBox = false; }
    engine::OneShot<> OnHalfFly, OnCatchFlyBox;

    void onStarted() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    void followSchedule();
    void fly();
    const FlyItemBoxRewardData* drawReward() const;
    engine::Part<engine::Button> m_BoxBtn;
    const FlyItemBoxRewardData* m_SeletedFlyItemBoxRewardData = nullptr;
    size_t m_iCurDataIndex = 0;
    float m_fCurRuningTime = 0, m_fCurFlyTime = 0;
    bool flying_ = false, m_bFlyStopBox = false, m_bHideFlyBox = false;
};
