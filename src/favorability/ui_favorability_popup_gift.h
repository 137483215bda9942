#pragma once
#include "favorability/favorability_panel.h"

namespace engine {
class Button;
}  // namespace engine
class AffectionHeader;
class UIFavorabilityGiftItemCard;
class UISpeechbubble;

/// The gift tab: the player chooses trade goods from the caravan's cargo, previews the level they reach, and gives
/// them.
class UIFavorabilityPopup_Gift : public FavorabilityPanel {
  public:
    void ShowPanel(const CharacterData& character, bool bStartPanelAnim) override;
    void ClosePanel() override;
    void OnClickFavorabilityGiftItemCard(int idx);
    void OnClickGiveGiftButton();
    /// Opens the trade map at the town that sells the selected good.
    void OnClickTardeButton();

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    void Setup() override;
    void SetupExpectGauge();
    void showBubble();
    std::vector<Friendship::Gift> chosen() const;

    engine::Part<AffectionHeader> header_;
    engine::Part<engine::Button> m_GiveGiftButton, tradeButton_;
    engine::Part<engine::Node> title_, list_, cards_, emptyPanel_;
    engine::Part<UISpeechbubble> m_UISpeechbubble;
    std::vector<engine::Part<UIFavorabilityGiftItemCard>> m_SeletedGiftItemCardList;  ///< those that hold a good
    const TradeItemData* m_CurTradeItemData = nullptr;
};
