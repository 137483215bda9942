#pragma once
#include "stores/draws/draw.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class BoxLevelGauge;
class ItemBoxStoreRewardPanel;
class UIItemBoxCard;
class UIItemBoxInformationPopup;
class UIMenuButton;
class UIPopupTopUI;
class UITopEtcItem;

/// The store where items are drawn by chance: a tab for each kind of box, and four ways to draw from it.
class UIItemBoxStorePopup : public UIPopupBase {
  public:
    engine::Part<ItemBoxStoreRewardPanel> m_ItemBoxStoreRewardPanel;
    engine::Part<UIItemBoxInformationPopup> m_ItemBoxInformationPopup;

    void ShowPopup() override { ShowPopup(0); }
    void ShowPopup(int tab);
    void ShowPage(int tab, int) override { ShowPopup(tab); }
    /// Closes only the odds panel while that is open, and nothing while a draw's result is shown.
    void ClosePopup() override;
    void OnClickMenuButton(int tab);
    void OnClickItemBoxStoreCardButton(UIItemBoxCard& card);
    /// Draws once more as before, without asking. False when no draw began.
    bool OnClickItemBoxStoreCardButton();
    bool PurchaseBoxItem(const Draw& draw);

    void Init() override;
    void Setup() override { SetupMenu(); }
    void parts(engine::Binder& b) override;

  private:
    Purchase purchaseOf(const Draw& draw);
    const DrawBox& box() const { return DrawBox::all()[size_t(m_iCurMenuIdx)]; }
    bool CheckCanPurchaseItem(const Draw& draw) { return purchaseOf(draw).check(); }
    void SetupMenu();
    void SetupBoxInformation();
    void speak();

    engine::Part<UIPopupTopUI> m_TopUI;
    engine::Part<UITopEtcItem> tickets_;
    std::vector<engine::Part<UIMenuButton>> m_MenuButtons;
    std::vector<engine::Part<UIItemBoxCard>> m_Cards;
    engine::Part<BoxLevelGauge> level_;
    engine::Part<engine::Text> explain_;
    engine::Part<engine::Node> tiers_, speech_, autoEquip_;
    engine::Part<engine::Button> levelButton_, characterButton_, autoEquipButton_;
    engine::Running speaking_;
    int m_iCurMenuIdx = 0, m_iCurBoxIdx = 0;  ///< the tab, and the way of drawing that was touched last
};
