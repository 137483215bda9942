#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Scroll;
}  // namespace engine
struct ItemDataBase;
struct UserDetailItemData;
class UIItemCard;

/// The card of an owned item in a list. It looks its record up each time, because the record may have been removed.
class UIInvenItemCard : public engine::Component {
  public:
    void Setup(const UserDetailItemData& owned);
    const ItemDataBase* GetItemData() const;
    const ItemDataBase* GetItemDataBase() const { return GetItemData(); }
    UserDetailItemData* GetUserDetailItemData() const;
    ::UIItemCard& UIItemCard() const { return *m_UIItemCard; }
    /// The button that repeats while a selected stack is held.
    engine::Button& SelectedImageButtonCtrl() const;
    bool shows(const UserDetailItemData& owned) const;

    void SetActiveSelect(bool bActive);
    void SetActiveEquipped(bool bActive);
    void SetupEquipped();
    void SetActiveSeletedItemCard(bool bActive) { SetActiveSelect(bActive); }
    /// Marks the item as a selected material. A touch on it then cancels, as its corner button does.
    void SetActiveCancelButton(bool bActive);
    /// For a stack: a touch on the selected card calls `onPress` instead, again and again while it is held.
    void SetActiveSelectedButtonCtrl(std::function<void()> onPress, std::function<void()> onRelease = nullptr);
    void SetInActiveSelectedButtonCtrl() { SetActiveSelectedButtonCtrl(nullptr); }
    /// Shows how many of the stack are left while some are selected.
    void SetItemAmount(int amount);

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    engine::Part<::UIItemCard> m_UIItemCard;
    engine::Part<engine::Node> m_SelectedPanel;
    engine::Part<engine::Button> m_CancelButton;
    std::function<void()> onPress_, onRelease_;
    int id_ = 0, subid_ = 0;
};

/// A scrolling list of owned items.
class UIOwnedItemList : public engine::Component {
  public:
    std::function<void(UIInvenItemCard&)> touched, cancelled;

    /// Shows the records, scrolled to the top and with no card marked.
    void show(const std::vector<UserDetailItemData*>& records);
    std::vector<UIInvenItemCard*> cards() const;
    /// None when it is not in the list.
    UIInvenItemCard* cardOf(const UserDetailItemData& owned) const;

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Scroll> scroll_;
    engine::Part<engine::Node> content_, m_EmptyPanel;
};
