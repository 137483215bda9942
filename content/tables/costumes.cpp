// Costumes: a set for the hero and two for each companion, and the hero's first new coat.
#include "content.h"

namespace {

using enum ESTATUS_TYPE;
using enum ECOSTUME_ITEM_USE_TYPE;

// What the pieces of one set share. look ties the art together: it ends the skin names, stands
// inside the icon names, names the portrait's skin and makes the key of the set's texts, so a new
// look needs drawings under those names.
struct Set {
    const char* look;
    Text name, explain;
    ECOSTUME_ITEM_USE_TYPE wearer;
    ESTATUS_TYPE stat;
    const char* portrait;
};
// The index is cast to ECOSTUME_SET_TYPE and also fixes the ids of the pieces and of the set's
// skill. Moving an entry changes all of these.
const Set sets[] = {
    // in the order of their kinds
    {"summer",
     {"여름 휴가", "A Summer Break", "夏休み"},
     {"검도 잠시 쉰다.", "Even the sword takes a rest.", "剣もひと休み。"},
     CUT_PLAYER,
     ST_STRENGTH,
     "Character_Illustration_Hero"},
    {"beach",
     {"해변의 추억", "Memories of the Beach", "海辺の思い出"},
     {"모래에서 나온 별.", "A star found in the sand.", "砂から出てきた星。"},
     CUT_PARTY_WIZARD,
     ST_INTELLIGENCE,
     "Character_Illustration_Wizard"},
    {"coldwater",
     {"찬물은 싫어", "I Hate Cold Water", "冷たい水は嫌い"},
     {"발만 담근다.", "Toes only.", "足だけつける。"},
     CUT_PARTY_WARRIOR,
     ST_AGILITY,
     "Character_Illustration_Warrior"},
    {"sunlight",
     {"나른한 햇볕", "Lazy Sunlight", "けだるい日差し"},
     {"낮잠에 최고.", "Made for naps.", "昼寝に最高。"},
     CUT_PARTY_SHOOTER,
     ST_MAGIC_ENGINE,
     "Character_Illustration_Shooter"},
    {"surfer",
     {"멋진 파도타기", "Cool Surfer", "クールなサーファー"},
     {"종이 파도도 탈 수 있다.", "It rides paper waves, too.", "紙の波にも乗れる。"},
     CUT_PARTY_SUMMONER,
     ST_ANCIENT_SUMMONING,
     "Character_Illustration_Summoner"},
    {"fire",
     {"불의 여신", "Goddess of Fire", "炎の女神"},
     {"타지 않는 비단.", "Silk that does not burn.", "燃えない絹。"},
     CUT_PARTY_WIZARD,
     ST_INTELLIGENCE,
     "Character_Illustration_Wizard"},
    {"monkey",
     {"제천대성", "Great Sage", "斉天大聖"},
     {"구름을 빌려 탄다.", "Borrows a cloud to ride.", "雲を借りて乗る。"},
     CUT_PARTY_WARRIOR,
     ST_AGILITY,
     "Character_Illustration_Warrior"},
    {"machine",
     {"오버 테크놀로지", "Over Technology", "オーバーテクノロジー"},
     {"태엽이 지나치게 많다.", "Far too many springs.", "ぜんまいが多すぎる。"},
     CUT_PARTY_SHOOTER,
     ST_MAGIC_ENGINE,
     "Character_Illustration_Shooter"},
    {"stars",
     {"별의 의지", "Will of the Stars", "星の意志"},
     {"밤하늘을 잘라 지었다.", "Cut from the night sky.", "夜空を切って仕立てた。"},
     CUT_PARTY_SUMMONER,
     ST_ANCIENT_SUMMONING,
     "Character_Illustration_Summoner"},
};
// The index is cast to ECOSTUME_ITEM_TYPE, and one more than it is the number in the icon's name.
// The shield must stay last, because companions get just the first six parts.
const std::pair<const char*, Text> parts[] = {
    {"helmet/", {"모자", "Hat", "帽子"}}, {"hair/", {"머리", "Hair", "髪"}},   {"face/", {"얼굴", "Face", "顔"}},
    {"coat/", {"옷", "Outfit", "服"}},    {"shoes/", {"신발", "Shoes", "靴"}}, {"weapon/", {"무기", "Weapon", "武器"}},
    {"shield/", {"방패", "Shield", "盾"}}};

// Used twice: as the list each costume carries and as the rows of the probability table. A status
// added here gets its chances along with it.
const std::vector<ESTATUS_TYPE> rolled = {ST_CRITICAL_CHANCE, ST_CRITICAL_DAMAGE, ST_PENETRAION_RATE,
                                          ST_ARMOR_RATE,      ST_HIT_RATE,        ST_DODGE_RATE};

// The name is passed separately because it differs from piece to piece; set.name is not read here.
// Part 0 of the summer set gets the icon costume-summer-1 and the skin helmet/summer.
void addCostume(Content& c, int id, int part, const Set& set, ECOSTUME_SET_TYPE kind, const Text& name) {
    auto& row = addItem(c, c.tables.serializableCostumeData, id, EITEM_TYPE::IT_COSTUME, ERATING_TYPE::RT_A,
                        std::string("costume-") + set.look + "-" + std::to_string(part + 1), name, set.explain);
    row.level = 1;
    row.skin_name = std::string(parts[part].first) + set.look;
    // These two weapons have skins outside the usual pattern. Only skin_name changes; the icon and
    // the portrait's skin still follow look.
    if (row.skin_name == "weapon/surfer") row.skin_name = "02_weapon/weapon_c1";
    if (row.skin_name == "weapon/stars") row.skin_name = "02_weapon/weapon_ex";
    row.status_type = set.stat;
    row.status_value = 5;
    row.status_value_number_type = ENUMBER_TYPE::NT_PERCENT;
    row.addtive_status_value_types = rolled;
    row.costume_item_type = ECOSTUME_ITEM_TYPE(part);
    // Check reads this field as well, to learn whose figure must have the skin.
    row.costume_item_use_type = set.wearer;
    row.costume_set_type = kind;
    row.illustration_spine_name = set.portrait;
    row.illustration_initial_skin_name = set.look;
    // Names the text that addItem has just stored, so no second copy is needed.
    row.textcode_illustration_name = row.textcode_name;
}

}  // namespace

