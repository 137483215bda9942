#pragma once
#include "battle/units/character.h"
#include "data/skills.h"
#include "engine/tree/node.h"

/// An ailment or a buff: one that a unit can inflict, or the active copy on its target.
struct StatusEffect {
    const StatusEffectData* m_StatusEffectData = nullptr;
    engine::Ref<Character> m_Owner, m_Target;  ///< who gives it, and who carries it
    double m_OwnerMainValue = 0;
    double m_dContinuousDamage = 0;  ///< each second, from the carrier's hit points when it began
    float m_fActivationProbability = 0, m_fDurationLength = 0;
    float m_fCurDuration = 0, m_fCurPerSecond = 0;

    static StatusEffect of(const StatusEffectData& row, Character* owner = nullptr);
    ESTATUS_EFFECT_TYPE type() const { return m_StatusEffectData->status_effect_type; }
    /// 0.5 adds half of the duration; the result is never negative.
    void SetDurationMultiply(float mul) { m_fDurationLength = std::max(0.f, m_fDurationLength * (1 + mul)); }

    /// What its kind does once, when it is received. Blocks and stat changes are worked out by `StatusEffects`.
    void Begin() const;
    /// Advances its timers; true each time a full second has passed.
    bool Update(float time);
    /// Takes its stat changes back.
    void Release() const;
};

/// The status effects on one unit, at most one of each kind. What a kind does is a row of the table in the .cpp; the
/// combined result is recomputed whenever one starts or ends.
class StatusEffects : public engine::Component {
  public:
    static StatusEffects& of(Character& unit);
    static const StatusEffects* on(const Character& unit);

    /// False if the unit already has an effect of that kind.
    bool receive(StatusEffect effect);
    void end(ESTATUS_EFFECT_TYPE type);
    void endAll(ESTATUS_EFFECT_TYPE but = ESTATUS_EFFECT_TYPE::SET_NONE);
    const StatusEffect* find(ESTATUS_EFFECT_TYPE type) const;
    size_t count() const { return carried_.size(); }

    void onFrame() override;
    void onDisabled() override;

  private:
    Character& unit() const { return *node().get<Character>(); }
    void workOut();
    std::vector<StatusEffect> carried_;  ///< in the order in which they came
};
