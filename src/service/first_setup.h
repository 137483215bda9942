#pragma once
#include <map>
#include <string>
#include <vector>

#include "engine/json/record.h"

namespace service {

/// An operator command: a verb of `operator.cpp` and its options.
struct Act {
    std::string verb;
    std::map<std::string, std::string> options;
    FIELDS(verb, options)
};

/// The commands that set up a new database. The content program writes them.
struct FirstSetup {
    static constexpr const char* asset = "Service/FirstSetup";
    std::vector<Act> acts;
    FIELDS(acts)
};

}  // namespace service
