/*
 * Describes the player's units as table rows: a shared base with identity, looks and combat
 * numbers, extended for hero, fairy and companions by what only they have. Growth is kept apart
 * from these rows, in level bands that are matched by level, and for companions also by id. A
 * unit's row gives its starting values, and its band gives the weights for the stats and the gold
 * price of a level; CalculateData brings the two together. Portraits are a further table that
 * points back to a unit by id.
 */
#pragma once
// The rows of the hero, the fairy and the party, and their growth per level.
#include <string>

#include "data/enums.h"
#include "engine/json/record.h"

/// The ids of the player's characters; the companions' ids are consecutive.
constexpr int heroId = 100000, fairyId = 130000, firstCompanionId = 140000;

// Look-ups by id return a pointer to this base. The virtual destructor makes it polymorphic, so a
// row can be deleted through that pointer and dynamic_cast can recover the derived type.
struct CharacterData {
    int id = 0;
    eCharacterType character_type{};
    std::string textcode_name, textcode_explain, icon_name, symbol_icon_name;
    std::string spine_name, skin_name_base;
    std::string animation_name_idle, animation_name_move, animation_name_die, animation_name_attack,
        animation_name_damaged;
    std::string illustration_spine_name, illustration_initial_skin_name, textcode_illustration_name;
    // A double holds whole numbers exactly up to 2^53, a float only up to 2^24: 16,777,217 would
    // already be rounded.
    double damage = 0, health_point = 0;
    float attack_speed = 0;  ///< seconds between two attacks
    float health_regeneration = 0, critical_rate = 0, critical_damage_resistant = 0, critical_damage = 0,
          critical_damage_reduction = 0, penetration_rate = 0, armor_rate = 0, hit_rate = 0, dodge_rate = 0,
          move_speed = 0;
    FIELDS(id, character_type, textcode_name, textcode_explain, icon_name, symbol_icon_name, spine_name, skin_name_base,
           animation_name_idle, animation_name_move, animation_name_die, animation_name_attack, animation_name_damaged,
           illustration_spine_name, illustration_initial_skin_name, textcode_illustration_name, damage, health_point,
           attack_speed, health_regeneration, critical_rate, critical_damage_resistant, critical_damage,
           critical_damage_reduction, penetration_rate, armor_rate, hit_rate, dodge_rate, move_speed)

    virtual ~CharacterData() = default;
};

/// The hero: one row for each camp and battle style, all with the same id.
struct PlayerData : CharacterData {
    double strength = 0, stamina = 0;  ///< at level 1
    // All hero rows share one id, so GetCharacterData needs the player's camp and battle style to
    // pick the right one.
    ECAMP_TYPE camp_type{};
    EBATTLE_STYLE_TYPE battle_style_type{};
    int limit_level = 0;  ///< not used: the level bands are the limit
    std::string skin_name_body, skin_name_hair, skin_name_face, skin_name_weapon, skin_name_shield, skin_name_foot;
    std::string animation_name_attack_down_strike, animation_name_attack_up_strike, animation_name_attack_thrust,
        animation_name_attack_turning_strike, animation_name_win;
    FIELDS_AFTER(CharacterData, strength, stamina, camp_type, battle_style_type, limit_level, skin_name_body,
                 skin_name_hair, skin_name_face, skin_name_weapon, skin_name_shield, skin_name_foot,
                 animation_name_attack_down_strike, animation_name_attack_up_strike, animation_name_attack_thrust,
                 animation_name_attack_turning_strike, animation_name_win)
};

struct FairyData : CharacterData {
    std::string textcode_job_name;
    // The starting value comes from here; default_gods_grace in the fairy's level bands has no
    // part in it.
    double gods_grace = 0;  ///< at level 1
    float projectile_speed = 0;
    std::string attack_object_sprite_name, animation_name_fever_attack, skin_name_wing, skin_name_glow;
    FIELDS_AFTER(CharacterData, textcode_job_name, gods_grace, projectile_speed, attack_object_sprite_name,
                 animation_name_fever_attack, skin_name_wing, skin_name_glow)
};

struct PartyData : CharacterData {
    std::string textcode_job_name;
    ePartyType party_type{};
    float projectile_speed = 0;
    std::string skin_name_body, skin_name_hair, skin_name_face, skin_name_weapon, skin_name_foot;
    eDamageType damage_type{};
    ESTATUS_TYPE status_type{};  ///< the main stat, which grows and turns into damage
    double default_status_value = 0;
    float level_per_increase_percent = 0, special_attack_chance = 0, special_attack_damage = 0;
    std::string animation_name_win, animation_name_special_attack;
    int unlock_stage = 0;
    // GetPartyDataToMainQuest finds companions by this keyword and returns a list, so several of
    // them may share one.
    std::string unlock_main_quest_keyword;
    FIELDS_AFTER(CharacterData, textcode_job_name, party_type, projectile_speed, skin_name_body, skin_name_hair,
                 skin_name_face, skin_name_weapon, skin_name_foot, damage_type, status_type, default_status_value,
                 level_per_increase_percent, special_attack_chance, special_attack_damage, animation_name_win,
                 animation_name_special_attack, unlock_stage, unlock_main_quest_keyword)
};

// --- level bands: the first row that covers a level counts, and the last band is the level cap ---

struct PlayerLevelData {
    // Where two bands overlap, the earlier row wins: with 1 to 100 followed by 100 to 200, level
    // 100 belongs to the first.
    int min_level = 0, max_level = 0;
    double default_gold_amount = 0;
    float gold_weight = 0;
    double default_strength = 0, default_stamina = 0;  ///< not used
    float status_weight = 0;
    FIELDS(min_level, max_level, default_gold_amount, gold_weight, default_strength, default_stamina, status_weight)
};

struct FairyLevelData {
    int min_level = 0, max_level = 0;
    double default_gold_amount = 0;
    float gold_weight = 0;
    double default_gods_grace = 0;  ///< not used
    float status_weight = 0;
    FIELDS(min_level, max_level, default_gold_amount, gold_weight, default_gods_grace, status_weight)
};

struct PartyLevelData {
    // The bands of all companions share one table, so a band has to match the id as well as the
    // level, and a companion's cap is the end of its own last band.
    int target_id = 0, min_level = 0, max_level = 0;
    double default_gold_amount = 0;
    float gold_weight = 0, status_weight = 0;
    FIELDS(target_id, min_level, max_level, default_gold_amount, gold_weight, status_weight)
};

/// A character's portrait with one expression.
struct CharacterIllustrationData {
    int target_id = 0;
    eCharacterType character_type{};
    // The hero's id is the same for each battle style, so target_id alone cannot tell those
    // portraits apart.
    EBATTLE_STYLE_TYPE player_battle_style_type{};
    ePartyType party_type{};
    eExpressionType expression_type{};
    std::string skeleton_data_asset_name, skin_name_base, animation_name_idle, animation_name_motion,
        animation_name_expression;
    FIELDS(target_id, character_type, player_battle_style_type, party_type, expression_type, skeleton_data_asset_name,
           skin_name_base, animation_name_idle, animation_name_motion, animation_name_expression)
};
