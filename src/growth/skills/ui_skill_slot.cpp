#include "growth/skills/ui_skill_slot.h"

#include "battle/in_game_manager.h"
#include "battle/skills/skill_manager.h"
#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"

using namespace engine;

COMPONENT(UISkillSlot);

void UISkillSlot::parts(Binder& b) {
    b("", m_Button);
    b("Icon", m_IconImage);
    b("Acquisition", acquired_);
    b("Lock", lock_);
    b("Chosen", chosen_);
    b("Cost/PointText", m_PointText);
    b("Level/LevelText", m_LevelText);
}

void UISkillSlot::Setup(const PlayerSkillData* skill, bool chosen) {
    const SkillManager& skills = *game().InGameManager()->SkillManager;
    m_skillData = skill;
    chosen_->show(chosen);
    m_IconImage->node().show(skill);
    const auto* mine = skill ? skills.mine(skill->id) : nullptr;
    const bool learned = mine && mine->bIsEquip;
    const bool locked = skill && !learned && !skills.isOpen(*skill);
    acquired_->show(learned);
    lock_->show(locked);
    m_PointText->setText(skill && !learned && !locked ? std::to_string(skill->required_skill_point) : "");
    m_LevelText->setText(mine ? "+" + std::to_string(mine->level) : "");
    for (auto* label : {m_PointText.get(), m_LevelText.get()}) label->node().parent()->show(!label->text().empty());
    if (!skill) return;
    m_IconImage->setSprite(game().ResourcesManager()->GetSprite(E_RESOURCE_TYPE::E_Icon, skill->icon_name));
    m_IconImage->node().opacity = learned ? 1 : locked ? 0.3f : 0.65f;
}
