/*
 * Checks the ranking boards, the raid's weekly change and the winner's letter with two accounts
 * that share one service. The fixture plays as Ann, forgets the guest and goes on as Bob, so Bob
 * is signed in when a test begins. Scores are set in the local save and reach the boards through a
 * restart.
 */
#include "backend/back_end_ranking.h"
#include "growth/ui_character_spine_control.h"
#include "online/mailbox/post_manager.h"
#include "online/ranking/ranking_board.h"
#include "online_game.h"

struct Rivals : OnlineGame {
    /// Ann, of the dark camp, has come further; Bob plays now.
    Rivals() {
        become("Ann", 40, 900);
        saved().m_UserCharacterData.ChangeCampType(ECAMP_TYPE::CT_DARK);
        saved().m_UserInfoData.level = 3;
        restart();
        // With the guest forgotten, the next launch signs in as a new account, so Bob gets a row
        // of his own beside Ann's.
        hub().service().forgetGuest();
        restart();
        become("Bob", 7, 0);
        restart();
    }
    void become(const char* name, int stage, float raidScore) {
        hub().UpdateNickName(name, {});
        // Stage and raid score change only in memory here; a restart() has to follow to save them.
        saved().m_UserMapData.maxStage = stage;
        saved().m_UserRankData.bossRaidDamaged = raidScore;
    }
};

TEST_F(Rivals, TheBoardShowsEachInHerOwnCampAndThePlayersPlace) {
    open("UIRankingPopup");
    // A row reads place, level, name and stage: Ann is first at level 3 with stage 40, Bob second
    // at level 1 with stage 7.
    EXPECT_EQ(shown("UIRankingPopup", "RankingBoard"), (Names{"1", "3", "Ann", "40", "2", "1", "Bob", "7"}));
    EXPECT_EQ(shown("UIRankingPopup", "MyRankingBoard"), (Names{"2", "1", "Bob", "7"}));
    EXPECT_EQ(shown("MainUIManager", "UIRank"), (Names{"2", "-"}));
    std::vector<ECAMP_TYPE> camps;
    for (auto* figure : findControl("UIRankingPopup", "CharacterPanel")->all<UICharacterSpineControl>())
        if (figure->node().isVisible())
            camps.push_back(dynamic_cast<const PlayerData&>(*figure->character()).camp_type);
    EXPECT_EQ(camps, (std::vector{ECAMP_TYPE::CT_LIGHT, ECAMP_TYPE::CT_DARK}));
    EXPECT_TRUE(pressControl("UIRankingPopup", "RefrashButton"));
}

TEST_F(Rivals, TheRaidsBoardDropsOldRepliesAndItsWinnerGetsALetter) {
    open("UIBossRaidPopup");
    findControl("UIBossRaidPopup", "WeeklyPanel")->show();
    auto& board = *findControl("UIBossRaidPopup", "Board")->get<RankingBoard>();
    // Six frames are played before the board is read, so that a pending reply has time to arrive.
    auto words = [this] { return frames(6), shown("UIBossRaidPopup", "Board"); };
    board.load("bossRaid");
    EXPECT_EQ(words(), (Names{"1", "3", "Ann", "900"}));
    board.load("bossRaid");
    // The second load is still unanswered when the notice goes up; its reply must not replace the
    // notice.
    board.showNotice("closed");
    EXPECT_EQ(words(), Names{"closed"});

    // With 1000 against Ann's 900, Bob leads when the period ends.
    become("Bob", 7, 1000);
    restart();
    act("end-period", {{"title", "bossRaid"}});
    restart();
    EXPECT_EQ(saved().m_UserRankData.bossRaidDamaged, 0);
    // Taken as a copy, so the letter stays valid here whatever receiving it does to the list.
    const PostData prize = game().PostManager()->posts().back();
    EXPECT_EQ(prize.post_id, 20000);
    game().PostManager()->ReceivePostItem(prize);
    frames(3);
    EXPECT_EQ(owned(EGOODS_TYPE::GT_COIN_DEMONSOLIDER), 500);
}

TEST_F(BattleScreen, WithoutAServiceTheRankingAndTheMailboxSaySo) {
    for (const char* popup : {"UIRankingPopup", "UIPostPopup"}) goTo(popup);
    EXPECT_EQ(OnlineGame::shown("UIRankingPopup", "RankingBoard"), Names{"The ranking is not available."});
    EXPECT_FALSE(pressControl("UIRankingPopup", "RefrashButton"));
    EXPECT_EQ(OnlineGame::shown("UIPostPopup", "CenterPanel"), Names{"The mail is not available."});
}

TEST_F(Rivals, ALowerScoreCountsInANewWeekWithoutARestart) {
    become("Bob", 7, 1000);
    restart();
    hub().BackEndRank->GetRankTableList();
    frames(2);
    EXPECT_EQ(saved().m_UserRankData.bossRaidDamaged, 1000);
    // Eight days always reach into another week, whatever today's weekday is. The time is worked
    // out once, when the lambda is made, so the clock then stands still.
    wallClock = [later = wallClock() + 8 * 86400] { return later; };
    hub().BackEndRank->GetRankTableList();
    frames(2);
    EXPECT_EQ(saved().m_UserRankData.bossRaidDamaged, 0);
}
