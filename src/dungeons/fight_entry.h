#pragma once
#include "battle/in_game_manager.h"

/// Starts a dungeon or raid fight and closes the screens that led there. False while the battle is changing modes.
bool startFight(FightRequest request);

/// What a fight's `afterwards` does: opens the mode's own screen again, over the town and the hub if asked.
void returnTo(const std::string& screen, bool viaTown);

/// Whether something that can be done once a day can be done again; the stamp is the midnight after its last use.
bool hasPassed(int64_t stamp);
