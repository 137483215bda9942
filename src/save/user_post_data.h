/*
 * Describes a mailbox post with an item and keeps the saved list of them. A new post takes its
 * number from MakePostItemDataSubId, and that number later serves to find and remove it.
 */
#pragma once
#include "save/free_number.h"
#include "save/save_table.h"

struct UserDetailPostData {
    int post_id = 0;
    std::string title, content;
    int64_t expirationDate = 0, inDate = 0;
    FIELDS(post_id, title, content, expirationDate, inDate)
};
struct UserDetailItemPostData : UserDetailPostData {
    double itemCount = 0;
    int item_id = 0;
    FIELDS_AFTER(UserDetailPostData, itemCount, item_id)
};

/// What the game itself has put into the player's mailbox, such as items that did not fit.
class UserPostData : public SaveTable<UserPostData> {
  public:
    Records<UserDetailItemPostData> m_UserDetailItemPostData;

    template <class V> void fields(V& v) { v("m_UserDetailItemPostData", m_UserDetailItemPostData); }

    void AddPostItemData(const std::string& title, const std::string& content, int64_t expirationDate, int64_t inDate,
                         int item_id, double itemCount);
    // The lookup doubles as the test for a taken number: a non-null pointer means in use. With
    // posts 0 and 1 in the list, both are refused. Numbers of removed posts are not remembered, so
    // they can be given out again.
    int MakePostItemDataSubId() const {
        return freeNumber(0, std::numeric_limits<int>::max(), [&](int id) { return GetUserDetailItemPostData(id); });
    }
    UserDetailItemPostData* GetUserDetailItemPostData(int post_id) const;
    void RemovePostItemData(int post_id);
};
