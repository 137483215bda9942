// What the hero, the fairy and the caravan wear, from a squire's first sword to the golden hour.
#include "tiers.h"

// clang-format off
const std::vector<Slot> equipmentSlots = {
    {0, "sword", "weapon/", {"검", "Sword", "剣"},
     {"힘을 크게 올린다.", "Greatly raises Strength.", "力を大きく上げる。"}, 6, 0},
    {1, "shield", "shield/", {"방패", "Shield", "盾"},
     {"체력을 크게 올린다.", "Greatly raises Stamina.", "体力を大きく上げる。"}, 0, 6},
    {2, "helmet", "helmet/", {"헬멧", "Helmet", "兜"},
     {"머리도 생각도 지킨다.", "Guards the head, and the thoughts in it.", "頭も考えも守る。"}, 1, 3},
    {3, "coat", "coat/", {"갑옷", "Armour", "鎧"},
     {"몸에 맞게 접은 갑옷.", "Folded to fit.", "体に合わせて折った鎧。"}, 1, 4},
    {4, "shoes", "shoes/", {"신발", "Boots", "ブーツ"},
     {"먼 길도 가볍게.", "Long roads feel short.", "長い道も軽やかに。"}, 2, 2},
    {5, "belt", "", {"벨트", "Belt", "ベルト"},
     {"흔들리지 않게 묶는다.", "Holds everything in place.", "きゅっと締めれば揺るがない。"}, 2, 2},
};
// The leading number is cast to EACC_ITEM_TYPE and also picks the block of a thousand ids, so it
// must not change once a slot is in use. The two numbers at the end weigh strength and stamina in
// addHeroPiece.
const std::vector<Slot> accessorySlots = {
    {0, "earring", "", {"귀걸이", "Earring", "耳飾り"},
     {"멀리서 오는 소리가 들린다.", "You hear what is far away.", "遠くの音が聞こえる。"}, 2, 1},
    {1, "necklace", "", {"목걸이", "Necklace", "首飾り"},
     {"심장 가까이 두는 빛.", "A light to keep near the heart.", "胸のそばに置く光。"}, 1, 2},
    {2, "bracelet", "", {"팔찌", "Bracelet", "腕輪"},
     {"검을 쥔 손에 힘을 준다.", "Steadies the hand that holds the sword.", "剣を握る手に力を。"}, 2, 1},
    {3, "ring", "", {"반지", "Ring", "指輪"},
     {"약속은 작을수록 단단하다.", "The smaller the promise, the harder it holds.", "約束は小さいほど固い。"}, 2, 2},
};
// One number is enough here, for a fairy piece has only gods_grace to raise. The slot numbered 2
// is treated apart in addEquipment, so its number matters beyond the id and the type.
const std::vector<Slot> fairySlots = {
    {0, "wing", "wing/", {"날개", "Wings", "羽"},
     {"요정이 더 가볍게 난다.", "The fairy flies more lightly.", "妖精がより軽く舞う。"}, 1.5},
    {1, "fairy-body", "", {"꽃옷", "Petal Dress", "花衣"},
     {"바람에도 구겨지지 않는다.", "No wind can crease it.", "風にも崩れない。"}, 1},
    {2, "fairy-ether", "", {"광배", "Halo", "光輪"},
     {"요정이 던지는 빛이 바뀐다.", "Changes the light that the fairy throws.", "妖精が放つ光が変わる。"}, 1.2},
    {3, "fairy-dew", "", {"이슬", "Dew", "露"},
     {"새벽에만 모을 수 있다.", "Gathered only at dawn.", "夜明けにだけ集められる。"}, 1},
};
// Speed and weight are added as they are; experience and prices are fractions.
const std::vector<Slot> caravanSlots = {
    {0, "caravan-handle", "", {"핸들", "Handle", "ハンドル"},
     {"이동 시간이 줄어든다.", "Shortens the journey.", "移動時間が縮む。"}, 0.04},
    {1, "caravan-wheel", "", {"바퀴", "Wheel", "車輪"}, {"짐을 더 싣는다.", "Carries more.", "荷を多く積める。"}, 20},
    {2, "caravan-suspension", "", {"서스펜션", "Suspension", "緩衝器"},
     {"무역 경험치가 오른다.", "More trade experience.", "交易経験値が上がる。"}, 0.02},
    {3, "caravan-booster", "", {"부스터", "Booster", "推進器"},
     {"더 좋은 값에 판다.", "Better prices.", "より良い値で売れる。"}, 0.01},
};
// clang-format on

