#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Scroll;
}  // namespace engine
struct ItemDataBase;
struct UserDetailItemData;
class UIItemCard;

/// One of the player's things in a list. It looks its record up each time, because that may be gone.
class UIInvenItemCard : public engine::Component {
  public:
    void Setup(const UserDetailItemData& owned);
    const ItemDataBase* GetItemData() const;
    UserDetailItemData* GetUserDetailItemData() const;
    bool shows(const UserDetailItemData& owned) const;

    void SetActiveSelect(bool bActive);
    void SetActiveEquipped(bool bActive);
    void SetupEquipped();
    /// It is put into something. Of a stack another touch puts in one more, and a corner takes all out again.
    void SetActiveCancelButton(bool bActive, bool isStack = false);
    /// How many are left in the stack, while some are put in.
    void SetItemAmount(int amount);

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    engine::Part<UIItemCard> m_UIItemCard;
    engine::Part<engine::Node> m_SelectedPanel;
    engine::Part<engine::Button> m_CancelButton;
    int id_ = 0, subid_ = 0;
};

/// Things that the player owns, as cards to touch.
class UIOwnedItemList : public engine::Component {
  public:
    std::function<void(UIInvenItemCard&)> touched, cancelled;

    /// From its beginning, with no card marked.
    void show(const std::vector<UserDetailItemData*>& records);
    std::vector<UIInvenItemCard*> cards() const;
    /// None when it is not in the list.
    UIInvenItemCard* cardOf(const UserDetailItemData& owned) const;

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Scroll> scroll_;
    engine::Part<engine::Node> content_, m_EmptyPanel;
};
