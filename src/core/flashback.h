#pragma once
#include <functional>
#include <string>

/// The two neighbours of the way into a flashback and back. They fill in their side when they come up.
struct Flashback {
    // the battle's
    std::function<void()> releaseBattle;         ///< everything that moves is taken off the field
    std::function<void(bool shown)> showBattle;  ///< the field, its screen and the town
    std::function<void()> resumeBattle;          ///< the field as it is when a stage begins, with one monster
    // the director's, once the scene "ReminisceScene" is there
    std::function<void(const std::string& keyword, std::function<void()> completed)> setup;
    std::function<void()> start;
};
Flashback& flashback();
