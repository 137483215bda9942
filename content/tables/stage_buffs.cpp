// What makes a boss stage its own: the boss is stronger in one thing, the player weaker in another.
#include "content.h"

namespace {

// The index starts again at 1 for each type, so it takes index and type together to tell rows
// apart: index 1 is both Sharpened Blade and Damp Blade.
struct Buff {
    int index;
    EBUFF_TYPE type;
    ESTATUS_TYPE stat;
    const char* icon;
    Text name, explain;
};

using enum EBUFF_TYPE;
using enum ESTATUS_TYPE;
// clang-format off
const Buff buffs[] = {
    {1, BT_BUFF, ST_DAMAGE, "buff_damage", {"날 선 검", "Sharpened Blade", "研がれた刃"},
     {"적의 공격력이 오른다.", "The foe hits harder.", "敵の攻撃力が上がる。"}},
    {2, BT_BUFF, ST_HEALTH_POINT, "buff_health", {"두꺼운 판지", "Thick Cardboard", "厚い台紙"},
     {"적의 생명력이 오른다.", "The foe lasts longer.", "敵のHPが上がる。"}},
    {3, BT_BUFF, ST_ARMOR_RATE, "buff_armor", {"겹친 종이", "Layered Paper", "重ね紙"},
     {"적의 방어율이 오른다.", "The foe is better protected.", "敵の防御率が上がる。"}},
    {4, BT_BUFF, ST_CRITICAL_CHANCE, "buff_critical", {"조명 세례", "Spotlight", "スポットライト"},
     {"적의 치명타 확률이 오른다.", "The foe lands more great hits.", "敵の会心率が上がる。"}},
    {5, BT_BUFF, ST_DODGE_RATE, "buff_dodge", {"가벼운 실", "Light Strings", "軽い糸"},
     {"적의 회피율이 오른다.", "The foe slips away more often.", "敵の回避率が上がる。"}},
    {1, BT_DEBUFF, ST_DAMAGE, "debuff_damage",
     {"젖은 검", "Damp Blade", "湿った剣"}, {"공격력이 내려간다.", "You hit less hard.", "攻撃力が下がる。"}},
    {2, BT_DEBUFF, ST_HEALTH_POINT, "debuff_health", {"무대 공포", "Stage Fright", "あがり症"},
     {"생명력이 내려간다.", "You have fewer hit points.", "HPが下がる。"}},
    {3, BT_DEBUFF, ST_ATTACK_SPEED, "debuff_speed", {"엉킨 실", "Tangled Strings", "もつれた糸"},
     {"공격 속도가 내려간다.", "Your attacks come later.", "攻撃速度が下がる。"}},
};
// clang-format on

}  // namespace

// Fills two tables: what each buff is and how it is shown, then how strong the buffs of each type
// can be.
void addStageBuffs(Content& c) {
    for (auto& buff : buffs) {
        MonsterBuffData& row = add(c.tables.serializableMonsterBuffData);
        row.index = buff.index;
        row.buff_type = buff.type;
        row.target_status_type = buff.stat;
        row.icon_name = buff.icon;
        // The icon name is also the key of both texts, so renaming an icon changes the text keys
        // with it.
        row.textcode_name = c.texts.name(buff.icon, buff.name);
        row.textcode_explain = c.texts.explain(buff.icon, buff.explain);
    }
    for (auto type : {BT_BUFF, BT_DEBUFF}) {
        MonsterBuffReferenceData& row = add(c.tables.serializableMonsterBuffReferenceData);
        // Here the index is the value of the type itself, not a running number as in the buff
        // rows.
        row.index = int(type);
        row.buff_type = type;
        // The least counts in the first world and for whoever has freed every town, the most for whoever has freed
        // none.
        row.normal_boss_monster_effect_min_value = 4;
        // Both ends rise with the rank of the boss: 4 to 10, 5 to 12 and 8 to 15. The ranges
        // overlap, so a normal boss at its most is above a continental one at its least. Buffs and
        // debuffs get the same six numbers.
        row.middle_boss_monster_effect_min_value = 5;
        row.continental_boss_effect_min_value = 8;
        row.normal_boss_monster_effect_max_value = 10;
        row.middle_boss_monster_effect_max_value = 12;
        row.continental_boss_effect_max_value = 15;
    }
}
