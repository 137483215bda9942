#pragma once
// The item tables. An item's id alone determines its table.
#include <string>
#include <vector>

#include "data/enums.h"
#include "engine/json/record.h"

struct ItemDataBase {
    int id = 0;
    std::string icon_name, textcode_name, textcode_explain;
    EITEM_TYPE item_type{};
    ERATING_TYPE rating_type{};
    int invenrory_slot_count = 0;  ///< not used
    FIELDS(id, icon_name, textcode_name, textcode_explain, item_type, rating_type, invenrory_slot_count)

    virtual ~ItemDataBase() = default;
};

// --- items with tiers ---

/// An item of a line that evolves from tier to tier.
struct TierItemDataBase : ItemDataBase {
    int level = 0;      ///< the tier
    int max_level = 0;  ///< the highest tier of its line
    /// The tier holds from the first amount of evolution experience up to, but not including, the second.
    double target_eveloution_exp_min = 0, target_eveloution_exp_max = 0;
    int wearable_rank = 0;  ///< not used
    FIELDS_AFTER(ItemDataBase, level, max_level, target_eveloution_exp_min, target_eveloution_exp_max, wearable_rank)

    /// The slot's number within its item kind.
    virtual int slot() const { return -1; }
};

/// Equipment (without accessory slot) and accessories (without equipment slot) of the hero.
struct EquipItemData : TierItemDataBase {
    EEQUIP_ITEM_TYPE equip_item_type{};
    EACC_ITEM_TYPE acc_item_type{};
    std::string skin_name;
    double strength = 0, stamina = 0;
    int required_level_up_material_count = 0;
    float level_up_probability = 0, itemdrop_percent = 0;
    int itemdrop_stage_target_level_start = 0, itemdrop_stage_target_level_end = 0;
    float stage_clear_reward_main_probability = 0, stage_clear_reward_sub_probability = 0;
    int stage_clear_reward_amount = 0;
    FIELDS_AFTER(TierItemDataBase, equip_item_type, acc_item_type, skin_name, strength, stamina,
                 required_level_up_material_count, level_up_probability, itemdrop_percent,
                 itemdrop_stage_target_level_start, itemdrop_stage_target_level_end,
                 stage_clear_reward_main_probability, stage_clear_reward_sub_probability, stage_clear_reward_amount)

    int slot() const override { return item_type == EITEM_TYPE::IT_ACC ? int(acc_item_type) : int(equip_item_type); }
};

struct FairyEquipItemData : TierItemDataBase {
    EFAIRY_EQUIP_ITEM_TYPE fairy_equip_item_type{};
    double gods_grace = 0;
    int required_level_up_material_count = 0;
    float level_up_probability = 0;
    std::string attack_object_sprite_name;  ///< the fairy's projectile while this ether is worn
    std::string skin_name;
    FIELDS_AFTER(TierItemDataBase, fairy_equip_item_type, gods_grace, required_level_up_material_count,
                 level_up_probability, attack_object_sprite_name, skin_name)

    int slot() const override { return int(fairy_equip_item_type); }
};

struct CaravanEquipItemDataBase : TierItemDataBase {
    ECARAVAN_EQUIP_ITEM_TYPE caravan_equip_item_type{};
    float reduce_move_speed = 0;         ///< a handle's speed
    float increase_trade_level_exp = 0;  ///< a suspension's trade experience
    float add_price_change_amount = 0;   ///< a booster's price bonus
    int increase_gross_weight = 0;       ///< a wheel's load
    int required_level_up_material_count = 0, level_up_probability = 0;
    FIELDS_AFTER(TierItemDataBase, caravan_equip_item_type, reduce_move_speed, increase_trade_level_exp,
                 add_price_change_amount, increase_gross_weight, required_level_up_material_count, level_up_probability)

    int slot() const override { return int(caravan_equip_item_type); }
};

/// One owned caravan part with the set effect it was granted with.
struct CaravanEquipItemData : CaravanEquipItemDataBase {
    ECARAVAN_EQUIPMENT_SET_EFFECT_ABILITY_TYPE caravan_equipment_set_effect_ability_type =
        ECARAVAN_EQUIPMENT_SET_EFFECT_ABILITY_TYPE::CESEAT_NONE;

    CaravanEquipItemData() = default;
    explicit CaravanEquipItemData(
        const CaravanEquipItemDataBase& row,
        ECARAVAN_EQUIPMENT_SET_EFFECT_ABILITY_TYPE setEffect = ECARAVAN_EQUIPMENT_SET_EFFECT_ABILITY_TYPE::CESEAT_NONE)
        : CaravanEquipItemDataBase(row), caravan_equipment_set_effect_ability_type(setEffect) {}
};

