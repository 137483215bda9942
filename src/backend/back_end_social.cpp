/*
 * Sorts the service's letters into three lists, claims them, and runs the friend operations.
 * GetPostList rebuilds the letter lists from one reply; ReceiveAdminPostItem drops a claimed
 * letter from its list before reporting success, while markTaken only sends the claim that uses it
 * up. The friend lists go through listPeople, which stores no rows and hands them to the callback,
 * with a flag that keeps the same list from being fetched twice at once.
 */
#include "backend/back_end_social.h"

#include <sstream>

#include "backend/back_end_manager.h"
#include "backend/records.h"
#include "engine/base/log.h"

namespace {

// Added to a letter's position in its list to form post_id: the first operator's letter gets
// 10000, the third ranking reward 20002. The two ranges stay apart as long as there are no more
// than 10000 operator's letters.
constexpr int firstAdminPostId = 10000, firstRankRewardPostId = 20000, friendsAPage = 20;

/// A letter as the service writes it.
struct PostRow : PostData {
    struct Item {
        std::string item_id, ranking_reward_id, ranking_reward_amount;
        FIELDS(item_id, ranking_reward_id, ranking_reward_amount)
    } item;
    std::string receiverNickname, expirationDate;
    FIELDS(inDate, title, content, receiverNickname, expirationDate, itemCount, item, rankType, sentDate,
           reservationDate, rewardName)
};

// "3/5" gives {3, 5}. An empty string gives an empty list, because the first getline already
// fails.
std::vector<int> numbersOf(const std::string& separatedBySlashes) {
    std::vector<int> numbers;
    std::istringstream pieces(separatedBySlashes);
    for (std::string piece; std::getline(pieces, piece, '/');) numbers.push_back(wholeNumber(piece));
    return numbers;
}

PostData postOf(const PostRow& row) {
    // Copies only the PostData part of the row; the members that PostRow adds are converted one by
    // one below.
    PostData post = row;
    post.IsRealPost = true;
    post.ReceiverNickname = row.receiverNickname;
    post.expirationDateTimeStamp = timeStampOf(row.expirationDate);
    post.item_id = wholeNumber(row.item.item_id);
    post.ranking_reward_id = numbersOf(row.item.ranking_reward_id);
    post.ranking_reward_amount = numbersOf(row.item.ranking_reward_amount);
    // Gives each reward id an amount at the same index. With three ids and the amounts "5/6" the
    // result is {5, 6, 0}; surplus amounts are cut off.
    post.ranking_reward_amount.resize(post.ranking_reward_id.size());
    return post;
}

}  // namespace

void BackEndSocial::Init() {
    // A flag left set would make listPeople turn away every later call for that list, so both
    // start out cleared.
    loadsFriends_ = loadsSentRequests_ = false;
    m_GamerIndate.clear();
}

// --- letters ---

void BackEndSocial::GetPostList(Then<> success, Failed failed) {
    auto read = [this, success](const service::Reply& reply) {
        // Cleared only once a reply is there, so a failed request leaves the earlier letters in
        // place.
        AdminPostDataList.clear();
        AdminRankRewardPostDataList.clear();
        UserPostDataList.clear();
        for (const PostRow& row : cellRecords<PostRow>(reply, "fromAdmin")) {
            // The rank type alone tells a ranking reward from an ordinary letter of the operator.
            const bool isReward = !row.rankType.empty();
            auto& list = isReward ? AdminRankRewardPostDataList : AdminPostDataList;
            PostData post = postOf(row);
            post.post_type = isReward ? EPOST_TYPE::PT_ADMIN_RANK_REWARD : EPOST_TYPE::PT_ADMIN;
            // Must come before push_back, as the list's size is the index this letter is about to
            // get. The id is a position, so it can change with the next fetch.
            post.post_id = (isReward ? firstRankRewardPostId : firstAdminPostId) + int(list.size());
            list.push_back(std::move(post));
        }
        for (const PostRow& row : cellRecords<PostRow>(reply, "fromUser")) {
            UserPostDataList.push_back(postOf(row));
            engine::log("AdminPost - itemID : " + row.item.item_id);
            engine::log("AdminPost - itemCount : " + std::to_string(int64_t(row.itemCount)));
        }
        success();
    };
    request(operations::GetPostList, {}, read, failed);
}

