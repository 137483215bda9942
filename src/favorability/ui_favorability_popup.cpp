/*
 * Hosts the tabs of one character's favorability and switches between them. Opening the popup and
 * pressing a menu button both end in SetupInnerPanel, which redraws everything from
 * m_CharacterData, m_CurMenuIndex and m_PrevMenuIndex. The two indices decide whether a tab slides
 * in or is merely refreshed. Menu buttons, panels and the tabs table are matched by position, so
 * their order must agree. Init has to run before the popup is shown, because it sets the top bar
 * item that SetupInnerPanel uses.
 */
#include "favorability/ui_favorability_popup.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/sound_manager.h"
#include "data/data_manager.h"
#include "data/item_ids.h"
#include "data/own_characters.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "favorability/ui_favorability_popup_awakening.h"
#include "favorability/ui_favorability_story_card.h"
#include "story/illustration/illustration_control.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_anchored_position_ctrl.h"
#include "ui/widgets/ui_menu_button.h"
#include "ui/widgets/ui_popup_top_ui.h"
#include "ui/widgets/ui_stats_info.h"
#include "ui/widgets/ui_top_etc_item.h"

using namespace engine;

COMPONENT(UIFavorabilityPopup);
COMPONENT(UIFavorabilityInfoPanel);

namespace {

/// In the order of the menu and of the panels.
const struct {
    const char* title;
    // Whether the character's illustration and dialogue are visible beside the tab.
    bool showsIllustration;
    // Tells whether something on the tab awaits the player; null for tabs that never carry a mark.
    bool (*waits)(const Friendship&);
} tabs[] = {
    {"name_profile", true},
    {"name_reward", false, [](const Friendship& friendship) { return friendship.hasRewardWaiting(); }},
    {"name_gift", true},
    {"name_memory_awakening", false},
    {"name_story", false, UIFavorabilityStoryCard::anyUnread},
};

}  // namespace

void UIFavorabilityInfoPanel::onCreated() {
    node().find("TouchPanel")->get<Button>()->clicked.add(this, [this] { node().hide(); });
}

// Lists the rating bands with their point ranges and picks out the one at currentLevel by colour.
void UIFavorabilityInfoPanel::ShowPanel(int currentLevel) {
    node().show();
    fill<UIStatsInfo>(*node().find("InnerPanel/InfoPanel"),
                      game().DataManager()->serializableFavorabilityRatingData.datas,
                      [=](UIStatsInfo& row, const FavorabilityRatingData& band) {
                          row.Setup(nameOf(band.textcode_name),
                                    plainNumber(band.favorability_start) + " ~ " + plainNumber(band.favorability_end));
                          row.SetTextsColor(Colour::hex(band.level == currentLevel ? "FFD368" : "B4C0E4"));
                      });
}

void UIFavorabilityPopup::parts(Binder& b) {
    b("IllustrationControl", m_IllustrationControl);
    b.each("InnerPanel", panels_);
    b("RightPanel/FavorabilityMenu", m_FavorabilityMenuRectTR);
    b.each("RightPanel/FavorabilityMenu", m_UIMenuButtons);
    b("TopUI", m_TopUI);
    b("SubPanel/FavorabilityInfoPanel", m_UIFavorabilityInfoPanel);
}

void UIFavorabilityPopup::Init() {
    m_TopUI->showGoldAndRubies();
    m_TopUI->PrevButton().clicked.add(this, [this] { OnClickCloseButton(); });
    m_UITopEtcItem = m_TopUI->GetUITopETCItem();
    m_UITopEtcItem->node().show();
    for (size_t i = 0; i < m_UIMenuButtons.size(); i++) {
        // The index is captured by value, since the loop variable is gone by the time of a click.
        m_UIMenuButtons[i]->MenuButton().clicked.add(this, [this, i] { OnClickMenuButtons(int(i)); });
        if (auto waits = tabs[i].waits)
            watchState(m_UIMenuButtons[i]->node(),
                       [this, waits] { return waitingIf(m_CharacterData && waits(Friendship(*m_CharacterData))); });
    }
}

UIFavorabilityPopup_Awakening& UIFavorabilityPopup::FavorabilityPopup_Awakening() const {
    return *node().first<UIFavorabilityPopup_Awakening>();
}

