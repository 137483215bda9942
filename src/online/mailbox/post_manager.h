#pragma once
#include "data/items.h"
#include "engine/tree/component.h"

struct UserDetailItemPostData;

/// Keeps the player's own mailbox: what his bags could not take waits here for a while.
class PostManager : public engine::Component {
  public:
    const std::vector<UserDetailItemPostData*> posts() const;
    /// Grants what the post brought and throws it away. It stays, and the answer is no, while there is no room for it.
    bool ReceivePostItem(int post_id);

    void onFrame() override;
};

DropItemData contentOf(const UserDetailItemPostData& post);
