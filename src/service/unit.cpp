/*
 * Runs the calls of a unit and gives one reply for each. answer() opens the transaction and hands
 * the unit to answerOnce if it names a session, which recognises a unit sent again, or else
 * straight to answerTogether. That runs the calls in order inside a savepoint and undoes them all
 * if one fails. answerCall finds the function by the call's name and turns its exceptions into
 * failed replies.
 */
#include "service/unit.h"

#include <unordered_map>

#include "service/operations.h"

namespace service {
namespace {

// The names clients send. The keys are views of literals, which live as long as the program.
// "chat/leave" and "chat/reset" run the same function.
const std::unordered_map<std::string_view, Operation*> operations = {
    {"login/token", loginByToken},
    {"login/guest", loginAsGuest},
    {"login/custom", loginByPassword},
    {"login/federation", loginByFederation},
    {"account/signUp", signUp},
    {"account/federate", federate},
    {"account/logOut", logOut},
    {"account/withdraw", withdraw},
    {"account/record", accountRecord},
    {"account/recoveryAddress", setRecoveryAddress},
    {"account/pushToken", setPushToken},
    {"account/country", readCountry},
    {"account/setCountry", setCountry},
    {"account/nicknameFree", nicknameFree},
    {"account/nickname", setNickname},
    {"account/createNickname", createNickname},
    {"account/byNickname", findByNickname},
    {"rows/own", readOwnRows},
    {"rows/of", readRowsOf},
    {"rows/tables", listOwnTables},
    {"rows/insert", insertRow},
    {"rows/update", updateRow},
    {"server/time", serverTime},
    {"server/status", serverStatus},
    {"server/latestVersion", latestVersion},
    {"notice/list", listNotices},
    {"log/insert", insertLog},
    {"rank/tables", listRankings},
    {"rank/update", updateScore},
    {"rank/list", listRanks},
    {"rank/of", rankOfAccount},
    {"rank/around", ranksAroundScore},
    {"rank/rewards", listRankRewards},
    {"post/list", listPosts},
    {"post/receive", receivePost},
    {"coupon/use", useCoupon},
    {"coupon/list", listCoupons},
    {"claim/taken", markTaken},
    {"chat/status", chatStatus},
    {"chat/channels", listChannels},
    {"chat/join", joinChannel},
    {"chat/leave", leaveChannel},
    {"chat/reset", leaveChannel},
    {"chat/send", sendLine},
    {"chat/poll", pollChat},
    {"friend/list", listFriends},
    {"friend/received", listReceivedRequests},
    {"friend/sent", listSentRequests},
    {"friend/request", requestFriend},
    {"friend/accept", acceptFriend},
    {"friend/reject", rejectFriend},
    {"friend/revoke", revokeRequest},
};

Reply answerCall(Context& context, const Call& call) {
    auto found = operations.find(call.operation);
    if (found == operations.end()) return failure("404", "NotFoundException", "unknown operation");
    // The reply is local to the try block, so whatever an operation had filled in before it threw
    // is dropped. A Refusal keeps its own status and error; other standard exceptions become a 500
    // with their text.
    try {
        Reply reply;
        found->second(context, call.arguments, reply);
        return reply;
    } catch (const Refusal& why) {
        return failure(why.status, why.error, why.message);
    } catch (const std::exception& error) {
        return failure("500", "ServerErrorException", error.what());
    }
}

/// Unless all calls succeed, nothing of them is stored.
std::vector<Reply> answerTogether(Context& context, const std::vector<Call>& calls) {
    std::vector<Reply> replies;
    // A savepoint and not a transaction, because answer() has one open already. What was done
    // there before the calls survives a rollback to this point.
    context.database.script("SAVEPOINT unit");
    for (const Call& call : calls) {
        Reply reply = answerCall(context, call);
        if (!reply.success) {
            context.database.script("ROLLBACK TO unit");
            // The replies so far are as many as the calls that succeeded, so their number is the
            // index of the failed one. If the second of three calls fails, it keeps its own error
            // at index 1, the other two get 409, and the third is never run.
            const size_t culprit = replies.size();
            replies = failures(calls.size(), "409", "RolledBackException");
            replies[culprit] = std::move(reply);
            break;
        }
        replies.push_back(std::move(reply));
    }
    // ROLLBACK TO undoes the changes but leaves the savepoint open, so it has to be released on
    // both paths.
    context.database.script("RELEASE unit");
    return replies;
}

/// A game sends its next unit only after the reply to the last, so that one is all there is to remember.
std::vector<Reply> answerOnce(Context& context, const Unit& unit) {
    constexpr int64_t remembered = 7 * 86400;
    const std::string session = fingerprint(unit.session);
    auto last = context.database.run("SELECT number, replies FROM lastUnit WHERE session = ?", {session});
    // With 7 as the stored number, unit 7 gets the stored replies, unit 6 is refused as outdated,
    // and 8 or more is run. Stored replies that cannot be read lead to the same refusal; the unit
    // is not run again.
    if (!last.empty() && unit.number <= std::stoll(last[0][0])) {
        auto replies = unit.number == std::stoll(last[0][0]) ? readReplies(last[0][1]) : std::nullopt;
        return replies ? std::move(*replies) : failures(unit.calls.size(), "409", "OutdatedUnitException");
    }
    // total_changes() counts the rows changed over the whole connection, so an equal count before
    // and after means that the calls wrote nothing. Such a unit is not remembered, which saves a
    // write for each mere reading.
    const std::string changesBefore = context.one("SELECT total_changes()");
    std::vector<Reply> replies = answerTogether(context, unit.calls);
    if (context.one("SELECT total_changes()") == changesBefore) return replies;  // reading again does no harm
    // Old sessions are cleared out only when a session stores its first unit, not with each one.
    // Those that stored nothing for seven days go.
    if (last.empty())
        context.database.run("DELETE FROM lastUnit WHERE at < ?",
                             {std::to_string(context.settings.now() - remembered)});
    // session is the primary key, so this replaces the session's former row. It belongs to the
    // same transaction as the changes of the calls: neither can be stored without the other, and a
    // unit sent again finds its replies if it was applied.
    context.database.run("INSERT OR REPLACE INTO lastUnit (session, number, replies, at) VALUES (?, ?, ?, ?)",
                         {session, std::to_string(unit.number), writeReplies(replies), context.now()});
    return replies;
}

}  // namespace

std::vector<Reply> answer(Context& context, const Unit& unit) {
    std::vector<Reply> replies;
    try {
        context.transaction([&] {
            // This comes before the savepoint of the calls, so it stays in force even if one of
            // them fails and the unit is rolled back.
            closePeriodsThatAreOver(context);
            context.token = unit.token;
            replies = unit.session.empty() ? answerTogether(context, unit.calls) : answerOnce(context, unit);
        });
    } catch (const std::exception& error) {
        // The disk is full or gone: nothing was stored, so nobody may hear that it was.
        return failures(unit.calls.size(), "500", "ServerErrorException", error.what());
    }
    return replies;
}

Reply failure(const std::string& status, const std::string& error, const std::string& message) {
    return {false, status, error, message};
}

std::vector<Reply> failures(size_t count, const std::string& status, const std::string& error,
                            const std::string& message) {
    std::vector<Reply> replies;
    while (replies.size() < count) replies.push_back(failure(status, error, message));
    return replies;
}

}  // namespace service
