#pragma once
#include "data/characters.h"

/// The heroine, the fairy and the four companions, in the order of every list and row of tabs.
inline constexpr int ownCharacterIds[] = {
    heroId, fairyId, firstCompanionId, firstCompanionId + 1, firstCompanionId + 2, firstCompanionId + 3};
