#pragma once
#include <string>

namespace service {

/// After a crash the latest changes lie in SQLite's write-ahead log, and SQLite silently drops whatever follows a
/// damaged place in it. This tells whether it does so now. It leaves the file and its log as they are, and answers true
/// only once. Call it before the file is opened.
bool logLostCommits(const std::string& path);

}  // namespace service
