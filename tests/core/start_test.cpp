/*
 * Plays the start of the game as a player would meet it: title and login, damaged files, a lost
 * network, long idleness and the back key. Buttons and fields are reached by their path in the
 * title, and the outcome is read from the notices and counters of the fake popups. Since end()
 * takes down the objects but not the save folder, a test can start the game again and find its
 * former account.
 */
#include "backend/back_end_manager.h"
#include "core/input_manager.h"
#include "core/language_manager.h"
#include "core/title/title_login_panel.h"
#include "data/data_manager.h"
#include "engine/draw/screen.h"
#include "engine/input/input.h"
#include "running_game.h"
#include "service/local_service.h"

using namespace engine;

namespace {

const std::string login = "Content/TitleLoginPanel/Content/";

struct StartTest : RunningGame {
    void toTitle() {
        start();
        scenes().load("TitleScene", Scenes::Mode::Single);
        run(3.5f);
    }
    bool asksWho() { return scenes().find("Main Canvas/UITitlePopup/" + login + "SelectLoginPanel"); }
    void fillIn(const std::string& address, const std::string& password, const std::string& button) {
        // The e-mail button opens the panel with the two fields, so it comes first. The frames at
        // the end leave time for the answer.
        title<Button>(login + "SelectLoginPanel/LoginList/EmailButton").press();
        title<InputField>(login + "CustomLoginPanel/InnerPanel/InputField/InputField_Id").setText(address);
        title<InputField>(login + "CustomLoginPanel/InnerPanel/InputField/InputField_Password").setText(password);
        title<Button>(login + "CustomLoginPanel/InnerPanel/Buttons/" + button).press();
        run(0.2f);
    }
};

TEST_F(StartTest, AGuestIsKnownTheNextTimeAndTheSwitchLeavesOnlyTheNewScene) {
    toTitle();
    ASSERT_TRUE(asksWho());
    title<Button>(login + "SelectLoginPanel/LoginList/GuestButton").press();
    notices.back().ok.action();
    run(1.5f);
    EXPECT_FALSE(asksWho());
    end();

    toTitle();
    EXPECT_FALSE(asksWho());
    run(2);
    title<Button>("TouchPanel").press();
    run(0.7f);
    const Node* fade = scenes().find("Loading Canvas/UILoadingPopup/FadeInOutPanel");
    ASSERT_TRUE(fade);
    EXPECT_GE(fade->screenRect().w, screen().picture().w - 1) << "the black covers the screen";
    run(5);
    for (auto left : {"TitleScene", "LoadingScene_DW"}) EXPECT_FALSE(scenes().isLoaded(left)) << left;
    EXPECT_EQ(scenes().activeName(), "OpeningScene");
}

TEST_F(StartTest, LoginErrorsAreShown) {
    toTitle();
    struct Try {
        const char *address, *password, *button;
        std::string notice;
    };
    // Each try trips a different check: an address without an @, seven characters where sign-up
    // accepts eight, and a login to an account that does not exist, which does not complain of the
    // length.
    const Try tries[] = {
        {"no address", "long enough", "LoginButton", notificationOf("notice_not_correct_email")},
        {"a@b.c", "1234567", "SignUpButton", "비밀번호가 8자리 이하입니다."},
        {"a@b.c", "?", "LoginButton", "아이디 또는 비밀번호를 확인해주세요."},
    };
    for (const Try& t : tries) {
        fillIn(t.address, t.password, t.button);
        ASSERT_FALSE(notices.empty()) << t.notice;
        EXPECT_EQ(notices.back().text, t.notice);
        // Back to the choice of logins, where the next fillIn() starts.
        title<Button>(login + "PrevButton").press();
    }
    EXPECT_EQ(title<InputField>(login + "CustomLoginPanel/InnerPanel/InputField/InputField_Id").text(), "");

    fillIn("a@b.c", "12345678", "SignUpButton");
    EXPECT_FALSE(asksWho());
    end();
    // The account stays with the service while the device no longer knows it, so the login is
    // asked for again and the address is taken.
    std::filesystem::remove(folder + "/device.json");  // another device
    toTitle();
    fillIn("a@b.c", "12345678", "SignUpButton");
    EXPECT_EQ(notices.back().text, "아이디가 이미 존재합니다.");
}

TEST_F(StartTest, ADamagedServiceFileEndsInANoticeThatQuits) {
    // Has to lie there before the start, which then opens it instead of making a new database.
    ASSERT_TRUE(writeFile(folder + "/service.db", std::string(8192, '?')));
    toTitle();
    ASSERT_FALSE(notices.empty());
    EXPECT_TRUE(notices.back().text.starts_with("서버와 연결 할 수 없습니다."));
    notices.back().ok.action();
    EXPECT_TRUE(game().IsQuitting());
}

TEST_F(StartTest, EmailAddressesAreValidated) {
    for (const char* good : {"a@b.c", "someone@example.com", "a@b.c.d"})
        EXPECT_TRUE(TitleLoginPanel::CheckCorrectEmailID(good)) << good;
    // There must be text before the @ and on both sides of the dot after it; a dot before the @ is
    // refused.
    for (const char* bad : {"", "a@b", "@b.c", "a@.c", "a@b.", "first.last@b.c", "a.b"})
        EXPECT_FALSE(TitleLoginPanel::CheckCorrectEmailID(bad)) << bad;
}

TEST_F(StartTest, ATableThatCannotBeReadEndsInANoticeToo) {
    start(eUserDataType::eLocalData);
    // The reader is exchanged before the title scene loads the tables, and its text breaks off
    // like a half-written file.
    game().DataManager()->openTable = [](const std::string&) { return "{ half a fi"; };
    scenes().load("TitleScene", Scenes::Mode::Single);
    run(6);
    ASSERT_EQ(notices.size(), 1u);
    notices.back().ok.action();
    EXPECT_TRUE(game().IsQuitting());
}

// --- the root object ---

struct Unsteady final : service::Client {
    // Static because Connect() takes the client over, and the test must still be able to change
    // it.
    static inline bool reachable = true;
    void initialize(service::OnReply) override {}
    bool isInitialized() const override { return false; }
    void send(std::vector<service::Call>) override {}
    void poll() override {}
    bool isWaiting() const override { return false; }
    bool isReachable() const override { return reachable; }
    void forgetGuest() override {}
};

TEST_F(StartTest, TimeStandsStillUntilTheNetworkIsBack) {
    start();
    game().BackEndManager()->Connect(std::make_unique<Unsteady>(), game().BackEndManager()->surroundings());
    Unsteady::reachable = false;
    run(0.1f);
    ASSERT_EQ(notices.size(), 1u);
    EXPECT_EQ(frameTime().scale, 0);
    notices.back().ok.action();
    EXPECT_EQ(frameTime().scale, 0) << "still offline";

    // Another message took its place and was closed: the notice comes back, and time does not stand still for ever.
    popups().closeNotice();
    // closeNotice() ran the notice's own closed handler, which shows it again while the network is
    // away.
    ASSERT_EQ(notices.size(), 2u);
    Unsteady::reachable = true;
    run(0.1f);
    EXPECT_EQ(frameTime().scale, 0) << "waits for the player";
    notices.back().ok.action();
    EXPECT_EQ(frameTime().scale, 1);
}

TEST_F(StartTest, FiveMinutesWithoutATouchLockTheScreenOnce) {
    start();
    auto idle = [](int seconds) {
        while (seconds--) playFrame(1);
    };
    idle(299);
    // Each idle second is one frame. The touch starts the count anew: 298 seconds after the
    // release stay short of 300, though about 600 have passed in all.
    input().press(0, {10, 10});
    idle(1);
    input().release(0, {10, 10});
    idle(298);
    EXPECT_EQ(fakePopups->locked, 0);
    // 998 seconds without a touch are more than three times the limit, yet the lock comes once.
    idle(700);
    EXPECT_EQ(fakePopups->locked, 1);
}

TEST_F(StartTest, TheBackKeyClosesOrAsks) {
    start();
    fakePopups->anyOpen = true;
    auto goBack = [&] { input().back(), run(0.01f); };
    goBack();
    fakePopups->anyOpen = false;
    goBack();
    game().m_GameType = EGAME_TYPE::GT_INGAME_DUNGEON;
    goBack();
    game().m_GameType = EGAME_TYPE::GT_INGAME;
    InputManager::Instance()->m_bTouchLock.hold(&game(), true);
    goBack();
    // The last two presses add to neither count: one came in a dungeon, the other while touches
    // were locked.
    EXPECT_EQ(fakePopups->closed, 1);
    EXPECT_EQ(fakePopups->askedToQuit, 1);
}

}  // namespace
