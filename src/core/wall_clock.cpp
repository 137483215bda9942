/*
 * Holds the replaceable clock and sets the zone local time uses.
 */
#include "core/wall_clock.h"

#include <cstdlib>
#include <ctime>

std::function<int64_t()> wallClock = [] { return int64_t(std::time(nullptr)); };

void setTimeZone(const std::string& name) {
    setenv("TZ", name.c_str(), 1);
    tzset();
}
