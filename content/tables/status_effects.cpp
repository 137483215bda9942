// What a hit can leave behind. The first fourteen are the bosses', the others come from the hero's skills.
#include "content.h"

namespace {

// One row of the effects array below. A row's position is its enum value, because addStatusEffects
// casts the index to ESTATUS_EFFECT_TYPE, so rows must keep the order of that enum. Moving one
// changes its id and its kind together.
struct Effect {
    // Doubles as the key under which both texts are registered, so two rows with the same icon
    // would also use the same text key.
    const char* icon;
    Text name, explain;
    // The first two numbers after the texts, in this order. Bleeding's 4, 2, 1.5 reads as four
    // seconds, an amount of 2, and 1.5 percent a second.
    double seconds, amount;
    double perSecond = 0;  ///< percent of the target's health
    // It comes after perSecond in the braces, so a row that sets it must spell out perSecond too,
    // as in 5, 10, 0, true.
    bool onSelf = false;   ///< the attacker receives it
};

// clang-format off
const Effect effects[] = {
    {"effect-restraint", {"포박", "Bound", "拘束"}, {"공격할 수 없다.", "Cannot attack.", "攻撃できない。"}, 1.5, 0},
    {"effect-steal", {"훔치기", "Theft", "盗み"}, {"속도를 빼앗는다.", "Speed changes hands.", "速さを奪う。"}, 3, 20},
    {"effect-silence", {"침묵", "Silence", "沈黙"},
     {"스킬을 쓸 수 없다.", "Cannot use skills.", "スキルを使えない。"}, 4, 0},
    {"effect-bleed", {"출혈", "Bleeding", "出血"},
     {"계속 피해를 입는다.", "Loses health all the while.", "ダメージが続く。"}, 4, 2, 1.5},
    {"effect-concussion", {"어지럼", "Dizziness", "めまい"},
     {"계속 피해를 입는다.", "Loses health all the while.", "ダメージが続く。"}, 3, 0, 2},
    {"effect-overdose", {"과식", "Overeating", "食べすぎ"},
     {"계속 피해를 입는다.", "Loses health all the while.", "ダメージが続く。"}, 5, 0, 1},
    {"effect-stun", {"기절", "Stun", "気絶"}, {"움직일 수 없다.", "Cannot move.", "動けない。"}, 1, 0},
    {"effect-stone", {"석화", "Petrified", "石化"},
     {"돌이 되어 다치지도 않는다.", "Stone neither moves nor hurts.", "石になり、傷つきもしない。"}, 1, 0},
    {"effect-fear", {"공포", "Fear", "恐怖"},
     {"스킬을 못 쓰고 피해를 입는다.", "No skills, and health runs away.", "スキルを使えず、ダメージを受ける。"}, 2, 0, 1},
    {"effect-sleep", {"수면", "Sleep", "睡眠"},
     {"맞을 때까지 잔다.", "Sleeps until hit.", "攻撃されるまで眠る。"}, 2.5, 0},
    {"effect-weakening", {"쇠약", "Weakening", "衰弱"},
     {"모든 확률 능력치가 내려간다.", "All rates fall.", "命中率などがすべて下がる。"}, 3, 5},
    {"effect-curse", {"저주", "Curse", "呪い"},
     {"준 피해가 돌아온다.", "Damage comes back.", "与えた傷が返ってくる。"}, 3, 0, 1},
    {"effect-hangover", {"숙취", "Hangover", "二日酔い"},
     {"공격이 느려진다.", "Attacks slow down.", "攻撃が遅くなる。"}, 3, 10},
    {"effect-ambush", {"기습", "Ambush", "奇襲"},
     {"치명타에 약해진다.", "Great hits land more often.", "会心を受けやすくなる。"}, 3, 15},
    {"effect-overcome", {"극복", "Overcome", "克服"},
     {"생명력이 {0}%보다 많으면 {1}초 동안 상태이상을 막는다.", "Above {0}% health, wards off effects for {1} s.",
      "HPが{0}%より多ければ{1}秒間状態異常を防ぐ。"},
     4, 30, 0, true},
    {"effect-reflect", {"반사", "Mirror", "反射"},
     {"상태이상을 되돌려 준다.", "Gives effects back.", "状態異常を返す。"}, 4, 10, 0, true},
    {"effect-weakness", {"약점", "Weak Spot", "弱点"},
     {"치명타 확률을 {0}% 낮춘다.", "Critical chance falls by {0}%.", "会心率を{0}%下げる。"}, 4, 10},
    {"effect-stiffness", {"경직", "Stiffness", "硬直"},
     {"적이 멈춘다.", "The foe stands still.", "敵が止まる。"}, 1, 0},
    {"effect-defense", {"수비 태세", "Guard Stance", "守りの構え"},
     {"방어율이 {0}% 오른다.", "Armour rises by {0}%.", "防御率が{0}%上がる。"}, 5, 10, 0, true},
    {"effect-hit", {"집중", "Focus", "集中"},
     {"명중률이 {0}% 오른다.", "Accuracy rises by {0}%.", "命中率が{0}%上がる。"}, 5, 10, 0, true},
    {"effect-lethargy", {"무기력", "Lethargy", "無気力"},
     {"적의 방어율을 {0}% 낮춘다.", "The foe's armour falls by {0}%.", "敵の防御率を{0}%下げる。"}, 5, 8},
    {"effect-haste", {"질주", "Rush", "疾走"},
     {"공격 속도가 {0}% 오른다.", "Attack speed rises by {0}%.", "攻撃速度が{0}%上がる。"}, 4, 15, 0, true},
    {"effect-runaway", {"폭주", "Runaway", "暴走"},
     {"생명력 절반을 걸고 두 배로 친다.", "Half the health, twice the damage.", "HPの半分で二倍の攻撃。"}, 5, 100,
     0, true},
    {"effect-foresight", {"예지", "Foresight", "予知"},
     {"치명타 확률이 조금 오른다.", "Critical chance rises a little.", "会心率が少し上がる。"}, 5, 3, 0, true},
    {"effect-slow", {"둔화", "Slowness", "鈍化"},
     {"적의 공격 속도를 {0}% 낮춘다.", "The foe attacks {0}% slower.", "敵の攻撃速度を{0}%下げる。"}, 4, 15},
    {"effect-evasion", {"잔상", "Afterimage", "残像"},
     {"회피율이 {0}% 오른다.", "Dodge rises by {0}%.", "回避率が{0}%上がる。"}, 5, 10, 0, true},
    {"effect-taunt", {"도발", "Taunt", "挑発"},
     {"적이 스킬을 잊는다.", "The foe forgets its skills.", "敵がスキルを忘れる。"}, 3, 0},
    {"effect-ambition", {"기세", "Bravado", "気勢"},
     {"적의 공격력을 {0}% 낮춘다.", "The foe's damage falls by {0}%.", "敵の攻撃力を{0}%下げる。"}, 4, 10},
    {"effect-weak", {"균열", "Crack", "亀裂"},
     {"맞을 때마다 {0}% 더 아프다.", "Each hit hurts {0}% more.", "受けるダメージが{0}%増える。"}, 5, 10},
    {"effect-frostbite", {"동상", "Frostbite", "凍傷"},
     {"방어율과 속도를 {0}% 낮춘다.", "Armour and speed fall by {0}%.", "防御率と速度を{0}%下げる。"}, 4, 10},
    {"effect-blind", {"실명", "Blindness", "盲目"},
     {"적의 명중률을 {0}% 낮춘다.", "The foe's accuracy falls by {0}%.", "敵の命中率を{0}%下げる。"}, 4, 10},
    {"effect-blinkers", {"눈가리개", "Blinkers", "目隠し"},
     {"상태이상이 많으면 공격이 빗나간다.", "With many effects on it, blows miss.", "状態異常が多いと攻撃が外れる。"},
     2, 0},
    {"effect-stigma", {"마력 낙인", "Magic Stigma", "魔力の烙印"},
     {"치명타 피해가 {0}% 오른다.", "Critical damage rises by {0}%.", "会心ダメージが{0}%上がる。"}, 5, 20, 0, true},
    {"effect-armor-break", {"갑옷 파괴", "Armour Break", "鎧破壊"},
     {"적의 방어율을 {0}% 낮춘다.", "The foe's armour falls by {0}%.", "敵の防御率を{0}%下げる。"}, 5, 15},
    {"effect-weapon-break", {"무기 파괴", "Weapon Break", "武器破壊"},
     {"적의 공격력을 {0}% 낮춘다.", "The foe's damage falls by {0}%.", "敵の攻撃力を{0}%下げる。"}, 5, 15},
    {"effect-smite", {"강타", "Smite", "強打"},
     {"공격력이 {0}% 오른다.", "Damage rises by {0}%.", "攻撃力が{0}%上がる。"}, 4, 15, 0, true},
    {"effect-critical", {"급소 보기", "Keen Eye", "急所狙い"},
     {"치명타 확률이 {0}% 오른다.", "Critical chance rises by {0}%.", "会心率が{0}%上がる。"}, 5, 10, 0, true},
    {"effect-charm", {"매혹", "Charm", "魅了"},
     {"적이 검을 내려놓는다.", "The foe lowers its sword.", "敵が剣を下ろす。"}, 1.2, 0},
};
// clang-format on

}  // namespace

