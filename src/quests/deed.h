#pragma once
#include "data/quests.h"

/// A progress event that quests count.
struct Deed {
    EQUEST_CONDITIONS_TYPE kind;
    double amount;
    bool isLevel;  ///< the amount is what was reached; any other is added to what was done before

    double addedTo(double count) const { return isLevel ? amount : count + amount; }
};

/// This kind of deed tells what was reached, so it counts from the start of the game.
bool isLevelKind(EQUEST_CONDITIONS_TYPE kind);
