#pragma once
#include "data/enums.h"
#include "data/status.h"

/// One hit from one unit on another.
struct Blow {
    double amount = 0;
    eDamageType type = eDamageType::ePhysics;
};

/// The damage formula: rolls hit or miss, subtracts armour, and rolls a critical hit.
Blow resolve(Blow blow, const Status& attacker, const Status& target);

/// True with this chance in percent.
bool rolls(double percent);
