/*
 * Answers calls about the service itself: its time, its status, the latest version for a platform,
 * and its notices. It also stores log rows that games send. The answers come from the settings and
 * the database and are put into the reply's JSON, mostly through add().
 */
#include <ctime>

#include "service/operations.h"

namespace service {

// StringRef keeps a pointer and copies nothing, so the name must outlive the reply; the callers
// here pass literals.
static void add(Reply& reply, const char* name, rapidjson::Value value) {
    if (!reply.json.IsObject()) reply.json.SetObject();
    reply.json.AddMember(rapidjson::StringRef(name), value, reply.json.GetAllocator());
}

void serverTime(Context& context, const Arguments&, Reply& reply) {
    std::time_t now = context.settings.now();
    std::tm utc{};
    gmtime_r(&now, &utc);
    char text[32];
    std::strftime(text, sizeof text, "%Y-%m-%dT%H:%M:%SZ", &utc);
    add(reply, "utcTime", rapidjson::Value(text, reply.json.GetAllocator()));
}

void serverStatus(Context& context, const Arguments&, Reply& reply) {
    // atoi makes 0 of a setting that is empty or not a number.
    add(reply, "serverStatus", rapidjson::Value(std::atoi(context.setting("serverStatus").c_str())));
}

void latestVersion(Context& context, const Arguments& given, Reply& reply) {
    const std::string& platform = argument(given, "platform");
    std::string version = context.setting("version." + platform);
    if (version.empty()) {
        reply.status = "404";
        return;
    }
    add(reply, "version", rapidjson::Value(version, reply.json.GetAllocator()));
    add(reply, "type", rapidjson::Value(std::atoi(context.setting("updateType." + platform).c_str())));
}

void listNotices(Context& context, const Arguments& given, Reply& reply) {
    context.account();
    const int64_t limit = number(given, "limit", 1, 100, 10);
    // json_patch drops members that are null, and nullif makes an empty link null, so a notice
    // without a link has no such member at all. The id is selected a second time, as column 1, to
    // serve as the key for the next page.
    auto rows = context.database.run(
        R"(SELECT json_patch('{}', json_object(
               'inDate', '' || id, 'uuid', '' || id, 'title', title, 'content', content, 'author', author, 'isPublic', 'y',
               'postingDate', strftime('%Y-%m-%dT%H:%M:%SZ', posted, 'unixepoch'),
               'linkUrl', nullif(linkUrl, ''), 'linkButtonName', nullif(linkButtonName, ''))), id
           FROM notice WHERE id < ? ORDER BY id DESC LIMIT ?)",
        {std::to_string(number(given, "after", 0, INT64_MAX, INT64_MAX)), std::to_string(limit + 1)});
    // One row more than the limit is asked for, to learn whether there are more. With a limit of
    // 10 and 11 rows found, the eleventh is dropped and the id of the tenth becomes lastKey. Given
    // back as "after", it makes the next page begin with the dropped row, because the query takes
    // smaller ids only.
    if (std::ssize(rows) > limit) {
        rows.pop_back();
        add(reply, "lastKey", rapidjson::Value(rows.back()[1], reply.json.GetAllocator()));
    }
    addList(reply, "rows", rows);
}

/// An account keeps its newest rows only.
void insertLog(Context& context, const Arguments& given, Reply&) {
    const std::string &type = argument(given, "type"), &columns = argument(given, "columns"),
                      account = context.account();
    if (type.size() + columns.size() > 64 * 1024) throw badArgument("the log row is too long");
    // json() raises an error on malformed text, so such columns are not stored.
    context.database.run("INSERT INTO gameLog (account, type, columns, at) VALUES (?, ?, json(?), ?)",
                         {account, type, columns, context.now()});
    // In SQLite LIMIT -1 means no limit, so the inner query names all rows of the account but its
    // newest 20. With 21 rows, the oldest one goes.
    context.database.run(
        "DELETE FROM gameLog WHERE id IN (SELECT id FROM gameLog WHERE account = ? ORDER BY id DESC LIMIT -1 OFFSET "
        "20)",
        {account});
}

}  // namespace service
