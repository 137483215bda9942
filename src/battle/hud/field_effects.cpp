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
#include "engine/widgets/image.h"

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
        BattleEffect::show("PoolingObject_SpecialAttack", chest(who), 300, 0.5f);
    });
    battle.skillCalled.add(this, [](Character& who, const PlayerSkillData& skill) {
        auto* flash = BattleEffect::show("PoolingObject_SpecialAttack", aboveHead(who), 300);
        if (flash) flash->node().find("Icon")->get<Image>()->setSprite("icon/" + skill.icon_name);
    });
    battle.rewarded.add(this,
                        [this](Enemy& enemy, const std::vector<DropItemData>& reward) { onRewarded(enemy, reward); });
}

/// The way that the hero's blade took, for each of his four strokes.
static void showStroke(const Vesperin& hero) {
    struct Stroke {
        const char* key;
        float degrees;
    };
    static const Stroke strokes[] = {{"Slash", -12}, {"Slash", 28}, {"Slash", -70}, {"Thrust", 0}};
    const Stroke& stroke = strokes[(hero.m_AttackCount + 3) % 4];
    BattleEffect::show(stroke.key, chest(hero) + Vec2{1.5f, 0}, hero.node().order + 1, 1, stroke.degrees);
}

void FieldEffects::onStruck(Character& whom, const Blow& blow, Character& by) {
    if (auto* hero = dynamic_cast<Vesperin*>(&by)) showStroke(*hero);
    if (blow.type == eDamageType::eMiss) return;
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
            ThrowEffect::show("ThrowCoinEffect", foot, golden ? 1.6f : 0.8f);
        else ThrowEffect::show("InGameObject_DropItem", foot, 1, drop.itemDataBase);
    }
}
