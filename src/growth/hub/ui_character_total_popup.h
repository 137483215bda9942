#pragma once
#include "data/own_characters.h"
#include "growth/toggle_row.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class HubPanel;
class UIAnchoredPositionCtrl;
class UIFullIllustrationPanel;
class UIMenuToggle_Character;
class UIPopupTopUI;
struct CharacterData;

/// The character hub: the player's six characters are upgraded here. She chooses a character on the left and a tab on
/// the right; it reopens as she left it. The tabs are a table in the .cpp.
class UICharacterTotalPopup : public UIPopupBase {
  public:
    static constexpr auto& m_CharacterIDs = ownCharacterIds;

    using UIPopupBase::ShowPopup;
    void ShowPopup(int character, int tab);
    /// That tab of the selected character.
    void ShowPopup(int tab) { ShowPopup(m_CurCharacterSelectToggleIdx, tab); }
    void ShowPage(int character, int tab) override { ShowPopup(character, tab); }
    /// While an illustration is in its full view, this only leaves the full view.
    void ClosePopup() override;

    void OnClickCharacterSelectToggle(bool on, int character);
    void OnClickMenuToggle(bool on, int tab);
    void SetupInnerPanelPopup();
    void SetupCharacterSelectToggles();
    void SetupTotalPower();
    void ShowFavorabilityPanel();

    // --- no screen calls these at present ---
    /// Slides the character menu back to its place, then shows the tab again.
    void ShowMainPanel();
    /// Hides the favorability button on the info tab.
    void SetupMenuPanel();
    void SetAllToggleInteratable(bool usable);

    /// One of the tabs' panels, by its class.
    template <class Panel> Panel& panel() const { return *innerPanel_->first<Panel>(); }
    const CharacterData* row() const { return m_CharacterData; }

    void Init() override;
    void Setup() override;
    void onDisabled() override;
    void parts(engine::Binder& b) override;

  private:
    struct Tab;
    static const Tab tabs[];
    static const Tab* tabOf(int character, int tab);
    HubPanel* panelOf(const Tab& tab) const;
    void SetupCharacterData();
    void SetupMenuToggle();
    /// False when the full view of an illustration was not open.
    bool closeFullView();
    int& tab() { return m_CharacterToggleIdx[m_CurCharacterSelectToggleIdx]; }

    engine::Part<UIPopupTopUI> m_TopUI;
    engine::Part<UIAnchoredPositionCtrl> m_MainPanelMenuTR;
    engine::Part<UIFullIllustrationPanel> fullView_;
    engine::Part<engine::Image> m_PopupContentBGImage, m_SelectedLineImage;
    engine::Part<engine::Node> innerPanel_, m_BlockPanelTR;
    engine::Part<engine::Text> m_TotalCombatPowerText;
    engine::Part<engine::Button> m_FavorabilitySwitchButton;
    std::vector<engine::Part<UIMenuToggle_Character>> m_UICharacterSelectToggles;
    ToggleRow m_MenuToggles;

    int m_CurCharacterSelectToggleIdx = 0;
    int m_CharacterToggleIdx[std::size(m_CharacterIDs)] = {};  ///< each character's last tab
    const CharacterData* m_CharacterData = nullptr;
    double m_TotalPower = 0;
    bool m_bPlayChangeAnim = false;
};
