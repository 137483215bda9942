/*
 * Checks the occupation map from two sides: through its popup, where a site is picked and fought
 * for, and through OccupationManager, where AddRewardStage marks a site as held and pays its first
 * reward. Controls on the map are named by number, such as 730000 for the first site and 720000
 * for a town. The balances and table rows are references into the running game, so payments show
 * at once and edited rows take effect on the next press.
 */
#include "battle/hud/boss/foe_panel.h"
#include "ui/feature_calls.h"
#include "ui/widgets/pan_zoom.h"
#include "world/occupation/ui_occupation_card.h"
#include "world/realm.h"

struct Occupation : Realm {
    // The tests count on the order of the rows: the first four sites together make up the home
    // town.
    const std::vector<OccupationStageMapData>& sites = tables.serializableOccupationStageMapData.datas;

    /// From the map into the fight for the first site, and back.
    void fight(bool win) {
        goTo("town");
        map.ShowPopup();
        ASSERT_TRUE(press("730000") && press("BattleButton"));
        // Waiting for the game type alone is not enough, since strikeDown needs a living target.
        ASSERT_TRUE(until([&] { return game().m_GameType == EGAME_TYPE::GT_INGAME_OCCUPIED && hero.hasLiveTarget(); }));
        EXPECT_FALSE(map.isOpen());
        win ? strikeDown(monster()) : BattleExits::get().leaveFight();
        // The switch back must be over as well, so that the next fight can start from the town.
        ASSERT_TRUE(until([&] { return map.isOpen() && !battle.isSwitching(); }));
        EXPECT_EQ(game().m_GameType, EGAME_TYPE::GT_TOWN);
    }
};

TEST_F(Occupation, OnlyAWonLiberationHoldsTheSiteAndBothLeadBackToTheMap) {
    fight(false);
    EXPECT_EQ(occupation.GetTotalOccupiedStageCount(), 0);
    fight(true);
    EXPECT_TRUE(control("730000/Face/Freed").isVisible());
    EXPECT_EQ(food, sites[0].first_reward_item_amount);
    press("730000");
    EXPECT_FALSE(control("BattleButton").isVisible());
}

TEST_F(Occupation, ALostLiberationNamesTheGarrisonsStageAndNotTheRoads) {
    map.ShowPopup();
    ASSERT_TRUE(press("730000") && press("BattleButton"));
    // The title is looked up before the fight ends; the wait is for it to become visible. Nobody
    // strikes or leaves here, so the fight runs until it is lost.
    const engine::Node& title = *findControl("UIBossResultPopup", "FailedPanel/Title/Text");
    ASSERT_TRUE(until([&] { return title.isVisible(); }));
    EXPECT_EQ(title.get<engine::Text>()->text(), "STAGE " + std::to_string(sites[0].target_boss_stage_level));
}

TEST_F(Occupation, ASitePaysOnceAndTheLastOneLiberatesItsTown) {
    for (int site : {0, 1, 1, 2}) occupation.AddRewardStage(&sites[size_t(site)]);
    // Site 1 is added twice and counted once. Site 0 is left out of the sum because its first
    // reward is food, not coins.
    EXPECT_EQ(coins, sites[1].first_reward_item_amount + sites[2].first_reward_item_amount);
    EXPECT_FALSE(occupation.isLiberated(home));
    occupation.AddRewardStage(&sites[3]);
    EXPECT_TRUE(occupation.isLiberated(home));
    EXPECT_EQ(occupation.GetCurrentOccupationMapRewardLevelPerData()->target_level, 1);
    for (size_t site = 4; site < 10; site++) occupation.AddRewardStage(&sites[site]);
    EXPECT_EQ(occupation.GetCurrentOccupationMapRewardLevelPerData()->target_level, 2);
}

TEST_F(Occupation, TheGarrisonsStatListFollowsItsKind) {
    using enum eStageMonsterType;
    // The manager hands out its row as const, but the test changes the kind in place to compare
    // three kinds on one site. Each press on the site fills the list again.
    auto& garrison = const_cast<MonsterData&>(*garrisonOf(sites[0]).monster);
    map.ShowPopup();
    for (auto [type, rows] : {std::pair{SMT_NORMAL_BOSS, 12}, {SMT_NORMAL, 6}, {SMT_BODYGUARD, 0}}) {
        garrison.stage_monster_type = type;
        press("730000");
        EXPECT_EQ(std::ranges::count_if(control("StatusInfo").children(), &engine::Node::isShown), rows);
    }
}

TEST_F(Occupation, ASiteWithoutABossCannotBeFoughtFor) {
    tables.serializableOccupationStageMapData.datas[0].target_boss_stage_level = 0;
    map.ShowPopup();
    press("730000");
    EXPECT_FALSE(press("BattleButton"));
    EXPECT_TRUE(map.isOpen());
}

TEST_F(Occupation, MidnightPaysOnceAndFoodEndsNoHigherThanTheLimit) {
    occupation.AddRewardStage(&sites[0]);  // which opens the map
    int payments = 0;
    double gold = 0;
    occupation.OnReceivedReward.add(&map, [&] { payments++; });
    saved.m_UserGoodsData.OnChangedGoods.add(&map, [&](EGOODS_TYPE goods) {
        // Gold is noted at each change of food. The check in the loop therefore needs the gold to
        // arrive after the last change of food.
        if (goods == EGOODS_TYPE::GT_CARAVAN_FOOD) gold = saved.m_UserGoodsData.Gold;
    });
    const double limit = occupation.GetCurrentOccupationMapRewardLevelPerData()->caravan_food_safe_limit;
    // Food below the limit grows by the reward, 1 below stops at the limit, and 20 above is cut
    // down to it.
    const std::pair<double, double> cases[] = {
        {50, 50 + sites[0].continue_reward_caravan_food}, {limit - 1, limit}, {limit + 20, limit}};
    for (auto [before, after] : cases) {
        food = before;
        payments = 0;
        // Three days go by in one jump, yet a single payment is expected.
        now += 3 * 86400;
        run(2.1f);
        EXPECT_EQ(payments, 1);
        EXPECT_EQ(food, after);
        EXPECT_GE(saved.m_UserGoodsData.Gold - gold, sites[0].continue_reward_gold);
    }
    EXPECT_TRUE(control("OccupationContinueRewardPanel").isVisible());

    map.ClosePopup();
    passMidnight();
    run(0.1f);
    map.ShowPopup();
    EXPECT_FALSE(control("OccupationContinueRewardPanel").isVisible()) << "the map was closed at midnight";
}

TEST_F(Occupation, OnlyTheFirstOpeningCentresTheCaravansTownAndEachResetsTheZoom) {
    auto& view = *control("MapScrollView").get<PanZoom>();
    auto distance = [&](const char* town) {
        return (control(town).screenRect().center() - view.node().screenRect().center()).length();
    };
    map.ShowPopup();
    EXPECT_LT(distance("720000"), 1);
    view.onWheel(100);
    EXPECT_EQ(view.zoom(), 2.5f);
    map.FocusOneItem(control("720010"));
    map.ClosePopup();
    map.ShowPopup();
    EXPECT_EQ(view.zoom(), 1);
    // The second opening keeps the place chosen by FocusOneItem instead of returning to the
    // caravan's town.
    EXPECT_LT(distance("720010"), 1);
}
