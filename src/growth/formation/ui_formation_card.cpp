/*
 * Draws a formation card and answers what the player may do with its formation. The answers are
 * read afresh from the user's saved data at each call, so only the pointer to the formation's row
 * is kept. Ownership is the base: a missing saved record means not purchased, and the level rows,
 * the equipped state and the reinforce test follow from it. The free function arrange places six
 * nodes for the card.
 */
#include "growth/formation/ui_formation_card.h"

#include "battle/formation_manager.h"
#include "battle/in_game_manager.h"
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
#include "save/user_manager.h"

using namespace engine;

COMPONENT(UIFormationCard);

void arrange(Node& six, const FormationData& formation, float unit) {
    // Children are found by their names "0", "1" and so on. With the centre at (1, 1) and a unit
    // of 22, a place at (3, 1) lands at (44, 0).
    const auto places = placesOf(formation);
    for (size_t i = 0; i < places.size(); i++)
        six.find(std::to_string(i))->setPosition((places[i] - centerOf(formation)) * unit);
    // A copy of the list is sorted, because toFront changes the order of the children themselves.
    // For heights 30, 10 and -20 the piece at -20 is moved last and so ends in front.
    std::vector<Node*> byHeight(six.children());
    std::sort(byHeight.begin(), byHeight.end(), [](Node* a, Node* b) { return a->position().y > b->position().y; });
    for (Node* piece : byHeight) piece->toFront();
}

void UIFormationCard::parts(Binder& b) {
    b("", m_CardButton);
    b("SelectedImage", m_SelectedImage);
    b("EquippedPanel", m_EquippedPanel);
    b("NamePanel/Text", m_NameText);
    b("LevelNameText", m_LevelNameText);
    b("IconImage", m_IconImage);
    b("InformationPanel/FormationIcons", m_FormationIcons);
    b("InformationPanel/NonePurchasedPanel", m_NonePurchasedPanel);
}

// --- the saved formation ---

const UserDetailFormationData* UIFormationCard::GetUserDetailFormationData() const {
    // Null both before Setup and for a formation that the player does not own.
    return m_FormationData ? game().UserManager()->m_UserFormationData.GetFormationData(m_FormationData->formation_type)
                           : nullptr;
}

const FormationLevelPerData* UIFormationCard::levelRow(int above) const {
    const auto* owned = GetUserDetailFormationData();
    return owned ? game().InGameManager()->FormationManager->GetFormationLevelPerData(owned->formation_type,
                                                                                      owned->level + above)
                 : nullptr;
}
const FormationLevelPerData* UIFormationCard::GetFormationLevelPerData() const { return levelRow(0); }
const FormationLevelPerData* UIFormationCard::GetFormationNextLevelPerData() const { return levelRow(1); }

bool UIFormationCard::IsEquipped() const {
    // The ownership test comes first because it also ensures that m_FormationData is set.
    return IsPurchased() &&
           game().UserManager()->m_UserFormationData.m_CurSetFormation == m_FormationData->formation_type;
}

bool UIFormationCard::IsCanReinforce() const {
    const auto* owned = GetUserDetailFormationData();
    const auto* now = GetFormationLevelPerData();
    // A row in `now` implies a saved record, so `owned` is not null where its experience is read.
    return now && GetFormationNextLevelPerData() && owned->exp >= now->level_up_exp_max;
}

// --- display ---

void UIFormationCard::Setup(const FormationData& data) {
    // Stored before anything else, since the ownership questions below read it.
    m_FormationData = &data;
    m_NameText->setText(nameOf(data.textcode_name));
    m_IconImage->setSprite(iconOf(data.icon_name));
    m_NonePurchasedPanel->show(!IsPurchased());
    m_EquippedPanel->show(IsEquipped());
    const auto* owned = GetUserDetailFormationData();
    m_LevelNameText->setText(owned ? "Lv." + std::to_string(owned->level) : "");
    SetupFormationIcons();
}

void UIFormationCard::SetupFormationIcons() { arrange(*m_FormationIcons, *m_FormationData, 22); }
