/*
 * Tests the online layer, from start-up and login to loading and saving tables, without a network.
 * `Script` stands in for the service: it collects the calls that the managers send, and a test
 * answers them by operation name when it suits. The fixture records callbacks in `heard`, notices
 * in `notices` and log text in `logged`, and the tests compare these. The last test uses the local
 * service with real files instead, and runs frames to move it on.
 */
#include <filesystem>

#include "backend/back_end_authentication.h"
#include "backend/back_end_federation_auth.h"
#include "backend/back_end_game_infomation.h"
#include "backend/back_end_initialize.h"
#include "backend/back_end_manager.h"
#include "backend/back_end_user_infomation.h"
#include "engine/base/log.h"
#include "engine/json/fields.h"
#include "engine/platform/files.h"
#include "engine/tree/frame.h"
#include "engine/tree/tree.h"
#include "service/local_service.h"

using namespace engine;

namespace {

/// A service whose replies the test writes, in the order it likes.
struct Script : service::Client {
    std::vector<service::Call> open;
    // The size of each `send`, which shows whether calls went out together or one by one.
    std::vector<size_t> units;
    bool ready = false;
    int forgotten = 0;

    void initialize(service::OnReply onReply) override {
        ready = true;
        onReply({});
    }
    bool isInitialized() const override { return ready; }
    void send(std::vector<service::Call> together) override {
        units.push_back(together.size());
        for (auto& call : together) open.push_back(std::move(call));
    }
    void poll() override {}
    bool isWaiting() const override { return !open.empty(); }
    void forgetGuest() override { forgotten++; }
    bool isReachable() const override { return true; }

    /// Answers the last call of this operation. An error has no JSON in it.
    void answer(const std::string& operation, const std::string& jsonOrError = "{}", const std::string& rowId = {}) {
        auto found = std::find_if(open.rbegin(), open.rend(), [&](auto& c) { return c.operation == operation; });
        ASSERT_NE(found, open.rend()) << operation;
        service::Call call = std::move(*found);
        // `found` is a reverse iterator, and the base of its successor points at the same element.
        // The call is removed before its reply is delivered, because the callback may send new
        // calls into `open`.
        open.erase(std::next(found).base());
        service::Reply reply;
        reply.rowId = rowId;
        // The first character decides: text that starts with a brace is a successful reply, and
        // anything else becomes the error code, with status 400.
        reply.success = jsonOrError.starts_with('{');
        if (reply.success) reply.json.Parse(jsonOrError);
        else reply.error = jsonOrError, reply.status = "400";
        call.onReply(reply);
    }
    int count(const std::string& operation) const {
        return int(std::count_if(open.begin(), open.end(), [&](auto& c) { return c.operation == operation; }));
    }
};

struct Phone : Platform {
    Kind kind() const override { return Kind::Android; }
};

// A table with a single number column. `fields` serves reading as well as writing, so both use the
// same column name.
struct Coins : BackEndData {
    explicit Coins(std::string name = "Coins") { tableName = std::move(name); }
    double gold = 10;
    template <class V> void fields(V& v) { v("gold", gold); }
    void Load(const rapidjson::Value& row) override {
        JsonReader reader(row, nullptr);
        fields(reader);
    }
    std::string GetParam() const override { return writeJson(*this); }
};

struct BackEndTest : testing::Test {
    Node& stage = tree().addChild("test");
    BackEndManager& hub = stage.addChild("BackEndManager").add<BackEndManager>();
    Component& screen = stage.addChild("screen").add<Component>();
    // `connect` hands this pointer to the hub as its owner, and the fixture keeps it just to
    // script replies. Connecting again therefore needs a new `Script` first.
    Script* service = new Script;
    std::vector<std::string> notices, heard;
    std::string logged;
    // Diverts the log into `logged` for the length of a test. `TearDown` puts the old sink back,
    // since this one refers to the fixture.
    decltype(logSink) oldSink = std::exchange(logSink, [this](std::string_view text) { logged.append(text) += '\n'; });

