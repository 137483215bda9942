#pragma once
#include <string>
#include <vector>

#include "data/enums.h"

/// What a hero or party member is dressed in: the body's base skin and the skins worn over it. Later pieces cover
/// earlier ones, so add the character's own clothes first, then equipment, then costumes.
class Outfit {
  public:
    /// The pieces of every humanoid figure, in the order in which the figure lays them on.
    enum Piece { Helmet, Coat, Weapon, Shield, Shoes, Hair, Face, Pieces };

    std::string base;
    std::vector<std::string> pieces = std::vector<std::string>(Pieces);

    /// An empty skin leaves what is there.
    void wear(Piece piece, const std::string& skin) {
        if (!skin.empty()) pieces[piece] = skin;
    }
    // Equipment and costumes are numbered differently; a belt is not seen.
    void wear(EEQUIP_ITEM_TYPE slot, const std::string& skin);
    void wear(ECOSTUME_ITEM_TYPE slot, const std::string& skin);
};

/// The player can hide each costume of each character; then what is below shows.
bool showsCostume(int characterId, ECOSTUME_ITEM_TYPE slot);
void setShowsCostume(int characterId, ECOSTUME_ITEM_TYPE slot, bool shown);
