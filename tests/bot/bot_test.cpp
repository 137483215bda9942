#include "bot/bot.h"

#include "battle/battle_field.h"
#include "items/item_manager.h"
#include "quests/quest_manager.h"

struct BotTest : BattleField {
    bot::Bot player;

    /// False when the bot reports that it is stuck.
    bool play(float seconds) {
        for (float t = 0; t < seconds; t += engine::steadyStep) {
            engine::playFrame(engine::steadyStep);
            if (!player.step(engine::steadyStep)) return false;
        }
        return true;
    }
};

TEST_F(BotTest, KeepsRoomInTheBagByTouches) {
    ItemManager& items = *game().ItemManager();
    for (const MainQuestData& quest : game().QuestManager()->GetMainQuestDataList())
        saved.m_UserQuestData.ClearMainQuest(quest.id);
    game().QuestManager()->CheckAndActiveMainQuest();
    const auto& gear = game().DataManager()->serializableEquipItemData.datas;
    const auto *best = first(gear, &EquipItemData::level, 9), *worst = first(gear, &EquipItemData::level, 1);
    items.AddItem(best, 1);
    items.AddItem(worst, items.GetItenInventoryAvailableQuantity(EITEM_TYPE::IT_EQUIPMENT));
    ASSERT_TRUE(play(180));
    EXPECT_GT(items.GetItenInventoryAvailableQuantity(EITEM_TYPE::IT_EQUIPMENT), 30);
}

TEST_F(BotTest, FailsWhenNoMonsterFallsForTenMinutes) {
    for (int minute = 0; minute < 9; minute++) EXPECT_TRUE(player.step(60));
    EXPECT_FALSE(player.step(61));
}
