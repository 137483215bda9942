#pragma once
#include "data/items.h"

// What the player's characters can say. A line is an item: the default ones are granted when the battle scene comes up.

/// The owned lines of a character, in table order.
std::vector<const CharacterScriptItemData*> linesOf(int characterId);
/// The text code of the character's first owned line for an occasion, or "".
std::string firstLineOf(int characterId, ECHARACTER_SCRIPT_TYPE occasion);
/// One of those lines by chance, in the player's language, or "".
std::string randomLineOf(int characterId, ECHARACTER_SCRIPT_TYPE occasion);
