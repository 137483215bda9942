#pragma once
#include "core/popups.h"
#include "data/enums.h"
#include "engine/base/event.h"

/// What the frame of the screens asks of features that stand beside it. They fill it in when they come up; until then
/// nothing happens, and a question is answered with no.
struct Neighbours {
    // --- the fight ---
    std::function<bool()> challengesByItself = [] { return false; };  ///< the automatic boss challenge is under way
    std::function<void()> leaveFight;           ///< everybody falls and the road goes on; from a boss it steps back
    std::function<void()> refreshStats;         ///< of everybody on the player's side, from the ground up
    std::function<void(bool inTown)> showTown;  ///< in place of the battlefield, or the other way round
    std::function<std::string()> openRaid = [] { return ""; };  ///< the picture of the boss who can be raided
    std::function<bool()> canRaidAtNight = [] { return false; };
    engine::Event<> dungeonsChanged;

    // --- the chat ---
    std::function<void(const std::string& name)> worldDiscovered;

    // --- the quests, by the keywords of the main ones ---
    std::function<bool(const std::string& keyword)> isQuestCleared = [](auto&) { return false; };
    std::function<void(const std::string& keyword)> explainQuest;  ///< which one it is, and when it comes
    /// A quest opens something when its story comes to it, at the latest when it is cleared.
    engine::Event<const std::string&> questStarted, questOpens, questCleared;
};
Neighbours& neighbours();
