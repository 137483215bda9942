#include "battle/units/special_attack.h"

#include "battle/hud/pooled_effects.h"
#include "battle/in_game_manager.h"
#include "battle/units/enemy.h"
#include "battle/units/enemy_manager.h"
#include "battle/units/party.h"
#include "battle/units/spawn_manager.h"
#include "core/game_manager.h"
#include "core/object_pool_manager.h"
#include "core/sound_manager.h"
#include "engine/base/random.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"

using namespace engine;

COMPONENT(SpecialAttack);

namespace {

/// From 1 to 3.
int formOf(const Party& member) {
    return member.m_PartySkillLevelPerData ? member.m_PartySkillLevelPerData->evolution_level : 1;
}

void showMeteorHit(const Party& wizard, Vec2 at, const Character*) {
    PoolingObject_CommonEffect::ShowEffect(at, wizard.GetTimeScale(), formOf(wizard));
}

void showSummonerHit(const Party&, Vec2, const Character* target) {
    if (!target || target->isDead()) return;
    const Vec2 at = target->hitPoint(Character::Body) + visualRandom().insideCircle();
    PoolingObject_SwordHitEffect::ShowSummonerSkillHitEffect(at);
}

enum class Place { Target, LeftEdge };
struct Row {
    const char *key, *sound, *thirdFormSound;
    float lands, lasts;  ///< seconds of the member's time
    Place place = Place::Target;
    bool hitsAll = false;  ///< every monster that has reached the party
    void (*showHit)(const Party& owner, Vec2 at, const Character* target) = nullptr;
    const char* hitSound = nullptr;
};
/// In the order of ePartyType.
// clang-format off
const Row rows[] = {
    {"SpecialAttack_Wizard",   "Bexa_Rabbit_Skill_Explosion", "InGame_Magician_Skill_1-1", 1,    1.6f, Place::Target,   true,  showMeteorHit},
    {"SpecialAttack_Warrior",  "Boss_Tiger_Attack_01",        "Boss_Tiger_Skill_Tiger",    0.5f, 1.3f},
    {"SpecialAttack_Shooter",  "InGame_Gunner_Skill_1-1",     "InGame_Gunner_Skill_1",     0.4f, 1.4f, Place::Target,   false, nullptr, "InGame_Magician_Skill_1-1"},
    {"SpecialAttack_Summoner", "InGame_Summoner_Skill_1-1",   "InGame_Summoner_Skill_1",   0.6f, 1.6f, Place::LeftEdge, false, showSummonerHit},
};
// clang-format on

const Row& rowOf(const Party& member) { return rows[int(member.row()->party_type)]; }

}  // namespace

SpecialAttack* SpecialAttack::take(ePartyType of) {
    return game().ObjectPoolManager()->GetObject<SpecialAttack>(rows[int(of)].key);
}

void SpecialAttack::Attack(Party& owner, Character& target, double damage, eDamageType damageType) {
    m_Owner = &owner;
    m_Target = &target;
    m_dDamage = damage;
    m_DamamgeType = damageType;
    m_fTime = 0;
    struck_ = false;
    const Row& row = rowOf(owner);
    const SpawnManager& view = *game().InGameManager()->SpawnManager;
    node().setWorldPosition(row.place == Place::Target ? target.hitPoint(Character::Foot)
                                                       : view.GetViewportToWorldPointByInGameCamera({0, 0.5f}));
    node().order = row.place == Place::Target ? target.node().order + 2 : 200;
    game().SoundManager()->PlayInGameSound(formOf(owner) >= 3 ? row.thirdFormSound : row.sound, false);
    for (Figure* figure : node().all<Figure>()) figure->clock = &owner.time;
    const PartySkillLevelPerData* level = owner.m_PartySkillLevelPerData;
    node().first<Figure>()->play(level ? level->special_att_spine_ani_name : "attack");
}

void SpecialAttack::onFrame() {
    if (!m_Owner) return Release();
    m_fTime += m_Owner->time.step();
    if (!struck_ && m_fTime >= rowOf(*m_Owner).lands) strike();
    if (m_fTime >= rowOf(*m_Owner).lasts) Release();
}

void SpecialAttack::strike() {
    struck_ = true;
    const Row& row = rowOf(*m_Owner);
    if (row.showHit) row.showHit(*m_Owner, node().worldPosition(), m_Target.get());
    if (row.hitSound) game().SoundManager()->PlayInGameSound(row.hitSound, false);
    for (Enemy* enemy : game().InGameManager()->EnemyManager->live())
        if (row.hitsAll ? enemy->m_bCanAttackedTarget : enemy == m_Target.get())
            enemy->TakeDamage(m_dDamage, m_DamamgeType, m_Owner);
}
