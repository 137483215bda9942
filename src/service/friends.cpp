/*
 * Keeps each pair of players as one row with an asker, an asked and an accepted mark. A request
 * inserts the row, accepting sets the mark, and rejecting or revoking deletes it while it is
 * unmarked. The writes share change, and the lists share list, which picks the caller's side.
 */
#include "service/operations.h"

namespace service {
namespace {

/// The other players of the caller's pairs in one state: where she asked, was asked, or both.
void list(Context& context, const Arguments& given, Reply& reply, bool accepted, bool asker, bool asked) {
    const std::string me = context.account();
    // The side that is not wanted is bound as "" instead of the caller's account: sent requests
    // bind the caller as asker and "" as asked, so only the first half of the OR finds her rows.
    // With limit 20, offset 40 gives the third page.
    addList(
        reply, "rows",
        context.database.run(
            R"(SELECT json_object('inDate', '' || id, 'nickname', nickname) FROM friend JOIN account
                   ON (asker = ? AND id = asked) OR (asked = ? AND id = asker)
                   WHERE accepted = ? ORDER BY id LIMIT ? OFFSET ?)",
            {asker ? me : "", asked ? me : "", accepted ? "1" : "0", std::to_string(number(given, "limit", 1, 100, 20)),
             std::to_string(number(given, "offset", 0, INT32_MAX, 0))}));
}

// The caller is bound first and the other account second, so each statement must name its columns
// in that order: asked first to accept, asker first to revoke.
void change(Context& context, const Arguments& given, const char* statement) {
    context.database.run(statement, {context.account(), argument(given, "account")});
    if (!context.database.changes()) throw notFound("there is no such account or request, or it stands already");
}

}  // namespace

void listFriends(Context& context, const Arguments& given, Reply& reply) {
    list(context, given, reply, true, true, true);
}
void listSentRequests(Context& context, const Arguments& given, Reply& reply) {
    list(context, given, reply, false, true, false);
}
void listReceivedRequests(Context& context, const Arguments& given, Reply& reply) {
    list(context, given, reply, false, false, true);
}

void requestFriend(Context& context, const Arguments& given, Reply&) {
    // The SELECT yields nothing for an unknown account, for the caller herself, or for someone who
    // has already asked her; OR IGNORE drops a repeated request. Each leaves no change, which
    // change reports as not found.
    change(context, given,
           R"(INSERT OR IGNORE INTO friend (asker, asked) SELECT ?1, id FROM account
              WHERE id = ?2 AND id <> ?1 AND id NOT IN (SELECT asker FROM friend WHERE asked = ?1))");
}
void acceptFriend(Context& context, const Arguments& given, Reply&) {
    change(context, given, "UPDATE friend SET accepted = 1 WHERE asked = ? AND asker = ? AND NOT accepted");
}
void rejectFriend(Context& context, const Arguments& given, Reply&) {
    // NOT accepted keeps a friendship that stands from being deleted as if it were a request.
    change(context, given, "DELETE FROM friend WHERE asked = ? AND asker = ? AND NOT accepted");
}
void revokeRequest(Context& context, const Arguments& given, Reply&) {
    change(context, given, "DELETE FROM friend WHERE asker = ? AND asked = ? AND NOT accepted");
}

}  // namespace service
