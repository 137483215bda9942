#pragma once
#include <cstdint>
#include <functional>
#include <string>

/// The time of day in whole seconds since 1970, UTC. It is the machine's until something else takes its place.
extern std::function<int64_t()> wallClock;

/// Where the game's midnight is: "Asia/Seoul", "UTC". The machine's own zone unless it is set.
void setTimeZone(const std::string& name);