namespace {

// clang-format off
const Text owners[lastTier] = {
    {"견습생의", "Squire's", "見習いの"}, {"마구간지기의", "Stable Hand's", "馬番の"},
    {"문지기의", "Gatekeeper's", "門番の"},
    {"순찰병의", "Patrol's", "巡回兵の"}, {"나무꾼의", "Woodcutter's", "木こりの"},
    {"등지기의", "Lamplighter's", "灯守りの"},
    {"종지기의", "Bell Ringer's", "鐘つきの"}, {"기수의", "Standard Bearer's", "旗手の"},
    {"사자갈기", "Lionmane", "たてがみの"},
    {"용기병의", "Braveheart's", "勇気の"}, {"설탕공예가의", "Sugarsmith's", "飴細工師の"},
    {"캐러멜 기사의", "Caramel Knight's", "キャラメル騎士の"},
    {"사탕성의", "Candy Keep", "飴の城の"}, {"꿀비의", "Honeyrain", "蜜雨の"}, {"장미덩굴", "Rosebriar", "薔薇蔓の"},
    {"가시지기의", "Thornwatch", "茨番の"}, {"숲 은자의", "Hermit's", "森の隠者の"},
    {"이끼왕관", "Moss Crown", "苔冠の"},
    {"그림자배우의", "Shadow Player's", "影役者の"}, {"밤까마귀", "Night Crow", "夜鴉の"},
    {"초승달", "Crescent", "三日月の"},
    {"유성의", "Falling Star", "流星の"}, {"극장지기의", "Stagekeeper's", "舞台番の"},
    {"인형사의", "Puppeteer's", "人形師の"},
    {"은실", "Silver Thread", "銀糸の"}, {"금실", "Golden Thread", "金糸の"}, {"첫 막의", "First Act", "第一幕の"},
    {"마지막 막의", "Last Act", "終幕の"}, {"접은 별의", "Folded Star", "折り星の"},
    {"황금시간의", "Golden Hour", "黄金の刻の"},
};
// clang-format on

void addHeroPiece(Content& c, int id, EITEM_TYPE kind, const Slot& slot, int tier) {
    // Worn gear and accessories share one table and differ in two type fields. This flag decides
    // which of them takes the slot's number; the other is set to its NONE value, so a row never
    // claims to be both.
    const bool accessory = kind == EITEM_TYPE::IT_ACC;
    EquipItemData& row = addTier(c, c.tables.serializableEquipItemData, id, kind, slot, tier);
    row.equip_item_type = accessory ? EEQUIP_ITEM_TYPE::ET_NONE : EEQUIP_ITEM_TYPE(slot.number);
    row.acc_item_type = accessory ? EACC_ITEM_TYPE(slot.number) : EACC_ITEM_TYPE::AT_NONE;
    // The look changes with the grade and not with every tier, so tiers of one grade share a skin.
    // A slot with an empty prefix keeps the row's own skin_name.
    if (*slot.skin) row.skin_name = slot.skin + std::to_string(gradeOf(tier));
    const double worth = tierStrength(tier);
    // Rounded to a whole number. A slot whose first number is 0, like the shield, gives no
    // strength at any tier.
    row.strength = std::round(slot.first * worth);
    // Stamina stays low, for a point of it adds eight times as much power as one of strength: with a lucky shield the
    // party would reach the suggested power and still lose against the clock.
    row.stamina = std::ceil(slot.second * tierStrength(tier, 1.35) / 3);
}

}  // namespace

