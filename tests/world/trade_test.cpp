/*
 * Checks trade between towns, through the map's trade panel and directly through TradeManager, and
 * the paid pass under which the caravan trades by itself. A purchase touches three records: coins
 * in the save, stock kept by TradeManager and cargo kept by CaravanManager. The tests set prices
 * and price changes by hand, so the expected sums can be worked out exactly.
 */
#include "world/realm.h"

struct Trade : Realm {
    UserTradeData& markets = saved.m_UserTradeData;
    TradeItemData& good = tables.serializableTradeItemData.datas[0];

    void setChange(int town, float change) {
        auto& offers = markets.GetUserDetailTradeTownData(town)->OtherTownItemExchageList;
        // The change is a share of the price: 0.5 makes a good worth 1.5 times its price there.
        // The town must already have an entry for this good.
        offers.find(&UserDetailExchageBaseData::id, good.id)->price_exchange_amount = change;
    }
    void openMarket() {
        map.ShowTardePanel(nullptr);
        ASSERT_TRUE(press("TradeButton"));
    }
    // Presses the first entry, which the tests expect to be `good`.
    void select(const char* list) { control(list).children().front()->get<engine::Button>()->press(); }
    bool buyPass(int card) {
        goTo("UITradeManagePopup");
        return pressControl("UITradeManagePopup", "Pass" + std::to_string(card));
    }
};

TEST_F(Trade, APurchaseMovesCoinsStockAndCargoTogetherOrNothing) {
    good.price = 50;
    // Three pieces at 50 cost 150, one coin more than this. The refused purchase keeps the three
    // selected, so after the coin is added a single press buys them: 0 coins, 97 in stock, 3 in
    // the cargo.
    coins = 149;
    openMarket();
    select("ChapterItemList");
    for (const char* button : {"Minus", "Plus", "Plus", "Deal/PurchaseButton"}) press(button);
    EXPECT_FALSE(trade.PurchaseTradeItem(good, 3));
    EXPECT_EQ(std::tuple(double(coins), trade.stockOf(good), caravan.CurrentWeight()), std::tuple(149., 100, 0));
    coins = 150;
    press("Deal/PurchaseButton");
    EXPECT_EQ(std::tuple(double(coins), trade.stockOf(good), caravan.CheckCanSaleCount(good.id)),
              std::tuple(0., 97, 3));

    select("CaravanInvenntoryItemList");
    ASSERT_TRUE(press("SaleButton"));
    EXPECT_EQ(caravan.CheckCanSaleCount(good.id), 3) << "its home town does not buy it back";
    passMidnight();
    EXPECT_EQ(trade.stockOf(good), 100);
}

TEST_F(Trade, ThePriceOnATownsCardIsPaidThereAndBonusesScaleTheChange) {
    good.price = 100;
    tables.serializableTradeLevelPerData.datas[0].add_increase_exchange_amount = 0.15f;
    saved.m_UserCaravanData.cur_caravan_chapter_id = neighbour;
    // Goods from home are placed in the cargo at the neighbouring town, one piece for each of the
    // two sales below.
    caravan.PurchasedTradeItem(good, 2);
    openMarket();
    // The bonus enlarges the change in both directions: 100 * (1 + 0.2 * 1.15) is 123, and 100 *
    // (1 - 0.2 * 1.15) is 77.
    for (auto [change, price] : {std::pair{0.2f, 123}, {-0.2f, 77}}) {
        setChange(neighbour, change);
        coins = 0;
        select("CaravanInvenntoryItemList");
        EXPECT_EQ(control("Prices/Content").children().front()->find("Price")->get<engine::Text>()->text(),
                  std::to_string(price));
        press("SaleButton");
        EXPECT_EQ(coins, price);
    }
}

