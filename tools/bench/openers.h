#pragma once
#include <functional>
#include <string>
#include <vector>

/// A popup, and a call that opens it as the game would.
struct Opener {
    std::string popup;
    std::function<void()> open;
};

/// One for every row of `popup_list.h` but the boss's result, which only a fight brings, and the touch effect, which is
/// always there.
std::vector<Opener> openers();
