/*
 * Checks accounts, stored rows and damaged files through the calls a game makes, where an empty
 * error means success. The login tests compare account records to see which account a device ended
 * up in. The row tests look at units that fail halfway and at rows of other players. The file
 * tests change what is on disk between two starts, then check what is reported, what is set aside
 * and whether the next start works. The last test needs no store and converts JSON to cells and
 * back.
 */
#include "engine/platform/files.h"
#include "service/cells.h"
#include "service_fixture.h"

TEST_F(ServiceTest, AGuestComesBackToTheSameAccountWhoeverElseLoggedIn) {
    auto phone = device("phone");
    EXPECT_EQ(ask(*phone, "login/token").error, "UndefinedUnauthorizedException");
    ask(*phone, "login/guest");
    // The record serves as the account's fingerprint: the same text later means the same account.
    std::string guest = ask(*phone, "account/record").json;
    ask(*phone, "account/signUp", {{"id", "a@b.c"}, {"password", "long enough"}});
    EXPECT_NE(ask(*phone, "account/record").json, guest);

    // The token brings back the account used last, the signed-up one, while login/guest returns to
    // the guest. The device therefore has to remember both.
    phone = device("phone");  // the game starts again
    EXPECT_EQ(ask(*phone, "login/token").error, "");
    EXPECT_NE(ask(*phone, "account/record").json, guest);
    ask(*phone, "login/guest");
    EXPECT_EQ(ask(*phone, "account/record").json, guest);
    EXPECT_EQ(fs::status(folder / "phone.json").permissions(), fs::perms::owner_read | fs::perms::owner_write);
    EXPECT_EQ(fs::status(folder / "service.db").permissions(), fs::perms::owner_read | fs::perms::owner_write);

    EXPECT_EQ(ask(*phone, "login/federation", {{"identityToken", "forged"}}).error, "BadUnauthorizedException");
    // The same proven identity leads back to the same account, even after another identity logged
    // in on this device in between.
    ask(*phone, "login/federation", {{"identityToken", "proof of ann"}});
    std::string ann = ask(*phone, "account/record").json;
    ask(*phone, "login/federation", {{"identityToken", "proof of bob"}});
    EXPECT_NE(ask(*phone, "account/record").json, ann);
    ask(*phone, "login/federation", {{"identityToken", "proof of ann"}});
    EXPECT_EQ(ask(*phone, "account/record").json, ann);

    // With the guest forgotten, the next guest login makes a new account.
    phone->forgetGuest();
    ask(*phone, "login/guest");
    EXPECT_NE(ask(*phone, "account/record").json, guest);
}

// One account, two devices: a successful login on the tablet ends the phone's session, both for
// its calls and for its stored token. A wrong password must leave the phone logged in.
TEST_F(ServiceTest, TheNextLoginTakesTheTokenOver) {
    auto phone = device("phone"), tablet = device("tablet");
    const Arguments right{{"id", "a@b.c"}, {"password", "long enough"}};
    EXPECT_EQ(ask(*phone, "account/signUp", right).error, "");
    EXPECT_EQ(ask(*tablet, "account/signUp", right).error, "DuplicatedParameterException");
    EXPECT_EQ(ask(*tablet, "account/signUp", {{"id", "x@y.z"}}).error, "UndefinedParameterException");
    EXPECT_EQ(ask(*tablet, "login/custom", {{"id", "a@b.c"}, {"password", "wrong"}}).error, "BadUnauthorizedException");
    EXPECT_EQ(ask(*phone, "account/record").error, "") << "a failed login takes nothing over";
    EXPECT_EQ(ask(*tablet, "login/custom", right).error, "");
    EXPECT_EQ(ask(*phone, "rows/insert", {{"table", "T"}, {"columns", "{}"}}).error, "BadUnauthorizedException");
    EXPECT_EQ(ask(*phone, "login/token").error, "BadUnauthorizedException");
}

