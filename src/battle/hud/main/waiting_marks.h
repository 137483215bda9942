#pragma once
#include <string>

/// Whether a reward to claim or an upgrade to afford waits at that place of the menu, for its red dot.
bool somethingWaitsAt(const std::string& place);
