/*
 * Adds, finds and removes mailbox posts by post_id, calling send after a change to the list.
 */
#include "save/user_post_data.h"

void UserPostData::AddPostItemData(const std::string& title, const std::string& content, int64_t expirationDate,
                                   int64_t inDate, int item_id, double itemCount) {
    UserDetailItemPostData post;
    // The number is chosen before the post joins the list, so it is compared only with the other
    // posts.
    post.post_id = MakePostItemDataSubId();
    post.title = title;
    post.content = content;
    post.expirationDate = expirationDate;
    post.inDate = inDate;
    post.item_id = item_id;
    post.itemCount = itemCount;
    m_UserDetailItemPostData.add(std::move(post));
    send({"m_UserDetailItemPostData"});
}

UserDetailItemPostData* UserPostData::GetUserDetailItemPostData(int post_id) const {
    return m_UserDetailItemPostData.find(&UserDetailItemPostData::post_id, post_id);
}

void UserPostData::RemovePostItemData(int post_id) {
    // Whether send runs depends on what remove reports, so an unsuccessful removal sends nothing.
    if (m_UserDetailItemPostData.remove(GetUserDetailItemPostData(post_id))) send({"m_UserDetailItemPostData"});
}
