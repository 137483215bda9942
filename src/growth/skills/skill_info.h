#pragma once
// What the detail panel says about a hero skill, a fairy skill or a special attack.
#include "data/characters.h"
#include "data/skills.h"

struct SkillLevelInfo {
    int level = 0;
    std::string description;
    std::vector<std::pair<std::string, std::string>> stats;  ///< name and value
};

struct SkillInfo {
    std::string name, icon, kind, about;
    int maxLevel = 0;
    SkillLevelInfo now, next;
};

SkillInfo infoOf(const PlayerSkillData& skill);
SkillInfo infoOf(const FairySkillData& skill);
/// Without a next row, both sides show the current one.
SkillInfo infoOf(const PartyData& member, const PartySkillLevelPerData& now, const PartySkillLevelPerData* next);

/// "%", or seconds for a fairy skill that is about time.
std::string unitOf(const FairySkillData& skill);
std::string specialDamageText(const PartyData& member, const PartySkillLevelPerData& level);
std::string specialChanceText(const PartyData& member, const PartySkillLevelPerData& level);
