/*
 * Runs the essence tab: a list of cards on one side, the equipped essence and the summed-up
 * figures on the other. The cards are built once in onCreated; later calls only refresh them. One
 * selected card is shared by the whole panel, and both the panel's buttons and the buttons on the
 * cards act on it. Setup stores the character row first, because showFairy and the equip button
 * read it from there.
 */
#include "growth/fairy/ui_fairy_popup_research.h"

#include "battle/in_game_manager.h"
#include "battle/units/fairy.h"
#include "battle/units/fairy_manager.h"
#include "core/figures/skeleton_controller.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/scroll.h"
#include "engine/widgets/text.h"
#include "growth/dresser.h"
#include "growth/fairy/essences.h"
#include "growth/fairy/ui_fairy_reserch_card.h"
#include "growth/rating/adventurer_rating.h"
#include "save/user_manager.h"
#include "ui/shared/ui_total_help_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_stats_info.h"

using namespace engine;

COMPONENT(UIFairyPopup_Research);

// Feeds the text of one information row; changing it here changes that row and nothing else.
constexpr int feverAttacks = 6;

void UIFairyPopup_Research::parts(Binder& b) {
    b("LeftPanel/AppliedResearch/FairySpine", m_FairySpineCtrl);
    b("LeftPanel/AppliedResearch/MagicCircle", m_MagicCircleImage);
    b("LeftPanel/AppliedResearch/Name/Text", m_CurAppliedResearchNameText);
    b("LeftPanel/Status", m_StatsInfos);
    b("LeftPanel/InfoButton", m_InfoButton);
    b("RightPanel/Scroll View", list_);
    b("RightPanel/Scroll View/Content", cards_);
    b("RightPanel/Buttons/EquipButton", m_EquipButton);
    b("RightPanel/Buttons/UpgradeButton", m_UpgradeButton);
}

void UIFairyPopup_Research::onCreated() {
    fill<UIFairyReserchCard>(*cards_, essences::listed(), [this](UIFairyReserchCard& card, auto* essence) {
        card.Setup(*essence);
        // Kept in the order of essences::listed(), which is also the order that
        // MustClickFairyReserchCardToIndex counts in.
        m_UIFairyReserchCards.push_back(&card);
        // Each button of a card selects the card first. The equip and upgrade handlers are added
        // after this one and work on the selection, so the code relies on handlers running in the
        // order they were added; otherwise a click could act on the card selected before.
        for (Button* button : {&card.Button(), &card.EquipButton(), &card.UpgradeButton()})
            button->clicked.add(this, [this, &card] { OnClickFairyReserchCard(card); });
        card.EquipButton().clicked.add(this, [this] { OnClickEquipButton(); });
        card.UpgradeButton().clicked.add(this, [this] { OnClickUpgradeButton(); });
    });
    m_EquipButton->clicked.add(this, [this] { OnClickEquipButton(); });
    m_UpgradeButton->clicked.add(this, [this] { OnClickUpgradeButton(); });
    m_InfoButton->clicked.add(this, [this] { OnClickInfoButton(); });
}

/// The list starts at the equipped essence.
void UIFairyPopup_Research::ShowPopup(const CharacterData& row, bool animated) {
    HubPanel::ShowPopup(row, animated);
    const auto equipped = std::ranges::find(m_UIFairyReserchCards, essences::equipped(), &UIFairyReserchCard::essence);
    // With nothing equipped the list goes to its first card.
    MoveContent(equipped == m_UIFairyReserchCards.end() ? 0 : (*equipped)->node().siblingIndex());
}

void UIFairyPopup_Research::Setup(const CharacterData& row) {
    m_CharacterData = &row;
    showFairy();
    showInformation();
    SetupResearchList();
}

void UIFairyPopup_Research::showFairy() {
    const ResourcesManager& resources = *game().ResourcesManager();
    const FairyResearchData* essence = essences::equipped();
    const Outfit outfit = outfitOf(*m_CharacterData);
    m_FairySpineCtrl->SetupSkin(outfit.base, outfit.pieces);
    // Without an equipped essence the circle gets the default colour, and the name gives way to a
    // notice in the colour for missing items.
    m_MagicCircleImage->colour = essence ? essence->color : Colour();
    m_CurAppliedResearchNameText->setText(essence ? nameOf(essence->textcode_name) : ownText("장착된 정수 없음"));
    m_CurAppliedResearchNameText->colour =
        essence ? resources.GetRatingColor(essence->rating_type) : resources.NoItemsColor;
}

