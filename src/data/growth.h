/*
 * Defines the table rows that describe progress: what a step requires, how likely it is and what
 * it gives. The rows hold data without logic and point to items and characters by id or enum, so
 * the code that reads them does the joining. Each row struct ends with a FIELDS list of its
 * members for the JSON record code; a derived row uses FIELDS_AFTER, which names the base whose
 * fields come first. A member added to a struct therefore belongs in its list as well. The one
 * ready-made table, ratingRequirements, ties characters to the level columns of the adventurer
 * rating.
 */
#pragma once
// How the hero, the fairy and the party become stronger besides their levels.
#include <string>

#include "data/characters.h"
#include "data/enums.h"
#include "data/items.h"
#include "engine/base/colour.h"
#include "engine/json/record.h"

// --- the hero ---

struct PlayerTranscendanceData {
    // The empty braces set the enum to its zero value, so a default row already carries a definite
    // type.
    ETRANSCENDANCE_TYPE transcendance_type{};
    std::string icon_name, textcode_name, textcode_explain;
    int start_level = 0, max_level = 0, required_item_id = 0, required_item_count = 0;  ///< not used
    FIELDS(transcendance_type, icon_name, textcode_name, textcode_explain, start_level, max_level, required_item_id,
           required_item_count)
};

/// One transcendence level of any slot, from 0. The requirements are those for reaching the next level.
struct PlayerLevelPerTranscendanceData {
    // The row for level 0 therefore holds the price of the step from 0 to 1.
    int level = 0, required_item_id = 0, required_item_count = 0;
    float equip_item_status = 0, attack_speed = 0, upgrade_probability = 0;
    FIELDS(level, required_item_id, required_item_count, equip_item_status, attack_speed, upgrade_probability)
};

/// A camp or a battle style as a job.
struct PlayerTranscendenceJobData {
    // The two enums tell which kind of job the row describes, a camp or a battle style.
    std::string textcode_name, textcode_explain, icon_name;
    ECAMP_TYPE camp_type{};
    EBATTLE_STYLE_TYPE battle_style_type{};
    // Reward ids and counts belong together by their number: reward_item_id_2 is given
    // reward_item_count_2 times.
    int reward_item_id_1 = 0, reward_item_id_2 = 0, reward_item_id_3 = 0;
    int reward_item_count_1 = 0, reward_item_count_2 = 0, reward_item_count_3 = 0;
    int required_change_material_id = 0, required_change_material_count = 0;
    FIELDS(textcode_name, textcode_explain, icon_name, camp_type, battle_style_type, reward_item_id_1, reward_item_id_2,
           reward_item_id_3, reward_item_count_1, reward_item_count_2, reward_item_count_3, required_change_material_id,
           required_change_material_count)
};

/// A card slot, counted from 1, and the stage that opens it.
struct AuthoritySlotData {
    // The default 0 is no valid slot, since slots count from 1.
    int slot_index = 0, required_stage = 0;
    FIELDS(slot_index, required_stage)
};

/// One level of the adventurer rating: what it asks for and what it gives.
struct AdventurerData {
    int level = 0, max_level = 0;
    // CalculateData::GetMaxFairySkillData returns fairy_skill_point for a rating level, and 0 when
    // the level has no row.
    int fairy_research_point = 0, fairy_skill_point = 0;
    // The numbers 1 to 4 stand for companions in id order, starting at firstCompanionId;
    // ratingRequirements makes that link.
    int character_required_level = 0, fairy_required_level = 0, party1_required_level = 0, party2_required_level = 0,
        party3_required_level = 0, party4_required_level = 0;  ///< 1 or less: no requirement
    int unlock_item_level = 0;
    float add_character_status = 0, add_equipment_status = 0, add_acc_status = 0, add_fairy_status = 0,
          add_fairy_potential = 0, add_party_status = 0, add_encyclopedia_status = 0, add_earned_gold_amount = 0;
    std::string icon_name, textcode_name, textcode_explain;
    FIELDS(level, max_level, fairy_research_point, fairy_skill_point, character_required_level, fairy_required_level,
           party1_required_level, party2_required_level, party3_required_level, party4_required_level,
           unlock_item_level, add_character_status, add_equipment_status, add_acc_status, add_fairy_status,
           add_fairy_potential, add_party_status, add_encyclopedia_status, add_earned_gold_amount, icon_name,
           textcode_name, textcode_explain)
};

