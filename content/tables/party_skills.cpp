// The companions' special attacks, level by level.
#include "content.h"

namespace {

using namespace itemId;

// The number of rows for each companion, and the max_level written into every one of them.
constexpr int lastLevel = 50;

struct Attack {
    // Its numeric value makes the companion's id and picks his row in clips, so the order of the
    // attacks table itself doesn't matter.
    ePartyType type;
    // Also the key of the texts, and the stem of the three icons, such as special-wizard-1.
    const char* icon;
    double price;   ///< of the second level
    Text names[3];  ///< it gets a greater name at levels 20 and 40
    Text explain;
};

// clang-format off
const Attack attacks[] = {
    {ePartyType::PT_WIZARD, "special-wizard", 2000,
     {{"접은 불새", "Folded Phoenix", "折り紙の火の鳥"}, {"두 번 접은 불새", "Twice-folded Phoenix", "二つ折りの火の鳥"},
      {"황혼의 불새", "Phoenix of Dusk", "黄昏の火の鳥"}},
     {"종이 불새가 적을 덮친다.", "A paper phoenix falls upon the foe.", "紙の火の鳥が敵を襲う。"}},
    {ePartyType::PT_WARRIOR, "special-warrior", 8000,
     {{"무대 흔들기", "Stage Shaker", "舞台揺らし"},
      {"무대 부수기", "Stage Breaker", "舞台砕き"}, {"막 내리기", "Curtain Call", "幕引き"}},
     {"망치가 무대째 내려친다.", "The mallet comes down, stage and all.", "槌が舞台ごと振り下ろされる。"}},
    {ePartyType::PT_SHOOTER, "special-shooter", 50000,
     {{"눈 감고 한 발", "Blindfold Shot", "目隠し撃ち"},
      {"눈 감고 세 발", "Three Blindfold Shots", "目隠し三連"}, {"꿈속의 명중", "Bullseye in a Dream", "夢の中の的中"}},
     {"보지 않고도 맞힌다.", "It hits without a look.", "見ずに当てる。"}},
    {ePartyType::PT_SUMMONER, "special-summoner", 300000,
     {{"옛 배우들의 행진", "March of Old Actors", "昔の役者たちの行進"},
      {"옛 왕들의 행진", "March of Old Kings", "昔の王たちの行進"},
      {"마지막 앙코르", "The Last Encore", "最後のアンコール"}},
     {"부채에서 그림자 배우들이 걸어 나온다.", "Shadow actors step out of the fan.", "扇から影の役者たちが歩み出る。"}},
};
// clang-format on

/// The effect's clip for each form, in the order of ePartyType.
const char* const clips[][3] = {{"meteo", "meteo2", "meteo3"},
                                {"attack02", "attack2-2", "attack2-3"},
                                {"shooter_special", "shooter_special2", "shooter_special3"},
                                {"attack", "attack2", "attack3"}};

}  // namespace

// Writes fifty rows for each attack. The explanation is the same at all levels and is registered
// once before the loop, while names, icons and clips follow the form.
void addPartySkills(Content& c) {
    for (auto& attack : attacks) {
        const std::string key = attack.icon;
        const std::string explain = c.texts.explain(key, attack.explain);
        for (int level = 1; level <= lastLevel; level++) {
            // Level 19 is still the first form, 20 to 39 the second, and 40 and up the third. The
            // same limits are written out again for is_evolution, so both lines have to change
            // together.
            const int form = level < 20 ? 0 : level < 40 ? 1 : 2;
            PartySkillLevelPerData& row = add(c.tables.serializablePartySkillLevelPerData);
            row.target_party_id = 140000 + int(attack.type);
            row.party_type = attack.type;
            row.target_level = level;
            row.max_level = lastLevel;
            row.textcode_name = c.texts.name(key + "_" + std::to_string(form + 1), attack.names[form]);
            row.textcode_explain = explain;
            row.icon_name = key + "-" + std::to_string(form + 1);
            row.is_evolution = level == 20 || level == 40;
            row.evolution_level = form + 1;
            row.reward_section = level % 10 == 0;
            // Every tenth level is a section, but those that bring a new form give no rubies. That
            // leaves 50 at level 10, 150 at level 30 and 250 at level 50.
            if (row.reward_section && !row.is_evolution) {
                row.reward_item_target_id = ruby;
                row.reward_item_amount = 5 * level;
            }
            // Each level adds 0.1, and a new form 0.5 on top. Level 19 has 1.8, level 20 has 1.9 +
            // 0.5 = 2.4, and level 50 ends at 4.9 + 1 = 5.9.
            row.addtive_damage_amount = 0.1f * float(level - 1) + 0.5f * float(form);
            // Unlike the damage, the chance gets nothing extra from a new form.
            row.addtive_chance_amount = 0.1f * float(level - 1);
            // The row of a level holds the price of the level after it, hence the power of level -
            // 1. Before rounding, the wizard pays 2000 at level 1, 2700 at level 2 and 3645 at
            // level 3.
            row.next_level_need_gold_amount = roundPrice(attack.price * std::pow(1.35, level - 1));
            // Clips are found by the enum's value, so a new companion needs his row at exactly
            // that place.
            row.special_att_spine_ani_name = clips[int(attack.type)][form];
        }
    }
}
