/*
 * Plays the guild's request board through its popups: a request is accepted on the board, worked
 * on in the play popup and paid through the received-item popup. The fixture empties the ruby
 * balance and opens the board, so the balance afterwards is what the requests have paid. The tests
 * follow payment, progress kept on leaving, and the change of day.
 */
#include "world/guild/guild.h"

#include "engine/draw/sprites.h"
#include "engine/widgets/image.h"
#include "world/guild/ui_adventurers_guild_prograss_popup.h"
#include "world/realm.h"

struct Guild : Realm {
    static constexpr const char *board = "UIAdventurersGuildPopup", *play = "UIAdventurersGuildPrograssPopup";
    // The tests rely on this order of the table: the first request is filled through
    // guild::advance, the second by opening boxes, the third by tapping Collect.
    const AdventurersGuildData &patrol = guild::requests()[0], &search = guild::requests()[1],
                               &collection = guild::requests()[2];
    UserGoodsData::Balance& ruby = saved.m_UserGoodsData.Ruby;
    UIManager& stack = *game().UIManager();

    Guild() {
        ruby = 0;
        goTo(board);
    }
    bool accept(const AdventurersGuildData& request) {
        return pressControl(board, std::to_string(request.id) + "/AcceptBtn");
    }
    void tap(int times) {
        for (int i = 0; i < times; i++) pressControl(play, "Collect");
    }
    std::vector<engine::Button*> boxesShowing(const std::string& picture) {
        auto boxes = findControl(play, "Boxes")->all<engine::Button>();
        // Sprites are compared by address, so this relies on engine::sprite returning the same
        // object for the same name.
        std::erase_if(boxes, [&](engine::Button* box) {
            return box->node().first<engine::Image>()->sprite() != &engine::sprite("icon/" + picture);
        });
        return boxes;
    }
    void closePrize() {
        run(0.1f);
        ASSERT_TRUE(stack.find("UIDisplayReceivedItemPopup")->isOpen());
        stack.ClosePopup("UIDisplayReceivedItemPopup");
        EXPECT_FALSE(stack.find(play)->isOpen());
    }
};

TEST_F(Guild, EachRequestPaysOnceAndFinishingAllPaysTheDailyReward) {
    // A different amount for each weekday shows which row was paid: day 0 gives 1000, day 3 gives
    // 4000.
    for (auto& day : tables.serializableAdventurersGuildDailyRewardData.datas)
        day.reward_id = 310001, day.reward_amount = 1000 * (1 + int(day.day_of_week));
    accept(patrol);
    // The missing 0.05 has to be filled during the 0.1 s that closePrize runs.
    guild::advance(patrol, patrol.reward_target_count - 0.05);
    closePrize();
    accept(search);
    for (auto* box : boxesShowing("not_catch_cat_box_real")) box->press();
    closePrize();
    // Pressed while the third request is still open: the sum below shows that this adds no daily
    // reward.
    pressControl(board, "ReceiveAllButton");
    const auto* daily = first(tables.serializableDailyQuestData.datas, &DailyQuestData::quest_conditions_type,
                              EQUEST_CONDITIONS_TYPE::QCT_GUILD_BULLETIN_BOARD);
    EXPECT_TRUE(saved.m_UserQuestData.GetUserDetailDailyQuestData(daily->id)->bCleared);
    EXPECT_EQ(ruby, patrol.max_reward_amount + search.max_reward_amount) << "one request is open";
    accept(collection);
    tap(int(collection.reward_target_count));
    closePrize();

    ruby = 0;
    // Reopening a finished request must not pay it again; the balance was just emptied, so a
    // second payment would spoil the sum below.
    game().SubPopupPanel()->m_UIAdventurersGuildPrograssPopup->ShowPopup(&collection);
    run(0.1f);
    for (const char* button : {"ReceiveAllButton", "CantReceiveAllButton"}) EXPECT_TRUE(pressControl(board, button));
    EXPECT_EQ(ruby, 1000 * (1 + game().TimeManager()->GetDayOfWeek()));

    passMidnight();
    EXPECT_FALSE(guild::rewardReceived());
    EXPECT_TRUE(accept(patrol));
}

TEST_F(Guild, LeavingKeepsTheProgress) {
    accept(search);
    boxesShowing("not_catch_cat_box_fake").front()->press();
    // The list is fetched anew for each press because an opened box no longer shows this picture.
    // The fake box does not count, hence 2/5.
    for (int cat = 0; cat < 2; cat++) boxesShowing("not_catch_cat_box_real").front()->press();
    pressControl(play, "PrevButton");
    EXPECT_EQ(findControl(board, std::to_string(search.id) + "/PrograssGauge")->first<engine::Text>()->text(), "2/5");
    accept(search);
    EXPECT_EQ(boxesShowing("not_catch_cat_box_real").size(), 3u);
    passMidnight();
    EXPECT_EQ(boxesShowing("not_catch_cat_box_real").size(), 5u);
}

TEST_F(Guild, ARequestFinishedBeforeMidnightIsNotFinishedForTheNextDay) {
    accept(collection);
    tap(int(collection.reward_target_count));
    // The prize opens before midnight, so it is still paid although the progress returns to 0.
    run(0.1f);
    passMidnight();
    closePrize();
    EXPECT_EQ(guild::progressOf(collection), 0);
    EXPECT_EQ(ruby, collection.max_reward_amount);
}