    void SetUp() override { connect(std::make_shared<Platform>()); }
    void connect(std::shared_ptr<Platform> platform) {
        hub.Connect(std::unique_ptr<service::Client>(service),
                    {"1.2.3",
                     [this](const std::string& text, NoticeEnd end) {
                         // A notice is stored as its text, a bar and the number of its
                         // `NoticeEnd`, which is the form the expectations use.
                         notices.push_back(text + "|" + std::to_string(int(end)));
                     },
                     [](const std::string& key) { return key; }, std::move(platform)});
        hub.Init();
    }
    void start() { hub.BackEndInit->BackendServerInitialize(hear("ready"), hear("not ready")); }
    // The callback is tied to `screen`, so destroying that node also silences it.
    Then<> hear(const char* what) {
        return {&screen, [this, what] { heard.push_back(what); }};
    }
    void TearDown() override {
        stage.destroy();
        Frame::finish();
        logSink = oldSink;
    }
};

using Words = std::vector<std::string>;

}  // namespace

TEST_F(BackEndTest, StartUpChecksStatusAndVersion) {
    hub.BackEndInit->OnVersionCheck.add(&screen, [&](bool good, const std::string& version) {
        heard.push_back((good ? "plays " : "is too old ") + version);
    });
    start();
    EXPECT_EQ(heard, (Words{"plays 1.2.3", "ready"})) << "a desktop asks nobody";
    service->answer("server/status", R"({"serverStatus":0})");
    EXPECT_TRUE(notices.empty());

    // The comma assigns the new script before `connect` runs, and `connect` reads `service` in its
    // body. Only the phone goes on as the argument.
    connect((service = new Script, std::make_shared<Phone>()));
    struct Case {
        const char *reply, *heard;
    };
    // A newer version shuts the player out only with type 2; with type 1 the game still plays.
    // Version 1.2 is not newer than 1.2.3, so type 2 does no harm there, and a failed question
    // counts as too old.
    for (Case c : {Case{R"({"version":"1.2.4","type":2})", "is too old 1.2.3"},
                   Case{R"({"version":"1.2.4","type":1})", "plays 1.2.3"},
                   Case{R"({"version":"1.2","type":2})", "plays 1.2.3"}, Case{"Timeout", "is too old 1.2.3"}}) {
        start();
        // Drops whatever the start itself reported, so that the comparison sees the effect of the
        // version reply alone.
        heard.clear();
        service->answer("server/latestVersion", c.reply);
        EXPECT_EQ(heard, Words{c.heard}) << c.reply;
    }
    heard.clear();
    service->answer("server/status", R"({"serverStatus":2})");
    EXPECT_EQ(heard, Words{"not ready"});
    EXPECT_EQ(notices, Words{"서버가 점검중입니다.|2"});
}

