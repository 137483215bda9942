#pragma once
// One-line helpers that the growth screens share.
#include <string>

namespace engine {
struct Sprite;
}

const engine::Sprite* iconOf(const std::string& name);
std::string explanationOf(const std::string& key);
/// "3 / 5"
std::string outOf(int count, int most);
/// "05"
std::string twoDigits(int number);

void playSelectSound();
/// The floating message for something that succeeded; `refuse` is its counterpart.
void tell(const std::string& text);
/// Saves the current total power as `maxPower`.
void storeTotalPower();
