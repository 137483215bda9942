/*
 * Rows for quests, achievements and attendance, plain data without behaviour. Main, daily and
 * achievement rows extend one base, and each struct names its members in FIELDS, or in
 * FIELDS_AFTER where the base's fields come first; a new member has to be added there as well as
 * declared. Rewards are kept as parallel lists, where the entries at one index belong together, so
 * the lists of a row must stay equally long.
 */
#pragma once
// Quests, achievements and attendance rewards.
#include <string>
#include <vector>

#include "data/enums.h"
#include "engine/json/record.h"

// The numbers are written out, so moving lines is harmless, while renumbering changes the meaning
// of any number already stored.
enum class EQUEST_TYPE : int32_t { QT_MAIN = 0, QT_DAILY = 1, QT_WEEK = 2, QT_MONTH = 3, QT_ACHIEVEMENTS = 4 };

/// What a quest or an achievement counts.
enum class EQUEST_CONDITIONS_TYPE : int32_t {
    // Zero is a real condition: a row that sets no condition counts as QCT_GUIDE, not as QCT_NONE.
    QCT_GUIDE = 0,
    QCT_REACH_LEVEL = 1,
    QCT_MONSTER_KILL = 2,
    QCT_BOSS_MONSTER_KILL = 3,
    QCT_GOLDEN_PIG_KILL = 4,
    QCT_REACH_STAGE = 5,
    QCT_REACH_ADVENTURER_RATING = 6,
    QCT_REVOLUTION_EQUIPMENT = 7,
    QCT_REINFORCE_EQUIPMENT = 8,
    QCT_EQUIPPED_ITEM = 9,
    QCT_LOGIN = 10,
    QCT_STAGE_CLEAR = 11,
    QCT_GUILD_BULLETIN_BOARD = 12,
    QCT_CATCH_FLY_BOX = 13,
    QCT_ANYONE_LEVEL_UP = 14,
    QCT_SEND_CHAT_MESSAGE = 15,
    QCT_ANYONE_CHANGE_EQUIPMENT = 16,
    QCT_CHALLENGE_ARENA = 17,
    QCT_USE_CHARACTER_SKILL = 18,
    QCT_USE_ITEM_BOX = 19,
    QCT_SWEEP_TOWER_DUNGEON = 20,
    QCT_SWEEP_UNDER_GROUND_DUNGEON = 21,
    QCT_ALL_CHARACTER_TRANDENCE = 22,
    QCT_SYNTHESIS_DEMON_SODIER_CARD = 23,
    QCT_SYNTHESIS_MAGIC_STONE = 24,
    QCT_GAIN_GOLD = 25,
    QCT_USE_RAPID_BATTLE_SCROLL = 26,
    QCT_PARTY_TRANDENCE = 27,
    QCT_REINFORCE_SKILL = 28,
    QCT_REACH_CHARACTER_LEVEL = 29,
    QCT_REACH_FAIRY_LEVEL = 30,
    QCT_REACH_WIZARD_LEVEL = 31,
    QCT_REACH_WARRIOR_LEVEL = 32,
    QCT_REACH_SHOOTER_LEVEL = 33,
    QCT_REACH_SUMMONER_LEVEL = 34,
    QCT_CHALLANGE_TOWER_DUNGEON = 35,
    QCT_CHALLANGE_UNDER_GROUND_DUNGEON = 36,
    QCT_CHARACTER_CHANGE_EQUIPMENT = 37,
    QCT_DUMMY = 38,
    // "None" is 39 here, so it must be set explicitly and cannot be tested for as zero.
    QCT_NONE = 39,
};

struct QuestDataBase {
    int id = 0;
    EQUEST_TYPE quest_type{};
    // Index 1 here goes with index 1 of the amounts below; the amounts are doubles, so they can
    // exceed the range of an int.
    std::vector<int> reward_item_id;
    std::vector<double> reward_item_amount;
    int cleared_start_count = 0, cleared_max_count = 0;
    std::string textcode_name, textcode_explain;
    FIELDS(id, quest_type, reward_item_id, reward_item_amount, cleared_start_count, cleared_max_count, textcode_name,
           textcode_explain)
};

/// One main quest of the chain; the lists of its tasks are parallel.
struct MainQuestData : QuestDataBase {
    int index = 0, chapter = 0, target_stage = 0, target_character_level = 0;
    bool begins_at_boss = false;
    int event_drop_item_id = 0, event_drop_item_amont = 0;  ///< not used
    std::string keyword;                                    ///< locks, shortcuts and cut-scenes name the quest by it
    // A main quest holds one condition per task, which is why the base has no single condition and
    // the daily and achievement rows declare their own.
    std::vector<EQUEST_CONDITIONS_TYPE> quest_conditions_type_tasks;
    std::vector<int> conditions_count_tasks;
    std::vector<std::string> textcode_name_quest_tasks;
    // `std::vector<bool>` packs its bits, so an element is a proxy: `auto&` does not bind to it
    // and no `bool*` can point at it.
    std::vector<bool> quest_begins_at_boss_tasks;
    int quest_task_step_max = 0;
    std::string is_dropped_object_at_boss;  ///< the pool of an object that lies at the boss, or nothing
    std::string content_icon_name;          ///< not used
    bool is_endless = false;                ///< not used
    FIELDS_AFTER(QuestDataBase, index, chapter, target_stage, target_character_level, begins_at_boss,
                 event_drop_item_id, event_drop_item_amont, keyword, quest_conditions_type_tasks,
                 conditions_count_tasks, textcode_name_quest_tasks, quest_begins_at_boss_tasks, quest_task_step_max,
                 is_dropped_object_at_boss, content_icon_name, is_endless)
};

struct DailyQuestData : QuestDataBase {
    std::string unlock_main_quest_keyword;  ///< not used
    EQUEST_CONDITIONS_TYPE quest_conditions_type{};
    FIELDS_AFTER(QuestDataBase, unlock_main_quest_keyword, quest_conditions_type)
};

struct DailyQuestRewardData {
    EDAY_OF_WEEK_TYPE day_of_week_type{};
    // The four lists share one index: clear count, item, amount and operator at that index
    // describe one reward.
    std::vector<int> reward_item_quest_clear_counts, reward_item_ids;
    std::vector<double> reward_item_amounts;
    std::vector<EOPERATOR_TYPE> reward_item_amount_operator_types;
    FIELDS(day_of_week_type, reward_item_quest_clear_counts, reward_item_ids, reward_item_amounts,
           reward_item_amount_operator_types)
};

struct AchievementData : QuestDataBase {
    int jump_next_step_count = 0;
    std::string unlock_main_quest_keyword;  ///< not used
    EQUEST_CONDITIONS_TYPE quest_conditions_type{};
    // These add to the base's cleared_start_count and cleared_max_count and do not replace them; a
    // row carries both sets.
    int start_level = 0, max_level = 0, start_clear_count = 0;
    EOPERATOR_TYPE operator_type{};  ///< how the next threshold follows from the last
    FIELDS_AFTER(QuestDataBase, jump_next_step_count, unlock_main_quest_keyword, quest_conditions_type, start_level,
                 max_level, start_clear_count, operator_type)
};

struct AttendanceData {
    int days = 0;
    // The item at an index is given in the amount at the same index.
    std::vector<int> reward_item_ids;
    std::vector<double> reward_item_amounts;
    FIELDS(days, reward_item_ids, reward_item_amounts)
};

struct LevelUpEventData {
    int level = 0;
    std::vector<int> reward_item_ids;
    std::vector<double> reward_item_amounts;
    FIELDS(level, reward_item_ids, reward_item_amounts)
};
