/*
 * Lets the bot play on prepared saves and checks what its touches changed there. Each test opens
 * the features and hands out what an errand needs, then plays in game time until the result shows
 * or a limit is reached. The bot picks the order of its errands, so the tests wait for an outcome
 * and not for a certain moment.
 */
#include "bot/bot.h"

#include "battle/battle_field.h"
#include "growth/fairy/fairy_transcendence.h"
#include "items/authority_slot.h"
#include "items/item_manager.h"
#include "quests/quest_manager.h"

struct BotTest : BattleField {
    bot::Bot player;

    // The quests are first marked as cleared in the save; the manager then works from that state,
    // so its call has to come last.
    void openEverything() {
        for (const MainQuestData& quest : game().QuestManager()->GetMainQuestDataList())
            saved.m_UserQuestData.ClearMainQuest(quest.id);
        game().QuestManager()->CheckAndActiveMainQuest();
    }

    /// False when the bot reports that it is stuck.
    bool play(float seconds) {
        for (float t = 0; t < seconds; t += engine::steadyStep) {
            // The game moves first, so the bot decides on the state after the frame. Both get the
            // same step, which keeps their clocks together.
            engine::playFrame(engine::steadyStep);
            if (!player.step(engine::steadyStep)) return false;
        }
        return true;
    }
};

TEST_F(BotTest, KeepsRoomInTheBagByTouches) {
    ItemManager& items = *game().ItemManager();
    openEverything();
    const auto& gear = game().DataManager()->serializableEquipItemData.datas;
    const auto *best = first(gear, &EquipItemData::level, 9), *worst = first(gear, &EquipItemData::level, 1);
    items.AddItem(best, 1);
    // The free room is asked for after the best piece went in, so the worst ones fill the bag
    // exactly and the bot has to start with no room.
    items.AddItem(worst, items.GetItenInventoryAvailableQuantity(EITEM_TYPE::IT_EQUIPMENT));
    auto room = [&] { return items.GetItenInventoryAvailableQuantity(EITEM_TYPE::IT_EQUIPMENT); };
    for (int minute = 0; minute < 10 && room() <= 30; minute++) ASSERT_TRUE(play(60));  // the other errands take turns
    EXPECT_GT(room(), 30);
}

TEST_F(BotTest, PlacesACardTriesAFairyStepAndEnhancesTheFormationByTouches) {
    openEverything();
    // Keeps the address of the step, so that a different pointer from nextStep later proves the
    // progress.
    const FairyUpgradeData& step = *fairyTranscendence::nextStep();
    for (auto [id, count] : {std::pair(step.transcendance_material_id_1, step.transcendance_material_count_1),
                             {step.transcendance_material_id_2, step.transcendance_material_count_2},
                             {step.transcendance_material_id_3, step.transcendance_material_count_3}})
        if (count > 0) saved.m_UserItemData.AddItem(game().DataManager()->GetItemData(id), count);
    saved.m_UserItemData.AddDemonSoldierCardItem(380000, ERATING_TYPE::RT_B, 1);
    saved.m_UserFormationData.GetCurrentFormationData()->exp = 1e6;
    ASSERT_TRUE(play(600));  // time for a second try, should another screen interrupt the first
    EXPECT_TRUE(AuthoritySlot::ofCurrentStyle(0).card());
    EXPECT_NE(fairyTranscendence::nextStep(), &step) << "the first step always succeeds";
    EXPECT_GT(saved.m_UserFormationData.GetCurrentFormationData()->level, 1);
}

TEST_F(BotTest, UsesTheStoresByTouches) {
    constexpr int potion = 350000;
    ItemManager& items = *game().ItemManager();
    const UserStoreData& stores = saved.m_UserStoreData;
    openEverything();
    items.AddItem(items.GetItemData(potion), 3);
    saved.m_UserMiniGameData.potionStoreExchangeDataList.clear();  // it would wait for a better price
    // All four errands must be done: a back street purchase, no potion left, the automatic boost
    // on and an entry among the store purchases.
    auto isDone = [&] {
        return stores.BackStreetStoreItemDataList.find(&UserDetailStoreItemData::purchased, true) &&
               !items.GetUserDetailItemData(potion) && game().m_bIsAutoBoostAttack &&
               !stores.PurchasedInAppStoreDataList.empty();
    };
    for (int minute = 0; minute < 14 && !isDone(); minute++) ASSERT_TRUE(play(60));
    EXPECT_TRUE(isDone());
}

TEST_F(BotTest, WorksForTheGuildAndPlaysTheMinigamesByTouches) {
    openEverything();
    auto isDone = [&] {
        return saved.m_UserMiniGameData.receivedAdventurersGuildDailyReward &&
               !game().ItemManager()->GetUserDetailItemData(340007);
    };
    // Stops as soon as both are done; 14 minutes of game time is the limit, and a stuck bot ends
    // the test at once.
    for (int minute = 0; minute < 14 && !isDone(); minute++) ASSERT_TRUE(play(60));
    EXPECT_TRUE(isDone());
}

TEST_F(BotTest, FailsWhenNoMonsterFallsForTenMinutes) {
    // Calls step without playing frames, so nothing can fall. Nine minutes make 540 seconds; the
    // last 61 bring 601, clearly past the limit of 600 instead of right on it.
    for (int minute = 0; minute < 9; minute++) EXPECT_TRUE(player.step(60));
    EXPECT_FALSE(player.step(61));
}
