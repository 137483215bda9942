/*
 * Keeps the rankings: scores enter through `updateScore`, are read as places from `standing`, and
 * leave when `closePeriod` pays the rewards and empties the board. The reading operations check
 * the ranking with `rankingOf`, and those that list places end in `addRanks`, which selects an
 * inclusive range of places counted from 1. `closePeriod` opens no transaction, so its caller must
 * hold one; otherwise an interruption could leave rewards posted and the scores still there to be
 * paid again.
 */
#include <cmath>

#include "service/operations.h"

namespace service {
namespace {

constexpr int64_t mostRows = 100, highestRank = 1'000'000'000;

std::string rankingOf(Context& context, const Arguments& given) {
    context.account();
    std::string ranking = context.one("SELECT id FROM ranking WHERE id = ?", {argument(given, "uuid")});
    if (ranking.empty()) throw notFound("there is no such ranking");
    return ranking;
}

// Both ends are included, and a range that matches nothing gives no rows. `totalCount` counts the
// whole ranking, not the rows returned. The bounds are bound as text; `0 +` makes them numbers,
// since SQLite sorts every number before any text.
void addRanks(Context& context, Reply& reply, const std::string& ranking, int64_t first, int64_t last) {
    addList(
        reply, "rows",
        context.database.run(
            R"(SELECT json_object('gamerInDate', '' || account, 'nickname', nickname, 'score', value, 'extraScore', 0,
                                      'rank', place, 'index', place - 1)
                   FROM standing WHERE ranking = ? AND place BETWEEN 0 + ? AND 0 + ? ORDER BY place)",
            {ranking, std::to_string(first), std::to_string(last)}));
    addMembers(reply,
               context.one("SELECT json_object('totalCount', count(*)) FROM standing WHERE ranking = ?", {ranking}));
}

/// A place with so many neighbours on each side; no rows without a place.
void addAround(Context& context, const Arguments& given, Reply& reply, const std::string& ranking,
               const std::string& place) {
    const int64_t gap = number(given, "gap", 0, mostRows / 2, 0);
    // Places begin at 1, so the range 0 to 0 matches nobody, yet the reply still carries
    // `totalCount`.
    if (place.empty()) return addRanks(context, reply, ranking, 0, 0);
    // The range may reach past either end of the board: place 2 with a gap of 3 asks for -1 to 5
    // and gets 1 to 5. The largest gap, 50, gives up to 101 rows.
    addRanks(context, reply, ranking, std::stoll(place) - gap, std::stoll(place) + gap);
}

}  // namespace

void listRankings(Context& context, const Arguments&, Reply& reply) {
    // Patching an empty object drops the members that are null, so a ranking whose `ends` is 0 has
    // no end date in the reply. `json(...)` makes `isReset` a real boolean and not a string.
    addList(reply, "rows", context.database.run(R"(
        SELECT json_patch('{}', json_object(
            'uuid', '' || id, 'title', title, 'table', tableName, 'column', columnName, 'order', 'desc', 'rankType', 'user',
            'date', CASE period WHEN 0 THEN 'infinity' WHEN 86400 THEN 'day' WHEN 604800 THEN 'week' ELSE 'custom' END,
            'isReset', json(iif(period, 'true', 'false')),
            'rankStartDateAndTime', strftime('%Y-%m-%dT%H:%M:%SZ', starts, 'unixepoch'),
            'rankEndDateAndTime', strftime('%Y-%m-%dT%H:%M:%SZ', nullif(ends, 0), 'unixepoch')))
        FROM ranking ORDER BY id)"));
}

void updateScore(Context& context, const Arguments& given, Reply& reply) {
    const std::string ranking = rankingOf(context, given), account = context.account();
    if (context.one("SELECT tableName FROM ranking WHERE id = ?", {ranking}) != argument(given, "table"))
        throw badArgument("the ranking is over another table");
    // The row is saved first, and the score is then read back from the stored cell, so the board
    // follows what was saved and not what the request claims.
    updateRow(context, given, reply);
    const std::string cell = context.one(
        "SELECT value ->> 'N' FROM saveCell, ranking WHERE ranking.id = ? AND row = ? AND name = columnName",
        {ranking, argument(given, "row")});
    const double score = std::atof(cell.c_str());
    // A missing cell, text, a negative number, infinity and NaN all count as 0, and 0 is not
    // ranked.
    const std::string ranked = std::isfinite(score) && score > 0 ? cell : "0";
    // An unchanged score keeps its row, and so its place among equals.
    context.database.run("DELETE FROM score WHERE ranking = ? AND account = ? AND value <> CAST(? AS REAL)",
                         {ranking, account, ranked});
    // With 50 on the board, a new 70 deletes the old row and inserts another; a new 50 deletes
    // nothing and the insert is ignored; a new 0 deletes the row and inserts none, so the account
    // leaves the board. A lower score replaces a higher one.
    context.database.run(
        "INSERT OR IGNORE INTO score (ranking, account, value) SELECT ?1, ?2, CAST(?3 AS REAL) WHERE CAST(?3 AS REAL) "
        "> 0",
        {ranking, account, ranked});
}

void listRanks(Context& context, const Arguments& given, Reply& reply) {
    const int64_t offset = number(given, "offset", 0, highestRank, 0), limit = number(given, "limit", 1, mostRows, 10);
    // The offset counts the places to skip: offset 20 with limit 10 gives places 21 to 30.
    addRanks(context, reply, rankingOf(context, given), offset + 1, offset + limit);
}

void rankOfAccount(Context& context, const Arguments& given, Reply& reply) {
    const std::string ranking = rankingOf(context, given);
    const std::string account = given.contains("account") ? argument(given, "account") : context.account();
    addAround(context, given, reply, ranking,
              context.one("SELECT place FROM standing WHERE ranking = ? AND account = ?", {ranking, account}));
}

void ranksAroundScore(Context& context, const Arguments& given, Reply& reply) {
    const std::string ranking = rankingOf(context, given);
    // Takes the place whose score is nearest. At equal distance the better place wins: between 100
    // and 80, a request for 90 finds the 100.
    addAround(context, given, reply, ranking,
              context.one("SELECT place FROM standing WHERE ranking = ? ORDER BY abs(value - ?), place LIMIT 1",
                          {ranking, argument(given, "score")}));
}

void listRankRewards(Context& context, const Arguments& given, Reply& reply) {
    addList(reply, "rows",
            context.database.run(
                R"(SELECT json_object('startRank', firstRank, 'endRank', lastRank,
                                      'ranking_reward_id', items, 'ranking_reward_amount', amounts)
                   FROM rankReward WHERE ranking = ? ORDER BY firstRank)",
                {rankingOf(context, given)}));
}

