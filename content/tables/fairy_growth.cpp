// The fairy's transcendence: four lines that rise by chance, and what each try costs.
#include "content.h"

namespace {

using namespace itemId;

// Fills the tables behind the fairy's transcendence: the four lines with what a level of each
// gives, a second table that repeats them with the price of a level, and a ladder of chances and
// materials. The ladder has 100 steps because four lines of 25 levels make as many, so lastStep
// must follow lastLineLevel. Its first 50 rows also carry the research levels of the essences.
constexpr int lastLineLevel = 25, lastStep = 4 * lastLineLevel, lastEssenceLevel = 50;

struct Line {
    const char* icon;
    Text name, explain;
    ESTATUS_TYPE stat;
    float perLevel;
};
// clang-format off
const Line lines[] = {
    {"line-mind", {"마음", "Mind", "心"}, {"치명타 확률이 오른다.", "Critical hits come more often.", "会心が出やすくなる。"},
     ESTATUS_TYPE::ST_CRITICAL_CHANCE, 0.8f},
    {"line-wings", {"날개", "Wings", "羽"}, {"더 자주 공격한다.", "Attacks come sooner.", "より早く攻撃する。"},
     ESTATUS_TYPE::ST_ATTACK_SPEED, 1},
    {"line-body", {"몸체", "Body", "体"}, {"공격력이 오른다.", "Damage grows.", "攻撃力が大きくなる。"},
     ESTATUS_TYPE::ST_DAMAGE, 3},
    {"line-dew", {"이슬", "Dew", "露"},
     {"치명타 피해가 커진다.", "Critical damage grows.", "会心ダメージが大きくなる。"},
     ESTATUS_TYPE::ST_CRITICAL_DAMAGE, 3},
};
// clang-format on

}  // namespace

void addFairyGrowth(Content& c) {
    // The index is cast to the line's type, so the order of the lines has to match
    // EFAIRY_TRANSCENDANCE_TYPE.
    for (int i = 0; i < 4; i++) {
        const Line& line = lines[i];
        FairyTranscendanceData& row = add(c.tables.serializableFairyTranscendanceData);
        row.icon_name = line.icon;
        row.textcode_name = row.textcode_type_name = c.texts.name(line.icon, line.name);
        row.textcode_explain = c.texts.explain(line.icon, line.explain);
        row.fairy_transcendance_type = EFAIRY_TRANSCENDANCE_TYPE(i);
        row.increase_status_type = line.stat;
        row.level_per_value = line.perLevel;
        row.max_level = lastLineLevel;

        FairyTranscendanceUpgradeData& upgrade = add(c.tables.serializableFairyTranscendanceUpgradeData);
        // Copies only the part that both types share. It must wait until row is complete, and it
        // comes before the price so that the copy cannot overwrite it.
        static_cast<FairyTranscendanceData&>(upgrade) = row;
        upgrade.level_up_status_type = line.stat;
        upgrade.level_up_material_id = transcendentalStone;
        upgrade.level_up_material_count = 1;
    }
    // One row a step of transcendence and, with the same number, one a level of an essence.
    for (int step = 0; step < lastStep; step++) {
        FairyUpgradeData& row = add(c.tables.serializableFairyUpgradeData);
        row.transcendance_count = step;
        // Falls by one point a step from 100 and stays at 20 from step 80 on.
        row.transcendance_probability = float(std::max(100 - step, 20));
        row.transcendance_material_id_1 = transcendentalStone;
        row.transcendance_material_id_2 = fairyFeather;
        row.transcendance_material_id_3 = primrosePetal;
        // One stone more every ten steps, from 1 up to 10 at step 99.
        row.transcendance_material_count_1 = 1 + step / 10;
        row.transcendance_material_count_2 = 3 + step / 2;
        row.transcendance_material_count_3 = 3 + step / 2;
        // Past the last essence level, -1 marks a row that belongs to transcendence alone.
        row.research_count = step < lastEssenceLevel ? step : -1;
        // Falls twice as fast as the chance above and reaches its floor of 20 at step 40.
        row.research_probability = float(std::max(100 - 2 * step, 20));
    }
}
