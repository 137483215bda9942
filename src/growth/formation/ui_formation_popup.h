#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class UICharacterSpine;
class UIFormationCard;
struct Purchase;
class UIPopupTopUI;
class UIStatsInfo;

/// The formation screen: the player views, buys, equips and enhances formations.
class UIFormationPopup : public UIPopupBase {
  public:
    void Init() override;
    void ShowPopup() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

    void SetupCards();
    void SetupSelectedCard();
    void SetupInformation();
    /// Selects the formation that is equipped.
    void SetupEquipFormation();
    /// Moves the six figures to the places of the selected formation.
    void SetupCharacterFormation();
    void SetupCharacterFormationSpines();

    void OnClickCard(int idx);
    void OnClickEquipButton();
    void OnClickReinforceButton();
    void OnClickPurchaseButton();
    void CallBackPurchase(bool bPurcahs);

  private:
    Purchase purchase();
    UIFormationCard& selected() const { return *m_UIFormationCards[size_t(m_iSelectedIdx)]; }

    engine::Part<UIPopupTopUI> m_UIPopupTopUI;
    engine::Part<engine::Node> m_FormationPositions, m_CardList, m_StageClearTR, m_ReinforceRedDot;
    std::vector<engine::Part<UIFormationCard>> m_UIFormationCards;
    std::vector<engine::Part<UIStatsInfo>> m_UIStatsInfos;
    engine::Part<engine::Image> m_IconImage, m_GaugeImage;
    engine::Part<engine::Text> m_NameText, m_LevelText, m_GaugeText, startText_, m_StageClearAmountText;
    engine::Part<engine::Button> m_EquipButton, m_PurchaseButton, m_ReinforceButton;
    int m_iSelectedIdx = 0;
};
