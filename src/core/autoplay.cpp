#include "core/autoplay.h"

#include <cstdio>

#include "core/input_manager.h"
#include "engine/input/input.h"
#include "engine/input/touchable.h"
#include "engine/scene/scenes.h"

using namespace engine;

namespace {

struct Wanted {
    std::function<bool()> when;
    std::function<void()> act;
};
/// In the order of their names, so that every build plays alike.
std::map<std::string, Wanted>& wishes() {
    static std::map<std::string, Wanted> all;
    return all;
}
std::map<std::string, std::function<std::string()>>& scores() {
    static std::map<std::string, std::function<std::string()>> all;
    return all;
}

constexpr float patience = 0.5f;  ///< between two looks at the screen
constexpr int finger = 7;
bool playing = false;
double played = 0, looked = 0;
std::string last;  ///< the wish that was fulfilled last

/// Where a finger would meet this widget and nothing in front of it.
std::optional<Vec2> reach(const char* path) {
    const Node* node = scenes().find(path);
    if (!node) return {};
    const Vec2 middle = node->screenRect().center();
    const Touchable* touched = touchableAt(middle);
    if (!touched || &touched->node() != node || !touched->usable) return {};
    return middle;
}

}  // namespace

Wish::Wish(const char* what, std::function<bool()> when, std::function<void()> act) {
    wishes()[what] = {std::move(when), std::move(act)};
}

Wish::Wish(const char* what, const char* path)
    : Wish(
          what, [path] { return reach(path).has_value(); },
          [path] {
              const Vec2 at = *reach(path);
              input().press(finger, at);
              input().release(finger, at);
          }) {}

Score::Score(const char* name, std::function<std::string()> value) { scores()[name] = std::move(value); }

void reportProgress(const std::string& what) {
    if (playing) std::printf("%8.1f  %s\n", played, what.c_str());
}

void autoplay::begin() {
    playing = true;
    played = looked = 0;
    last.clear();
}

void autoplay::step(float seconds) {
    played += seconds;
    if (played - looked < patience) return;
    looked = played;
    if (auto* hands = InputManager::Instance()) hands->m_fTouchTime = 0;  // whoever plays is awake
    // One at a time, for the screen may look different after it; and in turn, so that none waits for ever.
    auto next = wishes().upper_bound(last);
    for (size_t left = wishes().size(); left > 0; left--, ++next) {
        if (next == wishes().end()) next = wishes().begin();
        if (!next->second.when()) continue;
        last = next->first;
        return next->second.act();
    }
}

void autoplay::end() {
    for (const char* name : {"stage", "maxStage", "level", "gold", "kills"}) {
        auto score = scores().find(name);
        std::printf("%s=%s ", name, score == scores().end() ? "-" : score->second().c_str());
    }
    std::printf("seconds=%.0f\n", played);
    playing = false;
}
