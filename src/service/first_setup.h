#pragma once
#include <map>
#include <string>
#include <vector>

#include "engine/json/record.h"

namespace service {

/// Something the operator does: a verb of `operator.cpp` and its options.
struct Act {
    std::string verb;
    std::map<std::string, std::string> options;
    FIELDS(verb, options)
};

/// What a new file begins with. The content program writes it.
struct FirstSetup {
    static constexpr const char* asset = "Service/FirstSetup";
    std::vector<Act> acts;
    FIELDS(acts)
};

}  // namespace service
