// How the six stand, and what each way of standing is good for. The road runs at a height of about -3; the fairy floats
// by herself above the spot that she is given.
#include "content.h"

namespace {

using Places = std::array<FormationPosition, 6>;  ///< hero, fairy, wizard, warrior, shooter, summoner

// One way of standing, with its price and its bonuses. Its place in the list below becomes its
// EFORMATION_TYPE, so the list must keep the order of that enum.
struct Formation {
    // Serves as the picture's name and as the key of both texts, so no two formations may share
    // it.
    const char* icon;
    Text name, explain;
    // In rubies; the first formation costs 0.
    double price;
    // first is the bonus at level 1, perLevel what each further level adds. The three entries go
    // to the columns 01, 02 and 03 in this order.
    double first[3], perLevel[3];  ///< three bonuses in percent
    // A larger x stands further ahead: in the shield formation the warrior leads at -0.5 while the
    // hero waits at -2.6.
    Places places;
};

const Formation formations[] = {
    {"formation-bond",
     {"마음의 유대", "Bond of Mind", "心の絆"},
     {"늘 곁에 있는 모습 그대로.", "The way they always walk.", "いつもの歩き方のまま。"},
     0,
     {5, 3, 3},
     {1, 0.5, 0.5},
     {{{-0.8f, -2.9f, 0}, {-2.4f, -2.2f, 0}, {-4.4f, -2.3f, 0}, {-3, -3.5f, 0}, {-5.9f, -3.4f, 0}, {-7.4f, -2.4f, 0}}}},
    {"formation-shield",
     {"친구의 방패", "Friend's Shield", "友の盾"},
     {"무투가가 앞에 선다.", "The fighter stands in front.", "武闘家が前に立つ。"},
     500,
     {2, 4, 4},
     {0.3, 0.6, 0.6},
     {{{-2.6f, -2.5f, 0}, {-3.8f, -2.0f, 0}, {-6, -2.3f, 0}, {-0.5f, -3.1f, 0}, {-4.6f, -3.5f, 0}, {-7.6f, -3.1f, 0}}}},
    {"formation-courage",
     {"솟구치는 용기", "Soaring Courage", "湧き上がる勇気"},
     {"화살처럼 뾰족하게.", "Pointed like an arrow.", "矢のように鋭く。"},
     1000,
     {2, 4, 6},
     {0.3, 0.6, 1},
     {{{-0.4f, -2.9f, 0}, {-1.9f, -2.1f, 0}, {-4, -2.1f, 0}, {-2.7f, -3.5f, 0}, {-7.1f, -2.1f, 0}, {-5.6f, -3.5f, 0}}}},
    {"formation-patience",
     {"달콤한 인내", "Sweet Patience", "甘い忍耐"},
     {"둥글게 모여 버틴다.", "A circle that holds.", "輪になって耐える。"},
     1500,
     {2, 4, 5},
     {0.3, 0.6, 0.8},
     {{{-1.2f, -2.9f, 0},
       {-2.7f, -2.1f, 0},
       {-4.7f, -2.1f, 0},
       {-3.3f, -3.5f, 0},
       {-6.1f, -3.4f, 0},
       {-7.5f, -2.3f, 0}}}},
    {"formation-thorn",
     {"치명적인 가시", "Deadly Thorn", "致命の棘"},
     {"모두가 날을 세운다.", "Every edge turned outward.", "全員が刃を向ける。"},
     2500,
     {8, 4, 5},
     {1.5, 0.6, 0.8},
     {{{-0.6f, -2.4f, 0},
       {-2.4f, -2.0f, 0},
       {-5.6f, -2.2f, 0},
       {-2.4f, -3.5f, 0},
       {-4.3f, -3.3f, 0},
       {-7.2f, -2.9f, 0}}}},
    {"formation-dark",
     {"어둠 속의 일격", "Strike in the Dark", "闇の一撃"},
     {"아무도 보지 못한 곳에서.", "From where nobody looks.", "誰も見ていない所から。"},
     4000,
     {8, 6, 2},
     {1.5, 0.9, 0.3},
     {{{-0.6f, -3.4f, 0},
       {-1.7f, -2.0f, 0},
       {-7.3f, -2.3f, 0},
       {-2.8f, -2.7f, 0},
       {-5.9f, -3.5f, 0},
       {-4.6f, -2.1f, 0}}}},
};
// Highest level of a formation, and also the number of level rows written for each one.
constexpr int lastLevel = 20;

}  // namespace

// Writes one row for each formation and, right after it, its twenty level rows. The two tables are
// tied together by the formation type.
void addFormations(Content& c) {
    for (int type = 0; type < int(std::size(formations)); type++) {
        const Formation& formation = formations[type];
        FormationData& row = add(c.tables.serializableFormationData);
        // A plain cast from the position, so inserting a formation in the middle shifts the type
        // of those behind it.
        row.formation_type = EFORMATION_TYPE(type);
        row.icon_name = formation.icon;
        row.textcode_name = c.texts.name(formation.icon, formation.name);
        // The short and the long explanation share one text.
        row.textcode_explain = row.textcode_sub_explain = c.texts.explain(formation.icon, formation.explain);
        row.start_level = 1;
        row.max_level = lastLevel;
        // The same figures as in the row for level 1 below, as both come from first.
        row.take_effect_start_amount_01 = formation.first[0];
        row.take_effect_start_amount_02 = formation.first[1];
        row.take_effect_start_amount_03 = formation.first[2];
        row.battle_clear_reward_exp = 1;
        row.add_bonus_to_meber_count = 4;
        row.add_bonus_to_meber = 0.5;
        row.purchase_ruby_price = formation.price;
        // The indices follow the order in which Places lists the six; swapping two would swap
        // their spots in each formation.
        row.position_player = formation.places[0];
        row.position_fairy = formation.places[1];
        row.position_wizard = formation.places[2];
        row.position_warrior = formation.places[3];
        row.position_shooter = formation.places[4];
        row.position_summoner = formation.places[5];

        // Experience gathered so far; it starts afresh with each formation.
        double exp = 0;
        for (int level = 1; level <= lastLevel; level++) {
            FormationLevelPerData& step = add(c.tables.serializableFormationLevelPerData);
            step.target_formation_type = row.formation_type;
            step.target_level = level;
            // Level 1 adds nothing, hence the - 1. The first bonus of the bond formation goes from
            // 5 at level 1 to 24 at level 20.
            step.take_effect_start_amount_01 = formation.first[0] + formation.perLevel[0] * (level - 1);
            step.take_effect_start_amount_02 = formation.first[1] + formation.perLevel[1] * (level - 1);
            step.take_effect_start_amount_03 = formation.first[2] + formation.perLevel[2] * (level - 1);
            // Must be read before the next line raises exp, so that a level starts exactly where
            // the one before ended.
            step.level_up_exp_min = exp;
            // Adds the width of this level and stores the new total in one go: level 1 runs from 0
            // to 5, level 2 from 5 to 15, level 3 from 15 to 30. Level 20 ends at 1050.
            step.level_up_exp_max = exp += 5 * level;
        }
    }
}
