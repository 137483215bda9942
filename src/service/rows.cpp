#include "service/operations.h"

namespace service {
namespace {

/// What the rankings show of other players. Everything else is its owner's alone.
constexpr std::string_view shownTables[] = {"UserInfoData", "UserCharacterData", "UserFairyData", "UserPartyData"};

/// Columns of the service itself: told with each row, and not to be written.
constexpr const char *idColumn = "inDate", *ownerColumn = "owner_inDate";

void readRows(Context& context, const std::string& table, const std::string& owner, Reply& reply) {
    auto& memory = reply.json.GetAllocator();
    reply.json.SetObject();
    rapidjson::Value rows(rapidjson::kArrayType);
    // One account has one row in a table.
    for (auto& found : context.database.run("SELECT id FROM saveRow WHERE owner = ? AND name = ?", {owner, table})) {
        rapidjson::Value row(rapidjson::kObjectType);
        auto set = [&](const char* name, const std::string& text) {
            rapidjson::Value cell(rapidjson::kObjectType);
            cell.AddMember("S", rapidjson::Value(text, memory), memory);
            row.AddMember(rapidjson::StringRef(name), cell, memory);
        };
        set(idColumn, found[0]);
        set(ownerColumn, owner);
        for (auto& column : context.database.run("SELECT name, value FROM saveCell WHERE row = ?", {found[0]})) {
            rapidjson::Document cell(&memory);
            // A damaged cell is handed on as its bare text, which the game keeps.
            if (cell.Parse(column[1]).HasParseError()) cell.SetString(column[1], memory);
            row.AddMember(rapidjson::Value(column[0], memory), cell, memory);
        }
        rows.PushBack(row, memory);
    }
    reply.json.AddMember("rows", rows, memory);
}

void write(Context& context, const std::string& row, const std::string& columns) {
    context.database.run(
        "INSERT INTO saveCell (row, name, value) SELECT ?, key, value FROM json_each(?) WHERE key NOT IN (?, ?) "
        "ON CONFLICT DO UPDATE SET value = excluded.value",
        {row, columns, idColumn, ownerColumn});
    // A game that was running when a ranking was reset still has the old score in memory.
    context.database.run(
        R"(UPDATE saveCell SET value = '{"N":"0"}' WHERE row = ?1
           AND (name, value) IN (SELECT name, value FROM expiredScore WHERE row = ?1))",
        {row});
}

}  // namespace

void readOwnRows(Context& context, const Arguments& given, Reply& reply) {
    const std::string &table = argument(given, "table"), owner = context.account();
    context.database.run("DELETE FROM expiredScore WHERE row = (SELECT id FROM saveRow WHERE owner = ? AND name = ?)",
                         {owner, table});
    readRows(context, table, owner, reply);
}

void readRowsOf(Context& context, const Arguments& given, Reply& reply) {
    const std::string &table = argument(given, "table"), &owner = argument(given, "owner");
    bool shown = std::find(std::begin(shownTables), std::end(shownTables), table) != std::end(shownTables);
    if (context.account() != owner && !shown)
        throw Refusal{"403", "ForbiddenException", "the table is not shown to others"};
    readRows(context, table, owner, reply);
}

void listOwnTables(Context& context, const Arguments&, Reply& reply) {
    addList(reply, "tables",
            context.database.run("SELECT json_object('tableName', name) FROM saveRow WHERE owner = ? ORDER BY name",
                                 {context.account()}),
            Form::Plain);
}

void insertRow(Context& context, const Arguments& given, Reply& reply) {
    const std::string &table = argument(given, "table"), owner = context.account();
    context.database.run("INSERT INTO saveRow (owner, name) VALUES (?, ?) ON CONFLICT DO NOTHING", {owner, table});
    // Whoever believes that there is no row must not write over the one there is.
    if (!context.database.changes())
        throw Refusal{"409", "DuplicatedParameterException", "the account has a row already"};
    reply.rowId = context.database.lastId();
    write(context, reply.rowId, argument(given, "columns"));
}

void updateRow(Context& context, const Arguments& given, Reply&) {
    auto found = context.database.run("SELECT id FROM saveRow WHERE id = ? AND owner = ? AND name = ?",
                                      {argument(given, "row"), context.account(), argument(given, "table")});
    if (found.empty()) throw Refusal{"404", "NotFoundException", "the account has no such row"};
    write(context, found[0][0], argument(given, "columns"));
}

}  // namespace service
