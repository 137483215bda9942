/*
 * Drives the battle screen's stage list, world map, result card and boss button, then checks what
 * they show against the saved progress. Most tests write a position into the save first, trigger
 * the change through a button or a manager call, and let game time pass with run, because popups
 * and enemies come and go over time. The helpers read the widgets afresh at each call, so an
 * expectation sees the state of that moment.
 */
#include "battle/in_game_manager.h"
#include "battle/stage_map/u_world_stage_popup.h"
#include "battle/stage_map/ui_game_map_popup.h"
#include "battle/stage_map/ui_stage_clear_result_card.h"
#include "battle/units/enemy_manager.h"
#include "core/texts.h"
#include "engine/widgets/slider.h"
#include "save/user_manager.h"
#include "ui/battle_screen.h"
#include "ui/navigation.h"
#include "ui/shared/ui_notice_popup.h"

using namespace engine;

namespace {
struct WorldTest : BattleScreen {
    UserMapData& map = game().UserManager()->m_UserMapData;
    InGameManager& battle = *game().InGameManager();
    UWorldStagePopup& stages = *panel.m_UWorldStagePopup;
    UIGameMapPopup& world = *panel.m_UIGameMapPopup;
    UIStageClearResultCard& card = *scenes().all<UIStageClearResultCard>().front();

    // Writes the save only and refreshes no widget, so it has to come before the popup is opened
    // or the move is started.
    void stand(int stage, int furthest) {
        map.stage = stage;
        map.maxStage = furthest;
    }
    Node& hud(const std::string& path) {
        return *scenes().find("Main Canvas/MainUIManager/MainUI/RightBottomUI/Menus/" + path);
    }
    int stageShown() {
        const std::string title =
            words(stages, "Content/CenterPanel/InformationPanel/StagePanel/TopPanel/StageTitleText");
        // The number is whatever follows the last space: a title ending in " 215" gives 215, as
        // stoi skips the leading space. A title without a space would throw.
        return std::stoi(title.substr(title.rfind(' ')));
    }
    std::string cardSays() { return card.node().find("Contents")->isShown() ? words(card, "Contents/NoticeText") : ""; }
    /// Seconds until the map has closed by itself.
    float untilMapCloses() {
        // The 60 second limit keeps a map that never closes from hanging the test; the callers'
        // upper bounds then fail. A map already closed gives 0.
        float passed = 0;
        for (; world.isOpen() && passed < 60; passed += 0.1f) run(0.1f);
        return passed;
    }
};
}  // namespace

TEST_F(WorldTest, TheStageListShowsOneWorldAtATime) {
    stand(215, 230);
    stages.ShowPopup();
    EXPECT_EQ(stageShown(), 215);
    // Stages 200 and 201 lie on either side of a world border: going left lands on the last stage
    // of the world before, going right on the first of the next.
    button(stages, "Content/TopPanel/World/LeftButton").press();
    EXPECT_EQ(stageShown(), 200);
    button(stages, "Content/TopPanel/World/RightButton").press();
    EXPECT_EQ(stageShown(), 201);
    button(stages, "Content/TopPanel/World/RightButton").press();  // nobody has been there
    EXPECT_EQ(stageShown(), 201);
    Slider& slider =
        *stages.node().find("Content/CenterPanel/InformationPanel/StagePanel/GaugePanel/Slider")->get<Slider>();
    // 300 is past the furthest stage, so the selection has to end at 230.
    slider.set(300);
    EXPECT_EQ(stageShown(), 230);
}

TEST_F(WorldTest, FirstRewardsAreTakenOneAfterTheOther) {
    stand(5, 9);
    map.receiveFirstRewardStage = 5;
    const double before = game().UserManager()->m_UserGoodsData.Ruby;
    stages.ShowPopup();
    // Two clicks with no time between them: together they may add 10 rubies and move the marker by
    // one stage, from 5 to 6.
    stages.OnClickFirstReward();
    stages.OnClickFirstReward();
    EXPECT_EQ(game().UserManager()->m_UserGoodsData.Ruby, before + 10);
    EXPECT_EQ(map.receiveFirstRewardStage, 6);
}