TEST_F(BackEndTest, LoginsTellWhatWentWrongAndLogNoSecrets) {
    start();
    auto& auth = *hub.BackEndAuth;
    struct Case {
        const char *error, *text;
    };
    // A known error code is shown as a readable text, an unknown one as it came.
    for (Case c : {Case{"BadUnauthorizedException", "아이디 또는 비밀번호를 확인해주세요.|0"}, Case{"Odd", "Odd|0"}}) {
        notices.clear();
        auth.CustomLogin("someone@example.org", "secret", hear("in"), hear("out"));
        service->answer("login/custom", c.error);
        EXPECT_EQ(notices, Words{c.text});
    }
    notices.clear();
    auth.CustomSignUp("someone@example.org", "secret", hear("in"));
    service->answer("account/signUp", "DuplicatedParameterException");
    EXPECT_EQ(notices, Words{"아이디가 이미 존재합니다.|0"});
    heard.clear();

    auth.BackendTokenLogin(hear("in"), hear("out"));
    service->answer("login/token", "BadUnauthorizedException");
    auth.GuestLogin(hear("in"), hear("out"));
    // A refused guest is forgotten and the login is sent again without telling the caller. The
    // next answer belongs to that second call, and the caller hears a single "in".
    service->answer("login/guest", "BadUnauthorizedException");
    EXPECT_EQ(service->forgotten, 1);
    service->answer("login/guest");
    // No reply is scripted for this: the federation reports a failure by itself, which is the last
    // "out" below.
    hub.BackEndFederation->GoogleAuthorizeFederation({&screen, [&](bool in) { heard.push_back(in ? "in" : "out"); }});
    EXPECT_EQ(heard, (Words{"out", "in", "out"}));

    hub.BackEndUserInfo->GetMyUserInfo(hear("known"));
    service->answer("account/record", R"({"row":{"nickname":"금","subscriptionType":"custom","gamerId":"g-77",
        "emailForFindPassword":"someone@example.org","countryCode":null}})");
    EXPECT_EQ(hub.BackEndUserInfo->m_MyInfoData.nickname, "금");
    EXPECT_EQ(hub.BackEndUserInfo->m_MyInfoData.loginType(), eLoginType::eLoginType_CustomSignUp);
    service::Reply reply;
    // The message carries an address and an id-like word; the form for the log must replace both
    // with dots and keep the words around them.
    reply.message = "no player someone@example.org with 4f3a in this world";
    log(reply.forLog());
    EXPECT_NE(logged.find("no player ... with ... in this world"), std::string::npos);
    // `logged` has collected everything since the fixture was built, so this covers the login, the
    // sign-up and the account record as well as the line above.
    for (const char* secret : {"example.org", "secret", "g-77"})
        EXPECT_EQ(logged.find(secret), std::string::npos) << secret;
}

TEST_F(BackEndTest, TablesLoadAndSaveInWhateverOrderTheRepliesCome) {
    start();
    auto& info = *hub.BackEndGameInfo;
    Coins old("Old"), fresh("Fresh"), unread("Unread");
    info.GetMyData(fresh, hear("fresh"));
    info.GetMyData(old, hear("old"));
    info.UpdateData(unread);
    // `answer` takes the latest matching call, so the row reaches `old`, which was asked for
    // second. The empty reply then goes to `fresh`, which is inserted because it has no row yet.
    service->answer("rows/own", R"({"rows":[{"inDate":{"S":"7"},"gold":{"N":"0.1"}}]})");
    service->answer("rows/own", R"({"rows":[]})");
    EXPECT_EQ(old.gold, 0.1);
    EXPECT_EQ(heard.back(), "old");
    ASSERT_EQ(service->count("rows/insert"), 1) << "a table that was not read is not written";

    fresh.gold = 3;
    info.UpdateData(fresh, R"({"gold":3})");  // while its row is on its way
    EXPECT_EQ(service->count("rows/update"), 0);
    // Row id 8 arrives with this reply. The update made in the meantime was held back, as it had
    // no row to name, and goes out now.
    service->answer("rows/insert", "{}", "8");
    ASSERT_EQ(service->count("rows/update"), 1);
    EXPECT_EQ(service->open.back().arguments["row"], "8");
    EXPECT_EQ(service->open.back().arguments["columns"], R"({"gold":{"N":"3.0"}})");

    // The earlier sends are forgotten, so the single entry of 2 shows that both updates left in
    // one `send`.
    service->units.clear();
    hub.Together([&] {
        info.UpdateData(old, hear("saved"));
        info.UpdateData(fresh);
    });
    EXPECT_EQ(service->units, std::vector<size_t>{2});
    // A server error while saving passes without a notice, whereas a refused token raises one and
    // sets `TokenErr`. Both replies are errors and "saved" is still heard, so that callback tells
    // that the save is over, not that it succeeded.
    service->answer("rows/update", "ServerErrorException");
    EXPECT_TRUE(notices.empty());
    service->answer("rows/update", "BadUnauthorizedException");
    EXPECT_EQ(heard.back(), "saved");
    EXPECT_EQ(notices, Words{"notice_token_error_another_device_login|1"});
    EXPECT_TRUE(hub.TokenErr());
}

