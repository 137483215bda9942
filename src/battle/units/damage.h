#pragma once
#include "data/enums.h"
#include "data/status.h"

/// One blow on its way from one unit to another.
struct Blow {
    double amount = 0;
    eDamageType type = eDamageType::ePhysics;
};

/// The one rule of the game for what a blow does: does it hit, what does armour leave of it, is it critical.
Blow resolve(Blow blow, const Status& attacker, const Status& target);

/// True with a chance of so many percent.
bool rolls(double percent);
