/*
 * Covers a Purchase, which asks a question and checks the price again on OK before it takes the
 * cost, grants the goods and calls done, and a timed reset, which runs during frames once the wall
 * clock passes its stamp.
 */
#include "items/purchase/purchase.h"

#include "battle/battle_field.h"
#include "items/item_manager.h"
#include "save/clock_resets.h"
#include "ui/navigation.h"

using enum EGOODS_TYPE;

TEST_F(BattleField, APurchaseIsTestedAgainAfterItsQuestionAndPaysAllOrNothing) {
    constexpr int ticket = 340013;
    const ItemDataBase& tickets = *game().ItemManager()->GetItemData(ticket);
    auto& ruby = saved.m_UserGoodsData.Ruby;
    const double before = Cost::owned(tickets);
    int done = 0;
    // The two ruby parts add up to 100, and the gold part must be paid together with them.
    const Purchase purchase{.cost = Cost::goods(GT_RUBY, 60) + Cost::goods(GT_GOLD, 5) + Cost::goods(GT_RUBY, 40),
                            .goods = {{&tickets, 2}},
                            .question = {"notice_purchase_item_01", {"Ruby", "100"}},
                            .done = [&] { done++; }};
    // With 99 rubies at OK nothing may change, not even the 5 gold that would have sufficed.
    for (double rubiesAtOk : {99, 100}) {
        ruby = 100;
        saved.m_UserGoodsData.Gold = 5;
        purchase.start();
        ruby = rubiesAtOk;
        ASSERT_TRUE(pressControl("UINoticePopup", "ConfirmButton"));
        const bool bought = rubiesAtOk == 100;
        EXPECT_EQ(done, bought);
        EXPECT_EQ(ruby, bought ? 0 : 99);
        EXPECT_EQ(saved.m_UserGoodsData.Gold, bought ? 0 : 5);
        EXPECT_EQ(Cost::owned(tickets), before + 2 * bought);
    }
    EXPECT_FALSE(Cost::item(-1, 1).pay()) << "an unknown item is not free";
    EXPECT_FALSE(Cost::goods(GT_RUBY, -1).pay());
}

TEST_F(BattleField, AResetRunsOnceHoweverManyDaysHavePassed) {
    int64_t now = wallClock(), stamp = now + 10;
    wallClock = [&] { return now; };
    int runs = 0;
    engine::Node& owner = battle.node().addChild("owner");
    // The stamp still lies 10 seconds ahead, so adding the reset does not run it.
    clockResets().add(&owner, {saved.m_UserTimeData, "stamp", stamp, [&] { runs++; }});
    EXPECT_EQ(runs, 0);
    now += 3 * 86400;
    run(3);
    EXPECT_EQ(runs, 1);
    // Three missed days cost one run, and the stamp jumps straight to the coming midnight.
    EXPECT_EQ(stamp, nextMidnight());
    owner.destroy();
    now += 3 * 86400;
    run(2);
    EXPECT_EQ(runs, 1) << "it ends with its owner";
    // The clock above refers to a local variable, so it has to be replaced before this function
    // ends.
    wallClock = clock;
}
