/*
 * Draws an active skill with its charges and keeps the picture current in two ways: by the skill
 * manager's change event and by a look at the next charge's time stamp in each frame. Both Setup
 * methods end in draw(), which also decides through nextCharge_ whether onFrame() has anything to
 * wait for. Derived cards add touches or extend draw().
 */
#include "growth/skills/active_skill_view.h"

#include "battle/in_game_manager.h"
#include "battle/skills/skill_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/time_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "save/user_manager.h"
#include "ui/navigation.h"
#include "ui/shared/ui_info_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/countdown.h"
#include "ui/widgets/numbers.h"

using namespace engine;

COMPONENT(UIActiveSkillInfo);
COMPONENT(UIActiveSkillSlot);

static SkillManager& skills() { return *game().InGameManager()->SkillManager; }

void ActiveSkillView::parts(Binder& b) {
    b("InnerPanel", filled_);
    b("InnerPanel/IconImage", m_IconImage);
    b("InnerPanel/CountText", m_CountText);
    b.maybe("AddIconImage", empty_);
    b.maybe("InnerPanel/NameText", m_NameText);
    b.maybe("InnerPanel/ResetTime", resetTime_);
    if (resetTime_) b("InnerPanel/ResetTime/AmountText", countdown_);
    // Without the dots in the scene the list stays empty, useDotCount() is 0 and the loop in
    // draw() does nothing.
    if (node().find("InnerPanel/UseCount")) b.each("InnerPanel/UseCount", m_CountImages);
}

void ActiveSkillView::onCreated() {
    skills().skillsChanged.add(this, [this] {
        if (!isActive()) return;
        // A card without a slot redraws its own skill; one with a slot asks for the slot's content
        // again, as another skill may be in it now.
        if (slot_ < 0) draw();
        else Setup(slot_);
    });
}

/// The charges of a skill that is in no slot return without an event.
void ActiveSkillView::onFrame() {
    // Fires once per stamp: draw() sets nextCharge_ to 0 or to a stamp still ahead.
    if (nextCharge_ && game().TimeManager()->GetRemainTime(nextCharge_) < 0) draw();
}

void ActiveSkillView::Setup(int skillSlotIdx) {
    slot_ = skillSlotIdx;
    Setup(skills().inSlot(skillSlotIdx));
}

void ActiveSkillView::Setup(const PlayerSkillData* skill) {
    // A skill that the hero has not learned counts as none and gives the empty look.
    skill_ = skill && skills().mine(skill->id) ? skill : nullptr;
    draw();
}

UserDetailPlayerSkillData* ActiveSkillView::GetUserDetailPlayerSkillData() const {
    return skill_ ? skills().mine(skill_->id) : nullptr;
}

const UserDetailActiveSkillData* ActiveSkillView::GetUserDetailActiveSkillData() const {
    auto& slots = game().UserManager()->m_UserSkillData.activeSkillSlot;
    return skill_ ? slots.find(&UserDetailSkillData::id, skill_->id) : nullptr;
}

void ActiveSkillView::draw() {
    const auto* mine = GetUserDetailPlayerSkillData();
    // Cleared before the early return, so an emptied card does not keep waiting for the old
    // charge.
    nextCharge_ = 0;
    filled_->show(mine);
    if (empty_) empty_->show(!mine);
    m_CountText->setText(mine ? outOf(mine->count, skill_->max_count) : "");
    if (!mine) return;
    m_IconImage->setSprite(iconOf(skill_->icon_name));
    if (m_NameText) m_NameText->setText(nameOf(skill_->textcode_name));
    // With 2 uses allowed and 3 dots, the first two get the default colour and the third the dark
    // one.
    for (int i = 0; i < useDotCount(); i++)
        m_CountImages[size_t(i)]->colour =
            i < skill_->max_number_of_uses_for_boss_battle ? Colour() : Colour::hex("1F2837");

    // Only a stamp still ahead is kept. One already past would make onFrame() redraw in every
    // frame.
    if (mine->count < skill_->max_count && game().TimeManager()->GetRemainTime(mine->rechargeTimeStamp) > 0)
        nextCharge_ = mine->rechargeTimeStamp;
    if (!resetTime_) return;
    resetTime_->show(nextCharge_);
    countdown_->until(nextCharge_, 2);
}

// --- before a fight ---

void UIActiveSkillInfo::onCreated() {
    ActiveSkillView::onCreated();
    node().need<Button>().clicked.add(this, [this] { OnClickButton(); });
}

void UIActiveSkillInfo::OnClickButton() {
    if (IsEquip()) game().SubPopupPanel()->m_UIInfoPopup->ShowPopup(GetPlayerSkillData());
    else goTo("UICharacterTotalPopup 0 4");
}
