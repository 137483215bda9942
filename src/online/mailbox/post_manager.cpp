#include "online/mailbox/post_manager.h"

#include "core/game_manager.h"
#include "core/time_manager.h"
#include "data/data_manager.h"
#include "engine/scene/kinds.h"
#include "items/item_manager.h"
#include "save/user_manager.h"

COMPONENT(PostManager);
MANAGER(PostManager, "PostManager");

static UserPostData& saved() { return game().UserManager()->m_UserPostData; }

DropItemData contentOf(const UserDetailItemPostData& post) {
    return {game().DataManager()->GetItemData(post.item_id), post.itemCount};
}

const std::vector<UserDetailItemPostData*> PostManager::posts() const {
    std::vector<UserDetailItemPostData*> all;
    for (auto& post : saved().m_UserDetailItemPostData) all.push_back(&post);
    return all;
}

bool PostManager::ReceivePostItem(int post_id) {
    const auto* post = saved().GetUserDetailItemPostData(post_id);
    if (!post) return false;
    const DropItemData content = contentOf(*post);
    if (content.itemDataBase) {
        ItemManager& items = *game().ItemManager();
        if (!items.CheckAddableItemInInvetory(content.itemDataBase->item_type, content.count)) return false;
        items.AddItem({content});
    }
    saved().RemovePostItemData(post_id);
    return true;
}

void PostManager::onFrame() {
    for (const auto* post : posts())
        if (game().TimeManager()->GetRemainTime(post->expirationDate) < 0)
            return saved().RemovePostItemData(post->post_id);
}
