/*
 * Gives the operations their common ground: who is calling, what was given, and how the answer is
 * built. An operation turns the token into an account, reads its arguments as text or checked
 * numbers, and adds JSON to the reply. It fails by throwing, and transaction undoes its writes and
 * passes the exception on.
 */
#include "service/context.h"

#include <charconv>

#include "service/cells.h"
#include "service/operator.h"
#include "service/schema.h"

namespace service {

// The settings are held by reference and must outlive the context.
Context::Context(const LocalSettings& settings, bool usedBefore)
    : settings(settings), database(settings.file, usedBefore) {
    migrate(database);
    takeFirstSetup(*this);
}

// The table is searched by the token's fingerprint, not by the token itself. A new login that
// replaces the stored fingerprint thereby ends the old one.
std::string Context::account() {
    auto found = database.run("SELECT id, blocked FROM account WHERE token = ?", {fingerprint(token)});
    if (found.empty()) throw Refusal{"401", "BadUnauthorizedException", "the token is not the account's any more"};
    // Columns arrive as text, so anything but "0" blocks, even a null, which arrives as "".
    if (found[0][1] != "0") throw Refusal{"403", "BadPlayer", "the account is blocked"};
    return found[0][0];
}

std::string Context::setting(const std::string& name) {
    return one("SELECT value FROM setting WHERE name = ?", {name});
}

void Context::setSetting(const std::string& name, const std::string& value) {
    database.run("INSERT OR REPLACE INTO setting (name, value) VALUES (?, ?)", {name, value});
}

std::string Context::one(const char* statement, const std::vector<std::string>& values) {
    auto found = database.run(statement, values);
    return found.empty() ? "" : found[0][0];
}

void Context::transaction(const std::function<void()>& work) {
    // IMMEDIATE takes the write lock at the start, so a busy database fails here and not halfway
    // through the work. Transactions do not nest: SQLite refuses a BEGIN inside another.
    database.script("BEGIN IMMEDIATE");
    try {
        work();
        database.script("COMMIT");
    } catch (...) {
        // SQLite ends the transaction by itself after some errors, and ROLLBACK then fails. That
        // second error must not replace the first, which tells the caller what happened.
        try {
            database.script("ROLLBACK");
        } catch (const DatabaseError&) {
            // It was rolled back already.
        }
        throw;
    }
}

// --- arguments ---

const std::string& argument(const Arguments& arguments, const char* name) {
    static const std::string none;
    auto found = arguments.find(name);
    return found == arguments.end() ? none : found->second;
}

int64_t number(const Arguments& arguments, const char* name, int64_t least, int64_t most,
               std::optional<int64_t> otherwise) {
    const std::string& text = argument(arguments, name);
    if (text.empty() && otherwise) return *otherwise;
    int64_t value = 0;
    // The whole text must be the number: "12x", " 5" and "+5" are refused, as is a value too large
    // for 64 bits.
    auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
    if (error == std::errc{} && end == text.data() + text.size() && value >= least && value <= most) return value;
    throw badArgument(std::string(name) + " is a number from " + std::to_string(least) + " to " + std::to_string(most));
}

Refusal badArgument(const std::string& message) { return {"400", "BadParameterException", message}; }
Refusal notFound(const std::string& message) { return {"404", "NotFoundException", message}; }

// --- the body of a reply ---

void addMembers(Reply& reply, const std::string& jsonObject) {
    auto& memory = reply.json.GetAllocator();
    if (!reply.json.IsObject()) reply.json.SetObject();
    // Parsed with the reply's own allocator, because the members are moved and not copied: their
    // memory must live as long as the reply.
    rapidjson::Document more(&memory);
    for (auto& member : more.Parse(jsonObject).GetObject()) reply.json.AddMember(member.name, member.value, memory);
}

void addList(Reply& reply, const char* name, const std::vector<Database::Row>& rows, Form form) {
    // Rows are joined as text, so each must be valid JSON already. Two rows become [{...},{...}],
    // and none becomes [].
    std::string list;
    for (const Database::Row& row : rows) {
        if (!list.empty()) list += ',';
        list += form == Form::Cells ? toCells(row[0]) : row[0];
    }
    addMembers(reply, "{\"" + std::string(name) + "\":[" + list + "]}");
}

}  // namespace service
