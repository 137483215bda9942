#pragma once
#include <functional>

struct CharacterData;

/// Asks whether this character is to represent the player; nothing for the one who already does.
void askToRepresent(const CharacterData& who, std::function<void()> changed);