TEST_F(Trade, TradeEarnsExperienceOnlyInLiberatedTownsAndTheLevelUnlocksGoods) {
    good.price = 10;
    good.require_trade_level = 2;
    trade.AddTradeExp(50);
    coins = 1000;
    // Before the town is liberated a purchase costs experience: one piece takes 50 down to 30, and
    // two more use up the rest without going below 0.
    trade.PurchaseTradeItem(good, 1);
    EXPECT_EQ(markets.trade_exp, 30);
    trade.PurchaseTradeItem(good, 2);
    EXPECT_EQ(markets.trade_exp, 0);

    liberate(home);
    trade.PurchaseTradeItem(good, 1);
    EXPECT_EQ(markets.trade_exp, 10);
    openMarket();
    select("ChapterItemList");
    EXPECT_FALSE(control("Deal/PurchaseButton").isVisible());
    // Added to the 10 already earned, this is sure to reach the next level. The open panel must
    // show its button without being opened again.
    trade.AddTradeExp(trade.MaxExperience());
    EXPECT_EQ(markets.trade_level, 2);
    EXPECT_TRUE(control("Deal/PurchaseButton").isVisible());
}

TEST_F(Trade, ATownWithoutGoodsDoesNotEndTheReset) {
    // The neighbour is left with nothing to trade. The reset must pass over it and still fill
    // 720019, further along.
    for (auto& one : tables.serializableTradeItemData.datas)
        if (one.attached_chapter_target_id == neighbour) one.attached_chapter_target_id = home;
    trade.ResetTownTradeData();
    EXPECT_FALSE(markets.GetUserDetailTradeTownData(neighbour));
    EXPECT_FALSE(markets.GetUserDetailTradeTownData(720019)->OtherTownItemExchageList.empty());
}

TEST_F(Trade, ThePassBuysWhatTheCoinsPayForAndSellsWhereThePriceIsBest) {
    // The neighbour and 720002 share the best price, which makes the tie that is checked below.
    for (auto& market : markets.tradeTownList)
        if (market.id != home) setChange(market.id, market.id == neighbour || market.id == 720002 ? 0.5f : 0.1f);
    // Enough for three pieces with one coin left. Sold at 1.5 times the price they bring 4.5
    // prices, so a price of 100 turns 301 coins into 451.
    coins = 3 * good.price + 1;
    food = 5;
    auto& ruby = saved.m_UserGoodsData.Ruby;
    ruby = 200;
    ASSERT_TRUE(buyPass(0));
    buyPass(0);
    EXPECT_EQ(ruby, 100) << "one pass at a time";
    pass(3);
    EXPECT_EQ(caravan.CheckCanSaleCount(good.id), 3);
    EXPECT_EQ(caravan.CaravanMoveEndChapterID(), neighbour) << "the earlier town wins a tie";
    EXPECT_FLOAT_EQ(caravan.EstimatedTime(), caravan.MoveTimeDuration() / 2.2f);
    for (int i = 0; i < 100 && !caravan.TotalTradeCountAtTradeManage(); i++) pass(1);
    EXPECT_EQ(coins, 1 + 4.5 * good.price);
    EXPECT_EQ(food, 5);
    trade.SetPauseTradeManage(true);
    EXPECT_FALSE(caravan.AutoTradeMove());
    // The panel shows the gain, not the takings: three pieces at half a price each.
    EXPECT_EQ(control("ResultPanel").children()[2]->find("ValueText")->get<engine::Text>()->text(),
              std::to_string(good.price * 3 / 2));
}

TEST_F(Trade, PassTimeRunsDownOnlyWhileItRunsAndStopsAfterThreeHours) {
    constexpr float tenDays = 864000;
    ASSERT_TRUE(buyPass(2));
    // The running time stands two seconds short of three hours. Of the five seconds played, two
    // are taken from the pass and the remaining three are not, because it has stopped.
    markets.remainStopTradeManageTime = 10800 - 2;
    run(5);
    EXPECT_TRUE(markets.isStopTradeManage);
    EXPECT_FALSE(caravan.AutoTradeMove());
    EXPECT_EQ(markets.remainTradeManageTime, tenDays - 2);

    trade.SetPauseTradeManage(false);
    // Automatic travel is switched off by hand, so that only InGameSetup can have brought it back
    // from the saved pass.
    caravan.SetCantAutoMove();
    trade.InGameSetup();  // a restart
    EXPECT_TRUE(caravan.AutoTradeMove());

    markets.remainTradeManageTime = 1;
    run(1.1f);
    EXPECT_FALSE(markets.purchasedTradeManage);
    // The pass's speed bonus has to end together with the pass.
    EXPECT_EQ(game().NumericalControlManager()->m_IncreaseCaravanMoveSpeed.m_fPlusNumerical, 0);
}
