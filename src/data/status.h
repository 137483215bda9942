#pragma once
// The stats of a unit.
#include <string>

#include "data/enums.h"
#include "engine/json/record.h"

enum class ESTATUS_CATEGORY_TYPE : int32_t {
    SCT_PLAYER = 0,
    SCT_EQUIPMENT_ITEM = 1,
    SCT_ACC_ITEM = 2,
    SCT_SKILL = 3,
    SCT_FAIRY = 4,
    SCT_FAIRY_POTENTIAL = 5,
    SCT_BOOK = 6,
    SCT_OCCIPIED_GOLD = 7,
    SCT_GET_GOLD = 8,
    SCT_NONE = 9,
};
enum class ESTATUS_RATING_TYPE : int32_t { SRT_GENERAL = 0, SRT_DETAIL = 1, SRT_NONE = 2 };

struct StatusData {
    ESTATUS_CATEGORY_TYPE status_category_type{};
    std::string textcode_name, textcode_explain;
    FIELDS(status_category_type, textcode_name, textcode_explain)
};

/// A stat's name, and what a point of it is worth in damage and hit points.
struct StatusDetailData {
    ESTATUS_TYPE status_type{};
    ESTATUS_RATING_TYPE status_rating_type{};
    std::string textcode_name, textcode_explain;
    float convert_damage_rate = 0, convert_health_point_rate = 0;
    FIELDS(status_type, status_rating_type, textcode_name, textcode_explain, convert_damage_rate,
           convert_health_point_rate)
};

/// The stats of one unit. The additional fields are bonuses that are applied last; all but the two numerical ones are
/// percents.
struct Status {
    double strength = 0, stamina = 0, godsGrace = 0, intelligence = 0, agility = 0, magicEngine = 0,
           ancientSummoning = 0;
    double damage = 0, magicDamage = 0, healthPoint = 0;
    double attackSpeed = 0;  ///< seconds between two attacks
    double healthRegen = 0, criticalRate = 0, criticalDamageResistant = 0, criticalDamage = 0,
           criticalDamageReduction = 0, penetrationRate = 0, armorRate = 0, magicArmorRate = 0, hitRate = 0,
           dodgeRate = 0, moveSpeed = 0;
    double additional_strength = 0, additional_numerical_strength = 0, additional_stamina = 0,
           additional_numerical_stamina = 0, additional_godsGrace = 0, additional_intelligence = 0,
           additional_agility = 0, additional_magicEngine = 0, additional_ancientSummoning = 0, additional_damage = 0,
           additional_magicDamage = 0, additional_healthPoint = 0, additional_attackSpeed = 0, additional_moveSpeed = 0;

    /// 0 for a type that is not a stat.
    double GetStatusValueByStatusType(ESTATUS_TYPE type) const;
    void SetStatusValueByStatusType(ESTATUS_TYPE type, double value);
    /// Adds a flat or percent bonus to the stat's additional field.
    void SetAdditionalStatusValueByStatusType(ESTATUS_TYPE type, double value, ENUMBER_TYPE kind);

    /// Adds field by field. The numerical bonuses and the one on move speed belong to one unit and are left out.
    Status operator+(const Status& other) const;
};
