#pragma once
#include <functional>

struct UserDetailItemData;

/// What a touch on "use" does with an etc item: it leads to where the item is spent, or opens it. None where there is
/// no use for it yet.
std::function<void()> useOf(const UserDetailItemData& owned);

/// Opens so many of a bag, a scroll or a box at once, and shows what was in them.
void openItems(const UserDetailItemData& owned, int count);
/// Whether there is something in it, and room for it.
bool canOpen(const UserDetailItemData& owned);
