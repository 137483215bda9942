#pragma once
// What is sold, where and for what.
#include <string>
#include <vector>

#include "data/enums.h"
#include "engine/json/record.h"

enum class ESTORE_TYPE : int32_t {
    SDT_NEWITEM = 0,
    SDT_COSTUME_SET = 1,
    SDT_COSTUME_SET_BEST_EQUIPMENTS = 2,
    SDT_SPECIAL_STORE = 3,
    SDT_TRADE_MANAGE = 4,
    SDT_BEGINNER_PACKAGE = 5,
    SDT_MONTHLY_PACKAGE = 6,
    SDT_EQUIPMENT_PACKAGE = 7,
    SDT_CARAVAN_PACKAGE = 8,
    SDT_FAIRY_RESERACH_PACKAGE = 9,
    SDT_REINFORCE_PARTY_PACKAGE = 10,
    SDT_MAGIC_STONE_PACKAGE = 11,
    SDT_GOLD_PACKAGE = 12,
    SDT_RUBY_PACKAGE = 13,
};

/// A package of the store.
struct StoreData {
    int id = 0;
    std::string textcode_name, textcode_explain;
    std::string icon_name;  ///< of its tab; "ui/package-" and this is its large picture
    ESTORE_TYPE store_type{};
    ECOSTUME_SET_TYPE store_costume_set_type{};
    std::vector<int> target_item_ids;
    std::vector<double> target_item_amounts;
    std::vector<EBUFF_STORE_PRODUCT_TYPE> target_buff_store_production_types;
    std::vector<float> target_buff_store_production_durations;
    double reference_gold_multiply_amount = 0;
    std::vector<int> daily_gift_item_ids;
    std::vector<double> daily_gift_item_amounts;
    bool is_free = false;
    float price = 0;
    EGOODS_TYPE goods_type{};  ///< not used
    std::string unlock_quest_keyword;
    FIELDS(id, textcode_name, textcode_explain, icon_name, store_type, store_costume_set_type, target_item_ids,
           target_item_amounts, target_buff_store_production_types, target_buff_store_production_durations,
           reference_gold_multiply_amount, daily_gift_item_ids, daily_gift_item_amounts, is_free, price, goods_type,
           unlock_quest_keyword)
};

enum class EEVENT_STORE_DATE_TYPE : int32_t { ESDT_DAILY = 0, ESDT_WEEKLY = 1, ESDT_MONTHLY = 2 };

/// A package that renews; its texts are shown as they are.
struct EventStoreData {
    int id = 0;
    EEVENT_STORE_DATE_TYPE event_store_date_type{};
    std::string textcode_name, textcode_explain;
    bool is_free = false, is_random_item = false;
    double random_item_amount = 0;
    std::vector<int> package_item_ids;
    std::vector<double> package_item_amounts;
    int purchas_max_count = 0;
    double price = 0;
    EGOODS_TYPE goods_type{};
    FIELDS(id, event_store_date_type, textcode_name, textcode_explain, is_free, is_random_item, random_item_amount,
           package_item_ids, package_item_amounts, purchas_max_count, price, goods_type)
};

struct BuffStoreProductData {
    int id = 0;
    std::string icon_name, textcode_name, textcode_explain;
    EBUFF_STORE_PRODUCT_TYPE buff_store_product_type{};
    double ruby_payment = 0, transcendental_stone_payment = 0, town_coin_payment = 0;
    int price = 0;
    float activation_time_sec = 0;
    std::vector<float> activation_time_secs;
    std::vector<int> purchase_item_ids, prices;  ///< not used
    FIELDS(id, icon_name, textcode_name, textcode_explain, buff_store_product_type, ruby_payment,
           transcendental_stone_payment, town_coin_payment, price, activation_time_sec, activation_time_secs,
           purchase_item_ids, prices)
};

/// What the back street may have on its shelves, and on which coin's.
struct BackStreetStoreData {
    int target_item_id = 0;
    EITEM_TYPE target_iitem_type{};
    ERATING_TYPE target_item_rating{};
    int target_item_amount = 0;
    bool random_item = false;  ///< not used
    bool sellable_town_coin = false, sellable_arena_coin = false, sellable_occupation_coin = false,
         sellable_demonsoldier_coin = false;
    double price_ruby = 0;  ///< not used
    double price_town_coin = 0, price_arena_coin = 0, price_occupation_coin = 0, price_demonsoldier_coin = 0;
    FIELDS(target_item_id, target_iitem_type, target_item_rating, target_item_amount, random_item, sellable_town_coin,
           sellable_arena_coin, sellable_occupation_coin, sellable_demonsoldier_coin, price_ruby, price_town_coin,
           price_arena_coin, price_occupation_coin, price_demonsoldier_coin)
};

/// How far a product's price (potions) or a town's prices (trade) may move in a day.
struct StoreExchangeReferenceData {
    int target_id = 0;
    std::vector<float> decline_price_amount, increase_price_amount;
    FIELDS(target_id, decline_price_amount, increase_price_amount)
};

/// A reward that the flying box can hold.
struct FlyItemBoxRewardData {
    std::string textcode_name, textcode_explain, icon_name;
    EFLYBOXITEM_REWARD_CATEGORY fly_boxitem_reward_category_type{};
    EFLYBOXITEM_REWARD_TYPE fly_boxitem_reward_type{};
    bool is_ads_reward = false;  ///< not used
    int target_item_id = 0;
    float sub_percent = 0;  ///< weight within its category
    int reward_amount = 0;
    float reward_duration = 0;  ///< not used
    FIELDS(textcode_name, textcode_explain, icon_name, fly_boxitem_reward_category_type, fly_boxitem_reward_type,
           is_ads_reward, target_item_id, sub_percent, reward_amount, reward_duration)
};

/// When the flying box comes, in seconds from the start of the schedule.
struct FlyItemBoxRewardRunningTimeData {
    EFLYBOXITEM_REWARD_CATEGORY target_running_time_fly_boxitem_reward_category_type{};
    float running_time_sec = 0;
    FIELDS(target_running_time_fly_boxitem_reward_category_type, running_time_sec)
};

/// One level of a draw box as the odds screen compares them.
struct ProbabilityReferenceData {
    int rate = 0;
    double rate_reference_value = 0, rate_per_value = 0;
    FIELDS(rate, rate_reference_value, rate_per_value)
};
