#include "growth/skills/active_skill_cards.h"

#include "battle/in_game_manager.h"
#include "battle/skills/skill_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/texts.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "growth/screen_helpers.h"
#include "ui/widgets/control_look.h"

using namespace engine;

COMPONENT(UIEquippedPlayerActiveSkillCard);
COMPONENT(UISkillEquipCard);

// --- a slot ---

void UIEquippedPlayerActiveSkillCard::parts(Binder& b) {
    ActiveSkillView::parts(b);
    b("EmptyPanel", m_CardBtn);
    b("InnerPanel/ResetButton", m_ResetBtn);
    b("SelectImage", m_SelectFrame);
}

void UIEquippedPlayerActiveSkillCard::onCreated() {
    ActiveSkillView::onCreated();
    m_ResetBtn->clicked.add(this, [this] { OnClickReChargeButton(); });
}

void UIEquippedPlayerActiveSkillCard::draw() {
    ActiveSkillView::draw();
    //RECHARGE_STATE
}

void UIEquippedPlayerActiveSkillCard::OnClickReChargeButton() {
    const PlayerSkillData* skill = GetPlayerSkillData();
    if (!skill) return;
    //RECHARGE
}

// --- a candidate ---

void UISkillEquipCard::parts(Binder& b) {
    ActiveSkillView::parts(b);
    b("", m_button);
    b("InnerPanel/LevelText", m_levelText);
    b("InnerPanel/NumberOfText", m_NumberOfText);
    b("Select", m_selectImage);
    b("EquippedPanel", m_equipImageTR);
}

void UISkillEquipCard::draw() {
    ActiveSkillView::draw();
    SetActiveEquip(GetUserDetailActiveSkillData());
    if (!IsEquip()) return;
    m_levelText->setText("Lv." + std::to_string(GetUserDetailPlayerSkillData()->level));
    m_NumberOfText->setText(nameOf("name_number_of_triggers") + " " +
                            outOf(GetPlayerSkillData()->max_number_of_uses_for_boss_battle, useDotCount()));
}
