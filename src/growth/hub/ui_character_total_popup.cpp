/*
 * Runs the character hub: a choice of character and of tab decides which panel is open, and the
 * table of tabs links the two. Setup and the character toggles go through
 * OnClickCharacterSelectToggle, which loads the character's data, relabels the menu and hands its
 * remembered tab to OnClickMenuToggle. That stores the tab and calls SetupInnerPanelPopup, which
 * closes the open panels, shows the new one and sets the title. The current character's index and
 * the tab kept for each character are the shared state; m_bPlayChangeAnim gathers changes on the
 * way and is used up at the end.
 */
#include "growth/hub/ui_character_total_popup.h"

#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "engine/widgets/toggle.h"
#include "favorability/ui_favorability_popup.h"
#include "growth/hub/hub_panel.h"
#include "growth/hub/ui_menu_toggle_character.h"
#include "story/illustration/illustration_control.h"
#include "story/illustration/ui_full_illustration_panel.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_anchored_position_ctrl.h"
#include "ui/widgets/ui_popup_top_ui.h"

using namespace engine;

COMPONENT(UICharacterTotalPopup);

/// A feature that has something to show here adds its row, and its panel to the hub's scene file.
struct UICharacterTotalPopup::Tab {
    int place;        ///< from the left
    int first, last;  ///< for which of the six
    const char* title;
    const char* panel;  ///< below "InnerPanel"
    const char* quest;  ///< the main quest that opens it
    bool hasButton = true;
};
// tabOf takes the first row that fits, so a row for one character must stand before a wider one of
// the same place. Character 1 at place 2 meets its own row, without a button, before the row for 0
// to 5. Both bounds are inclusive.
const UICharacterTotalPopup::Tab UICharacterTotalPopup::tabs[] = {
    {0, 0, 5, "name_info", "CharacterInfo", "Battle Start"},
    {1, 1, 1, "name_research", "FairyResearch", "fairy equipment"},
    {2, 1, 1, "name_costume", "CharacterCostume", "third party", false},
    {2, 0, 5, "name_costume", "CharacterCostume", "third party"},
    {3, 0, 0, "name_transcendence", "CharacterPlayerTranscendenceJob", "Character Transcendence"},
    {3, 1, 1, "name_transcendence", "FairyTranscendance", "fairy transcendence"},
    {3, 2, 5, "name_transcendence", "CharacterPartyTranscendance", "party transcendence"},
    {4, 0, 0, "name_skill", "CharacterPlayerSkill", "Character Transcendence"},
    {4, 1, 1, "name_skill", "FairySkill", "fairy skill"},
    {4, 2, 5, "name_skill", "CharacterPartySkill", "special attack"},
};

void UICharacterTotalPopup::parts(Binder& b) {
    b("Light", m_PopupContentBGImage);
    b("SelectedLine/Fill", m_SelectedLineImage);
    b("BlockPanel", m_BlockPanelTR);
    b("FullIllustration", fullView_);
    b("Header/TopUI", m_TopUI);
    b("InnerPanel", innerPanel_);
    b("Header/TotalCombatPower/Text", m_TotalCombatPowerText);
    b("FavorabilitySwitchButton", m_FavorabilitySwitchButton);
    b("CharacterSelectMenu", m_MainPanelMenuTR);
    b.each("CharacterSelectMenu", m_UICharacterSelectToggles);
    b.each("Menu", m_MenuToggles);
}

void UICharacterTotalPopup::Init() {
    m_TopUI->showGoldAndRubies()->backCloses(*this, playSelectSound);
    fullView_->setTopBar(*m_TopUI->node().parent());
    for (auto* illustration : innerPanel_->all<IllustrationControl>()) illustration->setFullView(*fullView_);
    for (size_t i = 0; i < m_UICharacterSelectToggles.size(); i++)
        m_UICharacterSelectToggles[i]->Toggle().changed.add(
            this, [this, i](bool on) { OnClickCharacterSelectToggle(on, int(i)); });
    m_MenuToggles.bind(this, &UICharacterTotalPopup::OnClickMenuToggle);
    m_FavorabilitySwitchButton->clicked.add(this, [this] {
        playSelectSound();
        ShowFavorabilityPanel();
    });
    // While the hub is closed these events are dropped, as Setup runs the same two methods.
    if (auto* battle = game().InGameManager()) {
        battle->statsChanged.add(this, [this](Character&) { isOpen() ? SetupTotalPower() : void(); });
        battle->CharacterManager->levelled.add(
            this, [this](const CharacterData&, int) { isOpen() ? SetupCharacterSelectToggles() : void(); });
    }
}

