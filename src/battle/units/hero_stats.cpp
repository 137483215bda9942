#include "battle/units/hero_stats.h"

#include "battle/battle_mode.h"
#include "battle/units/character_status.h"
#include "battle/units/factors.h"
#include "battle/units/level_stats.h"
#include "items/item_status.h"
#include "save/user_manager.h"

using enum ESTATUS_TYPE;

constexpr double healthPerStamina = 30;

/// What the boss stage takes from her: percents of damage, hit points and speed, points of the rates.
static Status SetupStageDebuff(const NumericalControlManager& all) {
    Status debuff;
    if (!battleMode().hasStageEffects) return debuff;
    for (int i = int(ST_DAMAGE); i <= int(ST_MOVE_SPEED); i++)
        debuff.SetStatusValueByStatusType(ESTATUS_TYPE(i), percentOf(all.m_StagePlayerDebuff[i]));
    return debuff;
}

Status heroStats(const PlayerData& row, UserCharacterData& saved, NumericalControlManager& all) {
    CharacterStatus_Player extras(all, saved);
    extras.SetupStatus(row);
    const Status level = levelStats(row.id, saved.level), bonus = extras.GetStatus(), debuff = SetupStageDebuff(all);
    const Status& flat = extras.characterStatus;  // a sum of stats leaves the flat bonuses out

    Status now = level + bonus + ItemStatus::GetTotalStatus(saved, all);
    for (int i = int(ST_HEALTH_REGENERATION); i <= int(ST_DODGE_RATE); i++) {
        const auto type = ESTATUS_TYPE(i);
        now.SetStatusValueByStatusType(type,
                                       now.GetStatusValueByStatusType(type) - debuff.GetStatusValueByStatusType(type));
    }

    const double strength = now.strength * factorOf(now.additional_strength) + flat.additional_numerical_strength;
    const double stamina = now.stamina * factorOf(now.additional_stamina) + flat.additional_numerical_stamina;
    now.damage = strength * factorOf(percentOf(all.m_PlayerDamage) + bonus.additional_damage - debuff.damage);
    const double tougher = percentOf(all.m_PlayerHealth) + bonus.additional_healthPoint - debuff.healthPoint;
    now.healthPoint = stamina * healthPerStamina * factorOf(tougher) + bonus.healthPoint;

    // An interval in seconds: faster means shorter. What raises the stat itself counts a second time here.
    const double faster = bonus.additional_attackSpeed + percentOf(all.m_PlayerStatus[ST_ATTACK_SPEED]) +
                          percentOf(all.m_PlayerAttackSpeed) - debuff.attackSpeed;
    now.attackSpeed = faster > -100 ? level.attackSpeed / factorOf(faster) : level.attackSpeed;
    now.moveSpeed = level.moveSpeed;
    return now;
}
