// What the fairy teaches. Points move freely between these skills.
#include "content.h"

namespace {

// Lists the passive skills that the fairy teaches and copies them into their table, one row each.
// The id is the backbone: it names the texts, and its first three digits say which group a skill
// belongs to, which groupOf reads back out. Icon, strength and the stage that opens the skill are
// written by hand, while the kind, the target and the highest level are the same for all. Unlike
// lists that number their rows by position, this one can be reordered without changing an id.
struct Skill {
    // Must be unique, since the text keys are made from it, and must start with 501 to 505. A new
    // skill takes the next free number of its group.
    int id;
    // May be shared: "lion" stands for the boss skills of the hero, the fairy and the party alike.
    // That is why the texts are not keyed by it.
    const char* icon;
    // The name is the title; the other text says in a few words what grows, and ends up as the
    // row's explanation. It has no {0}, so the number itself is not part of it.
    Text name, gives;
    float value;  ///< in percent a level; seconds for the two that are about time
    // Rises within each group but starts low again in the next, so the whole list is not sorted by
    // it. Picking Up Coins, in the last group, opens at stage 1 like the very first skill.
    int unlockStage;
};

// clang-format off
const Skill skills[] = {
    {501000, "sword", {"병사 사냥", "Soldier Hunter", "兵士狩り"},
     {"일반 몬스터 피해", "Damage to soldiers", "一般モンスターへのダメージ"}, 2, 1},
    {501001, "lion", {"보스 사냥", "Boss Hunter", "ボス狩り"},
     {"보스 피해", "Damage to bosses", "ボスへのダメージ"}, 2, 5},
    {501002, "heart", {"회복의 숨", "Healing Breath", "癒しの息"},
     {"생명력 회복", "Regeneration", "HP回復"}, 0.2f, 10},
    {501003, "effect-critical", {"급소 읽기", "Reading the Gap", "急所読み"},
     {"치명타 확률", "Critical chance", "会心率"}, 0.5f, 15},
    {501004, "effect-smite", {"큰 한 방", "One Great Blow", "渾身の一撃"},
     {"치명타 피해", "Critical damage", "会心ダメージ"}, 2, 20},
    {501005, "effect-overcome", {"침착함", "Composure", "冷静"}, {"치명타 저항", "Critical resistance", "会心耐性"}, 0.5f, 30},
    {501006, "effect-reflect", {"굳은살", "Calluses", "剣だこ"},
     {"치명타 피해 감소", "Critical reduction", "会心ダメージ軽減"}, 1, 40},
    {501007, "effect-armor-break", {"바늘귀", "Eye of the Needle", "針の穴"}, {"관통율", "Penetration", "貫通率"}, 0.5f, 50},
    {501008, "effect-hit", {"눈썰미", "Sharp Eyes", "目ざとさ"}, {"명중률", "Accuracy", "命中率"}, 0.5f, 60},
    {501009, "effect-evasion", {"가벼운 발", "Light Feet", "軽い足"}, {"회피율", "Dodge", "回避率"}, 0.4f, 80},
    {501010, "effect-defense", {"겹종이 갑옷", "Double Paper", "重ね紙の鎧"}, {"방어율", "Armour", "防御率"}, 0.4f, 100},
    {502000, "wing", {"날갯짓", "Wingbeat", "羽ばたき"},
     {"요정의 일반 몬스터 피해", "Fairy's damage to soldiers", "妖精の一般モンスターへのダメージ"}, 2, 10},
    {502001, "lion", {"큰 날갯짓", "Great Wingbeat", "大きな羽ばたき"},
     {"요정의 보스 피해", "Fairy's damage to bosses", "妖精のボスへのダメージ"}, 2, 20},
    {502002, "effect-critical", {"반짝임", "Glint", "きらめき"},
     {"요정 치명타 확률", "Fairy's critical chance", "妖精の会心率"}, 0.5f, 30},
    {502003, "effect-smite", {"큰 반짝임", "Great Glint", "大きなきらめき"},
     {"요정 치명타 피해", "Fairy's critical damage", "妖精の会心ダメージ"}, 2, 40},
    {502004, "effect-armor-break", {"빛의 바늘", "Needle of Light", "光の針"},
     {"요정 관통율", "Fairy's penetration", "妖精の貫通率"}, 0.5f, 50},
    {502005, "effect-hit", {"길잡이의 눈", "Guide's Eye", "道しるべの目"},
     {"요정 명중률", "Fairy's accuracy", "妖精の命中率"}, 0.5f, 60},
    {502006, "stone", {"잠재력", "Potential", "潜在力"}, {"요정 잠재력", "Fairy potential", "妖精の潜在力"}, 0.5f, 80},
    {502007, "effect-haste", {"벌새", "Hummingbird", "はちどり"},
     {"요정 공격 속도", "Fairy's attack speed", "妖精の攻撃速度"}, 1, 100},
    {503000, "formation", {"함께 걷기", "Side by Side", "並んで歩く"},
     {"동료의 일반 몬스터 피해", "Companions' damage to soldiers", "仲間の一般モンスターへのダメージ"}, 2, 15},
    {503001, "lion", {"함께 맞서기", "Shoulder to Shoulder", "肩を並べて"},
     {"동료의 보스 피해", "Companions' damage to bosses", "仲間のボスへのダメージ"}, 2, 25},
    {503002, "effect-critical", {"눈짓", "A Knowing Look", "目くばせ"},
     {"동료 치명타 확률", "Companions' critical chance", "仲間の会心率"}, 0.5f, 35},
    {503003, "effect-smite", {"합창", "Chorus", "合唱"},
     {"동료 치명타 피해", "Companions' critical damage", "仲間の会心ダメージ"}, 2, 45},
    {503004, "effect-armor-break", {"틈새 찾기", "Finding the Seam", "すき間探し"},
     {"동료 관통율", "Companions' penetration", "仲間の貫通率"}, 0.5f, 55},
    {503005, "effect-hit", {"예행연습", "Rehearsal", "リハーサル"},
     {"동료 명중률", "Companions' accuracy", "仲間の命中率"}, 0.5f, 65},
    {503006, "effect-haste", {"박자 맞추기", "Keeping Time", "拍子合わせ"},
     {"동료 공격 속도", "Companions' attack speed", "仲間の攻撃速度"}, 1, 80},
    {503007, "formation", {"등장 신호", "Stage Cue", "登場の合図"},
     {"필살기 발동 확률", "Special attack chance", "必殺技の発動率"}, 0.5f, 100},
    {503008, "star", {"하이라이트", "Showstopper", "見せ場"},
     {"필살기 피해", "Special attack damage", "必殺技のダメージ"}, 3, 120},
    {504000, "time", {"긴 축제", "Long Revel", "長い祭り"}, {"피버 시간", "Fever time", "フィーバー時間"}, 0.3f, 12},
    {504001, "icon_fever", {"뜨거운 축제", "Hot Revel", "熱い祭り"},
     {"피버 피해", "Fever damage", "フィーバーダメージ"}, 3, 22},
    {504002, "effect-haste", {"빠른 축제", "Quick Revel", "速い祭り"},
     {"피버 공격 속도", "Fever attack speed", "フィーバー攻撃速度"}, 2, 32},
    {504003, "speed", {"다음 분!", "Next, Please!", "次の方！"},
     {"다음 몬스터 등장", "Next monster sooner", "モンスターの登場速度"}, 1, 42},
    {504004, "debuff_health", {"병사 약화", "Softer Soldiers", "兵士の弱体化"},
     {"일반 몬스터 생명력 감소", "Soldiers' health down", "一般モンスターのHP減少"}, 0.5f, 60},
    {504005, "effect-weak", {"보스 약화", "Softer Bosses", "ボスの弱体化"},
     {"보스 생명력 감소", "Bosses' health down", "ボスのHP減少"}, 0.5f, 90},
    {504006, "shield", {"보스의 빈틈", "Boss's Blind Spot", "ボスの隙"},
     {"보스에게 받는 피해 감소", "Damage from bosses down", "ボスから受けるダメージ減少"}, 1, 110},
    {505000, "gold", {"동전 줍기", "Picking Up Coins", "小銭拾い"}, {"골드 획득", "Gold earned", "獲得ゴールド"}, 3, 1},
    {505001, "bag-coin", {"쌍둥이 동전", "Twin Coins", "双子のコイン"},
     {"골드 두 배 확률", "Double gold chance", "ゴールド二倍の確率"}, 1, 18},
    {505002, "pig", {"돼지 휘파람", "Pig Whistle", "ブタの口笛"},
     {"황금돼지 등장 확률", "Golden pig chance", "黄金のブタの出現率"}, 0.3f, 28},
    {505003, "gold", {"특별한 주머니", "Special Pocket", "特別なポケット"},
     {"특수 코인 획득", "Special coins earned", "特殊コインの獲得"}, 2, 38},
    {505004, "bag", {"장비 냄새", "A Nose for Gear", "装備の匂い"},
     {"장비 획득 확률", "Equipment drops", "装備の獲得率"}, 0.3f, 48},
    {505005, "ring", {"보석 냄새", "A Nose for Jewels", "宝石の匂い"},
     {"악세사리 획득 확률", "Accessory drops", "装飾品の獲得率"}, 0.3f, 58},
    {505006, "sleep", {"자는 동안에도", "Even in Your Sleep", "寝ている間も"},
     {"오프라인 골드", "Offline gold", "オフラインゴールド"}, 3, 68},
    {505007, "chest", {"풍선 상자", "Balloon Box", "風船の箱"},
     {"선물 상자 골드", "Gift box gold", "飛ぶ箱のゴールド"}, 3, 78},
    {505008, "chest", {"순풍", "Fair Wind", "追い風"},
     {"선물 상자 재등장", "Gift box returns sooner", "飛ぶ箱の再登場"}, 1, 88},
};
// clang-format on

/// The group stands in the id: 501 the hero, 502 the fairy, 503 the party, 504 support, 505 supply.
EFAIRY_SKILL_TYPE groupOf(int id) {
    using enum EFAIRY_SKILL_TYPE;
    // Dividing drops the last three digits, and taking away 501 leaves the place in the array:
    // 503007 becomes 503, then 2, which is FST_PARTY. The order of the array is thus the meaning
    // of the digits. Nothing checks the range, so an id outside 501000 to 505999 would read beyond
    // the array; a sixth group needs an entry here first.
    return std::array{FST_PLAYER, FST_FAIRY, FST_PARTY, FST_SUPPORT, FST_SUPPLY}[size_t(id / 1000 - 501)];
}

}  // namespace

