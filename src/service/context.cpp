#include "service/context.h"

namespace service {

/// How the file came to its present form. A change of the form is one more entry; those that stand here never change.
static const char* const steps[] = {R"(
    CREATE TABLE account (
        id INTEGER PRIMARY KEY AUTOINCREMENT,
        kind TEXT NOT NULL,                  -- 'guest', 'custom' or 'federation'
        login TEXT NOT NULL,                 -- fingerprint of the guest identity, address, or the platform's user id
        password TEXT NOT NULL DEFAULT '',   -- hashed
        token TEXT UNIQUE,                   -- fingerprint; the next login takes it over
        pushToken TEXT NOT NULL DEFAULT '',
        nickname TEXT NOT NULL DEFAULT '',
        country TEXT NOT NULL DEFAULT '',
        recoveryAddress TEXT NOT NULL DEFAULT '',
        created INTEGER NOT NULL,
        UNIQUE (kind, login));
    CREATE TABLE saveRow (
        id INTEGER PRIMARY KEY AUTOINCREMENT,
        owner INTEGER NOT NULL REFERENCES account,
        name TEXT NOT NULL,
        UNIQUE (owner, name));
    CREATE TABLE saveCell (
        row INTEGER NOT NULL REFERENCES saveRow,
        name TEXT NOT NULL,
        value TEXT NOT NULL,
        PRIMARY KEY (row, name)) WITHOUT ROWID;
    CREATE TABLE setting (name TEXT PRIMARY KEY, value TEXT NOT NULL) WITHOUT ROWID;
)"};

static void migrate(Database& database) {
    const int newest = int(std::size(steps));
    int version = std::stoi(database.run("PRAGMA user_version").at(0).at(0));
    if (version > newest) throw DatabaseError(0, "the file was written by a newer game");
    for (; version < newest; version++) {
        std::string step = steps[version];
        database.script(
            ("BEGIN IMMEDIATE;" + step + "PRAGMA user_version = " + std::to_string(version + 1) + ";COMMIT;").c_str());
    }
}

Context::Context(const LocalSettings& settings)
    : settings(settings), device(settings.deviceFile), database(settings.file, device.knowsAccount()) {
    migrate(database);
}

std::string Context::account() {
    auto found = database.run("SELECT id FROM account WHERE token = ?", {fingerprint(device.token())});
    if (found.empty()) throw Refusal{"401", "BadUnauthorizedException", "the token is not the account's any more"};
    return found[0][0];
}

std::string Context::setting(const std::string& name) {
    auto found = database.run("SELECT value FROM setting WHERE name = ?", {name});
    return found.empty() ? "" : found[0][0];
}

const std::string& argument(const Arguments& arguments, const char* name) {
    static const std::string none;
    auto found = arguments.find(name);
    return found == arguments.end() ? none : found->second;
}

}  // namespace service
