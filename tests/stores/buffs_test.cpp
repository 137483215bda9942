/*
 * Plays the buff store through its screen and checks what purchases do to currencies, remaining
 * time, bonuses and the signs in battle. Most tests set what the player owns, open the store,
 * press options on a card and let time run. To reach the end of a product or a cool-down quickly,
 * they shorten the remaining time in the user's record. Some purchases go straight to the manager,
 * past the screen and its prices.
 */
#include "battle/hud/buffs/ui_buff_buff_store_product.h"
#include "battle/in_game_manager.h"
#include "battle/skills/buff_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/vesperin.h"
#include "core/texts.h"
#include "store_screen.h"
#include "stores/buffs/ui_buff_store_popup.h"

using enum EBUFF_STORE_PRODUCT_TYPE;

struct BoughtBuffsTest : StoreScreen {
    static constexpr const char *store = "UIBuffStorePopup", *hammer = "AutomataPanel/1";

    static NumericalControlManager& bonuses() { return *game().NumericalControlManager(); }
    static auto& product(EBUFF_STORE_PRODUCT_TYPE type) {
        return *game().DataManager()->GetBuffStoreProductDataToType(type);
    }
    // Gives null when the player has no entry for the product, as after another product replaced
    // it.
    static auto* record(EBUFF_STORE_PRODUCT_TYPE type) { return buffs().GetUserDetailBuffStoreProductData(type); }
    static bool buy(const std::string& card, size_t option) { return press(&entry(store, card + "/Options", option)); }
    // Hidden signs are skipped, and a sign without a time limit gives an empty string, so the size
    // of the list is the number of signs shown.
    static std::vector<std::string> signs(const std::string& hud = "MainUIManager") {
        std::vector<std::string> times;
        for (engine::Node* sign : findControl(hud, "BuffStoreSigns")->children())
            if (sign->isShown()) times.push_back(textOf(*sign, "TimeText"));
        return times;
    }
};

TEST_F(BoughtBuffsTest, EachCurrencyAddsItsTimeOnceAndPausingRemovesTheEffect) {
    // A reference, so later reads show the current damage; plain is the copy to compare with.
    const double& damage = game().InGameManager()->CharacterManager->hero()->status.damage;
    const double plain = damage;
    own(ruby, 250), own(stone, 3), own(townCoin, 19);
    goTo(store);
    // Ruby twice, then stone, then town coins. One ruby purchase takes 100 of 250, and the second
    // is refused although 150 are left. The stones are spent, and 19 coins are one too few, so two
    // purchases make the 6 hours.
    for (size_t option : {0, 0, 1, 2}) buy(hammer, option);
    EXPECT_EQ(record(BSPT_INCREASE_DAMAGE_2X)->remainTime, 6 * hour) << "ruby has to wait, and a coin is missing";
    EXPECT_EQ(owned(ruby), 150);
    EXPECT_EQ(owned(stone), 0);
    EXPECT_EQ(owned(townCoin), 19);
    EXPECT_EQ(signs(), Names{"06h"});
    EXPECT_EQ(
        bonuses().m_PlayerDamage.ExistNumerical("BSPT_INCREASE_DAMAGE_2X", EOPERATOR_TYPE::OT_MULTIPLY)->m_fCurNumercal,
        100);
    EXPECT_GT(damage, 1.5 * plain);

    pressControl(store, std::string(hammer) + "/Running/PausePanel/PauseButton");
    buffs().PurchaseBuffStoreProductByInApp(product(BSPT_INCREASE_DAMAGE_2X), 60);
    run(1);
    EXPECT_EQ(damage, plain) << "time given to a paused product does not wake it";
    // A second has passed, yet exactly the 60 added seconds show: paused time does not run down.
    EXPECT_EQ(record(BSPT_INCREASE_DAMAGE_2X)->remainTime, 6 * hour + 60);
    EXPECT_EQ(signs(), Names{});
    EXPECT_FALSE(buy(hammer, 2));

    pressControl(store, std::string(hammer) + "/Running/PausePanel/RunButton");
    EXPECT_GT(damage, 1.5 * plain);
}

TEST_F(BoughtBuffsTest, CoolDownsAndProductsEndWhileTheStoreIsOpen) {
    std::vector<EBUFF_STORE_PRODUCT_TYPE> ended;
    buffs().OnEndBuffStoreProduct.add(&panel, [&](auto type) { ended.push_back(type); });
    own(ruby, 1000);
    goTo(store);
    panel.m_UIBuffStorePopup->MustClickAutomataCardPurchaseRuby(0);
    EXPECT_TRUE(game().m_bIsAutoBoostAttack);
    auto* dancer = record(BSPT_INCREASE_ATTACK_SPEED_2X);
    // Half a second is left of the cool-down, so it is over after the next run and ruby can be
    // used again.
    dancer->rubyresetremainTime = 0.5f;
    run(1);
    EXPECT_TRUE(buy("AutomataPanel/0", 0));

    dancer->remainTime = 0.5f;
    run(1);
    EXPECT_EQ(ended, std::vector{BSPT_INCREASE_ATTACK_SPEED_2X});
    EXPECT_FALSE(game().m_bIsAutoBoostAttack);
    EXPECT_EQ(signs(), Names{});
    EXPECT_TRUE(buy("AutomataPanel/0", 0)) << "its cool-down went with it";
    // Three purchases at 100 each: the first, the one after the cool-down and the one after the
    // product ended.
    EXPECT_EQ(owned(ruby), 700);
}

