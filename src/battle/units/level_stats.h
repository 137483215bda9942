#pragma once
#include "data/status.h"

/// The base stats of the hero, the fairy or a companion at a level. Levels past the tables' last one count as that one.
Status levelStats(int characterId, int level);
