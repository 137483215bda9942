// The operations that no screen asks for, against the real service.
#include "backend/back_end_game_infomation.h"
#include "backend/back_end_game_log.h"
#include "backend/back_end_game_user_country.h"
#include "backend/back_end_nick_name.h"
#include "backend/back_end_operation_management.h"
#include "backend/back_end_out.h"
#include "online_game.h"

TEST_F(OnlineGame, NoticesGameLogCountryAndSignOut) {
    for (const char* title : {"a", "b", "c"}) act("notice", {{"title", title}, {"text", "text"}});
    hub().BackEndOperationManagement->NoticeList(2, 1);
    // Twelve entries, 0 to 11, go in, and the row's first description is \"2\": the two oldest
    // have been dropped and ten remain.
    for (int i = 0; i < 12; i++) hub().BackEndGameLog->LogAdd(std::to_string(i));
    hub().BackEndGameLog->SendQuitLog();
    Names titles;
    for (auto& notice : hub().BackEndOperationManagement->notices) titles.push_back(notice.title);
    // The notices come newest first.
    EXPECT_EQ(titles, (Names{"c", "b", "a"}));
    service::Database file(folder + "/service.db");
    EXPECT_EQ(file.run("SELECT type, columns ->> 'LogDescription 0' FROM gameLog").at(0),
              (Names{"Vesperin_Quit_Log", "2"}));

    hub().UpdateRandomNickName({});
    hub().BackEndGameUserCountry->UpdateCountryCode();
    frames(2);
    EXPECT_NE(hub().BackEndNickName->m_Nickname, "");
    // Emptying the field while keeping its value shows that GetMyCountryCode() really fills it
    // again.
    const std::string country = std::exchange(hub().BackEndGameUserCountry->myCountryCode, "");
    hub().BackEndGameUserCountry->GetMyCountryCode();
    hub().BackEndOut->LogOut();
    bool isOut = false;
    // Only the second handler is given. It must run, since the token no longer signs in after
    // LogOut().
    hub().TokenLogin({}, {&hub(), [&] { isOut = true; }});
    frames(2);
    EXPECT_EQ(country.size(), 2u);
    EXPECT_EQ(hub().BackEndGameUserCountry->myCountryCode, country);
    EXPECT_TRUE(isOut);
}

TEST_F(OnlineGame, ReadingTheAccountsRowWithoutATableLeavesItAlone) {
    saved().m_UserInfoData.level = 7;
    restart();
    hub().BackEndGameInfo->GetMyData();
    hub().BackEndGameInfo->GetTableList();
    frames(3);
    // kill() saves nothing, so the 7 read after the launch must come from what restart() stored,
    // not from memory.
    kill();
    launch();
    EXPECT_EQ(saved().m_UserInfoData.level, 7);
}

TEST(Nickname, IsDigitsLatinAndHangul) {
    // An empty name passes, as do a single Hangul letter, a whole syllable, Latin letters and
    // digits; spaces, hyphens and kana don't.
    for (const char* name : {"", "ㄱ가a9"}) EXPECT_TRUE(BackEndNickName::CheckNickname(name)) << name;
    for (const char* name : {"a b", "a-b", "あ"}) EXPECT_FALSE(BackEndNickName::CheckNickname(name)) << name;
}
