#include "battle/units/special_attack.h"

#include "battle/in_game_manager.h"
#include "battle/units/enemy.h"
#include "battle/units/enemy_manager.h"
#include "battle/units/party.h"
#include "battle/units/spawn_manager.h"
#include "core/game_manager.h"
#include "core/object_pool_manager.h"
#include "core/sound_manager.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"
#include "growth/party/special_attacks.h"

using namespace engine;

COMPONENT(SpecialAttack);

namespace {

enum class Place { Foot, Own, LeftEdge };
struct Row {
    const char *key, *sound, *thirdFormSound;
    Place place;
    float lands, lasts;  ///< seconds of the member's time
    bool hitsAll;        ///< every monster that has reached the party
};
const Row rows[] = {
    // in the order of ePartyType
    {"SpecialAttack_Wizard", "Bexa_Rabbit_Skill_Explosion", "InGame_Magician_Skill_1-1", Place::Foot, 1, 1.6f, true},
    {"SpecialAttack_Warrior", "Boss_Tiger_Attack_01", "Boss_Tiger_Skill_Tiger", Place::Own, 0.5f, 1.3f, false},
    {"SpecialAttack_Shooter", "InGame_Gunner_Skill_1-1", "InGame_Gunner_Skill_1", Place::Foot, 0.4f, 1.4f, false},
    {"SpecialAttack_Summoner", "InGame_Summoner_Skill_1-1", "InGame_Summoner_Skill_1", Place::LeftEdge, 0.6f, 1.6f,
     false},
};

}  // namespace

void SpecialAttack::launch(Party& by, Character& target, double damage) {
    const Row& row = rows[int(by.row()->party_type)];
    auto* attack = game().ObjectPoolManager()->GetObject<SpecialAttack>(row.key);
    // Without a picture the blow still lands.
    if (!attack) return target.TakeDamage(damage, by.row()->damage_type, &by);
    attack->m_Owner = &by;
    attack->m_Target = &target;
    attack->m_dDamage = damage;
    attack->m_fTime = 0;
    attack->m_Duration = row.lasts;
    attack->struck_ = false;
    const Vec2 places[] = {target.hitPoint(Character::Foot), by.node().worldPosition(),
                           game().InGameManager()->SpawnManager->GetViewportToWorldPointByInGameCamera({0, 0.5f})};
    attack->node().setWorldPosition(places[int(row.place)]);
    attack->node().order = 200;
    const PartySkillLevelPerData* level = specialAttacks::current(*by.row());
    game().SoundManager()->PlayInGameSound(level && level->evolution_level >= 3 ? row.thirdFormSound : row.sound,
                                           false);
    if (auto* figure = attack->node().first<Figure>()) {
        figure->clock = &by.time;
        figure->play(level ? level->special_att_spine_ani_name : "attack");
    }
    if (Node* hit = attack->node().find("Hit")) hit->show(false);
}

void SpecialAttack::onFrame() {
    if (!m_Owner) return Release();
    m_fTime += m_Owner->time.step();
    if (!struck_ && m_fTime >= rows[int(static_cast<Party&>(*m_Owner).row()->party_type)].lands) strike();
    if (m_fTime >= m_Duration) Release();
}

void SpecialAttack::strike() {
    struck_ = true;
    const PartyData& by = *static_cast<Party&>(*m_Owner).row();
    if (Node* hit = node().find("Hit")) {
        const PartySkillLevelPerData* level = specialAttacks::current(by);
        hit->show(true);
        hit->get<Figure>()->play(level && level->evolution_level > 1 ? "hit" + std::to_string(level->evolution_level)
                                                                     : "hit");
    }
    if (by.party_type == ePartyType::PT_SHOOTER)
        game().SoundManager()->PlayInGameSound("InGame_Magician_Skill_1-1", false);
    if (!rows[int(by.party_type)].hitsAll) {
        if (m_Target && !m_Target->isDead()) m_Target->TakeDamage(m_dDamage, by.damage_type, m_Owner);
        return;
    }
    for (Enemy* enemy : game().InGameManager()->EnemyManager->live())
        if (enemy->m_bCanAttackedTarget) enemy->TakeDamage(m_dDamage, by.damage_type, m_Owner);
}
