#pragma once
#include "data/status.h"

/// What the level of the hero, the fairy or a companion gives. Whoever has passed the tables' last level fights as on
/// that one.
Status levelStats(int characterId, int level);
