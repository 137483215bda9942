/*
 * Checks that letters and coupons pay exactly once, even when the game is killed in the middle or
 * the service cannot record the claim. Claims are pressed twice, the game is killed and launched
 * again, and the owned amounts are compared.
 */
#include "online/mailbox/post_manager.h"
#include "online_game.h"

using enum EGOODS_TYPE;

TEST_F(OnlineGame, TwoPressesPaySixtyLettersWheneverTheGameIsKilled) {
    // The kill comes at once, after one or two frames, or after thirty, so it hits different
    // stages of the claim.
    for (int framesUntilKill : {0, 1, 2, 30}) {
        const double before = owned(GT_COIN_ARENA);
        for (int i = 0; i < 60; i++) act("letter", {{"title", "Coin"}, {"item", "310003x1"}});
        open("UIPostPopup");
        for (int i = 0; i < 2; i++) pressControl("UIPostPopup", "ReceiveALLButton");
        frames(framesUntilKill);
        if (framesUntilKill == 30) {
            // Even with time to finish, the first presses bring 49 coins; the other 11 must come
            // after the relaunch.
            EXPECT_EQ(owned(GT_COIN_ARENA) - before, 49);
        }
        kill();
        launch();
        for (int i = 0; i < 2; i++) {
            open("UIPostPopup");
            pressControl("UIPostPopup", "ReceiveALLButton");
            frames(6);
        }
        EXPECT_EQ(owned(GT_COIN_ARENA) - before, 60) << framesUntilKill;
        EXPECT_EQ(shown("UIPostPopup", "CenterPanel"), Names{"No letters today."});
    }
}

TEST_F(OnlineGame, AnOpenMailboxShowsAnUnknownItemsTitleAndDropsWhatExpires) {
    act("letter", {{"title", "Strange"}, {"item", "7x1"}, {"days", "1"}});
    open("UIPostPopup");
    EXPECT_EQ(std::ranges::count(shown("UIPostPopup", "CenterPanel"), "Strange"), 1);
    // The letter with the unknown item is listed but does not count as receivable.
    EXPECT_EQ(game().PostManager()->receivableAtOnce().size(), 1u) << "the welcome letter";
    // The time is computed once, so this clock stands still two days ahead, past the letter's one
    // day.
    wallClock = [now = wallClock() + 2 * 86400] { return now; };
    frames(1);
    EXPECT_EQ(std::ranges::count(shown("UIPostPopup", "CenterPanel"), "Strange"), 0);
}

TEST_F(OnlineGame, ACouponPaysOnceAlsoWhenItsUnitFailsAtFirst) {
    // The unknown item 7 must not stop the others from being paid.
    act("coupon", {{"code", "COINS"}, {"items", "310003x5,7x1,310000x1000000,340013x777"}});
    auto redeem = [this] {
        open("UICouponPopup");
        // The leading space and the lower case must still match the code COINS.
        findControl("UICouponPopup", "InputField")->get<engine::InputField>()->setText(" coins");
        for (int i = 0; i < 2; i++) pressControl("UICouponPopup", "RegisterButton");
        frames(6);
    };
    service::Database file(folder + "/service.db");
    // Makes each update of couponUse fail, so the claim cannot be recorded until the trigger is
    // dropped.
    file.script("CREATE TRIGGER broken BEFORE UPDATE ON couponUse BEGIN SELECT RAISE(ABORT, 'disk full'); END");
    redeem(), redeem();
    EXPECT_EQ(owned(GT_COIN_ARENA), 5);
    file.script("DROP TRIGGER broken");
    // Gives the claim time to go through before the kill.
    run(2.5f);
    kill();
    launch();
    EXPECT_GE(owned(GT_GOLD), 1e6);
    EXPECT_GE(saved().m_UserItemData.GetUserDetailItemData(game().DataManager()->GetItemData(340013))->count, 777);
    redeem();
    EXPECT_EQ(owned(GT_COIN_ARENA), 5);
}
