// What the stats are called, and what a point of a main stat is worth.
#include "content.h"

namespace {

// The two numbers come last and default to 0, so a stat that converts into nothing can leave them
// out. A single number is damage; health alone needs a 0 before it, as Stamina has.
struct Stat {
    ESTATUS_TYPE type;
    const char* key;
    Text name, explain;
    float damage = 0, health = 0;
};

using enum ESTATUS_TYPE;
// clang-format off
const Stat stats[] = {
    {ST_STRENGTH, "name_strength", {"힘", "Strength", "力"},
     {"공격력을 높인다.", "Raises damage.", "攻撃力を上げる。"}, 1},
    {ST_STAMINA, "name_stamina", {"체력", "Stamina", "体力"},
     {"생명력을 높인다.", "Raises hit points.", "HPを上げる。"}, 0, 30},
    {ST_GODS_GRACE, "stat_gods_grace", {"신의 은총", "Grace", "神の恩寵"},
     {"요정의 공격력을 높인다.", "Raises the fairy's damage.", "妖精の攻撃力を上げる。"}, 5},
    {ST_INTELLIGENCE, "stat_intelligence", {"지능", "Intelligence", "知力"},
     {"마도사의 공격력을 높인다.", "Raises the wizard's damage.", "魔導士の攻撃力を上げる。"}, 1},
    {ST_AGILITY, "stat_agility", {"민첩", "Agility", "敏捷"},
     {"무투가의 공격력을 높인다.", "Raises the fighter's damage.", "武闘家の攻撃力を上げる。"}, 1},
    {ST_MAGIC_ENGINE, "stat_magic_engine", {"마력기관", "Magic Engine", "魔力機関"},
     {"사수의 공격력을 높인다.", "Raises the shooter's damage.", "射手の攻撃力を上げる。"}, 1},
    {ST_ANCIENT_SUMMONING, "stat_ancient_summoning", {"고대소환", "Ancient Summoning", "古代召喚"},
     {"소환사의 공격력을 높인다.", "Raises the summoner's damage.", "召喚士の攻撃力を上げる。"}, 1},
    {ST_DAMAGE, "name_damage", {"공격력", "Damage", "攻撃力"},
     {"한 번 공격할 때 주는 피해.", "What one hit takes.", "一撃のダメージ。"}},
    {ST_HEALTH_POINT, "stat_health", {"생명력", "Hit Points", "HP"},
     {"0이 되면 쓰러진다.", "At 0 you fall.", "0になると倒れる。"}},
    {ST_ATTACK_SPEED, "stat_attack_speed", {"공격 속도", "Attack Speed", "攻撃速度"},
     {"더 자주 공격한다.", "Attacks come sooner.", "より早く攻撃する。"}},
    {ST_HEALTH_REGENERATION, "stat_regeneration", {"생명력 회복", "Regeneration", "HP回復"},
     {"싸우는 동안 회복하는 생명력.", "Hit points that come back in a fight.", "戦闘中に回復するHP。"}},
    {ST_CRITICAL_CHANCE, "stat_critical_chance", {"치명타 확률", "Critical Chance", "会心率"},
     {"치명타가 터질 확률.", "How often a hit is a great one.", "会心の一撃が出る確率。"}},
    {ST_CRITICAL_DAMAGE_RESISTANT, "stat_critical_resistance", {"치명타 저항", "Critical Resistance", "会心耐性"},
     {"치명타를 맞을 확률을 낮춘다.", "Great hits strike you less often.", "会心を受けにくくなる。"}},
    {ST_CRITICAL_DAMAGE, "stat_critical_damage", {"치명타 피해", "Critical Damage", "会心ダメージ"},
     {"치명타가 터질 때 더해지는 피해.", "What a great hit adds.", "会心時に加わるダメージ。"}},
    {ST_CRITICAL_DAMAGE_REDUCTION, "stat_critical_reduction",
     {"치명타 피해 감소", "Critical Reduction", "会心ダメージ軽減"},
     {"받는 치명타 피해를 줄인다.", "Great hits hurt you less.", "受ける会心ダメージを減らす。"}},
    {ST_PENETRAION_RATE, "stat_penetration", {"관통율", "Penetration", "貫通率"},
     {"적의 방어를 뚫는다.", "Goes through armour.", "敵の防御を貫く。"}},
    {ST_ARMOR_RATE, "stat_armor", {"방어율", "Armour", "防御率"},
     {"받는 피해를 줄인다.", "Lowers damage taken.", "受けるダメージを減らす。"}},
    {ST_HIT_RATE, "stat_hit", {"명중률", "Accuracy", "命中率"},
     {"빗나가지 않을 확률.", "How often a blow lands.", "攻撃が当たる確率。"}},
    {ST_DODGE_RATE, "stat_dodge", {"회피율", "Dodge", "回避率"},
     {"적의 공격을 피할 확률.", "How often you slip away.", "攻撃をかわす確率。"}},
    {ST_MOVE_SPEED, "stat_move_speed", {"이동 속도", "Move Speed", "移動速度"},
     {"다음 적에게 더 빨리 간다.", "You reach the next foe sooner.", "次の敵へ早く着く。"}},
};
// clang-format on

}  // namespace

