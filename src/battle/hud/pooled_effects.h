#pragma once
#include "battle/hud/battle_effect.h"
#include "battle/units/damage.h"

// The battlefield's one-shot effects by name. Each is a template of `battle/BattleEffects.xml`, played by
// `BattleEffect`.

class Character;

/// The spark of a hit: two layers, the second turned at random.
struct PoolingObject_SwordHitEffect {
    static void ShowEffect(engine::Vec2 at, int order, eDamageType damageType, float scale = 1);
    static void ShowSummonerSkillHitEffect(engine::Vec2 at);
};

/// The impact of the wizard's meteor, in the skin of the attack's form (1 to 3).
struct PoolingObject_CommonEffect {
    static void ShowEffect(engine::Vec2 at, float timeScale, int form = 1);
};

/// The flash of a companion's special attack, on the companion's clock. The hero's skill has no owner, so that its
/// flash runs while the battle stands still.
struct PoolingObject_SpecialAttack {
    static BattleEffect* ShowEffect(const Character* owner, engine::Vec2 at);
};

struct PoolingObject_CoinEffect {
    static void ShowEffect(engine::Vec2 at);
};

/// The smoke where a monster dies. It scrolls away with the ground.
struct MonsterDieObj {
    static void Spwan(const Character& unit, float scale);
};

/// A fountain of coins over the whole field.
class UIGoldenFlexEffect {
  public:
    /// Restarts one that is playing.
    void PlayEffect();
    void Release();
    bool Playing() const { return bool(effect_); }

  private:
    engine::Ref<BattleEffect> effect_;
};
