#pragma once
#include "engine/base/colour.h"
#include "stores/store_window.h"

namespace engine {
class Text;
}
class UIBuffStoreMagicRunawayProductCard;
class UIBuffStoreProductCard;
class UIScaleCtrl;
class UITopEtcItem;
struct BuffStoreProductData;

/// The products of the first tab, in the order of their cards.
std::vector<const BuffStoreProductData*> automata();

/// Sells timed buffs: the automata on one tab, the magic runaway on the other.
class UIBuffStorePopup : public StoreWindow {
  public:
    void ShowPopup() override { ShowPopup(0); }
    void ShowPopup(int tab);
    void ShowPage(int tab, int) override { ShowPopup(tab); }
    void RefrashSetup();
    /// For cut-scenes: the same as a touch on that card's ruby button.
    void MustClickAutomataCardPurchaseRuby(int card);
    void SetupTab(int tab);
    void SetupPanel();
    void SetupGoods();

    void Init() override;
    void Setup() override { SetupTab(m_iCurTabIndex); }
    void Release() override { allowBorders(false); }
    void parts(engine::Binder& b) override;
    void settings(engine::Settings& s) override;

  private:
    void OnClickTabButton(int tab) override;
    void allowBorders(bool allowed);

    int m_iCurTabIndex = 0;
    engine::Colour m_TitleGradient[2];  ///< the bottom colour of the title, by tab
    engine::Part<engine::Node> panels_[2];
    engine::Part<engine::Text> m_TitleText, m_SubTitleText;
    engine::Part<UITopEtcItem> stones_;
    engine::Part<UIScaleCtrl> opening_;
    std::vector<engine::Part<UIBuffStoreProductCard>> m_AutomataBuffStoreProductCards;
    engine::Part<UIBuffStoreMagicRunawayProductCard> m_PurchaseBuffStoreMagicRunawayProductCard,
        m_ReinforceBuffStoreMagicRunawayProductCard;
};
