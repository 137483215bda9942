#pragma once
#include "save/owned_items.h"
#include "save/save_table.h"

/// Where something is worn: {the hero, IT_EQUIPMENT, the weapon's slot}.
struct SlotAddress {
    int wearer;  ///< a character's id
    EITEM_TYPE kind;
    int slot;
};

/// The items that a character wears: copies of owned records, one per slot and wearer.
class Worn {
  public:
    struct Kind {
        EITEM_TYPE type;
        OwnedItems& list;
        const char* column;
        int slots;
    };
    Worn(SavedTable& table, std::vector<Kind> kinds) : table_(table), kinds_(std::move(kinds)) {}

    /// `wearer` only matters for costumes, which several characters wear.
    UserDetailItemData* at(EITEM_TYPE type, int slot, int wearer = 0) const;
    /// Replaces what is worn in that slot. The copy has all fields, so its enhancement counts.
    void wear(const UserDetailItemData& owned, int wearer = 0);
    void takeOff(EITEM_TYPE type, int id);
    /// Call it when the owned stack's count changed; at zero the item is taken off.
    void countChanged(const UserDetailItemData& owned);

    // --- magic stones sit in numbered sockets ---
    void setStone(int socket, int subid);
    void takeOutStone(int subid);
    UserDetailMagicStoneData* stoneIn(int socket) const;
    UserDetailMagicStoneData* stone(int subid) const;

    /// Removes loaded copies whose slot does not exist.
    void dropUnsound();

  private:
    const Kind* kind(EITEM_TYPE type) const;
    SavedTable& table_;
    std::vector<Kind> kinds_;
};

/// Gives the first costume with that id another rolled bonus.
void changeCostumeValue(SavedTable& table, ItemList<UserDetailCostumeData>& costumes, int id, ESTATUS_TYPE statusType,
                        int value);
