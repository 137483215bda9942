#include "battle/hud/pooled_effects.h"

#include "battle/units/character.h"
#include "engine/figure/figure.h"

using namespace engine;

constexpr int overTheUnits = 300, overEverything = 900;  // drawing orders

void PoolingObject_SwordHitEffect::ShowEffect(Vec2 at, int order, eDamageType damageType) {
    BattleEffect::show(damageType == eDamageType::eCritical ? "SwordHitCritical" : "SwordHit", at, order);
}

void PoolingObject_SwordHitEffect::ShowSummonerSkillHitEffect(Vec2 at) {
    BattleEffect::show("SummonerSkillHit", at, overTheUnits);
}

void PoolingObject_CommonEffect::ShowEffect(Vec2 at, float timeScale, const std::string& clip) {
    BattleEffect* effect = BattleEffect::show("PoolingObject_CommonEffect", at, overTheUnits);
    if (!effect) return;
    Figure& figure = *effect->node().first<Figure>();
    figure.speed = timeScale;
    figure.play(clip);
}

BattleEffect* PoolingObject_SpecialAttack::ShowEffect(const Character* owner, Vec2 at) {
    return BattleEffect::show("PoolingObject_SpecialAttack", at, overTheUnits, owner ? 0.3f : 1);
}

void PoolingObject_CoinEffect::ShowEffect(Vec2 at) { BattleEffect::show("PoolingObject_CoinEffect", at, overTheUnits); }

void MonsterDieObj::Spwan(const Character& unit, float scale) {
    BattleEffect::show("MonsterDieObj", unit.hitPoint(Character::Foot), unit.node().order + 1, scale);
}

void UIGoldenFlexEffect::PlayEffect() {
    Release();
    effect_ = BattleEffect::show("UIGoldenFlexEffect", {0, -1}, overEverything);
}

void UIGoldenFlexEffect::Release() {
    if (effect_) effect_->Release();
}
