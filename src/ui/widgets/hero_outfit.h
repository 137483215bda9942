#pragma once
#include "core/figures/outfit.h"

struct PlayerData;

/// The hero's row for the camp and the arms that the player has chosen; none before the tables are read.
const PlayerData* heroRow();
/// What the hero wears in battle: his own clothes, then his equipment, then the costumes that the player lets be seen.
Outfit heroOutfit();
/// His own clothes, and the first equipment of one tier.
Outfit heroOutfit(int tier);
