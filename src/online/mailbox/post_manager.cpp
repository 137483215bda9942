/*
 * Gathers the letters of the service and the local ones into one list and pays out their goods.
 * Local letters are paid straight from the save and removed. Service letters need approval first;
 * the approved ones are then granted together as claims, which also hides them from the list until
 * the service knows. Each frame clears out expired local letters.
 */
#include "online/mailbox/post_manager.h"

#include "backend/back_end_manager.h"
#include "backend/back_end_social.h"
#include "core/game_manager.h"
#include "core/time_manager.h"
#include "engine/base/log.h"
#include "engine/scene/kinds.h"
#include "items/item_manager.h"
#include "online/claims.h"
#include "online/mailbox/local_letter.h"
#include "save/user_manager.h"

COMPONENT(PostManager);
MANAGER(PostManager, "PostManager");

static UserPostData& saved() { return game().UserManager()->m_UserPostData; }
static BackEndSocial& social() { return *game().BackEndManager()->BackEndSocial; }
// A letter with exactly no time left still counts as valid.
static bool isOver(int64_t expiry) { return game().TimeManager()->GetRemainTime(expiry) < 0; }
// Identifies a service letter as a claim. Listing and receiving must build the same key, or a
// letter already paid would show up again.
static service::Arguments keyOf(const PostData& post) { return {{"inDate", post.inDate}}; }

std::vector<DropItemData> rewardsOf(const PostData& post) {
    std::vector<DropItemData> goods;
    // A rank reward carries its goods only in the two lists below, which are read in step by
    // index.
    if (post.post_type != EPOST_TYPE::PT_ADMIN_RANK_REWARD) goods.push_back(goodsOf(post.item_id, post.itemCount));
    for (size_t i = 0; i < post.ranking_reward_id.size(); i++)
        goods.push_back(goodsOf(post.ranking_reward_id[i], post.ranking_reward_amount[i]));
    goods.erase(std::ranges::find(goods, nullptr, &DropItemData::itemDataBase), goods.end());
    return goods;
}

// --- the list of letters ---

void PostManager::InGameSetup() { social().GetPostList(); }

// These copies are known by post_id, which receiveLocal uses to find the saved letter again.
std::vector<PostData> PostManager::localPosts() const {
    std::vector<PostData> all;
    for (const UserDetailItemPostData& kept : saved().m_UserDetailItemPostData)
        all.push_back({.post_type = EPOST_TYPE::PT_LOCAL,
                       .post_id = kept.post_id,
                       .title = kept.title,
                       .content = kept.content,
                       .expirationDateTimeStamp = kept.expirationDate,
                       .item_id = kept.item_id,
                       .itemCount = kept.itemCount});
    return all;
}

std::vector<PostData> PostManager::servicePosts() const {
    std::vector<PostData> all;
    // The fetched lists still hold letters whose goods were just granted, so those are filtered
    // out here along with expired ones.
    for (auto* list : {&social().AdminPostDataList, &social().AdminRankRewardPostDataList})
        for (const PostData& post : *list)
            if (!Claims::one().isGranted(keyOf(post)) && !isOver(post.expirationDateTimeStamp)) all.push_back(post);
    return all;
}

std::vector<PostData> PostManager::posts() const {
    std::vector<PostData> all = servicePosts();
    std::ranges::move(localPosts(), std::back_inserter(all));
    return all;
}

bool PostManager::hasGoods() const {
    auto holdsGoods = [](auto& kept) { return goodsOf(kept.item_id, kept.itemCount).itemDataBase != nullptr; };
    // The local letters are tested first, and one with goods spares building the service list.
    return saved().m_UserDetailItemPostData.findIf(holdsGoods) ||
           std::ranges::any_of(servicePosts(), [](auto& post) { return !rewardsOf(post).empty(); });
}

std::vector<PostData> PostManager::receivableAtOnce() const {
    std::vector<PostData> all;
    for (PostData& post : posts()) {
        // The limit applies to the operators' letters alone. posts() puts local letters last, so
        // they cannot use up its places.
        const bool isOperators = post.post_type == EPOST_TYPE::PT_ADMIN && all.size() < mostAtOnce;
        if ((isOperators || !post.IsRealPost) && !rewardsOf(post).empty()) all.push_back(std::move(post));
    }
    return all;
}

