#pragma once
#include <functional>

struct UserDetailItemData;

/// The action of an etc item's "use" button: it opens the screen where the item is spent, or opens the item. Empty if
/// the item has no use.
std::function<void()> useOf(const UserDetailItemData& owned);

/// Opens `count` bags or scrolls at once, and shows their contents.
void openItems(const UserDetailItemData& owned, int count);
/// Whether the item has contents, and the bag has room for them.
bool canOpen(const UserDetailItemData& owned);
