#pragma once
#include "data/items.h"

/// One of the lines that the player owns of a character for that occasion, in his language; empty when there is none.
std::string randomLineOf(int characterId, ECHARACTER_SCRIPT_TYPE occasion);
