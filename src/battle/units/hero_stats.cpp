#include "battle/units/hero_stats.h"

#include "battle/battle_mode.h"
#include "battle/units/costume_stats.h"
#include "battle/units/level_stats.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "items/item_status.h"
#include "save/user_manager.h"

using enum ESTATUS_TYPE;

namespace {

void addModifiers(NumericalControlManager& all, Status& bonus) {
    for (int i = 0; i < int(ST_NONE); i++) {
        const auto type = ESTATUS_TYPE(i);
        double flat = all.m_PlayerStatus[type].m_fPlusNumerical,
               percent = all.m_PlayerStatus[type].m_fMultiplyNumerical;
        if (type == ST_STRENGTH || type == ST_STAMINA)
            for (auto* whole : {&all.m_PlayerAllStatus, &all.m_TotalIncreaseStatus})
                flat += whole->m_fPlusNumerical, percent += whole->m_fMultiplyNumerical;
        bonus.SetAdditionalStatusValueByStatusType(type, percent, ENUMBER_TYPE::NT_PERCENT);
        bonus.SetAdditionalStatusValueByStatusType(type, flat, ENUMBER_TYPE::NT_ESSENCE);
    }
}

void addCostumes(UserCharacterData& hero, Status& bonus) {
    for (int part = 0; part < int(ECOSTUME_ITEM_TYPE::CT_NONE); part++)
        for (auto [type, value] : costumeStats(hero.GetCostumeItemData(ECOSTUME_ITEM_TYPE(part))))
            bonus.SetAdditionalStatusValueByStatusType(type, value, ENUMBER_TYPE::NT_PERCENT);
}

void addTranscendence(UserCharacterData& hero, Status& bonus) {
    for (const auto& record : hero.transcendanceDataList)
        for (auto& row : game().DataManager()->serializablePlayerLevelPerTranscendanceData.datas)
            if (record.level > 0 && row.level == record.level) {
                bonus.SetAdditionalStatusValueByStatusType(ST_ATTACK_SPEED, row.attack_speed * float(record.level),
                                                           ENUMBER_TYPE::NT_PERCENT);
                break;
            }
}

double percentOf(const NumericalCalculator& calculator) { return calculator.m_fMultiplyNumerical; }

}  // namespace

Status heroStats(const PlayerData& row, NumericalControlManager& all) {
    auto& hero = game().UserManager()->m_UserCharacterData;
    const Status level = levelStats(row.id, hero.level);
    Status bonus, debuff;
    addModifiers(all, bonus);
    addCostumes(hero, bonus);
    addTranscendence(hero, bonus);
    if (battleMode().hasStageEffects)
        for (int i = int(ST_DAMAGE); i <= int(ST_MOVE_SPEED); i++)
            debuff.SetStatusValueByStatusType(ESTATUS_TYPE(i), percentOf(all.m_StagePlayerDebuff[ESTATUS_TYPE(i)]));

    Status now = level + bonus + ItemStatus::GetTotalStatus(hero);
    // The rates are points: what the stage takes is simply less.
    for (int i = int(ST_HEALTH_REGENERATION); i <= int(ST_DODGE_RATE); i++) {
        const auto type = ESTATUS_TYPE(i);
        now.SetStatusValueByStatusType(type,
                                       now.GetStatusValueByStatusType(type) - debuff.GetStatusValueByStatusType(type));
    }

    auto raised = [](double value, double percent) { return value * (percent + 100) * 0.01; };
    const double strength = raised(now.strength, now.additional_strength) + bonus.additional_numerical_strength;
    const double stamina = raised(now.stamina, now.additional_stamina) + bonus.additional_numerical_stamina;
    now.damage = raised(strength, percentOf(all.m_PlayerDamage) + bonus.additional_damage - debuff.damage);
    now.healthPoint =
        raised(stamina * 30, percentOf(all.m_PlayerHealth) + bonus.additional_healthPoint - debuff.healthPoint) +
        bonus.healthPoint;

    // An interval in seconds: faster means shorter. What raises the stat itself counts a second time here.
    const double faster = bonus.additional_attackSpeed + percentOf(all.m_PlayerStatus[ST_ATTACK_SPEED]) +
                          percentOf(all.m_PlayerAttackSpeed) - debuff.attackSpeed;
    now.attackSpeed = faster > -100 ? level.attackSpeed / ((faster + 100) * 0.01) : level.attackSpeed;
    now.moveSpeed = level.moveSpeed;
    return now;
}
