#pragma once
#include <string>

/// A line of a trip's log, ready to be shown.
struct EventLog {
    std::string logTime, logName, logExplain;
    std::string logIconName;  ///< may be empty
};