// Tiers count from 1 and the names from 0. The tier must lie between 1 and lastTier, since nothing
// checks it here. The reference points into a constant list and stays valid for the whole run.
const Text& ownerOf(int tier) { return owners[tier - 1]; }
// Two pieces of a common tier make one of the next, with a little to spare; of a rare tier it takes three.
double tierWorth(int tier) {
    // Each factor covers its own stretch: the first stops growing at lastCommonTier and the second
    // is 1 until then, so the curve bends there without a jump. Tier 1 is worth 10, tier 2 is 17
    // and tier 3 is 29, less than the 20 and 34 that two pieces of the tier before bring.
    return std::round(10 * std::pow(1.7, std::min(tier, lastCommonTier) - 1) *
                      std::pow(2.2, std::max(tier - lastCommonTier, 0)));
}
// Adds up the worth of every tier from 2 to this one: 0 for tier 1, 17 for tier 2, 17 + 29 = 46
// for tier 3. The recursion ends only at tier 1, so never call it with less.
double tierBegin(int tier) { return tier == 1 ? 0 : tierWorth(tier) + tierBegin(tier - 1); }

// Makes one row for each slot and tier, in three tables: the hero's gear and accessories together,
// then the fairy's, then the caravan's. An id is always a base for the slot plus tier - 1, so a
// slot has room for a thousand tiers before it runs into its neighbour.
void addEquipment(Content& c) {
    // The story hands out the squire's sword (202000) and shield (204000), so each slot has a thousand numbers.
    const int equipmentIds[] = {202000, 204000, 203000, 201000, 205000, 200000};
    // The slot's number, not its place in the list, picks the base: the sword of tier 3 is 202002
    // and the first belt is 200000.
    for (auto& slot : equipmentSlots)
        for (int tier = 1; tier <= lastTier; tier++)
            addHeroPiece(c, equipmentIds[slot.number] + tier - 1, EITEM_TYPE::IT_EQUIPMENT, slot, tier);
    // Accessories take the blocks from 206000 to 209000, right behind the worn gear and just below
    // the fairy's 210000.
    for (auto& slot : accessorySlots)
        for (int tier = 1; tier <= lastTier; tier++)
            addHeroPiece(c, 206000 + 1000 * slot.number + tier - 1, EITEM_TYPE::IT_ACC, slot, tier);

    for (auto& slot : fairySlots)
        for (int tier = 1; tier <= lastTier; tier++) {
            auto& row = addTier(c, c.tables.serializableFairyEquipItemData, 210000 + 1000 * slot.number + tier - 1,
                                EITEM_TYPE::IT_FAIRY_EQUIPMENT, slot, tier);
            row.fairy_equip_item_type = EFAIRY_EQUIP_ITEM_TYPE(slot.number);
            // Multiplying and dividing by 10 around the rounding keeps one decimal, so 12.34
            // becomes 12.3. Low tiers would hardly differ as whole numbers, with weights as close
            // as 1 and 1.2.
            row.gods_grace = std::round(slot.first * tierStrength(tier) * 10) / 10;
            if (*slot.skin) row.skin_name = slot.skin + std::to_string(gradeOf(tier));
            // The halo's own icon is also what the fairy throws. Nothing in this loop sets
            // icon_name, so the line has to come after addTier.
            if (slot.number == 2) row.attack_object_sprite_name = row.icon_name;
        }
    for (auto& slot : caravanSlots)
        for (int tier = 1; tier <= lastTier; tier++) {
            auto& row = addTier(c, c.tables.serializableCaravanEquipItemData, 371000 + 1000 * slot.number + tier - 1,
                                EITEM_TYPE::IT_CARAVAN_EQUIPMENT, slot, tier);
            row.caravan_equip_item_type = ECARAVAN_EQUIP_ITEM_TYPE(slot.number);
            // Grows evenly with the tier, without tierStrength: at tier 10 the handle has 0.04 *
            // 10 = 0.4 and the wheel 200.
            const float amount = float(slot.first) * float(tier);
            // A caravan piece fills just one of these four fields, chosen by its slot, and leaves
            // the other three at their defaults. A fifth slot would need a line and a field of its
            // own.
            if (slot.number == 0) row.reduce_move_speed = amount;
            if (slot.number == 1) row.increase_gross_weight = int(amount);
            if (slot.number == 2) row.increase_trade_level_exp = amount;
            if (slot.number == 3) row.add_price_change_amount = amount;
        }
}