TEST_F(WorldTest, TheHeroFightsOnTheSelectedStage) {
    stand(12, 12);
    // Kills and automatic challenge start out set, so that their reset by the move can be seen.
    map.stagePrograss = 4;
    battle.SetActiveAutoBossChallange(true, true);
    stages.ShowPopup();
    stages.node().first<Slider>()->set(3);
    stages.OnClickHuntButton();
    // Hunting only asks; the stage changes after the notice is confirmed.
    EXPECT_EQ(map.stage, 12);
    panel.m_UINoticePopup->OnClickConfirmButton(0);
    run(1.5f);
    EXPECT_FALSE(stages.isOpen());
    EXPECT_EQ(map.stage, 3);
    EXPECT_EQ(map.maxStage, 12);
    EXPECT_EQ(map.stagePrograss, 0);
    EXPECT_FALSE(battle.IsOnAutoBossChallange());
    EXPECT_EQ(cardSays(), ownText("현재 스테이지를 반복합니다."));
    EXPECT_FALSE(battle.EnemyManager->GetCurLiveEnemy()) << "it comes when the screen is clear";
    run(1);
    EXPECT_TRUE(battle.EnemyManager->GetCurLiveEnemy());
}

TEST_F(WorldTest, ANewChapterPlaysTheWalkOnTheMap) {
    for (int stage : {21, 91}) {
        stand(stage, stage);
        // Set anew in each round, since the walk clears it.
        map.bIsNewChapter = true;
        battle.SetActiveAutoBossChallange(true, false);
        battle.MoveInGame();
        run(1.2f);
        EXPECT_TRUE(world.isOpen());
        EXPECT_FALSE(battle.IsOnAutoBossChallange() || battle.EnemyManager->GetCurLiveEnemy()) << "the road waits";
        EXPECT_FALSE(world.node().find("ExitButton")->isShown());
        const float walked = untilMapCloses();
        EXPECT_GT(walked, 2) << stage;
        EXPECT_LT(walked, 10) << stage;
        EXPECT_EQ(cardSays(), ownText("새로운 대륙으로 이동하였습니다."));
        EXPECT_FALSE(map.bIsNewChapter);
        // The automatic challenge was only suspended during the walk and has to be back on
        // afterwards.
        EXPECT_TRUE(battle.IsOnAutoBossChallange() && battle.EnemyManager->GetCurLiveEnemy());
    }
}

TEST_F(WorldTest, ANewWorldPlaysTheTravelScreen) {
    stand(101, 101);
    map.bIsNewChapter = true;
    battle.MoveInGame();
    run(1.2f);
    EXPECT_EQ(open(), (Names{"UIGameMapPopup", "UIContentLoadingPopup"}));
    EXPECT_LT(untilMapCloses(), 20);
    EXPECT_EQ(open(), Names{});
}

TEST_F(WorldTest, TheBossWaitsAfterTenKills) {
    auto kills = [&] { return hud("UIStage/Stage/UIStatsInfo").find("ValueText")->get<Text>()->text(); };
    map.stagePrograss = 7;
    // Writing the kills into the save does not touch the text; this call brings it up to date.
    battle.OnChangedBossChallange();
    EXPECT_EQ(kills(), "7/10");
    hud("UIStageButton").get<Button>()->press();
    EXPECT_EQ(open(), Names{});
    battle.ForceCanBossChallange();
    EXPECT_EQ(kills(), "");
    EXPECT_TRUE(hud("UIStageButton").find("FireSpine")->isShown());
    // Even with the boss ready, the button must do nothing outside the fight.
    game().m_GameType = EGAME_TYPE::GT_TOWN;
    hud("UIStageButton").get<Button>()->press();
    EXPECT_EQ(open(), Names{});
    game().m_GameType = EGAME_TYPE::GT_INGAME;
    hud("UIStageButton").get<Button>()->press();
    EXPECT_EQ(open(), Names{"UIBossChallengePopup"});
}

TEST_F(WorldTest, TheResultBannerShowsTheLatestMessage) {
    card.ShowPopup_NewStage();
    run(2);
    card.ShowPopup_FailedChallenge();
    // Now 4.5 seconds after the first message and 2.5 after the second. One message is gone after
    // 3.5 seconds, so a timer left over from the first would already have hidden the card.
    run(2.5f);
    EXPECT_EQ(cardSays(), ownText("스테이지 클리어 실패로 반복전투를 진행합니다."));
    run(1);
    EXPECT_EQ(cardSays(), "");
}

TEST_F(WorldTest, TheStageBarOpensTheStagesAlsoDuringTheAutomaticChallenge) {
    battle.SetActiveAutoBossChallange(true, false);
    hud("UIStage").get<Button>()->press();
    EXPECT_EQ(open(), Names{"UWorldStagePopup"});
    battle.CheckAutoBossChallange();
    run(0.1f);
    EXPECT_EQ(open(), Names{}) << "the fight closes it before its warning";
}

TEST_F(WorldTest, AFightBegunInTownLeavesTheTown) {
    goTo("town");
    // Without this check the test could pass without ever having left the fight.
    ASSERT_EQ(game().m_GameType, EGAME_TYPE::GT_TOWN);
    battle.MoveInGameBossBattle({});
    EXPECT_TRUE(hud("UIStage").isVisible());
}
