/*
 * Checks the stores of the town: the back street's shelves, the lucky store's games and the potion
 * workshop. The fixtures open their store on a fixed clock, and the tests press its visible
 * controls and compare balances. Shelves and potion prices renew by time stamps, so the order of
 * moving the clock, running frames and entering the store decides what a test sees. The last test
 * kills and relaunches the game to check what was saved.
 */
#include "core/sound_manager.h"
#include "online/online_game.h"
#include "store_screen.h"
#include "stores/back_street/ui_back_street_store_popup.h"
#include "stores/potions/ui_potion_store_popup.h"
#include "stores/potions/ui_store_potion_item_card.h"

using enum EGOODS_TYPE;

struct BackStreetTest : StoreScreen {
    static constexpr const char* store = "UIBackStreetStorePopup";
    UserStoreData& shelves = saved.m_UserStoreData;

    BackStreetTest() { goTo(store); }
    auto shelf(EGOODS_TYPE coin) { return shelves.GetUserBackStreetStoreItemsToTargetGoods(coin); }
    // Buys as a player would: turns to the tab of the goods' coin, presses the card at the goods'
    // place on that shelf and confirms. A card that cannot be pressed ends it before the notice.
    bool buy(const UserDetailStoreItemData& goods) {
        const auto all = shelf(goods.target_goods_type);
        panel.m_UIBackStreetStorePopup->OnClickTabButton(int(goods.target_goods_type) - int(GT_COIN_TOWN));
        const size_t place = size_t(std::ranges::find(all, &goods) - all.begin());
        return press(entry(store, "Cards/Content", place).find("PurchaseButton")) &&
               pressControl("UINoticePopup", "ConfirmButton");
    }
    // A match must exist, because the result is dereferenced.
    template <class... Match> UserDetailStoreItemData& find(EGOODS_TYPE coin, const Match&... match) {
        return *shelves.BackStreetStoreItemDataList.find(&UserDetailStoreItemData::target_goods_type, coin, match...);
    }
    UserDetailStoreItemData& stones(EGOODS_TYPE coin) { return find(coin, &UserDetailStoreItemData::id, stone); }
};

TEST_F(BackStreetTest, EachThingIsSoldOnceAndOnlyOnItsOwnShelf) {
    // One coin less than the price of 80; with 200 coins 120 are left below.
    own(arenaCoin, 79), own(stone, 0);
    EXPECT_FALSE(buy(stones(GT_COIN_ARENA)));
    own(arenaCoin, 200);
    EXPECT_TRUE(buy(stones(GT_COIN_ARENA)));
    // Leaving and coming back on the same day must not put the sold thing back.
    stack.CloseAllPopup();
    goTo(store);
    EXPECT_FALSE(buy(stones(GT_COIN_ARENA)));
    EXPECT_EQ(owned(arenaCoin), 120);
    EXPECT_EQ(owned(stone), 5);
    EXPECT_FALSE(stones(GT_COIN_TOWN).purchased);
}

TEST_F(BackStreetTest, ACardShowsTheRatingOfItsRowAndGearNeedsBagRoom) {
    own(310005, 1000);
    saved.m_UserItemData.demonSoldierCardItemList.clear();
    EXPECT_TRUE(buy(find(GT_COIN_DEMONSOLIDER, &UserDetailStoreItemData::rating_type, ERATING_TYPE::RT_A)));
    EXPECT_EQ(saved.m_UserItemData.demonSoldierCardItemList[0].ratingType, ERATING_TYPE::RT_A);

    const auto& gear = find(GT_COIN_DEMONSOLIDER, &UserDetailStoreItemData::itemType, EITEM_TYPE::IT_EQUIPMENT);
    // Fills the bag, so the gear is refused and costs nothing: of the 1000 coins only the card's
    // 400 are gone.
    items.AddItem(items.GetItemData(gear.id), items.GetItenInventoryAvailableQuantity(EITEM_TYPE::IT_EQUIPMENT));
    EXPECT_FALSE(buy(gear));
    EXPECT_EQ(owned(310005), 600);
}

TEST_F(BackStreetTest, ShelvesAreRolledForFiveRubiesAndAtTheFirstVisitOfADay) {
    for (auto coin : {GT_COIN_TOWN, GT_COIN_ARENA}) stones(coin).purchased = true;
    for (int rubies : {4, 5}) {
        // Four rubies are one too few, so the notice cannot be confirmed; five roll the shelf in
        // front.
        own(ruby, rubies);
        pressControl(store, "ResetButton");
        EXPECT_EQ(pressControl("UINoticePopup", "ConfirmButton"), rubies == 5);
    }
    EXPECT_EQ(owned(ruby), 0);
    EXPECT_FALSE(stones(GT_COIN_TOWN).purchased);
    // Paying for a roll leaves the daily one due at midnight.
    EXPECT_EQ(shelves.GetBackStreetStoreResetTimeStamp(GT_COIN_TOWN), midnight);

    now = midnight + 1;
    run(1.5f);
    // The paid roll changed the town's shelf alone, and midnight does not touch an open store. The
    // next visit rolls this shelf.
    EXPECT_TRUE(stones(GT_COIN_ARENA).purchased) << "not while the player looks";
    goTo(store);
    EXPECT_FALSE(stones(GT_COIN_ARENA).purchased);
}

struct LuckyStoreTest : StoreScreen {};

