#pragma once
#include <functional>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

/// One line in the game's log.
void log(std::string_view text);
/// Something that a developer should mend, such as a missing picture. The same text is written once.
void complain(std::string_view text);

/// Everything that was complained of since the start; tests and `check` read it.
const std::vector<std::string>& complaints();
void forgetComplaints();

/// From here on the lines go to a file, and only complaints are shown as well.
void keepLog(const std::string& path);
/// Where the lines go; the standard error stream unless somebody listens.
extern std::function<void(std::string_view)> logSink;

}  // namespace engine
