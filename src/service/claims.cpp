// Letters and coupons. Asking for one changes nothing that the player could lose; it is used up by `claim/taken`, which
// the game sends in one unit with the goods that it granted.
#include <sstream>

#include "service/operations.h"

namespace service {

// Empty pieces in the middle are kept, but one at the end is not: "a//b" gives three pieces, "a/"
// gives one, and an empty text gives none.
std::vector<std::string> split(const std::string& text, char separator) {
    std::vector<std::string> pieces;
    std::istringstream stream(text);
    for (std::string piece; std::getline(stream, piece, separator);) pieces.push_back(piece);
    return pieces;
}

// Each row is built as finished JSON in the query: json_patch merges the common members with those
// for a plain item or, when rankType is set, for a ranking reward. Values are bound as text, so "0
// + ?" makes the time a number; SQLite could otherwise sort it as text, above every number.
void listPosts(Context& context, const Arguments&, Reply& reply) {
    addList(reply, "fromAdmin",
            context.database.run(
                R"(SELECT json_patch(
                       json_object('inDate', '' || id, 'title', title, 'content', content, 'receiverNickname', nickname,
                                   'sentDate', strftime('%Y-%m-%dT%H:%M:%SZ', sent, 'unixepoch'),
                                   'expirationDate', strftime('%Y-%m-%dT%H:%M:%SZ', expires, 'unixepoch')),
                       iif(rankType = '',
                           json_object('itemCount', CAST(amounts AS INTEGER), 'item', json_object('item_id', items)),
                           json_object('rankType', rankType, 'rewardName', title, 'itemCount', '1',
                                       'item', json_object('ranking_reward_id', items, 'ranking_reward_amount', amounts))))
                   FROM openPost WHERE account = ? AND expires > 0 + ? ORDER BY id)",
                {context.account(), context.now()}));
    addList(reply, "fromUser", {});
}

// Only checks that the post is still open to the caller and writes nothing, so it may be asked
// again until markTaken records the post.
void receivePost(Context& context, const Arguments& given, Reply&) {
    if (context
            .one("SELECT id FROM openPost WHERE id = ? AND account = ? AND expires > 0 + ?",
                 {argument(given, "inDate"), context.account(), context.now()})
            .empty())
        throw notFound("the post is taken, expired or not yours");
}

// The coalesce asks first for the caller's own use of the coupon. If there is one, only its taken
// mark decides: 0 gives the same goods again, 1 is refused. Without one the subquery is null and
// the second rule applies: not expired, where an expiry of 0 means none, and for onceInAll no use
// by any account.
void useCoupon(Context& context, const Arguments& given, Reply& reply) {
    const std::string account = context.account();
    // A code that the caller holds is hers even after it has expired.
    auto found = context.database.run(
        R"(SELECT id, items, amounts FROM coupon WHERE code = ?1 AND coalesce(
               (SELECT NOT taken FROM couponUse WHERE coupon = id AND account = ?2),
               (NOT expires OR expires > ?3) AND NOT (onceInAll AND id IN (SELECT coupon FROM couponUse))))",
        {fingerprint(argument(given, "code")), account, context.now()});
    if (found.empty()) throw notFound("the coupon is unknown, expired or used");
    const Database::Row& coupon = found[0];
    // A caller who asks again before the mark already has this row; OR IGNORE lets the repeat pass
    // and leaves the row as it was.
    context.database.run("INSERT OR IGNORE INTO couponUse (coupon, account) VALUES (?, ?)", {coupon[0], account});

    // The two lists are parallel: items "a/b" with amounts "3/5" give "3" of a and "5" of b. There
    // must be an amount for each item, because at() throws when the second list is shorter.
    const auto items = split(coupon[1], '/'), amounts = split(coupon[2], '/');
    std::vector<Database::Row> goods;
    for (size_t i = 0; i < items.size(); i++)
        goods.push_back({context.one("SELECT json_object('item', json_object('item_id', ?), 'itemCount', ?)",
                                     {items[i], amounts.at(i)})});
    addMembers(reply, context.one("SELECT json_object('uuid', ?)", {coupon[0]}));
    addList(reply, "itemObject", goods, Form::Plain);
}

void listCoupons(Context& context, const Arguments&, Reply& reply) {
    // Called for its refusal alone: a caller with a stale token or a blocked account gets no list.
    context.account();
    addList(reply, "rows",
            context.database.run(
                R"(SELECT json_object('uuid', '' || id, 'title', title, 'type', iif(onceInAll, 'serial', 'single'),
                                      'version', '1', 'redundant', iif(onceInAll, 'n', 'y'))
                   FROM coupon WHERE NOT expires OR expires > ? ORDER BY id)",
                {context.now()}),
            Form::Plain);
}

/// Neither an expiry nor a second mark is refused: that would roll back the save that comes with it.
void markTaken(Context& context, const Arguments& given, Reply&) {
    const std::string account = context.account();
    if (given.contains("code"))
        context.database.run(
            "UPDATE couponUse SET taken = 1 WHERE account = ? AND coupon = (SELECT id FROM coupon WHERE code = ?)",
            {account, fingerprint(argument(given, "code"))});
    else
        context.database.run(
            R"(INSERT OR REPLACE INTO postTaken (post, account)
               SELECT id, ?1 FROM post WHERE id = ?2 AND (receiver IS NULL OR receiver = ?1))",
            {account, argument(given, "inDate")});
    // Counts the rows of the statement just run. An UPDATE counts a row that already had taken =
    // 1, and a REPLACE counts as an insert, so a repeated mark passes. Zero means that no use or
    // post of the caller's matched.
    if (!context.database.changes()) throw notFound("the caller has no such claim");
}

}  // namespace service
