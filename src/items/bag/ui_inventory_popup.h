#pragma once
#include "save/worn.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Dropdown;
class Text;
class Toggle;
class ToggleGroup;
}  // namespace engine
class UIEquippableItemSlot;
class UIInvenItemCard;
class UIMenuButton;
class UIOwnedItemList;
class UIPopupTopUI;

/// The bag: the player's items, one kind at a time. Opened for a slot, it lists only what fits there. A touch on a card
/// opens the item's information popup.
class UIInventoryPopup : public UIPopupBase {
  public:
    void ShowPopup() override;
    void ShowPopup(EITEM_TYPE kind);
    /// A page of the menu, and a tab on it.
    void ShowPage(int page, int tab) override;
    /// Lists only what fits that slot.
    void ShowEquippedItem(const SlotAddress& place);
    /// The menu, the tabs and everything of the current kind.
    void ShowAllItem();
    /// One part of the current kind; -1 stands for all.
    void SetupItemList(int part);
    /// Rebuilds the list after the player's items have changed.
    void RefrashItemList();

    void OnClickMenuButton(int page);
    void OnClickItemListTabButton(int tab);
    void DropdownValueChanged(int value);
    void OnClickInvenCard(UIInvenItemCard& card);
    void MustClickInvenCard(int index);
    void OnClickPrevButton() { ClosePopup(); }
    /// The item of the card that was touched last; none after the list was rebuilt.
    const ItemDataBase* ItemData() const;
    const ::UserDetailItemData* UserDetailItemData() const;
    /// The kind's page of the menu; 0 for a kind without one.
    static int ConvertItemTypeToToggleIdx(EITEM_TYPE kind);

    void Init() override;
    void parts(engine::Binder& b) override;

  private:
    void SetupTitle();
    void SetupDropDown();
    void SetupItemTabList();
    void SetupCount();
    const CharacterData* wearer() const;

    engine::Part<UIPopupTopUI> m_TopUI;
    engine::Part<engine::Node> m_MenuTR, slotPanel_;
    engine::Part<UIEquippableItemSlot> slot_;
    engine::Part<engine::ToggleGroup> m_ItemListTabTR;
    engine::Part<engine::Dropdown> m_Dropdown;
    engine::Part<engine::Text> m_InventoryCountText;
    engine::Part<UIOwnedItemList> list_;
    engine::Part<UIInvenItemCard> m_CurInvenItemCard;
    std::vector<engine::Part<UIMenuButton>> m_MenuButtons;
    std::vector<engine::Part<engine::Toggle>> m_ItemListTabButtons;

    EITEM_TYPE m_itemType = EITEM_TYPE::IT_EQUIPMENT;
    int m_iItemListTabIdx = 0;                       ///< 0 is all, then one per part
    SlotAddress place_{0, EITEM_TYPE::IT_NONE, -1};  ///< the slot filter; no kind: no filter
};

/// Rebuilds the bag's list if the bag is open.
void refreshBag();
