#pragma once
#include "../figures/wardrobe.h"
#include "kinds.h"

// Things that grow with their tier keep their silhouette; paper and string, brass, jewels, filigree and golden light tell
// how good they are.
namespace art {

/// The stone in the middle of a piece, a radius of 14 around zero.
Drawing jewel(int tier);
/// What shines behind the best ones.
Drawing glory(int tier);
Ink gemInk(int tier);

}  // namespace art
