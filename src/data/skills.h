/*
 * Rows for skills, their levels, status effects, fever and blessings, as plain data. Hero and
 * fairy skills extend a common base, while what changes with the level of a hero's skill or a
 * party member's attack sits in separate rows that refer back by a target id and a level. Each
 * struct lists its members in FIELDS or FIELDS_AFTER, so a new member needs an entry there too.
 */
#pragma once
// The skills of the hero, the fairy and the party, and the status effects.
#include <string>
#include <vector>

#include "data/enums.h"
#include "engine/json/record.h"

// In this enum and the four below, "none" is the last value and not zero; a field left unset
// therefore reads as the first real kind, here a passive skill.
enum class ESKILL_TYPE : int32_t { ST_PASSIVE = 0, ST_ACTIVE = 1, ST_NONE = 2 };
enum class ESKILL_TARGET_TYPE : int32_t { STT_PLAYER = 0, STT_FAIRY = 1, STT_NONE = 2 };
enum class EPLAYER_SKILL_USE_TYPE : int32_t { PSUT_BUFF = 0, PSUT_ATTACK = 1, PSUT_NONE = 2 };
enum class ESKILL_PROPERTY : int32_t { SP_PHISICS = 0, SP_MAGIC = 1, SP_UTIL = 2, SP_NONE = 3 };
enum class EFAIRY_SKILL_TYPE : int32_t {
    FST_PLAYER = 0,
    FST_FAIRY = 1,
    FST_SUPPORT = 2,
    FST_SUPPLY = 3,
    FST_PARTY = 4,
    FST_NONE = 5,
};

// The virtual destructor lets a skill be deleted through a base pointer and told apart by
// dynamic_cast. It also means that neither this struct nor those derived from it are aggregates,
// so they cannot be filled from a braced list of values.
struct SkillDataBase {
    int id = 0;
    ESKILL_TYPE skill_type{};
    ESKILL_TARGET_TYPE skill_target_type{};
    std::string icon_name, textcode_name, textcode_explain;
    int start_level = 0, max_level = 0, start_count = 0, max_count = 0;
    float value = 0;  ///< a fairy skill's bonus per level
    FIELDS(id, skill_type, skill_target_type, icon_name, textcode_name, textcode_explain, start_level, max_level,
           start_count, max_count, value)

    virtual ~SkillDataBase() = default;
};

struct PlayerSkillData : SkillDataBase {
    std::string textcode_type, textcode_explain_status;
    int slot_index = 0, step = 0;
    // Only the kinds of stats are listed; unlike a blessing, the row has no parallel list of
    // amounts.
    std::vector<ESTATUS_TYPE> increase_status_type;
    EPLAYER_SKILL_USE_TYPE player_skill_use_type{};
    EPLAYER_SKILL_AFFILIATION_TYPE player_skill_affiliation_type{};
    EPLAYER_SKILL_TYPE player_skill_type{};
    ESKILL_PROPERTY skill_property{};
    int required_skill_point = 0;
    // One field per kingdom, not a list: another kingdom needs a new member here and in the
    // reductions below, and both added to FIELDS_AFTER.
    float tribe_additional_damage_percent_brave_kingdom = 0, tribe_additional_damage_percent_sweet_kingdom = 0,
          tribe_additional_damage_percent_thorn_kindom = 0, tribe_additional_damage_percent_darkness_kingdom = 0;
    float tribe_damage_reduction_brave_kingdom = 0, tribe_damage_reduction_sweet_kingdom = 0,
          tribe_damage_reduction_thorn_kindom = 0, tribe_damage_reduction_darkness_kingdom = 0;
    ECAMP_TYPE camp_type{};
    EBATTLE_STYLE_TYPE battle_style_type{};
    ESTATUS_EFFECT_TYPE target_status_effect_type{};
    int max_number_of_uses_for_boss_battle = 0;
    // The float fields allow fractions of a second.
    float duration = 0, cool_time_sec = 0, count_recharge_time_sec = 0;
    std::string skill_key_name, light_spine_animation_name, dark_spine_animation_name;
    std::string skin_name_body, skin_name_hair, skin_name_face, skin_name_foot;  ///< while a transformation runs
    FIELDS_AFTER(SkillDataBase, textcode_type, textcode_explain_status, slot_index, step, increase_status_type,
                 player_skill_use_type, player_skill_affiliation_type, player_skill_type, skill_property,
                 required_skill_point, tribe_additional_damage_percent_brave_kingdom,
                 tribe_additional_damage_percent_sweet_kingdom, tribe_additional_damage_percent_thorn_kindom,
                 tribe_additional_damage_percent_darkness_kingdom, tribe_damage_reduction_brave_kingdom,
                 tribe_damage_reduction_sweet_kingdom, tribe_damage_reduction_thorn_kindom,
                 tribe_damage_reduction_darkness_kingdom, camp_type, battle_style_type, target_status_effect_type,
                 max_number_of_uses_for_boss_battle, duration, cool_time_sec, count_recharge_time_sec, skill_key_name,
                 light_spine_animation_name, dark_spine_animation_name, skin_name_body, skin_name_hair, skin_name_face,
                 skin_name_foot)
};

