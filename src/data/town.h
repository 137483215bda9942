#pragma once
// The town, its guild, the caravan's road and the map of occupied towns.
#include <string>
#include <vector>

#include "data/dungeons.h"

struct TownBuildingData {
    int id = 0;
    std::string textcode_name, textcode_explain, icon_name;
    std::string popup_type_name;  ///< the screen it opens; "null" while it is being built
    std::string target_main_quest_keyword;
    FIELDS(id, textcode_name, textcode_explain, icon_name, popup_type_name, target_main_quest_keyword)
};

enum class EADVENTURERS_GUILD_TYPE : int32_t { AGT_PATROL = 0, AGT_SEARCH = 1, AGT_COLLECT = 2 };

/// A request on the guild's board, done after so many seconds, boxes or touches.
struct AdventurersGuildData {
    int id = 0;
    EADVENTURERS_GUILD_TYPE adventurers_guild_type{};
    std::string textcode_name, textcode_explain, icon_name;
    double reward_target_per_count = 0, reward_target_count = 0, default_reward_amount = 0, max_reward_amount = 0;
    FIELDS(id, adventurers_guild_type, textcode_name, textcode_explain, icon_name, reward_target_per_count,
           reward_target_count, default_reward_amount, max_reward_amount)
};

struct AdventurersGuildDailyRewardData {
    int day = 0;  ///< not used
    EDAY_OF_WEEK_TYPE day_of_week{};
    int reward_id = 0;
    double reward_amount = 0;
    FIELDS(day, day_of_week, reward_id, reward_amount)
};

// --- trade ---

struct TradeLevelPerData {
    int level = 0;
    double min_exp = 0, max_exp = 0;
    float add_increase_exchange_amount = 0;
    FIELDS(level, min_exp, max_exp, add_increase_exchange_amount)
};

/// The road events while the caravan has covered less than the distance. All percents but the first are weights.
struct TradeMovingToTownEventData {
    float move_distance = 0, occurs_event_percent = 0;
    float interrimdeal_percent = 0, interrimdeal_coin_amount = 0;
    float findbox_percent = 0, equip_box_percent = 0, acc_bos_percent = 0, fairyresearch_box_percent = 0,
          magicstone_box_percent = 0;
    float tollpayment_percent = 0, tollpayment_coin_amount = 0;
    float rescue_percent = 0, trade_leve_exp_amount = 0;
    float findshortcut_percent = 0, reduce_move_second = 0;
    FIELDS(move_distance, occurs_event_percent, interrimdeal_percent, interrimdeal_coin_amount, findbox_percent,
           equip_box_percent, acc_bos_percent, fairyresearch_box_percent, magicstone_box_percent, tollpayment_percent,
           tollpayment_coin_amount, rescue_percent, trade_leve_exp_amount, findshortcut_percent, reduce_move_second)
};

// --- the occupation map ---

/// A town, with the roads to its neighbours.
struct OccupationChapterMapData {
    int id = 0;
    std::string textcode_name, textcode_explain, icon_name;
    int target_level = 0;  ///< stages name their town by it
    int target_world = 0;
    int distance_index = 0;  ///< not used
    float duration_of_time_amount = 0;
    std::vector<int> neighboring_town_ids;
    FIELDS(id, textcode_name, textcode_explain, icon_name, target_level, target_world, distance_index,
           duration_of_time_amount, neighboring_town_ids)
};

/// A liberation site; once freed it pays every day.
struct OccupationStageMapData : DungeonStageMapDataBase {
    EOCCUPATION_TYPE target_occupation_type{};
    std::string textcode_name, textcode_explain, icon_name;
    int target_chapter = 0, target_world = 0;
    double continue_reward_caravan_food = 0, continue_reward_gold = 0;
    int first_reward_item_id = 0;
    double first_reward_item_amount = 0;
    float continue_reward_caravan_food_duration = 0, continue_reward_gold_duration = 0;  ///< not used
    FIELDS_AFTER(DungeonStageMapDataBase, target_occupation_type, textcode_name, textcode_explain, icon_name,
                 target_chapter, target_world, continue_reward_caravan_food, continue_reward_gold, first_reward_item_id,
                 first_reward_item_amount, continue_reward_caravan_food_duration, continue_reward_gold_duration)
};

/// Holds while the number of freed places is in its range, both ends included.
struct OccupationMapRewardLevelPerData {
    int target_level = 0, target_level_min_occupation_count = 0, target_level_max_occupation_count = 0,
        caravan_food_safe_limit = 0, reduce_monster_buff_amount = 0;
    FIELDS(target_level, target_level_min_occupation_count, target_level_max_occupation_count, caravan_food_safe_limit,
           reduce_monster_buff_amount)
};

/// The toll from one kingdom to each of the four.
struct OccupationMapMoveKindomTollFeeData {
    EMONSTER_TRIBE_TYPE start_type{};
    std::vector<int> tollfeeList;
    FIELDS(start_type, tollfeeList)
};
