/*
 * Stores goods that found no room as letters in the player's saved mailbox, splitting large
 * amounts of one item type.
 */
#include "online/mailbox/local_letter.h"

#include "core/game_manager.h"
#include "core/time_manager.h"
#include "data/data_manager.h"
#include "online/mailbox/post_manager.h"
#include "save/user_manager.h"

bool mailToSelf(int itemId, double amount) {
    UserPostData& posts = game().UserManager()->m_UserPostData;
    if (posts.m_UserDetailItemPostData.size() >= PostManager::m_InventoryPostCount) return false;
    const TimeManager& time = *game().TimeManager();
    // A letter is fetched whole, and the bag takes no more essences than this at once.
    const ItemDataBase* item = game().DataManager()->GetItemData(itemId);
    // With places free, 250 of this type become letters of 100, 100 and 50. Other items go into
    // one letter, as the step equals the amount. An amount of 0 writes none and still returns
    // true.
    const double most = item && item->item_type == EITEM_TYPE::IT_FAIRY_RESEARCH ? 100 : amount;
    for (double left = amount; left > 0; left -= most) {
        const bool last = posts.m_UserDetailItemPostData.size() + 1 >= PostManager::m_InventoryPostCount;
        posts.AddPostItemData("인벤토리 부족", "인벤토리가 부족합니다.", time.GetTimeStampAddDays(1),
                              time.GetTimeStamp(), itemId, last ? left : std::min(left, most));
        if (last) break;
    }
    return true;
}