struct CaravanEquipmentSetEffectData {
    std::string textcode_name, textcode_explain;
    ECARAVAN_EQUIPMENT_SET_EFFECT_ABILITY_TYPE caravan_equipment_set_effect_abliity_type{};
    double has_2_set_effect = 0, has_3_set_effect = 0, has_4_set_effect = 0;  ///< for 2, 3 and 4 parts worn
    float abliity_probability = 0;                                            ///< weight when a part is granted
    FIELDS(textcode_name, textcode_explain, caravan_equipment_set_effect_abliity_type, has_2_set_effect,
           has_3_set_effect, has_4_set_effect, abliity_probability)
};

/// What one level of enhancement gives, by item kind and slot; read by tier when an item is evolution material.
struct ReinforceableItemLevelPerData {
    int target_tier_level = 0;
    EITEM_TYPE taget_item_type{};
    EEQUIP_ITEM_TYPE equip_item_type{};
    EACC_ITEM_TYPE acc_item_type{};
    EFAIRY_EQUIP_ITEM_TYPE fairy_equip_item_type{};
    ECARAVAN_EQUIP_ITEM_TYPE caravan_equip_item_type{};
    double receive_exp_amount = 0, reinfoce_per_multiply = 0, reinfoce_per_multiply_max = 0;
    int reinforce_max_level = 0;  ///< one above the highest level that can be reached
    float reinforce_probability = 0;
    FIELDS(target_tier_level, taget_item_type, equip_item_type, acc_item_type, fairy_equip_item_type,
           caravan_equip_item_type, receive_exp_amount, reinfoce_per_multiply, reinfoce_per_multiply_max,
           reinforce_max_level, reinforce_probability)

    int slot() const {
        switch (taget_item_type) {
            case EITEM_TYPE::IT_EQUIPMENT: return int(equip_item_type);
            case EITEM_TYPE::IT_ACC: return int(acc_item_type);
            case EITEM_TYPE::IT_FAIRY_EQUIPMENT: return int(fairy_equip_item_type);
            default: return int(caravan_equip_item_type);
        }
    }
};

// --- costumes ---

enum class ECOSTUME_ITEM_USE_TYPE : int32_t {
    CUT_PLAYER = 0,
    CUT_FAIRY = 1,
    CUT_ALL_PARTY = 2,
    CUT_PARTY_WIZARD = 3,
    CUT_PARTY_WARRIOR = 4,
    CUT_PARTY_SHOOTER = 5,
    CUT_PARTY_SUMMONER = 6,
    CUT_COMMON = 7,
    CUT_NONE = 8,
};

struct CostumeData : ItemDataBase {
    int level = 0;
    std::string skin_name;
    ESTATUS_TYPE status_type{};
    float status_value = 0;
    ENUMBER_TYPE status_value_number_type{};
    std::vector<ESTATUS_TYPE> addtive_status_value_types;  ///< what may be rolled onto an owned copy
    ECOSTUME_ITEM_TYPE costume_item_type{};
    ECOSTUME_ITEM_USE_TYPE costume_item_use_type{};
    ECOSTUME_SET_TYPE costume_set_type{};
    std::string illustration_spine_name, illustration_initial_skin_name, textcode_illustration_name;
    FIELDS_AFTER(ItemDataBase, level, skin_name, status_type, status_value, status_value_number_type,
                 addtive_status_value_types, costume_item_type, costume_item_use_type, costume_set_type,
                 illustration_spine_name, illustration_initial_skin_name, textcode_illustration_name)
};

/// The bonuses of a costume set; the lists are parallel, with one entry per step.
struct CostumeSetEffectData {
    std::string textcode_name, textcode_explain;
    ECOSTUME_SET_TYPE costume_set_type{};
    int has_set_efffect_max_count = 7;
    std::vector<int> has_set_effect_player_skill_target_ids, has_set_effect_player_skill_target_levels,
        has_set_effect_counts;
    std::vector<double> has_set_effect_status_addtive_values, has_set_effect_special_attack_damage_addtive_values,
        has_set_effect_special_attack_damage_addtive_addition_values,
        has_set_effect_special_attack_addtive_activation_chance_values,
        has_set_effect_special_attack_addtive_addition_activation_chance_values;
    FIELDS(textcode_name, textcode_explain, costume_set_type, has_set_efffect_max_count,
           has_set_effect_player_skill_target_ids, has_set_effect_player_skill_target_levels, has_set_effect_counts,
           has_set_effect_status_addtive_values, has_set_effect_special_attack_damage_addtive_values,
           has_set_effect_special_attack_damage_addtive_addition_values,
           has_set_effect_special_attack_addtive_activation_chance_values,
           has_set_effect_special_attack_addtive_addition_activation_chance_values)
};

