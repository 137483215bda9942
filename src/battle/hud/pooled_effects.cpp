/*
 * Plays one-shot battlefield effects. A method asks BattleEffect for a template by key, does
 * nothing more when none comes back, and otherwise starts clips on its layers and takes the
 * effect's end from a clip's length. The flash and the smoke hand one and the same clock to the
 * clip and to the end, so that both keep the same time. The golden effect is held by a reference,
 * which lets it be restarted or stopped.
 */
#include "battle/hud/pooled_effects.h"

#include "battle/units/character.h"
#include "engine/base/random.h"
#include "engine/figure/figure.h"
#include "engine/tree/node.h"

using namespace engine;

constexpr int overTheUnits = 300, overEverything = 900;  // drawing orders

void PoolingObject_SwordHitEffect::ShowEffect(Vec2 at, int order, eDamageType damageType, float scale) {
    BattleEffect* spark = BattleEffect::show("SwordHit", at, order, scale);
    if (!spark) return;
    // The lifetime comes from the first layer's clip alone; the length of the second layer's clip
    // has no part in it.
    spark->endAfter(spark->playClip("Common", "hit").lengthOf("hit"));
    Figure& second = spark->playClip("Sub_Common", damageType == eDamageType::eCritical ? "hit2_cri" : "hit2");
    second.node().setRotation(visualRandom().between(-360, 360));
}

void PoolingObject_SwordHitEffect::ShowSummonerSkillHitEffect(Vec2 at) {
    if (BattleEffect* spark = BattleEffect::show("SwordHit", at, overTheUnits))
        spark->endAfter(spark->playClip("Summoner", "dragon_fx").lengthOf("dragon_fx"));
}

void PoolingObject_CommonEffect::ShowEffect(Vec2 at, float timeScale, int form) {
    BattleEffect* impact = BattleEffect::show("PoolingObject_CommonEffect", at, overTheUnits);
    if (!impact) return;
    Figure& figure = impact->playClip("SkeletonAnim", "hit", timeScale);
    figure.setSkins({"form-" + std::to_string(form)});
    impact->endAfter(figure.lengthOf("hit"));
}

BattleEffect* PoolingObject_SpecialAttack::ShowEffect(const Character* owner, Vec2 at) {
    constexpr float speed = 0.25f;
    const Clock& clock = owner ? owner->time : frameTime();
    BattleEffect* flash = BattleEffect::show("PoolingObject_SpecialAttack", at, overTheUnits);
    // The clip runs at a quarter of its pace, so its length is divided by the speed: a clip of 0.5
    // s needs 0.5 / 0.25 = 2 s.
    if (flash) flash->endAfter(flash->playClip("Flash", "skill01", speed, clock).lengthOf("skill01") / speed, clock);
    return flash;
}

void PoolingObject_CoinEffect::ShowEffect(Vec2 at) { BattleEffect::show("PoolingObject_CoinEffect", at, overTheUnits); }

void MonsterDieObj::Spwan(const Character& unit, float scale) {
    if (auto* smoke = BattleEffect::show("MonsterDieObj", unit.node().worldPosition(), unit.node().order + 1, scale))
        smoke->endAfter(smoke->playClip("Smoke", "die", 1, battleTime()).lengthOf("die"), battleTime());
}

void UIGoldenFlexEffect::PlayEffect() {
    // Goes first, because the next line overwrites the reference, and the old fountain could then
    // no longer be released from here.
    Release();
    effect_ = BattleEffect::show("UIGoldenFlexEffect", {0, -1}, overEverything);
}

void UIGoldenFlexEffect::Release() {
    if (effect_) effect_->Release();
}
