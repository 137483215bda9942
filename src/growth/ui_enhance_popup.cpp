/*
 * Raises the level of an essence or of a hero skill on one popup with a panel for each. Opening
 * shows the matching panel, and Setup remembers the data row and draws its level, price and
 * chance. A click on the panel's button makes one attempt on the remembered row and then runs the
 * same Setup again, so the numbers follow the result. Levels and points aren't kept here but read
 * anew from the user data, the essences and the skill manager on each Setup. Closing redraws the
 * hub, if it is open.
 */
#include "growth/ui_enhance_popup.h"

#include "battle/in_game_manager.h"
#include "battle/skills/skill_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "growth/fairy/essences.h"
#include "growth/hub/ui_character_total_popup.h"
#include "items/purchase/cost_view.h"
#include "save/user_manager.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_item_card.h"
#include "ui/widgets/ui_stats_info.h"

using namespace engine;

COMPONENT(UIEnhancePopup);

static SkillManager& skills() { return *game().InGameManager()->SkillManager; }

// A closed hub is left alone.
static void refreshHub() {
    UICharacterTotalPopup& hub = *game().SubPopupPanel()->m_UICharacterTotalPopup;
    if (hub.isOpen()) hub.Setup();
}

void UIEnhancePopup::parts(Binder& b) {
    b("TouchPanel", m_closeButton);
    b("Content/CloseButton", closeButton_);
    b("Content/FairyResearchPanel", essencePanel_);
    b("Content/FairyResearchPanel/UIIconCard", m_UIIconCard);
    b("Content/FairyResearchPanel/NameText", m_descText);
    b("Content/FairyResearchPanel/StatusInformation", essenceValue_);
    b("Content/FairyResearchPanel/ItemList", m_materialItemCards);
    b("Content/FairyResearchPanel/ProbabilityText", m_ProbabilityText);
    b("Content/FairyResearchPanel/EnhanceButton", m_enhanceButton);
    b("Content/PlayerSkillPanel", skillPanel_);
    b("Content/PlayerSkillPanel/IconImage", m_PlayerSkillIconImage);
    b("Content/PlayerSkillPanel/NameText", m_PlayerSkillNameText);
    b("Content/PlayerSkillPanel/LeftPanel/Title", currentTitle_);
    b("Content/PlayerSkillPanel/LeftPanel/InformationText", m_PlayerSkillCurrentLevelInformationText);
    b("Content/PlayerSkillPanel/RightPanel/Title", nextTitle_);
    b("Content/PlayerSkillPanel/RightPanel/InformationText", m_PlayerSkillNextLevelInformationText);
    b("Content/PlayerSkillPanel/Owned/Value", ownedPoints_);
    b("Content/PlayerSkillPanel/NeedPoint/Value", m_PlayerSkillNeedPointText);
    b("Content/PlayerSkillPanel/ReinforceProbabilityText", m_PlayerSkillReinforceProbabilityText);
    b("Content/PlayerSkillPanel/ReinfoceButton", m_PlayerSkillReinfoceButton);
}

void UIEnhancePopup::Init() {
    m_closeButton->clicked.add(this, [this] { ClosePopup(); });
    closeButton_->clicked.add(this, [this] { OnClickCloseButton(); });
    m_enhanceButton->clicked.add(this, [this] { OnClickEnhanceButton(); });
    m_PlayerSkillReinfoceButton->clicked.add(this, [this] { OnClickPlayerSkillReinforceButton(); });
}

// The visible close button plays a sound, while a touch on the panel behind it closes silently.
void UIEnhancePopup::OnClickCloseButton() {
    playCancelSound();
    ClosePopup();
}

// Essence upgrades reach the hub only here, while a skill that went up has already refreshed it
// from its own click handler.
void UIEnhancePopup::ClosePopup() {
    UIPopupBase::ClosePopup();
    refreshHub();
}

// The click handlers test these pointers, so a click after this does nothing until the next Setup.
void UIEnhancePopup::Release() {
    m_fairyResearchData = nullptr;
    m_playerSkillData = nullptr;
}

// --- an essence ---

void UIEnhancePopup::ShowPopup(const FairyResearchData& essence) {
    open();
    essencePanel_->show();
    skillPanel_->hide();
    Setup(essence);
}

