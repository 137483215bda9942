#pragma once
// The towns of the occupation map, which also name their trade goods.
#include "content.h"

constexpr int firstTownId = 720000, townsPerKingdom = 5;
extern const std::vector<Text> townNames;
