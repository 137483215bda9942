#pragma once
#include "backend/post_data.h"
#include "backend/then.h"
#include "data/items.h"
#include "engine/tree/component.h"

/// The mailbox: the letters on the service, and the game's own, in which what the bag could not take waits for a while.
class PostManager : public engine::Component {
  public:
    static constexpr size_t m_InventoryPostCount = 500, mostAtOnce = 49;

    /// The operator's, the rankings', then the local ones. None that has expired or was granted.
    std::vector<PostData> posts() const;
    std::vector<PostData> localPosts() const;
    /// What "receive all" takes: the operator's first 49 and the local ones.
    std::vector<PostData> receivableAtOnce() const;

    struct Outcome {
        std::vector<DropItemData> received;
        std::string refusal;  ///< of the last letter that failed: an error code, or a Korean text
    };
    /// Grants and reveals what these letters bring. A local one stays while there is no room for it. `done`: once all
    /// replies are in.
    void receive(const std::vector<PostData>& letters, Then<const Outcome&> done);
    /// False when it lies on a service that cannot be asked.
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