void UIEnhancePopup::Setup(const FairyResearchData& essence) {
    m_fairyResearchData = &essence;
    UserFairyData& fairy = game().UserManager()->m_UserFairyData;
    const int level = essences::recordOf(essence).level;
    // Null when there is no further step, and the chance gives way to "MAX LEVEL".
    const FairyUpgradeData* step = essences::nextStep(essence);
    m_descText->setText(nameOf("name_enhance") + " : " + nameOf(essence.textcode_name));
    m_UIIconCard->Setup(&essence);
    m_UIIconCard->SetTranscendence("+" + std::to_string(level));
    // The second value is for the next level, held at the maximum: with a maximum of 10, level 9
    // asks for 10, and level 10 asks for 10 again.
    essenceValue_->Setup(nameOf(essence.textcode_name), fairy.GetFairyResearchValue(essence.id),
                         fairy.GetFairyResearchValue(essence.id, std::min(level + 1, essence.max_level)),
                         ENUMBER_TYPE::NT_PERCENT);
    m_materialItemCards->Show(Cost::item(essence.id, essence.required_material_count));
    m_ProbabilityText->setText(step ? nameOf("name_upgrade_success_rate") + " : " +
                                          numberText(step->research_probability, Measure::Percent)
                                    : "MAX LEVEL");
    showState(m_enhanceButton->node(), possibleIf(essences::canUpgrade(essence)));
}

void UIEnhancePopup::OnClickEnhanceButton() {
    if (!m_fairyResearchData) return;
    essences::upgrade(*m_fairyResearchData);
    // Runs whatever came of the attempt, so level, material and button are brought up to date
    // after a failed one too.
    Setup(*m_fairyResearchData);
}

// --- a hero skill ---

void UIEnhancePopup::ShowPlayerSkillPopup(const PlayerSkillData& skill) {
    open();
    essencePanel_->hide();
    skillPanel_->show();
    Setup(skill);
}

void UIEnhancePopup::Setup(const PlayerSkillData& skill) {
    m_playerSkillData = &skill;
    const auto* mine = skills().mine(skill.id);
    if (!mine) return;
    const auto* now = skills().levelRow(skill.id, mine->level);
    // At the highest level there is no next row. Below it, this row supplies just the title and
    // the description: at level 3 the text on the right comes from row 4, but the price and the
    // chance come from row 3, the level that is being left.
    const auto* next = mine->level < skill.max_level ? skills().levelRow(skill.id, mine->level + 1) : nullptr;
    const int points = skills().GetCurPlayerSkillPoint();
    m_PlayerSkillIconImage->setSprite(iconOf(skill.icon_name));
    m_PlayerSkillNameText->setText(nameOf(skill.textcode_name));
    currentTitle_->setText(ownText("현재 레벨 Lv.{0}", {std::to_string(mine->level)}));
    nextTitle_->setText(next ? ownText("다음 레벨 Lv.{0}", {std::to_string(next->level)}) : "");
    m_PlayerSkillCurrentLevelInformationText->setText(now ? skills().GetPlayerSkillInformation(skill, *now) : "");
    m_PlayerSkillNextLevelInformationText->setText(next ? skills().GetPlayerSkillInformation(skill, *next)
                                                        : "MAX LEVEL");

    // The price and the chance are read from now, so each use below is guarded by this flag, which
    // is false when either row is missing.
    const bool grows = now && next;
    ownedPoints_->setText(std::to_string(points) + "p");
    m_PlayerSkillNeedPointText->setText(grows ? std::to_string(now->required_point) + "p" : "");
    m_PlayerSkillReinforceProbabilityText->setText(
        grows ? ownText("성공 확률 {0}%", {plainNumber(now->level_up_probability)}) : "");
    // At the highest level the button disappears. With too few points it stays and shows that the
    // attempt isn't possible.
    m_PlayerSkillReinfoceButton->node().show(grows);
    showState(m_PlayerSkillReinfoceButton->node(), possibleIf(grows && points >= now->required_point));
}

void UIEnhancePopup::OnClickPlayerSkillReinforceButton() {
    if (!m_playerSkillData) return;
    // The hub is redrawn at once, but only when the level went up. This popup is redrawn either
    // way.
    if (skills().LevelUpPlayerSkill(*m_playerSkillData)) refreshHub();
    Setup(*m_playerSkillData);
}
