#pragma once
#include <string>

namespace service {

/// After a crash the latest changes are in SQLite's write-ahead log, and SQLite silently drops whatever follows a
/// damaged place in it. This detects that loss. It changes neither the file nor its log, and returns true only once.
/// Call it before the file is opened.
bool logLostCommits(const std::string& path);

}  // namespace service
