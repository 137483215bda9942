#pragma once
#include "battle/units/companion.h"

/// The fairy: throws a bolt at what the hero fights, six of them in fever.
class Fairy : public Companion {
  public:
    bool m_bCanFeverAttack = false;  ///< a skill makes her attack with her fever clip
    const FairyData* row() const { return static_cast<const FairyData*>(characterData); }
    void SetupStatus(bool reset) override;
    /// She rises during a fever, and sinks back after it.
    void PlayFeverEffect();
    void StopFeverEffect();
    void onFrame() override;
    void parts(engine::Binder& b) override;

  protected:
    void begin(eState next) override;
    void strike(Character& target) override;
    /// She hovers on while the party walks.
    bool watches(eState now) const override { return now != eState::Attack; }

  private:
    void throwBolts();
    void throwVolley(double damage);
    void hoverAt(float height);
    engine::Part<engine::Node> m_FeverEffectCtrl;
    bool m_bIsFever = false;
};
