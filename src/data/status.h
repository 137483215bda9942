#pragma once
// The stats of a unit.
#include <string>

#include "data/enums.h"
#include "engine/json/record.h"

enum class ESTATUS_CATEGORY_TYPE : int32_t {
    SCT_PLAYER = 0, SCT_EQUIPMENT_ITEM = 1, SCT_ACC_ITEM = 2, SCT_SKILL = 3, SCT_FAIRY = 4, SCT_FAIRY_POTENTIAL = 5,
    SCT_BOOK = 6, SCT_OCCIPIED_GOLD = 7, SCT_GET_GOLD = 8, SCT_NONE = 9,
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
