/*
 * Builds the steps of errands and collects the rules and reflexes. The modifiers take a step as a
 * temporary and move it on, so they can be chained behind touch or menu in one expression. Rules
 * and reflexes enter themselves in two shared maps while they are constructed, so defining one as
 * a static object is enough to make it known.
 */
#include "bot/rules.h"

#include "core/game_manager.h"
#include "quests/quest_manager.h"
#include "ui/navigation.h"

using engine::Node;

namespace bot {

Step Step::repeatWhile(std::function<bool()> test) && {
    during = std::move(test);
    return std::move(*this);
}

Step Step::ifItComes(float seconds) && {
    optional = true;
    patience = seconds;
    return std::move(*this);
}

Step Step::heldFor(float seconds) && {
    hold = seconds;
    return std::move(*this);
}

Step Step::thenType(std::string typed) && {
    text = std::move(typed);
    return std::move(*this);
}

Step touch(const std::string& name, std::function<Node*()> control) { return {name, std::move(control)}; }

Step touch(const std::string& screen, const std::string& control) {
    return touch(screen + " " + control, [=] { return findControl(screen, control); });
}

Step touch(const std::string& screen, const std::string& list, int child) {
    return touch(screen + " " + list + " " + std::to_string(child), [=]() -> Node* {
        // Null for a list that is missing or too short: with three tabs, child 2 is found and
        // child 3 is not.
        const Node* parent = findControl(screen, list);
        return parent && child < int(parent->children().size()) ? parent->children()[size_t(child)] : nullptr;
    });
}

Step menu(const std::string& button) { return touch("MainUIManager", button); }
Step confirm() { return touch("UINoticePopup", "ConfirmButton"); }

Step waitWhile(std::function<bool()> test, float seconds) {
    return {.name = "waiting", .during = std::move(test), .patience = seconds};
}

std::map<std::string, const Rule*>& rules() {
    // Local to the function, so that the map exists as soon as the first static rule registers,
    // whichever source file is initialized first.
    static std::map<std::string, const Rule*> all;
    return all;
}

std::map<std::string, const Reflex*>& reflexes() {
    static std::map<std::string, const Reflex*> all;
    return all;
}

Rule::Rule(const char* name, std::function<Errand()> plan, float restSeconds)
    : plan(std::move(plan)), restSeconds(restSeconds) {
    rules()[name] = this;
}

Reflex::Reflex(const char* screen, const char* control, std::function<bool()> when, std::string text)
    : screen(screen), control(control), when(std::move(when)), text(std::move(text)) {
    // Screen and control make up the key, so a second reflex for the same pair would replace the
    // first.
    reflexes()[std::string(screen) + " " + control] = this;
}

bool cleared(const std::string& quest) { return game().QuestManager()->CheckClearedMainQuest(quest); }

}  // namespace bot
