#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Scroll;
}
class UIPopupTopUI;
class UIStorePanelBase;

/// The main store: a tab for each row of `StoreData`, in the table's order.
class UIStorePopup : public UIPopupBase {
  public:
    using UIPopupBase::ShowPopup;
    void ShowPopup(int tab);
    void ShowPage(int tab, int) override { ShowPopup(tab); }
    void OnClickTabButton(int tab);
    void SetupInnerPanel();
    /// For cut-scenes: takes that tab's package, locked or not. False when nothing was granted and so nothing is shown.
    bool ForcePurchase(int tab);

    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

  private:
    /// The first page that can show that tab's row. A page without a store panel belongs to the tab it is named after.
    engine::Node* pageOf(int tab) const;
    UIStorePanelBase* panelOf(int tab) const;
    void makeTabs();
    void drawTabs();

    int m_iTabIdx = 1;
    engine::Part<UIPopupTopUI> m_TopUI;
    engine::Part<engine::Scroll> tabList_;
    std::vector<engine::Part<engine::Node>> m_ManagedPanels;
};
