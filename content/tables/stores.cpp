// What is sold: helpers for a while, packages, the back street's finds and what hangs on balloons.
#include "content.h"

namespace {

using enum EBUFF_STORE_PRODUCT_TYPE;
using enum EITEM_TYPE;
using enum ESTORE_TYPE;

struct Product {
    EBUFF_STORE_PRODUCT_TYPE type;
    const char* icon;
    Text name, explain;
    double ruby, stones, coins;
    float seconds;
};
// clang-format off
const Product products[] = {
    // These come in packages.
    {BSPT_AUTO_ATTACK, "boost-attack", {"쉬지 않는 검", "Restless Sword", "休まぬ剣"},
     {"기사가 스스로 공격한다.", "The knight attacks without a touch.", "騎士がひとりでに攻撃する。"}, 100, 3, 20,
     10800},
    {BSPT_AUTO_LEVEL_UP, "boost-level", {"부지런한 공책", "Diligent Notebook", "勤勉なノート"},
     {"골드가 모이면 스스로 레벨을 올린다.", "Buys levels when there is gold.",
      "ゴールドがたまると自動でレベルアップ。"},
     100, 3, 20, 10800},
    {BSPT_INCREASE_CRITICAL_AND_REDUCE_SKILL_COOLTIME, "boost-critical", {"밝은 눈", "Bright Eyes", "明るい目"},
     {"치명타와 필살기 확률이 오른다.", "More great hits and special attacks.", "会心と必殺技の確率が上がる。"}, 100, 3,
     20, 10800},
    {BSPT_BATTLE_SPEED_2X, "boost-time", {"빠른 모래시계", "Quick Hourglass", "速い砂時計"},
     {"전투가 두 배 빨라진다.", "Battles run at double speed.", "戦闘が二倍速になる。"}, 100, 3, 20, 10800},
    // Magic runaway.
    {BSPT_MAGIC_RUNAWAY_NONLIMIT, "runaway-long", {"마력 폭주", "Magic Runaway", "魔力の暴走"},
     {"넘치는 마력으로 싸운다.", "Fight with overflowing magic.", "あふれる魔力で戦う。"}, 200, 10, 50, 3600},
    {BSPT_MAGIC_RUNAWAY_LIMIT, "runaway-short", {"짧은 마력 폭주", "Short Runaway", "短い魔力の暴走"},
     {"잠깐, 하지만 크게.", "Brief, but great.", "短く、大きく。"}, 50, 3, 15, 600},
    {BSPT_REINFOCE_MAGIC_RUNAWAY, "runaway-stronger", {"마력 폭주 강화", "Stronger Runaway", "暴走の強化"},
     {"다음 폭주가 더 커진다.", "The next runaway is greater.", "次の暴走がより大きくなる。"}, 100, 5, 30, 0},
    // The automata: the story pays for one of each.
    {BSPT_INCREASE_ATTACK_SPEED_2X, "automata-sword", {"칼춤 태엽 인형", "Clockwork Dancer", "剣舞のぜんまい人形"},
     {"두 배 빠르게 공격한다.", "Attacks twice as fast.", "二倍速く攻撃する。"}, 100, 3, 20, 10800},
    {BSPT_INCREASE_DAMAGE_2X, "automata-hammer", {"망치 태엽 인형", "Clockwork Hammer", "槌のぜんまい人形"},
     {"공격력이 두 배가 된다.", "Doubles damage.", "攻撃力が二倍になる。"}, 100, 3, 20, 10800},
    {BSPT_INCREASE_EARN_GOLD_AMOUNT_2X, "automata-purse", {"동전 태엽 인형", "Clockwork Purse", "小銭のぜんまい人形"},
     {"골드를 두 배로 얻는다.", "Doubles the gold earned.", "獲得ゴールドが二倍になる。"}, 100, 3, 20, 10800},
};
// clang-format on

void addProducts(Content& c) {
    for (auto& product : products) {
        BuffStoreProductData& row = add(c.tables.serializableBuffStoreProductData);
        row.id = 750000 + int(product.type);
        row.buff_store_product_type = product.type;
        row.icon_name = product.icon;
        row.textcode_name = c.texts.name(product.icon, product.name);
        row.textcode_explain = c.texts.explain(product.icon, product.explain);
        row.ruby_payment = product.ruby;
        row.transcendental_stone_payment = product.stones;
        row.town_coin_payment = product.coins;
        row.activation_time_sec = product.seconds;
        row.activation_time_secs = {product.seconds, 8 * product.seconds};
    }
}

struct Package {
    ESTORE_TYPE type;
    const char* quest;
    float price;
    std::vector<std::pair<int, double>> items, daily;
    std::vector<std::pair<EBUFF_STORE_PRODUCT_TYPE, float>> buffs;
    double gold = 0;
};
// clang-format off
const Package packages[] = {
    {SDT_NEWITEM, "supply arrival", 0, {{310001, 100}, {340013, 5}, {340014, 3}}, {}, {}},
    {SDT_SPECIAL_STORE, "", 500, {{340013, 20}, {340014, 20}, {340005, 20}}, {}, {}},
    {SDT_TRADE_MANAGE, "town occupation", 300, {{340015, 10}, {310006, 1000}}, {}, {}},
    {SDT_BEGINNER_PACKAGE, "", 300, {{340013, 30}, {340014, 10}, {356200, 3}},
     {}, {{BSPT_BATTLE_SPEED_2X, 86400}, {BSPT_AUTO_LEVEL_UP, 86400}}},
    {SDT_MONTHLY_PACKAGE, "", 1000, {{310002, 300}},
     {{310001, 60}, {340013, 2}}, {{BSPT_INCREASE_EARN_GOLD_AMOUNT_2X, 86400}}},
    {SDT_EQUIPMENT_PACKAGE, "", 800, {{340013, 40}, {340012, 10}}, {}, {}},
    {SDT_CARAVAN_PACKAGE, "town occupation", 800, {{340015, 30}, {310006, 3000}}, {}, {}},
    {SDT_FAIRY_RESERACH_PACKAGE, "fairy equipment", 800, {{340017, 25}, {340101, 50}, {340102, 50}}, {}, {}},
    {SDT_REINFORCE_PARTY_PACKAGE, "party transcendence", 800, {{340018, 30}, {356102, 10}}, {}, {}},
    {SDT_MAGIC_STONE_PACKAGE, "Legendary Magic Stone", 800, {{340016, 20}, {340001, 100}}, {}, {}},
    {SDT_GOLD_PACKAGE, "", 200, {}, {}, {}, 20},
    {SDT_RUBY_PACKAGE, "", 0, {{310001, 50}}, {}, {}},
};
// clang-format on

void addPackages(Content& c) {
    int id = 760000;
    for (auto& package : packages) {
        StoreData& row = add(c.tables.serializableStoreData);
        row.id = id++;
        row.store_type = package.type;
        row.store_costume_set_type = ECOSTUME_SET_TYPE::CST_NONE;
        for (auto& [item, amount] : package.items) {
            row.target_item_ids.push_back(item);
            row.target_item_amounts.push_back(amount);
        }
        for (auto& [item, amount] : package.daily) {
            row.daily_gift_item_ids.push_back(item);
            row.daily_gift_item_amounts.push_back(amount);
        }
        for (auto& [type, seconds] : package.buffs) {
            row.target_buff_store_production_types.push_back(type);
            row.target_buff_store_production_durations.push_back(seconds);
        }
        row.reference_gold_multiply_amount = package.gold;
        row.price = package.price;
        row.is_free = package.price == 0;
        row.goods_type = EGOODS_TYPE::GT_RUBY;
        row.unlock_quest_keyword = package.quest;
    }
    for (int kind = 0; kind < 9; kind++)
        for (auto type : {SDT_COSTUME_SET, SDT_COSTUME_SET_BEST_EQUIPMENTS}) {
            StoreData& row = add(c.tables.serializableStoreData);
            row.id = id++;
            row.store_type = type;
            row.store_costume_set_type = ECOSTUME_SET_TYPE(kind);
            for (auto& costume : c.tables.serializableCostumeData.datas)
                if (costume.costume_set_type == row.store_costume_set_type) {
                    row.target_item_ids.push_back(costume.id);
                    row.target_item_amounts.push_back(1);
                }
            if (type == SDT_COSTUME_SET_BEST_EQUIPMENTS) {
                row.target_item_ids.push_back(358002);
                row.target_item_amounts.push_back(3);
            }
            row.price = type == SDT_COSTUME_SET ? 1200 : 2000;
            row.goods_type = EGOODS_TYPE::GT_RUBY;
            row.unlock_quest_keyword = "third party";
        }
}

struct Event {
    EEVENT_STORE_DATE_TYPE date;
    Text name, explain;
    std::vector<std::pair<int, double>> items;
    int times;
    double price;
    EGOODS_TYPE coin;
    bool random = false;
};
// clang-format off
const Event events[] = {
    {EEVENT_STORE_DATE_TYPE::ESDT_DAILY, {"오늘의 선물", "Today's Gift", "今日の贈り物"},
     {"하루에 한 번 받을 수 있습니다.", "Once a day.", "一日一回受け取れます。"},
     {{310001, 30}, {340013, 1}}, 1, 0, EGOODS_TYPE::GT_RUBY},
    {EEVENT_STORE_DATE_TYPE::ESDT_DAILY, {"복주머니", "Lucky Bag", "福袋"},
     {"무엇이 나올지 모릅니다.", "Who knows what's inside?", "何が出るか分かりません。"},
     {{340013, 1}, {340014, 1}, {340016, 1}, {340005, 1}}, 3, 30, EGOODS_TYPE::GT_COIN_TOWN, true},
    {EEVENT_STORE_DATE_TYPE::ESDT_WEEKLY, {"축제 꾸러미", "Festival Bundle", "祭りの包み"},
     {"일주일에 세 번 살 수 있습니다.", "Three times a week.", "一週間に三回買えます。"},
     {{340013, 10}, {340014, 10}}, 3, 300, EGOODS_TYPE::GT_RUBY},
    {EEVENT_STORE_DATE_TYPE::ESDT_WEEKLY, {"연금술사의 꾸러미", "Alchemist's Bundle", "錬金術師の包み"},
     {"기분이 좋을 때만 내놓습니다.", "Offered when the mood is good.", "機嫌の良い時だけ出します。"},
     {{340001, 50}, {340004, 50}}, 2, 200, EGOODS_TYPE::GT_COIN_DEMONSOLIDER},
    {EEVENT_STORE_DATE_TYPE::ESDT_MONTHLY, {"보름달 꾸러미", "Full Moon Bundle", "満月の包み"},
     {"한 달에 한 번 살 수 있습니다.", "Once a month.", "月に一回買えます。"},
     {{340013, 50}, {340005, 50}, {358003, 1}}, 1, 1500, EGOODS_TYPE::GT_RUBY},
};
// clang-format on

void addEvents(Content& c) {
    int id = 770000;
    for (auto& event : events) {
        EventStoreData& row = add(c.tables.serializableEventStoreData);
        row.id = id++;
        row.event_store_date_type = event.date;
        row.textcode_name = c.texts.name(event.name.kor, event.name);
        row.textcode_explain = c.texts.explain(event.explain.kor, event.explain);
        c.texts.name(event.explain.kor, event.explain);  // shown as it stands, like every own text
        row.is_free = event.price == 0;
        row.is_random_item = event.random;
        row.random_item_amount = event.random ? 3 : 0;
        for (auto& [item, amount] : event.items) {
            row.package_item_ids.push_back(item);
            row.package_item_amounts.push_back(amount);
        }
        row.purchas_max_count = event.times;
        row.price = event.price;
        row.goods_type = event.coin;
    }
}

void addBackStreet(Content& c) {
    struct Find {
        int item;
        EITEM_TYPE kind;
        int amount;
        double town, arena, occupation, demon;  ///< price on each coin's shelf, 0 where it is not sold
    };
    const Find finds[] = {
        {0, IT_EQUIPMENT, 1, 60, 60, 0, 80},        {0, IT_ACC, 1, 60, 60, 0, 80},
        {0, IT_FAIRY_EQUIPMENT, 1, 80, 0, 60, 0},   {0, IT_FAIRY_RESEARCH, 1, 100, 0, 80, 0},
        {0, IT_DEMONSOLDIER_CARD, 1, 0, 0, 0, 150}, {340005, IT_ETC, 5, 100, 80, 80, 100},
        {340012, IT_ETC, 2, 50, 50, 0, 0},          {340013, IT_ETC, 2, 60, 60, 60, 60},
        {340014, IT_ETC, 2, 80, 0, 60, 0},          {340015, IT_ETC, 2, 0, 0, 60, 0},
        {340016, IT_ETC, 1, 0, 80, 80, 0},          {340001, IT_ETC, 20, 60, 0, 60, 0},
        {340004, IT_ETC, 10, 0, 0, 0, 50},          {340010, IT_ETC, 1, 150, 150, 0, 150},
        {356200, IT_ETC, 1, 100, 80, 100, 0},       {340101, IT_ETC, 10, 50, 0, 40, 0},
        {340102, IT_ETC, 10, 50, 0, 40, 0},
    };
    for (auto& find : finds) {
        BackStreetStoreData& row = add(c.tables.serializableBackStreetStoreData);
        row.target_item_id = find.item;
        row.target_iitem_type = find.kind;
        row.target_item_rating = ERATING_TYPE::RT_B;
        row.target_item_amount = find.amount;
        row.random_item = find.item == 0;
        row.sellable_town_coin = (row.price_town_coin = find.town) > 0;
        row.sellable_arena_coin = (row.price_arena_coin = find.arena) > 0;
        row.sellable_occupation_coin = (row.price_occupation_coin = find.occupation) > 0;
        row.sellable_demonsoldier_coin = (row.price_demonsoldier_coin = find.demon) > 0;
    }
}

void addBalloons(Content& c) {
    using enum EFLYBOXITEM_REWARD_CATEGORY;
    using enum EFLYBOXITEM_REWARD_TYPE;
    struct Gift {
        EFLYBOXITEM_REWARD_CATEGORY category;
        EFLYBOXITEM_REWARD_TYPE type;
        const char* icon;
        Text name;
        int item, amount;
        float weight, seconds = 0;
    };
    const Gift gifts[] = {
        {FRC_STAGE_GOLD,
         FRT_STAGE_GOLD_00,
         "gold",
         {"골드 한 줌", "A Handful of Gold", "ゴールドひと握り"},
         310000,
         30,
         70},
        {FRC_STAGE_GOLD,
         FRT_STAGE_GOLD_01,
         "gold",
         {"골드 한 자루", "A Sack of Gold", "ゴールドひと袋"},
         310000,
         100,
         30},
        {FRC_RUBY, FRT_RUBY_00, "ruby", {"루비 3개", "3 Rubies", "ルビー3個"}, 310001, 3, 40},
        {FRC_RUBY, FRT_RUBY_01, "ruby", {"루비 5개", "5 Rubies", "ルビー5個"}, 310001, 5, 30},
        {FRC_RUBY, FRT_RUBY_02, "ruby", {"루비 10개", "10 Rubies", "ルビー10個"}, 310001, 10, 18},
        {FRC_RUBY, FRT_RUBY_03, "ruby", {"루비 20개", "20 Rubies", "ルビー20個"}, 310001, 20, 9},
        {FRC_RUBY, FRT_RUBY_04, "ruby", {"루비 50개", "50 Rubies", "ルビー50個"}, 310001, 50, 3},
        {FRC_BUFF, FRT_BUFF_00, "boost-gold", {"반짝이는 손", "Shiny Hands", "きらめく手"}, 0, 50, 30, 300},
        {FRC_BUFF, FRT_BUFF_01, "boost-gold", {"눈부신 손", "Dazzling Hands", "まばゆい手"}, 0, 100, 20, 300},
        {FRC_BUFF, FRT_BUFF_02, "boost-damage", {"요정의 바람", "Fairy Wind", "妖精の風"}, 0, 50, 30, 300},
        {FRC_BUFF, FRT_BUFF_03, "boost-speed", {"축제의 바람", "Revel Wind", "祭りの風"}, 0, 30, 20, 300},
        {FRC_TICKET, FRT_TICKET_00, "ticket-equipment", {"장비 소환권", "Equipment Draw", "装備召喚券"}, 340013, 1, 40},
        {FRC_TICKET,
         FRT_TICKET_02,
         "ticket-fairy",
         {"요정 장비 소환권", "Fairy Gear Draw", "妖精装備召喚券"},
         340014,
         1,
         25},
        {FRC_TICKET,
         FRT_TICKET_03,
         "ticket-labyrinth",
         {"미궁 입장권", "Labyrinth Ticket", "迷宮の入場券"},
         340003,
         1,
         20},
        {FRC_TICKET, FRT_TICKET_04, "dart", {"다트", "Dart", "ダーツ"}, 340007, 1, 15},
    };
    auto& table = c.tables.serializableFlyItemBoxRewardData;
    for (auto& gift : gifts) {
        auto& row = table.datas.emplace_back();
        const std::string key = "balloon_" + std::to_string(int(gift.type));
        row.textcode_name = c.texts.name(key, gift.name);
        row.textcode_explain = c.texts.explain(key, gift.name);
        row.icon_name = gift.icon;
        row.fly_boxitem_reward_category_type = gift.category;
        row.fly_boxitem_reward_type = gift.type;
        row.target_item_id = gift.item;
        row.sub_percent = gift.weight;
        row.reward_amount = gift.amount;
        row.reward_duration = gift.seconds;
    }
    const std::pair<EFLYBOXITEM_REWARD_CATEGORY, float> schedule[] = {
        {FRC_STAGE_GOLD, 90},  {FRC_RUBY, 240},   {FRC_STAGE_GOLD, 420}, {FRC_BUFF, 600},
        {FRC_STAGE_GOLD, 780}, {FRC_TICKET, 960}, {FRC_RUBY, 1200}};
    for (auto& [category, seconds] : schedule) table.referencedatas.push_back({category, seconds});
}

}  // namespace

void addStores(Content& c) {
    addProducts(c);
    addPackages(c);
    addEvents(c);
    addBackStreet(c);
    addBalloons(c);
}
