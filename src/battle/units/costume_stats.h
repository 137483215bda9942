#pragma once
#include <vector>

#include "data/enums.h"

struct UserDetailCostumeData;

struct CostumeStat {
    ESTATUS_TYPE type;
    double value;
};

/// What a worn costume gives its wearer: its own stat and its rolled one, raised by the bonuses on its slot.
std::vector<CostumeStat> costumeStats(const UserDetailCostumeData* worn);
