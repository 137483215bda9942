/*
 * Brings an SQLite file to the form the service works with by running the SQL steps it has not had
 * yet. The file carries the number of steps it has had in user_version, so a new file and an old
 * one go through the same loop. A save is one saveRow for each account and table name, with a
 * saveCell for each column. Two views work out what no table stores: standing numbers the scores
 * of accounts that are not blocked, and openPost pairs a post with the accounts that have not
 * taken it and works out when it expires.
 */
#include "service/schema.h"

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
)",
                                    R"(
    ALTER TABLE account ADD COLUMN blocked INTEGER NOT NULL DEFAULT 0;
    CREATE TABLE lastUnit (                  -- of each running game that reaches the service over the network
        session TEXT PRIMARY KEY,            -- fingerprint
        number INTEGER NOT NULL,
        replies TEXT NOT NULL,
        at INTEGER NOT NULL) WITHOUT ROWID;

    CREATE TABLE ranking (
        id INTEGER PRIMARY KEY AUTOINCREMENT,
        title TEXT NOT NULL UNIQUE,
        tableName TEXT NOT NULL,
        columnName TEXT NOT NULL,
        period INTEGER NOT NULL,             -- seconds; 0: it is never reset
        starts INTEGER NOT NULL,
        ends INTEGER NOT NULL);
    CREATE TABLE rankReward (
        ranking INTEGER NOT NULL REFERENCES ranking,
        firstRank INTEGER NOT NULL,
        lastRank INTEGER NOT NULL,
        items TEXT NOT NULL,                 -- "310001/310005"
        amounts TEXT NOT NULL);
    CREATE TABLE score (
        id INTEGER PRIMARY KEY AUTOINCREMENT,  -- new with each new value: of equal scores the earlier stands higher
        ranking INTEGER NOT NULL REFERENCES ranking,
        account INTEGER NOT NULL REFERENCES account ON DELETE CASCADE,
        value REAL NOT NULL,
        UNIQUE (ranking, account));
    CREATE VIEW standing AS
        SELECT ranking, account, nickname, value,
               row_number() OVER (PARTITION BY ranking ORDER BY value DESC, score.id) AS place
        FROM score JOIN account ON account.id = account WHERE NOT blocked;
    CREATE TABLE expiredScore (              -- a ranked cell that was reset, until its owner's game has read the row again
        row INTEGER NOT NULL REFERENCES saveRow ON DELETE CASCADE,
        name TEXT NOT NULL,
        value TEXT NOT NULL,
        PRIMARY KEY (row, name, value)) WITHOUT ROWID;

    CREATE TABLE post (
        id INTEGER PRIMARY KEY AUTOINCREMENT,
        receiver INTEGER REFERENCES account ON DELETE CASCADE,  -- none: everybody
        rankType TEXT NOT NULL DEFAULT '',   -- empty: from the operator
        title TEXT NOT NULL,
        content TEXT NOT NULL,
        items TEXT NOT NULL,
        amounts TEXT NOT NULL,
        sent INTEGER NOT NULL,
        lasts INTEGER NOT NULL,
        welcome INTEGER NOT NULL DEFAULT 0); -- its time begins anew for each new account
    CREATE TABLE postTaken (
        post INTEGER NOT NULL REFERENCES post ON DELETE CASCADE,
        account INTEGER NOT NULL REFERENCES account ON DELETE CASCADE,
        PRIMARY KEY (post, account)) WITHOUT ROWID;
    CREATE VIEW openPost AS
        SELECT post.*, account.id AS account, nickname, max(sent, welcome * created) + lasts AS expires
        FROM post JOIN account ON receiver IS NULL OR receiver = account.id
        WHERE NOT EXISTS (SELECT 1 FROM postTaken WHERE post = post.id AND postTaken.account = account.id);

    CREATE TABLE coupon (
        id INTEGER PRIMARY KEY AUTOINCREMENT,
        code TEXT NOT NULL UNIQUE,           -- fingerprint
        title TEXT NOT NULL,
        items TEXT NOT NULL,
        amounts TEXT NOT NULL,
        onceInAll INTEGER NOT NULL,
        expires INTEGER NOT NULL);           -- 0: never
    CREATE TABLE couponUse (
        coupon INTEGER NOT NULL REFERENCES coupon,
        account INTEGER REFERENCES account ON DELETE SET NULL,  -- a used code stays used
        taken INTEGER NOT NULL DEFAULT 0,
        UNIQUE (coupon, account));

    CREATE TABLE chatChannel (
        id INTEGER PRIMARY KEY AUTOINCREMENT,
        groupName TEXT NOT NULL,
        most INTEGER NOT NULL);
    CREATE TABLE chatMember (
        account INTEGER PRIMARY KEY REFERENCES account ON DELETE CASCADE,
        channel INTEGER NOT NULL REFERENCES chatChannel ON DELETE CASCADE,
        seen INTEGER NOT NULL);
    CREATE TABLE chatEvent (
        id INTEGER PRIMARY KEY AUTOINCREMENT,
        channel INTEGER,                     -- none: every channel
        kind TEXT NOT NULL,                  -- 'joined', 'left', 'line' or 'notification'
        account INTEGER REFERENCES account ON DELETE CASCADE,
        subject TEXT NOT NULL DEFAULT '',
        message TEXT NOT NULL DEFAULT '');

    CREATE TABLE notice (
        id INTEGER PRIMARY KEY AUTOINCREMENT,
        title TEXT NOT NULL,
        content TEXT NOT NULL,
        author TEXT NOT NULL,
        linkUrl TEXT NOT NULL,
        linkButtonName TEXT NOT NULL,
        posted INTEGER NOT NULL);
    CREATE TABLE gameLog (
        id INTEGER PRIMARY KEY AUTOINCREMENT,
        account INTEGER NOT NULL REFERENCES account ON DELETE CASCADE,
        type TEXT NOT NULL,
        columns TEXT NOT NULL,
        at INTEGER NOT NULL);
    CREATE TABLE friend (
        asker INTEGER NOT NULL REFERENCES account ON DELETE CASCADE,
        asked INTEGER NOT NULL REFERENCES account ON DELETE CASCADE,
        accepted INTEGER NOT NULL DEFAULT 0,
        PRIMARY KEY (asker, asked)) WITHOUT ROWID;
)"};

// A new SQLite file has user_version 0, so it gets steps[0] and steps[1] and ends at 2. A file at
// 1 gets steps[1] alone, and one at 2 is left as it is. Each step commits by itself, so if a later
// one fails, the next call goes on after the last that succeeded.
void migrate(Database& database) {
    // The number of entries is the newest version, so a new step needs no other number changed. It
    // belongs at the end: put between the two, it would shift the last one to index 2, and a file
    // already at 2 would run that one a second time and miss the new one.
    const int newest = int(std::size(steps));
    int version = std::stoi(database.run("PRAGMA user_version").at(0).at(0));
    // Version 3 against a newest of 2 stops here. Without the check the loop would merely not run,
    // and the service would go on with tables whose form it does not know.
    if (version > newest) throw DatabaseError(0, "the file was written by a newer game");
    for (; version < newest; version++) {
        std::string step = steps[version];
        database.script(
            ("BEGIN IMMEDIATE;" + step + "PRAGMA user_version = " + std::to_string(version + 1) + ";COMMIT;").c_str());
    }
}

}  // namespace service
