// The caravan: its wagons, what it buys and sells, and what happens on the road.
#include "realm.h"

namespace {

using enum EITEM_TYPE;

// The icon is a whole name for a specialty, but only the beginning of one for a staple, which gets
// the kingdom's number added.
struct Good {
    const char* icon;
    Text name, explain;
};
/// What each kingdom is known for, five towns with one thing each.
// clang-format off
const Good goods[] = {
    {"good-drum", {"사자북", "Lion Drum", "獅子太鼓"},
     {"두드리면 용기가 난다.", "One beat and you feel brave.", "叩くと勇気が出る。"}},
    {"good-ale", {"갈기 보리음료", "Mane Malt", "たてがみ麦茶"},
     {"거품이 갈기처럼 풍성하다.", "The foam is as rich as a mane.", "泡がたてがみのように豊か。"}},
    {"good-sunflower", {"황금 해바라기씨", "Sunflower Seeds", "黄金のひまわりの種"},
     {"요정이 좋아한다.", "Fairies love them.", "妖精の好物。"}},
    {"good-banner", {"낡은 깃발천", "Old Banner Cloth", "古い旗布"},
     {"목도리로 고쳐 쓴다.", "It makes a good scarf.", "マフラーに直せる。"}},
    {"good-cookie", {"갑옷 쿠키", "Armour Cookies", "鎧クッキー"}, {"아주 단단하다.", "Very hard.", "とても固い。"}},
    {"good-pillow", {"솜사탕 베개", "Candyfloss Pillow", "綿あめ枕"},
     {"베면 꿈이 달다.", "It sweetens dreams.", "甘い夢が見られる。"}},
    {"good-fan", {"설탕 공예 부채", "Spun-sugar Fan", "飴細工の扇"},
     {"비 오는 날엔 접어 둔다.", "Keep it folded when it rains.", "雨の日はたたんでおく。"}},
    {"good-honey", {"꿀 단지", "Pot of Honey", "蜜の壺"},
     {"뚜껑이 열리지 않는다.", "The lid won't open.", "ふたが開かない。"}},
    {"good-jelly", {"젤리 보석", "Jelly Gems", "ゼリーの宝石"},
     {"반지로 껴도 먹어도 좋다.", "Wear it or eat it.", "はめても食べてもいい。"}},
    {"good-cocoa", {"항구 코코아", "Harbour Cocoa", "港のココア"},
     {"바닷바람에 말렸다.", "Dried in the sea wind.", "潮風で干した。"}},
    {"good-rose", {"가시 없는 장미", "Thornless Rose", "棘のない薔薇"},
     {"가시왕국에선 귀하다.", "Rare in the Thorn Kingdom.", "茨の王国では貴重。"}},
    {"good-moss", {"이끼 담요", "Moss Blanket", "苔の毛布"},
     {"물을 주면 자란다.", "Water it and it grows.", "水をやると育つ。"}},
    {"good-tea", {"안개잎 차", "Mistleaf Tea", "霧の葉茶"},
     {"김이 동물 모양이다.", "Its steam takes the shape of animals.", "湯気が動物の形になる。"}},
    {"good-seed", {"수다스러운 씨앗", "Chatty Seeds", "おしゃべりな種"},
     {"심기 전까지 말이 많다.", "They talk until planted.", "植えるまでよく喋る。"}},
    {"good-needle", {"덩굴 바늘", "Vine Needles", "つるの針"},
     {"저절로 꿰맨다.", "They sew by themselves.", "ひとりでに縫う。"}},
    {"good-candle", {"검은 양초", "Black Candles", "黒いろうそく"},
     {"켜면 어두워진다.", "Light one and it gets dark.", "灯すと暗くなる。"}},
    {"good-mirror", {"졸린 거울", "Sleepy Mirror", "眠たい鏡"},
     {"어제를 비춘다.", "It shows yesterday.", "昨日を映す。"}},
    {"good-ink", {"달 먹물", "Moon Ink", "月の墨"}, {"밤에만 읽힌다.", "Readable only at night.", "夜だけ読める。"}},
    {"good-feather", {"까마귀 깃펜", "Crow Quill", "鴉の羽ペン"},
     {"거짓말을 못 쓴다.", "It cannot write a lie.", "嘘が書けない。"}},
    {"good-mask", {"그림자 가면", "Shadow Mask", "影の仮面"},
     {"쓰면 관객이 된다.", "Put it on and you're the audience.", "着けると観客になる。"}},
};
// clang-format on

/// What every town has besides: cheaper, heavier, and open to traders of a lower level.
const Good staples[] = {
    {"good-grain-", {"곡물", "Grain", "の穀物"}, {"어디서나 팔린다.", "It sells everywhere.", "どこでも売れる。"}},
    {"good-cloth-", {"옷감", "Cloth", "の布"}, {"무대 막으로도 쓴다.", "Good for curtains, too.", "幕にも使える。"}},
    {"good-timber-", {"목재", "Timber", "の材木"}, {"무겁지만 튼튼하다.", "Heavy, but sound.", "重いが丈夫だ。"}},
};

/// A specialty of the town with this number, counted from 0.
TradeItemData& addGood(Content& c, int town, const Good& good, const std::string& icon, ERATING_TYPE rating) {
    // Staples are built here too and then changed by the caller, so a new formula for weight,
    // price or favorability changes them as well.
    auto& table = c.tables.serializableTradeItemData;
    // The id is the table's size before the row goes in, so it depends on the order of the calls:
    // the first good gets 355000, the next 355001.
    auto& row = addItem(c, table, 355000 + int(table.datas.size()), IT_ETC, rating, icon, good.name, good.explain);
    row.etc_item_type = EETC_ITEM_TYPE::ET_TRADE;
    row.is_specialties = true;
    row.attached_chapter_target_id = firstTownId + town;
    // Specialties open one by one, from trade level 1 in the first town to 20 in the last.
    row.require_trade_level = 1 + town;
    // Runs from 2 to 6 and starts over every five towns, so a farther good isn't always a heavier
    // one.
    row.weight = 2 + town % 5;
    row.slot_max_weight = 20;
    // Each town asks 30% more than the one before, rounded to two digits: 20, 26, 34 and so on up
    // to 2900 in the twentieth.
    row.price = int(roundPrice(20 * std::pow(1.3, town)));
    row.receive_favorability_amount = float(5 + 3 * town);
    row.raid_stage_clear_main_probability = row.raid_stage_clear_sub_probability = 5;
    return row;
}

// All specialties go in before the first staple. Their ids follow the order of the towns, and
// changing the number of staples leaves them alone.
void addTradeGoods(Content& c) {
    // `townNames` needs at least as many entries as there are goods, because the staples look
    // their town up by the same number.
    const int towns = int(std::size(goods));
    for (int town = 0; town < towns; town++)
        addGood(c, town, goods[town], goods[town].icon, ERATING_TYPE(1 + town / townsPerKingdom));
    // Towns with an even number get two staples, the others one. Town 0 has grain and cloth, town
    // 1 cloth, town 2 timber and grain.
    for (int town = 0; town < towns; town++)
        for (int i = 0; i < 2 - town % 2; i++) {
            // A copy, because the name is changed for this town and the list is shared by all of
            // them.
            Good staple = staples[(town + i) % 3];
            // Korean and English need a space after the town's name. The Japanese staples begin
            // with a particle that joins on directly.
            const Text& home = townNames[size_t(town)];
            staple.name = {home.kor + " " + staple.name.kor, home.eng + " " + staple.name.eng,
                           home.jpn + staple.name.jpn};
            auto& row =
                addGood(c, town, staple, staple.icon + std::to_string(1 + town / townsPerKingdom), ERATING_TYPE::RT_D);
            // From here on the specialty's values are replaced or scaled, so `addGood` has to have
            // set them first.
            row.is_specialties = false;
            // About half of what the town's specialty asks: in town 7 it is level 4 instead of 8.
            row.require_trade_level = 1 + town / 2;
            row.weight += i;
            row.slot_max_weight = 30;
            // The first staple costs 40% of the specialty and the second 60%, so 8 and 12 in town
            // 0. The multiplication has to come first: (2 + i) / 5 alone is 0 in whole numbers.
            row.price = row.price * (2 + i) / 5;
            row.receive_favorability_amount = std::ceil(row.receive_favorability_amount / 3);
        }
}

// `level` is the trade level needed to own it, and a price of 0 makes the first wagon free.
struct Wagon {
    const char* icon;
    Text name;
    int weight, slots, level;
    double price;
    float speed;
};
// From worst to best: the place in the list gives both the id and the rating, so a wagon can't be
// inserted without changing those after it.
const Wagon wagons[] = {
    {"wagon-1", {"나귀 수레", "Donkey Cart", "ロバの荷車"}, 100, 4, 1, 0, 1},
    {"wagon-2", {"천막 마차", "Covered Wagon", "ほろ馬車"}, 200, 5, 5, 3000, 1.2f},
    {"wagon-3", {"극단 마차", "Troupe Wagon", "劇団の馬車"}, 400, 6, 10, 15000, 1.4f},
    {"wagon-4", {"쌍두 사륜차", "Two-horse Carriage", "二頭立て馬車"}, 800, 7, 18, 60000, 1.7f},
    {"wagon-5", {"태엽 짐마차", "Clockwork Caravan", "ぜんまい隊商車"}, 1600, 8, 28, 250000, 2},
};

// The place in the list is cast to the ability type, so the sets have to stay in the order of that
// enum; a swapped pair would show the wrong words for an effect.
void addSets(Content& c) {
    const std::pair<Text, Text> sets[] = {
        {{"강인", "Strong", "強靭"}, {"기사의 힘", "Knight's strength", "騎士の力"}},
        {{"신속", "Fast", "迅速"}, {"요정 공격 속도", "Fairy's attack speed", "妖精の攻撃速度"}},
        {{"충성", "Loyal", "忠誠"}, {"무투가의 민첩", "Fighter's agility", "武闘家の敏捷"}},
        {{"철벽", "Iron Wall", "鉄壁"}, {"기사의 생명력", "Knight's hit points", "騎士のHP"}},
        {{"통찰", "Insight", "洞察"}, {"마도사의 지능", "Wizard's intelligence", "魔導士の知力"}},
        {{"은둔", "Seclusion", "隠遁"}, {"소환사의 고대소환", "Summoner's summoning", "召喚士の古代召喚"}},
        {{"공학", "Engineering", "工学"}, {"사수의 마력기관", "Shooter's engine", "射手の魔力機関"}}};
    for (int i = 0; i < 7; i++) {
        auto& row = add(c.tables.serializableCaravanEquipmentSetEffectData);
        row.caravan_equipment_set_effect_abliity_type = ECARAVAN_EQUIPMENT_SET_EFFECT_ABILITY_TYPE(i);
        const std::string key = "caravan_set_" + std::to_string(i + 1);
        row.textcode_name = c.texts.name(key, sets[i].first);
        row.textcode_explain = c.texts.explain(key, sets[i].second);
        row.has_2_set_effect = 5;
        row.has_3_set_effect = 10;
        row.has_4_set_effect = 20;
        // An equal share for each of the seven. The float keeps it at about 14.29; whole numbers
        // would give 14 and add up to only 98.
        row.abliity_probability = 100.f / 7;
    }
}

}  // namespace

