#pragma once
// Whether a quest's reward waits to be claimed, for the red dots.

bool canClaimDailyQuest();
bool canClaimAchievement();
