/*
 * Draws one skill slot from the skill's table row and the player's record of it, both asked of the
 * battle's SkillManager. Setup works out whether the skill is learned, open or displaced by
 * another of its step, and passes the first two to SetActiveEquip and SetActiveLock, which also
 * store them for the getters. The learned mark has its own short animation, which depends on the
 * state stored by the previous call.
 */
#include "growth/skills/ui_skill_slot.h"

#include "battle/in_game_manager.h"
#include "battle/skills/skill_manager.h"
#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "save/user_manager.h"

using namespace engine;

COMPONENT(UISkillSlot);

constexpr float m_fAnimTimeLength = 0.5f;

static SkillManager& skills() { return *game().InGameManager()->SkillManager; }

void UISkillSlot::parts(Binder& b) {
    b("IconImage", m_iconImage);
    b("EquippedImage", m_EquippedImage);
    b("Equip", m_EquipTR);
    b("Acquisition", m_AcquisitionTR);
    b("DontSelected", m_DontSelectedTR);
    b("Lock", m_lockTR);
    b("Price", price_);
    b("Price/SkillPointText", m_skillPointText);
    b("EnhanceText", m_EnhanceText);
}

// Looks the record up at each call instead of keeping it from Setup; an empty slot gives null.
const UserDetailSkillData* UISkillSlot::GetUserSkillData() const {
    return m_skillData ? skills().mine(m_skillData->id) : nullptr;
}

void UISkillSlot::Setup(int skillId) { Setup(skills().row(skillId)); }

void UISkillSlot::Setup(const PlayerSkillData* skill) {
    m_skillData = skill;
    const auto* mine = skill ? skills().mine(skill->id) : nullptr;
    const bool learned = mine && mine->bIsEquip;
    const PlayerSkillData* holder = skill ? skills().learned(*skill, skill->step) : nullptr;
    SetActiveEquip(learned);
    // An empty slot counts as locked. This has to come before the icon's opacity is set, which
    // reads m_bIsLock.
    SetActiveLock(!skill || !skills().isOpen(*skill));
    m_DontSelectedTR->show(holder && holder != skill);
    // The search uses the record's id, so a skill without a record is ruled out first.
    m_EquipTR->show(mine &&
                    game().UserManager()->m_UserSkillData.activeSkillSlot.find(&UserDetailSkillData::id, mine->id));
    m_EnhanceText->setText(mine ? "+" + std::to_string(mine->level) : "");
    m_EquippedImage->node().show(learned);
    m_iconImage->node().show(skill);
    price_->show(skill && !learned);
    // An empty slot has had its marks, icon and price hidden by now; everything below reads the
    // row.
    if (!skill) return;
    m_iconImage->setSprite(iconOf(skill->icon_name));
    m_iconImage->node().opacity = m_bIsLock ? 0.35f : 1;
    m_EquippedImage->setSprite(skill->skill_type == ESKILL_TYPE::ST_ACTIVE ? "ui/ui_skill_active"
                                                                           : "ui/ui_skill_passive");
    m_skillPointText->setText(std::to_string(skill->required_skill_point));
}

void UISkillSlot::SetActiveLock(bool locked) {
    m_bIsLock = locked;
    m_lockTR->show(locked);
}

// Stops a shrink still under way and restores full size first. Without that, a mark shown again
// halfway through would stay small and then be hidden by the old timeline.
void UISkillSlot::SetActiveEquip(bool learned) {
    shrinking_.stop();
    m_AcquisitionTR->setScale(1);
    // The exchange stands first so that the new state is stored even when the other tests fail.
    // Only a change from learned to not learned on an active slot shrinks; all else shows or hides
    // the mark at once.
    const bool shrinks = std::exchange(m_bIsAcquisition, learned) && !learned && isActive();
    if (!shrinks) return m_AcquisitionTR->show(learned);
    shrinking_ = Timeline()
                     .ramp(m_fAnimTimeLength, [this](float t) { m_AcquisitionTR->setScale(1 - t); })
                     .call([this] { m_AcquisitionTR->hide(); })
                     .play(*this);
}

// Forgets the learned state, so the first Setup after the slot returns cannot start a shrink for a
// change made meanwhile.
void UISkillSlot::onDisabled() { m_bIsAcquisition = false; }