TEST_F(ServiceTest, RepeatedWrongPasswordsAreSlowedDown) {
    auto phone = device("phone");
    const Arguments right{{"id", "a@b.c"}, {"password", "long enough"}};
    ask(*phone, "account/signUp", right);
    // After four wrong tries even the right password is refused; two seconds later it is accepted.
    for (int i = 0; i < 4; i++) ask(*phone, "login/custom", {{"id", "a@b.c"}, {"password", "wrong"}});
    EXPECT_EQ(ask(*phone, "login/custom", right).error, "TooManyRequestsException");
    now += 2;
    EXPECT_EQ(ask(*phone, "login/custom", right).error, "");
}

TEST_F(ServiceTest, ANicknameBelongsToOneAccount) {
    auto phone = device("phone"), tablet = device("tablet");
    ask(*phone, "login/guest");
    ask(*tablet, "login/guest");
    EXPECT_EQ(ask(*phone, "account/nickname", {{"nickname", "Vesper"}}).error, "");
    struct Try {
        Client& who;
        const char *name, *error;
    };
    // The phone may change the case of its own name, but to the tablet "vesper" is the same name
    // as "Vesper" and taken. The name of digits is 21 characters long and too long.
    for (const Try& t : {Try{*phone, "vesper", ""},
                         {*tablet, "vesper", "DuplicatedParameterException"},
                         {*tablet, "베스", ""},
                         {*tablet, "<b>", "BadParameterException"},
                         {*tablet, "123456789-123456789-1", "BadParameterException"},
                         {*tablet, "", "UndefinedParameterException"}}) {
        // The question whether a name is free must give the same answer as setting it, so both are
        // asked for each name.
        EXPECT_EQ(ask(t.who, "account/nicknameFree", {{"nickname", t.name}}).error, t.error) << t.name;
        EXPECT_EQ(ask(t.who, "account/nickname", {{"nickname", t.name}}).error, t.error) << t.name;
    }
    // The refused names that followed left the accepted one in place.
    EXPECT_NE(ask(*tablet, "account/record").json.find("베스"), std::string::npos);
}

TEST_F(ServiceTest, AUnitIsStoredTogetherOrNotAtAll) {
    auto phone = device("phone");
    ask(*phone, "login/guest");
    std::string gold =
        ask(*phone, "rows/insert", {{"table", "Gold"}, {"columns", R"({"a":{"N":"5"},"b":{"N":"6"}})"}}).rowId;
    // The first update would be valid alone; whether the unit succeeds depends on the row given
    // for the second.
    auto unit = [&](const char* otherRow) {
        return together(*phone, {{"rows/update", {{"table", "Gold"}, {"row", gold}, {"columns", R"({"a":{"N":"1"}})"}}},
                                 {"rows/update", {{"table", "Bag"}, {"row", otherRow}, {"columns", "{}"}}}});
    };
    // Row 99 does not exist. The second call reports that, the first reports that it was rolled
    // back, and a is still 5.
    auto failed = unit("99");
    EXPECT_EQ(failed[0].error, "RolledBackException");
    EXPECT_EQ(failed[1].error, "NotFoundException");
    EXPECT_NE(ask(*phone, "rows/own", {{"table", "Gold"}}).json.find(R"("a":{"N":"5"},"b":{"N":"6"})"),
              std::string::npos);
    std::string bag = ask(*phone, "rows/insert", {{"table", "Bag"}, {"columns", "{}"}}).rowId;
    EXPECT_EQ(unit(bag.c_str())[0].error, "");
    // An update changes the columns it names and keeps the rest: a becomes 1 and b stays 6.
    EXPECT_NE(ask(*phone, "rows/own", {{"table", "Gold"}}).json.find(R"("a":{"N":"1"},"b":{"N":"6"})"),
              std::string::npos);
    // A player can have one row in a table, so a second insert fails.
    EXPECT_EQ(ask(*phone, "rows/insert", {{"table", "Gold"}, {"columns", "{}"}}).error, "DuplicatedParameterException");
}

