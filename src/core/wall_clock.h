#pragma once
#include <cstdint>
#include <functional>
#include <string>

/// The current time in Unix seconds. The machine's clock, unless a test or headless play replaces it.
extern std::function<int64_t()> wallClock;

/// Sets the time zone of the daily resets: "Asia/Seoul", "UTC". The default is the machine's.
void setTimeZone(const std::string& name);
