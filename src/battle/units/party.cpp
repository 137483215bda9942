#include "battle/units/party.h"

#include "battle/in_game_manager.h"
#include "battle/units/attack_obj.h"
#include "battle/units/costume_stats.h"
#include "battle/units/level_stats.h"
#include "battle/units/special_attack.h"
#include "battle/units/summoner_weapons.h"
#include "core/figures/outfit.h"
#include "core/game_manager.h"
#include "core/object_pool_manager.h"
#include "core/sound_manager.h"
#include "data/data_manager.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"
#include "growth/dresser.h"
#include "save/user_manager.h"

using namespace engine;
using enum ESTATUS_TYPE;

COMPONENT(Party);

namespace {

/// How each class attacks, in the order of ePartyType.
struct Fighter {
    const char *sound, *projectile, *from;  ///< without a projectile the blow lands at once
};
const Fighter fighters[] = {
    {"Bexa_Rabbit_Skill_fireball", "AttackObj_FireBall", "handN"},
    {"InGame_Fighter_Default_01", "", ""},
    {"InGame_Gunner_Default", "", ""},
    {"InGame_Summoner_Default", "", ""},
};
constexpr float attackTime = 1, flightTime = 0.5f;

double percent(const NumericalCalculator& c) { return c.m_fMultiplyNumerical; }

}  // namespace

// --- stats ---

void Party::SetupStatus(bool) {
    auto& saved = game().UserManager()->m_UserPartyData;
    if (!row()) return;
    static const UserDetailPartyData guest;  // of a quest's scene: she is in no save
    const auto* member = saved.GetUserDetailPartyData(ID);
    if (!member) member = &guest;
    const DataManager& data = *game().DataManager();
    auto& all = modifiers();
    m_PartySkillLevelPerData = nullptr;
    for (auto& level : data.serializablePartySkillLevelPerData.datas)
        if (level.target_party_id == ID && level.target_level == member->skillLevel && !m_PartySkillLevelPerData)
            m_PartySkillLevelPerData = &level;

    Status now = levelStats(ID, member->level);
    for (int i = 0; i < int(ST_NONE); i++) {
        const auto type = ESTATUS_TYPE(i);
        const auto &own = all.m_PlayerStatus[type], &party = all.m_PartyAllStatus, &total = all.m_TotalIncreaseStatus;
        double value = now.GetStatusValueByStatusType(type);
        if (type <= ST_GODS_GRACE || type == ST_DAMAGE || type == ST_HEALTH_POINT)
            value = value * (percent(own) + percent(party) + percent(total) + 100) / 100 + own.m_fPlusNumerical +
                    party.m_fPlusNumerical + total.m_fPlusNumerical;
        else if (type == ST_ATTACK_SPEED) value = row()->attack_speed;
        else value += percent(own);
        now.SetStatusValueByStatusType(type, value);
    }
    for (int part = 0; part < int(ECOSTUME_ITEM_TYPE::CT_NONE); part++)
        for (auto [type, value] : costumeStats(saved.GetCostumeData(ID, ECOSTUME_ITEM_TYPE(part))))
            now.SetStatusValueByStatusType(type, now.GetStatusValueByStatusType(type) + value);
    now.criticalRate += percent(all.m_PartyStatus[ST_CRITICAL_CHANCE]);
    now.criticalDamage += percent(all.m_PartyStatus[ST_CRITICAL_DAMAGE]);
    const ESTATUS_TYPE mainStat = row()->status_type;  // the caravan's sets raise it
    now.SetStatusValueByStatusType(
        mainStat, all.m_PartyStatus[mainStat].GetCalculateValue(now.GetStatusValueByStatusType(mainStat)));
    double converted = 0;
    for (auto& detail : data.serializableStatusDetailData.datas)
        if (detail.status_type == row()->status_type) {
            converted = now.GetStatusValueByStatusType(row()->status_type) * detail.convert_damage_rate;
            break;
        }
    now.damage = (now.damage + percent(all.m_PartyIndividualAllStatus[row()->party_type]) +
                  percent(all.m_PartyAllStatus) + 100) *
                 0.1 * converted;
    status = changed(now);
    m_bMustSpecailAttack = false;
    game().InGameManager()->statsChanged(*this);
}

void Party::SetupCharacterSpine() {
    if (!row()) return;
    Outfit outfit = outfitOf(*row());
    std::vector<std::string> skins(outfit.pieces.begin(), outfit.pieces.end());
    if (auto* weapons = node().first<SummonerWeapons>()) weapons->dress(skins);
    characterSpine->SetupSkin(outfit.base, skins);
}

// --- attacks ---

void Party::strike(Character&) {
    auto& all = *game().NumericalControlManager();
    const auto* level = m_PartySkillLevelPerData;
    const double chance = 2 * percent(all.m_PartySpecialSkillProbability) + row()->special_attack_chance +
                          (level ? level->addtive_chance_amount : 0) +
                          all.m_PerPartyIncreaseSkillActivationChance[row()->party_type].m_fPlusNumerical;
    const bool special = rolls(chance) || m_bMustSpecailAttack;
    game().SoundManager()->PlayInGameSound(fighters[int(row()->party_type)].sound, false);
    if (special) game().InGameManager()->specialAttack(*this, level ? level->textcode_name : "필살기");
    auto lands = [this, special] {
        if (!hasLiveTarget()) return;
        if (special) SpecialAttack::launch(*this, *Target, specialDamage(*Target));
        else strikeNormally(*Target);
    };
    const bool atOnce = row()->party_type == ePartyType::PT_SUMMONER;  // she does not wait for her clip
    act(
        special ? row()->animation_name_special_attack : row()->animation_name_attack, attackTime,
        [this] { ChangeState(eState::Idle); }, atOnce ? nullptr : std::function(lands));
    if (atOnce) lands();
}

void Party::strikeNormally(Character& target) {
    if (auto* weapons = node().first<SummonerWeapons>()) return weapons->fire(*this, flightTime);
    const Fighter& own = fighters[int(row()->party_type)];
    if (!*own.projectile) return target.TakeDamage(status.damage, row()->damage_type, this);
    if (auto* shot = game().ObjectPoolManager()->GetObject<AttackObj>(own.projectile)) {
        shot->node().setWorldPosition(characterSpine->figure().placeOf(own.from));
        shot->Fire(*this, target, status.damage, flightTime, row()->damage_type);
    }
}

double Party::specialDamage(const Character& target) const {
    double damage = status.damage * (row()->special_attack_damage + 100) * 0.01;
    if (m_PartySkillLevelPerData) damage *= 1 + m_PartySkillLevelPerData->addtive_damage_amount;
    if (m_bMustSpecailAttack) damage = target.m_curHP * 1.1;
    return damage *
           (1 +
            game().NumericalControlManager()->m_PerPartyIncreaseSkillDamages[row()->party_type].m_fPlusNumerical / 100);
}
