/*
 * Holds a table that turns a skill's id into what the skill does, as flags and one function of the
 * skill's value. Each row fills either damage or changes: SkillObj takes a row with damage as an
 * attack and calls changes for the others without a null check, which is why 500023 returns an
 * empty list. The two attacks scale differently: 500004 makes 6 of a value of 5 amplified by 20,
 * while 500009 makes 3.2 of 300 and 20. Fields in a row must follow their order in SkillRule, as
 * designated initializers require.
 */
#include "battle/skills/skill_rules.h"

using enum ESTATUS_TYPE;
using Changes = std::vector<StatChange>;

/// So many percent more.
static StatChange more(ESTATUS_TYPE stat, double percent) { return {stat, 0, 1 + percent / 100}; }
// Sets the flat amount and leaves the factor at its default, while the helpers beside it set the
// factor: more with 20 gives 1.2, and faster with 1.25 gives 0.8 of the time between attacks.
static StatChange points(ESTATUS_TYPE stat, double amount) { return {stat, amount}; }
/// Attack speed is the time between two attacks.
static StatChange faster(double times) { return {ST_ATTACK_SPEED, 0, 1 / times}; }

// clang-format off
static const SkillRule rules[] = {
    // of the light
    {.id = 500004, .isAmplified = true, .damage = [](double v, double a) { return v * (a + 100) / 100; }},
    {.id = 500005, .isAmplified = true, .shields = true, .changes = [](double v) { return Changes{points(ST_ARMOR_RATE, v)}; }},
    {.id = 500006, .isAmplified = true, .shields = true, .transforms = true,
     .changes = [](double v) { return Changes{more(ST_DAMAGE, v), more(ST_HEALTH_POINT, 100), faster(1.5)}; }},
    {.id = 500007, .shields = true, .changes = [](double v) { return Changes{more(ST_STAMINA, v), more(ST_HEALTH_POINT, v)}; }},
    {.id = 500008, .helpsFairy = true, .feverAttack = true, .changes = [](double) { return Changes{faster(3)}; }},
    // of the dark
    {.id = 500009, .isAmplified = true, .damage = [](double v, double a) { return (v + a) / 100; }},
    {.id = 500010, .isAmplified = true, .shields = true, .changes = [](double v) { return Changes{points(ST_DODGE_RATE, v)}; }},
    {.id = 500011, .isAmplified = true, .shields = true, .transforms = true,
     .changes = [](double v) { return Changes{more(ST_DAMAGE, v), faster(1.5)}; }},
    {.id = 500012, .isAmplified = true, .shields = true,
     .changes = [](double v) { return Changes{more(ST_DAMAGE, v), points(ST_PENETRAION_RATE, v)}; }},
    {.id = 500013, .helpsFairy = true, .isAmplified = true, .exposes = true,
     .changes = [](double v) { return Changes{points(ST_CRITICAL_CHANCE, v + 0.5), faster(2)}; }},
    // with one hand
    {.id = 500014, .changes = [](double v) { return Changes{points(ST_ARMOR_RATE, v)}; }},
    {.id = 500015, .changes = [](double v) { return Changes{faster(1 + v / 100)}; }},
    {.id = 500016, .changes = [](double v) { return Changes{more(ST_DAMAGE, v)}; }},
    {.id = 500017, .changes = [](double v) { return Changes{points(ST_PENETRAION_RATE, v)}; }},
    {.id = 500018, .helpsFairy = true, .endsWithFairy = true, .changes = [](double v) { return Changes{more(ST_GODS_GRACE, v), more(ST_DAMAGE, v)}; }},
    // with two hands
    {.id = 500019, .changes = [](double v) { return Changes{points(ST_ARMOR_RATE, v)}; }},
    {.id = 500020, .changes = [](double v) { return Changes{points(ST_DODGE_RATE, v)}; }},
    {.id = 500021, .changes = [](double v) { return Changes{points(ST_PENETRAION_RATE, v)}; }},
    {.id = 500022, .changes = [](double v) { return Changes{points(ST_HIT_RATE, v)}; }},
    {.id = 500023, .heals = true, .changes = [](double) { return Changes{}; }},
};
// clang-format on

const SkillRule* skillRule(int id) {
    // The first match wins, so an id may stand in one row only. The table is static, so a caller
    // can keep the pointer.
    for (const SkillRule& rule : rules)
        if (rule.id == id) return &rule;
    // UseSkill takes null as a skill that cannot be used and releases its object.
    return nullptr;
}