TEST_F(BackEndTest, ATableThatCannotBeReadEndsInANoticeAndIsNeverWritten) {
    start();
    Coins coins;
    hub.BackEndGameInfo->GetMyData(coins, hear("loaded"));
    // Each timeout but the last leads to another attempt, which the next round answers. The notice
    // may appear only after the third.
    for (int i = 0; i < 3; i++) {
        EXPECT_TRUE(notices.empty());
        service->answer("rows/own", "Timeout");
    }
    EXPECT_EQ(notices, Words{"서버와 연결 할 수 없습니다.|2"});
    // Writing a table that could not be read would replace the player's stored values with
    // defaults, so nothing may be sent.
    hub.BackEndGameInfo->InsertData(coins);
    EXPECT_EQ(service->count("rows/insert"), 0);
    EXPECT_TRUE(heard.size() == 1) << "only the start was heard of";
}

TEST_F(BackEndTest, AReplyToADestroyedCallerIsDropped) {
    start();
    auto coins = std::make_unique<Coins>();
    hub.BackEndGameInfo->GetMyData(*coins, hear("loaded"));
    hub.BackEndAuth->BackendTokenLogin(hear("in"), hear("out"));
    heard.clear();
    // Both the table and the receiver are gone before the replies come. `finish` completes the
    // destruction of the node, so the answers meet callers that no longer exist.
    coins.reset();
    screen.node().destroy();
    Frame::finish();
    service->answer("rows/own", R"({"rows":[]})");
    service->answer("login/token");
    EXPECT_TRUE(heard.empty());
}

TEST_F(BackEndTest, WhatAGuestSavedIsThereAfterARestart) {
    // The process id in the name keeps test runs at the same time out of each other's files.
    const auto folder = std::filesystem::temp_directory_path() / ("online-test-" + std::to_string(getpid()));
    std::filesystem::create_directories(folder);
    Coins coins;
    // The road of the title: version, stored token, otherwise a guest; then the account, then the tables.
    auto load = [&] { hub.BackEndGameInfo->GetMyData(coins, hear("loaded")); };
    auto enter = [&] { hub.BackEndUserInfo->GetMyUserInfo({&screen, load}); };
    auto guest = [&] {
        heard.push_back("guest");
        hub.BackEndAuth->GuestLogin({&screen, enter});
    };
    hub.BackEndInit->OnVersionCheck.add(&screen, [&](bool, auto&) {
        hub.BackEndAuth->BackendTokenLogin({&screen, enter}, {&screen, guest});
    });
    auto play = [&] {
        // Each call of `play` connects a new service to the same folder, which amounts to a
        // restart; the clock is fixed so that time plays no part.
        hub.Connect(std::make_unique<service::LocalService>(
                        service::LocalSettings::inFolder(folder, [] { return 1'800'000'000; })),
                    hub.surroundings());
        hub.BackEndInit->BackendServerInitialize({}, hear("not ready"));
        // Each step of the road begins in the callback of the one before it, so one frame is not
        // enough to get through to the tables.
        for (int i = 0; i < 10; i++) {
            Frame::callFrameHooks();
            Frame::finish();
        }
    };
    play();
    EXPECT_EQ(heard, (Words{"guest", "loaded"}));
    coins.gold = 0.1;
    hub.BackEndGameInfo->UpdateData(coins);
    // The save must be finished before the next `play` replaces the service.
    EXPECT_TRUE(hub.AwaitReplies(1));

    heard.clear();
    // Cleared in memory, so that the 0.1 expected below can only come from the stored file.
    coins.gold = 0;
    play();
    // No "guest" this time: the token stored by the first run was accepted.
    EXPECT_EQ(heard, Words{"loaded"});
    EXPECT_EQ(coins.gold, 0.1);

    heard.clear();
    // Question marks in place of the stored data make the file unreadable. The start must then
    // fail with a notice that the damaged file was set aside, and must not go on as a new guest.
    writeFile(folder / "service.db", std::string(5000, '?'));
    play();
    EXPECT_EQ(heard, Words{"not ready"});
    EXPECT_EQ(notices, Words{"서버와 연결 할 수 없습니다.\n손상된 저장 파일을 따로 보관했습니다.|2"});
    std::filesystem::remove_all(folder);
}
