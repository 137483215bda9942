/*
 * Lists the player's items of one kind, either all of them with menu, tabs and dropdown, or just
 * those that fit a given slot. Three fields steer it: the kind, the tab index and the slot filter.
 * The ways of opening it set these, and the filter handlers then lead to SetupItemList, which
 * rebuilds the cards, the slot and the count. Tabs and dropdown mirror each other, with silent
 * updates where an event would come back round. A rebuild forgets the touched card, so the item
 * getters return null until the next touch.
 */
#include "items/bag/ui_inventory_popup.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/dropdown.h"
#include "engine/widgets/text.h"
#include "engine/widgets/toggle.h"
#include "items/bag/item_sections.h"
#include "items/bag/ui_inven_item_card.h"
#include "items/bag/ui_item_information_popup.h"
#include "items/item_manager.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/ui_equippable_item_slot.h"
#include "ui/widgets/ui_menu_button.h"
#include "ui/widgets/ui_popup_top_ui.h"

using namespace engine;

COMPONENT(UIInventoryPopup);

// The kind IT_NONE is what marks "no slot filter" when the list is built.
constexpr SlotAddress nowhere{0, EITEM_TYPE::IT_NONE, -1};

void UIInventoryPopup::parts(Binder& b) {
    b("TopUI", m_TopUI);
    b("MenuPanel", m_MenuTR);
    b.each("MenuPanel", m_MenuButtons);
    b("SlotPanel", slotPanel_);
    b("SlotPanel/Place/UIEquippableItemSlot", slot_);
    b("RightPanel/Filter", m_Dropdown);
    b("RightPanel/InventoryCount", m_InventoryCountText);
    b("RightPanel/Items", list_);
    b("TabList", m_ItemListTabTR);
    b.each("TabList", m_ItemListTabButtons);
}

void UIInventoryPopup::Init() {
    m_TopUI->CloseAllGoods();
    m_TopUI->backCloses(*this, playSelectSound);
    for (size_t i = 0; i < m_MenuButtons.size(); i++)
        m_MenuButtons[i]->MenuButton().clicked.add(this, [this, i] { OnClickMenuButton(int(i)); });
    // A toggle reports both switching on and switching off. Acting on "on" alone avoids a rebuild
    // for the tab that is being left.
    for (size_t i = 0; i < m_ItemListTabButtons.size(); i++)
        m_ItemListTabButtons[i]->changed.add(this, [this, i](bool on) {
            if (on) OnClickItemListTabButton(int(i));
        });
    m_Dropdown->changed.add(this, [this](int value) { DropdownValueChanged(value); });
    list_->touched = [this](UIInvenItemCard& card) { OnClickInvenCard(card); };
}

// --- ways to open it ---

void UIInventoryPopup::ShowPopup() { ShowPopup(m_itemType); }

void UIInventoryPopup::ShowPopup(EITEM_TYPE kind) {
    open();
    // The kind goes through its section index, so a kind without a section becomes that of the
    // first section. ShowAllItem relies on this, as it dereferences the section.
    m_itemType = ItemSection::all()[size_t(ConvertItemTypeToToggleIdx(kind))].kind;
    ShowAllItem();
}

void UIInventoryPopup::ShowPage(int page, int tab) {
    ShowPopup();
    OnClickMenuButton(page);
    // Tab 0 needs no call, since opening the popup has already selected it.
    if (tab > 0) m_ItemListTabTR->select(tab);
}

void UIInventoryPopup::ShowEquippedItem(const SlotAddress& place) {
    open();
    place_ = place;
    m_itemType = place.kind;
    // The index is one above the slot because 0 stands for all: slot 2 is stored as 3, and
    // RefrashItemList takes the 1 off again to list part 2.
    m_iItemListTabIdx = place.slot + 1;
    for (Node* filter : {m_MenuTR.get(), &m_ItemListTabTR->node(), &m_Dropdown->node()}) filter->hide();
    slotPanel_->show();
    SetupTitle();
    SetupItemList(place.slot);
}

void UIInventoryPopup::ShowAllItem() {
    // The filter is cleared before the list is built, or the list would still be narrowed to the
    // earlier wearer. Selecting the first tab comes last, when title, options and labels match the
    // kind; its handler builds the list.
    place_ = nowhere;
    slotPanel_->hide();
    m_MenuTR->show();
    m_Dropdown->node().show();
    SetupTitle();
    SetupDropDown();
    SetupItemTabList();
    m_ItemListTabTR->select(0);
}

void UIInventoryPopup::SetupTitle() {
    m_TopUI->SetupTitle(nameOf("name_inventory") + " - " + DataManager::GetItemCategoryName(m_itemType));
    for (size_t i = 0; i < m_MenuButtons.size(); i++)
        m_MenuButtons[i]->OnClickMenuButton(int(i) == ConvertItemTypeToToggleIdx(m_itemType));
}

int UIInventoryPopup::ConvertItemTypeToToggleIdx(EITEM_TYPE kind) {
    const ItemSection* section = ItemSection::of(kind);
    // Subtracting the start of the section array turns the pointer into a page number.
    return section ? int(section - ItemSection::all().data()) : 0;
}

// --- filters ---

