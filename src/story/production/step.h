#pragma once
#include <functional>
#include <string>
#include <vector>

#include "engine/tree/routine.h"

namespace engine {
class Node;
}
class UIMainQuestProductionPopup;

/// What lies over the field behind a line. `Light` is for a line about something that stands there.
enum class Blur { On, Light, Off };

/// One step of a quest's scene; the next one follows when it is over. `vocabulary.h` lists the kinds.
struct Step {
    std::function<engine::Routine(UIMainQuestProductionPopup&)> play;
    bool isLine = false;     ///< the dialogue box stays open from one line to the next
    bool needsRoad = false;  ///< a scene with such a step leaves the town before it begins
};
using Steps = std::vector<Step>;
bool needRoad(const Steps& steps);

/// The control that a tutorial arrow points at.
struct Control {
    std::string name;                     ///< for the log when it is missing
    std::function<engine::Node*()> find;  ///< looked up when the step runs
};

/// The scene of a main quest. A static one registers itself; they are in `story/scripts/`.
struct Production {
    Production(const char* keyword, Steps steps);
    Steps steps;
};
/// None for an unknown keyword.
const Production* productionOf(const std::string& keyword);
