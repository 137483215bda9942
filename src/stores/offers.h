#pragma once
// Helpers for the stores' purchases: goods from a row's lists, the full-bag refusal, and the reveal.
#include "items/purchase/purchase.h"

/// Each id with the amount at its own index. Ids without an item, and amounts of 0, are left out.
std::vector<DropItemData> pairedItems(const std::vector<int>& ids, const std::vector<double>& amounts);
/// For `Purchase::limit`: the refusal when these goods do not fit into the bag, else empty.
std::string refusalWithoutRoom(const std::vector<DropItemData>& goods);
/// Plays the purchase sound and shows what was granted. The title is a Korean literal.
void revealGoods(const std::string& title, const std::vector<DropItemData>& goods);

void playPurchaseSound();
/// "3 h", "10 min", "5 s": in the largest unit that divides it.
std::string durationText(float seconds);
