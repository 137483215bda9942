/*
 * Moves a fake wall clock and checks the pay for time away: gold for one kill every five seconds,
 * shown in a popup and paid when that closes. comeBackAfter() records the leaving time, advances
 * the clock and sets up the reward, and the result is compared with goldOf(). The saved
 * lastEndTimeStamp links the steps, since it must not move on until the waiting reward is settled.
 */
#include "core/utils.h"
#include "data/data_manager.h"
#include "items/item_manager.h"
#include "items/ui_offline_rewards_popup.h"
#include "save/user_manager.h"
#include "ui/battle_screen.h"

struct OfflineRewardTest : BattleScreen {
    int64_t now = 1'800'000'000;
    UserManager& saved = *game().UserManager();
    UIOfflineRewardsPopup& popup = *panel.m_UIOfflineRewardsPopup;

    OfflineRewardTest() {
        wallClock = [this] { return now; };
        saved.m_bIsLoadBackEndData = true;  // so that it is saved
        saved.m_UserGoodsData.Gold = 0;
    }
    void comeBackAfter(int64_t seconds) {
        saved.m_UserInfoData.lastEndTimeStamp = now;
        now += seconds;
        game().ItemManager()->SetupOfflineReward();
    }
    double goldOf(int kills) {
        // Pay follows the highest stage reached, not the stage being played.
        return game().DataManager()->calcData.GetStagePerMonsterGold(saved.m_UserMapData.maxStage) * kills;
    }
};

TEST_F(OfflineRewardTest, CountsAKillEveryFiveSecondsForThreeHours) {
    struct Case {
        int64_t away;
        int kills;
        const char* time;
    };
    // Below 180 seconds nothing is offered; 180 / 5 gives 36 kills. Four hours would be 2880 kills
    // but are cut to 10800 / 5 = 2160, while the text still shows the full time, with days in
    // front from 26 hours on.
    for (Case c : {Case{-50, 0, ""}, Case{179, 0, ""}, Case{180, 36, "00:03:00"}, Case{4 * 3600, 2160, "04:00:00"},
                   Case{26 * 3600, 2160, "01:02:00:00"}}) {
        saved.m_UserGoodsData.Gold = 0;
        comeBackAfter(c.away);
        ASSERT_EQ(popup.isOpen(), c.kills > 0) << c.away;
        if (c.kills) {
            EXPECT_EQ(words(popup, "InnerPanel/Content/TimePanel/Text"), c.time);
        }
        // Called even when the popup never opened, and then it must pay nothing.
        popup.ClosePopup();
        EXPECT_EQ(double(saved.m_UserGoodsData.Gold), goldOf(c.kills)) << c.away;
    }
}

TEST_F(OfflineRewardTest, IsPaidOnceHoweverItCloses) {
    const std::function<void()> ways[] = {
        [&] { button(popup, "InnerPanel/Content/ConfirmeButton").press(); },
        [&] { button(popup, "TouchPanel").press(); },
        [&] { pressBack(); },
        [&] { stack.CloseAllPopup(); },
        [&] { saved.SaveAllData(); },  // paused or left with the reward on show
    };
    for (auto& close : ways) {
        saved.m_UserGoodsData.Gold = 0;
        comeBackAfter(600);
        ASSERT_TRUE(popup.isOpen());
        close();
        EXPECT_FALSE(popup.isOpen());
        // Closing once more must not pay again: 600 / 5 = 120 kills in total.
        popup.ClosePopup();
        EXPECT_EQ(double(saved.m_UserGoodsData.Gold), goldOf(120));
        // Whatever happens now, this time is settled.
        EXPECT_EQ(saved.m_UserInfoData.lastEndTimeStamp, now);
        game().ItemManager()->SetupOfflineReward();
        EXPECT_FALSE(popup.isOpen());
    }
}

TEST_F(OfflineRewardTest, EverySendUpdatesTheOfflineTimeStamp) {
    comeBackAfter(600);
    saved.OnBeforeSend();
    EXPECT_EQ(saved.m_UserInfoData.lastEndTimeStamp, now - 600) << "a crash now must not cost the waiting reward";
    popup.ClosePopup();
    now += 7200;
    saved.OnBeforeSend();
    EXPECT_EQ(saved.m_UserInfoData.lastEndTimeStamp, now);
}
