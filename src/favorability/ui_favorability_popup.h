#pragma once
#include "favorability/favorability_panel.h"
#include "ui/stack/ui_popup_base.h"

class IllustrationControl;
class UIAnchoredPositionCtrl;
class UIFavorabilityPopup_Awakening;
class UIMenuButton;
class UIPopupTopUI;
class UITopEtcItem;

/// The list of rating bands over the favorability popup. Any touch closes it.
class UIFavorabilityInfoPanel : public engine::Component {
  public:
    void ShowPanel(int currentLevel);
    void onCreated() override;
};

/// One character's favorability on five tabs: profile, rewards, gifts, memory awakening and stories.
class UIFavorabilityPopup : public UIPopupBase {
  public:
    /// Opens on the character who was shown last; the hero at first.
    void ShowPopup() override;
    void ShowPopup(const CharacterData* characterData);
    /// `character` counts as in the hub: hero, fairy, then the four companions.
    void ShowPage(int character, int tab) override;
    void ClosePopup() override;
    void OnClickCloseButton() { ClosePopup(); }
    void OnClickMenuButtons(int idx);
    void ShowFavorabilityInfoPanel(const UserDetailCharacterFavorabilityData* record);

    UIFavorabilityPopup_Awakening& FavorabilityPopup_Awakening() const;
    ::IllustrationControl& IllustrationControl() const { return *m_IllustrationControl; }

    void Init() override;
    void onDisabled() override;
    void parts(engine::Binder& b) override;

  private:
    void SetupInnerPanel();

    engine::Part<::IllustrationControl> m_IllustrationControl;
    std::vector<engine::Part<FavorabilityPanel>> panels_;
    engine::Part<UIAnchoredPositionCtrl> m_FavorabilityMenuRectTR;
    std::vector<engine::Part<UIMenuButton>> m_UIMenuButtons;
    engine::Part<UIPopupTopUI> m_TopUI;
    engine::Part<UITopEtcItem> m_UITopEtcItem;
    engine::Part<UIFavorabilityInfoPanel> m_UIFavorabilityInfoPanel;
    const CharacterData* m_CharacterData = nullptr;
    int m_PrevMenuIndex = 0, m_CurMenuIndex = 0;
};
