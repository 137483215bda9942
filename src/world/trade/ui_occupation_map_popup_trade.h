#pragma once
#include "data/items.h"
#include "data/town.h"
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class CaptionedGauge;
class UICaravanInventorySlot;
class UITradeItemCard;

/// A town's market: the player selects one of its goods to buy or a cargo slot to sell, and sees what every other town
/// would pay for it.
class UIOccupationMapPopup_Trade : public engine::Component {
  public:
    enum Deal { sale, purchase };

    void ShowPopup(const OccupationChapterMapData* town);
    void ClosePopup();
    /// Also clears the selection.
    void Setup();

    void OnClickTradeItemCard(int idx);
    void OnClickInvetoryTradeItemSlot(int idx);
    /// 0 is one less, 1 one more.
    void OnClickAmountCtrl(int idx);
    void OnClickInputAmount();
    void OnClickTradeBtn(int idx);
    void OnTradeLevelChange();

    void onCreated() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    bool standsHere() const;
    const TradeItemData* selectedGood() const;
    void showGoods();
    void SetupCaravanInvetory();
    void select(UITradeItemCard* card, UICaravanInventorySlot* slot);
    void showSelection(const TradeItemData& good);
    void setAmount(int amount);
    void buy();
    void sell();

    const OccupationChapterMapData* m_CurOccupationChapterMapData = nullptr;
    engine::Part<UITradeItemCard> m_SelectedCard;  ///< at most one of the two
    engine::Part<UICaravanInventorySlot> m_SelectedCaravanInventorySlot;
    int m_iItemAmount = 0, m_iItemMaxAmount = 0;
    double m_fCurItemPrice = 0;

    std::vector<engine::Part<UITradeItemCard>> m_UITradeItemCards;
    std::vector<engine::Part<UICaravanInventorySlot>> m_UICaravanInventorySlots;
    std::vector<engine::Part<engine::Button>> amountButtons_;
    engine::Part<engine::Button> touchPanel_, close_, inputButton_, saleButton_, purchaseButton_;
    engine::Part<engine::Text> townName_, resetTime_, wagonName_, wagonStats_, goodName_, amount_, total_;
    engine::Part<engine::Image> weightFill_;
    engine::Part<CaptionedGauge> weight_;
    engine::Part<UITradeItemCard> displayCard_;
    engine::Part<engine::Node> notice_, deal_, facts_, prices_, priceHint_;
};