/// Weights of the values 1 to 5 when a costume's ability is rolled.
struct CostumeProbabilityData {
    ESTATUS_TYPE status_type{};
    int level = 0, change_min_value = 0, change_max_value = 0;
    float first_acquisition_probability_1 = 0, first_acquisition_probability_2 = 0, first_acquisition_probability_3 = 0,
          first_acquisition_probability_4 = 0, first_acquisition_probability_5 = 0;
    float change_probability_1 = 0, change_probability_2 = 0, change_probability_3 = 0, change_probability_4 = 0,
          change_probability_5 = 0;
    FIELDS(status_type, level, change_min_value, change_max_value, first_acquisition_probability_1,
           first_acquisition_probability_2, first_acquisition_probability_3, first_acquisition_probability_4,
           first_acquisition_probability_5, change_probability_1, change_probability_2, change_probability_3,
           change_probability_4, change_probability_5)
};

// --- goods, vehicles, lines to say ---

struct GoodsItemData : ItemDataBase {
    EGOODS_TYPE goods_type{};
    FIELDS_AFTER(ItemDataBase, goods_type)
};

struct CaravanItemData : ItemDataBase {
    int gross_weight = 0, slot_amount = 0;
    double price = 0;
    int need_trade_level = 0;
    float move_speed = 0;
    FIELDS_AFTER(ItemDataBase, gross_weight, slot_amount, price, need_trade_level, move_speed)
};

/// The kind of scene a character's line is written for.
enum class ECHARACTER_SCRIPT_TYPE : int32_t {
    CST_POPUP = 0,
    CST_TOWN = 1,
    CST_BATTLE = 2,
    CST_FAVORABILITY_GIFT = 3,
    CST_FAVORABILITY_REWARD = 4,
};

/// A line that a character can say, once the player owns it.
struct CharacterScriptItemData : ItemDataBase {
    int target_id = 0;
    eCharacterType character_type{};
    std::string textcode_script;
    bool is_default = false;  ///< everybody owns it
    ECHARACTER_SCRIPT_TYPE character_script_type{};
    FIELDS_AFTER(ItemDataBase, target_id, character_type, textcode_script, is_default, character_script_type)
};

// --- etc items ---

struct ETCItemDataBase : ItemDataBase {
    EETC_ITEM_TYPE etc_item_type{};
    FIELDS_AFTER(ItemDataBase, etc_item_type)
};

/// A draw box; `amounts` and `prices` belong to the store's buttons.
struct BoxItemData : ETCItemDataBase {
    EBOX_TYPE box_type{};
    float price = 0;
    int tier_offset = 0, max_level = 0;
    bool display_box_popup = false;
    int free_amount = 0, free_reset_time_day = 0, free_reset_time_hour = 0, free_reset_time_min = 0;
    std::string icon_name_free, icon_name_1, icon_name_5, icon_name_10;
    std::vector<int> amounts;
    std::vector<double> prices;
    FIELDS_AFTER(ETCItemDataBase, box_type, price, tier_offset, max_level, display_box_popup, free_amount,
                 free_reset_time_day, free_reset_time_hour, free_reset_time_min, icon_name_free, icon_name_1,
                 icon_name_5, icon_name_10, amounts, prices)
};

struct BoxItemLevelPerData {
    EBOX_TYPE box_item_type{};
    int target_level = 0;
    double level_exp_min = 0, level_exp_max = 0;
    int addtive_box_item_amount = 0, bonus_item_tier = 0;
    ERATING_TYPE bonus_item_rating{};
    double bonus_item_amount = 0, increase_equipped_item_ability = 0;
    FIELDS(box_item_type, target_level, level_exp_min, level_exp_max, addtive_box_item_amount, bonus_item_tier,
           bonus_item_rating, bonus_item_amount, increase_equipped_item_ability)
};

struct PotionItemData : ETCItemDataBase {
    float price = 0;
    int level = 0, exchange_coin_amount = 0;
    float expose_probabilty_amount = 0;  ///< chance in percent to be on today's shelf
    FIELDS_AFTER(ETCItemDataBase, price, level, exchange_coin_amount, expose_probabilty_amount)
};

struct TradeItemData : ETCItemDataBase {
    bool is_specialties = false;
    int attached_chapter_target_id = 0;  ///< the town that sells it
    int require_trade_level = 0, weight = 0, slot_max_weight = 0, price = 0;
    float receive_favorability_amount = 0, raid_stage_clear_main_probability = 0, raid_stage_clear_sub_probability = 0;
    FIELDS_AFTER(ETCItemDataBase, is_specialties, attached_chapter_target_id, require_trade_level, weight,
                 slot_max_weight, price, receive_favorability_amount, raid_stage_clear_main_probability,
                 raid_stage_clear_sub_probability)
};

struct ReinforcementStoneItemData : ETCItemDataBase {
    float random_box_percent = 0;
    FIELDS_AFTER(ETCItemDataBase, random_box_percent)
};

