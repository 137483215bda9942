/*
 * Checks the offers of the event store, partly through its cards and partly on the offers
 * themselves. The fixture forgets the saved event periods, and a test then moves the clock to see
 * free gifts, purchase limits and renewals change. Balances are compared at the end, so a refused
 * purchase that still took something would show.
 */
#include "store_screen.h"
#include "stores/events/event_offer.h"

struct EventStoreTest : StoreScreen {
    static constexpr const char* store = "UIEventStorePopup";
    EventStoreTest() { saved.m_UserStoreData.EventStoreDataList.clear(); }  // begun by the real clock
    static engine::Node& card(size_t index) { return entry(store, "Cards/Content", index); }
};

TEST_F(EventStoreTest, TheDailyGiftComesBackAtMidnight) {
    own(ruby, 0);
    // This is 21:30, two and a half hours before the restock; the label drops the half hour and
    // says 02h.
    now = midnight - 2 * hour - 1800;
    goTo(store);
    EXPECT_FALSE(press(card(0).find("FreePurchaseButton")));
    EXPECT_TRUE(press(card(0).find("PurchaseButton")));
    EXPECT_FALSE(press(card(0).find("PurchaseButton")));
    EXPECT_EQ(textOf(card(0), "SubText"), "Restocked in 02h");
    now = midnight;
    run(0.05f);
    EXPECT_TRUE(press(card(0).find("PurchaseButton")));
    // Two gifts of 30, one on either side of midnight.
    EXPECT_EQ(owned(ruby), 60);
}

TEST_F(EventStoreTest, APaidPackageIsFreeOnceAndThenLimitedByItsPeriod) {
    const EventOffer bag = EventOffer::of(EEVENT_STORE_DATE_TYPE::ESDT_DAILY)[1];
    auto prizes = [&] { return owned(340013) + owned(340014) + owned(stone); };
    const double before = prizes();
    // One coin short of five purchases at 60. Four go through and leave 299 - 240 = 59.
    own(townCoin, 5 * 60 - 1);
    goTo(store);
    EXPECT_FALSE(press(card(1).find("PurchaseButton")));
    EXPECT_TRUE(press(card(1).find("FreePurchaseButton")));
    EXPECT_FALSE(bag.freeClaim().complete());
    EXPECT_EQ(prizes(), before + 3) << "one of the three";

    EXPECT_TRUE(press(card(1).find("PurchaseButton")));
    now += 24 * hour;  // not sold out, and renewed all the same
    for (bool succeeds : {true, true, true, false}) EXPECT_EQ(bag.purchase().complete(), succeeds);
    now += 24 * hour;
    EXPECT_FALSE(bag.purchase().complete()) << "a coin is missing";
    EXPECT_FALSE(bag.hasFreeClaim());
    EXPECT_EQ(owned(townCoin), 59);
    // Five grants of three pieces: the free one and four paid ones.
    EXPECT_EQ(prizes(), before + 15);
}

TEST_F(EventStoreTest, NothingIsPaidWhenNothingIsGranted) {
    const ItemDataBase* sword = game().DataManager()->tierItems(EITEM_TYPE::IT_EQUIPMENT, 0, 1).front();
    items.AddItem(sword, items.GetItenInventoryAvailableQuantity(EITEM_TYPE::IT_EQUIPMENT));
    own(ruby, 10);
    // Id 1 stands for no item, and the sword finds no room in the full bag. The ten rubies would
    // cover the price, so the refusal comes from the goods.
    for (int id : {1, sword->id}) {
        const EventStoreData row{.package_item_ids = {id},
                                 .package_item_amounts = {1},
                                 .purchas_max_count = 1,
                                 .price = 10,
                                 .goods_type = EGOODS_TYPE::GT_RUBY};
        EXPECT_FALSE(EventOffer{&row}.purchase().complete());
        EXPECT_FALSE(EventOffer{&row}.freeClaim().complete());
    }
    EXPECT_EQ(owned(ruby), 10);
}
