/*
 * Shows the fairy's skills by group and lets the player raise or lower the selected one. A menu
 * toggle loads a group into m_FairySkillDatas, a slot toggle sets slot_, and the two together give
 * the selected skill. Both paths end in OnClickSkillSlot, which redraws the board and the details.
 * The level rules themselves are kept in fairySkills; the buttons here mirror them in their looks.
 */
#include "growth/fairy/ui_fairy_popup_skill.h"

#include "battle/skills/buff_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "growth/fairy/fairy_skills.h"
#include "growth/rating/adventurer_rating.h"
#include "growth/skills/ui_skill_info_panel.h"
#include "save/user_manager.h"
#include "ui/shared/ui_total_help_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/captioned_gauge.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/numbers.h"

using namespace engine;
using enum EFAIRY_SKILL_TYPE;

COMPONENT(UIFairySkillSlot);
COMPONENT(UIFairyPopup_Skill);

// Indexed by the menu toggle, so it must follow the order of the toggles in the scene and have an
// entry for each.
constexpr EFAIRY_SKILL_TYPE m_MenuSkillType[] = {FST_PLAYER, FST_FAIRY, FST_PARTY, FST_SUPPORT, FST_SUPPLY};

// --- a slot ---

void UIFairySkillSlot::parts(Binder& b) {
    b("Content/IconImage", m_iconImage);
    b("Content/NameText", name_);
    b("Content/Gauge/Fill", gauge_);
    b("Content/Gauge/LevelText", m_levelText);
    b("Content/Up", m_UpTR);
    b("Content/Lock", m_lockTR);
    b("Content/Lock/Text", lockText_);
}

void UIFairySkillSlot::Setup(const FairySkillData& skill) {
    const int level = fairySkills::levelOf(skill);
    m_skillData = &skill;
    m_bStageLock = fairySkills::isLocked(skill);
    m_bCanLevelUp = level < skill.max_level;
    m_bCanLevelDown = level > 0;
    m_iconImage->setSprite(iconOf(skill.icon_name));
    name_->setText(nameOf(skill.textcode_name));
    m_levelText->setText(twoDigits(level) + " / " + twoDigits(skill.max_level));
    // The divisor is at least 1, so a maximum of 0 can't cause a division by zero. Level 3 of 10
    // fills 0.3 of the gauge.
    gauge_->amount = float(level) / float(std::max(skill.max_level, 1));
    // Marks a skill that has room to grow. It doesn't look at the points left, so it can show
    // while the up button is not possible.
    m_UpTR->show(!m_bStageLock && m_bCanLevelUp);
    m_lockTR->show(m_bStageLock);
    lockText_->setText(ownText("STAGE {0}", {std::to_string(skill.unlock_stage)}));
}

const UserDetailSkillData* UIFairySkillSlot::UserDetailSkillData() const {
    // Null before Setup has given the slot a skill.
    return m_skillData ? game().UserManager()->m_UserSkillData.GetSkillData(m_skillData->id) : nullptr;
}

// --- the tab ---

void UIFairyPopup_Skill::parts(Binder& b) {
    b.each("LeftPanel/Menu", m_MenuToggles);
    b.each("LeftPanel/Slots", slotToggles_);
    // The same node is bound twice: its children as toggles above, and the node itself here as the
    // parent that showBoard fills with slots.
    b("LeftPanel/Slots", m_UIFairySkillSlots);
    b("LeftPanel/PersonalPerfection", m_PersonalPerfection);
    b("RightPanel/UISkillInfoPanel", m_UISkillInfoPanel);
    b("RightPanel/ConditionText", m_SkillConditionText);
    b("RightPanel/Buttons/UpButton", m_upButton);
    b("RightPanel/Buttons/UpButton/Face/Lock", m_upButtonLockTR);
    b("RightPanel/Buttons/DownButton", m_downButton);
    b("RightPanel/Buttons/DownButton/Face/Lock", m_downButtonLockTR);
}

void UIFairyPopup_Skill::onCreated() {
    m_MenuToggles.bind(this, &UIFairyPopup_Skill::OnClickMenuToggle);
    slotToggles_.bind(this, &UIFairyPopup_Skill::OnClickSkillSlot);
    // The repeat events run the same handlers as the clicks. Each repeat passes through raise or
    // lower, so a run of repeats stops at their limits.
    for (auto* event : {&m_upButton->clicked, &m_upButton->repeated}) event->add(this, [this] { OnClickUpButton(); });
    for (auto* event : {&m_downButton->clicked, &m_downButton->repeated})
        event->add(this, [this] { OnClickDownButton(); });
    m_UISkillInfoPanel->InfoButton().clicked.add(this, [this] { OnClickInfoButton(); });
}

