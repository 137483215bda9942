#pragma once
#include "bot/rules.h"
#include "save/owned_items.h"

namespace bot {

/// The card of an owned item in a screen's `<owned-list/>`. The item is remembered by its key, since it may go
/// meanwhile.
Step touchOwned(const std::string& screen, const UserDetailItemData& item);
/// Opens the bag and the information card of an owned item.
Errand openItem(const UserDetailItemData& item);

}  // namespace bot