/// A character level that the next rating requires; listed in display order.
struct RatingRequirement {
    // The id of the character whose level is compared.
    int character;
    // A pointer to the column, not a value: it is read from a rating row as row.*level, so one
    // loop can check all the characters.
    int AdventurerData::*level;
};
// Relies on the four companions having consecutive ids. Reordering the entries changes the display
// order, while each id must keep its own column.
inline constexpr RatingRequirement ratingRequirements[] = {
    {heroId, &AdventurerData::character_required_level},
    {fairyId, &AdventurerData::fairy_required_level},
    {firstCompanionId, &AdventurerData::party1_required_level},
    {firstCompanionId + 1, &AdventurerData::party2_required_level},
    {firstCompanionId + 2, &AdventurerData::party3_required_level},
    {firstCompanionId + 3, &AdventurerData::party4_required_level},
};

// --- the fairy ---

/// An essence: its value in percent is the default plus an amount per level.
struct FairyResearchData : ItemDataBase {
    // Id, icon, texts and rating come from ItemDataBase.
    std::string skin_name;
    // With a default of 2 and 0.5 per level, ten levels add 5 and make 7 percent.
    float default_value = 0, level_per_value = 0;
    int start_level = 0, max_level = 0, required_material_count = 0;
    engine::Colour color;
    FIELDS_AFTER(ItemDataBase, skin_name, default_value, level_per_value, start_level, max_level,
                 required_material_count, color)
};

// Also the base of FairyTranscendanceUpgradeData, so a field added here appears in both kinds of
// row.
struct FairyTranscendanceData {
    std::string icon_name, textcode_name, textcode_explain, textcode_type_name;
    EFAIRY_TRANSCENDANCE_TYPE fairy_transcendance_type{};
    ESTATUS_TYPE increase_status_type{};
    float start_value = 0, level_per_value = 0;
    int start_level = 0, max_level = 0;
    FIELDS(icon_name, textcode_name, textcode_explain, textcode_type_name, fairy_transcendance_type,
           increase_status_type, start_value, level_per_value, start_level, max_level)
};

// Neither this struct nor its base declares a virtual destructor, so an object of this type must
// not be deleted through a pointer to the base.
struct FairyTranscendanceUpgradeData : FairyTranscendanceData {
    ESTATUS_TYPE level_up_status_type{};
    int level_up_material_id = 0, level_up_material_count = 0;
    FIELDS_AFTER(FairyTranscendanceData, level_up_status_type, level_up_material_id, level_up_material_count)
};

/// Found by the number of transcendence steps taken, or by the level of an essence.
struct FairyUpgradeData {
    // One row serves two separate lookups: this count is the key for the transcendance columns,
    // and research_count further down is the key for research_probability. Removing or renumbering
    // a row for one of them affects the other.
    int transcendance_count = 0;
    float transcendance_probability = 0;
    int transcendance_required_research_point = 0;
    // Up to three materials, each id paired with the count of the same number below.
    int transcendance_material_id_1 = 0, transcendance_material_id_2 = 0, transcendance_material_id_3 = 0;
    int transcendance_material_count_1 = 0, transcendance_material_count_2 = 0, transcendance_material_count_3 = 0;
    int transcendance_upgrade_count = 0;
    float transcendance_upgrade_probability = 0;
    int research_count = 0;
    float research_probability = 0;
    FIELDS(transcendance_count, transcendance_probability, transcendance_required_research_point,
           transcendance_material_id_1, transcendance_material_id_2, transcendance_material_id_3,
           transcendance_material_count_1, transcendance_material_count_2, transcendance_material_count_3,
           transcendance_upgrade_count, transcendance_upgrade_probability, research_count, research_probability)
};

// --- the party ---

struct PartyTranscendanceData {
    // The target is given three ways, by id, character type and party type, and these have to
    // agree within a row.
    int target_character_id = 0;
    eCharacterType target_character_type{};
    ePartyType target_party_type{};
    EPARTY_TRANSCENDANCE_TYPE party_transcendance_type{};
    int start_level = 0, max_level = 0;
    // Counted in percent for each level, not as a fraction.
    float percent_value_per_transcendance_level = 0;
    std::string icon_name, textcode_name, textcode_explain;
    FIELDS(target_character_id, target_character_type, target_party_type, party_transcendance_type, start_level,
           max_level, percent_value_per_transcendance_level, icon_name, textcode_name, textcode_explain)
};

