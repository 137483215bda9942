#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class Countdown;
class StoreKeeper;
class UIPopupTopUI;
class UIStorePotionItemCard;
struct PotionItemData;

/// What can be brewed until the next renewal.
std::vector<const PotionItemData*> potionsOnOffer();

/// The potion workshop: buys potions at prices that move every quarter of an hour, and leads to the brewing game.
class UIPotionStorePopup : public UIPopupBase {
  public:
    void ShowPopup() override;
    /// New prices and brewing tickets, if they are due.
    void StoreReset();

    void OnClickPotionCardButton(int index);
    void OnClickAmountCtrlButton(int addAmount);
    void OnClickSalePotionButton();

    void OnClickShowMakingPotionPanelButton();
    void ShowPostionMakingNoticePanel();
    void ClosePostionMakingNoticePanel() { makingPanel_->hide(); }
    void OnClickMakingPotionButton();

    void Init() override;
    void Setup() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    void drawSale();

    int64_t resettimestamp = 0;
    int m_iSaleCount = 0, m_iSaleMaxCount = 0;
    engine::Part<UIStorePotionItemCard> m_SelectedPotionCard;
    engine::Part<UIStorePotionItemCard> preview_;  ///< the selected potion once more, above its sale

    engine::Part<UIPopupTopUI> m_TopUI;
    engine::Part<StoreKeeper> keeper_;
    engine::Part<Countdown> countdown_;
    engine::Part<engine::Node> cards_, makingPanel_, offered_;
    engine::Part<engine::Text> nameText_, countText_, salePriceText_, ticketText_;
    engine::Part<engine::Button> minusButton_, plusButton_, saleButton_, showMakingButton_, makingButton_,
        makingCloseButton_, makingBackdrop_;
};
