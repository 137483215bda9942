// The draw boxes: what they cost, how they grow, and how their levels compare.
#include "content.h"

namespace {

struct Box {
    const char* icon;
    Text name, explain;
    double price;  ///< ruby for one draw
};

// A row's place is its identity: it becomes both the box type and the last digits of the item id,
// so the fifth row is kind 4 with id 320004. Putting a row in the middle would shift the ids and
// types of those after it.
const Box boxes[] = {
    // in the order of their kinds
    {"box-equipment",
     {"장비 상자", "Equipment Box", "装備の箱"},
     {"무기와 방어구가 들어 있다.", "Holds weapons and armour.", "武器と防具が入っている。"},
     30},
    {"box-accessory",
     {"악세사리 상자", "Accessory Box", "装飾品の箱"},
     {"반짝이는 것이 들어 있다.", "Holds things that glitter.", "光るものが入っている。"},
     30},
    {"box-fairy",
     {"요정 장비 상자", "Fairy Gear Box", "妖精装備の箱"},
     {"아주 작은 옷이 들어 있다.", "Holds very small clothes.", "とても小さな服が入っている。"},
     40},
    {"box-caravan",
     {"카라반 장비 상자", "Caravan Box", "隊商装備の箱"},
     {"바퀴 소리가 난다.", "It rattles like a wheel.", "車輪の音がする。"},
     40},
    {"box-stone",
     {"매직스톤 상자", "Magic Stone Box", "魔石の箱"},
     {"만지면 따뜻하다.", "Warm to the touch.", "触ると温かい。"},
     60},
    {"box-reinforcement",
     {"강화석 상자", "Enhancement Box", "強化石の箱"},
     {"대장장이의 냄새가 난다.", "Smells of the forge.", "鍛冶場の匂いがする。"},
     30},
    {"box-essence",
     {"요정 정수 상자", "Essence Box", "妖精の精髄の箱"},
     {"열면 향기가 퍼진다.", "A scent escapes when it opens.", "開けると香りが広がる。"},
     50},
    {"box-scroll",
     {"돌파의 서 상자", "Breakthrough Box", "突破の書の箱"},
     {"편지로 가득하다.", "Full of letters.", "手紙でいっぱい。"},
     40},
    {"box-gold", {"황금 상자", "Gold Box", "黄金の箱"}, {"무겁다.", "Heavy.", "重い。"}, 30},
};

// Shared by the growth of the boxes and the furnace's weights, so both tables end at the same
// level.
constexpr int lastLevel = 20;

}  // namespace

void addBoxes(Content& c) {
    for (int kind = 0; kind < int(std::size(boxes)); kind++) {
        const Box& box = boxes[kind];
        BoxItemData& row = addItem(c, c.tables.serializableBoxItemData, 320000 + kind, EITEM_TYPE::IT_ETC,
                                   ERATING_TYPE::RT_B, box.icon, box.name, box.explain);
        row.etc_item_type = EETC_ITEM_TYPE::ET_BOX;
        row.box_type = EBOX_TYPE(kind);
        row.price = float(box.price);
        row.max_level = lastLevel;
        row.display_box_popup = true;
        row.free_amount = 1;
        row.free_reset_time_day = 1;
        row.icon_name_free = row.icon_name_1 = row.icon_name_5 = row.icon_name_10 = box.icon;
        // Amounts and prices are read side by side, so both need four entries in the same order.
        // Ten draws cost as much as nine: at 30 ruby the prices are 0, 30, 150 and 270.
        row.amounts = {1, 1, 5, 10};  // the first one is the free draw
        row.prices = {0, box.price, box.price * 5, box.price * 9};

        // Starts again for each box, so the boxes share one curve but have their own rows.
        double exp = 0;
        for (int level = 1; level <= lastLevel; level++) {
            BoxItemLevelPerData& step = add(c.tables.serializableBoxItemLevelPerData);
            step.box_item_type = row.box_type;
            step.target_level = level;
            step.level_exp_min = exp;
            // The end of one level is the start of the next, which leaves no gap: level 1 runs
            // from 0 to 30, level 2 adds 90 and ends at 120, level 3 adds 180 and ends at 300.
            step.level_exp_max = exp += 30 * level * (level + 1) / 2;
            // Grows by one a level from 0 and stays at 9 from level 10 on.
            step.addtive_box_item_amount = std::min(level - 1, 9);
            step.bonus_item_tier = 4 + level;
            // Rises every fourth level: 0 for levels 1 to 3, 1 for 4 to 7, and 4 from level 16 on,
            // where the cap holds it.
            step.bonus_item_rating = ERATING_TYPE(std::min(level / 4, 4));
            step.bonus_item_amount = 1;
            step.increase_equipped_item_ability = level - 1;
        }
    }
    // The blacksmith's furnace weighs ratings with these: each level is worth half as much again as the one below.
    for (int level = 1; level <= lastLevel; level++) {
        ProbabilityReferenceData& row = add(c.tables.serializableProbabilityReferenceData);
        row.rate = level;
        // Rounded to whole numbers: 100, 150, 225, then 337.5 becomes 338. Each is worked out from
        // the level and not from the rounded value before it, so the errors do not add up.
        row.rate_reference_value = std::round(100 * std::pow(1.5, level - 1));
        row.rate_per_value = row.rate_reference_value;
    }
}
