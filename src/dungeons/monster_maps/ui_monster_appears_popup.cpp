/*
 * Shows the monster maps as a scrolling row of cards, with a button for each world and the benefit
 * of the world in view. Init builds the cards in table order, so one index serves for card, row
 * and scroll position. Setup refreshes them each time the popup opens. CheckFocusCard then runs
 * every frame, turns the scroll offset into a focus card, and updates previews and bottom panel
 * when that card changes. Choosing a card marks it and may open the challenge panel.
 */
#include "dungeons/monster_maps/ui_monster_appears_popup.h"

#include "core/game_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "dungeons/dungeon_manager.h"
#include "dungeons/monster_maps/ui_monster_appears_card.h"
#include "dungeons/monster_maps/ui_monster_appears_popup_challenge.h"
#include "dungeons/monster_maps/ui_monster_appears_popup_information.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/scroll.h"
#include "engine/widgets/text.h"
#include "save/user_manager.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_popup_top_ui.h"

using namespace engine;

COMPONENT(UIMonsterAppearsPopup);

static const auto& maps() { return game().DataManager()->serializableMonsterAppearsMapData.datas; }

void UIMonsterAppearsPopup::parts(Binder& b) {
    b("TopUI", m_TopUI);
    b("Maps", m_CenterContent);
    b("Maps/Content", m_CenterContentPanel);
    b("BottomPanel/Worlds", m_PointButtons);
    b("BottomPanel/BenefitText", m_BottomText);
    b("BottomPanel/InfoButton", infoButton_);
    b("Challenge", m_UIMonsterAppearsPopup_Challenge);
    b("Information", m_UIMonsterAppearsPopup_Information);
}

void UIMonsterAppearsPopup::Init() {
    m_TopUI->showGoldAndRubies()->backCloses(*this);
    infoButton_->clicked.add(this, [this] { m_UIMonsterAppearsPopup_Information->ShowPoup(); });
    fill<UIMonsterAppearsCard>(*m_CenterContentPanel, maps(),
                               [this](UIMonsterAppearsCard& card, const MonsterAppearsMapData& row) {
                                   const int idx = int(m_MonsterAppearsCards.size());
                                   m_MonsterAppearsCards.push_back(&card);
                                   card.node().name = "MapCard" + std::to_string(idx);
                                   card.SetupData(row);
                                   card.m_CardBtn->clicked.add(this, [this, idx] { OnClickCardButton(idx); });
                                   // Records the first card of each world. Worlds 1, 1, 2, 2 give
                                   // {0, 2}: the first card passes as 1 > 0, the second fails as 1
                                   // > 1, the third passes as 2 > 1. This relies on the table
                                   // being sorted by world, from 1 and without gaps.
                                   if (row.target_world_level > std::ssize(m_PointButtonToMoveIndex))
                                       m_PointButtonToMoveIndex.push_back(idx);
                               });
    // Must follow the card fill, which collects the list used here. The button's own position is
    // its world index, so the card index passed in is ignored.
    fill<Button>(*m_PointButtons, m_PointButtonToMoveIndex, [this](Button& button, int) {
        const int idx = button.node().siblingIndex();
        button.node().name = "World" + std::to_string(idx + 1);
        for (Text* label : button.node().all<Text>()) label->setText(std::to_string(idx + 1));
        button.clicked.add(this, [this, idx] { OnClickPointButton(idx); });
    });
}

void UIMonsterAppearsPopup::Setup() {
    m_UIMonsterAppearsPopup_Challenge->node().hide();
    m_UIMonsterAppearsPopup_Information->node().hide();
    m_TopUI->SetupTitle(ownText("강적출현"));
    for (auto& card : m_MonsterAppearsCards) card->Setup();
    const int reached = game().UserManager()->m_UserDungeonData.monsterAppearsDungeonWorldLevel;
    // Jumps to the player's world only if it changed since the last opening; otherwise the row
    // stays where the player left it. World 3 is button index 2.
    if (std::exchange(worldLevel_, reached) != reached) OnClickPointButton(reached - 1);
    // No focus card can be -1, so the check below is forced to refresh the previews and the bottom
    // panel.
    m_iCloseCardIndex = -1;
    CheckFocusCard();
}

// --- choosing ---

void UIMonsterAppearsPopup::OnClickCardButton(int idx) {
    if (m_SelectedCard) m_SelectedCard->SetActiveSeleted(false);
    m_SelectedCard = m_MonsterAppearsCards[size_t(idx)];
    m_SelectedCard->SetActiveSeleted(true);
    // A locked or completed card is still marked as selected, but opens no panel.
    if (m_SelectedCard->map().canBeFought()) m_UIMonsterAppearsPopup_Challenge->ShowPoup(*m_SelectedCard);
}

// The index is the distance from the start of the table, so the argument must be an element of
// that table and not a copy.
void UIMonsterAppearsPopup::select(const MonsterAppearsMapData& map) { OnClickCardButton(int(&map - maps().data())); }

void UIMonsterAppearsPopup::OnClickPointButton(int idx) {
    // As size_t a negative index becomes huge, so this one test rejects both ends.
    if (size_t(idx) < m_PointButtonToMoveIndex.size()) scrollTo(m_PointButtonToMoveIndex[size_t(idx)]);
}

// --- what is in view ---

float UIMonsterAppearsPopup::cardStep() const {
    const auto& cards = m_CenterContentPanel->children();
    m_CenterContentPanel->size();  // lays the row out
    // With fewer than two cards there is no distance to measure; 1 keeps the divisions by this
    // step valid.
    return cards.size() < 2 ? 1 : cards[1]->position().x - cards[0]->position().x;
}

void UIMonsterAppearsPopup::scrollTo(int card) {
    // Stops any scrolling still under way, which would carry the row past the target.
    m_CenterContent->speed = {};
    m_CenterContent->setOffset({float(card) * cardStep(), 0});
}

void UIMonsterAppearsPopup::CheckFocusCard() {
    if (m_MonsterAppearsCards.empty()) return;
    const int last = int(m_MonsterAppearsCards.size()) - 1;
    // Rounds to the nearest card: offset 1290 with a step of 400 is 3.2, so card 3. The clamp
    // covers offsets beyond either end.
    const int focus = std::clamp(int(std::lround(m_CenterContent->offset().x / cardStep())), 0, last);
    if (std::exchange(m_iCloseCardIndex, focus) == focus) return;
    // A view 1000 wide with a step of 400 gives 2 + 1 = 3, so with focus 3 the cards 2 to 6 are in
    // view. The extra card on the left covers one that is partly scrolled out.
    const int across = int(m_CenterContent->node().size().x / cardStep()) + 1;
    for (int i = 0; i <= last; i++) m_MonsterAppearsCards[size_t(i)]->setInView(i >= focus - 1 && i <= focus + across);
    SetupBottomPanel();
}

void UIMonsterAppearsPopup::SetupBottomPanel() {
    const int world = maps()[size_t(m_iCloseCardIndex)].target_world_level;
    const MonsterAppearsRewardData* benefit = dungeons().GetMonsterAppearsRewardData(world);
    m_BottomText->setText(benefit ? ownText("클리어 {0} 혜택 : <color=#A2B2DE>{1}</color>",
                                            {std::to_string(world), benefitText(*benefit)})
                                  : ownText("name_last_world"));
    // World 0 shares the first button with world 1.
    for (Node* button : m_PointButtons->children())
        button->find("Selected")->show(button->siblingIndex() == std::max(world, 1) - 1);
}
