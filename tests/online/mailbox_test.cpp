#include "online/mailbox/post_manager.h"

#include "core/time_manager.h"
#include "data/data_manager.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "ui/battle_screen.h"

TEST_F(RunningBattle, WhatTheBagCannotTakeWaitsInTheMailbox) {
    UserManager& saved = *game().UserManager();
    const EquipItemData& sword = game().DataManager()->serializableEquipItemData.datas.front();
    const int room = game().ItemManager()->GetItenInventoryAvailableQuantity(sword.item_type);
    game().ItemManager()->AddItem({{&sword, double(room)}, {&sword, 1}});
    ASSERT_EQ(game().PostManager()->posts().size(), 1u);
    const int post = game().PostManager()->posts()[0]->post_id;
    EXPECT_FALSE(game().PostManager()->ReceivePostItem(post)) << "still no room";

    saved.m_UserItemData.RemoveItem(sword.item_type, sword.id);
    EXPECT_TRUE(game().PostManager()->ReceivePostItem(post));
    EXPECT_FALSE(game().PostManager()->ReceivePostItem(post)) << "only once";

    game().ItemManager()->AddItem({{&sword, 1}});
    wallClock = [now = wallClock() + 2 * 86400] { return now; };
    run(0.1f);
    EXPECT_TRUE(game().PostManager()->posts().empty()) << "nobody came for it";
}
