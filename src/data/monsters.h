/*
 * Holds the rows that describe monsters, as plain data without behaviour. A raid monster's row
 * extends a monster's row, which extends the common character row, so code that takes a
 * CharacterData or MonsterData pointer also accepts the more special rows. Lines, name parts,
 * looks and stage buffs lie in separate rows that are not linked to a monster by a pointer. Each
 * struct repeats its members in a FIELDS list, so a new member has to be entered in both places.
 */
#pragma once
// Monsters, the lines they say, the names, looks and buffs that the stages give them.
#include <string>
#include <vector>

#include "data/characters.h"

// The numbers are fixed by hand and MT_NONE comes last, so zero means a stage monster and not
// "none".
enum class eMonsterType : int32_t {
    MT_STAGE_MONSTER = 0,
    MT_DUNGEON_MONSTER = 1,
    MT_RAID_MONSTER = 2,
    MT_NONE = 3,
};

// As above, zero is a real size here: a value-initialized field reads MST_SMALL, while MST_NONE is
// 4.
enum class EMONSTER_SIZE_TYPE : int32_t {
    MST_SMALL = 0,
    MST_MEDIUM = 1,
    MST_LARGE = 2,
    MST_EXTRA_LARGE = 3,
    MST_NONE = 4,
};

struct MonsterData : CharacterData {
    // Left unset, this is MT_STAGE_MONSTER, because the braces give zero.
    eMonsterType monster_type{};
    EMONSTER_SIZE_TYPE monster_size_type{};  ///< not used
    // Chooses the kingdom's name and icon in names.cpp; a tribe without an entry there gives empty
    // strings.
    EMONSTER_TRIBE_TYPE monster_tribe_type{};
    eStageMonsterType stage_monster_type{};
    float default_scale = 0;      ///< not used
    // Because the two scales are multiplied, a row that leaves this at 0 ends at 0 for any stage
    // scale.
    float standard_scale = 0;     ///< the stage's scale multiplies it
    std::string object_key_name;  ///< its pool
    std::string textcode_script_end_of_the_battle_victory, textcode_script_end_of_the_battle_defeat;
    std::string attachment_skin_name;
    EDUNGEON_TYPE target_dungeon_type{};
    bool is_attackable = false;
    // The base struct goes first and only the members added here follow; the inherited ones are
    // not repeated.
    FIELDS_AFTER(CharacterData, monster_type, monster_size_type, monster_tribe_type, stage_monster_type, default_scale,
                 standard_scale, object_key_name, textcode_script_end_of_the_battle_victory,
                 textcode_script_end_of_the_battle_defeat, attachment_skin_name, target_dungeon_type, is_attackable)
};

struct RaidMonsterData : MonsterData {
    EBOSS_RAID_TYPE boss_raid_type{};
    std::string skin_name_rage_mode, attachment_skin_name_base, attachment_skin_name_rage_mode, animation_name_skill,
        cut_icon_name;
    float skill_damage_multifly_amount = 0, skill_chance_amount = 0;
    std::string textcode_script_at_first_entry;
    // The list starts out empty, so the data has to supply the eight lines; the struct does not
    // check the length.
    std::vector<std::string> textcode_script_in_battle;  ///< at least eight, said at fixed moments
    FIELDS_AFTER(MonsterData, boss_raid_type, skin_name_rage_mode, attachment_skin_name_base,
                 attachment_skin_name_rage_mode, animation_name_skill, cut_icon_name, skill_damage_multifly_amount,
                 skill_chance_amount, textcode_script_at_first_entry, textcode_script_in_battle)
};

/// A line and who may say it: on the field, or where a fight's result is shown.
struct MonsterScriptData {
    std::string textcode_script;
    // The flags are independent of each other: one line may serve several kinds of monster and
    // both moments, and a row with every flag false allows none of them.
    bool is_field_normal_monster = false, is_result_normal_monster = false;
    bool is_field_middle_boss_monster = false, is_result_middle_boss_monster = false;
    bool is_field_continental_boss_monster = false, is_result_continental_boss_monster = false;
    bool is_field_night_raid_dungeon = false, is_result_night_raid_dungeon = false;
    bool is_field_tribe_lion_monster = false, is_result_tribe_lion_monster = false;
    bool is_field_tribe_sweet_monster = false, is_result_tribe_sweet_monster = false;
    bool is_field_tribe_thorn_monster = false, is_result_tribe_thorn_monster = false;
    bool is_field_tribe_dark_monster = false, is_result_tribe_dark_monster = false;
    FIELDS(textcode_script, is_field_normal_monster, is_result_normal_monster, is_field_middle_boss_monster,
           is_result_middle_boss_monster, is_field_continental_boss_monster, is_result_continental_boss_monster,
           is_field_night_raid_dungeon, is_result_night_raid_dungeon, is_field_tribe_lion_monster,
           is_result_tribe_lion_monster, is_field_tribe_sweet_monster, is_result_tribe_sweet_monster,
           is_field_tribe_thorn_monster, is_result_tribe_thorn_monster, is_field_tribe_dark_monster,
           is_result_tribe_dark_monster)
};

