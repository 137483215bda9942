#pragma once
#include "core/figures/outfit.h"
#include "data/items.h"

class SavedTable;
class SkeletonController;
struct CharacterData;
struct PlayerData;

/// The hero's row for the camp and the arms that the player has chosen.
const PlayerData& heroRow();
/// The current outfit of one of the player's characters: its own clothes, its equipment, and the costumes that the
/// player has not hidden.
Outfit outfitOf(const CharacterData& character);
/// The same for another player, from the save table that holds the character. No costume is hidden.
Outfit outfitOf(const CharacterData& character, const SavedTable& table);
/// Shows the large illustration of a character: that of the worn coat, else the own one.
void showIllustration(SkeletonController& figure, const CharacterData& character);
/// The hero in her own clothes and the first equipment of one tier.
Outfit outfitOfTier(int tier);
/// The hero in the armour that stands for the camp of that row, whatever she wears now.
Outfit outfitOfCamp(const PlayerData& hero);
/// The hero's weapon, when it is one that can be seen.
const EquipItemData* visibleWeapon();
