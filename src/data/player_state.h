#pragma once
// The formulas' view of the running game.
#include <vector>

#include "data/magic_stones.h"
#include "data/status.h"

/// One product on the back street's shelves.
struct BackStreetProduct {
    int id = 0, count = 0, level = 0;
    EITEM_TYPE itemType{};
    ERATING_TYPE rating_type{};
    double price = 0;
};

/// Today's change of a potion's price, as a fraction.
struct PotionPrice {
    int id = 0;
    float price_exchange_amount = 0;
};

/// The interface through which formulas and rolls read and change the running game. This default is a new player;
/// `PlayerAsPlayed` is the real one.
class PlayerState {
  public:
    /// One of the player's fighting units.
    struct Unit {
        eCharacterType characterType{};
        const Status* status = nullptr;
    };

    virtual ~PlayerState() = default;

    virtual ECAMP_TYPE campType() const { return ECAMP_TYPE::CT_LIGHT; }
    virtual EBATTLE_STYLE_TYPE battleStyleType() const { return EBATTLE_STYLE_TYPE::BST_ONE_HANDED_SWORD; }
    virtual int adventurerLevel() const { return 1; }
    virtual int fairyResearchPoint() const { return 0; }
    /// The hero, the fairy and the party members that are not locked.
    virtual std::vector<Unit> units() const { return {}; }

    /// Adds a new stone to the player's items and returns the stored one, with its sub id.
    virtual const MagicStoneData* addMagicStone(const MagicStoneData&) { return nullptr; }
    /// Puts new products on the shelves of one coin.
    virtual void restock(EGOODS_TYPE, const std::vector<BackStreetProduct>&) {}
    /// Replaces the potion prices and the potions on offer.
    virtual void renewPotions(const std::vector<PotionPrice>&, const std::vector<const PotionItemData*>&) {}
};