/// Text codes of the parts that a stage monster's name is put together from.
struct MonsterNameReferenceData {
    // Three separate lists, one for each position in the name; nothing here ties their lengths
    // together.
    std::vector<std::string> textcode_name_01, textcode_name_02, textcode_name_03;
    FIELDS(textcode_name_01, textcode_name_02, textcode_name_03)
};

/// The looks of stage monsters: a cycle as long as `stages`.
struct MonsterSkinReferenceData {
    std::vector<int> stages;
    // Normal and boss monsters have their own lists for colour, weapon and armour. The FIELDS list
    // repeats the spelling of the boss armour list, so a rename has to change both.
    std::vector<std::string> normal_monster_color_skin_names, boss_monster_color_skin_names,
        normal_monster_weapon_skin_name, boss_monster_weapon_skin_name, normal_monster_armor_skin_name,
        boos_monster_armor_skin_name;
    int loop_start_stage = 0;  ///< not used
    FIELDS(stages, normal_monster_color_skin_names, boss_monster_color_skin_names, normal_monster_weapon_skin_name,
           boss_monster_weapon_skin_name, normal_monster_armor_skin_name, boos_monster_armor_skin_name,
           loop_start_stage)
};

/// What a boss stage gives its monster (buff) or takes from the player's side (debuff).
struct MonsterBuffData {
    int index = 0;
    std::string textcode_name, textcode_explain;
    // Has the type by which the registry in numerical.h indexes its stage buffs and debuffs.
    ESTATUS_TYPE target_status_type{};
    std::string icon_name;
    EBUFF_TYPE buff_type{};
    /// Not used: the amounts come from the row below.
    double normal_monster_effect_value = 0, normal_boss_monster_effect_value = 0, middle_boss_monster_effect_value = 0,
           continental_boss_effect_value = 0;
    FIELDS(index, textcode_name, textcode_explain, target_status_type, icon_name, buff_type,
           normal_monster_effect_value, normal_boss_monster_effect_value, middle_boss_monster_effect_value,
           continental_boss_effect_value)
};

// Gives the amounts for a buff type as a range from minimum to maximum, with a separate range for
// normal monsters, normal bosses, middle bosses and continental bosses.
struct MonsterBuffReferenceData {
    int index = 0;
    // The same type as in MonsterBuffData, which leaves its own amounts aside in favour of these.
    EBUFF_TYPE buff_type{};
    double normal_monster_effect_min_value = 0, normal_boss_monster_effect_min_value = 0,
           middle_boss_monster_effect_min_value = 0, continental_boss_effect_min_value = 0;
    double normal_monster_effect_max_value = 0, normal_boss_monster_effect_max_value = 0,
           middle_boss_monster_effect_max_value = 0, continental_boss_effect_max_value = 0;
    double increase_normal_monster_effect_value = 0, increase_normal_boss_monster_effect_value = 0,
           increase_middle_boss_monster_effect_value = 0, increase_continental_boss_effect_value = 0;  ///< not used
    double reduce_normal_monster_effect_value = 0, reduce_normal_boss_monster_effect_value = 0,
           reduce_middle_boss_monster_effect_value = 0, reduce_continental_boss_effect_value = 0;  ///< not used
    FIELDS(index, buff_type, normal_monster_effect_min_value, normal_boss_monster_effect_min_value,
           middle_boss_monster_effect_min_value, continental_boss_effect_min_value, normal_monster_effect_max_value,
           normal_boss_monster_effect_max_value, middle_boss_monster_effect_max_value,
           continental_boss_effect_max_value, increase_normal_monster_effect_value,
           increase_normal_boss_monster_effect_value, increase_middle_boss_monster_effect_value,
           increase_continental_boss_effect_value, reduce_normal_monster_effect_value,
           reduce_normal_boss_monster_effect_value, reduce_middle_boss_monster_effect_value,
           reduce_continental_boss_effect_value)
};
