/*
 * Reads the fairy's passive skills from the data table and moves their levels one step at a time.
 * raise and lower test the limits, then share changeLevel, which tells the player about the
 * change, stores it and sets up the battle buffs again. Levels live in the save; a skill without a
 * record there counts as being at its start level.
 */
#include "growth/fairy/fairy_skills.h"

#include "battle/in_game_manager.h"
#include "battle/skills/buff_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/texts.h"
#include "core/utils.h"
#include "data/bonuses_without_effect.h"
#include "data/data_manager.h"
#include "growth/skills/skill_info.h"
#include "items/power_rise.h"
#include "save/user_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/numbers.h"

static UserManager& saved() { return *game().UserManager(); }

std::vector<const FairySkillData*> fairySkills::ofGroup(EFAIRY_SKILL_TYPE group) {
    auto found = all(game().DataManager()->serializableFairySkillData.datas, &FairySkillData::fairy_skill_type, group);
    // Skills without an effect are dropped here, so they get no slot and don't count towards the
    // totals of a group.
    std::erase_if(found, [](auto* skill) { return !hasEffect(skill->id); });
    return found;
}

int fairySkills::levelOf(const FairySkillData& skill) {
    const UserDetailSkillData* mine = saved().m_UserSkillData.GetSkillData(skill.id);
    return mine ? mine->level : skill.start_level;
}

bool fairySkills::isLocked(const FairySkillData& skill) { return saved().m_UserMapData.maxStage < skill.unlock_stage; }
int fairySkills::pointsLeft() { return saved().m_UserFairyData.GetRemainSkillPoint(); }

/// Tells the bonus as it was, and its change.
static void changeLevel(const FairySkillData& skill, int by) {
    const std::string unit = unitOf(skill);
    const ResourcesManager& resources = *game().ResourcesManager();
    // Must be worked out before LevelUpSkill, because levelOf reads the stored level. With a value
    // of 0.5 at level 4, a raise tells 2 and +0.5, and a drop tells 2 and -0.5; the minus sign
    // comes with the number.
    const std::string before = plainNumber(skill.value * float(fairySkills::levelOf(skill))) + unit;
    const std::string change = (by > 0 ? "+" : "") + plainNumber(skill.value * float(by)) + unit;
    game().SubPopupPanel()->m_UIAlertMessagePopup->showTaggedMessage(
        filledIn("{0} {1} <color=#{2}>({3})</color>", {explanationOf(skill.textcode_explain), before,
                                                       UtilsClass::GetHexCodeByColor(resources.RiseColor), change}),
        resources.LargeItemsColor);
    saved().m_UserSkillData.LevelUpSkill(skill.id, by);
    game().InGameManager()->BuffManager->SetupFairySkillBuff();
}

void fairySkills::raise(const FairySkillData& skill) {
    // A locked or full skill ends quietly. The message about points is left for a skill that could
    // otherwise rise.
    if (isLocked(skill) || levelOf(skill) >= skill.max_level) return;
    if (pointsLeft() <= 0) return refuse(notificationOf("notice_not_enough_skillpoint"));
    changeLevel(skill, 1);
    storeTotalPower();
}

void fairySkills::lower(const FairySkillData& skill) {
    // The floor is the start level, not zero: a skill that starts at 1 stays at 1.
    if (levelOf(skill) > skill.start_level) changeLevel(skill, -1);
}
