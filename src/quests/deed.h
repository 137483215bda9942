#pragma once
#include "data/quests.h"

/// A progress event that quests count.
struct Deed {
    EQUEST_CONDITIONS_TYPE kind;
    double amount;
    bool isLevel;  ///< true: the amount is the level reached; false: it is added to the count

    double addedTo(double count) const { return isLevel ? amount : count + amount; }
};

/// Whether this kind reports a level reached rather than an increment; a level counts from the start of the game.
bool isLevelKind(EQUEST_CONDITIONS_TYPE kind);