// Fills all the tables of the trade: price movements, goods, wagons, set effects, trade levels and
// events on the road. The parts don't read each other's rows, but goods take their ids from the
// size of their own table.
void addTrade(Content& c) {
    Tables& t = c.tables;
    auto& prices = t.serializableTradeStoreReferenceData;
    // The chances to stay, fall and rise make 100 together, and so do the three shares in each of
    // the sub lists. Keep the sums when changing one.
    prices.main_maintain_percent = 30;
    prices.main_decline_percent = prices.main_increase_percent = 35;
    prices.sub_decline_percent = prices.sub_increase_percent = {50, 35, 15};
    // Three sizes of fall and three of rise for each town, as many as there are sub shares.
    for (int town = 0; town < int(townNames.size()); town++)
        prices.datas.push_back({firstTownId + town, {-0.1f, -0.2f, -0.3f}, {0.1f, 0.25f, 0.45f}});
    addTradeGoods(c);
    for (int i = 0; i < int(std::size(wagons)); i++) {
        const Wagon& wagon = wagons[i];
        auto& row = addItem(c, t.serializableCaravanItemData, 370000 + i, IT_CARAVAN, ERATING_TYPE(i), wagon.icon,
                            wagon.name, {"짐과 꿈을 싣는다.", "Carries goods and dreams.", "荷と夢を載せる。"});
        row.gross_weight = wagon.weight;
        row.slot_amount = wagon.slots;
        row.price = wagon.price;
        row.need_trade_level = wagon.level;
        row.move_speed = wagon.speed;
    }
    addSets(c);

    double exp = 0;
    for (int level = 1; level <= 50; level++) {
        // Each level begins where the last one ended, so there are no gaps: 0 to 100, 100 to 220,
        // 220 to 370. The rounding is on the step, not on the total.
        const double next = exp + roundPrice(100 * std::pow(1.22, level - 1));
        t.serializableTradeLevelPerData.datas.push_back({level, exp, next, 0.01f * float(level - 1)});
        exp = next;
    }
    // The longer the road, the more there is to tell.
    for (int i = 0; i < 5; i++) {
        TradeMovingToTownEventData& row = add(t.serializableTradeMovingToTownEventData);
        // Each row is three times as far as the last: 100, 300, 900, 2700, 8100.
        row.move_distance = float(100 * std::pow(3, i));
        row.occurs_event_percent = 1.5f;
        // The five kinds of event share 100 percent between them.
        row.interrimdeal_percent = 45;
        row.findbox_percent = 5;
        row.tollpayment_percent = 15;
        row.rescue_percent = 20;
        row.findshortcut_percent = 15;
        row.interrimdeal_coin_amount = float(10 * (i + 1));
        row.tollpayment_coin_amount = float(5 * (i + 1));
        row.trade_leve_exp_amount = float(10 * (i + 1));
        row.reduce_move_second = float(10 * (i + 1));
        // The four kinds of box make 100 as well: 35 + 35 + 15 + 15.
        row.equip_box_percent = row.acc_bos_percent = 35;
        row.fairyresearch_box_percent = row.magicstone_box_percent = 15;
    }
}
