/*
 * Turns the battle's events into effects on the field. onCreated() subscribes to hits, kills and
 * rewards, so the fighting code needs no calls to these effects. Kills and rewards are separate
 * events: the first plays the death, the second throws the coins and drops the items.
 */
#include "battle/hud/field_effects.h"

#include "battle/battle_mode.h"
#include "battle/hud/places.h"
#include "battle/hud/pooled_effects.h"
#include "battle/hud/throw_effect.h"
#include "battle/in_game_manager.h"
#include "battle/units/enemy.h"
#include "core/game_manager.h"
#include "engine/base/random.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"

using namespace engine;

COMPONENT(FieldEffects);

void FieldEffects::onCreated() {
    auto& battle = *game().InGameManager();
    battle.struck.add(this, [](Character& whom, const Blow& blow, Character&) {
        // The random offset spreads repeated hits over the body, and the order one above the
        // unit's draws the hit in front of it.
        const Vec2 at = whom.hitPoint(Character::Body) + visualRandom().insideCircle();
        PoolingObject_SwordHitEffect::ShowEffect(at, whom.node().order + 1, blow.type);
    });
    battle.killed.add(this, [](Enemy& enemy) {
        // The death effect plays in each mode. The lines behind the foe are left out on the field
        // and in modes that go on to a next foe.
        MonsterDieObj::Spwan(enemy, enemy.node().scale().y);
        if (!battleMode().isField && !battleMode().goesForNext)
            BattleEffect::show("BossKillConcentraionLine", chest(enemy), enemy.node().order - 1);
        if (battleMode().dropsHoard) ThrowItemEffect::ShowEffect(enemy.hitPoint(Character::Foot));
    });
    battle.rewarded.add(this,
                        [this](Enemy& enemy, const std::vector<DropItemData>& reward) { onRewarded(enemy, reward); });
}

void FieldEffects::onRewarded(Enemy& enemy, const std::vector<DropItemData>& reward) {
    const Vec2 foot = enemy.hitPoint(Character::Foot);
    const bool golden = enemy.row()->stage_monster_type == eStageMonsterType::SMT_GOLDEN_MONSTER;
    // The first entry is the kill's gold.
    ThrowCoinEffect::ShowEffect(foot, golden);
    // The reward must not be empty, since the copy starts at its second entry. Three entries make
    // one throw of coins and two dropped items.
    enemy.DropItem(std::vector(reward.begin() + 1, reward.end()));
}