TEST_F(LuckyStoreTest, AGameOpensWithATicketAndTheCountFollows) {
    // The counter's second number is not what it takes to open a game: one ticket opens each of
    // the three.
    const struct {
        int ticket;
        const char *game, *counter;
    } games[] = {{340007, "UIMiniGameDartPopUp", "5/1"},
                 {340009, "UISlotMachinePopup", "5/3"},
                 {340008, "UIRouletteePopUp", "5/3"}};
    // A copy, to compare with once the games have been opened and closed.
    const auto music = game().SoundManager()->m_BGMSoundClipNameStackList;
    goTo("UILuckyStorePopup");
    for (size_t i = 0; i < std::size(games); i++) {
        engine::Node& sign = entry("UILuckyStorePopup", "Games", i);
        UIPopupBase& played = popup(games[i].game);
        for (int tickets : {0, 1}) {
            own(games[i].ticket, tickets);
            press(sign.find("PlayButton"));
            EXPECT_EQ(played.isOpen(), tickets == 1);
        }
        // The tickets change while the game covers the sign, which must show the new count after
        // closing.
        own(games[i].ticket, 5);
        played.ClosePopup();
        EXPECT_EQ(textOf(sign, "Tickets/Value"), games[i].counter);
    }
    stack.CloseAllPopup();
    EXPECT_EQ(game().SoundManager()->m_BGMSoundClipNameStackList, music);
}

// 100 at +12.5% is 112.5, which goes to the even 112. Two cost 225, where rounding each would give
// 224. At -5.5% one is 94.5 and becomes 94, while three are 283.5 and become 284.
TEST(PotionPrices, TheTotalIsRoundedOnceAndHalvesGoToEven) {
    const struct {
        float change;
        int count;
        float total;
    } cases[] = {{0.125f, 1, 112}, {0.125f, 2, 225}, {-0.055f, 1, 94}, {-0.055f, 3, 284}};
    for (auto& c : cases) EXPECT_EQ(potionPrice(100, c.change, c.count), c.total);
}

struct WorkshopTest : StoreScreen {
    static constexpr const char* store = "UIPotionStorePopup";
    static constexpr int potion = 350007, ticket = 340006;
    UserMiniGameData& prices = saved.m_UserMiniGameData;

    WorkshopTest() {
        // An old stamp makes a renewal due, so opening the store below brings five tickets. Stamp
        // and tickets must be set before that.
        prices.resetPotionStoreTimestamp = 0;
        own(ticket, 0);
        goTo(store);
    }
};

TEST_F(WorkshopTest, SellsNoMoreThanThePlayerHas) {
    own(potion, 2), own(townCoin, 0);
    prices.GetPotionStoreExchangeData(potion)->price_exchange_amount = 0.125f;
    press(entry(store, "Potions/Cards", 7).find("CardButton"));
    EXPECT_EQ(textOf(*findControl(store, "Selected"), "VarianceText"), "▲ +12.50%");
    // Selling at count zero does nothing, and the third plus stops at the two potions owned. They
    // are sold together, for 225.
    for (auto control : {"MinusButton", "SaleButton", "PlusButton", "PlusButton", "PlusButton", "SaleButton"})
        pressControl(store, control);
    EXPECT_EQ(owned(potion), 0);
    EXPECT_EQ(owned(townCoin), 225);
    EXPECT_EQ(textOf(*findControl(store, "Count"), "Text"), "0");
}

TEST_F(WorkshopTest, TicketsComeOnlyWhileItIsShown) {
    // Just past the quarter of an hour between renewals: five more tickets join the first five.
    now += 15 * 60 + 1;
    run(0.05f);
    EXPECT_EQ(owned(ticket), 10);
    stack.CloseAllPopup();
    now += hour;
    run(1.5f);
    EXPECT_EQ(owned(ticket), 10);
}

TEST_F(WorkshopTest, AfterARestartThereIsSomethingToBrewAtTheSavedPrices) {
    prices.GetPotionStoreExchangeData(potion)->price_exchange_amount = 0.77f;
    // Only the offer is lost; the stamp is still fresh. The reset must fill the offer without
    // rolling prices or adding tickets.
    prices.exposePostionItemList.clear();
    items.ResetPotionStore();
    EXPECT_EQ(potionsOnOffer().size(), 5u);
    EXPECT_EQ(prices.GetPotionStoreExchangeData(potion)->price_exchange_amount, 0.77f);
    EXPECT_EQ(owned(ticket), 5);
}

TEST_F(OnlineGame, APotionRenewalsPricesSurviveAKillWithItsStampAndTickets) {
    // Asks for the saved data anew at each call, so it also reads the game that is launched after
    // the kill.
    auto renewal = [&] {
        const UserMiniGameData& store = saved().m_UserMiniGameData;
        std::vector<float> prices;
        for (auto& potion : store.potionStoreExchangeDataList) prices.push_back(potion.price_exchange_amount);
        return std::tuple(prices, store.resetPotionStoreTimestamp,
                          Cost::owned(*game().DataManager()->GetItemData(340006)));
    };
    const auto before = renewal();
    // The capture is worked out once, before the assignment, so the new clock stands still 16
    // minutes later and does not call itself.
    wallClock = [later = wallClock() + 16 * 60] { return later; };
    game().ItemManager()->ResetPotionStore();
    const auto after = renewal();
    // Had the prices not changed, the comparison after the relaunch would prove nothing.
    ASSERT_NE(std::get<0>(after), std::get<0>(before));
    frames(3);
    kill();
    launch();
    EXPECT_EQ(renewal(), after);
}
