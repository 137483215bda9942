#pragma once
// The bot's rules, one file per feature. The bot may read the saved game and the tables to decide, but it acts only by
// touches, so whatever stops a person stops it too.
//
//     static const Rule rank{"rank up", []() -> Errand {
//         if (!adventurerRating::canAdvance()) return {};
//         return {menu("AdventurerRatingInfo"), touch("UIAdventurerRatingPopup", "AdvencementButton"), confirm()};
//     }};
#include "engine/tree/node.h"

namespace bot {

/// One touch. The bot waits a few seconds for the control, scrolls it into view, and otherwise gives the errand up.
struct Step {
    std::string name;                        ///< for the line that says why an errand failed
    std::function<engine::Node*()> control;  ///< looked up when the step runs; empty for a step that only waits
    /// The step is repeated while this is true, and skipped if it is false at first.
    std::function<bool()> during;
    float patience = 6;     ///< seconds
    bool optional = false;  ///< skipped if the control does not appear
    std::string text;       ///< typed after the touch
    float hold = 0;         ///< seconds for which the finger stays down

    Step repeatWhile(std::function<bool()> test) &&;
    Step ifItComes(float seconds = 0.5f) &&;
    Step heldFor(float seconds) &&;
    Step thenType(std::string typed) &&;
};
using Errand = std::vector<Step>;

/// A control of a popup or of a named node, as `findControl` finds it.
Step touch(const std::string& screen, const std::string& control);
/// The child with this index of a list of tabs or cards.
Step touch(const std::string& screen, const std::string& list, int child);
/// A node, or the first touchable thing below it.
Step touch(const std::string& name, std::function<engine::Node*()> control);
/// A button of the HUD.
Step menu(const std::string& button);
/// OK on the question that comes next.
Step confirm();
/// Waits for a fight or an animation; reflexes still run meanwhile.
Step waitWhile(std::function<bool()> test, float seconds);

/// Plans an errand (a list of steps) that starts on the road with no popup open; an empty one means there is nothing to
/// do. Afterwards the bot closes what is open and leaves the town. Rules take turns.
struct Rule {
    Rule(const char* name, std::function<Errand()> plan, float restSeconds = 10);
    std::function<Errand()> plan;
    float restSeconds;  ///< after an errand
};

/// A control that is touched whenever it can be, also in the middle of an errand: a dialogue, a result, a reward.
struct Reflex {
    Reflex(const char* screen, const char* control, std::function<bool()> when = nullptr, std::string text = "");
    const char *screen, *control;
    std::function<bool()> when;
    std::string text;  ///< typed after the touch
};

// Sorted by name, so that every build plays the same game.
std::map<std::string, const Rule*>& rules();
std::map<std::string, const Reflex*>& reflexes();

/// Whether the main quest with this keyword is cleared.
bool cleared(const std::string& quest);

}  // namespace bot