// A disable may come while the block panel is up or the toggles are off; without this they would
// still be so at the next opening.
void UICharacterTotalPopup::onDisabled() {
    m_BlockPanelTR->hide();
    SetAllToggleInteratable(true);
}

void UICharacterTotalPopup::ShowPopup(int character, int tab) {
    if (character < 0 || character >= int(std::size(m_CharacterIDs))) return;
    // Setup reads both indices, so they are stored before the popup opens. It then finds nothing
    // changed, and the panel is shown without animation.
    m_CurCharacterSelectToggleIdx = character;
    m_CharacterToggleIdx[character] = tab;
    ShowPopup();
}

void UICharacterTotalPopup::ClosePopup() {
    if (!closeFullView()) UIPopupBase::ClosePopup();
}

bool UICharacterTotalPopup::closeFullView() {
    if (!fullView_->node().isShown()) return false;
    // The hub does not record which illustration opened the view, so it tells all of them.
    for (auto* illustration : innerPanel_->all<IllustrationControl>()) illustration->HideFullIllustration();
    return true;
}

void UICharacterTotalPopup::Setup() {
    closeFullView();
    SetupCharacterSelectToggles();
    OnClickCharacterSelectToggle(true, m_CurCharacterSelectToggleIdx);
    SetupTotalPower();
}

void UICharacterTotalPopup::SetupCharacterSelectToggles() {
    for (size_t i = 0; i < m_UICharacterSelectToggles.size(); i++)
        m_UICharacterSelectToggles[i]->Setup(game().DataManager()->GetCharacterData(m_CharacterIDs[i]));
}

void UICharacterTotalPopup::SetupTotalPower() {
    const double power = game().DataManager()->GetTotalPower();
    // Compared with the power last written, so small steps add up: after 1000, 1000.6 is skipped
    // and 1001.2 is written.
    if (std::abs(power - m_TotalPower) <= 1) return;
    m_TotalPower = power;
    m_TotalCombatPowerText->setText(numberText(power, Measure::Amount));
}

void UICharacterTotalPopup::ShowFavorabilityPanel() {
    if (m_CharacterData) game().SubPopupPanel()->m_UIFavorabilityPopup->ShowPopup(m_CharacterData);
}

void UICharacterTotalPopup::ShowMainPanel() {
    m_MainPanelMenuTR->node().show();
    // hub is tested because the popup may be gone when the slide ends.
    m_MainPanelMenuTR->DoAnchoredPos(m_MainPanelMenuTR->DefaultAnchoredPosition(), 0.25f, [hub = Part(this)] {
        if (hub) hub->SetupInnerPanelPopup();
    });
}

void UICharacterTotalPopup::SetupMenuPanel() { m_FavorabilitySwitchButton->node().show(tab() != 0); }

void UICharacterTotalPopup::SetAllToggleInteratable(bool usable) {
    for (auto& character : m_UICharacterSelectToggles) character->Toggle().usable = usable;
    for (auto& menu : m_MenuToggles) menu->usable = usable;
}

// --- characters ---

/// The background's colour for a character.
static Colour lightOf(const CharacterData& row) {
    if (row.character_type == eCharacterType::CT_FAIRY) return Colour::hex("75FFF3");
    const auto* member = dynamic_cast<const PartyData*>(&row);
    // A row that is not PartyData counts as PT_NONE and gets the default colour.
    switch (member ? member->party_type : ePartyType::PT_NONE) {
        case ePartyType::PT_WIZARD: return Colour::hex("FF4C65");
        case ePartyType::PT_WARRIOR: return Colour::hex("F8DA5F");
        case ePartyType::PT_SHOOTER: return Colour::hex("8C8C8C");
        case ePartyType::PT_SUMMONER: return Colour::hex("9875FF");
        default: return {};
    }
}

