#pragma once
#include "battle/units/character.h"
#include "data/skills.h"
#include "engine/tree/node.h"

/// An ailment or a favour on its way to somebody, or at work on him.
struct StatusEffect {
    const StatusEffectData* m_StatusEffectData = nullptr;
    engine::Ref<Character> m_Owner;  ///< who gives it
    double m_OwnerMainValue = 0;
    float m_fActivationProbability = 0, m_fDurationLength = 0;
    float m_fCurDuration = 0, m_fCurPerSecond = 0;

    static StatusEffect of(const StatusEffectData& row, Character& owner);
    ESTATUS_EFFECT_TYPE type() const { return m_StatusEffectData->status_effect_type; }
};

/// What a unit carries for a while: one effect of each kind. What a kind does is a row of the table in the .cpp; all of
/// them together are worked out anew whenever one comes or goes.
class StatusEffects : public engine::Component {
  public:
    static StatusEffects& of(Character& unit);
    static const StatusEffects* on(const Character& unit);

    /// False while it carries one of that kind.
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
    void hurt(const StatusEffect& effect, double percent);
    std::vector<StatusEffect> carried_;  ///< in the order in which they came
};
