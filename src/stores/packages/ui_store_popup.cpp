/*
 * Shows the package rows as tabs and, for the selected tab, the page that can present its row. A
 * tab number is at once the index into package::all(), the child index in the tab list and
 * `m_iTabIdx`. Selecting a tab leads to SetupInnerPanel(), which redraws the tab marks, shows one
 * page and hands it the row. Several tabs can share a page, so the page has to be set up again on
 * each change.
 */
#include "stores/packages/ui_store_popup.h"

#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/scroll.h"
#include "engine/widgets/text.h"
#include "stores/packages/package.h"
#include "stores/packages/ui_store_panel_base.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_menu_button.h"
#include "ui/widgets/ui_popup_top_ui.h"

using namespace engine;

COMPONENT(UIStorePopup);

static const StoreData* rowOf(int tab) {
    // Both ends are checked: -1 and a number equal to the row count give null, which callers use
    // as the test for a valid tab.
    return tab >= 0 && tab < std::ssize(package::all()) ? &package::all()[size_t(tab)] : nullptr;
}

void UIStorePopup::parts(Binder& b) {
    b("TopUI", m_TopUI);
    b("Tabs", tabList_);
    b.each("Panels", m_ManagedPanels);
}

void UIStorePopup::Init() {
    m_TopUI->showGoldAndRubies()->backCloses(*this);
    // A purchase redraws its own page, but the had, lock and claim marks on the tabs are drawn
    // here.
    for (auto* panel : node().all<UIStorePanelBase>()) panel->purchased.add(this, [this] { drawTabs(); });
    makeTabs();
}

void UIStorePopup::makeTabs() {
    fill(*tabList_->content(), package::all(), [this](Node& tab, const StoreData& row) {
        tab.name = std::to_string(tab.siblingIndex());
        // The index is captured by value when the tab is made, so tabs must keep the table's order
        // afterwards.
        tab.get<Button>()->clicked.add(this, [this, index = tab.siblingIndex()] { OnClickTabButton(index); });
        tab.find("Icon")->get<Image>()->setSprite(iconOf(row.icon_name));
        for (auto label : {"OnLabel", "OffLabel"}) tab.find(label)->get<Text>()->setKey(row.textcode_name);
    });
}

void UIStorePopup::drawTabs() {
    fill(*tabList_->content(), package::all(), [this](Node& tab, const StoreData& row) {
        tab.get<UIMenuButton>()->OnClickMenuButton(tab.siblingIndex() == m_iTabIdx);
        tab.find("HadMark")->show(package::isHad(row));
        // A package that the player has shows no lock, even if its quest is still open.
        tab.find("LockMark")->show(!package::isHad(row) && !package::isUnlocked(row));
        showState(tab, waitingIf(package::canClaim(row)));
    });
}

void UIStorePopup::ShowPopup(int tab) {
    // An invalid number keeps the earlier selection, and the store opens all the same.
    if (rowOf(tab)) m_iTabIdx = tab;
    ShowPopup();
}

void UIStorePopup::Setup() {
    SetupInnerPanel();
    if (rowOf(m_iTabIdx)) tabList_->show(*tabList_->content()->children()[size_t(m_iTabIdx)]);
}

void UIStorePopup::OnClickTabButton(int tab) {
    m_iTabIdx = tab;
    playSelectSound();
    SetupInnerPanel();
}

Node* UIStorePopup::pageOf(int tab) const {
    if (const StoreData* row = rowOf(tab))
        for (auto& page : m_ManagedPanels) {
            const auto* panel = page->get<UIStorePanelBase>();
            // A page with a panel is asked whether it shows the row; one without is matched by
            // name, so a page named "3" belongs to tab 3.
            if (panel ? panel->shows(*row) : page->name == std::to_string(tab)) return page;
        }
    return nullptr;
}

UIStorePanelBase* UIStorePopup::panelOf(int tab) const {
    return pageOf(tab) ? pageOf(tab)->get<UIStorePanelBase>() : nullptr;
}

void UIStorePopup::SetupInnerPanel() {
    drawTabs();
    // If no page matches, pageOf() gives null and all pages are hidden.
    for (auto& page : m_ManagedPanels) page->show(page.get() == pageOf(m_iTabIdx));
    if (auto* panel = panelOf(m_iTabIdx)) panel->Setup(rowOf(m_iTabIdx));
}

bool UIStorePopup::ForcePurchase(int tab) {
    UIStorePanelBase* panel = panelOf(tab);
    if (!panel) return false;
    // The purchase acts on the row the panel remembers, so the panel must get this tab's row
    // first. `m_iTabIdx` stays as it is.
    panel->Setup(rowOf(tab));
    const bool granted = panel->OnClickPurchaseButton();
    SetupInnerPanel();  // the selected tab may share that panel
    return granted;
}
