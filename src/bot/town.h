#pragma once
#include "bot/rules.h"

namespace bot {

constexpr const char* realmMap = "UIOccupationMapPopUp";

/// From the road through the town into the house that opens this popup.
Errand enterHouse(const std::string& popup);

}  // namespace bot
