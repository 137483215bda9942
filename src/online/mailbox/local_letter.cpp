#include "online/mailbox/local_letter.h"

#include "core/game_manager.h"
#include "core/time_manager.h"
#include "online/mailbox/post_manager.h"
#include "save/user_manager.h"

bool mailToSelf(int itemId, double amount) {
    UserPostData& posts = game().UserManager()->m_UserPostData;
    if (posts.m_UserDetailItemPostData.size() >= PostManager::m_InventoryPostCount) return false;
    const TimeManager& time = *game().TimeManager();
    posts.AddPostItemData("인벤토리 부족", "인벤토리가 부족합니다.", time.GetTimeStampAddDays(1), time.GetTimeStamp(),
                          itemId, amount);
    return true;
}
