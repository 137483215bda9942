#pragma once
#include "engine/base/upcall.h"

struct ItemDataBase;

/// How a save table grants items under the item manager's rules (room, mailbox, collection). Implemented in
/// `items/item_manager.cpp`.
class ItemGrants : public engine::Upcall<ItemGrants> {
  public:
    /// A negative count takes items away.
    virtual void grant(const ItemDataBase* item, int count) = 0;

  protected:
    ~ItemGrants() = default;
};
