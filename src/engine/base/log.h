#pragma once
#include <functional>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

/// One line in the game's log.
void log(std::string_view text);
/// Reports a mistake that a developer should fix, such as a missing picture. Each text is logged only once.
void complain(std::string_view text);

/// All texts passed to `complain` since the start; tests and `check` read them.
const std::vector<std::string>& complaints();
void forgetComplaints();

/// From here on the log goes to a file, and only complaints are also printed.
void keepLog(const std::string& path);
/// Receives the log's lines; the default writes to standard error.
extern std::function<void(std::string_view)> logSink;

}  // namespace engine