// Runs through the list once and makes a complete row from each skill. It keeps no count of its
// own, for the ids are already in the list.
void addFairySkills(Content& c) {
    for (auto& skill : skills) {
        FairySkillData& row = add(c.tables.serializableFairySkillData);
        row.id = skill.id;
        // Every skill here is passive, so it works by being learned and none needs a trigger or a
        // waiting time in its entry.
        row.skill_type = ESKILL_TYPE::ST_PASSIVE;
        // Also the same for all, even for skills that help the hero or the companions. Whom a
        // skill belongs to is told by fairy_skill_type below, not by this field.
        row.skill_target_type = ESKILL_TARGET_TYPE::STT_FAIRY;
        row.icon_name = skill.icon;
        // One key serves both texts, for instance skill_501000, with the name and the explanation
        // registered by separate calls.
        const std::string key = "skill_" + std::to_string(skill.id);
        row.textcode_name = c.texts.name(key, skill.name);
        row.textcode_explain = c.texts.explain(key, skill.gives);
        // Together with the value this sets the ceiling of a skill: Soldier Hunter with 2 percent
        // a level ends at 40 percent, and Long Revel with 0.3 seconds at 6 seconds. Raising it
        // strengthens all the skills at once.
        row.max_level = 20;
        row.value = skill.value;
        // Derived from the id instead of being written in the list, so the two can never disagree.
        row.fairy_skill_type = groupOf(skill.id);
        row.unlock_stage = skill.unlockStage;
    }
}
