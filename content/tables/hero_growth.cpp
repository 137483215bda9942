// How the hero grows besides levels: slots that transcend, the authority of cards, and the collection.
#include "content.h"
#include "tiers.h"

namespace {

using namespace itemId;

// The slots start at level 0, so the table per level has 51 rows.
constexpr int lastSlotLevel = 50;

// Read side by side with slotNames: the same index means the same slot in both, and it is also the
// number of the ETRANSCENDANCE_TYPE.
const char* const slotIcons[] = {"sword", "shield",  "helmet",   "coat",     "shoes",
                                 "belt",  "earring", "necklace", "bracelet", "ring"};
const char* const slotNames[] = {"name_weapon", "name_shield",  "name_helmet",   "name_coat",     "name_shoes",
                                 "name_belt",   "name_earring", "name_necklace", "name_bracelet", "name_ring"};

// Adds a row for a camp or for a battle style; the callers set the other one to its NONE value.
// name and explain are text keys that are stored as they are, not registered here.
void addJob(Content& c, ECAMP_TYPE camp, EBATTLE_STYLE_TYPE style, const char* name, const char* explain,
            const char* icon) {
    PlayerTranscendenceJobData& row = add(c.tables.serializablePlayerTranscendenceJobData);
    row.camp_type = camp;
    row.battle_style_type = style;
    row.textcode_name = name;
    row.textcode_explain = explain;
    row.icon_name = icon;
    row.reward_item_id_1 = ruby;
    row.reward_item_id_2 = transcendentalStone;
    row.reward_item_id_3 = cardPiece;
    row.reward_item_count_1 = 100;
    // Cards and stones come in equal numbers, 10 of each.
    row.reward_item_count_2 = row.reward_item_count_3 = 10;
    row.required_change_material_id = transcendentalStone;
}

}  // namespace

void addHeroGrowth(Content& c) {
    Tables& t = c.tables;
    // The 10 is the length of slotIcons and slotNames; a further slot needs an entry in both.
    for (int slot = 0; slot < 10; slot++) {
        PlayerTranscendanceData& row = add(t.serializablePlayerTranscendanceData);
        row.transcendance_type = ETRANSCENDANCE_TYPE(slot);
        row.icon_name = slotIcons[slot];
        row.textcode_name = slotNames[slot];
        // One text for all ten slots, registered once after the loop.
        row.textcode_explain = "slot_transcendence";
        row.max_level = lastSlotLevel;
        row.required_item_id = transcendentalStone;
    }
    c.texts.explain("slot_transcendence", {"이 슬롯에 무엇을 장착하든 더 강해진다.",
                                           "Whatever is worn here grows stronger.", "ここに何を着けても強くなる。"});
    // One set of levels serves all slots. Each row holds the price of the step up from its level,
    // which is why it begins at 0.
    for (int level = 0; level <= lastSlotLevel; level++) {
        PlayerLevelPerTranscendanceData& row = add(t.serializablePlayerLevelPerTranscendanceData);
        row.level = level;
        // The step to every tenth level takes whetstones, a better rating each time; the others transcendental stones.
        const bool tenth = level % 10 == 9;
        // Level 9 asks for whetstone + 0, level 19 for whetstone + 1, and so on to whetstone + 4
        // at level 49. This needs five whetstone ids in a row.
        row.required_item_id = tenth ? whetstone + level / 10 : transcendentalStone;
        row.required_item_count = tenth ? 2 : 2 + level;
        row.equip_item_status = 10 * float(level);
        // The factor grows every ten levels: 0.03 for levels 1 to 9, 0.04 from 10. Level 10 thus
        // comes to 0.4 in all.
        row.attack_speed = level ? 0.03f + 0.01f * float(level / 10) : 0;  // times the level
        // Falls by 2 a level and stays at 20 from level 40 on.
        row.upgrade_probability = float(std::max(100 - 2 * level, 20));
    }

    using enum ECAMP_TYPE;
    using enum EBATTLE_STYLE_TYPE;
    addJob(c, CT_LIGHT, BST_NONE, "name_light_camp", "explain_camp_light", "icon_chr_light");
    addJob(c, CT_DARK, BST_NONE, "name_darkness_camp", "explain_camp_dark", "icon_chr_dark");
    addJob(c, CT_NONE, BST_ONE_HANDED_SWORD, "name_one_hand_sword", "explain_battle_style_one_hand", "icon_chr_sns");
    addJob(c, CT_NONE, BST_DOUBLE_HANDED_SWORD, "name_double_hand_sword", "explain_battle_style_two_hand",
           "icon_chr_th");
    const int stages[] = {1, 280, 360, 450, 560, 700};
    for (int slot = 0; slot < int(std::size(stages)); slot++)
        t.serializableAuthoritySlotData.datas.push_back({slot + 1, stages[slot]});

    // A collection level has three steps: some of the slots, most of them, all of them.
    for (int level = 1; level <= 30; level++)
        for (int step = 1; step <= 3; step++) {
            EncyclopediaBaseData& row = add(t.serializableEncyclopediaData);
            row.level = level;
            row.step = step;
            row.required_activate_equipment_item_count = 2 * step;
            row.required_activate_acc_item_count = row.required_activate_fairy_item_count =
                row.required_activate_caravan_item_count = step + 1;
            // The power of 0.85 flattens the growth of the tiers. Rounding comes first, so the
            // halves below are taken from the number that is shown.
            const double worth = std::round(1.2 * step * std::pow(tierStrength(level), 0.85));
            // A step's text names one number for both stats.
            row.equipment_item_strength = row.acc_item_strength = worth;
            row.equipment_item_stamina = row.acc_item_stamina = worth;
            // Half of the rounded worth, rounded up: 7 gives 4, and 1 still gives 1.
            row.fairy_item_strength = row.caravan_item_strength = std::ceil(worth / 2);
            row.fairy_item_stamina = row.caravan_item_stamina = std::ceil(worth / 2);
        }
}
