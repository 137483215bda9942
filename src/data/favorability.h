/*
 * Plain records for the rows of the favorability tables: the levels, the rewards, the companion
 * profiles, the awakening steps and the story lines. They hold no logic; each lists its members
 * again in FIELDS for the JSON record layer, so a new member has to be added there as well. Rows
 * are tied to a character by an integer id and to progress by a level or point number.
 */
#pragma once
// The tables of favorability: its levels, stories and rewards.
#include <string>
#include <vector>

#include "data/enums.h"
#include "engine/json/record.h"

struct FavorabilityRatingData {
    int id = 0;
    std::string icon_name, textcode_name;
    int level = 0, max_level = 0;
    // Floats, while target_point in FavorabilityPerRewardData is an int; comparing the two
    // converts the int, which stays exact up to 16,777,216.
    float favorability_start = 0, favorability_end = 0, favorability_max = 0;
    int required_item_id = 0, required_item_amount = 0;
    FIELDS(id, icon_name, textcode_name, level, max_level, favorability_start, favorability_end, favorability_max,
           required_item_id, required_item_amount)
};

struct FavorabilityPerRewardData {
    // A row carries two independent item and amount pairs, the rating reward and the plain reward,
    // so either can change without the other.
    int target_id = 0, target_point = 0, step = 0, rating_reward_item_id = 0;
    double rating_reward_item_amount = 0;
    int reward_item_id = 0;
    double reward_item_amount = 0;
    int favorability_level = 0;
    FIELDS(target_id, target_point, step, rating_reward_item_id, rating_reward_item_amount, reward_item_id,
           reward_item_amount, favorability_level)
};

/// A companion's profile and the levels at which its facts show.
struct CharacterFavorabilityData {
    int target_character_id = 0;
    eCharacterType target_character_type{};
    // Each of these seven facts has its own level, so they can show one by one. The personality
    // text has no such level in this record.
    int height_unlock_level = 0, weight_unlock_level = 0, body_size_unlock_level = 0, age_unlock_level = 0,
        blood_type_unlock_level = 0, constellation_unlock_level = 0, birthday_unlock_level = 0;
    int story1_unlock_level = 0, story2_unlock_level = 0;
    float height = 0, weight = 0;
    // Kept as text, so a birthday cannot be compared or sorted as a date without parsing, while
    // height, weight and age are numbers.
    std::string body_size, blood_type, birthday;
    std::string personality, constellation;
    int age = 0;
    int favorite_item_id = 0;
    std::string textcode_name, textcode_introduce;
    std::vector<std::string> textcode_one_words;  ///< one per favorability level
    float lion_kingdom_stage_clear_reward_amount = 0, sweet_kingdom_stage_clear_reward_amount = 0,
          thorn_kingdom_stage_clear_reward_amount = 0, dark_kingdom_stage_clear_reward_amount = 0;  ///< not used
    bool can_vow = false;                                                                           ///< not used
    int favorite_item_unlock_level = 0, awaken_unlock_level = 0;                                    ///< not used
    FIELDS(target_character_id, target_character_type, height_unlock_level, weight_unlock_level, body_size_unlock_level,
           age_unlock_level, blood_type_unlock_level, constellation_unlock_level, birthday_unlock_level,
           story1_unlock_level, story2_unlock_level, height, weight, body_size, blood_type, birthday, personality,
           constellation, age, favorite_item_id, textcode_name, textcode_introduce, textcode_one_words,
           lion_kingdom_stage_clear_reward_amount, sweet_kingdom_stage_clear_reward_amount,
           thorn_kingdom_stage_clear_reward_amount, dark_kingdom_stage_clear_reward_amount, can_vow,
           favorite_item_unlock_level, awaken_unlock_level)
};

struct FavorabilityAwakeningPerLevelData {
    int target_id = 0, start_level = 0, max_level = 0, target_level = 0, required_item_id = 0, cost_per_piece = 0;
    float probability_per_piece = 0;
    // One stat for each row, so raising two stats takes two rows. Empty braces give ST_STRENGTH
    // (0), not ST_NONE (20).
    ESTATUS_TYPE increase_status_type{};
    float increase_status_value = 0;
    std::string icon_name, textcode_name, textcode_explain;
    FIELDS(target_id, start_level, max_level, target_level, required_item_id, cost_per_piece, probability_per_piece,
           increase_status_type, increase_status_value, icon_name, textcode_name, textcode_explain)
};

/// A line of a companion's story, or one choice in it.
struct FavorabilityStoryData {
    int unlock_level = 0;
    int story_step = 0;  ///< not used
    int target_character_id = 0, reward_item_id = 0;
    double reward_item_amount = 0;
    std::string ui_background_name, ui_sprite_name;
    int step = 0;
    // True marks a row as a choice; a line with select_step 2 then belongs to the second choice.
    bool is_select = false;
    int select_step = 0;  ///< the choice it follows, from 1; 0 before any choice
    // Separate from target_character_id, so somebody else can speak a line in a companion's story.
    int target_talker_id = 0;
    // Defaults to eNormal (0), not eNone (17), so a default row has a normal face.
    eExpressionType expression_type{};
    std::string textcode_script, textcode_name;
    FIELDS(unlock_level, story_step, target_character_id, reward_item_id, reward_item_amount, ui_background_name,
           ui_sprite_name, step, is_select, select_step, target_talker_id, expression_type, textcode_script,
           textcode_name)
};
