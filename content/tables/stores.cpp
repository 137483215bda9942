// What is sold: helpers for a while, packages, the back street's finds and what hangs on balloons.
#include "content.h"

namespace {

using namespace itemId;
using enum EBUFF_STORE_PRODUCT_TYPE;
using enum EITEM_TYPE;
using enum ESTORE_TYPE;

// One helper on sale. The numbers after the texts are three prices and a time: 100, 3, 20, 10800
// means 100 rubies, 3 stones, 20 coins and three hours.
struct Product {
    // The row id is built from this, so a type may appear only once in products.
    EBUFF_STORE_PRODUCT_TYPE type;
    // Also the key of both texts.
    const char* icon;
    Text name, explain;
    // The prices stand side by side, one for each currency. The long runaway has only a ruby price
    // and leaves the other two at 0.
    double ruby, stones, coins;
    // Zero for the stronger runaway, whose level does not run out.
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
    {BSPT_MAGIC_RUNAWAY_NONLIMIT, "runaway-long", {"마력폭주", "Magic Runaway", "魔力暴走"},
     {"전투와 피버가 빨라지고 드랍률과 오프라인 시간이 늘어난다.", "Faster battles and fever, more drops and offline time.",
      "戦闘とフィーバーが加速。獲得率とオフライン時間も増加。"}, 100, 0, 0, 10800},
    {BSPT_MAGIC_RUNAWAY_LIMIT, "runaway-short", {"짧은 마력폭주", "Short Runaway", "短い魔力暴走"},
     {"잠깐, 하지만 크게.", "Brief, but great.", "短く、大きく。"}, 50, 3, 15, 600},
    {BSPT_REINFOCE_MAGIC_RUNAWAY, "runaway-stronger", {"마력폭주 강화", "Stronger Runaway", "暴走の強化"},
     {"올린 레벨은 사라지지 않고 모든 폭주에 적용된다.", "A level lasts for good, and counts in every runaway.",
      "上げたレベルは消えず、すべての暴走に効く。"}, 300, 15, 120, 0},
    // The automata: the story pays for one of each.
    {BSPT_INCREASE_ATTACK_SPEED_2X, "automata-sword", {"칼춤 태엽 인형", "Clockwork Dancer", "剣舞のぜんまい人形"},
     {"두 배 빠르게 공격한다.", "Attacks twice as fast.", "二倍速く攻撃する。"}, 100, 3, 20, 10800},
    {BSPT_INCREASE_DAMAGE_2X, "automata-hammer", {"망치 태엽 인형", "Clockwork Hammer", "槌のぜんまい人形"},
     {"공격력이 두 배가 된다.", "Doubles damage.", "攻撃力が二倍になる。"}, 100, 3, 20, 10800},
    {BSPT_INCREASE_EARN_GOLD_AMOUNT_2X, "automata-purse", {"동전 태엽 인형", "Clockwork Purse", "小銭のぜんまい人形"},
     {"골드를 두 배로 얻는다.", "Doubles the gold earned.", "獲得ゴールドが二倍になる。"}, 100, 3, 20, 10800},
};
// clang-format on

/// The runaway's card has four options and takes each from a row of its own.
void addRunawayOptions(Content& c, BuffStoreProductData first) {
    // The last two are free, so they are only a taste.
    const std::pair<double, float> options[] = {{300, 43200}, {0, 3}, {0, 5}};
    // These ids sit 100 above the base that addProducts uses, so they stay apart from its rows as
    // long as the enum values remain below 100. The three options take 750100 to 750102.
    int id = 750100;
    for (auto [ruby, seconds] : options) {
        // The whole product is copied first and then partly overwritten, so type, icon, texts and
        // the other two prices stay those of the long runaway. The parameter is taken by value on
        // purpose of safety here: adding a row may move the storage the caller's row lives in, and
        // a reference to it would then dangle.
        BuffStoreProductData& row = add(c.tables.serializableBuffStoreProductData) = first;
        // The copied id has to be replaced, or the options would share the id of the row they came
        // from.
        row.id = id++;
        row.ruby_payment = ruby;
        row.activation_time_sec = seconds;
        // Replaces the two durations copied from the product with a single one, so an option
        // offers just its own time: twelve hours for 300 rubies, or 3 or 5 seconds for nothing.
        row.activation_time_secs = {seconds};
    }
}

// Writes one row for each product, and three more right after the long runaway. Its own row is the
// first of the card's four options.
void addProducts(Content& c) {
    for (auto& product : products) {
        BuffStoreProductData& row = add(c.tables.serializableBuffStoreProductData);
        // The id follows the type and not the position, so products may be reordered freely.
        // Renumbering the enum would change the ids.
        row.id = 750000 + int(product.type);
        row.buff_store_product_type = product.type;
        row.icon_name = product.icon;
        row.textcode_name = c.texts.name(product.icon, product.name);
        row.textcode_explain = c.texts.explain(product.icon, product.explain);
        row.ruby_payment = product.ruby;
        row.transcendental_stone_payment = product.stones;
        row.town_coin_payment = product.coins;
        row.activation_time_sec = product.seconds;
        // The second choice lasts four times as long: 10800 gives 10800 and 43200 seconds, 600
        // gives 600 and 2400. The stronger runaway gets two zeros.
        row.activation_time_secs = {product.seconds, 4 * product.seconds};
        // This must stay the last step. The options copy what has been filled in so far, and row
        // may no longer be valid once more rows have been added.
        if (product.type == BSPT_MAGIC_RUNAWAY_NONLIMIT) addRunawayOptions(c, row);
    }
}

using Amounts = std::vector<std::pair<int, double>>;

// Splits pairs into two parallel lists, as the tables want them: ruby 30 and equipmentDraw 1
// become the ids ruby, equipmentDraw and the counts 30, 1. It appends without clearing, so the
// lists should start out empty. Without pairs they stay as they are.
void split(const Amounts& amounts, std::vector<int>& ids, std::vector<double>& counts) {
    for (auto& [id, count] : amounts) {
        ids.push_back(id);
        counts.push_back(count);
    }
}

/// Packages cost nothing, so only kinds that are had once are stocked, and one that comes once a day.
struct Package {
    // Several packages may share a type. SDT_TRADE_MANAGE is the one value addPackages treats
    // differently, as it is not marked free.
    ESTORE_TYPE type;
    // Copied unchanged into unlock_quest_keyword. Two packages may name the same quest, as the
    // first two do.
    const char* quest;
    // From 0 on it is cast to ECOSTUME_SET_TYPE. With -1 the package brings its own icon and texts
    // from the fields below, which the costume packages leave empty.
    int costumeSet = -1;    ///< which gives it its name and icon
    const char* icon = "";  ///< of its tab; an item package's large picture is "ui/package-" and this
    // Read only when costumeSet is negative.
    Text name{}, explain{};
    // Both lists hold pairs of item id and count. Only the allowance fills hourly, with five town
    // coins, and it ends up in the daily gift fields of the row.
    Amounts items{}, hourly{};
    // Each helper with its running time in seconds: 1800 is half an hour, whatever the same
    // helper's time is in products.
    std::vector<std::pair<EBUFF_STORE_PRODUCT_TYPE, float>> buffs{};
    // Passed on as reference_gold_multiply_amount. It is 2 for the beginner's bundle, 10 for the
    // royal supplies and 0 for the others.
    double gold = 0;
};
// A row's index is its tab. The store first opens on tab 1, and the story hands over tab 10.
// clang-format off
const Package packages[] = {
    {SDT_MONTHLY_PACKAGE, "discovery of town", -1, "time", {"촌장의 용돈", "Mayor's Allowance", "町長のお小遣い"},
     {"자정까지 한 시간마다 마을 코인을 받습니다. 내일 또 오세요.", "Coins every hour until midnight. Yours each day.",
      "0時まで毎時間、コインが届きます。また明日どうぞ。"},
     {{equipmentDraw, 1}}, {{townCoin, 5}}, {{BSPT_INCREASE_EARN_GOLD_AMOUNT_2X, 1800}}},
    {SDT_BEGINNER_PACKAGE, "discovery of town", -1, "gift", {"새내기 꾸러미", "Beginner's Bundle", "新人応援パック"},
     {"길을 떠나는 기사에게 한 번만 드립니다.", "For a knight setting out. Once only.", "旅立つ騎士へ、一度だけ。"},
     {{equipmentDraw, 10}, {fairyGearDraw, 5}, {rapidBattleScroll, 2}}, {},
     {{BSPT_BATTLE_SPEED_2X, 1800}, {BSPT_INCREASE_CRITICAL_AND_REDUCE_SKILL_COOLTIME, 10800}}, 2},
    {SDT_COSTUME_SET, "visit to the blacksmith", 0},
    {SDT_COSTUME_SET, "library", 1},
    {SDT_COSTUME_SET, "change formation", 2},
    {SDT_COSTUME_SET, "Legendary Magic Stone", 3},
    {SDT_COSTUME_SET, "fairy transcendence", 4},
    {SDT_COSTUME_SET_BEST_EQUIPMENTS, "burning continent", 5},
    {SDT_COSTUME_SET_BEST_EQUIPMENTS, "Memories of the Lion King", 6},
    {SDT_COSTUME_SET_BEST_EQUIPMENTS, "King of Thorns", 7},
    {SDT_SPECIAL_STORE, "supply arrival", -1, "caravan", {"왕국의 보급품", "Royal Supplies", "王国の補給品"},
     {"먼 길을 돌아 드디어 도착했습니다.", "It took the long way round, but here it is.", "遠回りの末、ようやく届きました。"},
     {{ruby, 500}, {equipmentDraw, 20}, {fairyGearDraw, 10}, {transcendentalStone, 20}}, {}, {{BSPT_MAGIC_RUNAWAY_NONLIMIT, 10800}}, 10},
    {SDT_COSTUME_SET_BEST_EQUIPMENTS, "memory of the wind", 8},
    {SDT_TRADE_MANAGE, "town occupation", -1, "place-trade", {"무역관리 이용권", "Trade Pass", "交易管理券"},
     {"장사는 맡기고 싸움에 전념하세요.", "Leave the haggling to somebody else.", "商いは任せて、戦いに専念を。"}},
};
// clang-format on

void nameAfterSet(Content& c, StoreData& row) {
    // Looks the set up by type, so the costume tables must be filled before the stores are.
    // Without a match the row keeps empty texts and nothing reports it. The search runs to the
    // end, so the last match would win.
    for (auto& set : c.tables.serializableCostumeSetEffectData.datas) {
        if (set.costume_set_type != row.store_costume_set_type) continue;
        row.textcode_name = set.textcode_name;
        row.textcode_explain = set.textcode_explain;
    }
    // The set has no icon of its own in use here, so the picture of its coat stands for the whole
    // package. Again a missing coat leaves the icon as it was.
    for (auto& costume : c.tables.serializableCostumeData.datas)
        if (costume.costume_set_type == row.store_costume_set_type &&
            costume.costume_item_type == ECOSTUME_ITEM_TYPE::CT_COAT)
            row.icon_name = costume.icon_name;
}

// Writes the packages in array order, which fixes both tab and id: the beginner's bundle is tab 1
// with id 760001, the royal supplies are tab 10 with id 760010. Add new packages at the end, or
// the later ones shift.
void addPackages(Content& c) {
    int id = 760000;
    for (auto& package : packages) {
        StoreData& row = add(c.tables.serializableStoreData);
        row.id = id++;
        row.store_type = package.type;
        if (package.costumeSet >= 0) {
            // Has to be set before nameAfterSet, which searches by this field.
            row.store_costume_set_type = ECOSTUME_SET_TYPE(package.costumeSet);
            nameAfterSet(c, row);
        } else {
            // Built from the id, which must therefore be set by now: the allowance gets
            // package_760000. Moving a package also changes its text key.
            const std::string key = "package_" + std::to_string(row.id);
            // Having no set takes a value of its own, since 0 is already a real set, that of the
            // first costume package.
            row.store_costume_set_type = ECOSTUME_SET_TYPE::CST_NONE;
            row.textcode_name = c.texts.name(key, package.name);
            row.textcode_explain = c.texts.explain(key, package.explain);
            row.icon_name = package.icon;
        }
        // Costume packages list no items, so both of their lists remain empty.
        split(package.items, row.target_item_ids, row.target_item_amounts);
        split(package.hourly, row.daily_gift_item_ids, row.daily_gift_item_amounts);
        // The same parallel layout as split makes, written out because split takes only int ids
        // and double counts. Entry n of one list belongs to entry n of the other.
        for (auto& [type, seconds] : package.buffs) {
            row.target_buff_store_production_types.push_back(type);
            row.target_buff_store_production_durations.push_back(seconds);
        }
        row.reference_gold_multiply_amount = package.gold;
        // Only the trade pass is not free. The currency below is set for every package, free ones
        // included.
        row.is_free = package.type != SDT_TRADE_MANAGE;
        row.goods_type = EGOODS_TYPE::GT_RUBY;
        row.unlock_quest_keyword = package.quest;
    }
}

using enum EEVENT_STORE_DATE_TYPE;

/// What has a price can also be had once for nothing, from the first minute on.
struct Event {
    // The period that times is counted in: ESDT_WEEKLY with 3 means three times a week.
    EEVENT_STORE_DATE_TYPE date;
    // The Korean wording serves as the text key, so each name and sentence should be unique among
    // the events.
    Text name, explain;
    // For a random event the count of the first entry speaks for them all, so give its entries
    // equal counts, as the lucky bag does with 3, 3 and 3.
    Amounts items;
    int times;
    // Zero makes the event free, and then coin has no bearing on a price.
    double price = 0;
    EGOODS_TYPE coin = EGOODS_TYPE::GT_RUBY;
    bool random = false;
};
// clang-format off
const Event events[] = {
    {ESDT_DAILY, {"오늘의 선물", "Today's Gift", "今日の贈り物"},
     {"하루에 한 번 받을 수 있습니다.", "Once a day.", "一日一回受け取れます。"},
     {{ruby, 30}, {equipmentDraw, 1}}, 1},
    {ESDT_DAILY, {"복주머니", "Lucky Bag", "福袋"},
     {"무엇이 나올지 모릅니다.", "Who knows what's inside?", "何が出るかはお楽しみ。"},
     {{equipmentDraw, 3}, {fairyGearDraw, 3}, {transcendentalStone, 3}}, 3, 60, EGOODS_TYPE::GT_COIN_TOWN, true},
    {ESDT_DAILY, {"장터 나들이", "A Day at the Fair", "縁日めぐり"},
     {"행운상점의 세 가지 놀이를 한 번씩.", "One go at each game of the lucky store.", "幸運の店の三つの遊びを一回ずつ。"},
     {{dart, 1}, {slotMachineTicket, 1}, {rouletteTicket, 1}}, 2, 80},
    {ESDT_WEEKLY, {"아레나의 초대", "From the Arena", "闘技場の招待"},
     {"공사가 늦어 미안하다며 코인을 보냈습니다. 뒷골목에서 쓰세요.",
      "An apology for the building works. Spend it in the back street.", "工事が遅れたお詫びです。裏通りで使えます。"},
     {{arenaCoin, 200}}, 1},
    {ESDT_WEEKLY, {"축제 꾸러미", "Festival Bundle", "お祭りパック"},
     {"일주일에 세 번 살 수 있습니다.", "Three times a week.", "一週間に三回買えます。"},
     {{equipmentDraw, 5}, {fairyGearDraw, 5}}, 3, 150},
    {ESDT_WEEKLY, {"연금술사의 꾸러미", "Alchemist's Bundle", "錬金術師パック"},
     {"기분이 좋을 때만 내놓습니다.", "Offered when the mood is good.", "機嫌の良い時だけ出します。"},
     {{magicStonePiece, 50}, {cardPiece, 50}}, 2, 200, EGOODS_TYPE::GT_COIN_DEMONSOLIDER},
    {ESDT_WEEKLY, {"신의 주머니", "A God's Pouches", "神の袋"},
     {"얼마나 들었는지는 열어 봐야 압니다.", "Open them to see how much they hold.", "どれだけ入っているかは開けてのお楽しみ。"},
     {{godsBag, 1}, {godsBag + 1, 1}, {godsBag + 2, 1}}, 2, 200, EGOODS_TYPE::GT_COIN_TOWN},
    {ESDT_MONTHLY, {"초승달 선물", "New Moon Gift", "三日月の贈り物"},
     {"한 달에 한 번 받을 수 있습니다.", "Yours every month.", "月に一回受け取れます。"},
     {{ruby, 100}, {arenaCoin, 300}}, 1},
    {ESDT_MONTHLY, {"보름달 꾸러미", "Full Moon Bundle", "満月パック"},
     {"한 달에 세 번 살 수 있습니다.", "Three times a month.", "月に三回買えます。"},
     {{equipmentDraw, 10}, {transcendentalStone, 15}, {magicStoneDraw, 3}, {substitute, 1}}, 3, 500},
    {ESDT_MONTHLY, {"미궁 탐험 꾸러미", "Explorer's Bundle", "迷宮探検パック"},
     {"문이 닫힌 뒤에도 한 번 더.", "For one more try after the gates have closed.", "門が閉じた後も、もう一度。"},
     {{labyrinthTicket, 5}, {raidTicket, 3}, {rapidBattleScroll, 2}}, 2, 400},
    {ESDT_WEEKLY, {"요정의 자투리", "Fairy Scraps", "妖精の端材"},
     {"조각 30개를 모으면 대장간에서 장비로 합성할 수 있습니다.", "The forge makes gear of thirty pieces.", "かけら30個は鍛冶場で装備になります。"},
     {{345010, 15}, {345011, 15}, {345012, 15}, {345013, 15}}, 1},
    {ESDT_MONTHLY, {"마차 공방의 자투리", "Wheelwright's Scraps", "馬車工房の端材"},
     {"대장간에서 합성하세요.", "Combine them at the forge.", "鍛冶場で合成しましょう。"},
     {{345014, 30}, {345015, 30}, {345016, 30}, {345017, 30}}, 1},
};
// clang-format on

void addEvents(Content& c) {
    // Ids follow the position. The two scrap bundles stand at the end, away from others of their
    // period, and so take 770010 and 770011 without shifting anything before them. New events
    // belong behind them.
    int id = 770000;
    for (auto& event : events) {
        EventStoreData& row = add(c.tables.serializableEventStoreData);
        row.id = id++;
        row.event_store_date_type = event.date;
        // Changing the Korean name changes the key as well, not just what is shown.
        row.textcode_name = c.texts.name(event.name.kor, event.name);
        // The sentence is registered twice under the same key, here among the explanations and in
        // the next call among the names. The row keeps the code from this call.
        row.textcode_explain = c.texts.explain(event.explain.kor, event.explain);
        c.texts.name(event.explain.kor, event.explain);  // shown as it stands, like every own text
        // Comparing a double with 0 is exact here, because prices are written as constants and
        // never calculated.
        row.is_free = event.price == 0;
        row.is_random_item = event.random;
        // The condition also guards front(), which must not be called on an empty list. A random
        // event therefore needs at least one item. The lucky bag gets 3, the others 0.
        row.random_item_amount = event.random ? event.items.front().second : 0;
        // A random event lists its items here too, in the same way as a fixed bundle.
        split(event.items, row.package_item_ids, row.package_item_amounts);
        row.purchas_max_count = event.times;
        row.price = event.price;
        row.goods_type = event.coin;
    }
}

// Puts each find on the shelves of up to four coins. One row holds all four prices, so an item
// sold for several coins is still a single row.
void addBackStreet(Content& c) {
    struct Find {
        // Zero names no particular item: the row is then marked random and kind tells what sort it
        // is.
        int item;
        // Finds with an item of their own are IT_ETC. The more specific kinds go with item 0.
        EITEM_TYPE kind;
        int amount;
        double town, arena, occupation, demon;     ///< price on each coin's shelf, 0 where it is not sold
        ERATING_TYPE rating = ERATING_TYPE::RT_B;  ///< of a card
    };
    // Offsets such as whetstone + 2 rely on the grades having consecutive ids. Demon coins buy
    // every whetstone grade, at 60, 120, 200, 400 and 800, while each other coin offers only some
    // of them.
    const Find finds[] = {
        {0, IT_EQUIPMENT, 1, 60, 60, 0, 80},
        {0, IT_ACC, 1, 60, 60, 0, 80},
        {0, IT_FAIRY_EQUIPMENT, 1, 80, 0, 60, 0},
        {0, IT_FAIRY_RESEARCH, 1, 100, 0, 80, 0},
        {0, IT_DEMONSOLDIER_CARD, 1, 0, 0, 0, 150},
        {transcendentalStone, IT_ETC, 5, 100, 80, 80, 100},
        {furnaceFuel, IT_ETC, 2, 50, 50, 0, 0},
        {equipmentDraw, IT_ETC, 2, 60, 60, 60, 60},
        {fairyGearDraw, IT_ETC, 2, 80, 0, 60, 0},
        {caravanPartDraw, IT_ETC, 2, 0, 0, 60, 0},
        {magicStoneDraw, IT_ETC, 1, 0, 80, 80, 0},
        {magicStonePiece, IT_ETC, 20, 60, 0, 60, 0},
        {cardPiece, IT_ETC, 10, 0, 0, 0, 50},
        {magicCube, IT_ETC, 1, 150, 150, 0, 150},
        {substitute, IT_ETC, 3, 0, 80, 0, 100},
        {rapidBattleScroll, IT_ETC, 1, 100, 80, 100, 0},
        {fairyFeather, IT_ETC, 10, 50, 0, 40, 0},
        {primrosePetal, IT_ETC, 10, 50, 0, 40, 0},
        {0, IT_DEMONSOLDIER_CARD, 1, 0, 0, 0, 400, ERATING_TYPE::RT_A},
        // Whetstones.
        {whetstone, IT_ETC, 6, 60, 0, 0, 60},
        {whetstone + 1, IT_ETC, 6, 0, 0, 80, 120},
        {whetstone + 2, IT_ETC, 6, 0, 120, 0, 200},
        {whetstone + 3, IT_ETC, 6, 0, 0, 200, 400},
        {whetstone + 4, IT_ETC, 6, 0, 300, 0, 800},
        // Bags, and the ancient scrolls for equipment and for accessories.
        {foodBag, IT_ETC, 1, 0, 0, 30, 0},
        {rubyBag, IT_ETC, 1, 0, 120, 0, 200},
        {townCoinBag, IT_ETC, 1, 0, 40, 40, 0},
        {memoryBag, IT_ETC, 1, 150, 0, 120, 0},
        {ancientGearScroll, IT_ETC, 1, 80, 0, 0, 0},
        {ancientAccessoryScroll, IT_ETC, 1, 80, 0, 0, 0},
        {ancientGearScroll + 1, IT_ETC, 1, 0, 100, 0, 0},
        {ancientAccessoryScroll + 1, IT_ETC, 1, 0, 100, 0, 0},
        {ancientGearScroll + 2, IT_ETC, 1, 0, 0, 150, 0},
        {ancientAccessoryScroll + 2, IT_ETC, 1, 0, 0, 150, 0},
        {ancientGearScroll + 3, IT_ETC, 1, 0, 0, 0, 500},
        {ancientAccessoryScroll + 3, IT_ETC, 1, 0, 0, 0, 500},
        {ancientGearScroll + 4, IT_ETC, 1, 0, 700, 0, 0},
        {ancientAccessoryScroll + 4, IT_ETC, 1, 0, 700, 0, 0},
        {ancientGearScroll + 5, IT_ETC, 1, 0, 0, 0, 4000},
        {ancientAccessoryScroll + 5, IT_ETC, 1, 0, 0, 0, 4000},
    };
    for (auto& find : finds) {
        BackStreetStoreData& row = add(c.tables.serializableBackStreetStoreData);
        row.target_item_id = find.item;
        row.target_iitem_type = find.kind;
        row.target_item_rating = find.rating;
        row.target_item_amount = find.amount;
        // Derived from the id instead of being stored, so a find cannot name an item and be random
        // at once.
        row.random_item = find.item == 0;
        // Stores the price and then tests it. The inner brackets are needed: without them the
        // price would receive the result of the comparison, 1 instead of 60. The second whetstone
        // has 0 for town coins and is not sold there, but is for 80 occupation coins.
        row.sellable_town_coin = (row.price_town_coin = find.town) > 0;
        row.sellable_arena_coin = (row.price_arena_coin = find.arena) > 0;
        row.sellable_occupation_coin = (row.price_occupation_coin = find.occupation) > 0;
        row.sellable_demonsoldier_coin = (row.price_demonsoldier_coin = find.demon) > 0;
    }
}

// Fills two lists of one table: what a balloon may hold, and which category comes at which time.
void addBalloons(Content& c) {
    using enum EFLYBOXITEM_REWARD_CATEGORY;
    using enum EFLYBOXITEM_REWARD_TYPE;
    struct Gift {
        EFLYBOXITEM_REWARD_CATEGORY category;
        // Its number goes into the text key, so no two gifts may share a type.
        EFLYBOXITEM_REWARD_TYPE type;
        const char* icon;
        Text name;
        // Boosts hand over no item and have 0 here. For them amount is the strength, which lasts
        // for the seconds given at the end.
        int item, amount;
        // The weights add up to 100 within each category: 70 and 30 for gold, 40, 30, 18, 9 and 3
        // for rubies. Whoever raises one should lower another of the same category to keep the
        // sum.
        float weight, seconds = 0;
    };
    // clang-format off
    const Gift gifts[] = {
        {FRC_STAGE_GOLD, FRT_STAGE_GOLD_00, "gold", {"골드 한 줌", "A Handful of Gold", "ゴールドひと握り"}, gold, 30, 70},
        {FRC_STAGE_GOLD, FRT_STAGE_GOLD_01, "gold", {"골드 한 자루", "A Sack of Gold", "ゴールドひと袋"}, gold, 100, 30},
        {FRC_RUBY, FRT_RUBY_00, "ruby", {"루비 3개", "3 Rubies", "ルビー3個"}, ruby, 3, 40},
        {FRC_RUBY, FRT_RUBY_01, "ruby", {"루비 5개", "5 Rubies", "ルビー5個"}, ruby, 5, 30},
        {FRC_RUBY, FRT_RUBY_02, "ruby", {"루비 10개", "10 Rubies", "ルビー10個"}, ruby, 10, 18},
        {FRC_RUBY, FRT_RUBY_03, "ruby", {"루비 20개", "20 Rubies", "ルビー20個"}, ruby, 20, 9},
        {FRC_RUBY, FRT_RUBY_04, "ruby", {"루비 50개", "50 Rubies", "ルビー50個"}, ruby, 50, 3},
        {FRC_BUFF, FRT_BUFF_00, "boost-gold", {"반짝이는 손", "Shiny Hands", "きらめく手"}, 0, 50, 30, 300},
        {FRC_BUFF, FRT_BUFF_01, "boost-gold", {"눈부신 손", "Dazzling Hands", "まばゆい手"}, 0, 100, 20, 300},
        {FRC_BUFF, FRT_BUFF_02, "boost-damage", {"요정의 바람", "Fairy Wind", "妖精の風"}, 0, 50, 30, 300},
        {FRC_BUFF, FRT_BUFF_03, "boost-speed", {"축제의 바람", "Revel Wind", "祭りの風"}, 0, 30, 20, 300},
        {FRC_TICKET, FRT_TICKET_00, "ticket-equipment", {"장비 소환권", "Equipment Draw", "装備ガチャ券"}, equipmentDraw, 1, 40},
        {FRC_TICKET, FRT_TICKET_02, "ticket-fairy", {"요정 장비 소환권", "Fairy Gear Draw", "妖精装備ガチャ券"}, fairyGearDraw, 1, 25},
        {FRC_TICKET, FRT_TICKET_03, "ticket-labyrinth", {"미궁 입장 티켓", "Labyrinth Ticket", "迷宮の入場券"}, labyrinthTicket, 1, 20},
        {FRC_TICKET, FRT_TICKET_04, "dart", {"다트", "Dart", "ダーツ"}, dart, 1, 15},
    };
    // clang-format on
    auto& table = c.tables.serializableFlyItemBoxRewardData;
    for (auto& gift : gifts) {
        auto& row = table.datas.emplace_back();
        // The icon would not do as a key here, since several gifts share one: gold appears twice
        // and ruby five times.
        const std::string key = "balloon_" + std::to_string(int(gift.type));
        row.textcode_name = c.texts.name(key, gift.name);
        // Gifts have no explanation of their own, so the name is registered as one too.
        row.textcode_explain = c.texts.explain(key, gift.name);
        row.icon_name = gift.icon;
        row.fly_boxitem_reward_category_type = gift.category;
        row.fly_boxitem_reward_type = gift.type;
        row.target_item_id = gift.item;
        row.sub_percent = gift.weight;
        row.reward_amount = gift.amount;
        row.reward_duration = gift.seconds;
    }
    // Times rise from 90 seconds to 1200, that is twenty minutes. Gold comes three times, rubies
    // twice, a boost and a ticket once each. Keep them ascending when adding an entry.
    const std::pair<EFLYBOXITEM_REWARD_CATEGORY, float> schedule[] = {
        {FRC_STAGE_GOLD, 90},  {FRC_RUBY, 240},   {FRC_STAGE_GOLD, 420}, {FRC_BUFF, 600},
        {FRC_STAGE_GOLD, 780}, {FRC_TICKET, 960}, {FRC_RUBY, 1200}};
    for (auto& [category, seconds] : schedule) table.referencedatas.push_back({category, seconds});
}

}  // namespace

// The only function here that can be called from outside. Each step writes a table of its own, so
// their order is free, but the costume tables must be complete beforehand because addPackages
// reads names and icons from them.
void addStores(Content& c) {
    addProducts(c);
    addPackages(c);
    addEvents(c);
    addBackStreet(c);
    addBalloons(c);
}
