#pragma once
// Magic stones are made by rolls: a definition gives the ability, these tables the rating and the values.
#include <array>

#include "data/items.h"

struct MagicStoneBaseData : ItemDataBase {
    EMAGICSTONE_REINFORCE_ABILITY_TYPE reinforce_abillity_type{};
    FIELDS_AFTER(ItemDataBase, reinforce_abillity_type)
};

struct MagicStoneRatingReferenceData {
    ERATING_TYPE rating{};
    float rating_probability_percent = 0;
    std::string frame_color;  ///< not used
    FIELDS(rating, rating_probability_percent, frame_color)
};

/// The extra damage against one kingdom that a stone can have.
struct MagicStoneAddtivePropertyReferenceData {
    float addtive_property_probability_percent = 0;  ///< not used: all are equally likely
    EMAGICSTONE_ADDTIVE_DAMAGE_PROPERTY_TYPE addtive_property{};
    std::string stone_color;  ///< not used
    float min_value = 0, max_value = 0;
    FIELDS(addtive_property_probability_percent, addtive_property, stone_color, min_value, max_value)
};

/// The range of an ability, one entry per rating.
struct MagicStoneReinforceAbilityReferenceData {
    EMAGICSTONE_REINFORCE_ABILITY_TYPE reinforce_abillity_type{};
    std::vector<float> min, max;
    FIELDS(reinforce_abillity_type, min, max)
};

/// Weights of the resulting ratings; one row per rating of the stones put in, in rating order.
struct MagicStoneSynthesizeReferenceData {
    ERATING_TYPE rating{};
    std::vector<float> synthesize_percent;
    FIELDS(rating, synthesize_percent)
};

/// Applies while at least this many stones of each rating are socketed; the last matching row counts.
struct MagicStoneSetEffectData {
    int index = 0, id = 0;
    std::string textcode_name, textcode_explain;
    std::array<int, 5> rating_count{};
    int strength_addtive_amount = 0, health_addtive_amount = 0;
    FIELDS(index, id, textcode_name, textcode_explain, rating_count, strength_addtive_amount, health_addtive_amount)
};

/// An owned stone with what was rolled for it.
struct MagicStoneData : MagicStoneBaseData {
    int m_iRefUserDataIndex = -1;  ///< the sub id of its saved record
    const MagicStoneAddtivePropertyReferenceData* m_MagicStoneAddtivePropertyReferenceData = nullptr;
    float m_fReinforce_value = 0, m_fAddtive_damage_property_value = 0;

    MagicStoneData() = default;
    explicit MagicStoneData(const MagicStoneBaseData& row) : MagicStoneBaseData(row) {}
};
