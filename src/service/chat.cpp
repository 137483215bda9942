// The chat is a numbered list of events; each member asks for those after the last one she has seen.
#include <span>

#include "engine/draw/font.h"
#include "service/operations.h"

namespace service {
namespace {

// `seen` may lag behind a member's last poll by up to seenEvery, so that must stay well below
// silenceUntilLeft, or members who still poll would be dropped.
constexpr int64_t silenceUntilLeft = 30, seenEvery = 10;  ///< seconds
constexpr size_t longestLine = 200;

bool isOn(Context& context) { return context.setting("chat") == "on"; }

// An empty channel is stored as NULL, which the readers below take as an event for all channels.
void addEvent(Context& context, const std::string& channel, const char* kind, const std::string& account,
              const std::string& message = {}) {
    context.database.run("INSERT INTO chatEvent (channel, kind, account, message) VALUES (nullif(?, ''), ?, ?, ?)",
                         {channel, kind, account, message});
    // Keeps the newest 2000 ids: after event 2500, those up to 500 go. It relies on lastId still
    // being that of the insert above.
    context.database.run("DELETE FROM chatEvent WHERE id <= ? - 2000", {context.database.lastId()});
}

void removeMember(Context& context, const std::string& account) {
    // RETURNING names the channel just left, so an account that was in none produces no event.
    for (auto& left : context.database.run("DELETE FROM chatMember WHERE account = ? RETURNING channel", {account}))
        addEvent(context, left[0], "left", account);
}

void dropSilentMembers(Context& context) {
    // At time 100 the limit is 70: a member last seen at 69 goes, one seen at 70 stays.
    const std::string limit = std::to_string(context.settings.now() - silenceUntilLeft);
    for (auto& silent : context.database.run("SELECT account FROM chatMember WHERE seen < ?", {limit}))
        removeMember(context, silent[0]);
}

std::string channelOf(Context& context, const std::string& account) {
    std::string channel = context.one("SELECT channel FROM chatMember WHERE account = ?", {account});
    // Members are refused as well while the chat is switched off, though their membership rows
    // stay.
    if (channel.empty() || !isOn(context)) throw Refusal{"403", "NotJoinedException", "the caller is in no channel"};
    return channel;
}

/// Stars in place of the operator's words. The token and the rank in front of a line's text stay as they are.
std::string filtered(Context& context, std::u32string line) {
    // Folds A to Z only; letters of other scripts must match exactly.
    auto lower = [](char32_t c) { return c >= U'A' && c <= U'Z' ? c - U'A' + U'a' : c; };
    // In "a@b@hi" the second sign is at 3, so the text starts at 4. With fewer than two signs the
    // result is npos and the whole line is filtered; without any, npos + 1 wraps to 0 and the
    // search just starts over.
    const size_t second = line.find(U'@', line.find(U'@') + 1);
    // A view into line, so the stars written through it end up in the string encoded at the end.
    const auto text = std::span(line).subspan(second == line.npos ? 0 : second + 1);
    for (const std::string& word : split(context.setting("chatFilter"), ',')) {
        const std::u32string letters = engine::decode(word);
        // Goes on behind each hit until the search returns an empty range. An empty word in the
        // setting gives one at once, so it cannot loop forever. The word "ab" turns "xABab" into
        // "x****", one star per code point.
        for (auto rest = text; auto found = std::ranges::search(rest, letters, {}, lower, lower);) {
            std::ranges::fill(found, U'*');
            rest = {found.end(), rest.end()};
        }
    }
    return engine::encode(line);
}

}  // namespace

void chatStatus(Context& context, const Arguments&, Reply& reply) {
    context.account();
    addMembers(reply, isOn(context) ? R"({"chatServerStatus":{"chatServer":"y"}})"
                                    : R"({"chatServerStatus":{"chatServer":"n"}})");
}

/// The caller does not count: a game that starts again must find room where it has just been.
void listChannels(Context& context, const Arguments& given, Reply& reply) {
    // Done before counting, so that places of members who fell silent show as free.
    dropSilentMembers(context);
    // Works without a valid login: the subquery is then NULL, and IS NOT counts every member,
    // where <> would count none.
    addList(reply, "rows",
            context.database.run(
                R"(SELECT json_object('groupName', groupName, 'inDate', '' || id, 'channelType', 'public',
                       'maxUserCount', '' || most, 'serverAddress', '', 'serverPort', '0', 'joinedUserCount',
                       '' || (SELECT count(*) FROM chatMember WHERE channel = id AND account IS NOT
                              (SELECT account.id FROM account WHERE token = ?)))
                   FROM chatChannel WHERE groupName = ? ORDER BY id)",
                {fingerprint(context.token), argument(given, "group")}),
            Form::Plain);
}

