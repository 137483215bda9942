#pragma once
#include <stdexcept>
#include <string>
#include <unordered_map>
#include <vector>

struct sqlite3;
struct sqlite3_stmt;

namespace service {

struct DatabaseError : std::runtime_error {
    DatabaseError(int code, const std::string& text) : std::runtime_error(text), code(code) {}
    /// The file itself cannot be read, and trying again does not help.
    bool damaged() const;
    int code;
};

/// One SQLite file. A power cut at any moment leaves a state that was once committed.
class Database {
  public:
    /// Opens and tests the file, and makes it when missing. One that was `usedBefore` and is empty counts as damaged.
    explicit Database(const std::string& path, bool usedBefore = false);
    ~Database();
    Database(const Database&) = delete;

    using Row = std::vector<std::string>;
    /// Runs one statement. Outside input must always be a bound value, never part of the statement.
    std::vector<Row> run(const char* statement, const std::vector<std::string>& values = {});
    /// Several statements without values.
    void script(const char* statements);
    std::string lastId() const;
    int changes() const;

  private:
    void check(int code);
    void close();
    sqlite3* file_ = nullptr;
    std::unordered_map<std::string, sqlite3_stmt*> prepared_;
};

}  // namespace service
