#pragma once
#include "core/popups.h"

/// What the screens of the frame ask of the fight, the town and the quests. Those fill it in when they come up; until then
/// nothing happens, and every question is answered with no.
struct Neighbours {
    // --- the fight ---
    std::function<bool()> challengesByItself;  ///< the automatic boss challenge is under way
    std::function<void()> leaveFight;          ///< everybody falls, and the road goes on; also steps back from a boss
    std::function<void(bool inTown)> enterTown;

    // --- the quests ---
    std::function<bool(const std::string& keyword)> isQuestCleared;
};
Neighbours& neighbours();