const FairySkillData* UIFairyPopup_Skill::selected() const {
    // Null when the group has fewer skills than slot_ asks for, which also covers an empty group.
    // Callers test for it.
    return slot_ < int(m_FairySkillDatas.size()) ? m_FairySkillDatas[size_t(slot_)] : nullptr;
}

void UIFairyPopup_Skill::OnClickMenuToggle(bool on, int group) {
    if (!m_MenuToggles.accepts(on, group)) return;
    // The new list must be in place before selected() is asked, since that checks slot_ against
    // it.
    m_FairySkillDatas = fairySkills::ofGroup(m_MenuSkillType[group]);
    // Keeps the slot number across groups where it can: slot 2 stays 2 in a group of four, while
    // slot 6 goes back to 0.
    OnClickSkillSlot(true, selected() ? slot_ : 0);
}

void UIFairyPopup_Skill::OnClickSkillSlot(bool on, int slot) {
    if (!slotToggles_.accepts(on, slot)) return;
    slot_ = slot;
    showBoard();
    showSkill();
}

void UIFairyPopup_Skill::showBoard() {
    int levels = 0, most = 0;
    // Fills the slots and adds up the group in one pass. Skills at level 3 of 10 and 5 of 20 give
    // 8 of 30, a gauge of about 0.27.
    fill<UIFairySkillSlot>(*m_UIFairySkillSlots, m_FairySkillDatas, [&](UIFairySkillSlot& slot, auto* skill) {
        slot.Setup(*skill);
        levels += fairySkills::levelOf(*skill);
        most += skill->max_level;
    });
    // An empty group has a sum of 0 for both, and the lower bound of 1 then gives an empty gauge.
    m_PersonalPerfection->show(outOf(levels, most), float(levels) / float(std::max(most, 1)));
}

void UIFairyPopup_Skill::showSkill() {
    const FairySkillData* skill = selected();
    if (!skill) return;
    const int level = fairySkills::levelOf(*skill), points = fairySkills::pointsLeft();
    const bool locked = fairySkills::isLocked(*skill);
    const AdventurerData* rank = adventurerRating::current();
    m_UISkillInfoPanel->SetupInfoPanel(infoOf(*skill));
    m_UISkillInfoPanel->SetupSkillPoint(
        points, rank ? game().DataManager()->calcData.GetMaxFairySkillData(rank->max_level) : 0);
    m_SkillConditionText->setText(
        locked ? ownText("<color=#FF0000>오픈 조건 : 스테이지 {0}</color>", {std::to_string(skill->unlock_stage)})
               : ownText("<color=#06AD50>오픈 완료</color>"));
    m_upButtonLockTR->show(locked);
    m_downButtonLockTR->show(locked);
    // The same three conditions that raise tests: unlocked, below the maximum and a point left.
    // Keep the two in step, or the button will promise something that raise turns down.
    showState(m_upButton->node(), possibleIf(!locked && level < skill->max_level && points > 0));
    // Follows the floor in lower, which is the start level and not 0.
    showState(m_downButton->node(), possibleIf(level > skill->start_level));
}

void UIFairyPopup_Skill::OnClickUpButton() {
    if (selected()) fairySkills::raise(*selected());
    // Goes through the slot handler to redraw, because a raise changes the slot, the group's
    // total, the points and both buttons.
    OnClickSkillSlot(true, slot_);
}

void UIFairyPopup_Skill::OnClickDownButton() {
    if (selected()) fairySkills::lower(*selected());
    OnClickSkillSlot(true, slot_);
}

void UIFairyPopup_Skill::EquipSkillBuff() {
    // The buff is found by the id of the selected skill; without a selection nothing happens.
    if (selected()) buffs().EquipBuff(selected()->id);
}

void UIFairyPopup_Skill::UnEquipSkillBuff() {
    if (selected()) buffs().UnEquipBuff(selected()->id);
}

void UIFairyPopup_Skill::OnClickInfoButton() {
    game().SubPopupPanel()->m_UITotalHelpPopup->ShowFairySkillPointInformationPanel();
}
