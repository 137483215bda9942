// Scrolls, stones, potions and bags: things that are used up.
#include "content.h"

namespace {

using namespace itemId;
using enum EITEM_TYPE;

/// Five ratings of the same thing; each word goes before the name.
const Text grades[] = {{"구겨진", "Crumpled", "しわくちゃの"},
                       {"반듯한", "Neat", "きれいな"},
                       {"봉인된", "Sealed", "封じられた"},
                       {"금박", "Gilded", "金箔の"},
                       {"왕의", "Royal", "王の"}};

// The word and the name are joined with a space in Korean and English but without one in Japanese,
// so grade 1 of a whetstone reads "Neat Whetstone" and "きれいな強化石". The grade indexes the array
// unchecked and has to stay within 0 to 4.
Text graded(int grade, const Text& name) {
    return {grades[grade].kor + " " + name.kor, grades[grade].eng + " " + name.eng, grades[grade].jpn + name.jpn};
}

// A potion carries no id, rating or level of its own: addPotions derives all three from its place
// in the array. A new one belongs at the end, since one put in between would shift the ids of
// those after it.
struct Potion {
    const char* icon;
    Text name, explain;
    int price;
};
// clang-format off
const Potion potions[] = {
    {"potion-red", {"딸기 용기약", "Strawberry Courage", "いちごの勇気薬"},
     {"마시면 노래가 나온다.", "One sip and you sing.", "飲むと歌いたくなる。"}, 12},
    {"potion-blue", {"달빛 탄산수", "Moonlight Fizz", "月光ソーダ"},
     {"밤에만 거품이 난다.", "It only fizzes at night.", "夜だけ泡立つ。"}, 18},
    {"potion-green", {"이끼 시럽", "Moss Syrup", "苔シロップ"},
     {"건강한 맛이다.", "Tastes healthy.", "体に良い味がする。"}, 25},
    {"potion-amber", {"노을 꿀차", "Sunset Honey Tea", "夕焼けはちみつ茶"},
     {"식지 않는다.", "It never gets cold.", "冷めない。"}, 34},
    {"potion-pink", {"솜사탕 구름약", "Candyfloss Cloud", "綿あめ雲薬"},
     {"발이 조금 뜬다.", "Your feet lift a little.", "足が少し浮く。"}, 46},
    {"potion-black", {"그림자 먹물", "Shadow Ink", "影の墨"},
     {"편지를 쓸 수도 있다.", "You can also write with it.", "手紙も書ける。"}, 60},
    {"potion-white", {"첫눈 한 병", "First Snow, Bottled", "初雪ひと瓶"},
     {"흔들면 눈이 내린다.", "Shake it and it snows.", "振ると雪が降る。"}, 78},
    {"potion-gold", {"황금시간 원액", "Essence of Golden Hour", "黄金の刻の原液"},
     {"한 방울에 하루가 길어진다.", "One drop makes the day longer.", "一滴で一日が長くなる。"}, 100},
};
// clang-format on

void addPotions(Content& c) {
    // The percentages belong to the whole table, while datas gets one row per potion. The main
    // ones add up to 100 (30 + 35 + 35), and so does each sub list (50 + 35 + 15). The sub lists
    // have three entries, as many as the steps given to each potion below, so their lengths should
    // change together.
    auto& prices = c.tables.serializablePotionStoreReferenceData;
    prices.main_maintain_percent = 30;
    prices.main_decline_percent = 35;
    prices.main_increase_percent = 35;
    prices.sub_decline_percent = {50, 35, 15};
    prices.sub_increase_percent = {50, 35, 15};
    for (int i = 0; i < int(std::size(potions)); i++) {
        const Potion& potion = potions[i];
        // Two potions in a row share a rating: places 0 and 1 get 1, places 6 and 7 get 4. The cap
        // would first matter for a ninth potion, where 8 / 2 + 1 is 5.
        auto& row = addItem(c, c.tables.serializablePotionItemData, 350000 + i, IT_ETC,
                            ERATING_TYPE(std::min(i / 2 + 1, 4)), potion.icon, potion.name, potion.explain);
        row.etc_item_type = EETC_ITEM_TYPE::ET_POTION;
        row.price = float(potion.price);
        row.level = i + 1;
        // The one price of the array fills both fields, so the two cannot drift apart.
        row.exchange_coin_amount = potion.price;
        // It falls by 8 per potion, from 80 for the first to 24 for the eighth. An eleventh potion
        // would get 0 and a twelfth a negative number.
        row.expose_probabilty_amount = float(80 - 8 * i);
        // The id is read back from the item row, which ties the price steps to the same potion.
        // The declines are negative and grow in size, as the increases do.
        prices.datas.push_back({row.id, {-0.1f, -0.2f, -0.35f}, {0.1f, 0.25f, 0.5f}});
    }
}

// A bag holds a fixed amount of a single item. Its id is written out, so unlike the potions the
// bags can change places without changing ids.
struct Bag {
    int id;
    const char *icon, *quest;
    Text name, explain;
    int item, amount;
};
// clang-format off
const Bag bags[] = {
    {foodBag, "bag-food", "town occupation", {"식량 보따리", "Bag of Food", "食料の包み"},
     {"카라반 식량이 들어 있다.", "Food for the caravan.", "隊商の食料が入っている。"}, caravanFood, 50},
    {rubyBag, "bag-ruby", "", {"루비 주머니", "Pouch of Rubies", "ルビーの小袋"},
     {"짤랑거린다.", "It jingles.", "ちゃりんと鳴る。"}, ruby, 50},
    {townCoinBag, "bag-coin", "discovery of town", {"마을 코인 주머니", "Pouch of Town Coins", "町コインの小袋"},
     {"촌장의 도장이 찍혀 있다.", "It bears the mayor's stamp.", "町長の印がある。"}, townCoin, 30},
    {memoryBag, "bag-memory", "favorability", {"기억 꾸러미", "Bundle of Memories", "記憶の束"},
     {"리본으로 묶여 있다.", "Tied with a ribbon.", "リボンで結ばれている。"}, memoryPiece, 100},
};
// clang-format on

}  // namespace