void addCostumes(Content& c) {
    // The story's gift stands between the pieces of the first set.
    const Set gift = {"traveller", {},         {"먼 길을 걸을 때 입는다.", "For long roads.", "長い道を歩く時に着る。"},
                      CUT_PLAYER,  ST_STAMINA, "Character_Illustration_Hero"};
    for (int kind = 0; kind < int(std::size(sets)); kind++) {
        const Set& set = sets[kind];
        const bool hero = set.wearer == CUT_PLAYER;
        // Each set has ten ids to itself: the hero's first set takes 300000 to 300006, the next
        // one 300010 to 300015.
        for (int part = 0; part < (hero ? 7 : 6); part++)
            addCostume(c, 300000 + 10 * kind + part, part, set, ECOSTUME_SET_TYPE(kind),
                       {set.name.kor + ": " + parts[part].second.kor, set.name.eng + ": " + parts[part].second.eng,
                        set.name.jpn + "：" + parts[part].second.jpn});

        CostumeSetEffectData& effect = add(c.tables.serializableCostumeSetEffectData);
        const std::string key = std::string("costume_set_") + set.look;
        effect.textcode_name = c.texts.name(key, set.name);
        effect.textcode_explain = c.texts.explain(key, set.explain);
        effect.costume_set_type = ECOSTUME_SET_TYPE(kind);
        effect.has_set_efffect_max_count = hero ? 7 : 6;
        // The lists from here on run side by side: the first entry belongs to 2 pieces worn, the
        // second to 4, the third to the full set of 7 or 6. The skill comes with the full set
        // alone, with ids two apart: 500024 for kind 0, 500026 for kind 1.
        effect.has_set_effect_counts = {2, 4, effect.has_set_efffect_max_count};
        effect.has_set_effect_player_skill_target_ids = {0, 0, 500024 + 2 * kind};
        effect.has_set_effect_player_skill_target_levels = {0, 0, 1};
        effect.has_set_effect_status_addtive_values = {5, 10, 20};
        // A factor that turns the special attack values to 0 for the hero and leaves them as
        // written for companions.
        const double special = hero ? 0 : 1;
        effect.has_set_effect_special_attack_damage_addtive_values = {0, 10 * special, 10 * special};
        effect.has_set_effect_special_attack_damage_addtive_addition_values = {0, 0, 15 * special};
        effect.has_set_effect_special_attack_addtive_activation_chance_values = {0, 1 * special, 1 * special};
        effect.has_set_effect_special_attack_addtive_addition_activation_chance_values = {0, 0, 2 * special};
    }
    // Part 3 is the coat, and 300007 is the first id the hero's seven pieces leave free. CST_NONE
    // keeps it out of the sets, so it gets no row of set effects.
    addCostume(c, 300007, 3, gift, ECOSTUME_SET_TYPE::CST_NONE, {"여행자의 외투", "Traveller's Coat", "旅人の外套"});

    for (auto stat : rolled) {
        CostumeProbabilityData& row = add(c.tables.serializableCostumeProbabilityData);
        row.status_type = stat;
        row.level = 1;
        row.change_min_value = 1;
        row.change_max_value = 5;
        // The five chances add up to 100: 45 + 28 + 16 + 8 + 3. A first roll and a later change
        // use the same numbers, so raising one chance means lowering another in both.
        row.first_acquisition_probability_1 = row.change_probability_1 = 45;
        row.first_acquisition_probability_2 = row.change_probability_2 = 28;
        row.first_acquisition_probability_3 = row.change_probability_3 = 16;
        row.first_acquisition_probability_4 = row.change_probability_4 = 8;
        row.first_acquisition_probability_5 = row.change_probability_5 = 3;
    }
}
