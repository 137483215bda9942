#pragma once
#include "data/stores.h"
#include "engine/tree/node.h"

namespace engine {
class Button;
}

/// The flying reward box: it crosses the screen on a schedule, on the road and in fights alike. A touch opens its
/// reward popup.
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
    engine::Button& FlyBoxButton() const { return *m_BoxBtn; }
    engine::OneShot<> OnStartFly, OnHalfFly, OnEndFly, OnCatchFlyBox;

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