// Most ids here are a base from itemId plus a loop counter, so the numbers right after each base
// have to stay free: five for whetstones and breakthrough scrolls, three for rapid battle scrolls
// and gods' bags.
void addScrolls(Content& c) {
    // These add up to 100 and serve the stones and the breakthrough scrolls alike, so changing one
    // entry changes both draws.
    const float weights[] = {48, 30, 15, 6, 1};
    const float affection[] = {10, 25, 60, 150, 400};
    // The grade indexes grades, weights and affection and is also cast to the rating, so a sixth
    // grade needs a new entry in each array and a rating to match.
    for (int grade = 0; grade < 5; grade++) {
        // Ids count from 0 but icons from 1: grade 0 has the id whetstone itself and the icon
        // "reinforcement-1".
        auto& stone =
            addItem(c, c.tables.serializableReinforcementStoneItemData, whetstone + grade, IT_ETC, ERATING_TYPE(grade),
                    "reinforcement-" + std::to_string(grade + 1), graded(grade, {"강화석", "Whetstone", "強化石"}),
                    {"슬롯 강화 10단계마다 필요하다.", "Needed for every tenth level of a gear slot.",
                     "スロット超越で10段ごとに必要になる。"});
        stone.etc_item_type = EETC_ITEM_TYPE::ET_REINFORCEMENTSTONE;
        stone.random_box_percent = weights[grade];

        auto& scroll = addItem(c, c.tables.serializableBreakThroughScrollItemData, breakthroughScroll + grade, IT_ETC,
                               ERATING_TYPE(grade), "breakthrough-" + std::to_string(grade + 1),
                               graded(grade, {"돌파의 서", "Breakthrough Scroll", "突破の書"}),
                               {"동료의 서약을 깊게 한다.", "Deepens a companion's vow.", "仲間の誓いを深める。"});
        scroll.etc_item_type = EETC_ITEM_TYPE::ET_BREAKTHROUGHSCROLL;
        scroll.random_box_percent = weights[grade];
        scroll.favorability_amount = affection[grade];
    }

    // Each length counts twice the kills of the one before; the names in lengths have to keep the
    // same order.
    const int kills[] = {360, 720, 1440};
    const Text lengths[] = {{"빠른 전투 두루마리", "Rapid Battle Scroll", "早送り戦闘の巻物"},
                            {"긴 전투 두루마리", "Long Battle Scroll", "長い戦闘の巻物"},
                            {"하루치 전투 두루마리", "Day's Battle Scroll", "一日分の戦闘の巻物"}};
    for (int i = 0; i < 3; i++) {
        // The ratings start one above the lowest value, so the three scrolls get 1, 2 and 3.
        auto& row = addItem(c, c.tables.serializableRapidBattleScrollItemData, rapidBattleScroll + i, IT_ETC,
                            ERATING_TYPE(i + 1), "rapid-" + std::to_string(i + 1), lengths[i],
                            {"읽는 동안 싸움이 끝나 있다.", "The fight is over before you finish reading.",
                             "読む間に戦いが終わっている。"});
        row.etc_item_type = EETC_ITEM_TYPE::ET_RAPIDBATTLESCROLL;
        row.monster_kill_count = kills[i];
        row.max_daily_usage_amount = 5;
        // Only the shortest scroll is marked for free use, while the daily limit of 5 is the same
        // for all three.
        row.freeUse = i == 0;
    }

    for (auto& bag : bags) {
        auto& row = addItem(c, c.tables.serializableBagItemData, bag.id, IT_ETC, ERATING_TYPE::RT_B, bag.icon, bag.name,
                            bag.explain);
        row.etc_item_type = EETC_ITEM_TYPE::ET_ITEM_BAG;
        row.target_item_id = bag.item;
        row.target_item_amount = bag.amount;
        row.unlock_main_quest_keyword = bag.quest;
    }
    // The place in this list is added to godsBag to make the id, so reordering the gifts would
    // give existing ids another content.
    const std::pair<int, Text> gifts[] = {
        {ruby, {"신의 루비 주머니", "God's Ruby Pouch", "神のルビー袋"}},
        {transcendentalStone, {"신의 초월석 주머니", "God's Stone Pouch", "神の超越石袋"}},
        {cardPiece, {"신의 카드 주머니", "God's Card Pouch", "神のカード袋"}}};
    for (int i = 0; i < 3; i++) {
        auto& row = addItem(c, c.tables.serializableGodsBagItem, godsBag + i, IT_ETC, ERATING_TYPE::RT_A, "gods-bag",
                            gifts[i].second,
                            {"얼마나 들었는지는 신도 모른다.", "Not even a god knows how much is in it.",
                             "いくつ入っているかは神も知らない。"});
        row.etc_item_type = EETC_ITEM_TYPE::ET_GODS_BAC;
        row.target_item_id = gifts[i].first;
        // The wider range of 10 to 200 goes by place and not by item, so the rubies have to stay
        // first. The stones and cards get 1 to 15.
        row.target_random_item_amount_min = i == 0 ? 10 : 1;
        row.target_random_item_amount_max = i == 0 ? 200 : 15;
    }

    // An ancient scroll calls a piece from a small range of tiers; the better one is the rarer.
    const char* ratings[] = {"A", "AA", "AAA", "S", "SS", "SSS"};
    // The place of a kind decides its block of ids: gear starts at ancientGearScroll, accessories
    // ten later.
    const std::tuple<EITEM_TYPE, const char*, Text> calls[] = {
        {IT_EQUIPMENT, "ancient-equipment", {"고대 장비 소환서", "Ancient Gear Scroll", "古代装備の召喚書"}},
        {IT_ACC, "ancient-accessory", {"고대 악세사리 소환서", "Ancient Accessory Scroll", "古代装飾品の召喚書"}},
    };
    for (int rating = 0; rating < 6; rating++) {
        // One row of odds per rating stands outside the inner loop, because gear and accessories
        // share it. No rating is written into it here; the rows simply follow the order of the
        // ratings.
        auto& odds = add(c.tables.serializableAncientSummonsScrollReferenceData);
        odds.probabilities = {45, 30, 15, 8, 2};
        // Pairs each of the five odds, which add up to 100, with a tier. Rating 0 covers tiers 8
        // to 12 and rating 5 covers 23 to 27. The start moves by 3 while the range is 5 wide, so
        // neighbouring ratings share two tiers, such as 11 and 12.
        for (int i = 0; i < 5; i++) odds.tiers.push_back(8 + 3 * rating + i);
        for (int kind = 0; kind < 2; kind++) {
            auto& [type, icon, name] = calls[kind];
            const std::string mark = std::string(" ") + ratings[rating];
            // With ten ids set aside per kind, gear takes offsets 0 to 5 and accessories 10 to 15.
            // More than ten ratings would make the blocks collide.
            auto& row =
                addItem(c, c.tables.serializableAncientSummonsScrollItem, ancientGearScroll + 10 * kind + rating,
                        IT_ETC, rating < 3 ? ERATING_TYPE::RT_A : ERATING_TYPE::RT_S, icon,
                        {name.kor + mark, name.eng + mark, name.jpn + mark},
                        {"옛 무대의 장비를 부른다.", "Calls gear from an old stage.", "昔の舞台の装備を呼ぶ。"});
            row.etc_item_type = EETC_ITEM_TYPE::ET_ANDIENT_SUMMONS_SCROLL;
            row.summon_item_type = type;
            row.ancient_summons_scroll_rating_type = EANCIENT_SUMMONS_SCROLL_RATING_TYPE(rating);
        }
    }
    addPotions(c);
}
