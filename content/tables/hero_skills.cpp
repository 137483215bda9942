// The skill board: four strokes of the fairy's sword, and for each camp and each style five skills to call and six
// effects that hits can have. Every step of a group holds one of them.
#include "content.h"

namespace {

using enum EPLAYER_SKILL_TYPE;
using enum EPLAYER_SKILL_AFFILIATION_TYPE;
using enum ESTATUS_TYPE;

// What differs from skill to skill. The rest of a row comes from its group and from the function
// that adds it.
struct Skill {
    // Empty for the bonus, which has nothing to play. It may not be null, because addStroke reads
    // its first character.
    const char* object;  ///< what plays it in battle
    Text name, explain;  ///< {0} seconds, {1} percent
    ESTATUS_TYPE stat;
    // Read in the unit that the skill's text names: Dance of Dawn starts at 4 for four times the
    // damage, its dark twin at 420 for 420%.
    float first, perLevel;  ///< its value in percent
    // Marks a call that strikes instead of strengthening the hero; addCall picks use, property and
    // duration by it.
    bool attack = false;
};

// clang-format off
const Skill strokes[] = {
    {"Skill_FairySword", {"요정류 내려베기", "Fairy Style: Falling Leaf", "妖精流・落ち葉"},
     {"내려베기에 요정의 검이 더해진다. 피해 {0}%", "The fairy's sword joins the down strike. Damage {0}%",
      "振り下ろしに妖精の剣が加わる。ダメージ{0}%"},
     ST_DAMAGE, 30, 6},
    {"Skill_FairySword", {"요정류 올려베기", "Fairy Style: Rising Petal", "妖精流・舞い花"},
     {"올려베기에 요정의 검이 더해진다. 피해 {0}%", "The fairy's sword joins the up strike. Damage {0}%",
      "切り上げに妖精の剣が加わる。ダメージ{0}%"},
     ST_DAMAGE, 35, 7},
    {"Skill_FairySword", {"요정류 돌려베기", "Fairy Style: Pinwheel", "妖精流・風車"},
     {"돌려베기에 요정의 검이 더해진다. 피해 {0}%", "The fairy's sword joins the turning strike. Damage {0}%",
      "回し切りに妖精の剣が加わる。ダメージ{0}%"},
     ST_DAMAGE, 40, 8},
    {"Skill_FairySword", {"요정류 찌르기", "Fairy Style: First Star", "妖精流・一番星"},
     {"찌르기에 요정의 검이 더해진다. 피해 {0}%", "The fairy's sword joins the thrust. Damage {0}%",
      "突きに妖精の剣が加わる。ダメージ{0}%"},
     ST_DAMAGE, 60, 12},
};
// clang-format on
const Skill bonus = {"",
                     {"요정류 비전", "Fairy Style: Secret Scroll", "妖精流・秘伝"},
                     {"요정의 검이 {0}% 강해진다.", "The fairy's sword is {0}% stronger.", "妖精の剣が{0}%強くなる。"},
                     ST_DAMAGE,
                     10,
                     3};

/// Five for the light, the dark, one hand and two hands.
// clang-format off
const Skill calls[4][5] = {
    {{"Skill_ActiveSkill_LightAttack", {"새벽빛 검무", "Dance of Dawn",
     "夜明けの剣舞"}, {"{0}초 동안 공격력의 {1}배로 열 번 벤다.", "Ten cuts in {0} s, {1} times your damage in all.",
     "{0}秒で十回、攻撃力の{1}倍で斬る。"}, ST_DAMAGE, 4, 0.4f, true},
     {"Skill_ActiveSkill_DivineShield", {"햇살 방패", "Sunbeam Shield", "日だまりの盾"},
      {"{0}초 동안 방어율 {1}% 증가", "Armour +{1}% for {0} s", "{0}秒間、防御率+{1}%"}, ST_ARMOR_RATE, 15, 1.5f},
     {"Skill_ActiveSkill_LightKnight", {"빛의 기사", "Knight of Light", "光の騎士"},
      {"{0}초 동안 빛의 갑옷을 입는다. 공격력 {1}% 증가", "Wear light for {0} s. Damage +{1}%",
       "{0}秒間、光の鎧をまとう。攻撃力+{1}%"},
      ST_DAMAGE, 50, 5},
     {"Skill_ActiveSkill_DivineLight", {"첫 햇살", "First Light", "初日の出"},
      {"{0}초 동안 체력 {1}% 증가", "Stamina +{1}% for {0} s", "{0}秒間、体力+{1}%"}, ST_STAMINA, 20, 3},
     {"Skill_ActiveSkill_LightFairy", {"빛의 요정", "Fairy of Light", "光の妖精"},
      {"{0}초 동안 요정이 세 배 빠르게 공격한다.", "For {0} s the fairy attacks three times as fast.",
       "{0}秒間、妖精が三倍速く攻撃する。"},
      ST_ATTACK_SPEED, 10, 1}},
    {{"Skill_ActiveSkill_DarkAttack", {"그믐 검무", "Dance of the New Moon",
     "新月の剣舞"}, {"{0}초 동안 공격력의 {1}%로 열 번 벤다.", "Ten cuts in {0} s, {1}% of your damage in all.",
     "{0}秒で十回、攻撃力の{1}%で斬る。"}, ST_DAMAGE, 420, 42, true},
     {"Skill_ActiveSkill_DarkShield", {"그림자 장막", "Veil of Shadow", "影の帳"},
      {"{0}초 동안 회피율 {1}% 증가", "Dodge +{1}% for {0} s", "{0}秒間、回避率+{1}%"}, ST_DODGE_RATE, 12, 1.2f},
     {"Skill_ActiveSkill_DarkKnight", {"밤의 기사", "Knight of Night", "夜の騎士"},
      {"{0}초 동안 밤의 갑옷을 입는다. 공격력 {1}% 증가", "Wear night for {0} s. Damage +{1}%",
       "{0}秒間、夜の鎧をまとう。攻撃力+{1}%"},
      ST_DAMAGE, 60, 6},
     {"Skill_ActiveSkill_GraceOfDarkness", {"어둠의 은혜", "Grace of the Dark", "闇の恵み"},
      {"{0}초 동안 공격력과 관통율 {1}% 증가", "Damage and penetration +{1}% for {0} s",
       "{0}秒間、攻撃力と貫通率+{1}%"},
      ST_PENETRAION_RATE, 15, 1.5f},
     {"Skill_ActiveSkill_DarkFairy", {"밤의 요정", "Fairy of Night", "夜の妖精"},
      {"{0}초 동안 모든 왕국의 적에게 더 큰 피해를 준다.", "For {0} s all kingdoms take more damage.",
       "{0}秒間、全王国の敵へのダメージが増える。"},
      ST_DAMAGE, 10, 1}},
    {{"Skill_ActiveSkill_Defence", {"방패 올리기", "Raise Shield", "盾構え"},
     {"{0}초 동안 방어율 {1}% 증가", "Armour +{1}% for {0} s", "{0}秒間、防御率+{1}%"}, ST_ARMOR_RATE, 12, 1.2f},
     {"Skill_ActiveSkill_Haste", {"잰걸음", "Quickstep", "早足"},
      {"{0}초 동안 공격 속도 {1}% 증가", "Attack speed +{1}% for {0} s", "{0}秒間、攻撃速度+{1}%"}, ST_ATTACK_SPEED, 25,
      2.5f},
     {"Skill_ActiveSkill_Strength", {"기합", "Battle Cry", "気合い"},
      {"{0}초 동안 공격력 {1}% 증가", "Damage +{1}% for {0} s", "{0}秒間、攻撃力+{1}%"}, ST_DAMAGE, 30, 3},
     {"Skill_ActiveSkill_Cut", {"종이 가르기", "Paper Cut", "紙裂き"},
      {"{0}초 동안 관통율 {1}% 증가", "Penetration +{1}% for {0} s", "{0}秒間、貫通率+{1}%"}, ST_PENETRAION_RATE, 15,
      1.5f},
     {"Skill_ActiveSkill_GraceOfGod", {"신의 박수", "Applause of the Gods", "神の拍手"},
      {"{0}초 동안 신의 은총 {1}% 증가", "Grace +{1}% for {0} s", "{0}秒間、神の恩寵+{1}%"}, ST_GODS_GRACE, 40, 4}},
    {{"Skill_ActiveSkill_GreatswordShield", {"대검 막기", "Greatsword Guard", "大剣の守り"},
     {"{0}초 동안 방어율 {1}% 증가", "Armour +{1}% for {0} s", "{0}秒間、防御率+{1}%"}, ST_ARMOR_RATE, 10, 1},
     {"Skill_ActiveSkill_TapDance", {"탭 댄스", "Tap Dance", "タップダンス"},
      {"{0}초 동안 회피율 {1}% 증가", "Dodge +{1}% for {0} s", "{0}秒間、回避率+{1}%"}, ST_DODGE_RATE, 12, 1.2f},
     {"Skill_ActiveSkill_SkyStrike", {"하늘 가르기", "Split the Sky", "天裂き"},
      {"{0}초 동안 관통율 {1}% 증가", "Penetration +{1}% for {0} s", "{0}秒間、貫通率+{1}%"}, ST_PENETRAION_RATE, 18,
      1.8f},
     {"Skill_ActiveSkill_HawkEye", {"매의 눈", "Hawk Eye", "鷹の目"},
      {"{0}초 동안 명중률 {1}% 증가", "Accuracy +{1}% for {0} s", "{0}秒間、命中率+{1}%"}, ST_HIT_RATE, 15, 1.5f},
     {"Skill_ActiveSkill_LifeBassle", {"앙코르", "Encore", "アンコール"},
      {"생명력 {1}% 회복", "Restores {1}% health", "HPを{1}%回復"}, ST_HEALTH_POINT, 25, 2.5f}},
};
// clang-format on

struct Group {
    // What the skills of one camp or style have in common. The order of groups must match the
    // first index of calls, and the ids count through the groups in the same order.
    const char* key;
    EPLAYER_SKILL_TYPE type;
    EPLAYER_SKILL_AFFILIATION_TYPE affiliation;
    ECAMP_TYPE camp;
    EBATTLE_STYLE_TYPE style;
    // First slot on the board. The fairy holds 0 to 4, a style 5 to 15 and a camp 16 to 26. Both
    // camps share their slots, and so do both styles.
    int firstSlot;
};
const Group groups[] = {
    {"light", PST_LIGHT_CAMP, PSAT_CAMP, ECAMP_TYPE::CT_LIGHT, EBATTLE_STYLE_TYPE::BST_NONE, 16},
    {"dark", PST_DARK_CAMP, PSAT_CAMP, ECAMP_TYPE::CT_DARK, EBATTLE_STYLE_TYPE::BST_NONE, 16},
    {"one_hand", PST_ONE_HAND, PSAT_BATTLE_STYLE, ECAMP_TYPE::CT_NONE, EBATTLE_STYLE_TYPE::BST_ONE_HANDED_SWORD, 5},
    {"two_hand", PST_DOUBLE_HAND, PSAT_BATTLE_STYLE, ECAMP_TYPE::CT_NONE, EBATTLE_STYLE_TYPE::BST_DOUBLE_HANDED_SWORD,
     5},
};
const Group fairySword = {"fairy", PST_FAIRY_SWORD, PSAT_FAIRY_SWORD, ECAMP_TYPE::CT_NONE, EBATTLE_STYLE_TYPE::BST_NONE,
                          0};

// Fills in what all skills share and returns the new row for the caller to finish. Some fields are
// first guesses: addEffect later replaces the icon, the skill type and the status effect.
PlayerSkillData& addSkill(Content& c, int id, const Group& group, int place, int step, int lastLevel) {
    PlayerSkillData& row = add(c.tables.serializablePlayerSkillData);
    row.id = id;
    row.skill_target_type = ESKILL_TARGET_TYPE::STT_PLAYER;
    // Pictures count from 0, so id 500023 shows skill-23.
    row.icon_name = "skill-" + std::to_string(id - 500000);
    row.start_level = 1;
    row.max_level = lastLevel;
    row.slot_index = group.firstSlot + place;
    row.step = step;
    // The price rises in odd numbers: 1, 3, 5, 7 and 9 points for steps 1 to 5.
    row.required_skill_point = 2 * step - 1;
    row.player_skill_affiliation_type = group.affiliation;
    row.player_skill_type = group.type;
    row.camp_type = group.camp;
    row.battle_style_type = group.style;
    row.target_status_effect_type = ESTATUS_EFFECT_TYPE::SET_NONE;
    return row;
}

// Writes the level rows of one skill. It reads the id and the level range from the row, so
// addSkill must have set them before. Chance and value at level 1 are exactly chance and first.
void addSteps(Content& c, const PlayerSkillData& skill, float chance, float chancePerLevel, float first,
              float perLevel) {
    // One level more than there is: screens look ahead.
    for (int level = skill.start_level; level <= skill.max_level + 1; level++) {
        PlayerLevelPerSkillData& row = add(c.tables.serializablePlayerLevelPerSkillData);
        row.target_id = skill.id;
        row.level = level;
        // A stroke starts at 20 and has 39 at level 20; a call passes 100 and 0 and so stays at
        // 100.
        row.activation_probability = chance + chancePerLevel * float(level - 1);
        // Falls by 5 a level until it reaches 30 at level 15, and stays there.
        row.level_up_probability = float(std::max(100 - 5 * (level - 1), 30));
        // The three columns carry the same number. The bonus, with 10 and 3, reaches 67 at level
        // 20.
        row.level_per_percent_value = row.main_effect_value = row.sub_effect_value =
            first + perLevel * float(level - 1);
        // One point up to level 4, two from level 5 and five at level 20.
        row.required_point = 1 + level / 5;
    }
}

// Registers the texts under a key made from the id and ties them to the row. Effects don't pass
// through here, as they borrow the texts of their status effect.
void describe(Content& c, PlayerSkillData& row, const Skill& skill) {
    const std::string key = "skill_" + std::to_string(row.id);
    row.textcode_name = c.texts.name(key, skill.name);
    row.textcode_explain = row.textcode_explain_status = c.texts.explain(key, skill.explain);
    row.increase_status_type = {skill.stat};
    row.skill_key_name = skill.object;
}

// Adds a stroke of the fairy's sword, or the bonus that strengthens them. No duration is set, and
// the texts of these skills put the percentage at {0}, where those of the calls have the seconds.
void addStroke(Content& c, int id, int place, const Skill& skill) {
    auto& row = addSkill(c, id, fairySword, place, place + 1, 20);
    describe(c, row, skill);
    row.skill_type = ESKILL_TYPE::ST_PASSIVE;
    row.player_skill_use_type = EPLAYER_SKILL_USE_TYPE::PSUT_ATTACK;
    row.skill_property = ESKILL_PROPERTY::SP_MAGIC;
    // The bonus has an empty object and gets no animation. The four strokes get l_Skill_1 to
    // l_Skill_4 and their dark twins, from the last digit of the id.
    if (*skill.object) {
        row.light_spine_animation_name = "l_Skill_" + std::to_string(id % 10 + 1);
        row.dark_spine_animation_name = "d_Skill_" + std::to_string(id % 10 + 1);
    }
    addSteps(c, row, 20, 1, skill.first, skill.perLevel);
}

// Adds a skill that the player calls. The five of a group take its first five slots, one on each
// step.
void addCall(Content& c, int id, const Group& group, int place, const Skill& skill) {
    auto& row = addSkill(c, id, group, place, place + 1, 20);
    describe(c, row, skill);
    row.skill_type = ESKILL_TYPE::ST_ACTIVE;
    row.player_skill_use_type = skill.attack ? EPLAYER_SKILL_USE_TYPE::PSUT_ATTACK : EPLAYER_SKILL_USE_TYPE::PSUT_BUFF;
    row.skill_property = skill.attack ? ESKILL_PROPERTY::SP_MAGIC : ESKILL_PROPERTY::SP_UTIL;
    row.start_count = row.max_count = 5;
    row.max_number_of_uses_for_boss_battle = 2;
    // In seconds: an attack lasts 2, anything else 6. The texts show it at {0}.
    row.duration = skill.attack ? 2 : 6;
    row.cool_time_sec = 8;
    row.count_recharge_time_sec = 60;
    // Skills of a camp also carry 5 for each of the four kingdoms; those of a style leave these
    // fields alone.
    if (group.affiliation == PSAT_CAMP)
        row.tribe_damage_reduction_brave_kingdom = row.tribe_damage_reduction_sweet_kingdom =
            row.tribe_damage_reduction_thorn_kindom = row.tribe_damage_reduction_darkness_kingdom = 5;
    // Goes by the end of the object's name, which fits the Knight of Light and the Knight of
    // Night. Renaming either object would cost it its change of clothes.
    if (std::string_view(skill.object).ends_with("Knight")) {
        const std::string look = group.camp == ECAMP_TYPE::CT_LIGHT ? "5" : "4";
        // The three parts take the same number, so that coat, helmet and shoes match: coat/5,
        // helmet/5 and shoes/5 for the light.
        row.skin_name_body = "coat/" + look;
        row.skin_name_hair = "helmet/" + look;
        row.skin_name_foot = "shoes/" + look;
    }
    // Chance 100 without growth: a call does not depend on luck, and only its value rises with the
    // level.
    addSteps(c, row, 100, 0, skill.first, skill.perLevel);
}

/// A skill that gives hits an effect. What its level text is filled with differs by kind.
void addEffect(Content& c, int id, const Group& group, int place) {
    // The ids from 500024 run in step with the enum from SET_OVERCOME on, 24 in a row. A value
    // inserted into that stretch of the enum would shift the effects behind it.
    const int type = id - 500024 + int(ESTATUS_EFFECT_TYPE::SET_OVERCOME);
    // The first five slots of the group belong to its calls, hence 5 + place. There are six
    // effects but five steps, so the last two share step 5.
    auto& row = addSkill(c, id, group, 5 + place, std::min(place + 1, 5), 10);
    // Looks the effect up by position, so the status effects must be in their table before this
    // runs, in the order of the enum.
    auto& effect = c.tables.serializableStatusEffectData.datas[size_t(type)];
    row.skill_type = ESKILL_TYPE::ST_PASSIVE;
    row.player_skill_use_type = EPLAYER_SKILL_USE_TYPE::PSUT_NONE;
    row.skill_property = ESKILL_PROPERTY::SP_UTIL;
    // Replaces the type that addSkill took from the group; affiliation, camp and style stay those
    // of the group.
    row.player_skill_type = PST_COMMON;
    row.icon_name = effect.icon_name;
    row.textcode_name = effect.textcode_name;
    row.textcode_explain = effect.textcode_explain;
    const float amount = float(effect.default_main_effect_value);
    // The ids are asked first, so these four keep their text even if their amount is 0. The texts
    // order their numbers differently: {0} is the effect in the first, the seconds in the second
    // and the chance in the other two.
    row.textcode_explain_status = id == 500024                                   ? "skill_effect_first"
                                  : id == 500027 || id == 500032 || id == 500038 ? "skill_effect_seconds"
                                  : amount == 0                                  ? "skill_effect_plain"
                                                                                 : "skill_effect_chance";
    row.target_status_effect_type = ESTATUS_EFFECT_TYPE(type);
    row.duration = float(effect.default_duration);
    // Each level adds a tenth of the default, so level 10 has 1.9 times the amount. An amount of 0
    // stays 0, which is why those effects have a text without it.
    addSteps(c, row, 10, 1, amount, amount / 10);
}

}  // namespace