void UICharacterTotalPopup::SetupCharacterData() {
    m_CharacterData = game().DataManager()->GetCharacterData(m_CharacterIDs[m_CurCharacterSelectToggleIdx]);
    // Without data the previous colour stays.
    if (m_CharacterData) m_PopupContentBGImage->colour = lightOf(*m_CharacterData);
    fullView_->setBackground(*m_PopupContentBGImage);
}

void UICharacterTotalPopup::OnClickCharacterSelectToggle(bool on, int character) {
    if (!on || character < 0 || character >= int(m_UICharacterSelectToggles.size())) return;
    Toggle& toggle = m_UICharacterSelectToggles[size_t(character)]->Toggle();
    if (!toggle.isOn()) return toggle.set(true);  // and so back to here
    m_BlockPanelTR->show();
    // Assigned, not added: choosing the same character again clears a leftover flag. The exchange
    // yields the old index, so going from 0 to 3 gives true and from 3 to 3 false.
    m_bPlayChangeAnim = character != std::exchange(m_CurCharacterSelectToggleIdx, character);
    SetupCharacterData();
    SetupMenuToggle();
    OnClickMenuToggle(true, tab());
    m_BlockPanelTR->hide();  // also when the remembered tab does not exist
    // The six characters spread evenly over 0 to 1: character 2 gives 2 / 5 = 0.4. It needs at
    // least two toggles, or the divisor is zero.
    m_SelectedLineImage->amount = float(character) / float(m_UICharacterSelectToggles.size() - 1);
    playSelectSound();
}

// --- tabs ---

const UICharacterTotalPopup::Tab* UICharacterTotalPopup::tabOf(int character, int place) {
    for (const Tab& tab : tabs)
        if (tab.place == place && character >= tab.first && character <= tab.last) return &tab;
    return nullptr;
}

// Null when the scene has no such panel; the tab then has only its title.
HubPanel* UICharacterTotalPopup::panelOf(const Tab& tab) const {
    Node* panel = innerPanel_->find(tab.panel);
    return panel ? panel->get<HubPanel>() : nullptr;
}

void UICharacterTotalPopup::SetupMenuToggle() {
    for (size_t i = 0; i < m_MenuToggles.size(); i++) {
        Node& button = m_MenuToggles[i]->node();
        const Tab* tab = tabOf(m_CurCharacterSelectToggleIdx, int(i));
        // Character 0 has no row at place 1, so that button is hidden.
        button.show(tab && tab->hasButton);
        if (!tab) continue;
        for (const char* label : {"On", "Off"}) button.find(label)->get<Text>()->setText(nameOf(tab->title));
        button.get<UILockPanelWithMainQuest>()->SetupMainQuestKeyword(tab->quest);
    }
}

void UICharacterTotalPopup::OnClickMenuToggle(bool on, int place) {
    if (!m_MenuToggles.accepts(on, place)) return;
    m_BlockPanelTR->show();
    // Added to the flag, so a change of character still animates when its remembered tab has the
    // same place.
    m_bPlayChangeAnim |= place != std::exchange(tab(), place);
    SetupInnerPanelPopup();
    m_BlockPanelTR->hide();
    playSelectSound();
}

void UICharacterTotalPopup::SetupInnerPanelPopup() {
    // Null until a character has been loaded for the first time.
    if (!m_CharacterData) return;
    SetupCharacterData();  // the hero's row is another one after a change of camp or battle style
    // Taken and cleared in one step, so a later refresh without a new choice does not animate.
    const bool animated = std::exchange(m_bPlayChangeAnim, false);
    // Closing comes first because two tabs can share a panel, as both rows of place 2 do; closed
    // afterwards, the new panel would vanish.
    for (const Tab& tab : tabs)
        if (HubPanel* panel = panelOf(tab); panel && panel->node().isShown()) panel->ClosePopup(animated);
    const Tab* now = tabOf(m_CurCharacterSelectToggleIdx, tab());
    if (HubPanel* panel = now ? panelOf(*now) : nullptr) panel->ShowPopup(*m_CharacterData, animated);

    const char* who[] = {"name_character", "name_fairy", "name_party"};
    // Characters 2 to 5 share the last title.
    const std::string title = nameOf(who[std::min(m_CurCharacterSelectToggleIdx, 2)]);
    m_TopUI->SetupTitle(now ? title + " - " + nameOf(now->title) : title);
}
