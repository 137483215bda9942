/*
 * Runs the forge's window: a page chooses the rules, a tab chooses the kind of item, and both lead
 * to a refill of the card list. The page and tab indices are the shared state, and the list is
 * always built from them. Touches on cards go out as events, while the work panel is called
 * directly to change page or drop its selection. A fill completes a frame later, or at once when
 * the list is empty, and only then can an item be put on the anvil by selectAfterFill.
 */
#include "upgrades/forge/ui_blacksmith_popup.h"

#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "engine/widgets/toggle.h"
#include "items/bag/ui_inven_item_card.h"
#include "items/item_manager.h"
#include "ui/widgets/ui_menu_button.h"
#include "ui/widgets/ui_popup_top_ui.h"

using namespace engine;

COMPONENT(UIBlacksmithPopup);

constexpr float m_loadinRotaionSpeed = 100;  // degrees a second

static const ForgeWork& workOf(int page) { return *forgePages()[size_t(page)].work; }

void UIBlacksmithPopup::parts(Binder& b) {
    b("TopUI", m_TopUI);
    b.each("MenuPanel", m_MenuButtons);
    b("TabList", tabRow_);
    b.each("TabList", m_TabButtons);
    b("ItemPanel/Items", list_);
    b("ItemPanel/LoadingImage", loadingImage_);
    b("WorkPanel", workPanel_);
}

void UIBlacksmithPopup::Init() {
    m_TopUI->showGoldAndRubies();
    m_TopUI->SetupTitle("대장간");
    m_TopUI->backCloses(*this, playSelectSound);
    for (size_t i = 0; i < m_MenuButtons.size(); i++)
        m_MenuButtons[i]->MenuButton().clicked.add(this, [this, i] { OnClickMenuButton(int(i)); });
    for (size_t i = 0; i < m_TabButtons.size(); i++)
        m_TabButtons[i]->changed.add(this, [this, i](bool on) { on ? OnClickItemListTabButton(int(i)) : void(); });
    list_->touched = [this](UIItemSmityCard& card) { OnClickItemCardsButton(card); };
    list_->cancelled = [this](UIItemSmityCard& card) { OnClickItemCardsCancelButton(card); };
}

// --- opening ---

void UIBlacksmithPopup::ShowPopup() {
    // coversBattle() answers from this flag, so it is set before the window opens.
    mutesBattle_ = true;
    UIPopupBase::ShowPopup();
}

void UIBlacksmithPopup::ShowPage(int page, int tab) {
    ShowPopup();
    // Choosing the page resets the tab to 0, so the wanted tab can only be selected afterwards.
    OnClickMenuButton(page);
    if (tab > 0) tabRow_->select(tab);
}

void UIBlacksmithPopup::showWith(int page, const UserDetailItemData& item) {
    const auto& kinds = workOf(page).kinds;
    // The tab is the kind's position in the page's list, so the second kind gives tab 1. A kind
    // that the page does not list falls back to tab 0.
    const auto tab = std::ranges::find(kinds, item.itemType);
    m_iItemListTabIdx = tab == kinds.end() ? 0 : int(tab - kinds.begin());
    m_iSubLeftPanelIdx = page;
    // Indices and callback are in place before the window opens, so that its first fill already
    // serves this item. The base version is called directly because this class's own ShowPopup
    // would set the flag back to true.
    selectAfterFill(item);
    mutesBattle_ = false;
    UIPopupBase::ShowPopup();
}

// --- pages and tabs ---

void UIBlacksmithPopup::OnClickMenuButton(int page) {
    if (page < 0 || page >= int(m_MenuButtons.size())) return;
    m_iItemListTabIdx = 0;
    SetupPanel(page);
}

void UIBlacksmithPopup::SetupPanel(int page) {
    m_iSubLeftPanelIdx = page;
    for (size_t i = 0; i < m_MenuButtons.size(); i++) m_MenuButtons[i]->OnClickMenuButton(int(i) == page);
    workPanel_->ShowPopup(forgePages()[size_t(page)]);
    const auto& kinds = workOf(page).kinds;
    for (size_t i = 0; i < m_TabButtons.size(); i++) {
        Node& tab = m_TabButtons[i]->node();
        tab.show(i < kinds.size());
        if (i >= kinds.size()) continue;
        for (const char* label : {"On", "Off"})
            tab.find(label)->get<Text>()->setText(DataManager::GetItemCategoryName(kinds[i]));
    }
    // Selected last, when the tabs already carry the new page's kinds.
    tabRow_->select(m_iItemListTabIdx);
}

void UIBlacksmithPopup::OnClickItemListTabButton(int tab) {
    m_iItemListTabIdx = tab;
    SetupItemList();
    playSelectSound();
}

// --- the list ---

void UIBlacksmithPopup::SetupItemList() {
    RefrashItemList();
    workPanel_->ReSetup();
}

void UIBlacksmithPopup::RefrashItemList() {
    // The anvil keeps pointers to cards, so it lets go of them before the list is filled with
    // other records.
    workPanel_->clearSelection();
    const ForgeWork& work = workOf(m_iSubLeftPanelIdx);
    const auto records = work.list(work.kinds.empty() ? EITEM_TYPE::IT_NONE : work.kinds[size_t(m_iItemListTabIdx)]);
    list_->show(records);
    loadingImage_->show(!records.empty());
    loadingImage_->setRotation(0);
    // A routine left over from an earlier fill would otherwise hide the loading image and report
    // completion for the wrong list.
    filling_.stop();
    if (records.empty()) OnComplateSetCardList();
    else filling_ = run(completeFill());
}

Routine UIBlacksmithPopup::completeFill() {
    // The pause also lets SetupItemList reach ReSetup, which drops the target. Without it, a
    // target set by a waiting callback would be lost again at once.
    co_await nextFrame();
    loadingImage_->hide();
    OnComplateSetCardList();
}

void UIBlacksmithPopup::onFrame() {
    if (loadingImage_->isShown())
        loadingImage_->setRotation(loadingImage_->rotation() - m_loadinRotaionSpeed * frameTime().step());
}

std::vector<UIItemSmityCard*> UIBlacksmithPopup::ItemSmityCards() const { return list_->cards(); }

void UIBlacksmithPopup::selectAfterFill(const UserDetailItemData& item) {
    // The ids are copied because the record may be gone when the fill completes. It is looked up
    // again then, and nothing is selected if it is no longer owned.
    OnComplateSetCardList.add([this, id = item.id, subid = item.subid] {
        const UserDetailItemData* owned = game().ItemManager()->GetUserDetailItemData(id, subid);
        if (UIItemSmityCard* card = owned ? list_->cardOf(*owned) : nullptr) workPanel_->ShowPopup(*card);
    });
}
