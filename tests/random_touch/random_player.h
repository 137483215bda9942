#pragma once
#include "engine/base/random.h"
#include "engine/input/touchable.h"

/// A player without a plan: touches, drags, types, presses back and waits. It knows no screen by name and prefers what
/// it has touched least, so it finds its way into new screens by itself.
class RandomPlayer {
  public:
    explicit RandomPlayer(uint64_t seed) : random_(seed) {}

    /// Does one thing, and lets a little time pass.
    void act();
    void pressBack();
    void wait(float seconds);

    double played = 0;                                 ///< seconds
    std::function<void(const std::string&)> onAction;  ///< hears what is about to be done
    size_t widgetsTouched() const { return touches_.size(); }

  private:
    struct Spot {
        engine::Touchable* widget = nullptr;
        engine::Vec2 at;
    };
    Spot choose();
    engine::Vec2 pointIn(const engine::Rect& area);
    template <class List> auto& anyOf(List& list) { return list[size_t(random_.whole(0, int(std::size(list))))]; }

    void touch(float holdSeconds);
    void drag();
    void type();
    void leaveAndReturn();

    engine::Random random_;
    std::unordered_map<std::string, int> touches_;  ///< by the widget's path
};
