#pragma once
#include "body.h"

namespace art {

/// What the knight wears at a tier of equipment. 0 is her own, 1 to 5 are skins: "weapon/3", "coat/5".
struct Outfit {
    int tier;
    Ink cloth, plate, metal, trousers = metal, boot = metal, blade = metal;
};
constexpr int bestTier = 5;
extern const Outfit outfits[bestTier + 1];

// Drawn around their bones, like all parts.
Drawing sword(const Outfit& outfit);
Drawing shield(const Outfit& outfit);
Drawing helmet(const Outfit& outfit);
Drawing coat(const Outfit& outfit);
Drawing pauldron(const Outfit& outfit);

}  // namespace art
