/*
 * Checks the packages: what they hand over, when they can be had again, and how their data rows
 * are read. Most tests use ForcePurchase, which grants a package without the button and returns
 * false when there is nothing to take. A package's place in the list is also its tab in the store.
 */
#include "battle/skills/buff_manager.h"
#include "store_screen.h"
#include "stores/packages/package.h"
#include "stores/packages/ui_store_popup.h"
#include "ui/shared/ui_display_received_item_popup.h"

struct PackagesTest : StoreScreen {
    static constexpr int monthly = 0, summerSet = 2, supply = 10;
    static UIStorePopup& store() { return *game().SubPopupPanel()->m_UIStorePopup; }
    static bool isHad(int tab) { return package::isHad(package::all()[size_t(tab)]); }
};

TEST_F(PackagesTest, NoneCanBeTakenTwice) {
    for (int tab = 0; tab < std::ssize(package::all()); tab++) {
        store().ShowPopup(tab);
        // Passes of this type are refused at the first attempt too.
        const bool isPass = package::all()[size_t(tab)].store_type == ESTORE_TYPE::SDT_TRADE_MANAGE;
        EXPECT_EQ(store().ForcePurchase(tab), !isPass) << tab;
        EXPECT_FALSE(store().ForcePurchase(tab)) << tab;
    }
    EXPECT_FALSE(store().ForcePurchase(99));
}

TEST_F(PackagesTest, ACutSceneHandsOverTheLockedSupplies) {
    own(ruby, 0), own(gold, 0);
    // Without cleared quests the supply tab is locked; ForcePurchase hands it over in spite of
    // that.
    saved.m_UserQuestData.userDetailMainQuestDatas.clear();
    store().ShowPopup(supply);
    EXPECT_TRUE(findControl("UIStorePopup", "ItemPackagePanel/LockPanel")->isVisible());
    EXPECT_TRUE(store().ForcePurchase(supply));
    EXPECT_TRUE(panel.m_UIDisplayReceivedItemPopup->isOpen());
    EXPECT_EQ(owned(ruby), 500);
    EXPECT_GT(owned(gold), 0);
    EXPECT_EQ(
        buffs().GetUserDetailBuffStoreProductData(EBUFF_STORE_PRODUCT_TYPE::BSPT_MAGIC_RUNAWAY_NONLIMIT)->remainTime,
        3 * hour);
    EXPECT_FALSE(findControl("UIStorePopup", "ItemPackagePanel/PurchaseButton")->isShown());
}

TEST_F(PackagesTest, ACostumeSetComesWhole) {
    saved.m_UserItemData.costumeItemList.clear();
    store().ShowPopup(summerSet);
    EXPECT_TRUE(pressControl("UIStorePopup", "CostumePanel/PurchaseButton"));
    // The costumes were emptied before, so these seven all come from the set.
    EXPECT_EQ(items.GetUserDetailItemInInventory(EITEM_TYPE::IT_COSTUME).size(), 7u);
    EXPECT_TRUE(findControl("UIStorePopup", "CostumePanel/PurchasedPanel")->isVisible());
}

TEST_F(PackagesTest, UnknownEntriesDoNotShiftTheOthers) {
    using enum EBUFF_STORE_PRODUCT_TYPE;
    // Amounts belong to ids by position. Id 1 is unknown and the stone has amount 0, so only ruby
    // remains, with its own 8 and not the 7 before it. Likewise the valid buff keeps its 20
    // seconds.
    const StoreData row{.target_item_ids = {1, ruby, stone},
                        .target_item_amounts = {7, 8, 0},
                        .target_buff_store_production_types = {BSPT_NONE, BSPT_BATTLE_SPEED_2X},
                        .target_buff_store_production_durations = {10, 20}};
    ASSERT_EQ(package::goodsOf(row).size(), 1u);
    EXPECT_EQ(package::goodsOf(row)[0].count, 8);
    ASSERT_EQ(package::buffsOf(row).size(), 1u);
    EXPECT_EQ(package::buffsOf(row)[0].seconds, 20);
}

TEST_F(PackagesTest, TheMonthlyOnePaysEveryHourUntilMidnightAlsoAfterARestart) {
    own(townCoin, 0);
    store().ForcePurchase(monthly);
    reloadScene();
    // The times are worked out before the loop moves the clock. Buying pays 5 at once and the
    // first full hour 5 more. The jump from one hour to five pays a single 5, not four of them.
    // Midnight itself still pays; a second later the package has run out.
    const struct {
        int64_t at;
        double coins;
        bool had;
    } moments[] = {{now + hour - 1, 5, true}, {now + hour, 10, true},    {now + 5 * hour, 15, true},
                   {midnight, 20, true},      {midnight + 1, 20, false}, {midnight + 2 * hour, 20, false}};
    for (auto& moment : moments) {
        now = moment.at;
        run(0.05f);
        EXPECT_EQ(owned(townCoin), moment.coins) << moment.at - midnight;
        EXPECT_EQ(isHad(monthly), moment.had) << moment.at - midnight;
    }
    // Once it has run out it can be bought again.
    EXPECT_TRUE(store().ForcePurchase(monthly));
}
