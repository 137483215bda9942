#pragma once
// The finished tables as the game will read them.
#include <map>
#include <string>

#include "data/tables.h"

/// Path below the output folder -> JSON text.
using Files = std::map<std::string, std::string>;

Files filesOf(Tables& tables);
