#pragma once
#include "growth/hub/hub_panel.h"

namespace engine {
class Button;
class Image;
class Scroll;
class Text;
}  // namespace engine
class UICharacterSpine;
class UIFairyReserchCard;

/// The fairy's research tab: all essences, the equipped one on her magic circle, and what their levels add up to.
class UIFairyPopup_Research : public HubPanel {
  public:
    void ShowPopup(const CharacterData& row, bool animated) override;
    void Setup(const CharacterData& row) override;

    void OnClickFairyReserchCard(UIFairyReserchCard& card);
    void MustClickFairyReserchCardToIndex(int index);
    void OnClickEquipButton();
    void OnClickUpgradeButton();
    void OnClickInfoButton();
    /// Scrolls that card to the top, as far as the list goes.
    void MoveContent(int index);

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    void showFairy();
    void showInformation();
    void SetupResearchList();

    engine::Part<UICharacterSpine> m_FairySpineCtrl;
    engine::Part<engine::Image> m_MagicCircleImage;
    engine::Part<engine::Text> m_CurAppliedResearchNameText;
    engine::Part<engine::Node> m_StatsInfos, cards_;
    engine::Part<engine::Scroll> list_;
    engine::Part<engine::Button> m_InfoButton, m_EquipButton, m_UpgradeButton;
    std::vector<UIFairyReserchCard*> m_UIFairyReserchCards;

    const CharacterData* m_CharacterData = nullptr;
    UIFairyReserchCard* m_CurSelectFairyReserchCard = nullptr;
};
