#pragma once
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"

/// One <item-card/> below the parent for each item; a `DropItemData` also shows its amount.
template <class Items> void showItems(engine::Node& parent, const Items& items) {
    fill<UIItemCard>(parent, items, [](UIItemCard& card, const auto& item) { card.Setup(item); });
}
