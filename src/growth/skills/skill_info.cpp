/*
 * Turns skill data into the texts of a detail panel, with the present level on one side and the
 * next on the other. Hero and fairy skills share a template that finds the level and calls a
 * `describe` function for each side; companions' special attacks get their two rows from the
 * caller. The hero's version then reworks the next side, replacing its sentence with a list of
 * stats where there is one.
 */
#include "growth/skills/skill_info.h"

#include "battle/in_game_manager.h"
#include "battle/skills/lasting_bonuses.h"
#include "battle/skills/skill_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "save/user_manager.h"
#include "ui/widgets/numbers.h"

/// `describe` fills in the saved level and the one after it.
template <class Describe> static SkillInfo infoOf(const SkillDataBase& skill, std::string kind, Describe describe) {
    // A skill not yet learned is described from its start level: with a start of 0 the panel
    // compares 0 and 1.
    const UserDetailSkillData* mine = game().UserManager()->m_UserSkillData.GetSkillData(skill.id);
    const int level = mine ? mine->level : skill.start_level;
    SkillInfo info{nameOf(skill.textcode_name), skill.icon_name, std::move(kind), "", skill.max_level};
    info.now = describe(level);
    // Capped at the highest level, so a skill at 10 of 10 shows level 10 on both sides and no row
    // beyond the table is asked for.
    info.next = describe(std::min(level + 1, skill.max_level));
    return info;
}

// --- the hero ---

static std::string kindOf(const PlayerSkillData& skill) {
    if (skill.skill_type == ESKILL_TYPE::ST_ACTIVE) return nameOf("name_active") + ownText("(장착시 스킬 사용)");
    const bool isEffect = skill.player_skill_type == EPLAYER_SKILL_TYPE::PST_COMMON;
    return nameOf(isEffect ? "name_status_effect" : "name_passive") + ownText("(습득시 스킬 적용)");
}

static std::string effectText(const PlayerSkillData& skill, const PlayerLevelPerSkillData& level) {
    using enum ESTATUS_EFFECT_TYPE;
    const auto type = skill.target_status_effect_type;
    const std::string main = plainNumber(level.main_effect_value), seconds = plainNumber(skill.duration);
    // Most texts take just the main value; the types below replace the list. The order of the
    // numbers must match the placeholders in the localized text.
    std::vector<std::string> numbers{main};
    if (type == SET_OVERCOME) numbers = {main, seconds};
    // This type's value is divided by 100 before display, so a stored 150 reads 1.5.
    if (type == SET_RUNAWAY) numbers = {plainNumber(level.main_effect_value / 100), seconds};
    if (type == SET_FROSTBITE) numbers = {main, plainNumber(level.sub_effect_value)};
    return filledIn(explanationOf(skill.textcode_explain), numbers);
}

/// What the skill raises at that level.
static std::vector<std::pair<std::string, std::string>> statsOf(const PlayerSkillData& skill,
                                                                const PlayerLevelPerSkillData& level) {
    // One value serves each stat that the skill raises; only the names differ.
    const std::string value = exactPercent(level.level_per_percent_value, 1);
    std::vector<std::pair<std::string, std::string>> stats;
    for (ESTATUS_TYPE stat : skill.increase_status_type)
        stats.emplace_back(skill.id == SkillManager::fairySwordBonus ? ownText("요정류 검술 발동 확률 증가")
                                                                     : game().DataManager()->GetStatusTypeName(stat),
                           value);
    return stats;
}

SkillInfo infoOf(const PlayerSkillData& skill) {
    const SkillManager& skills = *game().InGameManager()->SkillManager;
    // Counts PST_COMMON and whatever follows it in the enum, so the order of the enum's values
    // matters here.
    const bool isEffect = skill.player_skill_type >= EPLAYER_SKILL_TYPE::PST_COMMON;
    SkillInfo info = infoOf(skill, kindOf(skill), [&](int level) {
        const auto* row = skills.levelRow(skill.id, level);
        // A level without a row still yields its number, with no description and no stats.
        if (!row) return SkillLevelInfo{level};
        // The numbers of a status effect do not say what it does.
        return SkillLevelInfo{
            level, (isEffect ? effectText(skill, *row) + "\n" : "") + skills.GetPlayerSkillInformation(skill, *row)};
    });
    // The level was capped before, so at the maximum this finds the current row again. Status
    // effects are passed over and keep their sentence, as a stat list would not explain them.
    if (const auto* next = skills.levelRow(skill.id, info.next.level); next && !isEffect)
        info.next.stats = statsOf(skill, *next);
    // The next side carries either stats or a sentence, not both. A skill that raises no stat
    // keeps the sentence.
    if (!info.next.stats.empty()) info.next.description.clear();
    return info;
}

// --- the fairy ---

std::string unitOf(const FairySkillData& skill) { return addsSeconds(skill.id) ? nameOf("name_sec") : "%"; }

SkillInfo infoOf(const FairySkillData& skill) {
    const char* kind = skill.skill_type == ESKILL_TYPE::ST_ACTIVE ? "name_active" : "name_passive";
    // Fairy skills have no rows per level; their value grows in proportion, so 1.5 per level comes
    // to 6 at level 4.
    return infoOf(skill, nameOf(kind), [&](int level) {
        return SkillLevelInfo{level, explanationOf(skill.textcode_explain) + " +" +
                                         plainNumber(skill.value * float(level)) + unitOf(skill)};
    });
}

// --- the companions ---

std::string specialDamageText(const PartyData& member, const PartySkillLevelPerData& level) {
    // The row's addition is a share of the base damage: a base of 2 with 0.5 added gives 2 * 1.5 =
    // 3.
    return numberText(member.special_attack_damage * (1 + level.addtive_damage_amount), Measure::Amount);
}

std::string specialChanceText(const PartyData& member, const PartySkillLevelPerData& level) {
    // Here the addition is plain, unlike the damage: 0.1 and 0.05 give a chance of 0.15.
    return numberText(member.special_attack_chance + level.addtive_chance_amount, Measure::Percent);
}

SkillInfo infoOf(const PartyData& member, const PartySkillLevelPerData& now, const PartySkillLevelPerData* next) {
    auto describe = [&](const PartySkillLevelPerData& row) {
        return SkillLevelInfo{row.target_level,
                              "",
                              {{ownText("데미지"), specialDamageText(member, row)},
                               {ownText("발동 확률"), specialChanceText(member, row)}}};
    };
    // Filled by position, so the values must follow the field order of SkillInfo. Name, icon, text
    // and highest level come from the current row even when a next one exists.
    return {nameOf(now.textcode_name),           now.icon_name, nameOf("name_special_attack_kind"),
            explanationOf(now.textcode_explain), now.max_level, describe(now),
            describe(next ? *next : now)};
}