/// The experience that each line of a member needs to leave a level.
struct PartyTranscendancePerLevelData {
    // Level and character id form the key together, since each member has rows of its own for the
    // same levels.
    int target_level = 0, target_character_id = 0;
    eCharacterType target_character_type{};
    ePartyType target_party_type{};
    // Four separate amounts, one for the main line and one for each of the three sub lines.
    int required_main_type_exp = 0, required_sub1_type_exp = 0, required_sub2_type_exp = 0, required_sub3_type_exp = 0;
    int target_appearance_change_level = 0;
    std::string change_color_skin_name, change_weapon_skin_name;
    FIELDS(target_level, target_character_id, target_character_type, target_party_type, required_main_type_exp,
           required_sub1_type_exp, required_sub2_type_exp, required_sub3_type_exp, target_appearance_change_level,
           change_color_skin_name, change_weapon_skin_name)
};

// --- formations ---

/// Where one of the party stands, measured from the middle of the formation.
struct FormationPosition {
    // The default of zero on all axes is the middle itself.
    float x = 0, y = 0, z = 0;
    FIELDS(x, y, z)
};

struct FormationData {
    std::string textcode_name, textcode_explain, textcode_sub_explain, icon_name;
    EFORMATION_TYPE formation_type{};
    int start_level = 0, max_level = 0;
    // These three amounts appear under the same names in FormationLevelPerData, where they are
    // given for each level.
    double take_effect_start_amount_01 = 0, take_effect_start_amount_02 = 0, take_effect_start_amount_03 = 0;
    double battle_clear_reward_exp = 0;
    int add_bonus_to_meber_count = 0;
    double add_bonus_to_meber = 0, purchase_ruby_price = 0;
    // One place for each of the six: the hero, the fairy and one companion of each class.
    FormationPosition position_player, position_fairy, position_wizard, position_warrior, position_shooter,
        position_summoner;
    FIELDS(textcode_name, textcode_explain, textcode_sub_explain, icon_name, formation_type, start_level, max_level,
           take_effect_start_amount_01, take_effect_start_amount_02, take_effect_start_amount_03,
           battle_clear_reward_exp, add_bonus_to_meber_count, add_bonus_to_meber, purchase_ruby_price, position_player,
           position_fairy, position_wizard, position_warrior, position_shooter, position_summoner)
};

/// One level of a formation; experience counts from the first level on.
struct FormationLevelPerData {
    // Type and level form the key together.
    EFORMATION_TYPE target_formation_type{};
    int target_level = 0;
    double take_effect_start_amount_01 = 0, take_effect_start_amount_02 = 0, take_effect_start_amount_03 = 0;
    // The bounds are totals, not amounts per level. If level 1 spans 0 to 100 and level 2 spans
    // 100 to 250, a total of 180 means level 2.
    double level_up_exp_min = 0, level_up_exp_max = 0, level_up_cost = 0;
    FIELDS(target_formation_type, target_level, take_effect_start_amount_01, take_effect_start_amount_02,
           take_effect_start_amount_03, level_up_exp_min, level_up_exp_max, level_up_cost)
};

// --- the collection ---

/// One step of a collection level: how many slot kinds must have reached the level, and what each page then gives.
struct EncyclopediaBaseData {
    // Both numbers are needed to find a row, because a level has several steps.
    int level = 0, step = 0;
    // The requirements are counted separately for equipment, accessories, fairy gear and caravan
    // parts.
    int required_activate_equipment_item_count = 0, required_activate_acc_item_count = 0,
        required_activate_fairy_item_count = 0, required_activate_caravan_item_count = 0;
    // Strength and stamina for the same four kinds, in the same order as the requirements above.
    double equipment_item_strength = 0, equipment_item_stamina = 0, acc_item_strength = 0, acc_item_stamina = 0,
           fairy_item_strength = 0, fairy_item_stamina = 0, caravan_item_strength = 0, caravan_item_stamina = 0;
    FIELDS(level, step, required_activate_equipment_item_count, required_activate_acc_item_count,
           required_activate_fairy_item_count, required_activate_caravan_item_count, equipment_item_strength,
           equipment_item_stamina, acc_item_strength, acc_item_stamina, fairy_item_strength, fairy_item_stamina,
           caravan_item_strength, caravan_item_stamina)
};