void BackEndSocial::ReceiveAdminPostItem(const std::string& inDate, Then<> success, Failed failed) {
    // inDate is captured by copy: the overload without arguments passes a reference into
    // AdminPostDataList, and that very element is erased here.
    auto received = [this, inDate, success](const service::Reply&) {
        for (auto* list : {&AdminPostDataList, &UserPostDataList})
            std::erase_if(*list, [&](const PostData& post) { return post.inDate == inDate; });
        success();
    };
    request(operations::ReceivePostItem, {{"inDate", inDate}}, received, failed);
}

void BackEndSocial::ReceiveAdminPostItem() {
    if (!AdminPostDataList.empty()) ReceiveAdminPostItem(AdminPostDataList.front().inDate, {});
}

void BackEndSocial::ReceiveUserPostItem(const std::string& inDate, Then<> success, Failed failed) {
    // The same request serves both kinds, since the claimed letter is looked for in the operator's
    // and the users' lists.
    ReceiveAdminPostItem(inDate, success, failed);
}

void BackEndSocial::markTaken(const service::Arguments& claim, Then<> success, Failed failed) {
    request(
        operations::ClaimTaken, claim, [success](auto&) { success(); }, failed);
}

// --- friends ---

void BackEndSocial::listPeople(const Operation& operation, int offset, int limit, Friends success, bool* pending) {
    // The order matters: initialization is tested first, so that a call turned away for that
    // reason does not leave the flag set. exchange then tests and sets the flag in one step. In
    // both cases success is not called.
    if (!hub().Initialized() || (pending && std::exchange(*pending, true))) return;
    auto end = [pending](const auto&) {
        if (pending) *pending = false;
    };
    auto read = [end, success](const service::Reply& reply) {
        // The flag is released before the callback runs, so that the callback can ask for the next
        // page of the same list.
        end(reply);
        success(cellRecords<FriendData>(reply));
    };
    request(operation, {{"offset", std::to_string(offset)}, {"limit", std::to_string(limit)}}, read, end);
}

void BackEndSocial::GetFriendList(int offset, int limit, Friends success) {
    listPeople(operations::GetFriendList, offset, limit, success, &loadsFriends_);
}
void BackEndSocial::GetReceivedRequestList(int offset, int limit, Friends success) {
    // Passes no flag, so calls for this list may overlap.
    listPeople(operations::GetReceivedRequestList, offset, limit, success, nullptr);
}
void BackEndSocial::GetSentRequestList(int offset, int limit, Friends success) {
    listPeople(operations::GetSentRequestList, offset, limit, success, &loadsSentRequests_);
}

void BackEndSocial::RequestFriend(const std::string& gamerIndate) {
    request(operations::RequestFriend, {{"account", gamerIndate}},
            [this](auto&) { GetSentRequestList(0, friendsAPage); });
}
void BackEndSocial::AcceptFriend(const std::string& gamerIndate) {
    // Accepting touches two lists, so both are asked for again; the friends are skipped if a fetch
    // of them is still under way.
    request(operations::AcceptFriend, {{"account", gamerIndate}}, [this](auto&) {
        GetReceivedRequestList(0, friendsAPage);
        GetFriendList(0, friendsAPage);
    });
}
void BackEndSocial::RejectFriend(const std::string& gamerIndate) {
    request(operations::RejectFriend, {{"account", gamerIndate}},
            [this](auto&) { GetReceivedRequestList(0, friendsAPage); });
}
void BackEndSocial::RevokeSentRequest(const std::string& gamerIndate) {
    request(operations::RevokeSentRequest, {{"account", gamerIndate}},
            [this](auto&) { GetReceivedRequestList(0, friendsAPage); });
}

void BackEndSocial::GetGamerIndateByNickname(const std::string& nickname, Then<const std::string&> success) {
    auto found = [this, success](const service::Reply& reply) {
        const auto rows = cellRecords<FriendData>(reply);
        // An answer without rows counts as a failure: the event is raised, success is not called,
        // and m_GamerIndate keeps its earlier value.
        if (rows.empty()) return OnFailedGetGamerIndate(reply.error);
        // Set before the event and the callback, so both can already read the member.
        m_GamerIndate = rows.front().gamerIndate;
        OnSuccessGetGamerIndate(m_GamerIndate);
        success(m_GamerIndate);
    };
    request(operations::GetGamerIndateByNickname, {{"nickname", nickname}}, found,
            [this](auto& error) { OnFailedGetGamerIndate(error); });
}