// Turns each array row into a StatusEffectData row, then adds one blessing for each of the two
// camps. Texts are registered on the way, and the codes that come back are stored in the rows.
void addStatusEffects(Content& c) {
    for (int type = 0; type < int(std::size(effects)); type++) {
        const Effect& effect = effects[type];
        // The border is taken from the enum, not from a mark in the row. Overcome stands at index
        // 14, after fourteen boss rows, so a new boss effect has to go in front of it both here
        // and in the enum, or rows change sides.
        const bool boss = type < int(ESTATUS_EFFECT_TYPE::SET_OVERCOME);
        StatusEffectData& row = add(c.tables.serializableStatusEffectData);
        // Ids start at 1 while the enum starts at 0: Bound has type 0 and id 1, Overcome has type
        // 14 and id 15.
        row.id = row.apply_index = type + 1;
        row.textcode_name = c.texts.name(effect.icon, effect.name);
        row.textcode_explain = c.texts.explain(effect.icon, effect.explain);
        row.icon_name = effect.icon;
        // The cast checks nothing. Row 3 becomes enum value 3 whatever its texts say, which is why
        // the array order matters.
        row.status_effect_type = ESTATUS_EFFECT_TYPE(type);
        row.status_effect_cast_type =
            boss ? ESTATUS_EFFECT_CAST_TYPE::SECT_MONSTER : ESTATUS_EFFECT_CAST_TYPE::SECT_PLAYER;
        // Only onSelf decides this, not the caster. The boss rows leave onSelf false, so they
        // carry SETT_MONSTER as well.
        row.status_effect_target_type =
            effect.onSelf ? ESTATUS_EFFECT_TARGET_TYPE::SETT_PLAYER : ESTATUS_EFFECT_TARGET_TYPE::SETT_MONSTER;
        row.status_effect_rating = 1;
        // One chance for each side rather than for each effect: 12 for the bosses' rows, 15 for
        // those from skills.
        row.default_activation_probability = boss ? 12 : 15;
        row.default_duration = effect.seconds;
        // Stays 0 for effects without steady damage. Bleeding brings 1.5 here next to its amount
        // of 2, while Dizziness has only the 2 in this field and an amount of 0.
        row.default_duration_per_effect_value = effect.perSecond;
        // Both values start out equal, and the exception below must come after this line or it
        // would be overwritten. Hangover ends with 3 as its main value and keeps its 10 as the
        // opponent value.
        row.default_main_effect_value = row.default_opponent_effect_value = effect.amount;
        // Its main amount is an immediate hit, in percent of all hit points.
        if (row.status_effect_type == ESTATUS_EFFECT_TYPE::SET_HANGOVER) row.default_main_effect_value = 3;
    }
    // The blessing of each camp.
    using enum ESTATUS_TYPE;
    // The last two members run in parallel: the first amount belongs to the first stat, so dawn
    // gives 40 to ST_DAMAGE and 10 to ST_ARMOR_RATE. Keep both lists equally long. The type is
    // written out because nested braces give the compiler nothing to deduce it from.
    const std::tuple<ECAMP_TYPE, const char*, Text, Text, std::vector<ESTATUS_TYPE>, std::vector<double>> blessings[] =
        {
            {ECAMP_TYPE::CT_LIGHT,
             "blessing_light",
             {"새벽의 축복", "Blessing of Dawn", "夜明けの祝福"},
             {"공격력과 방어율이 잠시 오른다.", "Damage and armour rise for a while.",
              "攻撃力と防御率がしばらく上がる。"},
             {ST_DAMAGE, ST_ARMOR_RATE},
             {40, 10}},
            {ECAMP_TYPE::CT_DARK,
             "blessing_dark",
             {"황혼의 축복", "Blessing of Dusk", "黄昏の祝福"},
             {"공격력과 치명타 확률이 잠시 오른다.", "Damage and critical chance rise for a while.",
              "攻撃力と会心率がしばらく上がる。"},
             {ST_DAMAGE, ST_CRITICAL_CHANCE},
             {40, 10}},
        };
    // The array is const, so these names are const references, and the vectors are copied only
    // when they are assigned to the row.
    for (auto& [camp, key, name, explain, stats, amounts] : blessings) {
        BlessingYouBuffData& row = add(c.tables.serializableBlessingYouBuffData);
        row.camp_type = camp;
        row.textcode_name = c.texts.name(key, name);
        row.textcode_explain = c.texts.explain(key, explain);
        // The same key serves the texts and both icons, so renaming it means renaming the pictures
        // too.
        row.icon_name = row.character_sprite_icon_name = key;
        // A plain two-way choice: a camp other than CT_LIGHT would get the dark animation.
        row.character_effect_spine_ani_name = camp == ECAMP_TYPE::CT_LIGHT ? "light" : "dark";
        row.increase_status_types = stats;
        row.increase_status_amounts = amounts;
        // Both camps share this duration and the cooldown below. In effect the blessings differ
        // only in their second stat.
        row.duration = 15;
        row.cooltime_duration = 120;
    }
}
