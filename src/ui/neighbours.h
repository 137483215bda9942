#pragma once
#include "core/popups.h"
#include "data/enums.h"
#include "engine/base/event.h"

/// What the frame of the screens asks of features that stand beside it. They fill it in when they come up; until then
/// nothing happens, a question is answered with no, and an amount is 0.
struct Neighbours {
    // --- the player ---
    std::function<std::string()> nickname = [] { return ""; };
    std::function<double(EGOODS_TYPE)> goods = [](auto) { return 0; };
    std::function<int(int itemId)> itemCount = [](auto) { return 0; };

    // --- the fight ---
    std::function<bool()> challengesByItself = [] { return false; };  ///< the automatic boss challenge is under way
    std::function<void()> leaveFight;  ///< everybody falls and the road goes on; from a boss it steps back
    std::function<void(bool inTown)> showTown;  ///< in place of the battlefield, or the other way round
    std::function<std::string()> openRaid = [] { return ""; };   ///< the picture of the boss who can be raided
    std::function<bool()> canRaidAtNight = [] { return false; };
    engine::Event<> dungeonsChanged;

    // --- the quests, by the keywords of the main ones ---
    std::function<bool(const std::string& keyword)> isQuestCleared = [](auto&) { return false; };
    engine::Event<const std::string&> questStarted, questCleared;
};
Neighbours& neighbours();
