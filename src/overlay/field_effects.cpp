/*
 * Turns the battle's signals into effects on the field: sparks for a blow, a burst for a death,
 * and flying coins or items for a reward. onCreated makes the subscriptions, so the InGameManager
 * must exist by then.
 */
#include "overlay/field_effects.h"

#include "battle/battle_mode.h"
#include "battle/enemy.h"
#include "battle/in_game_manager.h"
#include "core/game_manager.h"
#include "engine/base/random.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"
#include "overlay/battle_effect.h"
#include "overlay/throw_effect.h"

using namespace engine;

COMPONENT(FieldEffects);

void FieldEffects::onCreated() {
    auto& battle = *game().InGameManager();
    battle.struck.add(this, [this](Character& whom, const Blow& blow, Character& by) { onStruck(whom, blow, by); });
    battle.killed.add(this, [](Enemy& enemy) {
        const Vec2 foot = enemy.hitPoint(Character::Foot);
        // One order above the enemy, and scaled with the enemy's height.
        BattleEffect::show("MonsterDieObj", foot, enemy.node().order + 1, enemy.node().scale().y);
        if (battleMode().dropsHoard) ThrowEffect::show("ThrowItemEffect", foot);
    });
    battle.rewarded.add(this, [this](Enemy& enemy, const std::vector<DropItemData>& reward) { onRewarded(enemy, reward); });
}

void FieldEffects::onStruck(Character& whom, const Blow& blow, Character&) {
    if (blow.type == eDamageType::eMiss) return;
    const char* key = blow.type == eDamageType::eCritical ? "SwordHitCritical" : "SwordHit";
    // The random offset spreads repeated hits around the body, so they do not all appear on one
    // spot.
    BattleEffect::show(key, whom.hitPoint(Character::Body) + whim().insideCircle() * 0.6f, whom.node().order + 1);
}

void FieldEffects::onRewarded(Enemy& enemy, const std::vector<DropItemData>& reward) {
    const Vec2 foot = enemy.hitPoint(Character::Foot);
    const bool golden = enemy.row()->stage_monster_type == eStageMonsterType::SMT_GOLDEN_MONSTER;
    // One effect for each entry, whatever its amount: two goods and one sword give two coins and
    // one item. A golden monster's coins get 1.6 instead of 0.8.
    for (const DropItemData& drop : reward) {
        if (dynamic_cast<const GoodsItemData*>(drop.itemDataBase)) ThrowEffect::show("ThrowCoinEffect", foot, golden ? 1.6f : 0.8f);
        else ThrowEffect::show("InGameObject_DropItem", foot, 1, drop.itemDataBase);
    }
}
