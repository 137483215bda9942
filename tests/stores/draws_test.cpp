/*
 * Checks buying draws in the store popup, from payment to the reveal of what was drawn. The
 * fixture puts a movable clock in place of the wall clock, empties the bag and sums up the items
 * reported as drawn. A test then sets tickets and ruby, opens the store, touches a card and
 * compares that sum with what is left to pay with. The result panel is closed before another card
 * is touched.
 */
#include "core/time_manager.h"
#include "data/data_manager.h"
#include "engine/widgets/text.h"
#include "items/bag/ui_inventory_popup.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "stores/draws/item_box_store_reward_panel.h"
#include "stores/draws/ui_item_box_information_popup.h"
#include "stores/draws/ui_item_box_store_popup.h"
#include "ui/battle_screen.h"
#include "ui/navigation.h"
#include "ui/shared/ui_notice_popup.h"

struct DrawsTest : BattleScreen {
    ItemManager& items = *game().ItemManager();
    UserManager& saved = *game().UserManager();
    UIItemBoxStorePopup& store = *panel.m_UIItemBoxStorePopup;
    ItemBoxStoreRewardPanel& result = *store.m_ItemBoxStoreRewardPanel;
    const DrawBox& box = DrawBox::all()[0];
    static constexpr int ticket = 340013;
    int64_t now = wallClock();

    DrawsTest() {
        wallClock = [this] { return now; };
        // The sum runs on over a whole test, so later expectations include earlier purchases
        // unless the test resets it.
        items.drawn.add(&store, [this](auto& list) { drawn += list.size(); });
        saved.m_UserItemData.equippedItemList.clear();
        own(0, 0);
    }
    // Sets exact amounts: the old stack is used up first because AddItem adds to what is there.
    void own(int tickets, double ruby) {
        if (const auto* old = items.GetUserDetailItemData(ticket)) items.UseItem(old, old->count);
        if (tickets) items.AddItem(items.GetItemData(ticket), tickets);
        saved.m_UserGoodsData.Ruby = ruby;
    }
    int tickets() {
        const auto* owned = items.GetUserDetailItemData(ticket);
        return owned ? owned->count : 0;
    }
    // Both results are dropped, so a refused purchase shows only in the counts compared
    // afterwards.
    void touchCard(int option) {
        pressControl("UIItemBoxStorePopup", "Cards/" + std::to_string(option) + "/PurchaseButton");
        pressControl("UINoticePopup", "ConfirmButton");
    }
    size_t drawn = 0;
};

TEST_F(DrawsTest, TicketsPayBeforeRubyDoes) {
    const double price = box.row()->prices[3];
    // Option 3 draws ten. Ten tickets pay for it alone and the ruby stays. Nine are not topped up
    // with ruby: the full price is taken and the nine remain. With one ruby too few as well,
    // nothing is drawn or spent.
    const struct {
        int tickets;
        double ruby;
        size_t drawn;
        int ticketsLeft;
        double rubyLeft;
    } cases[] = {{10, price, 10, 0, price}, {9, price, 10, 9, 0}, {9, price - 1, 0, 9, price - 1}};
    for (auto& c : cases) {
        drawn = 0;
        own(c.tickets, c.ruby);
        store.ShowPopup();
        touchCard(3);
        EXPECT_EQ(drawn, c.drawn);
        EXPECT_EQ(tickets(), c.ticketsLeft);
        EXPECT_EQ(saved.m_UserGoodsData.Ruby, c.rubyLeft);
        if (result.node().isShown()) result.ClosePanel();
    }
}

TEST_F(DrawsTest, TicketsThatArriveInTheOpenStoreChangeThePrice) {
    store.ShowPopup();
    // The store is already open, so its label has to follow the bag: five tickets cover option 2
    // and replace the ruby price.
    items.AddItem(items.GetItemData(ticket), 5);
    const auto* button = findControl("UIItemBoxStorePopup", "Cards/2/PurchaseButton");
    EXPECT_EQ(button->find("Face/Words/Text")->get<engine::Text>()->text(), "x5");
}

TEST_F(DrawsTest, BoxLevelsAddItemsForTheSamePriceAndRiseOneAtATime) {
    auto& record = *box.record();
    const auto* fifth = game().DataManager()->GetBoxLevelPerData(box.kind, 5);
    record.level = 5;
    // Even 1000 points beyond what level 5 asks for may lift the level by one step only, to 6.
    record.exp = fifth->level_exp_max + 1000;
    own(10, 0);
    store.ShowPopup();
    touchCard(3);
    // Ten paid items and four for the level; each gives a point, hence 1000 + 14 below.
    EXPECT_EQ(drawn, 14u);
    EXPECT_EQ(tickets(), 0);
    EXPECT_EQ(record.exp, fifth->level_exp_max + 1014);
    EXPECT_EQ(record.level, 6);
    result.ClosePanel();

    record.level = box.row()->max_level;
    own(1, 0);
    touchCard(1);
    // One more than the 14 before. At the top level the experience stands still.
    EXPECT_EQ(drawn, 15u);
    EXPECT_EQ(record.exp, fifth->level_exp_max + 1014);
}

