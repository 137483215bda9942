#include "battle/hud/field_effects.h"

#include "battle/battle_mode.h"
#include "battle/hud/battle_effect.h"
#include "battle/hud/places.h"
#include "battle/hud/throw_effect.h"
#include "battle/in_game_manager.h"
#include "battle/units/enemy.h"
#include "battle/units/party.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "data/skills.h"
#include "engine/base/random.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"

using namespace engine;

COMPONENT(FieldEffects);

void FieldEffects::onCreated() {
    auto& battle = *game().InGameManager();
    battle.struck.add(this, [this](Character& whom, const Blow& blow, Character& by) { onStruck(whom, blow, by); });
    battle.killed.add(this, [](Enemy& enemy) {
        const Vec2 foot = enemy.hitPoint(Character::Foot);
        BattleEffect::show("MonsterDieObj", foot, enemy.node().order + 1, enemy.node().scale().y);
        if (!battleMode().isField && !battleMode().goesForNext)
            BattleEffect::show("BossKillConcentraionLine", chest(enemy), enemy.node().order - 1);
        if (battleMode().dropsHoard) ThrowEffect::show("ThrowItemEffect", foot);
    });
    battle.specialAttack.add(this, [](Party& who, const std::string&) {
        BattleEffect::show("PoolingObject_SpecialAttack", chest(who), 300, 0.3f);
    });
    battle.skillCalled.add(this, [](Character& who, const PlayerSkillData&) {
        BattleEffect::show("PoolingObject_SpecialAttack", aboveHead(who), 300);
    });
    battle.rewarded.add(this,
                        [this](Enemy& enemy, const std::vector<DropItemData>& reward) { onRewarded(enemy, reward); });
}

void FieldEffects::onStruck(Character& whom, const Blow& blow, Character& by) {
    const char* key = blow.type == eDamageType::eCritical ? "SwordHitCritical" : "SwordHit";
    // On the side from which it came.
    const Vec2 side{by.node().worldPosition().x < whom.node().worldPosition().x ? -0.5f : 0.5f, 0};
    BattleEffect::show(key, chest(whom) + side + visualRandom().insideCircle() * 0.5f, whom.node().order + 1);
}

void FieldEffects::onRewarded(Enemy& enemy, const std::vector<DropItemData>& reward) {
    const Vec2 foot = enemy.hitPoint(Character::Foot);
    const bool golden = enemy.row()->stage_monster_type == eStageMonsterType::SMT_GOLDEN_MONSTER;
    for (const DropItemData& drop : reward) {
        if (dynamic_cast<const GoodsItemData*>(drop.itemDataBase))
            ThrowEffect::show(golden ? "ThrowGoldEffect" : "ThrowCoinEffect", foot, 0.8f);
        else enemy.DropItem({drop});
    }
}
