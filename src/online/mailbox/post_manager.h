#pragma once
#include "backend/post_data.h"
#include "backend/then.h"
#include "data/items.h"
#include "engine/tree/component.h"

/// The mailbox: the letters on the service, and local letters, which hold for a while what did not fit into the bag.
class PostManager : public engine::Component {
  public:
    static constexpr size_t m_InventoryPostCount = 500, mostAtOnce = 49;

    /// The service's, then the local ones.
    std::vector<PostData> posts() const;
    /// The operator's, then the rankings'. None that has expired or was granted.
    std::vector<PostData> servicePosts() const;
    std::vector<PostData> localPosts() const;
    /// Whether any letter holds something. Cheap, for it is asked all the time.
    bool hasGoods() const;
    /// What "receive all" takes: the operator's first 49 and the local ones.
    std::vector<PostData> receivableAtOnce() const;

    struct Outcome {
        std::vector<DropItemData> received;
        std::string refusal;  ///< why the last letter failed: an error code, or a Korean text
    };
    /// Grants and shows the letters' goods. A local letter stays while there is no room for it. `done` is called once
    /// all replies are in.
    void receive(const std::vector<PostData>& letters, Then<const Outcome&> done);
    /// False for a letter on the service while the service is not available.
    bool ReceivePostItem(const PostData& post, Then<const Outcome&> done = {});
    void ReceiveALLPostItems(Then<const Outcome&> done = {}) { receive(receivableAtOnce(), done); }

    void AddInventoryPostItemData(int item_id, double item_amount);
    void RemovePostItemData(const std::vector<int>& post_ids);
    void RemovePostItemData(int post_id);

    /// Fetches the letters, so that the mail button has its dot before the mailbox was ever opened.
    void InGameSetup();
    void onStarted() override { InGameSetup(); }
    void onFrame() override;

  private:
    void receiveLocal(const PostData& post, Outcome& outcome);
};

/// A letter's goods, up to the first item that the game does not know.
std::vector<DropItemData> rewardsOf(const PostData& post);
