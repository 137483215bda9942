// The companions' vows: each has a line for himself and three for the others.
#include "content.h"

namespace {

// Used both as the limit of every vow and as the end of the table of costs, so that the two can't
// drift apart.
constexpr int lastLevel = 50;

using Lines = std::array<Text, 4>;
/// What the lines raise is settled by the companion's trade.
// clang-format off
const Lines effects[] = {
    {{{"마도사의 모든 능력", "All of the wizard's stats", "魔導士の全能力"},
     {"기사의 치명타 확률", "Knight's critical chance", "騎士の会心率"},
     {"요정의 치명타 확률", "Fairy's critical chance", "妖精の会心率"},
     {"가시왕국 추가 피해", "Damage to Thorn Kingdom", "茨の王国への追加ダメージ"}}},
    {{{"무투가의 모든 능력", "All of the fighter's stats", "武闘家の全能力"},
     {"기사의 공격 속도", "Knight's attack speed", "騎士の攻撃速度"},
     {"요정의 공격 속도", "Fairy's attack speed", "妖精の攻撃速度"},
     {"용기왕국 추가 피해", "Damage to Lion Kingdom", "勇気の王国への追加ダメージ"}}},
    {{{"사수의 모든 능력", "All of the shooter's stats", "射手の全能力"},
     {"기사의 관통율", "Knight's penetration", "騎士の貫通率"},
     {"요정의 관통율", "Fairy's penetration", "妖精の貫通率"},
     {"달콤왕국 추가 피해", "Damage to Sweet Kingdom", "お菓子の王国への追加ダメージ"}}},
    {{{"소환사의 모든 능력", "All of the summoner's stats", "召喚士の全能力"},
     {"기사의 방어율", "Knight's armour", "騎士の防御率"}, {"요정의 방어율", "Fairy's armour", "妖精の防御率"},
     {"어둠왕국 추가 피해", "Damage to Dark Kingdom", "闇の王国への追加ダメージ"}}},
};
// clang-format on
const Lines names = {{{"첫 번째 서약", "First Vow", "第一の誓い"},
                      {"기사에게", "To the Knight", "騎士へ"},
                      {"요정에게", "To the Fairy", "妖精へ"},
                      {"왕국에 맞서", "Against a Kingdom", "王国に抗して"}}};
// Percent for each level, in the order of the lines. At level 50 they come to 250, 15, 15 and 100.
const float perLevel[] = {5, 0.3f, 0.3f, 2};

}  // namespace

// Writes two tables for each companion: four rows for the vows and 51 for the levels. The member's
// number is at once his ePartyType, the end of his id and his row in effects, so effects must keep
// the order of that enum.
void addPartyGrowth(Content& c) {
    for (int member = 0; member < 4; member++) {
        for (int line = 0; line < 4; line++) {
            PartyTranscendanceData& row = add(c.tables.serializablePartyTranscendanceData);
            row.target_character_id = 140000 + member;
            row.target_character_type = eCharacterType::CT_PARTY;
            row.target_party_type = ePartyType(member);
            // The line's number is cast straight to the enum, so names, perLevel and each row of
            // effects must follow the enum's order.
            row.party_transcendance_type = EPARTY_TRANSCENDANCE_TYPE(line);
            row.max_level = lastLevel;
            row.percent_value_per_transcendance_level = perLevel[line];
            // Icon and name depend on the line alone and are shared by all four companions.
            row.icon_name = "vow-" + std::to_string(line + 1);
            row.textcode_name = c.texts.name(row.icon_name, names[size_t(line)]);
            // What a vow raises differs by companion, so this key needs both numbers. They count
            // from 0, unlike the icon's: vow_2_3 is the shooter's fourth line, Damage to Sweet
            // Kingdom.
            row.textcode_explain = c.texts.explain("vow_" + std::to_string(member) + "_" + std::to_string(line),
                                                   effects[member][size_t(line)]);
        }
        // Starts at 0, because a companion who has not yet raised a vow needs a row as well.
        for (int level = 0; level <= lastLevel; level++) {
            PartyTranscendancePerLevelData& row = add(c.tables.serializablePartyTranscendancePerLevelData);
            row.target_level = level;
            row.target_character_id = 140000 + member;
            row.target_character_type = eCharacterType::CT_PARTY;
            row.target_party_type = ePartyType(member);
            // Grows by a tenth with each level, and the cast drops the fraction: 20 at level 0, 51
            // at level 10 (from 51.87) and 2347 at level 50.
            row.required_main_type_exp = int(20 * std::pow(1.1, level));
            // The three side kinds cost the same, half as much again as the main one before the
            // fractions are dropped: 77 at level 10.
            row.required_sub1_type_exp = row.required_sub2_type_exp = row.required_sub3_type_exp =
                int(30 * std::pow(1.1, level));
            // The look changes at every tenth level: 0 up to level 9, 1 from level 10, and 5 only
            // at level 50.
            row.target_appearance_change_level = level / 10;
        }
    }
}