// Reopens with the character shown last, or the hero the first time.
void UIFavorabilityPopup::ShowPopup() {
    ShowPopup(game().DataManager()->GetCharacterData(m_CharacterData ? m_CharacterData->id : heroId));
}

void UIFavorabilityPopup::ShowPage(int character, int tab) {
    // The index is limited to 0 to 5, so ownCharacterIds must hold at least six entries.
    ShowPopup(game().DataManager()->GetCharacterData(ownCharacterIds[std::clamp(character, 0, 5)]));
    // Tab 0 causes no switch and leaves the tab that ShowPopup has just drawn.
    if (tab > 0) OnClickMenuButtons(tab);
}

void UIFavorabilityPopup::ShowPopup(const CharacterData* characterData) {
    // Read before the base class opens the popup, so that the music starts only on a real opening
    // and not when the character changes while it is open.
    const bool wasOpen = isOpen();
    UIPopupBase::ShowPopup();
    m_CharacterData = characterData;
    m_IllustrationControl->Setup(characterData);
    SetupInnerPanel();
    const Vec2 home = m_FavorabilityMenuRectTR->DefaultAnchoredPosition();
    // The menu slides in from one menu width to the right of its home.
    m_FavorabilityMenuRectTR->DoAnchoredPos(home + Vec2{m_FavorabilityMenuRectTR->node().size().x, 0}, home, 0.25f);
    if (!wasOpen) game().SoundManager()->PlayBGMSound("QOV_BGM_Favorability", true);
}

void UIFavorabilityPopup::OnClickMenuButtons(int idx) {
    if (idx < 0 || idx >= int(m_UIMenuButtons.size())) return;
    // Pressing the current tab makes both indices equal, so SetupInnerPanel refreshes it without
    // closing or sliding.
    m_PrevMenuIndex = std::exchange(m_CurMenuIndex, idx);
    playSelectSound();
    SetupInnerPanel();
}

void UIFavorabilityPopup::SetupInnerPanel() {
    if (!m_CharacterData) return;
    for (int i = 0; i < int(m_UIMenuButtons.size()); i++)
        m_UIMenuButtons[size_t(i)]->OnClickMenuButton(i == m_CurMenuIndex);
    const auto& tab = tabs[m_CurMenuIndex];
    m_UITopEtcItem->Setup(game().DataManager()->GetItemData(itemId::memoryPiece));
    m_TopUI->SetupTitle(nameOf("name_favorability") + " - " + nameOf(tab.title));
    // Closing on tab 3 leaves 3 as the previous and 0 as the current index, so the next opening
    // closes panel 3 and slides the profile in.
    const bool changes = m_PrevMenuIndex != m_CurMenuIndex;
    if (changes) panels_[size_t(m_PrevMenuIndex)]->ClosePanel();
    panels_[size_t(m_CurMenuIndex)]->ShowPanel(*m_CharacterData, changes);

    if (tab.showsIllustration) m_IllustrationControl->ShowCharacterIllustationSpine();
    else m_IllustrationControl->HideCharacterIllustationSpine();
    // Comes after ShowPanel, so a line of the previous tab does not stay on screen.
    m_IllustrationControl->HideCharacterDialogue();
    m_IllustrationControl->SetActiveDialogue(tab.showsIllustration);
}

void UIFavorabilityPopup::ShowFavorabilityInfoPanel(const UserDetailCharacterFavorabilityData* record) {
    if (record) m_UIFavorabilityInfoPanel->ShowPanel(record->level);
}

// While the list of bands is open, closing only hides that list; the next call closes the popup.
// The earlier music returns only if the popup was open, to match the start in ShowPopup.
void UIFavorabilityPopup::ClosePopup() {
    if (m_UIFavorabilityInfoPanel->node().isShown()) return m_UIFavorabilityInfoPanel->node().hide();
    if (isOpen()) game().SoundManager()->PlayPrevClipBGMSound();
    UIPopupBase::ClosePopup();
}

/// It always reopens on the profile.
void UIFavorabilityPopup::onDisabled() {
    m_UIFavorabilityInfoPanel->node().hide();
    // The tab left behind is kept as the previous index, because SetupInnerPanel still has to
    // close its panel at the next opening.
    m_PrevMenuIndex = std::exchange(m_CurMenuIndex, 0);
}
