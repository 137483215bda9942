/*
 * Plays a companion's special attack as a pooled effect and deals its damage. Attack stores owner,
 * target and damage and starts the clip; from then on the clip's "fire" event and onFrame drive it
 * until Release. The table row of the owner's class decides where it appears, what it shows and
 * whether damage comes at "fire" or after a fixed arrival time. Rows are picked by party_type, so
 * their order must follow the enum.
 */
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

enum class Place { Target, WorldOrigin, LeftEdge };

// Read once when the attack starts; the effect stays there even if the target moves on.
Vec2 placeOf(Place place, const Character& target) {
    const SpawnManager& view = *game().InGameManager()->SpawnManager;
    if (place == Place::Target) return target.hitPoint(Character::Foot);
    return place == Place::LeftEdge ? view.GetViewportToWorldPointByInGameCamera({0, 0.5f}) : Vec2{};
}

/// From 1 to 3.
int formOf(const Party& member) {
    return member.m_PartySkillLevelPerData ? member.m_PartySkillLevelPerData->evolution_level : 1;
}

void showMeteorHit(const Party& wizard, const Figure& meteor, const Character*) {
    // The burst gets the meteor's own speed times the wizard's time scale, so it keeps pace with a
    // hastened or slowed fall.
    PoolingObject_CommonEffect::ShowEffect(meteor.node().worldPosition(), meteor.speed * wizard.GetTimeScale(),
                                           formOf(wizard));
}

void playShotSound(const Party&, const Figure&, const Character*) {
    game().SoundManager()->PlayInGameSound("InGame_Magician_Skill_1-1", false);
}

void showSummonerHit(const Party&, const Figure&, const Character* liveTarget) {
    // The sparks are placed on the target's body, so without a live target there is nowhere to
    // show them.
    if (!liveTarget) return;
    const Vec2 at = liveTarget->hitPoint(Character::Body) + visualRandom().insideCircle();
    PoolingObject_SwordHitEffect::ShowSummonerSkillHitEffect(at);
}

struct Row {
    const char *key, *defaultClip, *sound, *thirdFormSound;
    void (*atFire)(const Party& owner, const Figure& effect, const Character* liveTarget) = nullptr;
    Place place = Place::Target;
    float arrival = 0;     ///< seconds after which it hits every monster that has reached the party; 0: at "fire"
    bool ownPace = false;  ///< its clip does not follow the owner's clock
};
/// In the order of ePartyType.
// clang-format off
const Row rows[] = {
    {"SpecialAttack_Wizard",   "meteo",           "Bexa_Rabbit_Skill_Explosion", "InGame_Magician_Skill_1-1", showMeteorHit,   Place::Target, 1},
    {"SpecialAttack_Warrior",  "attack02",        "Boss_Tiger_Attack_01",        "Boss_Tiger_Skill_Tiger",    nullptr,         Place::WorldOrigin},
    {"SpecialAttack_Shooter",  "shooter_special", "InGame_Gunner_Skill_1-1",     "InGame_Gunner_Skill_1",     playShotSound,   Place::Target, 0, true},
    {"SpecialAttack_Summoner", "attack",          "InGame_Summoner_Skill_1-1",   "InGame_Summoner_Skill_1",   showSummonerHit, Place::LeftEdge},
};
// clang-format on

const Row& rowOf(const Party& member) { return rows[int(member.row()->party_type)]; }

}  // namespace

SpecialAttack* SpecialAttack::take(ePartyType of) {
    return game().ObjectPoolManager()->GetObject<SpecialAttack>(rows[int(of)].key);
}

Figure& SpecialAttack::figure() const { return *node().first<Figure>(); }

void SpecialAttack::Init() {
    // Subscribed in Init, not in Attack, since the same object is used for many attacks and would
    // gather a handler with every use.
    figure().news.add(this, [this](ClipNews news, const PlayingClip& clip, const std::string& event) {
        if (news == ClipNews::Event) HandleEvent(clip, event);
    });
}

void SpecialAttack::Attack(Party& owner, Character& target, double damage, eDamageType damageType) {
    m_Owner = &owner;
    m_Target = &target;
    m_dDamage = damage;
    m_DamamgeType = damageType;
    m_fTime = 0;
    const Row& row = rowOf(owner);
    node().setWorldPosition(placeOf(row.place, target));
    // A summoner's effect gets a fixed high order; the others lie just above their target.
    node().order = row.place == Place::LeftEdge ? 200 : target.node().order + 2;
    game().SoundManager()->PlayInGameSound(formOf(owner) >= 3 ? row.thirdFormSound : row.sound, false);

    const PartySkillLevelPerData* level = owner.m_PartySkillLevelPerData;
    m_AnimName = level ? level->special_att_spine_ani_name : row.defaultClip;
    Figure& effect = figure();
    // With an arrival the attack lasts that long, otherwise as long as its clip.
    m_Duration = row.arrival > 0 ? row.arrival : effect.lengthOf(m_AnimName);
    // Fits the clip to the arrival: a clip of 2 s with an arrival of 1 s plays at speed 2. It is
    // reset to 1 otherwise, as the pooled figure may keep an older speed.
    effect.speed = row.arrival > 0 ? effect.lengthOf(m_AnimName) / row.arrival : 1;
    effect.clock = row.ownPace ? &frameTime() : &owner.time;
    effect.play(m_AnimName, false, 0, 0);
}

void SpecialAttack::HandleEvent(const PlayingClip& clip, const std::string& event) {
    // The name check drops events of a clip other than this attack's. A clip with several "fire"
    // events deals the full damage at each of them.
    if (!m_Owner || clip.name != m_AnimName || event != "fire") return;
    const Row& row = rowOf(*m_Owner);
    // Shown before the damage, because a killing hit would leave no live target to place the
    // effect on.
    if (row.atFire) row.atFire(*m_Owner, figure(), hasLiveTarget() ? m_Target.get() : nullptr);
    if (row.arrival == 0 && hasLiveTarget()) m_Target->TakeDamage(m_dDamage, m_DamamgeType, m_Owner);
}

void SpecialAttack::onFrame() {
    if (!m_Owner) return Release();
    const bool hitsAll = rowOf(*m_Owner).arrival > 0;
    // A meteor whose target is gone ends without damage; one whose target is merely dead still
    // lands. Attacks that hit at "fire" play on to the end of their clip either way.
    if (hitsAll && !m_Target) return Release();
    // Figures move after the components: the clip gets its last frame, which may hold its event.
    if (m_fTime < m_Duration) {
        // Counted in the owner's time, so the attack waits while the owner's clock stands still.
        m_fTime += m_Owner->time.step();
        return;
    }
    if (hitsAll)
        for (const auto& enemy : std::vector(game().InGameManager()->EnemyManager->m_EnemyList))
            if (enemy && enemy->m_bCanAttackedTarget) enemy->TakeDamage(m_dDamage, m_DamamgeType, m_Owner);
    Release();
}

void SpecialAttack::Release() {
    // Emptied before it goes back to the pool, so the next user does not start with the old clip.
    figure().clear(0);
    PoolingObject::Release();
}
