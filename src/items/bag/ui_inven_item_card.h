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
    UserDetailItemData* GetUserDetailItemData() const;
    bool shows(const UserDetailItemData& owned) const;

    void SetActiveSelect(bool bActive);
    void SetActiveEquipped(bool bActive);
    void SetupEquipped();
    /// Marks the item as selected material. On a stack another touch adds one more, and the corner button removes all.
    void SetActiveCancelButton(bool bActive, bool isStack = false);
    /// Shows how many of the stack are left while some are selected.
    void SetItemAmount(int amount);

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    engine::Part<UIItemCard> m_UIItemCard;
    engine::Part<engine::Node> m_SelectedPanel;
    engine::Part<engine::Button> m_CancelButton;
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
