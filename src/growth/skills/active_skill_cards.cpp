/*
 * Adds touches to the shared skill view: one card sells a charge of its skill, the other offers
 * its skill for a slot. Both call the base's parts() and onCreated() first, which keeps the common
 * parts bound and the card listening for skill changes. What a choice means is left to the owner,
 * who sets m_OnClickAction.
 */
#include "growth/skills/active_skill_cards.h"

#include "battle/in_game_manager.h"
#include "battle/skills/skill_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "items/purchase/cost_view.h"
#include "items/purchase/purchase.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/widgets/numbers.h"

using namespace engine;

COMPONENT(UIEquippedPlayerActiveSkillCard);
COMPONENT(UISkillEquipCard);

// --- a slot ---

static Cost rechargePrice() { return Cost::goods(EGOODS_TYPE::GT_RUBY, 5); }

void UIEquippedPlayerActiveSkillCard::parts(Binder& b) {
    ActiveSkillView::parts(b);
    b("EmptyPanel", m_CardBtn);
    b("InnerPanel/ResetButton", m_ResetBtn);
    b("SelectImage", m_SelectFrame);
}

void UIEquippedPlayerActiveSkillCard::onCreated() {
    ActiveSkillView::onCreated();
    m_ResetBtn->clicked.add(this, [this] { OnClickReChargeButton(); });
    // Label and purchase both take their price from rechargePrice(), so they cannot differ.
    m_ResetBtn->node().first<CostView>()->Show(rechargePrice());
}

void UIEquippedPlayerActiveSkillCard::OnClickReChargeButton() {
    const PlayerSkillData* skill = GetPlayerSkillData();
    // An empty slot has no charge to buy.
    if (!skill) return;
    // Captures the skill instead of the card, so the charge goes to the skill that was touched
    // even if the slot holds another by then.
    auto recharge = [skill] {
        game().InGameManager()->SkillManager->addCharge(*skill);
        tell("스킬이 충전되었습니다.");
    };
    Purchase{
        .cost = rechargePrice(),
        .whenShort = "루비가 부족합니다.",
        .question = {.key = "notice_recharge_skill",
                     .items = {rechargePrice().parts.front().itemDataBase},
                     .beforeTests = true},
        .done = recharge,
    }
        .start();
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

void UISkillEquipCard::onCreated() {
    ActiveSkillView::onCreated();
    m_button->clicked.add(this, [this] { OnClickButton(); });
}

void UISkillEquipCard::OnClickButton() {
    SetActiveSelect(true);
    if (const auto action = m_OnClickAction) action();  // a copy: the action may set this card up anew
}

void UISkillEquipCard::draw() {
    ActiveSkillView::draw();
    SetActiveEquip(GetUserDetailActiveSkillData());
    // IsEquip() says that the card shows a skill, not that the skill is slotted; the slot mark
    // above covers that. The return protects the pointers below, which are null on an empty card.
    if (!IsEquip()) return;
    m_levelText->setText("Lv." + std::to_string(GetUserDetailPlayerSkillData()->level));
    // Uses allowed per boss fight against the dots in the scene, such as "1 / 3".
    m_NumberOfText->setText(nameOf("name_number_of_triggers") + " " +
                            outOf(GetPlayerSkillData()->max_number_of_uses_for_boss_battle, useDotCount()));
}
