#pragma once
#include "items/purchase/purchase.h"

struct UserDetailBoxItemData;

/// A kind of box that the store sells draws from.
struct DrawBox {
    EBOX_TYPE kind;
    const char* name;
    int ticket;  ///< the item that pays for it
    const char* contents;

    /// In the order of the store's menu.
    static const std::vector<DrawBox>& all();
    const BoxItemData* row() const;
    /// The player's level and EXP with it.
    UserDetailBoxItemData* record() const;
    /// Its levels strengthen what is equipped, in place of paying rewards.
    bool levelsGiveBonus() const { return kind == EBOX_TYPE::BT_MAGICSTONE || kind == EBOX_TYPE::BT_FAIRY_MATERIAL; }
    bool hasLevelRewardWaiting() const;
};

/// One way to draw from a box. The first is free and has a cool-down; the others cost tickets, or rubies when the
/// player has too few tickets.
struct Draw {
    const DrawBox* box = nullptr;
    int option = 0;
    static constexpr int options = 4;

    int amount() const { return box->row()->amounts.at(size_t(option)); }
    /// The bonus items of the largest draw, by the box's level.
    int extra() const;
    bool isFree() const { return option == 0; }
    int64_t restsUntil() const;
    bool rests() const;
    DropItemData price() const;
    bool isAffordable() const;
    bool hasRoom(int spare = 0) const;

    /// Buying this draw; `show` gets what was drawn.
    Purchase purchase(std::function<void(const std::vector<const ItemDataBase*>&)> show) const;
};

/// The box has a draw that costs no rubies: the free one, or one for tickets in the bag.
bool drawWaitsIn(const DrawBox& box);