// --- periods ---

int64_t endOfPeriod(int64_t now, int64_t period) {
    constexpr int64_t firstMonday = 4 * 86400;  // weeks end on Sunday night, UTC
    // Gives the next boundary after `now`, on a grid counted from that Monday, so a first period
    // may be shorter than the rest. For a week, 950500 is 100 seconds past a boundary and gives
    // 950400 + 604800 = 1555200. Exactly on a boundary, the result is a full period ahead.
    return period ? now - (now - firstMonday) % period + period : 0;
}

void closePeriod(Context& context, const std::string& ranking) {
    constexpr int64_t postLasts = 30 * 86400;
    Database& database = context.database;
    // Must run before the scores are deleted, since `standing` would then have no places to pay.
    // Places outside every band get no letter.
    database.run(
        R"(INSERT INTO post (receiver, rankType, title, content, items, amounts, sent, lasts)
           SELECT account, 'user', '랭킹 보상', '지난 기간의 순위에 따른 보상입니다.', items, amounts, ?, ?
           FROM standing JOIN rankReward USING (ranking)
           WHERE ranking = ? AND place BETWEEN firstRank AND lastRank ORDER BY place)",
        {context.now(), std::to_string(postLasts), ranking});
    database.run("DELETE FROM score WHERE ranking = ?", {ranking});

    const auto row = database.run("SELECT tableName, columnName, period FROM ranking WHERE id = ?", {ranking}).at(0);
    // The values are kept before the next statement overwrites them. Both statements cover all
    // saved rows of the table, also those of accounts that were not ranked.
    database.run(
        R"(INSERT OR IGNORE INTO expiredScore (row, name, value) SELECT row, name, value FROM saveCell
           WHERE row IN (SELECT id FROM saveRow WHERE name = ?) AND name = ?)",
        {row[0], row[1]});
    database.run(
        R"(UPDATE saveCell SET value = '{"N":"0"}' WHERE row IN (SELECT id FROM saveRow WHERE name = ?) AND name = ?)",
        {row[0], row[1]});
    // The end is computed from the present, not from the old end, so after three idle weeks a
    // weekly ranking closes once and not three times. Ended early on a Wednesday, it runs only
    // until the coming Monday.
    database.run("UPDATE ranking SET starts = ?, ends = ? WHERE id = ?",
                 {context.now(), std::to_string(endOfPeriod(context.settings.now(), std::stoll(row[2]))), ranking});
}

void closePeriodsThatAreOver(Context& context) {
    // Rankings without periods have `ends` 0, which would always count as over, so `period` has to
    // exclude them. Closing moves `ends` past the present, so a second call finds nothing to pay.
    for (auto& over : context.database.run("SELECT id FROM ranking WHERE period AND ends <= ?", {context.now()}))
        closePeriod(context, over[0]);
}

}  // namespace service