/// A skill at a level; the level-up values belong to the step from here to the next level.
struct PlayerLevelPerSkillData {
    // A skill has one row per level, so only both values together name a row. As there is no `id`,
    // `Serializable::find` does not compile for this type; use `first` with the two fields.
    int target_id = 0, level = 0;
    float activation_probability = 0, level_up_probability = 0, level_per_percent_value = 0, main_effect_value = 0,
          sub_effect_value = 0;
    int required_point = 0;
    FIELDS(target_id, level, activation_probability, level_up_probability, level_per_percent_value, main_effect_value,
           sub_effect_value, required_point)
};

// The bonus per level is the inherited `value`, which is why fairy skills have no fields for it
// here.
struct FairySkillData : SkillDataBase {
    EFAIRY_SKILL_TYPE fairy_skill_type{};
    int unlock_stage = 0;
    FIELDS_AFTER(SkillDataBase, fairy_skill_type, unlock_stage)
};

/// A party member's special attack at a level.
struct PartySkillLevelPerData {
    // As with hero skills, the member and the level together pick the row, and there is no `id` to
    // search by.
    int target_party_id = 0, target_level = 0;
    std::string textcode_name, textcode_explain, icon_name;
    ePartyType party_type{};
    int max_level = 0;
    bool reward_section = false;
    int reward_item_target_id = 0, reward_item_amount = 0;
    bool is_evolution = false;
    int evolution_level = 0;
    float addtive_damage_amount = 0;  ///< a fraction
    // The units of the two amounts differ: a quarter is 0.25 in the damage above but 25 here, so
    // one must be scaled by 100 before they are combined or shown alike.
    float addtive_chance_amount = 0;  ///< in percentage points
    // A double, because gold sums can outgrow an int.
    double next_level_need_gold_amount = 0;
    std::string special_att_spine_ani_name;
    FIELDS(target_party_id, target_level, textcode_name, textcode_explain, icon_name, party_type, max_level,
           reward_section, reward_item_target_id, reward_item_amount, is_evolution, evolution_level,
           addtive_damage_amount, addtive_chance_amount, next_level_need_gold_amount, special_att_spine_ani_name)
};

// Both this enum and the next count the monster as 0 and the player as 1, but they are separate
// scoped types, so the compiler rejects a caster passed as a target.
enum class ESTATUS_EFFECT_CAST_TYPE : int32_t { SECT_MONSTER = 0, SECT_PLAYER = 1 };
/// Who receives the effect: the one that was hit, or the attacker.
enum class ESTATUS_EFFECT_TARGET_TYPE : int32_t { SETT_MONSTER = 0, SETT_PLAYER = 1 };

struct StatusEffectData {
    int id = 0;
    std::string textcode_name, textcode_explain, icon_name;
    // This is a different number from `id`: `Serializable::find` searches by `id` only, so a
    // stage's number needs a search on this field.
    int apply_index = 0;  ///< the number by which a stage names a monster's effect
    ESTATUS_EFFECT_TYPE status_effect_type{};
    ESTATUS_EFFECT_CAST_TYPE status_effect_cast_type{};
    ESTATUS_EFFECT_TARGET_TYPE status_effect_target_type{};
    int status_effect_rating = 0;
    // Doubles, while the effect values in a skill's level rows are floats; comparing the two for
    // equality can fail on fractions such as 0.1.
    double default_activation_probability = 0, default_duration = 0, default_duration_per_effect_value = 0,
           default_main_effect_value = 0, default_sub_effect_value = 0, default_opponent_effect_value = 0;
    FIELDS(id, textcode_name, textcode_explain, icon_name, apply_index, status_effect_type, status_effect_cast_type,
           status_effect_target_type, status_effect_rating, default_activation_probability, default_duration,
           default_duration_per_effect_value, default_main_effect_value, default_sub_effect_value,
           default_opponent_effect_value)
};

// The activation count is a float in spite of its name, so compare it as a threshold rather than
// for equality.
struct FeverDataBase {
    int target_id = 0;
    std::string icon_name, textcode_name, textcode_explain;
    float fever_activation_count = 0, fever_duration = 0;
    FIELDS(target_id, icon_name, textcode_name, textcode_explain, fever_activation_count, fever_duration)
};

/// The blessing of a camp: parallel lists of stats and amounts.
struct BlessingYouBuffData {
    std::string textcode_name, textcode_explain;
    // The row has no `id`; the camp is the field to find it by.
    ECAMP_TYPE camp_type{};
    // The stat at index 1 rises by the amount at index 1, so an entry added to one list needs its
    // partner in the other.
    std::vector<ESTATUS_TYPE> increase_status_types;
    std::vector<double> increase_status_amounts;
    float duration = 0, cooltime_duration = 0;
    std::string icon_name, character_sprite_icon_name, character_effect_spine_ani_name;
    FIELDS(textcode_name, textcode_explain, camp_type, increase_status_types, increase_status_amounts, duration,
           cooltime_duration, icon_name, character_sprite_icon_name, character_effect_spine_ani_name)
};