void joinChannel(Context& context, const Arguments& given, Reply& reply) {
    const std::string account = context.account(), &channel = argument(given, "channel");
    if (!isOn(context)) throw Refusal{"403", "ForbiddenException", "the chat is switched off"};
    dropSilentMembers(context);
    // Leaves the old place before the count below, so joining the same full channel again finds
    // room.
    removeMember(context, account);
    // Tests for room and inserts in one statement. A missing or full channel selects no row, so
    // nothing is inserted.
    context.database.run(
        R"(INSERT INTO chatMember (account, channel, seen) SELECT ?, id, ? FROM chatChannel
           WHERE id = ? AND most > (SELECT count(*) FROM chatMember WHERE channel = id))",
        {account, context.now(), channel});
    // Must be read before addEvent, whose own statements replace this number.
    if (!context.database.changes()) throw Refusal{"429", "ChannelFullException", "the channel is full or gone"};
    addEvent(context, channel, "joined", account);
    // The id of the caller's own "joined" event. Polling from there brings only what follows,
    // while older lines come in "recent".
    addMembers(reply, "{\"last\":" + context.database.lastId() + "}");

    // Descending order with the limit picks the newest 20 lines, global ones included. The inner
    // join leaves out lines whose account is gone.
    auto recent = context.database.run(
        R"(SELECT json_object('id', event.id, 'nickname', nickname, 'message', message)
           FROM chatEvent AS event JOIN account ON account.id = account
           WHERE event.kind = 'line' AND (channel IS NULL OR channel = ?) ORDER BY event.id DESC LIMIT 20)",
        {channel});
    // Back to oldest first, the order in which pollChat delivers.
    std::ranges::reverse(recent);
    addList(reply, "recent", recent, Form::Plain);
}

void leaveChannel(Context& context, const Arguments&, Reply&) { removeMember(context, context.account()); }

void sendLine(Context& context, const Arguments& given, Reply&) {
    // Even a global line needs a sender who is in a channel.
    const std::string account = context.account(), channel = channelOf(context, account);
    const std::string &kind = argument(given, "kind"), &line = argument(given, "line");
    if (kind == "guild") throw Refusal{"403", "ForbiddenException", "the caller is in no guild"};
    if (kind != "public" && kind != "global") throw badArgument("unknown kind of line");
    const std::u32string letters = engine::decode(line);
    // The length counts code points, not bytes. Encoding back must give the same line, which
    // refuses malformed UTF-8, and the last test refuses line breaks and other control characters.
    if (letters.empty() || letters.size() > longestLine || engine::encode(letters) != line ||
        std::ranges::any_of(letters, [](char32_t c) { return c < U' '; }))
        throw badArgument("the line is empty, too long or no text");
    // A global line gets the empty channel, which addEvent stores as NULL.
    addEvent(context, kind == "global" ? "" : channel, "line", account, filtered(context, letters));
}

void pollChat(Context& context, const Arguments& given, Reply& reply) {
    const std::string account = context.account(), channel = channelOf(context, account);
    // Writes at most once in ten seconds per member, however often she polls.
    context.database.run("UPDATE chatMember SET seen = ? WHERE account = ? AND seen <= ?",
                         {context.now(), account, std::to_string(context.settings.now() - seenEvery)});
    // Tied to that write, so frequent polling does not sweep the member list each time.
    if (context.database.changes()) dropSilentMembers(context);
    // Delivers at most 100 events in order of id, so a caller far behind catches up by asking
    // again after the last one. The left join keeps events whose account is gone, with subject in
    // place of the nickname.
    addList(reply, "events",
            context.database.run(
                R"(SELECT json_object('id', event.id, 'kind', event.kind, 'nickname', coalesce(nickname, subject),
                                      'message', message)
                   FROM chatEvent AS event LEFT JOIN account ON account.id = account
                   WHERE event.id > ? AND (channel IS NULL OR channel = ?) ORDER BY event.id LIMIT 100)",
                {std::to_string(number(given, "after", 0, INT64_MAX)), channel}),
            Form::Plain);
}

}  // namespace service