TEST_F(ServiceTest, OthersSeeOnlyWhatTheRankingsShowAndChangeNothing) {
    auto phone = device("phone"), tablet = device("tablet");
    ask(*phone, "login/guest");
    ask(*tablet, "login/guest");
    std::string row;
    // The value would end an SQL statement if it were pasted into one; it has to come back as
    // plain text. After the loop, row is the one in UserGoodsData.
    for (const char* table : {"UserInfoData", "UserGoodsData"})
        row = ask(*phone, "rows/insert", {{"table", table}, {"columns", R"({"x":{"S":"'); DROP TABLE account; --"}})"}})
                  .rowId;
    const std::string owner = "1";
    EXPECT_NE(ask(*tablet, "rows/of", {{"table", "UserInfoData"}, {"owner", owner}}).json.find("DROP"),
              std::string::npos);
    // The same request is forbidden to the tablet but allowed to the owner.
    EXPECT_EQ(ask(*tablet, "rows/of", {{"table", "UserGoodsData"}, {"owner", owner}}).error, "ForbiddenException");
    EXPECT_EQ(ask(*phone, "rows/of", {{"table", "UserGoodsData"}, {"owner", owner}}).error, "");
    // Another player's row is reported as not found.
    EXPECT_EQ(ask(*tablet, "rows/update", {{"table", "UserGoodsData"}, {"row", row}, {"columns", "{}"}}).error,
              "NotFoundException");
}

TEST_F(ServiceTest, ADamagedFileIsSetAsideAndReported) {
    // The temporary device is gone at the end of this statement, so the store is closed before the
    // file is read.
    ask(*device("phone"), "login/guest");
    const std::string file = folder / "service.db";
    std::string content = *engine::readFile(file);
    // The header of an SQLite file is 100 bytes long, so it stays intact and the damage begins
    // right behind it.
    content.replace(100, 2000, 2000, '!');
    engine::writeFile(file, content);

    std::string error;
    auto phone = device("phone", &error);
    EXPECT_EQ(error, "DamagedFileException");
    EXPECT_FALSE(phone->isInitialized());
    EXPECT_EQ(engine::readFile(file + ".damaged1"), content);
    // The damaged store was moved away by the start before, so this one begins with a new store.
    phone = device("phone");
    EXPECT_EQ(ask(*phone, "login/guest").error, "");
    EXPECT_TRUE(fs::exists(folder / "phone.json.damaged1")) << "the key to the old account is kept with it";

    // The phone lets go of the store before its version is changed. A version of 99 is an error,
    // but the file is not damaged, so it stays where it is.
    phone.reset();
    Database(file).run("PRAGMA user_version = 99");
    device("phone", &error);
    EXPECT_EQ(error, "ServerErrorException") << "a newer game's file";
    EXPECT_FALSE(fs::exists(file + ".damaged2"));
}

TEST_F(ServiceTest, ANewGameNeverSilentlyReplacesTheOldOne) {
    struct Case {
        const char *file, *content;
        bool storeGoesAside;
    };
    // An empty store, a device file cut off in the middle, an empty one, and one whose guest is a
    // number. The device file is set aside in each case, the store just when it is the damaged
    // one.
    for (const Case& c : {Case{"service.db", "", true}, Case{"phone.json", R"({"token":"0123)", false},
                          Case{"phone.json", "", false}, Case{"phone.json", R"({"token":"","guest":7})", false}}) {
        // Each case begins with an empty folder, so the file set aside is again number 1.
        fs::remove_all(folder);
        fs::create_directories(folder);
        ask(*device("phone"), "login/guest");
        engine::writeFile(folder / c.file, c.content);
        std::string error;
        device("phone", &error);
        EXPECT_EQ(error, "DamagedFileException") << c.file << c.content;
        EXPECT_EQ(ask(*device("phone"), "login/guest").error, "");
        EXPECT_EQ(engine::readFile(folder / (c.file + std::string(".damaged1"))), c.content);
        EXPECT_TRUE(fs::exists(folder / "phone.json.damaged1"));
        EXPECT_EQ(fs::exists(folder / "service.db.damaged1"), c.storeGoesAside);
    }
}

TEST_F(ServiceTest, AStoreThatLostItsLogCountsAsDamaged) {
    auto phone = device("phone");
    ask(*phone, "login/guest");
    // Read while the store is open, when commits may still be in the write-ahead log alone.
    // Closing would bring them into the file, so the older content is written back after the
    // reset.
    const std::string withoutLog = *engine::readFile(folder / "service.db");
    phone.reset();
    engine::writeFile(folder / "service.db", withoutLog);
    std::string error;
    device("phone", &error);
    EXPECT_EQ(error, "DamagedFileException");
}

TEST_F(ServiceTest, ALogThatLostCommitsIsKeptAndReportedAndTheGameContinues) {
    struct Case {
        const char* name;
        void (*damage)(std::string& log);
        const char* error;
    };
    // The whole log is the control case and must load without an error. Byte 20 lies in the log's
    // 32-byte header, which has its own checksum.
    const Case cases[] = {
        {"whole", [](std::string&) {}, ""},
        {"flipped bit", [](std::string& log) { log[log.size() / 2] ^= 1; }, "DamagedFileException"},
        {"cut", [](std::string& log) { log.resize(log.size() / 2); }, "DamagedFileException"},
        {"bad header", [](std::string& log) { log[20] ^= 1; }, "DamagedFileException"},
    };
    ask(*device("phone"), "login/guest");
    const std::string file = folder / "service.db";
    for (const Case& c : cases) {
        SCOPED_TRACE(c.name);
        std::map<std::string, std::string> crashed;  // the files as a kill leaves them
        {
            Database running(file);
            for (int i = 0; i < 6; i++) running.run("INSERT INTO setting VALUES (?, '')", {c.name + std::to_string(i)});
            // The files are copied while the database is open, because closing it would move the
            // log into the main file and remove it.
            for (const char* ending : {"", "-wal", "-shm"}) crashed[ending] = *engine::readFile(file + ending);
        }
        c.damage(crashed["-wal"]);
        for (auto& [ending, content] : crashed) engine::writeFile(file + ending, content);

        std::string error;
        device("phone", &error);
        EXPECT_EQ(error, c.error);
        if (*c.error) {
            // Compared inside EXPECT_TRUE, so a failure does not print the whole binary log.
            EXPECT_TRUE(engine::readFile(file + ".damaged1-wal") == crashed["-wal"]);
        }
        // Clearing these names lets the next case expect number 1 again.
        fs::remove(file + ".damaged1");
        fs::remove(file + ".damaged1-wal");
        // The account was in the main file before the log was damaged, so the device's token still
        // works.
        EXPECT_EQ(ask(*device("phone"), "login/token").error, "");
    }
}

TEST(Cells, PlainJsonRoundTripsExactly) {
    // Holds the smallest and the largest double, a negative zero, and 9007199254740993, which is
    // 2^53 + 1 and cannot be held by a double.
    const std::string plain =
        R"({"d":0.1,"e":5e-324,"f":1.7976931348623157e308,"g":-0.0,"i":9007199254740993,"s":"금\"",)"
        R"("b":true,"m":{"x":[1,2.5,{"y":"z"}],"none":{}},"l":[]})";
    EXPECT_EQ(toCells(R"({"a":0.1,"m":{"x":[true,null]}})"),
              R"({"a":{"N":"0.1"},"m":{"M":{"x":{"L":[{"BOOL":true},{"NULL":true}]}}}})");
    rapidjson::Document cells, expected;
    cells.Parse(toCells(plain));
    // Without this flag the parser may be off in the last digit, and the comparison would fail for
    // the wrong reason.
    expected.Parse<rapidjson::kParseFullPrecisionFlag>(plain.c_str());
    EXPECT_EQ(textOf(fromCells(cells)), textOf(expected));

    // Text in a number cell is kept as a string, a cell of the wrong type is wrapped as
    // damagedCell, and nulls are dropped from objects and lists alike.
    cells.Parse(R"({"rank":{"N":"RT_S"},"bad":{"N":5},"gone":{"NULL":true},"list":{"L":[{"NULL":true},{"N":"7"}]}})");
    EXPECT_EQ(textOf(fromCells(cells)), R"({"rank":"RT_S","bad":{"damagedCell":{"N":5}},"list":[7]})");
}
