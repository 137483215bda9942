#include "service/database.h"

#include <filesystem>
#include <utility>

#include <sqlite3.h>

namespace service {

bool DatabaseError::damaged() const { return code == SQLITE_CORRUPT || code == SQLITE_NOTADB; }

Database::Database(const std::string& path, bool usedBefore) {
    const DatabaseError empty(SQLITE_CORRUPT, "the file is empty");
    // Before opening, which would delete the log of an empty file.
    if (usedBefore && (!std::filesystem::exists(path) || std::filesystem::is_empty(path))) throw empty;
    try {
        check(sqlite3_open_v2(path.c_str(), &file_, SQLITE_OPEN_READWRITE | SQLITE_OPEN_CREATE, nullptr));
        sqlite3_busy_timeout(file_, 2000);
        // Addresses lie inside. The files beside it take its rights over.
        std::filesystem::permissions(path, std::filesystem::perms::owner_read | std::filesystem::perms::owner_write);
        // The log is written through to the disk only now and then: a power cut may cost the last moments of play,
        // but the game never waits for the disk.
        script("PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL; PRAGMA foreign_keys = ON;");
        if (auto result = run("PRAGMA quick_check(1)"); result.at(0).at(0) != "ok")
            throw DatabaseError(SQLITE_CORRUPT, result[0][0]);
        if (usedBefore && run("SELECT 1 FROM sqlite_schema LIMIT 1").empty()) throw empty;
    } catch (...) {
        // Closing would work the log into a file that may be damaged.
        if (file_) sqlite3_db_config(file_, SQLITE_DBCONFIG_NO_CKPT_ON_CLOSE, 1, nullptr);
        close();
        throw;
    }
}

Database::~Database() { close(); }

void Database::close() {
    for (auto& [text, statement] : prepared_) sqlite3_finalize(statement);
    prepared_.clear();
    sqlite3_close(std::exchange(file_, nullptr));
}

void Database::check(int code) {
    if (code == SQLITE_OK || code == SQLITE_DONE || code == SQLITE_ROW) return;
    throw DatabaseError(code & 0xff, file_ ? sqlite3_errmsg(file_) : sqlite3_errstr(code));
}

std::vector<Database::Row> Database::run(const char* text, const std::vector<std::string>& values) {
    sqlite3_stmt*& statement = prepared_[text];
    if (!statement) check(sqlite3_prepare_v3(file_, text, -1, SQLITE_PREPARE_PERSISTENT, &statement, nullptr));
    struct Reset {
        sqlite3_stmt* statement;
        ~Reset() { sqlite3_reset(statement); }
    } reset{statement};
    for (size_t i = 0; i < values.size(); i++)
        check(
            sqlite3_bind_text64(statement, int(i) + 1, values[i].data(), values[i].size(), SQLITE_STATIC, SQLITE_UTF8));
    std::vector<Row> rows;
    int code;
    while ((code = sqlite3_step(statement)) == SQLITE_ROW) {
        Row& row = rows.emplace_back();
        for (int i = 0; i < sqlite3_column_count(statement); i++) {
            auto* value = reinterpret_cast<const char*>(sqlite3_column_text(statement, i));
            row.emplace_back(value ? value : "", size_t(sqlite3_column_bytes(statement, i)));
        }
    }
    check(code);
    return rows;
}

void Database::script(const char* statements) { check(sqlite3_exec(file_, statements, nullptr, nullptr, nullptr)); }
std::string Database::lastId() const { return std::to_string(sqlite3_last_insert_rowid(file_)); }
int Database::changes() const { return sqlite3_changes(file_); }

}  // namespace service