// --- receiving ---

void PostManager::receiveLocal(const PostData& post, Outcome& outcome) {
    // The letter may have expired or been received since the list was built; then it pays nothing.
    if (!saved().GetUserDetailItemPostData(post.post_id)) return;
    ItemManager& items = *game().ItemManager();
    for (const DropItemData& goods : rewardsOf(post)) {
        // Leaves before the removal below, so the letter stays in the mailbox. A local letter
        // holds one item at most, so nothing of it has been paid by then.
        if (!items.CheckAddableItemInInvetory(goods.itemDataBase->item_type, goods.count)) {
            outcome.refusal = "인벤토리가 부족합니다.";
            return;
        }
        std::ranges::copy(items.AddItem({goods}), std::back_inserter(outcome.received));
    }
    RemovePostItemData(post.post_id);
}

void PostManager::receive(const std::vector<PostData>& letters, Then<const Outcome&> done) {
    struct Round {
        Outcome outcome;
        std::vector<Claim> agreed;
        int open = 1;  ///< replies that are out, and the asking itself
    };
    // Shared by the reply handlers, because the replies can arrive after this method has returned.
    const auto round = std::make_shared<Round>();
    auto answered = [this, round, done] {
        // Only the last reply goes on. With two service letters the count climbs from 1 to 3, the
        // closing call below makes it 2, and the replies bring it to 0. Starting at 0 would let an
        // immediate first reply finish the round before the second letter was asked for.
        if (--round->open) return;
        // One grant covers all approved letters, so `done` waits for a single save. If none was
        // approved, `done` runs at once, and the outcome already holds the local goods.
        const auto granted = Claims::one().grant(round->agreed, {this, [round, done] { done(round->outcome); }});
        std::ranges::copy(granted, std::back_inserter(round->outcome.received));
        revealReceived(round->outcome.received);
    };
    for (const PostData& post : letters) {
        if (!post.IsRealPost) receiveLocal(post, round->outcome);
        // Offline, service letters are skipped while local ones are still received.
        if (!post.IsRealPost || !game().UserManager()->isOnline()) continue;
        round->open++;
        // The claim is copied into the handler, since the caller's letters may be gone when the
        // reply comes.
        auto agreed = [round, answered, claim = Claim{keyOf(post), rewardsOf(post)}] {
            engine::log("Success Get Post Item");
            round->agreed.push_back(claim);
            answered();
        };
        auto refused = [round, answered](const std::string& error) {
            engine::log("Failed Get Post Item");
            // One refusal does not stop the others; the latest text replaces an earlier one.
            round->outcome.refusal = error;
            answered();
        };
        social().ReceiveAdminPostItem(post.inDate, {this, agreed}, {this, refused});
    }
    // Gives back the initial count. With only local letters this finishes the round immediately.
    answered();
}

bool PostManager::ReceivePostItem(const PostData& post, Then<const Outcome&> done) {
    // On false, `done` is never called, so the caller has to handle this case itself.
    if (post.IsRealPost && !game().UserManager()->isOnline()) return false;
    receive({post}, done);
    return true;
}

// --- the local letters ---

void PostManager::AddInventoryPostItemData(int item_id, double item_amount) { mailToSelf(item_id, item_amount); }

void PostManager::RemovePostItemData(int post_id) { saved().RemovePostItemData(post_id); }

void PostManager::RemovePostItemData(const std::vector<int>& post_ids) {
    for (int id : post_ids) RemovePostItemData(id);
}

void PostManager::onFrame() {
    // The ids are collected first, because removing letters inside the loop would change the list
    // being walked.
    std::vector<int> expired;
    const int64_t now = game().TimeManager()->GetTimeStamp();
    for (const UserDetailItemPostData& kept : saved().m_UserDetailItemPostData)
        if (kept.expirationDate < now) expired.push_back(kept.post_id);
    RemovePostItemData(expired);
}
