#pragma once
#include "ui/widgets/value_counter.h"

struct ItemDataBase;
struct ETCItemDataBase;
struct UserDetailItemData;

/// How many of an item the player has, such as tickets or keys.
class UITopEtcItem : public ValueCounter {
  public:
    /// Anything but an etc item changes nothing.
    void Setup(const ItemDataBase* itemdatabase);
    void ShowETCItem() { node().show(); }
    const ETCItemDataBase* ETCItemData() const { return m_ETCItemDataBase; }
    /// None while the player has none.
    const ::UserDetailItemData* UserDetailItemData() const;
    bool Active() const { return node().isShown(); }

  private:
    double amount() const override;
    std::string words(double amount) const override { return std::to_string(int64_t(amount)); }
    const ETCItemDataBase* m_ETCItemDataBase = nullptr;
};