TEST_F(BoughtBuffsTest, DaysOfTimeRunDownAtTheRightPaceAndEndlessOnesNotAtAll) {
    // 240 hours are ten days. Three seconds later the sign says 09d, because started days are not
    // rounded up.
    buffs().PurchaseBuffStoreProductByCash(product(BSPT_INCREASE_EARN_GOLD_AMOUNT_2X), 240 * hour);
    // With bLimit set, the product outlasts the single second bought and its sign shows no time.
    buffs().AddBuffStoreProductData(product(BSPT_BATTLE_SPEED_2X)).bLimit = true;
    buffs().PurchaseBuffStoreProductByCash(product(BSPT_BATTLE_SPEED_2X), 1);
    run(3);
    EXPECT_NEAR(record(BSPT_INCREASE_EARN_GOLD_AMOUNT_2X)->remainTime, 240 * hour - 3, 0.3);
    EXPECT_EQ(signs(), (Names{"09d", ""}));
    EXPECT_EQ(textOf(*findControl("MainUIManager", "GameSpeed"), "SpeedText"), ownText("x{0}배", {"3"}));

    game().InGameManager()->MoveInGameBossBattle({});
    // The boss screen takes a while to open, so this waits up to 100 steps of 0.2 seconds for its
    // signs.
    for (int tries = 0; tries < 100 && signs("InGameBossPopup").empty(); tries++) run(0.2f);
    EXPECT_EQ(signs("InGameBossPopup"), (Names{"09d", ""}));
}

TEST_F(BoughtBuffsTest, TheRunawayGrowsByPurchasesOnlyAndCountsAtOnce) {
    const int& level = saved.m_UserStoreData.m_MagicRunawayReinforceLevel;
    // Taken before the purchases, so the bonus can be checked as a difference.
    const double speed = bonuses().m_IncreaseGameSpeed.m_fMultiplyNumerical;
    const float ground = game().InGameManager()->groundSpeed();
    own(ruby, 100000), own(stone, 0);
    goTo("UIBuffStorePopup 1");
    // Raises the level while no runaway is active, so the speed must stay as it was. The bonus
    // shows once the runaway runs and the level has been raised again.
    buy("ReinforceCard", 0);
    EXPECT_EQ(bonuses().m_IncreaseGameSpeed.m_fMultiplyNumerical, speed) << "no runaway, no bonus";
    EXPECT_TRUE(buy("PurchaseCard", 1));
    EXPECT_EQ(record(BSPT_MAGIC_RUNAWAY_NONLIMIT)->remainTime, 12 * hour) << "for rubies, not stones";
    buy("ReinforceCard", 0);
    EXPECT_EQ(bonuses().m_IncreaseGameSpeed.m_fMultiplyNumerical, speed + 18);
    EXPECT_EQ(bonuses().m_OfflineTimeLength.m_fPlusNumerical, 3 * hour);
    EXPECT_NEAR(game().InGameManager()->groundSpeed(), ground * 1.06f, ground * 0.005f);
    EXPECT_EQ(signs().size(), 1u);

    // The level is kept apart from this product's remaining time and is still 3 after the scene is
    // loaded again.
    record(BSPT_REINFOCE_MAGIC_RUNAWAY)->remainTime = 100;
    reloadScene();
    EXPECT_EQ(level, 3);
    EXPECT_EQ(signs().size(), 1u);
    EXPECT_TRUE(game().InGameManager()->CharacterManager->hero()->node().find("MagicRunaway")->isShown());

    goTo("UIBuffStorePopup 1");
    int bought = 0;
    while (bought < 20 && buy("ReinforceCard", 0)) bought++;
    // From level 3, seven purchases reach 10, where the card refuses more; a purchase made
    // directly at the manager does not go beyond it either.
    EXPECT_EQ(bought, 7);
    buffs().PurchaseBuffProductByRuby(product(BSPT_REINFOCE_MAGIC_RUNAWAY));
    EXPECT_EQ(level, 10);
}

TEST_F(BoughtBuffsTest, FreeRunawayTimeAddsUpToAMinute) {
    goTo("UIBuffStorePopup 1");
    // The presses alternate between options 2 and 3. A hundred of them still leave no more than
    // about a minute.
    for (size_t touch = 0; touch < 100; touch++) buy("PurchaseCard", 2 + touch % 2);
    EXPECT_NEAR(record(BSPT_MAGIC_RUNAWAY_NONLIMIT)->remainTime, 58, 2);
}

TEST_F(BoughtBuffsTest, TheRunawayLastsWhileEitherOfItsProductsRuns) {
    const bool& runs = game().InGameManager()->m_bMagicRunawayMode;
    buffs().PurchaseBuffStoreProductByCash(product(BSPT_MAGIC_RUNAWAY_NONLIMIT), 100);
    // The limited product removes the record of the other one, so buying that again starts from
    // 0.5 seconds and not from what was left of the 100.
    buffs().PurchaseBuffStoreProductByCash(product(BSPT_MAGIC_RUNAWAY_LIMIT), 2);
    EXPECT_EQ(record(BSPT_MAGIC_RUNAWAY_NONLIMIT), nullptr) << "the short one takes its place";
    buffs().PurchaseBuffStoreProductByCash(product(BSPT_MAGIC_RUNAWAY_NONLIMIT), 0.5f);
    // After one second the half-second product has ended but the other still has about a second,
    // so the mode and its respawn bonus stay. Another 1.5 seconds end both.
    run(1);
    EXPECT_TRUE(runs);
    EXPECT_EQ(bonuses().m_MonsterRespawnTime.m_fPlusNumerical, 2);
    run(1.5f);
    EXPECT_FALSE(runs);
    EXPECT_EQ(bonuses().m_MonsterRespawnTime.m_fPlusNumerical, 0);
    EXPECT_TRUE(game().m_bIsAutoClick) << "not having the auto-attack product takes nothing away";
}