static std::vector<std::string> filterNames(const ItemSection& section) {
    // Entry 0 is "all" and part p sits at p + 1, so a section with 3 parts gives 4 names.
    std::vector<std::string> names{nameOf("name_all")};
    for (int part = 0; part < section.parts; part++) names.push_back(section.partName(part));
    return names;
}

void UIInventoryPopup::SetupDropDown() {
    m_Dropdown->setOptions(filterNames(*ItemSection::of(m_itemType)));
    // Set silently, as a change event here would build the list ahead of the tab selection.
    m_Dropdown->setSilently(0);
    m_Dropdown->node().find("List")->hide();
}

void UIInventoryPopup::SetupItemTabList() {
    const ItemSection& section = *ItemSection::of(m_itemType);
    const std::vector<std::string> names = filterNames(section);
    m_ItemListTabTR->node().show(section.hasTabs);
    for (size_t i = 0; i < m_ItemListTabButtons.size(); i++) {
        Node& tab = m_ItemListTabButtons[i]->node();
        // There can be more tab buttons than names; the spare ones are hidden and keep their old
        // labels.
        tab.show(i < names.size());
        if (i >= names.size()) continue;
        for (const char* label : {"On", "Off"}) tab.find(label)->get<Text>()->setText(names[i]);
    }
}

void UIInventoryPopup::OnClickMenuButton(int page) {
    if (page < 0 || page >= int(m_MenuButtons.size())) return;
    const EITEM_TYPE kind = ItemSection::all()[size_t(page)].kind;
    playSelectSound();
    // exchange stores the new kind and returns the old one. The same page again just rebuilds the
    // list on its current tab, while another page starts over at "all".
    if (kind == std::exchange(m_itemType, kind)) return RefrashItemList();
    ShowAllItem();
}

void UIInventoryPopup::OnClickItemListTabButton(int tab) {
    m_iItemListTabIdx = tab;
    // Silent, because a change event would lead back through DropdownValueChanged to this tab.
    m_Dropdown->setSilently(tab);
    SetupItemList(tab - 1);
}

void UIInventoryPopup::DropdownValueChanged(int value) {
    // With tabs, the choice goes through the tab so that both controls agree. Without them the tab
    // handler is called directly.
    if (ItemSection::of(m_itemType)->hasTabs) m_ItemListTabTR->select(value);
    else OnClickItemListTabButton(value);
}

// --- the list ---

const CharacterData* UIInventoryPopup::wearer() const {
    // Null unless the filter is for a costume slot, so other lists are not narrowed by wearer.
    return place_.kind == EITEM_TYPE::IT_COSTUME ? game().DataManager()->GetCharacterData(place_.wearer) : nullptr;
}

void UIInventoryPopup::RefrashItemList() { SetupItemList(m_iItemListTabIdx - 1); }

void refreshBag() {
    if (auto& bag = *game().SubPopupPanel()->m_UIInventoryPopup; bag.isOpen()) bag.RefrashItemList();
}

void UIInventoryPopup::SetupItemList(int part) {
    // Dropped first, because the rebuild may give this card another item.
    m_CurInvenItemCard = nullptr;
    list_->show(listOwned(m_itemType, part, wearer()));
    if (place_.kind != EITEM_TYPE::IT_NONE) slot_->Setup(place_);
    SetupCount();
}

void UIInventoryPopup::SetupCount() {
    const ItemManager& items = *game().ItemManager();
    // The count shown is what is used: a limit of 100 with 30 free reads "(70/100)". With nothing
    // free the text takes the system colour.
    const int limit = items.GetLimitItenInventory(m_itemType),
              free = items.GetItenInventoryAvailableQuantity(m_itemType);
    m_InventoryCountText->node().show(ItemSection::of(m_itemType)->hasLimit);
    m_InventoryCountText->setText("(" + std::to_string(limit - free) + "/" + std::to_string(limit) + ")");
    m_InventoryCountText->colour = free > 0 ? Colour{} : game().ResourcesManager()->SystemColor;
}

void UIInventoryPopup::OnClickInvenCard(UIInvenItemCard& card) {
    // The mark moves before the record is looked up, so a card whose record is gone still gets
    // marked but opens no popup.
    if (m_CurInvenItemCard) m_CurInvenItemCard->SetActiveSelect(false);
    m_CurInvenItemCard = &card;
    card.SetActiveSelect(true);
    const auto* owned = card.GetUserDetailItemData();
    if (!owned) return;
    UIItemInformationPopup& more = *game().SubPopupPanel()->m_UIItemInformationPopup;
    // Without a slot filter the wearer is 0, and the information popup then works out the wearer
    // itself.
    more.ShowPopup(*owned, true, place_.wearer);
}

void UIInventoryPopup::MustClickInvenCard(int index) {
    // The index counts shown cards from 0; one outside the list is ignored.
    const auto cards = list_->cards();
    if (index >= 0 && index < int(cards.size())) OnClickInvenCard(*cards[size_t(index)]);
}

const ItemDataBase* UIInventoryPopup::ItemData() const {
    return m_CurInvenItemCard ? m_CurInvenItemCard->GetItemData() : nullptr;
}

const UserDetailItemData* UIInventoryPopup::UserDetailItemData() const {
    return m_CurInvenItemCard ? m_CurInvenItemCard->GetUserDetailItemData() : nullptr;
}
