/*
 * Plain records for the rows of the dungeon and raid tables: entrance fees, places to fight,
 * opening hours and rewards. They hold no logic; each struct names its members once more in a
 * field list for the JSON record layer, so a row is described in two places that must agree. Rows
 * point to items, monsters and maps by integer id, and to kinds of dungeon or raid by the numbers
 * of the shared enums.
 */
#pragma once
// Dungeons and raids.
#include <string>
#include <vector>

#include "data/enums.h"
#include "engine/json/record.h"

struct DungeonData {
    int id = 0;
    // Empty braces give 0, which is DT_TOWER_DUNGEON and not DT_NONE (3), so a default record
    // already looks like a tower dungeon.
    EDUNGEON_TYPE dungeon_type{};
    std::string textcode_name, textcode_explain, icon_name;
    eCharacterType character_type{};
    // Three fixed slots, unlike the list in RaidData; a fourth reward needs a new member and a new
    // entry in FIELDS.
    int reward_item_id1 = 0, reward_item_id2 = 0, reward_item_id3 = 0;
    bool pay_entrance_fee = false;
    int entrance_fee_item_id = 0, entrance_fee_item_amount = 0;
    // A float counts whole seconds exactly up to 16,777,216, about 194 days, so one day (86,400)
    // is exact.
    float entrance_fee_reset_time_length_sec = 0;
    int display_ad_play_count = 0;
    bool can_active_skill = false;
    FIELDS(id, dungeon_type, textcode_name, textcode_explain, icon_name, character_type, reward_item_id1,
           reward_item_id2, reward_item_id3, pay_entrance_fee, entrance_fee_item_id, entrance_fee_item_amount,
           entrance_fee_reset_time_length_sec, display_ad_play_count, can_active_skill)
};

/// A place to fight whose boss, scenery and strength are those of a stage.
struct DungeonStageMapDataBase {
    // The virtual destructor lets a derived row be deleted through a pointer to this base, which
    // matters for MonsterAppearsMapData because it owns vectors.
    int id = 0, target_level = 0, target_boss_stage_level = 0;
    EDUNGEON_TYPE target_dungeon_type{};
    FIELDS(id, target_level, target_boss_stage_level, target_dungeon_type)

    virtual ~DungeonStageMapDataBase() = default;
};

/// A floor of the tower or of the underground.
struct DungeonStageMapData : DungeonStageMapDataBase {
    int target_reward_item_id = 0, reward_item_amount = 0;
    // Starts at 1 while the other numbers start at 0, so a default row describes one monster and
    // not none. FIELDS_AFTER uses the same spelling, so rename both together.
    int moster_count = 1;
    // A double, as gold can outgrow an int, which ends at 2,147,483,647.
    double sweep_gold_amount = 0;
    FIELDS_AFTER(DungeonStageMapDataBase, target_reward_item_id, reward_item_amount, moster_count, sweep_gold_amount)
};

/// The lists have one entry for each of the three difficulties.
struct MonsterAppearsMapData : DungeonStageMapDataBase {
    int target_world_level = 0;
    bool is_special_wolrd = false;  ///< not used
    std::vector<int> target_boss_level_step;
    std::vector<std::string> target_boss_color_skine_name_step;  ///< not used
    // Both lists go by difficulty, so the item at index 1 takes its amount from index 1.
    std::vector<int> target_reward_item_id, target_reward_item_amount;
    FIELDS_AFTER(DungeonStageMapDataBase, target_world_level, is_special_wolrd, target_boss_level_step,
                 target_boss_color_skine_name_step, target_reward_item_id, target_reward_item_amount)
};

struct MonsterAppearsRewardData {
    // A plain int, not an ERATING_TYPE, so the compiler does not tie it to that enum.
    int target_clear_world_level = 0, rating_index = 0;
    std::string textcode_explain;  ///< shown as it is
    int value = 0;
    FIELDS(target_clear_world_level, rating_index, textcode_explain, value)
};

// --- raids ---

struct RaidData {
    // The record has no id member; the raid type is what tells rows apart.
    ERAID_TYPE raid_type{};
    std::string textcode_name, textcode_explain;
    std::vector<int> reward_item_ids;
    int additive_timestamp_day = 0;  ///< not used
    FIELDS(raid_type, textcode_name, textcode_explain, reward_item_ids, additive_timestamp_day)
};

struct BossRaidData {
    int target_id = 0;  ///< not used
    EBOSS_RAID_TYPE boss_raid_type{};
    int map_backobject_id = 0, map_field_id = 0;
    int map_frontobject_id = 0;            ///< not used
    std::string map_effect_particle_name;  ///< not used
    std::string textcode_name, textcode_explain;
    std::vector<int> day;  ///< not used
    // Sunday is 0 and Saturday 6, so a list of 1 and 3 means Monday and Wednesday.
    std::vector<EDAY_OF_WEEK_TYPE> day_of_week;
    bool is_daily_raid = false;
    // Whole hours only; an opening at 18:30 cannot be stored.
    int open_time_hour = 0, close_time_hour = 0, ticket_item_id = 0, ticket_item_amount = 0;
    FIELDS(target_id, boss_raid_type, map_backobject_id, map_field_id, map_frontobject_id, map_effect_particle_name,
           textcode_name, textcode_explain, day, day_of_week, is_daily_raid, open_time_hour, close_time_hour,
           ticket_item_id, ticket_item_amount)
};

struct BossRaidRankRewardData {
    int index = 0, ranking_min = 0, ranking_max = 0;
    // Two separate vectors, so nothing in the type keeps their lengths equal; the table has to.
    std::vector<int> ranking_reward_id, ranking_reward_amount;
    FIELDS(index, ranking_min, ranking_max, ranking_reward_id, ranking_reward_amount)
};

struct DailyBossRaidRewardItemData {
    EBOSS_RAID_TYPE boss_raid_type{};
    std::vector<int> reward_ticket_ids;
    std::vector<float> reward_ticket_probabilities;
    int reward_ruby_id = 0;
    int reward_ruby_probability = 0;  ///< not used
    std::vector<int> reward_rapid_scroll_ids;
    std::vector<float> reward_rapid_scroll_probabilities;
    FIELDS(boss_raid_type, reward_ticket_ids, reward_ticket_probabilities, reward_ruby_id, reward_ruby_probability,
           reward_rapid_scroll_ids, reward_rapid_scroll_probabilities)
};

struct NightRaidMonsterSpawnData {
    int target_wave_step = 0, end_of_wave_step = 0;
    std::string skin_name_color, skin_name_weapon;
    int target_monster_id = 0, required_wave_monster_count = 0, target_monster_size = 0, target_level = 0,
        kill_count = 0;
    FIELDS(target_wave_step, end_of_wave_step, skin_name_color, skin_name_weapon, target_monster_id,
           required_wave_monster_count, target_monster_size, target_level, kill_count)
};

struct NightRaidRewardData {
    int kill_count_min = 0, kill_count_max = 0, reward_id = 0, reward_amount_default = 0, reward_amount_victory = 0,
        reward_amount_failed = 0;
    FIELDS(kill_count_min, kill_count_max, reward_id, reward_amount_default, reward_amount_victory,
           reward_amount_failed)
};
