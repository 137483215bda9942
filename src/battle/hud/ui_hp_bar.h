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
    /// Follows a unit and shows its hit points until it dies or is removed.
    void SetupHPBar(Character* unit);
    void SetupHPBar(double cur, double max);
    void SetupHPBar(double cur) { SetupHPBar(cur, m_dMaxHP); }
    void SetupHPBar(double cur, double max, engine::Vec2 world,
                    EMONSTER_TRIBE_TYPE tribe = EMONSTER_TRIBE_TYPE::MTT_NONE);
    void SetupHPBar(double cur, double max, engine::Node& object, bool follows);
    /// `step` is the number of further bars behind this one.
    void SetupHPBar(double cur, double max, int step);
    /// Fill and text alone; a loss starts the flash.
    void SetupGauge(double cur, double max);
    /// One step of the trailing bar.
    void SetupChangedGauge();
    void SetPosition(engine::Vec2 world);
    void Release() { node().hide(); }
    bool IsActive() const { return node().isShown(); }
    const Character* unit() const { return m_target; }
    /// The top of that unit's head in the world, trailing it so that it stands still through a flinch or a leap.
    engine::Vec2 steadyHead() const;

    void SetupTribe(EMONSTER_TRIBE_TYPE tribe);
    /// Tints the tribe's icon in the colour of the followed monster's tribe.
    void SetupTribe();
    /// Shows the row of icons on the hero's bar.
    void SetupBuff();
    /// Shows the buff's icon in the first free slot, if there is one.
    void ReceiveBuff(const MonsterBuffData& buff);
    void ReceiveStatusEffect(const StatusEffectData& effect);
    void ReleaseStatusEffect(const StatusEffectData& effect);

    void SetGuageColor(engine::Colour colour);
    /// The colours of this bar of a raid boss and of the one behind it.
    void SetGaugeColor(int step);
    /// Flashes over the whole bar.
    void SetDamagedColor(engine::Colour colour);
    /// Off: "1,234,567" in place of letter units, until the bar is released.
    void SetDoubleToString(bool useUnits) { m_bUseDoubleToUnitText = useUnits; }

    void onFrame() override;
    void onDisabled() override;
    void parts(engine::Binder& b) override;

  private:
    void follow(float catchUp);
    UIHPBarStatusEffect* freeSlot() const;
    engine::Part<engine::Node> m_StatusEffectTR;
    engine::Part<engine::Image> m_PrevHpGauge, m_curHpGauge, m_changeHpGauge, m_DamagedHpGauge, m_TribeIcon;
    engine::Part<engine::Text> m_gaugeText, m_StepText;
    engine::Ref<Character> m_target;
    engine::Ref<engine::Node> m_AutoTargetObj;
    double m_dCurHP = 0, m_dMaxHP = 0;
    float m_fCurDamagedTime = 0;  ///< seconds left of the flash
    bool m_bAutoChaseTarget = false, m_bUseDoubleToUnitText = true;
    engine::Vec2 fromFoot_;  ///< of the unit that it follows
};