// Fills two tables: one row per stat, then one per category of where stats come from.
void addStats(Content& c) {
    for (auto& stat : stats) {
        StatusDetailData& row = add(c.tables.serializableStatusDetailData);
        row.status_type = stat.type;
        // The split goes by the order of the enum and not by the order of the array above. Moving
        // a value across ST_ANCIENT_SUMMONING in the enum would therefore move that stat to the
        // other group.
        row.status_rating_type =
            stat.type <= ST_ANCIENT_SUMMONING ? ESTATUS_RATING_TYPE::SRT_GENERAL : ESTATUS_RATING_TYPE::SRT_DETAIL;
        // One key serves both the name and the explanation, since the two are registered through
        // separate calls. The keys are used as written, some beginning with "name_" and others
        // with "stat_".
        row.textcode_name = c.texts.name(stat.key, stat.name);
        row.textcode_explain = c.texts.explain(stat.key, stat.explain);
        // This is the worth of a single point: 10 points of Strength count as 10 damage, 10 of
        // Grace as 50, and 10 of Stamina as 300 hit points. The detail stats have 0 in both rates.
        row.convert_damage_rate = stat.damage;
        row.convert_health_point_rate = stat.health;
    }
    using enum ESTATUS_CATEGORY_TYPE;
    // A category needs only a type, a key and a name, and the rows are added in the order of this
    // list.
    const std::tuple<ESTATUS_CATEGORY_TYPE, const char*, Text> categories[] = {
        {SCT_PLAYER, "category_player", {"기사", "Knight", "騎士"}},
        {SCT_EQUIPMENT_ITEM, "category_equipment", {"장비", "Equipment", "装備"}},
        {SCT_ACC_ITEM, "category_accessory", {"악세사리", "Accessories", "装飾品"}},
        {SCT_SKILL, "category_skill", {"스킬", "Skills", "スキル"}},
        {SCT_FAIRY, "category_fairy", {"요정", "Fairy", "妖精"}},
        {SCT_FAIRY_POTENTIAL, "category_potential", {"요정 잠재력", "Fairy Potential", "妖精の潜在力"}},
        {SCT_BOOK, "category_book", {"도감", "Collection", "図鑑"}},
        {SCT_OCCIPIED_GOLD, "category_occupation", {"해방지 골드", "Gold of Freed Towns", "解放地のゴールド"}},
        {SCT_GET_GOLD, "category_gold", {"획득 골드", "Gold Earned", "獲得ゴールド"}},
    };
    for (auto& [type, key, name] : categories) {
        StatusData& row = add(c.tables.serializableStatusData);
        row.status_category_type = type;
        row.textcode_name = c.texts.name(key, name);
        // Categories have no explanation of their own, so the name is registered a second time to
        // give this field a text as well.
        row.textcode_explain = c.texts.explain(key, name);
    }
}
