/*
 * Computes a companion's stats and carries out her attacks. SetupStatus looks up the skill level's
 * row and stores the final stats, which the attacks read later. A strike first rolls for a special
 * attack, then plays the clip, and deals its damage only when the clip's blow lands. That damage
 * goes out directly, as a projectile or through a pooled SpecialAttack, depending on the roll and
 * the class.
 */
#include "battle/units/party.h"

#include "battle/hud/pooled_effects.h"
#include "battle/in_game_manager.h"
#include "battle/units/attack_obj.h"
#include "battle/units/character_status.h"
#include "battle/units/factors.h"
#include "battle/units/special_attack.h"
#include "core/game_manager.h"
#include "core/object_pool_manager.h"
#include "core/sound_manager.h"
#include "data/data_manager.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"
#include "save/user_manager.h"

using namespace engine;
using enum ESTATUS_TYPE;

COMPONENT(Party);

namespace {

/// How each class attacks, in the order of ePartyType.
struct Fighter {
    const char *sound, *projectile, *from;  ///< without a projectile the blow lands at once
};
// Indexed by the number of party_type, so a new class needs its entry at the same position.
const Fighter fighters[] = {
    {"Bexa_Rabbit_Skill_fireball", "AttackObj_FireBall", "handN"},
    {"InGame_Fighter_Default_01", "", ""},
    {"InGame_Gunner_Default", "", ""},
    {"InGame_Summoner_Default", "", ""},
};
constexpr float attackTime = 1;

}  // namespace

// --- stats ---

void Party::SetupStatus(bool) {
    if (!row()) return;
    const auto* member = game().UserManager()->m_UserPartyData.GetUserDetailPartyData(ID);
    const int skillLevel = member ? member->skillLevel : UserDetailPartyData().skillLevel;  // a quest scene's guest
    m_PartySkillLevelPerData =
        first(game().DataManager()->serializablePartySkillLevelPerData.datas, &PartySkillLevelPerData::target_party_id,
              ID, &PartySkillLevelPerData::target_level, skillLevel);

    auto& all = modifiers();
    CharacterStatus_Party own(all);
    own.SetupStatus(*row());
    status = own.GetStatus();
    // The rates gain plain points, whereas the attack speed below is divided: a larger factor
    // makes it smaller.
    status.criticalRate += percentOf(all.m_PartyStatus[ST_CRITICAL_CHANCE]);
    status.criticalDamage += percentOf(all.m_PartyStatus[ST_CRITICAL_DAMAGE]);
    status.penetrationRate += percentOf(all.m_PartyStatus[ST_PENETRAION_RATE]);
    status.hitRate += percentOf(all.m_PartyStatus[ST_HIT_RATE]);
    status.attackSpeed /= factorOf(all.m_PartyStatus[ST_ATTACK_SPEED]);
    const ESTATUS_TYPE mainStat = row()->status_type;  // the caravan's sets raise it
    // Must come before the damage, which is converted from this stat.
    status.SetStatusValueByStatusType(
        mainStat, all.m_PartyStatus[mainStat].GetCalculateValue(status.GetStatusValueByStatusType(mainStat)));
    // Both bonuses are summed before use and do not multiply each other. With a damage of 20 and
    // bonuses of 30, the converted main stat is multiplied by (20 + 30 + 100) * 0.1 = 15.
    const double stronger =
        percentOf(all.m_PartyIndividualAllStatus[row()->party_type]) + percentOf(all.m_PartyAllStatus);
    status.damage = (status.damage + stronger + 100) * 0.1 * ConvertStatusToDamage(mainStat);
    status = changed(status);
    // A refresh of the stats also ends a forced special attack.
    m_bMustSpecailAttack = false;
    game().InGameManager()->statsChanged(*this);
}

// --- attacks ---

void Party::strike(Character&) {
    // Rolled once at the start, so that the clip and the blow agree.
    const bool special = rollSpecialAttack();
    game().SoundManager()->PlayInGameSound(fighters[int(row()->party_type)].sound, false);
    playAttack(special, [this, special] {
        // Target is read again when the blow lands, as it may have changed or gone since the clip
        // began; without one the blow is dropped.
        if (Target) special ? launchSpecialAttack(*Target) : strikeNormally(*Target);
    });
}

bool Party::rollSpecialAttack() {
    const auto* level = m_PartySkillLevelPerData;
    const auto& ownChance =
        game().NumericalControlManager()->m_PerPartyIncreaseSkillActivationChance[row()->party_type];
    // The general bonus counts twice: 3 from it, 10 from the row, 2 from the skill level and 1 for
    // the class make 2 * 3 + 10 + 2 + 1 = 19.
    const double chance = 2 * percentOf(modifiers().m_PartySpecialSkillProbability) + row()->special_attack_chance +
                          (level ? level->addtive_chance_amount : 0) + ownChance.m_fPlusNumerical;
    // The forced flag overrules a failed roll.
    if (!rolls(chance) && !m_bMustSpecailAttack) return false;
    game().InGameManager()->specialAttack(*this, level ? level->textcode_name : "필살기");
    return true;
}

void Party::playAttack(bool special, std::function<void()> lands, float mix) {
    const std::string& clip = special ? row()->animation_name_special_attack : row()->animation_name_attack;
    act(
        clip, attackTime, [this] { ChangeState(eState::Idle); }, std::move(lands), mix);
}

void Party::strikeNormally(Character& target) {
    const Fighter& own = fighters[int(row()->party_type)];
    // An empty projectile name means a blow without flight.
    if (!*own.projectile) return target.TakeDamage(status.damage, row()->damage_type, this);
    // If the pool has no such object, this attack deals no damage.
    if (auto* shot = game().ObjectPoolManager()->GetObject<AttackObj>(own.projectile)) {
        shot->node().setWorldPosition(characterSpine->figure().placeOf(own.from));
        shot->Fire(*this, target, status.damage, flightTime, row()->damage_type);
    }
}

void Party::launchSpecialAttack(Character& target) {
    double damage = status.damage * factorOf(row()->special_attack_damage);
    // The skill level's amount is a fraction: 0.5 makes the damage half as large again.
    if (m_PartySkillLevelPerData) damage *= 1 + m_PartySkillLevelPerData->addtive_damage_amount;
    // Replaces what was computed so far, so it must stay below those lines and above the class
    // bonuses. A target with 200 hit points left takes 220 before them.
    if (m_bMustSpecailAttack) damage = target.m_curHP * 1.1;
    const auto& all = *game().NumericalControlManager();
    damage *= factorOf(all.m_PerPartyIncreaseSkillDamages[row()->party_type].m_fPlusNumerical);
    damage *= factorOf(all.m_PartySkillDamage);
    if (SpecialAttack* attack = SpecialAttack::take(row()->party_type))
        attack->Attack(*this, target, damage, row()->damage_type);
    // Shown at the attacker's own place, whether or not an attack object was available.
    PoolingObject_SpecialAttack::ShowEffect(this, node().worldPosition());
}
