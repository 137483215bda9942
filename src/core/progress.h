#pragma once
#include <string>

#include "engine/base/event.h"

/// Raised for each milestone of a game, such as a cleared stage. The bot prints them.
inline engine::Event<const std::string&>& progressReported() {
    static engine::Event<const std::string&> event;
    return event;
}

inline void reportProgress(const std::string& what) { progressReported()(what); }
