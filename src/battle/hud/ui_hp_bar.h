#pragma once
#include "data/enums.h"
#include "engine/base/colour.h"
#include "engine/tree/node.h"

namespace engine {
class Image;
class Text;
}  // namespace engine
class Character;
class UIHPBarStatusEffect;
struct MonsterBuffData;
struct StatusEffectData;

/// A hit-point bar with a trailing bar for the last damage. A raid boss has several stacked bars.
class UIHPBar : public engine::Component {
  public:
    /// Stays above a unit and shows its life until it falls or is gone.
    void SetupHPBar(Character* unit);
    void SetupHPBar(double cur, double max);
    /// With so many more bars behind this one.
    void SetupHPBar(double cur, double max, int step);
    void Release() { node().hide(); }
    const Character* unit() const { return m_target; }

    void SetupTribe(EMONSTER_TRIBE_TYPE tribe);
    void SetupBuffs(const std::vector<const MonsterBuffData*>& buffs);
    /// A sign for as long as it lasts, as far as there is room.
    void AddStatusEffect(const StatusEffectData& effect);
    void ReleaseStatusEffect(const StatusEffectData& effect);
    void SetGuageColor(engine::Colour colour);
    /// Off: "1,234,567" in place of letter units, until the bar is released.
    bool m_bUseDoubleToUnitText = true;

    void onFrame() override;
    void onDisabled() override;
    void parts(engine::Binder& b) override;

  private:
    void follow();
    engine::Part<engine::Node> m_StatusEffectTR;
    engine::Part<engine::Image> m_PrevHpGauge, m_curHpGauge, m_changeHpGauge, m_DamagedHpGauge, m_TribeIcon;
    engine::Part<engine::Text> m_gaugeText, m_StepText;
    engine::Ref<Character> m_target;
    double m_dCurHP = 0, m_dMaxHP = 0;
    float m_fCurDamagedTime = 0;  ///< seconds left of the flash
    bool m_bAutoChaseTarget = false;
};
