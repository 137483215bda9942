#pragma once
#include "engine/tree/node.h"

/// The flame on a unit. It follows the fever by itself: lit when it begins, fading when it ends.
class FeverEffectCtrl : public engine::Component {
  public:
    /// The order counts from its unit's, so by default it burns behind that unit.
    void PlayFeverEffect(int SortingOrder = -1);
    /// Fades out within half a second of the battle's time.
    void HideFeverEffect() { m_bIsHiding = IsPlay(); }
    void StopFeverEffect();
    void Release() { StopFeverEffect(); }
    bool IsPlay() const { return flame_->isShown(); }
    bool IsHiding() const { return m_bIsHiding; }

    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> flame_;
    bool m_bIsHiding = false;
};

/// The same around the HUD's fever gauge.
class UIFeverEffectCtrl : public FeverEffectCtrl {};
