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

/// The bag: everything that the player owns, a kind at a time. Opened for one place, it lists only what fits there. A
/// touch on a card tells more about it and what can be done with it.
class UIInventoryPopup : public UIPopupBase {
  public:
    void ShowPopup() override;
    void ShowPopup(EITEM_TYPE kind);
    /// A page of the menu, and a tab on it.
    void ShowPage(int page, int tab) override;
    void ShowEquippedItem(const SlotAddress& place);
    /// After something was done with the player's things.
    void RefrashItemList();

    void OnClickMenuButton(int page);
    void OnClickItemListTabButton(int tab);
    void DropdownValueChanged(int value);
    void OnClickInvenCard(UIInvenItemCard& card);
    void MustClickInvenCard(int index);

    void Init() override;
    void parts(engine::Binder& b) override;

  private:
    void ShowAllItem();
    void SetupTitle();
    void SetupTabs();
    void SetupItemList(int part);
    void SetupCount();
    const CharacterData* wearer() const;

    engine::Part<UIPopupTopUI> m_TopUI;
    engine::Part<engine::Node> m_MenuTR, slotPanel_;
    engine::Part<UIEquippableItemSlot> slot_;
    engine::Part<engine::ToggleGroup> m_ItemListTabTR;
    engine::Part<engine::Dropdown> m_Dropdown;
    engine::Part<engine::Text> m_InventoryCountText;
    engine::Part<UIOwnedItemList> list_;
    std::vector<engine::Part<UIMenuButton>> m_MenuButtons;
    std::vector<engine::Part<engine::Toggle>> m_ItemListTabButtons;

    EITEM_TYPE m_itemType = EITEM_TYPE::IT_EQUIPMENT;
    int m_iItemListTabIdx = 0;                       ///< 0 is everything, then a part each
    SlotAddress place_{0, EITEM_TYPE::IT_NONE, -1};  ///< for which it lists; no kind: everything
};