void UIFairyPopup_Research::showInformation() {
    const CalculateData& formulas = game().DataManager()->calcData;
    const AdventurerData* rank = adventurerRating::current();
    // The rows for research points and rank need the rank's limits, so without a rank the whole
    // block stays as it was.
    if (!rank) return;
    const auto listed = essences::listed();
    // Counts essences, not copies: five copies of one essence add 1. With 3 owned out of 12
    // listed, the row gets 3 and 12.
    const auto owned = std::ranges::count_if(listed, [](auto* essence) { return essences::isOwned(*essence); });
    const double damage = game().InGameManager()->FairyManager->m_Fairy->status.damage;
    const std::pair<std::string, std::string> rows[] = {
        {nameOf("name_fairy_potential"), numberText(formulas.GetCurFairyPotentialPower(), Measure::Percent)},
        {ownText("정수 활성화"), outOf(int(owned), int(listed.size()))},
        {nameOf("name_research_point"),
         outOf(game().UserManager()->m_UserFairyData.GetCurResearchPoint(), rank->fairy_research_point)},
        {ownText("모험가 등급"), outOf(rank->level, rank->max_level)},
        {nameOf("name_fever_damage"), numberText(formulas.GetFairyFeverDamage(damage), Measure::Amount)},
        {nameOf("name_fever_attack_count"), std::to_string(feverAttacks)},
    };
    fill<UIStatsInfo>(*m_StatsInfos, rows, [](UIStatsInfo& line, auto& row) { line.Setup(row.first, row.second); });
}

void UIFairyPopup_Research::SetupResearchList() {
    for (UIFairyReserchCard* card : m_UIFairyReserchCards) {
        // Falls back to the equipped essence while nothing is selected. The player's own choice
        // stays in place on later refreshes, even when another essence gets equipped. Setting it
        // inside the loop is enough: the cards passed before aren't the equipped one, and this
        // card is marked two lines further down.
        if (!m_CurSelectFairyReserchCard && card->essence() == essences::equipped()) m_CurSelectFairyReserchCard = card;
        card->SetupContent();
        card->SelectCard(card == m_CurSelectFairyReserchCard);
    }
    const FairyResearchData* selected = m_CurSelectFairyReserchCard ? m_CurSelectFairyReserchCard->essence() : nullptr;
    // Equipping is offered for an owned essence that isn't equipped yet. With no card selected
    // both buttons show as not possible.
    showState(m_EquipButton->node(),
              possibleIf(selected && essences::isOwned(*selected) && selected != essences::equipped()));
    showState(m_UpgradeButton->node(), possibleIf(selected && essences::canUpgrade(*selected)));
}

void UIFairyPopup_Research::MoveContent(int index) {
    if (index < 0 || index >= int(m_UIFairyReserchCards.size())) return;
    const auto& cards = cards_->children();
    // Positions fall as the list goes down, so the first card's y minus this card's y is the way
    // to scroll. With the first card at -50 and this one at -650 that is 600; if the list reaches
    // only 400, it stops at 400.
    list_->setOffset({0, std::min(cards.front()->position().y - cards[size_t(index)]->position().y, list_->reach().y)});
}

void UIFairyPopup_Research::OnClickFairyReserchCard(UIFairyReserchCard& card) {
    m_CurSelectFairyReserchCard = &card;
    // A full pass over the cards also clears the mark on the card selected before and updates the
    // two buttons.
    SetupResearchList();
}

void UIFairyPopup_Research::MustClickFairyReserchCardToIndex(int index) {
    // Takes the same path as a click by the player; an index outside the list is ignored.
    if (index >= 0 && index < int(m_UIFairyReserchCards.size()))
        OnClickFairyReserchCard(*m_UIFairyReserchCards[size_t(index)]);
}

void UIFairyPopup_Research::OnClickEquipButton() {
    if (!m_CurSelectFairyReserchCard) return;
    m_CurSelectFairyReserchCard->OnClickEquipButton();
    // A new equipped essence changes the circle, the name, the figures and the button states, so
    // the whole tab is redrawn and not just the card.
    Setup(*m_CharacterData);
}

void UIFairyPopup_Research::OnClickUpgradeButton() {
    if (m_CurSelectFairyReserchCard) m_CurSelectFairyReserchCard->OnClickUpgradeButton();
}

void UIFairyPopup_Research::OnClickInfoButton() {
    game().SubPopupPanel()->m_UITotalHelpPopup->ShowFairyResearchInformationPanel();
}