TEST_F(DrawsTest, TheFreeDrawComesBackAtMidnightWhileTheStoreIsOpen) {
    store.ShowPopup();
    touchCard(0);
    EXPECT_EQ(drawn, 1u);
    result.ClosePanel();
    touchCard(0);
    EXPECT_EQ(drawn, 1u);
    const engine::Node& resting = *store.node().find("Cards/0/BlockPanel");
    EXPECT_TRUE(resting.isShown());
    // The store is not opened again; a short run must be enough for it to notice the new day.
    now = game().TimeManager()->GetTimeStampAddDays(1);
    run(0.1f);
    EXPECT_FALSE(resting.isShown());
    touchCard(0);
    EXPECT_EQ(drawn, 2u);
}

TEST_F(DrawsTest, NothingIsPaidWithoutRoom) {
    own(10, 0);
    items.AddItem(game().DataManager()->tierItems(EITEM_TYPE::IT_EQUIPMENT, 0, 1).front(), 141);
    store.ShowPopup();
    // The notice is not confirmed at once, because here it reports the full bag and confirming
    // leads to the inventory.
    pressControl("UIItemBoxStorePopup", "Cards/3/PurchaseButton");
    EXPECT_EQ(tickets(), 10);
    EXPECT_TRUE(panel.m_UINoticePopup->isOpen());
    pressControl("UINoticePopup", "ConfirmButton");
    EXPECT_TRUE(panel.m_UIInventoryPopup->isOpen());
}

TEST_F(DrawsTest, WhatWasDrawnIsShownUntilItIsClosed) {
    own(20, 0);
    store.ShowPopup();
    touchCard(3);
    store.ClosePopup();
    // The shown result holds the store open, so this first attempt to close it has no effect.
    EXPECT_TRUE(store.isOpen());
    run(0.1f);
    for (int i = 0; i < 9; i++) {  // opens the box, and skips what comes one by one
        if (!pressControl("UIItemBoxStorePopup", "SkipButton"))
            pressControl("UIItemBoxStorePopup", "ItemBoxStoreRewardPanel/TouchPanel");
        run(1);
    }
    EXPECT_EQ(words(result, "Footer/Level/Gauge/Text"), "10/30");
    pressControl("UIItemBoxStorePopup", "AgainButton");
    // The other ten tickets paid for this second draw of ten.
    EXPECT_EQ(drawn, 20u);
    EXPECT_TRUE(result.node().isShown());
    int closed = 0;
    result.OnClosePanel.add([&] { closed++; });
    result.ClosePanel();
    store.ClosePopup();
    EXPECT_FALSE(store.isOpen());
    EXPECT_EQ(closed, 1);
}

TEST_F(DrawsTest, EachTouchRevealsOneItemAndTouchesDuringAFlashAreIgnored) {
    own(5, 0);
    store.ShowPopup();
    touchCard(2);
    const engine::Node &one = *result.node().find("One"), &grid = *result.node().find("List");
    auto touch = [] { pressControl("UIItemBoxStorePopup", "ItemBoxStoreRewardPanel/TouchPanel"); };
    for (size_t item = 0; item < drawn; item++) {
        // The first touch starts the reveal; the other two fall into its flash and must not skip
        // an item.
        for (int impatient = 0; impatient < 3; impatient++) touch(), run(0.2f);
        EXPECT_FALSE(one.isShown()) << item;
        // The first item also waits for the box to open, so it gets more time.
        run(item == 0 ? 8 : 2.1f);
        EXPECT_TRUE(one.isShown() && !grid.isShown()) << item;
    }
    touch();
    EXPECT_TRUE(grid.isShown());
}

TEST_F(DrawsTest, TheRewardsOfLevelsAreTakenInTurn) {
    box.record()->level = 3;
    auto& info = *store.m_ItemBoxInformationPopup;
    store.ShowPopup();
    info.ShowPopup(box);
    const engine::Node& take = *info.node().find("InnerPanel/ReceiveButton");
    for (int tier : {6, 7}) {
        EXPECT_TRUE(take.isShown());
        info.OnClickReceiveBtn();
        const auto& bag = saved.m_UserItemData.equippedItemList;
        EXPECT_NE(bag.find(&UserDetailItemData::level, tier), nullptr);
    }
    EXPECT_FALSE(take.isShown());
    // The button is hidden by now, so the handler is called directly: the step and the bag must
    // stay as they are.
    info.OnClickReceiveBtn();
    EXPECT_EQ(box.record()->receive_step, 3);
    EXPECT_EQ(saved.m_UserItemData.equippedItemList.size(), 2u);

    // The back key closes this before the store.
    store.ClosePopup();
    EXPECT_FALSE(info.node().isShown());
    EXPECT_TRUE(store.node().isShown());
}
