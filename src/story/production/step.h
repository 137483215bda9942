#pragma once
#include "story/line.h"

class UIMainQuestProductionPopup;
namespace engine {
class Routine;
}

/// A row of a quest's scene: what happens, and with what. The next one follows when it is over.
struct Step {
    engine::Routine (UIMainQuestProductionPopup::*play)(const Step&);
    Line line = {};
    const char *screen = "", *control = "";
    int item = 0;
};

struct Production {
    const char* keyword;  ///< of the main quest
    std::vector<Step> steps;
};
/// The scene of that quest; none for those that go on without one.
const Production* productionOf(const std::string& keyword);
