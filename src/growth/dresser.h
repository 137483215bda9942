#pragma once
#include "core/figures/outfit.h"
#include "data/items.h"

struct CharacterData;

/// How one of the player's own characters is dressed now: its own clothes, what it wears, and the costumes that the
/// player lets be seen.
Outfit outfitOf(const CharacterData& character);
/// The hero's weapon, when it is one that can be seen.
const EquipItemData* visibleWeapon();
