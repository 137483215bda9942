#pragma once
// The endless road: worlds of ten chapters of ten stages, their scenery, and what stages give.
#include <string>
#include <vector>

#include "data/enums.h"
#include "engine/json/record.h"

/// The layer that a piece of scenery belongs to.
enum class EMAP_TYPE : int32_t { MT_BG = 0, MT_OBJ = 1, MT_FIELD = 2, MT_FRONT = 3, MT_ENVIORMENT = 4 };

/// One picture of a scenery layer; rows with the same id and layer take turns by stage.
struct MapData {
    int id = 0;
    EMAP_TYPE map_type{};
    std::string material_name;
    float speed = 0;
    FIELDS(id, map_type, material_name, speed)
};

struct StageMapDataBase {
    int target_normal_monster_id = 0, target_boss_monster_id = 0;
    int map_backobject_id = 0, map_field_id = 0, map_frontobject_id = 0;
    std::vector<std::string> map_effect_particle_names;
    FIELDS(target_normal_monster_id, target_boss_monster_id, map_backobject_id, map_field_id, map_frontobject_id,
           map_effect_particle_names)
};

/// A stage of a kingdom, from 1 to 100 within its world.
struct KingdomCompositionStageMapData : StageMapDataBase {
    int chapter = 0;  ///< not used
    int stage = 0;
    int map_background_id = 0;              ///< not used
    std::string map_background_color_name;  ///< "background_color_night", "background_color_sunset" or another
    float normal_monster_scale = 0, boss_monster_scale = 0;
    std::vector<int> boss_status_ailment, boss_buff_idx, boss_debuff_idx;
    std::string normal_monster_equipment_skin_name, normal_monster_color_skin_name, boss_monster_equipment_skin_name,
        boss_monster_color_skin_name;  ///< not used
    FIELDS_AFTER(StageMapDataBase, chapter, stage, map_background_id, map_background_color_name, normal_monster_scale,
                 boss_monster_scale, boss_status_ailment, boss_buff_idx, boss_debuff_idx,
                 normal_monster_equipment_skin_name, normal_monster_color_skin_name, boss_monster_equipment_skin_name,
                 boss_monster_color_skin_name)
};

/// How a kingdom fills the hundred stages of a world.
struct KingdomCompositionChapterStageMapData {
    std::string textcode_name, textcode_explain;
    EMONSTER_TRIBE_TYPE chapter_tribe_type{};
    std::vector<KingdomCompositionStageMapData> stage_map_list;
    FIELDS(textcode_name, textcode_explain, chapter_tribe_type, stage_map_list)
};

struct WorldCompositionChapterData {
    EMONSTER_TRIBE_TYPE chapter_tribe_type{};
    int order_index = 0;  ///< not used
    FIELDS(chapter_tribe_type, order_index)
};

/// Which kingdom holds which of a world's ten chapters; the worlds repeat.
struct WorldCompositionData {
    int world_idx = 0;
    std::vector<WorldCompositionChapterData> datas;
    FIELDS(world_idx, datas)
};

struct WorldMapData {
    int id = 0;
    std::string textcode_name, textcode_explain, icon_name;
    int target_level = 0;
    FIELDS(id, textcode_name, textcode_explain, icon_name, target_level)
};

struct ChapterMapData {
    int id = 0;
    std::string textcode_name, textcode_explain, icon_name;
    int target_level = 0;  ///< the chapter, counted over all worlds
    int target_world = 0;
    FIELDS(id, textcode_name, textcode_explain, icon_name, target_level, target_world)
};

/// The chapters of one world.
struct ChapterMapListData {
    std::vector<ChapterMapData> datas;
    FIELDS(datas)
};

/// A value at a place in a cycle.
struct PerDataBase {
    int target_index = 0;
    double target_value = 0;
    FIELDS(target_index, target_value)
};

/// How much stronger the monsters are, stage by stage; the last row's index is the length of the cycle.
struct MultiplyCombatPowerData {
    std::vector<PerDataBase> target_stage_datas;
    std::vector<PerDataBase> target_stage_increase_datas;  ///< not used
    FIELDS(target_stage_datas, target_stage_increase_datas)
};

// --- what stages give ---

/// One chance of a reward group; the group is named by its keyword.
struct StageRewardItemReferenceData {
    std::string keyword;
    EITEM_TYPE reward_item_type{};
    bool is_tier_item = false, is_boss_reward = false;
    bool is_continuous_reward = false;  ///< on every clear, not only on the first
    eStageMonsterType target_stage_monster_type{};
    EMONSTER_TRIBE_TYPE target_kingdom_type{};
    int target_reward_id = 0, required_stage_clear_star_count = 0;
    ERATING_TYPE required_stage_clear_rating_type{};
    float reward_main_probability = 0, reward_sub_probability = 0;
    int reward_amount = 0;
    FIELDS(keyword, reward_item_type, is_tier_item, is_boss_reward, is_continuous_reward, target_stage_monster_type,
           target_kingdom_type, target_reward_id, required_stage_clear_star_count, required_stage_clear_rating_type,
           reward_main_probability, reward_sub_probability, reward_amount)
};

/// The tiers that a range of stages drops, both ends included.
struct StageDropTierItemReferenceData {
    int adventure_rating = 0, min_stage = 0, max_stage = 0, min_tier = 0, max_tier = 0;
    FIELDS(adventure_rating, min_stage, max_stage, min_tier, max_tier)
};
