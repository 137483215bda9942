/*
 * Fills the equipment bag until one sword has to wait in a letter, tries to receive it without and
 * with room, and lets later letters expire.
 */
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
    // A copy, so the same letter can be offered again after the mailbox has let go of it.
    const PostData post = game().PostManager()->posts()[0];
    game().PostManager()->ReceivePostItem(post);
    EXPECT_EQ(game().PostManager()->posts().size(), 1u) << "still no room";

    saved.m_UserItemData.RemoveItem(sword.item_type, sword.id);
    // Two places are freed and one sword arrives, so one place stays free. A second payment would
    // leave none.
    saved.m_UserItemData.RemoveItem(sword.item_type, sword.id);
    game().PostManager()->ReceivePostItem(post);
    game().PostManager()->ReceivePostItem(post);
    EXPECT_EQ(game().ItemManager()->GetItenInventoryAvailableQuantity(sword.item_type), 1) << "only once";

    // Five swords for one free place, so some must go to letters, and two days later none may be
    // left.
    game().ItemManager()->AddItem({{&sword, 2}, {&sword, 3}});
    wallClock = [now = wallClock() + 2 * 86400] { return now; };
    run(engine::steadyStep);
    EXPECT_TRUE(game().PostManager()->localPosts().empty()) << "nobody came for it";
}
