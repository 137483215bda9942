#pragma once
#include "battle/hud/buffs/ui_buff.h"

namespace engine {
class Motion;
}
class UIChangeStatAnim;

/// The hero's fever icon: shows the gauge while it fills, and the seconds left while fever is active.
class UIBuff_CharacterFever : public UIBuff {
  public:
    void SetupGauge();
    /// Empties the label until the gauge is next set up.
    void Release() { show(0, ""); }
    void OnClickButton();

    void onCreated() override;
    void onEnabled() override;
    void onFrame() override { SetupGauge(); }
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Motion> m_GaugeTextScaleCtrl;
    engine::Part<UIChangeStatAnim> m_GaugeChangeStatAnim;
    int m_iCurFeverGauge = 0;
};
