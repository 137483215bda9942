#include "service/log_check.h"

#include <filesystem>
#include <fstream>

#include <sqlite3.h>

namespace service {
namespace {

/// The start of the log's index, the "-shm" file, as SQLite documents it. It outlives a crash.
struct IndexHeader {
    uint32_t before[4];
    uint32_t committedFrames;
    uint32_t between[3];
    uint64_t salt;  ///< changes when the log starts over
};

IndexHeader readIndex(const std::string& path) {
    IndexHeader header;
    const bool whole = bool(std::ifstream(path + "-shm", std::ios::binary).read((char*)&header, sizeof header));
    return whole ? header : IndexHeader{};
}

/// The first read rebuilds the index from what is valid in the log.
void rebuildIndex(const std::string& path) {
    sqlite3* file = nullptr;
    if (sqlite3_open_v2(path.c_str(), &file, SQLITE_OPEN_READWRITE, nullptr) == SQLITE_OK) {
        sqlite3_db_config(file, SQLITE_DBCONFIG_NO_CKPT_ON_CLOSE, 1, nullptr);
        sqlite3_exec(file, "PRAGMA user_version", nullptr, nullptr, nullptr);
    }
    sqlite3_close(file);
}

}  // namespace

bool logLostCommits(const std::string& path) {
    const IndexHeader before = readIndex(path);
    // Opening an empty file would delete its log.
    if (!before.committedFrames || !std::filesystem::exists(path) || std::filesystem::is_empty(path)) return false;
    rebuildIndex(path);
    const IndexHeader after = readIndex(path);
    return after.committedFrames == 0 || (after.salt == before.salt && after.committedFrames < before.committedFrames);
}

}  // namespace service