struct BreakThroughScrollItemData : ETCItemDataBase {
    float random_box_percent = 0, favorability_amount = 0;
    FIELDS_AFTER(ETCItemDataBase, random_box_percent, favorability_amount)
};

struct RapidBattleScrollItemData : ETCItemDataBase {
    int monster_kill_count = 0, max_daily_usage_amount = 0;
    bool freeUse = false;
    FIELDS_AFTER(ETCItemDataBase, monster_kill_count, max_daily_usage_amount, freeUse)
};

struct TierItemPieceData : ETCItemDataBase {
    EITEM_TYPE tier_item_type{};  ///< the kind it is a piece of; the slot follows
    EEQUIP_ITEM_TYPE equip_item_type{};
    EACC_ITEM_TYPE acc_item_type{};
    EFAIRY_EQUIP_ITEM_TYPE fairy_equip_type{};
    ECARAVAN_EQUIP_ITEM_TYPE caravan_equip_type{};
    FIELDS_AFTER(ETCItemDataBase, tier_item_type, equip_item_type, acc_item_type, fairy_equip_type, caravan_equip_type)
};

struct BagItemData : ETCItemDataBase {
    int target_item_id = 0, target_item_amount = 0;
    std::string unlock_main_quest_keyword;
    FIELDS_AFTER(ETCItemDataBase, target_item_id, target_item_amount, unlock_main_quest_keyword)
};

struct GodsBagItem : ETCItemDataBase {
    int target_item_id = 0;
    double target_random_item_amount_min = 0, target_random_item_amount_max = 0;
    FIELDS_AFTER(ETCItemDataBase, target_item_id, target_random_item_amount_min, target_random_item_amount_max)
};

struct AncientSummonsScrollItem : ETCItemDataBase {
    EITEM_TYPE summon_item_type{};
    EANCIENT_SUMMONS_SCROLL_RATING_TYPE ancient_summons_scroll_rating_type{};
    FIELDS_AFTER(ETCItemDataBase, summon_item_type, ancient_summons_scroll_rating_type)
};

/// The tiers that a scroll may summon and their weights; one row per scroll rating, in rating order.
struct AncientSummonsScrollReferenceData {
    std::vector<float> probabilities;
    std::vector<int> tiers;
    FIELDS(probabilities, tiers)
};

// --- demon soldier cards ---

enum class EDEMONSOLDIER_CARD_TYPE : int32_t {
    DSCT_PLAYER_STRENGTH = 0,
    DSCT_PLAYER_STAMINA = 1,
    DSCT_PLAYER_CRITICAL_DAMAGE = 2,
    DSCT_PLAYER_CRITICAL_RESISTANT = 3,
    DSCT_PLAYER_CRITICAL_DAMAGE_REDUCTION = 4,
    DSCT_PLAYER_ARMOR_RATE = 5,
    DSCT_PLAYER_ATTACK_SPEED = 6,
    DSCT_PLAYER_PENETRATION_RATE = 7,
    DSCT_PLAYER_DAMAGE = 8,
    DSCT_PLAYER_HEALTH_POINT = 9,
    DSCT_PLAYER_DODGE_RATE = 10,
    DSCT_PLAYER_HIT_RATE = 11,
    DSCT_GOLD_EARNED_AMOUNT = 12,
    DSCT_FAIRY_GODS_GRACE = 13,
};

/// A card at every rating: the lists have one entry per rating.
struct DemonSoldierCardItemDataBase : ItemDataBase {
    EDEMONSOLDIER_CARD_TYPE demon_solider_card_type{};
    std::vector<float> rate_value_amount, rate_value_earn_percent, rate_value_synthesize_percent;
    float value_synthesize_percent = 0;  ///< weight of this card among all cards
    FIELDS_AFTER(ItemDataBase, demon_solider_card_type, rate_value_amount, rate_value_earn_percent,
                 rate_value_synthesize_percent, value_synthesize_percent)
};

/// One card at one rating.
struct DemonSoldierCardItemData : ItemDataBase {
    float value_amount = 0;

    DemonSoldierCardItemData() = default;
    DemonSoldierCardItemData(const DemonSoldierCardItemDataBase& card, ERATING_TYPE rating);
};

struct ItemDropPercentDataBase {
    float itemdrop_percent = 0;
    int target_id = 0, itemdrop_stage_target_level_start = 0, itemdrop_stage_target_level_end = 0, earn_amount_min = 0,
        earn_amount_max = 0;
    FIELDS(itemdrop_percent, target_id, itemdrop_stage_target_level_start, itemdrop_stage_target_level_end,
           earn_amount_min, earn_amount_max)
};

// --- rewards ---

/// One entry of a reward: a row and how much of it.
struct DropItemData {
    const ItemDataBase* itemDataBase = nullptr;
    double count = 0;
};