// Needs the status effects in their table already. The ids leave no gap: strokes 500000 to 500003,
// calls to 500023, effects to 500047, and the bonus 500048.
void addHeroSkills(Content& c) {
    c.texts.explain("skill_effect_first",
                    {"{1}초 동안 유지, 효과 {0}", "Lasts {1} s, effect {0}", "{1}秒間持続、効果{0}"});
    c.texts.explain("skill_effect_seconds",
                    {"{0}초 동안 유지, 효과 {1}", "Lasts {0} s, effect {1}", "{0}秒間持続、効果{1}"});
    c.texts.explain("skill_effect_chance", {"확률 {0}%, {1}초 동안 유지, 효과 {2}",
                                            "{0}% chance, lasts {1} s, effect {2}", "確率{0}%、{1}秒間持続、効果{2}"});
    c.texts.explain("skill_effect_plain",
                    {"확률 {0}%, {1}초 동안 유지", "{0}% chance, lasts {1} s", "確率{0}%、{1}秒間持続"});
    for (int i = 0; i < 4; i++) addStroke(c, 500000 + i, i, strokes[i]);
    // g picks the group and its row of calls together. The third call of the dark gets 500004 + 5
    // + 2 = 500011.
    for (int g = 0; g < 4; g++)
        for (int i = 0; i < 5; i++) addCall(c, 500004 + 5 * g + i, groups[g], i, calls[g][i]);
    for (int g = 0; g < 4; g++)
        for (int i = 0; i < 6; i++) addEffect(c, 500024 + 6 * g + i, groups[g], i);
    // Place 4 puts the bonus right behind the four strokes, in slot 4 and on step 5, though its id
    // comes last.
    addStroke(c, 500048, 4, bonus);
}
