#include "service/context.h"

namespace service {
namespace {

/// What the rankings show of other players. Everything else is its owner's alone.
constexpr std::string_view shownTables[] = {"UserInfoData", "UserCharacterData", "UserFairyData", "UserPartyData"};

/// Columns of the service itself: told with each row, and not to be written.
constexpr const char *idColumn = "inDate", *ownerColumn = "owner_inDate";

void readRows(Desk& desk, const std::string& table, const std::string& owner, Reply& reply) {
    auto& memory = reply.json.GetAllocator();
    reply.json.SetObject();
    rapidjson::Value rows(rapidjson::kArrayType);
    // One account has one row in a table.
    for (auto& found : desk.database.run("SELECT id FROM saveRow WHERE owner = ? AND name = ?", {owner, table})) {
        rapidjson::Value row(rapidjson::kObjectType);
        auto set = [&](const char* name, const std::string& text) {
            rapidjson::Value cell(rapidjson::kObjectType);
            cell.AddMember("S", rapidjson::Value(text, memory), memory);
            row.AddMember(rapidjson::StringRef(name), cell, memory);
        };
        set(idColumn, found[0]);
        set(ownerColumn, owner);
        for (auto& column : desk.database.run("SELECT name, value FROM saveCell WHERE row = ?", {found[0]})) {
            rapidjson::Document cell(&memory);
            cell.Parse(column[1]);
            row.AddMember(rapidjson::Value(column[0], memory), cell, memory);
        }
        rows.PushBack(row, memory);
    }
    reply.json.AddMember("rows", rows, memory);
}

void write(Desk& desk, const std::string& row, const std::string& columns) {
    desk.database.run(
        "INSERT INTO saveCell (row, name, value) SELECT ?, key, value FROM json_each(?) WHERE key NOT IN (?, ?) "
        "ON CONFLICT DO UPDATE SET value = excluded.value",
        {row, columns, idColumn, ownerColumn});
}

}  // namespace

void readOwnRows(Desk& desk, const Arguments& given, Reply& reply) {
    readRows(desk, argument(given, "table"), desk.account(), reply);
}

void readRowsOf(Desk& desk, const Arguments& given, Reply& reply) {
    const std::string &table = argument(given, "table"), &owner = argument(given, "owner");
    bool shown = std::find(std::begin(shownTables), std::end(shownTables), table) != std::end(shownTables);
    if (desk.account() != owner && !shown)
        throw Refusal{"403", "ForbiddenException", "the table is not shown to others"};
    readRows(desk, table, owner, reply);
}

void insertRow(Desk& desk, const Arguments& given, Reply& reply) {
    const std::string &table = argument(given, "table"), owner = desk.account();
    desk.database.run("INSERT INTO saveRow (owner, name) VALUES (?, ?) ON CONFLICT DO NOTHING", {owner, table});
    // Whoever believes that there is no row must not write over the one there is.
    if (!desk.database.changes()) throw Refusal{"409", "DuplicatedParameterException", "the account has a row already"};
    reply.rowId = desk.database.lastId();
    write(desk, reply.rowId, argument(given, "columns"));
}

void updateRow(Desk& desk, const Arguments& given, Reply&) {
    auto found = desk.database.run("SELECT id FROM saveRow WHERE id = ? AND owner = ? AND name = ?",
                                   {argument(given, "row"), desk.account(), argument(given, "table")});
    if (found.empty()) throw Refusal{"404", "NotFoundException", "the account has no such row"};
    write(desk, found[0][0], argument(given, "columns"));
}

}  // namespace service
