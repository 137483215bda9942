#pragma once
#include "../figures/wardrobe.h"
#include "kinds.h"

// Things that grow with their tier keep their silhouette; paper and string, brass, jewels, filigree and golden light
// tell how good they are.
namespace art {

/// The stone in the middle of a piece, a radius of 14 around zero.
Drawing jewel(int tier);
/// What shines behind the best ones.
Drawing glory(int tier);
Ink gemInk(int tier);

/// "NAME-1", "NAME-2" and so on.
void addTiers(Album& album, const std::string& name, int last, Drawing (*draw)(int tier));
/// What is worn in one place: its tiers, what the place shows when it is empty, and "NAME-piece".
void addSlot(Album& album, const std::string& name, const std::string& whenEmpty, Drawing (*draw)(int tier));

}  // namespace art
